// Small things on the map of a country, such as fields and ponds.
#pragma once

#include "art/maps/scenery.h"

namespace Tessera::Art {

void Field(Sheet& sheet, Point at);
void Sheep(Sheet& sheet, Point at);
void LilyPond(Sheet& sheet, Point at, double width);
void LavaPool(Sheet& sheet, Point at, double width);
// A jetty that runs from the land at `at` into the water below it.
void Jetty(Sheet& sheet, Point at);
// Wind ripples in sand and snow.
void Ripples(Sheet& sheet, Point at, QColor colour);
// A cloud seen from above, with its shadow on the land.
void DriftingCloud(Sheet& sheet, Point at, double size);

}  // namespace Tessera::Art
