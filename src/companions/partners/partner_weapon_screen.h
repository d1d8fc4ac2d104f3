// The weapons of the partners.
#pragma once

#include <string_view>

#include "core/screens/plain_screen.h"

namespace Tessera {

class PartnerWeaponUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "PartnerWeaponUI";
};

}  // namespace Tessera
