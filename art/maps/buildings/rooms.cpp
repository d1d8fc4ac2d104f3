// The rooms of the tower. Each has one wall, one floor, and things in front of the wall. The middle stays
// free for the fight.
#include <QLinearGradient>
#include <array>

#include "art/maps/buildings/buildings.h"
#include "art/maps/stonework.h"

namespace Tessera::Art {

namespace {

constexpr double kFoot = 690;  // y at which things stand in front of the wall

// Paints a thing of the room relative to its foot.
class Thing {
 public:
  Thing(Sheet& sheet, Point at, double size = 1) : sheet_(sheet), at_(at), size_(size) {}

  Thing At(double x, double y, double size = 1) const {
    return {sheet_, at_ + Point(x, y) * size_, size_ * size};
  }
  void Solid(const char* points, QColor colour) const { Solid(Silhouette(points), colour); }
  void Solid(const Path& path, QColor colour) const { Mass(sheet_, Placed(path), colour, .75); }
  void Flat(const Path& path, const QBrush& brush) const { sheet_.Flat(Placed(path), brush); }
  void Line(const char* points, QColor colour, double width) const {
    sheet_.Line(Placed(Silhouette(points, false)), colour, width * size_);
  }
  void Shade(double halfWidth) const {
    Flat(Ellipse(8, 2, halfWidth, halfWidth * .14), WithAlpha("#2a2050", .35));
  }
  Sheet& On() const { return sheet_; }
  Point Foot() const { return at_; }
  double Size() const { return size_; }

 private:
  Path Placed(const Path& path) const { return Moved(path, at_.x(), at_.y(), 0, size_, size_); }

