// The hall before the boss of the whole world.
#pragma once

#include <string_view>

#include "core/screens/plain_screen.h"

namespace Tessera {

class WorldBossUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "WorldBossUI";
};

}  // namespace Tessera
