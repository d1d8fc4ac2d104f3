#include "skills/skill_action_events.h"

#include "battle/effects/object_entity.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"

namespace Tessera {

EventList<>* SkillActionEventSystem::Find(PlayerEntity& entity, std::string_view skillKey) const {
  return (entity.PlayerSkillCom->*registry_).Find(skillKey);
}

void SkillActionEventSystem::OnAddEvent(PlayerEntity& entity, std::string_view skillKey, Action action) {
  (entity.PlayerSkillCom->*registry_)[skillKey].Add(std::move(action));
}

void SkillActionEventSystem::OnClear(PlayerEntity& entity, std::string_view skillKey) {
  if (EventList<>* actions = Find(entity, skillKey)) actions->Clear();
}

void SkillActionOnceEventSystem::OnStartAndClear(PlayerEntity& entity, std::string_view skillKey) {
  EventList<>* actions = Find(entity, skillKey);
  if (!actions || actions->IsEmpty()) return;
  actions->Raise();
  actions->Clear();
}

void SkillActionStopEventSystem::OnAllStopStartAndClear(PlayerEntity& entity) {
  for (auto& [key, actions] : entity.PlayerSkillCom->SkillActionStopEventDic) {
    actions.Raise();
    actions.Clear();
  }
}

void SkillActionStopEventSystem::OnAllStopStartAndClear() {
  // A copy, in case an action changes the list.
  const std::vector<ObjectEntity*> objects = WorldManager::GetInstance().ObjectEntList;
  for (ObjectEntity* object : objects)
    if (PlayerEntity* unit = object->PlayerEnt.Get()) OnAllStopStartAndClear(*unit);
}

}  // namespace Tessera
