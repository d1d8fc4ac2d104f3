// A character that fights: the player's own, a partner, a helper or another player's. All are made from the
// pooled template "Player" and share their components and systems; they differ by flags, team and numbers.
//
//   PlayerEntity& guest = FieldFighter({.numbers = numbers, .name = "Guest"});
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

// Who the unit is, for name cards.
struct PlayerPrivateData {
  std::string Nickname;
  int ClassLevel = 0;
  int Level = 0;
  std::string EquipSkinItemKey;
};

// Where the unit wants to go: to a living target, or to a place.
struct PlayerTargetingComponent {
  bool IsObjectTargeting = false;
  Handle<ObjectEntity> TargetObjectEnt;
  bool IsTargeting = false;
  Vec2 MoveTargetPosition;
};

class PlayerEntity : public Component {
 public:
  // Sets up a unit that was taken from the pool: nothing of its last use is left.
  void OnInit();
  // Sets up a figure on a screen, which only shows a look: no numbers, no body, no skills.
  void OnInitAvatar();
  // Units other than the player's own neither push nor are pushed.
  void SetOtherPlayerWallColliderTriggerSet();
  // Ends what the unit is doing, takes it out of the world and gives it back to the pool.
  void OnRelease();

  // Equips an object of the template "Player".
  static void Equip(SceneObject& object);

  // --- State

  AvatarStatusEnum AvatarStatusType = AvatarStatusEnum::None;
  bool AvatarDieAnimationFramePlayEnd = false;  // it lies on the ground
  bool IsOwner = false;                         // the player's own character
  bool IsPartner = false;
  bool IsCustomMove = false;  // the joystick moves it: its state can't be changed meanwhile
  bool IsFlip = false;        // it looks to the right
  bool IsAttackAnimationPlay = false;
  bool IsDashPlay = false;
  double RemainAttackDelay = 0, RemainWaitingDelay = 0, RemainStun = 0;  // seconds
  RigAnimationEnum RigAnimationType = RigAnimationEnum::Idle;
  Tessera::PlayerPrivateData PlayerPrivateData;
  BattleData BattleDataUse;
  double HpFactor = 1;  // on top of what its numbers say: duels last longer
  PlayerTargetingComponent PlayerTargetingCom;
  Action AttackHitAction;  // what the next blow that lands does

  // --- Parts of the unit; they live as long as its object

  SceneObject* PlayerBody = nullptr;  // what is mirrored to look left or right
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
  WorldHpBarEntity* WorldHPBarEnt = nullptr;  // from its first use on
};

}  // namespace Tessera
