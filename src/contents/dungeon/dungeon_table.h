// The dungeons and their chapters. The build makes both from Dungeons.json.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "engine/record.h"

namespace Tessera {

struct DungeonInfo {
  std::string Name_Language_Key;
  std::string Description_Language_Key;
  std::string Background_Image_Address;
  std::string Opponent_Image_Address;  // shown in the dungeon's window
  std::string Need_Entrance_Ticket_Item_Key;
  int64_t Need_Entrance_Item_Amount = 0;  // tickets or free points per play
  int64_t Daily_Charge_Max_Point = 0;     // free points per day
  RECORD_FIELDS(Name_Language_Key, Description_Language_Key, Background_Image_Address, Opponent_Image_Address,
                Need_Entrance_Ticket_Item_Key, Need_Entrance_Item_Amount, Daily_Charge_Max_Point)
};

// The lists of monsters are parallel: entry i of each describes the same kind.
struct DungeonChapterInfo {
  std::string Dungeon_Key;
  int Chapter_Index = 0;  // from 1 on
  int Stage_Level = 0;    // decides how strong its monsters are
  float Battle_Time = 0;  // seconds, for all rounds together
  std::vector<std::string> Monster_Keys;
  std::vector<int> Monster_Counts;  // in each round
  std::vector<std::string> Monster_Stat_Keys;
  std::vector<float> Monster_Sizes;
  std::string Boss_Key;  // appears in the third round; empty if there is none
  std::string Boss_Stat_Key;
  float Boss_Size = 0;
  std::string Clear_Reward_Pack_Key;
  std::string Map_Key;
  RECORD_FIELDS(Dungeon_Key, Chapter_Index, Stage_Level, Battle_Time, Monster_Keys, Monster_Counts,
                Monster_Stat_Keys, Monster_Sizes, Boss_Key, Boss_Stat_Key, Boss_Size, Clear_Reward_Pack_Key,
                Map_Key)
};

}  // namespace Tessera
