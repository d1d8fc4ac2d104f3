#include "battle/stage/stage_screens.h"

#include <string_view>

#include "battle/stage/quick_idle_reward.h"
#include "contents/content_screens.h"
#include "core/events/update_manager.h"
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

struct StageScreen {
  void (*open)();
  void (*close)();
};

// A screen by its field of the screen manager.
template <auto field>
constexpr StageScreen kScreen{[] { (UIManager::GetInstance().*field)->OnOpenUI(); },
                              [] { (UIManager::GetInstance().*field)->OnCloseUI(); }};

constexpr StageScreen kJoystick{[] { UIManager::GetInstance().JoystickSys->OnJoystickOpen(); },
                                [] { UIManager::GetInstance().JoystickSys->OnJoystickClose(); }};
constexpr StageScreen kGoalWindow{[] { UIManager::GetInstance().StageInfoUIMgr->OnOpenGoalWinUI(); },
                                  [] { UIManager::GetInstance().StageInfoUIMgr->OnCloseGoalWinUI(); }};

constexpr StageScreen kScreens[] = {
    kScreen<&UIManager::GetItemListUIMgr>,      kJoystick,
    kScreen<&UIManager::StageInfoUIMgr>,        kGoalWindow,
    kScreen<&UIManager::QuickIdleRewardUIMgr>,  kScreen<&UIManager::BuffMiniInventoryUIMgr>,
    kScreen<&UIManager::GuideQuestUIMgr>,       kScreen<&UIManager::MainIconUIMgr>,
    kScreen<&UIManager::BattleBarUIMgr>,        kScreen<&UIManager::WorldBossUIMgr>,
    kScreen<&UIManager::HotTimeUIMgr>,          kScreen<&UIManager::ShopTargetMainGuideUIMgr>,
    kScreen<&UIManager::ContentInventoryUIMgr>,
};

void WhenLeft(void (*action)()) {
  UpdateManager::GetInstance().StageChangeEventSys.Add(action);
}

void HideDuringStage(const StageScreen& screen) {
  screen.close();
  WhenLeft(screen.open);
}

// One sign for each of kScreens: '+' shown during the stage, '-' hidden during the stage, 'o' shown and left
// so, '.' left alone; '|' only divides them for the reader.
void Switch(std::string_view signs) {
  const StageScreen* screen = kScreens;
  for (const char sign : signs) {
    if (sign == '|') continue;
    if (sign == '-') HideDuringStage(*screen);
    if (sign == '+' || sign == 'o') screen->open();
    if (sign == '+') WhenLeft(screen->close);
    ++screen;
  }
}

}  // namespace

// The order of the signs: item log, joystick, stage HUD, its goal, | idle reward, buffs, guide, icons, |
// battle bar, world boss, hot time, offers, | contents.
void StageUiOnOffSystem::OnMainStage() {
  Switch(".++.|....|...o|.");
}

void StageUiOnOffSystem::OnDungeon(const std::string& dungeonKey) {
  Switch(".+-.|----|+.--|-");
  HideDuringStage(kScreen<&UIManager::contentDungeonUIMgr>);
  UpdateManager::GetInstance().StageChangeEventSys.Add(
      [dungeonKey] { UIManager::GetInstance().contentDungeonUIMgr->OnOpenWindowDungeonUI(dungeonKey); });
}

void StageUiOnOffSystem::OnClassChallenge() {
  UIManager::GetInstance().GlobalMenuUIMgr->OnMenuAllClose();
  Switch("-+-.|----|..--|.");
}

void StageUiOnOffSystem::OnArenaStage() {
  UIManager::GetInstance().GlobalMenuUIMgr->OnMenuAllClose();
  Switch("-+-.|----|..--|-");
  HideDuringStage(kScreen<&UIManager::ContentArenaUIMgr>);
}

void StageUiOnOffSystem::OnSiegeStage() {
  Switch(".+.-|----|...-|.");
}

void StageUiOnOffSystem::OnInfiniteTower() {
  Switch("-+-.|----|..--|-");
  HideDuringStage(kScreen<&UIManager::ContentTowerUIMgr>);
}

void StageUiOnOffSystem::OnWorldBoss() {
  Switch("-.-.|----|.---|.");
}

void StageUiOnOffSystem::OnWanted() {
  Switch(".+-.|----|..--|-");
  HideDuringStage(kScreen<&UIManager::wantedUIMgr>);
  WhenLeft([] { UIManager::GetInstance().wantedUIMgr->OnOpenWindowAreaUI(); });
}

void StageUiOnOffSystem::OnGeneralBoss() {
  Switch("-.-.|----|..--|-");
  HideDuringStage(kScreen<&UIManager::GeneralBossUIMgr>);
}

void StageUiOnOffSystem::OnStory() {
  Switch(".+-.|----|..--|-");
  HideDuringStage(kScreen<&UIManager::ContentStoryUIMgr>);
  WhenLeft([] { UIManager::GetInstance().ContentStoryUIMgr->OnOpenEpisodeWindowUI(); });
}

void StageUiOnOffSystem::OnDungeonBattle() {
  Switch(".+-.|----|+.--|.");
  HideDuringStage(kScreen<&UIManager::WorldMapUIMgr>);
  HideDuringStage(kScreen<&UIManager::SpinKingUIMgr>);
}

}  // namespace Tessera
