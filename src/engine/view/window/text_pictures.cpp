#include "engine/view/window/text_pictures.h"

#include <QFontMetrics>
#include <QPainter>
#include <QPainterPath>
#include <algorithm>

#include "engine/canvas/window/fonts.h"
#include "engine/view/window/made_pictures.h"

namespace Tessera {

QFont WorldFont(double size) {
  QFont font;
  font.setFamilies(GameFonts::Families("M PLUS 1"));
  font.setPixelSize(int(size));
  font.setWeight(QFont::Black);
  return font;
}

const Picture* TextPicture(const std::string& text, int size) {
  const std::string name = "Text/" + std::to_string(size) + "/" + text;
  if (const Picture* made = MadePictures::Get().Find(name)) return made;
  QPainterPath path;
  path.addText(0, 0, WorldFont(size), QString::fromStdString(text));
  const double line = size * .13;
  const QRectF bounds = path.boundingRect();
  if (bounds.isEmpty()) return nullptr;
  const QRect area = bounds.adjusted(-line, -line, line, line * 1.5).toAlignedRect();
  const auto paint = [path, area, line] {
    QImage image(area.size(), QImage::Format_ARGB32_Premultiplied);
    image.fill(0);
    QPainter painter(&image);
    painter.setRenderHint(QPainter::Antialiasing);
    painter.translate(-area.topLeft());
    const QPen pen(QColor(0x2a, 0x17, 0x3d), line * 2, Qt::SolidLine, Qt::RoundCap, Qt::RoundJoin);
    painter.strokePath(path.translated(0, line * .45), pen);
    painter.strokePath(path, pen);
    painter.fillPath(path, Qt::white);
    return image;
  };
  return &MadePictures::Get().Add(name, area.size(), QPointF(bounds.center().x() - area.x(), -area.y()),
                                  paint);
}

const Picture* SpeechPicture(const std::string& text, int letters) {
  constexpr int kSize = 36, kWidest = 480, kPadding = 20, kTip = 22, kTipX = 54, kLine = 5;
  constexpr int kFlags = Qt::AlignLeft | Qt::TextWordWrap;
  const QString whole = QString::fromStdString(text), spoken = whole.left(letters);
  const std::string name = "Speech/" + std::to_string(spoken.size()) + "/" + text;
  if (const Picture* made = MadePictures::Get().Find(name)) return made;
  const QRect words = QFontMetrics(WorldFont(kSize)).boundingRect(QRect(0, 0, kWidest, 1000), kFlags, whole);
  const QSize box(std::max(words.width(), kTipX) + 2 * kPadding, words.height() + kPadding);
  const auto paint = [spoken, box] {
    QImage image(box + QSize(2 * kLine, 2 * kLine + kTip), QImage::Format_ARGB32_Premultiplied);
    image.fill(0);
    QPainter painter(&image);
    painter.setRenderHint(QPainter::Antialiasing);
    painter.translate(kLine, kLine);
    QPainterPath bubble, tip;
    bubble.addRoundedRect(QRectF(QPointF(), box), 22, 22);
    tip.addPolygon(QPolygonF({QPointF(kTipX - 8, box.height() - 4), QPointF(kTipX + 18, box.height() - 4),
                              QPointF(kTipX, box.height() + kTip)}));
    bubble = bubble.united(tip);
    const QColor ink(0x2a, 0x17, 0x3d);
    painter.strokePath(bubble, QPen(ink, 2 * kLine, Qt::SolidLine, Qt::RoundCap, Qt::RoundJoin));
    painter.fillPath(bubble, Qt::white);
    painter.setPen(ink);
    painter.setFont(WorldFont(kSize));
    painter.drawText(QRect(QPoint(kPadding, kPadding / 2), box), kFlags, spoken);
    return image;
  };
  return &MadePictures::Get().Add(name, box + QSize(2 * kLine, 2 * kLine + kTip),
                                  QPointF(kLine + kTipX, kLine + box.height() + kTip), paint);
}

}  // namespace Tessera
