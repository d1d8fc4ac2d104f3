// Landscapes that serve as backgrounds of fights and screens. Each function has a source file of its own.
#pragma once

#include "art/maps/scenery.h"

namespace Tessera::Art {

QImage DrawMeadow(const Palette& colours);   // open land, a road, a castle far away
QImage DrawGlade(const Palette& colours);    // a clearing between the trunks of an old forest
QImage DrawShore(const Palette& colours);    // palms, surf and sand
QImage DrawCave(const Palette& colours);     // crystals around an underground lake
QImage DrawDesert(const Palette& colours);   // dunes, a rock gate and cactuses
QImage DrawSwamp(const Palette& colours);    // a path of planks between pools and dead trees
QImage DrawPass(const Palette& colours);     // a snowed-in path between cliffs
QImage DrawRuins(const Palette& colours);    // the paved court of a fallen temple
QImage DrawVolcano(const Palette& colours);  // a smoking cone and streams of lava
QImage DrawIslands(const Palette& colours);  // meadows that float above the clouds
QImage DrawNest(const Palette& colours);     // a dragon's eggs and treasure between huge ribs

// A lake with a jetty. `banks` chooses the trees and plants around it.
enum class Banks { Round, Palms, Pines, Reeds, Charred };
QImage DrawLake(const Palette& colours, Banks banks);

}  // namespace Tessera::Art
