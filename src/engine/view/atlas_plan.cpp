#include "engine/view/atlas_plan.h"

#include <algorithm>
#include <cmath>
#include <functional>
#include <set>

namespace Tessera {

namespace {

constexpr int kSquare = 16;  // pixels; each place takes up whole squares of this size
constexpr int kGap = 2;      // pixels between neighbours; otherwise smooth scaling would blend their edges
// New pictures get a slightly higher resolution than needed, since figures grow as they come nearer.
constexpr double kSpare = 1.1;
constexpr double kStretch = 1.3;  // enlargement up to which a stored picture is fine enough
constexpr int kFramesKept = 300;  // frames after which a place that isn't needed may be reused
constexpr int kFramesAway = 30;   // replaces kFramesKept if there is no other room
constexpr int kNever = -kFramesKept - 1;

double SizeAt(int level) {
  return std::pow(2, -level / 3.);
}

int SquaresFor(int pixels) {
  return (pixels + kGap + kSquare - 1) / kSquare;
}

bool IsFineEnough(int level, double size) {
  return level >= 0 && SizeAt(level) * kStretch >= size;
}

// Whether two pictures share a square.
bool Overlap(AtlasPlan::Region a, AtlasPlan::Region b) {
  const auto doMeet = [](int from, int size, int otherFrom, int otherSize) {
    return from / kSquare < otherFrom / kSquare + SquaresFor(otherSize) &&
           otherFrom / kSquare < from / kSquare + SquaresFor(size);
  };
  return doMeet(a.x, a.width, b.x, b.width) && doMeet(a.y, a.height, b.y, b.height);
}

AtlasPlan::Region SeatAt(int column, int row, AtlasPlan::Region size) {
  return {column * kSquare + kGap / 2, row * kSquare + kGap / 2, size.width, size.height};
}

}  // namespace

AtlasPlan::AtlasPlan(int width, int height)
    : width_(width), height_(height), needed_(size_t(width / kSquare) * size_t(height / kSquare), kNever) {}

AtlasPlan::Region AtlasPlan::SizeOf(SizedPicture guest) {
  const auto pixels = [&](int length) { return int(std::ceil(length * SizeAt(guest.level))); };
  return {0, 0, pixels(guest.picture->width), pixels(guest.picture->height)};
}

void AtlasPlan::StartFrame() {
  if (++frame_ % (kFramesAway / 2) == 0) KeepFigures();
}

std::optional<AtlasPlan::Region> AtlasPlan::RegionOf(const Picture& picture, double size) {
  int best = -1;  // the coarsest level that is fine enough, or else the finest available
  for (int level = kLevels - 1; level >= 0 && !IsFineEnough(best, size); --level)
    if (StayOf({&picture, level}).isFilled) best = level;
  if (best >= 0) Keep({&picture, best});
  if (!IsFineEnough(best, size)) {
    ++awaited_;
    if (const SizedPicture guest = GuestFor(picture, size); !Keep(guest)) missing_.push_back(guest);
  }
  return best >= 0 ? StayOf({&picture, best}).seat : std::nullopt;
}

AtlasPlan::SizedPicture AtlasPlan::GuestFor(const Picture& picture, double size) {
  for (int level = kLevels - 1; level >= 0; --level)
    if (IsFineEnough(level, size) && StayOf({&picture, level}).seat) return {&picture, level};
  int level = kLevels - 1;
  while (level > 0 && frame_ >= crowdedUntil_ && SizeAt(level) < size * kSpare) --level;
  return {&picture, level};
}

void AtlasPlan::Expect(const Picture& picture, double size) {
  Keep(GuestFor(picture, size));
}

void AtlasPlan::ExpectSibling(const Picture& picture, SizedPicture guest) {
  const double size = SizeAt(guest.level) * .99 / kSpare * guest.picture->scale / picture.scale;
  Expect(picture, size);
  StayOf(GuestFor(picture, size)).isOfFigure = true;
}

std::vector<AtlasPlan::SizedPicture> AtlasPlan::KeepFigures() {
  std::set<int> shown;  // pages of the visible figures
  std::vector<SizedPicture> others;
  for (const bool isShown : {true, false})
    for (const auto& [picture, stays] : guests_)
      for (int level = 0; level < kLevels; ++level) {
        const Stay& stay = stays[size_t(level)];
        if (!stay.seat || !stay.isOfFigure || isShown != (NeededAt(*stay.seat) >= frame_ - 1)) continue;
        if (isShown) {
          shown.insert(picture->page);
        } else if (shown.contains(picture->page)) {
          SetNeeded(*stay.seat, frame_ - 2);
          others.push_back({picture, level});
          if (stay.isFilled) break;  // coarser copies may be removed
        }
      }
  return others;
}

bool AtlasPlan::Keep(SizedPicture guest) {
  if (const auto& seat = StayOf(guest).seat) {
    SetNeeded(*seat, frame_);
    return true;
  }
  if (!Settle(guest)) return false;
  requests_.push_back(guest);
  return true;
}

bool AtlasPlan::Settle(SizedPicture guest) {
  std::optional<Region> place;
  for (const int since : {kNever + 1, frame_ - kFramesKept, frame_ - kFramesAway})
    if (!place) place = PlaceUnneeded(SizeOf(guest), since);
  if (!place) return false;
  Evict(*place);
  SetNeeded(*place, frame_);
  StayOf(guest).seat = place;
  return true;
}

std::optional<AtlasPlan::Region> AtlasPlan::Fill(SizedPicture guest) {
  Stay& stay = StayOf(guest);
  stay.isFilled = stay.seat.has_value();
  return stay.seat;
}

std::vector<AtlasPlan::Move> AtlasPlan::Repack() {
  const std::vector<SizedPicture> others = KeepFigures();
  // Lists the visible pictures. Those with pixels are placed first, so that they fill few rows: only these
  // rows have to be copied. Within both groups the tallest pictures come first, which leaves fewer gaps.
  std::vector<std::pair<SizedPicture, Stay>> staying;
  for (const SizedPicture& guest : std::exchange(missing_, {})) staying.push_back({guest, {}});
  for (const auto& [picture, stays] : guests_)
    for (int level = 0; level < kLevels; ++level)
      if (const Stay& stay = stays[size_t(level)]; stay.seat && NeededAt(*stay.seat) == frame_)
        staying.push_back({{picture, level}, stay});
  std::ranges::sort(staying, std::greater(), [](const auto& entry) {
    return std::pair(entry.second.isFilled, SizeOf(entry.first).height);
  });
  guests_.clear();
  needed_.assign(needed_.size(), kNever);

  std::vector<Move> moves;
  for (const auto& [guest, stay] : staying) {
    if (StayOf(guest).seat) continue;  // the guest is listed more than once
    if (!Settle(guest) && !(Grow() && Settle(guest))) continue;
    Stay& now = StayOf(guest);
    now.isFilled = stay.isFilled;
    now.isOfFigure = stay.isOfFigure;
    if (now.isFilled) moves.push_back({*stay.seat, *now.seat});
    if (!stay.seat) requests_.push_back(guest);
  }
  for (const SizedPicture& guest : others) StayOf(guest).isOfFigure = Keep(guest);
  return moves;
}

bool AtlasPlan::Grow() {
  if (height_ == 2 * width_ || !canGrow_) {
    crowdedUntil_ = frame_ + kFramesKept;
    return false;
  }
  height_ = 2 * width_;
  needed_.resize(size_t(width_ / kSquare) * size_t(height_ / kSquare), kNever);
  return true;
}

std::optional<AtlasPlan::Region> AtlasPlan::PlaceUnneeded(Region size, int since) const {
  const int columns = SquaresFor(size.width), rows = SquaresFor(size.height);
  std::vector<int> free(size_t(width_ / kSquare), 0);  // per column: free squares from this row upwards
  for (size_t square = 0; square < needed_.size();) {
    const int row = int(square / free.size());
    int beside = 0;
    for (int column = 0; column < int(free.size()); ++column, ++square) {
      int& here = free[size_t(column)];
      here = needed_[square] < since ? here + 1 : 0;
      beside = here >= rows ? beside + 1 : 0;
      if (beside == columns) return SeatAt(column + 1 - columns, row + 1 - rows, size);
    }
  }
  return std::nullopt;
}

void AtlasPlan::Evict(Region place) {
  for (auto& [picture, stays] : guests_)
    for (Stay& stay : stays)
      if (stay.seat && Overlap(*stay.seat, place)) {
        SetNeeded(*stay.seat, kNever);
        stay = {};
      }
}

int AtlasPlan::NeededAt(Region seat) const {
  return needed_[size_t(seat.y / kSquare * (width_ / kSquare) + seat.x / kSquare)];
}

void AtlasPlan::SetNeeded(Region place, int frame) {
  const int left = place.x / kSquare, top = place.y / kSquare, width = width_ / kSquare;
  for (int row = top; row < top + SquaresFor(place.height); ++row)
    std::fill_n(needed_.begin() + row * width + left, SquaresFor(place.width), frame);
}

}  // namespace Tessera
