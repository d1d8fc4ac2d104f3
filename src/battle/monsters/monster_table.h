// The table of monsters: their names, looks, families and special moves.
#pragma once

#include <string>
#include <string_view>

#include "engine/enum_names.h"
#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"
#include "growth/families.h"

namespace Tessera {

// How a monster is painted and behaves. `Human` is a figure made of parts. The others are single pictures: a
// `SpriteSheet` stops when it loses HP, a `Sprite` only when it is pushed.
NAMED_ENUM(MonsterKindEnum, None, Human, Sprite, SpriteSheet)

// Special moves of monsters (act_patterns.h). DamageReflect does nothing.
NAMED_ENUM(MonsterPatternActionEnum, RandomTeleport, Duplication, DamageReflect)

struct MonsterInfo {
  std::string Name_Language_Key;
  MonsterKindEnum Monster_Kind_Type = MonsterKindEnum::None;
  std::string Monster_Image_Address;  // path of its picture; human monsters are shown in their clothes
  ElementalEnum Elemental_Type = ElementalEnum::None;
  std::string Pattern_Key;  // key of its special move in ActPatternDic; empty for most monsters
  RECORD_FIELDS(Name_Language_Key, Monster_Kind_Type, Monster_Image_Address, Elemental_Type, Pattern_Key)
};

struct MonsterActPatternInfo {
  MonsterPatternActionEnum Action_Type = MonsterPatternActionEnum::RandomTeleport;
  float Start_Time = 0, Delay_Time = 0;  // seconds before the first move, and between two moves
  RECORD_FIELDS(Action_Type, Start_Time, Delay_Time)
};

// The clothes of a human monster: a picture for each named part. All other parts stay empty.
using MonsterHumanInfo = OrderedMap<std::string, std::string>;

struct MonsterSTO : Table<MonsterSTO> {
  static constexpr std::string_view kName = "MonsterSTO";
  OrderedMap<std::string, MonsterInfo> Dic;
  OrderedMap<std::string, MonsterHumanInfo> MonsterHumanDic;
  OrderedMap<std::string, MonsterActPatternInfo> ActPatternDic;
  RECORD_FIELDS(Dic, MonsterHumanDic, ActPatternDic)
};

namespace MonsterDataInfoSystem {
// These return nullptr if there is no row for the monster. Only GetMonsterInfo logs a warning.
const MonsterInfo* GetMonsterInfo(std::string_view monsterKey);
const MonsterHumanInfo* GetMonsterHumanInfo(std::string_view monsterKey);
const MonsterActPatternInfo* GetActPatternInfo(std::string_view monsterKey);
}  // namespace MonsterDataInfoSystem

namespace MonsterSTOSystem {
// Returns the boss's name in the player's language.
std::string GetBossName(std::string_view bossKey);
}  // namespace MonsterSTOSystem

}  // namespace Tessera
