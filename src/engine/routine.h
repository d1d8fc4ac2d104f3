// Routines: flows that take time, written as plain code. A routine runs until it waits and goes on in a later
// frame.
//
//   Routine Welcome() {
//     co_await Seconds(1.5);                       // game time
//     co_await Until([] { return IsLoaded(); });   // tested every frame from the next one on
//     Greet();
//   }
//   StartRoutine(Welcome());
//
// The first step runs inside the start call. Routines go on while their screen is hidden; one started with an
// owner ends with the owner's life. A routine that stops itself, directly or through what it calls, finishes
// its step. It takes arguments by value, or from what outlives it: tables, loaded documents, its owner.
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

// What a routine waits for; lives inside the waiting routine.
struct RoutineWait {
  virtual bool IsOver() = 0;

 protected:
  ~RoutineWait() = default;
};

// One running routine. Only the scheduler looks inside.
class RoutineTask : public Tracked {
 public:
  std::coroutine_handle<Routine::promise_type> code;
  Handle<const Tracked> owner;
  bool hasOwner = false;
  bool isInStep = false;
  bool isOver = false;
  int64_t waitsSinceFrame = 0;
  double wakeTime = 0;          // game time
  RoutineWait* wait = nullptr;  // tested instead of the time when set
};

class RoutineHandle {
 public:
  RoutineHandle() = default;
  // True from before the first step until the end, also while the routine's own step runs; false once
  // stopped.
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
  // Goes on with every routine whose wait is over. Once a frame.
  void RunFrame();
  size_t Count() const { return tasks_.size(); }
  // Ends every routine where it stands.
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
// Ends when `owner` is destroyed or goes back to its pool.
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

// --- What routines wait for

// N seconds of game time; the next frame at the earliest.
class Seconds {
 public:
  explicit Seconds(double seconds) : seconds_(seconds) {}
  bool await_ready() const noexcept { return false; }
  void await_suspend(std::coroutine_handle<Routine::promise_type> code) const;
  void await_resume() const noexcept {}

 private:
  double seconds_;
};

// The next frame, whether game time runs or not.
class NextFrame : RoutineWait {
 public:
  bool await_ready() const noexcept { return false; }
  void await_suspend(std::coroutine_handle<Routine::promise_type> code) { code.promise().task->wait = this; }
  void await_resume() const noexcept {}

 private:
  bool IsOver() override { return true; }
};

// GCC 12 destroys what a condition written inside co_await has captured twice. Handles, numbers and
// references to the routine's own variables don't mind.
template <class Condition>
concept WaitCondition = std::is_trivially_destructible_v<Condition>;

// Until a condition holds.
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

// Until a condition holds or the device was awake for `seconds`; tells whether the condition held. For
// everything that waits on the world outside.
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

// Until another routine has ended.
inline auto Ended(RoutineHandle other) {
  return Until([other] { return !other.IsRunning(); });
}

}  // namespace Tessera
