// On a button that pays money. It asks for more than a glance before it pays again, or for something else.
#pragma once

#include "engine/component.h"

namespace Tessera {

class TakesMoney : public Component {};

}  // namespace Tessera
