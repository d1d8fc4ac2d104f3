// Checks that tables, texts, layouts, pictures and sounds fit together. In play, a fault could go unnoticed
// for a long time.
#include "content/content_rules.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <map>
#include <ranges>
#include <regex>
#include <set>

#include "account/signin/login_screen.h"
#include "account/title/server_notice.h"
#include "account/title/server_select.h"
#include "account/title/title_news.h"
#include "battle/effects/effect_table.h"
#include "battle/map_manager.h"
#include "battle/monsters/monster_table.h"
#include "battle/stage/stage_table.h"
#include "companions/fairies/fairy_slots.h"
#include "companions/fairies/fairy_table.h"
#include "companions/partners/partner_summon_screen.h"
#include "companions/partners/partner_tab.h"
#include "companions/partners/partner_table.h"
#include "companions/partners/partner_weapon_screen.h"
#include "companions/pets/pet_screen.h"
#include "companions/pets/pet_table.h"
#include "companions/skins/skin_maker.h"
#include "companions/skins/skin_tab.h"
#include "companions/skins/skin_table.h"
#include "contents/arena/arena_lobby.h"
#include "contents/content_inventory.h"
#include "contents/content_table.h"
#include "contents/dungeon/dungeon_screen.h"
#include "contents/story/story_screen.h"
#include "contents/tower/tower_screen.h"
#include "contents/town/npc_interaction.h"
#include "contents/town/npc_table.h"
#include "contents/wanted/wanted_screen.h"
#include "contents/wheel/wheel_screen.h"
#include "contents/wheel/wheel_table.h"
#include "contents/world_boss/world_boss_screen.h"
#include "contents/world_boss/world_boss_table.h"
#include "core/data/setting_sto.h"
#include "core/screens/hide_inventory.h"
#include "core/sound/sound_table.h"
#include "core/text/language_system.h"
#include "core/text/language_table.h"
#include "engine/canvas/layout_reader.h"
#include "engine/engine.h"
#include "engine/files.h"
#include "engine/view/monster_look.h"
#include "events/attendance/attendance_day_slot.h"
#include "events/attendance/attendance_pass_screen.h"
#include "events/board_roulette/board_roulette_screen.h"
#include "events/dice/dice_screen.h"
#include "events/event_table.h"
#include "events/exchange/exchange_screen.h"
#include "events/novice/novice_screen.h"
#include "events/recommend/recommend_screen.h"
#include "events/recommend/recommend_table.h"
#include "events/roulette/roulette_screen.h"
#include "game/screen_table.h"
#include "game/start/loading_screen.h"
#include "growth/abilities/ability_slot.h"
#include "growth/abilities/ability_tables.h"
#include "growth/classes/class_tab.h"
#include "growth/collection/collection_slots.h"
#include "growth/collection/collection_tables.h"
#include "growth/collection/set_screen.h"
#include "growth/families.h"
#include "growth/relics/artifact_tab.h"
#include "growth/relics/artifact_table.h"
#include "items/consumables_tab.h"
#include "items/gear/equip_enchant_screen.h"
#include "items/gear/equipment_inventory_screen.h"
#include "items/gear/equipment_table.h"
#include "items/item_box_table.h"
#include "items/item_table.h"
#include "items/popups/item_list_popup.h"
#include "items/popups/item_log.h"
#include "items/popups/item_toasts.h"
#include "items/popups/reward_popup.h"
#include "items/summon/draw_counts.h"
#include "items/summon/gacha_table.h"
#include "items/summon/reveal.h"
#include "items/summon/summon_screen.h"
#include "mainscreen/fight/player_battle.h"
#include "mainscreen/joystick.h"
#include "mainscreen/main_icons.h"
#include "mainscreen/player_info.h"
#include "mainscreen/player_table.h"
#include "mainscreen/stage_list.h"
#include "mainscreen/world_map.h"
#include "places.h"
#include "quests/guide/guide_tables.h"
#include "quests/guide/tutorial_highlight.h"
#include "quests/new_icons.h"
#include "quests/padlocks.h"
#include "quests/quest_list_screen.h"
#include "quests/quest_tables.h"
#include "quests/seven_day_screen.h"
#include "quests/unlocks.h"
#include "shop/monthly/monthly_shelf.h"
#include "shop/offers/target_offer_screen.h"
#include "shop/passes/game_pass_screen.h"
#include "shop/shop_slots.h"
#include "shop/shop_table.h"
#include "skills/active_skill_bar.h"
#include "skills/skill_enchant_screen.h"
#include "skills/skill_equip_screen.h"
#include "skills/skill_inventory_screen.h"
#include "skills/skill_tables.h"
#include "social/chat/chat_screen.h"
#include "social/mail/coupon_table.h"
#include "social/mail/mailbox_screen.h"
#include "social/mail/post_table.h"
#include "social/nickname_table.h"
#include "social/ranking/ranking_screen.h"
#include "stats/buff_screens.h"
#include "stats/buff_table.h"
#include "stats/sources/companion_stats.h"
#include "stats/stat_table.h"

