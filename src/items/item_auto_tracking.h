// Component of a label: shows how much of an item the player has, and updates it while the label is visible.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "engine/canvas/widgets.h"
#include "engine/component.h"
#include "engine/routine.h"

namespace Tessera {

class ItemAutoTracking : public Component {
 public:
  // `isPurse`: for a balance next to prices. The amount appears at once instead of after `between` seconds,
  // and amounts of diamonds are abbreviated too.
  explicit ItemAutoTracking(std::string itemKey, bool isPurse = false, double between = .3)
      : itemKey_(std::move(itemKey)), isPurse_(isPurse), between_(between) {}

  void Follow(std::string_view itemKey);  // switches to another item
  void OnEnable() override;
  void OnDisable() override;

 private:
  Routine Track();
  void Show();

  std::string itemKey_;
  bool isPurse_;
  double between_;  // seconds between two updates
  RoutineHandle tracking_;
};

// Shows a balance next to prices, with the item's picture. Can be called again to switch to another item.
void ShowPurse(Text& amount, Image& icon, std::string_view itemKey, double between = .3);

}  // namespace Tessera
