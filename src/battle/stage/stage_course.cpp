#include "battle/stage/stage_course.h"

#include <algorithm>

#include "battle/effects/effect_manager.h"
#include "battle/map_manager.h"
#include "battle/show/figures.h"
#include "battle/show/interlude.h"
#include "battle/stage/stage_kinds.h"
#include "battle/stage/stage_manager.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_animation.h"
#include "battle/units/unit_damage.h"
#include "battle/units/unit_spawn.h"
#include "battle/world_manager.h"
#include "companions/partners/partner_fighters.h"
#include "core/events/update_manager.h"
#include "core/screens/black_wall.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "items/item_adding.h"
#include "items/popups/item_alerts.h"
#include "mainscreen/fight/battle_bar.h"
#include "mainscreen/fight/battle_feedback.h"
#include "stats/player_battle_data.h"
#include "stats/stat_manager.h"

namespace Tessera {

namespace {

StageContainer& Container() {
  return RunData<StageContainer>();
}

void PlaySpawnEffect(Vec2 position) {
  EffectTargetPositionPlaySystem::OnStartPositionEffect(position, "Effect_Player_Spawn", 0, false);
}

void HideHero() {
  PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  PlaySpawnEffect(Figure::Of(*hero.ObjectEnt).Place());
  PlayerBehaviorAnimationSystem::OnShadowStart(hero);
}

void ShowHero() {
  PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  PlaySpawnEffect({0, 0});
  PlayerPositionSystem::OnSetPosition(hero, 0, 0);
  PlayerBehaviorAnimationSystem::OnShadowStop(hero);
  Interlude::OnHeroBack();
}

// --- The bar over the fight, for the kinds of stage that show it

BattleBarUIManager* BarOf(const StageKind& kind) {
  return kind.shows.Has(StageScreen::BattleBar) ? &Screen<BattleBarUIManager>() : nullptr;
}

void StartBar(const StageKind& kind) {
  BattleBarUIManager* bar = BarOf(kind);
  if (!bar) return;
  bar->OnStartExit();
  if (Container().TimerMaxSeconds > 0) bar->OnStartTimeMonitor();
  if (!kind.isHarmless) return;
  bar->OnStartDamageCount();
  UpdateManager::GetInstance().MonsterHitEvent.Add(
      {&bar->DamageCountSys, &BattleBarUIDamageCountSystem::OnCountUIUpdate});
}

void ShowPhaseInBar(const StageCourse& course) {
  BattleBarUIManager* bar = BarOf(StageKind::Played());
  if (!bar) return;
  if (course.hasKillCounter) bar->OnStartKillCounterMonitor();
  if (course.phases > 1) bar->OnStartRoundShow();
}

// --- The end

StageEnum After(const StageEnding& ending) {
  return ending.next ? ending.next() : StageEnum::MainWorld;
}

void Show(const StageEnding& ending) {
  using enum StageEnding::Picture;
  const auto [in, hold, out] = ending.fade;
  switch (ending.picture) {
    case BlackWall:
      return Screen<BlackWallUIManager>().OnOpenFadeInOutBlackWallTween(
          in, hold, out, /*isOnlyFight=*/After(ending) == StageTypeSystem::OnGet());
    case Defeat:
      return Screen<PlayerDieUIManager>().OnFadeInOutUITween(in, hold, out);
    case HeroLeaves:
      return HideHero();
  }
}

Routine Finish(const StageEnding& ending) {
  StageStartSystem::OnStopFight();
  StageManager::GetInstance().TimerSys.OnStop();
  StageSettingSystem::OnClearEvents();
  PlayerBehaviorAnimationSystem::OnAllPlayerIdleForce();
  Interlude::OnStop();  // otherwise a hero who is just leaping would hang in the air
  if (ending.picture == StageEnding::Picture::HeroLeaves) Interlude::OnVictory();
  UpdateManager::GetInstance().StageFirstClearEvent.OnStartAndClear();
  // If `atOnce` fails, the next stage must still begin.
  if (ending.atOnce) Guarded("stage ending", ending.atOnce);
  if (!Container().RewardItemList.empty()) {
    co_await Seconds(ending.untilReward);
    Alert::ItemGet::ToastPop(std::exchange(Container().RewardItemList, {}));
  }
  co_await Seconds(ending.untilPicture);
  Show(ending);
  if (ending.whileFading) co_await Ended(StartRoutine(ending.whileFading()));
  co_await Seconds(ending.untilNext);
  StageStartSystem::OnStart(After(ending));
}

void End(const StageEnding& ending) {
  if (std::exchange(Container().IsEnding, true)) return;
  Screen<BattleBarUIManager>().ButtonSys.OnDisableExitButton();
  RestartRoutine(UpdateManager::GetInstance().StageChangeHandle, Finish(ending));
}

// --- The phases

int CountEnemies() {
  const WorldManager& world = WorldManager::GetInstance();
  return int(std::ranges::count_if(world.ObjectEntList, [&](const ObjectEntity* fighter) {
    const bool isFallen = fighter->PlayerEnt && PlayerDieSystem::IsDie(*fighter->PlayerEnt);
    return !isFallen && fighter->TeamNumber != world.PlayerEnt->ObjectEnt->TeamNumber;
  }));
}

void StartNextPhase(const StageCourse& course);

Routine RunPhase(const StageCourse& course) {
  const int phase = Container().CurrentPhase;
  if (course.beginPhase) course.beginPhase(phase);
  if (phase > 1) {
    PlayerBehaviorAnimationSystem::OnAllPlayerIdleForce();
    Interlude::OnPhaseOver();
    co_await Seconds(.5);
    HideHero();
    Interlude::OnFriendsGather();
    co_await Seconds(1);
    ShowHero();
  }
  co_await Seconds(course.untilEnemies);

  const double untilFight = course.bringEnemies(phase);
  // Only enemies that have really appeared need to be killed.
  const int enemies = CountEnemies();
  if (enemies == 0 && Container().TimerMaxSeconds > 0) {
    StartNextPhase(course);
    co_return;
  }
  StageBattleKillCountSystem::OnStartKillCount(enemies, [&course] { StartNextPhase(course); });
  ShowPhaseInBar(course);
  if (untilFight > 0) co_await Seconds(untilFight);
  if (course.beginFight) course.beginFight();
  StageBattleStartSystem::OnBattleStart();
  PlayerBehaviorAnimationSystem::OnAllFindObjectStart();
}

void StartNextPhase(const StageCourse& course) {
  UpdateManager& events = UpdateManager::GetInstance();
  events.BattleKillCountGoalEvent.Clear();
  StageStartSystem::OnStopFight();
  if (++Container().CurrentPhase > course.phases) return End(course.win);
  RestartRoutine(events.StageChangeHandle, RunPhase(course));
}

// --- The beginning

void BringHeroAndPartners(const StageKind& kind) {
  PlayerCreateSystem::GetPlayerEntity()->HpFactor = kind.heroHpFactor;
  StatPlayerBattleDataSetSystem::OnSetPlayerBattleData();
  PlayerSpawnSystem::OnSpawn();
  kind.hasPartners ? PartnerSpawnSystem::OnAllPartnerSpawnAndStart()
                   : PartnerClearSystem::OnPartnerAllClearAndRemove();
  StatManager::GetInstance().WaitBattleDataSys.SetWaitBattleDataAndPower(true);
}

void SetEndings(const StageKind& kind, float seconds) {
  const Action win = [&kind] { End(kind.course->win); }, lose = [&kind] { End(kind.course->loss); };
  // If only the damage counts, a time-out or an exit isn't a defeat: it ends the stage like a victory.
  const bool isCount = kind.isHarmless;
  StageSettingSystem::OnSetVictoryAction(win);
  StageSettingSystem::OnSetFailAction(lose);
  StageSettingSystem::OnSetTimeOutAction(
      [=, isWon = kind.course->isWonOnTime] { isCount || (isWon && isWon()) ? win() : lose(); });
  StageSettingSystem::OnSetExitAction(isCount ? win : lose);
  StageSettingSystem::OnSetTimer(seconds, kind.course->isTimedInPauses);
}

}  // namespace

void StageRewardSystem::OnGive(std::string_view packKey) {
  Container().RewardItemList = ItemToInventorySystem::OnGetItemListAndAddPackItemToInventory(packKey);
}

Routine StageCourseSystem::_OnStart(const StageKind& kind, bool isSameKind) {
  const StageCourse& course = *kind.course;
  co_await NextFrame();
  if (course.prepare) co_await Ended(StartRoutine(course.prepare()));
  const std::optional<StageField> field = course.find();
  if (!field) {
    // The main stage replaces any other stage that can't be played.
    if (kind.type != StageEnum::MainWorld) StageStartSystem::OnStart(StageEnum::MainWorld);
    co_return;
  }
  StageUiOnOffSystem::OnStage(kind);
  if (!field->map.empty()) MapManager::GetInstance().MapSettingSys.OnSetMap(field->map);
  BringHeroAndPartners(kind);
  // Closes the defeat message of the main stage: the player may have left that stage while it was shown.
  if (kind.type != StageEnum::MainWorld) Screen<PlayerDieUIManager>().OnCloseUI();
  const auto [in, hold, out] = course.wall;
  Screen<BlackWallUIManager>().OnOpenFadeInOutBlackWallTween(in, hold, out, isSameKind);
  if (!course.music.empty()) SoundManager::GetInstance().PlaySys.OnBGMPlayLoop(course.music, 1);
  co_await Seconds(course.untilFirstPhase);
  if (course.whenArrived) course.whenArrived();
  if (course.isReady) co_await Until(course.isReady);

  SetEndings(kind, field->seconds);
  StartBar(kind);
  StartNextPhase(course);
}

}  // namespace Tessera
