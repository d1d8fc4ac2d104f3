// Headpieces of the fairies. Each suits its fairy's name: Marigold, for example, wears a marigold.
#pragma once

#include "art/recipe.h"

namespace Tessera::Art {

using PaintHeadpiece = void (*)(Sheet&);

// --- Flowers

void Marigold(Sheet& sheet);
void DaisyChain(Sheet& sheet);
void Hyacinth(Sheet& sheet);
void RoseBloom(Sheet& sheet);
void Lotus(Sheet& sheet);

// --- Leaves and twigs

void Sprig(Sheet& sheet);
void Thistle(Sheet& sheet);
void BrambleCrown(Sheet& sheet);
void WillowStrands(Sheet& sheet);
void MapleLeaf(Sheet& sheet);

// --- Water and weather

void DewDrop(Sheet& sheet);
void WaveCrest(Sheet& sheet);
void PearlShell(Sheet& sheet);
void MistCloud(Sheet& sheet);
void StormBolts(Sheet& sheet);

// --- Fire

void EmberHorns(Sheet& sheet);
void Campfire(Sheet& sheet);
void SparkFeelers(Sheet& sheet);
void SweepsHat(Sheet& sheet);
void FlameCrown(Sheet& sheet);

// --- Sky

void StarTiara(Sheet& sheet);
void RisingSun(Sheet& sheet);
void CometTail(Sheet& sheet);
void StarRing(Sheet& sheet);
void AuroraArch(Sheet& sheet);

}  // namespace Tessera::Art
