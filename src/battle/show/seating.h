// Gives everybody on the field a place where he is seen. Only pictures move, the fight goes on where it was:
// the hero comes first, then whom he strikes, bosses, friends, the crowd, and last those who only come along.
#pragma once

#include "engine/component.h"
#include "engine/routine.h"
#include "engine/vec2.h"

namespace Tessera {

class Animator;
class SortingGroup;
struct Seat;

// Whoever stands on the field has one. The hero's looks for places for all.
class Seated : public Component {
 public:
  // Where who only comes along likes to be: from the hero, towards his face and up.
  Vec2 Beside;

  // Its picture goes there from now on, and looks to that side: -1, 1, or 0 for where the fight has it look.
  // Who stays is seen there however the fight pushes him about; others walk on with it.
  void Take(const Seat& seat, double looks, bool stays);
  // The same while the hero is gone.
  void WaitAt(Vec2 place);
  // The hero looks for no places so long, and is seen where he is now.
  void Stay(double seconds);
  // The fight has it look to the other side. It is seen turning when that lasts.
  void OnBodyTurned();
  // It is seen at its next place at once, and doesn't walk there.
  void Appear();
  Vec2 Place() const;
  double Looks() const { return looks_; }
  bool IsNew() const { return isNew_; }  // nobody has seen it yet
  // Fills the field and moves for nobody.
  bool IsScenery() const;

  void OnAwake() override;
  void OnStart() override;
  void OnEnable() override;
  void OnDisable() override;
  void OnUpdate(double seconds) override;

 private:
  static bool HasSomebodyArrived();
  Routine ComeIntoSight();
  void ForgetPlace();
  void Walk(double seconds);
  void Turn(double seconds);
  bool IsInEarnest() const;

  SortingGroup* picture_ = nullptr;
  Animator* animator_ = nullptr;
  Vec2 own_;    // where the fight has it
  Vec2 aside_;  // the place, from there
  bool stays_ = false;
  double looks_ = 0;
  bool isSeenRight_ = false;
  double hesitated_ = 0;  // seconds in which it has wanted to look to the other side
  bool isNew_ = true;     // it appears at its place
  bool isWalking_ = false;
  double untilNext_ = 0;
};

}  // namespace Tessera
