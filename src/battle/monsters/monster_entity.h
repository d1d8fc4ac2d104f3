// A monster or boss in the world. All come from pools, one for each kind, and are set up anew with every use:
//
//   MonsterEntity* monster = GetMonsterEntity::Get("Monster_Mossling");
//   ... place, life, size, team, drops ...
//   GetMonsterEntity::OnStartAnimationOrBehavior(*monster);
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "battle/monsters/monster_table.h"
#include "battle/monsters/monster_targeting.h"
#include "battle/units/battle_data.h"
#include "battle/units/unit_enums.h"
#include "engine/component.h"
#include "items/item_records.h"

namespace Tessera {

class Animator;
class Collider;
class MonsterActPatternComponent;
class MonsterBehaviorComponent;
class MonsterFlashWhiteComponent;
class ObjectEntity;
class PlayerCustomSkinComponent;
class RigidBody;
class SpriteRenderer;
class WorldGuildInfoEntity;
class WorldHpBarEntity;

class MonsterEntity : public Component {
 public:
  // Makes the templates of all kinds known to the pools.
  static void AddTemplates();

  // Sets up a monster that was taken from its pool: nothing of its last use is left.
  void OnInit(std::string_view key);
  // After every hit that it survives.
  void SetBehaviorResume();
  // Takes it out of the world and gives it back to its pool.
  void OnRelease();

  // --- State

  std::string MonsterKey;
  bool IsBoss = false;
  bool HasBossBar = false;                                  // its life is shown on the screen
  bool IsFake = false;                                      // a decoy: it counts for nothing
  bool IsFlip = false;                                      // it looks to the right
  MonsterKindEnum MonsterKindType = MonsterKindEnum::None;  // stays: that of its template
  ElementalEnum ElementalType = ElementalEnum::None;
  AvatarStatusEnum AvatarStatusType = AvatarStatusEnum::Idle;
  MonsterTargetKindEnum TargetKindType = MonsterTargetKindEnum::ToPlayer;
  MonsterTargetingComponent TargetingCom;
  double RemainSeconds = 0;  // of its present state, where that ends by time
  BattleData BattleDataUse;
  std::vector<ItemInventoryData> DropItemList;  // what it leaves when it dies

  // --- Parts of the monster; they live as long as its object

  SceneObject* BodyTransform = nullptr;  // what is mirrored to look left or right
  Animator* MonsterAnimator = nullptr;
  SpriteRenderer* MonsterBodySpriteRenderer = nullptr;       // pictures only
  PlayerCustomSkinComponent* PlayerCustomSkinCom = nullptr;  // human monsters only
  WorldGuildInfoEntity* WorldGuildInfoEnt = nullptr;         // human monsters only
  MonsterBehaviorComponent* BehaviorCom = nullptr;
  MonsterActPatternComponent* ActPatternCom = nullptr;  // pictures only
  MonsterFlashWhiteComponent* FlashWhiteCom = nullptr;
  RigidBody* MonsterRigidbody = nullptr;
  Tessera::Collider* Collider = nullptr;
  ObjectEntity* ObjectEnt = nullptr;
  WorldHpBarEntity* WorldHPBarEnt = nullptr;  // from its first use on

 private:
  static void Equip(SceneObject& object, MonsterKindEnum kind);
};

namespace GetMonsterEntity {

// A monster of that key, dressed and standing still; nullptr and a report when there is none.
MonsterEntity* Get(std::string_view monsterKey);
void OnStartAnimationOrBehavior(MonsterEntity& monster);

}  // namespace GetMonsterEntity

}  // namespace Tessera
