// Routines are coroutines: flows that take time, written as plain code. A routine runs until it waits, and
// continues in a later frame.
//
//   Routine Welcome() {
//     co_await Seconds(1.5);                       // game time
//     co_await Until([] { return IsLoaded(); });   // tested every frame from the next one on
//     Greet();
//   }
//   StartRoutine(Welcome());
//
// StartRoutine() runs the first step before it returns. Routines continue while their screen is hidden. A
// routine with an owner ends when the owner is destroyed or goes back to its pool. A routine that stops
// itself, directly or through a function it calls, still runs up to its next wait. Pass arguments by value;
// references are safe only to data that outlives the routine, such as tables and its owner.
//
// In a routine without local variables, don't wait inside a condition, as in `if (co_await ...)`: g++ 12 can
// miscompile this, and the game would crash there. Store the result in a variable first.
#pragma once

#include <coroutine>
#include <cstdint>
#include <memory>
#include <type_traits>
#include <utility>
#include <vector>

#include "engine/tracked.h"

namespace Tessera {

class RoutineTask;

class Routine {
 public:
  struct promise_type {
    RoutineTask* task = nullptr;

    Routine get_return_object() { return Routine(std::coroutine_handle<promise_type>::from_promise(*this)); }
    std::suspend_always initial_suspend() noexcept { return {}; }
    std::suspend_always final_suspend() noexcept { return {}; }
    void return_void() {}
    void unhandled_exception() { throw; }
  };

  Routine(Routine&& other) noexcept : code_(std::exchange(other.code_, {})) {}
  Routine& operator=(Routine&&) = delete;
  ~Routine() {
    if (code_) code_.destroy();
  }

 private:
  friend class Routines;
  explicit Routine(std::coroutine_handle<promise_type> code) : code_(code) {}
  std::coroutine_handle<promise_type> code_;
};

// The condition that a routine waits for. Stored inside the waiting routine.
struct RoutineWait {
  virtual bool IsOver() = 0;

 protected:
  ~RoutineWait() = default;
};

// A running routine. For the scheduler and the waits only.
class RoutineTask : public Tracked {
 public:
  std::coroutine_handle<Routine::promise_type> code;
  Handle<const Tracked> owner;
  bool hasOwner = false;
  bool isInStep = false;
  bool isOver = false;
  int64_t waitsSinceFrame = 0;
  double wakeTime = 0;          // game time
  RoutineWait* wait = nullptr;  // if set, checked instead of wakeTime
};

class RoutineHandle {
 public:
  RoutineHandle() = default;
  // True from just before the first step until the routine ends or is stopped, even inside the routine.
  bool IsRunning() const { return task_ && !task_->isOver; }
  void Stop() {
    if (task_) task_->isOver = true;
  }

 private:
  friend class Routines;
  explicit RoutineHandle(RoutineTask* task) : task_(task) {}
  Handle<RoutineTask> task_;
};

class Routines {
 public:
  ~Routines();
  // The handle is stored in `slot` before the first step runs.
  void Start(RoutineHandle& slot, Routine routine, const Tracked* owner = nullptr);
  // Continues every routine whose wait is over. Called once per frame.
  void RunFrame();
  size_t Count() const { return tasks_.size(); }
  // Ends every routine at once, without running it further.
  void Clear();

 private:
  void Step(RoutineTask& task);
  std::vector<std::unique_ptr<RoutineTask>> tasks_;  // in the order they were started
};

Routines& GameRoutines();

inline RoutineHandle StartRoutine(Routine routine) {
  RoutineHandle handle;
  GameRoutines().Start(handle, std::move(routine));
  return handle;
}
// The routine ends when `owner` is destroyed or goes back to its pool.
inline RoutineHandle StartRoutine(Routine routine, const Tracked& owner) {
  RoutineHandle handle;
  GameRoutines().Start(handle, std::move(routine), &owner);
  return handle;
}
// Stops the routine that `slot` holds and starts the new one in its place.
inline void RestartRoutine(RoutineHandle& slot, Routine routine, const Tracked* owner = nullptr) {
  slot.Stop();
  GameRoutines().Start(slot, std::move(routine), owner);
}

// --- Waits

// Waits for `seconds` of game time, but at least until the next frame.
class Seconds {
 public:
  explicit Seconds(double seconds) : seconds_(seconds) {}
  bool await_ready() const noexcept { return false; }
  void await_suspend(std::coroutine_handle<Routine::promise_type> code) const;
  void await_resume() const noexcept {}

 private:
  double seconds_;
};

// Waits for the next frame, even while game time is stopped.
class NextFrame : RoutineWait {
 public:
  bool await_ready() const noexcept { return false; }
  void await_suspend(std::coroutine_handle<Routine::promise_type> code) { code.promise().task->wait = this; }
  void await_resume() const noexcept {}

 private:
  bool IsOver() override { return true; }
};

// GCC 12 destroys the captures of a lambda inside co_await twice. So a condition may only capture what needs
// no destructor: handles, numbers and references to the routine's own variables.
template <class Condition>
concept WaitCondition = std::is_trivially_destructible_v<Condition>;

// Waits until the condition holds. Tests it in every frame, from the next one on.
template <WaitCondition Condition>
class Until : RoutineWait {
 public:
  explicit Until(Condition condition) : condition_(std::move(condition)) {}
  bool await_ready() const noexcept { return false; }
  void await_suspend(std::coroutine_handle<Routine::promise_type> code) { code.promise().task->wait = this; }
  void await_resume() const noexcept {}

 private:
  bool IsOver() override { return condition_(); }
  Condition condition_;
};

double AwakeTimeNow();

// Waits until the condition holds or the device has been awake for `seconds`. Returns whether the condition
// held.
template <WaitCondition Condition>
class UntilOrTimeout : RoutineWait {
 public:
  UntilOrTimeout(Condition condition, double seconds)
      : condition_(std::move(condition)), deadline_(AwakeTimeNow() + seconds) {}
  bool await_ready() const noexcept { return false; }
  void await_suspend(std::coroutine_handle<Routine::promise_type> code) { code.promise().task->wait = this; }
  bool await_resume() const noexcept { return held_; }

 private:
  bool IsOver() override { return (held_ = condition_()) || AwakeTimeNow() >= deadline_; }
  Condition condition_;
  double deadline_;
  bool held_ = false;
};

// Waits until another routine has ended or was stopped.
inline auto Ended(RoutineHandle other) {
  return Until([other] { return !other.IsRunning(); });
}

}  // namespace Tessera
