// The board one walks with a die.
#pragma once

#include <string_view>

#include "core/screens/plain_screen.h"

namespace Tessera {

class DiceMarbleUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "DiceMarbleUI";
};

}  // namespace Tessera
