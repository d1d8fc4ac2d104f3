// The typefaces of the game's languages. Each language has its own pair: one chain for all would mix the
// Japanese and Chinese shapes of letters.
#pragma once

#include <QFont>
#include <QStringList>
#include <filesystem>
#include <string_view>

namespace Tessera {

class GameFonts {
 public:
  // Makes the font files of the content known to the window.
  static void Load(const std::filesystem::path& folder);
  // "Korean", "English", "Japanese", "ChineseSimplified", "ChineseTraditional" or "Spanish".
  static void SetLanguage(std::string_view language);
  // A family, then those that lend it letters: names and chat lines of other players may hold any language.
  static QStringList Families(const char* first);
  // Heavy letters for titles, buttons and numbers, or calmer ones for longer texts.
  static QFont Get(double pixelSize, bool isBody);
};

}  // namespace Tessera
