#include "core/screens/retry_dialogue.h"

#include "core/events/moments.h"
#include "core/screens/alert.h"
#include "core/screens/message_popups.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/canvas/platform.h"
#include "engine/run_data.h"

namespace Tessera {

namespace {

struct OpenQuestion {
  bool isOpen = false;
  std::weak_ptr<const void> asker;
};

// Whose routine was stopped, by a pause for instance, needs no answer.
void CloseForgotten() {
  const OpenQuestion& last = RunData<OpenQuestion>();
  if (last.isOpen && last.asker.expired()) Alert::ChoicePopup::Close();
}

// After the question that is open, which would count as refused.
Routine AskInTurn(AskPlayer::Question question, Action accept, Action refuse) {
  co_await Until(
      [] { return UIManager::GetInstance().IsDone && !Screen<ChoicePopupUIManager>().IsOpenUI(); });
  if (question.asker.expired()) co_return;
  RunData<OpenQuestion>() = {true, question.asker};
  Alert::ChoicePopup::Open(question.title, question.text, accept, question.accept, refuse, question.reject,
                           refuse);
}

void AskWithPopup(const AskPlayer::Question& question, std::function<void(bool)> answer) {
  const auto give = [answer](bool isAccepted) {
    return [answer, isAccepted] {
      RunData<OpenQuestion>().isOpen = false;
      answer(isAccepted);
    };
  };
  const Action accept = give(true), refuse = give(false);
  if (question.reject.empty())
    return Alert::NoticePopup::OpenFatal(question.title, question.text, accept, question.accept);
  CloseForgotten();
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
  question_.asker = answer_;
  CurrentAsker()(question_, [asked = std::weak_ptr(answer_)](bool isAccepted) {
    if (const auto answer = asked.lock()) *answer = isAccepted ? Answer::Accepted : Answer::Refused;
  });
}

RetryOrQuit::RetryOrQuit(std::string_view textKey)
    : AskPlayer(GetWord::Key("Lang_Default_Notice"), {GetWord::Key(textKey), {Speaker::Bix}},
                GetWord::Key("Lang_Default_Retry"), GetWord::Key("Lang_Default_Game_Exit")) {}

bool RetryOrQuit::await_resume() const {
  const bool isRetry = AskPlayer::await_resume();
  if (isRetry) return true;
  Happened(Moment::GivingUp);
  QuitProgram();
  return false;
}

TellAndQuit::TellAndQuit(std::string_view textKey)
    : AskPlayer(GetWord::Key("Lang_Default_Notice"), {GetWord::Key(textKey), {Speaker::Bix}},
                GetWord::Key("Lang_Default_Game_Exit"), "") {}

void TellAndQuit::await_resume() const {
  QuitProgram();
}

}  // namespace Tessera
