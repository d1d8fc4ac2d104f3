#include "skills/skill_look.h"

#include "core/text/get_word.h"
#include "items/item_info.h"
#include "items/popups/item_look.h"
#include "skills/skill_data_info.h"

namespace Tessera {

void ShowSkillLook(std::string_view skillKey, Text& name, Image& icon, Image& ground,
                   std::string_view series) {
  name.Set(SkillDataInfoSystem::GetSkillName(skillKey));
  icon.Set(ItemDataInfoSystem::GetItemIcon(skillKey));
  ground.Set(GradeBackground(series, skillKey));
}

std::string SkillLevelText(std::string_view skillKey) {
  return GetWord::Key("Lang_Default_UI_Level_N",
                      {std::to_string(SkillDataInfoSystem::GetSkillLevel(skillKey))});
}

}  // namespace Tessera
