#include "art/maps/countries/countryside.h"

#include <array>

#include "art/maps/countries/overview.h"

namespace Tessera::Art {

void Field(Sheet& sheet, Point at) {
  const Path field = Moved(Silhouette("-56,-16! 40,-24! 62,14! -40,24!"), at.x(), at.y());
  sheet.Flat(field.translated(2, 5), WithAlpha("#4a8a4a", .6));
  sheet.Flat(field, QColor("#f4cc5c"));
  for (int row = 0; row < 6; ++row)
    sheet.Line(Moved(Silhouette(QString("%1,%2! %3,%4!")
                                    .arg(-46 + row * 17)
                                    .arg(-14 - row * 1.4)
                                    .arg(-30 + row * 17.6)
                                    .arg(20 - row * 1.8),
                                false),
                     at.x(), at.y()),
               QColor("#d89a40"), 4);
}

void Sheep(Sheet& sheet, Point at) {
  Shade(sheet, at, 26);
  for (double leg : {-6., 6.})
    sheet.Flat(RoundedBox(at.x() + leg - 2, at.y() - 7, 4, 8, 1), QColor("#5c4a64"));
  for (auto [x, y, radius] : {std::array{-7., -11., 7.}, {0., -15., 8.}, {7., -11., 7.}, {0., -9., 8.}})
    sheet.Flat(Ellipse(at.x() + x, at.y() + y, radius, radius * .85), QColor("#fffdf6"));
  sheet.Flat(Ellipse(at.x() - 14, at.y() - 14, 5, 6), QColor("#5c4a64"));
}

void Ripples(Sheet& sheet, Point at, QColor colour) {
  for (int i = 0; i < 3; ++i)
    sheet.Line(Moved(Silhouette("-24,0! -8,-6 8,-3 24,1!", false), at.x() + i * 9, at.y() + i * 9),
               WithAlpha(colour, .6), 3);
}

void Jetty(Sheet& sheet, Point at) {
  const QColor wood("#b8804c");
  auto part = [&](const char* points) { return Moved(Silhouette(points), at.x(), at.y()); };
  for (const char* post : {"-24,20! -24,92!", "24,20! 24,92!", "-24,60! -24,128!", "24,60! 24,128!"})
    sheet.Line(Moved(Silhouette(post, false), at.x(), at.y()), Dark(wood, 1.2), 9);
  sheet.Flat(part("-26,-26! 26,-26! 30,106! -30,106!"), wood);
  for (int y = -14; y < 106; y += 13)
    sheet.Line(Silhouette(QString("%1,%3! %2,%3!").arg(at.x() - 28).arg(at.x() + 28).arg(at.y() + y), false),
               WithAlpha(Dark(wood, 1.2), .6), 2.5);
  sheet.Line(part("-26,-26! -30,106!"), Light(wood, 1.6), 5);
}

void DriftingCloud(Sheet& sheet, Point at, double size) {
  Path puffs;
  puffs.setFillRule(Qt::WindingFill);
  for (auto [x, y, radius] : {std::array{-78., 8., 30.},
                              {-40., -12., 42.},
                              {14., -24., 50.},
                              {62., -4., 38.},
                              {100., 14., 24.},
                              {8., 12., 40.},
                              {-30., 16., 30.},
                              {48., 18., 30.}})
    puffs.addEllipse(Point(x, y), radius, radius * .8);
  const Path cloud = Moved(puffs, at.x(), at.y(), 0, size, size);
  sheet.Flat(cloud.translated(30 * size, 84 * size), WithAlpha("#1c3c7a", .2));
  sheet.Flat(cloud, QColor("#bcd8f4"));
  sheet.Flat(Moved(puffs, at.x() - 4 * size, at.y() - 9 * size, 0, size * .93, size * .84),
             QColor("#ffffff"));
}

void LilyPond(Sheet& sheet, Point at, double width) {
  auto part = [&](const Path& path) { return Moved(path, at.x(), at.y()); };
  sheet.Flat(part(Ellipse(0, -3, width + 5, width * .42 + 4)), QColor("#4c7c5c"));
  sheet.Flat(part(Ellipse(0, 0, width, width * .4)), QColor("#5cb8a8"));
  sheet.Flat(part(Ellipse(-8, -7, width * .5, width * .08)), WithAlpha(Qt::white, .45));
  for (Point leaf : {Point(-.4, .12), Point(.1, .2), Point(.45, -.04)})
    sheet.Flat(part(Ellipse(leaf.x() * width, leaf.y() * width, 8, 3.6)), QColor("#8ad06a"));
  sheet.Flat(part(Star(.1 * width, .2 * width - 4, 6, 5, .5)), QColor("#ff9ad0"));
}

void LavaPool(Sheet& sheet, Point at, double width) {
  auto part = [&](const Path& path) { return Moved(path, at.x(), at.y()); };
  sheet.Glow(at.x(), at.y(), width * 1.8, "#ff7a2e", .5, .5);
  sheet.Flat(part(Ellipse(0, -3, width + 4, width * .4 + 4)), QColor("#5a3450"));
  sheet.Flat(part(Ellipse(0, 0, width, width * .38)), QColor("#ff8a3a"));
  sheet.Flat(part(Ellipse(-6, 2, width * .55, width * .16)), QColor("#ffd45a"));
}

}  // namespace Tessera::Art
