// The screens of growth and collections.
#pragma once

#include "core/screens/plain_screen.h"
#include "growth/ability_screen.h"

namespace Tessera {

class CollectionUIManager : public PlainScreen {};
class CollectionEquipmentUIManager : public PlainScreen {};
class CollectionSkillUIManager : public PlainScreen {};

}  // namespace Tessera
