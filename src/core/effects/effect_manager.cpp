#include "core/effects/effect_manager.h"

namespace Tessera {

void EffectTargetPositionPlaySystem::OnStartPositionEffect(Vec2, std::string_view, int, bool) {}

void EffectAttachPlaySystem::OnPlayEffect(std::string_view, SceneObject&, int, bool) {}

void EffectObjectOnlyOnePlaySystem::OnAttachAndEffectPlay(std::string_view, ObjectEntity&, bool) {}

EffectEntity* EffectObjectOnlyOnePlaySystem::GetAttachPreLoad(std::string_view, ObjectEntity&, bool) {
  return nullptr;
}

void EffectPlayHandleSystem::OnAddHandle(int effectObjectId, RoutineHandle handle) {
  OnRemoveHandle(effectObjectId);
  handles_[effectObjectId] = handle;
}

void EffectPlayHandleSystem::OnRemoveHandle(int effectObjectId) {
  RoutineHandle* handle = handles_.Find(effectObjectId);
  if (!handle) return;
  handle->Stop();
  handles_.Remove(effectObjectId);
}

void EffectManager::OnInit() {
  IsDone = true;
}

}  // namespace Tessera
