// Looks at the screens after each frame, as somebody with quick eyes would, and tells what flickers: what is
// shown, or gone, for a few pictures only, what shows other words or another picture for as long, and what
// stands somewhere else first, or for a moment.
//
// Numbers may run, and what a finger or the back key ends may be short. It doesn't look at the fight's
// figures, at light and dust, at what a finger scrolls, nor at what lies behind a screen that covers
// everything.
#pragma once

#include <QPointer>
#include <QQuickItem>
#include <QQuickWindow>
#include <functional>
#include <set>
#include <string>
#include <unordered_map>
#include <vector>

namespace Tessera {

class FlickerFinder {
 public:
  // Tells of each thing once.
  FlickerFinder(QQuickWindow& window, std::function<void(const std::string& fault)> tell)
      : window_(window), tell_(std::move(tell)) {}

  // After each frame of the game.
  void Look();
  // Before a finger does something, or the back key.
  void OnTouch();
  // What comes and goes now is no player's doing.
  void LookAway();

 private:
  struct Thing {
    QPointer<const QQuickItem> item;  // another may have its address later
    bool isSeen = false, hasFaded = false;
    long since = 0;   // the frame in which it came or went
    long before = 0;  // how long it had been the other way
    std::string shows;
    long showsSince = 0;
    QPointF place, placeBefore;
    long placeSince = 0;
  };
  struct Leap {
    const Thing* thing;
    long at, since;  // the frame in which it left a place, and that in which it had come there
  };

  void Note(QQuickItem& item);
  void NoteComing(Thing& thing);
  void NoteContents(Thing& thing);
  void NotePlace(Thing& thing);
  bool HasBeenShown(const QQuickItem& item) const;
  void JudgeComings();
  void JudgeLeaps();
  void Suspect(const QQuickItem& item, long since, const std::string& fault);

  QQuickWindow& window_;
  std::function<void(const std::string& fault)> tell_;
  std::unordered_map<const QQuickItem*, Thing> things_;
  std::vector<const Thing*> comings_;  // and goings in this frame, too soon after the last
  std::vector<Leap> leaps_;
  std::set<std::string> told_;
  long frame_ = 0, touchedAt_ = 0, awayUntil_ = 0;
};

}  // namespace Tessera
