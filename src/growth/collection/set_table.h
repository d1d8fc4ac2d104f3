// A set of gear or of skills that make the hero stronger together.
#pragma once

#include <string>
#include <vector>

#include "engine/record.h"
#include "items/item_records.h"
#include "stats/stat_data.h"

namespace Tessera {

struct CollectionSetInfo {
  // The type of the members. Sets of gear use the first field, sets of skills the second; the other is None.
  ItemTypeEnum Equipment_Item_Type = ItemTypeEnum::None;
  ItemTypeEnum Skill_Item_Type = ItemTypeEnum::None;
  std::string Name_Language_Key;
  std::string Effect_Language_Key;  // {0} is the value now, {1} the next level's
  std::vector<std::string> Collection_Item_Keys;
  StatEnum Stat_Type = StatEnum::None;
  // For the set's first level, all members need Start_Level. For each further one, they need Level_Section
  // times the set's current level.
  int Start_Level = 0;
  int Level_Section = 0;
  int Section_Level_Max = 0;  // maximum level of the set
  double Upgrade_Start = 0, Upgrade_Per = 0;
  RECORD_FIELDS(Equipment_Item_Type, Skill_Item_Type, Name_Language_Key, Effect_Language_Key,
                Collection_Item_Keys, Stat_Type, Start_Level, Level_Section, Section_Level_Max, Upgrade_Start,
                Upgrade_Per)

  bool IsOfSkills() const { return Skill_Item_Type != ItemTypeEnum::None; }
  ItemTypeEnum MemberType() const { return IsOfSkills() ? Skill_Item_Type : Equipment_Item_Type; }
};

using EquipmentCollectionInfo = CollectionSetInfo;
using SkillCollectionInfo = CollectionSetInfo;

}  // namespace Tessera
