// What shows itself while the player fights, reads or decides. Each kind is a row of game/news.cpp, the more
// important first; whoever has news tells them once and needn't know what else is going on:
//
//   Tell(News::DailyGift, Opens<RotationAttendanceUIManager>);
//
// They open when nothing they may not disturb is in their way. What a tap asks for opens at once and needs
// none of this.
#pragma once

#include <algorithm>
#include <span>
#include <utility>
#include <vector>

#include "engine/action.h"
#include "engine/component.h"
#include "engine/enum_names.h"

namespace Tessera {

NAMED_ENUM(News, Message, TimeAway, DailyGift, Offer,
           HiddenGift,  // windows: told once, answered by the player
           FreshSpeech, Defeat, Victory, Opened, BossLife, Speech, LiveNotice, ItemToasts,
           Tip)  // over the fight

// What the player looks at, and where in the fight something stands.
using Sights = unsigned;
namespace Sight {
constexpr Sights Content = 1;    // a fight that was entered, and counts
constexpr Sights Dark = 2;       // between two stages
constexpr Sights Sheet = 4;      // a menu, with a strip of the fight above it
constexpr Sights Window = 8;     // a popup, a full screen, a talk
constexpr Sights Question = 16;  // something has to be answered
constexpr Sights Sky = 32, Middle = 64;
}  // namespace Sight

struct NewsRow {
  News news;
  Sights waitsFor;
  // Of what stands over the fight: its place, what is hidden while it rests, and whether it is there at all.
  // Above a sheet there is one place for all.
  Sights place = 0;
  SceneObject& (*window)() = nullptr;
  bool (*isThere)() = nullptr;
  double aboveSheet = 0;  // canvas pixels from where it stands otherwise
};

void SetNews(std::span<const NewsRow> rows, Sights (*look)());
// The same told twice opens once, and told again while it is open it looks anew at once.
void Tell(News news, Action open);
// Whether news of this kind still wait.
bool IsWaiting(News news);

class NewsSystem : public Component {
 public:
  void OnUpdate(double seconds) override;
  void Tell(News news, Action open);
  bool IsWaiting(News news) const { return std::ranges::count(told_, news, &std::pair<News, Action>::first); }

 private:
  void OpenNext(Sights seen);
  std::vector<std::pair<News, Action>> told_;
  std::pair<News, Action> open_;  // the last one, until its window has closed
  double calm_ = 1;               // seconds since the last window closed
};

}  // namespace Tessera
