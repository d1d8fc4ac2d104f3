// Gives everybody on the field a place where he is seen. Only pictures move aside, the fight goes on where it
// was. The hero comes first, then whom he strikes, bosses, friends, the crowd, and last those who only come
// along: each takes the place nearest to his own where no face of those before him is hidden, within what the
// player sees.
#pragma once

#include "engine/component.h"
#include "engine/vec2.h"

namespace Tessera {

// A place for a monster to arrive at: not upon the hero.
Vec2 ArrivalBeside(Vec2 place);
// Whether somebody standing there would hide him.
bool IsOverHero(Vec2 place);

class RoomForHero : public Component {
 public:
  // Where who only comes along likes to be: from the hero, to his back and up.
  Vec2 Beside;
  // Where its picture goes from now on.
  void SetPlace(Vec2 place);
  Vec2 Place() const;

  void OnEnable() override;
  void OnDisable() override;
  void OnUpdate(double seconds) override;

 private:
  Vec2 wanted_;  // from its own place
  double untilNext_ = 0;
};

}  // namespace Tessera
