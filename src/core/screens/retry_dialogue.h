// Lets a routine ask the player and wait for the answer.
//
//   const bool isAccepted = co_await AskPlayer(title, text, accept, reject);
//
//   while (!isLoaded) {
//     ...
//     if (isLoaded) break;
//     const bool isRetried = co_await RetryOrQuit();
//     if (!isRetried) co_return;   // the game is ending
//   }
//
// If a request fails and the game can't continue without it, use RetryOrQuit. Otherwise a start or a save
// could hang forever.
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
  // The texts as they are shown. If `reject` is empty, there is only one button and the player can only
  // accept.
  struct Question {
    std::string title;
    Message text;
    std::string accept, reject;
  };
  AskPlayer(std::string title, Message text, std::string accept, std::string reject)
      : question_{std::move(title), std::move(text), std::move(accept), std::move(reject)} {}

  bool await_ready() const noexcept { return false; }
  void await_suspend(std::coroutine_handle<Routine::promise_type> code);
  // Returns true if the player accepted. Closing the question without an answer counts as a refusal.
  bool await_resume() const { return *answer_ == Answer::Accepted; }

  // Shows a question and calls back with the answer. By default this opens a popup; simulations answer by
  // themselves.
  using Asker = std::function<void(const Question&, std::function<void(bool isAccepted)>)>;
  static void SetAsker(Asker asker);  // an empty asker restores the popups

 private:
  enum class Answer { None, Accepted, Refused };
  bool IsOver() override { return *answer_ != Answer::None; }

  Question question_;
  // Shared with the popup, which may outlive this object.
  std::shared_ptr<Answer> answer_ = std::make_shared<Answer>(Answer::None);
};

// Asks whether to retry or to quit, for example after a request has failed.
class RetryOrQuit : public AskPlayer {
 public:
  // `textKey` names the text that says what went wrong.
  explicit RetryOrQuit(std::string_view textKey = "Lang_Server_Fail");
  // Returns false if the player quits. The game is then already ending.
  bool await_resume() const;
};

// Repeats a request until it succeeds. After each failure the player can retry or quit the game. `Request`
// reports its end in IsComplete or IsFailed.
template <class Request, class Send>
Routine RetryUntilDone(Request& request, Send send) {
  constexpr double kAnswerTimeout = 20;
  while (true) {
    send(request);
    co_await UntilOrTimeout([&] { return request.IsComplete || request.IsFailed; }, kAnswerTimeout);
    if (request.IsComplete) co_return;
    const bool isRetried = co_await RetryOrQuit();
    if (!isRetried) co_return;
  }
}

// Shows why the game can't continue, and quits once the player confirms.
class ShowErrorAndQuit : public AskPlayer {
 public:
  explicit ShowErrorAndQuit(std::string_view textKey);
  void await_resume() const;
};

}  // namespace Tessera
