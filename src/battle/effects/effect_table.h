// The table of visual effects: which animation a key plays, where, how large and how long. The animations are
// described in content/motion/effects.json. EffectKeyEnum has only some of the keys, and no code uses it.
#pragma once

#include <string>

#include "engine/enum_names.h"
#include "engine/ordered_map.h"
#include "engine/resources.h"

namespace Tessera {

NAMED_ENUM(EffectKeyEnum, Effect_Monster_Hit, Effect_Monster_Die, Effect_Slash_Type_1, Effect_Slash_Type_2,
           Effect_Slash_Type_3, Effect_Skill_1_Dash, Effect_Skill_2_Tornado, Effect_Skill_2_Attack_Dash,
           Effect_Skill_3_Attack_Skill_Dash, Effect_Skill_4_Slash_Shot, Effect_Skill_5_Dash_Attack_Damage,
           Effect_Skill_6_Attack_Continue_Damage, Effect_Skill_7_Sword_Throw_Damage,
           Effect_Skill_7_Sword_Throw_Damage_Bomb, Effect_Skill_8_Gravity_Attack,
           Effect_Skill_9_Tornado_Tracker, Effect_Skill_10_Space_Attack, Effect_Skill_11_Teleport_Dash,
           Effect_Skill_12_Target_Attack, Effect_Skill_13_Sword_Drop, Effect_Stun,
           Effect_Human_Monster_Attack, Effect_Player_Spawn)

struct EffectInfo {
  std::string Prefab_Name;  // name of the pooled template
  double Scale = 1;
  double Position_X = 0, Position_Y = 0;
  double Delay_Seconds = 0;  // before the effect appears
  double Play_Seconds = 0;
  RECORD_FIELDS(Prefab_Name, Scale, Position_X, Position_Y, Delay_Seconds, Play_Seconds)
};

struct EffectSTO : Table<EffectSTO> {
  static constexpr std::string_view kName = "EffectSTO";
  OrderedMap<std::string, EffectInfo> EffectInfoDic;
  RECORD_FIELDS(EffectInfoDic)
};

}  // namespace Tessera
