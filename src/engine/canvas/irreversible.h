// Marks a button that takes real money, uses up something hard to replace, ends a fight or changes the
// language. After a tap has closed a window, such a button ignores all taps for a moment. Where the player
// has just tapped, it ignores taps for longer than other buttons do.
#pragma once

#include "engine/component.h"

namespace Tessera {

class Irreversible : public Component {
 public:
  // Takes real money. The button then also ignores all taps just after it has appeared. After such a payment,
  // other buttons that take money ignore accidental taps for longer.
  bool TakesMoney = false;
};

}  // namespace Tessera
