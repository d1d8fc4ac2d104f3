// The head, the face in all its expressions, and glasses, an eye patch and a mask.
#include "art/hero/pieces.h"

namespace Tessera::Art {

namespace {

struct EyePlace {
  double x, y, width, height;
};
constexpr EyePlace kNear{6, -186, 40, 58}, kFar{76, -186, 33, 56};

// Lashes are drawn for an eye of 34 by 52 and stretched to the size of `eye`. `lift` raises them by a share
// of the eye's height.
Path OnEye(const QString& points, const EyePlace& eye, double lift, bool closed = true) {
  return Moved(Silhouette(points, closed), eye.x, eye.y - eye.height * lift, 0, eye.width / 34,
               eye.height / 52);
}

void PaintOpenEye(Sheet& sheet, const EyePlace& eye, const Outfit& outfit) {
  const auto [x, y, width, height] = eye;
  const QColor colour = outfit.eye;
  sheet.Flat(Ellipse(x, y, width * .62, height * .55), QColor("#fffdf8"));
  QLinearGradient iris(0, y - height * .5, 0, y + height * .5);
  iris.setColorAt(0, Dark(colour, 2.3));
  iris.setColorAt(.42, Dark(colour, .9));
  iris.setColorAt(1, Light(colour, 2));
  sheet.Flat(Ellipse(x + 1.5, y + 1, width * .50, height * .53), iris);
  sheet.Flat(Ellipse(x + 2, y - 1, width * .22, height * .27), Mix(Dark(colour, 2.4), kInk, .6));
  sheet.Flat(Ellipse(x + 1, y + height * .33, width * .27, height * .12), WithAlpha(Light(colour, 2.4), .85));
  sheet.Flat(Ellipse(x - width * .16, y - height * .22, width * .19, height * .16), Qt::white);
  sheet.Flat(Ellipse(x + width * .2, y + height * .2, width * .09, height * .08), WithAlpha(Qt::white, .9));

  const QColor ink = Mix(kInk, colour, .08);
  switch (outfit.lashes) {
    case Lashes::Bold:
      sheet.Flat(OnEye("-22,-6! -16,-23 2,-30 19,-20 22,-6! 12,-18 0,-21 -12,-17", eye, .02), ink);
      break;
    case Lashes::Long:
      sheet.Flat(OnEye("-21,2! -17,-20 0,-29 16,-22 22,-4! 12,-17 0,-21 -12,-16", eye, .06), ink);
      sheet.Flat(OnEye("-18,-8! -30,-13! -19,-1!", eye, .08), ink);
      sheet.Flat(OnEye("-14,-18! -25,-24! -10,-22!", eye, .08), ink);
      break;
    case Lashes::Sharp:
      sheet.Flat(OnEye("-26,-18! -6,-29 12,-26 23,-10! 20,-3! 8,-16 -6,-19 -18,-14!", eye, .0), ink);
      break;
  }
}

void PaintClosedEye(Sheet& sheet, const EyePlace& eye, bool smiling) {
  const char* lid = smiling ? "-20,8! 0,-10 20,8!" : "-20,-4! 0,12 20,-4!";
  sheet.Line(Moved(Silhouette(lid, false), eye.x, eye.y, 0, eye.width / 30), kInk, 6.5);
}

// Cuts off the upper part of an eye and paints the edge of the lid there. The edge falls towards the nose for
// anger, away from it for sorrow.
void PaintLid(Sheet& sheet, const EyePlace& eye, double slope, double depth) {
  const double left = eye.x - eye.width * .75, right = eye.x + eye.width * .75;
  const double top = eye.y - eye.height * .75, middle = eye.y - eye.height * .5 + depth;
  Path lid;
  lid.moveTo(left, top);
  lid.lineTo(right, top);
  lid.lineTo(right, middle + slope);
  lid.lineTo(left, middle - slope);
  sheet.Painter().setCompositionMode(QPainter::CompositionMode_Clear);
  sheet.Flat(lid, Qt::black);
  sheet.Painter().setCompositionMode(QPainter::CompositionMode_SourceOver);
  Path line;
  line.moveTo(left + 5, middle - slope);
  line.lineTo(right - 5, middle + slope);
  sheet.Line(line, kInk, 8);
}

void PaintBrows(Sheet& sheet, const Outfit& outfit, double slope, double lift) {
  const QColor colour = Dark(outfit.hairColour, 1.6);
  const double width = outfit.lashes == Lashes::Long ? 4.5 : 6;
  const auto brow = [&](double left, double right, double bend) {
    Path path;
    path.moveTo(left, -227 - lift - slope);
    path.quadTo((left + right) / 2, -233 - lift - bend, right, -225 - lift + slope);
    sheet.Line(path, colour, width);
  };
  brow(-16, 22, 2);
  brow(66, 92, 0);
}

void PaintOpenMouth(Sheet& sheet, double size) {
  const Path mouth = Moved(Silhouette("-14,-6! 0,-4 14,-8! 8,8 -4,9", true), 46, -142, 0, size, size);
  sheet.Flat(mouth, QColor("#8a2a3c"));
  Path tongue = Ellipse(47, -142 + 6 * size, 8 * size, 4.5 * size);
  sheet.Flat(tongue.intersected(mouth), QColor("#ff7f8a"));
  sheet.Line(mouth, kInk, 2.8);
}

void PaintMouth(Sheet& sheet, const char* line) {
  sheet.Line(Silhouette(line, false), QColor("#7c2a3c"), 4.8);
}

// An open mouth with a tongue. `upperTeeth` and `lowerTeeth` are the shares of its height that the rows of
// teeth cover.
void PaintToothyMouth(Sheet& sheet, const char* outline, double upperTeeth, double lowerTeeth) {
  const Path mouth = Silhouette(outline);
  const QRectF box = mouth.boundingRect();
  const auto band = [&](double from, double to) {
    Path path;
    path.addRect(box.x(), box.y() + box.height() * from, box.width(), box.height() * (to - from));
    return path.intersected(mouth);
  };
  sheet.Flat(mouth, QColor("#7a1f38"));
  sheet.Flat(
      Ellipse(box.center().x(), box.bottom(), box.width() * .34, box.height() * .36).intersected(mouth),
      QColor("#ff7f8a"));
  sheet.Flat(band(0, upperTeeth), QColor("#fffdf8"));
  sheet.Flat(band(1 - lowerTeeth, 1), QColor("#fffdf8"));
  sheet.Line(mouth, kInk, 3.4);
}

void PaintTear(Sheet& sheet, double x, double y, double size) {
  sheet.Shape(Moved(Silhouette("0,-14! 8,2 0,11 -8,2"), x, y, 0, size, size), "#8fe0ff", {.2, .12, 2, .8});
}

constexpr const char* kSmallSmile = "37,-144! 46,-137 55,-144!";

}  // namespace

void PaintHead(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Ellipse(-104, -190, 20, 24), outfit.skin);
  sheet.Flat(Ellipse(-102, -188, 10, 13), WithAlpha(Dark(outfit.skin), .5));
  sheet.Shape(
      Silhouette("0,-316 78,-296 112,-236 113,-190 94,-146 50,-120 0,-117 -50,-125 -94,-156 -110,-206 "
                 "-92,-276"),
      outfit.skin, {.10, 0, 3, 0, .7, .6});
  for (const auto& [x, radius] : {std::pair(-28, 27), std::pair(90, 20)}) {
    sheet.Glow(x, -150, radius, "#ff6a6a", .62, .62);
    for (int stroke : {-5, 4})
      sheet.Line(Silhouette(QString("%1,-146! %2,-153!").arg(x + stroke).arg(x + stroke + 4), false),
                 WithAlpha("#ff5f66", .45), 2.6);
  }
}