  Sheet& sheet_;
  Point at_;
  double size_;
};

constexpr std::array kCloths{"#e0708c", "#6a8ee0", "#f0b45a", "#5cb498", "#a07ad8", "#d88a5c", "#7ac0dc"};
QColor Cloth(int n) {
  return kCloths[size_t(n) % kCloths.size()];
}

// --- Things in the rooms

void DrawCoat(const Thing& thing, QColor cloth) {
  thing.Solid("-14,-196! 14,-196! 46,-168 62,-60 40,-54! 50,0! -50,0! -40,-54! -62,-60 -46,-168", cloth);
  thing.Line("0,-190! 2,-4!", WithAlpha(Dark(cloth, 1.6), .6), 4);
  for (double y : {-150., -112., -74.}) thing.Flat(Ellipse(11, y, 5, 5), Light(cloth, 2));
  thing.Line("0,-196! 0,-222!", "#8a7090", 6);
}

void DrawPan(const Thing& thing, QColor metal) {
  thing.Line("0,-10! 0,60!", Dark(metal, 1), 9);
  thing.Solid(Ellipse(0, 92, 38, 38), metal);
  thing.Flat(Ellipse(0, 92, 26, 26), WithAlpha(Dark(metal, 1.6), .6));
}

void DrawStove(const Thing& thing) {
  thing.Shade(170);
  thing.Solid("-90,-250! 90,-250! 60,-470! -60,-470!", "#b88878");
  thing.Solid("-160,0! -160,-230! 160,-230! 160,0!", "#c89484");
  thing.Solid(RoundedBox(-176, -262, 352, 36, 10), "#f0d0a8");
  thing.Flat(Moved(Silhouette("-50,0! -50,-64 0,-100 50,-64 50,0!"), 0, -8, 0, 1.9, 1.7), QColor("#4a2c4c"));
  Torchfire(thing.On(), thing.Foot() - Point(0, 12 * thing.Size()), 1.3 * thing.Size(), "#ff9a3a");
  thing.Solid("-60,-262! -70,-330! 70,-330! 60,-262!", "#8a90b0");
  thing.Flat(Ellipse(0, -330, 70, 12), QColor("#fff0c8"));
}

void DrawShelf(const Thing& thing, double width, int boards,
               const std::function<void(const Thing&, int)>& put) {
  constexpr double kBoard = 124;
  const double height = boards * kBoard + 20;
  thing.Shade(width * .55);
  thing.Solid(RoundedBox(-width / 2, -height, width, height, 8), "#a8745c");
  thing.Flat(RoundedBox(-width / 2 + 14, -height + 14, width - 28, height - 28, 4), QColor("#6a4458"));
  for (int board = 0; board < boards; ++board) {
    const Thing level = thing.At(0, -14 - board * kBoard);
    put(level, board);
    level.Solid(RoundedBox(-width / 2 + 10, -2, width - 20, 14, 3), "#c48c68");
  }
}

void PutBooks(const Thing& board, double width, unsigned seed) {
  Dice dice(seed);
  for (double x = -width / 2 + 20; x < width / 2 - 40;) {
    const double thick = dice.Roll(16, 34), high = dice.Roll(74, 100);
    const QColor cover = Mix(Cloth(int(dice.Roll(0, 7))), "#8a6a80", .25);
    board.Solid(RoundedBox(x, -high, thick - 2, high, 3), cover);
    board.Flat(RoundedBox(x + 3, -high * .8, thick - 8, 7, 2), QColor("#ffe6a8"));
    x += thick;
  }
}

void DrawBarrel(const Thing& thing) {
  thing.Shade(90);
  thing.Solid("-62,0! -84,-80 -62,-160! 62,-160! 84,-80 62,0!", "#b87c58");
  for (double y : {-132., -30.}) thing.Flat(RoundedBox(-76, y, 152, 14, 5), QColor("#8a88a8"));
  for (double x : {-38., 0., 38.}) thing.Flat(RoundedBox(x, -158, 3, 156, 1), WithAlpha("#6a3c40", .5));
}

void DrawMirror(const Thing& thing) {
  thing.Shade(110);
  thing.Solid("-104,0! -104,-330 0,-450 104,-330 104,0!", "#f0bc58");
  const Path glass = Silhouette("-80,-24! -80,-318 0,-418 80,-318 80,-24!");
  thing.Flat(glass, QColor("#b8dcf4"));
  thing.Flat(Silhouette("-70,-150! 30,-372! 62,-340! -70,-60!"), WithAlpha(Qt::white, .55));
  thing.Flat(Silhouette("-10,-40! 74,-220! 74,-170! 14,-40!"), WithAlpha(Qt::white, .4));
  thing.Solid(Star(0, -452, 34, 5, .5), "#ffe08a");
}

void DrawChair(const Thing& thing, QColor cloth) {
  thing.Shade(80);
  for (double x : {-58., 50.}) thing.Solid(RoundedBox(x, -56, 12, 56, 4), "#8a5a54");
  thing.Solid("-58,-90! -66,-200 0,-232 66,-200 58,-90!", cloth);
  thing.Solid(RoundedBox(-74, -104, 148, 50, 18), Light(cloth, .7));
}

void DrawClock(const Thing& thing) {
  thing.Solid(Ellipse(0, 0, 74, 74), "#b87c58");
  thing.Flat(Ellipse(0, 0, 58, 58), QColor("#fff6e0"));
  thing.Line("0,0! 0,-42!", "#5a3c64", 8);
  thing.Line("0,0! 26,14!", "#5a3c64", 8);
}

void DrawPlant(const Thing& thing) {
  thing.Shade(60);
  for (double turn : {-62., -34., -8., 20., 48.})
    thing.Solid(Moved(Silhouette("0,0! -20,-70 0,-160! 20,-70"), 0, -70, turn), "#5cb084");
  thing.Solid("-38,0! -50,-80! 50,-80! 38,0!", "#e08c6a");
}

void DrawTub(const Thing& thing) {
  thing.Shade(230);
  for (double x : {-150., 130.}) thing.Solid(RoundedBox(x, -36, 26, 36, 8), "#f0bc58");
  thing.Solid("-226,-164! -206,-60 -150,-24 150,-24 206,-60 226,-164!", "#f4f0fa");
  Dice dice(6);
  for (int n = 0; n < 26; ++n) {
    const double x = dice.Roll(-190, 190), radius = dice.Roll(20, 46);
    thing.Solid(Ellipse(x, -172 - dice.Roll(0, 40), radius, radius), "#e8f8ff");
  }
  thing.Solid(RoundedBox(-240, -176, 480, 28, 14), "#ffffff");
  const Thing duck = thing.At(70, -214);
  duck.Solid("-46,0! -54,-34 -20,-30 44,-36 40,0!", "#ffd84a");
  duck.Solid(Ellipse(-28, -50, 25, 25), "#ffd84a");
  duck.Solid("-50,-52! -72,-44! -50,-38!", "#ff8a3a");
  duck.Flat(Ellipse(-34, -56, 4, 6), QColor("#4a2c4c"));
}

void DrawBed(const Thing& thing, QColor cloth) {
  thing.Shade(120);
  thing.Solid("-112,0! -112,-190 0,-250 112,-190 112,0!", "#b8866c");
  thing.Solid(RoundedBox(-84, -176, 168, 70, 30), "#ffffff");
  thing.Solid("-104,-116! -60,-128 0,-118 60,-128 104,-116! 116,6! -116,6!", cloth);
  thing.Flat(Star(0, -54, 26, 5, .5), Light(cloth, 2));
}

void DrawUmbrella(const Thing& thing, QColor cloth) {
  thing.Solid("0,-150! 22,-40! 0,-16! -22,-40!", cloth);
  thing.Line("0,-150! 0,-164! 16,-172 20,-158", "#8a5a54", 7);
}

void DrawBoot(const Thing& thing, QColor leather) {
  thing.Solid("-20,-70! 14,-70! 14,-30! 44,-22 46,0! -22,0!", leather);
  thing.Flat(RoundedBox(-24, -76, 42, 14, 6), Light(leather, 1.6));
}

void DrawBox(const Thing& thing, QColor paper) {
  thing.Solid(RoundedBox(-44, -64, 88, 64, 5), paper);
  thing.Flat(RoundedBox(-8, -64, 16, 64, 1), WithAlpha("#fff0c8", .8));
}

void DrawWindow(const Thing& thing, QColor above, QColor below) {
  const Path arch = Silhouette("-50,0! -50,-64 0,-100 50,-64 50,0!");
  thing.Solid(Moved(arch, 0, 8, 0, 1.9, 2.6), "#f0e4ec");
  thing.Flat(Moved(arch, 0, -4, 0, 1.6, 2.3), above);
  thing.Flat(Moved(Silhouette("-50,0! -50,-26 0,-40 50,-22 50,0!"), 0, -4, 0, 1.6, 2.3), below);
  thing.Line("0,-4! 0,-226!", "#f0e4ec", 9);
}

// --- The rooms

void Cloakroom(const Thing& wall) {
  wall.At(0, -262).Solid(RoundedBox(-500, -8, 1000, 26, 8), "#a8745c");
  for (int n = 0; n < 8; ++n) DrawCoat(wall.At(-438 + 125 * n, -44, n % 3 == 1 ? 1.04 : .94), Cloth(n * 3));
  for (int n = 0; n < 5; ++n) DrawBoot(wall.At(-400 + 200 * n, 8, .8), Cloth(n + 4));
}

void Kitchen(const Thing& wall) {
  DrawStove(wall.At(0, 0));
  wall.At(-340, -330).Solid(RoundedBox(-130, -8, 260, 14, 5), "#8a88a8");
  for (int n = 0; n < 3; ++n) DrawPan(wall.At(-430 + 90 * n, -318, n == 1 ? 1 : .8), "#d8906a");
  DrawShelf(wall.At(356, 0), 250, 3, [](const Thing& board, int row) {
    for (int n = 0; n < 3; ++n) {
      board.At(-76 + 76 * n, 0).Solid("-26,0! -32,-50 -18,-66! 18,-66! 32,-50 26,0!", Cloth(row * 2 + n));
      board.At(-76 + 76 * n, -68).Solid(RoundedBox(-22, -6, 44, 12, 5), "#fff0d8");
    }
  });
  DrawBarrel(wall.At(-340, 14, .9));
}

void Library(const Thing& wall) {
  for (int n = 0; n < 4; ++n)
    DrawShelf(wall.At(-405 + 270 * n, 0), 262, 5,
              [n](const Thing& board, int row) { PutBooks(board, 262, unsigned(n * 9 + row + 1)); });
  wall.Line("120,10! 190,-600!", "#e0b078", 13);
  wall.Line("190,10! 256,-600!", "#e0b078", 13);
  for (int n = 1; n < 9; ++n) wall.At(120 + 7.6 * n, 10 - 66 * n).Line("0,0! 70,0!", "#e0b078", 10);
}

void Bathroom(const Thing& wall) {
  for (double x : {-350., 350.}) DrawWindow(wall.At(x, -210), "#9adcf8", "#ffffff");
  DrawTub(wall.At(0, 12, 1.1));
  wall.Line("-120,-180! -120,-440! -20,-470 20,-420!", "#f0bc58", 15);
  wall.At(20, -410).Solid("-44,22! -30,-10 30,-10 44,22!", "#f0bc58");
  for (double x : {-410., 420.}) DrawPlant(wall.At(x, 10));
}

void Cellar(const Thing& wall) {
  for (double x : {-250., 250.}) Torch(wall.On(), wall.Foot() + Point(x, -350), 1, "#ff9a3a");
  for (double x : {-420., -250., 250., 420.}) DrawBarrel(wall.At(x, 12));
  for (double x : {-336., 336.}) DrawBarrel(wall.At(x, -148));
  DrawShelf(wall.At(0, 0), 280, 3, [](const Thing& board, int row) {
    for (int n = 0; n < 2; ++n) {
      const Thing cheese = board.At(-62 + 124 * n, 0);
      cheese.Solid("-52,0! -52,-46 0,-62 52,-46 52,0!", row % 2 ? "#ffd86a" : "#f0b45a");
      for (double x : {-24., 6., 28.}) cheese.Flat(Ellipse(x, -24 + x * .2, 7, 6), WithAlpha("#a8683c", .5));
    }
  });
}

void Mirrors(const Thing& wall) {
  for (int n = 0; n < 4; ++n) DrawMirror(wall.At(-390 + 260 * n, 6, n % 2 ? 1.08 : .94));
}

void WaitingRoom(const Thing& wall) {
  DrawClock(wall.At(0, -360, 1.1));
  for (double x : {-320., 320.}) DrawWindow(wall.At(x, -240), "#8ac4f8", "#ffffff");
  for (int n = 0; n < 6; ++n) DrawChair(wall.At(-370 + 148 * n, 10), n == 4 ? "#f0b45a" : "#6aa4c0");
  DrawPlant(wall.At(-480, 16));
  DrawPlant(wall.At(490, 16));
}

void LostProperty(const Thing& wall) {
  for (int n = 0; n < 3; ++n)
    DrawShelf(wall.At(-350 + 350 * n, 0), 330, 4, [n](const Thing& board, int row) {
      for (int place = 0; place < 3; ++place) {
        const Thing spot = board.At(-100 + 100 * place, 0);
        const int what = (n + row * 2 + place) % 4;
        if (what == 0) DrawBoot(spot, Cloth(row + place));
        if (what == 1) DrawBox(spot, Cloth(n + place + 2));
        if (what == 2) DrawUmbrella(spot.At(0, 0, .66), Cloth(row + n));
        if (what == 3) spot.Solid("-50,0! -26,-8! -24,-58 24,-58 26,-8! 50,0!", Cloth(place + row * 3));
      }
    });
}

void NapRoom(const Thing& wall) {
  DrawWindow(wall.At(0, -250, 1.1), "#34407c", "#4a5498");
  wall.At(26, -390).Flat(Ellipse(0, 0, 30, 30), QColor("#fff2b8"));
  for (int n = 0; n < 4; ++n) DrawBed(wall.At(-393 + 262 * n, 20), Cloth(n * 2 + 1));
}

void Landing(const Thing& wall) {
  for (double x : {-360., 0., 360.}) DrawWindow(wall.At(x, -150, 1.5), "#8ad0fa", "#ffffff");
  for (double x : {-186., 186.}) Column(wall.On(), wall.Foot() + Point(x, 10), 1.2, "#e0d4ec", 1, .7);
  DrawChair(wall.At(0, 24, 1.5), "#e0586c");
  for (double x : {-440., 440.}) DrawPlant(wall.At(x, 20, 1.1));
}

struct Room {
  void (*furnish)(const Thing& wall);
  QColor wall, floor, light;
  bool isTiled;
};
const Room kRooms[] = {
    {Cloakroom, "#c8a8b8", "#d8ac84", "#fff0c8", false},
    {Kitchen, "#f0d0a8", "#e0a888", "#ffd890", true},
    {Library, "#9a88b8", "#b8846c", "#ffe0a0", false},
    {Bathroom, "#a8dce0", "#c8e8f0", "#ffffff", true},
    {Cellar, "#7a7098", "#8c80a4", "#ffb860", true},
    {Mirrors, "#c09ad8", "#d8c4f0", "#ffffff", true},
    {WaitingRoom, "#b8d0b4", "#d0b894", "#fff6d0", false},
    {LostProperty, "#c8b898", "#b89478", "#ffe8b0", false},
    {NapRoom, "#7c84c0", "#8c80b8", "#c8d0ff", false},
    {Landing, "#d4c8e4", "#d8d0e8", "#fffbe0", true},
};

Palette ColoursOf(const Room& room) {
  Palette colours;
  colours.skyTop = Dark(room.wall, 1.4);
  colours.skyMiddle = colours.skyHorizon = room.wall;
  colours.sun = colours.motes = room.light;
  colours.groundFar = Light(room.floor, .6);
  colours.groundMiddle = room.floor;
  colours.groundNear = Dark(room.floor, .5);
  colours.groundDeep = Dark(room.floor, 1.5);
  return colours;
}

void LayBoards(Sheet& sheet, QColor joint) {
  for (int board = -14; board <= 14; ++board)
    sheet.Line(Silhouette(QString("%1,668! %2,1930!").arg(540 + board * 52).arg(540 + board * 150), false),
               WithAlpha(joint, .4), 4);
}

void LayRug(Sheet& sheet, QColor cloth) {
  for (const auto& [size, colour] : {std::pair{1., Light(cloth, 1)}, {.92, cloth}, {.62, Light(cloth, .7)}})
    sheet.Flat(Ellipse(540, 1090, 430 * size, 250 * size), WithAlpha(colour, .4));
}

}  // namespace

QImage DrawTowerRoom(int step) {
  const Room& room = kRooms[step - 1];
  const Palette colours = ColoursOf(room);
  Sheet sheet(kLand);
  Path wall, floor;
  wall.addRect(kLand.left() - 20, -20, kLand.width() + 40, 700);
  floor.addRect(kLand.left() - 20, 668, kLand.width() + 40, 1300);
  Masonry(sheet, wall, room.wall, 40, unsigned(step), .4);
  sheet.Glow(540, 420, 620, room.light, .45);
  Ground(sheet, colours);
  if (room.isTiled)
    Paving(sheet, floor, colours.groundDeep, Light(colours.groundFar), unsigned(step));
  else
    LayBoards(sheet, colours.groundDeep);
  LayRug(sheet, Mix(Cloth(step), room.floor, .35));
  sheet.Flat(RoundedBox(kLand.left() - 20, 656, kLand.width() + 40, 20, 2), Dark(room.wall, 1.2));
  room.furnish(Thing(sheet, {540, kFoot}));
  sheet.Glow(540, 1070, 560, room.light, .25, .62);
  return Finish(sheet, colours, 20);
}

}  // namespace Tessera::Art
