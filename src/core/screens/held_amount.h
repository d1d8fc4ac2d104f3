// Shows how much of a needed item the player has, such as "3/5". The text is red if the player has too few.
#pragma once

#include "core/numbers/number_system.h"
#include "engine/canvas/widgets.h"

namespace Tessera {

inline constexpr Colour kEnough{1, 1, 1, 1}, kTooFew{1, 0, 0, 1};

inline void ShowHeldOfNeeded(Text& label, int64_t held, int64_t needed, HeldForm form) {
  label.Set(NumberSystem::HeldOfNeeded(held, needed, form));
  label.SetColour(held < needed ? kTooFew : kEnough);
}

}  // namespace Tessera
