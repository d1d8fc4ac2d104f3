// Sights on the map of a country, easy to recognise. At size 1 they are about 100 to 200 high, not counting
// smoke.
#pragma once

#include "art/maps/scenery.h"

namespace Tessera::Art {

void Windmill(Sheet& sheet, Point at, double size);
void Lighthouse(Sheet& sheet, Point at, double size);
void SailingShip(Sheet& sheet, Point at, double size, QColor sail);
void CrystalGrotto(Sheet& sheet, Point at, double size, QColor rock, QColor crystal, QColor second);
void RockGate(Sheet& sheet, Point at, double size, QColor rock);
void Pyramid(Sheet& sheet, Point at, double size, QColor stone);
void Temple(Sheet& sheet, Point at, double size, QColor stone);
void SmokingCone(Sheet& sheet, Point at, double size, QColor rock, QColor lava);
// A piece of land in the air, with a waterfall.
void FloatingIsland(Sheet& sheet, Point at, double size, QColor grass, QColor rock);

}  // namespace Tessera::Art
