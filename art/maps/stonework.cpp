#include "art/maps/stonework.h"

#include <cmath>

namespace Tessera::Art {

void Column(Sheet& sheet, Point at, double size, QColor stone, double share, double contrast) {
  const double top = -400 * share;
  auto part = [&](const Path& path) { return Moved(path, at.x(), at.y(), 0, size, size); };
  QString shaft = QString("-36,-24! -32,%1! ").arg(top + 30);
  shaft += share < 1 ? QString("-14,%1! 4,%2! 16,%1! 32,%3! ").arg(top + 8).arg(top + 26).arg(top + 48)
                     : QString("32,%1! ").arg(top + 30);
  const Path body = part(Silhouette(shaft + "36,-24!"));
  Mass(sheet, body, stone, contrast);
  for (int flute = 0; flute < 4; ++flute) {
    const double x = -20 + flute * 14;
    sheet.Line(part(Silhouette(QString("%1,-34! %1,%2!").arg(x).arg(top + 62), false)),
               WithAlpha(flute < 1 ? Light(stone, 2) : Dark(stone, 1), .4 * contrast), 4 * size);
  }
  Mass(sheet, part(Silhouette("-50,6! -46,-14! -38,-28! 38,-28! 46,-14! 50,6!")), stone, contrast);
  if (share < 1) return;
  Mass(sheet, part(Silhouette("-34,-366! -52,-384! -54,-404! 54,-404! 52,-384! 34,-366!")), stone, contrast);
}

void Masonry(Sheet& sheet, const Path& area, QColor stone, double block, unsigned seed, double contrast) {
  Dice dice(seed);
  const QRectF box = area.boundingRect();
  sheet.Flat(area, Downwards(box.top(), box.bottom(), Dark(stone, .7 * contrast), stone));
  sheet.Painter().save();
  sheet.Painter().setClipPath(area);
  for (double y = box.top(); y < box.bottom(); y += block)
    for (double x = box.left() - dice.Roll(0, block * 2); x < box.right();) {
      const double width = block * dice.Roll(1.3, 2.4), tone = dice.Roll(-1, 1);
      const Path face = RoundedBox(x + 1, y + 1, width - 3, block - 3, block * .12);
      sheet.Flat(face,
                 WithAlpha(tone > 0 ? Light(stone, 1.6) : Dark(stone, 1.1), std::abs(tone) * .3 * contrast));
      sheet.Line(face, WithAlpha(Dark(stone, 1.4), .3 * contrast), block * .05 + 1);
      x += width;
    }
  sheet.Painter().restore();
}

void Banner(Sheet& sheet, Point at, double size, QColor cloth, QColor emblem) {
  auto part = [&](const Path& path) { return Moved(path, at.x(), at.y(), 0, size, size); };
  Mass(sheet, part(Silhouette("-38,0! 38,0! 36,80 40,170! 0,138! -40,170! -36,80")), cloth, .8);
  sheet.Flat(part(Star(0, 66, 22, 4, .42)), emblem);
  sheet.Line(part(Silhouette("-38,12! 38,12!", false)), emblem, 4 * size);
  sheet.Flat(part(RoundedBox(-48, -8, 96, 11, 5)), Dark(emblem, 1.2));
}

void Torchfire(Sheet& sheet, Point at, double size, QColor fire) {
  auto part = [&](const char* points) { return Moved(Silhouette(points), at.x(), at.y(), 0, size, size); };
  sheet.Glow(at.x(), at.y() - 40 * size, 170 * size, fire, .55);
  sheet.Flat(part("0,4 -30,-10 -34,-44 -14,-70! -10,-54 2,-76 0,-106! 24,-74 26,-52! 34,-62! 36,-24 22,0"),
             fire);
  sheet.Flat(part("0,2 -20,-12 -18,-36 -6,-44 2,-70! 16,-44 20,-18 12,0"), Light(fire, 2.2));
  sheet.Flat(part("0,0 -9,-10 -4,-26 2,-40! 9,-20 7,-4"), QColor("#fffbe0"));
}

void Torch(Sheet& sheet, Point at, double size, QColor fire) {
  auto part = [&](const char* points) { return Moved(Silhouette(points), at.x(), at.y(), 0, size, size); };
  Torchfire(sheet, at - Point(0, 4 * size), size * .8, fire);
  Mass(sheet, part("-22,-10! 22,-10! 12,14! 7,70! -7,70! -12,14!"), "#6a5468", .8);
}

void Chain(Sheet& sheet, Point from, double length, double size, QColor iron) {
  int link = 0;
  for (double y = 0; y < length; y += 18 * size) {
    const bool isEdgeOn = link++ % 2;
    sheet.Line(Ellipse(from.x(), from.y() + y, (isEdgeOn ? 2 : 7) * size, 12 * size),
               isEdgeOn ? Dark(iron, .5) : iron, 4.5 * size);
  }
}

}  // namespace Tessera::Art
