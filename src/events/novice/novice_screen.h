// Missions for those who are new.
#pragma once

#include <string_view>

#include "core/screens/plain_screen.h"

namespace Tessera {

class EventNoviceUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "EventNoviceUI";
};

}  // namespace Tessera
