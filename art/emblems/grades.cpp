// Pictures that show a grade or a rank, such as item slots, rows of stars, class emblems and ranking badges.
#include <array>
#include <cmath>

#include "art/emblems/emblems.h"
#include "art/items/things.h"

namespace Tessera::Art {

namespace {

const QRectF kSlot(-60, -60, 120, 120);
constexpr double kGrand = 4.6;  // pixels per unit, for pictures that can appear very large

// The higher grades, whose pictures get additional effects.
constexpr int kEpic = 3, kLegend = 4, kMythic = 5, kDivine = 6;

// The field of a slot. Its colour shows the grade, and the higher grades have rays.
void Well(const Pen& pen, int grade) {
  const Grade& colours = GradeColours(grade);
  const Path well = RoundedBox(-52, -52, 104, 104, 13);
  pen.Flat(well, colours.well);
  pen.Inside(well, [&](const Pen& inside) {
    inside.Glow(0, -6, 76, Mix(colours.well, colours.frame, .8), .9);
    for (int ray = 0; grade >= kEpic && ray < 12; ++ray)
      inside.At(0, 0, 1, ray * 30 + 6)
          .Flat("0,0! 90,0! 87,22!", WithAlpha(Light(colours.frame, 2), grade >= kLegend ? .34 : .18));
    if (grade == kDivine) {
      inside.Glow(-50, -50, 90, "#ff7ad0", .8);
      inside.Glow(50, 50, 90, "#5ffff0", .8);
    }
    inside.Flat(RoundedBox(-52, -52, 104, 7, 0), WithAlpha(kInk, .28));
  });
}

// The coloured border of a slot, with an empty middle.
void Border(const Pen& pen, int grade) {
  const QColor colour = GradeColours(grade).frame;
  const Path hole = RoundedBox(-50, -50, 100, 100, 12);
  pen.Flat(RoundedBox(-60, -60, 120, 120, 20).subtracted(hole), kInk);
  const Path band = RoundedBox(-56.5, -56.5, 113, 113, 17).subtracted(RoundedBox(-52, -52, 104, 104, 14));
  pen.Shape(band, colour, {0, .02, 0, 0, 2});
  pen.Line("-42,-55.4! 42,-55.4!", WithAlpha(Qt::white, .7), 2);
  if (grade < kLegend) return;
  const QColor stud = grade == kLegend ? kPaleGold : grade == kMythic ? QColor("#ffd23f") : QColor(Qt::white);
  for (double x : {-49., 49.})
    for (double y : {-49., 49.}) pen.At(x, y, .8).Shape("0,-11! 11,0! 0,11! -11,0!", stud, {.2, .1, 2.4, .4});
}

void Stars(const Pen& pen, int count) {
  for (int i = 0; i < count; ++i) {
    const Path star = Star((i - (count - 1) / 2.) * 19, 0, 11.5, 5, .55);
    pen.Line(star, kInk, 5);
    pen.Shape(star, "#ffc42e", {.0, .16, 0});
  }
}

Picture StarRow(const QString& name, const char* family, int count) {
  const double width = 19 * std::max(count, 1) + 13;
  return Plate(
      name, family, QRectF(-width / 2, -15, width, 30), [count](const Pen& pen) { Stars(pen, count); },
      kGrand);
}

// The emblem of a class; `rank` is 0 to 9. The shields of ranks 2 to 4 have laurels, those of higher ranks
// have wings. From rank 7 on, there is also a crown.
void ClassEmblem(const Pen& pen, int rank) {
  static const QColor kField[] = {"#8a7a6a", "#5f9a5a", "#3f8ab8", "#3f6ae0", "#7a4fe0",
                                  "#b04fd8", "#e0505a", "#f08a2a", "#3a3a6a", "#5fd8e8"};
  const QColor trim = rank < 2 ? QColor("#c98a5a") : rank < 5 ? kSteel : kGold;
  if (rank >= 7) pen.Glow(0, 0, 62, kField[rank], .9);
  if (rank >= 5)
    pen.Pair("20,4! 33,-30 53,-45! 52,-28! 55,-20! 47,-8! 50,2! 40,12! 22,24",
             rank >= 8 ? QColor("#fff0b0") : QColor(Qt::white));
  if (rank >= 2 && rank < 5)
    for (int leaf = 0; leaf < 3; ++leaf)
      pen.At(0, 30 - leaf * 19).Pair("30,4! 46,-14 52,-12! 50,4 36,10!", "#7fc86a", kSmall);
  const Pen shield = pen.At(0, rank >= 7 ? 6 : 2, .84);
  DrawShield(shield, kField[rank], trim);
  // The first three classes have one to three chevrons, each of the others a sign of its own.
  static const std::array<Drawing, 7> kSigns = {
      With(DrawSun, "#ffe25a"),         With(DrawSwords, "#f4f8ff"), With(DrawPaw, "#ffe0b0"),
      With(DrawStar, "#fff07a"),        With(DrawDrop, "#5affc0"),   With(DrawFlame, "#ff5a2a", "#ffd23f"),
      With(DrawWing, QColor(Qt::white))};
  if (rank >= 3) kSigns[rank - 3](shield.At(0, -3, .5));
  for (int i = 0; rank < 3 && i <= rank; ++i)
    shield.Cord(QString("-15,%1! 0,%2! 15,%1!").arg(10 - i * 13 + rank * 5).arg(-2 - i * 13 + rank * 5), trim,
                5);
  if (rank >= 7) DrawCrown(pen.At(0, -41, .4), kGold);
}

// A card with the sign of a stat. Better cards have more decoration.
void StatCard(const Pen& pen, int quality, const Drawing& sign) {
  const Grade& colours = GradeColours(quality);
  if (quality >= kEpic) pen.Glow(0, 0, 62, colours.frame, .9);
  pen.Shape(RoundedBox(-40, -50, 80, 100, 10), colours.frame, kBroad);
  const Path window = RoundedBox(-32, -42, 64, 84, 6);
  pen.Shape(window, colours.well, {.06, 0, 2.4});
  pen.Inside(window, [&](const Pen& inside) {
    inside.Glow(0, 0, 50, Light(colours.frame, 1), .8);
    for (int ray = 0; quality >= kEpic && ray < 10; ++ray)
      inside.At(0, 0, 1, ray * 36).Flat("0,0! 90,0! 87,24!", WithAlpha(Qt::white, .26));
  });
  for (int corner = 0; quality >= 2 && corner < 4; ++corner)
    pen.At(corner % 2 ? 32 : -32, corner / 2 ? 42 : -42, .5)
        .Shape("0,-14! 14,0! 0,14! -14,0!", kGold, kSmall);
  sign(pen.At(0, 2, .62));
  if (quality >= kMythic) DrawCrown(pen.At(0, -40, .36), kGold);
}

void CriticalBlow(const Pen& pen) {
  pen.Shape(Star(0, 0, 46, 9, .58), "#ff5f5a", kSolid);
  pen.Flat(Star(0, 0, 27, 9, .6), "#fff6c0");
  DrawSword(pen.At(0, -4, .74, 45), "#f4f8ff");
}

// Badges for the three tiers of the ranking: one chevron, two chevrons with wings, a star with wings.
void TierBadge(const Pen& pen, int tier) {
  const QColor metal = std::array{QColor("#e09a62"), QColor("#d3def2"), kGold}[tier];
  const QColor field = std::array{QColor("#8a4a3a"), QColor("#3f6ab8"), QColor("#a8284a")}[tier];
  if (tier == 2) pen.Glow(0, 0, 62, "#ffd23f", .8);
  if (tier >= 1)
    pen.Pair("24,8! 40,-22 58,-30! 56,-14! 58,-4! 46,6! 44,16! 26,24",
             tier == 2 ? kPaleGold : QColor(Qt::white));
  pen.Shape("0,-46! 38,-24! 38,20! 0,46! -38,20! -38,-24!", metal, kBroad);
  pen.Shape("0,-34! 28,-18! 28,14! 0,34! -28,14! -28,-18!", field, {.1, .05, 2.4});
  if (tier == 2)
    DrawStar(pen.At(0, -1, .5), kGold);
  else
    for (int i = 0; i <= tier; ++i)
      pen.Cord(QString("-14,%1! 0,%2! 14,%1!").arg(8 + tier * 6 - i * 14).arg(-4 + tier * 6 - i * 14), metal,
               5.5);
}

// The badge of the first, second or third in a ranking: a wreath with a crown. `place` is 0 to 2.
void PlaceBadge(const Pen& pen, int place) {
  const QColor metal = std::array{kGold, QColor("#d3def2"), QColor("#e09a62")}[place];
  for (int leaf = 0; leaf < 4; ++leaf)
    pen.At(0, 34 - leaf * 17).Pair("26,6! 42,-12 52,-12! 50,4 34,12!", metal, kSmall);
  DrawCrown(pen.At(0, -28, .46), metal);
  pen.Shape(Ellipse(0, 12, 25, 25), metal, kSolid);
  for (int pip = 0; pip <= place; ++pip)
    pen.Shape(RoundedBox((pip - place / 2.) * 11 - 3.5, 0, 7, 24, 3), "#fffaf0", {0, 0, 2});
}

}  // namespace

void AddGrades(Catalogue& catalogue) {
  for (int grade = 0; grade < kGrades; ++grade) {
    const QString name = QString("Slot/Grade_%1").arg(grade);
    catalogue.push_back(Plate(
        name, name, kSlot,
        [grade](const Pen& pen) {
          Well(pen, grade);
          Border(pen, grade);
        },
        kGrand));
    // In these names grades count from 1.
    catalogue.push_back(Plate(QString("ClassFrames/Inventory_Slot_Background_Class_%1").arg(grade + 1),
                              "Icons_Slot", kSlot, [grade](const Pen& pen) { Well(pen, grade); }));
    catalogue.push_back(Plate(QString("ClassFrames/Item_Frame_Class_%1").arg(grade + 1), "Icons_Slot", kSlot,
                              [grade](const Pen& pen) { Border(pen, grade); }));
  }
  for (int stars = 0; stars <= 4; ++stars) {
    catalogue.push_back(StarRow(QString("GradeSprites/star_grade_%1").arg(stars), "Icons_Slot", stars));
    if (stars) catalogue.push_back(StarRow(QString("Slot/Stars_%1").arg(stars), "Icons_Slot", stars));
  }

  auto addSeries = [&](const char* series, const char* family, int count, void (*draw)(const Pen&, int)) {
    for (int i = 0; i < count; ++i)
      catalogue.push_back(
          Icon(series + QString::number(i + 1), family, [=](const Pen& pen) { draw(pen, i); }));
  };
  addSeries("Class/Grade_", "Icons_Class", 10, ClassEmblem);
  const std::pair<const char*, Drawing> kCards[] = {{"Attack", With(DrawSwords, "#eaf2ff")},
                                                    {"Critical", CriticalBlow},
                                                    {"Gold", With(DrawCoin, kGold)},
                                                    {"Exp", With(DrawStar, "#fff07a")}};
  for (const auto& [name, sign] : kCards)
    for (int quality = 0; quality < 6; ++quality)
      catalogue.push_back(Icon(QString("Class/Card_%1_%2").arg(name).arg(quality + 1), "Icons_Class",
                               [sign, quality](const Pen& pen) { StatCard(pen, quality, sign); }));
  addSeries("RankingUI/icon_tier_", "Icons_Menu", 3, TierBadge);
  addSeries("RankingUI/icon_place_", "Icons_Menu", 3, PlaceBadge);
}

}  // namespace Tessera::Art
