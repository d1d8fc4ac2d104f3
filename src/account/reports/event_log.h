// Writes the player's actions and the game's errors to the player's event log on the back end. Callers don't
// wait and get no result. People search the log for event names and keys, so don't change them.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

#include "core/managers/data_manager.h"
#include "engine/enum_names.h"
#include "engine/routine.h"
#include "services/playfab.h"

namespace Tessera {

struct MyRankingRowData;
struct PostboxPostRowData;
struct StageDailyRewardRowData;

NAMED_ENUM(PlayfabPlayerEventEnum, Postbox_Get_Item, Local_Postbox_Get_Shop_Item, Local_Postbox_Get_Pack_Item,
           Local_Postbox_Private, Private_Post_Send, Level_Up, Class_Up, Item_Get_Class_6, Item_Get_Class_7,
           Idle_Reward_Get, New_Date_Change, Device_Change_Detect, Chat_Ban, Collection_Level_Max, Purchase,
           Coupon_Single_Use, Coupon_Playfab_Use, Stage_Reward_Get, World_boss_Reward_Get, Equipment_Enchant,
           Event_Exchange, Quick_Idle_Reward, Board_Roulette_Reset, Pet_Get, Pet_Class_Up, Client_Error_Log,
           Inventory_Overflow_Add, Inventory_Overflow_Full, Arena_Reward_Send, Retry_login_Success,
           Content_Play, Get_Attendance_Pass, Device_Change_Over, Spin_Play, Monthly_First_Claim,
           Monthly_Daily_Claim, Buff_Hidden_Claim, Ad_Postbox_Claim, Game_Recommend_Install,
           Fairy_Gacha_SR_Get, Fairy_Enchant, Fairy_Promote, Shop_Ad_Claim, Quest_Ad_Claim,
           Quest_Seven_day_Claim, Event_Dice_Marble_Start_Pass, Event_Novice_Claim, Hot_Time_Gift_Claim,
           Server_Save)

class ServerEventLogSystem {
 public:
  // --- The account and its documents

  void OnNewDayLog(std::string_view prevDate, std::string_view newDate);
  void OnDeviceChangeLog(int clientDataVersion, int serverDataVersion);
  void OnDeviceChangeOverLog();
  void OnServerSaveLog(std::string_view logName);
  void OnRetryLogin();
  // For errors from CustomLog::ErrorStop. Skips a text that repeats the previous one.
  void OnErrorLog(const std::string& msg);

  // --- Growth

  // Combines all level-ups within three minutes into one event.
  void OnLevelUpLog();
  void OnClassUpLog();
  void OnEquipmentEnchantLog(const std::string& itemKey);
  void OnClass6GetItemLog(std::string_view getItemKey);
  void OnClass7GetItemLog(std::string_view getItemKey);
  void OnCollectionLevelUp(std::string_view collectionItemKey);
  void OnPetGetLog(std::string_view petKey);
  void OnPetClassUpgradeLog(std::string_view petKey, int classLevel);
  void OnFairyGachaSRLog(int count);
  void OnFairyEnchantLog(std::string_view fairyKey, int tierLevel, int enchantLevel, int level);
  void OnFairyPromoteLog(std::string_view fairyKey, int tierLevel, int enchantLevel, int level);
  void OnInventoryAddOverflow(std::string_view itemKey, int64_t itemAmount);
  void OnInventoryOverflow(std::string_view itemKey, int64_t itemAmount);

  // --- Mails, coupons and rewards

  void OnPostBoxGetItemLog(int postNo);
  void OnLocalPostBoxGetShopItemLog(const PostboxPostRowData& postData);
  void OnLocalPostBoxGetPackItemLog(const PostboxPostRowData& postData);
  void OnLocalPostBoxGetPrivatePostLog(const PostboxPostRowData& postData);
  void OnSendPrivatePost(std::string_view title);
  void OnAdPostClaim(std::string_view postKey);
  void OnUseCouponSingle(std::string_view code);
  void OnUseCouponPlayfab(std::string_view itemId);
  void OnIdleRewardGetLog(int totalMinutes);
  void OnQuickIdleRewardLog();
  void OnBuffHiddenClaim();

  // --- Contents, quests and events

  void OnContentPlayLog(std::string_view contentName, int count, int season);
  void OnGetStageReward(const StageDailyRewardRowData& todayData);
  void OnGetWorldBossReward(int prevLeaderboardVersion, int myPrevRanking);
  void OnArenaRewardSendLog(const MyRankingRowData& prevRankingData, std::string_view rewardPackKey);
  void OnSpinPlayLog(int selectIndex);
  void OnAdQuestClaimLog(std::string_view questKey);
  void OnSevenDayQuestClaim(std::string_view questKey);
  void OnExchangeEventLog(std::string_view exchangeKey);
  void OnBoardRouletteResetLog();
  void OnAttendancePassLog(std::string_view attendanceKey, int day);
  void OnDiceMarbleStartPassLog(int startPassCount);
  void OnEventNoviceClaim(std::string_view eventKey);
  void OnHotTimeGiftClaim(std::string_view hotTimeKey);
  void OnGameRecommendLog(std::string_view recommendKey);
  void OnChatBan(std::string_view banId);

  // --- Shop

  // If the player isn't signed in yet, the event is sent after the sign-in.
  void OnPurchaseLog(BuildMarketEnum market, std::string_view productId);
  void OnMonthlyFirstClaim(std::string_view monthlyKey);
  void OnMonthlyClaim(const std::string& monthlyKey);
  void OnShopAdClaim(std::string_view shopKey);

 private:
  Routine ReportLevelUp();
  // Adds the game server's number to the event, except to error reports and repeated logins. Does nothing
  // before the sign-in.
  void Write(PlayfabPlayerEventEnum event, const EventBody& body = {});

  RoutineHandle levelUpLogHandle_;
  std::string prevErrorLogMessage_;
  bool isInventoryOverflow_ = false;
};

}  // namespace Tessera
