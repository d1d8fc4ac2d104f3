// Which pictures lie where in the one texture that everything is drawn from. Pictures get their place when
// they are first shown; when there is no room left, all are thrown out and those still in use come back. A
// crowd for which the texture is too small is drawn from smaller copies.
#pragma once

#include <cstdint>
#include <optional>
#include <unordered_map>
#include <vector>

#include "engine/view/picture.h"

namespace Tessera {

class AtlasPlan {
 public:
  // The texture begins as a square and becomes up to twice as high when what is shown needs it.
  explicit AtlasPlan(int width) : width_(width), height_(width), steps_{{0, 0, width}} {}

  struct Seat {
    int x = 0, y = 0, width = 0, height = 0;  // smaller than the picture when the texture is crowded
    bool isNew = false;                       // the pixels must be copied there now
  };
  // Where the picture lies; nothing when there is no room in this frame.
  std::optional<Seat> SeatOf(const Picture& picture);
  // Before each frame, and again when something found no room. True when all pictures lost their places, and
  // Height() may have changed.
  bool StartFrame();

  int Width() const { return width_; }
  int Height() const { return height_; }

 private:
  // The lower edge of what is placed so far, as steps from left to right. Each picture goes where it ends
  // highest up.
  struct Step {
    int x, y, width;
  };
  int TopAt(size_t step, int width) const;
  void Cover(int x, int bottom, int width);

  struct Guest {
    Seat seat;
    int64_t lastFrame = 0;
  };

  static constexpr int kGap = 2;        // so that neighbours don't shine into each other's edges
  static constexpr int kSmallest = 64;  // what is no larger than this keeps its size
  static constexpr int kMostShrunk = 4;
  static constexpr int kFramesKept =
      60;  // full again within these, the texture is too small for what is shown

  int width_, height_;
  int shrink_ = 1;  // large pictures lie here at this part of their size
  std::vector<Step> steps_;
  std::unordered_map<const Picture*, Guest> guests_;
  bool isFull_ = false;
  int64_t frame_ = kFramesKept, emptied_ = 0;
  int64_t shownArea_ = 0;  // of this frame's pictures at their full size
};

}  // namespace Tessera
