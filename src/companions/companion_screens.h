// The screens of companions that are still to come.
#pragma once

#include "core/screens/plain_screen.h"

namespace Tessera {

class PartnerWeaponUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "PartnerWeaponUI";
};

}  // namespace Tessera
