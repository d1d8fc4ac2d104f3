// The story's episodes, and the dialogues before their fights.
#pragma once

#include <string>
#include <vector>

#include "engine/record.h"

namespace Tessera {

// The lists of monsters are parallel: entry i of each describes the same kind.
struct StoryEpisodeInfo {
  int Sort_Index = 0;  // position in the whole story, from 1
  std::string Story_Episode_Lang_Key;
  std::string Note_Lang_Key;    // note about the episode in the journal of Ibby, the player's guide
  std::string Picture_Address;  // drawing of the episode in the journal
  std::string Talk_Key;
  int Stage_Level = 0;  // determines the strength of all monsters
  int Spawn_Monster_Max = 0;
  std::vector<std::string> Spawn_Monster_Keys;
  std::vector<std::string> Spawn_Monster_Stat_Keys;
  std::vector<double> Spawn_Monster_Rate;
  std::vector<float> Spawn_Monster_Size;
  std::vector<std::string> Monster_Reward_Pack_Keys;  // what each kind drops
  std::string Story_Clear_Reward_Pack_Key;
  std::string Spawn_Boss_Key;
  std::string Spawn_Boss_Stat_Key;
  float Spawn_Boss_Size = 0;
  float Battle_Time = 0;
  std::string Map_Key;
  RECORD_FIELDS(Sort_Index, Story_Episode_Lang_Key, Note_Lang_Key, Picture_Address, Talk_Key, Stage_Level,
                Spawn_Monster_Max, Spawn_Monster_Keys, Spawn_Monster_Stat_Keys, Spawn_Monster_Rate,
                Spawn_Monster_Size, Monster_Reward_Pack_Keys, Story_Clear_Reward_Pack_Key, Spawn_Boss_Key,
                Spawn_Boss_Stat_Key, Spawn_Boss_Size, Battle_Time, Map_Key)
};

struct StoryTalkRowData {
  std::string Talk_Key;
  std::string Dialogue_Key;
  RECORD_FIELDS(Talk_Key, Dialogue_Key)
};

}  // namespace Tessera
