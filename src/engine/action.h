// Callbacks that can be compared, and lists of event handlers.
#pragma once

#include <cstring>
#include <functional>
#include <type_traits>
#include <utility>
#include <vector>

#include "engine/log.h"
#include "engine/tracked.h"

namespace Tessera {

// The number of actions made so far from lambdas and other callables that can't be compared. Each such action
// takes the next number as its identity (see ActionOf).
inline unsigned long& CallablesMade() {
  static unsigned long made = 0;
  return made;
}

// A callable that can be compared. Two actions are equal if they were made from the same member function of
// the same object, or from the same free function. An action made from any other callable equals only its own
// copies.
template <class... Arguments>
class ActionOf {
 public:
  ActionOf() = default;

  template <class Owner, class Base>
  ActionOf(Owner* owner, void (Base::*operation)(Arguments...))
      : call_([owner, operation](Arguments... arguments) { (owner->*operation)(arguments...); }),
        owner_(owner) {
    static_assert(sizeof operation <= sizeof operation_);
    std::memcpy(operation_, &operation, sizeof operation);
  }

  // The action does nothing once the owner has been destroyed or has gone back to its pool.
  template <class Owner, class Base>
  ActionOf(Handle<Owner> owner, void (Base::*operation)(Arguments...)) : ActionOf(owner.Get(), operation) {
    call_ = [owner, operation](Arguments... arguments) {
      if (Owner* alive = owner.Get()) (alive->*operation)(arguments...);
    };
  }

  ActionOf(void (*function)(Arguments...)) : call_(function) {  // NOLINT: implicit on purpose
    std::memcpy(operation_, &function, sizeof function);
  }

  template <class Callable>
  requires std::is_invocable_v<Callable&, Arguments...> &&
      (!std::is_same_v<std::remove_cvref_t<Callable>, ActionOf>)ActionOf(Callable callable)
      : call_(std::move(callable)) {  // NOLINT: implicit on purpose
    operation_[0] = ++CallablesMade();
  }

  explicit operator bool() const { return bool(call_); }
  void operator()(Arguments... arguments) const {
    if (call_) call_(arguments...);
  }
  bool IsOf(const void* owner) const { return owner_ == owner; }
  friend bool operator==(const ActionOf& a, const ActionOf& b) {
    return a.owner_ == b.owner_ && a.operation_[0] == b.operation_[0] && a.operation_[1] == b.operation_[1];
  }

 private:
  std::function<void(Arguments...)> call_;
  const void* owner_ = nullptr;
  unsigned long operation_[2] = {0, 0};
};

using Action = ActionOf<>;

// An ordered list of handlers. Raise() calls them from a copy of the list, so a handler may change the list
// or call Raise() again. If one throws an exception, the others still run.
template <class... Arguments>
class EventList {
 public:
  using Handler = ActionOf<Arguments...>;

  void Add(Handler handler) { handlers_.push_back(std::move(handler)); }
  // Removes the last added handler that equals `handler`. Does nothing if there is none.
  void Remove(const Handler& handler) {
    for (size_t i = handlers_.size(); i-- > 0;) {
      if (!(handlers_[i] == handler)) continue;
      handlers_.erase(handlers_.begin() + i);
      return;
    }
  }
  void Clear() { handlers_.clear(); }
  bool IsEmpty() const { return handlers_.empty(); }
  size_t Count() const { return handlers_.size(); }

  void Raise(Arguments... arguments) const {
    const std::vector<Handler> now = handlers_;
    for (const Handler& handler : now) Guarded("event handler", [&] { handler(arguments...); });
  }

 private:
  std::vector<Handler> handlers_;
};

}  // namespace Tessera
