// What grows on the maps. Everything stands on `at`; at size 1 a tree is about 300 high.
#pragma once

#include "art/maps/scenery.h"

namespace Tessera::Art {

// A round mass of leaves.
void Crown(Sheet& sheet, Point at, double radius, QColor colour, unsigned seed, double contrast = 1);
void RoundTree(Sheet& sheet, Point at, double size, QColor leaves, QColor bark, unsigned seed,
               double contrast = 1);
void PineTree(Sheet& sheet, Point at, double size, QColor needles, QColor snow, double contrast = 1);
// Twisted, without leaves; some tips shine in the colour of `embers`, when it has one.
void BareTree(Sheet& sheet, Point at, double size, QColor bark, QColor embers, unsigned seed,
              double contrast = 1);
// Leans to the right, to the left with a negative size.
void PalmTree(Sheet& sheet, Point at, double size, QColor leaves, QColor bark);

void Tuft(Sheet& sheet, Point at, double size, QColor colour);
void Flower(Sheet& sheet, Point at, double size, QColor colour);
void Mushroom(Sheet& sheet, Point at, double size, QColor cap);
void Cactus(Sheet& sheet, Point at, double size, QColor colour, QColor bloom);
void Reed(Sheet& sheet, Point at, double size, QColor colour);

// Grass, stones and, where they can grow, flowers over the whole ground; on `road` only stones.
void Meadowland(Sheet& sheet, const Palette& colours, const Path& road, int count = 240, bool flowers = true);

}  // namespace Tessera::Art
