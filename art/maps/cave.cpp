#include <array>
#include <cmath>

#include "art/maps/landscapes.h"

namespace Tessera::Art {

namespace {

// Solid rock with one opening. Stone teeth hang into the opening from its edge, at each x of `teeth`.
void Vault(Sheet& sheet, const char* opening, QColor colour, std::initializer_list<double> teeth,
           double length) {
  Path hole = Silhouette(opening);
  const Path whole = hole;
  for (double x : teeth) {
    double edge = hole.boundingRect().top();
    while (!whole.contains(Point(x, edge))) edge += 4;
    const double reach = length * (.75 + .25 * std::sin(x));
    hole = hole.subtracted(Moved(Silhouette("-70,-160! -22,6 -13,40 -4,100! 4,100! 12,46 24,6 70,-160!"), x,
                                 edge, 0, length / 110, reach / 100));
  }
  Path rock;
  rock.addRect(kLand.left() - 40, -40, kLand.width() + 80, 900);
  rock = rock.subtracted(hole);
  sheet.Flat(rock, Downwards(0, 860, Dark(colour, 1.2), colour));
  sheet.Flat(rock.subtracted(rock.translated(9, 8)), WithAlpha(Light(colour, 2.2), .32));
}

}  // namespace

QImage DrawCave(const Palette& colours) {
  Sheet sheet(kLand);
  SkyAndSun(sheet, colours, {560, 470});
  const QColor air = colours.skyHorizon;

  // Three vaults, one behind the other, open towards the light.
  Vault(sheet, "330,900! 350,560 400,410 520,330 640,350 740,430 790,590 800,900!",
        Mix(colours.ridgeFar, air, .45), {470, 545, 660, 715}, 70);
  for (Point at : {Point(392, 640), Point(436, 648), Point(716, 642), Point(760, 646)})
    Crystal(sheet, at, .7, Mix(colours.accent, air, .4), at.x() < 560 ? -14 : 14);
  Vault(sheet, "170,900! 196,560 270,350 470,250 700,266 860,370 910,580 930,900!", colours.ridgeFar,
        {300, 385, 470, 690, 770, 850}, 120);
  sheet.Glow(560, 560, 420, colours.sun, .6, .8);

  Ground(sheet, colours);
  Path whole;
  whole.addRect(kLand.left(), 655, kLand.width(), 1300);
  const Path lake = Silhouette("330,690 450,664 600,668 760,676 820,704 720,736 560,742 400,732");
  Patches(sheet, whole, Light(colours.groundFar), colours.groundDeep, .15, 3);
  sheet.Flat(lake.translated(0, 7), WithAlpha(Dark(colours.groundMiddle), .7));
  sheet.Flat(lake, Downwards(664, 742, Light(colours.sun), Mix(colours.accent, colours.groundMiddle, .45)));
  for (Point at : {Point(480, 690), Point(640, 702), Point(560, 722), Point(720, 694)})
    sheet.Flat(Ellipse(at.x(), at.y(), 46, 3), WithAlpha(Qt::white, .5));
  sheet.Glow(540, 1090, 620, colours.pathFar, .5, .62);

  Vault(sheet, "-30,900! 20,640 90,330 300,130 560,90 830,150 1000,350 1064,640 1110,900!", colours.ridgeNear,
        {130, 225, 330, 450, 735, 850, 950}, 190);

  for (auto [x, y, size] : {std::array{30., 800., 1.9},
                            {40., 812., 1.2},
                            {1050., 790., 2.},
                            {1036., 806., 1.1},
                            {14., 960., 1.3},
                            {1076., 980., 1.4},
                            {-90., 880., 2.2},
                            {-200., 890., 2.4},
                            {1160., 876., 2.2},
                            {1270., 886., 2.5}})
    Rock(sheet, {x, y}, size, colours.stone, 1.1, .8);
  struct Cluster {
    Point at;
    double size;
    QColor colour;
  };
  for (const Cluster& cluster :
       {Cluster{{36, 836}, 1.5, colours.accent}, Cluster{{1050, 832}, 1.7, colours.secondAccent},
        Cluster{{1050, 1030}, 1.1, colours.accent}, Cluster{{30, 1010}, 1.1, colours.secondAccent},
        Cluster{{-150, 950}, 1.8, colours.secondAccent}, Cluster{{1226, 940}, 1.6, colours.accent}}) {
    Crystal(sheet, cluster.at + Point(-26, -6) * cluster.size, cluster.size * .7, cluster.colour, -26);
    Crystal(sheet, cluster.at + Point(28, -4) * cluster.size, cluster.size * .6, cluster.colour, 28);
    Crystal(sheet, cluster.at, cluster.size, cluster.colour, 3);
  }
  Dice dice(4);
  int index = 0;
  Scatter(dice, 60, 760, 1880, [&](Point at, double size) {
    if (index++ % 5 == 0)
      Crystal(sheet, at, .16 * size, colours.accent, dice.Roll(-30, 30));
    else
      Rock(sheet, at, dice.Roll(.15, .36) * size, colours.stone, .7, .6);
  });
  return Finish(sheet, colours, 44);
}

}  // namespace Tessera::Art
