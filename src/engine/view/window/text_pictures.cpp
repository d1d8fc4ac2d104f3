#include "engine/view/window/text_pictures.h"

#include <QPainter>
#include <QPainterPath>
#include <algorithm>

#include "engine/canvas/window/fonts.h"
#include "engine/canvas/window/text_block.h"
#include "engine/view/window/made_pictures.h"

namespace Tessera {

namespace {

constexpr int kBubbleLine = 5, kTipHeight = 22;
constexpr QColor kInk(0x2a, 0x17, 0x3d);

void PaintBubble(QPainter& painter, const QPainterPath& shape) {
  painter.strokePath(shape, QPen(kInk, 2 * kBubbleLine, Qt::SolidLine, Qt::RoundCap, Qt::RoundJoin));
  painter.fillPath(shape, Qt::white);
}

QPainterPath Outline(const std::string& text, int size) {
  QPainterPath path;
  path.addText(0, 0, WorldFont(size), QString::fromStdString(text));
  return path;
}

}  // namespace

QFont WorldFont(double size) {
  return GameFonts::Get(size, /*isBody=*/false);
}

const Picture* TextPicture(const std::string& text, int size) {
  const std::string name = "Text/" + std::to_string(size) + "/" + text;
  if (const Picture* made = MadePictures::Get().Find(name)) return made;
  const double line = size * .13;
  const QRectF bounds = Outline(text, size).boundingRect();
  if (bounds.isEmpty()) return nullptr;
  const QRect area = bounds.adjusted(-line, -line, line, line * 1.5).toAlignedRect();
  const auto paint = [text, size, area, line] {
    const QPainterPath path = Outline(text, size);
    QImage image(area.size(), QImage::Format_ARGB32_Premultiplied);
    image.fill(0);
    QPainter painter(&image);
    painter.setRenderHint(QPainter::Antialiasing);
    painter.translate(-area.topLeft());
    const QPen pen(kInk, line * 2, Qt::SolidLine, Qt::RoundCap, Qt::RoundJoin);
    painter.strokePath(path.translated(0, line * .45), pen);
    painter.strokePath(path, pen);
    painter.fillPath(path, Qt::white);
    return image;
  };
  return &MadePictures::Get().Add(name, area.size(), QPointF(bounds.center().x() - area.x(), -area.y()),
                                  paint);
}

const Picture* SpeechPicture(const std::string& text, int letters) {
  constexpr int kSize = 36, kWidest = 480, kPadding = 20, kTipX = 54;
  const QString whole = QString::fromStdString(text);
  const std::string name = "Speech/" + std::to_string(whole.left(letters).size()) + "/" + text;
  if (const Picture* made = MadePictures::Get().Find(name)) return made;
  // Lays out the whole text, even while only its first letters are visible. Otherwise a word could begin on
  // one line and jump to the next.
  const auto layOut = [whole](TextBlock& words) {
    words.SetText(whole, /*hasMarkup=*/false, WorldFont(kSize), kWidest, 0);
    return words.Size().toSize();
  };
  TextBlock measured;
  const QSize size = layOut(measured);
  const QSize box(std::max(size.width(), kTipX) + 2 * kPadding, size.height() + kPadding);
  const QSize area = box + QSize(2 * kBubbleLine, 2 * kBubbleLine);
  const auto paint = [letters, layOut, box, area] {
    QImage image(area, QImage::Format_ARGB32_Premultiplied);
    image.fill(0);
    QPainter painter(&image);
    painter.setRenderHint(QPainter::Antialiasing);
    painter.translate(kBubbleLine, kBubbleLine);
    QPainterPath bubble;
    bubble.addRoundedRect(QRectF(QPointF(), box), 22, 22);
    PaintBubble(painter, bubble);
    TextBlock words;
    layOut(words);
    const TextLook look{.colour = kInk};
    const double margin = TextBlock::Margin(look);
    painter.drawImage(QPointF(kPadding - margin, kPadding / 2 - margin), words.Draw(look, letters, 1));
    return image;
  };
  return &MadePictures::Get().Add(
      name, area, QPointF(kBubbleLine + kTipX, kBubbleLine + box.height() + kTipHeight), paint);
}

const Picture* SpeechTip() {
  // How far the tip's upper edge extends to the left and right of its point, and how far it reaches into the
  // bubble.
  constexpr int kLeft = 8, kRight = 18, kWithin = 4;
  const std::string name = "Speech";
  if (const Picture* made = MadePictures::Get().Find(name)) return made;
  const QPointF point(kLeft + 2 * kBubbleLine, kWithin + kTipHeight);
  const QSize area(kLeft + kRight + 4 * kBubbleLine, kWithin + kTipHeight + 2 * kBubbleLine);
  const auto paint = [point, area] {
    QImage image(area, QImage::Format_ARGB32_Premultiplied);
    image.fill(0);
    QPainter painter(&image);
    painter.setRenderHint(QPainter::Antialiasing);
    QPainterPath tip;
    tip.addPolygon(QPolygonF({QPointF(point.x() - kLeft, 0), QPointF(point.x() + kRight, 0), point}));
    tip.closeSubpath();
    painter.setClipRect(0, kWithin, area.width(), area.height());  // no outline inside the bubble
    PaintBubble(painter, tip);
    painter.setClipping(false);
    painter.fillPath(tip, Qt::white);
    return image;
  };
  return &MadePictures::Get().Add(name, area, point, paint);
}

}  // namespace Tessera
