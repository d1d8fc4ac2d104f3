// What shows itself while the player fights, reads or decides. Whoever has news tells them once and needn't
// know what else is going on:
//
//   Tell(News::Offer, [key] { Screen<ShopTargetUIManager>().OnOpenUI(key); });
//
// When and where each kind shows is a row of game/news.cpp. What a tap asks for opens at once and needs none
// of this.
#pragma once

#include <array>
#include <span>
#include <vector>

#include "engine/action.h"
#include "engine/component.h"
#include "engine/enum_names.h"

namespace Tessera {

// The windows are told, and follow each other when nothing that they may not disturb is in their way. The
// signs over the fight show themselves, and rest while there is no room for them.
NAMED_ENUM(News,
           Speech, Defeat, Victory, Opened, BossLife, Tip, ItemToasts, Answer)

// What the player looks at.
using Sights = unsigned;
namespace Sight {
constexpr Sights Content = 1;    // a fight that was entered, and counts
constexpr Sights Boss = 2;       // somebody whose life is shown
constexpr Sights Dark = 4;       // between two stages
constexpr Sights Sheet = 8;      // a menu, with a strip of the fight above it
constexpr Sights Window = 16;    // a popup, a full screen, a talk
constexpr Sights Question = 32;  // something that has to be answered
constexpr Sights MenuBar = 64;   // the buttons at the lower edge
constexpr Sights Town = 128;     // where nobody fights
constexpr Sights Skills = 256;   // a content's fight with nothing before it, above the bar of skills
constexpr Sights Summon = 512;   // what a draw brings, above its buttons
constexpr Sights Words = 1024;   // a window that says more than that the server is awaited
constexpr Sights Title = 2048;   // before the first fight
constexpr int kCount = 12;
}  // namespace Sight

struct NewsRule {
  // Where a sign stands. Each place has room for one, and above a sheet there is but one place.
  enum class Place { Free, Sky, Middle };

  News news;
  Sights waitsFor = 0;
  // Of signs only
  Place place = Place::Free;
  SceneObject& (*sign)() = nullptr;  // what is hidden while it rests
  double width = 0;                  // of a list that finds less room in some places
  struct Rise {
    Sights during = 0;  // when all of them are seen
    double by = 0;      // canvas pixels
    double right = 0;   // further to the right, and with that width
    double width = 0;
  } rises[7];  // where it stands higher; the first that holds counts
};

// The more important rows come first.
void SetNews(std::span<const NewsRule> rows, Sights (*look)());
// The same told twice opens once; told again while it is open, it is shown anew.
void Tell(News news, Action open);
bool IsWaiting(News news);

class NewsSystem : public Component {
 public:
  void OnUpdate(double seconds) override;
  void Tell(News news, Action open);
  bool IsWaiting(News news) const;

 private:
  struct Told {
    News news{};
    Action open;
    bool operator==(const Told&) const = default;
  };
  void OpenNext();
  Sights SeenLately();

  std::vector<Told> waiting_;
  Told open_;  // the last one, until its window has closed
  std::array<double, Sight::kCount> lastSeen_ = {};
};

}  // namespace Tessera
