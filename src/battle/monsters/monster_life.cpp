#include "battle/monsters/monster_life.h"

#include <algorithm>
#include <cmath>

#include "battle/monsters/monster_behavior.h"
#include "battle/monsters/monster_entity.h"
#include "battle/show/fall_show.h"
#include "battle/show/hit_show.h"
#include "battle/stage/stage_kinds.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_labels.h"
#include "battle/world_manager.h"
#include "core/screens/ui_manager.h"
#include "engine/scene_object.h"
#include "engine/view/monster_look.h"
#include "engine/view/renderers.h"
#include "engine/view/world_view.h"
#include "mainscreen/fight/boss_life.h"
#include "stats/formulas/monster_formulas.h"
#include "stats/stat_manager.h"

namespace Tessera {

namespace {

constexpr double kEndlessHp = 99999999999999;
constexpr double kBarGap = .35;  // units above the head
constexpr Colour kEnemyLife{.94f, .25f, .27f};

double HpOf(int level, std::string_view statKey) {
  const StatInfoData* stat =
      StatManager::GetInstance().StatGetSTOSys.GetStatInfoSingle(statKey, StatEnum::HpStat);
  return Calculation::CalculationMonsterHpSystem::GetStageMonsterHp(level, stat ? stat->Start_Value : 1);
}

// Sets at least 1 HP, however much the hero's stats reduce the HP of monsters.
void SetHp(MonsterEntity& monster, double hp) {
  monster.BattleDataUse.SetFullHp(std::max(1., hp));
}

}  // namespace

// --- Initial HP

void MonsterHpSystem::OnSetHp(MonsterEntity& monster, int level, std::string_view statKey) {
  SetHp(monster, HpOf(level, statKey));
}

void MonsterHpSystem::OnSetMainStageMonsterHp(MonsterEntity& monster, int stageLevel,
                                              std::string_view statKey) {
  const double hp = HpOf(stageLevel, statKey);
  const PlayerEntity* owner = WorldManager::GetInstance().PlayerEnt;
  const double less = owner ? owner->BattleDataUse.DecreaseMonsterHpPer : 0;
  SetHp(monster, less > 0 ? std::trunc(hp - less * hp) : hp);
}

void MonsterHpSystem::OnSetEndlessHp(MonsterEntity& monster) {
  SetHp(monster, kEndlessHp);
}

// --- Death

void MonsterDieSystem::OnCheckDie(MonsterEntity& monster, StageEnum stageType) {
  if (!monster.BattleDataUse.IsRemainHp()) OnDieProcess(monster, stageType);
}

void MonsterDieSystem::OnDieProcess(MonsterEntity& monster, StageEnum stageType) {
  monster.BehaviorCom->OnStopBehavior();
  monster.AvatarStatusType = AvatarStatusEnum::Die;
  MonsterFall::Show(monster);
  if (monster.HasBossBar) MonsterWorldHpBarSystem::OnUpdateUI(monster);
  if (monster.IsFake) return monster.OnRelease();

  // If a handler ends the stage and this clears the field, the monster has already been released. Its object
  // may then be in use for another monster.
  const Handle<MonsterEntity> thisLife = monster;
  for (const auto tell : StageKind::Of(stageType).whenMonsterDies) tell(monster);
  if (thisLife) monster.OnRelease();
}

void MonsterClearSystem::OnMonsterEntityAllClear() {
  std::vector<Handle<MonsterEntity>> monsters;
  for (const ObjectEntity* object : WorldManager::GetInstance().ObjectEntList)
    monsters.push_back(object->MonsterEnt);
  // Releasing a monster also releases all decoys, so their handles may be empty.
  for (const Handle<MonsterEntity>& monster : monsters) {
    if (!monster) continue;
    monster->AvatarStatusType = AvatarStatusEnum::Die;
    monster->OnRelease();
  }
}

// --- HP bar

void MonsterWorldHpBarSystem::OnSetHpBarEntity(MonsterEntity& monster) {
  // The bar is a child of the monster and scales with it.
  monster.WorldHPBarEnt = &WorldHpBarEntity::Attach(monster.Object(), monster.WorldHPBarEnt);
  const SpriteRenderer* sprite = monster.MonsterBodySpriteRenderer;
  const double height = sprite ? PictureHeight(sprite->Picture) / kUnitPixels : 3.9;
  monster.WorldHPBarEnt->Object().SetPosition({0, height + kBarGap});
  monster.WorldHPBarEnt->Object().Get<GaugeRenderer>()->Fill = kEnemyLife;
}

void MonsterWorldHpBarSystem::OnSetHpBarHide(MonsterEntity& monster) {
  if (!monster.WorldHPBarEnt) return;
  monster.WorldHPBarEnt->OnHide();
  monster.WorldHPBarEnt->OnSetNotUse();
}

void MonsterWorldHpBarSystem::OnSetBossBar(MonsterEntity& monster) {
  BossLifeUIManager* bar = FindScreen<BossLifeUIManager>();
  if (!bar) return;
  OnSetHpBarHide(monster);
  monster.HasBossBar = true;
  bar->OnOpenUI(MonsterSTOSystem::GetBossName(monster.MonsterKey));
}

void MonsterWorldHpBarSystem::OnUpdateUI(MonsterEntity& monster) {
  if (monster.HasBossBar) {
    BossLifeUIManager& bar = Screen<BossLifeUIManager>();
    bar.OnUpdateFill(monster.BattleDataUse.GetHpFillAmount());
    if (monster.FlashWhiteCom->LastBlow.isProminent) bar.OnHit();
  }
  if (monster.WorldHPBarEnt) monster.WorldHPBarEnt->OnUpdateFill(monster.BattleDataUse.GetHpFillAmount());
}

}  // namespace Tessera
