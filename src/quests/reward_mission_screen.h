// Missions that pay by the minute.
#pragma once

#include <string_view>

#include "core/screens/plain_screen.h"

namespace Tessera {

class RewardMissionUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "RewardMissionUI";
};

}  // namespace Tessera
