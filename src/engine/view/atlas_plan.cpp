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
constexpr double kStretch = 1.3;    // enlargement up to which a stored picture is fine enough
constexpr int kFramesKept = 300;    // frames after which a place that isn't needed may be reused
constexpr int kMinFramesKept = 30;  // used in place of kFramesKept if there is no other room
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
  const auto overlap = [](int from, int size, int otherFrom, int otherSize) {
    return from / kSquare < otherFrom / kSquare + SquaresFor(otherSize) &&
           otherFrom / kSquare < from / kSquare + SquaresFor(size);
  };
  return overlap(a.x, a.width, b.x, b.width) && overlap(a.y, a.height, b.y, b.height);
}

AtlasPlan::Region RegionAt(int column, int row, AtlasPlan::Region size) {
  return {column * kSquare + kGap / 2, row * kSquare + kGap / 2, size.width, size.height};
}

}  // namespace

AtlasPlan::AtlasPlan(int width, int height)
    : width_(width), height_(height), needed_(size_t(width / kSquare) * size_t(height / kSquare), kNever) {}

AtlasPlan::Region AtlasPlan::SizeOf(SizedPicture sizedPicture) {
  const auto pixels = [&](int length) { return int(std::ceil(length * SizeAt(sizedPicture.level))); };
  return {0, 0, pixels(sizedPicture.picture->width), pixels(sizedPicture.picture->height)};
}

void AtlasPlan::StartFrame() {
  if (++frame_ % (kMinFramesKept / 2) == 0) KeepFigures();
}

std::optional<AtlasPlan::Region> AtlasPlan::RegionOf(const Picture& picture, double size) {
  int best = -1;  // the coarsest level that is fine enough, or else the finest available
  for (int level = kLevels - 1; level >= 0 && !IsFineEnough(best, size); --level)
    if (EntryOf({&picture, level}).isFilled) best = level;
  if (best >= 0) Keep({&picture, best});
  if (!IsFineEnough(best, size)) {
    ++awaited_;
    if (const SizedPicture sizedPicture = SizedPictureFor(picture, size); !Keep(sizedPicture))
      missing_.push_back(sizedPicture);
  }
  return best >= 0 ? EntryOf({&picture, best}).region : std::nullopt;
}

AtlasPlan::SizedPicture AtlasPlan::SizedPictureFor(const Picture& picture, double size) {
  for (int level = kLevels - 1; level >= 0; --level)
    if (IsFineEnough(level, size) && EntryOf({&picture, level}).region) return {&picture, level};
  int level = kLevels - 1;
  while (level > 0 && frame_ >= crowdedUntil_ && SizeAt(level) < size * kSpare) --level;
  return {&picture, level};
}

void AtlasPlan::Expect(const Picture& picture, double size) {
  Keep(SizedPictureFor(picture, size));
}

void AtlasPlan::ExpectSibling(const Picture& picture, SizedPicture sizedPicture) {
  const double size = SizeAt(sizedPicture.level) * .99 / kSpare * sizedPicture.picture->scale / picture.scale;
  Expect(picture, size);
  EntryOf(SizedPictureFor(picture, size)).isOfFigure = true;
}

std::vector<AtlasPlan::SizedPicture> AtlasPlan::KeepFigures() {
  std::set<int> shown;  // pages of the visible figures
  std::vector<SizedPicture> others;
  for (const bool isShown : {true, false})
    for (const auto& [picture, entries] : entries_)
      for (int level = 0; level < kLevels; ++level) {
        const Entry& entry = entries[size_t(level)];
        if (!entry.region || !entry.isOfFigure || isShown != (NeededAt(*entry.region) >= frame_ - 1))
          continue;
        if (isShown) {
          shown.insert(picture->page);
        } else if (shown.contains(picture->page)) {
          SetNeeded(*entry.region, frame_ - 2);
          others.push_back({picture, level});
          if (entry.isFilled) break;  // coarser copies may be removed
        }
      }
  return others;
}

bool AtlasPlan::Keep(SizedPicture sizedPicture) {
  if (const auto& region = EntryOf(sizedPicture).region) {
    SetNeeded(*region, frame_);
    return true;
  }
  if (!AssignRegion(sizedPicture)) return false;
  requests_.push_back(sizedPicture);
  return true;
}

