// The world boss, a dragon: the night sky shows through its hide.
#include <cmath>

#include "art/monsters/bosses/boss.h"
#include "art/monsters/bosses/figures.h"

namespace Tessera::Art {

namespace {

const QColor kHorn{"#ffd98a"};

void Inside(Sheet& sheet, const Path& path, const std::function<void()>& paint) {
  sheet.Painter().save();
  sheet.Painter().setClipPath(path);
  paint();
  sheet.Painter().restore();
}

// Stars joined by thin lines, shining through the skin.
void Constellation(Sheet& sheet, std::initializer_list<Point> stars, QColor colour, double size) {
  Path lines;
  for (const Point& star : stars) lines.elementCount() ? lines.lineTo(star) : lines.moveTo(star);
  sheet.Line(lines, WithAlpha(colour, .35), size * .9);
  sheet.Line(lines, WithAlpha(Light(colour, 2), .9), size * .28);
  int place = 0;
  for (const Point& star : stars) {
    const double radius = size * (place++ % 2 ? 1 : 1.6);
    sheet.Glow(star.x(), star.y(), radius * 2.6, colour, .8);
    sheet.Flat(Star(star.x(), star.y(), radius, 4, .36), QColor("#ffffff"));
  }
}

void NightWing(Sheet& sheet, const char* membrane, std::initializer_list<const char*> fingers,
               std::initializer_list<Point> stars, const Look& look) {
  const Path wing = Silhouette(membrane);
  sheet.Shape(wing, look.second, {.03, .015, 5});
  const QRectF box = wing.boundingRect();
  Inside(sheet, wing, [&] {
    sheet.Glow(box.center().x(), box.bottom(), box.width() * .7, "#e04ad0", .55);
    sheet.Glow(box.center().x() + 60, box.center().y(), box.width() * .4, "#4a7af0", .5);
    for (int i = 0; i < 26; ++i)
      sheet.Flat(Ellipse(box.x() + std::fmod(i * 61.8, 100) / 100 * box.width(),
                         box.y() + std::fmod(i * 37.3 + 11, 100) / 100 * box.height(), 2 + i % 3, 2 + i % 3),
                 WithAlpha("#f0e0ff", .8));
  });
  Constellation(sheet, stars, look.accent, 9);
  for (const char* finger : fingers)
    sheet.Shape(Tapered(Silhouette(finger, false), 24, 7), look.main, {.1, .05, 4});
}

// The lighter underside from the throat to the belly, with the gaps between its plates.
void Underside(Sheet& sheet, const Path& body, QColor colour) {
  const Path spine = Silhouette("-100,-404! 20,-400 46,-320 -40,-240 -96,-150 -40,-20!", false);
  const Path strip = Tapered(spine, 70, 150).intersected(body);
  sheet.Shape(strip, colour, {.08, .04, 5});
  constexpr int kPlates = 14;
  for (int i = 2; i < kPlates; ++i) {
    const double share = spine.percentAtLength(double(i) / kPlates * spine.length());
    const Point at = spine.pointAtPercent(share);
    sheet.Flat(Moved(Silhouette("-10,-90! 8,0 -10,90! -16,90! 0,0 -16,-90!"), at.x(), at.y(),
                     -spine.angleAtPercent(share))
                   .intersected(strip),
               WithAlpha(Dark(colour, 1.7), .85));
  }
}

void Teeth(Sheet& sheet, std::initializer_list<Point> roots, double length, double lean) {
  for (const Point& root : roots)
    sheet.Shape(Moved(Silhouette("-13,-8! 13,-8! 8,12 0,30!"), root.x(), root.y(), lean, 1, length / 30),
                "#fff8e4", kTip);
}

}  // namespace

void DrawWorldDragonWings(Sheet& sheet, const Look& look) {
  sheet.Glow(20, -330, 330, "#a04af0", .45);
  NightWing(
      sheet,
      "40,-300! 0,-480 -100,-640 -180,-688! -260,-670 -350,-650 -414,-586! -380,-570 -350,-510! -290,-530 "
      "-250,-440! -100,-400 0,-230",
      {"40,-290! -30,-520 -176,-682!", "20,-290! -150,-520 -404,-584!", "20,-280! -120,-440 -346,-514!"},
      {{-210, -640}, {-270, -620}, {-300, -570}}, look);
  NightWing(sheet,
            "60,-290! 110,-470 190,-610 258,-676! 320,-620 380,-520 414,-396! 380,-400 366,-300! 310,-330 "
            "280,-220! 220,-250 180,-170! 90,-200",
            {"70,-280! 130,-480 254,-670!", "80,-270! 230,-440 406,-398!", "80,-260! 210,-340 362,-304!",
             "80,-250! 180,-270 278,-226!"},
            {{214, -560}, {270, -520}, {250, -450}, {320, -420}, {330, -350}}, look);
  for (const auto& [x, y, lean] : {std::tuple(-180., -660., -20.), std::tuple(254., -658., 16.)})
    sheet.Shape(Moved(Silhouette("-12,14! -14,-6 0,-30! 14,-6 12,14!"), x, y, lean), kHorn, kTip);
  Limb(sheet, "110,-90! 290,-16 390,-70 380,-170!", 100, 22, look.main);
  sheet.Shape(Silhouette("380,-262! 424,-206 418,-160! 392,-170 384,-146! 364,-166 340,-158! 340,-206"),
              kHorn, kPart);
}

void DrawWorldDragonBody(Sheet& sheet, const Look& look) {
  // The far arm reaches for the hero.
  const QColor shaded = Dark(look.main, .7);
  Limb(sheet, "-50,-190! -190,-230 -262,-130!", 88, 54, shaded);
  for (int talon = 0; talon < 4; ++talon)
    sheet.Shape(Moved(Silhouette("-15,-6! 14,-8! 14,30 -8,74! -16,34"), -292 + talon * 20, -126 + talon * 8,
                      34 - talon * 18),
                kBone, kTip);
  sheet.Shape(Ellipse(-264, -134, 44, 34, 20), shaded, kPart);
  const Path spine = Silhouette("80,-180! 130,-330 60,-450 -80,-440!", false);
  for (int spike = 0; spike < 6; ++spike) {
    const double along = .22 + spike * .12, share = spine.percentAtLength(along * spine.length());
    const Point at = spine.pointAtPercent(share);
    sheet.Shape(Moved(Silhouette("-30,30! -34,76 -60,126! 6,100 34,30!"), at.x(), at.y(),
                      -spine.angleAtPercent(share)),
                kHorn, kPart);
  }
  const Path body =
      Silhouette("-100,-250 -20,-300 110,-310 220,-230 256,-110 200,-30 40,-16 -80,-40 -136,-140")
          .united(Tapered(spine, 220, 130));
  sheet.Shape(body, look.main, {.06, .025, 5});
  for (const char* stripe :
       {"290,-460! 110,-430 70,-392! 120,-398 290,-410!", "290,-376! 130,-362 84,-330! 140,-330 290,-330!",
        "290,-300! 150,-290 100,-262! 156,-256 290,-256!", "290,-232! 190,-230 134,-210! 190,-196 290,-190!"})
    sheet.Flat(Silhouette(stripe).intersected(body), WithAlpha(look.second, .5));
  Underside(sheet, body, look.accent);
  sheet.Shape(Silhouette("90,-150 160,-216 240,-170 258,-90 226,-40 244,0! 104,0! 110,-40 84,-90"), look.main,
              kPart);
  Claws(sheet, {122, -22}, {36, 0}, 4, 1.25);
  sheet.Shape(Silhouette("-30,-250 50,-256 84,-190 60,-110 40,-60 60,0! -84,0! -70,-50 -40,-90 -60,-170"),
              look.main, kPart);
  Claws(sheet, {-68, -24}, {38, 0}, 4, 1.35);
  Constellation(sheet, {{130, -140}, {176, -172}, {214, -130}, {186, -90}, {214, -50}}, look.eye, 9);
  Constellation(sheet, {{-10, -190}, {34, -206}, {38, -150}, {6, -110}}, look.eye, 8);
}

void DrawWorldDragonHead(Sheet& sheet, const Look& look) {
  auto place = [](const char* points) { return Silhouette(points).translated(-130, -450); };
  sheet.Shape(place("30,-50! 110,-100 190,-130 262,-222! 268,-110 200,-30 80,20!"), Dark(kHorn, .5), kPart);
  // The frill hides where the head joins the neck.
  sheet.Shape(
      place("40,-70! 100,-50 166,-64! 142,-20 130,0! 170,14 206,50! 150,54 126,62! 140,96 150,140! 100,124 "
            "50,110!"),
      look.second, kPart);
  // The breath gathers in the open mouth.
  const Path maw = place("60,50! -60,10 -256,10! -214,160! -110,150 20,130!");
  sheet.Flat(maw, kMaw);
  Inside(sheet, maw, [&] {
    sheet.Glow(-190, -380, 190, "#b03af0", 1);
    sheet.Glow(-150, -384, 130, look.eye, 1);
    sheet.Glow(-140, -384, 70, "#ffffff", .9);
  });
  sheet.Shape(place("-10,100! -70,96 -130,110 -190,96! -170,150 -90,160 0,130!"), "#ff5f9a", kTip);
  Teeth(sheet, {{-300, -294}, {-264, -300}, {-228, -308}, {-194, -320}}, -40, 0);
  sheet.Shape(
      place("40,50! 104,80 80,140 20,172! -10,220! -50,186 -130,206 -200,186! -226,140! -170,154 -110,146 "
            "-50,122 -14,84!"),
      look.main, kPart);
  const Path skull = place(
      "90,60! 116,-30 76,-94! 10,-108 -40,-96! -70,-70 -130,-66 -186,-80! -240,-72 -272,-34! "
      "-290,46! -262,24 -240,10 -180,12 -110,24 -40,52! 20,84");
  sheet.Shape(skull, look.main, kBulk);
  Teeth(sheet, {{-392, -434}}, 62, 6);
  Teeth(sheet, {{-348, -436}, {-310, -438}, {-272, -434}, {-234, -424}, {-198, -410}}, 46, 0);
  sheet.Flat(place("-246,-36! -222,-54 -204,-40! -224,-30"), kInk);
  // The visible eye, deep under the brow, burns with a flame that points backwards.
  Inside(sheet, skull, [&] { sheet.Glow(-180, -488, 120, look.eye, .8); });
  sheet.Flat(place("-110,-50! -50,-74 6,-46 60,-70! 30,-20 -20,0 -76,-10"), kInk);
  sheet.Flat(place("-98,-45! -50,-64 4,-38 40,-52! 20,-22 -22,-9 -70,-18"), look.eye);
  sheet.Flat(place("-84,-42! -50,-56 -6,-36! -26,-20 -62,-22"), Mix(look.eye, Qt::white, .75));
  sheet.Flat(place("-52,-62! -40,-36 -50,-14! -62,-36"), kInk);
  sheet.Shape(place("-142,-74! -60,-88 10,-72 84,-120! 60,-50 4,-46 -60,-66!"), Dark(look.main, 1.1), kTip);
  sheet.Shape(place("-214,-66! -216,-110 -186,-158! -170,-112 -158,-66! -186,-58"), kHorn, kPart);
  const Path horn = place("-24,-84! 10,-140 100,-156 160,-236! 176,-140 110,-70 30,-50! 0,-62");
  sheet.Shape(horn, kHorn, kPart);
  Inside(sheet, horn, [&] {
    for (const char* ring :
         {"6,-150! 34,-104 30,-50!", "46,-160! 78,-122 78,-50!", "92,-172! 120,-138 126,-70!"})
      sheet.Line(Silhouette(ring, false).translated(-130, -450), WithAlpha(Dark(kHorn, 1.8), .6), 5);
  });
}

}  // namespace Tessera::Art
