// Lists the widgets that a layout offers to the code, grouped as in the dictionaries of UIBase, and finds
// faults in the layout. Works without a display.
#pragma once

#include <filesystem>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace Tessera {

struct LayoutReport {
  using Names = std::vector<std::string>;

  std::string fault;  // set if the layout doesn't exist or can't be compiled
  Names buttons, texts, images, tabContents, slotContents, windows, objects, plainTexts;
  Names duplicates;  // names that several widgets of one dictionary share
  Names pictures;    // pictures that the layout names and the atlas lacks
};

class LayoutReader {
 public:
  // `content` is the folder of the built content, such as content/build.
  explicit LayoutReader(const std::filesystem::path& content);
  ~LayoutReader();

  std::vector<std::string> Names() const;  // of all layouts
  LayoutReport Read(std::string_view name);

 private:
  struct Parts;
  std::unique_ptr<Parts> parts_;
};

}  // namespace Tessera
