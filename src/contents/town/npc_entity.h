// Somebody in a town. He goes about his day until the hero comes near, then stops, looks at him and greets.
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
  // Puts him on his place, dressed and named. nullptr when nobody is called so.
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
  // True when he is there.
  bool Walk(Vec2 goal);

  PlayerEntity* figure_ = nullptr;
  const NpcMapPlaceRowData* place_ = nullptr;
  bool isInEyeContact_ = false;
  RoutineHandle act_, face_;
};

}  // namespace Tessera
