// The table of skills: their cool-downs, strength and gain per level.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"
#include "growth/collection/set_table.h"
#include "items/item_records.h"
#include "skills/skill_records.h"
#include "stats/stat_data.h"

namespace Tessera {

struct ActiveSkillInfo {
  int Elemental_Type = 0;  // family of the skill, 0 for none; unused
  int Upgrade_Max_Level = 0;
  double Upgrade_Stone_Per = 0;
  SkillActiveConditionEnum Active_Condition_Type = SkillActiveConditionEnum::Cool_Time;  // unused
  float Cool_Time_Seconds = 0;
  std::string Skill_Effect_Language_Key;
  // The caster's damage is multiplied by (Start + Upgrade * level) * (1 + Classup * steps). `steps` is how
  // many of the levels 10, 30, 60 and 100 the skill has reached.
  double Start_Damage_Per = 0, Upgrade_Damage_Per = 0, Classup_Damage_Per = 0;
  // A cast has Start + Classup * steps hits, rounded down. `steps` is counted as for the damage.
  float Start_Target_Count = 0, Classup_Target_Count = 0;
  RECORD_FIELDS(Elemental_Type, Upgrade_Max_Level, Upgrade_Stone_Per, Active_Condition_Type,
                Cool_Time_Seconds, Skill_Effect_Language_Key, Start_Damage_Per, Upgrade_Damage_Per,
                Classup_Damage_Per, Start_Target_Count, Classup_Target_Count)
};

struct PassiveSkillInfo {
  std::string Stat_Dic_Type = "PassiveSkill";  // with any other value, the skill adds no stats
  StatEnum Stat_Type = StatEnum::None;
  int Upgrade_Max_Level = 0;
  double Upgrade_Stone_Per = 0;
  double Start_Value = 0, Upgrade_Per = 0;
  std::string Stat_Data_Key;  // unused
  std::string Skill_Effect_Language_Key;
  RECORD_FIELDS(Stat_Dic_Type, Stat_Type, Upgrade_Max_Level, Upgrade_Stone_Per, Start_Value, Upgrade_Per,
                Stat_Data_Key, Skill_Effect_Language_Key)
};

// Cost of a single level that isn't paid with the usual stones.
struct SkillUpgradeTypeData {
  std::string Skill_Key;
  int Skill_Target_Level = 0;
  std::vector<std::string> Need_Item_Keys;
  std::vector<int64_t> Need_Item_Amounts;
  RECORD_FIELDS(Skill_Key, Skill_Target_Level, Need_Item_Keys, Need_Item_Amounts)
};

struct SkillSTO : Table<SkillSTO> {
  static constexpr std::string_view kName = "SkillSTO";
  OrderedMap<std::string, PassiveSkillInfo> PassiveDic;
  OrderedMap<std::string, ActiveSkillInfo> ActiveDic;
  std::vector<SkillUpgradeTypeData> SkillUpdateTypeList;
  OrderedMap<std::string, SkillCollectionInfo> SkillCollectionInfoDic;
  RECORD_FIELDS(PassiveDic, ActiveDic, SkillUpdateTypeList, SkillCollectionInfoDic)
};

}  // namespace Tessera
