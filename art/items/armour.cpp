#include <array>
#include <cmath>

#include "art/items/equipment.h"

namespace Tessera::Art {

namespace {

const QColor kLeather{"#a8744e"};
const QColor kHollow{"#231433"};

// Colour of the cloth below the metal: leather for the plainest pieces, a colour of the grade for others.
QColor Cloth(const Finish& finish) {
  if (finish.richness == 0) return kLeather;
  if (finish.richness == 6) return QColor("#a86ae0");
  return finish.richness == 5 ? QColor("#8a2040")
                              : Mix(finish.richness == 4 ? QColor("#c2433a") : finish.trim, kInk, .22);
}

void Sparkles(const Pen& pen, const Finish& finish) {
  if (finish.sparkles >= 1) pen.Sparkle(-26, -28, 9, finish.gem);
  if (finish.sparkles >= 2) pen.Sparkle(28, 12, 6, finish.gem);
}

void Gem(const Pen& pen, double x, double y, const Finish& finish, double size = 1) {
  if (finish.richness >= 1) pen.At(x, y, size).Shape("0,-11! 8,0 0,11! -8,0", finish.gem, kJewel);
}

// A fan of stiff plumes from ear to ear.
const char* const kCrest =
    "-40,14! -58,-6! -48,-16! -58,-34! -42,-36! -40,-52! -24,-48! -14,-58! 0,-53! 14,-58! 24,-48! 40,-52! "
    "42,-36! 58,-34! 48,-16! 58,-6! 40,14!";

// Ornaments behind a helmet, by grade.
void HelmetWings(const Pen& pen, const Finish& finish) {
  switch (finish.richness) {
    case 1:
      pen.Shape("18,-14! 22,-40 46,-58! 50,-34 34,-6!", finish.trim);
      pen.Line("28,-16! 44,-48!", WithAlpha(Qt::white, .6), 2.4);
      break;
    case 2:
      pen.At(0, -8).Pair("30,6! 38,-16 52,-24! 48,-8 44,6 30,12!", "#f3f7ff");
      break;
    case 3:
      pen.Pair("24,18! 54,18! 42,4! 58,-10! 42,-12! 53,-44! 24,-14!", finish.trim);
      break;
    case 4:
      pen.Shape(kCrest, "#e8403c");
      break;
    case 5:
      pen.At(0, -10).Pair("20,8! 28,-12 42,-14 44,-44! 58,-20 52,4 28,16!", "#ffe8c0");
      break;
    case 6:
      pen.At(0, -4).Pair("26,8! 30,-26 52,-46! 50,-24! 56,-20! 50,-10! 52,-4! 40,8 26,14!", Qt::white);
      break;
    default:
      break;
  }
}

void Plume(const Pen& pen, const Finish& finish) {
  if (finish.richness >= 5)
    pen.Shape("-8,-24! -10,-48 4,-58! 22,-52 32,-30! 16,-36 6,-24!",
              finish.richness == 6 ? "#ff8fd0" : "#5a1a3a");
}

void OpenHelmet(const Pen& pen, const Finish& finish) {
  pen.Shape("-36,30! -39,-4 -28,-32 0,-42 28,-32 39,-4 36,30! 22,38! 18,12! 0,8 -18,12! -22,38!",
            finish.metal, kBroad);
  pen.Flat("-18,13! 0,9 18,13! 21,36! 0,42 -21,36!", kHollow);
  pen.Shape("-39,-4! 0,-14 39,-4! 39,8! 0,-2 -39,8!", finish.trim, kSmall);
  if (finish.richness >= 2) pen.Shape("-4,-6! 4,-6! 5,18 0,26! -5,18", finish.trim, kSmall);
  Gem(pen, 0, -7, finish);
}

// A closed helmet shaped like a bucket, with slits for the eyes and breathing holes.
void GreatHelm(const Pen& pen, const Finish& finish) {
  pen.Shape("-32,-30! 0,-44 32,-30! 36,14 24,40! 0,48! -24,40! -36,14", finish.metal, kBroad);
  pen.Flat("-27,-8! -3,-3! -3,6! -27,3!", kHollow);
  pen.Flat("27,-8! 3,-3! 3,6! 27,3!", kHollow);
  if (finish.richness >= 3)
    for (int side : {-1, 1}) pen.Flat(Ellipse(side * 13, 0, 4.5, 3), finish.gem);
  pen.Shape("-5,-42! 5,-42! 5,46! -5,46!", finish.trim, kSmall);
  pen.Shape("-34,-18! 0,-12 34,-18! 34,-10! 0,-4 -34,-10!", finish.trim, kSmall);
  for (int side : {-1, 1})
    for (int row = 0; row < 3; ++row)
      pen.Flat(Ellipse(side * (12 + row % 2 * 7), 16 + row * 7, 2.6, 2.6), kHollow);
  Gem(pen, 0, -24, finish, .9);
}

// A soldier's hat with a wide brim and cheek straps. From `richness` 3 on, its top is of cloth, not of metal.
void BrimmedHat(const Pen& pen, const Finish& finish) {
  pen.Pair("18,8! 30,8! 30,34 18,44!", Cloth(finish), kSmall);
  pen.Shape("-26,6! -28,-18 -14,-38 4,-56! 18,-38 28,-18 26,6!",
            finish.richness >= 3 ? Cloth(finish) : finish.metal, kBroad);
  pen.Shape("-50,16! -26,-2 0,-6 26,-2 50,16! 24,18 0,14 -24,18", finish.metal, kSolid);
  pen.Shape("-28,-6! 0,-14 28,-6! 27,3! 0,-4 -27,3!", finish.trim, kSmall);
  Gem(pen, 0, -8, finish, 1.1);
}

// A crown of points around a padded cap.
void Crown(const Pen& pen, const Finish& finish) {
  pen.Shape("-28,16! -26,-20 0,-34 26,-20 28,16!", Cloth(finish), kBroad);
  const bool tall = finish.richness >= 3;
  pen.Shape(tall ? "-36,30! -42,-24! -22,-4! -14,-38! 0,-10! 14,-38! 22,-4! 42,-24! 36,30! 0,38"
                 : "-34,30! -36,-8! -18,4! 0,-20! 18,4! 36,-8! 34,30! 0,38",
            finish.metal, kSolid);
  pen.Shape("-36,18! 0,26 36,18! 35,31! 0,39 -35,31!", finish.trim, kSmall);
  if (tall)
    for (double x : {-42., -14., 14., 42.})
      pen.Shape(Ellipse(x, x * x > 400 ? -26 : -40, 5, 5), finish.gem, kJewel);
  Gem(pen, 0, 10, finish, 1.2);
}

void Shoulders(const Pen& pen, const Finish& finish) {
  if (finish.richness < 3) {
    pen.Pair("20,-34! 36,-36 44,-22 40,-10! 28,-14!", finish.richness == 0 ? kLeather : finish.metal);
    return;
  }
  const bool spread = finish.richness >= 5;
  pen.Pair(spread ? "16,-30! 30,-44 58,-42! 50,-24 46,-6! 26,-14!" : "16,-32! 34,-42 52,-28! 46,-8! 26,-14!",
           finish.metal);
  pen.Pair("26,-16! 47,-17! 44,-3! 28,-6!", finish.trim, kSmall);
}

// Ornaments behind the shoulders of an armour, by grade.
void BehindShoulders(const Pen& pen, const Finish& finish) {
  switch (finish.richness) {
    case 1:
      pen.Pair("4,-28! 8,-50! 30,-56! 32,-28!", finish.trim);
      break;
    case 2:
      pen.Pair("22,-22! 30,-46 57,-57! 53,-43! 59,-36! 50,-26! 52,-16! 34,-8!", "#f3f7ff");
      break;
    case 3:
      pen.Pair("20,-24! 28,-56! 40,-40! 54,-50! 50,-32! 58,-20! 48,-14! 54,0! 30,-4!", finish.trim);
      break;
    case 4:
      pen.Shape("-30,-20! -46,-48! -26,-44! -18,-58! 0,-48! 18,-58! 26,-44! 46,-48! 30,-20!", kGold);
      break;
    case 5:
      pen.Pair("20,-26! 34,-36 38,-56! 50,-36 44,-20!", "#ffe8c0");
      break;
    case 6:
      pen.Pair("14,-24! 30,-46 56,-54! 52,-36! 58,-30! 50,-18! 52,-8! 24,0!", Qt::white);
      break;
    default:
      break;
  }
}

void Belt(const Pen& pen, const Finish& finish, double y = 14) {
  pen.Shape(RoundedBox(-25, y, 50, 8, 3), finish.richness == 0 ? QColor("#6e4632") : finish.trim, kSmall);
  pen.Shape(RoundedBox(-6, y - 2, 12, 12, 3), finish.richness ? kGold : QColor("#b9b0a8"), kSmall);
}

void Cuirass(const Pen& pen, const Finish& finish) {
  pen.Shape("-20,16! -30,40! -10,36 0,42! 10,36 30,40! 20,16!", Cloth(finish));
  pen.Shape("-15,-36! 0,-27 15,-36! 31,-30 29,-4 24,22! 0,29 -24,22! -29,-4 -31,-30", finish.metal, kBroad);
  pen.Line("-20,4 -8,10 0,6 8,10 20,4", WithAlpha(Dark(finish.metal, 1.4), .6), 2.4);
  if (finish.richness >= 2)
    pen.Shape("-17,-36! 0,-26 17,-36! 24,-34! 9,-10 0,-4! -9,-10 -24,-34!", finish.trim, kSmall);
  Belt(pen, finish);
  Shoulders(pen, finish);
  Gem(pen, 0, -8, finish);
}

// A long coat, open at the front, with a high collar.
void Coat(const Pen& pen, const Finish& finish) {
  pen.Pair("18,-30! 34,-26 46,4! 32,14! 22,-6!", Cloth(finish));
  pen.Shape("-20,-34! 20,-34! 28,-4 38,44! 12,48 0,34! -12,48 -38,44! -28,-4", Cloth(finish), kBroad);
  pen.Shape("-9,-34! 9,-34! 14,16! 0,26! -14,16!", finish.metal, kSolid);
  pen.Pair("6,-40! 24,-46! 26,-26 10,-8!", finish.trim, kSmall);
  pen.Line("-36,39 -14,43", finish.trim, 4);
  pen.Line("36,39 14,43", finish.trim, 4);
  Belt(pen, finish, 6);
  Gem(pen, 0, -18, finish, .9);
}

// Rows of scales on a sleeveless shirt.
void ScaleShirt(const Pen& pen, const Finish& finish) {
  const Path body = Silhouette("-26,-38! -12,-38! 0,-22 12,-38! 26,-38! 28,-8 32,36! 0,44 -32,36! -28,-8");
  pen.Shape(body, Dark(finish.metal, .4), kBroad);
  pen.Inside(body, [&](const Pen& inside) {
    for (int row = 0; row < 6; ++row)
      for (int i = -3; i <= 3; ++i)
        inside.Shape(Ellipse(i * 13 + (row % 2 ? 6.5 : 0), 40 - row * 13, 7.5, 9),
                     finish.richness >= 2 && row % 2 ? finish.trim : finish.metal, {.2, .1, 1.8});
  });
  pen.Line(body, kInk, 3);
  Belt(pen, finish, 10);
  Shoulders(pen, finish);
  pen.Shape("-16,-38! 0,-22 16,-38! 12,-26 0,-12 -12,-26", finish.trim, kSmall);
  Gem(pen, 0, -10, finish, .9);
}

// A breastplate in front of a wide cape.
void CapedPlate(const Pen& pen, const Finish& finish) {
  pen.Shape("-28,-36! 28,-36! 44,10 50,46! 26,40 0,48 -26,40 -50,46! -44,10",
            finish.richness ? Dark(Cloth(finish), .2) : QColor("#7c5a6a"), kBroad);
  pen.Shape("-18,-38! 0,-30 18,-38! 26,-20 22,6 0,24! -22,6 -26,-20", finish.metal, kSolid);
  pen.Shape("-20,8! 0,26! 20,8! 22,24 0,42! -22,24", Dark(finish.metal, .4), kSolid);
  pen.Line("0,-26! 0,20!", WithAlpha(Dark(finish.metal, 1.5), .7), 2.4);
  pen.Shape("-34,-40! 0,-28 34,-40! 32,-26! 0,-14 -32,-26!", finish.trim, kSmall);
  Shoulders(pen.At(0, -2, .9), finish);
  Gem(pen, 0, -20, finish, 1.1);
}

// Ornaments at the cuff of a glove, by grade.
void CuffTrim(const Pen& pen, const Finish& finish) {
  switch (finish.richness) {
    case 1:
      pen.Shape("18,20! 50,12! 46,24! 54,34! 22,36!", finish.trim);
      break;
    case 2:
      pen.Pair("20,42! 28,14 54,2! 50,16! 56,22! 46,32! 46,40! 32,48!", "#f3f7ff");
      break;
    case 3:
      pen.Pair("18,8! 40,-14! 42,8! 60,8! 46,22! 54,36! 42,36! 40,54! 20,44!", finish.trim);
      break;
    case 4:
      pen.At(0, 36, .94).Shape(kCrest, "#e8403c");
      break;
    case 5:
      pen.Pair("14,46! 30,36 35,12 38,-14! 54,8 50,36 22,54!", "#ffe8c0");
      break;
    case 6:
      pen.Pair("16,40! 26,2 58,-22! 54,-6! 62,2! 54,12! 58,22! 48,28! 48,38! 30,48!", Qt::white);
      break;
    default:
      break;
  }
}

void Fingers(const Pen& pen, QColor colour, int visible) {
  for (int i = 0; i < visible; ++i)
    pen.At(-13 + i * 11.5, -22 + std::abs(i - 1.4) * 3, 1, -8 + i * 5)
        .Shape(RoundedBox(-6.5, -20, 13, 32, 6.5), colour, kSolid);
}

void Gauntlet(const Pen& pen, const Finish& finish) {
  const QColor cloth = Cloth(finish);
  pen.Shape("-30,-2! -38,-18 -28,-26 -16,-14 -10,2!", cloth);
  Fingers(pen, cloth, 4);
  pen.Shape("-22,-18 0,-24 28,-18 30,4 22,20 -16,20 -26,2", cloth, kBroad);
  if (finish.richness >= 1) pen.Shape("-18,-18! 4,-24 28,-17! 27,2 5,12! -17,2", finish.metal);
  for (int i = 0; finish.richness >= 2 && i < 4; ++i)
    pen.At(-13 + i * 12, -19)
        .Shape(finish.richness >= 3 ? Silhouette("-6,4! 0,-16! 6,4!") : Ellipse(0, 0, 5, 4.5), finish.trim,
               kSmall);
  pen.Shape("-20,18! 24,18! 34,42! 2,48 -30,42!", finish.richness ? finish.metal : Dark(cloth, .4));
  pen.Shape("-22,14! 25,14! 27,23! 2,27 -24,23!", finish.trim, kSmall);
  Gem(pen, 5, -5, finish);
}

// A forearm guard without fingers: a plate with two straps.
void Bracer(const Pen& pen, const Finish& finish) {
  pen.Shape("-20,-44! 20,-44! 26,-4 32,42! 0,50 -32,42! -26,-4", Cloth(finish), kBroad);
  pen.Shape("0,-50! 20,-32 24,10 0,44! -24,10 -20,-32", finish.metal, kSolid);
  for (double y : {-26., 20.})
    pen.Shape(QString("-26,%1! 0,%2 26,%1! 27,%3! 0,%4 -27,%3!").arg(y).arg(y + 6).arg(y + 9).arg(y + 15),
              finish.trim, kSmall);
  Gem(pen, 0, 4, finish, 1.3);
}

// A hand with claws instead of fingers.
void Claws(const Pen& pen, const Finish& finish) {
  for (int i = 0; i < 3; ++i)
    pen.At(-18 + i * 18, -14, 1, -16 + i * 16)
        .Shape("-7,4! -8,-18 4,-44! 8,-16 7,4!", finish.richness ? finish.metal : QColor("#e8dcc0"), kSolid);
  pen.Shape("-30,-12 0,-22 30,-12 28,14 18,26 -18,26 -28,14", Cloth(finish), kBroad);
  pen.Shape("-26,-8! 0,-16 26,-8! 22,8! 0,14 -22,8!", finish.metal, kSolid);
  pen.Shape("-20,24! 20,24! 28,46! 0,50 -28,46!", finish.metal);
  pen.Shape("-22,20! 22,20! 24,30! 0,33 -24,30!", finish.trim, kSmall);
  Gem(pen, 0, -2, finish, .9);
}

// A clenched fist in a thick cuff, seen from the front.
void Fist(const Pen& pen, const Finish& finish) {
  const QColor cloth = Cloth(finish);
  pen.Shape("-22,10! 22,10! 36,44! 0,52 -36,44!", finish.richness ? finish.metal : Dark(cloth, .4), kSolid);
  pen.Shape("-32,-30 0,-42 32,-30 36,2 24,20 -24,20 -36,2", cloth, kBroad);
  for (int i = 0; i < 4; ++i)
    pen.Shape(RoundedBox(-32 + i * 16, -36 + (i % 3 ? -4 : 0), 16, 30, 7),
              finish.richness ? finish.metal : cloth, kSolid);
  for (int i = 0; finish.richness >= 3 && i < 4; ++i)
    pen.At(-24 + i * 16, -36).Shape("-6,2! 0,-16! 6,2!", finish.trim, kSmall);
  pen.Shape("-34,2 -8,-8 16,-4 20,8 -6,12 -26,18", cloth, kSolid);
  pen.Shape("-26,17! 0,21 26,17! 29,28! 0,33 -29,28!", finish.trim, kSmall);
  Gem(pen, 0, 25, finish, .9);
}

}  // namespace

void DrawHelmet(const Pen& pen, int model, const Finish& finish) {
  if (finish.richness >= 4) pen.Glow(0, -6, 56, finish.gem, .5);
  HelmetWings(pen, finish);
  if (model < 2) Plume(pen, finish);
  static constexpr std::array kModels = {BrimmedHat, OpenHelmet, Crown, GreatHelm};
  kModels.at(model)(pen, finish);
  Sparkles(pen, finish);
}

void DrawArmor(const Pen& pen, int model, const Finish& finish) {
  if (finish.richness >= 4) pen.Glow(0, 0, 58, finish.gem, .5);
  BehindShoulders(pen, finish);
  static constexpr std::array kModels = {Coat, Cuirass, ScaleShirt, CapedPlate};
  kModels.at(model)(pen, finish);
  Sparkles(pen, finish);
}

void DrawGlove(const Pen& pen, int model, const Finish& finish) {
  if (finish.richness >= 4) pen.Glow(0, 0, 56, finish.gem, .5);
  const Pen turned = pen.At(0, 2, .96, 12);
  CuffTrim(turned, finish);
  static constexpr std::array kModels = {Bracer, Gauntlet, Claws, Fist};
  kModels.at(model)(turned, finish);
  Sparkles(pen, finish);
}

}  // namespace Tessera::Art
