// On a label: shows how much of an item the player holds, as long as the label can be seen.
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
  explicit ItemAutoTracking(std::string itemKey) : itemKey_(std::move(itemKey)) {}

  void Follow(std::string_view itemKey);  // another item from now on
  void OnEnable() override;
  void OnDisable() override;

 private:
  Routine Track();

  std::string itemKey_;
  RoutineHandle tracking_;
};

// The same with the item's picture. Called again, it shows another item.
void ShowPurse(Text& amount, Image& icon, std::string_view itemKey);

}  // namespace Tessera
