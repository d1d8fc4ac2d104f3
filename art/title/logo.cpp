#include <QFontMetricsF>
#include <QLinearGradient>
#include <vector>

#include "art/title/title.h"

namespace Tessera::Art {

namespace {

// Letters stand on the line y = 0.
struct Letter {
  double x, y, degrees;
  const char* body;
  const char* hole = nullptr;
};

constexpr const char* kR =
    "2,-118! 50,-128! 54,-106! 74,-130 110,-126! 108,-74! 80,-82 56,-64! 56,-30 62,2! 2,6! 10,-56";

const Letter kLetters[] = {
    {0, 6, -3, "-10,-190! 66,-204! 58,-140 56,-54! 96,-58 136,-84! 142,-34 130,8! 60,2 -6,10! 6,-60 4,-150"},
    {142, 2, 2, "2,-56 16,-106 60,-128 92,-112! 94,-122! 142,-128! 136,-60 146,-2! 98,6! 92,-12! 60,10 18,-6",
     "50,-58 60,-86 82,-86 90,-60 80,-34 60,-34"},
    {290, 0, -2, kR},
    {402, 0, 2,
     "0,-196! 54,-208! 52,-84! 88,-130! 146,-118! 98,-64! 150,-2! 92,10! 54,-42! 58,2! 2,6! 8,-100"},
    {548, 0, -2,
     "106,-120! 104,-78! 76,-90 54,-84 66,-74 98,-62 112,-34 88,4 44,10 4,-4! 8,-46! 40,-32 62,-34 52,-44 "
     "20,-56 6,-88 28,-122 66,-132"},
    {664, 0, 2, "0,-120! 50,-128! 52,-112! 84,-130 128,-108 142,-60 126,-12 86,8 56,-6! 62,62! 2,68! 8,-30",
     "54,-60 62,-88 82,-86 94,-60 82,-34 62,-36"},
    {890, 0, -2, kR},
    {1000, 2, 3, "2,-58 18,-110 66,-130 114,-108 126,-50! 54,-44! 66,-28 94,-30 118,-42! 122,-4 68,12 20,-8",
     "52,-74! 58,-96 78,-96 84,-80!"},
};

const QRectF kRoom(-200, -330, 1400, 480);
constexpr double kScale = .76, kOversampling = 2;

std::vector<Path> EnglishLetters() {
  std::vector<Path> letters;
  for (const Letter& letter : kLetters) {
    Path path = Silhouette(letter.body);
    if (letter.hole) path = path.subtracted(Silhouette(letter.hole));
    letters.push_back(Moved(path, letter.x, letter.y, letter.degrees));
  }
  return letters;
}

// The letters of other scripts come from fonts. They are tilted and shifted, as the English ones are.
std::vector<Path> Letters(const char* family, int size, double left, const QString& text) {
  QFont font(family);
  font.setWeight(QFont::Black);
  font.setPixelSize(size);
  std::vector<Path> letters;
  for (const QChar letter : text) {
    const bool isOdd = letters.size() % 2 == 1;
    Path path;
    path.setFillRule(Qt::WindingFill);
    path.addText(0, 0, font, letter);
    letters.push_back(Moved(path.simplified(), left, isOdd ? 6 : -2, isOdd ? 2 : -2));
    left += QFontMetricsF(font).horizontalAdvance(letter);
  }
  return letters;
}

void PaintLetter(Sheet& sheet, const Path& letter) {
  sheet.Shape(letter, "#ffc02e", {.08, .05, 0, 0, 0});
  QLinearGradient gold(0, -200, 0, 60);
  gold.setColorAt(0, WithAlpha("#fffbe4", 1));
  gold.setColorAt(.42, WithAlpha("#ffe27a", .9));
  gold.setColorAt(.7, WithAlpha("#ffb52a", .3));
  gold.setColorAt(1, WithAlpha("#f0802a", .9));
  sheet.Flat(letter, gold);
  sheet.Flat(letter.subtracted(letter.translated(-5, -7)), WithAlpha("#d8601e", .75));
  sheet.Flat(letter.subtracted(letter.translated(4, 6)), WithAlpha(Qt::white, .9));
}

void PaintSword(Sheet& sheet, double x) {
  sheet.Painter().save();
  sheet.Painter().translate(x, 0);
  sheet.Painter().rotate(3);
  const Path blade = Silhouette("-24,-112! 24,-112! 22,-10! 0,44! -22,-10!");
  sheet.Shape(blade, "#dff2ff", {0, 0, 0});
  sheet.Flat(Silhouette("0,-112! 24,-112! 22,-10! 0,44!"), WithAlpha("#5a8ce0", .6));
  sheet.Flat(Silhouette("-16,-104! -8,-104! -8,-8! -14,-14!"), Qt::white);
  sheet.Shape(RoundedBox(-11, -176, 22, 50, 6), "#8a4bd0", {.2, .1, 0});
  sheet.Shape(Silhouette("-52,-142! -36,-126 0,-130 36,-126 52,-142! 46,-104 0,-96 -46,-104"), "#ffc83a",
              {.2, .12, 0});
  sheet.Shape(Ellipse(0, -190, 25, 25), "#ff5a6e", {.2, .1, 0, .9});
  sheet.Painter().restore();
}

// The lark's wing, which spreads from the first letter to the upper left.
void PaintWing(Sheet& sheet, double x) {
  const auto feather = [&](const char* points, QColor colour) {
    sheet.Shape(Moved(Silhouette(points), x, -120), colour, {.12, .07, 3.5});
  };
  feather("10,60! -60,70 -120,44 -150,8! -90,14 -20,-10", "#7ab0f0");
  feather("10,40! -80,40 -146,4 -176,-42! -110,-24 -20,-36", "#9cc8f8");
  feather("14,20! -80,0 -150,-50 -176,-104! -100,-70 -10,-60", "#c4e0ff");
  feather("16,0! -60,-40 -120,-100 -130,-164! -60,-110 0,-56", "#e8f4ff");
  feather("16,10! -20,-40 -50,-110 -44,-180! -14,-120 6,-50", "#ffffff");
}

QImage Draw(const std::vector<Path>& name, double wing, double sword) {
  Sheet sheet(kRoom, kScale * kOversampling);
  PaintWing(sheet, wing);
  Sheet letters(kRoom, kScale * kOversampling);
  for (const Path& letter : name) PaintLetter(letters, letter);
  PaintSword(letters, sword);
  const QImage named = Outline(letters.Take(), 13 * kScale * kOversampling);
  QPainter& painter = sheet.Painter();
  painter.resetTransform();
  painter.drawImage(0, 0, named);
  const QImage whole = Outline(sheet.Take(), 8 * kScale * kOversampling);

  // Extends the dark edge downwards, so that the letters stand out from the sky.
  Sheet raised(kRoom, kScale * kOversampling);
  raised.Painter().resetTransform();
  const QImage edge = Solid(whole, kInk);
  for (int depth = 22; depth >= 0; --depth) raised.Painter().drawImage(0, depth, edge);
  raised.Painter().drawImage(0, 0, whole);
  return Resized(raised.Take().transformed(QTransform().rotate(-4), Qt::SmoothTransformation),
                 1 / kOversampling);
}

}  // namespace

QImage DrawEnglishLogo() {
  return Draw(EnglishLetters(), 26, 842);
}
QImage DrawKoreanLogo() {
  std::vector<Path> name = Letters("BM JUA", 235, 0, "라크스파이어");
  constexpr double kSword = 915;
  name[4] -= RoundedBox(kSword - 25, -250, 80, 350, 0);  // the sword replaces this stroke
  return Draw(name, 40, kSword);
}
QImage DrawJapaneseLogo() {
  return Draw(Letters("M PLUS 1", 212, 0, "ひばりの塔"), 40, 1110);
}
QImage DrawTaiwanLogo() {
  return Draw(Letters("Noto Sans CJK TC", 290, 90, "雲雀塔"), 110, 1005);
}

}  // namespace Tessera::Art
