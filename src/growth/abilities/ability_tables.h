// Tables of abilities, of classes and of the stats that class cards can have.
#pragma once

#include <string>

#include "engine/enum_names.h"
#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"
#include "stats/stat_data.h"

namespace Tessera {

NAMED_ENUM(OpenConditionEnum, None, Critical_Chance_Level, Super_Critical_Chance_Level, Level)

struct AbilityInfo {
  std::string Name_Language_Key;
  std::string Stat_Name_Value_Lang_Key;  // {0} is the value now, {1} the value UpgradePerCount levels later
  std::string Icon_Address;
  StatEnum StatType = StatEnum::None;
  std::string Need_Item_Key;
  // The price of the next level. In gold: Start + level ^ Expond * Multiple, where `level` is the current
  // one. In stat points: always Start.
  double Upgrade_Need_Item_Fomula_Start = 0;
  double Upgrade_Need_Item_Fomula_Expond = 0;
  double Upgrade_Need_Item_Fomula_Expond_Multiple = 0;
  double Start_Stat = 0;
  double Upgrade_Stat_Per = 0;
  int Upgrade_Max_Level = 0;
  OpenConditionEnum Open_Condition_Type = OpenConditionEnum::None;
  int Open_Condition_Value = 0;
  std::string Open_Condition_Language_Key;
  RECORD_FIELDS(Name_Language_Key, Stat_Name_Value_Lang_Key, Icon_Address, StatType, Need_Item_Key,
                Upgrade_Need_Item_Fomula_Start, Upgrade_Need_Item_Fomula_Expond,
                Upgrade_Need_Item_Fomula_Expond_Multiple, Start_Stat, Upgrade_Stat_Per, Upgrade_Max_Level,
                Open_Condition_Type, Open_Condition_Value, Open_Condition_Language_Key)
};

struct ClassGradeInfo {
  std::string Name_Language_Key;
  std::string Description_Language_Key;
  std::string Icon_Address;
  std::string Class_Stat_Key;
  int Boss_Level = 0;
  float Boss_Size = 0;
  std::string Boss_Key;
  std::string Boss_Stat_Key;
  std::string Clear_Reward_Pack_Key;
  float Battle_Time = 0;  // seconds
  std::string Map_Key;
  int Condition_Stage_Level = 0;
  RECORD_FIELDS(Name_Language_Key, Description_Language_Key, Icon_Address, Class_Stat_Key, Boss_Level,
                Boss_Size, Boss_Key, Boss_Stat_Key, Clear_Reward_Pack_Key, Battle_Time, Map_Key,
                Condition_Stage_Level)
};

NAMED_ENUM(StatGradeEnum, None, D, C, B, A, S, SS)

struct ClassCardStatInfo {
  StatEnum StatType = StatEnum::None;
  std::string Description_Language_Key;
  StatGradeEnum Stat_Grade_Type = StatGradeEnum::None;
  float Stat_Min = 0, Stat_Max = 0;
  float Choice_Rate = 0;
  std::string Icon_Address;
  RECORD_FIELDS(StatType, Description_Language_Key, Stat_Grade_Type, Stat_Min, Stat_Max, Choice_Rate,
                Icon_Address)
};

struct AbilitySTO : Table<AbilitySTO> {
  static constexpr std::string_view kName = "AbilitySTO";
  OrderedMap<std::string, AbilityInfo> GoldUpDic;
  OrderedMap<std::string, AbilityInfo> StatPointUpDic;
  OrderedMap<int, ClassGradeInfo> ClassGradeDic;  // by the grade, from 1
  OrderedMap<std::string, ClassCardStatInfo> ClassCardStatInfoDic;
  RECORD_FIELDS(GoldUpDic, StatPointUpDic, ClassGradeDic, ClassCardStatInfoDic)
};

}  // namespace Tessera
