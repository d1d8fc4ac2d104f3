#include "engine/canvas/window/text_block.h"

#include <QGlyphRun>
#include <QPainter>
#include <QPainterPath>
#include <QRawFont>
#include <cmath>
#include <vector>

namespace Tessera {

namespace {

// Line height and baseline as parts of the letter size; the same for all typefaces, so that a text in another
// language or with foreign letters doesn't move.
constexpr double kLineHeight = 1.22;
constexpr double kBaseline = .965;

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
        format.setAnchorHref(value);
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

struct ColouredPath {
  QPainterPath path;
  QColor colour;  // invalid where the text has its own
  double lineTop = 0;
};

// Letters that are pictures themselves, such as emoji, have no outline to fill: they come back in `letters`.
void AddGlyphs(const QGlyphRun& run, QPainterPath& path, std::vector<QGlyphRun>& letters) {
  const QRawFont font = run.rawFont();
  const QList<quint32> glyphs = run.glyphIndexes();
  const QList<QPointF> places = run.positions();
  for (qsizetype i = 0; i < glyphs.size(); ++i) {
    const QPainterPath glyph = font.pathForGlyph(glyphs[i]);
    if (!glyph.isEmpty()) {
      path.addPath(glyph.translated(places[i]));
    } else if (!font.boundingRect(glyphs[i]).isEmpty()) {
      QGlyphRun single;
      single.setRawFont(font);
      single.setGlyphIndexes({glyphs[i]});
      single.setPositions({places[i]});
      letters.push_back(single);
    }
  }
}

}  // namespace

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

  const double pitch = font.pixelSize() * kLineHeight;
  layout_->beginLayout();
  double widest = 0;
  for (QTextLine line = layout_->createLine(); line.isValid(); line = layout_->createLine()) {
    line.setLineWidth(width < 0 ? 1e6 : width);
    widest = std::max(widest, line.naturalTextWidth());
  }
  layout_->endLayout();
  for (int i = 0; i < layout_->lineCount(); ++i) {
    QTextLine line = layout_->lineAt(i);
    line.setPosition({(widest - line.naturalTextWidth()) * alignment,
                      pitch * i + font.pixelSize() * kBaseline - line.ascent()});
  }
  size_ =
      marked.text.isEmpty() ? QSizeF() : QSizeF(std::ceil(widest), std::ceil(pitch * layout_->lineCount()));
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

  std::vector<ColouredPath> paths;
  std::vector<QGlyphRun> letters;
  QPainterPath all;
  const int shown = visibleCharacters < 0 ? int(layout_->text().size()) : visibleCharacters;
  const double size = layout_->font().pixelSize();
  for (int number = 0; number < layout_->lineCount(); ++number) {
    const QTextLine line = layout_->lineAt(number);
    const int lineEnd = std::min(line.textStart() + line.textLength(), shown);
    const auto addRange = [&](int from, int to, const QColor& colour) {
      if (from >= to) return;
      ColouredPath part{{}, colour, number * size * kLineHeight};
      part.path.setFillRule(Qt::WindingFill);
      for (const QGlyphRun& run : line.glyphRuns(from, to - from)) AddGlyphs(run, part.path, letters);
      all.addPath(part.path);
      paths.push_back(std::move(part));
    };
    int at = line.textStart();
    for (const auto& range : layout_->formats()) {
      const int from = std::clamp(range.start, at, std::max(at, lineEnd));
      const int to = std::clamp(range.start + range.length, from, std::max(from, lineEnd));
      if (from == to) continue;
      addRange(at, from, {});
      addRange(from, to,
               range.format.hasProperty(QTextFormat::ForegroundBrush) ? range.format.foreground().color()
                                                                      : QColor());
      at = to;
    }
    addRange(at, lineEnd, {});
  }

  QPainter painter(&image);
  painter.setRenderHint(QPainter::Antialiasing);
  painter.scale(pixels, pixels);
  painter.translate(margin, margin);
  if (look.contourWidth > 0) {
    all.setFillRule(Qt::WindingFill);
    const QPen pen(look.contour, look.contourWidth * 2, Qt::SolidLine, Qt::RoundCap, Qt::RoundJoin);
    painter.strokePath(all.translated(0, look.contourWidth * .45), pen);  // the drop edge
    painter.strokePath(all, pen);
  }
  for (const ColouredPath& part : paths) {
    const QColor colour = part.colour.isValid() ? part.colour : look.colour;
    if (part.colour.isValid() || !look.lowerColour.isValid()) {
      painter.fillPath(part.path, colour);
      continue;
    }
    QLinearGradient gradient(0, part.lineTop + size * .2, 0, part.lineTop + size);
    gradient.setColorAt(0, colour);
    gradient.setColorAt(.45, colour);
    gradient.setColorAt(1, look.lowerColour);
    painter.fillPath(part.path, gradient);
  }
  for (const QGlyphRun& letter : letters) painter.drawGlyphRun({}, letter);
  return image;
}

}  // namespace Tessera
