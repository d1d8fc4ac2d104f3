#include "events/roulette/roulette_screen.h"

#include <span>

#include "core/screens/alert.h"
#include "core/screens/held_amount.h"
#include "core/screens/key_texts.h"
#include "core/screens/message_popups.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "engine/scene_object.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/popups/consume_item_popup.h"
#include "items/popups/item_alerts.h"
#include "items/popups/item_look.h"
#include "items/popups/prize.h"

namespace Tessera {

namespace {

void Play(std::string_view sound) {
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay(sound);
}

}  // namespace

// --- A slot

void RouletteItemSlotUIEntity::Show(const RouletteRowData& row) {
  row_ = row;
  ShowItemLook(row.Reward_Item_Key, ImageUIic[ImageEnum::Set_Item_Icon],
               ImageUIic[ImageEnum::Set_Background]);
  TextUIDic[TextEnum::Set_Item_Amount].Set(GetWord::ShortNumber(double(row.Reward_Item_Amount)));
  ButtonUIDic[ButtonEnum::Button_Item_Info].OnClick.Clear();
  ButtonUIDic[ButtonEnum::Button_Item_Info].OnClick.Add(
      [this] { Screen<ConsumeItemPopupUIManager>().OnOpenUI(row_.Reward_Item_Key, false); });
  SetLit(false);
}

void RouletteItemSlotUIEntity::SetLit(bool isLit) {
  GetObjectUIDic[GetObjectEnum::Get_Select].SetActive(isLit);
}

void RouletteItemSlotUIEntity::OnCheckOverlap() {
  IsSoldOut = RouletteDataInfoSystem::IsSoldOut(row_);
  GetObjectUIDic[GetObjectEnum::Get_Overlap].SetActive(IsSoldOut);
}

// --- The screen

void RouletteUIManager::OnInit() {
  SetKeyTexts(*this);
  const auto bind = [this](ButtonEnum button, Action action) {
    ButtonUIDic[button].OnClick.Add(std::move(action));
  };
  bind(ButtonEnum::Button_Play, {this, &RouletteUIManager::OnStartSelect});
  bind(ButtonEnum::Button_x10, [this] { OnContinueAndGetItemList(10); });
  bind(ButtonEnum::Button_x50, [this] { OnContinueAndGetItemList(50); });
  bind(ButtonEnum::Button_Auto_Continue, [this] {
    OnSetAutoContinue(!IsAutoContinue);
    ButtonUIDic[ButtonEnum::Button_Auto_Continue].MarkActionChanged();
  });
  bind(ButtonEnum::Button_Close, {this, &RouletteUIManager::OnCloseButtonClick});
  bind(ButtonEnum::Back_Wall, {this, &RouletteUIManager::OnCloseButtonClick});
  bind(ButtonEnum::Button_Guide, [] { Alert::Help::Key("Lang_Roulette_UI_Guide", Speaker::Orben); });
}

void RouletteUIManager::OnOpenUI() {
  if (!RouletteCheckSystem::IsPlayingRouletteEvent())
    return Alert::FlowNotice::Key("Lang_Roulette_UI_Alert_Not_Event");
  HidePrize(*this);
  OnSetAutoContinue(false);
  SetSlots();
  OnRefreshUI();
  OnSetNeedItemAmountUI();
  ShowScreen(*this);
}

void RouletteUIManager::OnCloseButtonClick() {
  OnCheckQuickStop();
  OnCloseUI();
}

void RouletteUIManager::OnCloseUI() {
  OnSetAutoContinue(false);
  HideScreen(*this);
}

void RouletteUIManager::SetSlots() {
  const RouletteInfo* info = RouletteDataInfoSystem::GetPlayingInfo();
  const std::string key = RouletteDataInfoSystem::GetPlayingInfoKey();
  if (!info || key == shownKey_) return;
  shownKey_ = key;
  const std::vector<RouletteRowData> rows = RouletteDataInfoSystem::GetRewardList();
  std::span<const RouletteRowData> rest(rows);
  for (size_t panel = 0; panel < panels_.size(); ++panel) {
    const auto mine = rest.first(std::min<size_t>(kSlotsOfPanel, rest.size()));
    panels_[panel].Show(SlotContentUIDic[SlotContentEnum(panel)], mine,
                        [](RouletteItemSlotUIEntity& slot, const RouletteRowData& row) { slot.Show(row); });
    rest = rest.subspan(mine.size());
  }
  ImageUIic[ImageEnum::Set_Need_Item_Icon].Set(ItemDataInfoSystem::GetItemIcon(info->Need_Item_Key));
  ImageUIic[ImageEnum::Set_Banner_Icon].Set(info->Banner_Address);
  TextUIDic[TextEnum::Set_Lang_Roulette_UI_Title].Set(
      GetWord::Key(info->Title_Language_Key.empty() ? "Lang_Roulette_UI_Title" : info->Title_Language_Key));
}

RouletteItemSlotUIEntity& RouletteUIManager::SlotAt(int slot) {
  return panels_[size_t(slot / kSlotsOfPanel)][size_t(slot % kSlotsOfPanel)];
}

int RouletteUIManager::SlotCount() const {
  size_t count = 0;
  for (const auto& panel : panels_) count += panel.Count();
  return int(count);
}

void RouletteUIManager::OnRefreshUI() {
  for (int slot = 0; slot < SlotCount(); ++slot) SlotAt(slot).OnCheckOverlap();
}

void RouletteUIManager::OnSetNeedItemAmountUI() {
  const RouletteInfo* info = RouletteDataInfoSystem::GetPlayingInfo();
  if (!info) return;
  const int64_t held = ItemGetInventorySystem::GetItemAmount(info->Need_Item_Key);
  ShowHeldOfNeeded(TextUIDic[TextEnum::Set_Need_Item_Amount], held, info->Need_Item_Amount,
                   HeldForm::ShortNoDot);
}

// --- Plays

void RouletteUIManager::OnStartSelect() {
  if (!RouletteCheckSystem::IsPlayingRouletteEvent())
    return Alert::FlowNotice::Key("Lang_Roulette_UI_Alert_Not_Event");
  ButtonExtension::OnDelay(ButtonUIDic[ButtonEnum::Button_Play], 1);
  Play("Sound_Roulette");
  RouletteWin win = PlayRoulette(1);
  if (win.places.empty()) return;
  HidePrize(*this);
  OnCheckQuickStop();
  SetSlots();
  won_ = std::move(win.rewards);
  RestartRoutine(light_, RunLight(win.places.front()), this);
}

Routine RouletteUIManager::RunLight(int wonSlot) {
  constexpr double kStep = .01;
  constexpr int kFastLaps = 3;
  const int count = SlotCount();
  // The slot just won may already be sold out, but the light still has to stop on it.
  const auto isPassedBy = [=, this](int slot) { return slot != wonSlot && SlotAt(slot).IsSoldOut; };

  for (int slot = 0; slot < count; ++slot) SlotAt(slot).SetLit(false);
  OnSetNeedItemAmountUI();
  for (int step = 0; step < kFastLaps * count; ++step) {
    if (isPassedBy(step % count)) continue;
    SlotAt(step % count).SetLit(true);
    co_await Seconds(kStep);
    SlotAt(step % count).SetLit(false);
  }
  if (IsAutoContinue) co_await Until([] { return !IsMessageInFront(); });
  if (IsAutoContinue) {
    OnCheckAutoContinue();
    co_return;
  }

  for (int slot = 0; slot <= wonSlot; ++slot) {
    if (isPassedBy(slot)) continue;
    SlotAt(slot).SetLit(true);
    if (slot == wonSlot) break;
    Play("Sound_Wheel_Tick");
    co_await Seconds((slot + 1) * kStep);
    SlotAt(slot).SetLit(false);
  }
  Play("Sound_Wheel_Stop");
  co_await Seconds(IsAutoContinue ? .1 : .5);
  ShowWon();
}

void RouletteUIManager::ShowWon() {
  OnRefreshUI();
  ShowPrize(*this, won_);
}

void RouletteUIManager::OnCheckQuickStop() {
  if (!light_.IsRunning()) return;
  light_.Stop();
  ShowWon();
}

void RouletteUIManager::OnSetAutoContinue(bool isOn) {
  IsAutoContinue = isOn;
  GetObjectUIDic[GetObjectEnum::Get_Auto_Consume_Check].SetActive(isOn);
}

void RouletteUIManager::OnCheckAutoContinue() {
  const RouletteInfo* info = RouletteDataInfoSystem::GetPlayingInfo();
  info&& ItemGetInventorySystem::IsEnoughItem(info->Need_Item_Key, info->Need_Item_Amount)
      ? OnStartSelect()
      : OnSetAutoContinue(false);
}

void RouletteUIManager::OnContinueAndGetItemList(int count) {
  if (!RouletteCheckSystem::IsPlayingRouletteEvent()) return;
  if (IsAutoContinue) return Alert::FlowNotice::Key("Lang_Roulette_UI_Alert_Need_Not_Auto");
  const RouletteWin win = PlayRoulette(count);
  if (win.places.empty()) return;
  SetSlots();
  Alert::ItemGet::ToastPop(win.rewards);
  OnRefreshUI();
  OnSetNeedItemAmountUI();
}

}  // namespace Tessera
