// The story, episode by episode.
#pragma once

#include <string_view>

#include "core/screens/plain_screen.h"

namespace Tessera {

class ContentStoryUIManager : public PlainScreen {
 public:
  static constexpr std::string_view kLayout = "ContentStoryUI";
  void OnOpenEpisodeWindowUI() {}
};

}  // namespace Tessera
