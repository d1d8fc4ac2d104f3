#include "social/helpers/helper_summon.h"

#include "account/documents/get_data.h"
#include "account/save_load_manager.h"
#include "battle/effects/effect_manager.h"
#include "battle/effects/object_entity.h"
#include "battle/show/figures.h"
#include "battle/stage/stage_levels.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "contents/content_records.h"
#include "core/data/setting_sto.h"
#include "core/events/update_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/numbers/timed_points.h"
#include "core/screens/alert.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "engine/random.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "mainscreen/fight/player_battle.h"
#include "shop/offers/target_offer_strip.h"
#include "social/helpers/helper_popup.h"
#include "social/ranking/boards.h"
#include "social/ranking/players_around.h"
#include "social/snapshots/battle_snapshots.h"

namespace Tessera {

namespace {

constexpr int kFirstStage = 11;

struct HelperCall {
  RoutineHandle loading;
};

TimedPoints Points() {
  ContentPlayData& saved = *GetData::PlayerContentData();
  return {saved.HelperPoint, saved.HelperLastPointSetDateTime, SettingSTO::HelperMaxPoint,
          SettingSTO::HelperPointChargeSeconds};
}

bool IsFightForHelpers() {
  return RunData<GetDataRealTime>().IsBattleStart &&
         StageDataInfoSystem::GetPlayStageType() == StageEnum::MainWorld &&
         !HelperCheckSystem::IsBeginnerNotPass();
}

bool SpendPoint() {
  if (!Points().Take()) return false;
  HelperRecordSystem::OnCheckPointChargeAndSetDateTime();
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
  HelperTimerUISystem::OnStartTimerAndCounterRefresh();
  return true;
}

Routine Call() {
  if (RankingLoadTimeRecordSystem::IsLoadTimeOver(LeaderboardEnum::StageAround)) {
    RankingStageAroundLoadSystem::OnLoadWaitThenSetToDicAndMyStageRanking();
    co_await Until(RankingStageAroundLoadSystem::IsComplete);
  }
  if (!RankingCheckSystem::IsHaveStageAround()) {
    Alert::FlowNotice::Key("Lang_Server_Fail");
    co_return;
  }
  const RankingPick pick = RankingStageAroundRecordSystem::GetOutHelperRecordPick();
  const std::string& id = pick.PlayfabId;
  if (!id.empty() && !GetOnlineBattleData(id)) {
    ServerPlayerOnlineBattleDataLoadSystem::OnWaitLoadThenAddToDic(id);
    co_await Until([&id] { return ServerPlayerOnlineBattleDataLoadSystem::IsComplete(id); });
  }
  // Wait for a fight: the stage may have ended in the meantime, and helpers can also be called from the town.
  co_await Until(IsFightForHelpers);
  if (!SpendPoint()) co_return;
  if (const OnlineBattleData* snapshot = GetOnlineBattleData(id))
    HelperSpawnSystem::SetSpawnRanker(*snapshot, pick.Ranking);
  else
    HelperSpawnSystem::SetSpawnBot();
}

constexpr double kSize = .8;  // large enough to notice, but smaller than the hero

Routine ShowArrival(PlayerEntity* helper) {
  co_await NextFrame();  // by then, the helper's picture has its place on the field
  EffectTargetPositionPlaySystem::OnStartPositionEffect(Figure::Of(*helper->ObjectEnt).Place(),
                                                        "Effect_Player_Spawn", 0, false, {kSize});
}

void SpawnHelper(const OnlineBattleData& snapshot) {
  constexpr Vec2 kBesideHero{1.6, .4};
  const Vec2 hero = WorldManager::GetInstance().PlayerEnt->Object().WorldPosition();
  const Vec2 place{hero.x + (hero.x < 0 ? kBesideHero.x : -kBesideHero.x), hero.y + kBesideHero.y};
  PlayerEntity& helper = SpawnFromSnapshot(snapshot, {.place = place, .size = kSize});
  StartRoutine(ShowArrival(&helper), helper);
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Other_Player_Join");

  PlayerBattleUIManager& fighters = Screen<PlayerBattleUIManager>();
  fighters.OnOpenUI();
  UpdateManager::GetInstance().StageChangeEvent.Add({&fighters, &PlayerBattleUIManager::OnCloseUI});
  PlayerSpawnSystem::OnBehaviorStartAndObjectFind(helper);
}

}  // namespace

// --- Points

bool HelperCheckSystem::IsHavePoint() {
  return HelperRecordSystem::GetCurrentPoint() > 0;
}
bool HelperCheckSystem::IsBeginnerNotPass() {
  return StageDataInfoSystem::GetPlayStageLevel() < kFirstStage;
}

int HelperRecordSystem::GetCurrentPoint() {
  return Points().held;
}
double HelperRecordSystem::GetNextPointRemainSeconds() {
  return Points().UntilNext();
}
void HelperRecordSystem::OnCheckPointChargeAndSetDateTime() {
  Points().Charge();
}

// --- Calling

void HelperSpawnSystem::OnCheckAndSpawn() {
  if (!HelperCheckSystem::IsHavePoint()) return Alert::FlowNotice::Key("Lang_Helper_Alert_Not_Enough_Point");
  RestartRoutine(RunData<HelperCall>().loading, Call());
}

void HelperSpawnSystem::SetSpawnRanker(const OnlineBattleData& onlineBattleData, int otherPlayerRanking) {
  SpawnHelper(onlineBattleData);
  // Hide the strip of offers until the stage changes.
  Screen<ShopTargetMainGuideUIManager>().OnCloseUI();
  UpdateManager::GetInstance().StageChangeEvent.Add(Opens<ShopTargetMainGuideUIManager>);
  Alert::FlowNotice::Text(GetWord::Key("Lang_Helper_Alert_Appear", {std::to_string(otherPlayerRanking)}));
}

void HelperSpawnSystem::SetSpawnBot() {
  constexpr double kWeakest = .9, kStrongest = 1.1;
  SpawnHelper(
      MakeBotSnapshot("HELPER" + std::to_string(Chance().Whole(10'000, 99'999)), kWeakest, kStrongest));
  Alert::FlowNotice::Key("Lang_Helper_Alert_None_Appear");
}

}  // namespace Tessera
