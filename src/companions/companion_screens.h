// The screens of fairies, partners and pets.
#pragma once

#include "core/screens/plain_screen.h"

namespace Tessera {

class PetFairyUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "PetFairyUI";
};
class PetFairyCollectionUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "PetFairyCollectionUI";
};
class PartnerWeaponUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "PartnerWeaponUI";
};

}  // namespace Tessera
