#include "engine/view/atlas_plan.h"

#include <algorithm>
#include <utility>

namespace Tessera {

std::optional<AtlasPlan::Seat> AtlasPlan::SeatOf(const Picture& picture) {
  if (const auto found = seats_.find(&picture); found != seats_.end()) return found->second;
  const int width = picture.width + kGap, height = picture.height + kGap;
  int x = 0, top = height_;
  for (size_t i = 0; i < steps_.size() && steps_[i].x + width <= width_; ++i) {
    const int here = TopAt(i, width);
    if (here >= top) continue;
    top = here;
    x = steps_[i].x;
  }
  if (top + height > height_) {
    isFull_ = true;
    return std::nullopt;
  }
  Cover(x, top + height, width);
  const Seat seat{x + kGap / 2, top + kGap / 2, false};
  seats_[&picture] = seat;
  return Seat{seat.x, seat.y, true};
}

int AtlasPlan::TopAt(size_t step, int width) const {
  int top = 0;
  for (const int end = steps_[step].x + width; step < steps_.size() && steps_[step].x < end; ++step)
    top = std::max(top, steps_[step].y);
  return top;
}

void AtlasPlan::Cover(int x, int bottom, int width) {
  std::vector<Step> steps;
  for (const Step& step : steps_) {
    const int end = step.x + step.width;
    if (step.x == x) steps.push_back({x, bottom, width});
    if (step.x >= x && end <= x + width) continue;
    const int left = step.x < x || step.x >= x + width ? step.x : x + width;
    steps.push_back({left, step.y, end - left});
  }
  steps_ = std::move(steps);
}

bool AtlasPlan::StartFrame() {
  ++framesSinceEmptied_;
  const bool canGrow = height_ == width_;
  if (!isFull_ || (!canGrow && framesSinceEmptied_ < kFramesKept)) return false;
  if (canGrow) height_ *= 2;
  isFull_ = false;
  framesSinceEmptied_ = 0;
  steps_ = {{0, 0, width_}};
  seats_.clear();
  return true;
}

}  // namespace Tessera
