// The mails that the game itself sends, as they stand in the table.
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

// Open from the first to the last moment, both in the server's time.
struct PostboxPushInfo {
  std::string Publish_Date_Time;
  std::string End_Date_Time;
  std::string Title_Language_Key;
  std::string Reward_Item_Package_Key;
  RECORD_FIELDS(Publish_Date_Time, End_Date_Time, Title_Language_Key, Reward_Item_Package_Key)
};

struct PostboxSTO : Table<PostboxSTO> {
  static constexpr std::string_view kName = "PostboxSTO";
  OrderedMap<std::string, PostboxPushInfo> PostboxPushDic;    // to everybody who plays while they are open
  OrderedMap<std::string, PostboxDailyInfo> PostboxDailyDic;  // at every new day
  OrderedMap<std::string, PostboxFirstInfo> PostboxFirstDic;  // when the player first comes to a game server
  OrderedMap<std::string, PostboxPushInfo> PostboxAdDic;      // for an advertisement, once each
  RECORD_FIELDS(PostboxPushDic, PostboxDailyDic, PostboxFirstDic, PostboxAdDic)
};

}  // namespace Tessera
