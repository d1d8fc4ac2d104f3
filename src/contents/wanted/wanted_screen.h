// The castles and their missions.
#pragma once

#include <string_view>

#include "core/screens/plain_screen.h"

namespace Tessera {

class ContentWantedUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "ContentWantedUI";
  void OnOpenWindowAreaUI() {}
};

}  // namespace Tessera
