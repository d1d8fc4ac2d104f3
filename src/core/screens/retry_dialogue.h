// The one question after something outside the game failed or took too long: try again or quit?
//
//   while (!co_await ...) {
//     if (!co_await RetryOrQuit()) co_return;   // the game is ending
//   }
//
// Every wait for the online services comes here in the end, so that no start or save hangs for ever.
#pragma once

#include <memory>
#include <string>

#include "engine/routine.h"

namespace Tessera {

class RetryOrQuit : RoutineWait {
 public:
  // `textKey` names the text that says what went wrong.
  explicit RetryOrQuit(std::string textKey = "Lang_Server_Fail") : textKey_(std::move(textKey)) {}

  bool await_ready() const noexcept { return false; }
  void await_suspend(std::coroutine_handle<Routine::promise_type> code) {
    code.promise().task->wait = this;
    Open();
  }
  // True to try again; false when the player quits, which the dialogue itself has begun by then.
  bool await_resume() const noexcept { return *answer_ == Answer::Retry; }

 private:
  enum class Answer { None, Retry, Quit };
  void Open();
  bool IsOver() override { return *answer_ != Answer::None; }

  std::string textKey_;
  std::shared_ptr<Answer> answer_ = std::make_shared<Answer>(Answer::None);  // the dialogue may outlive this
};

}  // namespace Tessera
