#include "engine/view/window/made_pictures.h"

#include <QPainter>
#include <QRadialGradient>

#include "engine/view/sprite_list.h"

namespace Tessera {

namespace {

QImage SoftShadow() {
  QImage image(kSoftShadow.width, kSoftShadow.height, QImage::Format_ARGB32_Premultiplied);
  image.fill(0);
  const double radius = kSoftShadow.width / 2.;
  QRadialGradient fade(radius, radius, radius);
  for (const auto& [way, alpha] : {std::pair(0., 1.), {.6, .75}, {1., 0.}})
    fade.setColorAt(way, QColor(0x2a, 0x17, 0x3d, int(255 * alpha)));
  QPainter(&image).fillRect(image.rect(), fade);
  return image;
}

QImage Bar() {
  QImage image(kBar.width, kBar.height, QImage::Format_ARGB32_Premultiplied);
  image.fill(0);
  QPainter painter(&image);
  painter.setRenderHint(QPainter::Antialiasing);
  painter.setPen(Qt::NoPen);
  painter.setBrush(Qt::white);
  painter.drawRoundedRect(QRectF(image.rect()), kBar.height / 2., kBar.height / 2.);
  return image;
}

}  // namespace

MadePictures& MadePictures::Get() {
  static MadePictures pictures;
  return pictures;
}

const Picture& MadePictures::Add(const std::string& name, const QImage& image, QPointF origin, double scale) {
  Made& made = made_[name];
  made.image = image;
  made.picture = {name, -1, 0, 0, image.width(), image.height(), origin.x(), origin.y(), scale};
  return made.picture;
}

const Picture& MadePictures::Add(const std::string& name, QSize size, QPointF origin,
                                 std::function<QImage()> paint) {
  Made& made = made_[name];
  made.paint = std::move(paint);
  made.picture = {name, -1, 0, 0, size.width(), size.height(), origin.x(), origin.y()};
  return made.picture;
}

const Picture* MadePictures::Find(const std::string& name) const {
  const auto found = made_.find(name);
  return found == made_.end() ? nullptr : &found->second.picture;
}

QImage MadePictures::ImageOf(const Picture& picture) const {
  if (&picture == &kSoftShadow) return SoftShadow();
  if (&picture == &kBar) return Bar();
  const auto found = made_.find(picture.name);
  if (found == made_.end()) return {};
  return found->second.paint ? found->second.paint() : found->second.image;
}

}  // namespace Tessera
