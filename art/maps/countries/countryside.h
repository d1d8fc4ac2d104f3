// Small things that make a country on a map look lived in.
#pragma once

#include "art/maps/scenery.h"

namespace Tessera::Art {

void Field(Sheet& sheet, Point at);
void Sheep(Sheet& sheet, Point at);
void LilyPond(Sheet& sheet, Point at, double width);
void LavaPool(Sheet& sheet, Point at, double width);
// Runs from the land at `at` into the water below.
void Jetty(Sheet& sheet, Point at);
// What the wind draws into sand and snow.
void Ripples(Sheet& sheet, Point at, QColor colour);
// A cloud below the viewer, with its shadow on what it passes.
void DriftingCloud(Sheet& sheet, Point at, double size);

}  // namespace Tessera::Art
