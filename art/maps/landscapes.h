// The open lands, each in the file of its name: what stands where. The colours come from the map.
#pragma once

#include "art/maps/scenery.h"

namespace Tessera::Art {

QImage DrawMeadow(const Palette& colours);   // open land, a road, a castle far away
QImage DrawGlade(const Palette& colours);    // a clearing between the trunks of an old forest
QImage DrawShore(const Palette& colours);    // palms, surf and sand
QImage DrawCave(const Palette& colours);     // crystals around an underground lake
QImage DrawDesert(const Palette& colours);   // dunes, a rock gate and cactuses
QImage DrawSwamp(const Palette& colours);    // pools under dead trees, planks across
QImage DrawPass(const Palette& colours);     // a snowed-in way between cliffs
QImage DrawRuins(const Palette& colours);    // the paved court of a fallen temple
QImage DrawVolcano(const Palette& colours);  // a smoking cone and streams of lava
QImage DrawIslands(const Palette& colours);  // meadows that float above the clouds
QImage DrawNest(const Palette& colours);     // a dragon's eggs and hoard between the ribs of its prey

// A lake with a jetty; what grows on its banks.
enum class Banks { Round, Palms, Pines, Reeds, Charred };
QImage DrawLake(const Palette& colours, Banks banks);

}  // namespace Tessera::Art
