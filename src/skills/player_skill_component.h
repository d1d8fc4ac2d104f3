// The skills of a unit: its slots, the queue of tapped skills, the actions to run when a cast ends, and the
// behaviours that perform attacks and casts.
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

// Actions to run for an attack or a cast, by its key.
using SkillActionDic = OrderedMap<std::string, EventList<>>;

class PlayerSkillComponent : public Component {
 public:
  // Adds the behaviours that every unit has. Call once.
  void OnInitSkillBehavior(PlayerEntity& entity);
  // Returns the behaviour of an active skill, which is created at the first cast and kept. Returns nullptr
  // for an unknown key and for the dash, which has its own BehaviorDash.
  SkillBehaviorBase* BehaviorOf(std::string_view skillKey);
  // Empties the slots and resets what a pooled unit has kept from its last use.
  void OnInit(PlayerEntity& entity);

  PlayerEntity* playerEnt = nullptr;
  SkillBehaviorDefaultAttack* BehaviorDefaultAttack = nullptr;
  SkillBehaviorStun* BehaviorStun = nullptr;
  SkillBehaviorDash* BehaviorDash = nullptr;

  SkillActionDic SkillActionCancelEventDic, SkillActionCompleteEventDic, SkillActionStopEventDic,
      SkillAnimationCompleteEventDic;

  bool IsSkillPlayWait = false;  // a cast still keeps the unit busy
  bool IsSkillStop = false;      // stunned: nothing can be cast
  bool IsUseAutoSkill = false;
  bool IsDashReady = false;
  int AutoSkillIndex = -1;  // the search for the next automatic cast starts after this slot
  std::vector<ActiveSkillRowData> ActiveSkillPlayList;
  std::deque<std::string> WaitingSkillQueue;  // skills that were tapped but not cast yet

 private:
  OrderedMap<std::string, SkillBehaviorBase*> behaviors_;
};

}  // namespace Tessera
