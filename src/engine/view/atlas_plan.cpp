#include "engine/view/atlas_plan.h"

namespace Tessera {

std::optional<AtlasPlan::Seat> AtlasPlan::SeatOf(const Picture& picture) {
  if (const auto found = seats_.find(&picture); found != seats_.end()) return found->second;
  const int width = picture.width + kGap, height = picture.height + kGap;

  Shelf* best = nullptr;
  for (Shelf& shelf : shelves_) {
    const bool fits = height <= shelf.height && shelf.usedWidth + width <= width_;
    if (fits && height * 4 >= shelf.height * 3 && (!best || shelf.height < best->height)) best = &shelf;
  }
  if (!best) {
    const int top = shelves_.empty() ? 0 : shelves_.back().y + shelves_.back().height;
    if (top + height > height_ || width > width_) {
      isFull_ = true;
      return std::nullopt;
    }
    best = &shelves_.emplace_back(Shelf{top, height, 0});
  }
  const Seat seat{best->usedWidth + kGap / 2, best->y + kGap / 2, false};
  best->usedWidth += width;
  seats_[&picture] = seat;
  return Seat{seat.x, seat.y, true};
}

bool AtlasPlan::StartFrame() {
  ++framesSinceEmptied_;
  const bool canGrow = height_ == width_;
  if (!isFull_ || (!canGrow && framesSinceEmptied_ < kFramesKept)) return false;
  if (canGrow) height_ *= 2;
  isFull_ = false;
  framesSinceEmptied_ = 0;
  shelves_.clear();
  seats_.clear();
  return true;
}

}  // namespace Tessera
