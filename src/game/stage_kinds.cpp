#include "game/stage_kinds.h"

#include "battle/drops/monster_drops.h"
#include "battle/monsters/monster_entity.h"
#include "battle/monsters/monster_manager.h"
#include "battle/stage/main_stage_play.h"
#include "battle/stage/stage_kinds.h"
#include "battle/stage/stage_timers.h"
#include "contents/arena/arena_stage.h"
#include "contents/class_challenge/class_challenge.h"
#include "contents/dungeon/dungeon_stage.h"
#include "contents/general_boss/general_boss_stage.h"
#include "contents/story/story_stage.h"
#include "contents/tower/tower_stage.h"
#include "contents/town/siege_stage.h"
#include "contents/town/town_stage.h"
#include "contents/wanted/wanted_stage.h"
#include "contents/wheel/wheel_duel.h"
#include "contents/world_boss/world_boss_stage.h"
#include "core/events/update_manager.h"
#include "quests/quest_tracker.h"

namespace Tessera {

namespace {

// --- What happens after a death

void Drop(const MonsterEntity& monster) {
  MonsterManager::GetInstance().itemDropMonoUpdateSys->OnStageDrop(monster);
}
void CountForQuests(const MonsterEntity&) {
  QuestTracker::Set(QuestConditionTargetEnum::Enemy_Kill_Count, 1, QuestAddType::Add);
}

void CountKill() {
  StageBattleKillCountSystem::OnUpdateKillCount();
}
void CountKill(const MonsterEntity&) {
  CountKill();
}
void Win() {
  UpdateManager::GetInstance().StageVictoryEvent.OnStartAndClear();
}
void Win(const MonsterEntity&) {
  Win();
}
void WinByBoss(const MonsterEntity& monster) {
  if (monster.IsBoss) Win();
}
void Lose() {
  UpdateManager::GetInstance().StageFailEvent.OnStartAndClear();
}

// --- The kinds

using enum StageScreen;
using Place = MonsterSpawnRule::Place;
using Hp = MonsterSpawnRule::Hp;
using Menus = StageKind::Menus;
constexpr MonsterTargetKindEnum kAround = MonsterTargetKindEnum::Around;

// Screens of the main stage that most other kinds of stage hide.
constexpr StageScreens kMainScreens{StageInfo, IdleReward, Buffs, GuideQuest, Icons, HotTime, Offers};

StageKind TownOf(StageEnum type) {
  return {.type = type,
          .course = &StartHomeTownPlaySystem::kCourse,
          .hasPartners = false,
          .shows = {Joystick},
          .hides = {StageInfo, IdleReward, SkillBar}};
}

const StageKind kKinds[] = {
    {.type = StageEnum::MainWorld,
     .course = &kMainStageCourse,
     .whenMonsterDies = {Drop, CountForQuests, CountKill},
     .hasRush = true,
     .monsters = {.hp = Hp::ByLevelLessDecrease, .hasFamilies = true},
     .boss = {.hp = Hp::ByLevelLessDecrease, .isBoss = true},
     .shows = {Joystick, StageInfo}},

    {.type = StageEnum::Dungeon,
     .course = &StageDungeonPlaySystem::kCourse,
     .whenMonsterDies = {Drop, CountKill},
     .isRecorded = true,
     .hasRush = true,
     .monsters = {.place = Place::Side,
                  .hp = Hp::ByLevelLessDecrease,
                  .slowest = 2,
                  .fastest = 5,
                  .hasFamilies = true,
                  .target = kAround},
     .boss = {.place = Place::Side, .isBoss = true},
     .shows = {Joystick, BattleBar},
     .hides = kMainScreens.With({Contents, Dungeon}),
     .menus = Menus::AllButContents},

    {.type = StageEnum::InfiniteTower,
     .course = &StageInfiniteTowerPlaySystem::kCourse,
     .whenMonsterDies = {CountKill},
     .hasRush = true,
     .monsters = {.team = 1, .target = kAround},
     .shows = {Joystick, BattleBar},
     .hides = kMainScreens.With({ItemLog, Contents, Tower}),
     .menus = Menus::AllButContents},

    {.type = StageEnum::Wanted,
     .course = &StageWantedPlaySystem::kCourse,
     .whenMonsterDies = {WinByBoss},
     .hasRush = true,
     .monsters = {.target = kAround},
     .boss = {.slowest = 3, .fastest = 3, .target = kAround, .isBoss = true},
     .shows = {Joystick, BattleBar},
     .hides = kMainScreens.With({Contents, Wanted}),
     .menus = Menus::AllButContents},

    {.type = StageEnum::Story,
     .course = &StageStoryPlaySystem::kCourse,
     .whenMonsterDies = {Drop, CountKill},
     .hasRush = true,
     .monsters = {.team = 1, .target = kAround},
     .boss = {.team = 1, .isBoss = true},
     .shows = {Joystick, BattleBar},
     .hides = kMainScreens.With({Contents, Story}),
     .menus = Menus::AllButContents},

    {.type = StageEnum::ClassChallenge,
     .course = &StageClassChallengePlaySystem::kCourse,
     .whenMonsterDies = {WinByBoss},
     .hasPush = false,
     .shows = {Joystick, BattleBar},
     .hides = kMainScreens.With({ItemLog}),
     .menus = Menus::None},

    // Contests for the most damage: nobody loses HP, and the total damage counts.
    {.type = StageEnum::GeneralBoss,
     .course = &StageGeneralBossPlaySystem::kCourse,
     .whenMonsterDies = {Win},
     .whenHeroDies = Win,
     .isRecorded = true,
     .isHarmless = true,
     .boss = {.place = Place::Middle, .hp = Hp::Endless, .slowest = 3, .fastest = 3, .isBoss = true},
     .shows = {BattleBar},
     .hides = kMainScreens.With({ItemLog, Contents, GeneralBoss}),
     .menus = Menus::AllButContents},
    {.type = StageEnum::WorldBoss,
     .course = &StageWorldBossPlaySystem::kCourse,
     .whenHeroDies = Win,
     .isRecorded = true,
     .isHarmless = true,
     .hasPush = false,
     .boss = {.place = Place::Middle, .hp = Hp::Endless, .slowest = 3, .fastest = 3, .isBoss = true},
     .shows = {Joystick, BattleBar},
     .hides = kMainScreens.With({ItemLog, WorldBoss}),
     .menus = Menus::AllButContents},

    // Duels with the characters of other players, or with bots in their place.
    {.type = StageEnum::Arena,
     .course = &StageArenaPlaySystem::kCourse,
     .whenHeroDies = Lose,
     .whenOtherDies = Win,
     .hasPartners = false,
     .heroHpFactor = 100,
     .shows = {Joystick},
     .hides = kMainScreens.With({ItemLog, Contents, Arena}),
     .menus = Menus::None},
    {.type = StageEnum::DungeonBattle,
     .course = &StageDungeonBattlePlaySystem::kCourse,
     .whenMonsterDies = {CountKill},
     .whenHeroDies = Lose,
     .whenOtherDies = CountKill,
     .hasPartners = false,
     .heroHpFactor = 10,
     .monsters = {.hp = Hp::ByLevelLessDecrease, .hasFamilies = true, .target = kAround},
     .shows = {Joystick, BattleBar},
     .hides = kMainScreens.With({WorldMap, SpinKing})},

    {.type = StageEnum::Siege,
     .course = &StageSiegePlaySystem::kCourse,
     .hasPush = false,
     .monsters = {.place = Place::Middle, .team = 999},
     .shows = {Joystick, BattleBar},
     .hides = {GoalWindow, IdleReward, Buffs, GuideQuest, Icons, Offers}},

    // Nobody fights here.
    TownOf(StageEnum::HomeTown),
    TownOf(StageEnum::MultiHomeTown),
    {.type = StageEnum::Prison,
     .course = &StagePrisonPlaySystem::kCourse,
     .hasPartners = false,
     .shows = {Joystick, StageInfo},
     .hides = {Buffs, GuideQuest, SkillBar},
     .menus = Menus::None},

    {.type = StageEnum::None},
    {.type = StageEnum::MyHome},
    {.type = StageEnum::Duel},
};
static_assert(std::size(kKinds) == size_t(EnumCount<StageEnum>()), "each kind has its row");

}  // namespace

void SetGameStageKinds() {
  StageKind::SetAll(kKinds);
}

}  // namespace Tessera
