#include "art/hero/figure.h"

#include <algorithm>
#include <array>

#include "art/hero/pieces.h"
#include "art/hero/poses.h"

namespace Tessera::Art {

namespace {

// Parts are painted this many times larger and scaled down at the end, for clean edges.
constexpr int kOversize = 2;
constexpr double kContour = 3.2, kWideContour = 5.6;
constexpr int kPortraitSize = 160, kIconSize = 150;

using Paint = PaintHeld;

struct Part {
  const char* name;
  QRectF area;
  // Returns an empty function if the outfit doesn't have this part.
  Paint (*painter)(const Outfit& outfit);
};

Paint Piece(const Outfit& outfit, PaintPiece piece) {
  if (!piece) return {};
  return [outfit, piece](Sheet& sheet) { piece(sheet, outfit); };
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

void PaintFoot(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-15,-40! 15,-40! 17,-22 34,-16 36,0! -18,0! -20,-20"), outfit.boots);
  sheet.Shape(RoundedBox(-19, -46, 38, 13, 6), outfit.trim, {.2, .1, 3});
  sheet.Line(Silhouette("-15,-2! 33,-2!", false), WithAlpha(kInk, .6), 5);
}

void PaintNeutralEyes(Sheet& sheet, const Outfit& outfit) {
  PaintEyes(sheet, outfit, Expression::Neutral);
}

void PaintHairAndHat(Sheet& sheet, const Outfit& outfit) {
  if (outfit.hair) outfit.hair(sheet, outfit);
  if (outfit.hat) outfit.hat(sheet, outfit);
}

Paint HeldWeapon(const Weapon& weapon) {
  if (!weapon.paint) return {};
  return At(kRightHand, [weapon](Sheet& sheet) { weapon.paint(sheet, weapon); });
}

const Point kRightFoot(-20, 0), kLeftFoot(24, 0);
const QRectF kWholeArea(-300, -520, 600, 560), kArmArea(-90, -150, 190, 160), kFootArea(-60, -70, 150, 90);
const QRectF kWeaponArea(-170, -340, 300, 380), kEyesArea(-50, -260, 180, 150);

// In the order in which they are painted.
const std::array kParts{
    Part{"Parts_Tail", QRectF(-240, -230, 260, 250),
         [](const Outfit& outfit) { return Piece(outfit, outfit.tail); }},
    Part{"Parts_Back", kWholeArea, [](const Outfit& outfit) { return Piece(outfit, outfit.back); }},
    Part{"Parts_Back_2", kWholeArea, [](const Outfit& outfit) { return Piece(outfit, outfit.halo); }},
    Part{"Parts_L_Arm", kArmArea,
         [](const Outfit& outfit) { return At(kLeftShoulder, Piece(outfit, PaintArm)); }},
    Part{"Parts_LCArm", kArmArea,
         [](const Outfit& outfit) { return At(kLeftShoulder, Piece(outfit, outfit.sleeve)); }},
    Part{"Parts_L_Shield", QRectF(30, -150, 130, 160),
         [](const Outfit& outfit) { return Piece(outfit, outfit.shield); }},
    Part{"Parts_L_Foot", kFootArea,
         [](const Outfit& outfit) { return At(kLeftFoot, Piece(outfit, PaintFoot)); }},
    Part{"Parts_R_Foot", kFootArea,
         [](const Outfit& outfit) { return At(kRightFoot, Piece(outfit, PaintFoot)); }},
    Part{"Parts_Body", QRectF(-70, -150, 140, 150),
         [](const Outfit& outfit) { return Piece(outfit, PaintBody); }},
    Part{"Parts_BodyArmor", QRectF(-90, -150, 180, 170),
         [](const Outfit& outfit) { return Piece(outfit, outfit.armour); }},
    Part{"Parts_Head", QRectF(-140, -340, 280, 240),
         [](const Outfit& outfit) { return Piece(outfit, PaintHead); }},
    Part{"Parts_Eyes", kEyesArea, [](const Outfit& outfit) { return Piece(outfit, PaintNeutralEyes); }},
    // Glasses, beards and masks.
    Part{"Parts_Glasses", QRectF(-140, -270, 290, 260),
         [](const Outfit& outfit) { return Piece(outfit, outfit.glasses); }},
    Part{"Parts_Hair", kWholeArea,
         [](const Outfit& outfit) {
           return outfit.hair || outfit.hat ? Piece(outfit, PaintHairAndHat) : Paint();
         }},
    Part{"Parts_R_Weapon", kWeaponArea, [](const Outfit& outfit) { return HeldWeapon(outfit.weapon); }},
    Part{"Parts_R_Arm", kArmArea,
         [](const Outfit& outfit) { return At(kRightShoulder, Piece(outfit, PaintArm)); }},
    Part{"Parts_RCArm", kArmArea,
         [](const Outfit& outfit) { return At(kRightShoulder, Piece(outfit, outfit.sleeve)); }},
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

QImage Painted(QRectF area, const Paint& paint, double scale) {
  Sheet sheet(area, scale * kOversize);
  paint(sheet);
  return sheet.Take();
}

QImage Drawn(QRectF area, const Paint& paint, double scale) {
  return Resized(Outline(Painted(area, paint, scale), kContour * scale * kOversize), 1. / kOversize);
}

QImage DrawnEyes(const Outfit& outfit, Expression expression, double scale) {
  const Paint paint = [&](Sheet& sheet) { PaintEyes(sheet, outfit, expression); };
  return Resized(Painted(kEyesArea, paint, scale), 1. / kOversize);
}

QImage DrawnLine(QRectF area, const Paint& paint, double scale) {
  return Resized(Outline(Solid(Painted(area, paint, scale), kInk), kWideContour * scale * kOversize),
                 1. / kOversize);
}

// Adds a picture and its wide contour. The contours of all parts are painted before the parts themselves, so
// that the figure has one common outline.
void AddOutlined(Catalogue& catalogue, const QString& name, const QString& family, QRectF area,
                 const Paint& paint, double scale) {
  // Only the edge of the contour is visible, in one dark colour: half the resolution is sharp enough.
  const double lineScale = scale / 2;
  catalogue.push_back(
      {name, family, [=] { return Drawn(area, paint, scale); }, -area.topLeft() * scale, scale});
  catalogue.push_back({name + "_Line", family, [=] { return DrawnLine(area, paint, lineScale); },
                       -area.topLeft() * lineScale, lineScale});
}

QImage PaintedHead(const Outfit& outfit) {
  Sheet sheet(kWholeArea, 1);
  for (PaintPiece piece : {PaintHead, PaintNeutralEyes, outfit.glasses, PaintHairAndHat})
    if (piece) piece(sheet, outfit);
  return sheet.Take();
}

// Adds a square picture with the visible part of the picture from `draw`, centred and as large as possible.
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

void AddFigure(Catalogue& catalogue, const QString& path, const Outfit& outfit, double scale) {
  for (const Part& part : kParts) {
    const Paint paint = part.painter(outfit);
    if (paint && part.area != kEyesArea)
      AddOutlined(catalogue, path + '/' + part.name, path, part.area, paint, scale);
  }
  const auto addEyes = [&](const QString& name, Expression expression) {
    catalogue.push_back({path + '/' + name, path, [=] { return DrawnEyes(outfit, expression, scale); },
                         -kEyesArea.topLeft() * scale, scale});
  };
  addEyes("Parts_Eyes", Expression::Neutral);
  for (const auto& [name, expression] : kExpressions) addEyes(QString("Parts_Eyes_") + name, expression);
}

void AddPortrait(Catalogue& catalogue, const QString& name, const QString& family, const Outfit& outfit) {
  AddFitted(catalogue, name, family, kPortraitSize, [outfit] { return Outline(PaintedHead(outfit), 6); });
}

QImage HeadPicture(const Outfit& outfit) {
  const QImage head = PaintedHead(outfit);
  return head.copy(VisibleArea(head));
}

void AddHeld(Catalogue& catalogue, const QString& name, const PaintHeld& paint) {
  AddOutlined(catalogue, name, name, kWeaponArea, At(kRightHand, paint), kFigureScale);
}

void AddHeldIcon(Catalogue& catalogue, const QString& name, const QString& family, const PaintHeld& paint) {
  AddFitted(catalogue, name, family, kIconSize, [paint] {
    Sheet sheet(kWeaponArea, 1.5);
    At(kRightHand, paint)(sheet);
    return Outline(sheet.Take(), 8).transformed(QTransform().rotate(40), Qt::SmoothTransformation);
  });
}

QImage PosedFigure(const Outfit& outfit, const QString& pose, double scale) {
  const Expression expression = pose == "Cast" || pose == "Die" ? Expression::Closed
                                : pose == "Leap"                ? Expression::Attack
                                                                : Expression::Neutral;
  const double detail = std::max(scale, kFigureScale);
  Sheet sheet(QRectF(-kPosedOrigin, QSizeF(840, 690)), scale);
  QPainter& painter = sheet.Painter();
  const QTransform space = painter.transform();
  for (bool line : {true, false}) {
    for (const Part& part : kParts) {
      const Paint paint = part.painter(outfit);
      const bool eyes = part.area == kEyesArea;
      if (!paint || (line && eyes)) continue;
      painter.setTransform(PartTransform(pose, part.name) * space);
      painter.drawImage(part.area, line   ? DrawnLine(part.area, paint, detail)
                                   : eyes ? DrawnEyes(outfit, expression, detail)
                                          : Drawn(part.area, paint, detail));
    }
  }
  return sheet.Take();
}

}  // namespace Tessera::Art
