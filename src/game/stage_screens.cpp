#include "game/stage_screens.h"

#include "battle/stage/quick_idle_reward.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_screens.h"
#include "contents/arena/arena_lobby.h"
#include "contents/content_inventory.h"
#include "contents/dungeon/dungeon_screen.h"
#include "contents/general_boss/general_boss_screen.h"
#include "contents/story/story_screen.h"
#include "contents/tower/tower_screen.h"
#include "contents/wanted/wanted_screen.h"
#include "contents/wheel/wheel_screen.h"
#include "contents/world_boss/world_boss_screen.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "events/hot_time.h"
#include "items/popups/item_log.h"
#include "mainscreen/fight/battle_bar.h"
#include "mainscreen/fight/stage_info.h"
#include "mainscreen/joystick.h"
#include "mainscreen/main_icons.h"
#include "mainscreen/world_map.h"
#include "quests/guide/guide_bar.h"
#include "shop/offers/target_offer_strip.h"
#include "skills/active_skill_bar.h"
#include "stats/buff_screens.h"

namespace Tessera {

namespace {

template <class T>
constexpr StageSwitch PlainScreen(StageScreen screen) {
  return {screen, Opens<T>, [] { Screen<T>().OnCloseUI(); }};
}
template <class T>
constexpr StageSwitch EntryScreen(StageScreen screen, void (*open)() = Opens<T>) {
  return {screen, open, [] { Screen<T>().OnCloseUI(); }, [] { return Screen<T>().IsOpenUI(); }};
}

using enum StageScreen;

// The screens, in the order in which a stage closes and reopens them. The screen that reopens last is on top:
// after a dungeon, this is the dungeon screen, with the window from which the player started the fight.
constexpr StageSwitch kSwitches[] = {
    PlainScreen<GetItemListUIManager>(ItemLog),
    {Joystick, [] { Screen<JoystickSystem>().OnJoystickOpen(); },
     [] { Screen<JoystickSystem>().OnJoystickClose(); }},
    PlainScreen<ActiveSkillUIManager>(SkillBar),
    PlainScreen<StageInfoUIManager>(StageInfo),
    {GoalWindow, [] { Screen<StageInfoUIManager>().OnOpenGoalWinUI(); },
     [] { Screen<StageInfoUIManager>().OnCloseGoalWinUI(); }},
    PlainScreen<QuickIdleRewardUIManager>(IdleReward),
    PlainScreen<BuffMiniInventoryUIManager>(Buffs),
    PlainScreen<GuideQuestUIManager>(GuideQuest),
    PlainScreen<MainIconUIManager>(Icons),
    PlainScreen<BattleBarUIManager>(BattleBar),
    EntryScreen<WorldBossUIManager>(WorldBoss),
    PlainScreen<HotTimeUIManager>(HotTime),
    PlainScreen<ShopTargetMainGuideUIManager>(Offers),
    EntryScreen<ContentInventoryUIManager>(Contents),
    EntryScreen<ContentDungeonUIManager>(Dungeon,
                                         [] {
                                           auto& screen = Screen<ContentDungeonUIManager>();
                                           screen.OnOpenUI();
                                           screen.OnOpenWindowDungeonUI(
                                               RunData<StageContainer>().PlayDungeonKey);
                                         }),
    EntryScreen<ContentArenaUIManager>(Arena),
    EntryScreen<ContentTowerUIManager>(Tower),
    EntryScreen<ContentWantedUIManager>(Wanted,
                                        [] {
                                          Screen<ContentWantedUIManager>().OnOpenUI();
                                          Screen<ContentWantedUIManager>().OnOpenWindowAreaUI();
                                        }),
    EntryScreen<GeneralBossUIManager>(GeneralBoss),
    EntryScreen<ContentStoryUIManager>(Story,
                                       [] {
                                         Screen<ContentStoryUIManager>().OnOpenUI();
                                         Screen<ContentStoryUIManager>().OnOpenEpisodeWindowUI();
                                       }),
    EntryScreen<WorldMapUIManager>(WorldMap),
    EntryScreen<SpinKingUIManager>(SpinKing),
};
static_assert(std::size(kSwitches) == size_t(StageScreen::SpinKing) + 1);

}  // namespace

void SetGameStageScreens() {
  StageUiOnOffSystem::SetAll(kSwitches);
}

}  // namespace Tessera
