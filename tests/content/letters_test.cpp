// Checks that the game's fonts can draw the game's texts, and Korean and Japanese names.
#include <gtest/gtest.h>

#include <QPainterPath>
#include <QRawFont>
#include <filesystem>
#include <set>

#include "engine/canvas/layout_reader.h"
#include "engine/files.h"
#include "places.h"

namespace Tessera::ContentCheck {
namespace {

using Letters = std::set<char32_t>;

void AddLetters(const std::string& text, Letters& letters) {
  for (const char32_t letter : QString::fromStdString(text).toUcs4())
    if (QChar::isPrint(letter) && !QChar::isSpace(letter)) letters.insert(letter);
}

void AddLettersOfFiles(const std::string& folder, Letters& letters) {
  for (const auto& file : std::filesystem::recursive_directory_iterator(folder))
    if (file.is_regular_file()) AddLetters(ReadFile(file.path()).value_or(""), letters);
}

class ContentFonts : public testing::Test {
 protected:
  ContentFonts() {
    for (const auto& file : std::filesystem::directory_iterator(kContentFolder + "/fonts"))
      if (file.path().extension() != ".txt" && file.is_regular_file())
        fonts.emplace_back(file.path().filename(), QRawFont(QString::fromStdString(file.path()), 20));
  }

  // The window uses the first font that claims to have a letter. If the glyph there is empty, the letter
  // stays invisible, even if other fonts have it.
  void ExpectDrawn(const Letters& letters) {
    for (const char32_t letter : letters) {
      const QString text = QString::fromUcs4(&letter, 1);
      int fontsWithLetter = 0;
      for (const auto& [name, font] : fonts) {
        if (!font.supportsCharacter(letter)) continue;
        ++fontsWithLetter;
        EXPECT_FALSE(font.pathForGlyph(font.glyphIndexesForString(text).value(0)).isEmpty())
            << name << " draws nothing for " << text.toStdString();
      }
      EXPECT_GT(fontsWithLetter, 0) << "no font has " << text.toStdString();
    }
  }

  LayoutReader application{kContentFolder};  // creates the Qt application that fonts need
  std::vector<std::pair<std::string, QRawFont>> fonts;
};

TEST_F(ContentFonts, ContainTheLettersOfAllTexts) {
  Letters letters;
  for (const char* table : {"LanguageSTO", "DialogueSTO", "SettingSTO"})
    AddLetters(ReadFile(kContentFolder + "/STO/" + table + ".json").value_or(""), letters);
  AddLettersOfFiles(kSourceFolder + "/content/screens", letters);
  AddLettersOfFiles(kSourceFolder + "/src/services", letters);  // the local services' news and messages
  AddLetters("×→₩¥€", letters);                                 // symbols in amounts, prices and so on
  EXPECT_GT(letters.size(), 2000u);
  ExpectDrawn(letters);
}

TEST_F(ContentFonts, ContainTheLettersOfKoreanAndJapaneseNames) {
  Letters letters;
  for (const auto& [first, last] : {std::pair(U'가', U'힣'), {U'ㄱ', U'ㅣ'}, {U'ぁ', U'ゔ'}, {U'ァ', U'ヴ'}})
    for (char32_t letter = first; letter <= last; ++letter) letters.insert(letter);
  ExpectDrawn(letters);
}

}  // namespace
}  // namespace Tessera::ContentCheck
