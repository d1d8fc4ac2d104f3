#include "events/board_roulette/board_roulette_screen.h"

#include <algorithm>

#include "core/numbers/get_date_time.h"
#include "core/screens/alert.h"
#include "core/screens/held_amount.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "engine/random.h"
#include "engine/scene_object.h"
#include "events/event_table.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/popups/consume_item_popup.h"
#include "items/popups/item_look.h"
#include "items/popups/prize.h"
#include "items/price.h"

namespace Tessera {

namespace {

void Play(std::string_view sound) {
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay(sound);
}

}  // namespace

// --- A slot

void BoardRouletteItemSlotUIEntity::Show(const std::string& key, const BoardRouletteRewardInfo& info) {
  SlotKey = key;
  ItemKey = info.Reward_Item_Key;
  ShowFramedItem(ItemKey, ImageUIic[ImageEnum::Set_Background], ImageUIic[ImageEnum::Set_Item_Icon],
                 ImageUIic[ImageEnum::Set_Frame]);
  TextUIDic[TextEnum::Set_Item_Amount].Set(GetWord::ShortNumber(double(info.Reward_Item_Amount)));
}

void BoardRouletteItemSlotUIEntity::SetSelected(bool isSelected) {
  GetObjectUIDic[GetObjectEnum::Get_Selected].SetActive(isSelected);
}

bool BoardRouletteItemSlotUIEntity::OnRefresh() {
  const bool isWon = BoardRouletteRecordSystem::IsAlreadyGetReward(SlotKey);
  GetObjectUIDic[GetObjectEnum::Get_Already].SetActive(isWon);
  SetSelected(false);
  return isWon;
}

// --- The screen

void BoardRouletteUIManager::OnInit() {
  SetKeyTexts(*this);
  ButtonUIDic[ButtonEnum::Button_Close].OnClick.Add({this, &BoardRouletteUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Button_Guide].OnClick.Add(
      [] { Alert::Help::Key("Lang_Board_Roulette_UI_Guide", Speaker::Orben); });
  Button& play = ButtonUIDic[ButtonEnum::Button_Play];
  play.OnClick.Add({this, &BoardRouletteUIManager::OnPlayButtonClick});
  ButtonExtension::OnAddDelayOnClickEvent(play, 1);
  ButtonExtension::OnSetNeed(play, [] {
    if (!BoardRouletteCheckSystem::IsPlayEvent()) return Missing("Lang_Default_Not_Yet");
    if (BoardRouletteRecordSystem::OnCompareEventKeyChanged())
      return Missing();  // the board is out of date; OnPlayButtonClick() handles that
    const BoardRouletteInfo& info = *BoardRouletteDataInfoSystem::GetCurrentBoardRouletteInfo();
    return MissingFor({info.Need_Item_Key, info.Need_Item_Amount});
  });

  slots_.OnMade = [](BoardRouletteItemSlotUIEntity& slot) {
    slot.ButtonUIDic[BoardRouletteItemSlotUIEntity::ButtonEnum::Button_Info].OnClick.Add(
        [&slot] { Screen<ConsumeItemPopupUIManager>().OnOpenUI(slot.ItemKey, false); });
  };
  std::vector<std::pair<std::string, BoardRouletteRewardInfo>> rows;
  for (const auto& [key, info] : EventSTO::GetInstance().BoardRouletteRewardInfoDic)
    rows.emplace_back(key, info);
  std::ranges::stable_sort(rows, {}, [](const auto& row) { return row.second.Slot_Index; });
  slots_.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_List], rows,
              [](BoardRouletteItemSlotUIEntity& slot, const auto& row) { slot.Show(row.first, row.second); });
}

void BoardRouletteUIManager::OnOpenUI() {
  if (!BoardRouletteCheckSystem::IsPlayEvent()) return Alert::FlowNotice::Key("Lang_Default_Not_Yet");
  BoardRouletteRecordSystem::OnCheckNewRecord();
  HidePrize(*this);
  SetHeader();
  SetSlots();
  ShowScreen(*this);
}

void BoardRouletteUIManager::OnCloseUI() {
  OnStopPlay();
  HideScreen(*this);
}

