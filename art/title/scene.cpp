#include <QLinearGradient>
#include <QRadialGradient>
#include <cmath>

#include "art/maps/plants.h"
#include "art/title/title.h"

namespace Tessera::Art {

namespace {

// Colours of the dawn behind the game's name.
const Palette kMorning{"#2a48b4", "#5fb4f0", "#ffe9b0", "#fff2b8",   // sky, sun
                       "#86a8e0", "#6a9cc8",                         // ridges
                       "#7fc0a8", "#4fa884", "#2f8a6c", "#6a4a5c",   // plants, bark
                       "#e6ee88", "#9cd464", "#4fa860", "#1e4a5c",   // ground
                       "#fff0b8", "#8a6a78",                         // path
                       "#a8acc8", "#ffffff", "#ff9ac4", "#fff6c0"};  // stone, accents, motes
const QColor kNight = "#1a1242";
const Point kSun(560, 400);

void Rays(Sheet& sheet) {
  constexpr int kRays = 15;
  Dice dice(12);
  for (int i = 0; i < kRays; ++i) {
    const double middle = 2 * M_PI * (i + dice.Roll(-.2, .2)) / kRays, half = dice.Roll(.05, .11);
    Path ray(kSun);
    for (double angle : {middle - half, middle + half})
      ray.lineTo(kSun + Point(std::cos(angle), std::sin(angle)) * 1100);
    QRadialGradient fading(kSun, 900);
    fading.setColorAt(0, WithAlpha("#fffbe0", .7));
    fading.setColorAt(1, WithAlpha("#fffbe0", 0));
    sheet.Flat(ray, fading);
  }
}

// The castle on its rock. One of its five towers rises far above the others.
void Spire(Sheet& sheet, Point at, double size) {
  const QColor rock = "#7f9cd4", wall = "#c8d0f0", roof = "#5c6cc0", flag = "#ff8a9a";
  const auto place = [&](const Path& path) { return Moved(path, at.x(), at.y(), 0, size, size); };
  sheet.Flat(place(Silhouette("-130,150! -104,60 -70,10! 70,6! 96,50 140,150!")), rock);
  sheet.Flat(place(Silhouette("14,8! 70,6! 96,50 140,150! 50,150! 30,70")), WithAlpha(Dark(rock), .4));
  struct Tower {
    double x, top, width;
  };
  sheet.Flat(place(Silhouette("-66,14! -66,-46! 66,-46! 66,14!")), Mix(wall, rock, .3));
  for (const Tower& tower :
       {Tower{-56, -84, 30}, {58, -70, 32}, {-22, -130, 34}, {30, -112, 30}, {4, -216, 32}}) {
    const double left = tower.x - tower.width / 2;
    sheet.Flat(place(RoundedBox(left, tower.top, tower.width, 14 - tower.top, 2)), wall);
    sheet.Flat(place(RoundedBox(tower.x + 3, tower.top, tower.width / 2 - 3, 14 - tower.top, 2)),
               WithAlpha(roof, .35));
    const Path cone =
        Moved(Silhouette("-.72,.06! 0,-2! .72,.06! 0,.16"), tower.x, tower.top, 0, tower.width, tower.width);
    sheet.Flat(place(cone), roof);
    sheet.Flat(
        place(Moved(Silhouette("0,-2! .72,.06! .1,.14!"), tower.x, tower.top, 0, tower.width, tower.width)),
        WithAlpha(Dark(roof), .5));
    sheet.Flat(place(RoundedBox(tower.x - 4, tower.top + 18, 8, 16, 4)), QColor("#fff2b0"));
  }
  sheet.Flat(place(Silhouette("4,-300! 4,-280! 46,-288! 34,-294! 44,-304!")), flag);
}

void Depths(Sheet& sheet) {
  QLinearGradient falling(0, 1040, 0, kMapHeight);
  falling.setColorAt(0, WithAlpha(kNight, 0));
  falling.setColorAt(.24, WithAlpha("#1c1a54", .7));
  falling.setColorAt(.7, WithAlpha(kNight, .9));
  falling.setColorAt(1, kNight);
  sheet.Painter().fillRect(QRectF(0, 1040, kMapWidth, kMapHeight - 1040), falling);
}

}  // namespace

QImage DrawTitleScene() {
  Sheet sheet(QRectF(0, 0, kMapWidth, kMapHeight));
  SkyAndSun(sheet, kMorning, kSun);
  sheet.Glow(kSun.x(), kSun.y(), 700, "#ffdc8a", .9, .7);
  sheet.Glow(kSun.x(), kSun.y() - 30, 520, "#fffbe0", 1, .55);
  Rays(sheet);
  Hills(sheet, 640, 150, kMorning.ridgeFar, Mix(kMorning.ridgeFar, kMorning.skyHorizon, .6), 5);
  Spire(sheet, {84, 655}, .72);
  Haze(sheet, 690, 90, "#fff0d0", .7);
  Hills(sheet, 690, 80, kMorning.ridgeNear, Mix(kMorning.ridgeNear, kMorning.groundFar, .6), 11);

  Ground(sheet, kMorning);
  Path whole;
  whole.addRect(0, 660, kMapWidth, 1300);
  Patches(sheet, whole, Light(kMorning.groundMiddle), kMorning.groundDeep, .13, 3);
  const Path road = Road();
  PaintRoad(sheet, road, kMorning);
  Meadowland(sheet, kMorning, road);
  Depths(sheet);
  sheet.Painter().fillRect(QRectF(0, 0, kMapWidth, 260),
                           Downwards(0, 260, "#1c2270", WithAlpha("#2a48b4", 0)));
  return sheet.Take();
}

QImage DrawTitleCloud() {
  Sheet sheet(QRectF(-200, -130, 400, 200), 1.2);
  Cloud(sheet, {0, 0}, 1.25, "#fff4ec", .95);
  return sheet.Take();
}

QImage DrawTitleMote() {
  Sheet sheet(QRectF(-24, -24, 48, 48));
  sheet.Glow(0, 0, 24, kMorning.motes, .8);
  sheet.Glow(0, 0, 9, Qt::white, 1);
  return sheet.Take();
}

}  // namespace Tessera::Art
