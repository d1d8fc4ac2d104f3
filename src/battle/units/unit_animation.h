// Changes a unit's state together with its animation, turns it round, and carries out its attack when the
// animation reaches the hit.
#pragma once

#include <string>
#include <string_view>

#include "engine/action.h"
#include "engine/component.h"
#include "engine/vec2.h"

namespace Tessera {

class PlayerEntity;

// Most of these do nothing for a dead unit, and don't stop a unit that the joystick moves.
namespace PlayerBehaviorAnimationSystem {
void OnIdle(PlayerEntity& entity);
// Does the same as OnIdle, even for a unit that is dead or moved by the joystick.
void OnIdleForce(PlayerEntity& entity);
void OnIdleOnlyAnimation(PlayerEntity& entity);
void OnMoveOnlyAnimation(PlayerEntity& entity);
void OnMove(PlayerEntity& entity);  // this and the next two do nothing unless the battle runs
void OnFindObject(PlayerEntity& entity);
void OnSkillPlay(PlayerEntity& entity);
void OnFind(PlayerEntity& entity);
void OnAttack(PlayerEntity& entity);
void OnWait(PlayerEntity& entity);
void OnAttackDelay(PlayerEntity& entity, double delay);
void OnDie(PlayerEntity& entity);

// `attackIndex`: which of the three attack animations, 0 to 2.
void OnStartAttackAnim(PlayerEntity& entity, int attackIndex);
void OnStartSkillAttackAnim(PlayerEntity& entity);
void OnStartSkillMagicAnim(PlayerEntity& entity);

// OnShadowStart hides the unit, OnShadowStop shows it again.
void OnShadowStart(PlayerEntity& entity);
void OnShadowStop(PlayerEntity& entity);

void OnPauseStop(PlayerEntity& entity);
void OnAllPauseStop();  // for all living characters except partners
void OnAllFindObjectStart();
void OnAllPlayerIdleForce();
}  // namespace PlayerBehaviorAnimationSystem

namespace PlayerAvatarDirectionSystem {
void OnSetDirection(PlayerEntity& entity, Vec2 direction);
void OnSetToSight(PlayerEntity& entity, bool isFlip);  // `isFlip`: to the right
void OnSetDirectionByTargetObject(PlayerEntity& entity);
}  // namespace PlayerAvatarDirectionSystem

// Stores the effect of an attack when the attack begins, and applies it when the animation reaches the hit.
namespace PlayerAttackHitEventSystem {
void OnSetEventOnce(PlayerEntity& entity, Action action);
void OnStartEventOnce(PlayerEntity& entity);
// OnSetReady stops the countdown to the next basic attack. OnSetReadyStop lets it continue.
void OnSetReady(PlayerEntity& entity);
void OnSetReadyStop(PlayerEntity& entity);
}  // namespace PlayerAttackHitEventSystem

// Handles two events in the figure's animations: the hit of an attack, and the end of a fall.
class PlayerAnimationEventComponent : public Component {
 public:
  void OnInit(PlayerEntity& entity);
  void OnAttackEvent();
  void OnDieEndEvent();

 private:
  void OnClipEvent(const std::string& name);
  PlayerEntity* playerEnt_ = nullptr;
};

namespace PlayerAttackRushSystem {
// Moves the unit a small step forward with an attack, if the stage's kind has `hasRush`.
void OnPlayRush(PlayerEntity& entity);
}  // namespace PlayerAttackRushSystem

// Lets the player move the hero with the joystick.
class PlayerCustomMoveSystem {
 public:
  Vec2 Direction;  // where the joystick points; its length is at most 1

  void OnCustomMove();
  void SetCustomMoveStart();
  void SetCustomMoveEnd();
};

}  // namespace Tessera
