#include "core/screens/item_toasts.h"

namespace Tessera {

void ToastGetItemUIManager::OnInit() {}
void ToastGetItemUIManager::OnOpenUI(const std::vector<ItemInventoryData>&) {}
void ToastGetItemUIManager::OnOpenUI(std::string_view, int64_t) {}

}  // namespace Tessera
