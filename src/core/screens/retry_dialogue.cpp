#include "core/screens/retry_dialogue.h"

#include "core/screens/alert.h"
#include "core/screens/message_popups.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/canvas/platform.h"

namespace Tessera {

namespace {

// Waits until no other question is open, because a new question would dismiss the open one.
Routine AskInTurn(AskPlayer::Question question, Action accept, Action refuse) {
  co_await Until(
      [] { return UIManager::GetInstance().IsDone && !Screen<ChoicePopupUIManager>().IsOpenUI(); });
  Alert::ChoicePopup::Open(question.title, question.text, accept, question.accept, refuse, question.reject,
                           refuse);
}

void AskWithPopup(const AskPlayer::Question& question, std::function<void(bool)> answer) {
  const Action accept = [answer] { answer(true); }, refuse = [answer] { answer(false); };
  if (question.reject.empty())
    return Alert::NoticePopup::OpenFatal(question.title, question.text, accept, question.accept);
  StartRoutine(AskInTurn(question, accept, refuse));
}

AskPlayer::Asker& CurrentAsker() {
  static AskPlayer::Asker asker = AskWithPopup;
  return asker;
}

}  // namespace

void AskPlayer::SetAsker(Asker asker) {
  CurrentAsker() = asker ? std::move(asker) : AskWithPopup;
}

void AskPlayer::await_suspend(std::coroutine_handle<Routine::promise_type> code) {
  code.promise().task->wait = this;
  CurrentAsker()(question_, [answer = answer_](bool isAccepted) {
    *answer = isAccepted ? Answer::Accepted : Answer::Refused;
  });
}

RetryOrQuit::RetryOrQuit(std::string_view textKey)
    : AskPlayer(GetWord::Key("Lang_Default_Notice"), {GetWord::Key(textKey), {Speaker::Bix}},
                GetWord::Key("Lang_Default_Retry"), GetWord::Key("Lang_Default_Game_Exit")) {}

bool RetryOrQuit::await_resume() const {
  const bool isRetry = AskPlayer::await_resume();
  if (isRetry) return true;
  QuitProgram();
  return false;
}

ShowErrorAndQuit::ShowErrorAndQuit(std::string_view textKey)
    : AskPlayer(GetWord::Key("Lang_Default_Notice"), {GetWord::Key(textKey), {Speaker::Bix}},
                GetWord::Key("Lang_Default_Game_Exit"), "") {}

void ShowErrorAndQuit::await_resume() const {
  QuitProgram();
}

}  // namespace Tessera
