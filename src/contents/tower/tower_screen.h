// The tower without end.
#pragma once

#include <string_view>

#include "core/screens/plain_screen.h"

namespace Tessera {

class ContentTowerUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "ContentTowerUI";
};

}  // namespace Tessera
