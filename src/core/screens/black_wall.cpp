#include "core/screens/black_wall.h"

#include <sstream>

#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/random.h"
#include "engine/scene_object.h"
#include "engine/tween.h"
#include "engine/view/world_view.h"

namespace Tessera {

namespace {

// Longest wait for pictures, in seconds. After that, the wall fades out even if some are missing.
constexpr double kPictureTimeout = 10;

}  // namespace

void BlackWallUIManager::OnInit() {
  std::istringstream tips(GetWord::Key("Lang_Black_Wall_UI_Tips"));
  for (std::string tip; std::getline(tips, tip, '/');) tips_.push_back(tip);
}

void BlackWallUIManager::OnOpenFadeInOutBlackWallTween(double startSeconds, double delay, double endSeconds,
                                                       bool isOnlyFight) {
  GameTweens().Stop(*this);
  UIManager::GetInstance().SetLayerOf(Object(), isOnlyFight ? ScreenLayer::World : ScreenLayer::Wall);
  SetActive(true);
  RestartRoutine(fadeHandle_, Fade(startSeconds, delay, endSeconds), this);
}

void BlackWallUIManager::SetNewTip() {
  constexpr double kSecondsToRead = 3;
  if (!tips_.empty()) TextUIDic[TextEnum::Set_Tip].Set(tips_[size_t(Chance().Whole(0, int(tips_.size())))]);
  RestartRoutine(tipHandle_, HoldTip(kSecondsToRead), this);
}

void BlackWallUIManager::OnShowNoTip(double seconds) {
  TextUIDic[TextEnum::Set_Tip].Set("");
  RestartRoutine(tipHandle_, HoldTip(seconds), this);
}

Routine BlackWallUIManager::Fade(double startSeconds, double delay, double endSeconds) {
  constexpr double kShortestFadeIn = .1;
  const auto fade = [this](double opacity) { Object().SetOpacity(opacity); };
  const double from = startSeconds < kShortestFadeIn ? 1 : 0;
  Object().SetOpacity(from);
  if (!tipHandle_.IsRunning()) SetNewTip();
  if (startSeconds > 0) GameTweens().Start(*this, from, 1, startSeconds, fade);
  co_await Seconds(startSeconds + delay);
  // Waits only for the pictures requested so far. Later ones appear once they are loaded, as they do without
  // a wall.
  co_await UntilOrTimeout(GameWorldView().WhenPicturesLoaded(), kPictureTimeout);
  GameTweens().Start(*this, 1, 0, endSeconds, fade);
  co_await Seconds(endSeconds);
  OnCloseUI();
}

Routine BlackWallUIManager::HoldTip(double seconds) {
  co_await Seconds(seconds);
}

}  // namespace Tessera
