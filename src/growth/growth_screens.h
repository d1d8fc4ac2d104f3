// The screens of growth and collections.
#pragma once

#include "core/screens/plain_screen.h"
#include "growth/ability_screen.h"

namespace Tessera {

class CollectionEquipmentUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "CollectionEquipmentUI";
};
class CollectionSkillUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "CollectionSkillUI";
};

}  // namespace Tessera
