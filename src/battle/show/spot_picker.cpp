#include "battle/show/spot_picker.h"

#include <algorithm>
#include <cmath>
#include <limits>

#include "engine/view/world_view.h"

namespace Tessera {

using namespace FightLook;

namespace {

// Returns the horizontal and the vertical distance at which both faces are free. One of these distances is
// enough.
Vec2 Needed(const PictureSpot& low, const PictureSpot& high) {
  const double margin = std::max(low.margin, high.margin);
  const double up = high.order > low.order ? low.height  // `high` is painted in front of `low`
                                           : std::max(kRow, low.height - high.face * high.height);
  return {kShoulders * (low.halfWidth + high.halfWidth) + margin, up + margin / 2};
}

// Returns 0 if both faces are free, 1 if both pictures are at the same place.
double Covered(const PictureSpot& a, const PictureSpot& b) {
  const Vec2 needed = a.at.y < b.at.y ? Needed(a, b) : Needed(b, a), way = a.at - b.at;
  return std::max(0., std::min(1 - std::abs(way.x) / needed.x, 1 - std::abs(way.y) / needed.y));
}

}  // namespace

Vec2 PictureSpot::InSight(Vec2 place) const {
  const double highest = GameWorldView().VisibleTop() - height;
  return {std::clamp(place.x, -maxDistance, maxDistance),
          std::clamp(place.y, kLowest, std::clamp(highest, kHighestOfTallest, kHighest))};
}

std::vector<Vec2> SpotPicker::PlacesFor(const PictureSpot& spot, Vec2 wanted, Vec2 last) const {
  std::vector<Vec2> places{wanted, last};
  for (const PictureSpot& other : taken_) {
    if (std::abs(other.at.x - wanted.x) > kFarSpot || std::abs(other.at.y - wanted.y) > kFarSpot) continue;
    const Vec2 above = Needed(other, spot), below = Needed(spot, other);
    for (const double y : {wanted.y, last.y})
      for (const double side : {-1., 1.}) places.push_back({other.at.x + side * above.x, y});
    for (const double x : {wanted.x, last.x}) {
      const double aside = x + (other.at.x > x ? -kAside : kAside) * spot.halfWidth;
      places.push_back({aside, other.at.y + above.y});
      places.push_back({aside, other.at.y - below.y});
    }
  }
  return places;
}

double SpotPicker::Hidden(const PictureSpot& spot, double most) const {
  double cost = 0;
  for (const PictureSpot& other : taken_) {
    if (cost >= most) break;
    // Being hidden by the hero costs twice as much.
    cost += kHidden * (other.order > 0 ? 2 : 1) * std::sqrt(Covered(spot, other));
  }
  return cost;
}

Vec2 SpotPicker::Take(PictureSpot spot, Vec2 wanted, Vec2 last) {
  double least = std::numeric_limits<double>::max();
  Vec2 best = wanted;
  for (const Vec2 place : PlacesFor(spot, wanted, last)) {
    spot.at = spot.InSight(place);
    double cost = kDetourCost * Distance(spot.at, wanted) + spot.moveCost * Distance(spot.at, last);
    if (cost < least) cost += Hidden(spot, least - cost);
    if (cost >= least) continue;
    least = cost;
    best = spot.at;
  }
  spot.at = best;
  taken_.push_back(spot);
  return best;
}

}  // namespace Tessera
