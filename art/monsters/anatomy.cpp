#include "art/monsters/anatomy.h"

#include <algorithm>
#include <cmath>

namespace Tessera::Art {

namespace {

// `fall` is how much lower the right end of the brow is than its middle, as a share of the radius.
void AngryEye(Sheet& sheet, Point at, double radius, QColor iris, QColor lid, double fall) {
  const double x = at.x(), y = at.y();
  const Path socket = Ellipse(x, y, radius * 1.16, radius * 1.24);
  sheet.Flat(socket, kInk);
  sheet.Flat(Ellipse(x, y, radius, radius * 1.08), QColor("#fffbe9"));
  sheet.Flat(Ellipse(x - radius * .26, y + radius * .1, radius * .62, radius * .74),
             Downwards(y - radius, y + radius, Dark(iris, 1.8), Light(iris)));
  sheet.Flat(Ellipse(x - radius * .3, y + radius * .08, radius * .28, radius * .42), kInk);
  sheet.Flat(Ellipse(x - radius * .46, y - radius * .26, radius * .22, radius * .22), Qt::white);
  sheet.Flat(Ellipse(x - radius * .04, y + radius * .46, radius * .11, radius * .11),
             WithAlpha(Qt::white, .9));

  const double brow = y - radius * .75, drop = radius * fall;
  Path above;
  above.moveTo(x - radius * 1.4, y - radius * 1.6);
  above.lineTo(x + radius * 1.4, y - radius * 1.6);
  above.lineTo(x + radius * 1.4, brow + drop);
  above.lineTo(x - radius * 1.4, brow - drop);
  above.closeSubpath();
  sheet.Flat(socket.intersected(above), Dark(lid, .5));
  Path edge;
  edge.moveTo(x - radius * 1.15, brow - drop * .82);
  edge.lineTo(x + radius * 1.15, brow + drop * .82);
  sheet.Line(edge, kInk, radius * .28);
}

Path Tooth(Point root, double halfWidth, double length) {
  Path tooth;
  tooth.moveTo(root.x() - halfWidth, root.y());
  tooth.lineTo(root.x() + halfWidth, root.y());
  tooth.lineTo(root.x(), root.y() + length);
  tooth.closeSubpath();
  return tooth;
}

// Moves a path written around (0,0) to the head and scales it to the head's size.
Path OnHead(const QString& points, const Anchors& anchors, double degrees = 0, double side = 1) {
  return Moved(Silhouette(points), anchors.head.x(), anchors.head.y(), degrees, anchors.size * side,
               anchors.size);
}

void DrawCrystals(Sheet& sheet, const Anchors& anchors, QColor colour) {
  for (double degrees : {-42., 40., 0.}) {
    const double height = degrees == 0 ? 1.2 : .85;
    auto place = [&](const char* points) {
      return Moved(Silhouette(points), anchors.head.x() + degrees * .5 * anchors.size,
                   anchors.head.y() + 8 * anchors.size, degrees, anchors.size * height,
                   anchors.size * height);
    };
    sheet.Shape(place("-14,10! -16,-30! 0,-62! 14,-28! 14,10!"), colour, {0, 0, 3});
    sheet.Flat(place("0,-58! 12,-28! 12,8! 1,8!"), WithAlpha(Dark(colour, 1.2), .5));
    sheet.Line(place("-8,-28! -7,2! -7,2!"), WithAlpha(Qt::white, .8), 3);
  }
}

void DrawBlossom(Sheet& sheet, const Anchors& anchors, QColor colour) {
  const Point centre = anchors.head + Point(14, -6) * anchors.size;
  for (int petal = 0; petal < 5; ++petal)
    sheet.Shape(Moved(Silhouette("-6,-4! -16,-26 0,-36 16,-26 6,-4!"), centre.x(), centre.y(), petal * 72,
                      anchors.size, anchors.size),
                colour, kSmall);
  sheet.Shape(Ellipse(centre.x(), centre.y(), 10 * anchors.size, 10 * anchors.size), "#ffd23f", kSmall);
}

void DrawWitchHat(Sheet& sheet, const Anchors& anchors, QColor colour) {
  sheet.Shape(OnHead("-40,4! -26,-40 -6,-74 34,-98! 26,-66 38,-30 44,4! 0,14", anchors), colour, kLimb);
  sheet.Shape(OnHead("-72,8 -40,-6 0,0 44,-6 76,8 40,22 -36,22", anchors), colour, kLimb);
  sheet.Shape(OnHead("-38,-4! 0,8 42,-4! 38,-22! 2,-12 -32,-22!", anchors), "#ffc93c", kSmall);
}

void DrawHelmet(Sheet& sheet, const Anchors& anchors) {
  sheet.Shape(OnHead("-4,-44! 10,-84 54,-86 82,-48! 50,-58 22,-40!", anchors), "#e8404a", kLimb);
  sheet.Shape(OnHead("-54,20! -52,-26 0,-54 52,-26 54,20! 0,8", anchors), "#aeb8cf", kLimb);
  sheet.Shape(OnHead("-58,22! -56,6! 0,-6 56,6! 58,22! 0,12", anchors), "#ffc93c", kSmall);
}

void DrawAntlers(Sheet& sheet, const Anchors& anchors, QColor colour) {
  for (double side : {-1., 1.})
    sheet.Shape(
        OnHead("14,14! 18,-24 6,-54! 26,-36 34,-70! 42,-40 66,-58! 54,-22 34,-4 30,14!", anchors, 0, side),
        colour, kLimb);
}

void DrawSpikes(Sheet& sheet, const Anchors& anchors, QColor colour) {
  for (int spike = -2; spike <= 2; ++spike)
    sheet.Shape(Moved(Silhouette("-16,14! 0,-46! 16,14!"), anchors.head.x() + spike * 32 * anchors.size,
                      anchors.head.y() + (4 + spike * spike * 8) * anchors.size, spike * 22, anchors.size,
                      anchors.size),
                colour, kLimb);
}

void DrawBow(Sheet& sheet, const Anchors& anchors, QColor colour) {
  for (double side : {-1., 1.})
    sheet.Shape(OnHead("4,-4! 20,-30 50,-34 48,0 46,20 18,14 4,4!", anchors, 0, side), colour, kLimb);
  sheet.Shape(Ellipse(anchors.head.x(), anchors.head.y(), 11 * anchors.size, 13 * anchors.size), colour,
              kSmall);
}

void DrawFeather(Sheet& sheet, const Anchors& anchors, QColor colour) {
  for (double degrees : {-34., 4., 40.})
    sheet.Shape(OnHead("-5,10! -18,-30 -8,-62 6,-80! 20,-50 16,-22 6,10!", anchors, degrees), colour, kLimb);
}

}  // namespace

void AngryEyes(Sheet& sheet, Point left, Point right, double radius, QColor iris, QColor lid) {
  AngryEye(sheet, left, radius, iris, lid, .46);
  AngryEye(sheet, right, radius * 1.09, iris, lid, -.46);
}

void GlowingEyes(Sheet& sheet, Point left, Point right, double radius, QColor glow) {
  for (Point at : {left, right}) {
    const double side = at == left ? 1 : -1;
    auto place = [&](const char* points, double scale) {
      return Moved(Silhouette(points), at.x(), at.y(), 0, side * radius * scale, radius * scale);
    };
    sheet.Flat(place("-1,-.6! 1,.1! .7,.8 -.5,.8", 1.5), kInk);
    sheet.Flat(place("-1,-.6! 1,.1! .7,.8 -.5,.8", 1), glow);
    sheet.Flat(Ellipse(at.x() - radius * .2, at.y() + radius * .3, radius * .3, radius * .26), Qt::white);
    sheet.Glow(at.x(), at.y(), radius * 3, glow, .5);
  }
}

void FriendlyEyes(Sheet& sheet, Point left, Point right, double radius, QColor iris) {
  for (Point at : {left, right}) {
    auto oval = [&](double x, double y, double width, double height) {
      return Ellipse(at.x() + x * radius, at.y() + y * radius, width * radius, height * radius);
    };
    sheet.Flat(oval(0, 0, .98, 1.3), kInk);
    sheet.Flat(oval(.04, .1, .84, 1.12), Qt::white);
    sheet.Flat(oval(.1, .12, .7, 1.04),
               Downwards(at.y() - radius, at.y() + radius * 1.2, Dark(iris, 2), Light(iris, 2)));
    sheet.Flat(oval(.12, .04, .34, .56), kInk);
    sheet.Flat(oval(-.16, -.42, .3, .36), Qt::white);
    sheet.Flat(oval(.32, .6, .16, .18), WithAlpha(Qt::white, .9));
  }
}

void FangedMouth(Sheet& sheet, Point centre, double scale) {
  auto place = [&](const char* points) {
    return Moved(Silhouette(points), centre.x(), centre.y(), 0, scale, scale);
  };
  const Path mouth = place("-28,-11! -2,-15 28,-11! 18,11 0,15 -18,9");
  sheet.Flat(mouth, QColor("#5a1638"));
  sheet.Flat(Ellipse(centre.x(), centre.y() + 10 * scale, 14 * scale, 7 * scale).intersected(mouth),
             QColor("#ff6f86"));
  sheet.Flat(place("-20,-13! -8,-14! -13,0!"), Qt::white);
  sheet.Flat(place("10,-14! 22,-12! 16,1!"), Qt::white);
  sheet.Line(mouth, kInk, 3.5);
}

void ToothedMaw(Sheet& sheet, Point centre, double width, double height, int teeth) {
  const Path maw = Moved(Silhouette("-.5,-.5! 0,-.22 .5,-.5! .36,.3 0,.5 -.36,.3"), centre.x(), centre.y(), 0,
                         width, height);
  sheet.Flat(maw, kMaw);
  sheet.Flat(Ellipse(centre.x(), centre.y() + height * .45, width * .24, height * .22).intersected(maw),
             QColor("#ff5f86"));
  const double step = width / teeth;
  for (int i = 0; i < teeth; ++i) {
    const double x = centre.x() - width / 2 + step * (i + .5);
    const double bend = 1 - std::abs(2. * (i + .5) / teeth - 1);
    const double upper = centre.y() - height * (.52 - .28 * bend);
    const double lower = centre.y() + height * (.02 + .5 * std::sqrt(bend));
    sheet.Flat(Tooth({x, upper}, step * .46, height * .36).intersected(maw), Qt::white);
    sheet.Flat(Tooth({x + step / 2, lower}, step * .4, -height * .26).intersected(maw), QColor("#f3e6e0"));
  }
  sheet.Line(maw, kInk, 4.5);
}

void Claws(Sheet& sheet, Point first, Point step, int count, double scale) {
  for (int i = 0; i < count; ++i) {
    const Point at = first + step * i;
    sheet.Shape(Moved(Silhouette("-8,-8! -13,12 -6,32! 8,16 9,-8!"), at.x(), at.y(), 0, scale, scale), kBone,
                {.2, .1, 4});
  }
}

void Tendril(Sheet& sheet, const Path& path, QColor colour, double width) {
  sheet.Line(path, Mix(Dark(colour, 1.9), kInk, .55), width + 6);
  sheet.Line(path, Dark(colour, .5), width);
  sheet.Line(path.translated(-width * .1, -width * .12), colour, width * .7);
  sheet.Line(path.translated(-width * .2, -width * .24), WithAlpha(Light(colour, 1.8), .7), width * .18);
}

void BatWing(Sheet& sheet, Point shoulder, double side, double scale, QColor skin, QColor bone) {
  auto place = [&](const char* points, bool closed) {
    return Moved(Silhouette(points, closed), shoulder.x(), shoulder.y(), 0, side * scale, scale);
  };
  sheet.Shape(place("0,12! 16,-34 44,-76 76,-94! 118,-84 160,-52! 136,-42 128,-12! 104,-24 88,2! 66,-10 "
                    "44,20! 26,6 0,26!",
                    true),
              skin, {.08, .04, 3.5});
  for (const char* finger : {"4,8! 36,-46 76,-92!", "8,10! 74,-48 158,-52!", "10,14! 66,-22 126,-14!"})
    sheet.Line(place(finger, false), bone, 4.5 * std::max(1., scale * .8));
}

void Leaf(Sheet& sheet, Point stem, double degrees, double scale, QColor colour, double side) {
  auto place = [&](const char* points, bool closed) {
    return Moved(Silhouette(points, closed), stem.x(), stem.y(), degrees, scale * side, scale);
  };
  sheet.Shape(place("0,0! 12,-26 40,-40 70,-34! 58,-8 30,6", true), colour, kLimb);
  sheet.Line(place("4,-2! 30,-16 56,-28!", false), WithAlpha(Dark(colour, 1.3), .7), 2.5);
}

void Horns(Sheet& sheet, Point centre, double apart, double scale, QColor colour) {
  for (double side : {-1., 1.})
    sheet.Shape(Moved(Silhouette("-14,8! -4,-24 18,-34 22,-66! 42,-36 34,-4 14,14!"),
                      centre.x() + side * apart, centre.y(), 0, side * scale, scale),
                colour, {.16, .1, 3});
}

void Crown(Sheet& sheet, Point base, double scale, QColor gem) {
  auto place = [&](const Path& path) { return Moved(path, base.x(), base.y(), 0, scale, scale); };
  sheet.Shape(place(Silhouette("-40,0! -48,-44! -22,-24! 0,-56! 22,-24! 48,-44! 40,0! 0,8")), "#ffc93c",
              {.14, .08, 3});
  for (int i : {-1, 0, 1}) sheet.Shape(place(Ellipse(i * 22, -6, 6, 7)), gem, {.2, 0, 2, .8});
  for (Point tip : {Point(-48, -46), Point(0, -58), Point(48, -46)})
    sheet.Shape(place(Ellipse(tip.x(), tip.y(), 7, 7)), "#fff0b0", {.2, 0, 2.5, .6});
}

void Flame(Sheet& sheet, Point base, double scale, QColor outer) {
  auto place = [&](const char* points) {
    return Moved(Silhouette(points), base.x(), base.y(), 0, scale, scale);
  };
  sheet.Shape(place("-30,0 -38,-32 -22,-52 -24,-78! -4,-66 4,-104! 26,-74 26,-52 40,-64! 38,-20 26,4 0,12"),
              outer, {.1, .05, 3});
  sheet.Flat(place("-16,2 -20,-22 -6,-38 2,-66! 16,-38 20,-14 10,6"), QColor("#ffd84a"));
  sheet.Flat(place("-8,4 -8,-14 2,-34! 10,-12 6,6"), QColor("#fff9d8"));
  sheet.Glow(base.x(), base.y() - 36 * scale, 74 * scale, outer, .4);
}

void DrawAdditionBehind(Sheet& sheet, Addition addition, const Anchors& anchors, const Look& look) {
  if (addition == Addition::Wings)
    for (double side : {-1., 1.})
      BatWing(sheet, anchors.shoulders + Point(side * 40, 0), side, .95, look.second, Light(look.main, .4));
  if (addition == Addition::Spikes) DrawSpikes(sheet, anchors, look.accent);
  if (addition == Addition::Antlers) DrawAntlers(sheet, anchors, kBone);
  if (addition == Addition::Feather) DrawFeather(sheet, anchors, look.accent);
  if (addition == Addition::Crystals) DrawCrystals(sheet, anchors, look.accent);
  if (addition == Addition::Flame) Flame(sheet, anchors.head + Point(0, 8), anchors.size, "#ff6a2a");
}

void DrawAdditionInFront(Sheet& sheet, Addition addition, const Anchors& anchors, const Look& look) {
  const double size = anchors.size;
  switch (addition) {
    case Addition::Leaves:
      Leaf(sheet, anchors.head, -20, size, look.accent);
      Leaf(sheet, anchors.head, 20, size * .8, look.accent, -1);
      break;
    case Addition::Horns:
      Horns(sheet, anchors.head + Point(0, 16 * size), 40 * size, size, kBone);
      break;
    case Addition::Crown:
      Crown(sheet, anchors.head + Point(0, 6 * size), size * .85, "#ff4f6e");
      break;
    case Addition::Blossom:
      DrawBlossom(sheet, anchors, look.accent);
      break;
    case Addition::Bow:
      DrawBow(sheet, anchors, look.accent);
      break;
    case Addition::Helmet:
      DrawHelmet(sheet, anchors);
      break;
    case Addition::WitchHat:
      DrawWitchHat(sheet, anchors, look.second);
      break;
    case Addition::Halo: {
      const Path ring = Ellipse(anchors.head.x(), anchors.head.y() - 30 * size, 44 * size, 13 * size);
      sheet.Line(ring, kInk, 15);
      sheet.Line(ring, "#ffd84a", 9);
      sheet.Line(ring.translated(0, -2), "#fff6c8", 3);
      break;
    }
    default:
      break;
  }
}

}  // namespace Tessera::Art
