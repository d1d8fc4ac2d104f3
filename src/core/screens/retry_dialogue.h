// Questions that a routine asks the player and waits for.
//
//   if (co_await AskPlayer({title, text, accept, reject})) ...
//
//   while (!isLoaded) {
//     ...
//     if (!isLoaded && !co_await RetryOrQuit()) co_return;   // the game is ending
//   }
//
// Every wait for the online services ends in RetryOrQuit, so that no start or save hangs for ever.
#pragma once

#include <memory>
#include <string>

#include "engine/routine.h"

namespace Tessera {

class AskPlayer : RoutineWait {
 public:
  struct Question {
    std::string title, text, accept, reject;  // ready texts
  };
  explicit AskPlayer(Question question) : question_(std::move(question)) {}

  bool await_ready() const noexcept { return false; }
  void await_suspend(std::coroutine_handle<Routine::promise_type> code) {
    code.promise().task->wait = this;
    Open();
  }
  // True when accepted. Closing the question without an answer refuses.
  bool await_resume() const { return *answer_ == Answer::Accepted; }

 private:
  enum class Answer { None, Accepted, Refused };
  void Open();
  bool IsOver() override { return *answer_ != Answer::None; }

  Question question_;
  std::shared_ptr<Answer> answer_ = std::make_shared<Answer>(Answer::None);  // the dialogue may outlive this
};

// After something outside the game failed or took too long: try again, or quit?
class RetryOrQuit : public AskPlayer {
 public:
  // `textKey` names the text that says what went wrong.
  explicit RetryOrQuit(std::string_view textKey = "Lang_Server_Fail");
  // False when the player quits; the game is ending by then.
  bool await_resume() const;
};

}  // namespace Tessera
