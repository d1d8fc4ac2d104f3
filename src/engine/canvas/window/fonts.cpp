#include "engine/canvas/window/fonts.h"

#include <QFontDatabase>
#include <QStringList>

#include "engine/log.h"

namespace Tessera {

namespace {

struct Typefaces {
  std::string_view language;
  const char *title, *body;
  QFont::Weight titleWeight, bodyWeight;
  bool raisesDots = false;  // moves "…" up to half the height of a letter; Chinese typefaces have it there
};

constexpr Typefaces kTypefaces[] = {
    {"English", "M PLUS 1", "M PLUS 1", QFont::Black, QFont::ExtraBold},
    {"Spanish", "M PLUS 1", "M PLUS 1", QFont::Black, QFont::ExtraBold},
    {"Japanese", "M PLUS 1", "M PLUS 1", QFont::Black, QFont::ExtraBold, true},
    {"Korean", "M PLUS 1", "Larkspire Korean", QFont::Black, QFont::ExtraBold, true},
    {"ChineseSimplified", "Noto Sans CJK SC", "Noto Sans CJK SC", QFont::Black, QFont::Black},
    {"ChineseTraditional", "Noto Sans CJK TC", "Noto Sans CJK TC", QFont::Black, QFont::Black},
};
const Typefaces* chosen = &kTypefaces[0];

// Returns a font family and fallbacks for letters that it lacks. Names and chat messages of other players may
// be in any language, and the Korean fonts contain only Hangul.
QStringList Families(const char* first) {
  return {first,
          "M PLUS 1",
          "Larkspire Korean Title",
          "Larkspire Korean",
          "Larkspire Korean Rare",
          "Noto Sans CJK SC",
          "Noto Sans CJK TC"};
}

}  // namespace

void GameFonts::Load(const std::filesystem::path& folder) {
  std::error_code error;
  for (const auto& file : std::filesystem::directory_iterator(folder, error)) {
    if (file.path().extension() != ".otf" && file.path().extension() != ".ttf") continue;
    if (QFontDatabase::addApplicationFont(QString::fromStdString(file.path().string())) < 0)
      LogError("can't read the font " + file.path().string());
  }
  if (error) LogWarning("there are no fonts in " + folder.string());
}

void GameFonts::SetLanguage(std::string_view language) {
  for (const Typefaces& typefaces : kTypefaces)
    if (typefaces.language == language) chosen = &typefaces;
}

QFont GameFonts::Get(double pixelSize, bool isBody) {
  // Up to this letter size, titles use the body typeface, because small heavy Hangul runs together.
  constexpr double kSmall = 30;
  QFont font;
  font.setFamilies(Families(isBody || pixelSize <= kSmall ? chosen->body : chosen->title));
  font.setWeight(isBody ? chosen->bodyWeight : chosen->titleWeight);
  font.setPixelSize(std::max(1, int(pixelSize + .5)));
  font.setHintingPreference(QFont::PreferNoHinting);
  return font;
}

bool GameFonts::RaisesDots() {
  return chosen->raisesDots;
}

}  // namespace Tessera
