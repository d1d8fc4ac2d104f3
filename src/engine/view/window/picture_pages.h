// The pixels of the game's pictures. Atlas pages are read when something needs them; those that nobody has
// needed for the longest time are dropped again, so only what is in use takes memory.
#pragma once

#include <QImage>
#include <map>

#include "engine/view/picture.h"

namespace Tessera {

class PicturePages {
 public:
  // A copy of the picture's own pixels (premultiplied); null when its page can't be read. Any thread may call
  // this.
  QImage ImageOf(const Picture& picture);

  static PicturePages& Get();

 private:
  struct Page {
    QImage image;
    uint64_t lastUse = 0;
  };
  QImage PageImage(int page);
  static constexpr int64_t kMostBytes = 12 << 20;
  std::map<int, Page> pages_;
  uint64_t uses_ = 0;
};

}  // namespace Tessera
