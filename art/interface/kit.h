// Shared parts of the interface kit. Panels, buttons and gauges are painted at their real size, most of them
// as nine-patches. Signs are small drawings with a contour, in a space from -50 to 50.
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

// These two signs are also painted on item slots.
void PaintCheck(Sheet& sheet);
void PaintPadlock(Sheet& sheet);

void AddPanels(Catalogue& catalogue);
void AddButtons(Catalogue& catalogue);
void AddGauges(Catalogue& catalogue);
void AddSigns(Catalogue& catalogue);
void AddSlots(Catalogue& catalogue);
void AddGradeGrounds(Catalogue& catalogue);

}  // namespace Tessera::Art
