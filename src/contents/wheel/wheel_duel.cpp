#include "contents/wheel/wheel_duel.h"

#include <algorithm>
#include <string>

#include "battle/monsters/content_spawns.h"
#include "battle/monsters/monster_looks.h"
#include "battle/stage/stage_course.h"
#include "battle/stage/stage_levels.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_spawn.h"
#include "contents/wheel/wheel_rules.h"
#include "core/events/update_manager.h"
#include "core/screens/alert.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/random.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "items/item_packs.h"
#include "mainscreen/fight/player_battle.h"
#include "mainscreen/fight/world_effect.h"
#include "mainscreen/world_manager.h"
#include "social/ranking/boards.h"
#include "social/ranking/players_around.h"
#include "social/snapshots/battle_snapshots.h"
#include "stats/formulas/stage_rewards.h"

namespace Tessera {

namespace {

constexpr float kBattleTime = 30;
constexpr int kRivalTeam = 3;
constexpr double kHeadStart = 1;  // the rival moves first

struct DungeonBattlePlayerPickResult {
  int StageLevel = 1;
  OnlineBattleData BattleData;
};

DungeonBattlePlayerPickResult& Rival() {
  return RunData<DungeonBattlePlayerPickResult>();
}

// Somebody who stands near the player on the ranking; else somebody much like himself, on his own stage.
Routine LookForRival() {
  co_await Seconds(.5);
  if (RankingLoadTimeRecordSystem::IsLoadTimeOver(LeaderboardEnum::StageAround)) {
    RankingStageAroundLoadSystem::OnLoadWaitThenSetToDicAndMyStageRanking();
    co_await Until(RankingStageAroundLoadSystem::IsComplete);
  }
  const RankingPick pick = RankingStageAroundRecordSystem::GetOutDungeonBattlePlayerPick();
  const std::string& id = pick.PlayfabId;
  if (!id.empty() && !GetOnlineBattleData(id)) {
    ServerPlayerOnlineBattleDataLoadSystem::OnWaitLoadThenAddToDic(id);
    co_await Until([&id] { return ServerPlayerOnlineBattleDataLoadSystem::IsComplete(id); });
  }
  if (const OnlineBattleData* his = id.empty() ? nullptr : GetOnlineBattleData(id)) {
    Rival() = {pick.StageLevel, *his};
  } else {
    const std::string name = "USER" + std::to_string(Chance().Whole(1000000, 9999999));
    Rival() = {StageDataInfoSystem::GetMaxPlayStage(), GetStandIn(name, .8, 1)};
  }
}

std::optional<StageField> Find() {
  const StageInfo* stage = StageDataInfoSystem::GetStageInfo(Rival().StageLevel);
  if (!stage) return std::nullopt;
  ExpectMonsters(stage->Spawn_Monster_Keys);
  return StageField{stage->Map_Key, kBattleTime};
}

void PlaceHero(int) {
  PlayerPositionSystem::OnSetDungeonBattlePosition(*WorldManager::GetInstance().PlayerEnt);
}

double BringRival(int) {
  const Vec2 hero = WorldManager::GetInstance().PlayerEnt->Object().WorldPosition();
  PlayerEntity& rival =
      FieldPlayer(Rival().BattleData, {.team = kRivalTeam, .place = Vec2{-hero.x, -hero.y}});
  MonsterDungeonBattleSpawnSystem::OnStartMainStageCopyMonsterSpawn(Rival().StageLevel);

  PlayerBattleUIManager& fighters = Screen<PlayerBattleUIManager>();
  fighters.OnOpenUI();
  UpdateManager::GetInstance().StageChangeEventSys.Add({&fighters, &PlayerBattleUIManager::OnCloseUI});
  Screen<WorldEffectUIManager>().OnOpenAllAlertWindowUI(
      GetWord::Key(
          "Lang_Content_Dungeon_Battle_Alert_Join",
          {StageMainStageLevelSystem::GetStageName(Rival().StageLevel), Rival().BattleData.Nickname}),
      3);
  StageBattleStartSystem::OnBattleStart();
  PlayerSpawnSystem::OnBehaviorStartAndObjectFind(rival);
  return kHeadStart;
}

void CallToFight() {
  Alert::FlowNotice::Key("Lang_Content_Dungeon_Battle_Alert_Start");
}

void Pay(bool isVictory) {
  const SpinRewardInfo* sector = SpinKingInfoSystem::GetSpinDungeonBattleRewardInfo();
  if (!sector) return;
  ItemList rewards =
      Calculation::CalculationSpinKingStageGoldRewardSystem::GetClearStageGoldRewardPerAndMonsterCountAmount(
          float(sector->Stage_Gold_Per));
  if (isVictory)
    std::ranges::copy(ItemPackSystem::GetItemPackList(sector->Reward_Item_Pack_Key),
                      std::back_inserter(rewards));
  StageRewardSystem::OnGive(rewards);
}

void Win() {
  Screen<WorldEffectUIManager>().OnOpenVictoryWindowUI(1);
  Pay(true);
}
void Lose() {
  Screen<WorldEffectUIManager>().OnOpenLoseWindowUI(1);
  Pay(false);
}

}  // namespace

const StageCourse StageDungeonBattlePlaySystem::kCourse{
    .prepare = LookForRival,
    .find = Find,
    .music = "Sound_Main_BGM",
    .wall = {0, .5, .5},
    .beginPhase = PlaceHero,
    .untilEnemies = .5,
    .bringEnemies = BringRival,
    .beginFight = CallToFight,
    .win = {.atOnce = Win, .untilReward = 1, .untilPicture = 1, .fade = {1, .5, 0}, .untilNext = 1},
    .loss = {.atOnce = Lose, .untilReward = 1, .untilPicture = 1, .fade = {1, .5, 0}, .untilNext = 1},
};

}  // namespace Tessera
