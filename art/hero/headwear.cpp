#include "art/hero/headwear.h"

namespace Tessera::Art {

void Pair(Sheet& sheet, const char* points, double x, double y, QColor colour, Shading shading) {
  for (int side : {-1, 1})
    sheet.Shape(Moved(Silhouette(points), side * x + 4, y, 0, side, 1), colour, shading);
}

void Creases(Sheet& sheet, QColor colour, std::initializer_list<const char*> lines, double width) {
  for (const char* line : lines) sheet.Line(Silhouette(line, false), WithAlpha(Dark(colour, 1.5), .6), width);
}

void Shine(Sheet& sheet, QColor colour, std::initializer_list<const char*> strokes) {
  const QColor light = WithAlpha(Mix(Light(colour, 2), Qt::white, .45), .75);
  sheet.Atop([&](QPainter& painter) {
    for (const char* stroke : strokes)
      painter.strokePath(Silhouette(stroke, false), QPen(light, 9, Qt::SolidLine, Qt::RoundCap));
  });
}

}  // namespace Tessera::Art
