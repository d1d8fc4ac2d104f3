#include "engine/view/window/number_painter.h"

#include <QFontMetricsF>
#include <QLinearGradient>
#include <QPainter>
#include <algorithm>
#include <cmath>
#include <ranges>

#include "engine/clock.h"
#include "engine/view/covered.h"
#include "engine/view/window/made_pictures.h"
#include "engine/view/window/text_pictures.h"
#include "engine/view/world_view.h"

namespace Tessera {

namespace {

struct Style {
  int size;  // font size in canvas pixels
  const char *top, *bottom, *line;
  const char* halo = nullptr;
  const char* burst = nullptr;  // colour of the star behind the number, if it has one
};

constexpr Style kStyles[] = {
    {54, "#ffffff", "#ffffff", "#2a173d"},
    {74, "#fff27a", "#ff9a1f", "#2a173d"},
    {96, "#ffffff", "#ffd23f", "#8a1030", nullptr, "#f0364a"},
    {128, "#ffffff", "#ff7af0", "#3a1a9a", "#ffe27a"},
    {58, "#f4fdff", "#9fe6ff", "#1f2f7a"},
    {78, "#d9fff2", "#35dcc0", "#123f6b"},
    {98, "#ffffff", "#ff9cf4", "#5f1487", nullptr, "#a44af0"},
    {128, "#ffffff", "#63ecff", "#3a1a9a", "#ffe27a"},
};
static_assert(std::size(kStyles) == size_t(NumberStyle::Count));

constexpr double kCaptionSize = .42;                 // relative to the number
constexpr double kOwnSize = .88, kOthersSize = .44;  // factors on the font size, with and without `isOwn`
constexpr double kSkillSize = .75;                   // factor for skills, which hit many targets at once
constexpr double kWidest = 250;                      // canvas pixels; maximum width before kSkillSize applies
constexpr double kBurstTextWidth = 250;              // text width at which the star behind it isn't stretched
constexpr double kSmallDigits = .58;                 // factor on the size of decimals, which matter less
// Minimum font size of decimals and captions in canvas pixels, before kWidest applies. Smaller ones are left
// out.
constexpr double kReadable = 21;
constexpr double kDigitHeight = .72, kCaptionAt = 1.02;  // relative to the font size
constexpr double kLift = 40;                             // canvas pixels from the hit point up to the number
// Numbers that start above the lower edge of the blessings (see kBlessings), or less than this many canvas
// pixels below it, stay to the right of the blessings.
constexpr double kBelowBlessings = 160;
// Sideways distance of a number from its start position: kStartDrift at first, and kDrift more for each pixel
// that it rises.
constexpr double kStartDrift = 18, kDrift = .3;

// Paints a picture that covers `area`. Large ones get a lower resolution, which saves room in the texture.
template <class Paint>
const Picture* Painted(const std::string& name, QRectF area, Paint paint) {
  const double scale = area.height() > 110 ? .7 : 1;
  area.adjust(-2, -2, 2, 2);
  QImage image((area.size() * scale).toSize() + QSize(1, 1), QImage::Format_ARGB32_Premultiplied);
  image.fill(0);
  QPainter painter(&image);
  painter.setRenderHint(QPainter::Antialiasing);
  painter.scale(scale, scale);
  painter.translate(-area.topLeft());
  paint(painter);
  painter.end();
  return &MadePictures::Get().Add(name, image, -area.topLeft() * scale, scale);
}

const Picture* BurstOf(const Style& style) {
  const std::string name = std::string("Burst/") + style.burst;
  if (const Picture* made = MadePictures::Get().Find(name)) return made;
  return Painted(name, QRectF(-172, -114, 344, 228), [&](QPainter& painter) {
    const auto star = [](double size) {
      QPainterPath path;
      constexpr int kTips = 14;
      for (int i = 0; i < 2 * kTips; ++i) {
        const double reach = size * (i % 2 ? .64 : i % 4 ? .86 : 1), angle = i * M_PI / kTips + .1;
        const QPointF tip(170 * reach * std::cos(angle), 112 * reach * std::sin(angle));
        i ? path.lineTo(tip) : path.moveTo(tip);
      }
      path.closeSubpath();
      return path;
    };
    QColor outer(style.burst);
    outer.setAlphaF(.92f);
    painter.fillPath(star(1), outer);
    painter.fillPath(star(.72), QColor(255, 214, 190, 130));
  });
}

// Returns the factor on the size of a character: decimals are small. Captions are words, so all their letters
// keep the full size.
double SizeAt(const QString& text, qsizetype i, bool isCaption) {
  const qsizetype point = isCaption ? -1 : text.indexOf('.');
  return point >= 0 && i >= point && !text[i].isLetter() ? kSmallDigits : 1;
}

// Removes the point and the decimals, but keeps the unit that follows them.
QString WithoutDecimals(QString text) {
  const qsizetype point = text.indexOf('.');
  qsizetype end = point;
  while (end >= 0 && end < text.size() && !text[end].isLetter()) ++end;
  return point < 0 ? text : text.remove(point, end - point);
}

// Returns a place for the number: between the icons at both sides, if it fits there, and beside the hero or
// above his head, so that it doesn't cover his face.
Vec2 PlaceOf(const FloatingNumber& number, double half, double risen, const SpriteList& out) {
  const double side = number.start.side;
  const Vec2 start = WorldToCanvas(number.start.position), hero = WorldToCanvas(number.start.border);
  const double wanted = start.x + side * (kStartDrift + kDrift * risen), beyond = hero.x + side * half;
  double x = side < 0 ? std::min(wanted, beyond) : std::max(wanted, beyond);
  const auto [size, shift] = GameWorldView().CurrentFrame();
  const Vec2 blessings = (kBlessings - shift) * (1 / size);
  const double left = start.y < blessings.y + kBelowBlessings ? std::max(out.left, blessings.x) : out.left;
  if (out.right - left > 2 * half) x = std::clamp(x, left + half, out.right - half);
  const bool isOverHero = (x - beyond) * side < 0;
  const double y = start.y - kLift;
  return {x, (isOverHero ? std::min(y, hero.y) : y) - risen};
}

}  // namespace

const NumberPainter::Letter& NumberPainter::LetterOf(QChar character, NumberStyle number, bool isCaption) {
  const int kind = int(number) + (isCaption ? int(NumberStyle::Count) : 0);
  Letter& letter = letters_[{kind, character}];
  if (letter.layers[2]) return letter;

  const Style& style = kStyles[size_t(number)];
  const double size = style.size * (isCaption ? kCaptionSize : 1), line = size * .13;
  const QFont font = WorldFont(size);
  letter.advance = QFontMetricsF(font).horizontalAdvance(character) + line * .25;
  QPainterPath path;
  path.addText(0, 0, font, character);
  const std::string name = "Letter/" + std::to_string(kind) + "/" + std::to_string(character.unicode()) + "/";
  const auto around = [&](double radius) {
    return path.boundingRect().adjusted(-radius, -radius, radius, radius + (radius > 0 ? line * .45 : 0));
  };
  const auto stroke = [&](QPainter& painter, QColor colour, double radius) {
    const QPen pen(colour, radius * 2, Qt::SolidLine, Qt::RoundCap, Qt::RoundJoin);
    painter.strokePath(path, pen);
    painter.strokePath(path.translated(0, line * .45), pen);  // a thicker lower edge
  };
  if (style.halo)
    letter.layers[0] = Painted(name + "halo", around(line + 5),
                               [&](QPainter& painter) { stroke(painter, QColor(style.halo), line + 5); });
  letter.layers[1] = Painted(name + "line", around(line),
                             [&](QPainter& painter) { stroke(painter, QColor(style.line), line); });
  letter.layers[2] = Painted(name + "face", around(0), [&](QPainter& painter) {
    QLinearGradient face(0, -size * .72, 0, 0);
    face.setColorAt(.25, QColor(style.top));
    face.setColorAt(1, QColor(style.bottom));
    painter.fillPath(path, face);
  });
  return letter;
}

double NumberPainter::WidthOf(const QString& text, NumberStyle style, bool isCaption) {
  double width = 0;
  for (qsizetype i = 0; i < text.size(); ++i)
    width += LetterOf(text[i], style, isCaption).advance * SizeAt(text, i, isCaption);
  return width;
}

void NumberPainter::DrawText(const QString& text, NumberStyle style, bool isCaption, const Affine& place,
                             float opacity, std::vector<Sprite>& out) {
  const double width = WidthOf(text, style, isCaption);
  for (size_t layer = 0; layer < 3; ++layer) {
    double x = -width / 2;
    for (qsizetype i = 0; i < text.size(); ++i) {
      const Letter& letter = LetterOf(text[i], style, isCaption);
      const double size = SizeAt(text, i, isCaption);
      if (letter.layers[layer])
        out.push_back({letter.layers[layer],
                       place * Affine::Shift({x, 0}) * Affine::Stretch({size, size}),
                       {1, 1, 1, opacity}});
      x += letter.advance * size;
    }
  }
}

void NumberPainter::Draw(SpriteList& out) {
  // Above a panel only a strip of the fight is visible. There the numbers would rise behind the player's
  // balance and look like money.
  if (GameWorldView().IsKeptAbove()) return;
  const double now = GameClock().GameTime();
  // Of two numbers that overlap, only one stays: the one of the hero's hit on his target, or else the newer
  // one.
  laid_.clear();
  for (const bool isOwn : {true, false})
    for (FloatingNumber& number : GameNumbers().Showing() | std::views::reverse) {
      if (number.start.isOwn != isOwn || number.At(now).opacity <= 0) continue;
      NumberLayout laid = Lay(number, now, out);
      const auto isTaken = [&](const NumberLayout& other) { return other.area.intersects(laid.area); };
      if (std::ranges::any_of(laid_, isTaken)) {
        number.End();
      } else {
        laid_.push_back(std::move(laid));
      }
    }
  for (const NumberLayout& laid : laid_ | std::views::reverse) Draw(laid, now, out);
}

NumberPainter::NumberLayout NumberPainter::Lay(const FloatingNumber& number, double now,
                                               const SpriteList& out) {
  const int type = kStyles[size_t(number.style)].size;
  const double ofStyle = number.style >= NumberStyle::SkillNormal ? kSkillSize : 1;
  const double wanted = number.start.size * (number.start.isOwn ? kOwnSize : kOthersSize);
  const auto isReadable = [&](double share) { return type * wanted * ofStyle * share >= kReadable; };
  QString text = QString::fromStdString(number.text);
  if (!isReadable(kSmallDigits)) text = WithoutDecimals(text);
  const double textWidth = WidthOf(text, number.style, false);
  NumberLayout laid{&number, text, textWidth, ofStyle * std::min(wanted, kWidest / textWidth)};
  laid.hasCaption = !number.caption.empty() && isReadable(kCaptionSize);
  const double width = textWidth * laid.size;
  const double top = laid.hasCaption ? kCaptionAt + kCaptionSize * kDigitHeight : kDigitHeight;
  const double height = type * laid.size * top;
  laid.place = PlaceOf(number, width / 2, number.At(now).risen, out);
  laid.area = {laid.place.x - width / 2, laid.place.y - height, width, height};
  return laid;
}

void NumberPainter::Draw(const NumberLayout& laid, double now, SpriteList& out) {
  const FloatingNumber& number = *laid.number;
  const FloatingNumber::Moment moment = number.At(now);
  const Style& style = kStyles[size_t(number.style)];
  const double size = laid.size * moment.size;
  const Affine place =
      Affine::Shift(laid.place) * Affine::Turn(3 * number.start.side) * Affine::Stretch({size, size});
  const float opacity = float(moment.opacity);
  // Only the hero's hits on his target get a star, so that few are visible at a time. The star is behind the
  // hero and speech.
  if (style.burst && number.start.isOwn)
    out.above.push_back({BurstOf(style),
                         place * Affine::Shift({0, -style.size * .36}) *
                             Affine::Stretch({laid.textWidth / kBurstTextWidth, .8}),
                         {1, 1, 1, opacity}});
  // Speech is in front of all numbers, except for the hero's hits on his target.
  std::vector<Sprite>& list = number.start.isOwn ? out.front : out.raised;
  DrawText(laid.text, number.style, false, place, opacity, list);
  if (laid.hasCaption)
    DrawText(QString::fromStdString(number.caption), number.style, true,
             place * Affine::Shift({0, -style.size * kCaptionAt}), opacity, list);
}

}  // namespace Tessera
