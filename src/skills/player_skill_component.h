// The skill side of a unit: its slots in play, the skills the player tapped, what must be done when a cast
// ends, and the behaviours that carry out blows and casts.
#pragma once

#include <deque>
#include <string>
#include <vector>

#include "engine/action.h"
#include "engine/ordered_map.h"
#include "engine/scene_object.h"
#include "skills/skill_records.h"

namespace Tessera {

class PlayerEntity;
class SkillBehaviorDefaultAttack;
class SkillBehaviorStun;

// Actions by the key of the skill whose cast they belong to.
using SkillActionDic = OrderedMap<std::string, EventList<>>;

class PlayerSkillComponent : public Component {
 public:
  // Gives the unit its behaviours, once.
  void OnInitSkillBehavior(PlayerEntity& entity);
  // Empties the slots and everything left of the last use.
  void OnInit(PlayerEntity& entity);

  PlayerEntity* playerEnt = nullptr;
  SkillBehaviorDefaultAttack* BehaviorDefaultAttack = nullptr;
  SkillBehaviorStun* BehaviorStun = nullptr;

  SkillActionDic SkillActionCancelEventDic, SkillActionCompleteEventDic, SkillActionStopEventDic,
      SkillAnimationCompleteEventDic;

  bool IsSkillPlayWait = false;  // a cast is under way
  bool IsSkillStop = false;      // stunned: nothing can be cast
  bool IsUseAutoSkill = false;
  bool IsDashReady = false;
  int AutoSkillIndex = -1;  // the slot that was cast last by itself
  std::vector<ActiveSkillRowData> ActiveSkillPlayList;
  std::deque<std::string> WaitingSkillQueue;  // tapped and not yet cast
};

}  // namespace Tessera
