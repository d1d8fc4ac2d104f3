// The screen table. Its rows are in the order in which the screens are initialised.
#include "game/screen_table.h"

#include "account/title/server_notice.h"
#include "account/title/title_news.h"
#include "battle/stage/quick_idle_reward.h"
#include "companions/fairies/fairy_catalogue.h"
#include "companions/fairies/fairy_screen.h"
#include "companions/partners/partner_summon_screen.h"
#include "companions/partners/partner_weapon_screen.h"
#include "companions/pets/pet_screen.h"
#include "companions/skins/skin_maker.h"
#include "companions/skins/skin_popup.h"
#include "contents/arena/arena_battle.h"
#include "contents/arena/arena_lobby.h"
#include "contents/content_inventory.h"
#include "contents/dungeon/dungeon_screen.h"
#include "contents/general_boss/general_boss_screen.h"
#include "contents/story/story_screen.h"
#include "contents/tower/tower_screen.h"
#include "contents/town/npc_interaction.h"
#include "contents/wanted/wanted_screen.h"
#include "contents/wheel/wheel_screen.h"
#include "contents/world_boss/world_boss_screen.h"
#include "core/screens/add_screen.h"
#include "core/screens/black_wall.h"
#include "core/screens/message_popups.h"
#include "core/screens/server_loading.h"
#include "core/screens/ui_manager.h"
#include "events/attendance/attendance_pass_screen.h"
#include "events/attendance/month_attendance_screen.h"
#include "events/attendance/rotation_attendance_screen.h"
#include "events/attendance/seven_day_attendance_screen.h"
#include "events/board_roulette/board_roulette_screen.h"
#include "events/dice/dice_screen.h"
#include "events/exchange/exchange_screen.h"
#include "events/hot_time.h"
#include "events/novice/novice_screen.h"
#include "events/recommend/recommend_screen.h"
#include "events/roulette/roulette_screen.h"
#include "growth/abilities/ability_screen.h"
#include "growth/collection/collection_screen.h"
#include "growth/collection/set_screen.h"
#include "items/gear/equip_enchant_screen.h"
#include "items/gear/equipment_inventory_screen.h"
#include "items/popups/consume_item_popup.h"
#include "items/popups/item_list_popup.h"
#include "items/popups/item_log.h"
#include "items/popups/item_toasts.h"
#include "items/popups/reward_popup.h"
#include "items/summon/reveal_screen.h"
#include "items/summon/summon_screen.h"
#include "mainscreen/fight/battle_bar.h"
#include "mainscreen/fight/battle_feedback.h"
#include "mainscreen/fight/boss_life.h"
#include "mainscreen/fight/player_battle.h"
#include "mainscreen/fight/stage_info.h"
#include "mainscreen/fight/world_effect.h"
#include "mainscreen/global_menu.h"
#include "mainscreen/joystick.h"
#include "mainscreen/main_icons.h"
#include "mainscreen/player_info.h"
#include "mainscreen/settings/game_setting.h"
#include "mainscreen/settings/power_save_mode.h"
#include "mainscreen/stage_list.h"
#include "mainscreen/top_info.h"
#include "mainscreen/world_map.h"
#include "quests/guide/dialogue.h"
#include "quests/guide/guide_bar.h"
#include "quests/guide/tutorial_highlight.h"
#include "quests/open_notice.h"
#include "quests/quest_list_screen.h"
#include "quests/seven_day_screen.h"
#include "shop/event_shop.h"
#include "shop/offers/target_offer_screen.h"
#include "shop/offers/target_offer_strip.h"
#include "shop/passes/game_pass_screen.h"
#include "shop/shop_screen.h"
#include "skills/active_skill_bar.h"
#include "skills/skill_enchant_screen.h"
#include "skills/skill_equip_screen.h"
#include "skills/skill_inventory_screen.h"
#include "social/chat/chat_screen.h"
#include "social/helpers/helper_popup.h"
#include "social/mail/mailbox_screen.h"
#include "social/nickname_screen.h"
#include "social/ranking/ranker_show_window.h"
#include "social/ranking/ranking_screen.h"
#include "stats/buff_screens.h"
#include "stats/hidden_gift.h"

