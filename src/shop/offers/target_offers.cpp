#include "shop/offers/target_offers.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_screens.h"
#include "core/data/find_or_report.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/ui_manager.h"
#include "engine/routine.h"
#include "engine/run_data.h"
#include "items/item_adding.h"
#include "items/popups/item_alerts.h"
#include "shop/offers/target_offer_screen.h"

namespace Tessera {

namespace {

struct OfferRun {
  RoutineHandle countDownHandle, popHandle;
};

std::vector<PurchaseShopTargetRecordData>& Records() {
  return GetData::PlayerTitleData()->PurchaseShopTargetRecordList;
}

int ProgressOf(ShopTargetEnum type) {
  switch (type) {
    case ShopTargetEnum::Stage:
      return GetData::PlayerMainStageData()->StageLevel;
    case ShopTargetEnum::Level:
      return GetData::PlayerTitleData()->Level;
    case ShopTargetEnum::Class:
      return GetData::PlayerTitleData()->ClassGradeLevel;
    case ShopTargetEnum::None:
      break;
  }
  return 0;
}

void Finish(std::string_view key) {
  std::erase_if(Records(), [key](const auto& record) { return record.TargetKey == key; });
  if (!ShopTargetCheckSystem::IsPurchaseOrFinish(key))
    GetData::PlayerTitleData()->PurchaseShopTargetFinishList.emplace_back(key);
}

std::vector<ShopTargetCountRowData> Running() {
  std::vector<ShopTargetCountRowData> running;
  const DateTime now = GetDateTime::GetServerTime();
  for (const PurchaseShopTargetRecordData& record : Records())
    if (const ShopTargetInfo* info = ShopTargetInfoSystem::GetShopTargetInfo(record.TargetKey))
      running.push_back({record.TargetKey, info->Target_Type,
                         info->Exposure_Time_Seconds - float(SecondsBetween(record.StartDateTime, now))});
  return running;
}

Routine CountDown() {
  auto& offers = RunData<ShopContainer>().ShopTargetCountList;
  for (offers = Running(); !offers.empty();) {
    const auto over =
        std::ranges::find_if(offers, [](const auto& offer) { return offer.RemainSeconds <= 0; });
    if (over != offers.end()) {
      ShopTargetCountDownSystem::SetCountDownFinish(std::string(over->TargetKey));
      co_return;
    }
    co_await Seconds(1);
    for (ShopTargetCountRowData& offer : offers) --offer.RemainSeconds;
  }
}

Routine PopOpen(std::string key) {
  co_await Until([] { return RunData<StageContainer>().PlayStageType == StageEnum::MainWorld; });
  co_await Seconds(1);
  Screen<ShopTargetUIManager>().OnOpenUI(key);
}

}  // namespace

const ShopTargetInfo* ShopTargetInfoSystem::GetShopTargetInfo(std::string_view key) {
  return FindOrReport(ShopSTO::GetInstance().ShopTargetInfoDic, key, "GetShopTargetInfo Fault Key : ");
}

bool ShopTargetCheckSystem::IsPurchaseOrFinish(std::string_view key) {
  const auto& finished = GetData::PlayerTitleData()->PurchaseShopTargetFinishList;
  return std::ranges::find(finished, key) != finished.end();
}

std::string ShopTargetRecordSystem::GetCorrectPlayTargetKey(ShopTargetEnum type) {
  const auto record = std::ranges::find(Records(), type, &PurchaseShopTargetRecordData::TargetType);
  return record == Records().end() ? "" : record->TargetKey;
}

void ShopTargetRecordSystem::OnSetNewTargetRecordAndPop(ShopTargetEnum type) {
  std::string newest;
  for (const auto& [key, info] : ShopSTO::GetInstance().ShopTargetInfoDic) {
    if (info.Target_Type != type || info.Condition_Count > ProgressOf(type)) continue;
    if (!newest.empty()) Finish(newest);
    newest = key;
  }
  if (newest.empty() || ShopTargetCheckSystem::IsPurchaseOrFinish(newest)) return;
  Records().push_back({newest, type, GetDateTime::GetServerTime()});
  ShopTargetGoalSystem::OnStartPopOpen(type);
}

void ShopTargetStartSystem::OnStartCheckNewOrOld() {
  // Remove the records of offers that are no longer in the table, for example after an update of the game.
  std::erase_if(Records(), [](const auto& record) {
    return !ShopSTO::GetInstance().ShopTargetInfoDic.Has(record.TargetKey);
  });
  for (const ShopTargetEnum type : {ShopTargetEnum::Stage, ShopTargetEnum::Class, ShopTargetEnum::Level})
    if (ShopTargetRecordSystem::GetCorrectPlayTargetKey(type).empty())
      ShopTargetRecordSystem::OnSetNewTargetRecordAndPop(type);
}

void ShopTargetGoalSystem::OnStartPopOpen(ShopTargetEnum type) {
  const std::string key = ShopTargetRecordSystem::GetCorrectPlayTargetKey(type);
  RoutineHandle& pop = RunData<OfferRun>().popHandle;
  // If several offers start together, only the first opens by itself. The strip shows them all.
  if (!key.empty() && !pop.IsRunning()) pop = StartRoutine(PopOpen(key));
}

void ShopTargetCountDownSystem::OnStartCountDown() {
  RestartRoutine(RunData<OfferRun>().countDownHandle, CountDown());
}

void ShopTargetCountDownSystem::SetCountDownFinish(std::string_view key) {
  Finish(key);
  StageUiOnOffSystem::OnOpen(StageScreen::Offers);
}

void ShopTargetPurchaseSystem::OnShopTargetPurchaseComplete(std::string_view key) {
  const ItemList items = ItemToInventorySystem::OnGetItemListAndAddPackItemToInventory(
      ShopTargetInfoSystem::GetShopTargetInfo(key)->Product_Pack_Key);
  ShopTargetCountDownSystem::SetCountDownFinish(key);
  Screen<ShopTargetUIManager>().OnCloseUI();
  Alert::ItemGet::ToastPop(items);
}

}  // namespace Tessera
