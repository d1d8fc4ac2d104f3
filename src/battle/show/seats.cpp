#include "battle/show/seats.h"

#include <algorithm>
#include <cmath>
#include <limits>

#include "engine/view/world_view.h"

namespace Tessera {

using namespace FightLook;

namespace {

// Returns the horizontal and the vertical distance at which both faces are free. One of the two is enough.
Vec2 Needed(const Seat& low, const Seat& high) {
  const double air = std::max(low.air, high.air);
  const double up = high.order > low.order ? low.height  // `high` is painted in front of `low`
                                           : std::max(kRow, low.height - high.face * high.height);
  return {kShoulders * (low.half + high.half) + air, up + air / 2};
}

// Returns 0 if both faces are free, 1 if both pictures are at the same place.
double Covered(const Seat& a, const Seat& b) {
  const Vec2 needed = a.at.y < b.at.y ? Needed(a, b) : Needed(b, a), way = a.at - b.at;
  return std::max(0., std::min(1 - std::abs(way.x) / needed.x, 1 - std::abs(way.y) / needed.y));
}

}  // namespace

Vec2 Seat::InSight(Vec2 place) const {
  const double highest = GameWorldView().HighestInSight() - height;
  return {std::clamp(place.x, -farthest, farthest),
          std::clamp(place.y, kLowest, std::clamp(highest, kHighestOfTallest, kHighest))};
}

std::vector<Vec2> Seats::PlacesFor(const Seat& seat, Vec2 wanted, Vec2 last) const {
  std::vector<Vec2> places{wanted, last};
  for (const Seat& other : taken_) {
    if (std::abs(other.at.x - wanted.x) > kFarSeat || std::abs(other.at.y - wanted.y) > kFarSeat) continue;
    const Vec2 above = Needed(other, seat), below = Needed(seat, other);
    for (const double y : {wanted.y, last.y})
      for (const double side : {-1., 1.}) places.push_back({other.at.x + side * above.x, y});
    for (const double x : {wanted.x, last.x}) {
      places.push_back({x, other.at.y + above.y});
      places.push_back({x, other.at.y - below.y});
    }
  }
  return places;
}

double Seats::Hidden(const Seat& seat, double most) const {
  double cost = 0;
  for (const Seat& other : taken_) {
    if (cost >= most) break;
    // Being hidden by the hero costs twice as much.
    cost += kHidden * (other.order > 0 ? 2 : 1) * std::sqrt(Covered(seat, other));
  }
  return cost;
}

Vec2 Seats::Take(Seat seat, Vec2 wanted, Vec2 last) {
  double least = std::numeric_limits<double>::max();
  Vec2 best = wanted;
  for (const Vec2 place : PlacesFor(seat, wanted, last)) {
    seat.at = seat.InSight(place);
    double cost = kReturns * Distance(seat.at, wanted) + seat.slides * Distance(seat.at, last);
    if (cost < least) cost += Hidden(seat, least - cost);
    if (cost >= least) continue;
    least = cost;
    best = seat.at;
  }
  seat.at = best;
  taken_.push_back(seat);
  return best;
}

}  // namespace Tessera
