#include "items/popups/item_alerts.h"

#include "core/screens/ui_manager.h"
#include "items/popups/item_toasts.h"
#include "items/popups/reward_popup.h"

namespace Tessera::Alert {

void ItemGet::ToastPop(const std::vector<ItemInventoryData>& itemList, std::string_view message) {
  Screen<ToastGetItemPopupUIManager>().OnOpenUI(itemList, message);
}

void ItemGet::ToastList(const std::vector<ItemInventoryData>& itemList) {
  Screen<ToastGetItemUIManager>().OnOpenUI(itemList);
}

void ItemGet::ToastList(std::string_view itemKey, int64_t itemAmount) {
  Screen<ToastGetItemUIManager>().OnOpenUI(itemKey, itemAmount);
}

}  // namespace Tessera::Alert
