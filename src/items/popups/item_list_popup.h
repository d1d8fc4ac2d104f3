// The small item slot that several screens use, and a popup that lists items. Nothing opens the popup yet.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "items/item_records.h"

namespace Tessera {

class MiniItemSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "MiniItemSlotUI";
  WIDGETS(ButtonEnum, Button_Info)
  WIDGETS(TextEnum, Set_Item_Count)
  WIDGETS(ImageEnum, Set_Item_Class_Frame, Set_Item_Icon, Set_Star_Grade, Set_Count_Panel)

  void OnInitUI(std::string_view itemKey, int64_t amount);
  void OnHide() { SetActive(false); }
  // Makes a tap on the slot open the item's description.
  void ExplainOnTap();

  std::string ItemKey;
};

class GetItemPopupUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "GetItemPopupUI";
  WIDGETS(ButtonEnum, BlackWall, Button_Close)
  WIDGETS(TextEnum, Set_Explain_Description)
  WIDGETS(SlotContentEnum, Slot_Content_Item_list)

  void OnInit();
  void OnShowItemList(const std::vector<ItemInventoryData>& itemList, std::string_view text = "");
  void OnOpenUI() { SetActive(true); }
  void OnCloseUI() { SetActive(false); }

 private:
  SlotList<MiniItemSlotUIEntity> slots_;
};

}  // namespace Tessera
