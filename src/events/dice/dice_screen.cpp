#include "events/dice/dice_screen.h"

#include "account/title/server_time.h"
#include "core/numbers/get_date_time.h"
#include "core/numbers/number_system.h"
#include "core/screens/alert.h"
#include "core/screens/button_needs.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "engine/scene_object.h"
#include "engine/tween.h"
#include "events/event_table.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/item_packs.h"
#include "items/popups/consume_item_popup.h"
#include "items/popups/item_alerts.h"

namespace Tessera {

namespace {

constexpr int kSide = 5;       // steps from one corner to the next
constexpr double kStep = 150;  // canvas pixels from cell to cell
constexpr double kHopSeconds = .3, kHopHeight = 70;
constexpr int kRest = 0, kRolling = -1;

void Play(std::string_view sound) {
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay(sound);
}

// Position of a cell. The cells run clockwise from the upper left corner.
Vec2 PlaceOf(int cell) {
  const int along = (cell - 1) % kSide;
  switch ((cell - 1) / kSide) {
    case 0:
      return {along * kStep, 0};
    case 1:
      return {kSide * kStep, along * kStep};
    case 2:
      return {(kSide - along) * kStep, kSide * kStep};
    default:
      return {0, (kSide - along) * kStep};
  }
}

}  // namespace

void DiceMarbleSlotUIEntity::Show(const DiceMarbleCellInfo& cell, std::string_view startPackKey) {
  const bool isStart = cell.Cell_Type == DiceMarbleCellEnum::Start;
  const std::string_view pack = isStart ? startPackKey : cell.Reward_Item_Pack_Key;
  ItemKey = ItemPackSystem::GetFirstItemKey(pack);
  GetObjectUIDic[GetObjectEnum::Get_Start_Panel].SetActive(isStart);
  GetObjectUIDic[GetObjectEnum::Get_Land_Panel].SetActive(!isStart);
  ImageUIic[ImageEnum::Set_Reward_Icon].Set(ItemPackSystem::GetFirstItemIcon(pack));
  TextUIDic[TextEnum::Set_Reward_Amount].Set(
      ItemKey.empty() ? "" : GetWord::ShortNumber(double(ItemPackSystem::GetFirstItemAmount(pack))));
  Object().SetPosition(PlaceOf(cell.Cell_Number));
}

// --- The screen

void DiceMarbleUIManager::OnInit() {
  for (const std::string name : {"Title", "Motto", "Button_Play"})
    TextUIDic["Set_Lang_Dice_Marble_UI_" + name].Set(GetWord::Key("Lang_Dice_Marble_UI_" + name));
  for (const ButtonEnum button : {ButtonEnum::Back_Wall, ButtonEnum::Button_Close})
    ButtonUIDic[button].OnClick.Add({this, &DiceMarbleUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Button_Play].OnClick.Add({this, &DiceMarbleUIManager::OnPlayButtonClick});
  ButtonExtension::OnSetNeed(ButtonUIDic[ButtonEnum::Button_Play], MissingForThrow);
  ButtonUIDic[ButtonEnum::Button_Guide].OnClick.Add(
      [] { Alert::Help::Key("Lang_Dice_Marble_UI_Guide", Speaker::Karin); });
  DiceMarbleSlotList.OnMade = [](DiceMarbleSlotUIEntity& slot) {
    SetKeyTexts(slot);
    slot.ButtonUIDic[DiceMarbleSlotUIEntity::ButtonEnum::Button_Info].OnClick.Add([&slot] {
      if (!slot.ItemKey.empty()) Screen<ConsumeItemPopupUIManager>().OnOpenUI(slot.ItemKey, false);
    });
  };
}

void DiceMarbleUIManager::OnOpenUI() {
  if (TimerCompareSystem::IsClockOffAndNotice()) return;
  const DiceMarbleInfo* info = DiceMarbleInfoSystem::GetCurrentPlayDiceMarbleInfo();
  if (!info) return Alert::FlowNotice::Key("Lang_Default_Alert_Event_End");
  OnStopDicePlay();
  SetBoard(*info);
  ShowDice(kRest);
  RestartRoutine(needItem_, FollowNeedItem(), this);
  ShowScreen(*this);
}

void DiceMarbleUIManager::OnCloseUI() {
  HideScreen(*this);
  needItem_.Stop();
  OnStopDicePlay();
}

void DiceMarbleUIManager::SetBoard(const DiceMarbleInfo& info) {
  DiceMarbleSlotList.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Land],
                          EventSTO::GetInstance().DiceMarbleCellInfoDic,
                          [&info](DiceMarbleSlotUIEntity& slot, const auto& row) {
                            slot.Show(row.second, info.Start_Pass_Reward_Pack_Key);
                          });
  const std::string event = DiceMarbleInfoSystem::GetCurrentPlayDiceMarbleEventKey();
  OnMoveToSlotByCellIndex(DiceMarbleRecordSystem::GetPlayData(event).CurrentCellIndex, 0);
  ShowDaysLeft();
}

