// The missions for new players, in groups. All missions of a group measure the same value.
#pragma once

#include <string>

#include "engine/enum_names.h"
#include "engine/record.h"

namespace Tessera {

NAMED_ENUM(EventNoviceConditionEnum, None, Level, BattlePower, PlayTime, Summon, EquipmentLevel, SkillLevel,
           ClassLevel)

struct EventNoviceInfo {
  std::string Name_Language_Key;
  std::string Banner_Address;
  std::string Icon_Address;
  EventNoviceConditionEnum Condition_Type = EventNoviceConditionEnum::None;
  RECORD_FIELDS(Name_Language_Key, Banner_Address, Icon_Address, Condition_Type)
};

struct EventNoviceConditionInfo {
  std::string Info_Key;           // key of its group
  std::string Name_Language_Key;  // {0} is the goal
  std::string Reward_Key;
  double Condition_Count = 0;
  RECORD_FIELDS(Info_Key, Name_Language_Key, Reward_Key, Condition_Count)
};

}  // namespace Tessera
