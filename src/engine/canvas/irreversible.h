// Marks a button that takes real money or uses up something hard to replace. After a tap has closed a window,
// such a button ignores all taps for a moment, and for longer if the player keeps tapping at the same place.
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
