// Assigns places to pictures in the atlas, the texture from which a window draws its sprites. A picture gets
// its place when it is first needed, at about the size at which it is drawn. It may lose the place when it
// isn't needed and others need the room.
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
  // `width` and `height` are those of the texture at the start. If the visible pictures don't fit, the
  // texture may become twice as high as wide. This has to be rare, because creating a texture takes longer
  // than a frame.
  AtlasPlan(int width, int height);
  void SetCanGrow(bool canGrow) { canGrow_ = canGrow; }

  struct Region {
    int x = 0, y = 0, width = 0, height = 0;
  };
  // A picture at one of the sizes at which the atlas can hold it. Level 0 is its full size, level 3 half its
  // width and height.
  struct SizedPicture {
    const Picture* picture;
    int level;
  };

  // Returns the picture's size in pixels. The region's position isn't set.
  static Region SizeOf(SizedPicture sizedPicture);

  void StartFrame();
  // Returns the place from which to draw a picture, or nothing until its pixels have arrived. `size` is in
  // device pixels per pixel of the picture. Requests the pixels if they are missing or too coarse.
  std::optional<Region> RegionOf(const Picture& picture, double size);
  // Counts the calls of RegionOf for which the pixels were missing or too coarse.
  unsigned Awaited() const { return awaited_; }
  // Requests the pixels of a picture that will soon be shown.
  void Expect(const Picture& picture, double size);
  // Requests another picture of the same figure, at the same scale as `sizedPicture`. All pictures with the
  // same Picture::page count as one figure.
  void ExpectSibling(const Picture& picture, SizedPicture sizedPicture);

  // Returns the pictures that need pixels, and empties the list.
  std::vector<SizedPicture> TakeRequests() { return std::exchange(requests_, {}); }
  // Marks the picture's pixels as present and returns their place, or nothing if the picture has been removed
  // in the meantime.
  std::optional<Region> Fill(SizedPicture sizedPicture);

  // Whether a visible picture has found no room since the last Repack().
  bool IsFull() const { return !missing_.empty(); }
  struct Move {
    Region from, to;
  };
  // Assigns new places in an empty texture to the visible pictures. Returns the moves that bring their pixels
  // there.
  std::vector<Move> Repack();

  int Width() const { return width_; }
  int Height() const { return height_; }

 private:
  static constexpr int kLevels = 6;
  struct Entry {
    std::optional<Region> region;  // without the gap to its neighbours
    bool isFilled = false;
    bool isOfFigure = false;
  };
  // Chooses the level for a picture. Prefers one that already has a place, if it is fine enough.
  SizedPicture SizedPictureFor(const Picture& picture, double size);
  Entry& EntryOf(SizedPicture sizedPicture) {
    return entries_[sizedPicture.picture][size_t(sizedPicture.level)];
  }
  // Marks the picture as needed in this frame. If it has no place yet, assigns one and requests the pixels.
  // Returns false if there is no room.
  bool Keep(SizedPicture sizedPicture);
  bool AssignRegion(SizedPicture sizedPicture);
  // Makes the texture twice as high as wide. If that isn't possible, returns false, and new pictures get the
  // lowest resolution for a while.
  bool Grow();
  // Keeps the places of all pictures that belong to a visible figure, even of those that it doesn't show
  // right now, such as closed eyes. Returns the latter.
  std::vector<SizedPicture> KeepFigures();
  // Returns the uppermost place of this size where no picture has been needed since the frame `since`, or
  // nothing if there is none.
  std::optional<Region> FindUnneededRegion(Region size, int since) const;
  void Evict(Region place);  // removes every picture that overlaps the place
  void SetNeeded(Region place, int frame);
  int NeededAt(Region region) const;

  int width_, height_;
  bool canGrow_ = true;
  std::vector<int> needed_;  // for each square of the texture, row by row: the last frame that needed it
  std::unordered_map<const Picture*, std::array<Entry, kLevels>> entries_;
  std::vector<SizedPicture> requests_, missing_;
  int frame_ = 0, crowdedUntil_ = 0;
  unsigned awaited_ = 0;
};

}  // namespace Tessera
