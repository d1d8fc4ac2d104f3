#include "core/screens/retry_dialogue.h"

#include "engine/log.h"

namespace Tessera {

void RetryOrQuit::Open() {
  LogWarning("nobody can be asked: " + textKey_);
  *answer_ = Answer::Quit;
}

}  // namespace Tessera
