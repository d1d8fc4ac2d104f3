// The strip beside the fight that counts an offer down.
#pragma once

#include <string_view>

#include "core/screens/plain_screen.h"

namespace Tessera {

// Offers start nowhere yet, so the strip never shows.
class ShopTargetMainGuideUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "ShopTargetMainGuideUI";
  void OnOpenUI() {}
};

}  // namespace Tessera
