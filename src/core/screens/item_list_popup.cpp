#include "core/screens/item_list_popup.h"

namespace Tessera {

void MiniItemSlotUIEntity::OnInitUI(std::string_view, int64_t) {}
void GetItemPopupUIManager::OnInit() {}
void GetItemPopupUIManager::OnShowItemList(const std::vector<ItemInventoryData>&, std::string_view) {}

}  // namespace Tessera