namespace Tessera::ContentCheck {
namespace {

// Each line checks one table: it can be read, and its record has a field for every member.
const TableCheck kTables[] = {
    // clang-format off
    Loads<AbilitySTO>(),
    Loads<ArtifactSTO>(),
    Loads<BuffSTO>(),
    Loads<CollectionSTO>(),
    Loads<ContentSTO>(),
    Loads<CouponSTO>(),
    Loads<DialogueSTO>(),
    Loads<EffectSTO>(),
    Loads<EquipmentSTO>(),
    Loads<EventSTO>(),
    Loads<FamilySTO>(),
    Loads<GameRecommendSTO>(),
    Loads<GuideQuestSTO>(),
    Loads<ItemBoxSTO>(),
    Loads<ItemGachaSTO>(),
    Loads<ItemSTO>(),
    Loads<LanguageSTO>(),
    Loads<MainMenuSTO>(),
    Loads<MapSTO>(),
    Loads<MonsterSTO>(),
    Loads<MotionSTO>(),
    Loads<NpcSTO>(),
    Loads<OpenSTO>(),
    Loads<PartnerSTO>(),
    Loads<PetFairySTO>(),
    Loads<PetSTO>(),
    Loads<PetSummonSTO>(),
    Loads<PlayerSTO>(),
    Loads<PostboxSTO>(),
    Loads<QuestAchieveSTO>(),
    Loads<QuestDailySTO>(),
    Loads<SettingSTO>(),
    Loads<SevenDayQuestSTO>(),
    Loads<ShopSTO>(),
    Loads<SkillSTO>(),
    Loads<SkinSTO>(),
    Loads<SoundSTO>(),
    Loads<SpinSTO>(),
    Loads<StageSTO>(),
    Loads<StatSTO>(),
    Loads<StringFilterSTO>(),
    Loads<TutorialSTO>(),
    Loads<WorldBossSTO>(),
    Loads<WorldSTO>(),
    // clang-format on
};

// Rules for text columns, in present and future tables. A rule applies to the columns whose names end with
// its text. The first match counts. If a column's name is in the plural, the rule applies to each entry of
// its list.
const Rule kColumns[] = {
    {"Char_Name_Language_Key", OrBlank(TextKey)},  // some lines have no named speaker
    {"Language_Key", TextKey},
    {"Lang_Key", TextKey},
    {"Stat_Key", OrBlank(StatKey)},
    {"Pack_Key", OrBlank(RowOf("ItemSTO.ItemPackDic"))},
    {"Package_Key", OrBlank(RowOf("ItemSTO.ItemPackDic"))},
    {"Item_Key", OrBlank(RowOf("ItemSTO.Dic"))},
    {"ItemKey", OrBlank(RowOf("ItemSTO.Dic"))},
    {"Use_Item", OrBlank(RowOf("ItemSTO.Dic"))},
    {"Monster_Key", OrBlank(RowOf("MonsterSTO.Dic"))},
    {"Dialogue_Key", RowOf("DialogueSTO.DialogueInfoDic")},
    {"Boss_Key", OrBlank(RowOf("MonsterSTO.Dic"))},
    {"Map_Key", OrBlank(RowOf("MapSTO.Dic"))},
    {"Sound_Key", OrBlank(RowOf("SoundSTO.Dic"))},
    {"Audio_Address", Sound},
    {"Address", OrBlank(Picture)},
    {"Date_Time", Date},
    {"UTC_Time", Date},
    {"Local_Time", Date},
    {"IconPath", OrBlank(Picture)},
};

// Rules for quoted names in the tables and in src/, by the prefix of the name. The first match counts.
const Rule kNames[] = {
    {"Lang_", TextKey},
    {"URL_", TextKey},
    {"Item_Package_", RowOf("ItemSTO.ItemPackDic")},
    {"Item_Gacha_", RowOf("ItemGachaSTO.InfoDic")},
    {"Item_", RowOf("ItemSTO.Dic")},
    {"Pack_", RowOf("ItemSTO.ItemPackDic")},
    {"Sound_", RowOf("SoundSTO.Dic")},
    {"Effect_", RowOf("EffectSTO.EffectInfoDic")},
};

// Rules for the values at a path.
const Rule kRules[] = {
    {"AbilitySTO.ClassGradeDic.*.Battle_Time", Positive},
    {"AbilitySTO.GoldUpDic.*.Upgrade_Stat_Per", Positive},
    {"ArtifactSTO.Dic.*.Gacha_Rate", Positive},
    {"ArtifactSTO.Dic.*.Level_Up_Need_Amount", Positive},
    {"ArtifactSTO.EnchantInfoDic.*.Enchant_Chance", Positive},
    {"BuffSTO.BuffHiddenInfoDic.*.Appear_Rate", Positive},
    {"BuffSTO.BuffInfoDic.*.Duration_Time", Positive},
    {"ContentSTO.ArenaInfoDic.*.Battle_Time", Positive},
    {"ContentSTO.ArenaRewardInfoDic", NoGaps("Ranking_Start", "Ranking_End")},
    {"ContentSTO.DungeonChapterList.*",
     SameLength({"Monster_Keys", "Monster_Counts", "Monster_Stat_Keys", "Monster_Sizes"})},
    {"ContentSTO.DungeonChapterList.*.Battle_Time", Positive},
    {"ContentSTO.DungeonChapterList.*.Monster_Counts.*", Positive},
    {"ContentSTO.DungeonInfoDic.*.Need_Entrance_Item_Amount", Positive},
    {"ContentSTO.GeneralBossInfoDic.*.Battle_Time", Positive},
    {"ContentSTO.GeneralBossInfoDic.*.Step_Damage_Start", Positive},
    {"ContentSTO.InfiniteTowerInfoDic.*", SameLength({"Spawn_Monster_Keys", "Spawn_Monster_Rate",
                                                      "Spawn_Monster_Size", "Spawn_Monster_Stat_Keys"})},
    {"ContentSTO.InfiniteTowerInfoDic.*.Battle_Time", Positive},
    {"ContentSTO.InfiniteTowerInfoDic.*.Goal_Monster_Number", Positive},
    {"ContentSTO.InfiniteTowerInfoDic.*.Host_Rate", Positive},
    {"ContentSTO.WantedAreaDic", NoGaps("Mission_Level", "Mission_Level")},
    {"ContentSTO.WantedAreaDic.*",
     SameLength({"Spawn_Monster_Keys", "Spawn_Monster_Rate", "Spawn_Monster_Size", "Monster_Stat_Keys"})},
    {"ContentSTO.WantedAreaDic.*.Battle_Time", Positive},
    {"ContentSTO.WantedAreaDic.*.Info_Key", RowOf("ContentSTO.WantedInfoDic")},
    {"ContentSTO.StoryEpisodeInfoDic.*",
     SameLength({"Spawn_Monster_Keys", "Spawn_Monster_Stat_Keys", "Spawn_Monster_Rate", "Spawn_Monster_Size",
                 "Monster_Reward_Pack_Keys"})},
    {"ContentSTO.StoryEpisodeInfoDic.*.Battle_Time", Positive},
    {"ContentSTO.StoryEpisodeInfoDic.*.Stage_Level", Positive},
    {"EffectSTO.EffectInfoDic.*.Play_Seconds", Positive},
    {"EventSTO.RotationAttendanceList", NoGaps("Day", "Day")},
    {"EventSTO.DiceMarbleCellInfoDic", NoGaps("Cell_Number", "Cell_Number")},
    {"EventSTO.DiceMarbleInfoDic.*.Start_Date_UTC_Time", Date},
    {"EventSTO.DiceMarbleInfoDic.*.End_Date_UTC_Time", Date},
    {"EventSTO.DiceMarbleInfoDic.*.Dice_Number_Rates", Entries(6)},
    {"EventSTO.DiceMarbleInfoDic.*.Dice_Number_Rates.*", Positive},
    {"EventSTO.EventNoviceConditionInfoDic.*.Condition_Count", Positive},
    {"EventSTO.EventNoviceConditionInfoDic.*.Info_Key", RowOf("EventSTO.EventNoviceInfoDic")},
    {"EventSTO.EventNoviceConditionInfoDic.*.Reward_Key", RowOf("ItemSTO.ItemPackDic")},
    {"EventSTO.ExchangeInfoDic.*.Event_Key", RowOf("EventSTO.InfoDic")},
    {"EventSTO.ExchangeInfoDic.*.Need_Item_Amount", Positive},
    {"EventSTO.BoardRouletteRewardInfoDic.*.Select_Rate", Positive},
    {"EventSTO.RouletteDataList.*.Select_Rate", Positive},
    {"ItemBoxSTO.ItemBoxDic.*.Box_Item_Keys.*", RowOf("ItemBoxSTO.ItemBoxDropDic")},
    {"ItemBoxSTO.ItemBoxDropDic.*.*.Drop_Item_Amount", OrAbsent(Positive)},
    {"ItemGachaSTO.InfoDic.*.Gacha_Type_1_Get_Item_Amount", Positive},
    {"ItemGachaSTO.LevelRewardInfoDic.*.Gacha_Info_Key", RowOf("ItemGachaSTO.InfoDic")},
    {"ItemGachaSTO.RateDatas.*.Gacha_Info_Key", RowOf("ItemGachaSTO.InfoDic")},
    {"ItemSTO.ItemPackDic.*.*.Item_Amount", OrAbsent(Positive)},
    {"ItemSTO.ItemPackDic.*.*.Drop_Chance", Chance},
    {"PostboxSTO.*.*.Duration_Day", OrAbsent(Positive)},
    {"QuestAchieveSTO.InfoDic.*.Quest_Section", Positive},
    {"QuestDailySTO.InfoDic.*.Conditon_Count", Positive},
    {"SevenDayQuestSTO.InfoDic.*.Conditon_Count", Positive},
    {"MonsterSTO.ActPatternDic.*.Delay_Time", Positive},
    {"MonsterSTO.Dic.*.Pattern_Key", OrBlank(RowOf("MonsterSTO.ActPatternDic"))},
    {"MonsterSTO.MonsterHumanDic.*.Parts_Body", Picture},
    {"MonsterSTO.MonsterHumanDic.*.Parts_R_Weapon", Picture},
    {"NpcSTO.NpcMapPlaceDic.*", Key(RowOf("MapSTO.Dic"))},
    {"NpcSTO.NpcMapPlaceDic.*.*.Npc_Key", RowOf("NpcSTO.NpcInfoDic")},
    {"PartnerSTO.PartnerInfoDic.*.Max_Level_Merge_Need_Amount", Positive},
    {"PartnerSTO.PartnerInfoDic.*.Max_Level_Merge_Item", OrBlank(RowOf("PartnerSTO.PartnerInfoDic"))},
    {"PartnerSTO.PartnerLevelInfoDic.*.Merge_Need_Amount", Positive},
    {"PetFairySTO.PetFairyGachaInfoDic.*.Gacha_Need_Item_Amount", Positive},
    {"PetFairySTO.PetFairyInfoDic.*.Get_Rate", Positive},
    {"PetFairySTO.PetFairyInfoDic.*", Key(RowOf("ItemSTO.Dic"))},
    {"PetFairySTO.PetFairyDiaGachaRateList.*.Fairy_Key", RowOf("PetFairySTO.PetFairyInfoDic")},
    {"PetSTO.PetInfoDic.*", Key(RowOf("ItemSTO.Dic"))},
    {"PetSTO.PetMakerInfoDic.*.Make_Amount", Positive},
    {"PetSTO.PetRouletteInfoDic.*.Need_Item_Amount", Positive},
    {"PetSTO.PetRouletteRewardList.*.Roulette_Spin_Keys.*", RowOf("ItemSTO.Dic")},
    {"PetSTO.PetRouletteRewardList.*.Select_Rate", Positive},
    {"PetSTO.PetUpgradeList.*.Class_Up_Need_Item", OrBlank(RowOf("ItemSTO.Dic"))},
    {"PetSTO.PetUpgradeList.*.Level_Max", Positive},
    {"PetSTO.PetUpgradeList.*.Level_Up_Need_Item", RowOf("ItemSTO.Dic")},
    {"PetSTO.PetUpgradeList.*.Level_Up_Need_Item_Amount", Positive},
    {"PetSTO.PetUpgradeList.*.Pet_Info_Key", RowOf("PetSTO.PetInfoDic")},
    {"SettingSTO.ChatRankColorList.*.RankLimit", Positive},
    {"SkillSTO.ActiveDic.*.Start_Damage_Per", Positive},
    {"SkillSTO.ActiveDic.*.Start_Target_Count", Positive},
    // With any other value, the skill adds no stats.
    {"SkillSTO.PassiveDic.*.Stat_Dic_Type", Is(StatDicEnum::PassiveSkill)},
    {"SkinSTO.PartnerSkinDic.*.Parts_Body", Picture},
    {"SkinSTO.SkinDic.*.Expression_Attack", Picture},
    {"SkinSTO.SkinDic.*.Parts_Body", Picture},
    {"SpinSTO.SpinRewardInfoDic.*.Chance_Rate", Positive},
    {"ShopSTO.PassDic.*.Pass_Level_Section", Positive},
    {"ShopSTO.PassDic.*.Need_Pre_Purchase_Pass_Key", OrBlank(RowOf("ShopSTO.PassDic"))},
    {"StageSTO.Dic.*.Battle_Time", Positive},
    {"StageSTO.Dic.*", SameLength({"Spawn_Monster_Keys", "Spawn_Monster_Stat_Keys", "Spawn_Monster_Counts",
                                   "Spawn_Monster_Size", "Monster_Reward_Pack_Keys"})},
    {"StageSTO.StageEventItemInfoDic.*.Drop_Chance", Chance},
    {"StatSTO.InfoList.*.Start_Value", OrAbsent(Positive)},
    {"StageSTO.StageTierInfoDic", NoGaps("Stage_Min", "Stage_Max")},
    {"WorldBossSTO.InfoDic.*.Battle_Time", Positive},
};

template <class Class>
constexpr std::pair<std::string_view, WidgetLists (*)()> kLayoutOf{Class::kLayout, WidgetListsOf<Class>};

// Classes whose layouts aren't in the screen table, such as list entries and parts of screens.
constexpr std::pair<std::string_view, WidgetLists (*)()> kOtherLayouts[] = {
    // clang-format off
    kLayoutOf<ArtifactInventorySetSystem>,
    kLayoutOf<ArtifactInventorySlotUIEntity>,
    kLayoutOf<AbilityClassTabUIEntity>,
    kLayoutOf<AbilityInventoryClassChallengeSlotUIEntity>,
    kLayoutOf<AbilityInventorySlotUIEntity>,
    kLayoutOf<ActiveSkillSlotUIEntity>,
    kLayoutOf<ArenaBattlePlayerSlotUIEntity>,
    kLayoutOf<AttendanceItemSlotUIEntity>,
    kLayoutOf<BoardRouletteItemSlotUIEntity>,
    kLayoutOf<AttendancePassRewardSlotUIEntity>,
    kLayoutOf<BuffInventoryItemSlotUIEntity>,
    kLayoutOf<BuffInventoryMiniSlotUIEntity>,
    kLayoutOf<ChatSlotUIEntity>,
    kLayoutOf<CollectionEquipmentItemSlotUIEntity>,
    kLayoutOf<CollectionEquipmentSetItemSlotUIEntity>,
    kLayoutOf<CollectionLandSlotUIEntity>,
    kLayoutOf<CollectionMakeProductRecipeItemSlotUIEntity>,
    kLayoutOf<CollectionMakeProductSlotUIEntity>,
    kLayoutOf<CollectionMaterialSlotUIEntity>,
    kLayoutOf<CollectionSkillSetSlotUIEntity>,
    kLayoutOf<CollectionSkillSlotUIEntity>,
    kLayoutOf<ContentArenaChallengeSlotUIEntity>,
    kLayoutOf<ContentArenaPlayerSlotUIEntity>,
    kLayoutOf<ContentArenaRewardSlotUIEntity>,
    kLayoutOf<ContentDungeonChapterRewardSlotUIEntity>,
    kLayoutOf<ContentDungeonChapterSlotUIEntity>,
    kLayoutOf<ContentDungeonSlotUIEntity>,
    kLayoutOf<ContentInventorySlotUIEntity>,
    kLayoutOf<ContentTowerSlotUIEntity>,
    kLayoutOf<ContentStoryEpisodeSlotUIEntity>,
    kLayoutOf<DiceMarbleSlotUIEntity>,
    kLayoutOf<DynamicJoystick>,
    kLayoutOf<EquipEffectSlotUIEntity>,
    kLayoutOf<EquipmentInventoryConsumeItemSlotUIEntity>,
    kLayoutOf<EquipmentInventoryInvenUISystem>,
    kLayoutOf<EquipmentInventorySkinSlotUIEntity>,
    kLayoutOf<EquipmentInventorySlotUIEntity>,
    kLayoutOf<EventNoviceSlotUIEntity>,
    kLayoutOf<EventNoviceTabSlotUIEntity>,
    kLayoutOf<ExchangeItemSlotUIEntity>,
    kLayoutOf<FlowItemSlotUIEntity>,
    kLayoutOf<GachaCardUIEntity>,
    kLayoutOf<GachaInventoryLevelRewardSlotUIEntity>,
    kLayoutOf<GachaInventorySlotUIEntity>,
    kLayoutOf<GachaSlotUIEntity>,
    kLayoutOf<GamePassContentSlotUIEntity>,
    kLayoutOf<GamePassRewardSlotUIEntity>,
    kLayoutOf<GamePassTabSlotUIEntity>,
    kLayoutOf<GameRecommendSlotUIEntity>,
    kLayoutOf<HideInventoryUIManager>,
    kLayoutOf<LoadingUIManager>,
    kLayoutOf<LoginUIManager>,
    kLayoutOf<MainIconMenuSlotUIEntity>,
    kLayoutOf<MessageThingSlotUIEntity>,
    kLayoutOf<MiniItemSlotUIEntity>,
    kLayoutOf<NewsPopupTitleSlotUIEntity>,
    kLayoutOf<PartnerSlotUIEntity>,
    kLayoutOf<PartnerStatSlotUIEntity>,
    kLayoutOf<PartnerUIManager>,
    kLayoutOf<PartnerWeaponItemSlotUIEntity>,
    kLayoutOf<PetEffectSlotUIEntity>,
    kLayoutOf<PetEquipSlotUIEntity>,
    kLayoutOf<PetExchangeRecipeItemSlotUIEntity>,
    kLayoutOf<PetExchangeRecipeSlotUIEntity>,
    kLayoutOf<PetFairyEffectSlotUIEntity>,
    kLayoutOf<PetFairyItemRecipeSlotUIEntity>,
    kLayoutOf<PetFairySlotUIEntity>,
    kLayoutOf<PetRewardItemSlotUIEntity>,
    kLayoutOf<PetSlotUIEntity>,
    kLayoutOf<PetSummonSlotUIEntity>,
    kLayoutOf<PlayerInfoStatSlotUIEntity>,
    kLayoutOf<PostBoxListSlotUIEntity>,
    kLayoutOf<QuestListDailyBonusSlotUIEntity>,
    kLayoutOf<QuestListSlotUIEntity>,
    kLayoutOf<RankingAvatarSlotUIEntity>,
    kLayoutOf<RankingStageRewardSlotUIEntity>,
    kLayoutOf<RankingUISlot>,
    kLayoutOf<RevealUIEntity>,
    kLayoutOf<RouletteItemSlotUIEntity>,
    kLayoutOf<SevenDayQuestBonusSlotUIEntity>,
    kLayoutOf<SevenDayQuestListSlotUIEntity>,
    kLayoutOf<SevenDayQuestTabSlotUIEntity>,
    kLayoutOf<NpcInteractionSlotUIEntity>,
    kLayoutOf<PadlockUIEntity>,
    kLayoutOf<ServerNoticeSlotUIEntity>,
    kLayoutOf<ServerSelectUIManager>,
    kLayoutOf<ServerUISlot>,
    kLayoutOf<ShopInventoryAdSlotUIEntity>,
    kLayoutOf<ShopInventoryItemSlotUIEntity>,
    kLayoutOf<ShopInventoryMileageSlotUIEntity>,
    kLayoutOf<ShopInventoryMonthlySlotUIEntity>,
    kLayoutOf<ShopInventoryPackageSlotUIEntity>,
    kLayoutOf<ShopTargetItemSlotUIEntity>,
    kLayoutOf<SkillEnchantItemSlotUIEntity>,
    kLayoutOf<SkillEquipPresetSlotUIEntity>,
    kLayoutOf<SkillEquipSlotUIEntity>,
    kLayoutOf<SkillInventorySlotUIEntity>,
    kLayoutOf<SkinMakerRecipeSlotUIEntity>,
    kLayoutOf<SkinSubTabUISystem>,
    kLayoutOf<SpinKingBoardSlotUIEntity>,
    kLayoutOf<StageListSlotUIEntity>,
    kLayoutOf<TermsAgreeUIManager>,
    kLayoutOf<ToastGetItemPopupSlotUIEntity>,
    kLayoutOf<ToastGetItemSlotUIEntity>,
    kLayoutOf<WantedAreaSlotUIEntity>,
    kLayoutOf<WantedMissionSlotUIEntity>,
    kLayoutOf<WorldBossRankSlotUIEntity>,
    kLayoutOf<WorldBossRewardSlotUIEntity>,
    kLayoutOf<WorldMapPointSlotUIEntity>,
    // clang-format on
};
// Labels whose names look like text keys, although the code sets their texts.
constexpr std::string_view kOwnLabels[] = {
    "Set_Lang_Attendance_UI_Title",
    "Set_Lang_Content_Dungeon_UI_Button_Auto_Play",
    "Set_Lang_Description",
    "Set_Lang_Dice_Marble_UI_Remain_Time",
    "Set_Lang_Item_Count",
    "Set_Lang_Item_Level",
    "Set_Lang_Max_Count",
    "Set_Lang_Name",
    "Set_Lang_Quest_List_UI_Button_All_Claim_2",
    "Set_Lang_Slot_Level",
    "Set_Lang_Upgrade_Cost",
};
// Layouts whose widgets the code never looks up by name.
constexpr std::string_view kBareLayouts[] = {"GuidePointer", "KitMissingLayout", "NewIconSlotUI"};

class ContentTest : public testing::Test {
 protected:
  Engine engine{{.content = kContentFolder}};
};

// Collects faults and reports each only once, with the first row that has it: hundreds of rows may lack the
// same thing.
class Faults {
 public:
  ~Faults() {
    for (const auto& [fault, places] : places_)
      ADD_FAILURE() << places.front() << ": " << fault
                    << (places.size() > 1 ? " (and " + std::to_string(places.size() - 1) + " more)" : "");
  }
  void Add(const std::string& place, const std::string& fault) {
    if (!fault.empty()) places_[fault].push_back(place);
  }

