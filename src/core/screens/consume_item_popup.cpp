#include "core/screens/consume_item_popup.h"

namespace Tessera {

void ConsumeItemPopupUIManager::OnInit() {}
void ConsumeItemPopupUIManager::OnOpenUI(std::string_view, bool) {}
void ConsumeItemPopupUIManager::OnCloseUI() {}
void ConsumeItemPopupUIManager::OnConsumeButtonClick() {}
void ConsumeItemPopupUIManager::SetUse() {}
void ConsumeItemPopupUIManager::SetNone() {}

}  // namespace Tessera
