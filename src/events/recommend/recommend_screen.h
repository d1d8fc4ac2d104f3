// Other games worth a look.
#pragma once

#include <string_view>

#include "core/screens/plain_screen.h"

namespace Tessera {

class GameRecommendUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "GameRecommendUI";
};

}  // namespace Tessera
