#include "shop/passes/game_passes.h"

#include <algorithm>
#include <iterator>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "account/documents/title_records.h"
#include "account/save_load_manager.h"
#include "battle/stage/progress_records.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/alert.h"
#include "core/screens/ui_manager.h"
#include "items/item_adding.h"
#include "items/item_packs.h"
#include "items/popups/item_alerts.h"
#include "quests/new_icons.h"
#include "shop/passes/game_pass_screen.h"
#include "shop/purchases/purchase_process.h"
#include "shop/purchases/purchase_records.h"

namespace Tessera {

namespace {

std::vector<GamePassClaimRecordRowData>& Records() {
  auto& records = GetData::PlayerInventoryData()->GamePassRecordList;
  if (!records) records.emplace();
  return *records;
}

int ReachedIn(GamePassEnum type) {
  return type == GamePassEnum::Level ? GetData::PlayerTitleData()->Level
                                     : GetData::PlayerMainStageData()->StageLevel;
}

}  // namespace

// --- Sections

int ItemShopGamePassSystem::GetSectionCount(const ShopPassInfo& pass) {
  return std::max(0, (pass.Pass_Level_Max - pass.Pass_Level_Start) / pass.Pass_Level_Section + 1);
}

int ItemShopGamePassSystem::GetSectionLevel(const ShopPassInfo& pass, int sectionKey) {
  return pass.Pass_Level_Start + pass.Pass_Level_Section * (sectionKey - 1);
}

bool ItemShopGamePassSystem::IsConditionVerify(const ShopPassInfo& pass, int sectionKey) {
  return ReachedIn(pass.Game_Pass_Type) >= GetSectionLevel(pass, sectionKey);
}

// --- Buying

bool ItemShopGamePassSystem::IsAlreadyPrePurchaseGet(const ShopPassInfo& pass) {
  return pass.Need_Pre_Purchase_Pass_Key.empty() || IsAlreadyPurchase(pass.Need_Pre_Purchase_Pass_Key);
}

bool ItemShopGamePassSystem::IsAlreadyPurchase(std::string_view passKey) {
  return PurchaseCheckSystem::IsPurchased(passKey);
}

void ItemShopGamePassSystem::OnPurchasePass(std::string_view passKey) {
  PurchaseProcessSystem::OnPurchaseByPass(passKey, {});
}

void ItemShopGamePassSystem::OnPurchasePassComplete(std::string_view passKey) {
  PurchaseDataInfoSystem::SetAddPurchaseRecord(passKey);
  const std::string& mileagePack = PurchaseDataInfoSystem::GetPassInfo(passKey)->Mileage_Pack_Key;
  if (!mileagePack.empty())
    Alert::ItemGet::ToastList(ItemToInventorySystem::OnGetItemListAndAddPackItemToInventory(mileagePack));
  Screen<GamePassUIManager>().OnOpenUI();
  Alert::FlowNotice::Key("Lang_Item_Shop_Game_Pass_System_Purchase_Complete");
}

// --- Claims

bool ItemShopGamePassRecordSystem::IsRewardClaim(GamePassKindEnum kind, std::string_view passKey,
                                                 int sectionKey) {
  return std::ranges::any_of(Records(), [&](const GamePassClaimRecordRowData& record) {
    return record.SectionKey == sectionKey && record.GamePassKindType == kind &&
           record.ShopPassKey == passKey;
  });
}

std::string ItemShopGamePassRecordSystem::GetRemainRewardPassKey(GamePassEnum type) {
  std::string first;
  for (const auto& [key, pass] : ShopSTO::GetInstance().PassDic) {
    if (pass.Game_Pass_Type != type) continue;
    if (first.empty()) first = key;
    if (std::ranges::count(Records(), key, &GamePassClaimRecordRowData::ShopPassKey) <
        ItemShopGamePassSystem::GetSectionCount(pass))
      return key;
  }
  return first;
}

bool ItemShopGamePassClaimSystem::IsClaimPossible(GamePassKindEnum kind, std::string_view passKey,
                                                  int sectionKey) {
  return ItemShopGamePassSystem::IsConditionVerify(*PurchaseDataInfoSystem::GetPassInfo(passKey),
                                                   sectionKey) &&
         (kind == GamePassKindEnum::Free || ItemShopGamePassSystem::IsAlreadyPurchase(passKey)) &&
         !ItemShopGamePassRecordSystem::IsRewardClaim(kind, passKey, sectionKey);
}

ItemList ItemShopGamePassClaimSystem::OnClaim(GamePassKindEnum kind, std::string_view passKey,
                                              int sectionKey) {
  if (!IsClaimPossible(kind, passKey, sectionKey)) return {};
  const ShopPassInfo& pass = *PurchaseDataInfoSystem::GetPassInfo(passKey);
  const ItemList items = ItemPackSystem::GetItemPackListPer(
      kind == GamePassKindEnum::Free ? pass.Free_Pack_Key : pass.Paid_Pack_Key, sectionKey);
  Records().push_back({kind, std::string(passKey), sectionKey, GetDateTime::Utc()});
  ItemToInventorySystem::OnAddItemListToInventory(items);
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
  return items;
}

ItemList ItemShopGamePassClaimSystem::OnAllClaim(std::string_view passKey) {
  const int sections = ItemShopGamePassSystem::GetSectionCount(*PurchaseDataInfoSystem::GetPassInfo(passKey));
  ItemList all;
  for (const GamePassKindEnum kind : {GamePassKindEnum::Free, GamePassKindEnum::Paid})
    for (int section = 1; section <= sections; ++section)
      std::ranges::move(OnClaim(kind, passKey, section), std::back_inserter(all));
  return all;
}

// --- Red dots

static void OnReached(int level, std::initializer_list<NewIconObjectEnum> dots) {
  constexpr int kLast = 1000, kStep = 10;
  if (level > kLast || level % kStep != 0) return;
  for (const NewIconObjectEnum dot : dots) AlarmManager::GetInstance().NewIconAreaSys.OnShow(dot);
}

void NewPassCheckSystem::OnCheckNewPass() {
  OnReached(ReachedIn(GamePassEnum::Level), {NewIconObjectEnum::MainIconGamePass});
}

void NewStagePassCheckUISystem::OnCheckNewPass() {
  OnReached(ReachedIn(GamePassEnum::Stage),
            {NewIconObjectEnum::MainIconGamePass, NewIconObjectEnum::StagePassTab});
}

}  // namespace Tessera
