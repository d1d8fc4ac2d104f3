// Rewards for coming, in a round that begins again.
#pragma once

#include <string_view>

#include "core/screens/plain_screen.h"

namespace Tessera {

class RotationAttendanceUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "RotationAttendanceUI";
};

}  // namespace Tessera
