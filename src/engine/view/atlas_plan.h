// Which pictures lie where in the one texture that everything is drawn from. A picture gets its place when it
// is first shown, about as large as it is drawn. When there is no room left, those on screen move together
// and all others go.
#pragma once

#include <array>
#include <cstdint>
#include <optional>
#include <unordered_map>
#include <utility>
#include <vector>

#include "engine/view/picture.h"

namespace Tessera {

class AtlasPlan {
 public:
  // The texture begins half as high as wide and becomes up to twice as high as wide when what is shown needs
  // it.
  explicit AtlasPlan(int width) : width_(width), height_(width / 2), steps_{{0, 0, width}} {}

  struct Seat {
    int x = 0, y = 0, width = 0, height = 0;
  };
  // A picture in one of the sizes in which it can lie here; 0 is its own, each further one has half the
  // pixels.
  struct Guest {
    const Picture* picture;
    int level;
  };

  // How large the guest's pixels are to be; the place is still open.
  static Seat SizeOf(Guest guest);

  void StartFrame();
  // The place from which to draw a picture, `size` pixels of the window for each of its own. Nothing as long
  // as its pixels aren't there; they are ordered.
  std::optional<Seat> SeatOf(const Picture& picture, double size);
  // Orders the pixels of what will soon be shown.
  void Expect(const Picture& picture, double size);
  // In the size in which it belongs to the guest's figure.
  void ExpectBeside(const Picture& picture, Guest guest);

  // Whose pixels are to be brought, each named once.
  std::vector<Guest> TakeOrders() { return std::exchange(orders_, {}); }
  // Where the pixels that have come belong; nothing when the guest has gone meanwhile.
  std::optional<Seat> Fill(Guest guest);

  // Whether something found no room since the last MakeRoom(), or those here need far less of it.
  bool NeedsNewSize() const { return isFull_ || isTooLarge_; }
  struct Move {
    Seat from, to;
  };
  // Leads those on screen to new places in an empty texture, which may have another height than the last one.
  std::vector<Move> MakeRoom();

  int Width() const { return width_; }
  int Height() const { return height_; }

 private:
  // The lower edge of what is placed so far, as steps from left to right. Each picture goes where it ends
  // highest up.
  struct Step {
    int x, y, width;
  };
  std::optional<Seat> Place(Guest guest);
  // Room for that size where somebody lay who hasn't been seen for a while, who loses it.
  std::optional<Seat> TakeOver(Seat size);
  int TopAt(size_t step, int width) const;
  void Cover(int x, int bottom, int width);

  static constexpr int kLevels = 4;
  struct Stay {
    Seat seat;  // as large as the picture
    Seat room;  // at least as large
    bool isTaken = false, isFilled = false;
    int64_t keptUntil = 0;  // the frame
  };
  using Stays = std::array<Stay, kLevels>;
  // In which of its sizes a picture is to lie here.
  Guest GuestFor(const Picture& picture, double size) const;
  void Invite(Guest guest, int64_t keptUntil);
  void MakeFit(int64_t area);
  int64_t AreaOfStaying() const;

  int width_, height_;
  std::vector<Step> steps_;
  std::unordered_map<const Picture*, Stays> guests_;
  std::vector<Guest> orders_;
  bool isFull_ = false, isTooLarge_ = false;
  int finest_ = 0;  // the level that a crowd leaves to newcomers
  int64_t frame_ = 0;
};

}  // namespace Tessera
