#include "core/screens/ui_manager.h"
#include "economy/player_tools.h"
#include "economy/simulated_player.h"
#include "events/attendance/attendance_pass.h"
#include "events/attendance/rotation_attendance.h"
#include "events/attendance/seven_day_attendance.h"
#include "events/board_roulette/board_roulette_rules.h"
#include "events/dice/dice_rules.h"
#include "events/event_table.h"
#include "events/exchange/exchange_rules.h"
#include "events/hot_time.h"
#include "events/novice/novice_rules.h"
#include "events/roulette/roulette_rules.h"
#include "items/gear/equipment_changes.h"
#include "items/item_adding.h"
#include "items/item_box_table.h"
#include "items/item_boxes.h"
#include "items/item_holdings.h"
#include "items/item_packs.h"
#include "quests/achievements.h"
#include "quests/daily_quests.h"
#include "quests/seven_day_quests.h"
#include "shop/monthly/monthly_packages.h"
#include "shop/passes/game_passes.h"
#include "shop/purchases/purchase_records.h"
#include "social/mail/local_mailbox.h"
#include "social/mail/mail_list.h"
#include "social/mail/mailbox_screen.h"
#include "social/mail/table_mails.h"
#include "social/ranking/tier_rewards.h"
#include "stats/hidden_gift.h"