void DiceMarbleUIManager::ShowDaysLeft() {
  const DiceMarbleInfo* info = DiceMarbleInfoSystem::GetCurrentPlayDiceMarbleInfo();
  if (!info) return;
  const int days = int(SecondsBetween(GetDateTime::GetServerTime(), info->End_Date_UTC_Time) / 86400);
  TextUIDic[TextEnum::Set_Lang_Dice_Marble_UI_Remain_Time].Set(
      GetWord::Key("Lang_Default_Remain_N_Day", {std::to_string(days)}));
}

// Keeps the amount up to date: the fight continues behind the board, and its monsters drop dice.
Routine DiceMarbleUIManager::FollowNeedItem() {
  for (;; co_await Seconds(.3)) {
    const DiceMarbleInfo* info = DiceMarbleInfoSystem::GetCurrentPlayDiceMarbleInfo();
    if (!info) co_return;
    ImageUIic[ImageEnum::Set_Need_Item_Icon].Set(ItemDataInfoSystem::GetItemIcon(info->Need_Item_Key));
    const int64_t held = ItemGetInventorySystem::GetItemAmount(info->Need_Item_Key);
    TextUIDic[TextEnum::Set_Need_Item_Amount].Set(
        NumberSystem::HeldOfNeeded(held, info->Need_Item_Amount, HeldForm::ShortHeld));
  }
}

// --- A throw

void DiceMarbleUIManager::OnPlayButtonClick() {
  if (!IsPlayEnd) return;
  std::optional<DiceThrow> thrown = ThrowDice();
  if (!thrown) return;
  thrown_ = std::move(*thrown);
  SetPlayEnd(false);
  RestartRoutine(play_, ShowThrow(), this);
}

Routine DiceMarbleUIManager::ShowThrow() {
  // The token may still be elsewhere, if a new event has begun while the board was open.
  OnMoveToSlotByCellIndex(thrown_.start, 0);
  ShowDice(kRolling);
  Play("Sound_Dice_Roll");
  co_await Seconds(1);
  ShowDice(thrown_.face);
  co_await Seconds(.3);
  for (int cell = thrown_.start; cell != thrown_.target;) {
    cell = cell % kDiceMarbleCells + 1;
    OnMoveToSlotByCellIndex(cell, kHopSeconds);
    co_await Seconds(kHopSeconds);
    Play("Sound_Dice_Step");
  }
  ShowPrizes();
}

void DiceMarbleUIManager::OnStopDicePlay() {
  play_.Stop();
  GameTweens().Stop(GetObjectUIDic[GetObjectEnum::Get_Player]);
  if (!IsPlayEnd) ShowPrizes();
}

void DiceMarbleUIManager::ShowPrizes() {
  SetPlayEnd(true);
  if (IsOpenUI()) {
    auto& reached = DiceMarbleSlotList[size_t(thrown_.target - 1)].GetObjectUIDic;
    Replay(reached[DiceMarbleSlotUIEntity::GetObjectEnum::Get_Reached]);
    Play("Sound_Wheel_Stop");
  }
  Alert::ItemGet::ToastList(thrown_.cellReward);
  Alert::ItemGet::ToastList(thrown_.startReward);
}

void DiceMarbleUIManager::SetPlayEnd(bool isEnd) {
  IsPlayEnd = isEnd;
  ButtonUIDic[ButtonEnum::Button_Play].SetInteractable(isEnd);
}

void DiceMarbleUIManager::ShowDice(int face) {
  GetObjectUIDic[GetObjectEnum::Get_Dice_Default].SetActive(face == kRest);
  GetObjectUIDic[GetObjectEnum::Get_Dice_Animation].SetActive(face == kRolling);
  for (int each = 1; each <= 6; ++each)
    GetObjectUIDic["Get_Dice_Result_" + std::to_string(each)].SetActive(face == each);
}

void DiceMarbleUIManager::OnMoveToSlotByCellIndex(int cell, double seconds) {
  SceneObject& token = GetObjectUIDic[GetObjectEnum::Get_Player];
  const Vec2 from = token.Position(), to = PlaceOf(cell);
  token.SetScale({cell <= kDiceMarbleCells / 2 ? 1. : -1., 1});  // turns around halfway through a lap
  GameTweens().Stop(token);
  if (seconds <= 0) return token.SetPosition(to);
  GameTweens().Start(
      token, 0, 1, seconds,
      [&token, from, to](double share) {
        const double height = kHopHeight * 4 * share * (1 - share);
        token.SetPosition({from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share - height});
      },
      {.ease = Ease::Linear});
}

}  // namespace Tessera
