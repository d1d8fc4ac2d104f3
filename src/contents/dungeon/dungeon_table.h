// The dungeons and their chapters.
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
  std::string Opponent_Image_Address;  // for the hall before it
  std::string Need_Entrance_Ticket_Item_Key;
  int64_t Need_Entrance_Item_Amount = 0;  // of tickets or points, for one play
  int64_t Daily_Charge_Max_Point = 0;     // free ones a day
  RECORD_FIELDS(Name_Language_Key, Description_Language_Key, Background_Image_Address, Opponent_Image_Address,
                Need_Entrance_Ticket_Item_Key, Need_Entrance_Item_Amount, Daily_Charge_Max_Point)
};

// Entry i of a chapter's lists of monsters is one kind.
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

}  // namespace Tessera
