#include "battle/stage/main_stage_play.h"

#include <numeric>

#include "account/documents/get_data.h"
#include "battle/effects/effect_manager.h"
#include "battle/monsters/monster_life.h"
#include "battle/monsters/monster_looks.h"
#include "battle/monsters/monster_spawn.h"
#include "battle/monsters/monster_table.h"
#include "battle/show/interlude.h"
#include "battle/stage/stage_kinds.h"
#include "battle/stage/stage_levels.h"
#include "battle/stage/stage_manager.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_screens.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_animation.h"
#include "battle/units/unit_spawn.h"
#include "companions/partner_manager.h"
#include "core/events/moments.h"
#include "core/events/update_manager.h"
#include "core/managers/data_manager.h"
#include "core/screens/black_wall.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "engine/action.h"
#include "engine/clock.h"
#include "engine/run_data.h"
#include "mainscreen/battle_feedback.h"
#include "mainscreen/map_manager.h"
#include "mainscreen/stage_info.h"
#include "mainscreen/world_effect.h"
#include "mainscreen/world_manager.h"
#include "skills/skill_manager.h"
#include "stats/player_battle_data.h"

namespace Tessera {

namespace StageMainStagePlaySystem {
static Routine _OnStartPhase();
static Routine _OnVictory();
static Routine _OnTimeOut();
static void SetPhaseMonsterCount(const StageInfo& info, int phase);
static void RecordFirstClear();
}  // namespace StageMainStagePlaySystem

namespace {

constexpr int kLastPhase = 3;
constexpr int kWon = 4;
constexpr int kLastLevelWithHelpers = 10;
constexpr double kBossEntrance = 1.4;  // seconds in which everybody looks at who came

StageContainer& Container() {
  return RunData<StageContainer>();
}
StageInfoUIManager& Hud() {
  return Screen<StageInfoUIManager>();
}

// Undone when the stage is left, whatever comes next.
void WhenLeft(Action undo) {
  UpdateManager::GetInstance().StageChangeEventSys.Add(std::move(undo));
}

bool HasBoss(const StageInfo& info) {
  return info.Spawn_Boss_Key.find_first_not_of(' ') != std::string::npos;
}

void PlaySpawnEffect(Vec2 position) {
  EffectTargetPositionPlaySystem::OnStartPositionEffect(position, "Effect_Player_Spawn", 0, false);
}

}  // namespace

// --- The play

Routine StageMainStagePlaySystem::_OnStartMainStage() {
  co_await NextFrame();
  StageManager& stage = StageManager::GetInstance();
  StageUiOnOffSystem::OnStage(StageKind::Of(StageEnum::MainWorld));
  WhenLeft(&StageMainStagePlaySystem::OnStopStage);
  WhenLeft(&Interlude::OnStop);
  MapManager::GetInstance().MapSettingSys.OnSetCurrentStageMap();
  StatPlayerBattleDataSetSystem::OnSetPlayerBattleData();
  PlayerSpawnSystem::OnSpawn();
  PartnerSpawnSystem::OnAllPartnerSpawnAndStart();
  Screen<BlackWallUIManager>().OnOpenFadeInOutBlackWallTween(0, .5, .5);
  SoundManager::GetInstance().PlaySys.OnBGMPlayLoop("Sound_Main_BGM", 1);
  co_await Seconds(.5);

  const StageInfo* info = StageDataInfoSystem::GetPlayStageInfo();
  if (!info) co_return;  // reported by the look-up
  stage.MainStagePhaseTimeSys.OnSetTimer(info->Battle_Time, {&StageMainStagePlaySystem::OnTimeOut});
  Hud().PhaseTimeUISys.OnStartTimeCountMonitor();
  WhenLeft({&Hud().PhaseTimeUISys, &PhaseTimeUISystem::OnStopTimeCountMonitor});
  StagePhaseSystem::OnResetPhase();
  StageStartSystem::OnStageChangeFinish();
  StageBattleStartSystem::OnBattleStart();
  stage.MainStagePhaseTimeSys.OnStartTimerCountDown();
  WhenLeft({&stage.MainStagePhaseTimeSys, &StageMainStagePhaseTimeSystem::OnStopTimerCountDown});
  OnStartPhase();
}

void StageMainStagePlaySystem::OnStartPhase() {
  StageBattleStartSystem::OnBattleStop();
  SkillManager::GetInstance().ActionStopEventSys.OnAllStopStartAndClear();
  PlayerBehaviorAnimationSystem::OnAllPauseStop();
  if (StagePhaseSystem::GetCurrentPhase() == kWon) {
    OnVictory();
  } else {
    UpdateManager::GetInstance().StageChangeHandleSys.OnStart(_OnStartPhase());
  }
}

Routine StageMainStagePlaySystem::_OnStartPhase() {
  UpdateManager& events = UpdateManager::GetInstance();
  const int phase = StagePhaseSystem::GetCurrentPhase();
  const int level = StageDataInfoSystem::GetPlayStageLevel();
  const StageInfo* info = StageDataInfoSystem::GetPlayStageInfo();
  if (!info) co_return;
  std::vector<std::string> coming = info->Spawn_Monster_Keys;
  coming.push_back(info->Spawn_Boss_Key);
  ExpectMonsters(coming);
  Hud().StageLevelUISys.OnUpdateUIStageLevelAndPhase();

  if (level <= kLastLevelWithHelpers && phase == 1) StageBeginnerHelperSystem::OnSetFiveHelpers(level);
  SetPhaseMonsterCount(*info, phase);
  events.MonsterDieEventSys.Clear();
  events.MonsterDieEventSys.Add({&StagePhaseSystem::OnMonsterDieToPlusPhaseKillCount});
  events.StageChangeEventSys.Add([&events] { events.MonsterDieEventSys.Clear(); });
  Hud().GoalKillUISys.OnStartMonitoring();
  WhenLeft({&Hud().GoalKillUISys, &GoalKillUISystem::OnStopMonitoring});

  PlayerEntity& owner = *WorldManager::GetInstance().PlayerEnt;
  if (phase >= 2) {
    PlayerBehaviorAnimationSystem::OnAllPlayerIdleForce();
    Interlude::OnPhaseOver();
    co_await Seconds(.5);
    PlaySpawnEffect(owner.Object().WorldPosition());
    PlayerBehaviorAnimationSystem::OnShadowStart(owner);
    co_await Seconds(1);
    PlaySpawnEffect({0, 0});
  }
  PlayerPositionSystem::OnSetPosition(owner, 0, 0);
  PlayerBehaviorAnimationSystem::OnShadowStop(owner);
  if (phase >= 2) Interlude::OnHeroBack();
  co_await Seconds(1);

  MonsterMainStageSpawnSystem::OnStartMainStageSpawn(level);
  if (phase == kLastPhase && HasBoss(*info)) {
    MonsterMainBossSpawnSystem::OnStartMainStageSpawn(info->Spawn_Boss_Key);
    Screen<WorldEffectUIManager>().OnOpenBossWindowUI(MonsterSTOSystem::GetBossName(info->Spawn_Boss_Key),
                                                      MonsterSTOSystem::GetBossLine(info->Spawn_Boss_Key),
                                                      kBossEntrance);
    co_await Seconds(kBossEntrance);
  }
  StageBattleStartSystem::OnBattleStart();
  PlayerBehaviorAnimationSystem::OnAllFindObjectStart();
}

void StageMainStagePlaySystem::SetPhaseMonsterCount(const StageInfo& info, int phase) {
  StagePhaseSystem::OnClearPhaseMonster();
  StagePhaseSystem::OnSetPhaseFullMonster(info.Spawn_Monster_Counts);
  if (phase == kLastPhase && HasBoss(info)) StagePhaseSystem::OnSetPhaseFullMonsterPlus(1);
}

void StageMainStagePlaySystem::OnVictory() {
  UpdateManager::GetInstance().StageChangeHandleSys.OnStart(_OnVictory());
}

Routine StageMainStagePlaySystem::_OnVictory() {
  StageManager& stage = StageManager::GetInstance();
  PlayerBehaviorAnimationSystem::OnAllPlayerIdleForce();
  Interlude::OnVictory();
  stage.MainStagePhaseTimeSys.OnStopTimerCountDown();
  UpdateManager::GetInstance().StageFirstClearEventSys.OnStartAndClear();
  StageSettingSystem::OnClearEvents();
  if (StageBreakThroughSystem::IsBreakThroughTrue()) {
    if (StageCheckSystem::IsFirstClear()) RecordFirstClear();
    StageMainStageLevelSystem::OnSetNextPlayStage();
    Screen<WorldEffectUIManager>().OnOpenVictoryWindowUI(0, Interlude::VictoryWordAt());
  }
  co_await Seconds(.5);
  PlayerEntity& owner = *WorldManager::GetInstance().PlayerEnt;
  PlaySpawnEffect(owner.Object().WorldPosition());
  PlayerBehaviorAnimationSystem::OnShadowStart(owner);
  co_await Seconds(1);
  StageStartSystem::OnStart(StageEnum::MainWorld);
}

void StageMainStagePlaySystem::RecordFirstClear() {
  StageMainStageLevelSystem::OnPlusStageLevel();
  Happened(Moment::FirstClear);
}

void StageMainStagePlaySystem::OnTimeOut() {
  UpdateManager::GetInstance().StageChangeHandleSys.OnStart(_OnTimeOut());
}

Routine StageMainStagePlaySystem::_OnTimeOut() {
  StageManager& stage = StageManager::GetInstance();
  stage.MainStagePhaseTimeSys.OnStopTimerCountDown();
  PlayerBehaviorAnimationSystem::OnAllPlayerIdleForce();
  UpdateManager::GetInstance().StageFirstClearEventSys.OnStartAndClear();
  OnStopStage();
  Screen<PlayerDieUIManager>().OnFadeInOutUITween(.5, 1, .5);
  co_await Seconds(1);
  StageStartSystem::OnStart(StageEnum::MainWorld);
}

void StageMainStagePlaySystem::OnStopStage() {
  MonsterClearSystem::OnMonsterEntityAllClear();
  StageSettingSystem::OnClearEvents();
  StageBattleStartSystem::OnBattleStop();
}

// --- Phases and time

void StagePhaseSystem::OnResetPhase() {
  Container().CurrentPhase = 1;
}
void StagePhaseSystem::OnZeroPhase() {
  Container().CurrentPhase = 0;
}
void StagePhaseSystem::OnPlusPhase() {
  ++Container().CurrentPhase;
}
int StagePhaseSystem::GetCurrentPhase() {
  return Container().CurrentPhase;
}

void StagePhaseSystem::OnClearPhaseMonster() {
  Container().PhaseKillMonster = Container().PhaseFullMonster = 0;
}

void StagePhaseSystem::OnSetPhaseFullMonster(const std::vector<int>& infoSpawnMonsterCounts) {
  OnSetPhaseFullMonsterPlus(std::accumulate(infoSpawnMonsterCounts.begin(), infoSpawnMonsterCounts.end(), 0));
}

void StagePhaseSystem::OnSetPhaseFullMonsterPlus(int count) {
  Container().PhaseFullMonster += count;
}

void StagePhaseSystem::OnMonsterDieToPlusPhaseKillCount() {
  StageContainer& stage = Container();
  if (++stage.PhaseKillMonster < stage.PhaseFullMonster) return;
  OnPlusPhase();
  StageMainStagePlaySystem::OnStartPhase();
}

void StageMainStagePhaseTimeSystem::OnSetTimer(float battleTime, Action timeOut) {
  UpdateManager& events = UpdateManager::GetInstance();
  Container().PhaseRemainTimeSeconds = battleTime;
  events.BattleTimeOutEventSys.OnReplaceEvent(std::move(timeOut));
  events.StageChangeEventSys.Add([&events] { events.BattleTimeOutEventSys.Clear(); });
}

void StageMainStagePhaseTimeSystem::OnStartTimerCountDown() {
  RestartRoutine(handle_, CountDown());
}

Routine StageMainStagePhaseTimeSystem::CountDown() {
  StageContainer& stage = Container();
  do {
    co_await NextFrame();
    stage.PhaseRemainTimeSeconds -= float(GameClock().FrameSeconds());
  } while (stage.PhaseRemainTimeSeconds > 0);
  UpdateManager::GetInstance().BattleTimeOutEventSys.OnStartAndClear();
}

// --- Which stage comes next

bool StageCheckSystem::IsFirstClear() {
  const MainStagePlayData& progress = *GetData::PlayerMainStageData();
  return progress.PlayStageLevel == progress.StageLevel;
}

void StageChangeSystem::OnStageLevelChange(int stageLevel) {
  GetData::PlayerMainStageData()->PlayStageLevel = stageLevel;
}

bool StageBreakThroughSystem::IsBreakThroughTrue() {
  return DataManager::GetInstance().IsStageBreakThrough;
}
void StageBreakThroughSystem::OnUseBreakThrough() {
  DataManager::GetInstance().IsStageBreakThrough = true;
}
void StageBreakThroughSystem::OnNotUseBreakThrough() {
  DataManager::GetInstance().IsStageBreakThrough = false;
}

void StageBreakThroughSystem::OnFirstSet() {
  OnNotUseBreakThrough();
  Hud().BreakThroughUISys.OnStopBreakThrough();
}

}  // namespace Tessera
