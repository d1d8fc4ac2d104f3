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

struct PostboxSTO : Table<PostboxSTO> {
  static constexpr std::string_view kName = "PostboxSTO";
  OrderedMap<std::string, PostboxDailyInfo> PostboxDailyDic;  // at every new day
  OrderedMap<std::string, PostboxFirstInfo> PostboxFirstDic;  // when the player first comes to a game server
  RECORD_FIELDS(PostboxDailyDic, PostboxFirstDic)
};

}  // namespace Tessera
