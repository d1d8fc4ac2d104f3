// Finds flicker: items that for only a few frames are visible or hidden, show another text or picture, or are
// at another place.
//
// Numbers may change quickly, and a touch or the back key may end anything early. The fight's figures, light
// and dust, lists that are being scrolled, and everything behind a full screen aren't checked.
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
  // Reports each item only once.
  FlickerFinder(QQuickWindow& window, std::function<void(const std::string& fault)> tell)
      : window_(window), tell_(std::move(tell)) {}

  // Call after each frame of the game.
  void Look();
  // Call before each touch and each press of the back key.
  void OnTouch();
  // Ignores faults that begin within the next 30 frames. Call when screens change in a way that no player
  // causes.
  void IgnoreChanges();

 private:
  struct Thing {
    QPointer<const QQuickItem> item;  // another item may get its address later
    bool isSeen = false, hasFaded = false;
    long since = 0;   // frame in which it appeared or vanished
    long before = 0;  // number of frames that the previous state lasted
    std::string shows;
    long showsSince = 0;
    QPointF place, placeBefore;
    long placeSince = 0;
  };
  struct Leap {
    const Thing* thing;
    long at, since;  // frames in which the thing left its brief place, and arrived there
  };

  void Note(QQuickItem& item);
  void NoteVisibility(Thing& thing);
  void NoteContents(Thing& thing);
  void NotePlace(Thing& thing);
  bool HasBeenShown(const QQuickItem& item) const;
  void JudgeVisibility();
  void JudgeLeaps();
  void Suspect(const QQuickItem& item, long since, const std::string& fault);

  QQuickWindow& window_;
  std::function<void(const std::string& fault)> tell_;
  std::unordered_map<const QQuickItem*, Thing> things_;
  std::vector<const Thing*> comings_;  // appeared or vanished in this frame, soon after the previous change
  std::vector<Leap> leaps_;
  std::set<std::string> told_;
  long frame_ = 0, touchedAt_ = 0, awayUntil_ = 0;
};

}  // namespace Tessera
