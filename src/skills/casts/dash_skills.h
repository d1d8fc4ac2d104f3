// The dash, with which units reach distant enemies, and the skill that hits enemies at any distance.
#pragma once

#include <vector>

#include "skills/skill_behaviors.h"

namespace Tessera {

class SkillBehaviorDash : public Component {
 public:
  PlayerEntity* playerEnt = nullptr;

  void OnPlay();
  void OnStop();

 private:
  Routine Dash(Vec2 target);
  void Step(Vec2 target);
  void StrikeAround();
  void ShowTrail(bool isShown);
  RoutineHandle dash_;
};

class SkillBehaviorSpeedTeleportDash : public SkillBehaviorBase {
 public:
  void OnStop() override;

 protected:
  void OnBegin() override;
  void OnHit(int number) override;

 private:
  std::vector<Handle<ObjectEntity>> Victims() const;
  void ShowVictims(const std::vector<Handle<ObjectEntity>>& victims);
  Handle<EffectRenderer> effect_;
};

}  // namespace Tessera
