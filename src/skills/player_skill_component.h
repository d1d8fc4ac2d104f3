// The skill side of a unit: its slots in play, the skills the player tapped, what must be done when a cast
// ends, and the behaviours that carry out blows and casts.
#pragma once

#include <deque>
#include <string>
#include <string_view>
#include <vector>

#include "engine/action.h"
#include "engine/component.h"
#include "engine/ordered_map.h"
#include "skills/skill_records.h"

namespace Tessera {

class PlayerEntity;
class SkillBehaviorBase;
class SkillBehaviorDash;
class SkillBehaviorDefaultAttack;
class SkillBehaviorStun;

// Actions by the key of the skill whose cast they belong to.
using SkillActionDic = OrderedMap<std::string, EventList<>>;

class PlayerSkillComponent : public Component {
 public:
  // Gives the unit what everybody needs, once.
  void OnInitSkillBehavior(PlayerEntity& entity);
  // Carries out an active skill. It is made at the skill's first cast and kept; nullptr for an unknown key
  // and for the dash, which is no skill like the others.
  SkillBehaviorBase* BehaviorOf(std::string_view skillKey);
  // Empties the slots and everything left of the last use.
  void OnInit(PlayerEntity& entity);

  PlayerEntity* playerEnt = nullptr;
  SkillBehaviorDefaultAttack* BehaviorDefaultAttack = nullptr;
  SkillBehaviorStun* BehaviorStun = nullptr;
  SkillBehaviorDash* BehaviorDash = nullptr;

  SkillActionDic SkillActionCancelEventDic, SkillActionCompleteEventDic, SkillActionStopEventDic,
      SkillAnimationCompleteEventDic;

  bool IsSkillPlayWait = false;  // a cast is under way
  bool IsSkillStop = false;      // stunned: nothing can be cast
  bool IsUseAutoSkill = false;
  bool IsDashReady = false;
  int AutoSkillIndex = -1;  // the slot that was cast last by itself
  std::vector<ActiveSkillRowData> ActiveSkillPlayList;
  std::deque<std::string> WaitingSkillQueue;  // tapped and not yet cast

 private:
  OrderedMap<std::string, SkillBehaviorBase*> behaviors_;
};

}  // namespace Tessera
