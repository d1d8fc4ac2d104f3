// Plants of the maps. Each stands on `at`; at size 1 a tree is about 300 to 400 high.
#pragma once

#include "art/maps/scenery.h"

namespace Tessera::Art {

// A round mass of leaves around `at`.
void Crown(Sheet& sheet, Point at, double radius, QColor colour, unsigned seed, double contrast = 1);
void RoundTree(Sheet& sheet, Point at, double size, QColor leaves, QColor bark, unsigned seed,
               double contrast = 1);
void PineTree(Sheet& sheet, Point at, double size, QColor needles, QColor snow, double contrast = 1);
// A twisted tree without leaves. Some tips glow in the colour of `embers`, unless that is transparent.
void BareTree(Sheet& sheet, Point at, double size, QColor bark, QColor embers, unsigned seed,
              double contrast = 1);
// Leans to the right, or to the left if `size` is negative.
void PalmTree(Sheet& sheet, Point at, double size, QColor leaves, QColor bark);

void Tuft(Sheet& sheet, Point at, double size, QColor colour);
void Flower(Sheet& sheet, Point at, double size, QColor colour);
void Mushroom(Sheet& sheet, Point at, double size, QColor cap);
void Cactus(Sheet& sheet, Point at, double size, QColor colour, QColor bloom);
void Reed(Sheet& sheet, Point at, double size, QColor colour);

// Covers the whole ground with grass, stones and, if wanted, flowers; the road gets only stones.
void Meadowland(Sheet& sheet, const Palette& colours, const Path& road, int count = 240, bool flowers = true);

}  // namespace Tessera::Art
