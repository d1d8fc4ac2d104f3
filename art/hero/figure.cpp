#include "art/hero/figure.h"

#include <array>

#include "art/hero/pieces.h"
#include "art/hero/poses.h"

namespace Tessera::Art {

namespace {

constexpr double kScale = 1.2;
// Parts are drawn larger and made smaller as the last step, which cleans their edges.
constexpr int kOversize = 2;
constexpr double kContour = 3.2, kWideContour = 5.6;
constexpr int kPortraitSize = 160, kIconSize = 150;

using Paint = PaintHeld;

struct Part {
  const char* name;
  QRectF area;
  // Empty when the look doesn't have this part.
  Paint (*painter)(const Look& look);
};

Paint Piece(const Look& look, PaintPiece piece) {
  if (!piece) return {};
  return [look, piece](Sheet& sheet) { piece(sheet, look); };
}

Paint At(Point place, Paint paint) {
  if (!paint) return {};
  return [place, paint](Sheet& sheet) {
    sheet.Painter().save();
    sheet.Painter().translate(place);
    paint(sheet);
    sheet.Painter().restore();
  };
}

void PaintArm(Sheet& sheet, const Look& look) {
  sheet.Shape(Silhouette("-13,0 0,-12 13,0 13,34 0,44 -13,34"), look.skin);
  sheet.Shape(Ellipse(0, 44, 15, 14), look.skin);
}

void PaintFoot(Sheet& sheet, const Look& look) {
  sheet.Shape(Silhouette("-15,-40! 15,-40! 17,-22 34,-16 36,0! -18,0! -20,-20"), look.boots);
  sheet.Shape(RoundedBox(-19, -46, 38, 13, 6), look.trim, {.2, .1, 3});
  sheet.Line(Silhouette("-15,-2! 33,-2!", false), WithAlpha(kInk, .6), 5);
}

void PaintBody(Sheet& sheet, const Look& look) {
  sheet.Shape(Silhouette("-34,-112 0,-122 34,-112 42,-76 40,-36 0,-28 -40,-36 -42,-76"),
              Mix(look.main, kInk, .35));
}

void PaintNeutralEyes(Sheet& sheet, const Look& look) {
  PaintEyes(sheet, look, Expression::Neutral);
}

void PaintHairAndHat(Sheet& sheet, const Look& look) {
  if (look.hair) look.hair(sheet, look);
  if (look.hat) look.hat(sheet, look);
}

Paint HeldWeapon(const Weapon& weapon) {
  if (!weapon.paint) return {};
  return At(kRightHand, [weapon](Sheet& sheet) { weapon.paint(sheet, weapon); });
}

const Point kRightShoulder(-36, -98), kLeftShoulder(40, -98), kRightFoot(-20, 0), kLeftFoot(24, 0);
const QRectF kWholeArea(-300, -520, 600, 560), kArmArea(-90, -150, 190, 160), kFootArea(-60, -70, 150, 90);
const QRectF kWeaponArea(-170, -340, 300, 380), kEyesArea(-50, -260, 180, 150);

// In the order in which they are painted.
const std::array kParts{
    Part{"Parts_Tail", QRectF(-240, -230, 260, 250), [](const Look& look) { return Piece(look, look.tail); }},
    Part{"Parts_Back", kWholeArea, [](const Look& look) { return Piece(look, look.back); }},
    Part{"Parts_Back_2", kWholeArea, [](const Look& look) { return Piece(look, look.halo); }},
    Part{"Parts_L_Arm", kArmArea, [](const Look& look) { return At(kLeftShoulder, Piece(look, PaintArm)); }},
    Part{"Parts_LCArm", kArmArea,
         [](const Look& look) { return At(kLeftShoulder, Piece(look, look.sleeve)); }},
    Part{"Parts_L_Shield", QRectF(30, -150, 130, 160),
         [](const Look& look) { return Piece(look, look.shield); }},
    Part{"Parts_L_Foot", kFootArea, [](const Look& look) { return At(kLeftFoot, Piece(look, PaintFoot)); }},
    Part{"Parts_R_Foot", kFootArea, [](const Look& look) { return At(kRightFoot, Piece(look, PaintFoot)); }},
    Part{"Parts_Body", QRectF(-70, -150, 140, 150), [](const Look& look) { return Piece(look, PaintBody); }},
    Part{"Parts_BodyArmor", QRectF(-90, -150, 180, 170),
         [](const Look& look) { return Piece(look, look.armour); }},
    Part{"Parts_Head", QRectF(-140, -340, 280, 240), [](const Look& look) { return Piece(look, PaintHead); }},
    Part{"Parts_Eyes", kEyesArea, [](const Look& look) { return Piece(look, PaintNeutralEyes); }},
    Part{"Parts_Glasses", QRectF(-140, -270, 280, 180),
         [](const Look& look) { return Piece(look, look.glasses); }},
    Part{"Parts_Hair", kWholeArea,
         [](const Look& look) { return look.hair || look.hat ? Piece(look, PaintHairAndHat) : Paint(); }},
    Part{"Parts_R_Weapon", kWeaponArea, [](const Look& look) { return HeldWeapon(look.weapon); }},
    Part{"Parts_R_Arm", kArmArea, [](const Look& look) { return At(kRightShoulder, Piece(look, PaintArm)); }},
    Part{"Parts_RCArm", kArmArea,
         [](const Look& look) { return At(kRightShoulder, Piece(look, look.sleeve)); }},
};

struct NamedExpression {
  const char* name;
  Expression expression;
};
constexpr NamedExpression kExpressions[] = {
    {"Closed", Expression::Closed},     {"Attack", Expression::Attack}, {"Fun", Expression::Fun},
    {"Smile", Expression::Smile},       {"Angry", Expression::Angry},   {"Sad", Expression::Sad},
    {"Derision", Expression::Derision},
};

QImage Painted(QRectF area, const Paint& paint) {
  Sheet sheet(area, kScale * kOversize);
  paint(sheet);
  return sheet.Take();
}

QImage Drawn(QRectF area, const Paint& paint) {
  return Resized(Outline(Painted(area, paint), kContour * kScale * kOversize), 1. / kOversize);
}

QImage DrawnEyes(const Look& look, Expression expression) {
  const Paint paint = [&](Sheet& sheet) { PaintEyes(sheet, look, expression); };
  return Resized(Painted(kEyesArea, paint), 1. / kOversize);
}

QImage DrawnLine(QRectF area, const Paint& paint) {
  return Resized(Outline(Solid(Painted(area, paint), kInk), kWideContour * kScale * kOversize),
                 1. / kOversize);
}

// A picture and the wide contour that is painted before all parts, so that they share one outline.
void AddOutlined(Catalogue& catalogue, const QString& name, const QString& family, QRectF area,
                 const Paint& paint) {
  const Point origin = -area.topLeft() * kScale;
  catalogue.push_back({name, family, [=] { return Drawn(area, paint); }, origin, kScale});
  catalogue.push_back({name + "_Line", family, [=] { return DrawnLine(area, paint); }, origin, kScale});
}

// What is visible of a picture, as large as possible in the middle of a square.
void AddFitted(Catalogue& catalogue, const QString& name, const QString& family, int size,
               const std::function<QImage()>& draw) {
  const auto drawFitted = [=] {
    const QImage picture = draw();
    const QImage fitted = picture.copy(VisibleArea(picture))
                              .scaled(size - 4, size - 4, Qt::KeepAspectRatio, Qt::SmoothTransformation);
    QImage square(size, size, QImage::Format_ARGB32_Premultiplied);
    square.fill(Qt::transparent);
    QPainter(&square).drawImage((size - fitted.width()) / 2, (size - fitted.height()) / 2, fitted);
    return square;
  };
  catalogue.push_back({name, family, drawFitted, Point(size, size) / 2, 1, {}, false});
}

}  // namespace

void AddFigure(Catalogue& catalogue, const QString& path, const Look& look) {
  for (const Part& part : kParts) {
    const Paint paint = part.painter(look);
    if (paint && part.area != kEyesArea)
      AddOutlined(catalogue, path + '/' + part.name, path, part.area, paint);
  }
  const auto addEyes = [&](const QString& name, Expression expression) {
    catalogue.push_back({path + '/' + name, path, [look, expression] { return DrawnEyes(look, expression); },
                         -kEyesArea.topLeft() * kScale, kScale});
  };
  addEyes("Parts_Eyes", Expression::Neutral);
  for (const auto& [name, expression] : kExpressions) addEyes(QString("Parts_Eyes_") + name, expression);
}

void AddPortrait(Catalogue& catalogue, const QString& name, const QString& family, const Look& look) {
  AddFitted(catalogue, name, family, kPortraitSize, [look] {
    Sheet sheet(kWholeArea, 1);
    for (PaintPiece piece : {PaintHead, PaintNeutralEyes, look.glasses, PaintHairAndHat})
      if (piece) piece(sheet, look);
    return Outline(sheet.Take(), 6);
  });
}

void AddHeld(Catalogue& catalogue, const QString& name, const QString& family, const PaintHeld& paint) {
  AddOutlined(catalogue, name, family, kWeaponArea, At(kRightHand, paint));
}

void AddHeldIcon(Catalogue& catalogue, const QString& name, const QString& family, const PaintHeld& paint) {
  AddFitted(catalogue, name, family, kIconSize, [paint] {
    Sheet sheet(kWeaponArea, 1.5);
    At(kRightHand, paint)(sheet);
    return Outline(sheet.Take(), 8).transformed(QTransform().rotate(40), Qt::SmoothTransformation);
  });
}

QImage PosedFigure(const Look& look, const QString& pose, double scale) {
  const Expression expression = pose == "Cast" || pose == "Die" ? Expression::Closed : Expression::Neutral;
  Sheet sheet(QRectF(-420, -530, 840, 690), scale);
  QPainter& painter = sheet.Painter();
  const QTransform space = painter.transform();
  for (bool line : {true, false}) {
    for (const Part& part : kParts) {
      const Paint paint = part.painter(look);
      const bool eyes = part.area == kEyesArea;
      if (!paint || (line && eyes)) continue;
      painter.setTransform(PartTransform(pose, part.name) * space);
      painter.drawImage(part.area, line   ? DrawnLine(part.area, paint)
                                   : eyes ? DrawnEyes(look, expression)
                                          : Drawn(part.area, paint));
    }
  }
  return sheet.Take();
}

}  // namespace Tessera::Art
