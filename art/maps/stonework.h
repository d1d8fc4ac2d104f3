// Things built of stone, cloth and iron, intact or ruined.
#pragma once

#include "art/maps/scenery.h"

namespace Tessera::Art {

// A fluted column of 100 x 400 at size 1; `share` below 1 breaks its top off.
void Column(Sheet& sheet, Point at, double size, QColor stone, double share = 1, double contrast = 1);
// A wall of rough blocks that fills `area`; the blocks are `block` high.
void Masonry(Sheet& sheet, const Path& area, QColor stone, double block, unsigned seed, double contrast = 1);
// A banner that hangs down from `at`, with an emblem in the second colour.
void Banner(Sheet& sheet, Point at, double size, QColor cloth, QColor emblem);
void Torch(Sheet& sheet, Point at, double size, QColor fire);
// A flame, 100 high at size 1, standing on `at`.
void Torchfire(Sheet& sheet, Point at, double size, QColor fire);
void Chain(Sheet& sheet, Point from, double length, double size, QColor iron);

}  // namespace Tessera::Art
