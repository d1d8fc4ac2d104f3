#include "battle/stage/stage_screens.h"

#include "battle/stage/quick_idle_reward.h"
#include "battle/stage/stage_kinds.h"
#include "battle/stage/stage_records.h"
#include "contents/arena/arena_lobby.h"
#include "contents/content_inventory.h"
#include "contents/dungeon/dungeon_screen.h"
#include "contents/general_boss/general_boss_screen.h"
#include "contents/story/story_screen.h"
#include "contents/tower/tower_screen.h"
#include "contents/wanted/wanted_screen.h"
#include "contents/wheel/wheel_screen.h"
#include "contents/world_boss/world_boss_screen.h"
#include "core/events/update_manager.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "events/hot_time.h"
#include "items/popups/item_log.h"
#include "mainscreen/fight/battle_bar.h"
#include "mainscreen/fight/stage_info.h"
#include "mainscreen/global_menu.h"
#include "mainscreen/joystick.h"
#include "mainscreen/main_icons.h"
#include "mainscreen/world_map.h"
#include "quests/guide/guide_bar.h"
#include "shop/offers/target_offer_strip.h"
#include "skills/active_skill_bar.h"
#include "stats/buff_screens.h"

namespace Tessera {

namespace {

struct Switch {
  StageScreen screen;
  void (*open)();
  void (*close)();
};

template <class T>
constexpr Switch Of(StageScreen screen) {
  return {screen, Opens<T>, [] { Screen<T>().OnCloseUI(); }};
}

using enum StageScreen;

// In the order in which they are switched and put back: who leaves a content finds its screen on top again,
// at the window from which the stage was entered.
constexpr Switch kSwitches[] = {
    Of<GetItemListUIManager>(ItemLog),
    {Joystick, [] { Screen<JoystickSystem>().OnJoystickOpen(); },
     [] { Screen<JoystickSystem>().OnJoystickClose(); }},
    Of<ActiveSkillUIManager>(SkillBar),
    Of<StageInfoUIManager>(StageInfo),
    {GoalWindow, [] { Screen<StageInfoUIManager>().OnOpenGoalWinUI(); },
     [] { Screen<StageInfoUIManager>().OnCloseGoalWinUI(); }},
    Of<QuickIdleRewardUIManager>(IdleReward),
    Of<BuffMiniInventoryUIManager>(Buffs),
    Of<GuideQuestUIManager>(GuideQuest),
    Of<MainIconUIManager>(Icons),
    Of<BattleBarUIManager>(BattleBar),
    Of<WorldBossUIManager>(WorldBoss),
    Of<HotTimeUIManager>(HotTime),
    Of<ShopTargetMainGuideUIManager>(Offers),
    Of<ContentInventoryUIManager>(Contents),
    {Dungeon,
     [] {
       Screen<ContentDungeonUIManager>().OnOpenUI();
       Screen<ContentDungeonUIManager>().OnOpenWindowDungeonUI(RunData<StageContainer>().PlayDungeonKey);
     },
     [] { Screen<ContentDungeonUIManager>().OnCloseUI(); }},
    Of<ContentArenaUIManager>(Arena),
    Of<ContentTowerUIManager>(Tower),
    {Wanted,
     [] {
       Screen<ContentWantedUIManager>().OnOpenUI();
       Screen<ContentWantedUIManager>().OnOpenWindowAreaUI();
     },
     [] { Screen<ContentWantedUIManager>().OnCloseUI(); }},
    Of<GeneralBossUIManager>(GeneralBoss),
    {Story,
     [] {
       Screen<ContentStoryUIManager>().OnOpenUI();
       Screen<ContentStoryUIManager>().OnOpenEpisodeWindowUI();
     },
     [] { Screen<ContentStoryUIManager>().OnCloseUI(); }},
    Of<WorldMapUIManager>(WorldMap),
    Of<SpinKingUIManager>(SpinKing),
};
// From which fights are entered.
constexpr StageScreens kDoors{WorldBoss, Contents,    Dungeon, Arena,    Tower,
                              Wanted,    GeneralBoss, Story,   WorldMap, SpinKing};
static_assert(std::size(kSwitches) == size_t(StageScreen::SpinKing) + 1);

}  // namespace

void StageUiOnOffSystem::OnStage(const StageKind& kind) {
  if (kind.menus == StageKind::Menus::None) Screen<GlobalMenuUIManager>().OnMenuAllClose();
  // Those of the content that was left have just come back; whatever is fought now has to be seen.
  if (kind.type != StageEnum::MainWorld)
    for (const auto& [screen, open, close] : kSwitches)
      if (kDoors.Has(screen)) close();
  auto& whenLeft = UpdateManager::GetInstance().StageChangeEvent;
  for (const auto& [screen, open, close] : kSwitches) {
    if (kind.shows.Has(screen)) {
      open();
      whenLeft.Add(close);
    }
    if (kind.hides.Has(screen)) {
      close();
      whenLeft.Add(open);
    }
  }
}

void StageUiOnOffSystem::OnOpen(StageScreen screen) {
  if (!StageKind::Played().hides.Has(screen)) kSwitches[size_t(screen)].open();
}
void StageUiOnOffSystem::OnClose(StageScreen screen) {
  kSwitches[size_t(screen)].close();
}

}  // namespace Tessera
