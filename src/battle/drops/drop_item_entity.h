// An item that a monster has dropped. During a fight it lies on the ground for a moment and then flies to the
// hero, and the player receives it.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "battle/show/interlude.h"
#include "engine/component.h"
#include "engine/routine.h"
#include "engine/vec2.h"

namespace Tessera {

class SpriteRenderer;

// Component of the pooled template "DropItem".
class DropItemEntity : public Component {
 public:
  static void Equip(SceneObject& object);

  // Starts the drop. In power-save mode the player receives the item immediately.
  void OnSetUse(std::string_view itemKey, int64_t amount, Vec2 dropPosition, bool isBoss);
  void SetPlayerGetItem();

 private:
  using Goal = Interlude::Goal;
  static Goal HeroHands();

  Routine Drop(bool isBoss);
  void Scatter(bool isBoss);
  void FlyTo(Goal goal, double seconds);
  void ShowTaken();
  void AddToInventory();

  std::string itemKey_;
  int64_t amount_ = 0;
  SpriteRenderer* itemIcon_ = nullptr;
};

}  // namespace Tessera
