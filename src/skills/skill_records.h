// The player's saved presets of active skills.
#pragma once

#include <string>
#include <vector>

#include "engine/enum_names.h"
#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/routine.h"

namespace Tessera {

// These two enumerations are saved as numbers, so new values go at the end.
NAMED_ENUM(ActiveSkillStatusEnum, None, CoolDown, Ready, Action)
NAMED_ENUM(SkillActiveConditionEnum, Cool_Time, Hit_Count, None)

// A skill slot: of a preset, of a unit in the fight, or of another player's snapshot.
struct ActiveSkillRowData {
  bool IsUse = false;  // the slot holds a skill
  ActiveSkillStatusEnum CurrentStatusType = ActiveSkillStatusEnum::None;
  SkillActiveConditionEnum ActionConditionType = SkillActiveConditionEnum::None;
  std::string SkillItemKey;
  float CoolTime = 0;  // seconds left
  float MaxCoolTime = 0;
  int SkillClassLevel = 1;
  int SkillLevel = 1;
  RECORD_FIELDS(IsUse, CurrentStatusType, ActionConditionType, SkillItemKey, CoolTime, MaxCoolTime,
                SkillClassLevel, SkillLevel)

  RoutineHandle CoolTimeHandle;  // counts the cool-down; not saved

  // Empties the slot; the levels stay.
  void OnClear() {
    IsUse = false;
    CurrentStatusType = ActiveSkillStatusEnum::None;
    ActionConditionType = SkillActiveConditionEnum::None;
    SkillItemKey.clear();
    CoolTime = MaxCoolTime = 0;
  }
};

struct SkillPlayData {
  static constexpr int kPresets = 3;
  static constexpr int kSlots = 5;

  OrderedMap<int, std::vector<ActiveSkillRowData>> ActiveSkillPresetDic;
  int PresetUseNumber = 1;
  RECORD_FIELDS(ActiveSkillPresetDic, PresetUseNumber)

  // Adds the presets and slots that are missing.
  void OnInit() {
    for (int preset = 1; preset <= kPresets; ++preset) ActiveSkillPresetDic[preset].resize(kSlots);
  }
};

}  // namespace Tessera
