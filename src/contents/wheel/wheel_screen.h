// The lucky wheel.
#pragma once

#include <string_view>

#include "core/screens/plain_screen.h"

namespace Tessera {

class SpinKingUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "SpinKingUI";
};

}  // namespace Tessera
