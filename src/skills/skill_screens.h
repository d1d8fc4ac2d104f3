// The screens of skills.
#pragma once

#include "core/screens/plain_screen.h"

namespace Tessera {

class SkillInventoryUIManager : public PlainScreen {};
class SkillEnchantUIManager : public PlainScreen {};
class SkillEquipUIManager : public PlainScreen {};
class ActiveSkillUIManager : public PlainScreen {};

}  // namespace Tessera
