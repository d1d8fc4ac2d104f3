// The tables of screens and of slot widgets. The layout of each has the name of its value.
#pragma once

#include "engine/enum_names.h"

namespace Tessera {

NAMED_ENUM(UIPrefabs, PartnerWeaponUI, PetSummonUI, PartnerUI, ShopTargetMainGuideUI, ShopTargetUI,
           EventNoviceUI, DiceMarbleUI, PetFairyCollectionUI, GameRecommendUI, RewardMissionUI,
           SevenDayQuestUI, BuffHiddenUI, EventShopUI, ContentArenaUI, ArenaBattleUI, AttendancePassUI,
           ToastGetItemPopupUI, PetFairyUI, PlayerBattleUI, CollectionEquipmentUI, SpinKingUI, HelperPopupUI,
           CollectionSkillUI, GlobalMenuUI, AbilityInventoryUI, EquipmentInventoryUI, SkillEnchantUI,
           GachaInventoryUI, ContentInventoryUI, CollectionUI, SkillEquipUI, ConsumeItemPopupUI, SkinPopupUI,
           DialogueUI, ServerLoadingUI, ContentStoryUI, HotTimeUI, AttendanceSevenDayUI, OpenNoticeUI,
           WorldBossUI, RouletteUI, SkinMakerUI, RotationAttendanceUI, ServerNoticeUI, ExchangeUI,
           QuickIdleRewardUI, BoardRouletteUI, WorldMapUI, ActiveSkillUI, BlackWallUI, ChatUI, DamageUI,
           EquipEnchantUI, FlowNoticeUI, GachaUI, GetItemListUI, GetItemPopupUI, GoodsUI, GuideQuestUI,
           MainIconUI, PlayerDieUI, QuestListUI, ShopInventoryUI, SkillInventoryUI, StageInfoUI, StageListUI,
           TopInfoUI, BuffInventoryUI, NicknameChangeUI, MiniChatUI, RankingUI, GameSettingUI,
           BuffMiniInventoryUI, PlayerInfoUI, ChoicePopupUI, NoticePopupUI, PostBoxUI, PowerSaveModeUI,
           ToastGetItemUI, BattleBarUI, WorldEffectUI, ContentTowerUI, ContentDungeonUI, ContentGeneralBossUI,
           ContentWantedUI, GamePassUI, NewsPopupUI, None)

// The entries of lists: each a widget that a screen creates as often as it needs.
NAMED_ENUM(UISlotPrefabs, ShopInventoryAdSlotUI, SkillEquipSlotUI, SkillEquipPresetSlotUI,
           SkillEnchantItemSlotUI, EquipmentInventorySkinSlotUI, EquipmentInventorySkinWeaponSlotUI,
           EquipmentInventoryConsumeItemSlotUI, CollectionMaterialSlotUI, NpcInteractionSlotUI,
           QuestListDailyBonusSlotUI, GachaInventoryLevelRewardSlotUI, ContentStoryEpisodeSlotUI,
           RankingAvatarSlotUI, CollectionMakeProductSlotUI, CollectionMakeProductRecipeItemSlotUI,
           RankingStageRewardSlotUI, WorldBossRankSlotUI, WorldBossRewardSlotUI, RouletteItemSlotUI,
           SkinMakerRecipeSlotUI, ServerNoticeSlotUI, PetEquipSlotUI, PetSlotUI, PetEffectSlotUI,
           PetExchangeRecipeSlotUI, PetExchangeRecipeItemSlotUI, PetRewardItemSlotUI, ExchangeItemSlotUI,
           BoardRouletteItemSlotUI, AbilityInventorySlotUI, AbilityInventoryClassChallengeSlotUI,
           ArtifactInventorySlotUI, ContentInventorySlotUI, EquipmentInventorySlotUI, GachaInventorySlotUI,
           ShopInventoryItemSlotUI, ShopInventoryPackageSlotUI, ShopInventoryMileageSlotUI,
           SkillInventorySlotUI, GachaSlotUI, MiniItemSlotUI, EquipEffectSlotUI, StageListSlotUI,
           QuestListSlotUI, ActiveSkillSlotUI, BuffInventoryItemSlotUI, BuffInventoryMiniSlotUI,
           PlayerInfoStatSlotUI, PostBoxListSlotUI, AttendanceItemSlotUI, ToastGetItemSlotUI, NewIconSlotUI,
           ServerUISlot, RankingUISlot, ChatSlotUI, ContentTowerSlotUI, ContentDungeonSlotUI,
           WantedAreaSlotUI, WantedMissionSlotUI, GamePassTabSlotUI, GamePassContentSlotUI,
           GamePassRewardSlotUI, NewsPopupTitleSlotUI, DiceMarbleSlotUI, GameRecommendSlotUI,
           SevenDayQuestTabSlotUI, SevenDayQuestListSlotUI, SevenDayQuestBonusSlotUI,
           ContentDungeonChapterSlotUI, ContentDungeonChapterRewardSlotUI, ContentArenaPlayerSlotUI,
           ArenaBattlePlayerSlotUI, ContentArenaChallengeSlotUI, ContentArenaRewardSlotUI, MainIconMenuSlotUI,
           WorldMapPointSlotUI, AttendancePassRewardSlotUI, ToastGetItemPopupSlotUI, PetFairySlotUI,
           PetFairyGachaSlotUI, PetFairyItemRecipeSlotUI, PetFairyEffectSlotUI,
           CollectionEquipmentSetItemSlotUI, CollectionEquipmentItemSlotUI, SpinKingBoardSlotUI,
           CollectionSkillSetSlotUI, CollectionSkillSlotUI, ShopInventoryMonthlySlotUI, EventNoviceTabSlotUI,
           EventNoviceSlotUI, ShopTargetItemSlotUI, PartnerSlotUI, PartnerStatSlotUI, PetSummonSlotUI,
           PetSummonItemSlotUI, PartnerWeaponItemSlotUI)

}  // namespace Tessera
