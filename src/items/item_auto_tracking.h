// On a label: shows how much of an item the player holds, anew all the time while the label can be seen.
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
  // A purse beside prices is filled at once, and short also for diamonds.
  explicit ItemAutoTracking(std::string itemKey, bool isPurse = false, double between = .3)
      : itemKey_(std::move(itemKey)), isPurse_(isPurse), between_(between) {}

  void Follow(std::string_view itemKey);  // another item from now on
  void OnEnable() override;
  void OnDisable() override;

 private:
  Routine Track();
  void Show();

  std::string itemKey_;
  bool isPurse_;
  double between_;  // seconds
  RoutineHandle tracking_;
};

// The same with the item's picture. Called again, it shows another item.
void ShowPurse(Text& amount, Image& icon, std::string_view itemKey, double between = .3);

}  // namespace Tessera
