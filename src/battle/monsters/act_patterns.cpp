#include "battle/monsters/act_patterns.h"

#include <utility>
#include <vector>

#include "battle/monsters/monster_behavior.h"
#include "battle/monsters/monster_entity.h"
#include "battle/monsters/monster_looks.h"
#include "battle/monsters/monster_show.h"
#include "battle/monsters/monster_spawn.h"
#include "battle/monsters/monster_table.h"
#include "battle/world_manager.h"
#include "core/managers/get_data_real_time.h"
#include "engine/physics.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/tween.h"

namespace Tessera {

namespace {

constexpr int kDecoys = 3;

struct FakeMonsters {
  std::vector<Handle<MonsterEntity>> FakeMonsterEntList;
};

void Teleport(MonsterEntity& monster) {
  ShowMonsterSmoke(monster);
  MonsterSpawnRandomPositionSystem::OnSetRandPosition(monster);
  // Otherwise a push in progress, or a move that waits for the physics step, would take the monster back.
  GameTweens().Stop(monster);
  monster.MonsterRigidbody->MovePosition(monster.Object().WorldPosition());
  ShowMonsterAppearing(monster);
}

void Duplicate(MonsterEntity& monster) {
  Teleport(monster);
  monster.TargetKindType = MonsterTargetKindEnum::Around;
  monster.BehaviorCom->OnFind();
  MonsterFakeDuplicationSystem::OnStartFake(monster, kDecoys);
}

}  // namespace

void MonsterActPatternComponent::OnActStart() {
  const std::string& monsterKey = Object().Get<MonsterEntity>()->MonsterKey;
  if (const auto* pattern = MonsterDataInfoSystem::GetActPatternInfo(monsterKey))
    StartRoutine(Act(pattern), *this);
}

Routine MonsterActPatternComponent::Act(const MonsterActPatternInfo* pattern) {
  MonsterEntity& monster = *Object().Get<MonsterEntity>();
  co_await Until([] { return RunData<GetDataRealTime>().IsBattleStart; });
  co_await Seconds(pattern->Start_Time);
  for (;;) {
    switch (pattern->Action_Type) {
      case MonsterPatternActionEnum::RandomTeleport:
        Teleport(monster);
        break;
      case MonsterPatternActionEnum::Duplication:
        Duplicate(monster);
        break;
      case MonsterPatternActionEnum::DamageReflect:
        break;
    }
    co_await Seconds(pattern->Delay_Time);
  }
}

void MonsterFakeDuplicationSystem::OnStartFake(const MonsterEntity& monster, int count) {
  for (int n = 0; n < count; ++n) {
    MonsterEntity& fake = *GetMonsterEntity::Get(monster.MonsterKey);
    fake.IsFake = true;
    fake.TargetKindType = MonsterTargetKindEnum::Around;
    fake.ObjectEnt->TeamNumber = monster.ObjectEnt->TeamNumber;
    fake.BattleDataUse.SetFullHp(1);
    MonsterMoveSpeedSystem::OnSetSpeed(fake, monster.BattleDataUse.MoveSpeed);
    MonsterSizeSystem::OnSetSize(fake, monster.Object().Scale().x);
    MonsterSpawnRandomPositionSystem::OnSetRandPosition(fake);
    WorldObjectListSystem::SetAddList(*fake.ObjectEnt);
    fake.BehaviorCom->OnStartBehavior();  // decoys make no special moves
    ShowMonsterAppearing(fake);
    RunData<FakeMonsters>().FakeMonsterEntList.emplace_back(fake);
  }
}

void MonsterFakeDuplicationSystem::OnStopFakeAll() {
  // Empties the list first, because each release calls this function again.
  for (const Handle<MonsterEntity>& fake : std::exchange(RunData<FakeMonsters>().FakeMonsterEntList, {})) {
    if (!fake) continue;
    ShowMonsterSmoke(*fake);
    fake->OnRelease();
  }
}

}  // namespace Tessera
