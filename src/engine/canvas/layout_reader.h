// Reads layouts without showing them, for checks of the content: which widgets a layout offers to the code,
// by the dictionaries of UIBase. Works without a display.
#pragma once

#include <filesystem>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace Tessera {

struct LayoutReport {
  using Names = std::vector<std::string>;

  std::string fault;  // why the layout can't be used; empty when all is well
  Names buttons, texts, images, tabContents, slotContents, windows, objects, plainTexts;
  Names duplicates;  // names that one dictionary would hold twice
  Names pictures;    // pictures that the layout shows and the atlas lacks
};

class LayoutReader {
 public:
  // `content` is the folder that the build makes.
  explicit LayoutReader(const std::filesystem::path& content);
  ~LayoutReader();

  std::vector<std::string> Names() const;  // of all layouts
  LayoutReport Read(std::string_view name);

 private:
  struct Parts;
  std::unique_ptr<Parts> parts_;
};

}  // namespace Tessera
