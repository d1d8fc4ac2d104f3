// A character: the hero, a partner, a helper, a rival, a townsperson or a figure on a screen. Those that
// fight are made from the pooled template "Player".
//
//   PlayerEntity& guest = SpawnFighter({.numbers = numbers, .name = "Guest"});
//   ...
//   guest.OnRelease();
#pragma once

#include <string>

#include "battle/units/battle_data.h"
#include "battle/units/unit_enums.h"
#include "engine/action.h"
#include "engine/component.h"
#include "engine/vec2.h"

namespace Tessera {

class Animator;
class Collider;
class DialogueUIComponent;
class ObjectEntity;
class PlayerAnimationEventComponent;
class PlayerBehaviorComponent;
class PlayerCustomSkinComponent;
class PlayerNicknameComponent;
class PlayerSkillComponent;
class RigidBody;
class SortingGroup;
class WorldHpBarEntity;

// Data for the unit's card in fights with other players' characters.
struct PlayerPrivateData {
  std::string Nickname;
  int ClassLevel = 0;
  int Level = 0;
  std::string EquipSkinItemKey;
};

// The destination of a unit: a target that it follows, or a fixed place.
struct PlayerTargetingComponent {
  bool IsObjectTargeting = false;
  Handle<ObjectEntity> TargetObjectEnt;
  bool IsTargeting = false;
  Vec2 MoveTargetPosition;
};

class PlayerEntity : public Component {
 public:
  // Prepares a unit that is new or comes from the pool, and clears the state of its previous use.
  void OnInit();
  // Sets up only the looks. Enough for a figure on a screen, which needs no stats, collider or skills.
  void OnInitAvatar();
  // Makes the unit neither push nor be pushed. For all units except the hero.
  void SetOtherPlayerWallColliderTriggerSet();
  // Stops what the unit is doing, removes it from ObjectEntList and returns it to the pool.
  void OnRelease();

  // Adds the components of a unit to a new object.
  static void Equip(SceneObject& object);

  // --- State

  AvatarStatusEnum AvatarStatusType = AvatarStatusEnum::None;
  bool AvatarDieAnimationFramePlayEnd = false;  // the fall is over: the unit lies on the ground
  bool IsOwner = false;                         // the hero
  bool IsPartner = false;
  bool IsCustomMove = false;  // moved by the joystick, which blocks most changes of the state
  bool IsFlip = false;        // faces right
  bool IsAttackAnimationPlay = false;
  bool IsDashPlay = false;
  double RemainAttackDelay = 0, RemainWaitingDelay = 0, RemainStun = 0;  // seconds
  RigAnimationEnum RigAnimationType = RigAnimationEnum::Idle;
  Tessera::PlayerPrivateData PlayerPrivateData;
  BattleData BattleDataUse;
  double HpFactor = 1;  // factor on the HP in its stats; makes duels last longer
  PlayerTargetingComponent PlayerTargetingCom;
  Action AttackHitAction;  // called when the current attack hits

  // --- Parts of the unit, which exist as long as its object

  SceneObject* PlayerBody = nullptr;  // mirrored while the unit faces right
  Animator* RigAnimator = nullptr;
  PlayerAnimationEventComponent* PlayerAnimationEventCom = nullptr;
  PlayerBehaviorComponent* PlayerBehaviorCom = nullptr;
  PlayerCustomSkinComponent* PlayerCustomSkinCom = nullptr;
  PlayerNicknameComponent* PlayerNicknameCom = nullptr;
  DialogueUIComponent* DialogueCom = nullptr;
  PlayerSkillComponent* PlayerSkillCom = nullptr;
  RigidBody* PlayerRigidbody = nullptr;
  Tessera::Collider* Collider = nullptr;
  SortingGroup* SortingGroupCom = nullptr;
  ObjectEntity* ObjectEnt = nullptr;
  WorldHpBarEntity* WorldHPBarEnt = nullptr;  // nullptr until first needed
};

}  // namespace Tessera
