#include "art/items/faces.h"

#include <array>

#include "art/items/things.h"

namespace Tessera::Art {

namespace {

const QColor kSkinTones[] = {"#ffe0c2", "#ffd0a8", "#e0a878", "#ffe8d6"};

void Eyes(const Pen& pen, double distance, double y, QColor iris) {
  for (int side : {-1, 1}) {
    const Pen eye = pen.At(side * distance, y);
    eye.Flat(Ellipse(0, 0, 6.6, 9.4), kInk);
    eye.Flat(Ellipse(0, 3, 4.8, 5.4), iris);
    eye.Flat(Ellipse(-2, -4, 2.6, 3.2), Qt::white);
    eye.Flat(Ellipse(2.4, 4.4, 1.3, 1.5), Qt::white);
    pen.Flat(Ellipse(side * (distance + 8), y + 11, 5, 3.2), WithAlpha("#ff7a70", .55));
  }
}

void Face(const Pen& pen, QColor skin, QColor iris) {
  pen.Shape("-34,4 -26,-24 0,-32 26,-24 34,4 24,30 0,38 -24,30", skin, {.08, .04, 2.8});
  Eyes(pen, 14, 10, iris);
  pen.Line("-4,26 0,28 4,26", kInk, 2.4);
}

// --- Partners ---------------------------------------------------------------------------------------------

constexpr int kHairCuts = 8, kHats = 10;

void HairBehind(const Pen& pen, int cut, QColor colour) {
  const QColor shade = Dark(colour, .5);
  switch (cut) {
    case 1:
      pen.Shape("-36,-20 0,-42 36,-20 42,20 36,46! 20,40 -20,40 -36,46! -42,20", shade, kBroad);
      break;
    case 2:
      pen.Pair("26,-24 48,-20 52,10 38,42! 36,12 28,0", shade);
      break;
    case 3:
      pen.Shape("16,-36 44,-46 54,-16 44,24! 38,-4 24,-14", shade);
      break;
    case 4:
      pen.Shape("-38,-16 0,-44 38,-16 44,24 30,36! -30,36! -44,24", shade, kBroad);
      break;
    case 5:
      for (const Point& at :
           {Point(-34, -8), Point(34, -8), Point(-36, 16), Point(36, 16), Point(-22, -28), Point(22, -28)})
        pen.Shape(Ellipse(at.x(), at.y(), 16, 16), shade);
      break;
    case 7:
      pen.Pair("30,12 44,16 42,28 46,38 36,50! 30,36 32,24", shade);
      break;
    default:
      break;
  }
}

void HairInFront(const Pen& pen, int cut, QColor colour) {
  static constexpr std::array<const char*, kHairCuts> kFringes = {
      // spikes, parted, heavy fringe, swept, bob, curls, shaved sides, braids
      "-38,6! -46,-18! -34,-20! -36,-42! -18,-34! -6,-54! 8,-36! 28,-46! 30,-24! 46,-20! 38,6! 28,-10! 16,2! "
      "4,-10! -10,2! -24,-10!",
      "-38,14! -38,-18 -18,-38 0,-40 18,-38 38,-18 38,14! 24,-4 2,-24! -20,-4",
      "-38,10! -36,-20 -14,-40 14,-40 36,-20 38,10! 28,-4! 18,4! 8,-4! 0,4! -8,-4! -18,4! -28,-4!",
      "-38,10! -38,-20 -10,-42 26,-38 40,-14 38,8! 24,-14 -4,-16 -20,4!",
      "-42,26! -40,-20 -14,-42 14,-42 40,-20 42,26! 28,18! 28,-4 0,-8 -28,-4 -28,18!",
      "-38,6 -40,-22 -24,-40 -6,-44 14,-44 32,-34 40,-12 36,6 26,-8 14,2 2,-8 -12,2 -24,-8",
      "-12,-20! -16,-44 -2,-58! 14,-56 20,-38! 12,-18 0,-10!",
      "-38,14! -36,-20 -14,-40 14,-40 36,-20 38,14! 30,-8 10,-16 0,-30! -10,-16 -30,-8"};
  pen.Shape(kFringes.at(cut), colour, {.10, .06, 2.8});
  if (cut == 7) pen.Pair("32,34! 44,32! 44,38! 34,40!", kGold, {.2, 0, 2});
}

void Hat(const Pen& pen, int hat, QColor colour) {
  switch (hat) {
    case 1:
      pen.Pair("18,-30! 38,-40 40,-58! 52,-40 42,-20 28,-18!", kPaleGold);
      break;
    case 2:
      pen.Pair("12,-32! 30,-58! 42,-18!", colour);
      pen.Pair("20,-34! 29,-48! 35,-24!", "#ffb0b8", {0, 0, 0});
      break;
    case 3:
      pen.Shape("-38,-14! 0,-24 38,-14! 38,-4! 0,-14 -38,-4!", colour, kSmall);
      pen.Shape("34,-12! 54,-20! 50,-6! 54,6! 36,-2!", colour, kSmall);
      break;
    case 4:
      pen.Shape("-46,40! -46,-14 -22,-46 6,-56! 26,-44 46,-14 46,40! 30,30 34,-4 0,-26 -34,-4 -30,30", colour,
                kBroad);
      break;
    case 5:
      pen.Shape("-26,-20! -10,-44 20,-62! 18,-44 28,-20!", colour);
      pen.Shape("-52,-14 0,-28 52,-14 0,-10", colour);
      pen.Shape("-25,-26! 0,-31 25,-26! 26,-19! 0,-23 -26,-19!", kGold, kSmall);
      break;
    case 6:
      pen.Shape("-26,-22! -30,-46! -12,-32! 0,-54! 12,-32! 30,-46! 26,-22! 0,-28", kGold);
      pen.Shape(Ellipse(0, -33, 5, 5), colour, kJewel);
      break;
    case 7:
      pen.Line(Ellipse(0, -50, 26, 7), kInk, 9);
      pen.Line(Ellipse(0, -50, 26, 7), "#ffe98a", 4.6);
      break;
    case 8:
      pen.Line("-38,-18 0,-28 38,-18", kInk, 8);
      for (int side : {-1, 1})
        pen.Shape(Ellipse(side * 14, -24, 13, 11), Mix(colour, "#bfeaff", .5), {.15, .1, 3, 1});
      break;
    case 9:
      DrawFlower(pen.At(-27, -22, .36), colour, kGold);
      break;
    default:
      break;
  }
}

// --- Pets -------------------------------------------------------------------------------------------------

enum class Ears { None, Pointed, Floppy, Long, Round, Tufts, Horned };
enum class Snout { Cat, Dog, Beak, Pig, Wide };

struct Pet {
  QColor fur, second;
  Ears ears;
  Snout snout;
  const char* marking;  // painted in the second colour, within the head
  const char* topping;  // in front of everything, mirrored
};

constexpr const char* kMask = "-44,-2 -16,-8 0,6 16,-8 44,-2 36,20 12,16 0,10 -12,16 -36,20";
constexpr const char* kBlaze = "-7,-44! 7,-44! 12,4 20,40! -20,40! -12,4";
constexpr const char* kStripes =
    "-7,-40! 7,-40! 0,-14! -4,-22! -44,-6! -24,0! -44,8! -20,6! 0,-10 20,6! 44,8! 24,0! 44,-6! 4,-22!";
constexpr const char* kPatch = "0,-20 26,-24 40,4 22,22 4,14";
constexpr const char* kCheeks = "-46,6 -18,4 0,18 18,4 46,6 36,44 -36,44";

const std::array<Pet, kPets>& Pets() {
  static const std::array<Pet, kPets> kList = {
      {{"#ffb45a", "#fff2dc", Ears::Pointed, Snout::Cat, kCheeks, ""},
       {"#d89a62", "#8a5634", Ears::Floppy, Snout::Dog, kPatch, ""},
       {"#fff4f0", "#ffc4d0", Ears::Long, Snout::Cat, "", ""},
       {"#ff7a3a", "#fff6ea", Ears::Pointed, Snout::Dog, kCheeks, ""},
       {"#a8704a", "#e8c49a", Ears::Round, Snout::Dog, "", ""},
       {"#fffaf4", "#453a5a", Ears::Round, Snout::Dog, kMask, ""},
       {"#a98ad8", "#efe2ff", Ears::Tufts, Snout::Beak, kMask, ""},
       {"#ffe25a", "#ffb03a", Ears::None, Snout::Beak, "", "0,-34! 4,-52 16,-54! 10,-42 6,-32!"},
       {"#4fc87a", "#d8f08a", Ears::Horned, Snout::Wide, kBlaze, ""},
       {"#3f5a9a", "#f4faff", Ears::None, Snout::Beak, kCheeks, ""},
       {"#ff9ab0", "#ff7a94", Ears::Pointed, Snout::Pig, "", ""},
       {"#7fd84a", "#c8f59a", Ears::None, Snout::Wide, kCheeks, "12,-26! 12,-48 32,-48 34,-24!"},
       {"#e6d0b0", "#fffaf0", Ears::Round, Snout::Cat, kBlaze, ""},
       {"#f8f0ff", "#ff9ae0", Ears::Pointed, Snout::Dog, "", "0,-30! 0,-64! 8,-32!"},
       {"#7f8cb0", "#e0e8fa", Ears::Pointed, Snout::Dog, kMask, ""},
       {"#ffa02e", "#5a2a3a", Ears::Round, Snout::Cat, kStripes, ""},
       {"#5aa88a", "#b8e07a", Ears::None, Snout::Wide, kPatch, ""},
       {"#6ac8ff", "#c8f0ff", Ears::None, Snout::Wide, "", "0,-30! 0,-56! 14,-30!"},
       {"#9a93a8", "#3a3048", Ears::Round, Snout::Cat, kMask, ""},
       {"#ff5a3a", "#ffd23f", Ears::Tufts, Snout::Beak, kBlaze, "0,-32! 2,-60! 12,-44! 22,-56! 18,-28!"}}};
  return kList;
}

void DrawEars(const Pen& pen, const Pet& pet) {
  switch (pet.ears) {
    case Ears::Pointed:
      pen.Pair("8,-24! 28,-54! 42,-10!", pet.fur);
      pen.Pair("18,-26! 28,-43! 35,-16!", "#ffb0b8", {0, 0, 0});
      break;
    case Ears::Floppy:
      pen.Pair("20,-32 42,-34 54,-4 46,24 34,10", pet.second);
      break;
    case Ears::Long:
      pen.Pair("6,-26! 8,-56 20,-64 30,-50 26,-20!", pet.fur);
      pen.Pair("13,-28! 14,-50 20,-55 24,-46 21,-26!", pet.second, {0, 0, 0});
      break;
    case Ears::Round:
      pen.Pair("16,-26 20,-46 38,-46 46,-28 34,-12", Mix(pet.fur, pet.second, .7));
      break;
    case Ears::Tufts:
      pen.Pair("10,-30! 40,-54! 42,-16!", pet.fur);
      break;
    case Ears::Horned:
      pen.Pair("14,-28! 22,-44 18,-58! 38,-46 36,-20!", kPaleGold);
      pen.Pair("34,-8! 56,-20! 52,0! 56,14! 36,14!", pet.second);
      break;
    case Ears::None:
      break;
  }
}

void DrawSnout(const Pen& pen, const Pet& pet) {
  switch (pet.snout) {
    case Snout::Cat:
      pen.Flat("-5,11! 5,11! 0,17!", kInk);
      pen.Line("-9,20 -4,23 0,18 4,23 9,20", kInk, 2.6);
      break;
    case Snout::Dog:
      pen.Shape(Ellipse(0, 20, 16, 12), Mix(pet.fur, Qt::white, .7), kSmall);
      pen.Flat(Ellipse(0, 14, 7, 5), kInk);
      pen.Line("-6,23 0,26 6,23", kInk, 2.6);
      break;
    case Snout::Beak:
      pen.Shape("-13,12! 0,4 13,12! 0,28!", "#ff9a2e", kSmall);
      break;
    case Snout::Pig:
      pen.Shape(Ellipse(0, 17, 15, 11), pet.second, kSmall);
      for (int side : {-1, 1}) pen.Flat(Ellipse(side * 5, 17, 2.6, 4), kInk);
      break;
    case Snout::Wide:
      pen.Line("-18,16 0,26 18,16", kInk, 3);
      for (int side : {-1, 1}) pen.Flat(Ellipse(side * 4, 10, 1.8, 1.8), kInk);
      break;
  }
}

// --- Fairies ----------------------------------------------------------------------------------------------

constexpr int kFairyKinds = 5;

struct Fairy {
  QColor hair, wing, iris;
};

const Fairy& FairyColours(int which) {
  static const std::array<Fairy, kFairies> kList = {
      {{"#ff8ac0", "#ffd0f0", "#e0408a"}, {"#7fd86a", "#e0ffa8", "#2f9a4a"},
       {"#6ac0ff", "#d0f4ff", "#2a78d8"}, {"#ffb83a", "#fff0a0", "#d87a1a"},
       {"#a07aff", "#e8d0ff", "#6a3ad8"}, {"#ff6a5a", "#ffd0a8", "#c83a2a"},
       {"#4fd8c0", "#c8fff0", "#1a9a8a"}, {"#f4f0ff", "#a8d8ff", "#6a7ad8"},
       {"#8a5a3a", "#ffd89a", "#5a9a3a"}, {"#5a6ae8", "#a8b8ff", "#ff8a3a"},
       {"#ffe07a", "#ff9ac8", "#3a9ad8"}, {"#3a3a6a", "#ff7a8a", "#e04a5a"},
       {"#b8f07a", "#7fe8d8", "#c85a9a"}, {"#ff9a6a", "#9ae8a0", "#3a8a5a"},
       {"#d88af0", "#fff0a0", "#8a3ac8"}, {"#e84a6a", "#e0e8ff", "#3a5ad8"},
       {"#9aa8c8", "#ffc0e0", "#c84a8a"}, {"#2a9a8a", "#ffe08a", "#d88a1a"},
       {"#fff0c0", "#c89aff", "#8a5ad8"}, {"#6a3a8a", "#9affd0", "#2ac89a"},
       {"#ff7ad8", "#8ad8ff", "#2a8ad8"}, {"#c8d84a", "#ff9a7a", "#c84a2a"},
       {"#4a8ad8", "#ffe8ff", "#d84ab8"}, {"#f0f8ff", "#ffd84a", "#e89a1a"},
       {"#d84a3a", "#5a3a8a", "#ffb03a"}}};
  return kList.at(which);
}

void FairyWings(const Pen& pen, int kind, QColor colour) {
  switch (kind) {
    case 0:
      pen.Pair("16,6! 30,-30 54,-42 56,-14 34,10", colour);
      pen.Pair("18,8! 44,6 50,26 36,40 22,28", Dark(colour, .3));
      break;
    case 1:
      pen.Pair("16,4! 34,-14 58,-44! 56,0 38,22 20,24", colour);
      break;
    case 2:
      pen.Pair("14,0! 34,-36 48,-52 54,-42 34,-4", colour);
      pen.Pair("16,6! 42,-8 58,-8 56,4 32,14", colour);
      pen.Pair("16,12! 38,16 50,30 42,36 24,26", colour);
      break;
    case 3:
      pen.Pair("14,0! 30,-26 56,-46! 52,-28! 58,-22! 50,-8! 54,0! 40,12! 40,22! 18,24", colour);
      break;
    default:
      pen.Pair("14,2! 24,-26 40,-46 50,-30! 58,-26 50,-8! 56,8 46,16! 44,30 22,26", colour);
      break;
  }
}

void FairyOrnament(const Pen& pen, int kind, const Fairy& fairy) {
  switch (kind) {
    case 0:
      pen.Pair("4,-34! 18,-56 32,-50! 20,-42 10,-30!", "#7fd86a", kSmall);
      break;
    case 1:
      for (const Pen& side : {pen.Mirrored(), pen}) {
        side.Line("6,-30 12,-46 22,-50", kInk, 4);
        side.Shape(Ellipse(23, -51, 6, 6), fairy.wing, kJewel);
      }
      break;
    case 2:
      DrawFlower(pen.At(0, -34, .42), fairy.wing, kGold);
      break;
    case 3:
      DrawDrop(pen.At(0, -44, .34), fairy.iris);
      break;
    default:
      DrawCrown(pen.At(0, -38, .42), kGold);
      break;
  }
}

}  // namespace

void DrawPartnerFace(const Pen& pen, int which) {
  static const QColor kHair[] = {"#8a5234", "#ffd25a", "#4a4a7a", "#e8584a", "#dfe6f8", "#5ab0e8",
                                 "#f08ac0", "#4fae7a", "#9a6ae0", "#f09a3a", "#3a3450"};
  static const QColor kCloth[] = {"#e8484a", "#4a8cff", "#5fbf5a", "#a05cf0",
                                  "#ffb03a", "#3ac8c0", "#f07ab0"};
  static const QColor kIris[] = {"#3a8ae8", "#4fae5a", "#c86a2a", "#9a4ae0", "#e0486a"};
  // 8 cuts and 10 hats first meet again after 40 partners.
  const int cut = which % kHairCuts, hat = which % kHats;
  const QColor hair = kHair[which % std::size(kHair)], cloth = kCloth[which % std::size(kCloth)];
  const Pen at = pen.At(0, 4, .94);
  if (hat != 4) HairBehind(at, cut, hair);
  Face(at, kSkinTones[which / 3 % std::size(kSkinTones)], kIris[which % std::size(kIris)]);
  HairInFront(at, cut, hair);
  Hat(at, hat, cloth);
}

void DrawPetFace(const Pen& pen, int which) {
  const Pet& pet = Pets().at(which);
  const Pen at = pen.At(0, 6, .96);
  DrawEars(at, pet);
  const Path head = Ellipse(0, 2, 42, 36);
  at.Shape(head, pet.fur, kBroad);
  if (*pet.marking) {
    at.Inside(head, [&](const Pen& inside) { inside.Flat(pet.marking, pet.second); });
    at.Line(head, kInk, 2.4);
  }
  Eyes(at, 19, 2, Mix(pet.second, "#3a8ae8", .5));
  DrawSnout(at, pet);
  if (*pet.topping)
    at.Pair(pet.topping,
            pet.snout == Snout::Beak ? pet.second
            : pet.ears == Ears::None ? pet.fur
                                     : kGold,
            kSmall);
}

void DrawFairyFace(const Pen& pen, int which) {
  const Fairy& fairy = FairyColours(which);
  const int wings = which % kFairyKinds, ornament = (which / kFairyKinds + which) % kFairyKinds;
  pen.Glow(0, 0, 60, fairy.wing, .6);
  FairyWings(pen, wings, fairy.wing);
  const Pen head = pen.At(0, 6, .8);
  HairBehind(head, 1 + (which + which / kFairyKinds) % 5, fairy.hair);
  Face(head, "#fff0e2", fairy.iris);
  HairInFront(head, which % 5 + 1, fairy.hair);
  FairyOrnament(head, ornament, fairy);
}

void DrawFairyPiece(const Pen& pen, int which) {
  const Fairy& fairy = FairyColours(which);
  const Path glass = Silhouette(which % 2 ? "-30,-46! 14,-50! 44,-20! 36,24! 4,48! -40,30! -46,-12!"
                                          : "-10,-50! 34,-40! 46,4! 22,46! -24,42! -46,10! -40,-30!");
  pen.Glow(0, 0, 60, fairy.wing, .6);
  pen.Shape(glass, Mix(fairy.wing, fairy.hair, .45), kBroad);
  pen.Inside(glass, [&](const Pen& inside) {
    DrawFairyFace(inside.At(0, 6, .74), which);
    inside.Flat("-60,-20! -10,-60! 6,-60! -60,0!", WithAlpha(Qt::white, .35));
    inside.Flat("60,10! 60,24! 20,60! 4,60!", WithAlpha(Qt::white, .25));
  });
  pen.Line(glass, Mix(fairy.wing, Qt::white, .6), 4.4);
}

}  // namespace Tessera::Art
