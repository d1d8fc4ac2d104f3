// Settles which screens are drawn: none before its pictures are there, and nothing below one that covers
// everything. Of the world only what can be seen is drawn. A layout or its ground says from which height on
// it covers all that lies below: `readonly property real coversFrom: 0`.
#pragma once

#include <QPointer>
#include <QQuickItem>
#include <unordered_map>
#include <vector>

namespace Tessera {

// The height from which on an open screen leaves nothing in sight of what lies below it.
double CoversFrom(const QQuickItem& screen);

class ScreenStack {
 public:
  // After each step of the game; `worldFrame` cuts off the world, which lies below all screens.
  void Refresh(QQuickItem& worldFrame);

  // Whether an open screen still lacks pictures.
  bool IsWaiting() const { return isWaiting_; }
  // Whether it takes the place of one that has just closed, or a part of it that of another. Until it is
  // there, the last picture stays.
  bool IsReplacing() const { return isReplacing_; }

 private:
  using Screens = std::vector<QPointer<const QQuickItem>>;
  Screens complete_;  // and open, since the last picture; nothing stands for one that has gone since
  bool isWaiting_ = false, isReplacing_ = false;
  int stepsHeld_ = 0;  // for parts that aren't there yet
  bool IsPartMissing();

  // The items of closed screens go after a while.
  void CountClosed(const QQuickItem& layer);
  std::unordered_map<const QQuickItem*, int> stepsLeft_;
};

}  // namespace Tessera