namespace Tessera {

void EconomyPlayer::ClaimQuests() {
  CountDiamonds("play");
  QuestDailyAllClaimSystem::OnAllClaim();
  if (manner_.watchesAds)
    for (const auto& [key, quest] : QuestDailySTO::GetInstance().InfoDic)
      if (QuestDailySystem::GetDailyQuestData(key)->IsClaim) QuestAdCheckSystem::OnClaimAdReward(key);
  for (const auto& [key, chest] : QuestDailySTO::GetInstance().BonusDic)
    QuestDailyBonusSystem::OnClaimed(key);
  CountDiamonds("daily quests");
  QuestAchieveAllClaimSystem::OnAllClaim();
  CountDiamonds("achievements");
  QuestSevenDayStartSystem::OnCheckSetDay();
  for (const auto& [key, quest] : SevenDayQuestSTO::GetInstance().InfoDic)
    QuestSevenDayClaimSystem::OnClaim(key);
  for (const auto& [key, chest] : SevenDayQuestSTO::GetInstance().BonusDic)
    QuestSevenDayClaimSystem::OnClaimBonus(key);
  CountDiamonds("seven-day quests");
}

void EconomyPlayer::ClaimPasses() {
  for (const auto& [key, pass] : ShopSTO::GetInstance().PassDic) ItemShopGamePassClaimSystem::OnAllClaim(key);
  CountDiamonds("passes");
}

void EconomyPlayer::ClaimAttendance() {
  RotationAttendanceNewDaySystem::OnCheckNewDay();
  if (RotationAttendanceCheckSystem::IsPossibleClaimTodayReward())
    RotationAttendanceClaimSystem::OnGetTodayRewardClaimProgress();
  EventAttendanceSevenDaySystem::OnTodayClaimAndClear();
  AttendancePassRecordSystem::OnSetNewDayAttendance();
  const std::string pass = AttendancePassDataInfoSystem::GetCurrentAttendancePassKey();
  for (const AttendancePassRewardData& row : AttendancePassDataInfoSystem::GetRewardList(pass))
    AttendancePassRecordSystem::OnClaim(pass, row.Day);
  Screen<HotTimeUIManager>().OnGiftButtonClick();
  CountDiamonds("attendance");
  if (IsOpen("Menu_Ranking")) RankingStageTierRewardSystem::OnClaim();
  CountDiamonds("rank of the day");
}

void EconomyPlayer::ClaimNoviceMissions() {
  if (EventNoviceCheckSystem::IsEventAllClear()) return;
  for (const auto& [key, mission] : EventSTO::GetInstance().EventNoviceConditionInfoDic)
    EventNoviceRecordSystem::OnClaim(key);
  CountDiamonds("novice missions");
}

// Throws all dice, then exchanges the items that the festival brought, then plays the roulettes.
void EconomyPlayer::PlayEvents() {
  while (const DiceMarbleInfo* board = DiceMarbleInfoSystem::GetCurrentPlayDiceMarbleInfo()) {
    if (!ItemGetInventorySystem::IsEnoughItem(board->Need_Item_Key, board->Need_Item_Amount) || !ThrowDice())
      break;
  }
  for (const std::string& key : ExchangeDataInfoSystem::GetPlayingExchangeKeys()) {
    const ExchangeInfo& line = *ExchangeDataInfoSystem::GetExchangeInfo(key);
    while (!ExchangeCheckSystem::IsLimitOverTrue(key) &&
           ItemGetInventorySystem::IsEnoughItem(line.Need_Item_Key, line.Need_Item_Amount) &&
           OnExchange(key)) {
    }
  }
  while (RouletteCheckSystem::IsPlayingRouletteEvent() && !PlayRoulette(1).places.empty()) {
  }
  BoardRouletteRecordSystem::OnCheckNewRecord();
  do {
    if (BoardRouletteCheckSystem::IsPlayEnd()) BoardRouletteRecordSystem::OnResetRecord();
  } while (!PlayBoardRoulette().empty());
  CountDiamonds("events");
}

// Takes what is free or costs an advertisement or mileage. Pays money only with `buysAll`.
void EconomyPlayer::VisitShop() {
  const auto pays = [this](const ShopPackageInfo& row) {
    if (row.Purchase_Type == PurchaseEnum::Ad) return manner_.watchesAds;
    if (row.Purchase_Type == PurchaseEnum::Cash) return manner_.buysAll;
    if (row.Purchase_Type == PurchaseEnum::Free) return true;
    const ItemInventoryData price = ItemPackSystem::GetItemPackList(row.Price_Item_Pack_Key).front();
    return Pay(price.ItemKey, price.Amount);
  };
  for (const auto packages : kShopPackages)
    for (const auto& [key, row] : ShopSTO::GetInstance().*packages)
      while (row.Is_Show && !PurchaseCheckSystem::IsLimitOver(key) && pays(row)) {
        PurchaseDataInfoSystem::SetAddPurchaseRecord(key);
        GiveSentItems(ItemPackSystem::GetItemPackList(row.Product_Pack_Key));
      }
  CountDiamonds("shop");
}

void EconomyPlayer::Subscribe() {
  for (const auto& [key, pass] : ShopSTO::GetInstance().PassDic)
    if (!ItemShopGamePassSystem::IsAlreadyPurchase(key) &&
        ItemShopGamePassSystem::IsAlreadyPrePurchaseGet(pass) &&
        ItemShopGamePassSystem::IsConditionVerify(pass, 1))
      ItemShopGamePassSystem::OnPurchasePassComplete(key);
  for (const auto& [key, package] : ShopSTO::GetInstance().ShopMonthlyInfoDic) {
    PurchaseMonthlyNotClaimProcessSystem::OnCheckMonthlyNotClaimAndToPost(key);
    PurchaseMonthlyCheckSystem::IsRemainMonthReward(key) ? MonthlyClaimButtonUISystem::OnClaim(key)
                                                         : MonthlyPurchaseButtonUISystem::OnComplete(key);
  }
  CountDiamonds("monthly");
}

void EconomyPlayer::ClaimMails() {
  PostBoxUIManager& mailbox = Screen<PostBoxUIManager>();
  if (!PostboxLocalSystem::GetPostListByCheckEndDate().empty()) {
    mailbox.OnOpenUI();
    mailbox.OnAllClaim();
  }
  if (manner_.watchesAds)
    for (const PostboxPostRowData& mail : PostAdSystem::GetAdPostListByCheckEndDate())
      PostAdSystem::OnClaim(mail.PostKey);
  CountDiamonds("mails");
}

void EconomyPlayer::OpenBoxes() {
  for (const auto& [key, content] : ItemBoxSTO::GetInstance().ItemBoxDropDic) {
    const int64_t boxes = Held(key);
    if (boxes <= 0 || !Pay(key, boxes)) continue;
    const ItemList items = ItemBoxConsumeSystem::GetDropItemList(key, boxes);
    ItemToInventorySystem::OnAddItemListToInventory(items);
    EquipmentChangeSystem::OnReceived(items);
  }
  CountDiamonds("treasure boxes");
}

void EconomyPlayer::CatchGift() {
  BuffHiddenUIManager& gift = Screen<BuffHiddenUIManager>();
  if (!manner_.watchesAds || !gift.IsOpenUI()) return;
  gift.ButtonUIDic["Button_Get"].Click();
  gift.ButtonUIDic["Button_Accept"].Click();
}

}  // namespace Tessera
