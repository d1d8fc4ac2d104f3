// What something costs, and paying it:
//
//   if (!Pay({"Item_Diamond", 500}, "Lang_Default_UI_Not_Enough_Diamond")) return;
#pragma once

#include <cstdint>
#include <string_view>

#include "engine/canvas/widgets.h"

namespace Tessera {

struct Price {
  std::string_view ItemKey;
  int64_t Amount;
};

// Who can't pay hears what is missing, and a held button rests.
bool CanPay(const Price& price, std::string_view missingKey = "Lang_Default_UI_Not_Enough_Goods");
// The same, and takes the price once it is there.
bool Pay(const Price& price, std::string_view missingKey = "Lang_Default_UI_Not_Enough_Goods");

// On a button: `poor` is the object that turns it grey while the price is too high.
void ShowPrice(const Price& price, Text& amount, Image& icon, SceneObject& poor);

}  // namespace Tessera
