// The sights of a country on its map, each 120 to 220 high at size 1 and clear at a glance.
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
// A piece of land in the air, with a tree and a waterfall.
void FloatingIsland(Sheet& sheet, Point at, double size, QColor grass, QColor rock);

}  // namespace Tessera::Art
