// A person in a town. He follows his daily routine until the hero comes near. Then he stops, faces the hero
// and greets him.
#pragma once

#include <string>

#include "engine/component.h"
#include "engine/routine.h"
#include "engine/vec2.h"

namespace Tessera {

class PlayerEntity;
struct NpcActPatternRowData;
struct NpcMapPlaceRowData;

class NpcEntity : public Component {
 public:
  // Creates the person with his clothes and name, at his place on the map. Returns nullptr if his key is
  // unknown.
  static NpcEntity* Create(const NpcMapPlaceRowData& place);
  bool IsTalking() const;
  void OnRelease();

  void OnStartAct();
  void OnStartEyeContact();
  void OnStopEyeContact() { isInEyeContact_ = false; }

  std::string NpcKey;

 private:
  Routine Act();
  Routine FaceHero();
  Vec2 GoalOf(const NpcActPatternRowData& step) const;
  // Takes a step towards the goal. Returns true once it is reached.
  bool Walk(Vec2 goal);

  PlayerEntity* figure_ = nullptr;
  const NpcMapPlaceRowData* place_ = nullptr;
  bool isInEyeContact_ = false;
  RoutineHandle act_, face_;
};

}  // namespace Tessera
