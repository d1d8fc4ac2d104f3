// Gives the figures on the field places where they hide each other as little as possible. Only the pictures
// move; the fight keeps its own positions. The hero's place comes first, then those of his opponent and the
// bosses, of friends and their enemies, of other monsters, and last of the followers, such as pets.
#pragma once

#include "engine/component.h"
#include "engine/routine.h"
#include "engine/vec2.h"

namespace Tessera {

class Animator;
class SortingGroup;
struct PictureSpot;

// Units and followers have this component. That of the hero also assigns the places.
class PicturePlacement : public Component {
 public:
  // Preferred position of a follower relative to the hero: x in the direction he faces, y up.
  Vec2 PreferredOffset;

  // Moves the picture to `spot`. `looks` is the side it faces: -1 left, 1 right, 0 as in the fight. If
  // `stays`, the picture keeps its place when the fight moves the unit. Otherwise it moves with the unit.
  void Take(const PictureSpot& spot, double looks, bool stays);
  // Moves the picture to `place` and keeps it there until places are assigned again.
  void WaitAt(Vec2 place);
  // For the hero only: keeps his picture where it is. No picture gets a new place for `seconds`, or until a
  // new figure appears.
  void Stay(double seconds);
  // Call this when the fight has turned the body. The picture keeps its direction at first, and turns later
  // if it has to.
  void OnBodyTurned();
  // Shows the picture at its next place at once, instead of letting it walk there.
  void Appear();
  Vec2 Place() const;
  double Looks() const { return looks_; }
  bool IsNew() const { return isNew_; }  // appears at its next place, without walking there
  // Returns whether the figure fills the field and makes room for nobody.
  bool IsScenery() const;

  void OnAwake() override;
  void OnStart() override;
  void OnEnable() override;
  void OnDisable() override;
  void OnUpdate(double seconds) override;

 private:
  static bool HasNewFigure();
  Routine HideUntilPlaced();
  void ForgetPlace();
  bool IsSteered() const;
  double Fastest(Vec2 way) const;
  void Walk(double seconds);
  void Turn(double seconds);
  bool MustTurnAtOnce() const;

  SortingGroup* picture_ = nullptr;
  Animator* animator_ = nullptr;
  Vec2 fightPosition_;  // the unit's position in the fight
  Vec2 offset_;         // the assigned place, relative to fightPosition_
  bool stays_ = false;
  double looks_ = 0;
  bool isSeenRight_ = false;
  double hesitated_ = 0;  // seconds for which it has wanted to face the other side
  bool isNew_ = true;     // see IsNew()
  bool isWalking_ = false;
  double untilNext_ = 0;
};

}  // namespace Tessera
