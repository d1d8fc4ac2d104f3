// Marks a button that charges real money. After a payment, such a button ignores accidental taps for longer
// than others, so that nobody pays again by mistake.
#pragma once

#include "engine/component.h"

namespace Tessera {

class TakesMoney : public Component {};

}  // namespace Tessera
