// The floors of the tower: ten rooms that repeat, and a host for every ten floors.
#pragma once

#include <string>
#include <vector>

#include "engine/record.h"

namespace Tessera {

// One of the ten rooms. Its lists of monsters are parallel: entry i of each describes the same kind.
struct InfiniteTowerInfo {
  std::string Floor_Name_Language_Key;
  std::vector<std::string> Spawn_Monster_Keys;
  std::vector<double> Spawn_Monster_Rate;  // relative chance of each kind
  std::vector<float> Spawn_Monster_Size;
  std::vector<std::string> Spawn_Monster_Stat_Keys;
  int Goal_Monster_Number = 0;
  float Battle_Time = 0;
  std::string Reward_Item_Pack_Key;
  std::string Map_Key;
  double Host_Rate = 0;        // chance of the host, relative to the kinds in the lists
  bool Is_Host_Grown = false;  // the host appears as a boss
  RECORD_FIELDS(Floor_Name_Language_Key, Spawn_Monster_Keys, Spawn_Monster_Rate, Spawn_Monster_Size,
                Spawn_Monster_Stat_Keys, Goal_Monster_Number, Battle_Time, Reward_Item_Pack_Key, Map_Key,
                Host_Rate, Is_Host_Grown)
};

// The host of ten floors. Monsters of his own kind appear on the first nine, and he himself on the last.
struct InfiniteTowerHostInfo {
  std::string Monster_Key, Monster_Stat_Key;
  float Monster_Size = 0;
  std::string Boss_Key, Boss_Stat_Key;
  float Boss_Size = 0;
  RECORD_FIELDS(Monster_Key, Monster_Stat_Key, Monster_Size, Boss_Key, Boss_Stat_Key, Boss_Size)
};

}  // namespace Tessera
