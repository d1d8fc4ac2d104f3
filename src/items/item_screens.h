// The screens of summons.
#pragma once

#include "core/screens/plain_screen.h"

namespace Tessera {

class GachaInventoryUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "GachaInventoryUI";
};
class GachaUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "GachaUI";
};

}  // namespace Tessera
