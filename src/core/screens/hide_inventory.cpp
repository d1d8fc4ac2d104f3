#include "core/screens/hide_inventory.h"

#include "core/screens/alert.h"

namespace Tessera {

void HideInventoryUIManager::OnInit() {
  ButtonUIDic[ButtonEnum::Button_Panel].OnClick.Add(
      Action(this, &HideInventoryUIManager::OnScreenButtonClick));
}

void HideInventoryUIManager::OnScreenButtonClick() {
  Alert::FlowNotice::Key("Lang_Hide_Inventory_UI_Desc");
}

}  // namespace Tessera
