// The table of the mails that the game itself sends.
#pragma once

#include <string>

#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"

namespace Tessera {

struct PostboxDailyInfo {
  std::string Title_Language_Key;
  std::string Reward_Item_Package_Key;
  int Duration_Day = 0;
  RECORD_FIELDS(Title_Language_Key, Reward_Item_Package_Key, Duration_Day)
};
using PostboxFirstInfo = PostboxDailyInfo;

// A mail that is available from Publish_Date_Time to End_Date_Time, both in server time.
struct PostboxPushInfo {
  std::string Publish_Date_Time;
  std::string End_Date_Time;
  std::string Title_Language_Key;
  std::string Reward_Item_Package_Key;
  RECORD_FIELDS(Publish_Date_Time, End_Date_Time, Title_Language_Key, Reward_Item_Package_Key)
};

struct PostboxSTO : Table<PostboxSTO> {
  static constexpr std::string_view kName = "PostboxSTO";
  OrderedMap<std::string, PostboxPushInfo> PostboxPushDic;    // sent to all who play between the mail's dates
  OrderedMap<std::string, PostboxDailyInfo> PostboxDailyDic;  // sent on each day of play
  OrderedMap<std::string, PostboxFirstInfo> PostboxFirstDic;  // sent on the first visit to a game server
  OrderedMap<std::string, PostboxPushInfo> PostboxAdDic;      // claimed by watching an advertisement
  RECORD_FIELDS(PostboxPushDic, PostboxDailyDic, PostboxFirstDic, PostboxAdDic)
};

}  // namespace Tessera
