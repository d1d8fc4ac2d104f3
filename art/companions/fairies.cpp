// Fairies: small winged people who look to the right. Each row of the table gives one fairy her wings, hair,
// headpiece and colours.
#include "art/companions/fairies.h"

#include "art/companions/face_icon.h"
#include "art/companions/fairy_headpieces.h"
#include "art/monsters/anatomy.h"

namespace Tessera::Art {

namespace {

enum class Wings { Butterfly, Dragonfly, Feather, Leaf, Flame, Frost };
enum class Hair { Long, Twintails, Short, Buns, Curls };

struct Fairy {
  Wings wings;
  Hair hair;
  PaintHeadpiece headpiece;
  QColor hairColour, dress, wingColour, eyes;
};

// In the order of the item keys Item_Pet_Fairy_001 to _025.
const Fairy kFairies[kFairyCount] = {
    {Wings::Butterfly, Hair::Short, Marigold, "#f08a4a", "#5cc86a", "#ffd84a", "#3a9a4a"},
    {Wings::Leaf, Hair::Twintails, Sprig, "#7ac84a", "#f0d88a", "#4aa85a", "#8a5a2a"},
    {Wings::Dragonfly, Hair::Buns, DewDrop, "#4a8ae0", "#f4f4ff", "#8ae0ff", "#2a5ac8"},
    {Wings::Flame, Hair::Short, EmberHorns, "#d83a34", "#4a3050", "#ff8a2a", "#ff7a1a"},
    {Wings::Frost, Hair::Long, StarTiara, "#d0e8ff", "#5a7ad8", "#9ae4ff", "#3a8ae8"},
    {Wings::Butterfly, Hair::Curls, DaisyChain, "#ffd86a", "#6ac0f0", "#fff4b8", "#4a9ae8"},
    {Wings::Leaf, Hair::Short, Thistle, "#8a5ac8", "#f0e0ff", "#8ac86a", "#a03ad8"},
    {Wings::Dragonfly, Hair::Short, WaveCrest, "#2a6aa8", "#f0fbff", "#7ae8e0", "#1a7ac0"},
    {Wings::Flame, Hair::Twintails, Campfire, "#a8482a", "#ffb83a", "#f0702a", "#a84a1a"},
    {Wings::Feather, Hair::Twintails, RisingSun, "#ffb02a", "#ff6a4a", "#fff0b0", "#d8722a"},
    {Wings::Butterfly, Hair::Long, Hyacinth, "#6a6ae0", "#ffffff", "#a8b0ff", "#5a5ae0"},
    {Wings::Leaf, Hair::Buns, BrambleCrown, "#4a3058", "#8a2a5a", "#5a9a5a", "#c83a6a"},
    {Wings::Dragonfly, Hair::Twintails, PearlShell, "#ff8ab0", "#fff0e8", "#ffd0ec", "#d84a8a"},
    {Wings::Flame, Hair::Curls, SparkFeelers, "#ffd02a", "#5a4ad8", "#ff9a2a", "#e8622a"},
    {Wings::Frost, Hair::Short, CometTail, "#3a4aa8", "#ffd84a", "#8ac0ff", "#2a7ae8"},
    {Wings::Butterfly, Hair::Buns, RoseBloom, "#7a3048", "#ffd0d8", "#ff8aa0", "#c82a4a"},
    {Wings::Leaf, Hair::Long, WillowStrands, "#d8e88a", "#ffffff", "#7ab84a", "#5a8a2a"},
    {Wings::Feather, Hair::Long, MistCloud, "#b8a8e0", "#7a6ac0", "#e8e4ff", "#7a6ac8"},
    {Wings::Flame, Hair::Buns, SweepsHat, "#2a2a3e", "#e8483a", "#8a7aa0", "#e8a02a"},
    {Wings::Feather, Hair::Curls, StarRing, "#f0a8e8", "#5a4ad8", "#ffe07a", "#7a3ac8"},
    {Wings::Butterfly, Hair::Twintails, Lotus, "#2f9a8a", "#ffd0e4", "#ff9ac8", "#2a9a7a"},
    {Wings::Leaf, Hair::Curls, MapleLeaf, "#8a5030", "#ffd06a", "#e8622a", "#a8421a"},
    {Wings::Dragonfly, Hair::Curls, StormBolts, "#3a4a8a", "#ffd84a", "#7a9ae8", "#2a7ae8"},
    {Wings::Flame, Hair::Long, FlameCrown, "#e83a2a", "#ffe8c0", "#ffb02a", "#e84a1a"},
    {Wings::Feather, Hair::Short, AuroraArch, "#e8f4ff", "#b05aff", "#a8ffe8", "#5a3ae8"},
};

const QColor kSkin{"#ffe0c4"};
constexpr Shading kSoft{.08, .04, 3.5};

// The points describe the wings on the right; `side` -1 mirrors them.
void DrawWing(Sheet& sheet, Wings kind, QColor colour, double side) {
  auto place = [&](const char* points, bool closed = true) {
    return Moved(Silhouette(points, closed), side * 16, -110, 0, side, 1);
  };
  auto veins = [&](std::initializer_list<const char*> lines) {
    for (const char* line : lines) sheet.Line(place(line, false), WithAlpha(Qt::white, .7), 4);
  };
  switch (kind) {
    case Wings::Butterfly:
      sheet.Shape(place("0,0! 40,0 96,12 104,50 70,72 30,50"), Dark(colour, .5), kSoft);
      sheet.Shape(place("0,0! 20,-70 80,-124 132,-116 138,-60 96,-10 40,4"), colour, kSoft);
      sheet.Flat(Ellipse(side * 112, -188, 17, 20, side * 30), WithAlpha(Qt::white, .8));
      sheet.Flat(Ellipse(side * 88, -70, 11, 12), WithAlpha(Qt::white, .7));
      break;
    case Wings::Dragonfly:
      sheet.Shape(place("0,0! 50,-8 130,10 146,32 110,42 40,22"), Dark(colour, .4), kSoft);
      sheet.Shape(place("0,0! 40,-50 110,-110 150,-112 146,-76 90,-24 30,6"), colour, kSoft);
      veins({"10,-6! 70,-54 132,-98!", "14,8! 70,14 128,28!"});
      break;
    case Wings::Feather:
      sheet.Shape(
          place(
              "0,10! 6,-50 50,-104 124,-124! 134,-92 118,-78! 130,-56 102,-44! 110,-20 78,-12! 78,10 46,10! "
              "30,30"),
          colour, kSoft);
      veins({"30,-30! 64,-72 112,-100!", "36,-14! 70,-44 102,-60!"});
      break;
    case Wings::Leaf:
      for (double degrees : {-64., -24., 18.})
        Leaf(sheet, {side * 14, -110}, side * (degrees + 30), 1.85, degrees < 0 ? colour : Dark(colour, .6),
             side);
      break;
    case Wings::Flame:
      sheet.Shape(
          place(
              "0,20! 10,-50 44,-80 40,-130! 84,-96 88,-66! 120,-90 140,-84! 124,-44 100,-30! 126,-20 134,-4! "
              "90,22 40,26"),
          colour, kSoft);
      sheet.Flat(place("12,8! 26,-40 54,-74! 70,-50 66,-36! 92,-46! 76,-10 40,12"), QColor("#ffe26a"));
      break;
    case Wings::Frost:
      for (double degrees : {20., 56., 92.}) {
        auto shard = [&](const char* points) {
          return Moved(Silhouette(points), side * 16, -108, side * degrees, 1, degrees > 80 ? .8 : 1.1);
        };
        sheet.Shape(shard("-8,0! -24,-70! 0,-140! 24,-70! 8,0!"), colour, kSoft);
        sheet.Flat(shard("2,-8! 2,-130! 20,-70!"), WithAlpha(Dark(colour), .45));
      }
      break;
  }
}

void DrawHairBehind(Sheet& sheet, Hair kind, QColor colour) {
  switch (kind) {
    case Hair::Long:
      sheet.Shape(
          Silhouette(
              "-60,-230 20,-250 70,-190 60,-120 76,-70! 40,-80 20,-50! -10,-70 -50,-40! -50,-70 -96,-56! "
              "-76,-110 -86,-170"),
          colour, kSoft);
      break;
    case Hair::Twintails:
      for (double side : {-1., 1.})
        sheet.Shape(Moved(Silhouette("0,-26! 50,-40 78,0 64,60 78,100! 40,84 20,40 4,10!"), side * 56, -196,
                          0, side, 1),
                    colour, kSoft);
      break;
    case Hair::Buns:
      for (double side : {-1., 1.}) sheet.Shape(Ellipse(side * 56, -252, 31, 30), colour, kSoft);
      break;
    case Hair::Curls:
      for (Point curl : {Point(-72, -206), Point(-84, -164), Point(-66, -128), Point(68, -206),
                         Point(78, -164), Point(62, -130)})
        sheet.Shape(Ellipse(curl.x(), curl.y(), 30, 29), colour, kSoft);
      break;
    case Hair::Short:
      sheet.Shape(Silhouette("-70,-220 70,-220 84,-160 70,-124! 40,-112 -40,-112 -82,-118! -86,-160"), colour,
                  kSoft);
      break;
  }
}

void DrawFringe(Sheet& sheet, Hair kind, QColor colour) {
  const bool isSwept = kind == Hair::Short || kind == Hair::Long;
  const char* locks = isSwept ? "-84,-150! -96,-210 -50,-264 10,-272 66,-246 88,-196 82,-150! 70,-176 "
                                "58,-200! 44,-184 22,-178! 22,-194 "
                                "14,-208! -8,-184 -36,-180! -32,-196 -40,-206! -62,-186 -72,-164"
                      : kind == Hair::Buns ? "-84,-146! -94,-210 -50,-262 4,-270 62,-248 90,-200 84,-146! "
                                             "74,-160 70,-184! 56,-176 42,-184! 26,-174 12,-184! "
                                             "-4,-174 -18,-184! -34,-176 -48,-184! -66,-180 -70,-160"
                                           : "-86,-144! -96,-210 -50,-264 4,-272 64,-250 90,-200 86,-144! "
                                             "74,-166 60,-186! 40,-196 20,-220! 4,-196 -30,-180! "
                                             "-56,-176 -70,-160";
  sheet.Shape(Silhouette(locks), colour, kSoft);
  sheet.Line(Silhouette("-56,-232! -30,-248 0,-252!", false), WithAlpha(Qt::white, .6), 7);
  sheet.Line(Silhouette("14,-250! 24,-247!", false), WithAlpha(Qt::white, .6), 7);
}

void DrawFace(Sheet& sheet, const Fairy& fairy) {
  for (double side : {-1., 1.})
    sheet.Shape(Moved(Silhouette("0,-12! 26,-34 44,-32! 32,0 4,16!"), side * 70, -162, 0, side, 1), kSkin,
                kSmall);
  sheet.Shape(Silhouette("0,-248 60,-226 80,-170 58,-122 4,-104 -56,-122 -80,-170 -60,-226"), kSkin, kSoft);
  for (double x : {-42., 58.}) sheet.Glow(x, -132, 20, "#ff7a70", .7, .7);
  FriendlyEyes(sheet, {-22, -158}, {40, -158}, 19, fairy.eyes);
  const Path smile = Silhouette("0,-130! 10,-127 22,-130! 18,-118 10,-115 3,-119");
  sheet.Flat(smile, QColor("#b83a50"));
  sheet.Line(smile, kInk, 3);
  DrawFringe(sheet, fairy.hair, fairy.hairColour);
  fairy.headpiece(sheet);
}

void DrawWings(Sheet& sheet, const Fairy& fairy) {
  for (double side : {-1., 1.}) DrawWing(sheet, fairy.wings, fairy.wingColour, side);
}

void DrawBody(Sheet& sheet, const Fairy& fairy) {
  DrawHairBehind(sheet, fairy.hair, fairy.hairColour);
  sheet.Shape(Silhouette("-18,-44! 0,-44! -4,-10 -14,4 -26,-4"), kSkin, kSmall);
  sheet.Shape(Silhouette("6,-44! 24,-44! 22,-6 10,8 0,-2"), kSkin, kSmall);
  sheet.Shape(Silhouette("-26,-16! -2,-16! -8,6 -22,14!"), fairy.wingColour, kSmall);
  sheet.Shape(Silhouette("0,-12! 24,-12! 18,10 2,16!"), fairy.wingColour, kSmall);
  sheet.Shape(Silhouette("-20,-104! -50,-84 -60,-60 -46,-56 -20,-78!"), kSkin, kSmall);
  sheet.Shape(Silhouette("20,-104! 52,-96 76,-112 80,-98 56,-76 22,-78!"), kSkin, kSmall);
  sheet.Shape(
      Silhouette(
          "-24,-116! 26,-116! 30,-80 58,-36! 38,-42 28,-26! 14,-38 0,-24! -14,-38 -28,-26! -36,-42 -56,-36! "
          "-28,-80"),
      fairy.dress, kLimb);
  sheet.Shape(Silhouette("-28,-80! 0,-74 30,-80! 30,-70! 0,-64 -30,-70!"), fairy.wingColour, kSmall);
  DrawFace(sheet, fairy);
}

void DrawFairy(Sheet& sheet, const Fairy& fairy) {
  DrawWings(sheet, fairy);
  DrawBody(sheet, fairy);
}

const QRectF kRoom{-200, -370, 400, 410};

using Draw = void (*)(Sheet&, const Fairy&);

QImage DrawAt(const Fairy& fairy, double scale, double contour, Draw draw = DrawFairy) {
  Sheet sheet(kRoom, scale * 2);
  draw(sheet, fairy);
  return Resized(Outline(sheet.Take(), contour * scale * 2), .5);
}

QImage DrawHead(const Fairy& fairy) {
  Sheet sheet({-180, -370, 360, 350});
  DrawHairBehind(sheet, fairy.hair, fairy.hairColour);
  DrawFace(sheet, fairy);
  return sheet.Take();
}

// The portrait that is shown while no fairy is selected: a violet silhouette.
QImage DrawUnknown(double scale) {
  const QImage figure = DrawAt(kFairies[0], scale, 5);
  QImage shade = Solid(figure, "#8470c4");
  QPainter painter(&shade);
  painter.setCompositionMode(QPainter::CompositionMode_SourceAtop);
  painter.setOpacity(.35);
  painter.drawImage(0, 0, figure.convertToFormat(QImage::Format_Grayscale8));
  return shade;
}

}  // namespace

QImage FairyHead(int which) {
  const QImage head = DrawHead(kFairies[which]);
  return head.copy(VisibleArea(head));
}

QColor FairyColour(int which) {
  return kFairies[which].wingColour;
}

void AddFairies(Catalogue& catalogue) {
  constexpr double kBattle = .5, kPortrait = 1.6;
  const QString portraits = "PetFairy/FullImage/pet_fairy_full_";
  int number = 0;
  for (const Fairy& fairy : kFairies) {
    const QString digits = QString("%1").arg(++number, 3, 10, QChar('0'));
    const QString name = "Fairy/Item_Pet_Fairy_" + digits;
    // In a fight the wings beat, so they are also saved separately.
    const std::pair<const char*, Draw> layers[] = {
        {"", DrawFairy}, {"/Back", DrawWings}, {"/Body", DrawBody}};
    for (const auto& [layer, draw] : layers)
      catalogue.push_back({name + layer, *layer ? name + "/Layers" : name,
                           [&fairy, draw = draw] { return DrawAt(fairy, kBattle, 7, draw); },
                           -kRoom.topLeft() * kBattle, kBattle});
    catalogue.push_back(
        {name + "/Icon", "Icons_Fairy", [&fairy] { return FaceIcon(DrawHead(fairy)); }, {96, 96}, 1.5});
    catalogue.push_back({portraits + digits, portraits + digits,
                         [&fairy] { return DrawAt(fairy, kPortrait, 4.5); }, -kRoom.topLeft() * kPortrait,
                         kPortrait});
  }
  // Three fairies also appear as monsters. They are mirrored, because pictures of monsters look to the left.
  constexpr double kMonster = 1.6;
  for (const auto& [name, which] : {std::pair("Bloomhush", 0), {"Sparkhush", 13}, {"Frosthush", 4}}) {
    const QString monster = QString("Monster/") + name;
    catalogue.push_back(
        {monster, monster,
         [which = which] { return DrawAt(kFairies[which], kMonster, 5).mirrored(true, false); },
         QPointF(kRoom.right(), -kRoom.top()) * kMonster, kMonster});
  }
  catalogue.push_back({portraits + "default", portraits + "default", [] { return DrawUnknown(kPortrait); },
                       -kRoom.topLeft() * kPortrait, kPortrait});
}

}  // namespace Tessera::Art
