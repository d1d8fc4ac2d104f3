// What a unit does and how it moves change together: these systems set a unit's state and start the animation
// that goes with it, turn it round, and carry out its blow when the animation reaches it.
#pragma once

#include <string>
#include <string_view>

#include "engine/action.h"
#include "engine/component.h"
#include "engine/vec2.h"

namespace Tessera {

class PlayerEntity;

// Unless noted otherwise, nothing happens to a dead unit, and a unit that the joystick moves goes on moving.
namespace PlayerBehaviorAnimationSystem {
void OnIdle(PlayerEntity& entity);
// Also brings a dead unit back to life.
void OnIdleForce(PlayerEntity& entity);
void OnIdleOnlyAnimation(PlayerEntity& entity);
void OnMoveOnlyAnimation(PlayerEntity& entity);
void OnMove(PlayerEntity& entity);  // these three only while the battle runs
void OnFindObject(PlayerEntity& entity);
void OnSkillPlay(PlayerEntity& entity);
void OnFind(PlayerEntity& entity);
void OnAttack(PlayerEntity& entity);
void OnWait(PlayerEntity& entity);
void OnAttackDelay(PlayerEntity& entity, double delay);
void OnDie(PlayerEntity& entity);

// `attackIndex`: which of the three blows, from 0 on.
void OnStartAttackAnim(PlayerEntity& entity, int attackIndex);
void OnStartSkillAttackAnim(PlayerEntity& entity);
void OnStartSkillMagicAnim(PlayerEntity& entity);

// Hides the unit, and shows it again.
void OnShadowStart(PlayerEntity& entity);
void OnShadowStop(PlayerEntity& entity);

void OnPauseStop(PlayerEntity& entity);
void OnAllPauseStop();  // partners go on
void OnAllFindObjectStart();
void OnAllPlayerIdleForce();
}  // namespace PlayerBehaviorAnimationSystem

namespace PlayerAvatarDirectionSystem {
void OnSetDirection(PlayerEntity& entity, Vec2 direction);
void OnSetToSight(PlayerEntity& entity, bool isFlip);  // `isFlip`: to the right
void OnSetDirectionByTargetObject(PlayerEntity& entity);
}  // namespace PlayerAvatarDirectionSystem

// What a blow does is stored when it begins and happens when its animation reaches the moment of the hit.
namespace PlayerAttackHitEventSystem {
void OnSetEventOnce(PlayerEntity& entity, Action action);
void OnStartEventOnce(PlayerEntity& entity);
// Between the two the unit doesn't begin another blow.
void OnSetReady(PlayerEntity& entity);
void OnSetReadyStop(PlayerEntity& entity);
}  // namespace PlayerAttackHitEventSystem

// Hears of the moments in the figure's animations.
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
// The small step forward with each blow.
void OnPlayRush(PlayerEntity& entity);
}  // namespace PlayerAttackRushSystem

// The joystick moves the player's own character.
class PlayerCustomMoveSystem {
 public:
  Vec2 Direction;  // where the joystick points; its length is at most 1

  void OnCustomMove();
  void SetCustomMoveStart();
  void SetCustomMoveEnd();
};

}  // namespace Tessera