 private:
  std::map<std::string, std::vector<std::string>> places_;
};

TEST_F(ContentTest, TablesLoad) {
  Faults faults;
  std::set<std::string> known;
  for (const TableCheck& table : kTables) {
    known.insert(std::string(table.name));
    for (const auto& [where, what] : table.faults()) faults.Add(where, what);
  }
  for (const auto& file : std::filesystem::directory_iterator(kContentFolder + "/STO"))
    EXPECT_TRUE(known.contains(file.path().stem())) << file.path().stem() << " needs a line in kTables";
}

TEST_F(ContentTest, ColumnValuesFitTheirNames) {
  Faults faults;
  for (const Found& found : AllTexts()) {
    const auto rule = std::ranges::find_if(kColumns, [&](const Rule& each) {
      return found.key.ends_with(each.where) || found.key.ends_with(std::string(each.where) + "s");
    });
    if (rule != std::end(kColumns)) faults.Add(found.where, rule->check(found));
  }
}

TEST_F(ContentTest, EveryFamilyHasATableRow) {
  for (const std::string_view name : kEnumNames<ElementalEnum>)
    EXPECT_TRUE(name == "None" || FamilySTO::GetInstance().FamilyInfoDic.Find(name)) << name;
}

TEST_F(ContentTest, EveryTrophyHasAnAlbumPageAndDropsOnTheMainStage) {
  const auto& items = ItemSTO::GetInstance();
  std::set<std::string> dropped;
  for (const auto& [step, stage] : StageSTO::GetInstance().Dic)
    for (const std::string& pack : stage.Monster_Reward_Pack_Keys)
      dropped.insert(items.ItemPackDic.Find(pack)->front().Item_Key);  // the stage list shows the first item
  for (const auto& [key, item] : items.Dic) {
    if (item.Item_Type != ItemTypeEnum::MonsterMaterial) continue;
    EXPECT_TRUE(dropped.contains(key)) << key;
    EXPECT_TRUE(CollectionSTO::GetInstance().CollectionMaterialInfoDic.Has(key)) << key;
  }
}

// A costume or weapon skin that adds stats, but has no source, would stay locked for everybody.
TEST_F(ContentTest, EverySkinWithStatsIsObtainable) {
  std::set<std::string> obtainable;
  for (const auto& [key, pack] : ItemSTO::GetInstance().ItemPackDic)
    for (const ItemPackRowData& row : pack) obtainable.insert(row.Item_Key);
  for (const RouletteRowData& row : EventSTO::GetInstance().RouletteDataList)
    obtainable.insert(row.Reward_Item_Key);
  for (const auto& [key, made] : SkinSTO::GetInstance().SkinMakerInfoDic) obtainable.insert(key);
  const auto look = [&](const auto& looks) {
    for (const auto& [key, row] : looks) EXPECT_TRUE(row.Stat_Key.empty() || obtainable.contains(key)) << key;
  };
  look(SkinSTO::GetInstance().SkinDic);
  look(SkinSTO::GetInstance().SkinWeaponInfoDic);
}

// A partner may only merge into one that is further down in the table. Otherwise merging could go in circles.
// The table must have a row for each level.
TEST_F(ContentTest, PartnersHaveAllLevelsAndMergeOnlyIntoLaterOnes) {
  const PartnerSTO& table = PartnerSTO::GetInstance();
  std::set<std::string> seen;
  for (const auto& [key, partner] : table.PartnerInfoDic) {
    seen.insert(key);
    EXPECT_FALSE(seen.contains(partner.Max_Level_Merge_Item)) << key;
    for (int level = 1; level <= partner.Upgrade_Max_Level; ++level)
      EXPECT_TRUE(table.PartnerLevelInfoDic.Has(level)) << key << " at level " << level;
  }
}

TEST_F(ContentTest, EverySummonPoolWithLevelsHasARedDot) {
  for (const auto& [key, pool] : ItemGachaSTO::GetInstance().InfoDic) {
    const std::string dot = "GachaLevelReward" + std::string(EnumName(ItemGachaSystem::GetGachaType(key)));
    EXPECT_TRUE(ItemGachaSystem::IsArtifact(key) || EnumFromName<NewIconObjectEnum>(dot)) << key;
  }
}

// A summon chooses one of the weights and takes the partner at the same index.
TEST_F(ContentTest, EverySummonablePartnerHasAWeight) {
  const PetSummonSTO& table = PetSummonSTO::GetInstance();
  for (const auto& [key, summon] : table.PetSummonInfoDic) {
    const PetSummonRateListContainData* rates = table.PetSummonRateListDic.Find(key);
    ASSERT_TRUE(rates) << key;
    EXPECT_EQ(rates->GetItemKeyList.size(), rates->RateList.size()) << key;
  }
}

// The game reads these packs again each time it shows, takes or gives their items. With random items, the
// player could get something other than what was shown.
TEST_F(ContentTest, RecipesAndClearRewardsHaveNoRandomItems) {
  std::vector<std::string> recipes;
  for (const auto& [key, product] : CollectionSTO::GetInstance().CollectionProductInfoDic)
    recipes.push_back(product.Recipe_Pack_Key);
  for (const auto& [key, product] : CollectionSTO::GetInstance().CollectionInventoryProductInfoDic)
    recipes.push_back(product.Recipe_Pack_Key);
  for (const auto& [key, look] : SkinSTO::GetInstance().SkinMakerInfoDic)
    recipes.push_back(look.Recipe_Pack_Key);
  for (const auto& [key, fairy] : PetFairySTO::GetInstance().PetFairyInfoDic)
    for (const std::string& pack : {fairy.Need_Level_Up_Base_Pack_Key, fairy.Recipe_Base_Pack_Key})
      recipes.push_back(pack);
  for (const DungeonChapterInfo& chapter : ContentSTO::GetInstance().DungeonChapterList)
    recipes.push_back(chapter.Clear_Reward_Pack_Key);
  for (const auto& [key, episode] : ContentSTO::GetInstance().StoryEpisodeInfoDic)
    recipes.push_back(episode.Story_Clear_Reward_Pack_Key);
  for (const std::string& recipe : recipes)
    for (const ItemPackRowData& row : *ItemSTO::GetInstance().ItemPackDic.Find(recipe))
      EXPECT_EQ(row.Drop_Chance, 1) << recipe;
}

// Players could never get past a missing chapter, episode, class or floor.
TEST_F(ContentTest, ChaptersEpisodesClassesAndFloorsHaveNoGaps) {
  std::map<std::string, int> last;
  for (const DungeonChapterInfo& chapter : ContentSTO::GetInstance().DungeonChapterList)
    EXPECT_EQ(chapter.Chapter_Index, ++last[chapter.Dungeon_Key]) << chapter.Dungeon_Key;
  for (const auto& [key, dungeon] : ContentSTO::GetInstance().DungeonInfoDic) EXPECT_GT(last[key], 0) << key;
  int episodes = 0;
  for (const auto& [key, episode] : ContentSTO::GetInstance().StoryEpisodeInfoDic)
    EXPECT_EQ(episode.Sort_Index, ++episodes) << key;
  int grade = 0;
  for (const auto& [key, info] : AbilitySTO::GetInstance().ClassGradeDic) EXPECT_EQ(key, ++grade);
  // With a factor of 1 or less, the search for the step that a fight has reached might never end.
  for (const auto& [key, boss] : ContentSTO::GetInstance().GeneralBossInfoDic)
    EXPECT_GT(boss.Step_Damage_Per, 1);
  int room = 0;
  for (const auto& [key, info] : ContentSTO::GetInstance().InfiniteTowerInfoDic) EXPECT_EQ(key, ++room);
  EXPECT_EQ(room, 10);
  EXPECT_EQ(int(ContentSTO::GetInstance().InfiniteTowerHostList.size()) * room,
            SettingSTO::InfiniteTowerMaxFloor);
}

// The wheel shows its sectors in the order of the rows, but stops at the position that is given in the chosen
// row. The two must agree.
TEST_F(ContentTest, TheWheelHasTenSectorsInOrderAndOneDuel) {
  int place = 0, duels = 0;
  for (const auto& [key, sector] : SpinSTO::GetInstance().SpinRewardInfoDic) {
    EXPECT_EQ(sector.Start_Angle, ++place) << key;
    EXPECT_NE(sector.Reward_Type, SpinRewardEnum::Dungeon_Gold) << key << " pays nothing";
    duels += sector.Reward_Type == SpinRewardEnum::Dungeon_Battle;
  }
  EXPECT_EQ(place, 10);
  EXPECT_EQ(duels, 1);
}

// Records, mails and the stores identify goods only by their key or product ID. So these must be unique
// across all lists of the shop.
TEST_F(ContentTest, NoTwoShopGoodsShareAKeyOrAProductId) {
  constexpr std::string PriceTag::*kMarkets[] = {&PriceTag::Product_Id_Google, &PriceTag::Product_Id_Onestore,
                                                 &PriceTag::Product_Id_Ios};
  std::set<std::string> keys, products[std::size(kMarkets)];
  const auto& oneStore = SettingSTO::GetInstance().OneStoreProductIdArray;
  const auto look = [&](const auto& rows) {
    for (const auto& [key, row] : rows) {
      EXPECT_TRUE(keys.insert(key).second) << key;
      for (size_t i = 0; i < std::size(kMarkets); ++i) {
        const std::string& product = row.*kMarkets[i];
        EXPECT_TRUE(product.empty() || products[i].insert(product).second) << product;
      }
      EXPECT_TRUE(row.Product_Id_Onestore.empty() || std::ranges::count(oneStore, row.Product_Id_Onestore))
          << row.Product_Id_Onestore << " isn't offered on ONE store";
    }
  };
  const ShopSTO& shop = ShopSTO::GetInstance();
  for (const auto packages : kShopPackages) look(shop.*packages);
  look(shop.PassDic);
  // The attendance passes of all months share one product ID.
  const auto& passes = shop.ShopAttendancePassInfoDic;
  look(passes | std::views::take(1));
  for (const auto& [key, pass] : passes)
    EXPECT_EQ(pass.Product_Id_Google, passes.begin()->second.Product_Id_Google) << key;
  look(shop.ShopMonthlyInfoDic);
  look(shop.ShopTargetInfoDic);
}

// The shop shows at most five items of a package, and every buyer must get each of them. Limits keep players
// who buy everything from progressing too fast: `larkspire_economy --buys-all` measures this.
TEST_F(ContentTest, ShopPackagesContainWhatIsShownAndHaveLimits) {
  constexpr int64_t kMaxDiamondsAMonth = 320000;
  int64_t diamonds = 0;
  for (const auto packages : kShopPackages) {
    for (const auto& [key, row] : ShopSTO::GetInstance().*packages) {
      const auto* goods = ItemSTO::GetInstance().ItemPackDic.Find(row.Product_Pack_Key);
      ASSERT_TRUE(goods) << key;
      EXPECT_LE(goods->size(), 5u) << key;
      EXPECT_LE(row.Item_Language_Keys.size(), 5u) << key;
      if (row.Purchase_Type == PurchaseEnum::Mileage) {
        const auto* price = ItemSTO::GetInstance().ItemPackDic.Find(row.Price_Item_Pack_Key);
        EXPECT_TRUE(price && price->size() == 1) << key;
      }
      const bool isPaid = row.Purchase_Type == PurchaseEnum::Cash;
      EXPECT_EQ(isPaid, !row.Product_Id_Google.empty()) << key;
      EXPECT_EQ(isPaid, row.Price_Google_Usd > 0) << key;
      const int monthlyLimit = row.Purchase_Limit_Type == PurchaseLimitEnum::Day     ? 31 * row.Day_Limit
                               : row.Purchase_Limit_Type == PurchaseLimitEnum::Week  ? 5 * row.Week_Limit
                               : row.Purchase_Limit_Type == PurchaseLimitEnum::Month ? row.Month_Limit
                               : row.Purchase_Limit_Type == PurchaseLimitEnum::Once  ? 1
                                                                                     : 0;
      EXPECT_GT(monthlyLimit, 0) << key << " has no purchase limit";
      for (const ItemPackRowData& thing : *goods) {
        EXPECT_EQ(thing.Drop_Chance, 1) << key;
        if (isPaid && thing.Item_Key == "Item_Diamond") diamonds += monthlyLimit * thing.Item_Amount;
      }
    }
  }
  EXPECT_LE(diamonds, kMaxDiamondsAMonth);
}

// Before a reroll, the game recognises valuable class cards by the capital S in their keys.
TEST_F(ContentTest, OnlyValuableClassCardsHaveACapitalSInTheirKey) {
  for (const auto& [key, card] : AbilitySTO::GetInstance().ClassCardStatInfoDic)
    EXPECT_EQ(key.find('S') != key.npos, card.Stat_Grade_Type >= StatGradeEnum::S) << key;
}

// The card of a blessing promises a percentage. If permanent sources raised the same stat, the blessing or
// hot time would add less than that.
TEST_F(ContentTest, PermanentSourcesDontRaiseTheStatsOfBlessings) {
  std::set<StatEnum> permanent;
  for (const StatInfoData& row : StatSTO::GetInstance().InfoList) permanent.insert(row.Stat_Type);
  const AbilitySTO& abilities = AbilitySTO::GetInstance();
  for (const auto* rows : {&abilities.GoldUpDic, &abilities.StatPointUpDic})
    for (const auto& [key, row] : *rows) permanent.insert(row.StatType);
  for (const auto& [key, row] : abilities.ClassCardStatInfoDic) permanent.insert(row.StatType);
  for (const auto& [key, row] : SkillSTO::GetInstance().PassiveDic) permanent.insert(row.Stat_Type);
  for (const auto& [key, row] : EquipmentSTO::GetInstance().EquipmentCollectionInfoDic)
    permanent.insert(row.Stat_Type);
  // An exception: this stat lowers the monsters' HP. The less HP the permanent sources leave, the more the
  // blessing's share matters.
  permanent.erase(StatEnum::DecreaseMonsterHpPerStat);
  for (const auto& [key, blessing] : BuffSTO::GetInstance().BuffInfoDic)
    EXPECT_FALSE(permanent.contains(blessing.Stat_Type)) << key;
  EXPECT_FALSE(permanent.contains(StatEnum::GetGoldLastPerStat))
      << "a permanent source also raises this stat of hot time";
  EXPECT_FALSE(permanent.contains(StatEnum::GetExpLastPerStat))
      << "a permanent source also raises this stat of hot time";
}

// Finds East Asian texts in the English and Spanish columns, where players can't read them. A text that is
// the same in Korean, such as the name of a language, is allowed.
TEST_F(ContentTest, EnglishAndSpanishTextsHaveNoEastAsianLetters) {
  const auto isEastAsian = [](unsigned char first) { return first >= 0xE3 && first <= 0xED; };
  for (const auto& [key, texts] : LanguageSTO::GetInstance().Dic)
    for (const std::string& text : {texts.English, texts.Spanish})
      EXPECT_TRUE(text == texts.Korean || std::ranges::none_of(text, isEastAsian)) << key << ": " << text;
}

TEST_F(ContentTest, EveryDialogueLineIsTranslatedIntoAllLanguages) {
  for (const auto& row : DialogueSTO::GetInstance().DialogueInfoDic)
    DialogueInfo::VisitFields(row.second, [&row](std::string_view column, const std::string& text) {
      const bool isLanguage = column.find('_') == column.npos;
      EXPECT_FALSE(isLanguage && IsBlank(text)) << row.first << " in " << column;
    });
}

TEST_F(ContentTest, TableValuesFollowTheRules) {
  Faults faults;
  for (const Rule& rule : kRules) {
    const std::vector<Found> values = FindValues(rule.where);
    EXPECT_TRUE(std::ranges::any_of(values, [](const Found& found) { return found.value.Exists(); }))
        << rule.where << " matches no value";
    for (const Found& found : values) faults.Add(found.where, rule.check(found));
  }
}

// Fails for every name that the code expects and the layout lacks.
void ExpectAll(WidgetLists::Names expected, const LayoutReport::Names& offered, std::string_view layout) {
  for (const std::string_view name : expected)
    EXPECT_TRUE(std::find(offered.begin(), offered.end(), name) != offered.end())
        << layout << " lacks " << name;
}

TEST_F(ContentTest, LayoutsHaveTheWidgetsOfTheirScreens) {
  std::map<std::string_view, WidgetLists> expected;
  for (const ScreenRow& screen : ScreenTable()) expected[screen.layout] = screen.widgets();
  for (const auto& [name, widgets] : kOtherLayouts) expected[name] = widgets();
  for (const std::string_view name : kBareLayouts) expected[name] = {};

  Faults faults;
  LayoutReader reader(kContentFolder);
  for (const std::string& name : reader.Names()) {
    LayoutReport layout = reader.Read(name);
    EXPECT_EQ(layout.fault, "") << name;
    for (const std::string& twice : layout.duplicates) ADD_FAILURE() << name << " has " << twice << " twice";
    for (const std::string& picture : layout.pictures)
      ADD_FAILURE() << name << " shows \"" << picture << "\", which doesn't exist";
    EXPECT_TRUE(expected.contains(name)) << name << " needs a line in kOtherLayouts or kBareLayouts";
    const WidgetLists& widgets = expected[name];
    layout.texts.insert(layout.texts.end(), layout.plainTexts.begin(), layout.plainTexts.end());
    for (const std::string& label : layout.texts)
      if (label.starts_with("Set_Lang_") && !std::ranges::count(kOwnLabels, label))
        faults.Add(name + "." + label, FaultOf(TextKey, label.substr(std::size("Set_") - 1)));
    ExpectAll(widgets.buttons, layout.buttons, name);
    ExpectAll(widgets.texts, layout.texts, name);
    ExpectAll(widgets.images, layout.images, name);
    ExpectAll(widgets.tabContents, layout.tabContents, name);
    ExpectAll(widgets.slotContents, layout.slotContents, name);
    ExpectAll(widgets.windows, layout.windows, name);
    ExpectAll(widgets.objects, layout.objects, name);
  }
}

TEST_F(ContentTest, EverySpeakerHasAPortrait) {
  for (const std::string_view name : kEnumNames<Speaker>) {
    const std::string fault = FaultOf(Picture, "Speaker/" + std::string(name));
    EXPECT_TRUE(fault.empty()) << fault;
  }
}

TEST_F(ContentTest, EveryQuotedKeyExists) {
  // Ignores names before a colon, which are mostly columns. If an object follows the colon, the name is
  // mostly the key of a row, so it is checked.
  const std::regex quoted("\"([A-Za-z]+_[A-Za-z0-9_]*)\"(?!:[^{])");
  std::map<std::string, std::filesystem::path> names;
  for (const std::string& folder : {kSourceFolder + "/src", kContentFolder + "/STO"}) {
    for (const auto& file : std::filesystem::recursive_directory_iterator(folder)) {
      if (!file.is_regular_file() || file.path().stem() == "LanguageSTO") continue;
      const std::string text = ReadFile(file.path()).value_or("");
      for (std::sregex_iterator found(text.begin(), text.end(), quoted), end; found != end; ++found)
        names.emplace((*found)[1], file.path());
    }
  }
  for (const auto& [name, file] : names) {
    if (name.ends_with('_')) continue;  // completed at run time
    const auto rule =
        std::ranges::find_if(kNames, [&](const Rule& each) { return name.starts_with(each.where); });
    if (rule == std::end(kNames)) continue;
    const std::string fault = FaultOf(rule->check, name);
    EXPECT_TRUE(fault.empty()) << file << ": " << fault;
  }
}

}  // namespace
}  // namespace Tessera::ContentCheck
