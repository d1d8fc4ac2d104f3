#include "core/screens/retry_dialogue.h"

#include "engine/log.h"

namespace Tessera {

namespace {

AskPlayer::Asker& CurrentAsker() {
  static AskPlayer::Asker asker = [](const AskPlayer::Question& question, const auto& answer) {
    LogWarning("nobody can be asked: " + question.text);
    answer(false);
  };
  return asker;
}

}  // namespace

void AskPlayer::SetAsker(Asker asker) {
  CurrentAsker() = std::move(asker);
}

void AskPlayer::await_suspend(std::coroutine_handle<Routine::promise_type> code) {
  code.promise().task->wait = this;
  CurrentAsker()(question_, [answer = answer_](bool isAccepted) {
    *answer = isAccepted ? Answer::Accepted : Answer::Refused;
  });
}

RetryOrQuit::RetryOrQuit(std::string_view textKey)
    : AskPlayer(
          {"Lang_Default_Notice", std::string(textKey), "Lang_Default_Retry", "Lang_Default_Game_Exit"}) {}

bool RetryOrQuit::await_resume() const {
  return AskPlayer::await_resume();
}

TellAndQuit::TellAndQuit(std::string_view textKey)
    : AskPlayer("Lang_Default_Notice", std::string(textKey), "Lang_Default_Game_Exit", "") {}

void TellAndQuit::await_resume() const {}

}  // namespace Tessera
