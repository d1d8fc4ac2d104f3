// Which pictures lie where in the one texture that everything is drawn from. A picture gets its place when it
// is first shown, about as large as it is drawn, and keeps it until others need the room and it hasn't been
// seen for a while.
#pragma once

#include <array>
#include <optional>
#include <unordered_map>
#include <utility>
#include <vector>

#include "engine/view/picture.h"

namespace Tessera {

class AtlasPlan {
 public:
  // The texture becomes twice as high as wide should so much be shown at once. That is rare: a new texture
  // takes longer than a picture may.
  AtlasPlan(int width, int height);
  void SetCanGrow(bool canGrow) { canGrow_ = canGrow; }

  struct Seat {
    int x = 0, y = 0, width = 0, height = 0;
  };
  // A picture in one of the sizes in which it can lie here; 0 is its own, every third one half as
  // wide.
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
  // How often something was to be drawn that isn't here as large as that.
  unsigned Awaited() const { return awaited_; }
  // Orders the pixels of what will soon be shown.
  void Expect(const Picture& picture, double size);
  // In the size in which it belongs to the guest's figure.
  void ExpectBeside(const Picture& picture, Guest guest);

  // Whose pixels are to be brought, each named once.
  std::vector<Guest> TakeOrders() { return std::exchange(orders_, {}); }
  // Where the pixels that have come belong; nothing when the guest has gone meanwhile.
  std::optional<Seat> Fill(Guest guest);

  // Whether something that is shown found no room since the last MakeRoom().
  bool IsFull() const { return !missing_.empty(); }
  struct Move {
    Seat from, to;
  };
  // Leads those on screen to new places in an empty texture.
  std::vector<Move> MakeRoom();

  int Width() const { return width_; }
  int Height() const { return height_; }

 private:
  static constexpr int kLevels = 6;
  struct Stay {
    std::optional<Seat> seat;  // as large as the picture
    bool isFilled = false;
    bool isOfFigure = false;
  };
  // In which of its sizes a picture is to lie here: in the one that it has, if that will do.
  Guest GuestFor(const Picture& picture, double size);
  Stay& StayOf(Guest guest) { return guests_[guest.picture][size_t(guest.level)]; }
  // Keeps the guest here for a while; the pixels of one who comes are ordered. False when there is no room.
  bool Keep(Guest guest);
  bool Settle(Guest guest);
  // Where the texture can't, newcomers are coarse for a while.
  bool Grow();
  // The pictures of a figure on screen stay together: it will close its eyes. Those that aren't shown now.
  std::vector<Guest> KeepFigures();
  // The uppermost place where nobody has been needed since that frame.
  std::optional<Seat> PlaceUnneeded(Seat size, int since) const;
  void SendAway(Seat place);  // whoever lies there
  void SetNeeded(Seat place, int frame);
  int NeededAt(Seat seat) const;

  int width_, height_;
  bool canGrow_ = true;
  std::vector<int> needed_;  // for each square of the texture, row by row: the last frame
  std::unordered_map<const Picture*, std::array<Stay, kLevels>> guests_;
  std::vector<Guest> orders_, missing_;
  int frame_ = 0, crowdedUntil_ = 0;
  unsigned awaited_ = 0;
};

}  // namespace Tessera