void PaintEyes(Sheet& sheet, const Outfit& outfit, Expression expression) {
  const bool open = expression != Expression::Closed && expression != Expression::Smile &&
                    expression != Expression::Fun && expression != Expression::Laughing;
  for (const EyePlace& eye : {kNear, kFar})
    open ? PaintOpenEye(sheet, eye, outfit) : PaintClosedEye(sheet, eye, expression != Expression::Closed);
  switch (expression) {
    case Expression::Neutral:
      PaintBrows(sheet, outfit, outfit.lashes == Lashes::Sharp ? 3 : 0, 0);
      outfit.lashes == Lashes::Bold ? PaintOpenMouth(sheet, 1) : PaintMouth(sheet, kSmallSmile);
      break;
    case Expression::Closed:
      PaintBrows(sheet, outfit, 0, -3);
      PaintMouth(sheet, kSmallSmile);
      break;
    case Expression::Attack:
      PaintLid(sheet, kNear, 7, 8);
      PaintLid(sheet, kFar, -7, 8);
      PaintOpenMouth(sheet, 1.35);
      break;
    case Expression::Fun:
      PaintBrows(sheet, outfit, 0, 3);
      PaintOpenMouth(sheet, 1.5);
      break;
    case Expression::Smile:
      PaintBrows(sheet, outfit, 0, 0);
      PaintMouth(sheet, "32,-147! 46,-134 60,-147!");
      break;
    case Expression::Angry:
      PaintLid(sheet, kNear, 7, 10);
      PaintLid(sheet, kFar, -7, 10);
      PaintMouth(sheet, "34,-138! 46,-146 58,-138!");
      break;
    case Expression::Sad:
      PaintLid(sheet, kNear, -6, 8);
      PaintLid(sheet, kFar, 6, 8);
      PaintMouth(sheet, "37,-136! 46,-143 55,-136!");
      break;
    case Expression::Derision:
      PaintLid(sheet, kNear, 0, 20);
      PaintLid(sheet, kFar, 0, 20);
      PaintMouth(sheet, "34,-141! 48,-138 62,-150!");
      break;
    case Expression::Bold:
      PaintLid(sheet, kNear, 8, 11);
      PaintLid(sheet, kFar, -8, 11);
      PaintToothyMouth(sheet, "26,-148! 46,-146 68,-154! 64,-136 48,-129 32,-136", .42, 0);
      break;
    case Expression::Furious:
      PaintLid(sheet, kNear, 10, 15);
      PaintLid(sheet, kFar, -10, 15);
      PaintToothyMouth(sheet, "26,-132! 30,-148 46,-153 62,-149 68,-134! 48,-128", .36, .26);
      break;
    case Expression::Laughing:
      PaintToothyMouth(sheet, "22,-152! 46,-149 70,-154! 66,-134 48,-125 28,-134", .24, 0);
      break;
    case Expression::Weeping:
      PaintLid(sheet, kNear, -8, 10);
      PaintLid(sheet, kFar, 8, 10);
      PaintMouth(sheet, "32,-133! 40,-141 47,-137 54,-141 61,-134!");
      PaintTear(sheet, -16, -146, 1.15);
      PaintTear(sheet, 90, -150, .9);
      break;
    case Expression::Gloating:
      PaintLid(sheet, kNear, 6, 19);
      PaintLid(sheet, kFar, -5, 19);
      PaintToothyMouth(sheet, "20,-142! 44,-139 74,-158! 70,-138 48,-128 30,-132", .62, 0);
      break;
    case Expression::Startled:
      PaintToothyMouth(sheet, "46,-152 57,-141 46,-127 35,-141", 0, 0);
      break;
  }
}

