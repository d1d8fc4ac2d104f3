// The people of the towns: who they are, where they stand, what they do all day and what they can help with.
#pragma once

#include <string>
#include <vector>

#include "engine/enum_names.h"
#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"

namespace Tessera {

NAMED_ENUM(NpcDefaultDirectionEnum, Right, Left)
NAMED_ENUM(NpcPatternActionEnum, TargetMove, Idle, RandomMove, RandomIdle)
NAMED_ENUM(NpcCommandEnum, None, Content_General_Boss, Content_Treasure, Content_Dungeon,
           Content_Infinite_Tower, Menu_Shop, Menu_Ranking, Menu_Post, Menu_Quest, Menu_Collection, Talk,
           Stage_Main, Story)

struct NpcInfo {
  std::string Name_Language_Key;  // none for who has no name
  std::string Skin_Key;           // a costume or a partner's look
  std::string Command_Key;        // of all that he can help with
  std::string Pattern_Key;        // of what he does
  RECORD_FIELDS(Name_Language_Key, Skin_Key, Command_Key, Pattern_Key)
};

struct NpcMapPlaceRowData {
  std::string Npc_Key;
  float Position_X = 0, Position_Y = 0;
  float Npc_Size = 1;
  NpcDefaultDirectionEnum Default_Direction_Type = NpcDefaultDirectionEnum::Right;
  std::vector<std::string> Default_Talk_Language_Keys;  // how he greets
  RECORD_FIELDS(Npc_Key, Position_X, Position_Y, Npc_Size, Default_Direction_Type, Default_Talk_Language_Keys)
};

struct NpcCommandRowData {
  std::string Command_Key;
  NpcCommandEnum Command_Type = NpcCommandEnum::None;
  std::string Command_Language_Key;
  RECORD_FIELDS(Command_Key, Command_Type, Command_Language_Key)
};

// A step of somebody's day.
struct NpcActPatternRowData {
  std::string Pattern_Key;
  NpcPatternActionEnum Action_Type = NpcPatternActionEnum::Idle;
  // Idle: seconds. RandomIdle: least and most. TargetMove: x, y. RandomMove: least and greatest x, then y.
  std::vector<double> Action_Values;
  std::string Talk_Language_Key;
  int Next_Index = 0;  // the step that follows, from 1 on; 0 for any
  RECORD_FIELDS(Pattern_Key, Action_Type, Action_Values, Talk_Language_Key, Next_Index)
};

struct NpcSTO : Table<NpcSTO> {
  static constexpr std::string_view kName = "NpcSTO";
  OrderedMap<std::string, NpcInfo> NpcInfoDic;
  OrderedMap<std::string, std::vector<NpcMapPlaceRowData>> NpcMapPlaceDic;  // by map
  std::vector<NpcCommandRowData> NpcCommandList;
  std::vector<NpcActPatternRowData> NpcActPatternList;
  RECORD_FIELDS(NpcInfoDic, NpcMapPlaceDic, NpcCommandList, NpcActPatternList)
};

}  // namespace Tessera
