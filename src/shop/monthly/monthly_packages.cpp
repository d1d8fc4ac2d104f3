#include "shop/monthly/monthly_packages.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "account/played_days.h"
#include "account/server_manager.h"
#include "core/data/find_or_report.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/alert.h"
#include "items/item_adding.h"
#include "items/popups/item_alerts.h"
#include "shop/purchases/purchase_process.h"
#include "shop/purchases/purchase_records.h"
#include "social/mail/local_mailbox.h"

namespace Tessera {

namespace {

constexpr int kDaysForEver = 9999, kDaysOfMail = 120;

auto& Records() {
  return GetData::PlayerTitleData()->PurchaseMonthlyRecordDic;
}

DateTime DayOf(DateTime time) {
  const DateParts parts = time.Parts();
  return DateTime::Utc({parts.year, parts.month, parts.day});
}

// Returns an upper limit for the missed days before today: the days since the purchase minus the claimed
// ones. The limit is right even if the clock was wrong in between. Each renewal adds one, because its day may
// have been claimed twice. If the result is negative, no day is missing and today's reward was claimed, too.
int MaxMissedDays(std::string_view monthlyKey, const PurchaseMonthlyRecordData& record, DateTime today) {
  const int passed = int(SecondsBetween(DayOf(record.StartDateTime), today) / 86400);
  return passed + PurchaseDataInfoSystem::GetPurchaseCount(monthlyKey) - 1 - record.ClaimCount;
}

void AddDays(const std::string& monthlyKey, const ShopMonthlyInfo& info) {
  if (PurchaseMonthlyRecordData* record = Records().Find(monthlyKey)) {
    record->RemainClaimCount += info.Max_Day;
    return;
  }
  const DateTime now = GetDateTime::GetServerTime();
  Records()[monthlyKey] = {
      .MonthlyKey = monthlyKey,
      .StartDateTime = now,
      .LastClaimDateTime = now.AddDays(-1),
      .RemainClaimCount = info.Shop_Monthly_Type == ShopMonthlyEnum::Forever ? kDaysForEver : info.Max_Day};
}

void CountDay(PurchaseMonthlyRecordData& record, DateTime day) {
  record.LastClaimDateTime = day;
  --record.RemainClaimCount;
  ++record.ClaimCount;
}

// Removes daily rewards that were mailed too early because the clock was fast. Each reward is given again
// once its day has really come.
void RemoveEarlyRewards(std::string_view monthlyKey, PurchaseMonthlyRecordData& record,
                        const std::string& dailyPack) {
  const int early = int(std::erase_if(PostboxLocalSystem::GetPostList(), [&](const PostboxPostRowData& mail) {
    return mail.ItemPackageKey == dailyPack &&
           mail.StartDateTime.substr(0, 10) > GetDateTime::GetServerToday();
  }));
  if (early == 0) return;
  record.RemainClaimCount += early;
  record.ClaimCount -= early;
  record.LastClaimDateTime = record.LastClaimDateTime.AddDays(-early);
  // LastClaimDateTime may still be in the future: while the clock was fast, it also moved ahead by days for
  // which no mail was sent.
  if (const DateTime now = GetDateTime::GetServerTime(); record.LastClaimDateTime > now)
    record.LastClaimDateTime = now.AddDays(-1 - std::max(-1, MaxMissedDays(monthlyKey, record, DayOf(now))));
}

ItemList GiveToday(const std::string& monthlyKey, const ShopMonthlyInfo& info) {
  const ItemList items =
      ItemToInventorySystem::OnGetItemListAndAddPackItemToInventory(info.Daily_Reward_Pack_Key);
  PurchaseMonthlyRecordSystem::OnClaimComplete(monthlyKey);
  ServerManager::GetInstance().EventLogSys.OnMonthlyClaim(monthlyKey);
  return items;
}

}  // namespace

const ShopMonthlyInfo* PurchaseMonthlyInfoSystem::GetMonthlyInfo(std::string_view monthlyKey) {
  return FindOrReport(ShopSTO::GetInstance().ShopMonthlyInfoDic, monthlyKey, "GetMonthlyInfo Fault Key : ");
}

bool PurchaseMonthlyCheckSystem::IsForeverType(std::string_view monthlyKey) {
  const ShopMonthlyInfo* info = PurchaseMonthlyInfoSystem::GetMonthlyInfo(monthlyKey);
  return info && info->Shop_Monthly_Type == ShopMonthlyEnum::Forever;
}

bool PurchaseMonthlyCheckSystem::IsRemainMonthReward(std::string_view monthlyKey) {
  const PurchaseMonthlyRecordData* record = Records().Find(monthlyKey);
  return record && record->RemainClaimCount > 0;
}

bool PurchaseMonthlyCheckSystem::IsAlreadyClaimToday(std::string_view monthlyKey) {
  PurchaseMonthlyRecordData* record = FindOrReport(Records(), monthlyKey, "IsAlreadyClaimToday Fault Key : ");
  return !record || IsTakenToday(record->LastClaimDateTime);
}

bool PurchaseMonthlyCheckSystem::IsWaiting(std::string_view monthlyKey) {
  return IsRemainMonthReward(monthlyKey) && !IsAlreadyClaimToday(monthlyKey);
}

int PurchaseMonthlyRecordSystem::GetRemainDay(std::string_view monthlyKey) {
  const auto* record = FindOrReport(Records(), monthlyKey, "GetRemainDay Fault Key : ");
  return record ? record->RemainClaimCount : 0;
}

void PurchaseMonthlyRecordSystem::OnClaimComplete(std::string_view monthlyKey) {
  if (auto* record = FindOrReport(Records(), monthlyKey, "OnClaimComplete Fault Key : "))
    CountDay(*record, GetDateTime::GetServerTime());
}

void PurchaseMonthlyNotClaimProcessSystem::OnCheckMonthlyNotClaimAndToPost(std::string_view monthlyKey) {
  const ShopMonthlyInfo* info = PurchaseMonthlyInfoSystem::GetMonthlyInfo(monthlyKey);
  PurchaseMonthlyRecordData* record = Records().Find(monthlyKey);
  if (!info || !record || info->Daily_Reward_Pack_Key.empty()) return;
  RemoveEarlyRewards(monthlyKey, *record, info->Daily_Reward_Pack_Key);
  if (PurchaseMonthlyCheckSystem::IsAlreadyClaimToday(monthlyKey)) return;
  const DateTime today = DayOf(GetDateTime::GetServerTime());
  const bool isBoughtLater = record->StartDateTime > today.AddDays(1);  // bought while the clock was fast
  int due = record->RemainClaimCount;
  if (!isBoughtLater) due = std::min(due, MaxMissedDays(monthlyKey, *record, today));
  for (DateTime day = DayOf(record->LastClaimDateTime).AddDays(1); day < today && due > 0;
       day = day.AddDays(1), --due) {
    CountDay(*record, day);
    PostboxLocalSystem::OnAddPackageItemToPost(info->Prev_Post_Title_Language_Key,
                                               info->Daily_Reward_Pack_Key, kDaysOfMail);
  }
}

void PurchaseMonthlyNotClaimProcessSystem::OnTakeBackEarlyDays() {
  for (const auto& [key, info] : ShopSTO::GetInstance().ShopMonthlyInfoDic)
    if (PurchaseMonthlyRecordData* record = Records().Find(key);
        record && !info.Daily_Reward_Pack_Key.empty())
      RemoveEarlyRewards(key, *record, info.Daily_Reward_Pack_Key);
}

void MonthlyPurchaseButtonUISystem::OnPurchase(std::string_view monthlyKey, Action completeAction) {
  if (PurchaseMonthlyCheckSystem::IsForeverType(monthlyKey) && PurchaseCheckSystem::IsPurchased(monthlyKey))
    return Alert::FlowNotice::Key("Lang_Shop_Inventory_Alert_Monthly_Already_Paid");
  PurchaseProcessSystem::OnPurchaseByMonthly(monthlyKey, std::move(completeAction));
}

void MonthlyPurchaseButtonUISystem::OnComplete(std::string_view monthlyKey) {
  const std::string key(monthlyKey);
  const ShopMonthlyInfo& info = *PurchaseMonthlyInfoSystem::GetMonthlyInfo(key);
  // Sends the rewards of missed days first, because recording today's reward would skip them. Days can be
  // missed while a renewal waits for approval.
  PurchaseMonthlyNotClaimProcessSystem::OnCheckMonthlyNotClaimAndToPost(key);
  PurchaseDataInfoSystem::SetAddPurchaseRecord(key);
  AddDays(key, info);
  const ItemList items =
      ItemToInventorySystem::OnGetItemListAndAddPackItemToInventory(info.Immediately_Reward_Pack_Key);
  ServerManager::GetInstance().EventLogSys.OnMonthlyFirstClaim(key);
  Alert::ItemGet::ToastList(items);
  Alert::ItemGet::ToastList(GiveToday(key, info));
}

void MonthlyClaimButtonUISystem::OnClaim(std::string_view monthlyKey) {
  // Sends the rewards of missed days first, because the tab may have been open for days.
  PurchaseMonthlyNotClaimProcessSystem::OnCheckMonthlyNotClaimAndToPost(monthlyKey);
  const ShopMonthlyInfo* info = PurchaseMonthlyInfoSystem::GetMonthlyInfo(monthlyKey);
  if (!info || !PurchaseMonthlyCheckSystem::IsWaiting(monthlyKey)) return;
  Alert::ItemGet::ToastList(GiveToday(std::string(monthlyKey), *info));
}

}  // namespace Tessera
