// Maps of what has been built: what stands where. The colours come from the map.
#pragma once

#include "art/maps/scenery.h"

namespace Tessera::Art {

QImage DrawTown(const Palette& colours);    // houses along the street to the gate, and the well
QImage DrawArena(const Palette& colours);   // sand between full stands, under the champion's throne
QImage DrawPrison(const Palette& colours);  // cages over the fires in front of the last gate

// A hall of columns: a dungeon with torches and bars, or a tower with open arches above the clouds.
enum class Windows { Barred, Open };
QImage DrawHall(const Palette& colours, Windows windows);

// Storeys of a tower that stand on one another: a lit room for three monsters, and a barred gate.
QImage DrawOpenStorey();
QImage DrawClosedStorey();
// A room of the tower from inside, 1 to 10.
QImage DrawTowerRoom(int step);

}  // namespace Tessera::Art
