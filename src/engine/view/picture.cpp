#include "engine/view/picture.h"

#include <fstream>
#include <sstream>

#include "engine/log.h"
#include "engine/resources.h"

namespace Tessera {

// The index has one line for each page and each picture. A picture's line ends with its name, which may
// contain spaces:
//   page WIDTH HEIGHT FILE FAMILY
//   picture PAGE X Y WIDTH HEIGHT ORIGINX ORIGINY SCALE LEFT TOP RIGHT BOTTOM FULLWIDTH FULLHEIGHT CUTX CUTY
//       NAME
bool Pictures::Load(const std::filesystem::path& folder) {
  pages_.clear();
  pictures_.clear();
  places_.clear();
  std::ifstream index(folder / "index.txt");
  if (!index) {
    LogWarning("there are no pictures in " + folder.string());
    return false;
  }
  for (std::string line; std::getline(index, line);) {
    std::istringstream words(line);
    std::string kind;
    words >> kind;
    if (kind == "page") {
      PicturePage page;
      std::string file;
      words >> page.width >> page.height >> file >> page.family;
      page.file = folder / file;
      if (words) pages_.push_back(std::move(page));
    } else if (kind == "picture") {
      Picture p;
      words >> p.page >> p.x >> p.y >> p.width >> p.height >> p.originX >> p.originY >> p.scale >> p.left >>
          p.top >> p.right >> p.bottom >> p.fullWidth >> p.fullHeight >> p.cutX >> p.cutY >> std::ws;
      std::getline(words, p.name);
      places_[p.name] = pictures_.size();
      pictures_.push_back(std::move(p));
    }
  }
  return true;
}

const Picture* Pictures::Find(std::string_view path) const {
  const auto found = places_.find(Resources::Plain(path));
  return found == places_.end() ? nullptr : &pictures_[found->second];
}

}  // namespace Tessera
