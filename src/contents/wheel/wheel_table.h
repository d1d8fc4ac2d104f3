// The sectors of the lucky wheel and their prizes.
#pragma once

#include <string>

#include "engine/enum_names.h"
#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"

namespace Tessera {

NAMED_ENUM(SpinRewardEnum, Dungeon_Battle, Stage_Gold, Reward_Item_Pack, Dungeon_Gold)

struct SpinRewardInfo {
  std::string Name_Language_Key;
  float Start_Angle = 0;   // not an angle, but the number of the sector, from 1
  double Chance_Rate = 0;  // chance, relative to the other sectors
  SpinRewardEnum Reward_Type = SpinRewardEnum::Stage_Gold;
  std::string Reward_Item_Pack_Key;  // the prize; a duel (Dungeon_Battle) gives it only if the player wins
  // Gold for this many kills on the player's highest stage. A duel pays this gold even if the player loses.
  int Stage_Gold_Per = 0;
  std::string Icon_Address;
  RECORD_FIELDS(Name_Language_Key, Start_Angle, Chance_Rate, Reward_Type, Reward_Item_Pack_Key,
                Stage_Gold_Per, Icon_Address)
};

struct SpinSTO : Table<SpinSTO> {
  static constexpr std::string_view kName = "SpinSTO";
  OrderedMap<std::string, SpinRewardInfo> SpinRewardInfoDic;  // in the order of the sectors
  RECORD_FIELDS(SpinRewardInfoDic)
};

}  // namespace Tessera
