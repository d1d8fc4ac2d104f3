#include "first_visit.h"

#include <QCoreApplication>
#include <atomic>
#include <cstdio>
#include <cstdlib>
#include <utility>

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

// Figures that aren't drawn don't move, and between the buttons little else does.
bool FirstVisit::IsFightDrawn() {
  constexpr int kLeast = 100;  // changed pixels
  const QImage picture = window_.grabWindow().convertToFormat(QImage::Format_RGB32);
  const int width = picture.width(), height = picture.height();
  const QImage before =
      std::exchange(fight_, picture.copy(width / 4, height * 3 / 10, width / 2, height / 5));
  if (before.size() != fight_.size()) return false;
  int changed = 0;
  for (int y = 0; y < before.height(); ++y)
    for (int x = 0; x < before.width(); ++x)
      changed += std::abs(qGray(before.pixel(x, y)) - qGray(fight_.pixel(x, y))) > 30;
  if (changed > kLeast) return picture.save(picture_.c_str());
  if (--looksLeft_ == 0) LogError("no figures are drawn");
  return false;
}

void FirstVisit::Step(double seconds) {
  SetLogWatcher([](LogLevel level, std::string_view) { errors += level == LogLevel::Error; });
  secondsLeft_ -= seconds;
  wait_ -= seconds;
  const bool isFighting = RunData<StageContainer>().CurrentKillCount > 0;
  bool isDone = isFighting && picture_.empty();
  if (!isDone && wait_ <= 0) {
    wait_ = .5;
    if (Touch())
      fight_ = {};
    else if (isFighting)
      isDone = IsFightDrawn();
  }
  if (!isDone && secondsLeft_ > 0 && errors == 0) return;
  std::printf("%s, %d errors\n", isDone ? "the first monsters fall" : "the first fight wasn't seen",
              errors.load());
  QCoreApplication::exit(isDone && errors == 0 ? 0 : 1);
}

bool FirstVisit::Touch() {
  auto* naming = FindScreen<NicknameChangeUIManager>();
  if (naming && naming->IsOpenUI()) naming->NicknameInputField->Set("Wren");
  for (const ButtonItem* button : hand_.ReachableButtons())
    for (const char* name : kTouched) {
      if (button->objectName() != name) continue;
      // Windows move while they open, and are seen a little longer than they can be touched.
      const QPointF place = Hand::MiddleOf(*button);
      if (std::exchange(place_, place) != place) return true;
      wait_ = 1.5;
      hand_.Tap(place);
      return true;
    }
  return false;
}

}  // namespace Tessera
