#include "items/popups/item_list_popup.h"

#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "items/popups/item_look.h"

namespace Tessera {

void MiniItemSlotUIEntity::OnInitUI(std::string_view itemKey, int64_t amount) {
  ShowItemLook(itemKey, ImageUIic[ImageEnum::Set_Item_Icon], ImageUIic[ImageEnum::Set_Item_Class_Frame],
               ImageUIic[ImageEnum::Set_Star_Grade]);
  TextUIDic[TextEnum::Set_Item_Count].Set(GetWord::ShortNumber(double(amount)));
  ImageUIic[ImageEnum::Set_Count_Panel].Object().SetActive(true);
  Object().SetActive(true);
}

void GetItemPopupUIManager::OnInit() {
  ButtonUIDic[ButtonEnum::BlackWall].OnClick.Add({this, &GetItemPopupUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Button_Close].OnClick.Add({this, &GetItemPopupUIManager::OnCloseUI});
}

void GetItemPopupUIManager::OnShowItemList(const std::vector<ItemInventoryData>& itemList,
                                           std::string_view text) {
  TextUIDic[TextEnum::Set_Explain_Description].Set(text);
  SceneObject& list = SlotContentUIDic[SlotContentEnum::Slot_Content_Item_list];
  while (slots_.size() < itemList.size())
    slots_.push_back(&SlotUISystem::GetSlotToContent<MiniItemSlotUIEntity>(list));
  for (size_t i = 0; i < slots_.size(); ++i) {
    if (i < itemList.size() && itemList[i].Amount > 0) {
      slots_[i]->OnInitUI(itemList[i].ItemKey, itemList[i].Amount);
    } else {
      slots_[i]->OnHide();
    }
  }
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Item_Pick_Up");
  OnOpenUI();
}

}  // namespace Tessera
