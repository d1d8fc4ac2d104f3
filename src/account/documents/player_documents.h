// The player's progress: the account's document, shared by all game servers, and the document of one game
// server. Every feature reads and edits the live ones in place (GetData); they are never replaced while the
// game is played, so references into them may be kept.
//
// Parts that are absent (std::optional) in old or new documents are put in by the repair after each load,
// before any feature sees them.
#pragma once

#include <cstdint>
#include <list>
#include <optional>
#include <string>
#include <vector>

#include "battle/stage/stage_records.h"
#include "companions/partners/partner_records.h"
#include "contents/content_records.h"
#include "engine/date_time.h"
#include "engine/ordered_map.h"
#include "engine/record.h"
#include "events/event_records.h"
#include "growth/growth_records.h"
#include "items/item_records.h"
#include "quests/quest_records.h"
#include "shop/shop_records.h"
#include "skills/skill_records.h"
#include "social/mail/post_records.h"
#include "stats/buff_records.h"

namespace Tessera {

// --- The account

// A game server that the account has played on. Number 0 stands for none.
struct PlayerServerInfoData {
  int ServerNo = 0;
  int Level = 0;
  RECORD_FIELDS(ServerNo, Level)
};

struct UserInfoData {
  std::vector<PlayerServerInfoData> PlayerServerInfoList;  // in the order in which they were first played
  int Version = 0;                                         // grows with every save on the device
  int AppStartCount = 0;
  std::string PlayfabId;  // whose document it is
  std::string DisplayNickname;
  int NicknameChangeCount = 0;
  bool PushConsent = false;
  bool IsReviewed = false;
  bool IsAddEmail = false;
  bool IsNicknameBan = false;
  bool IsGuestUser = false;
  bool IsGuestUserToCustomIdChange = false;
  int LastConnectServerNo = 0;
  RECORD_FIELDS(PlayerServerInfoList, Version, AppStartCount, PlayfabId, DisplayNickname, NicknameChangeCount,
                PushConsent, IsReviewed, IsAddEmail, IsNicknameBan, IsGuestUser, IsGuestUserToCustomIdChange,
                LastConnectServerNo)
};

// --- One game server

struct PlayerTitleData {
  int Level = 1;
  int64_t NowExp = 0;  // towards the next level
  int64_t TotalExp = 0;
  int ClassGradeLevel = 0;
  int ServerNo = 0;
  DateTime TodayStartDateTime;  // server time, like the next
  DateTime LastPlayDateTime;
  std::vector<int> ItemHistoryCheckList;
  std::optional<std::vector<std::string>> ChatBanUserIdList;
  std::optional<std::vector<std::string>> NewDayList;
  std::optional<std::list<GachaCountData>> GachaCountUseList;
  std::optional<std::vector<std::string>> GachaLevelRewardClaimRecordList;
  std::optional<std::list<PetSummonCountRowData>> PetSummonCountList;
  std::optional<std::list<BuffData>> ItemBuffList;
  std::optional<OrderedMap<std::string, AbilityInventoryData>> AbilityInventoryDic;
  int LastPostNo = 0;
  std::optional<std::list<PostboxPostRowData>> PostboxUseList;
  std::optional<std::list<PostboxPostRowData>> LocalPostboxUseList;
  std::optional<std::vector<std::string>> PostboxPushRecordList;
  std::optional<std::vector<StageDailyRewardRowData>> StageTierDailyRewardList;
  int RankTier = 1;
  std::optional<OrderedMap<int, std::string>> PetEquipSlotDic = OrderedMap<int, std::string>();
  OrderedMap<std::string, PurchaseMonthlyRecordData> PurchaseMonthlyRecordDic;
  std::vector<PurchaseShopTargetRecordData> PurchaseShopTargetRecordList;
  std::vector<std::string> PurchaseShopTargetFinishList;
  bool PurchaseShopTargetIsSet = false;
  std::vector<std::string> NicknamesToPay;  // were asked for; the one that becomes the player's is paid
  RECORD_FIELDS(Level, NowExp, TotalExp, ClassGradeLevel, ServerNo, TodayStartDateTime, LastPlayDateTime,
                ItemHistoryCheckList, ChatBanUserIdList, NewDayList, GachaCountUseList,
                GachaLevelRewardClaimRecordList, PetSummonCountList, ItemBuffList, AbilityInventoryDic,
                LastPostNo, PostboxUseList, LocalPostboxUseList, PostboxPushRecordList,
                StageTierDailyRewardList, RankTier, PetEquipSlotDic, PurchaseMonthlyRecordDic,
                PurchaseShopTargetRecordList, PurchaseShopTargetFinishList, PurchaseShopTargetIsSet,
                NicknamesToPay)
};

// A purchase by the store's token. It isn't delivered while its goods are only in progress that the player
// has decided against.
struct PaidPurchaseData {
  std::string ProductId;
  std::string Token;
  bool IsDelivered = true;
  RECORD_FIELDS(ProductId, Token, IsDelivered)
};

struct PlayerInventoryData {
  // Entries by their item key.
  using Inventory = std::optional<OrderedMap<std::string, ItemInventoryData>>;
  Inventory ItemInventoryDic;
  Inventory EquipmentInventoryDic;
  Inventory ArtifactInventoryDic;
  Inventory SkillInventoryDic;
  Inventory SkinInventoryDic;
  Inventory SkinWeaponInventoryDic;
  std::optional<std::vector<PurchaseRecordRowData>> PurchaseRecordList;
  std::vector<std::string> PurchaseDeliveredList;  // by the store's tokens, until it closes them
  std::vector<PaidPurchaseData> PurchasePaidList;  // the newest last
  std::optional<std::vector<GamePassClaimRecordRowData>> GamePassRecordList;
  Inventory PetInventoryDic;
  std::optional<std::list<ItemInventoryData>> PetFairyInventoryList;
  int PetFairyLastId = 0;
  Inventory PartnerInventoryDic;
  std::optional<std::list<ItemEquipData>> PartnerWeaponEquipList;
  std::optional<std::list<ItemSingleData>> PartnerWeaponInventoryList;
  int PartnerWeaponUniqId = 1;
  bool IsUseBigGold = false;  // this and the next belong to the saved form only
  int64_t ItemGoldAmount = 0;
  RECORD_FIELDS(ItemInventoryDic, EquipmentInventoryDic, ArtifactInventoryDic, SkillInventoryDic,
                SkinInventoryDic, SkinWeaponInventoryDic, PurchaseRecordList, PurchaseDeliveredList,
                PurchasePaidList, GamePassRecordList, PetInventoryDic, PetFairyInventoryList, PetFairyLastId,
                PartnerInventoryDic, PartnerWeaponEquipList, PartnerWeaponInventoryList, PartnerWeaponUniqId,
                IsUseBigGold, ItemGoldAmount)
};

// A run of the game that went into a player's progress.
struct PlayedRunData {
  std::string RunKey;  // names it in the login document, too
  std::string DeviceId;
  int Version = 0;  // of its last save in this progress
  RECORD_FIELDS(RunKey, DeviceId, Version)
};

struct PlayerData {
  std::optional<PlayerTitleData> PlayerTitleUseData;
  std::optional<MainStagePlayData> MainStagePlayUseData;
  std::optional<PlayerInventoryData> PlayerInventoryUseData;
  std::optional<SkillPlayData> SkillPlayUseData;
  std::optional<EventData> EventUseData;
  std::optional<ContentPlayData> ContentPlayUseData;
  std::optional<CollectionPlayData> CollectionPlayUseData;
  std::optional<QuestData> QuestUseData;
  std::optional<ClassCardPlayData> ClassCardPlayUseData;
  std::optional<BuffPlayData> BuffPlayUseData;
  std::optional<PostPlayData> PostPlayPlayUseData;
  int Version = 0;                     // grows with every save on the device
  DateTime ServerVersionLastDateTime;  // device clock, when it was last sent anywhere
  std::string PlayfabId;               // whose document it is
  std::string TodayDate = "2000-01-01";
  int PlayDays = 0;
  int LastBackupSlot = 1;
  std::string LastBackupDate;
  // The server's copies that this progress contains, by their ServerVersionLastDateTime, the newest last: for
  // copies without the next list.
  std::vector<DateTime> ServerCopyDateTimeList;
  std::vector<PlayedRunData> PlayedRunList;  // last the one that wrote it
  RECORD_FIELDS(PlayerTitleUseData, MainStagePlayUseData, PlayerInventoryUseData, SkillPlayUseData,
                EventUseData, ContentPlayUseData, CollectionPlayUseData, QuestUseData, ClassCardPlayUseData,
                BuffPlayUseData, PostPlayPlayUseData, Version, ServerVersionLastDateTime, PlayfabId,
                TodayDate, PlayDays, LastBackupSlot, LastBackupDate, ServerCopyDateTimeList, PlayedRunList)
};

// The documents in play: absent until they are loaded, then edited in place by every feature.
struct LoadedDocuments {
  std::unique_ptr<UserInfoData> UserInfoUseData;
  std::unique_ptr<PlayerData> PlayerUseData;
};

// --- Beside the documents

// Which device last took over the account's progress, and how often that happened on the day.
struct TotalUserInfo {
  std::string PlayfabId;
  std::string DeviceChangeId;
  std::string DeviceChangeLastDateTime;  // device clock, "yyyy-MM-dd HH:mm:ss"
  int DeviceChangeDailyCount = 0;
  RECORD_FIELDS(PlayfabId, DeviceChangeId, DeviceChangeLastDateTime, DeviceChangeDailyCount)
};

// A day's backup in the database.
struct TotalUserInfoBackupData {
  std::string BackupDate;
  std::string BackupPlayerDataJson;  // a whole PlayerData, packed
  RECORD_FIELDS(BackupDate, BackupPlayerDataJson)
};

}  // namespace Tessera
