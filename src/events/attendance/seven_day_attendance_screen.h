// Seven days of rewards for coming.
#pragma once

#include <string_view>

#include "core/screens/plain_screen.h"

namespace Tessera {

class AttendanceSevenDayUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "AttendanceSevenDayUI";
};

}  // namespace Tessera
