// Settings of the game: first the constants, then the values from the table "SettingSTO".
#pragma once

#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

#include "core/text/language_table.h"
#include "engine/ordered_map.h"
#include "engine/record.h"

namespace Tessera {

// The colour in which the chat shows a player's stage rank, for ranks up to RankLimit.
struct ChatRankColor {
  int RankLimit = 0;
  std::string ColorName;
  RECORD_FIELDS(RankLimit, ColorName)
};

struct SettingSTO : Table<SettingSTO> {
  static constexpr std::string_view kName = "SettingSTO";

  // --- General

  static constexpr double GameTimerDelay = 10;  // seconds between two passes of the ticker (TimerSystem)
  static constexpr int PlayerMaxLevel = 50000;
  static constexpr int64_t LevelUpGiftStatPointAmount = 3;  // for each level
  static constexpr std::string_view NickanmeChangeNeedItemKey = "Item_Diamond";
  static constexpr int64_t NickanmeChangeNeedAmount = 50000;
  static constexpr std::string_view PlayfabCatalogName = "Default";  // catalogue of the coupons

  // --- Stages and the world

  static constexpr double StagePlayTimeSeconds = 40;
  static constexpr double MonsterSpawnBoxStartX = -6.5, MonsterSpawnBoxEndX = 6.5;
  static constexpr double MonsterSpawnBoxStartY = -4, MonsterSpawnBoxEndY = 4;
  static constexpr double WorldBossStunTime = 5;  // seconds
  static constexpr int InfiniteTowerMaxFloor = 500;
  static constexpr int IdleRewardMinimumMinutes = 5;
  static constexpr int IdleRewardMaxMinutes = 1440;
  static constexpr int QuickIdleRewardDailyCount = 3;
  static constexpr double BuffHiddenSpawnWaitSeconds = 300;
  static constexpr double BuffHiddenHideWaitSeconds = 30;

  // --- Items and companions

  static constexpr int64_t ItemAmountAddLimit = 1'000'000'000'000'000'000;  // maximum added at once
  // If the player has more of an ordinary item than this, no more is added.
  static constexpr int64_t ItemAmountTotalLimit = 6'000'000'000'000'000'000;
  static constexpr int64_t ConsumeFullAmount = 999;  // maximum number of boxes opened at once
  static constexpr int64_t ArtifactRefundToDiamondAmount = 100;
  // If the player summons more items than this in a row, as counted by DrawControls, the progress is saved on
  // the server when the results close.
  static constexpr int GachaQuickSaveCountLimit = 119;
  static constexpr int PetExchangeStageLevelCondition = 5;
  static constexpr int64_t PetFairyInventoryMax = 120;
  static constexpr std::string_view PetFairyLevelUpRecipeFirstItemKey = "Item_Summon_Decomposition1";
  static constexpr std::string_view PetFairyLevelUpRecipeSecondItemKey = "Item_Summon_Decomposition2";
  static constexpr int PetFairyEnchantTargetTier = 4;
  static constexpr std::string_view PetFairyDefaultFullProfileAddress =
      "PetFairy/FullImage/pet_fairy_full_default";

  // --- Arena, rankings, chat and helpers

  static constexpr double ArenaOwnerPlayerStartPositionX = -3, ArenaOwnerPlayerStartPositionY = 0;
  static constexpr double ArenaOtherPlayerStartPositionX = 3, ArenaOtherPlayerStartPositionY = 0;
  static constexpr int ArenaWinPoint = 20;
  static constexpr int ArenaLosePoint = -10;
  static constexpr int ArenaDailyPlayLimit = 6;
  static constexpr double RankingUpdateCoolTimeSeconds = 600;
  // Only power above this value is reported to the power ranking, in whole units of this size.
  static constexpr double BattlePowerRankingLimit = 100'000'000'000'000;
  static constexpr std::string_view StageRankingTierIcon_B = "RankingUI/icon_tier_1";
  static constexpr std::string_view StageRankingTierIcon_A = "RankingUI/icon_tier_2";
  static constexpr std::string_view StageRankingTierIcon_S = "RankingUI/icon_tier_3";
  static constexpr std::string_view ChatChannelFirstName = "Larkspire";
  static constexpr std::string_view ChatVersion = "3.0";
  static constexpr int ChatShowRank = 1000;  // the last rank shown beside a name
  static constexpr int HelperMaxPoint = 6;
  static constexpr double HelperPointChargeSeconds = 1800;

  // --- Lucky wheel and seven-day quests

  static constexpr int SpinKingMaxPoint = 20;
  static constexpr double SpinKingPointChargeSeconds = 900;
  static constexpr int SpinKingFirstPoint = 20;
  static constexpr int SevenDayQuestFinishDays = 30;
  static constexpr int SevenDayQuestTotalDays = 7;
  static constexpr int SevenDayQuestBonusPointMax = 70;

  // --- Values from the table "SettingSTO"

  std::string AdmobAndroidId;  // id of the advertisement unit
  std::string OneStorePublicKey;
  std::string OneStoreDevPayLoad;
  std::vector<std::string> OneStoreProductIdArray;
  std::string StatPointResetNeedItemKey;
  int64_t StatPointResetNeedItemAmount = 0;
  int StatPointResetOpenLevel = 0;
  int GachaEquipMaxLevel = 10;
  int AdGachaToGetAmount = 10;
  int64_t AdGachaArtifactMaxToDiamondAmount = 500;
  double ChatContinueDelay = 3;  // minimum seconds between two messages of the player
  std::vector<ChatRankColor> ChatRankColorList;
  std::string ChatRankColorOther = "grey";
  std::string PostboxShopProductIconPath;
  int AutoSkillConditionLevel = 0;
  std::string ClassCardSetNeedItemKey = "Item_Stat_Dice";
  int64_t ClassCardSetNeedItemAmount = 0;
  int64_t PartnerWeaponInventoryMaxAmount = 0;
  std::string PlayerFamilyIconAddress = "Resources/FamilyIcon/icon_family_01";
  int BuffHiddenDailyLimit = 5;
  OrderedMap<int, LanguageInfo> ServerNameDic;

  RECORD_FIELDS(AdmobAndroidId, OneStorePublicKey, OneStoreDevPayLoad, OneStoreProductIdArray,
                StatPointResetNeedItemKey, StatPointResetNeedItemAmount, StatPointResetOpenLevel,
                GachaEquipMaxLevel, AdGachaToGetAmount, AdGachaArtifactMaxToDiamondAmount, ChatContinueDelay,
                ChatRankColorList, ChatRankColorOther, PostboxShopProductIconPath, AutoSkillConditionLevel,
                ClassCardSetNeedItemKey, ClassCardSetNeedItemAmount, PartnerWeaponInventoryMaxAmount,
                PlayerFamilyIconAddress, BuffHiddenDailyLimit, ServerNameDic)
};

}  // namespace Tessera
