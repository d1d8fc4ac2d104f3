// The floors of the tower.
#pragma once

#include <string>
#include <vector>

#include "engine/record.h"

namespace Tessera {

// One of ten floors that come again and again.
struct InfiniteTowerInfo {
  std::string Floor_Name_Language_Key;
  std::vector<std::string> Spawn_Monster_Keys;
  std::vector<double> Spawn_Monster_Rate;  // weights
  std::vector<float> Spawn_Monster_Size;
  std::vector<std::string> Spawn_Monster_Stat_Keys;
  int Goal_Monster_Number = 0;
  float Battle_Time = 0;
  std::string Reward_Item_Pack_Key;
  std::string Map_Key;
  RECORD_FIELDS(Floor_Name_Language_Key, Spawn_Monster_Keys, Spawn_Monster_Rate, Spawn_Monster_Size,
                Spawn_Monster_Stat_Keys, Goal_Monster_Number, Battle_Time, Reward_Item_Pack_Key, Map_Key)
};

}  // namespace Tessera
