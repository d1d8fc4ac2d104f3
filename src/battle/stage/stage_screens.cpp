#include "battle/stage/stage_screens.h"

#include "battle/stage/quick_idle_reward.h"
#include "battle/stage/stage_kinds.h"
#include "contents/content_screens.h"
#include "core/events/update_manager.h"
#include "core/managers/data_manager.h"
#include "core/screens/item_log.h"
#include "core/screens/ui_manager.h"
#include "events/event_screens.h"
#include "mainscreen/joystick.h"
#include "mainscreen/main_screens.h"
#include "quests/quest_screens.h"
#include "shop/shop_screens.h"
#include "stats/stat_screens.h"

namespace Tessera {

namespace {

struct Switch {
  void (*open)();
  void (*close)();
};

UIManager& Screens() {
  return UIManager::GetInstance();
}

// A screen by its field of the screen manager.
template <auto field>
constexpr Switch kScreen{[] { (Screens().*field)->OnOpenUI(); }, [] { (Screens().*field)->OnCloseUI(); }};

// In the order of StageScreen. Contents open at the window from which the stage was entered.
constexpr Switch kSwitches[] = {
    kScreen<&UIManager::GetItemListUIMgr>,
    {[] { Screens().JoystickSys->OnJoystickOpen(); }, [] { Screens().JoystickSys->OnJoystickClose(); }},
    kScreen<&UIManager::StageInfoUIMgr>,
    {[] { Screens().StageInfoUIMgr->OnOpenGoalWinUI(); },
     [] { Screens().StageInfoUIMgr->OnCloseGoalWinUI(); }},
    kScreen<&UIManager::QuickIdleRewardUIMgr>,
    kScreen<&UIManager::BuffMiniInventoryUIMgr>,
    kScreen<&UIManager::GuideQuestUIMgr>,
    kScreen<&UIManager::MainIconUIMgr>,
    kScreen<&UIManager::BattleBarUIMgr>,
    kScreen<&UIManager::WorldBossUIMgr>,
    kScreen<&UIManager::HotTimeUIMgr>,
    kScreen<&UIManager::ShopTargetMainGuideUIMgr>,
    kScreen<&UIManager::ContentInventoryUIMgr>,
    {[] {
       Screens().contentDungeonUIMgr->OnOpenUI();
       Screens().contentDungeonUIMgr->OnOpenWindowDungeonUI(
           DataManager::GetInstance().stageContainer->PlayDungeonKey);
     },
     [] { Screens().contentDungeonUIMgr->OnCloseUI(); }},
    kScreen<&UIManager::ContentArenaUIMgr>,
    kScreen<&UIManager::ContentTowerUIMgr>,
    {[] {
       Screens().wantedUIMgr->OnOpenUI();
       Screens().wantedUIMgr->OnOpenWindowAreaUI();
     },
     [] { Screens().wantedUIMgr->OnCloseUI(); }},
    kScreen<&UIManager::GeneralBossUIMgr>,
    {[] {
       Screens().ContentStoryUIMgr->OnOpenUI();
       Screens().ContentStoryUIMgr->OnOpenEpisodeWindowUI();
     },
     [] { Screens().ContentStoryUIMgr->OnCloseUI(); }},
    kScreen<&UIManager::WorldMapUIMgr>,
    kScreen<&UIManager::SpinKingUIMgr>,
};
static_assert(std::size(kSwitches) == size_t(StageScreen::SpinKing) + 1);

}  // namespace

void StageUiOnOffSystem::OnStage(const StageKind& kind) {
  if (kind.menus == StageKind::Menus::None) Screens().GlobalMenuUIMgr->OnMenuAllClose();
  auto& whenLeft = UpdateManager::GetInstance().StageChangeEventSys;
  for (size_t i = 0; i < std::size(kSwitches); ++i) {
    const Switch& screen = kSwitches[i];
    if (kind.shows.Has(StageScreen(i))) {
      screen.open();
      whenLeft.Add(screen.close);
    }
    if (kind.hides.Has(StageScreen(i))) {
      screen.close();
      whenLeft.Add(screen.open);
    }
  }
}

}  // namespace Tessera
