// Calls another player's character to help.
#pragma once

#include <string_view>

#include "core/screens/plain_screen.h"

namespace Tessera {

class HelperPopupUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "HelperPopupUI";
};

}  // namespace Tessera
