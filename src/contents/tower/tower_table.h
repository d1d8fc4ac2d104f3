// The floors of the tower: ten rooms that come again and again, and for every ten floors a host of their own.
#pragma once

#include <string>
#include <vector>

#include "engine/record.h"

namespace Tessera {

// One of the ten rooms. Entry i of its lists of monsters is one kind.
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
  double Host_Rate = 0;        // how often the host is drawn, beside the room's own monsters
  bool Is_Host_Grown = false;  // here he shows himself as he is
  RECORD_FIELDS(Floor_Name_Language_Key, Spawn_Monster_Keys, Spawn_Monster_Rate, Spawn_Monster_Size,
                Spawn_Monster_Stat_Keys, Goal_Monster_Number, Battle_Time, Reward_Item_Pack_Key, Map_Key,
                Host_Rate, Is_Host_Grown)
};

// Who lives on ten floors: his own kind in each room, and himself on the last.
struct InfiniteTowerHostInfo {
  std::string Monster_Key, Monster_Stat_Key;
  float Monster_Size = 0;
  std::string Boss_Key, Boss_Stat_Key;
  float Boss_Size = 0;
  RECORD_FIELDS(Monster_Key, Monster_Stat_Key, Monster_Size, Boss_Key, Boss_Stat_Key, Boss_Size)
};

}  // namespace Tessera
