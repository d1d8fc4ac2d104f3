// Input that no widget receives: the back key, and whether the state of the touches is up to date.
#pragma once

namespace Tessera {

class Input {
 public:
  // True in the first frame after a press of the back key.
  bool IsBackPressed() const { return isBackPressed_; }
  // False in frames that catch up after a delay, if the state of the touches is out of date: the finger may
  // have been lifted meanwhile.
  bool IsTouchCurrent = true;
  // Can be called at any time. The press counts in the next frame.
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
