#include "items/popups/item_list_popup.h"

#include <ranges>

#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "items/popups/consume_item_popup.h"
#include "items/popups/item_look.h"

namespace Tessera {

void MiniItemSlotUIEntity::OnInitUI(std::string_view itemKey, int64_t amount) {
  ItemKey = itemKey;
  ShowItemLook(itemKey, ImageUIic[ImageEnum::Set_Item_Icon], ImageUIic[ImageEnum::Set_Item_Class_Frame],
               ImageUIic[ImageEnum::Set_Star_Grade]);
  TextUIDic[TextEnum::Set_Item_Count].Set(GetWord::ShortNumber(double(amount)));
  ImageUIic[ImageEnum::Set_Count_Panel].SetActive(true);
  SetActive(true);
}

void MiniItemSlotUIEntity::ExplainOnTap() {
  ButtonUIDic[ButtonEnum::Button_Info].OnClick.Add(
      [this] { Screen<ConsumeItemPopupUIManager>().OnOpenUI(ItemKey, true); });
}

void GetItemPopupUIManager::OnInit() {
  ButtonUIDic[ButtonEnum::BlackWall].OnClick.Add({this, &GetItemPopupUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Button_Close].OnClick.Add({this, &GetItemPopupUIManager::OnCloseUI});
}

void GetItemPopupUIManager::OnShowItemList(const std::vector<ItemInventoryData>& itemList,
                                           std::string_view text) {
  TextUIDic[TextEnum::Set_Explain_Description].Set(text);
  slots_.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Item_list],
              itemList | std::views::filter([](const ItemInventoryData& item) { return item.Amount > 0; }),
              [](MiniItemSlotUIEntity& slot, const ItemInventoryData& item) {
                slot.OnInitUI(item.ItemKey, item.Amount);
              });
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Item_Pick_Up");
  OnOpenUI();
}

}  // namespace Tessera
