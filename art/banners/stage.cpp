#include "art/banners/stage.h"

#include <QLinearGradient>
#include <QRadialGradient>
#include <algorithm>
#include <cmath>

#include "art/companions/fairies.h"
#include "art/monsters/monsters.h"

namespace Tessera::Art {

namespace {

// Pictures are painted at up to twice the size at which they appear, which keeps the edges of rotated ones
// clean.
constexpr double kOversampling = 2;

// Paints a picture so that its point `ground` is at `place.ground`. `scale` is the number of the picture's
// pixels per unit of the sheet.
void Put(Sheet& sheet, const QImage& picture, Point ground, double scale, const Place& place) {
  QPainter& painter = sheet.Painter();
  painter.save();
  painter.translate(place.ground);
  painter.rotate(place.degrees);
  painter.scale((place.isMirrored ? -1 : 1) / scale, 1 / scale);
  painter.drawImage(-ground, picture);
  painter.restore();
}

}  // namespace

void Sky(Sheet& sheet, QColor top, QColor bottom) {
  sheet.Painter().fillRect(QRectF(0, 0, kBannerWidth, kBannerHeight),
                           Downwards(0, kBannerHeight, top, bottom));
}

void ShadeForText(Sheet& sheet, QColor colour) {
  QLinearGradient shade(0, 0, 640, 0);
  for (const auto& [share, alpha] : {std::pair(0., .82), {.45, .82}, {.78, .66}, {1., 0.}})
    shade.setColorAt(share, WithAlpha(colour, alpha));
  sheet.Flat(RoundedBox(0, 0, 640, kBannerHeight, 0), shade);
}

void Land(Sheet& sheet, const char* points, QColor colour, double contrast) {
  Mass(sheet, Silhouette(points), colour, contrast);
}

void Smoke(Sheet& sheet, Point at, double width, QColor colour) {
  Path cloud;
  for (const auto& [x, y, radius] :
       {std::tuple(-.36, .04, .15), {-.18, -.06, .2}, {.1, -.1, .24}, {.34, .02, .17}, {-.02, .1, .22}})
    cloud = cloud.united(Ellipse(at.x() + x * width, at.y() + y * width, radius * width, radius * width));
  Mass(sheet, cloud, colour, .9);
}

void Motes(Sheet& sheet, QRectF area, int count, QColor colour, unsigned seed) {
  Dice dice(seed);
  for (int i = 0; i < count; ++i) {
    const double x = dice.Roll(area.left(), area.right()), y = dice.Roll(area.top(), area.bottom());
    const double radius = dice.Roll(1.4, 3.6);
    sheet.Flat(Ellipse(x, y, radius * 2.2, radius * 2.2), WithAlpha(colour, .25));
    sheet.Flat(Ellipse(x, y, radius, radius), Light(colour));
  }
}

void Stars(Sheet& sheet, QRectF area, int count, unsigned seed) {
  Dice dice(seed);
  for (int i = 0; i < count; ++i) {
    const double x = dice.Roll(area.left(), area.right()), y = dice.Roll(area.top(), area.bottom());
    const double size = std::pow(dice.Roll(), 3);
    sheet.Flat(Star(x, y, 2 + 7 * size, 4, .28), WithAlpha(Qt::white, .45 + .5 * size));
  }
}

void Beams(Sheet& sheet, Point from, double first, double last, int count, QColor colour) {
  const double step = (last - first) / count * M_PI / 180;
  QRadialGradient fading(from, 420);
  fading.setColorAt(0, WithAlpha(colour, .5));
  fading.setColorAt(1, WithAlpha(colour, 0));
  for (int i = 0; i < count; ++i) {
    Path beam(from);
    for (double edge : {.25, .75}) {
      const double angle = first * M_PI / 180 + step * (i + edge);
      beam.lineTo(from + Point(std::cos(angle), std::sin(angle)) * 500);
    }
    sheet.Flat(beam, fading);
  }
}

void PutMonster(Sheet& sheet, const QString& name, const Place& place) {
  const Standing monster = StandingMonster(name);
  const double scale = std::min(1., place.size * kOversampling);
  Put(sheet, Resized(monster.picture, scale), monster.ground * scale, scale / place.size, place);
}

void PutFigure(Sheet& sheet, const Outfit& outfit, const QString& pose, const Place& place) {
  const double scale = place.size * kOversampling;
  Put(sheet, PosedFigure(outfit, pose, scale), kPosedOrigin * scale, kOversampling, place);
}

void PutFairy(Sheet& sheet, int which, const Place& place) {
  static const Catalogue fairies = [] {
    Catalogue all;
    AddFairies(all);
    return all;
  }();
  const QString name = QString("Fairy/Item_Pet_Fairy_%1").arg(which + 1, 3, 10, QChar('0'));
  const auto fairy = std::ranges::find(fairies, name, &Picture::name);
  Put(sheet, fairy->draw(), fairy->origin, fairy->scale / place.size, place);
}

void PutShadow(Sheet& sheet, Point ground, double width) {
  sheet.Flat(Ellipse(ground.x(), ground.y(), width / 2, width * .1), WithAlpha(kInk, .35));
}

void PutThings(Sheet& sheet, const std::vector<Thing>& things) {
  for (const Thing& thing : things) {
    const double pixels = thing.size / 100 * kOversampling;
    const QImage picture = Outlined(thing.draw, pixels, std::clamp(3 * kOversampling / pixels, 2.6, 5.));
    Put(sheet, picture, Point(picture.width(), picture.height()) / 2, kOversampling,
        {thing.middle, 1, thing.degrees});
  }
}

void PutEffect(Sheet& sheet, const std::function<void(Sheet&)>& paint, Point at, double width,
               double height) {
  sheet.Painter().save();
  sheet.Painter().translate(at);
  sheet.Painter().scale(width, height);
  paint(sheet);
  sheet.Painter().restore();
}

}  // namespace Tessera::Art
