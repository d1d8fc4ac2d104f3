// Questions that a routine asks the player and waits for.
//
//   if (co_await AskPlayer(title, text, accept, reject)) ...
//
//   while (!isLoaded) {
//     ...
//     if (!isLoaded && !co_await RetryOrQuit()) co_return;   // the game is ending
//   }
//
// Every wait for the online services without which the game can't go on ends in RetryOrQuit, so that no start
// or save hangs for ever.
#pragma once

#include <functional>
#include <memory>
#include <string>
#include <string_view>

#include "core/screens/alert.h"
#include "engine/routine.h"

namespace Tessera {

class AskPlayer : RoutineWait {
 public:
  // Ready texts. Without `reject` there is one button, and no other way on.
  struct Question {
    std::string title;
    Message text;
    std::string accept, reject;
  };
  AskPlayer(std::string title, Message text, std::string accept, std::string reject)
      : question_{std::move(title), std::move(text), std::move(accept), std::move(reject)} {}

  bool await_ready() const noexcept { return false; }
  void await_suspend(std::coroutine_handle<Routine::promise_type> code);
  // True when accepted. Closing the question without an answer refuses.
  bool await_resume() const { return *answer_ == Answer::Accepted; }

  // Shows a question and calls back with the answer. The popups do it; simulations answer by themselves.
  using Asker = std::function<void(const Question&, std::function<void(bool isAccepted)>)>;
  static void SetAsker(Asker asker);  // none brings the popups back

 private:
  enum class Answer { None, Accepted, Refused };
  bool IsOver() override { return *answer_ != Answer::None; }

  Question question_;
  std::shared_ptr<Answer> answer_ = std::make_shared<Answer>(Answer::None);  // the popup may outlive this
};

// After something outside the game failed or took too long: try again, or quit?
class RetryOrQuit : public AskPlayer {
 public:
  // `textKey` names the text that says what went wrong.
  explicit RetryOrQuit(std::string_view textKey = "Lang_Server_Fail");
  // False when the player quits; the game is ending by then.
  bool await_resume() const;
};

// Sends a request until it has succeeded. The player is asked after each failure; who quits ends the game.
// `Request` tells its end by IsComplete and IsFailed.
template <class Request, class Send>
Routine Insist(Request& request, Send send) {
  constexpr double kLongestAnswer = 20;
  while (true) {
    send(request);
    co_await UntilOrTimeout([&] { return request.IsComplete || request.IsFailed; }, kLongestAnswer);
    if (request.IsComplete || !co_await RetryOrQuit()) co_return;
  }
}

// Tells why the game can't go on; it ends with the player's touch.
class TellAndQuit : public AskPlayer {
 public:
  explicit TellAndQuit(std::string_view textKey);
  void await_resume() const;
};

}  // namespace Tessera
