// The typefaces of the game's languages. Each language has its own pair: one chain for all would mix the
// Japanese and Chinese shapes of letters.
#pragma once

#include <QFont>
#include <filesystem>
#include <string_view>

namespace Tessera {

class GameFonts {
 public:
  // Makes the font files of the content known to the window.
  static void Load(const std::filesystem::path& folder);
  // "Korean", "English", "Japanese", "ChineseSimplified", "ChineseTraditional" or "Spanish".
  static void SetLanguage(std::string_view language);
  // Heavy letters for titles, buttons and numbers, or calmer ones for longer texts.
  static QFont Get(double pixelSize, bool isBody);
  // Whether "…" has to be raised to half the height of the letters.
  static bool RaisesDots();
};

}  // namespace Tessera
