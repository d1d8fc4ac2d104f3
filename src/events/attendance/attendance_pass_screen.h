// The pass that pays for every day one comes.
#pragma once

#include <string_view>

#include "core/screens/plain_screen.h"

namespace Tessera {

class AttendancePassUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "AttendancePassUI";
};

}  // namespace Tessera
