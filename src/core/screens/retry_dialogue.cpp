#include "core/screens/retry_dialogue.h"

#include "engine/log.h"

namespace Tessera {

void AskPlayer::Open() {
  LogWarning("nobody can be asked: " + question_.text);
  *answer_ = Answer::Refused;
}

RetryOrQuit::RetryOrQuit(std::string_view textKey) : AskPlayer({"", std::string(textKey), "", ""}) {}

bool RetryOrQuit::await_resume() const {
  return AskPlayer::await_resume();
}

}  // namespace Tessera
