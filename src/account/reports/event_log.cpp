#include "account/reports/event_log.h"

#include "account/app.h"
#include "account/documents/device_change.h"
#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "account/documents/title_records.h"
#include "account/documents/user_info_records.h"
#include "battle/stage/progress_records.h"
#include "core/text/language_system.h"
#include "engine/run_data.h"
#include "social/ranking_records.h"
#include "stats/buff_records.h"

namespace Tessera {

namespace {

using Event = PlayfabPlayerEventEnum;

// The log stores many numbers as texts, so Text() also takes numbers.
std::string Text(std::string_view text) {
  return std::string(text);
}
std::string Text(int64_t number) {
  return std::to_string(number);
}
int64_t Number(int64_t number) {
  return number;
}
DateTime Now() {
  return DataManager::GetInstance().ServerDateTime;
}

EventBody FairyBody(std::string_view fairyKey, int tier, int enchant, int level) {
  return {{"FairyKey", Text(fairyKey)},
          {"Tier", Number(tier)},
          {"Enchant", Number(enchant)},
          {"Level", Number(level)}};
}

// `body` describes the moment of the purchase, even if the event is sent later.
Routine ReportPurchase(EventBody body) {
  if (!DataManager::GetInstance().IsDoneLogin)
    co_await Until([] { return DataManager::GetInstance().IsDoneLogin; });
  PlayFab().WritePlayerEvent(Text(EnumName(Event::Purchase)), body);
}

}  // namespace

void ServerEventLogSystem::Write(Event event, const EventBody& body) {
  const DataManager& data = DataManager::GetInstance();
  if (!data.IsDoneLogin) return;
  EventBody whole;
  if (event != Event::Client_Error_Log && event != Event::Retry_login_Success)
    whole["ServerNo"] = Text(data.UseServerNo);
  for (const auto& [key, value] : body) whole[key] = value;
  PlayFab().WritePlayerEvent(Text(EnumName(event)), whole);
}

// --- The account and its documents

void ServerEventLogSystem::OnNewDayLog(std::string_view prevDate, std::string_view newDate) {
  Write(Event::New_Date_Change, {{"PrevDate", Text(prevDate)}, {"CurrentDate", Text(newDate)}});
}

void ServerEventLogSystem::OnDeviceChangeLog(int clientDataVersion, int serverDataVersion) {
  Write(Event::Device_Change_Detect, {{"ClientVersion", Text(clientDataVersion)},
                                      {"ServerVersion", Text(serverDataVersion)},
                                      {"ServerLoad", "True"},
                                      {"DeviceID", DeviceId()}});
}

void ServerEventLogSystem::OnDeviceChangeOverLog() {
  Write(Event::Device_Change_Over, {{"Count", Number(RunData<TotalUserInfo>().DeviceChangeDailyCount)}});
}

void ServerEventLogSystem::OnServerSaveLog(std::string_view logName) {
  Write(Event::Server_Save,
        {{"AppVersion", Text(AppSystem::kVersion)}, {"DeviceID", DeviceId()}, {"LogName", Text(logName)}});
}

void ServerEventLogSystem::OnRetryLogin() {
  Write(Event::Retry_login_Success);
}

void ServerEventLogSystem::OnErrorLog(const std::string& msg) {
  if (msg == prevErrorLogMessage_) return;
  prevErrorLogMessage_ = msg;
  Write(Event::Client_Error_Log, {{"Message", msg}});
}

// --- Growth

void ServerEventLogSystem::OnLevelUpLog() {
  if (!levelUpLogHandle_.IsRunning()) GameRoutines().Start(levelUpLogHandle_, ReportLevelUp());
}

Routine ServerEventLogSystem::ReportLevelUp() {
  co_await Seconds(180);
  const PlayerTitleData& title = *GetData::PlayerTitleData();
  Write(Event::Level_Up, {{"Level", Text(title.Level)}, {"ClassLevel", Text(title.ClassGradeLevel)}});
}

void ServerEventLogSystem::OnClassUpLog() {
  const PlayerTitleData& title = *GetData::PlayerTitleData();
  Write(Event::Class_Up, {{"ClassLevel", Text(title.ClassGradeLevel)}, {"Level", Text(title.Level)}});
}

void ServerEventLogSystem::OnEquipmentEnchantLog(const std::string& itemKey) {
  const auto& inventory = GetData::PlayerInventoryData()->EquipmentInventoryDic;
  const ItemInventoryData* item = inventory ? inventory->Find(itemKey) : nullptr;
  Write(Event::Equipment_Enchant,
        {{"ItemKey", itemKey}, {"EnchantLevel", Number(item ? item->EnchantLevel : 0)}});
}

void ServerEventLogSystem::OnClass6GetItemLog(std::string_view getItemKey) {
  Write(Event::Item_Get_Class_6, {{"ItemKey", Text(getItemKey)}});
}

void ServerEventLogSystem::OnClass7GetItemLog(std::string_view getItemKey) {
  Write(Event::Item_Get_Class_7, {{"ItemKey", Text(getItemKey)}});
}

void ServerEventLogSystem::OnCollectionLevelUp(std::string_view collectionItemKey) {
  Write(Event::Collection_Level_Max, {{"CollectionKey", Text(collectionItemKey)}, {"ServerTime", Now()}});
}

void ServerEventLogSystem::OnPetGetLog(std::string_view petKey) {
  Write(Event::Pet_Get, {{"PetKey", Text(petKey)}});
}

void ServerEventLogSystem::OnPetClassUpgradeLog(std::string_view petKey, int classLevel) {
  Write(Event::Pet_Class_Up, {{"PetKey", Text(petKey)}, {"ClassLevel", Text(classLevel)}});
}

void ServerEventLogSystem::OnFairyGachaSRLog(int count) {
  Write(Event::Fairy_Gacha_SR_Get, {{"SR Count", Number(count)}});
}

void ServerEventLogSystem::OnFairyEnchantLog(std::string_view fairyKey, int tierLevel, int enchantLevel,
                                             int level) {
  Write(Event::Fairy_Enchant, FairyBody(fairyKey, tierLevel, enchantLevel, level));
}

void ServerEventLogSystem::OnFairyPromoteLog(std::string_view fairyKey, int tierLevel, int enchantLevel,
                                             int level) {
  Write(Event::Fairy_Promote, FairyBody(fairyKey, tierLevel, enchantLevel, level));
}

void ServerEventLogSystem::OnInventoryAddOverflow(std::string_view itemKey, int64_t itemAmount) {
  Write(Event::Inventory_Overflow_Add, {{"itemKey", Text(itemKey)}, {"itemAmount", Text(itemAmount)}});
}

void ServerEventLogSystem::OnInventoryOverflow(std::string_view itemKey, int64_t itemAmount) {
  if (std::exchange(isInventoryOverflow_, true)) return;
  Write(Event::Inventory_Overflow_Full, {{"itemKey", Text(itemKey)}, {"itemAmount", Text(itemAmount)}});
}

// --- Mails, coupons and rewards

void ServerEventLogSystem::OnPostBoxGetItemLog(int postNo) {
  Write(Event::Postbox_Get_Item, {{"PostGetItem", Text(postNo)}, {"ServerTime", Now()}});
}

void ServerEventLogSystem::OnLocalPostBoxGetShopItemLog(const PostboxPostRowData& postData) {
  Write(Event::Local_Postbox_Get_Shop_Item, {{"ShopKey", postData.ShopKey}, {"ServerTime", Now()}});
}

void ServerEventLogSystem::OnLocalPostBoxGetPackItemLog(const PostboxPostRowData& postData) {
  EventBody body = {{"PostNo", Number(postData.No)}, {"ServerTime", Now()}};
  if (!IsBlank(postData.ItemPackageKey))
    body["ItemPackageKey"] = postData.ItemPackageKey;
  else if (!IsBlank(postData.ItemPackKey))
    body["ItemPackKey"] = postData.ItemPackKey;
  Write(Event::Local_Postbox_Get_Pack_Item, body);
}

void ServerEventLogSystem::OnLocalPostBoxGetPrivatePostLog(const PostboxPostRowData& postData) {
  Write(Event::Local_Postbox_Private, {{"PrivatePostTitle", postData.Titles}, {"ServerTime", Now()}});
}

void ServerEventLogSystem::OnSendPrivatePost(std::string_view title) {
  Write(Event::Private_Post_Send, {{"Title", Text(title)}});
}

void ServerEventLogSystem::OnAdPostClaim(std::string_view postKey) {
  Write(Event::Ad_Postbox_Claim, {{"PostKey", Text(postKey)}});
}

void ServerEventLogSystem::OnUseCouponSingle(std::string_view code) {
  Write(Event::Coupon_Single_Use, {{"Publish", "Single"}, {"CouponCode", Text(code)}});
}

void ServerEventLogSystem::OnUseCouponPlayfab(std::string_view itemId) {
  Write(Event::Coupon_Playfab_Use, {{"Publish", "Playfab"}, {"CouponCode", Text(itemId)}});
}

void ServerEventLogSystem::OnIdleRewardGetLog(int totalMinutes) {
  Write(Event::Idle_Reward_Get, {{"TotalMinutes", Text(totalMinutes)}, {"ServerTime", Now()}});
}

void ServerEventLogSystem::OnQuickIdleRewardLog() {
  Write(Event::Quick_Idle_Reward,
        {{"PlayCount", Text(GetData::PlayerMainStageData()->QuickIdleRewardDailyCount)}});
}

void ServerEventLogSystem::OnBuffHiddenClaim() {
  Write(Event::Buff_Hidden_Claim, {{"DailyCount", Number(GetData::PlayerBuffData()->BuffHiddenDailyCount)}});
}

// --- Contents, quests and events

void ServerEventLogSystem::OnContentPlayLog(std::string_view contentName, int count, int season) {
  Write(Event::Content_Play,
        {{"Content", Text(contentName)}, {"Season", Number(season)}, {"Count", Number(count)}});
}

void ServerEventLogSystem::OnGetStageReward(const StageDailyRewardRowData& todayData) {
  Write(Event::Stage_Reward_Get, {{"Today", todayData.Today},
                                  {"TierLevel", Number(todayData.TierLevel)},
                                  {"Ranking", Number(todayData.Ranking)}});
}

void ServerEventLogSystem::OnGetWorldBossReward(int prevLeaderboardVersion, int myPrevRanking) {
  Write(Event::World_boss_Reward_Get, {{"SeasonNo", Number(prevLeaderboardVersion)},
                                       {"Ranking", Number(myPrevRanking)},
                                       {"ServerTime", Now()}});
}

void ServerEventLogSystem::OnArenaRewardSendLog(const MyRankingRowData& prevRankingData,
                                                std::string_view rewardPackKey) {
  Write(Event::Arena_Reward_Send, {{"SeasonVersion", Number(prevRankingData.Version)},
                                   {"Ranking", Number(prevRankingData.Ranking)},
                                   {"Point", Number(prevRankingData.Point)},
                                   {"RewardPackKey", Text(rewardPackKey)},
                                   {"ServerTime", Now()}});
}

void ServerEventLogSystem::OnSpinPlayLog(int selectIndex) {
  Write(Event::Spin_Play, {{"GetStartAngle", Number(selectIndex)}});
}

void ServerEventLogSystem::OnAdQuestClaimLog(std::string_view questKey) {
  Write(Event::Quest_Ad_Claim, {{"QuestKey", Text(questKey)}});
}

void ServerEventLogSystem::OnSevenDayQuestClaim(std::string_view questKey) {
  Write(Event::Quest_Seven_day_Claim, {{"QuestKey", Text(questKey)}});
}

void ServerEventLogSystem::OnExchangeEventLog(std::string_view exchangeKey) {
  Write(Event::Event_Exchange, {{"ExchangeInfoKey", Text(exchangeKey)}});
}

void ServerEventLogSystem::OnBoardRouletteResetLog() {
  Write(Event::Board_Roulette_Reset);
}

void ServerEventLogSystem::OnAttendancePassLog(std::string_view attendanceKey, int day) {
  Write(Event::Get_Attendance_Pass, {{"Key", Text(attendanceKey)}, {"Day", Number(day)}});
}

void ServerEventLogSystem::OnDiceMarbleStartPassLog(int startPassCount) {
  Write(Event::Event_Dice_Marble_Start_Pass, {{"StartPassCount", Number(startPassCount)}});
}

void ServerEventLogSystem::OnEventNoviceClaim(std::string_view eventKey) {
  Write(Event::Event_Novice_Claim, {{"EventKey", Text(eventKey)}});
}

void ServerEventLogSystem::OnHotTimeGiftClaim(std::string_view hotTimeKey) {
  Write(Event::Hot_Time_Gift_Claim, {{"HotTimeKey", Text(hotTimeKey)}});
}

void ServerEventLogSystem::OnGameRecommendLog(std::string_view recommendKey) {
  Write(Event::Game_Recommend_Install,
        {{"Market", Text(EnumName(DataManager::GetInstance().CurrentMarket))}, {"Key", Text(recommendKey)}});
}

void ServerEventLogSystem::OnChatBan(std::string_view banId) {
  Write(Event::Chat_Ban, {{"Ban", Text(banId)}});
}

// --- Shop

void ServerEventLogSystem::OnPurchaseLog(BuildMarketEnum market, std::string_view productId) {
  StartRoutine(ReportPurchase({{"ServerNo", Text(DataManager::GetInstance().UseServerNo)},
                               {"Market", Text(EnumName(market))},
                               {"ProductId", Text(productId)},
                               {"ServerTime", Now()}}));
}

void ServerEventLogSystem::OnMonthlyFirstClaim(std::string_view monthlyKey) {
  Write(Event::Monthly_First_Claim, {{"MonthlyKey", Text(monthlyKey)}});
}

void ServerEventLogSystem::OnMonthlyClaim(const std::string& monthlyKey) {
  const auto* record = GetData::PlayerTitleData()->PurchaseMonthlyRecordDic.Find(monthlyKey);
  if (!record) return;
  Write(Event::Monthly_Daily_Claim, {{"MonthlyKey", monthlyKey},
                                     {"RemainCount", Number(record->RemainClaimCount)},
                                     {"ClaimCount", Number(record->ClaimCount)}});
}

void ServerEventLogSystem::OnShopAdClaim(std::string_view shopKey) {
  Write(Event::Shop_Ad_Claim, {{"AdShopKey", Text(shopKey)}});
}

}  // namespace Tessera
