#include "stats/hidden_gift.h"

#include <algorithm>
#include <cmath>
#include <vector>

#include "account/documents/get_data.h"
#include "account/server_manager.h"
#include "battle/stage/stage_start.h"
#include "core/data/setting_sto.h"
#include "core/events/update_manager.h"
#include "core/numbers/get_chance.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/tween.h"
#include "items/item_adding.h"
#include "items/item_packs.h"
#include "items/popups/item_alerts.h"
#include "shop/ad_rewards.h"
#include "stats/buff_records.h"
#include "stats/buff_table.h"

namespace Tessera {

namespace {

DateTime& LastClaim() {
  return RunData<BuffContainer>().BuffHiddenLastClaimDateTime;
}

Routine CountDown() {
  if (const double wait = BuffHiddenRecordSystem::GetRemainSeconds(); wait > 0) co_await Seconds(wait);
  co_await Seconds(2);
  Screen<BuffHiddenUIManager>().OnOpenUI();
}

void Give(const std::string& packKey) {
  if (BuffHiddenCheckSystem::IsDailyLimitOver()) return;
  ItemList rewards = ItemPackSystem::GetItemPackList(packKey);
  BuffHiddenRecordSystem::OnSetRewardClaim();
  ServerManager::GetInstance().EventLogSys.OnBuffHiddenClaim();
  ItemToInventorySystem::OnAddItemListToInventory(rewards);
  ItemStageGoldConvertSystem::OnSetStageGoldToGold(rewards);
  Alert::ItemGet::ToastList(rewards);
  BuffHiddenStartSystem::OnStartSpawnCountDown();
}

}  // namespace

bool BuffHiddenCheckSystem::IsDailyLimitOver() {
  return GetData::PlayerBuffData()->BuffHiddenDailyCount >= SettingSTO::GetInstance().BuffHiddenDailyLimit;
}

bool BuffHiddenCheckSystem::IsMainStagePlay() {
  return StageTypeSystem::OnGet() == StageEnum::MainWorld;
}

double BuffHiddenRecordSystem::GetRemainSeconds() {
  if (!LastClaim().IsSet()) LastClaim() = GetDateTime::GetServerTime();
  const double passed = SecondsBetween(LastClaim(), GetDateTime::GetServerTime());
  const double wait = SettingSTO::BuffHiddenSpawnWaitSeconds;
  return std::clamp(wait - passed, 0., wait);  // the clock may have gone back
}

void BuffHiddenRecordSystem::OnSetRewardClaim() {
  ++GetData::PlayerBuffData()->BuffHiddenDailyCount;
  LastClaim() = GetDateTime::GetServerTime();
}

void BuffHiddenRecordSystem::OnSetRewardMiss() {
  LastClaim() = GetDateTime::GetServerTime();
}

std::string BuffHiddenRewardPickSystem::GetPickupPackKey() {
  std::vector<std::string> packs;
  std::vector<double> weights;
  for (const auto& [key, gift] : BuffSTO::GetInstance().BuffHiddenInfoDic) {
    packs.push_back(gift.Pack_Key);
    weights.push_back(gift.Appear_Rate);
  }
  const int index = GetChance::WeightRandomIndex(weights);
  return index >= 0 ? packs[size_t(index)] : "";
}

void BuffHiddenStartSystem::OnStartSpawnCountDown() {
  if (BuffHiddenCheckSystem::IsDailyLimitOver() || Screen<BuffHiddenUIManager>().IsOpenUI()) return;
  RestartRoutine(RunData<BuffContainer>().CountDownHandle, CountDown());
}

// --- The gift on the screen

void BuffHiddenUIManager::OnInit() {
  SetKeyTexts(*this);
  using Gift = BuffHiddenUIManager;
  ButtonUIDic[ButtonEnum::Button_Get].OnClick.Add({this, &Gift::OnOpenWindowPopupUI});
  ButtonUIDic[ButtonEnum::Button_Accept].OnClick.Add({this, &Gift::OnAccept});
  ButtonUIDic[ButtonEnum::Button_Cancel].OnClick.Add({this, &Gift::OnMiss});
}

void BuffHiddenUIManager::OnOpenUI() {
  if (!BuffHiddenCheckSystem::IsMainStagePlay()) return;
  UpdateManager::GetInstance().StageChangeEvent.Add({this, &BuffHiddenUIManager::OnCloseUI});
  SetActive(true);
  OnStartMove();
}

void BuffHiddenUIManager::OnCloseUI() {
  OnCloseWindowPopupUI();
  GameTweens().Stop(*this);
  SetActive(false);
}

void BuffHiddenUIManager::OnStartMove() {
  WindowUIDic[WindowEnum::Window_Box].SetActive(true);
  GameTweens().Start(*this, 0, 1, SettingSTO::BuffHiddenHideWaitSeconds,
                     [this](double share) { Place(share); },
                     {.ease = Ease::Linear, .onComplete = [this] { OnMiss(); }});
}

void BuffHiddenUIManager::Place(double share) {
  constexpr double kOutside = 800, kHops = 10, kHeight = 50;
  const double hop = std::fmod(share * kHops, 1), height = 4 * hop * (1 - hop);
  WindowUIDic[WindowEnum::Window_Box].SetPosition({kOutside * (2 * share - 1), -kHeight * height});
  ImageUIic[ImageEnum::Set_Gift].Set(height < .3 ? "Gift/Hidden_Squash" : "Gift/Hidden_Stand");
}

void BuffHiddenUIManager::OnOpenWindowPopupUI() {
  GameTweens().Stop(*this);
  WindowUIDic[WindowEnum::Window_Box].SetActive(false);

  PickRewardPackKey = BuffHiddenRewardPickSystem::GetPickupPackKey();
  int64_t amount = ItemPackSystem::GetFirstItemAmount(PickRewardPackKey);
  if (ItemPackSystem::GetFirstItemKey(PickRewardPackKey) == "Item_Stage_Gold")
    amount = ItemStageGoldConvertSystem::GetDefaultStageGoldAmount(amount);
  ImageUIic[ImageEnum::Set_Item_Icon].Set(ItemPackSystem::GetFirstItemIcon(PickRewardPackKey));
  TextUIDic[TextEnum::Set_Item_Amount].Set(GetWord::ShortNumber(double(amount)));
  popup_.Open(WindowUIDic[WindowEnum::Window_Popup],
              {this, &BuffHiddenUIManager::OnCloseWindowPopupUIByBackKey});
}

void BuffHiddenUIManager::OnCloseWindowPopupUIByBackKey() {
  BuffHiddenRecordSystem::OnSetRewardMiss();
  OnCloseUI();
}

void BuffHiddenUIManager::OnMiss() {
  OnCloseWindowPopupUIByBackKey();
  BuffHiddenStartSystem::OnStartSpawnCountDown();
}

void BuffHiddenUIManager::OnAccept() {
  OnCloseUI();
  AdManager::OnShowAd([packKey = PickRewardPackKey] { Give(packKey); });
}

}  // namespace Tessera
