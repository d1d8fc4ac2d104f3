#include "engine/view/atlas_plan.h"

#include <algorithm>
#include <cmath>

namespace Tessera {

namespace {

constexpr int kGap = 2;  // so that neighbours don't shine into each other's edges
constexpr double kSpare =
    1.1;  // newcomers are a little finer than drawn, since figures grow as they come nearer
constexpr double kStretch = 1.3;      // and may be drawn so much larger than they lie here
constexpr int kFramesExpected = 300;  // how long a place waits for who was announced
constexpr int kFramesAway = 30;       // after which others may have a place

double SizeAt(int level) {
  return std::pow(2, -level / 2.);
}

}  // namespace

void AtlasPlan::StartFrame() {
  // After a screen full of large figures. What a fight needs stays, as a new texture takes a while.
  if (++frame_ % kFramesExpected == 0 && height_ > width_)
    isTooLarge_ = AreaOfStaying() < int64_t(width_) * height_ / 4;
}

AtlasPlan::Seat AtlasPlan::SizeOf(Guest guest) {
  const auto pixels = [&](int length) { return int(std::ceil(length * SizeAt(guest.level))); };
  return {0, 0, pixels(guest.picture->width), pixels(guest.picture->height)};
}

std::optional<AtlasPlan::Seat> AtlasPlan::SeatOf(const Picture& picture, double size) {
  Stays& stays = guests_[&picture];
  const auto isFineEnough = [size](int level) { return level >= 0 && SizeAt(level) * kStretch >= size; };
  int best = -1;  // the finest at hand, or the first that will do
  for (int level = kLevels - 1; level >= 0 && !isFineEnough(best); --level)
    if (stays[size_t(level)].isFilled) best = level;
  if (!isFineEnough(best)) Invite(GuestFor(picture, size), frame_);
  if (best < 0) return std::nullopt;
  Stay& stay = stays[size_t(best)];
  stay.keptUntil = std::max(stay.keptUntil, frame_);
  return stay.seat;
}

AtlasPlan::Guest AtlasPlan::GuestFor(const Picture& picture, double size) const {
  int level = kLevels - 1;
  while (level > finest_ && SizeAt(level) < size * kSpare) --level;
  return {&picture, level};
}

void AtlasPlan::Expect(const Picture& picture, double size) {
  Invite(GuestFor(picture, size), frame_ + kFramesExpected);
}

void AtlasPlan::ExpectBeside(const Picture& picture, Guest guest) {
  Expect(picture, SizeAt(guest.level) * .99 / kSpare * guest.picture->scale / picture.scale);
}

void AtlasPlan::Invite(Guest guest, int64_t keptUntil) {
  Stay& stay = guests_[guest.picture][size_t(guest.level)];
  stay.keptUntil = std::max(stay.keptUntil, keptUntil);
  if (stay.isTaken) return;
  const Seat size = SizeOf(guest);
  std::optional<Seat> room = Place(guest);
  if (!room) room = TakeOver(size);
  if (!room) {
    isFull_ = true;
    return;
  }
  stay.room = *room;
  stay.seat = {room->x, room->y, size.width, size.height};
  stay.isTaken = true;
  orders_.push_back(guest);
}

std::optional<AtlasPlan::Seat> AtlasPlan::TakeOver(Seat size) {
  Stay* best = nullptr;
  const auto area = [](Seat room) { return room.width * room.height; };
  for (auto& [picture, stays] : guests_)
    for (Stay& stay : stays)
      if (stay.isTaken && stay.keptUntil < frame_ - kFramesAway && stay.room.width >= size.width &&
          stay.room.height >= size.height && (!best || area(stay.room) < area(best->room)))
        best = &stay;
  if (!best) return std::nullopt;
  return std::exchange(*best, {}).room;
}

std::optional<AtlasPlan::Seat> AtlasPlan::Fill(Guest guest) {
  const auto found = guests_.find(guest.picture);
  if (found == guests_.end()) return std::nullopt;
  Stay& stay = found->second[size_t(guest.level)];
  if (!stay.isTaken) return std::nullopt;
  stay.isFilled = true;
  return stay.seat;
}

int64_t AtlasPlan::AreaOfStaying() const {
  int64_t area = 0;
  for (const auto& [picture, stays] : guests_) {
    for (int level = 0; level < kLevels; ++level) {
      if (stays[size_t(level)].keptUntil < frame_) continue;
      const Seat size = SizeOf({picture, level});
      area += int64_t(size.width + kGap) * (size.height + kGap);
    }
  }
  return area;
}

std::vector<AtlasPlan::Move> AtlasPlan::MakeRoom() {
  std::vector<std::pair<Guest, Stay>> staying;
  for (const auto& [picture, stays] : guests_)
    for (int level = 0; level < kLevels; ++level)
      if (const Stay& stay = stays[size_t(level)]; stay.keptUntil >= frame_)
        staying.push_back({{picture, level}, stay});
  std::ranges::sort(staying, std::greater(), [](const auto& entry) { return SizeOf(entry.first).height; });
  MakeFit(AreaOfStaying());
  guests_.clear();

  std::vector<Move> moves;
  for (const auto& [guest, stay] : staying) {
    if (guest.level < finest_) continue;  // comes back coarser
    const std::optional<Seat> seat = Place(guest);
    if (!seat) continue;
    if (stay.isFilled) moves.push_back({stay.seat, *seat});
    if (!stay.isTaken) orders_.push_back(guest);
    guests_[guest.picture][size_t(guest.level)] = {*seat, *seat, true, stay.isFilled, stay.keptUntil};
  }
  return moves;
}

// An empty texture in which `area` leaves room for others. It grows in small steps: making a large one takes
// longer than a picture may.
void AtlasPlan::MakeFit(int64_t area) {
  const int step = width_ / 2;
  const auto isFuller = [&](int height, double share) { return double(area) > share * width_ * height; };
  if (isFuller(height_, 2. / 3)) {
    if (height_ == 2 * width_) finest_ = std::min(finest_ + 1, kLevels - 1);
    while (height_ < 2 * width_ && isFuller(height_, 2. / 3)) height_ += step;
  } else if (!isFuller(height_, 1. / 4)) {
    finest_ = 0;
    while (height_ > width_ && !isFuller(height_ - step, 1. / 2)) height_ -= step;
  }
  steps_ = {{0, 0, width_}};
  isFull_ = isTooLarge_ = false;
}

std::optional<AtlasPlan::Seat> AtlasPlan::Place(Guest guest) {
  Seat seat = SizeOf(guest);
  const int width = seat.width + kGap, height = seat.height + kGap;
  int x = 0, top = height_;
  for (size_t i = 0; i < steps_.size() && steps_[i].x + width <= width_; ++i) {
    const int here = TopAt(i, width);
    if (here >= top) continue;
    top = here;
    x = steps_[i].x;
  }
  if (top + height > height_) return std::nullopt;
  Cover(x, top + height, width);
  seat.x = x + kGap / 2;
  seat.y = top + kGap / 2;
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

}  // namespace Tessera
