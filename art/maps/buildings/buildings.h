// Backgrounds with buildings, such as the town, the arena and the rooms of the tower.
#pragma once

#include "art/maps/scenery.h"

namespace Tessera::Art {

QImage DrawTown(const Palette& colours);    // houses along the street to the gate, and the well
QImage DrawArena(const Palette& colours);   // sand between full stands, under the champion's throne
QImage DrawPrison(const Palette& colours);  // cages and fires in front of a burning gate

// A hall of columns: a dungeon with torches and bars, or a tower with open arches above the clouds.
enum class Windows { Barred, Open };
QImage DrawHall(const Palette& colours, Windows windows);

// Storeys that can be stacked to a tower: one shows a lit room, the other a barred gate.
QImage DrawOpenStorey();
QImage DrawClosedStorey();
// The background of a fight in the tower. `step` is the number of the room, 1 to 10. The rooms repeat every
// ten floors.
QImage DrawTowerRoom(int step);

}  // namespace Tessera::Art