void PaintStrongBrows(Sheet& sheet, const Outfit& outfit, Expression expression) {
  // Heights of the four ends of the brows, from left to right, and how far both brows bend upwards.
  struct Brows {
    double nearOuter, nearInner, farInner, farOuter, bend;
  };
  Brows brows;
  switch (expression) {
    case Expression::Bold:
      brows = {-240, -221, -221, -238, 3};
      break;
    case Expression::Furious:
      brows = {-240, -216, -216, -238, 5};
      break;
    case Expression::Laughing:
      brows = {-226, -232, -232, -226, 12};
      break;
    case Expression::Weeping:
      brows = {-222, -240, -240, -224, 3};
      break;
    case Expression::Gloating:
      brows = {-228, -216, -234, -244, 6};
      break;
    case Expression::Startled:
      brows = {-232, -240, -240, -232, 10};
      break;
    default:
      return;
  }
  const QColor colour = Dark(outfit.hairColour, 1.2);
  const double width = outfit.lashes == Lashes::Long ? 7 : 10;
  const auto brow = [&](double left, double leftHeight, double right, double rightHeight) {
    Path path;
    path.moveTo(left, leftHeight);
    path.quadTo((left + right) / 2, (leftHeight + rightHeight) / 2 - brows.bend, right, rightHeight);
    sheet.Line(path, kInk, width + 4.5);
    sheet.Line(path, colour, width - 1);
  };
  brow(-22, brows.nearOuter, 26, brows.nearInner);
  brow(62, brows.farInner, 94, brows.farOuter);
}

void RoundGlasses(Sheet& sheet, const Outfit& outfit) {
  for (const Path& glass : {Ellipse(6, -184, 34, 36), Ellipse(79, -184, 27, 34)}) {
    sheet.Flat(glass, WithAlpha("#bfeaff", .25));
    sheet.Line(glass, kInk, 9);
    sheet.Line(glass, outfit.trim, 4.5);
  }
  for (const char* bow : {"40,-188! 46,-192 52,-188!", "-28,-188! -92,-196!"})
    sheet.Line(Silhouette(bow, false), outfit.trim, 5);
}

void EyePatch(Sheet& sheet, const Outfit&) {
  sheet.Line(Silhouette("-100,-244! 108,-176!", false), kInk, 7);
  sheet.Shape(Silhouette("48,-208 78,-216 104,-206 102,-168 78,-152 52,-170"), "#4a3866", {.2, .1, 3});
}

void FaceMask(Sheet& sheet, const Outfit& outfit) {
  sheet.Shape(Silhouette("-106,-168! -30,-160 46,-162! 110,-168! 98,-136 50,-112 0,-112 -60,-122 -96,-146"),
              outfit.main, {.12, .05, 3});
  for (const char* fold : {"-84,-148 -20,-136 34,-140", "-60,-132 -10,-124 30,-126"})
    sheet.Line(Silhouette(fold, false), WithAlpha(Dark(outfit.main), .7), 3);
}

}  // namespace Tessera::Art