void BoardRouletteUIManager::SetHeader() {
  const BoardRouletteInfo* info = BoardRouletteDataInfoSystem::GetCurrentBoardRouletteInfo();
  if (!info) return;
  const DateTime now = DateTime::Parse(GetDateTime::Local()).value_or(DateTime());
  const int days = int(SecondsBetween(now, info->End_Date_Local_Time) / 86400);
  TextUIDic[TextEnum::Set_Remain_Time].Set(
      GetWord::Key("Lang_Board_Roulette_UI_Ramain_Time", {std::to_string(days)}));
  SetNeedItem(*info);
  if (info->Banner_Address.empty()) return;  // keep the layout's default banner and title
  ImageUIic[ImageEnum::Set_Banner].Set(info->Banner_Address);
  TextUIDic[TextEnum::Set_Event_Title].Set(GetWord::Key(info->Title_Language_Key));
}

void BoardRouletteUIManager::SetNeedItem(const BoardRouletteInfo& info) {
  const int64_t held = ItemGetInventorySystem::GetItemAmount(info.Need_Item_Key);
  ShowHeldOfNeeded(TextUIDic[TextEnum::Set_Need_Item_Amount], held, info.Need_Item_Amount, HeldForm::Digits);
  ImageUIic[ImageEnum::Set_Need_Item_Icon].Set(ItemDataInfoSystem::GetItemIcon(info.Need_Item_Key));
}

void BoardRouletteUIManager::SetSlots() {
  if (BoardRouletteCheckSystem::IsPlayEnd()) {
    BoardRouletteRecordSystem::OnResetRecord();
    Alert::FlowNotice::Key("Lang_Board_Roulette_UI_Alert_Reset");
  }
  remaining_.clear();
  for (size_t i = 0; i < slots_.Count(); ++i)
    if (!slots_[i].OnRefresh()) remaining_.push_back(&slots_[i]);
}

// --- A play

void BoardRouletteUIManager::OnPlayButtonClick() {
  const BoardRouletteInfo* info = BoardRouletteDataInfoSystem::GetCurrentBoardRouletteInfo();
  if (!info) return Alert::FlowNotice::Key("Lang_Default_Not_Yet");
  if (BoardRouletteRecordSystem::OnCompareEventKeyChanged()) return OnCloseUI();
  if (!CanPayAndNotice({info->Need_Item_Key, info->Need_Item_Amount})) return;
  Play("Sound_Roulette");
  HidePrize(*this);
  OnStopPlay();  // comes first, because it refills a board whose slots are all won
  wonKey_ = PlayBoardRoulette();
  SetNeedItem(*info);
  if (!wonKey_.empty()) RestartRoutine(light_, RunLight(), this);
}

Routine BoardRouletteUIManager::RunLight() {
  constexpr double kStep = .2;
  constexpr size_t kMaxFlashes = 6;
  std::vector<BoardRouletteItemSlotUIEntity*> way = remaining_;
  for (size_t i = 0; i < std::min(way.size(), kMaxFlashes); ++i) {
    std::swap(way[i], way[size_t(Chance().Whole(int(i), int(way.size())))]);
    way[i]->SetSelected(true);
    Play("Sound_Wheel_Tick");
    co_await Seconds(kStep);
    way[i]->SetSelected(false);
  }
  co_await Seconds(kStep);
  for (auto* slot : remaining_)
    if (slot->SlotKey == wonKey_) slot->SetSelected(true);
  Play("Sound_Wheel_Stop");
  co_await Seconds(kStep);
  ShowWon();
}

void BoardRouletteUIManager::ShowWon() {
  if (const auto* slot = BoardRouletteDataInfoSystem::GetRewardItemInfo(wonKey_))
    ShowPrize(*this, {{.ItemKey = slot->Reward_Item_Key, .Amount = slot->Reward_Item_Amount}});
  SetSlots();
}

void BoardRouletteUIManager::OnStopPlay() {
  if (!light_.IsRunning()) return;
  light_.Stop();
  ShowWon();
}

}  // namespace Tessera
