// Keeps the screens in the order of their layers. A screen that opens appears in front of the others of its
// layer.
#pragma once

#include <algorithm>

#include "core/screens/ui_manager.h"

namespace Tessera {

class ScreenPlace : public Component {
 public:
  explicit ScreenPlace(ScreenLayer layer) : ownLayer_(layer), layer_(layer) {}
  void OnEnable() override { ToFront(); }
  ScreenLayer Layer() const { return ownLayer_; }
  ScreenLayer ShownLayer() const { return layer_; }
  void Raise(bool isRaised) { MoveTo(isRaised ? std::max(ownLayer_, ScreenLayer::Menu) : ownLayer_); }
  void MoveTo(ScreenLayer layer);
  void ToFront();

  static bool IsAnyOpen(ScreenLayer layer);

 private:
  ScreenLayer ownLayer_, layer_;
};

}  // namespace Tessera
