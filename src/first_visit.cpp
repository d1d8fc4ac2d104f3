#include "first_visit.h"

#include <QCoreApplication>
#include <algorithm>
#include <atomic>
#include <cstdio>
#include <cstdlib>
#include <set>
#include <utility>

#include "battle/stage/stage_records.h"
#include "core/screens/ui_manager.h"
#include "engine/clock.h"
#include "engine/log.h"
#include "engine/run_data.h"
#include "social/nickname_screen.h"

namespace Tessera {

namespace {

// Buttons that lead to the first fight.
constexpr const char* kTouched[] = {"Google_Login_Button",  "Enter_Button",  "Use_Agree_Button",
                                    "Private_Agree_Button", "Accept_Button", "Button_Start"};

std::atomic<int> errors = 0;

// A ticked checkbox must not be tapped again: that would clear it.
bool IsTicked(const ButtonItem& button) {
  return std::ranges::any_of(button.childItems(), [](const QQuickItem* part) {
    return part->objectName().startsWith("Set_Checkmark") && part->isVisible();
  });
}

// The pixels between two heights, which are shares of the picture's height.
std::vector<QRgb> Band(const QImage& picture, double from, double to) {
  std::vector<QRgb> pixels;
  for (int y = int(from * picture.height()); y < int(to * picture.height()); ++y)
    for (int x = 0; x < picture.width(); ++x) pixels.push_back(picture.pixel(x, y));
  return pixels;
}

}  // namespace

void FirstVisit::Step(double seconds) {
  SetLogWatcher([](LogLevel level, std::string_view) { errors += level == LogLevel::Error; });
  seconds = std::min(seconds, Clock::kLongestFrame);  // a long pause mustn't use up the time limit
  secondsLeft_ -= seconds;
  wait_ -= seconds;
  bool isDone = false;
  if (wait_ <= 0) {
    wait_ = .5;
    if (Touch())
      fight_ = {};
    else if (RunData<StageContainer>().CurrentKillCount > 0)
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
    for (const char* name : kTouched)
      if (button->objectName() == name && !IsTicked(*button)) {
        hand_.Tap(Hand::MiddleOf(*button));
        return true;
      }
  return false;
}

// The fight is painted if its pixels keep changing. The buttons below it are painted if the lower edge has
// many colours.
bool FirstVisit::IsFightDrawn() {
  constexpr int kLooks = 4;         // checks in a row; a closing window or a flash is over sooner
  constexpr int kDifference = 100;  // in brightness; a camera shake changes the ground less
  constexpr size_t kFewColours = 1000;
  const QImage picture = window_.grabWindow();
  const std::vector<QRgb> fight = Band(picture, .3, .5), before = std::exchange(fight_, fight);
  if (before.size() != fight.size()) return false;
  size_t changed = 0;
  for (size_t i = 0; i < fight.size(); ++i)
    changed += std::abs(qGray(fight[i]) - qGray(before[i])) > kDifference;
  movingChecks_ = changed > fight.size() * 3 / 100 ? movingChecks_ + 1 : 0;
  const std::vector<QRgb> buttons = Band(picture, .9, 1);
  return movingChecks_ >= kLooks && std::set(buttons.begin(), buttons.end()).size() > kFewColours &&
         picture.save(picture_.c_str());
}

}  // namespace Tessera
