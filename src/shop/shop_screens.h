// The screens of shop.
#pragma once

#include "core/screens/plain_screen.h"

namespace Tessera {

class ShopInventoryUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "ShopInventoryUI";
};
class GamePassUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "GamePassUI";
};
class EventShopUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "EventShopUI";
};
class ShopTargetUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "ShopTargetUI";
};
// Offers start nowhere yet, so the strip never shows.
class ShopTargetMainGuideUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "ShopTargetMainGuideUI";
  void OnOpenUI() {}
};

}  // namespace Tessera
