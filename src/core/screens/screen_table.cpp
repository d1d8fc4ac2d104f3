// The screen table: one line a screen, in the order in which they are equipped.
#include "core/screens/screen_table.h"

#include "account/title/server_notice.h"
#include "account/title/title_news.h"
#include "battle/stage/quick_idle_reward.h"
#include "companions/companion_screens.h"
#include "contents/content_screens.h"
#include "core/screens/black_wall.h"
#include "core/screens/consume_item_popup.h"
#include "core/screens/item_list_popup.h"
#include "core/screens/item_log.h"
#include "core/screens/item_toasts.h"
#include "core/screens/message_popups.h"
#include "core/screens/reward_popup.h"
#include "core/screens/server_loading.h"
#include "core/screens/ui_manager.h"
#include "events/event_screens.h"
#include "growth/growth_screens.h"
#include "items/item_screens.h"
#include "mainscreen/main_screens.h"
#include "quests/quest_screens.h"
#include "shop/shop_screens.h"
#include "skills/skill_screens.h"
#include "social/nickname_screen.h"
#include "social/social_screens.h"
#include "stats/stat_screens.h"

namespace Tessera {

namespace {

template <auto Field>
constexpr ScreenRow Row(UIPrefabs value, ScreenLayer layer) {
  using Screen = std::remove_pointer_t<std::remove_reference_t<decltype(UIManager().*Field)>>;
  return {value,
          layer,
          [](UIManager& manager, SceneObject& object) { manager.*Field = &object.Add<Screen>(); },
          [](UIManager& manager) { (manager.*Field)->OnInit(); },
          [](UIManager& manager) {
            if constexpr (requires(Screen & screen) { screen.OnCloseUI(); }) (manager.*Field)->OnCloseUI();
          },
          WidgetListsOf<Screen>};
}

constexpr ScreenRow kScreens[] = {
    Row<&UIManager::GachaInventoryUIMgr>(UIPrefabs::GachaInventoryUI, ScreenLayer::Menu),
    Row<&UIManager::TopInfoUIMgr>(UIPrefabs::TopInfoUI, ScreenLayer::Hud),
    Row<&UIManager::AbilityInventoryUIMgr>(UIPrefabs::AbilityInventoryUI, ScreenLayer::Menu),
    Row<&UIManager::GachaUIMgr>(UIPrefabs::GachaUI, ScreenLayer::Popup),
    Row<&UIManager::StageInfoUIMgr>(UIPrefabs::StageInfoUI, ScreenLayer::Hud),
    Row<&UIManager::GetItemPopupUIMgr>(UIPrefabs::GetItemPopupUI, ScreenLayer::Popup),
    Row<&UIManager::GetItemListUIMgr>(UIPrefabs::GetItemListUI, ScreenLayer::Hud),
    Row<&UIManager::EquipEnchantUIMgr>(UIPrefabs::EquipEnchantUI, ScreenLayer::Popup),
    Row<&UIManager::FlowNoticeUIMgr>(UIPrefabs::FlowNoticeUI, ScreenLayer::Notice),
    Row<&UIManager::BlackWallUIMgr>(UIPrefabs::BlackWallUI, ScreenLayer::Wall),
    Row<&UIManager::DamageUIMgr>(UIPrefabs::DamageUI, ScreenLayer::World),
    Row<&UIManager::EquipmentInventoryUIMgr>(UIPrefabs::EquipmentInventoryUI, ScreenLayer::Menu),
    Row<&UIManager::PlayerDieUIMgr>(UIPrefabs::PlayerDieUI, ScreenLayer::Popup),
    Row<&UIManager::StageListUIMgr>(UIPrefabs::StageListUI, ScreenLayer::Popup),
    Row<&UIManager::QuestListUIMgr>(UIPrefabs::QuestListUI, ScreenLayer::Popup),
    Row<&UIManager::GuideQuestUIMgr>(UIPrefabs::GuideQuestUI, ScreenLayer::Hud),
    Row<&UIManager::SkillEnchantUIMgr>(UIPrefabs::SkillEnchantUI, ScreenLayer::Popup),
    Row<&UIManager::SkillInventoryUIMgr>(UIPrefabs::SkillInventoryUI, ScreenLayer::Menu),
    Row<&UIManager::ActiveSkillUIMgr>(UIPrefabs::ActiveSkillUI, ScreenLayer::Hud),
    Row<&UIManager::NicknameChangeUIMgr>(UIPrefabs::NicknameChangeUI, ScreenLayer::Popup),
    Row<&UIManager::MainIconUIMgr>(UIPrefabs::MainIconUI, ScreenLayer::Hud),
    Row<&UIManager::RankingUIMgr>(UIPrefabs::RankingUI, ScreenLayer::Popup),
    Row<&UIManager::GameSettingUIMgr>(UIPrefabs::GameSettingUI, ScreenLayer::Popup),
    Row<&UIManager::BuffInventoryUIMgr>(UIPrefabs::BuffInventoryUI, ScreenLayer::Popup),
    Row<&UIManager::BuffMiniInventoryUIMgr>(UIPrefabs::BuffMiniInventoryUI, ScreenLayer::Hud),
    Row<&UIManager::PlayerInfoUIMgr>(UIPrefabs::PlayerInfoUI, ScreenLayer::Popup),
    Row<&UIManager::ChoicePopupUIMgr>(UIPrefabs::ChoicePopupUI, ScreenLayer::Notice),
    Row<&UIManager::NoticePopupUIMgr>(UIPrefabs::NoticePopupUI, ScreenLayer::Notice),
    Row<&UIManager::GlobalMenuUIMgr>(UIPrefabs::GlobalMenuUI, ScreenLayer::Bar),
    Row<&UIManager::ContentInventoryUIMgr>(UIPrefabs::ContentInventoryUI, ScreenLayer::Menu),
    Row<&UIManager::PostBoxUIMgr>(UIPrefabs::PostBoxUI, ScreenLayer::Popup),
    Row<&UIManager::PowerSaveModeUIMgr>(UIPrefabs::PowerSaveModeUI, ScreenLayer::PowerSave),
    Row<&UIManager::ContentTowerUIMgr>(UIPrefabs::ContentTowerUI, ScreenLayer::Popup),
    Row<&UIManager::contentDungeonUIMgr>(UIPrefabs::ContentDungeonUI, ScreenLayer::Popup),
    Row<&UIManager::ToastGetItemUIMgr>(UIPrefabs::ToastGetItemUI, ScreenLayer::Notice),
    Row<&UIManager::BattleBarUIMgr>(UIPrefabs::BattleBarUI, ScreenLayer::Hud),
    Row<&UIManager::ShopInventoryUIMgr>(UIPrefabs::ShopInventoryUI, ScreenLayer::Menu),
    Row<&UIManager::ChatUIMgr>(UIPrefabs::ChatUI, ScreenLayer::Popup),
    Row<&UIManager::WorldEffectUIMgr>(UIPrefabs::WorldEffectUI, ScreenLayer::FightNews),
    Row<&UIManager::GamePassUIMgr>(UIPrefabs::GamePassUI, ScreenLayer::Popup),
    Row<&UIManager::GoodsUIMgr>(UIPrefabs::GoodsUI, ScreenLayer::Bar),
    Row<&UIManager::GeneralBossUIMgr>(UIPrefabs::ContentGeneralBossUI, ScreenLayer::Popup),
    Row<&UIManager::NewsPopupUIMgr>(UIPrefabs::NewsPopupUI, ScreenLayer::Popup),
    Row<&UIManager::wantedUIMgr>(UIPrefabs::ContentWantedUI, ScreenLayer::Popup),
    Row<&UIManager::SkillEquipUIMgr>(UIPrefabs::SkillEquipUI, ScreenLayer::Popup),
    Row<&UIManager::CollectionUIMgr>(UIPrefabs::CollectionUI, ScreenLayer::Menu),
    Row<&UIManager::ConsumeItemPopupUIMgr>(UIPrefabs::ConsumeItemPopupUI, ScreenLayer::Popup),
    Row<&UIManager::SkinPopupUIMgr>(UIPrefabs::SkinPopupUI, ScreenLayer::Popup),
    Row<&UIManager::DialogueUIMgr>(UIPrefabs::DialogueUI, ScreenLayer::Popup),
    Row<&UIManager::ContentStoryUIMgr>(UIPrefabs::ContentStoryUI, ScreenLayer::Popup),
    Row<&UIManager::HotTimeUIMgr>(UIPrefabs::HotTimeUI, ScreenLayer::Hud),
    Row<&UIManager::AttendanceSevenDayUIMgr>(UIPrefabs::AttendanceSevenDayUI, ScreenLayer::Popup),
    Row<&UIManager::OpenNoticeUIMgr>(UIPrefabs::OpenNoticeUI, ScreenLayer::Popup),
    Row<&UIManager::WorldBossUIMgr>(UIPrefabs::WorldBossUI, ScreenLayer::Popup),
    Row<&UIManager::RouletteUIMgr>(UIPrefabs::RouletteUI, ScreenLayer::Popup),
    Row<&UIManager::SkinMakerUIMgr>(UIPrefabs::SkinMakerUI, ScreenLayer::Popup),
    Row<&UIManager::RotationAttendanceUIMgr>(UIPrefabs::RotationAttendanceUI, ScreenLayer::Popup),
    Row<&UIManager::ServerNoticeUIMgr>(UIPrefabs::ServerNoticeUI, ScreenLayer::Notice),
    Row<&UIManager::ExchangeUIMgr>(UIPrefabs::ExchangeUI, ScreenLayer::Popup),
    Row<&UIManager::QuickIdleRewardUIMgr>(UIPrefabs::QuickIdleRewardUI, ScreenLayer::Hud),
    Row<&UIManager::BoardRouletteUIMgr>(UIPrefabs::BoardRouletteUI, ScreenLayer::Popup),
    Row<&UIManager::ServerLoadingUIMgr>(UIPrefabs::ServerLoadingUI, ScreenLayer::Wall),
    Row<&UIManager::WorldMapUIMgr>(UIPrefabs::WorldMapUI, ScreenLayer::Popup),
    Row<&UIManager::ContentArenaUIMgr>(UIPrefabs::ContentArenaUI, ScreenLayer::Popup),
    Row<&UIManager::ArenaBattleUIMgr>(UIPrefabs::ArenaBattleUI, ScreenLayer::Hud),
    Row<&UIManager::AttendancePassUIMgr>(UIPrefabs::AttendancePassUI, ScreenLayer::Popup),
    Row<&UIManager::ToastGetItemPopupUIMgr>(UIPrefabs::ToastGetItemPopupUI, ScreenLayer::Popup),
    Row<&UIManager::PetFairyUIMgr>(UIPrefabs::PetFairyUI, ScreenLayer::Menu),
    Row<&UIManager::PlayerBattleUIMgr>(UIPrefabs::PlayerBattleUI, ScreenLayer::Hud),
    Row<&UIManager::CollectionEquipmentUIMgr>(UIPrefabs::CollectionEquipmentUI, ScreenLayer::Popup),
    Row<&UIManager::SpinKingUIMgr>(UIPrefabs::SpinKingUI, ScreenLayer::Popup),
    Row<&UIManager::HelperPopupUIMgr>(UIPrefabs::HelperPopupUI, ScreenLayer::Popup),
    Row<&UIManager::CollectionSkillUIMgr>(UIPrefabs::CollectionSkillUI, ScreenLayer::Popup),
    Row<&UIManager::EventShopUIMgr>(UIPrefabs::EventShopUI, ScreenLayer::Popup),
    Row<&UIManager::BuffHiddenUIMgr>(UIPrefabs::BuffHiddenUI, ScreenLayer::Popup),
    Row<&UIManager::SevenDayQuestUIMgr>(UIPrefabs::SevenDayQuestUI, ScreenLayer::Popup),
    Row<&UIManager::RewardMissionUIMgr>(UIPrefabs::RewardMissionUI, ScreenLayer::Popup),
    Row<&UIManager::GameRecommendUIMgr>(UIPrefabs::GameRecommendUI, ScreenLayer::Popup),
    Row<&UIManager::PetFairyCollectionUIMgr>(UIPrefabs::PetFairyCollectionUI, ScreenLayer::Popup),
    Row<&UIManager::DiceMarbleUIMgr>(UIPrefabs::DiceMarbleUI, ScreenLayer::Popup),
    Row<&UIManager::EventNoviceUIMgr>(UIPrefabs::EventNoviceUI, ScreenLayer::Popup),
    Row<&UIManager::ShopTargetUIMgr>(UIPrefabs::ShopTargetUI, ScreenLayer::Popup),
    Row<&UIManager::ShopTargetMainGuideUIMgr>(UIPrefabs::ShopTargetMainGuideUI, ScreenLayer::Hud),
    Row<&UIManager::PartnerUIMgr>(UIPrefabs::PartnerUI, ScreenLayer::Popup),
    Row<&UIManager::PetSummonUIMgr>(UIPrefabs::PetSummonUI, ScreenLayer::Popup),
    Row<&UIManager::PartnerWeaponUIMgr>(UIPrefabs::PartnerWeaponUI, ScreenLayer::Popup),
};

}  // namespace

std::span<const ScreenRow> ScreenTable() {
  return kScreens;
}

}  // namespace Tessera
