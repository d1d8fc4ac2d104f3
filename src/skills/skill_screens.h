// The screens of skills.
#pragma once

#include "core/screens/plain_screen.h"
#include "skills/active_skill_bar.h"

namespace Tessera {

class SkillInventoryUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "SkillInventoryUI";
};
class SkillEnchantUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "SkillEnchantUI";
};
class SkillEquipUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "SkillEquipUI";
};

}  // namespace Tessera
