#include "core/screens/item_log.h"

namespace Tessera {

void GetItemListUIManager::OnInit() {}
void GetItemListUIManager::OnShowAdd(std::string_view, int64_t) {}
void GetItemListUIManager::OnOpenUI() {
  Object().SetActive(true);
}
void GetItemListUIManager::OnCloseUI() {
  Object().SetActive(false);
}

}  // namespace Tessera
