#include "contents/wheel/wheel_duel.h"

#include <algorithm>
#include <string>

#include "account/save_load_manager.h"
#include "battle/monsters/monster_life.h"
#include "battle/monsters/monster_looks.h"
#include "battle/monsters/monster_spawn.h"
#include "battle/monsters/monster_table.h"
#include "battle/stage/stage_course.h"
#include "battle/stage/stage_kinds.h"
#include "battle/stage/stage_levels.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_spawn.h"
#include "battle/world_manager.h"
#include "contents/wheel/wheel_rules.h"
#include "core/events/update_manager.h"
#include "core/screens/alert.h"
#include "core/screens/server_loading.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/random.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "items/item_adding.h"
#include "items/popups/reward_popup.h"
#include "mainscreen/fight/player_battle.h"
#include "mainscreen/fight/world_effect.h"
#include "social/ranking/boards.h"
#include "social/ranking/players_around.h"
#include "social/snapshots/battle_snapshots.h"
#include "stats/formulas/stage_rewards.h"

namespace Tessera {

namespace {

constexpr float kBattleTime = 30;
constexpr int kRivalTeam = 3;
constexpr double kHeadStart = 1;  // seconds; the rival moves first

struct DungeonBattlePlayerPickResult {
  int StageLevel = 1;
  OnlineBattleData BattleData;
};

DungeonBattlePlayerPickResult& Rival() {
  return RunData<DungeonBattlePlayerPickResult>();
}

struct RivalSearch {
  ServerWait waiting;
};

bool IsListOld() {
  return RankingLoadTimeRecordSystem::IsLoadTimeOver(LeaderboardEnum::StageAround);
}

// Finds a rival: a player with a similar rank or, if none can be loaded, a bot of similar strength on this
// player's highest stage.
Routine AskForRival() {
  if (IsListOld()) RankingStageAroundLoadSystem::OnLoadWaitThenSetToDicAndMyStageRanking();
  co_await Until(RankingStageAroundLoadSystem::IsComplete);
  const RankingPick pick = RankingStageAroundRecordSystem::GetOutDungeonBattlePlayerPick();
  const std::string& id = pick.PlayfabId;
  if (!id.empty() && !IsListOld() && !GetOnlineBattleData(id)) {
    ServerPlayerOnlineBattleDataLoadSystem::OnWaitLoadThenAddToDic(id);
    co_await Until([&id] { return ServerPlayerOnlineBattleDataLoadSystem::IsComplete(id); });
  }
  if (const OnlineBattleData* his = id.empty() ? nullptr : GetOnlineBattleData(id)) {
    Rival() = {std::max(1, pick.StageLevel), *his};  // players report their own stage, so it may be invalid
  } else {
    const std::string name = "USER" + std::to_string(Chance().Whole(1000000, 9999999));
    Rival() = {StageDataInfoSystem::GetMaxPlayStage(), MakeBotSnapshot(name, .8, 1)};
  }
  RunData<RivalSearch>().waiting.Stop();
}

Routine LookForRival() {
  co_await Seconds(.5);
  if (StageTypeSystem::OnGet() != StageEnum::DungeonBattle) co_return;  // the player has left
  ServerWait& waiting = RunData<RivalSearch>().waiting;
  waiting.Start(AskForRival(), *WorldManager::GetInstance().PlayerEnt);
  UpdateManager::GetInstance().StageChangeEvent.Add([&waiting] { waiting.Stop(); });
  co_await Until([&waiting] { return !waiting.IsRunning(); });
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
      SpawnFromSnapshot(Rival().BattleData, {.team = kRivalTeam, .place = Vec2{-hero.x, -hero.y}});
  MonsterDungeonBattleSpawnSystem::OnStartMainStageCopyMonsterSpawn(Rival().StageLevel);

  PlayerBattleUIManager& fighters = Screen<PlayerBattleUIManager>();
  fighters.OnOpenUI();
  UpdateManager::GetInstance().StageChangeEvent.Add({&fighters, &PlayerBattleUIManager::OnCloseUI});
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

void End(bool isVictory) {
  const SpinRewardInfo* sector = SpinKingInfoSystem::GetSpinDungeonBattleRewardInfo();
  if (!sector) return;
  if (isVictory) StageRewardSystem::OnGive(sector->Reward_Item_Pack_Key);
  const ItemList gold =
      Calculation::CalculationSpinKingStageGoldRewardSystem::GetClearStageGoldRewardPerAndMonsterCountAmount(
          float(sector->Stage_Gold_Per));
  ItemToInventorySystem::OnAddItemListToInventory(gold);
  ItemList& shown = RunData<StageContainer>().RewardItemList;
  shown.insert(shown.begin(), gold.begin(), gold.end());
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
  UpdateManager::GetInstance().StageChangeEvent.Add([] { Screen<ToastGetItemPopupUIManager>().OnCloseUI(); });
}

void Win() {
  Screen<WorldEffectUIManager>().OnOpenVictoryWindowUI(1);
  End(true);
}
void Lose() {
  MonsterClearSystem::OnMonsterEntityAllClear();
  Screen<WorldEffectUIManager>().OnOpenLoseWindowUI(1);
  End(false);
}

}  // namespace

void MonsterDungeonBattleSpawnSystem::OnStartMainStageCopyMonsterSpawn(int stageLevel) {
  const StageInfo* stage = StageDataInfoSystem::GetStageInfo(stageLevel);
  if (!stage) return;
  for (size_t i = 0; i < stage->Spawn_Monster_Keys.size(); ++i) {
    const MonsterInfo* info = MonsterDataInfoSystem::GetMonsterInfo(stage->Spawn_Monster_Keys[i]);
    if (!info || info->Monster_Kind_Type == MonsterKindEnum::Sprite) continue;
    for (int n = 0; n < stage->Spawn_Monster_Counts[i]; ++n)
      SpawnMonster(StageKind::Of(StageEnum::DungeonBattle).monsters,
                   {stage->Spawn_Monster_Keys[i], stage->Spawn_Monster_Stat_Keys[i], stageLevel,
                    stage->Spawn_Monster_Size[i]});
  }
}

const StageCourse StageDungeonBattlePlaySystem::kCourse{
    .prepare = LookForRival,
    .find = Find,
    .music = "Sound_Main_BGM",
    .wall = {0, .5, .5},
    .beginPhase = PlaceHero,
    .untilEnemies = .5,
    .bringEnemies = BringRival,
    .beginFight = CallToFight,
    .hasKillCounter = true,
    .win = {.atOnce = Win, .untilReward = 1, .untilPicture = 1, .fade = {1, .5, 0}},
    .loss = {.atOnce = Lose, .untilReward = 1, .untilPicture = 1, .fade = {1, .5, 0}},
};

}  // namespace Tessera
