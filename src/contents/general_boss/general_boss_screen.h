// The hall before the boss of the month.
#pragma once

#include <string_view>

#include "core/screens/plain_screen.h"

namespace Tessera {

class GeneralBossUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "ContentGeneralBossUI";
};

}  // namespace Tessera
