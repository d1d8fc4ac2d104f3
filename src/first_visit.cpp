#include "first_visit.h"

#include <QCoreApplication>
#include <atomic>
#include <cstdio>

#include "battle/stage/stage_records.h"
#include "core/screens/ui_manager.h"
#include "engine/log.h"
#include "engine/run_data.h"
#include "social/nickname_screen.h"

namespace Tessera {

namespace {

// What leads on, whatever is open.
constexpr const char* kTouched[] = {"Google_Login_Button", "Enter_Button", "Accept_Button", "Button_Start"};

std::atomic<int> errors = 0;

}  // namespace

void FirstVisit::Step(double seconds) {
  SetLogWatcher([](LogLevel level, std::string_view) { errors += level == LogLevel::Error; });
  secondsLeft_ -= seconds;
  wait_ -= seconds;
  const bool isFighting = RunData<StageContainer>().CurrentKillCount > 0;
  if (isFighting || secondsLeft_ < 0 || errors > 0) {
    std::printf("%s, %d errors\n", isFighting ? "the first monsters fall" : "the main stage wasn't reached",
                errors.load());
    return QCoreApplication::exit(isFighting && errors == 0 ? 0 : 1);
  }
  if (wait_ > 0) return;
  wait_ = .5;
  auto* naming = FindScreen<NicknameChangeUIManager>();
  if (naming && naming->IsOpenUI()) naming->NicknameInputField->Set("Wren");
  for (const ButtonItem* button : hand_.ReachableButtons())
    for (const char* name : kTouched)
      if (button->objectName() == name) return hand_.Tap(Hand::MiddleOf(*button));
}

}  // namespace Tessera
