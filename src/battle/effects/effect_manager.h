// Short-lived visual effects, played by key: at a place, attached to something for a while, or as the one
// effect of a key that a unit keeps. Nothing plays in power-save mode, and a key that the table lacks plays
// nothing.
//
//   EffectTargetPositionPlaySystem::OnStartPositionEffect(
//       position, "Effect_Monster_Die", entity.ObjectInstanceId, false);
#pragma once

#include <string_view>

#include "battle/effects/object_entity.h"
#include "core/managers/singleton.h"
#include "engine/ordered_map.h"
#include "engine/routine.h"
#include "engine/view/effect_renderer.h"

namespace Tessera {

struct EffectInfo;

// Beside what the table says.
struct EffectLook {
  double size = 1;
  int order = 0;  // above 0 in front of whatever has a lower one
  EffectCast cast;
};

namespace EffectTargetPositionPlaySystem {
// `instanceId` is the owner's, by whom the world finds the effect to stop it early. Gives nullptr when
// nothing plays.
EffectRenderer* OnStartPositionEffect(Vec2 spawnPosition, std::string_view effectKey, int instanceId,
                                      bool isFlip, const EffectLook& look = {});
}  // namespace EffectTargetPositionPlaySystem

namespace EffectAttachPlaySystem {
void OnPlayEffect(std::string_view effectKey, SceneObject& attachTransform, int instanceId, bool isFlip,
                  const EffectLook& look = {});
}  // namespace EffectAttachPlaySystem

// Effects that a unit shows again and again: blows, the trail of a dash, a level gained.
namespace EffectObjectOnlyOnePlaySystem {
void OnAttachAndEffectPlay(std::string_view effectKey, ObjectEntity& objectEntity, bool isFlip);
// Makes the unit's effect ahead of its first use. Gives nullptr when the unit has it already.
EffectEntity* GetAttachPreLoad(std::string_view effectKey, ObjectEntity& objectEntity, bool isFlip);
}  // namespace EffectObjectOnlyOnePlaySystem

// The routine that plays each effect object.
class EffectPlayHandleSystem {
 public:
  explicit EffectPlayHandleSystem(OrderedMap<int, RoutineHandle>& handles) : handles_(handles) {}
  void OnAddHandle(int effectObjectId, RoutineHandle handle);
  void OnRemoveHandle(int effectObjectId);

 private:
  OrderedMap<int, RoutineHandle>& handles_;
};

class EffectManager : public Singleton<EffectManager> {
 public:
  OrderedMap<int, RoutineHandle> EffectPlayHandleDic;  // by the instance id of the effect object
  EffectPlayHandleSystem PlayHandleSys{EffectPlayHandleDic};
};

}  // namespace Tessera
