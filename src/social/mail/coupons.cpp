#include "social/mail/coupons.h"

#include <algorithm>
#include <optional>
#include <sstream>

#include "account/documents/get_data.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "core/data/custom_log.h"
#include "core/data/setting_sto.h"
#include "core/managers/data_manager.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/alert.h"
#include "engine/run_data.h"
#include "events/event_records.h"
#include "items/item_adding.h"
#include "items/item_packs.h"
#include "items/popups/item_alerts.h"
#include "services/playfab.h"
#include "social/mail/coupon_table.h"
#include "social/mail/mail_list.h"

namespace Tessera {

namespace {

struct Redeeming {
  bool isAsking = false;
};

std::string InSmallLetters(std::string code) {
  for (char& letter : code)
    if (letter >= 'A' && letter <= 'Z') letter += 'a' - 'A';
  return code;
}

const CouponLocalInfo* RowOf(const std::string& code) {
  for (const auto& [key, row] : CouponSTO::GetInstance().CouponLocalDic)
    if (row.Code == InSmallLetters(code)) return &row;
  return nullptr;
}

std::vector<std::string>& UsedCoupons() {
  auto& used = GetData::PlayerEventData()->UseCouponList;
  if (!used) used.emplace();
  return *used;
}
bool IsUsed(const std::string& couponKey) {
  return std::ranges::find(UsedCoupons(), couponKey) != UsedCoupons().end();
}

void GiveReward(const std::string& couponKey, ItemList items) {
  UsedCoupons().push_back(couponKey);
  GiveSentItems(items);
  ItemStageGoldConvertSystem::OnSetStageGoldToGold(items);
  SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
  Alert::FlowNotice::Key("Lang_Playfab_Coupon_System_Use_Success");
  Alert::ItemGet::ToastList(items);
}

// Parses a reward such as "Item_Gold,1000/Item_Diamond,50". Returns nullopt if any part is invalid.
std::optional<ItemList> RewardIn(const std::string& text) {
  ItemList items;
  std::istringstream entries(text);
  for (std::string entry; std::getline(entries, entry, '/');) {
    const size_t comma = entry.find(',');
    if (comma == std::string::npos) return std::nullopt;
    const auto amount = ParseWholeNumber(std::string_view(entry).substr(comma + 1));
    if (amount <= 0) return std::nullopt;
    items.push_back({.ItemKey = entry.substr(0, comma), .Amount = amount});
  }
  return items.empty() || !AreKnown(items) ? std::nullopt : std::optional(items);
}

void OnFail(const ServiceError& error) {
  if (error.Code == ServiceErrors::kCouponAlreadyRedeemed)
    return Alert::FlowNotice::Key("Lang_Playfab_Coupon_System_Error_Already");
  if (error.Code == ServiceErrors::kCouponCodeNotFound)
    return Alert::FlowNotice::Key("Lang_Playfab_Coupon_System_Error_Not_Found");
  CustomLog::ErrorStop("Coupon Error " + error.Name);
  Alert::FlowNotice::Key("Lang_Playfab_Coupon_System_Error_Connection");
}

void OnSuccess(const std::vector<GrantedItem>& granted) {
  const std::optional<ItemList> reward = granted.empty() ? std::nullopt : RewardIn(granted[0].DisplayName);
  if (!reward) {
    CustomLog::ErrorStop("Coupon without a reward " + (granted.empty() ? "" : granted[0].ItemId));
    return Alert::FlowNotice::Key("Lang_Playfab_Coupon_System_Error_Not_Found");
  }
  const std::string& kind = granted[0].ItemId;
  if (IsUsed(kind)) return Alert::FlowNotice::Key("Lang_Playfab_Coupon_System_Already_Use");
  GiveReward(kind, *reward);
  ServerManager::GetInstance().EventLogSys.OnUseCouponPlayfab(kind);
}

}  // namespace

bool SingleCouponSystem::IsSingleCoupon(const std::string& code) {
  return RowOf(code) != nullptr;
}

void SingleCouponSystem::OnUseCoupon(const std::string& code) {
  const CouponLocalInfo* row = RowOf(code);
  if (!row) return;
  if (IsUsed(row->Code)) return Alert::FlowNotice::Key("Lang_Playfab_Coupon_System_Error_Already");
  const std::optional<DateTime> end = DateTime::Parse(row->End_Date_Time);
  if (!end || GetDateTime::IsBeforeTimeTure(*end))
    return Alert::FlowNotice::Key("Lang_Playfab_Coupon_System_Error_Not_Found");
  GiveReward(row->Code, ItemPackSystem::GetItemPackList(row->Reward_Item_Package_Key));
  ServerManager::GetInstance().EventLogSys.OnUseCouponSingle(row->Code);
}

void PlayfabCouponSystem::OnUseCoupon(const std::string& couponCode) {
  if (std::exchange(RunData<Redeeming>().isAsking, true))
    return Alert::FlowNotice::Key("Lang_Default_Server_Loading");
  // The number of the game server is the character's id, because each server has its own progress. That
  // progress also records the redeemed coupons.
  PlayFab().RedeemCoupon(std::string(SettingSTO::PlayfabCatalogName), couponCode,
                         std::to_string(DataManager::GetInstance().UseServerNo),
                         [](const Answer<std::vector<GrantedItem>>& answer) {
                           RunData<Redeeming>().isAsking = false;
                           answer.IsDone() ? OnSuccess(answer.value) : OnFail(answer.error);
                         });
}

}  // namespace Tessera
