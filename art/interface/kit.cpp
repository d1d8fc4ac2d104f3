#include "art/interface/kit.h"

namespace Tessera::Art {

Path UpperEdge(const Path& shape, double width) {
  return shape.subtracted(shape.translated(0, width));
}

void AddPiece(Catalogue& catalogue, const QString& name, QSize size, QMargins border, Paint paint) {
  const auto draw = [size, paint] {
    Sheet sheet(QRectF(QPointF(0, 0), size));
    paint(sheet);
    return sheet.Take();
  };
  catalogue.push_back({"Kit/" + name, "Kit", draw, {}, 1, border, false});
}

QImage DrawSign(int pixels, const Paint& paint) {
  Sheet sheet(QRectF(-50, -50, 100, 100), pixels / 50.);
  paint(sheet);
  return Outline(sheet.Take(), pixels / 20.)
      .scaled(pixels, pixels, Qt::IgnoreAspectRatio, Qt::SmoothTransformation);
}

void AddSign(Catalogue& catalogue, const QString& name, int pixels, Paint paint) {
  catalogue.push_back({"Kit/" + name,
                       "Kit",
                       [=] { return DrawSign(pixels, paint); },
                       QPointF(pixels, pixels) / 2,
                       pixels / 100.,
                       {},
                       false});
}

void AddInterface(Catalogue& catalogue) {
  AddPanels(catalogue);
  AddButtons(catalogue);
  AddGauges(catalogue);
  AddSigns(catalogue);
  AddSlots(catalogue);
  AddGradeGrounds(catalogue);
}

}  // namespace Tessera::Art
