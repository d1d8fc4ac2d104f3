// Tests how texts are drawn and broken into lines.

#include <cmath>

#include "engine/canvas/window/fonts.h"
#include "engine/canvas/window/text_block.h"
#include "engine/canvas/window/text_node.h"
#include "places.h"
#include "window_system.h"

namespace Tessera {
namespace {

TEST(TextLayout, AlignsTextToWholePixelsInAScrolledList) {
  QSGTransformNode list;
  TextNode text;
  text.corner = {10.4, 7.7};
  text.pixels = 1 / 3.;
  list.appendChildNode(&text);
  const auto place = [&](double scale, double turn, double scrolled) {
    QMatrix4x4 matrix;
    matrix.translate(3.2f, float(scrolled));
    matrix.rotate(float(turn), 0, 0, 1);
    matrix.scale(float(scale));
    list.setMatrix(matrix);
    text.preprocess();
    return (matrix * text.matrix()).map(text.corner);
  };
  for (const double scrolled : {0., 33.4, -100.6, 100.5}) {
    const QPointF found = place(1 / 3., 0, scrolled);
    EXPECT_NEAR(found.x(), std::round(3.2 + 10.4 / 3), .001) << scrolled;
    EXPECT_NEAR(found.y(), std::round(found.y()), .001) << scrolled;
    EXPECT_NEAR(found.y(), scrolled + 7.7 / 3, .51) << scrolled;
  }
  // Rotated or scaled text isn't aligned to pixels, because alignment would make it tremble while it moves.
  for (const auto& [scale, turn] : {std::pair(1 / 3., 20.), {.4, 0.}}) {
    place(scale, turn, 33.4);
    EXPECT_TRUE(text.matrix().isIdentity()) << scale << " " << turn;
  }
}

TEST(TextLayout, SpreadsTextEvenlyOverTwoLines) {
  constexpr double kSize = 30;
  const QFont font = GameFonts::Get(kSize, true);
  const struct {
    const char* text;
    double lettersLeft;  // how many letters don't fit the width
  } cases[] = {{"目標を達成しました。報酬を受け取りましょう。", 1.5},
               {"목표를 이뤘어요. 여기를 눌러 보상을 받아요", 1},
               {"Goal reached! Tap here and claim what is yours", 1}};
  for (const auto& [text, lettersLeft] : cases) {
    TextBlock block;
    block.SetText(text, false, font, -1, 0);
    const QSizeF line = block.Size();
    const double width = line.width() - lettersLeft * kSize;
    block.SetText(text, false, font, width, 0);
    EXPECT_EQ(block.Size().height(), std::ceil(2 * kSize * 1.22)) << text;
    EXPECT_LT(block.Size().width(), width * .75) << text << ": both lines must be about equally long";
    EXPECT_FALSE(block.BreaksWord()) << text;
  }
}

TEST(TextLayout, KeepsKatakanaWordsTogether) {
  constexpr double kSize = 30;
  TextBlock block;
  const auto widthOf = [&](const char* text, double width) {
    block.SetText(text, false, GameFonts::Get(kSize, true), width, 0);
    return block.Size().width();
  };
  const double upToTheWord = widthOf("サポートが", -1);
  EXPECT_NEAR(widthOf("サポートがバックアップから", 8.5 * kSize),
              std::max(upToTheWord, widthOf("バックアップから", -1)), 1);
  EXPECT_LE(widthOf("バックアップバックアップ", 5 * kSize), 5 * kSize)
      << "a word that is wider than the line must be broken";
  widthOf("スライムゼリー", 6.2 * kSize);
  EXPECT_TRUE(block.BreaksWord()) << "slightly smaller letters keep the word whole";
  widthOf("ミスリルダンジョン券", 6.2 * kSize);
  EXPECT_FALSE(block.BreaksWord()) << "the letters would become too small";
}

TEST(TextLayout, BreaksLinesAfterAPhraseIfPossible) {
  constexpr double kSize = 30;
  const QFont font = GameFonts::Get(kSize, true);
  const struct {
    const char *text, *longest;
    double letters;  // width of a line, in letters
  } cases[] = {{"勇者が120分で集める報酬を、今すぐどうぞ！", "報酬を、今すぐどうぞ！", 12.2},
               {"人人畏懼本座之名。牠們除外，牠們只要禮物。", "人人畏懼本座之名。", 10.2},
               {"妖精が大好きな赤い宝石。妖精を呼ぶときに使います。", "妖精を呼ぶときに使います。", 20.2},
               {"長い長い文は途中で切れても行を増やさない", "長い長い文は途中で切", 10.2}};
  for (const auto& [text, longest, letters] : cases) {
    TextBlock block;
    block.SetText(longest, false, font, -1, 0);
    const double expected = block.Size().width();
    block.SetText(text, false, font, letters * kSize, 0);
    EXPECT_NEAR(block.Size().width(), expected, 1) << text;
  }
}

TEST(TextLayout, RaisesTheEllipsisInJapanese) {
  const auto topOfDots = [](const char* language) {
    GameFonts::SetLanguage(language);
    TextBlock block;
    block.SetText("…", false, GameFonts::Get(30, true), -1, 0);
    const QImage drawn = block.Draw({}, -1, 1);
    for (int y = 0; y < drawn.height(); ++y)
      for (int x = 0; x < drawn.width(); ++x)
        if (drawn.pixelColor(x, y).alpha() > 128) return y;
    return drawn.height();
  };
  const int raised = topOfDots("Japanese"), onLine = topOfDots("English");
  EXPECT_NEAR(onLine - raised, 30 * .28, 1);
}

}  // namespace
}  // namespace Tessera
