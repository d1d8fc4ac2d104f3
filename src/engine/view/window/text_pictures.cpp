#include "engine/view/window/text_pictures.h"

#include <QPainter>
#include <QPainterPath>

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

}  // namespace Tessera
