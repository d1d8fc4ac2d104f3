// The pictures that the art program made, by name. Only this index is always in memory; the atlas pages are
// loaded by family when something shows them.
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
  int page = 0;                                  // in Pictures::Pages()
  int x = 0, y = 0, width = 0, height = 0;       // on the page, in pixels
  double originX = 0, originY = 0;               // the drawing space's (0,0), from the upper left corner
  double scale = 1;                              // pixels for each unit of the drawing space
  int left = 0, top = 0, right = 0, bottom = 0;  // borders of a nine-patch
  int fullWidth = 0, fullHeight = 0, cutX = 0, cutY = 0;  // the picture before its empty edges were cut off
};

struct PicturePage {
  std::string family;
  std::filesystem::path file;
  int width = 0, height = 0;
};

class Pictures {
 public:
  // Reads the index of the art folder; false when there is none.
  bool Load(const std::filesystem::path& folder);
  // The picture under that path (see Resources::Plain), or nullptr.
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
