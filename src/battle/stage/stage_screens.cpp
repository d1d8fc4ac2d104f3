#include "battle/stage/stage_screens.h"

#include "battle/stage/quick_idle_reward.h"
#include "battle/stage/stage_kinds.h"
#include "battle/stage/stage_records.h"
#include "contents/content_screens.h"
#include "core/events/update_manager.h"
#include "core/managers/data_manager.h"
#include "core/screens/plain_screen.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "events/event_screens.h"
#include "items/popups/item_log.h"
#include "mainscreen/joystick.h"
#include "mainscreen/main_screens.h"
#include "quests/quest_screens.h"
#include "shop/shop_screens.h"
#include "stats/buff_screens.h"

namespace Tessera {

namespace {

struct Switch {
  void (*open)();
  void (*close)();
};

template <class T>
constexpr Switch kScreen{[] { OpenOrLeaveOut(Screen<T>()); }, [] { Screen<T>().OnCloseUI(); }};

// In the order of StageScreen. Contents open at the window from which the stage was entered.
constexpr Switch kSwitches[] = {
    kScreen<GetItemListUIManager>,
    {[] { Screen<JoystickSystem>().OnJoystickOpen(); }, [] { Screen<JoystickSystem>().OnJoystickClose(); }},
    kScreen<StageInfoUIManager>,
    {[] { Screen<StageInfoUIManager>().OnOpenGoalWinUI(); },
     [] { Screen<StageInfoUIManager>().OnCloseGoalWinUI(); }},
    kScreen<QuickIdleRewardUIManager>,
    kScreen<BuffMiniInventoryUIManager>,
    kScreen<GuideQuestUIManager>,
    kScreen<MainIconUIManager>,
    kScreen<BattleBarUIManager>,
    kScreen<WorldBossUIManager>,
    kScreen<HotTimeUIManager>,
    kScreen<ShopTargetMainGuideUIManager>,
    kScreen<ContentInventoryUIManager>,
    {[] {
       OpenOrLeaveOut(Screen<ContentDungeonUIManager>());
       Screen<ContentDungeonUIManager>().OnOpenWindowDungeonUI(RunData<StageContainer>().PlayDungeonKey);
     },
     [] { Screen<ContentDungeonUIManager>().OnCloseUI(); }},
    kScreen<ContentArenaUIManager>,
    kScreen<ContentTowerUIManager>,
    {[] {
       OpenOrLeaveOut(Screen<ContentWantedUIManager>());
       Screen<ContentWantedUIManager>().OnOpenWindowAreaUI();
     },
     [] { Screen<ContentWantedUIManager>().OnCloseUI(); }},
    kScreen<GeneralBossUIManager>,
    {[] {
       OpenOrLeaveOut(Screen<ContentStoryUIManager>());
       Screen<ContentStoryUIManager>().OnOpenEpisodeWindowUI();
     },
     [] { Screen<ContentStoryUIManager>().OnCloseUI(); }},
    kScreen<WorldMapUIManager>,
    kScreen<SpinKingUIManager>,
};
static_assert(std::size(kSwitches) == size_t(StageScreen::SpinKing) + 1);

}  // namespace

void StageUiOnOffSystem::OnStage(const StageKind& kind) {
  if (kind.menus == StageKind::Menus::None) Screen<GlobalMenuUIManager>().OnMenuAllClose();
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