bool AtlasPlan::AssignRegion(SizedPicture sizedPicture) {
  std::optional<Region> place;
  for (const int since : {kNever + 1, frame_ - kFramesKept, frame_ - kMinFramesKept})
    if (!place) place = FindUnneededRegion(SizeOf(sizedPicture), since);
  if (!place) return false;
  Evict(*place);
  SetNeeded(*place, frame_);
  EntryOf(sizedPicture).region = place;
  return true;
}

std::optional<AtlasPlan::Region> AtlasPlan::Fill(SizedPicture sizedPicture) {
  Entry& entry = EntryOf(sizedPicture);
  entry.isFilled = entry.region.has_value();
  return entry.region;
}

std::vector<AtlasPlan::Move> AtlasPlan::Repack() {
  const std::vector<SizedPicture> others = KeepFigures();
  // Lists the visible pictures. Those whose pixels have arrived are placed first, so that they fill few rows:
  // only these rows have to be copied. In both groups the tallest come first, which leaves fewer gaps.
  std::vector<std::pair<SizedPicture, Entry>> visible;
  for (const SizedPicture& sizedPicture : std::exchange(missing_, {})) visible.push_back({sizedPicture, {}});
  for (const auto& [picture, entries] : entries_)
    for (int level = 0; level < kLevels; ++level)
      if (const Entry& entry = entries[size_t(level)]; entry.region && NeededAt(*entry.region) == frame_)
        visible.push_back({{picture, level}, entry});
  std::ranges::sort(visible, std::greater(), [](const auto& item) {
    return std::pair(item.second.isFilled, SizeOf(item.first).height);
  });
  entries_.clear();
  needed_.assign(needed_.size(), kNever);

  std::vector<Move> moves;
  for (const auto& [sizedPicture, entry] : visible) {
    if (EntryOf(sizedPicture).region) continue;  // the picture is listed more than once
    if (!AssignRegion(sizedPicture) && !(Grow() && AssignRegion(sizedPicture))) continue;
    Entry& now = EntryOf(sizedPicture);
    now.isFilled = entry.isFilled;
    now.isOfFigure = entry.isOfFigure;
    if (now.isFilled) moves.push_back({*entry.region, *now.region});
    if (!entry.region) requests_.push_back(sizedPicture);
  }
  for (const SizedPicture& sizedPicture : others) EntryOf(sizedPicture).isOfFigure = Keep(sizedPicture);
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

std::optional<AtlasPlan::Region> AtlasPlan::FindUnneededRegion(Region size, int since) const {
  const int columns = SquaresFor(size.width), rows = SquaresFor(size.height);
  std::vector<int> free(size_t(width_ / kSquare), 0);  // per column: free squares from this row upwards
  for (size_t square = 0; square < needed_.size();) {
    const int row = int(square / free.size());
    int beside = 0;
    for (int column = 0; column < int(free.size()); ++column, ++square) {
      int& here = free[size_t(column)];
      here = needed_[square] < since ? here + 1 : 0;
      beside = here >= rows ? beside + 1 : 0;
      if (beside == columns) return RegionAt(column + 1 - columns, row + 1 - rows, size);
    }
  }
  return std::nullopt;
}

void AtlasPlan::Evict(Region place) {
  for (auto& [picture, entries] : entries_)
    for (Entry& entry : entries)
      if (entry.region && Overlap(*entry.region, place)) {
        SetNeeded(*entry.region, kNever);
        entry = {};
      }
}

int AtlasPlan::NeededAt(Region region) const {
  return needed_[size_t(region.y / kSquare * (width_ / kSquare) + region.x / kSquare)];
}

void AtlasPlan::SetNeeded(Region place, int frame) {
  const int left = place.x / kSquare, top = place.y / kSquare, width = width_ / kSquare;
  for (int row = top; row < top + SquaresFor(place.height); ++row)
    std::fill_n(needed_.begin() + row * width + left, SquaresFor(place.width), frame);
}

}  // namespace Tessera
