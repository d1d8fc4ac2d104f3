// Decides which screens are painted: none before its pictures are loaded, and none behind a screen that
// covers everything. Only the visible part of the world is painted. A layout, or its background, sets the y
// below which it hides everything behind it: `readonly property real coversFrom: 0`.
#pragma once

#include <QPointer>
#include <QQuickItem>
#include <unordered_map>
#include <vector>

namespace Tessera {

// Returns the y below which an open screen hides everything behind it; infinity if it hides nothing.
double CoversFrom(const QQuickItem& screen);

// Whether all pictures of an item and its visible children are loaded. Starts loading all missing ones at
// once.
bool ArePicturesThere(const QQuickItem& item);

class ScreenStack {
 public:
  // Call after each step of the game. `worldFrame` clips the world, which is behind all screens.
  void Refresh(QQuickItem& worldFrame);

  // Whether an open screen that no other covers still lacks pictures.
  bool IsWaiting() const { return isWaiting_; }
  // Whether the last frame has to stay: either a screen that is still loading replaces one that has just
  // closed, or a new part of an open screen is still loading.
  bool IsReplacing() const { return isReplacing_; }

 private:
  using Screens = std::vector<QPointer<const QQuickItem>>;
  Screens complete_;  // open screens with all their pictures, as of the last frame; nullptr if deleted
  bool isWaiting_ = false, isReplacing_ = false;
  int stepsHeld_ = 0;  // steps for which the last frame has stayed because new parts are loading
  bool IsPartMissing();

  // Deletes the items of screens that have been closed for a while.
  void DeleteClosedScreens(const QQuickItem& layer);
  std::unordered_map<const QQuickItem*, int> stepsLeft_;
};

}  // namespace Tessera
