#include "contents/wheel/wheel_screen.h"

#include <cmath>

#include "battle/stage/stage_start.h"
#include "contents/wheel/wheel_motion.h"
#include "contents/wheel/wheel_rules.h"
#include "core/data/setting_sto.h"
#include "core/screens/alert.h"
#include "core/screens/button_needs.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "engine/clock.h"
#include "engine/scene_object.h"
#include "items/item_packs.h"
#include "items/popups/prize.h"
#include "quests/unlocks.h"

namespace Tessera {

namespace {

void Play(std::string_view sound) {
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay(sound);
}

// Label of a sector. A reward pack shows only the amount, because the picture already shows the item.
std::string NameOf(const SpinRewardInfo& sector) {
  if (sector.Reward_Type != SpinRewardEnum::Reward_Item_Pack) return GetWord::Key(sector.Name_Language_Key);
  const int64_t amount = ItemPackSystem::GetFirstItemAmount(sector.Reward_Item_Pack_Key);
  return GetWord::Key(sector.Name_Language_Key, {GetWord::ShortNumber(double(amount))});
}

}  // namespace

void SpinKingUIManager::OnInit() {
  SetKeyTexts(*this);
  const auto bind = [this](ButtonEnum button, Action action) {
    ButtonUIDic[button].OnClick.Add([this, action = std::move(action)] {
      if (!IsSpinPlay) action();
    });
  };
  bind(ButtonEnum::Button_Close, {this, &SpinKingUIManager::OnCloseUI});
  bind(ButtonEnum::Back_Wall, {this, &SpinKingUIManager::OnCloseUI});
  bind(ButtonEnum::Button_Play, {this, &SpinKingUIManager::OnSpinPlayButtonClick});
  Button& play = ButtonUIDic[ButtonEnum::Button_Play];
  play.OnPress.Add([this] {
    if (!IsSpinPlay) Play("Sound_Spin_Button_Push");
  });
  // Presses are ignored while the wheel turns, so a missing point mustn't be reported then.
  ButtonExtension::OnSetNeed(play, [this] {
    return IsSpinPlay || SpinKingCheckSystem::IsHavePoint() ? "" : "Lang_Spin_King_UI_Alert_Not_Have_Point";
  });
  bind(ButtonEnum::Button_Guide, [] { Alert::Help::Key("Lang_Spin_King_UI_Guide", Speaker::Orben); });
  SetSpinBoardUI();
}

void SpinKingUIManager::SetSpinBoardUI() {
  using Slot = SpinKingBoardSlotUIEntity;
  SceneObject& board = GetObjectUIDic[GetObjectEnum::Get_Spin_Board];
  for (const auto& [key, sector] : SpinSTO::GetInstance().SpinRewardInfoDic) {
    Slot& slot = SlotUISystem::GetSlotToContent<Slot>(board);
    SpinBoardSlotDic[key] = &slot;
    slot.Object().SetRotation(-double(SpinBoardSlotDic.size()) * WheelMotion::kSector);
    slot.ImageUIic[Slot::ImageEnum::Set_Icon].Set(sector.Icon_Address);
    slot.TextUIDic[Slot::TextEnum::Set_Name].Set(NameOf(sector));
  }
}

void SpinKingUIManager::OnOpenUI() {
  if (OpenCheckSystem::IsNotYetOpenAndNotice("Content_Spin_King")) return;
  OnStopAndCancelSpin();
  OnCloseWindowReward();
  HidePrize(*this);
  RestartRoutine(followPoints_, FollowPoints(), this);
  ShowScreen(*this);
}

void SpinKingUIManager::OnCloseUI() {
  if (!IsOpenUI()) return;
  OnStopAndCancelSpin();
  OnCloseWindowReward();
  followPoints_.Stop();
  HideScreen(*this);
}

// --- Points

Routine SpinKingUIManager::FollowPoints() {
  constexpr int kMost = SettingSTO::SpinKingMaxPoint;
  for (;;) {
    const int points = SpinKingRecordSystem::GetCurrentPoint();
    const double remaining = SpinKingRecordSystem::GetNextPointRemainSeconds();
    TextUIDic[TextEnum::Set_Current_Point].Set(std::to_string(points) + "/" + std::to_string(kMost));
    TextUIDic[TextEnum::Set_Charge_Timer].Set(
        remaining > 0 ? GetWord::Key("Lang_Spin_King_UI_Charge_Remain_Time",
                                     {std::to_string(int(std::ceil(remaining / 60)))})
                      : "");
    if (auto* gauge = GetObjectUIDic[GetObjectEnum::Get_Point_Slider].Get<Slider>())
      gauge->Set(double(points) / kMost);
    co_await Seconds(1);
  }
}

// --- A turn

void SpinKingUIManager::OnSpinPlayButtonClick() {
  RestartRoutine(spin_, Spin(), this);
}

void SpinKingUIManager::OnStopAndCancelSpin() {
  spin_.Stop();
  SetSpinPlay(false);
}

void SpinKingUIManager::SetSpinPlay(bool isPlaying) {
  IsSpinPlay = isPlaying;
  GetObjectUIDic[GetObjectEnum::Get_Push_Button_Image].SetActive(isPlaying);
}

Routine SpinKingUIManager::Spin() {
  const SpinRewardInfo* sector = StartTurn();
  if (!sector) co_return;
  SetSpinPlay(true);
  HidePrize(*this);
  RestartRoutine(followPoints_, FollowPoints(), this);
  Play("Sound_Spin_Play");

  SceneObject& board = GetObjectUIDic[GetObjectEnum::Get_Spin_Board];
  const WheelMotion motion(board.Rotation(), int(sector->Start_Angle));
  const double start = GameClock().GameTime();
  for (double seconds = 0; seconds < motion.Seconds();) {
    co_await NextFrame();
    seconds = GameClock().GameTime() - start;
    const int teeth = WheelMotion::TeethAt(board.Rotation());
    board.SetRotation(motion.AngleAt(seconds));
    if (motion.IsRunningOut(seconds) && WheelMotion::TeethAt(board.Rotation()) != teeth)
      Play("Sound_Wheel_Tick");
  }
  const ItemList won = PayTurn(*sector);
  if (sector->Reward_Type == SpinRewardEnum::Dungeon_Battle) {
    // The turn stays active until the duel closes this screen.
    Play("Sound_Wheel_Stop");
    OnOpenWindowReward(GetWord::Key("Lang_Spin_King_UI_Notice_Reward_Dungeon_Battle"));
    StageStartSystem::OnStart(StageEnum::DungeonBattle);
    co_return;
  }
  ShowWon(*sector, won);
  SetSpinPlay(false);
}

void SpinKingUIManager::ShowWon(const SpinRewardInfo& sector, const ItemList& won) {
  Play(sector.Reward_Type == SpinRewardEnum::Stage_Gold ? "Sound_Spin_Get_Gold" : "Sound_Wheel_Stop");
  ShowPrize(*this, won, sector.Icon_Address);
}

// --- The notice

void SpinKingUIManager::OnOpenWindowReward(std::string_view notice) {
  TextUIDic[TextEnum::Set_Reward_Notice].Set(notice);
  reward_.Open(WindowUIDic[WindowEnum::Window_Reward], {this, &SpinKingUIManager::OnCloseWindowReward});
  RestartRoutine(notice_, CloseNoticeLater(), this);
}

Routine SpinKingUIManager::CloseNoticeLater() {
  co_await Seconds(3);
  OnCloseWindowReward();
}

void SpinKingUIManager::OnCloseWindowReward() {
  notice_.Stop();
  reward_.Close();
}

}  // namespace Tessera
