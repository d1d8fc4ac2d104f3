// The passes with their tracks of rewards.
#pragma once

#include <string_view>

#include "core/screens/plain_screen.h"

namespace Tessera {

class GamePassUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "GamePassUI";
};

}  // namespace Tessera
