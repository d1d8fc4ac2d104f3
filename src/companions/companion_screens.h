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
class PartnerUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "PartnerUI";
};
class PetSummonUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "PetSummonUI";
};
class PartnerWeaponUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "PartnerWeaponUI";
};

}  // namespace Tessera
