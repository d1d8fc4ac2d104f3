#include "contents/world_boss/world_boss_stage.h"

#include <algorithm>
#include <cmath>

#include "battle/monsters/monster_entity.h"
#include "battle/monsters/monster_life.h"
#include "battle/monsters/monster_looks.h"
#include "battle/monsters/monster_spawn.h"
#include "battle/show/picture_placement.h"
#include "battle/show/spot_picker.h"
#include "battle/stage/stage_course.h"
#include "battle/stage/stage_kinds.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "contents/content_records.h"
#include "contents/world_boss/world_boss_patterns.h"
#include "contents/world_boss/world_boss_season.h"
#include "core/encoding/packed_score.h"
#include "core/screens/alert.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "engine/physics.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/view/world_view.h"
#include "mainscreen/fight/battle_bar.h"
#include "quests/quest_tracker.h"

namespace Tessera {

namespace {

constexpr double kUntilFight = 1;
// The boss's picture stays here while the fight moves him. For a smaller boss, SizeFactor() reduces x.
constexpr Vec2 kPicturePosition{1.6, -1.5};
// The boss is made smaller if the screen shows fewer units than this to each side.
constexpr double kFullSizeHalfWidth = 6.3;
constexpr Vec2 kBody{.6, .25};  // half size of the collider; the hero attacks from beside it
constexpr int kBehindAll = -2;  // painting order of the boss: behind even the areas that he marks
// The damage counter shows a rank as the next goal only if the rank takes at most this multiple of the
// expected damage.
constexpr double kMaxGoalFactor = 10;

// --- The next mark of the damage counter

// The next of the numbers 1, 2, 5, 10, 20, 50 and so on above `damage`.
double RoundNumberBeyond(double damage) {
  const double unit = std::pow(10, std::floor(std::log10(std::max(damage, 1.))));
  for (const double digit : {1., 2., 5.})
    if (digit * unit > damage) return digit * unit;
  return 10 * unit;
}

std::optional<DamageMark> NextMark(double damage) {
  const double best = WorldBossLocalRecordSystem::GetRecord().BestDamage;
  if (damage <= best && best > 0) return DamageMark{best, GetWord::Key("Lang_World_Boss_Mark_Best")};
  // The hero's battle power serves as the expected damage until the real damage exceeds it.
  const double expected = std::max(damage, WorldManager::GetInstance().PlayerEnt->BattleDataUse.BattlePower);
  const auto& places = RankingListRecordSystem::GetList(LeaderboardEnum::WorldBoss);
  for (auto place = places.rbegin(); place != places.rend(); ++place) {
    const double rankDamage = RankingIntOrDoubleConvertSystem::GetIntToDouble(place->StatValue);
    if (rankDamage < expected) continue;
    if (rankDamage > expected * kMaxGoalFactor) break;
    return DamageMark{rankDamage,
                      GetWord::Key("Lang_World_Boss_Mark_Rank_N", {std::to_string(place->Position + 1)})};
  }
  return DamageMark{RoundNumberBeyond(expected), GetWord::Key("Lang_World_Boss_Mark_Next")};
}

// --- The fight

std::optional<StageField> Find() {
  if (WorldBossSTO::GetInstance().InfoDic.empty()) return std::nullopt;
  const WorldBossInfo& info = WorldBossDataInfoSystem::GetPlayWorldBossInfo();
  ExpectMonsters({info.Boss_Key});
  return StageField{info.Map_Key, info.Battle_Time};
}

double SizeFactor() {
  return std::min(1., GameWorldView().VisibleHalfWidth() / kFullSizeHalfWidth);
}

double BringBoss(int) {
  const WorldBossInfo& info = WorldBossDataInfoSystem::GetPlayWorldBossInfo();
  if (MonsterEntity* boss = MonsterWorldBossSpawnSystem::OnStartBossSpawn(info)) {
    boss->Object().Get<PicturePlacement>()->Take(
        {.at = {kPicturePosition.x * SizeFactor(), kPicturePosition.y}, .order = kBehindAll}, -1, true);
    boss->Collider->SetSize(kBody);
    auto* patterns = boss->Object().Get<MonsterWorldBossPatternAnimationComponent>();
    if (!patterns) patterns = &boss->Object().Add<MonsterWorldBossPatternAnimationComponent>();
    patterns->OnStartPattern(info.Pattern_Start_Key);
  }
  SoundManager::GetInstance().BattleEffectPlaySys.OnPlay("Sound_World_Boss_Arrive");
  Screen<BattleBarUIManager>().DamageCountSys.OnSetMarks(NextMark);
  return kUntilFight;
}

void BeginFight() {
  QuestTracker::Set(QuestConditionTargetEnum::Content_World_Boss_Count, 1, QuestAddType::Add);
}

Routine RecordDamage() {
  if (!WorldBossDamageRecordLocalSaveSystem::OnCompareToBestDamageSave(RunData<StageContainer>().HitDamage))
    co_return;
  Alert::FlowNotice::Key("Lang_World_Boss_Alert_New_Best_Damage");
  co_await Seconds(1);
}

}  // namespace

MonsterEntity* MonsterWorldBossSpawnSystem::OnStartBossSpawn(const WorldBossInfo& info) {
  return SpawnMonster(StageKind::Of(StageEnum::WorldBoss).boss,
                      {.key = info.Boss_Key, .size = info.Boss_Size * SizeFactor()});
}

const StageCourse StageWorldBossPlaySystem::kCourse{
    .find = Find,
    .untilFirstPhase = 1,
    .untilEnemies = 0,
    .bringEnemies = BringBoss,
    .beginFight = BeginFight,
    .win = {.atOnce = MonsterClearSystem::OnMonsterEntityAllClear,
            .fade = {.25, 2, 1},
            .whileFading = RecordDamage,
            .untilNext = 1},
};

}  // namespace Tessera
