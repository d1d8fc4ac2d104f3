#include "engine/routine.h"

#include <algorithm>

#include "engine/clock.h"
#include "engine/log.h"

namespace Tessera {

double AwakeTimeNow() {
  return GameClock().AwakeTime();
}

void Seconds::await_suspend(std::coroutine_handle<Routine::promise_type> code) const {
  RoutineTask& task = *code.promise().task;
  task.wait = nullptr;
  task.wakeTime += seconds_;
}

Routines::~Routines() {
  Clear();
}

void Routines::Clear() {
  for (auto& task : std::exchange(tasks_, {})) task->code.destroy();
}

void Routines::Start(RoutineHandle& slot, Routine routine, const Tracked* owner) {
  auto started = std::make_unique<RoutineTask>();
  RoutineTask& task = *started;
  task.code = std::exchange(routine.code_, {});
  task.code.promise().task = &task;
  task.owner = owner;
  task.hasOwner = owner != nullptr;
  task.wakeTime = GameClock().GameTime();
  tasks_.push_back(std::move(started));
  slot = RoutineHandle(&task);
  Step(task);
}

void Routines::Step(RoutineTask& task) {
  task.isInStep = true;
  const Clock& clock = GameClock();
  task.waitsSinceFrame = clock.FrameNumber();
  // The time by which this frame has overshot a wait counts towards the next wait. Otherwise slow frames
  // would make a series of waits longer.
  const double now = clock.GameTime();
  task.wakeTime = task.wait ? now : std::max(task.wakeTime, now - clock.FrameSeconds());
  const bool isWell = Guarded("routine", [&] { task.code.resume(); });
  task.isInStep = false;
  if (!isWell || task.code.done()) task.isOver = true;
}

void Routines::RunFrame() {
  const Clock& clock = GameClock();
  const int64_t frame = clock.FrameNumber();
  // Frame times add up with rounding errors. Without this tolerance, a wait could end one frame late.
  const double now = clock.GameTime() + 1e-9;

  // Leaves out the routines that are started in this loop: Start() has already run their first step.
  const size_t count = tasks_.size();
  bool anyOver = false;
  for (size_t i = 0; i < count; ++i) {
    RoutineTask& task = *tasks_[i];
    if (task.hasOwner && !task.owner) task.isOver = true;
    if (!task.isOver && !task.isInStep && task.waitsSinceFrame < frame) {
      bool isDue = false;
      if (!task.wait) {
        isDue = now >= task.wakeTime && !clock.IsStopped();
      } else if (!Guarded("routine's condition", [&] { isDue = task.wait->IsOver(); })) {
        task.isOver = true;
      }
      if (isDue) Step(task);
    }
    anyOver |= task.isOver;
  }
  if (!anyOver) return;

  // Ended routines are removed first and destroyed afterwards, because the destructors of their variables may
  // start or stop other routines.
  std::vector<std::unique_ptr<RoutineTask>> ended;
  size_t kept = 0;
  for (size_t i = 0; i < tasks_.size(); ++i) {
    if (tasks_[i]->isOver && !tasks_[i]->isInStep) {
      ended.push_back(std::move(tasks_[i]));
    } else {
      if (kept != i) tasks_[kept] = std::move(tasks_[i]);
      ++kept;
    }
  }
  tasks_.resize(kept);
  for (auto& task : ended) task->code.destroy();
}

}  // namespace Tessera
