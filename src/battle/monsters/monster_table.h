// All monsters there are: their names, looks and families.
#pragma once

#include <string>
#include <string_view>

#include "engine/enum_names.h"
#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"
#include "growth/families.h"

namespace Tessera {

// How a monster is drawn and behaves: a figure of parts that strikes, or a picture that walks about. Any hit
// halts a `SpriteSheet`, only a push a `Sprite`.
NAMED_ENUM(MonsterKindEnum, None, Human, Sprite, SpriteSheet)

// The tricks that some play in a fight; nothing reflects damage yet.
NAMED_ENUM(MonsterPatternActionEnum, RandomTeleport, Duplication, DamageReflect)

struct MonsterInfo {
  std::string Name_Language_Key;
  MonsterKindEnum Monster_Kind_Type = MonsterKindEnum::None;
  std::string Monster_Image_Address;  // the path of its picture, for human monsters of their portrait
  ElementalEnum Elemental_Type = ElementalEnum::None;
  std::string Pattern_Key;  // of its trick; most have none
  RECORD_FIELDS(Name_Language_Key, Monster_Kind_Type, Monster_Image_Address, Elemental_Type, Pattern_Key)
};

struct MonsterActPatternInfo {
  MonsterPatternActionEnum Action_Type = MonsterPatternActionEnum::RandomTeleport;
  float Start_Time = 0, Delay_Time = 0;  // seconds until the first time, and from each to the next
  RECORD_FIELDS(Action_Type, Start_Time, Delay_Time)
};

// The clothes of a human monster: pictures by the name of the part. Parts that aren't named stay bare.
using MonsterHumanInfo = OrderedMap<std::string, std::string>;

struct MonsterSTO : Table<MonsterSTO> {
  static constexpr std::string_view kName = "MonsterSTO";
  OrderedMap<std::string, MonsterInfo> Dic;
  OrderedMap<std::string, MonsterHumanInfo> MonsterHumanDic;
  OrderedMap<std::string, MonsterActPatternInfo> ActPatternDic;
  RECORD_FIELDS(Dic, MonsterHumanDic, ActPatternDic)
};

namespace MonsterDataInfoSystem {
// nullptr for an unknown key; only the first one warns.
const MonsterInfo* GetMonsterInfo(std::string_view monsterKey);
const MonsterHumanInfo* GetMonsterHumanInfo(std::string_view monsterKey);
const MonsterActPatternInfo* GetActPatternInfo(std::string_view monsterKey);
}  // namespace MonsterDataInfoSystem

namespace MonsterSTOSystem {
// In the player's language.
std::string GetBossName(std::string_view bossKey);
}  // namespace MonsterSTOSystem

}  // namespace Tessera
