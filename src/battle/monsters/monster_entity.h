// A monster or boss in the world. Monsters are reused: there is one pool for each MonsterKindEnum, and Get()
// gives a monster from it the looks of its key:
//
//   MonsterEntity* monster = GetMonsterEntity::Get("Monster_Mossling");
//   ... place, HP, size, team, drops ...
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
  // Adds the templates of all kinds to the pools.
  static void AddTemplates();

  // Sets up a monster that was taken from its pool and clears the state of its previous use.
  void OnInit(std::string_view key);
  // Call this after a hit that the monster survives.
  void SetBehaviorResume();
  // Removes the monster from the world and returns it to its pool. Also removes all decoys.
  void OnRelease();

  // --- State

  std::string MonsterKey;
  bool IsBoss = false;
  bool HasBossBar = false;  // its HP is shown in the large bar on the screen
  bool IsFake = false;      // a decoy: drops nothing, and its death doesn't count
  bool IsFlip = false;      // faces right
  MonsterKindEnum MonsterKindType = MonsterKindEnum::None;  // set by the template and never reset
  ElementalEnum ElementalType = ElementalEnum::None;
  AvatarStatusEnum AvatarStatusType = AvatarStatusEnum::Idle;
  MonsterTargetKindEnum TargetKindType = MonsterTargetKindEnum::ToPlayer;
  MonsterTargetingComponent TargetingCom;
  double RemainSeconds = 0;  // until the current state ends, if that is timed
  BattleData BattleDataUse;
  std::vector<ItemInventoryData> DropItemList;  // dropped when the monster dies

  // --- Parts of the monster, which exist as long as its object

  SceneObject* BodyTransform = nullptr;  // mirrored while the monster faces right
  Animator* MonsterAnimator = nullptr;
  SpriteRenderer* MonsterBodySpriteRenderer = nullptr;       // not for human monsters
  PlayerCustomSkinComponent* PlayerCustomSkinCom = nullptr;  // human monsters only
  WorldGuildInfoEntity* WorldGuildInfoEnt = nullptr;         // human monsters only
  MonsterBehaviorComponent* BehaviorCom = nullptr;
  MonsterActPatternComponent* ActPatternCom = nullptr;  // not for human monsters
  MonsterFlashWhiteComponent* FlashWhiteCom = nullptr;
  RigidBody* MonsterRigidbody = nullptr;
  Tessera::Collider* Collider = nullptr;
  ObjectEntity* ObjectEnt = nullptr;
  WorldHpBarEntity* WorldHPBarEnt = nullptr;  // nullptr until first needed

 private:
  static void Equip(SceneObject& object, MonsterKindEnum kind);
};

namespace GetMonsterEntity {

// Returns a monster with its looks set, standing still. Returns nullptr if the table has no usable row for
// the key.
MonsterEntity* Get(std::string_view monsterKey);
void OnStartAnimationOrBehavior(MonsterEntity& monster);

}  // namespace GetMonsterEntity

}  // namespace Tessera
