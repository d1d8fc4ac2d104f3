// The whole world of the game. Its road passes nine of the ten lands in the order in which the player
// conquers them; a rainbow leads to the last. Beside the road are level clearings for the places that the
// game puts on the map.
#include <QLinearGradient>
#include <array>
#include <cmath>

#include "art/maps/countries/countries.h"
#include "art/maps/countries/countryside.h"
#include "art/maps/countries/landmarks.h"
#include "art/maps/countries/overview.h"
#include "art/maps/plants.h"

namespace Tessera::Art {

namespace {

const QColor kGrass("#96d65c"), kCliff("#a08a92"), kRoad("#fdeabb"), kRoadEdge("#a8794e"), kBark("#8a5a44");
constexpr double kSkyline = 214;

constexpr std::array<Point, 10> kStops{{{392, 1640},
                                        {742, 1602},
                                        {790, 1376},
                                        {520, 1316},
                                        {226, 1150},
                                        {640, 1050},
                                        {850, 836},
                                        {486, 806},
                                        {262, 622},
                                        {742, 398}}};
constexpr std::array<Point, 11> kClearings{{{178, 1612},
                                            {556, 1496},
                                            {926, 1590},
                                            {956, 1384},
                                            {330, 1392},
                                            {392, 1068},
                                            {838, 1104},
                                            {966, 770},
                                            {262, 842},
                                            {456, 590},
                                            {640, 690}}};

// The sights: windmill, grotto, rock gate, pyramid, temple, volcano.
constexpr std::array<Point, 6> kSights{
    {{112, 1540}, {168, 1366}, {126, 1046}, {296, 1000}, {160, 822}, {204, 560}}};

// The pools of the swamp: the centre and half the width of each.
struct Pool {
  double x, y, width;
};
constexpr std::array<Pool, 4> kPools{{{690, 1136, 56}, {930, 1010, 46}, {560, 1136, 44}, {760, 970, 40}}};

Path Mainland() {
  return Rugged(
      Silhouette("60,640 36,540 90,420 220,352 400,356 510,410 580,500 640,566 780,590 900,580 1030,640 "
                 "1070,760 1046,900 1084,1000 1060,1110 950,1160 890,1220 916,1284 1010,1306 1056,1370 "
                 "1020,1430 1060,1480 "
                 "1070,1600 1020,1690 880,1736 700,1716 560,1752 400,1730 230,1748 80,1704 30,1590 64,1480 "
                 "120,1420 50,1350 34,1262 90,1200 40,1110 26,980 70,890 112,780 120,710"),
      9, 5);
}

Path WorldRoad() {
  return Silhouette(
      "560,1720! 490,1696 392,1640 300,1560 420,1520 560,1580 742,1602 850,1540 800,1450 790,1376 700,1290 "
      "520,1316 400,1270 300,1180 226,1150 240,1060 420,1130 540,1110 640,1050 720,960 900,930 850,836 "
      "740,780 "
      "600,830 486,806 360,770 200,730 262,622 330,560 396,506!",
      false);
}

void Sky(Sheet& sheet) {
  QLinearGradient sky(0, 0, 0, kSkyline);
  sky.setColorAt(0, "#3a8ef0");
  sky.setColorAt(.6, "#9fe0fa");
  sky.setColorAt(1, "#fff4d6");
  sheet.Painter().fillRect(QRectF(0, 0, kMapWidth, kSkyline + 1), sky);
  sheet.Glow(400, kSkyline, 460, "#fffbea", .9, .5);
  for (auto [x, size, alpha] : {std::array{60., .9, .9}, {250., .55, .7}, {560., .7, .7}, {1030., 1., .9}})
    Cloud(sheet, {x, kSkyline - 20 * size}, size, "#ffffff", alpha);
}

void Sea(Sheet& sheet) {
  QLinearGradient sea(0, kSkyline, 0, kMapHeight);
  sea.setColorAt(0, "#c8f0f4");
  sea.setColorAt(.12, "#6ad0ea");
  sea.setColorAt(.5, "#34b0e2");
  sea.setColorAt(1, "#2270c8");
  sheet.Painter().fillRect(QRectF(0, kSkyline, kMapWidth, kMapHeight), sea);
  Dice dice(8);
  for (int i = 0; i < 120; ++i) {
    const Point at(dice.Roll(0, kMapWidth), dice.Roll(kSkyline + 30, kMapHeight));
    const double wide = (at.y() / kMapHeight) * 22 + 5;
    Path wave(at - Point(wide, 0));
    wave.quadTo(at - Point(wide * .5, wide * .5), at);
    wave.quadTo(at + Point(wide * .5, -wide * .5), at + Point(wide, 0));
    sheet.Line(wave, WithAlpha(Qt::white, .35), 3);
  }
}

// The lands differ by their soil; some lie higher than their neighbours.
void Soils(Sheet& sheet, const Path& land) {
  struct Soil {
    const char* area;
    const char* colour;
    double height;
    const char* cliff;
  };
  for (const Soil& soil :
       {Soil{"-20,700 400,710 580,750 600,860 500,940 -20,940", "#bfdc84", 0, ""},
        {"700,1180 900,1130 1120,1130 1120,1450 900,1446 720,1440 650,1310", "#fbe8b4", 0, ""},
        {"530,950 1120,880 1120,1160 900,1190 700,1190 540,1180 480,1070", "#84b474", 0, ""},
        {"640,1440 800,1410 1120,1430 1120,1820 640,1820 610,1640", "#ecbc66", 0, ""},
        {"-20,950 300,936 460,980 490,1090 410,1180 200,1200 -20,1200", "#f9d48a", 0, ""},
        {"-20,1260 260,1236 540,1236 590,1320 500,1420 300,1440 -20,1430", "#a8a6dc", 18, "#7470b4"},
        {"640,480 1120,480 1120,880 900,900 720,870 610,760 600,620", "#f2f8ff", 26, "#8c9cd0"},
        {"-20,280 560,280 610,520 560,640 420,690 240,700 -20,660", "#9c6870", 30, "#64425c"}}) {
    const Path area = Rugged(Silhouette(soil.area), 12, 7).intersected(land);
    sheet.Flat(area.translated(0, soil.height + 7).intersected(land), WithAlpha("#3c4a6a", .22));
    if (soil.height > 0) Cliff(sheet, area, soil.height, soil.cliff, 6);
    sheet.Flat(area, QColor(soil.colour));
    sheet.Line(area, WithAlpha(Light(soil.colour, 2), .6), 3);
  }
}

// Around the bay the land runs out into the water without a cliff.
void Beach(Sheet& sheet) {
  const Path shore = Silhouette("930,1184! 894,1224 908,1276 960,1306 1014,1322 1052,1376 1030,1420!", false)
                         .translated(6, 14);
  sheet.Line(shore.translated(5, 10), "#ffffff", 58);
  sheet.Line(shore.translated(2, 4), "#e8c88c", 52);
  sheet.Line(shore, "#fbe8b4", 48);
}

void Clearing(Sheet& sheet, Point at, double width) {
  sheet.Flat(Ellipse(at.x() + 2, at.y() + 6, width + 3, width * .44), WithAlpha(kRoadEdge, .6));
  sheet.Flat(Ellipse(at.x(), at.y(), width, width * .42), kRoad);
  sheet.Flat(Ellipse(at.x() - 3, at.y() - 2, width * .74, width * .28), WithAlpha("#fffbea", .6));
  const int stones = int(width / 3.4);
  for (int i = 0; i < stones; ++i) {
    const double angle = 2 * M_PI * i / stones, size = width * (i % 3 ? .07 : .085);
    const Point stone = at + Point(std::cos(angle) * width * .93, std::sin(angle) * width * .38);
    sheet.Flat(Ellipse(stone.x(), stone.y() + 2, size + 1, size * .72), QColor("#8c7a8c"));
    sheet.Flat(Ellipse(stone.x(), stone.y(), size, size * .66), QColor(i % 2 ? "#e4dce4" : "#ccc0d0"));
  }
}

// The area for plants and other small things, which mustn't hide the road, a clearing or a sight.
Path FreeGround(const Path& land, const Path& road) {
  Path kept = Strip(road, 56);
  kept.addPath(Strip(road.translated(0, 40), 50));
  kept.addPath(Strip(land, 44));
  for (Point at : kClearings) kept.addRoundedRect(at.x() - 92, at.y() - 36, 184, 140, 40, 40);
  for (Point at : kStops) kept.addRoundedRect(at.x() - 62, at.y() - 24, 124, 106, 40, 40);
  for (Point at : kSights) kept.addRoundedRect(at.x() - 96, at.y() - 50, 192, 120, 40, 40);
  for (auto [x, y, width] : kPools) kept.addRect(x - width, y - width * .5, width * 2, width * 1.9);
  return land.subtracted(kept);
}

void PlaceLandmarks(StandingThings& things) {
  things.Place(kSights[0], [](Sheet& sheet, Point at) { Windmill(sheet, at, 1.1); });
  things.Place(kSights[1], [](Sheet& sheet, Point at) {
    CrystalGrotto(sheet, at, .86, "#7c78bc", "#5ce8f0", "#c48cff");
  });
  things.Place(kSights[2], [](Sheet& sheet, Point at) { RockGate(sheet, at, .86, "#dc8c5c"); });
  things.Place(kSights[3], [](Sheet& sheet, Point at) { Pyramid(sheet, at, .7, "#f0c070"); });
  things.Place(kSights[4], [](Sheet& sheet, Point at) { Temple(sheet, at, .78, "#f2e8dc"); });
  things.Place(kSights[5], [](Sheet& sheet, Point at) { SmokingCone(sheet, at, .95, "#6a4468", "#ff7a2e"); });
  int seed = 0;
  for (auto [x, y, size] :
       {std::array{730., 668., .8}, {830., 650., 1.05}, {950., 670., .9}, {1030., 720., .7}}) {
    ++seed;
    things.Place({x, y}, [size, seed](Sheet& sheet, Point at) {
      Mountain(sheet, at, size, "#9aaede", "#ffffff", unsigned(seed));
    });
  }
}

void PlaceGrowth(StandingThings& things, const Path& free) {
  const auto tree = [](std::vector<const char*> leaves, double size) {
    return [leaves, size](Sheet& sheet, Point at) {
      const size_t pick = size_t(at.x() * 7 + at.y()) % leaves.size();
      SmallTree(sheet, at, size * (.9 + .1 * double(pick)), leaves[pick], kBark);
    };
  };
  const auto pine = [](Sheet& sheet, Point at) {
    Shade(sheet, at, 40);
    PineTree(sheet, at, .22, "#5a9cc4", "#ffffff");
  };
  const auto palm = [](Sheet& sheet, Point at) {
    Shade(sheet, at, 40);
    PalmTree(sheet, at, int(at.x()) % 2 ? .3 : -.3, "#48b868", "#a8744c");
  };
  things.Fill(Silhouette("800,1470 1030,1480 1050,1690 820,1710 640,1690 650,1500").intersected(free), 46, 3,
              tree({"#e8763c", "#f09a3c", "#d8503c", "#f4bc4a"}, 1));
  things.Fill(Silhouette("250,1450 480,1420 640,1420 640,1560 480,1600 300,1500").intersected(free), 62, 5,
              tree({"#5cb85c", "#48a860", "#78c85c"}, .9));
  for (Point at : {Point(858, 1290), Point(730, 1270), Point(820, 1262), Point(1036, 1428), Point(660, 1390)})
    things.Place(at, palm);
  for (Point at : {Point(262, 1512), Point(318, 1482), Point(80, 1660), Point(284, 1712)})
    things.Place(at, [](Sheet& sheet, Point at) {
      Cottage(sheet, at, .9, "#fbeed2", int(at.x()) % 4 ? "#e8705c" : "#6f86d0");
    });
  things.Fill(Silhouette("560,920 1040,930 1060,1090 960,1160 700,1180 560,1160").intersected(free), 70, 9,
              tree({"#4a8a68", "#5a9a70", "#3f7a6a"}, .95));
  things.Fill(Silhouette("660,640 1040,680 1040,900 780,920 640,740").intersected(free), 58, 12, pine);
  things.Fill(Silhouette("60,880 300,870 560,850 560,920 300,960 60,960").intersected(free), 64, 14,
              tree({"#78b868", "#8ac46c"}, .85));
}

// Small details that differ from land to land.
void PlaceDetails(StandingThings& things, const Path& free) {
  const auto tufts = [](QColor colour) {
    return [colour](Sheet& sheet, Point at) { Tuft(sheet, at, .6, colour); };
  };
  things.Fill(Silhouette("60,1470 560,1440 640,1700 100,1700").intersected(free), 44, 21,
              [](Sheet& sheet, Point at) {
                const int kind = int(at.x()) % 3;
                if (kind == 0)
                  Flower(sheet, at, .9, int(at.y()) % 2 ? "#ff9ac4" : "#ffffff");
                else
                  Tuft(sheet, at, .6, "#6cb848");
              });
  things.Fill(Silhouette("60,730 560,760 560,900 60,920").intersected(free), 50, 22, tufts("#86b45c"));
  things.Fill(Silhouette("560,980 1040,920 1040,1150 560,1170").intersected(free), 52, 23,
              [](Sheet& sheet, Point at) { Reed(sheet, at, .34, "#5c9a5c"); });
  for (Point at : {Point(500, 1640), Point(250, 1694)})
    things.Place(at, [](Sheet& sheet, Point at) { Field(sheet, at); });
  for (Point at : {Point(408, 1592), Point(448, 1600), Point(428, 1574)}) things.Place(at, Sheep);
  things.Fill(Silhouette("60,960 450,980 460,1100 380,1170 60,1190").intersected(free), 62, 24,
              [](Sheet& sheet, Point at) {
                const int kind = int(at.x()) % 3;
                if (kind == 0)
                  Cactus(sheet, at, .24, "#5cae7a", "#ff7aa0");
                else if (kind == 1)
                  Ripples(sheet, at, "#dca45c");
                else
                  Rock(sheet, at, .3, "#d8a070", .7, .8);
              });
  things.Fill(Silhouette("60,1270 540,1250 560,1400 60,1420").intersected(free), 90, 25,
              [](Sheet& sheet, Point at) {
                Crystal(sheet, at, .3, int(at.x()) % 2 ? "#5ce8f0" : "#c48cff", int(at.y()) % 30 - 15);
              });
  things.Fill(Silhouette("640,680 1040,720 1040,880 640,800").intersected(free), 70, 27,
              [](Sheet& sheet, Point at) { Ripples(sheet, at, "#b4cdf0"); });
  things.Fill(Silhouette("80,420 240,370 500,420 560,560 400,660 120,640").intersected(free), 80, 26,
              [](Sheet& sheet, Point at) {
                if (int(at.x()) % 3)
                  Rock(sheet, at, .36, "#7c5468", 1, .9);
                else
                  BareTree(sheet, at, .2, "#4a2c44", "#ff9a4a", unsigned(at.x()));
              });
}

Path Stream() {
  return Silhouette("950,640! 1010,860 960,1000 800,1160 640,1206 400,1206 200,1222 0,1226!", false);
}

void Waters(Sheet& sheet, const Path& land) {
  sheet.Painter().save();
  sheet.Painter().setClipPath(land);
  River(sheet, Stream(), 22, "#4fc4ea", "#5c7a6a");
  sheet.Painter().restore();
  for (auto [x, y, width] : kPools) LilyPond(sheet, {x, y}, width);
  for (auto [x, y, width] : {Pool{360, 480, 52}, {520, 520, 36}, {100, 630, 34}})
    LavaPool(sheet, {x, y}, width);
}

// The last land floats in the air; a rainbow leads up to it.
void SkyIslands(Sheet& sheet) {
  int band = 0;
  for (const char* colour : {"#ff8a9a", "#ffc07a", "#fff08a", "#9ae8a0", "#8ac8ff", "#c8a8ff"}) {
    const double lift = band++ * 6;
    Path bow(Point(400, 500 + lift));
    bow.cubicTo(430, 340 + lift, 520, 290 + lift, 640, 344 + lift);
    sheet.Line(bow, WithAlpha(colour, .85), 7);
  }
  FloatingIsland(sheet, {968, 300}, .7, "#a8e07c", "#b8a8cc");
  FloatingIsland(sheet, {745, 360}, 1.15, "#a4e070", "#b09cc4");
  SmallTree(sheet, {646, 350}, .8, "#5cc07a", kBark);
  SmallTree(sheet, {846, 346}, .9, "#5cc07a", kBark);
  Clearing(sheet, {968, 296}, 54);
  Clearing(sheet, {745, 356}, 50);
  for (auto [x, y, size] :
       {std::array{650., 500., .6}, {850., 520., .7}, {1040., 420., .6}, {560., 420., .4}})
    Cloud(sheet, {x, y}, size, "#ffffff", .9);
}

}  // namespace

QImage DrawWorldMap() {
  Sheet sheet(QRectF(0, 0, kMapWidth, kMapHeight));
  Sky(sheet);
  Sea(sheet);
  const Path land = Mainland(), road = WorldRoad();
  Surf(sheet, land.translated(0, 26), "#8af0ea", "#ffffff");
  Cliff(sheet, land, 30, kCliff, 4);
  sheet.Flat(land, kGrass);
  Beach(sheet);
  Soils(sheet, land);
  Waters(sheet, land);
  Track(sheet, road, 28, kRoad, kRoadEdge);
  Bridges(sheet, road, Stream(), 42, 76, "#b8804c");
  Jetty(sheet, {560, 1736});
  for (Point at : kClearings) Clearing(sheet, at, 74);
  for (Point at : kStops) Clearing(sheet, at, 42);

  const Path free = FreeGround(land, road);
  StandingThings things;
  PlaceLandmarks(things);
  PlaceGrowth(things, free);
  PlaceDetails(things, free);
  things.Paint(sheet);
  Haze(sheet, kSkyline + 40, 330, "#e4f6ff", .3);
  Haze(sheet, kSkyline, 30, "#ffffff", .55);
  SkyIslands(sheet);
  SailingShip(sheet, {250, 1846}, .9, "#fff2dc");
  SailingShip(sheet, {1010, 1236}, .62, "#ffb45c");
  Lighthouse(sheet, {1040, 1130}, .74);
  for (auto [x, y, size] :
       {std::array{14., 910., .5}, {1070., 960., .7}, {20., 1440., .5}, {820., 1810., .55}})
    DriftingCloud(sheet, {x, y}, size);
  return sheet.Take();
}

}  // namespace Tessera::Art
