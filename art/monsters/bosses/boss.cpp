#include "art/monsters/bosses/boss.h"

#include <QPolygonF>
#include <cmath>

namespace Tessera::Art {

Path Tapered(const Path& spine, double from, double to, double left, double right) {
  constexpr int kSteps = 90;
  QPolygonF near, far;
  for (int i = 0; i <= kSteps; ++i) {
    const double along = double(i) / kSteps;
    const double share = spine.percentAtLength(along * spine.length());
    const double angle = -spine.angleAtPercent(share) * M_PI / 180;
    const double half = (from + (to - from) * along) / 2;
    const Point across(-std::sin(angle) * half, std::cos(angle) * half);
    near << spine.pointAtPercent(share) + across * right;
    far.prepend(spine.pointAtPercent(share) + across * left);
  }
  Path limb;
  limb.setFillRule(Qt::WindingFill);
  limb.addPolygon(near + far);
  limb.closeSubpath();
  return limb.simplified();
}

void Limb(Sheet& sheet, const char* spine, double from, double to, QColor colour, double side) {
  const Path way = Moved(Silhouette(spine, false), 0, 0, 0, side, 1);
  const Point end = way.pointAtPercent(1);
  sheet.Shape(Tapered(way, from, to).united(Ellipse(end.x(), end.y(), to / 2, to / 2)), colour,
              {.05, .02, 5});
}

void SlitEyes(Sheet& sheet, Point left, Point right, double radius, QColor iris, QColor lid) {
  AngryEyes(sheet, left, right, radius, iris, lid);
  for (Point at : {left, right}) {
    const Point pupil = at + Point(-radius * .28, radius * .12);
    sheet.Flat(Moved(Silhouette("0,-.7! .22,0 0,.8! -.22,0"), pupil.x(), pupil.y(), 0, radius, radius), kInk);
    sheet.Glow(pupil.x(), pupil.y(), radius * 2, iris, .45);
    const double side = at == left ? 1 : -1;
    sheet.Shape(Moved(Silhouette("-2,-2! -.5,-1.75 1.5,-.6! 1.35,.1! -.2,-.55 -1.7,-.9!"), at.x(), at.y(), 0,
                      side * radius, radius),
                Dark(lid, .8), kTip);
  }
}

}  // namespace Tessera::Art
