#include "engine/canvas/window/text_block.h"

#include <QCache>
#include <QGlyphRun>
#include <QPainter>
#include <QPainterPath>
#include <QRawFont>
#include <QTextBoundaryFinder>
#include <algorithm>
#include <cmath>
#include <set>
#include <vector>

#include "engine/canvas/window/fonts.h"

namespace Tessera {

namespace {

// Line height and baseline, relative to the letter size. They are the same for all typefaces, so that a text
// in another language or with foreign letters doesn't move.
constexpr double kLineHeight = 1.22;
constexpr double kBaseline = .965;
constexpr double kEndless = 1e6;
constexpr double kDotsRaise = .28;  // of the letter size; lifts "…" to half the height of a letter

constexpr char kLinkColour[] = "#1c6fc0";  // unless the text sets another one

struct Marked {
  QString text;
  QList<QTextLayout::FormatRange> formats;
  bool hasLinks = false;
};

// Applies the tags <b>, <color=#rrggbb> and <link=name>. Every other tag stays in the text as it is.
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
      if (name == "color" && QColor::isValidColorName(value)) format.setForeground(QColor(value));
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
  QColor colour;  // invalid if the markup sets none
  double lineTop;
  bool isPicture;  // a bitmap without an outline, such as an emoji
};

void AddLetters(const QTextLine& line, int from, int to, const QColor& colour, double lineTop,
                std::vector<Letter>& letters) {
  if (from >= to) return;
  for (const QGlyphRun& run : line.glyphRuns(from, to - from)) {
    const QList<quint32> glyphs = run.glyphIndexes();
    const QList<QPointF> places = run.positions();
    const bool arePictures = !run.rawFont().fontTable("CBLC").isEmpty();
    for (qsizetype i = 0; i < glyphs.size(); ++i)
      letters.push_back({run.rawFont(), glyphs[i], places[i], colour, lineTop, arePictures});
  }
}

// The thick line around one letter. Contours are cached, because tracing one takes much longer than copying
// it, and texts need the same letters again and again.
struct Contour {
  QImage image;
  QPoint place;  // relative to the whole pixel on which the letter stands
};

struct ContourKey {
  QRawFont font;
  quint32 glyph;
  int quarter;  // how many quarters of a pixel the letter is moved to the right
  QRgb colour;
  double width, pixels;
  bool operator==(const ContourKey&) const = default;
};

size_t qHash(const ContourKey& key, size_t seed) {
  return qHashMulti(seed, key.font, key.glyph, key.quarter, key.colour, key.width, key.pixels);
}

// Only called from the thread that renders the window, so the cache needs no lock.
const Contour& ContourOf(const ContourKey& key) {
  constexpr int kMaxBytes = 8 << 20;
  static QCache<ContourKey, Contour> contours(kMaxBytes);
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
  // Keep a copy: an image that was painted on also holds the painter's data, which would stay in memory with
  // it.
  auto* made = new Contour{image.copy(), area.topLeft()};
  const Contour& result = *made;
  contours.insert(key, made, std::min<qsizetype>(kMaxBytes, made->image.sizeInBytes()));
  return result;
}

void DrawContours(QPainter& painter, const std::vector<Letter>& letters, const TextLook& look, double margin,
                  double pixels) {
  for (double drop : {look.contourWidth * .45, 0.}) {
    for (const Letter& letter : letters) {
      if (letter.isPicture) continue;
      const QPointF place = (letter.place + QPointF(margin, margin + drop)) * pixels;
      const double whole = std::floor(place.x());
      const ContourKey key{letter.font,         letter.glyph,      int((place.x() - whole) * 4),
                           look.contour.rgba(), look.contourWidth, pixels};
      const Contour& contour = ContourOf(key);
      painter.drawImage(QPoint(int(whole), int(std::lround(place.y()))) + contour.place, contour.image);
    }
  }
}

void DrawLetter(QPainter& painter, const Letter& letter, const TextLook& look, double size) {
  if (letter.isPicture) {
    QGlyphRun single;
    single.setRawFont(letter.font);
    single.setGlyphIndexes({letter.glyph});
    single.setPositions({letter.place});
    return painter.drawGlyphRun({}, single);
  }
  const QPainterPath path = letter.font.pathForGlyph(letter.glyph);
  const QColor colour = letter.colour.isValid() ? letter.colour : look.colour;
  if (letter.colour.isValid() || !look.lowerColour.isValid())
    return painter.fillPath(path.translated(letter.place), colour);
  QLinearGradient gradient(0, letter.lineTop + size * .2, 0, letter.lineTop + size);
  gradient.setColorAt(0, colour);
  gradient.setColorAt(.45, colour);
  gradient.setColorAt(1, look.lowerColour);
  painter.fillPath(path.translated(letter.place), gradient);
}

// --- Line breaks

bool IsKatakana(QChar letter) {
  return letter >= u'ァ' && letter <= u'ヿ' && letter != u'・';
}
bool IsHiragana(QChar letter) {
  return letter >= u'ぁ' && letter <= u'ゟ';
}

// Whether a line break before the letter `at` is within a katakana word that is at most a little longer than
// a line of `letters` letters. To keep longer words whole, the text would have to become too small.
bool BreaksShortKatakana(const QString& text, int at, double letters) {
  constexpr double kALittle = 1.15;
  int start = at, end = at;
  while (start > 0 && IsKatakana(text[start - 1])) --start;
  while (end < text.size() && IsKatakana(text[end])) ++end;
  return start < at && at < end && end - start <= letters * kALittle;
}

// The costs of one more line, and of a line break within a word that should stay whole.
constexpr double kLineCost = 1000, kBrokenWordCost = 3 * kLineCost;

// The cost of a line break before the letter `at`. Japanese and Chinese lines may break nearly everywhere,
// but read best if they end with a punctuation mark, in Chinese with 的, or in Japanese with a kana that ends
// a phrase and is followed by another script.
double BreakPenalty(const QString& text, int at) {
  constexpr QStringView kSigns = u"。、，！？：；」』）…", kLatinSigns = u".,!?:;…",
                        kLastKana = u"はがをにでとものへてばただるすくうむぐぶなやかねよら";
  const QChar last = text[at - 1], next = text[at];
  if (last.isSpace()) {
    const QChar before = at > 1 ? text[at - 2] : last;
    // Breaks between a number and its unit cost more, as in "20 minutes".
    return kLatinSigns.contains(before) ? 0 : before.isDigit() && next.isLetter() ? 2 : .5;
  }
  if (kSigns.contains(last) || next == u'「' || next == u'『') return 0;
  if (last == u'的') return 1;
  const bool isHangul = last.script() == QChar::Script_Hangul && next.script() == QChar::Script_Hangul;
  if (isHangul || (IsKatakana(last) && IsKatakana(next))) return kBrokenWordCost;
  if (IsHiragana(next)) return last == u'を' ? 1 : 5;
  if (IsHiragana(last)) return kLastKana.contains(last) ? 1 : 2;
  return last.isDigit() ? 8 : 4;
}

struct Place {
  int at;
  double left, right;  // x at the start of a line that begins here, and at the end of one that ends here
  double cost = 0;     // the lowest cost found for the lines up to here
  int lines = 0, from = -1;
};

// Returns all places where a paragraph may be broken, including its beginning and its end.
std::vector<Place> PlacesOf(const QString& text, const QTextLine& line) {
  const int start = line.textStart(), end = start + line.textLength();
  std::vector<Place> places{{start, line.cursorToX(start), 0}};
  QTextBoundaryFinder finder(QTextBoundaryFinder::Line, text);
  finder.setPosition(start);
  while (places.back().at < end) {
    const auto next = finder.toNextBoundary();
    const int at = next < 0 ? end : std::min(int(next), end);
    int last = at;  // spaces at the end of a line take no room
    while (last > start && text[last - 1].isSpace()) --last;
    places.push_back({at, line.cursorToX(at), line.cursorToX(last)});
  }
  return places;
}

// Returns the ends of a paragraph's lines; empty if a word is wider than a line. Whole words matter most,
// then few lines, then good places for the breaks and lines of similar length. If there are more than
// kFewLines lines, the last one may be short, but preferably longer than a letter or two.
std::vector<int> EndsOf(const QString& text, const QTextLine& paragraph, double width, double letter) {
  constexpr double kUneven = 6, kLonely = 6, kShortest = 2.2;
  constexpr int kFewLines = 3;
  std::vector<Place> places = PlacesOf(text, paragraph);
  for (size_t end = 1; end < places.size(); ++end) {
    Place& to = places[end];
    const bool isLast = end + 1 == places.size();
    for (size_t start = end; start-- > 0;) {
      const Place& from = places[start];
      const double filled = to.right - from.left;
      if (filled > width) break;
      if (start > 0 && from.from < 0) continue;
      const int lines = from.lines + 1;
      double cost = from.cost + kLineCost + (isLast ? 0 : BreakPenalty(text, to.at));
      if (!isLast || lines <= kFewLines)
        cost += kUneven * std::pow(1 - filled / width, 2);
      else if (filled < letter * kShortest)
        cost += kLonely;
      if (to.from < 0 || cost < to.cost) to = {to.at, to.left, to.right, cost, lines, int(start)};
    }
  }
  std::vector<int> ends;
  for (int at = int(places.size()) - 1; at > 0; at = places[size_t(at)].from) {
    if (places[size_t(at)].from < 0) return {};
    ends.push_back(places[size_t(at)].at);
  }
  return ends;
}

// Lays out the text with line breaks at `ends`. After the last of them, lines are as long as `width` allows.
void LayLines(QTextLayout& layout, double width, const std::set<int>& ends) {
  // Room for letters that reach beyond their own width. It is too narrow for one more letter.
  const double overhang = layout.font().pixelSize() * .1;
  layout.beginLayout();
  for (QTextLine line = layout.createLine(); line.isValid(); line = layout.createLine()) {
    const auto end = ends.upper_bound(line.textStart());
    line.setLineWidth(end == ends.end() ? width : width + overhang);
    if (end != ends.end() && *end < line.textStart() + line.textLength())
      line.setLineWidth(line.cursorToX(*end) + overhang);
  }
  layout.endLayout();
}

}  // namespace

