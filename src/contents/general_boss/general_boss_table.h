// The general boss, who is fought for a monthly record. The player gets a reward for each step of damage that
// the record passes.
#pragma once

#include <string>

#include "engine/record.h"

namespace Tessera {

struct GeneralBossInfo {
  std::string Reward_Item_Pack_Key;
  std::string Boss_Key;
  float Boss_Size = 0;
  float Battle_Time = 0;
  double Step_Damage_Start = 0;  // damage needed for the first step
  double Step_Damage_Per = 0;    // each step needs this many times the damage of the previous one
  std::string Map_Key;
  RECORD_FIELDS(Reward_Item_Pack_Key, Boss_Key, Boss_Size, Battle_Time, Step_Damage_Start, Step_Damage_Per,
                Map_Key)
};

}  // namespace Tessera
