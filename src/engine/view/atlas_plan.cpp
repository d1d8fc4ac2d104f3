#include "engine/view/atlas_plan.h"

#include <algorithm>
#include <utility>

namespace Tessera {

std::optional<AtlasPlan::Seat> AtlasPlan::SeatOf(const Picture& picture) {
  const auto found = guests_.find(&picture);
  if (found == guests_.end() || found->second.lastFrame != frame_)
    shownArea_ += int64_t(picture.width + kGap) * (picture.height + kGap);
  if (found != guests_.end()) {
    found->second.lastFrame = frame_;
    return found->second.seat;
  }

  const int part = std::max(picture.width, picture.height) > kSmallest ? shrink_ : 1;
  Seat seat{0, 0, (picture.width + part - 1) / part, (picture.height + part - 1) / part};
  const int width = seat.width + kGap, height = seat.height + kGap;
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
  seat.x = x + kGap / 2;
  seat.y = top + kGap / 2;
  guests_[&picture] = {seat, frame_};
  seat.isNew = true;
  return seat;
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
  const int64_t shown = std::exchange(shownArea_, 0);
  ++frame_;
  const int64_t room = int64_t(width_) * height_;
  const bool isTooSmall = shown > room * 3 / 4 || frame_ - emptied_ < kFramesKept;
  if (!isFull_) {
    // The crowd has gone: everything is sharp again.
    if (shrink_ == 1 || shown > room / 2) return false;
    shrink_ = 1;
  } else if (isTooSmall && height_ < 2 * width_) {
    height_ += width_ / 2;
  } else if (isTooSmall) {
    if (shrink_ == kMostShrunk) return false;
    shrink_ *= 2;
  }
  isFull_ = false;
  emptied_ = frame_;
  steps_ = {{0, 0, width_}};
  guests_.clear();
  return true;
}

}  // namespace Tessera
