// Item slots: the frame tells the grade, the stars count, rings and veils tell the state. All are drawn in
// the space of the item icons (-50 to 50 inside a slot of 120), so that the pieces lie over each other.
#include "art/interface/kit.h"

namespace Tessera::Art {

namespace {

struct Grade {
  QColor frame, well;
  double rays = 0;                // how strongly light rays fill the well
  QColor stud = Qt::transparent;  // the gems on the corners
};

const Grade kGrades[] = {
    {"#98a1b3", "#4d556b"},
    {"#58b957", "#1f5a48"},
    {"#3f8ff0", "#1d417f"},
    {"#a457ee", "#4a2587", .18},
    {"#ffab24", "#8a4413", .34, "#fff0b0"},
    {"#f2434f", "#7c1636", .34, "#ffd23f"},
    {"#4fe3e0", "#3a2f8f", .34, "#ffffff"},
};
constexpr int kDivine = 6;
constexpr double kSlotScale = 1.5;
const QRectF kSlotArea(-60, -60, 120, 120);

void PaintWell(Sheet& sheet, int number) {
  const Grade& grade = kGrades[number];
  const Path well = RoundedBox(-50, -50, 100, 100, 12);
  sheet.Flat(RoundedBox(-52, -52, 104, 104, 14), Mix(Dark(grade.frame, 1.8), kInk, .5));
  QRadialGradient light(Point(0, -6), 70);
  light.setColorAt(0, Mix(grade.well, grade.frame, .62));
  light.setColorAt(1, grade.well);
  sheet.Flat(well, light);
  for (int i = 0; grade.rays > 0 && i < 12; ++i) {
    const double angle = i * M_PI / 6 + .1;
    Path ray;
    ray.lineTo(std::cos(angle) * 90, std::sin(angle) * 90);
    ray.lineTo(std::cos(angle + .24) * 90, std::sin(angle + .24) * 90);
    sheet.Flat(ray.intersected(well), WithAlpha(Light(grade.frame, 2), grade.rays));
  }
  if (number == kDivine) {
    QLinearGradient sheen(-50, -50, 50, 50);
    sheen.setColorAt(0, WithAlpha("#ff7ad0", .55));
    sheen.setColorAt(.5, WithAlpha("#7a8cff", .1));
    sheen.setColorAt(1, WithAlpha("#5ffff0", .55));
    sheet.Flat(well, sheen);
  }
  sheet.Flat(UpperEdge(well, 5), WithAlpha(kInk, .28));
}

void PaintFrame(Sheet& sheet, int number) {
  const Grade& grade = kGrades[number];
  const Path hole = RoundedBox(-51, -51, 102, 102, 13);
  const Path metal = RoundedBox(-56.5, -56.5, 113, 113, 17).subtracted(hole);
  QLinearGradient shine(0, -57, 0, 57);
  shine.setColorAt(0, Light(grade.frame, 2));
  shine.setColorAt(.5, grade.frame);
  shine.setColorAt(1, Dark(grade.frame));
  sheet.Flat(RoundedBox(-60, -60, 120, 120, 20).subtracted(hole), kInk);
  sheet.Flat(metal, shine);
  const Path outside = RoundedBox(-56.5, -56.5, 113, 113, 17);
  sheet.Flat(UpperEdge(outside, 2.5), WithAlpha(Qt::white, .65));
  sheet.Flat(outside.subtracted(outside.translated(0, -3)), WithAlpha(Dark(grade.frame, 1.6), .7));
  if (grade.stud.alpha() == 0) return;
  for (int x : {-49, 49})
    for (int y : {-49, 49})
      sheet.Shape(Moved(Silhouette("0,-9! 9,0! 0,9! -9,0!"), x, y), grade.stud, {.2, .1, 2.4, .4});
}

void PaintStars(Sheet& sheet, int count) {
  for (int i = 0; i < count; ++i) {
    const Path star = Star((i - (count - 1) / 2.) * 19, 46, 11.5, 5, .55);
    sheet.Line(star, kInk, 5);
    sheet.Flat(star, Downwards(36, 57, "#fff39a", "#ff9d1e"));
  }
}

void AddSlotPiece(Catalogue& catalogue, const QString& name, QRectF area, Paint paint) {
  const auto draw = [area, paint] {
    Sheet sheet(area, kSlotScale);
    paint(sheet);
    return sheet.Take();
  };
  catalogue.push_back({name, "Slots", draw, -area.topLeft() * kSlotScale, kSlotScale, {}, false});
}

void PaintRing(Sheet& sheet) {
  sheet.Flat(RoundedBox(0, 0, 96, 96, 24).subtracted(RoundedBox(9, 9, 78, 78, 16)), Qt::white);
  sheet.Flat(RoundedBox(2, 2, 92, 92, 22).subtracted(RoundedBox(7, 7, 82, 82, 18)), QColor("#ffd23f"));
}

void PaintEmpty(Sheet& sheet) {
  sheet.Flat(RoundedBox(0, 0, 96, 96, 26), kInk);
  sheet.Flat(RoundedBox(4, 4, 88, 88, 22), QColor("#6d5f9a"));
  sheet.Flat(RoundedBox(10, 10, 76, 76, 17), Downwards(10, 86, "#33275c", "#4a3c7c"));
}

}  // namespace

void AddSlots(Catalogue& catalogue) {
  for (int grade = 0; grade < int(std::size(kGrades)); ++grade) {
    AddSlotPiece(catalogue, QString("Slot/Grade_%1").arg(grade), kSlotArea, [grade](Sheet& sheet) {
      PaintWell(sheet, grade);
      PaintFrame(sheet, grade);
    });
    AddSlotPiece(catalogue, QString("ClassFrames/Inventory_Slot_Background_Class_%1").arg(grade + 1),
                 kSlotArea, [grade](Sheet& sheet) { PaintWell(sheet, grade); });
    AddSlotPiece(catalogue, QString("ClassFrames/Item_Frame_Class_%1").arg(grade + 1), kSlotArea,
                 [grade](Sheet& sheet) { PaintFrame(sheet, grade); });
  }
  for (int stars = 0; stars <= 5; ++stars) {
    const Paint paint = [stars](Sheet& sheet) { PaintStars(sheet, stars); };
    if (stars > 0) AddSlotPiece(catalogue, QString("Slot/Stars_%1").arg(stars), kSlotArea, paint);
    AddSlotPiece(catalogue, QString("GradeSprites/star_grade_%1").arg(stars), QRectF(-54, 31, 108, 29),
                 paint);
  }
  AddPiece(catalogue, "Slot_Ring", {96, 96}, {30, 30, 30, 30}, PaintRing);
  AddPiece(catalogue, "Slot_Veil", {96, 96}, {30, 30, 30, 30},
           [](Sheet& sheet) { sheet.Flat(RoundedBox(0, 0, 96, 96, 28), WithAlpha("#1d1238", .69)); });
  AddPiece(catalogue, "Slot_Empty", {96, 96}, {30, 30, 30, 30}, PaintEmpty);
}

}  // namespace Tessera::Art
