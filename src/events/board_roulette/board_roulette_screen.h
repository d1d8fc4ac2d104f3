// The board whose every field is won once.
#pragma once

#include <string_view>

#include "core/screens/plain_screen.h"

namespace Tessera {

class BoardRouletteUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "BoardRouletteUI";
};

}  // namespace Tessera
