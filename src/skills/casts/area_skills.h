// Skills that strike an area next to their caster. What most of them differ in is a row; two move or shine
// in a way of their own.
#pragma once

#include "skills/skill_behaviors.h"

namespace Tessera {

// An area skill's shape, picture, sounds and movement. Distances are units of the field.
struct AreaSkillRow {
  Vec2 box;                  // before the caster; it stays where the cast began
  double radius = 0;         // instead of a box: a circle around the caster
  bool isFollowing = false;  // which moves with him

  enum class EffectAt { Place, Body, EachHit };
  std::string_view effect;
  EffectAt effectAt = EffectAt::Place;
  bool isMirrored = false;  // its picture has a front

  std::string_view sound;
  std::string_view lateSounds[2];  // .5 and .6 seconds after the cast

  enum class Motion { Strike, Magic, Rush };
  Motion motion = Motion::Strike;
  struct Rush {
    int attackIndex;
    double way, seconds;
  } rush{};
};

class AreaSkill : public SkillBehaviorBase {
 public:
  explicit AreaSkill(const AreaSkillRow& row);
  void OnCancel() override;
  void OnStop() override;

 protected:
  void OnBegin() override;
  void OnHit(int number) override;
  void Move() override;

  double Front() const { return isFlip_ ? 1 : -1; }
  Vec2 SeenBefore(Vec2 way) const;  // so far before the caster's picture
  // Moves the caster's body to the side, at the height at which it stands.
  void Slide(double toX, double seconds);
  void ReleaseEffect(std::string_view effectKey) const;
  const AreaSkillRow& row_;

 private:
  Vec2 HitPlace() const;
  void Show();
  Routine PlayLateSounds();
  RoutineHandle sound_;
};

// Lightning strikes farther away with each hit.
class SkillBehaviorCircleAttackLightning : public AreaSkill {
 public:
  using AreaSkill::AreaSkill;
  void OnStop() override;

 protected:
  void OnHit(int number) override;
};

// Two cuts that cross: through the enemies, and back with the face to them.
class SkillBehaviorSlashShot : public AreaSkill {
 public:
  using AreaSkill::AreaSkill;

 protected:
  void OnBegin() override;
  Routine Animate() override;
};

}  // namespace Tessera
