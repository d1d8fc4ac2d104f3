// Prominent pieces that make partners recognisable from a distance. They take most of their colours from the
// outfit.
#pragma once

#include "art/hero/figure.h"

namespace Tessera::Art {

// --- Hair and beards

void Braids(Sheet& sheet, const Outfit& outfit);
void HairBuns(Sheet& sheet, const Outfit& outfit);
void LionMane(Sheet& sheet, const Outfit& outfit);
void FlameHair(Sheet& sheet, const Outfit& outfit);
void CloudHair(Sheet& sheet, const Outfit& outfit);
void BoltHair(Sheet& sheet, const Outfit& outfit);
void Mohawk(Sheet& sheet, const Outfit& outfit);
void BlossomHair(Sheet& sheet, const Outfit& outfit);
void GreatBeard(Sheet& sheet, const Outfit& outfit);

// --- Hats

void CookingPot(Sheet& sheet, const Outfit& outfit);
void Bandana(Sheet& sheet, const Outfit& outfit);
void Veil(Sheet& sheet, const Outfit& outfit);
void Goggles(Sheet& sheet, const Outfit& outfit);
void AviatorCap(Sheet& sheet, const Outfit& outfit);
void SedgeHat(Sheet& sheet, const Outfit& outfit);
void Turban(Sheet& sheet, const Outfit& outfit);
void JesterCap(Sheet& sheet, const Outfit& outfit);
void BellHelmet(Sheet& sheet, const Outfit& outfit);
void RoseHat(Sheet& sheet, const Outfit& outfit);
void PlumedHat(Sheet& sheet, const Outfit& outfit);
void CrestedHelmet(Sheet& sheet, const Outfit& outfit);
void BlossomCap(Sheet& sheet, const Outfit& outfit);
void BatBand(Sheet& sheet, const Outfit& outfit);
void LaurelWreath(Sheet& sheet, const Outfit& outfit);
void MoonCap(Sheet& sheet, const Outfit& outfit);
void FurHat(Sheet& sheet, const Outfit& outfit);
void RavenHood(Sheet& sheet, const Outfit& outfit);
void SunflowerHat(Sheet& sheet, const Outfit& outfit);
void Beret(Sheet& sheet, const Outfit& outfit);
void BowHood(Sheet& sheet, const Outfit& outfit);

// --- Ears, horns and lights

void RamHorns(Sheet& sheet, const Outfit& outfit);
void DogEars(Sheet& sheet, const Outfit& outfit);
void ElfEars(Sheet& sheet, const Outfit& outfit);
void FinEars(Sheet& sheet, const Outfit& outfit);
void MoonHalo(Sheet& sheet, const Outfit& outfit);

}  // namespace Tessera::Art
