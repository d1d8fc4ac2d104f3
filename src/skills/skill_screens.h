// The screens of skills.
#pragma once

#include "core/screens/plain_screen.h"
#include "skills/active_skill_bar.h"

namespace Tessera {

class SkillInventoryUIManager : public PlainScreen {};
class SkillEnchantUIManager : public PlainScreen {};
class SkillEquipUIManager : public PlainScreen {};

}  // namespace Tessera
