// Maps of buildings and of a town. Most functions paint one map in the given colours.
#pragma once

#include "art/maps/scenery.h"

namespace Tessera::Art {

QImage DrawTown(const Palette& colours);    // houses along the street to the gate, and the well
QImage DrawArena(const Palette& colours);   // sand between full stands, under the champion's throne
QImage DrawPrison(const Palette& colours);  // cages and fires in front of a burning gate

// A hall of columns: a dungeon with torches and bars, or a tower with open arches above the clouds.
enum class Windows { Barred, Open };
QImage DrawHall(const Palette& colours, Windows windows);

// Storeys that stack to a tower: a lit room, and a barred gate.
QImage DrawOpenStorey();
QImage DrawClosedStorey();
// The inside of a room of the tower. `step` is 1 to 10.
QImage DrawTowerRoom(int step);

}  // namespace Tessera::Art
