// The castles of the wanted bosses, and the missions against them.
#pragma once

#include <string>
#include <vector>

#include "engine/record.h"

namespace Tessera {

struct WantedInfo {
  std::string Main_Name_Language_Key;
  std::string Area_Icon_Address;
  int Open_Level_Condition = 1;          // minimum hero level
  float Position_X = 0, Position_Y = 0;  // pixels of the map's picture
  std::string Map_Key;
  RECORD_FIELDS(Main_Name_Language_Key, Area_Icon_Address, Open_Level_Condition, Position_X, Position_Y,
                Map_Key)
};

// A mission against a wanted boss and the monsters who help him.
struct WantedAreaRowData {
  std::string Info_Key;  // key of the castle
  int Index_No = 0;      // number of the mission in its castle
  std::string Sub_Name_Language_Key;
  std::string Sub_Icon_Address;
  std::string Poster_Address;  // portrait of the boss
  std::string Boss_Name_Language_Key;
  std::string Boss_Description_Language_Key;
  int Mission_Level = 0;  // number among all missions, from 1
  std::vector<std::string> Spawn_Monster_Keys;
  std::vector<double> Spawn_Monster_Rate;
  std::vector<float> Spawn_Monster_Size;
  std::vector<std::string> Monster_Stat_Keys;
  int Spawn_Monster_Total_Number = 0;
  std::string Spawn_Boss_Key;
  std::string Boss_Stat_Key;
  float Battle_Time = 0;
  float Boss_Size = 0;
  std::string Reward_Item_Pack_Key;
  RECORD_FIELDS(Info_Key, Index_No, Sub_Name_Language_Key, Sub_Icon_Address, Poster_Address,
                Boss_Name_Language_Key, Boss_Description_Language_Key, Mission_Level, Spawn_Monster_Keys,
                Spawn_Monster_Rate, Spawn_Monster_Size, Monster_Stat_Keys, Spawn_Monster_Total_Number,
                Spawn_Boss_Key, Boss_Stat_Key, Battle_Time, Boss_Size, Reward_Item_Pack_Key)

  // Determines the strength of the boss and his helpers.
  int StageLevel() const { return Mission_Level * 50; }
};

}  // namespace Tessera
