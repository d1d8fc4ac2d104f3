#include "items/popups/reward_popup.h"

#include <algorithm>

#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "core/text/language_system.h"
#include "engine/scene_object.h"
#include "items/popups/consume_item_popup.h"
#include "items/popups/item_look.h"

namespace Tessera {

void ToastGetItemPopupSlotUIEntity::Wait(const ItemInventoryData& item) {
  reveal_.Stop();
  ShowItemLook(item.ItemKey, ImageUIic[ImageEnum::Set_Item_Icon],
               ImageUIic[ImageEnum::Set_Item_Class_Background], ImageUIic[ImageEnum::Set_Star_Grade]);
  TextUIDic[TextEnum::Set_Item_Amount].Set(GetWord::ShortNumber(double(item.Amount)));
  for (const GetObjectEnum panel :
       {GetObjectEnum::Get_Particle_Panel, GetObjectEnum::Get_Item_Panel, GetObjectEnum::Get_Amount_Panel})
    GetObjectUIDic[panel].SetActive(false);
}

Routine ToastGetItemPopupSlotUIEntity::RevealSlowly() {
  constexpr double kSparkle = .2;
  SceneObject& sparkle = GetObjectUIDic[GetObjectEnum::Get_Particle_Panel];
  sparkle.SetActive(true);
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Item_Pick_Up");
  co_await Seconds(kSparkle);
  GetObjectUIDic[GetObjectEnum::Get_Amount_Panel].SetActive(true);
  GetObjectUIDic[GetObjectEnum::Get_Item_Panel].SetActive(true);
  co_await Seconds(kSparkle);
  sparkle.SetActive(false);
}

void ToastGetItemPopupUIManager::OnInit() {
  constexpr int kSlotsReady = 100;
  slots_.Prepare(SlotContentUIDic[SlotContentEnum::Slot_Content_Item], kSlotsReady);
  ButtonUIDic[ButtonEnum::Main_Close].OnClick.Add({this, &ToastGetItemPopupUIManager::OnCloseButtonClick});
}

void ToastGetItemPopupUIManager::OnOpenUI(std::string_view itemKey, int64_t itemAmount) {
  OnOpenUI(ItemInventoryData{.ItemKey = std::string(itemKey), .Amount = itemAmount});
}

void ToastGetItemPopupUIManager::OnOpenUI(const std::vector<ItemInventoryData>& itemList,
                                          std::string_view message) {
  UIManager& screens = UIManager::GetInstance();
  TextUIDic[TextEnum::Set_Explain_Description].Set(
      IsBlank(message) ? GetWord::Key("Lang_Toast_Get_Item_Popup_UI_Notice_Reward") : std::string(message));
  TextUIDic[TextEnum::Set_Lang_Toast_Get_Item_Popup_UI_Notice_Close].Set(
      GetWord::Key(screens.IsAutoConsume ? "Lang_Toast_Get_Item_Popup_UI_Notice_Auto_Consume_Stop"
                                         : "Lang_Toast_Get_Item_Popup_UI_Notice_Close"));
  GetObjectUIDic[GetObjectEnum::Get_Title].SetActive(true);

  std::vector<ItemInventoryData> gained;
  std::ranges::copy_if(itemList, std::back_inserter(gained),
                       [](const auto& item) { return item.Amount > 0; });
  showHandle_.Stop();
  if (gained.empty() && IsOpenUI()) return;  // the rewards of the last batch stay
  // The popup may open by itself while the player taps the fight. Such a tap mustn't close it.
  if (!IsOpenUI()) ButtonUIDic[ButtonEnum::Main_Close].MarkActionChanged();
  SetActive(true);
  screens.BringToFront(Object());  // something may have opened over the last rewards
  screens.IsToastGetItemPopupUIOpen = true;
  screens.AndroidBackButtonCloseSys.OnAddStack({this, &ToastGetItemPopupUIManager::CloseNow});
  // All items take their places first, so that none moves while the others appear.
  slots_.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Item], gained,
              [](ToastGetItemPopupSlotUIEntity& slot, const ItemInventoryData& item) { slot.Wait(item); });
  if (!gained.empty()) RestartRoutine(showHandle_, Show(), this);
}

Routine ToastGetItemPopupUIManager::Show() {
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Item_Open");
  for (size_t i = 0; i < slots_.Count(); ++i) {
    slots_[i].Reveal();
    co_await NextFrame();
  }
}

void ToastGetItemPopupUIManager::OnCloseButtonClick() {
  UIManager& screens = UIManager::GetInstance();
  if (screens.IsAutoConsume) Screen<ConsumeItemPopupUIManager>().SetNone();
  OnCloseUI();
}

void ToastGetItemPopupUIManager::OnCloseUI(double seconds) {
  if (seconds <= 0) return CloseNow();
  StartRoutine(CloseLater(seconds), *this);
}

Routine ToastGetItemPopupUIManager::CloseLater(double seconds) {
  co_await Seconds(seconds);
  CloseNow();
}

void ToastGetItemPopupUIManager::CloseNow() {
  showHandle_.Stop();
  SetActive(false);
  UIManager& screens = UIManager::GetInstance();
  screens.AndroidBackButtonCloseSys.OnRemoveStack({this, &ToastGetItemPopupUIManager::CloseNow});
  screens.IsToastGetItemPopupUIOpen = false;
}

}  // namespace Tessera
