// The screens of shop.
#pragma once

#include "core/screens/plain_screen.h"

namespace Tessera {

class ShopInventoryUIManager : public PlainScreen {};
class GamePassUIManager : public PlainScreen {};
class EventShopUIManager : public PlainScreen {};
class ShopTargetUIManager : public PlainScreen {};
// Offers start nowhere yet, so the strip never shows.
class ShopTargetMainGuideUIManager : public PlainScreen {
 public:
  void OnOpenUI() {}
};

}  // namespace Tessera
