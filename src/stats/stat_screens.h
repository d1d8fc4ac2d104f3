// The screens of buffs.
#pragma once

#include "core/screens/plain_screen.h"

namespace Tessera {

class BuffInventoryUIManager : public PlainScreen {};
class BuffMiniInventoryUIManager : public PlainScreen {};
class BuffHiddenUIManager : public PlainScreen {};

}  // namespace Tessera
