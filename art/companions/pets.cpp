// Pets are young animals with little wings. They look to the right. A grown pet has larger wings and wears a
// crown and a gold collar.
#include "art/companions/pets.h"

#include "art/companions/face_icon.h"
#include "art/monsters/anatomy.h"

namespace Tessera::Art {

namespace {

enum class Ears {
  Cat,
  MoonCat,
  Fox,
  SnowFox,
  Rabbit,
  Hare,
  Floppy,
  Round,
  Dragon,
  Drake,
  Antlers,
  Unicorn,
  Gills,
  Tufts,
  Mouse,
  Frog,
  Crest,
  None
};
enum class Tail { Thin, Bushy, Puff, Dragon, None };
enum class Face { Muzzle, Beak, Snout, Wide };
enum class Mark { None, Mask, Patch, Patches, Stripes, Spots, Blaze };

struct Pet {
  Ears ears;
  Tail tail;
  Face face;
  Mark mark;
  QColor fur, belly, markColour, wings, eyes;
};

// In the order of the item keys Item_Pet_01 to _20.
const Pet kPets[] = {
    {Ears::Cat, Tail::Thin, Face::Muzzle, Mark::Stripes, "#ffa84a", "#fff0d8", "#d8622a", "#ffffff",
     "#3a9a5a"},
    {Ears::Floppy, Tail::Thin, Face::Muzzle, Mark::Patch, "#f4e0c0", "#ffffff", "#a8683a", "#a8e0ff",
     "#6a4a2a"},
    {Ears::Rabbit, Tail::Puff, Face::Muzzle, Mark::None, "#ffffff", "#ffe0ec", "#ffb0c8", "#ffb8d8",
     "#e84a7a"},
    {Ears::Fox, Tail::Bushy, Face::Muzzle, Mark::Mask, "#e8622a", "#fff4e4", "#fff4e4", "#ffd84a", "#4a7a2a"},
    {Ears::Crest, Tail::None, Face::Beak, Mark::None, "#ffd84a", "#fff4b8", "#ff9a3a", "#fff4c8", "#4a3a6a"},
    {Ears::Round, Tail::Puff, Face::Muzzle, Mark::Patches, "#f8f8ff", "#f8f8ff", "#3a3050", "#7ac86a",
     "#4a3a6a"},
    {Ears::Dragon, Tail::Dragon, Face::Wide, Mark::Spots, "#5ac87a", "#fff0a8", "#2a8a5a", "#ff8a4a",
     "#e8722a"},
    {Ears::Frog, Tail::None, Face::Wide, Mark::None, "#8ad84a", "#f4ffc8", "#4a9a2a", "#8ae8f0", "#d8722a"},
    {Ears::None, Tail::None, Face::Beak, Mark::Mask, "#3a4a8a", "#ffffff", "#ffffff", "#a8c8ff", "#2a5ac8"},
    {Ears::Mouse, Tail::Thin, Face::Muzzle, Mark::None, "#a8a8c8", "#f0f0ff", "#8a8ab0", "#ffd0a0",
     "#c83a5a"},
    {Ears::Floppy, Tail::Puff, Face::Snout, Mark::None, "#ff9ab0", "#ffc8d0", "#e86a8a", "#ffffff",
     "#4a6ac8"},
    {Ears::Antlers, Tail::Puff, Face::Muzzle, Mark::Spots, "#c8824a", "#fff0d8", "#ffe8c0", "#a8e06a",
     "#6a3a2a"},
    {Ears::Round, Tail::Puff, Face::Muzzle, Mark::None, "#8a5a3a", "#e8c08a", "#6a3a2a", "#ffc83a",
     "#3a2a3a"},
    {Ears::Tufts, Tail::None, Face::Beak, Mark::Patches, "#8a6ac8", "#e8d8ff", "#c8a8ff", "#5a3a9a",
     "#ffa82a"},
    {Ears::Unicorn, Tail::Bushy, Face::Muzzle, Mark::Blaze, "#fff4ff", "#ffffff", "#c88aff", "#ffd0f0",
     "#8a3ad8"},
    {Ears::Gills, Tail::Dragon, Face::Wide, Mark::None, "#ffb8d0", "#fff0f4", "#e85a9a", "#b0a0ff",
     "#3a3a8a"},
    {Ears::MoonCat, Tail::Bushy, Face::Muzzle, Mark::None, "#3a3458", "#8a80b8", "#ffd84a", "#7a4ac8",
     "#ffd02a"},
    {Ears::SnowFox, Tail::Bushy, Face::Muzzle, Mark::Blaze, "#c8e8ff", "#ffffff", "#5a9ae8", "#e0f8ff",
     "#2a8ae8"},
    {Ears::Drake, Tail::Dragon, Face::Wide, Mark::Stripes, "#d83a4a", "#ffd88a", "#8a1a3a", "#8a2a5a",
     "#ffb02a"},
    {Ears::Hare, Tail::Puff, Face::Muzzle, Mark::Stripes, "#ffd86a", "#fffae0", "#ff9a2a", "#5ae0d8",
     "#2a8ac8"},
};

constexpr Shading kFur{.09, .04, 3.5};

void DrawTail(Sheet& sheet, const Pet& pet) {
  auto shape = [&](const char* points, QColor colour) { sheet.Shape(Silhouette(points), colour, kFur); };
  switch (pet.tail) {
    case Tail::Thin:
      Tendril(sheet, Silhouette("-30,-26! -78,-22 -96,-56 -80,-78!", false), pet.fur, 15);
      break;
    case Tail::Bushy:
      shape("-24,-16! -70,0 -116,-32 -124,-90! -96,-96 -66,-74 -24,-48!", pet.fur);
      shape("-112,-44! -122,-66 -124,-90! -96,-96 -82,-88! -88,-72 -98,-68!", pet.belly);
      break;
    case Tail::Puff:
      sheet.Shape(Ellipse(-54, -34, 23, 22), pet.belly, kFur);
      break;
    case Tail::Dragon:
      shape("-20,-10! -70,2 -110,-24 -118,-62! -92,-44 -64,-44 -20,-52!", pet.fur);
      shape("-118,-54! -144,-72! -116,-104! -96,-68!", pet.markColour);
      break;
    case Tail::None:
      break;
  }
}

void DrawEars(Sheet& sheet, const Pet& pet) {
  for (double side : {-1., 1.}) {
    auto ear = [&](const char* points, QColor colour) {
      sheet.Shape(Moved(Silhouette(points), side * 50, -174, 0, side, 1), colour, kFur);
    };
    switch (pet.ears) {
      case Ears::MoonCat:
        if (side < 0)
          sheet.Shape(Ellipse(6, -228, 44, 44).subtracted(Ellipse(20, -242, 36, 36)), pet.markColour, kSmall);
        [[fallthrough]];
      case Ears::Cat:
        ear("-34,6! -10,-40 24,-62! 34,-20 30,22!", pet.fur);
        ear("-14,2! 2,-28 18,-42! 22,-14 18,10!", "#ffb0b8");
        break;
      case Ears::SnowFox:
        ear("10,30! 62,34 84,62! 58,62 76,94! 44,88 40,112! 10,100", pet.belly);
        [[fallthrough]];
      case Ears::Fox:
        ear("-34,6! -8,-56 34,-90! 46,-30 34,26!", pet.fur);
        ear("-12,0! 6,-42 28,-64! 32,-24 20,12!", pet.belly);
        break;
      case Ears::Rabbit:
        ear("-30,0! -34,-70 -8,-126 16,-120 22,-60 12,10!", pet.fur);
        ear("-18,-10! -20,-66 -6,-104 8,-98 10,-56 2,-4!", pet.markColour);
        break;
      case Ears::Hare:
        if (side < 0) {
          ear("-30,0! -34,-70 -8,-126 16,-120 22,-60 12,10!", pet.fur);
          ear("-18,-10! -20,-66 -6,-104 8,-98 10,-56 2,-4!", pet.markColour);
        } else {
          ear("-30,0! -30,-56 -4,-86 34,-84 78,-54 98,0 86,24 62,14 44,-22 18,-34 12,10!", pet.fur);
          ear("44,-50! 70,-34 84,-2 78,10 66,0 54,-30!", pet.markColour);
        }
        break;
      case Ears::Floppy:
        ear("-14,-10! 20,-24 52,0 54,60 34,78 18,50 10,20!",
            pet.mark == Mark::None ? Dark(pet.fur, .6) : pet.markColour);
        break;
      case Ears::Round:
        sheet.Shape(Ellipse(side * 58, -190, 30, 30), pet.mark == Mark::Patches ? pet.markColour : pet.fur,
                    kFur);
        sheet.Flat(Ellipse(side * 58, -188, 16, 16),
                   pet.mark == Mark::Patches ? Light(pet.markColour, 2) : pet.belly);
        break;
      case Ears::Dragon:
        ear("20,20! 46,-20 78,-30! 70,0 78,24! 50,26 36,50!", pet.markColour);
        ear("-26,6! -14,-30 6,-54! 10,-20 14,4!", kBone);
        break;
      case Ears::Drake:
        ear("-20,10! -4,-34 40,-50 64,-92! 86,-40 62,-2 20,26!", kBone);
        sheet.Shape(Moved(Silhouette("-16,16! -4,-44! 20,12!"), 8 + side * 17, -190, side * 12),
                    pet.markColour, kSmall);
        break;
      case Ears::Antlers:
        ear("14,14! 40,-10 70,-10! 58,22 26,36!", pet.fur);
        ear("-24,0! -28,-30 -42,-50! -20,-44 -14,-74! -4,-44 18,-54! 4,-24 -8,4!", kBone);
        break;
      case Ears::Unicorn:
        ear("-16,0! 4,-36 28,-48! 34,-14 22,18!", pet.fur);
        break;
      case Ears::Gills:
        for (double degrees : {10., 48., 86.})
          sheet.Shape(
              Moved(Silhouette("-10,0! -16,-40 0,-62! 16,-40 10,0!"), side * 66, -140, side * degrees),
              pet.markColour, kSmall);
        break;
      case Ears::Tufts:
        ear("-36,4! -4,-24 36,-64! 34,-14 32,24!", pet.fur);
        break;
      case Ears::Frog:
        sheet.Shape(Ellipse(10 + side * 44, -178, 32, 32), pet.fur, kFur);
        break;
      case Ears::Mouse:
        sheet.Shape(Ellipse(side * 70, -184, 44, 46), pet.fur, kFur);
        sheet.Flat(Ellipse(side * 70, -182, 29, 31), QColor("#ffb8c8"));
        break;
      case Ears::Crest:
        sheet.Shape(Moved(Silhouette("-10,10! -20,-22 4,-52! 14,-18 12,10!"), side * 12, -188, side * 24),
                    pet.markColour, kSmall);
        break;
      case Ears::None:
        break;
    }
  }
}

void DrawMark(Sheet& sheet, const Pet& pet, const Path& head) {
  auto patch = [&](const Path& path) { sheet.Flat(path.intersected(head), pet.markColour); };
  switch (pet.mark) {
    case Mark::Mask:
      patch(Silhouette("8,-150! 40,-172 72,-158 96,-110 60,-50 8,-54 -50,-50 -90,-110 -62,-158 -28,-172"));
      break;
    case Mark::Patch:
      patch(Ellipse(48, -116, 34, 42, -20));
      break;
    case Mark::Patches:
      patch(Ellipse(-34, -116, 34, 38, 24));
      patch(Ellipse(48, -116, 32, 38, -24));
      break;
    case Mark::Stripes:
      for (double x : {-24., 8., 40.}) patch(Silhouette("-9,-14! 9,-14! 0,34!").translated(x, -186));
      for (double y : {-120., -98.}) patch(Silhouette("0,-8! 0,8! 34,2!").translated(-90, y));
      break;
    case Mark::Spots:
      for (Point spot : {Point(-44, -166), Point(-20, -180), Point(40, -172), Point(-72, -134)})
        patch(Ellipse(spot.x(), spot.y(), 10, 8, 20));
      break;
    case Mark::Blaze:
      patch(Star(8, -158, 24, 4, .4));
      break;
    case Mark::None:
      break;
  }
}

void DrawMouth(Sheet& sheet, const Pet& pet) {
  switch (pet.face) {
    case Face::Muzzle:
      sheet.Flat(Ellipse(16, -76, 32, 21), pet.belly);
      sheet.Flat(Silhouette("6,-92! 18,-96 30,-92! 18,-80!"), kInk);
      sheet.Line(Silhouette("4,-74! 10,-68 18,-76! 26,-68 32,-74!", false), kInk, 4);
      break;
    case Face::Beak:
      sheet.Shape(Silhouette("-6,-92! 18,-102 50,-88! 22,-66!"), "#ff9a2a", kSmall);
      break;
    case Face::Snout:
      sheet.Shape(Ellipse(20, -82, 30, 20), pet.markColour, kSmall);
      for (double x : {12., 30.}) sheet.Flat(Ellipse(x, -82, 4.5, 7), kInk);
      break;
    case Face::Wide:
      sheet.Line(Silhouette("-26,-84! 0,-68 16,-66 32,-68 62,-84!", false), kInk, 4.5);
      if (pet.ears == Ears::Dragon || pet.ears == Ears::Drake)
        sheet.Flat(Silhouette("40,-74! 52,-79! 48,-62!"), Qt::white);
      break;
  }
}

void DrawHead(Sheet& sheet, const Pet& pet, bool isGrown) {
  DrawEars(sheet, pet);
  const Path head = Silhouette("0,-194 62,-178 92,-122 72,-68 8,-50 -62,-66 -90,-120 -62,-178");
  sheet.Shape(head, pet.fur, kFur);
  DrawMark(sheet, pet, head);
  for (double x : {-50., 72.}) sheet.Glow(x, -86, 20, "#ff6a70", .7, .7);
  const double eyes = pet.ears == Ears::Frog ? -172 : -116;
  FriendlyEyes(sheet, {-30, eyes}, {52, eyes}, 20, pet.eyes);
  DrawMouth(sheet, pet);
  if (isGrown) Crown(sheet, {10, pet.ears == Ears::Frog ? -196. : -178.}, .85, pet.eyes);
  if (pet.ears == Ears::Unicorn)
    sheet.Shape(Silhouette("-6,-176! 16,-250! 26,-174! 10,-168"), "#ffd84a", kSmall);
}

void DrawWings(Sheet& sheet, const Pet& pet, bool isGrown) {
  const double span = isGrown ? 1.3 : .85;
  for (double side : {-1., 1.}) {
    auto place = [&](const char* points, bool closed) {
      return Moved(Silhouette(points, closed), side * 22, -52, 0, side * span, span);
    };
    sheet.Shape(
        place("0,10! 20,-44 70,-80 126,-86! 132,-62 114,-48! 122,-28 96,-20! 98,0 70,2! 60,22 30,22", true),
        pet.wings, kFur);
    sheet.Line(place("34,-14! 66,-44 108,-62!", false), WithAlpha(Qt::white, .7), 5);
  }
}

void DrawBody(Sheet& sheet, const Pet& pet, bool isGrown) {
  DrawTail(sheet, pet);
  sheet.Shape(Silhouette("-36,-66 0,-74 38,-66 48,-28 30,0 -28,0 -46,-28"), pet.fur, kFur);
  sheet.Shape(Ellipse(8, -28, 26, 26), pet.belly, kSmall);
  for (double x : {-26., 28.}) sheet.Shape(Ellipse(x, -2, 19, 12), pet.fur, kSmall);
  DrawHead(sheet, pet, isGrown);
  for (double side : {-1., 1.}) sheet.Shape(Ellipse(side * 36 + 4, -38, 12, 17, side * 34), pet.fur, kSmall);
  if (!isGrown) return;
  sheet.Shape(Silhouette("-42,-62! 4,-46 50,-62! 48,-46 4,-30 -40,-46"), "#ffc93c", kSmall);
  sheet.Shape(Star(6, -34, 18, 5, .5), pet.eyes, {.2, .1, 3, .6});
}

void DrawPet(Sheet& sheet, const Pet& pet, bool isGrown) {
  DrawWings(sheet, pet, isGrown);
  DrawBody(sheet, pet, isGrown);
}

const QRectF kRoom{-220, -320, 440, 360};

constexpr double kContour = 6;

using Draw = void (*)(Sheet&, const Pet&, bool);

QImage DrawBattle(const Pet& pet, bool isGrown, double scale, Draw draw) {
  Sheet sheet(kRoom, scale * 2);
  draw(sheet, pet, isGrown);
  return Resized(Outline(sheet.Take(), kContour * scale * 2), .5);
}

QImage DrawIcon(const Pet& pet, bool isGrown) {
  Sheet sheet({-150, -330, 300, 300});
  DrawHead(sheet, pet, isGrown);
  return FaceIcon(sheet.Take());
}

}  // namespace

void AddPets(Catalogue& catalogue) {
  constexpr double kScale = .6, kStageScale = 1.6;
  int number = 0;
  for (const Pet& pet : kPets) {
    const QString key = QString("Pet/Item_Pet_%1").arg(++number, 2, 10, QChar('0'));
    for (bool isGrown : {false, true}) {
      const QString name = key + (isGrown ? "/Class_3" : "/Class_1");
      // In a fight the wings beat, so they are also saved separately.
      const std::pair<const char*, Draw> layers[] = {
          {"", DrawPet}, {"/Back", DrawWings}, {"/Body", DrawBody}};
      for (const auto& [layer, draw] : layers)
        catalogue.push_back({name + layer, *layer ? name + "/Layers" : name,
                             [&pet, isGrown, draw = draw] { return DrawBattle(pet, isGrown, kScale, draw); },
                             -kRoom.topLeft() * kScale, kScale});
      // Larger pictures for the pet screen.
      const QString stage = name + "/Stage";
      for (const auto& [layer, draw] : {layers[1], layers[2]})
        catalogue.push_back(
            {stage + layer, stage,
             [&pet, isGrown, draw = draw] { return DrawBattle(pet, isGrown, kStageScale, draw); },
             -kRoom.topLeft() * kStageScale, kStageScale});
      catalogue.push_back(
          {name + "/Icon", "Icons_Pet", [&pet, isGrown] { return DrawIcon(pet, isGrown); }, {96, 96}, 1.5});
    }
  }
}

}  // namespace Tessera::Art
