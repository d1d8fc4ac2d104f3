#include "battle/show/victory_exit.h"

#include "battle/effects/effect_manager.h"
#include "battle/effects/object_pool_manager.h"
#include "battle/show/fight_look.h"
#include "battle/show/figures.h"
#include "battle/units/player_entity.h"
#include "engine/scene_object.h"
#include "engine/tween.h"
#include "engine/view/animator.h"
#include "engine/view/renderers.h"
#include "engine/view/rig_renderer.h"

namespace Tessera {

using namespace FightLook;

void VictoryExit::Equip(SceneObject& object) {
  object.Add<VictoryExit>();
  object.Add<Animator>("hero");
  object.Add<RigRenderer>();
}

void VictoryExit::Show(const PlayerEntity& unit, double later, double height) {
  SceneObject& object = ObjectPoolManager::GetInstance().GetPrefab("VictoryExit");
  const double size = unit.Object().Scale().y;
  const Figure figure = Figure::Of(*unit.ObjectEnt);
  object.SetPosition(figure.Place());
  object.SetScale({figure.IsSeenRight() ? -size : size, size});
  RigRenderer& shown = *unit.PlayerBody->Get<RigRenderer>();
  object.Get<RigRenderer>()->DressAs(shown);
  shown.Tint.alpha = 0;  // otherwise the unit would appear twice
  object.Get<Animator>()->Speed = unit.RigAnimator->Speed;
  object.Get<Animator>()->SetTrigger("OnCheer");
  VictoryExit& exit = *object.Get<VictoryExit>();
  StartRoutine(exit.Leave(later, height), exit);
}

Routine VictoryExit::Leave(double later, double height) {
  co_await Seconds(kExitAt + later);
  Object().Get<Animator>()->SetTrigger("OnLeap");
  RigRenderer& picture = *Object().Get<RigRenderer>();
  GameTweens().Start(picture, 0, height, kExitHop, [&picture](double up) { picture.Shift.y = up; });
  co_await Seconds(kExitHop);
  EffectTargetPositionPlaySystem::OnStartPositionEffect(Object().Position(), "Effect_Player_Spawn", 0, false,
                                                        {Object().Scale().y});
  ObjectPoolManager::GetInstance().ReleasePrefab(Object());
}

}  // namespace Tessera
