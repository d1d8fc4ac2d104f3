// The screens of equipment and summons.
#pragma once

#include "core/screens/plain_screen.h"

namespace Tessera {

class EquipmentInventoryUIManager : public PlainScreen {};
class EquipEnchantUIManager : public PlainScreen {};
class GachaInventoryUIManager : public PlainScreen {};
class GachaUIManager : public PlainScreen {};

}  // namespace Tessera
