// The typefaces for titles and for longer texts, chosen by the game's language. One list of fonts for all
// languages would mix the Japanese and Chinese shapes of letters.
#pragma once

#include <QFont>
#include <filesystem>
#include <string_view>

namespace Tessera {

class GameFonts {
 public:
  static void Load(const std::filesystem::path& folder);
  // `language` is "Korean", "English", "Japanese", "ChineseSimplified", "ChineseTraditional" or "Spanish".
  static void SetLanguage(std::string_view language);
  // Returns the font for titles, buttons and numbers or, with `isBody`, the one for longer texts.
  static QFont Get(double pixelSize, bool isBody);
  // Whether "…" has to be raised to half the height of the letters.
  static bool RaisesDots();
};

}  // namespace Tessera
