// What can be done with each list of the event hub. An event either forgets its handlers once they have run,
// or keeps them for the next time; raising an empty list does nothing. Handlers run in the order they were
// added. One that is added to a forgetful list while that list is being raised is forgotten with the others.
#pragma once

#include <utility>

#include "engine/action.h"

namespace Tessera {

class UpdateEventSystem {
 public:
  explicit UpdateEventSystem(EventList<>& list) : list_(list) {}

 protected:
  void Add(Action handler) { list_.Add(std::move(handler)); }
  // Removes the equal handler that was added last.
  void Delete(const Action& handler) { list_.Remove(handler); }
  void Replace(Action handler) {
    list_.Clear();
    list_.Add(std::move(handler));
  }
  void Clear() { list_.Clear(); }
  void RaiseAndKeep() { list_.Raise(); }
  void RaiseAndClear() {
    if (list_.IsEmpty()) return;
    list_.Raise();
    list_.Clear();
  }

 private:
  EventList<>& list_;
};

// An event that any number of features put handlers on.
struct UpdateSharedEventSystem : UpdateEventSystem {
  using UpdateEventSystem::Add, UpdateEventSystem::Delete, UpdateEventSystem::Clear;
  using UpdateEventSystem::UpdateEventSystem;
};

// --- The course of a stage

struct UpdateStageVictoryEventSystem : UpdateEventSystem {
  using UpdateEventSystem::Clear, UpdateEventSystem::UpdateEventSystem;
  void OnReplaceEvent(Action handler) { Replace(std::move(handler)); }
  void OnStartThenClear() { RaiseAndClear(); }
};

struct UpdateStageFailEventSystem : UpdateSharedEventSystem {
  using UpdateSharedEventSystem::UpdateSharedEventSystem;
  void OnStart() { RaiseAndClear(); }
};

struct UpdateStageExitEventSystem : UpdateEventSystem {
  using UpdateEventSystem::UpdateEventSystem;
  void OnReplaceEvent(Action handler) { Replace(std::move(handler)); }
  void OnClear() { Clear(); }
  void OnStartAndClear() { RaiseAndClear(); }
};

struct UpdateStageFirstClearEventSystem : UpdateSharedEventSystem {
  using UpdateSharedEventSystem::UpdateSharedEventSystem;
  void OnStartAndClear() { RaiseAndClear(); }
};

// What must be undone when the stage in play ends.
struct UpdateStageChangeEventSystem : UpdateSharedEventSystem {
  using UpdateSharedEventSystem::UpdateSharedEventSystem;
  void OnStartEventAndClear() { RaiseAndClear(); }
};

struct UpdateBattleKillCountGoalEventSystem : UpdateEventSystem {
  using UpdateEventSystem::Clear, UpdateEventSystem::UpdateEventSystem;
  void OnReplaceEvent(Action handler) { Replace(std::move(handler)); }
  void OnStartEventAndRepeat() { RaiseAndKeep(); }
};

struct UpdateBattleTimeOutEventSystem : UpdateEventSystem {
  using UpdateEventSystem::Clear, UpdateEventSystem::UpdateEventSystem;
  void OnReplaceEvent(Action handler) { Replace(std::move(handler)); }
  void OnStartAndClear() { RaiseAndClear(); }
};

// --- Hits and deaths

struct UpdateMonsterHitEventSystem : UpdateSharedEventSystem {
  using UpdateSharedEventSystem::UpdateSharedEventSystem;
  void OnStartContinue() { RaiseAndKeep(); }
};

struct UpdateMonsterDieEventSystem : UpdateSharedEventSystem {
  using UpdateSharedEventSystem::UpdateSharedEventSystem;
  void OnStartEvent() { RaiseAndKeep(); }
};

struct UpdatePlayerHitEventSystem : UpdateSharedEventSystem {
  using UpdateSharedEventSystem::UpdateSharedEventSystem;
  void OnStartContinue() { RaiseAndKeep(); }
};

struct UpdateOwnerPlayerDieEventSystem : UpdateEventSystem {
  using UpdateEventSystem::Delete, UpdateEventSystem::Clear, UpdateEventSystem::UpdateEventSystem;
  void AddOnce(Action handler) { Replace(std::move(handler)); }
  void OnStartOnce() { RaiseAndClear(); }
};

struct UpdateOtherPlayerDieEventSystem : UpdateEventSystem {
  using UpdateEventSystem::UpdateEventSystem;
  void OnReplaceEvent(Action handler) { Replace(std::move(handler)); }
  void OnRemoveEvent(const Action& handler) { Delete(handler); }
  void OnClear() { Clear(); }
  void OnStartContinue() { RaiseAndKeep(); }
};

struct UpdateSkillBehaviorEndEventSystem : UpdateSharedEventSystem {
  using UpdateSharedEventSystem::UpdateSharedEventSystem;
  void OnStart() { RaiseAndClear(); }
};

// --- Around the battle

struct UpdateLevelUpEventSystem : UpdateSharedEventSystem {
  using UpdateSharedEventSystem::UpdateSharedEventSystem;
  void OnStart() { RaiseAndKeep(); }
};

// The outcome of the purchase under way. Whichever comes ends both.
class UpdatePurchaseEventSystem {
 public:
  UpdatePurchaseEventSystem(EventList<>& success, EventList<>& fail) : success_(success), fail_(fail) {}
  void OnReplaceEvent(Action handler) { Replace(success_, std::move(handler)); }
  void AddFail(Action handler) { Replace(fail_, std::move(handler)); }
  void Clear();
  void OnStart() { Raise(success_); }
  void OnStartFail() { Raise(fail_); }

 private:
  static void Replace(EventList<>& list, Action handler);
  void Raise(EventList<>& list);
  EventList<>&success_, &fail_;
};

struct UpdateAdShowCompleteEventSystem : UpdateEventSystem {
  using UpdateEventSystem::Clear, UpdateEventSystem::UpdateEventSystem;
  void OnReplace(Action handler) { Replace(std::move(handler)); }
  void OnStart() { RaiseAndClear(); }
};

struct UpdateMinutesTimerChangeEventSystem : UpdateSharedEventSystem {
  using UpdateSharedEventSystem::UpdateSharedEventSystem;
  void OnStartEvent() { RaiseAndKeep(); }
};

struct UpdateGlobalMenuChangeEventSystem : UpdateSharedEventSystem {
  using UpdateSharedEventSystem::UpdateSharedEventSystem;
  void OnStartEvent() { RaiseAndKeep(); }
};

struct UpdateAppFocusOnEventSystem : UpdateEventSystem {
  using UpdateEventSystem::UpdateEventSystem;
  void OnReplaceEvent(Action handler) { Replace(std::move(handler)); }
  void OnRemoveEvent(const Action& handler) { Delete(handler); }
  void OnClearEvent() { Clear(); }
  void OnStartEventAndClear() { RaiseAndClear(); }
};

}  // namespace Tessera