namespace Tessera {

namespace {

template <class T>
void ShowNewDay() {
  if constexpr (requires(T & screen) { screen.OnNewDay(); })
    if (Screen<T>().IsOpenUI()) Screen<T>().OnNewDay();
}

template <class T>
void ShowProgress() {
  if constexpr (requires(T & screen) { screen.OnProgress(); })
    if (Screen<T>().IsOpenUI()) Screen<T>().OnProgress();
}

template <class T>
constexpr ScreenRow Row(ScreenLayer layer) {
  return {T::kLayout,
          layer,
          [](SceneObject& object) { AddScreen<T>(object); },
          [] { Screen<T>().OnInit(); },
          WidgetListsOf<T>,
          ShowNewDay<T>,
          ShowProgress<T>};
}

constexpr ScreenRow kScreens[] = {
    Row<GachaInventoryUIManager>(ScreenLayer::Menu),
    Row<TopInfoUIManager>(ScreenLayer::HeroCard),
    Row<AbilityInventoryUIManager>(ScreenLayer::Menu),
    Row<GachaUIManager>(ScreenLayer::Popup),
    Row<StageInfoUIManager>(ScreenLayer::Hud),
    Row<BossLifeUIManager>(ScreenLayer::Hud),
    Row<GetItemPopupUIManager>(ScreenLayer::Popup),
    Row<GetItemListUIManager>(ScreenLayer::Hud),
    Row<EquipEnchantUIManager>(ScreenLayer::Popup),
    Row<FlowNoticeUIManager>(ScreenLayer::Notice),
    Row<BlackWallUIManager>(ScreenLayer::Wall),
    Row<DamageUIManager>(ScreenLayer::World),
    Row<EquipmentInventoryUIManager>(ScreenLayer::Menu),
    Row<PlayerDieUIManager>(ScreenLayer::FightNews),
    Row<StageListUIManager>(ScreenLayer::Popup),
    Row<QuestListUIManager>(ScreenLayer::Popup),
    Row<GuideQuestUIManager>(ScreenLayer::Hud),
    Row<SkillEnchantUIManager>(ScreenLayer::Popup),
    Row<SkillInventoryUIManager>(ScreenLayer::Menu),
    Row<ActiveSkillUIManager>(ScreenLayer::Hud),
    Row<NpcInteractionUIManager>(ScreenLayer::Hud),
    Row<NicknameChangeUIManager>(ScreenLayer::Popup),
    Row<MainIconUIManager>(ScreenLayer::Hud),
    Row<RankingUIManager>(ScreenLayer::Popup),
    Row<GameSettingUIManager>(ScreenLayer::Popup),
    Row<BuffInventoryUIManager>(ScreenLayer::Popup),
    Row<BuffMiniInventoryUIManager>(ScreenLayer::Hud),
    Row<PlayerInfoUIManager>(ScreenLayer::Popup),
    Row<ChoicePopupUIManager>(ScreenLayer::Notice),
    Row<NoticePopupUIManager>(ScreenLayer::Notice),
    Row<GlobalMenuUIManager>(ScreenLayer::Bar),
    Row<ContentInventoryUIManager>(ScreenLayer::Menu),
    Row<PostBoxUIManager>(ScreenLayer::Popup),
    Row<PowerSaveModeUIManager>(ScreenLayer::PowerSave),
    Row<ContentTowerUIManager>(ScreenLayer::Popup),
    Row<ContentDungeonUIManager>(ScreenLayer::Popup),
    Row<ToastGetItemUIManager>(ScreenLayer::Notice),
    Row<BattleBarUIManager>(ScreenLayer::Hud),
    Row<ShopInventoryUIManager>(ScreenLayer::Menu),
    Row<ChatUIManager>(ScreenLayer::Popup),
    Row<WorldEffectUIManager>(ScreenLayer::FightNews),
    Row<GamePassUIManager>(ScreenLayer::Popup),
    Row<GoodsUIManager>(ScreenLayer::Bar),
    Row<GeneralBossUIManager>(ScreenLayer::Popup),
    Row<NewsPopupUIManager>(ScreenLayer::Popup),
    Row<ContentWantedUIManager>(ScreenLayer::Popup),
    Row<SkillEquipUIManager>(ScreenLayer::Popup),
    Row<CollectionUIManager>(ScreenLayer::Menu),
    Row<ConsumeItemPopupUIManager>(ScreenLayer::Popup),
    Row<SkinPopupUIManager>(ScreenLayer::Popup),
    Row<DialogueUIManager>(ScreenLayer::Bar),
    Row<ContentStoryUIManager>(ScreenLayer::Popup),
    Row<HotTimeUIManager>(ScreenLayer::Hud),
    Row<AttendanceSevenDayUIManager>(ScreenLayer::Popup),
    Row<OpenNoticeUIManager>(ScreenLayer::Popup),
    Row<WorldBossUIManager>(ScreenLayer::Popup),
    Row<RouletteUIManager>(ScreenLayer::Popup),
    Row<SkinMakerUIManager>(ScreenLayer::Popup),
    Row<RotationAttendanceUIManager>(ScreenLayer::Popup),
    Row<AttendanceUIManager>(ScreenLayer::Popup),
    Row<ServerNoticeUIManager>(ScreenLayer::LiveNotice),
    Row<ExchangeUIManager>(ScreenLayer::Popup),
    Row<QuickIdleRewardUIManager>(ScreenLayer::Hud),
    Row<BoardRouletteUIManager>(ScreenLayer::Popup),
    Row<ServerLoadingUIManager>(ScreenLayer::Notice),
    Row<WorldMapUIManager>(ScreenLayer::Popup),
    Row<ContentArenaUIManager>(ScreenLayer::Popup),
    Row<ArenaBattleUIManager>(ScreenLayer::Hud),
    Row<AttendancePassUIManager>(ScreenLayer::Popup),
    Row<ToastGetItemPopupUIManager>(ScreenLayer::Popup),
    Row<PetFairyUIManager>(ScreenLayer::Menu),
    Row<PlayerBattleUIManager>(ScreenLayer::Hud),
    Row<CollectionEquipmentUIManager>(ScreenLayer::Popup),
    Row<SpinKingUIManager>(ScreenLayer::Popup),
    Row<HelperPopupUIManager>(ScreenLayer::Popup),
    Row<CollectionSkillUIManager>(ScreenLayer::Popup),
    Row<EventShopUIManager>(ScreenLayer::Popup),
    Row<BuffHiddenUIManager>(ScreenLayer::Hud),
    Row<SevenDayQuestUIManager>(ScreenLayer::Popup),
    Row<GameRecommendUIManager>(ScreenLayer::Popup),
    Row<PetFairyCollectionUIManager>(ScreenLayer::Popup),
    Row<DiceMarbleUIManager>(ScreenLayer::Popup),
    Row<EventNoviceUIManager>(ScreenLayer::Popup),
    Row<ShopTargetUIManager>(ScreenLayer::Popup),
    Row<ShopTargetMainGuideUIManager>(ScreenLayer::Hud),
    Row<PetSummonUIManager>(ScreenLayer::Popup),
    Row<PartnerWeaponUIManager>(ScreenLayer::Popup),
    Row<PetUIManager>(ScreenLayer::Popup),
    Row<RankerShowWindowUIManager>(ScreenLayer::Popup),
    Row<GuideTutorialUIManager>(ScreenLayer::Popup),
};

}  // namespace

std::span<const ScreenRow> ScreenTable() {
  return kScreens;
}

void ShowNewDayOnOpenScreens() {
  for (const ScreenRow& row : kScreens) Guarded(row.layout, row.showNewDay);
}

Routine ShowProgressOnOpenScreens() {
  for (;;) {
    co_await Seconds(1);
    for (const ScreenRow& row : kScreens) Guarded(row.layout, row.showProgress);
  }
}

Routine CreateScreens() {
  // The joystick has no row in the table, because it belongs to no layer: it is behind all screens.
  AddScreen<JoystickSystem>(UIManager::GetInstance().Object()).OnInit();
  return UIManager::GetInstance().OnInit(kScreens);
}

}  // namespace Tessera
