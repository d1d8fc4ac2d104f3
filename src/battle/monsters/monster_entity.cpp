#include "battle/monsters/monster_entity.h"

#include <algorithm>
#include <iterator>

#include "battle/effects/object_pool_manager.h"
#include "battle/monsters/act_patterns.h"
#include "battle/monsters/monster_behavior.h"
#include "battle/monsters/monster_looks.h"
#include "battle/monsters/monster_manager.h"
#include "battle/monsters/monster_table.h"
#include "battle/show/hit_show.h"
#include "battle/show/picture_placement.h"
#include "battle/units/unit_labels.h"
#include "battle/units/unit_looks.h"
#include "battle/world_manager.h"
#include "core/data/custom_log.h"
#include "core/screens/ui_manager.h"
#include "core/text/language_system.h"
#include "engine/object_pool.h"
#include "engine/physics.h"
#include "engine/scene_object.h"
#include "engine/view/animator.h"
#include "engine/view/renderers.h"
#include "engine/view/rig_renderer.h"
#include "engine/view/world_view.h"
#include "mainscreen/fight/boss_life.h"

namespace Tessera {

namespace {

// Collider of a human monster of size 1, in world units. Like the hero's, it covers only the ground under the
// feet.
constexpr Vec2 kBodyHalf{.8 * kFigureSize, .25}, kBodyOffset{0, .2};
constexpr double kFamilyHeight = 4.5;

void EquipHuman(MonsterEntity& monster, SceneObject& object, SceneObject& body) {
  monster.MonsterAnimator = &body.Add<Animator>("hero");
  body.Add<RigRenderer>();
  monster.PlayerCustomSkinCom = &body.Add<PlayerCustomSkinComponent>();
  SceneObject& family = SceneObject::Create("Family", &object);
  family.SetPosition({0, kFamilyHeight});
  monster.WorldGuildInfoEnt = &WorldGuildInfoEntity::Equip(family);
  monster.BehaviorCom = &object.Add<MonsterHumanBehaviorComponent>();
}

void EquipPicture(MonsterEntity& monster, SceneObject& object, SceneObject& body) {
  monster.MonsterAnimator = &body.Add<Animator>("monster");
  monster.MonsterBodySpriteRenderer = &body.Add<SpriteRenderer>();
  monster.BehaviorCom = &object.Add<MonsterAnimationComponent>();
  monster.ActPatternCom = &object.Add<MonsterActPatternComponent>();
}

struct MonsterKind {
  MonsterKindEnum type;
  std::string_view pool;
  void (*equip)(MonsterEntity& monster, SceneObject& object, SceneObject& body);
};
constexpr MonsterKind kKinds[] = {{MonsterKindEnum::Human, "Monster_Human", EquipHuman},
                                  {MonsterKindEnum::Sprite, "Monster", EquipPicture},
                                  {MonsterKindEnum::SpriteSheet, "Monster_Sprite_Sheet", EquipPicture}};
static_assert(std::size(kKinds) == EnumCount<MonsterKindEnum>() - 1, "each kind but None has its row");

const MonsterKind* KindOf(MonsterKindEnum type) {
  const auto* found = std::ranges::find(kKinds, type, &MonsterKind::type);
  return found == std::end(kKinds) ? nullptr : found;
}

}  // namespace

void MonsterEntity::AddTemplates() {
  for (const MonsterKind& kind : kKinds)
    GamePools().AddTemplate(kind.pool, [type = kind.type](SceneObject& object) { Equip(object, type); });
}

void MonsterEntity::Equip(SceneObject& object, MonsterKindEnum kind) {
  object.AddTag("ObjectEntity");
  MonsterEntity& monster = object.Add<MonsterEntity>();
  monster.MonsterKindType = kind;
  object.Add<SortingGroup>();
  monster.MonsterRigidbody = &object.Add<RigidBody>();
  monster.Collider = &object.Add<Tessera::Collider>(Collider::Shape::Box, kBodyHalf, kBodyOffset);
  monster.Collider->SetTrigger(true);  // otherwise a crowd could trap the hero
  monster.ObjectEnt = &object.Add<ObjectEntity>();
  monster.FlashWhiteCom = &object.Add<MonsterFlashWhiteComponent>();
  object.Add<PicturePlacement>();
  monster.BodyTransform = &SceneObject::Create("Body", &object);
  KindOf(kind)->equip(monster, object, *monster.BodyTransform);
}

void MonsterEntity::OnInit(std::string_view key) {
  MonsterKey = key;
  IsBoss = HasBossBar = IsFake = IsFlip = false;
  ElementalType = ElementalEnum::None;
  AvatarStatusType = AvatarStatusEnum::Idle;
  TargetKindType = MonsterTargetKindEnum::ToPlayer;
  TargetingCom = {};
  RemainSeconds = 0;
  BattleDataUse = {};
  DropItemList.clear();
  BodyTransform->SetScale(1);
  BodyTransform->SetPosition({});
  ObjectEnt->OnSetMonster(this);
}

void MonsterEntity::SetBehaviorResume() {
  BehaviorCom->OnResume();
}

void MonsterEntity::OnRelease() {
  BehaviorCom->OnStopBehavior();
  if (WorldHPBarEnt) WorldHPBarEnt->OnHide();
  if (HasBossBar) Screen<BossLifeUIManager>().OnCloseUI();
  if (WorldGuildInfoEnt) WorldGuildInfoEnt->OnHide();
  WorldObjectListSystem::SetDeleteList(*ObjectEnt);
  ObjectPoolManager::GetInstance().ReleasePrefab(Object());
  MonsterFakeDuplicationSystem::OnStopFakeAll();
}

MonsterEntity* GetMonsterEntity::Get(std::string_view monsterKey) {
  const MonsterInfo* info = MonsterDataInfoSystem::GetMonsterInfo(monsterKey);
  if (!info) return nullptr;
  const MonsterKind* kind = KindOf(info->Monster_Kind_Type);
  if (!kind) {
    CustomLog::ErrorStop("Get Monster Entity Fail : " + std::string(monsterKey));
    return nullptr;
  }
  if (kind->type == MonsterKindEnum::Sprite && IsBlank(info->Monster_Image_Address)) {
    CustomLog::DevelopWarning("OnCreateMonsterEntity Fault Key");
    return nullptr;
  }
  MonsterEntity& monster = *ObjectPoolManager::GetInstance().GetPrefab(kind->pool).Get<MonsterEntity>();
  monster.OnInit(monsterKey);
  monster.ElementalType = info->Elemental_Type;
  if (monster.PlayerCustomSkinCom) {
    MonsterHumanSkinSystem::OnSetSkin(monster, monsterKey);
  } else {
    MonsterSpriteSheetAnimationChangeSystem::OnSetAnimation(monster, info->Monster_Image_Address);
  }
  return &monster;
}

void GetMonsterEntity::OnStartAnimationOrBehavior(MonsterEntity& monster) {
  monster.BehaviorCom->OnStartBehavior();
  if (monster.ActPatternCom) monster.ActPatternCom->OnActStart();
}

}  // namespace Tessera
