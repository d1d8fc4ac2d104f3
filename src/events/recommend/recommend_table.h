// Other games that the settings recommend.
#pragma once

#include <string>

#include "engine/ordered_map.h"
#include "engine/resources.h"

namespace Tessera {

struct GameRecommendInfo {
  int Sort_Index = 0;
  std::string Name_Language_Key;
  std::string Explain_Language_Key;
  std::string Reward_Pack_Key;  // paid once, for opening the game's store page; may be empty
  std::string Coupon_Code;      // shown once the reward is claimed, but never in the App Store's version
  std::string Banner_Address;
  std::string Google_Link;  // also for OneStore
  std::string Apple_Link;
  RECORD_FIELDS(Sort_Index, Name_Language_Key, Explain_Language_Key, Reward_Pack_Key, Coupon_Code,
                Banner_Address, Google_Link, Apple_Link)
};

struct GameRecommendSTO : Table<GameRecommendSTO> {
  static constexpr std::string_view kName = "GameRecommendSTO";
  OrderedMap<std::string, GameRecommendInfo> GameRecommendInfoDic;
  RECORD_FIELDS(GameRecommendInfoDic)
};

}  // namespace Tessera
