// What the pieces of the interface kit have in common. Panels, buttons and gauges are nine-patches drawn at
// their real size; signs are little drawings with a contour, in a space from -50 to 50.
#pragma once

#include "art/catalogue.h"
#include "art/recipe.h"

namespace Tessera::Art {

using Paint = std::function<void(Sheet&)>;

// The part of a shape that lies within `width` of its upper edge: its lit rim.
Path UpperEdge(const Path& shape, double width);

void AddPiece(Catalogue& catalogue, const QString& name, QSize size, QMargins border, Paint paint);
// `pixels` is the side of the finished picture.
QImage DrawSign(int pixels, const Paint& paint);
void AddSign(Catalogue& catalogue, const QString& name, int pixels, Paint paint);

// Signs that also stand on other pieces.
void PaintCheck(Sheet& sheet);
void PaintPadlock(Sheet& sheet);

void AddPanels(Catalogue& catalogue);
void AddButtons(Catalogue& catalogue);
void AddGauges(Catalogue& catalogue);
void AddSigns(Catalogue& catalogue);
void AddSlots(Catalogue& catalogue);
void AddGradeGrounds(Catalogue& catalogue);

}  // namespace Tessera::Art
