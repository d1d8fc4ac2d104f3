// What the player does outside of widgets: the back key. Taps arrive at the buttons they hit.
#pragma once

namespace Tessera {

class Input {
 public:
  // True in the one frame in which the back key went down.
  bool IsBackPressed() const { return isBackPressed_; }
  // False while the game catches up on a gap in which no touches arrived: the finger may have been lifted.
  bool IsTouchCurrent = true;
  // From the window, at any time.
  void PressBack() { isBackComing_ = true; }
  void BeginFrame() {
    isBackPressed_ = isBackComing_;
    isBackComing_ = false;
  }

 private:
  bool isBackComing_ = false;
  bool isBackPressed_ = false;
};

Input& GameInput();

}  // namespace Tessera
