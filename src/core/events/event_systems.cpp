#include "core/events/event_systems.h"

namespace Tessera {

void UpdatePurchaseEventSystem::Clear() {
  success_.Clear();
  fail_.Clear();
}

void UpdatePurchaseEventSystem::Replace(EventList<>& list, Action handler) {
  list.Clear();
  list.Add(std::move(handler));
}

void UpdatePurchaseEventSystem::Raise(EventList<>& list) {
  if (list.IsEmpty()) return;
  EventList<> actions = std::move(list);
  Clear();  // an action may begin the next purchase
  actions.Raise();
}

}  // namespace Tessera
