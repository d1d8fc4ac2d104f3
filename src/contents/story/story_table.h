// The story's episodes.
#pragma once

#include <string>
#include <vector>

#include "engine/record.h"

namespace Tessera {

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

}  // namespace Tessera
