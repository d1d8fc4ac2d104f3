#include "engine/canvas/window/text_block.h"

#include <QCache>
#include <QGlyphRun>
#include <QPainter>
#include <QPainterPath>
#include <QRawFont>
#include <QTextBoundaryFinder>
#include <algorithm>
#include <cmath>
#include <functional>
#include <ranges>
#include <vector>

namespace Tessera {

namespace {

// Line height and baseline as parts of the letter size; the same for all typefaces, so that a text in another
// language or with foreign letters doesn't move.
constexpr double kLineHeight = 1.22;
constexpr double kBaseline = .965;
// The last line of a paragraph: in letter sizes, and where there are few lines as a part of the width.
constexpr double kShortestLastLine = 2.2, kShortestOfFew = .4;
constexpr int kFewLines = 3;

constexpr char kLinkColour[] = "#1c6fc0";  // unless the text gives it another

struct Marked {
  QString text;
  QList<QTextLayout::FormatRange> formats;
  bool hasLinks = false;
};

// Knows <b>, <color=#rrggbb> and <link=name>; every other tag stays in the text as it is.
Marked ReadMarkup(const QString& source) {
  struct Tag {
    QString name;
    QTextCharFormat before;
  };
  Marked result;
  std::vector<Tag> open;
  QTextCharFormat format;
  int rangeStart = 0;
  const auto endRange = [&] {
    const int length = int(result.text.size()) - rangeStart;
    if (length > 0 && !format.isEmpty()) result.formats.append({rangeStart, length, format});
    rangeStart = int(result.text.size());
  };
  for (qsizetype i = 0; i < source.size(); ++i) {
    const qsizetype end = source[i] == '<' ? source.indexOf('>', i) : -1;
    if (end < 0) {
      result.text += source[i];
      continue;
    }
    const QString tag = source.mid(i + 1, end - i - 1);
    const QString name = tag.section('=', 0, 0);
    const QString value = tag.section('=', 1).remove('"');
    if (tag.startsWith('/') && !open.empty() && open.back().name == tag.mid(1)) {
      endRange();
      format = open.back().before;
      open.pop_back();
    } else if (tag == "b" || name == "color" || name == "link") {
      endRange();
      open.push_back({name, format});
      if (name == "b") format.setFontWeight(QFont::Black);
      if (name == "color" && QColor::isValidColor(value)) format.setForeground(QColor(value));
      if (name == "link") {
        format.setAnchor(true);
        format.setAnchorHref(value);
        if (!format.hasProperty(QTextFormat::ForegroundBrush)) format.setForeground(QColor(kLinkColour));
        result.hasLinks = true;
      }
    } else {
      result.text += source[i];
      continue;
    }
    i = end;
  }
  endRange();
  return result;
}

struct Letter {
  QRawFont font;
  quint32 glyph;
  QPointF place;
  QColor colour;  // invalid where the text has its own
  double lineTop;
};

void AddLetters(const QTextLine& line, int from, int to, const QColor& colour, double lineTop,
                std::vector<Letter>& letters) {
  if (from >= to) return;
  for (const QGlyphRun& run : line.glyphRuns(from, to - from)) {
    const QList<quint32> glyphs = run.glyphIndexes();
    const QList<QPointF> places = run.positions();
    for (qsizetype i = 0; i < glyphs.size(); ++i)
      letters.push_back({run.rawFont(), glyphs[i], places[i], colour, lineTop});
  }
}

// The thick line around one letter. Tracing it takes a hundred times longer than copying it, and the same
// letters come again and again, so finished ones are kept.
struct Contour {
  QImage image;
  QPoint place;  // from the whole pixel that the letter stands on
};

struct ContourKey {
  QRawFont font;
  quint32 glyph;
  int quarter;  // of a pixel, to the right
  QRgb colour;
  double width, pixels;
  bool operator==(const ContourKey&) const = default;
};

size_t qHash(const ContourKey& key, size_t seed) {
  return qHashMulti(seed, key.font, key.glyph, key.quarter, key.colour, key.width, key.pixels);
}

// Only drawn from the thread that prepares the picture of the window.
const Contour& ContourOf(const ContourKey& key) {
  constexpr int kMostBytes = 8 << 20;
  static QCache<ContourKey, Contour> contours(kMostBytes);
  if (const Contour* known = contours.object(key)) return *known;

  const QTransform toPixels = QTransform::fromTranslate(key.quarter / 4., 0).scale(key.pixels, key.pixels);
  const QPainterPath path = toPixels.map(key.font.pathForGlyph(key.glyph));
  const double width = key.width * key.pixels;
  const QRect area =
      path.boundingRect().adjusted(-width - 1, -width - 1, width + 1, width + 1).toAlignedRect();
  QImage image(area.size(), QImage::Format_ARGB32_Premultiplied);
  image.fill(Qt::transparent);
  QPainter painter(&image);
  painter.setRenderHint(QPainter::Antialiasing);
  painter.translate(-area.topLeft());
  painter.strokePath(
      path, QPen(QColor::fromRgba(key.colour), width * 2, Qt::SolidLine, Qt::RoundCap, Qt::RoundJoin));
  painter.end();
  // An image that was painted on keeps the painter's tools, a hundred times larger than a letter.
  auto* made = new Contour{image.copy(), area.topLeft()};
  const Contour& result = *made;
  contours.insert(key, made, std::min<qsizetype>(kMostBytes, made->image.sizeInBytes()));
  return result;
}

void DrawContours(QPainter& painter, const std::vector<Letter>& letters, const TextLook& look, double margin,
                  double pixels) {
  for (double drop : {look.contourWidth * .45, 0.}) {
    for (const Letter& letter : letters) {
      const QPointF place = (letter.place + QPointF(margin, margin + drop)) * pixels;
      const double whole = std::floor(place.x());
      const Contour& contour = ContourOf({letter.font, letter.glyph, int((place.x() - whole) * 4),
                                          look.contour.rgba(), look.contourWidth, pixels});
      painter.drawImage(QPoint(int(whole), int(std::lround(place.y()))) + contour.place, contour.image);
    }
  }
}

void DrawLetter(QPainter& painter, const Letter& letter, const TextLook& look, double size) {
  const QPainterPath path = letter.font.pathForGlyph(letter.glyph);
  if (path.isEmpty()) {  // a blank, or a letter that is a picture itself, such as an emoji
    QGlyphRun single;
    single.setRawFont(letter.font);
    single.setGlyphIndexes({letter.glyph});
    single.setPositions({letter.place});
    return painter.drawGlyphRun({}, single);
  }
  const QColor colour = letter.colour.isValid() ? letter.colour : look.colour;
  if (letter.colour.isValid() || !look.lowerColour.isValid())
    return painter.fillPath(path.translated(letter.place), colour);
  QLinearGradient gradient(0, letter.lineTop + size * .2, 0, letter.lineTop + size);
  gradient.setColorAt(0, colour);
  gradient.setColorAt(.45, colour);
  gradient.setColorAt(1, look.lowerColour);
  painter.fillPath(path.translated(letter.place), gradient);
}

struct Paragraph {
  int lines = 0;
  double lastLine = 0;  // its width
};

bool IsKatakana(QChar letter) {
  return letter >= u'ァ' && letter <= u'ヿ' && letter != u'・';
}

// Where a line ends that would tear a word of katakana: before that word. Japanese allows it, but it reads
// badly.
int EndBeforeKatakana(const QString& text, const QTextLine& line) {
  const int start = line.textStart(), end = start + line.textLength();
  int word = end;
  if (end < text.size() && IsKatakana(text[end]))
    while (word > start && IsKatakana(text[word - 1])) --word;
  return word > start ? word : end;
}

bool IsHiragana(QChar letter) {
  return letter >= u'ぁ' && letter <= u'ゟ';
}

// Where a line best ends that would end at `end`. Japanese and Chinese may break it after nearly any letter,
// but it reads best after a sign, or in Japanese after the kana that end a phrase where another script goes
// on. Without one within the part `reach` of the line it stays.
int EndOfPhrase(const QString& text, int start, int end, double reach) {
  constexpr QStringView kSigns = u"。、，！？：；」』）",
                        kLastKana = u"はがをにでとものへてばただるすくうむぐぶなやかねよら";
  if (end >= text.size() || text[end - 1] == QChar::LineSeparator) return end;
  const int length = end - start;
  int afterKana = 0;
  for (int at = end; at > end - length * reach; --at) {
    const QChar last = text[at - 1], next = text[at];
    if (!next.isLetterOrNumber() && next != u'「' && next != u'『') continue;
    if (kSigns.contains(last)) return afterKana - at > length / 4 ? afterKana : at;
    if (afterKana == 0 && kLastKana.contains(last) && !IsHiragana(next)) afterKana = at;
  }
  return afterKana > 0 ? afterKana : end;
}

// Lays the lines of all paragraphs, each as wide as `widthOf` tells by its number. A line may give up the
// part of its letters that `reachOf` tells to end with a phrase.
std::vector<Paragraph> LayLines(QTextLayout& layout, const std::function<double(size_t)>& widthOf,
                                const std::function<double(size_t)>& reachOf) {
  std::vector<Paragraph> paragraphs;
  layout.beginLayout();
  for (QTextLine line = layout.createLine(); line.isValid(); line = layout.createLine()) {
    const int start = line.textStart();
    if (start == 0 || layout.text()[start - 1] == QChar::LineSeparator) paragraphs.emplace_back();
    line.setLineWidth(widthOf(paragraphs.size() - 1));
    const int end = EndOfPhrase(layout.text(), start, EndBeforeKatakana(layout.text(), line),
                                reachOf(paragraphs.size() - 1));
    if (end < start + line.textLength()) line.setLineWidth(line.cursorToX(end) + .1);
    ++paragraphs.back().lines;
    paragraphs.back().lastLine = line.naturalTextWidth();
  }
  layout.endLayout();
  return paragraphs;
}

}  // namespace

// The lines of a paragraph end with a phrase where that takes no further line, else they are filled to the
// brim. Where that leaves little for the last one, the paragraph is set as narrow as its number of lines
// allows: they share what there is.
void TextBlock::BreakLines(double width) {
  const auto whole = [&](size_t) { return width; };
  const std::vector<Paragraph> filled = LayLines(*layout_, whole, [](size_t) { return 0.; });
  if (std::ranges::all_of(filled, [](const Paragraph& each) { return each.lines == 1; })) return;
  const auto isLonely = [&](const Paragraph& each) {
    const double shortest =
        each.lines <= kFewLines ? width * kShortestOfFew : layout_->font().pixelSize() * kShortestLastLine;
    return each.lines > 1 && each.lastLine < shortest;
  };
  std::vector<double> reaches(filled.size());
  const auto reachOf = [&](size_t i) { return reaches[i]; };
  for (const double reach : {.6, .3}) {
    const std::vector<Paragraph> phrased = LayLines(*layout_, whole, [&](size_t) { return reach; });
    for (size_t i = 0; i < phrased.size(); ++i)
      if (reaches[i] == 0 && phrased[i].lines == filled[i].lines && !isLonely(phrased[i])) reaches[i] = reach;
    if (std::ranges::count(reaches, reach) == std::ssize(reaches)) return;
  }
  const auto isUneven = [&](size_t i) { return reaches[i] == 0 && isLonely(filled[i]); };
  if (std::ranges::none_of(std::views::iota(size_t{0}, filled.size()), isUneven)) {
    LayLines(*layout_, whole, reachOf);
    return;
  }

  std::vector<double> tooNarrow(filled.size(), width / 2), fitting(filled.size(), width);
  const auto middle = [&](size_t i) { return isUneven(i) ? (tooNarrow[i] + fitting[i]) / 2 : width; };
  for (int step = 0; step < 6; ++step) {
    const std::vector<Paragraph> now = LayLines(*layout_, middle, reachOf);
    const bool isTorn = BreaksWord();
    for (size_t i = 0; i < now.size(); ++i)
      (isTorn || now[i].lines > filled[i].lines ? tooNarrow : fitting)[i] = middle(i);
  }
  LayLines(
      *layout_, [&](size_t i) { return fitting[i]; }, reachOf);
}

void TextBlock::SetText(const QString& text, bool hasMarkup, const QFont& font, double width,
                        double alignment) {
  Marked marked = hasMarkup ? ReadMarkup(text) : Marked{text, {}, false};
  marked.text.replace('\n', QChar::LineSeparator);
  hasLinks_ = marked.hasLinks;
  layout_ = std::make_unique<QTextLayout>(marked.text, font);
  layout_->setCacheEnabled(true);
  layout_->setFormats(marked.formats);
  QTextOption option;
  option.setWrapMode(width < 0 ? QTextOption::ManualWrap : QTextOption::WrapAtWordBoundaryOrAnywhere);
  layout_->setTextOption(option);

  BreakLines(width < 0 ? 1e6 : width);
  const double pitch = font.pixelSize() * kLineHeight;
  double widest = 0;
  for (int i = 0; i < layout_->lineCount(); ++i)
    widest = std::max(widest, layout_->lineAt(i).naturalTextWidth());
  for (int i = 0; i < layout_->lineCount(); ++i) {
    QTextLine line = layout_->lineAt(i);
    line.setPosition({(widest - line.naturalTextWidth()) * alignment,
                      pitch * i + font.pixelSize() * kBaseline - line.ascent()});
  }
  size_ =
      marked.text.isEmpty() ? QSizeF() : QSizeF(std::ceil(widest), std::ceil(pitch * layout_->lineCount()));
}

bool TextBlock::BreaksWord() const {
  if (!layout_ || layout_->lineCount() < 2) return false;
  const QString text = layout_->text();
  QTextBoundaryFinder places(QTextBoundaryFinder::Line, text);
  for (int i = 1; i < layout_->lineCount(); ++i) {
    const int start = layout_->lineAt(i).textStart();
    // After a number the finder takes no notice of the end of a line.
    if (text[start - 1] == QChar::LineSeparator) continue;
    places.setPosition(start);
    if (!places.isAtBoundary()) return true;
  }
  return false;
}

QString TextBlock::LinkAt(QPointF point) const {
  if (!layout_ || !hasLinks_) return {};
  const double pitch = layout_->font().pixelSize() * kLineHeight;
  const int number = int(std::floor(point.y() / pitch));
  if (number < 0 || number >= layout_->lineCount()) return {};
  const QTextLine line = layout_->lineAt(number);
  if (!line.naturalTextRect().adjusted(0, -1e3, 0, 1e3).contains(point)) return {};
  const int character = line.xToCursor(point.x(), QTextLine::CursorOnCharacter);
  for (const auto& range : layout_->formats())
    if (character >= range.start && character < range.start + range.length && range.format.isAnchor())
      return range.format.anchorHref();
  return {};
}

QImage TextBlock::Draw(const TextLook& look, int visibleCharacters, double pixels) const {
  const double margin = Margin(look);
  QImage image(int(std::ceil((size_.width() + 2 * margin) * pixels)),
               int(std::ceil((size_.height() + 2 * margin) * pixels)), QImage::Format_ARGB32_Premultiplied);
  image.fill(Qt::transparent);
  if (!layout_) return image;

  std::vector<Letter> letters;
  const int shown = visibleCharacters < 0 ? int(layout_->text().size()) : visibleCharacters;
  const double size = layout_->font().pixelSize();
  for (int number = 0; number < layout_->lineCount(); ++number) {
    const QTextLine line = layout_->lineAt(number);
    const double top = number * size * kLineHeight;
    int at = line.textStart();
    const int end = std::max(at, std::min(at + line.textLength(), shown));
    for (const auto& range : layout_->formats()) {
      const int from = std::clamp(range.start, at, end);
      const int to = std::clamp(range.start + range.length, from, end);
      if (from == to || !range.format.hasProperty(QTextFormat::ForegroundBrush)) continue;
      AddLetters(line, at, from, {}, top, letters);
      AddLetters(line, from, to, range.format.foreground().color(), top, letters);
      at = to;
    }
    AddLetters(line, at, end, {}, top, letters);
  }

  // Letters stand on whole pixels, the contour and what it surrounds on the same ones.
  for (Letter& letter : letters)
    letter.place.setY(std::round((letter.place.y() + margin) * pixels) / pixels - margin);

  QPainter painter(&image);
  painter.setRenderHint(QPainter::Antialiasing);
  if (look.contourWidth > 0) DrawContours(painter, letters, look, margin, pixels);
  painter.scale(pixels, pixels);
  painter.translate(margin, margin);
  for (const Letter& letter : letters) DrawLetter(painter, letter, look, size);
  return image;
}

}  // namespace Tessera
