// Settles which screens are drawn: none before its pictures are there, and nothing below one that covers
// everything. Such a screen says so in its layout, or its ground does: `readonly property bool coversAll:
// true`.
#pragma once

#include <QPointer>
#include <QQuickItem>
#include <unordered_set>
#include <vector>

namespace Tessera {

class ScreenStack {
 public:
  // After each step of the game; `world` lies below all screens.
  void Refresh(QQuickItem& world);

  // Whether an open screen still lacks pictures.
  bool IsWaiting() const { return isWaiting_; }
  // Whether it takes the place of one that has just closed. Until it is there, the last picture stays.
  bool IsReplacing() const { return isReplacing_; }

 private:
  using Screens = std::unordered_set<const QQuickItem*>;
  Screens complete_;  // and open, since the last picture
  bool isWaiting_ = false, isReplacing_ = false;

  // Screens that have closed keep the pictures of their texts for a while, since many are opened again soon.
  struct Closed {
    QPointer<QQuickItem> screen;
    int stepsLeft;
  };
  void ForgetClosed();
  std::vector<Closed> closed_;
};

}  // namespace Tessera
