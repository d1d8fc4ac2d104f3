// Callbacks that can be recognised again, and lists of them.
#pragma once

#include <cstring>
#include <functional>
#include <type_traits>
#include <utility>
#include <vector>

#include "engine/log.h"
#include "engine/tracked.h"

namespace Tessera {

// One count for callables of all kinds.
inline unsigned long& CallablesMade() {
  static unsigned long made = 0;
  return made;
}

// A callable that knows whose and which operation it is: two actions made from the same object's same
// operation are equal, and so are two made from the same function. An action made from any other callable
// equals only its own copies.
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

  // Does nothing once that life of the owner is over.
  template <class Owner, class Base>
  ActionOf(Handle<Owner> owner, void (Base::*operation)(Arguments...)) : ActionOf(owner.Get(), operation) {
    call_ = [owner, operation](Arguments... arguments) {
      if (Owner* alive = owner.Get()) (alive->*operation)(arguments...);
    };
  }

  ActionOf(void (*function)(Arguments...)) : call_(function) {  // NOLINT: a function is an action
    std::memcpy(operation_, &function, sizeof function);
  }

  template <class Callable>
  requires std::is_invocable_v<Callable&, Arguments...> &&
      (!std::is_same_v<std::remove_cvref_t<Callable>, ActionOf>)ActionOf(Callable callable)
      : call_(std::move(callable)) {  // NOLINT: a callable is an action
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

// An ordered list of handlers. Raising it runs the handlers that it held at that moment: handlers may add,
// remove, clear or raise again, and a failing one doesn't keep the others from running.
template <class... Arguments>
class EventList {
 public:
  using Handler = ActionOf<Arguments...>;

  void Add(Handler handler) { handlers_.push_back(std::move(handler)); }
  // Removes the equal handler that was added last; nothing when there is none.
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
