// Skills that hit an area in front of their caster or around him. Each is described by a row of data. Two
// have a class of their own, because their movement or effects are special.
#pragma once

#include "skills/skill_behaviors.h"

namespace Tessera {

// Shape, effect, sounds and movement of an area skill. Distances are in units of the field.
struct AreaSkillRow {
  Vec2 box;                  // size of the hit area, which is in front of the place where the cast began
  double radius = 0;         // if set, the hit area is a circle around the place where the cast began
  bool isFollowing = false;  // the circle moves with the caster

  enum class EffectAt { Place, Body, EachHit };
  std::string_view effect;
  EffectAt effectAt = EffectAt::Place;
  bool isMirrored = false;  // the effect is mirrored if the caster faces right

  std::string_view sound;
  std::string_view lateSounds[2];  // .5 and .6 seconds after the cast begins

  enum class Motion { Strike, Magic, Rush };
  Motion motion = Motion::Strike;
  struct Rush {
    int attackIndex;
    double distance, seconds;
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
  // Returns the point at `distance` from the caster's picture. A positive x is in front of the caster.
  Vec2 InFrontOfPicture(Vec2 distance) const;
  // Moves the caster's body to `toX`. Its y doesn't change.
  void Slide(double toX, double seconds);
  void ReleaseEffect(std::string_view effectKey) const;
  const AreaSkillRow& row_;

 private:
  Vec2 HitPlace() const;
  void Show();
  Routine PlayLateSounds();
  RoutineHandle sound_;
};

// Shows a bolt of lightning with each hit, each one farther away.
class SkillBehaviorCircleAttackLightning : public AreaSkill {
 public:
  using AreaSkill::AreaSkill;
  void OnStop() override;

 protected:
  void OnHit(int number) override;
};

// Two crossing cuts: the caster rushes through the enemies, turns round and rushes again.
class SkillBehaviorSlashShot : public AreaSkill {
 public:
  using AreaSkill::AreaSkill;

 protected:
  void OnBegin() override;
  Routine Animate() override;
};

}  // namespace Tessera
