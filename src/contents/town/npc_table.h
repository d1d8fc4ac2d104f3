// The townspeople: their looks, places, daily routines and services.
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
  std::string Name_Language_Key;  // empty if he has no name
  std::string Skin_Key;           // a costume or a partner's look
  std::string Command_Key;        // key of his services in NpcCommandList
  std::string Pattern_Key;        // key of his daily routine in NpcActPatternList
  RECORD_FIELDS(Name_Language_Key, Skin_Key, Command_Key, Pattern_Key)
};

struct NpcMapPlaceRowData {
  std::string Npc_Key;
  float Position_X = 0, Position_Y = 0;
  float Npc_Size = 1;
  NpcDefaultDirectionEnum Default_Direction_Type = NpcDefaultDirectionEnum::Right;
  std::vector<std::string> Default_Talk_Language_Keys;  // greetings, chosen at random
  RECORD_FIELDS(Npc_Key, Position_X, Position_Y, Npc_Size, Default_Direction_Type, Default_Talk_Language_Keys)
};

struct NpcCommandRowData {
  std::string Command_Key;
  NpcCommandEnum Command_Type = NpcCommandEnum::None;
  std::string Command_Language_Key;
  RECORD_FIELDS(Command_Key, Command_Type, Command_Language_Key)
};

// A step of a daily routine.
struct NpcActPatternRowData {
  std::string Pattern_Key;
  NpcPatternActionEnum Action_Type = NpcPatternActionEnum::Idle;
  // Idle: seconds. RandomIdle: minimum and maximum seconds. TargetMove: x, y. RandomMove: minimum and maximum
  // x, then the same for y.
  std::vector<double> Action_Values;
  std::string Talk_Language_Key;
  int Next_Index = 0;  // number of the next step, from 1; 0 for a random one
  RECORD_FIELDS(Pattern_Key, Action_Type, Action_Values, Talk_Language_Key, Next_Index)
};

struct NpcSTO : Table<NpcSTO> {
  static constexpr std::string_view kName = "NpcSTO";
  OrderedMap<std::string, NpcInfo> NpcInfoDic;
  OrderedMap<std::string, std::vector<NpcMapPlaceRowData>> NpcMapPlaceDic;  // key: the map
  std::vector<NpcCommandRowData> NpcCommandList;
  std::vector<NpcActPatternRowData> NpcActPatternList;
  RECORD_FIELDS(NpcInfoDic, NpcMapPlaceDic, NpcCommandList, NpcActPatternList)
};

}  // namespace Tessera