void TextBlock::BreakLines(double width) {
  LayLines(*layout_, kEndless, {});
  std::set<int> ends;
  bool isTooWide = false;
  for (int i = 0; i < layout_->lineCount(); ++i) {
    const QTextLine paragraph = layout_->lineAt(i);
    if (paragraph.naturalTextWidth() <= width) continue;
    isTooWide = true;
    for (const int end : EndsOf(layout_->text(), paragraph, width, layout_->font().pixelSize()))
      ends.insert(end);
  }
  if (isTooWide) LayLines(*layout_, width, ends);
}

void TextBlock::SetText(const QString& text, bool hasMarkup, const QFont& font, double width,
                        double alignment) {
  Marked marked = hasMarkup ? ReadMarkup(text) : Marked{text, {}, false};
  marked.text.replace('\n', QChar::LineSeparator);
  hasLinks_ = marked.hasLinks;
  width_ = width;
  layout_ = std::make_unique<QTextLayout>(marked.text, font);
  layout_->setCacheEnabled(true);
  layout_->setFormats(marked.formats);
  QTextOption option;
  option.setWrapMode(width < 0 ? QTextOption::ManualWrap : QTextOption::WrapAtWordBoundaryOrAnywhere);
  layout_->setTextOption(option);

  BreakLines(width < 0 ? kEndless : width);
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
    // A line that ends with a line break of the text itself breaks no word.
    if (text[start - 1] == QChar::LineSeparator) continue;
    places.setPosition(start);
    if (!places.isAtBoundary() || BreaksShortKatakana(text, start, width_ / layout_->font().pixelSize()))
      return true;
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

  if (GameFonts::RaisesDots() && layout_->text().contains(u'…'))
    for (Letter& letter : letters)
      if (letter.font.glyphIndexesForString("…").contains(letter.glyph))
        letter.place.ry() -= size * kDotsRaise;

  // Move letters to whole pixels vertically, so that each letter and its contour are aligned.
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
