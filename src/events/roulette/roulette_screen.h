// The roulette of an event.
#pragma once

#include <string_view>

#include "core/screens/plain_screen.h"

namespace Tessera {

class RouletteUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "RouletteUI";
};

}  // namespace Tessera
