#include "events/attendance/attendance_pass.h"

#include <algorithm>
#include <cmath>
#include <iterator>

#include "account/documents/get_data.h"
#include "account/played_days.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "core/data/custom_log.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/alert.h"
#include "events/attendance/attendance_pass_screen.h"
#include "events/event_records.h"
#include "events/event_windows.h"
#include "items/item_adding.h"
#include "items/reward_lists.h"
#include "shop/purchases/purchase_records.h"

namespace Tessera {

using namespace AttendancePassCheckSystem;
using namespace AttendancePassDataInfoSystem;

namespace {

EventData& Events() {
  return *GetData::PlayerEventData();
}

// Returns nullptr if the player hasn't reached that day.
AttendancePassClaimRecordRowData* ClaimOf(std::string_view passKey, int day) {
  auto& claims = Events().AttendancePassClaimList;
  const auto found = std::ranges::find_if(
      claims, [&](const auto& claim) { return claim.Day == day && claim.AttendancePassKey == passKey; });
  return found == claims.end() ? nullptr : &*found;
}

// Call this only for days that the player has reached. A missing record is reported and counts as claimed.
bool IsClaimed(std::string_view passKey, int day, bool AttendancePassClaimRecordRowData::*mark) {
  const auto* claim = ClaimOf(passKey, day);
  if (!claim) CustomLog::ErrorStop("IsPurchasePass > Init Fault > " + std::string(passKey));
  return !claim || claim->*mark;
}

bool IsNewDay() {
  return !IsTakenToday(Events().AttendanceLastCheckDate);
}

}  // namespace

std::string AttendancePassDataInfoSystem::GetCurrentAttendancePassKey() {
  const auto* pass = EventDataInfoSystem::GetRunning(EventEnum::Attendance_Pass);
  return pass ? pass->first : "";
}

std::vector<AttendancePassRewardData> AttendancePassDataInfoSystem::GetRewardList(std::string_view passKey) {
  std::vector<AttendancePassRewardData> rewards;
  std::ranges::copy_if(EventSTO::GetInstance().AttendancePassRewardList, std::back_inserter(rewards),
                       [&](const auto& row) { return passKey.starts_with(row.Info_Key); });
  return rewards;
}

int AttendancePassDataInfoSystem::GetLastReachableDay(std::string_view passKey) {
  const EventInfo* pass = EventSTO::GetInstance().InfoDic.Find(passKey);
  if (!pass) return 0;
  const double seconds = SecondsBetween(GetDateTime::GetServerTime(), pass->End_Date_UTC_Time);
  const int daysLeft = int(std::ceil(seconds / 86400));  // includes today, whose visit may already be counted
  const int* visits = Events().AttendancePassDayDic.Find(passKey);
  return (visits ? *visits : 0) + daysLeft - !IsNewDay();
}

// --- Checks

bool AttendancePassCheckSystem::IsPlayEvent() {
  return !GetCurrentAttendancePassKey().empty();
}

bool AttendancePassCheckSystem::IsPurchasePass(std::string_view passKey) {
  return PurchaseCheckSystem::IsPurchased(
      PurchaseDataInfoSystem::GetAttendancePassInfoKeyByEventKey(passKey));
}

bool AttendancePassCheckSystem::IsCorrectAttendanceOfDay(std::string_view passKey, int day) {
  const int* days = Events().AttendancePassDayDic.Find(passKey);
  return days && *days >= day;
}

bool AttendancePassCheckSystem::IsFreeClaimed(std::string_view passKey, int day) {
  return IsClaimed(passKey, day, &AttendancePassClaimRecordRowData::IsFreeClaim);
}

bool AttendancePassCheckSystem::IsPaidClaimed(std::string_view passKey, int day) {
  return IsClaimed(passKey, day, &AttendancePassClaimRecordRowData::IsPaidClaim);
}

bool AttendancePassCheckSystem::IsPossibleClaim(std::string_view passKey, int day) {
  return IsCorrectAttendanceOfDay(passKey, day) &&
         (!IsFreeClaimed(passKey, day) || (IsPurchasePass(passKey) && !IsPaidClaimed(passKey, day)));
}

// --- Visits, rewards and purchases

void AttendancePassRecordSystem::OnSetNewDayAttendance() {
  const std::string pass = GetCurrentAttendancePassKey();
  if (pass.empty() || !IsNewDay()) return;
  const int day = ++Events().AttendancePassDayDic[pass];
  Events().AttendancePassClaimList.push_back({pass, day});
  Events().AttendanceLastCheckDate = GetDateTime::GetServerToday();
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
}

ItemList AttendancePassRecordSystem::OnClaim(std::string_view passKey, int day) {
  const auto rewards = GetRewardList(passKey);
  const auto row = std::ranges::find(rewards, day, &AttendancePassRewardData::Day);
  auto* claim = ClaimOf(passKey, day);
  if (!claim || row == rewards.end()) return {};

  ItemList items;
  const auto take = [&](bool& isClaimed, const std::string& item, int64_t amount) {
    if (std::exchange(isClaimed, true)) return false;
    std::ranges::move(TypeConverterSystem::GetKeyValueToList(item, amount), std::back_inserter(items));
    return true;
  };
  take(claim->IsFreeClaim, row->Free_Item_Key, row->Free_Item_Amount);
  if (IsPurchasePass(passKey) && take(claim->IsPaidClaim, row->Paid_Item_Key, row->Paid_Item_Amount))
    ServerManager::GetInstance().EventLogSys.OnAttendancePassLog(passKey, day);
  ItemToInventorySystem::OnAddItemListToInventory(items);
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
  return items;
}

void AttendancePassRecordSystem::OnPurchaseComplete(std::string_view) {
  const auto& events = EventSTO::GetInstance().InfoDic;
  const auto pass = std::ranges::find_if(events, [](const auto& event) {
    return event.second.Event_Type == EventEnum::Attendance_Pass &&
           GetDateTime::IsAfterTimeTure(event.second.End_Date_UTC_Time) && !IsPurchasePass(event.first);
  });
  if (pass == events.end()) return;
  PurchaseDataInfoSystem::SetAddPurchaseRecord(
      PurchaseDataInfoSystem::GetAttendancePassInfoKeyByEventKey(pass->first));
  Alert::FlowNotice::Key("Lang_Attendance_Pass_UI_Alert_Purchase");
}

}  // namespace Tessera
