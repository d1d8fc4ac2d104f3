// Marks a button that charges real money, so that nobody pays by mistake. Such a button ignores all taps just
// after it has appeared or a window over it has closed. After a payment, it ignores accidental taps for
// longer than other buttons.
#pragma once

#include "engine/component.h"

namespace Tessera {

class TakesMoney : public Component {};

}  // namespace Tessera
