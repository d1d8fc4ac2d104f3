// What one plays in the contents: the rows that describe their fights.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "engine/record.h"

namespace Tessera {

// Entry i of a row's lists of monsters is one kind.

struct DungeonChapterInfo {
  std::string Dungeon_Key;
  int Chapter_Index = 0;  // from 1 on
  int Stage_Level = 0;    // decides how strong its monsters are
  float Battle_Time = 0;  // seconds, as in all rows
  std::vector<std::string> Monster_Keys;
  std::vector<int> Monster_Counts;  // in each round
  std::vector<std::string> Monster_Stat_Keys;
  std::vector<float> Monster_Sizes;
  std::string Boss_Key;  // of the third round; blank for none
  std::string Boss_Stat_Key;
  float Boss_Size = 0;
  std::string Clear_Reward_Pack_Key;
  std::string Map_Key;
  RECORD_FIELDS(Dungeon_Key, Chapter_Index, Stage_Level, Battle_Time, Monster_Keys, Monster_Counts,
                Monster_Stat_Keys, Monster_Sizes, Boss_Key, Boss_Stat_Key, Boss_Size, Clear_Reward_Pack_Key,
                Map_Key)
};

struct GeneralBossInfo {
  std::string Reward_Item_Pack_Key;
  std::string Boss_Key;
  float Boss_Size = 0;
  float Battle_Time = 0;
  double Step_Damage_Start = 0;  // the goal of the first step
  double Step_Damage_Per = 0;    // how much higher each next one is
  std::string Map_Key;
  RECORD_FIELDS(Reward_Item_Pack_Key, Boss_Key, Boss_Size, Battle_Time, Step_Damage_Start, Step_Damage_Per,
                Map_Key)
};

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

struct StoryEpisodeInfo {
  int Sort_Index = 0;  // its place in the whole story
  std::string Story_Episode_Lang_Key;
  std::string Talk_Key;  // what is said before the fight
  int Stage_Level = 0;
  int Spawn_Monster_Max = 0;
  std::vector<std::string> Spawn_Monster_Keys;
  std::vector<std::string> Spawn_Monster_Stat_Keys;
  std::vector<double> Spawn_Monster_Rate;
  std::vector<float> Spawn_Monster_Size;
  std::vector<std::string> Monster_Reward_Pack_Keys;
  std::string Story_Clear_Reward_Pack_Key;
  std::string Spawn_Boss_Key;
  std::string Spawn_Boss_Stat_Key;
  float Spawn_Boss_Size = 0;
  float Battle_Time = 0;
  std::string Map_Key;
  RECORD_FIELDS(Sort_Index, Story_Episode_Lang_Key, Talk_Key, Stage_Level, Spawn_Monster_Max,
                Spawn_Monster_Keys, Spawn_Monster_Stat_Keys, Spawn_Monster_Rate, Spawn_Monster_Size,
                Monster_Reward_Pack_Keys, Story_Clear_Reward_Pack_Key, Spawn_Boss_Key, Spawn_Boss_Stat_Key,
                Spawn_Boss_Size, Battle_Time, Map_Key)
};

// A mission against a wanted one and its men.
struct WantedAreaRowData {
  std::string Info_Key;  // the castle
  int Index_No = 0;      // the mission's place in the castle
  std::string Sub_Name_Language_Key;
  std::string Sub_Icon_Address;
  std::string Boss_Name_Language_Key;
  std::string Boss_Description_Language_Key;
  int Mission_Level = 0;  // its place among all missions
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
  RECORD_FIELDS(Info_Key, Index_No, Sub_Name_Language_Key, Sub_Icon_Address, Boss_Name_Language_Key,
                Boss_Description_Language_Key, Mission_Level, Spawn_Monster_Keys, Spawn_Monster_Rate,
                Spawn_Monster_Size, Monster_Stat_Keys, Spawn_Monster_Total_Number, Spawn_Boss_Key,
                Boss_Stat_Key, Battle_Time, Boss_Size, Reward_Item_Pack_Key)
};

struct WorldBossInfo {
  int Season_Out_Start_Week_Type = 0;  // the weekday on which the season closes, 0 is Sunday
  std::string Season_Out_Start_Time;   // of day
  int Season_Out_Duration_Hour = 0;    // until the next one opens
  std::string Boss_Key;
  float Boss_Size = 0;
  float Battle_Time = 0;
  int Free_Enter_Limit = 0;  // fights a day
  std::string Banner_Address;
  std::string Map_Key;
  RECORD_FIELDS(Season_Out_Start_Week_Type, Season_Out_Start_Time, Season_Out_Duration_Hour, Boss_Key,
                Boss_Size, Battle_Time, Free_Enter_Limit, Banner_Address, Map_Key)
};

}  // namespace Tessera
