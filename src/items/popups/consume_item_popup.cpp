#include "items/popups/consume_item_popup.h"

#include <algorithm>

#include "core/data/setting_sto.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/message_popups.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "items/consumables_tab.h"
#include "items/gear/equipment_changes.h"
#include "items/gear/equipment_inventory_screen.h"
#include "items/item_adding.h"
#include "items/item_boxes.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/popups/item_alerts.h"
#include "items/popups/item_list_popup.h"
#include "items/popups/item_look.h"
#include "items/popups/reward_popup.h"
#include "items/price.h"
#include "items/reward_lists.h"
#include "quests/growth_alarms.h"

namespace Tessera {

namespace {

int64_t Held(std::string_view itemKey) {
  return ItemGetInventorySystem::GetItemAmount(itemKey);
}

int64_t MostAtOnce(std::string_view itemKey) {
  return std::min(Held(itemKey), SettingSTO::ConsumeFullAmount);
}

}  // namespace

void ConsumeItemPopupUIManager::OnInit() {
  SetKeyTexts(*this);

  using Popup = ConsumeItemPopupUIManager;
  const auto onClick = [this](ButtonEnum button, Action action) {
    ButtonUIDic[button].OnClick.Add(std::move(action));
  };
  onClick(ButtonEnum::BlackWall, {this, &Popup::OnCloseUI});
  onClick(ButtonEnum::Close_Button, {this, &Popup::OnCloseUI});
  onClick(ButtonEnum::Button_Consume, {this, &Popup::OnConsumeButtonClick});
  onClick(ButtonEnum::Button_Auto_Consume, {this, &Popup::OnAutoConsumeCheck});
  onClick(ButtonEnum::Button_Amount_Down, [this] { SetAmount(ItemUseAmount - 1); });
  onClick(ButtonEnum::Button_Amount_Up, [this] { SetAmount(ItemUseAmount + 1); });
  onClick(ButtonEnum::Button_Amount_Full, [this] { SetAmount(MostAtOnce(ItemKey)); });
  ButtonExtension::OnAddButtonRepeat(ButtonUIDic[ButtonEnum::Button_Amount_Down]);
  ButtonExtension::OnAddButtonRepeat(ButtonUIDic[ButtonEnum::Button_Amount_Up]);

  SceneObject& slider = GetObjectUIDic[GetObjectEnum::Get_Amount_Slider];
  amountSlider_ = slider.Get<Slider>() ? slider.Get<Slider>() : &slider.Add<Slider>();
  amountSlider_->OnChange.Add([this](double value) {
    if (int64_t(value) != ItemUseAmount) SetAmount(int64_t(value));
  });
}

void ConsumeItemPopupUIManager::OnOpenUI(std::string_view itemKey, bool isConsumeShow) {
  ItemKey = itemKey;
  amountSlider_->SetRange(0, double(MostAtOnce(ItemKey)));
  SetAmount(MostAtOnce(ItemKey));

  TextUIDic[TextEnum::Set_Item_Name].Set(ItemDataInfoSystem::GetItemName(ItemKey));
  ImageUIic[ImageEnum::Set_Item_Icon].Set(ItemDataInfoSystem::GetItemIcon(ItemKey));
  ImageUIic[ImageEnum::Set_Item_Ground].Set(GradeBackground("Kit/Stage_", ItemKey));
  TextUIDic[TextEnum::Set_Drop_Item_List].Set(ItemDataInfoSystem::GetItemDescByLanguage(ItemKey));
  TextUIDic[TextEnum::Set_Item_Amount].Set(GetWord::ShortNumber(double(Held(ItemKey))));

  const bool isBox = ItemCheckSystem::IsRandomBoxTrue(ItemKey);
  ButtonUIDic[ButtonEnum::Button_Consume].SetActive(isBox && isConsumeShow);
  GetObjectUIDic[GetObjectEnum::Get_Slider_Panel].SetActive(isBox && isConsumeShow);
  ButtonUIDic[ButtonEnum::Button_Auto_Consume].SetActive(isBox);
  // Don't show an open popup again: it would move in front of the rewards that have just appeared.
  if (!IsOpenUI()) ShowScreen(*this);
}

void ConsumeItemPopupUIManager::OnCloseUI() {
  if (!IsOpenUI()) return;
  SetNone();
  ItemTreasureBoxOpenForceSaveSystem::OnCheckAndSave();
  HideScreen(*this);
}

void ConsumeItemPopupUIManager::SetAmount(int64_t amount) {
  // OnOpenUI has set the slider's maximum. So boxes that have dropped since then can't be chosen yet, and the
  // number after "Owned" doesn't include them either.
  ItemUseAmount = std::clamp<int64_t>(amount, 0, int64_t(amountSlider_->Highest()));
  amountSlider_->Set(double(ItemUseAmount));
  TextUIDic[TextEnum::Set_Consume_Amount].Set(std::to_string(ItemUseAmount));
}

void ConsumeItemPopupUIManager::OnConsumeButtonClick() {
  const int64_t amount = ItemUseAmount;
  const std::string key = ItemKey;
  UIManager& screens = UIManager::GetInstance();
  if (amount <= 0 || !ItemCheckSystem::IsRandomBoxTrue(key)) return;
  if (!ItemBoxConsumeSystem::IsOpenable(key) || !Pay({key, amount})) return;

  ItemList rewards = ItemBoxConsumeSystem::GetDropItemList(key, amount);
  ItemToInventorySystem::OnAddItemListToInventory(rewards);
  EquipmentChangeSystem::OnReceived(rewards);
  ItemStageGoldConvertSystem::OnSetStageGoldToGold(rewards);
  Alert::ItemGet::ToastPop(ItemInventoryDataListMergeSystem::GetMergeToUniqueList(rewards));
  Screen<EquipmentInventoryUIManager>().InvenUISys->OnRefreshUI();
  RunData<AlarmInventoryConsumeItemNewSystem>().OnMonitoringCheckConsumeItem();
  if (Held(key) > 0) {
    if (screens.IsAutoConsume) {
      ButtonUIDic[ButtonEnum::Button_Consume].SetInteractable(false);
      RestartRoutine(replayConsumeHandle_, ReplayConsume(), this);
    }
    OnOpenUI(key, true);
  } else {
    if (screens.IsAutoConsume) Screen<ToastGetItemPopupUIManager>().OnCloseUI(2);
    OnCloseUI();
  }
  if (!key.starts_with("Item_Treasure_box_")) return;
  AlarmEquipmentSystem::OnFirstCheckGlobalNewIcon();
  AlarmCollectionSystem::OnFirstCheckCollectionGlobalAndProductTab();
  AlarmSkillSystem::OnCheckSkillNewIcon();
  ItemTreasureBoxOpenForceSaveSystem::OnCheckAndWait(key, amount);
}

// --- Opening boxes automatically

void ConsumeItemPopupUIManager::OnAutoConsumeCheck() {
  UIManager::GetInstance().IsAutoConsume ? SetNone() : SetUse();
  ButtonUIDic[ButtonEnum::Button_Auto_Consume].MarkActionChanged();
}

void ConsumeItemPopupUIManager::SetUse() {
  UIManager::GetInstance().IsAutoConsume = true;
  GetObjectUIDic[GetObjectEnum::Get_Auto_Consume_Check].SetActive(true);
  Alert::FlowNotice::Key("Lang_Consume_Item_Popup_UI_Aleart_Replaying");
}

void ConsumeItemPopupUIManager::SetNone() {
  UIManager::GetInstance().IsAutoConsume = false;
  GetObjectUIDic[GetObjectEnum::Get_Auto_Consume_Check].SetActive(false);
  replayConsumeHandle_.Stop();
  ButtonUIDic[ButtonEnum::Button_Consume].SetInteractable(true);
}

Routine ConsumeItemPopupUIManager::ReplayConsume() {
  constexpr double kSecondsToSee = 1, kSecondsBetween = .5;
  co_await Seconds(kSecondsToSee);
  Screen<GetItemPopupUIManager>().OnCloseUI();
  co_await Seconds(kSecondsBetween);
  co_await Until([] { return !IsMessageInFront(); });
  OnConsumeButtonClick();
}

}  // namespace Tessera
