#include "core/screens/reward_popup.h"

namespace Tessera {

void ToastGetItemPopupUIManager::OnInit() {}
void ToastGetItemPopupUIManager::OnOpenUI(const std::vector<ItemInventoryData>&, std::string_view) {}
void ToastGetItemPopupUIManager::OnOpenUI(std::string_view, int64_t) {}
void ToastGetItemPopupUIManager::OnCloseUI(double) {}

}  // namespace Tessera
