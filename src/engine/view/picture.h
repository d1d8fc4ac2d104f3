// Index of the pictures that the art program has painted, by name. Only the index is always in memory. The
// atlas pages, each with pictures of one family, are read when their pictures are needed.
#pragma once

#include <filesystem>
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "engine/vec2.h"

namespace Tessera {

struct Picture {
  std::string name;
  int page = 0;                                  // index in Pictures::Pages(); -1: painted by the window
  int x = 0, y = 0, width = 0, height = 0;       // on the page, in pixels
  double originX = 0, originY = 0;               // the drawing space's (0,0), in pixels from the upper left
  double scale = 1;                              // pixels per unit of the drawing space
  int left = 0, top = 0, right = 0, bottom = 0;  // borders of a nine-patch
  // Size before the empty edges were cut off, and position of the remaining part within it.
  int fullWidth = 0, fullHeight = 0, cutX = 0, cutY = 0;
};

struct PicturePage {
  std::string family;
  std::filesystem::path file;
  int width = 0, height = 0;
};

class Pictures {
 public:
  // Reads the index from the art folder. Returns false if there is none.
  bool Load(const std::filesystem::path& folder);
  // Returns the picture with this path (see Resources::Plain), or nullptr if there is none.
  const Picture* Find(std::string_view path) const;
  const std::vector<PicturePage>& Pages() const { return pages_; }
  const std::vector<Picture>& All() const { return pictures_; }

 private:
  std::vector<PicturePage> pages_;
  std::vector<Picture> pictures_;
  std::map<std::string, size_t, std::less<>> places_;
};

Pictures& GamePictures();

}  // namespace Tessera
