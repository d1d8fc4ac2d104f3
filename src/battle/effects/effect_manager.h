// Plays short visual effects by key: at a position, attached to an object, or as an effect that a unit keeps
// and shows repeatedly. Nothing plays in power-save mode or if the table lacks the key.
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

// Settings for one use of an effect, in addition to its table row.
struct EffectLook {
  double size = 1;
  int order = 0;  // drawing order, see Renderer::Order
  EffectCast cast;
};

namespace EffectTargetPositionPlaySystem {
// `instanceId` identifies the effect's owner, so that WorldEffectListSystem can stop the effect early. It is
// 0 if that isn't needed. Returns nullptr if nothing plays.
EffectRenderer* OnStartPositionEffect(Vec2 spawnPosition, std::string_view effectKey, int instanceId,
                                      bool isFlip, const EffectLook& look = {});
}  // namespace EffectTargetPositionPlaySystem

namespace EffectAttachPlaySystem {
void OnPlayEffect(std::string_view effectKey, SceneObject& attachTransform, int instanceId, bool isFlip,
                  const EffectLook& look = {});
}  // namespace EffectAttachPlaySystem

// Effects that a unit can show repeatedly, such as the trail of its dash. The unit keeps one object for each
// key.
namespace EffectObjectOnlyOnePlaySystem {
void OnAttachAndEffectPlay(std::string_view effectKey, ObjectEntity& objectEntity, bool isFlip);
// Creates the unit's effect before its first use. Returns nullptr if the unit already has it or the table
// lacks the key.
EffectEntity* GetAttachPreLoad(std::string_view effectKey, ObjectEntity& objectEntity, bool isFlip);
}  // namespace EffectObjectOnlyOnePlaySystem

// Keeps the routine that plays each effect object. Removing a routine also stops it.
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
  OrderedMap<int, RoutineHandle> EffectPlayHandleDic;  // key: instance id of the effect object
  EffectPlayHandleSystem PlayHandleSys{EffectPlayHandleDic};
};

}  // namespace Tessera
