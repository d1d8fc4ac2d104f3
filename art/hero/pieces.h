// The painters that a Look chooses from. Each takes its colours from the look.
#pragma once

#include "art/hero/figure.h"

namespace Tessera::Art {

inline const Point kRightHand{-36, -54}, kLeftHand{40, -54};

// --- Face ---------------------------------------------------------------------------------------------

enum class Expression { Neutral, Closed, Attack, Fun, Smile, Angry, Sad, Derision };

void PaintHead(Sheet& sheet, const Look& look);
void PaintEyes(Sheet& sheet, const Look& look, Expression expression);

void RoundGlasses(Sheet& sheet, const Look& look);
void EyePatch(Sheet& sheet, const Look& look);
void FaceMask(Sheet& sheet, const Look& look);

// --- Hair ---------------------------------------------------------------------------------------------

void SpikyHair(Sheet& sheet, const Look& look);
void WildHair(Sheet& sheet, const Look& look);
void ShortHair(Sheet& sheet, const Look& look);
void BobHair(Sheet& sheet, const Look& look);
void LongHair(Sheet& sheet, const Look& look);
void Ponytail(Sheet& sheet, const Look& look);
void Bunches(Sheet& sheet, const Look& look);
// Only what shows below a large hat.
void HairUnderHat(Sheet& sheet, const Look& look);

// --- Hats and whatever else makes a head loud -----------------------------------------------------------

void WitchHat(Sheet& sheet, const Look& look);
void HornedHelmet(Sheet& sheet, const Look& look);
void KnightHelmet(Sheet& sheet, const Look& look);
void WingedHelmet(Sheet& sheet, const Look& look);
void SamuraiHelmet(Sheet& sheet, const Look& look);
void FoxEars(Sheet& sheet, const Look& look);
void CatEars(Sheet& sheet, const Look& look);
void RabbitHood(Sheet& sheet, const Look& look);
void BearHood(Sheet& sheet, const Look& look);
void WolfHood(Sheet& sheet, const Look& look);
void RangerHood(Sheet& sheet, const Look& look);
void DragonHorns(Sheet& sheet, const Look& look);
void Antlers(Sheet& sheet, const Look& look);
void KingsCrown(Sheet& sheet, const Look& look);
void IceCrown(Sheet& sheet, const Look& look);
void PirateHat(Sheet& sheet, const Look& look);
void PumpkinHat(Sheet& sheet, const Look& look);
void ChefHat(Sheet& sheet, const Look& look);
void WinterHat(Sheet& sheet, const Look& look);
void TopHat(Sheet& sheet, const Look& look);
void FeatherCap(Sheet& sheet, const Look& look);
void ScholarCap(Sheet& sheet, const Look& look);
void Mitre(Sheet& sheet, const Look& look);
void LeatherCap(Sheet& sheet, const Look& look);
void Headband(Sheet& sheet, const Look& look);
void Headphones(Sheet& sheet, const Look& look);
void PharaohCloth(Sheet& sheet, const Look& look);

// --- Clothes ------------------------------------------------------------------------------------------

void KnightArmour(Sheet& sheet, const Look& look);
void KnightSleeve(Sheet& sheet, const Look& look);
void PlateArmour(Sheet& sheet, const Look& look);
void PlateSleeve(Sheet& sheet, const Look& look);
void Robe(Sheet& sheet, const Look& look);
void RobeSleeve(Sheet& sheet, const Look& look);
void Leather(Sheet& sheet, const Look& look);
void LeatherSleeve(Sheet& sheet, const Look& look);
void Coat(Sheet& sheet, const Look& look);
void CoatSleeve(Sheet& sheet, const Look& look);
void Dress(Sheet& sheet, const Look& look);
void PuffSleeve(Sheet& sheet, const Look& look);
void Furs(Sheet& sheet, const Look& look);
void FurSleeve(Sheet& sheet, const Look& look);

// --- Behind and beside ----------------------------------------------------------------------------------

void Cape(Sheet& sheet, const Look& look);
void RoyalCape(Sheet& sheet, const Look& look);
void Scarf(Sheet& sheet, const Look& look);
void FeatherWings(Sheet& sheet, const Look& look);
void BatWings(Sheet& sheet, const Look& look);
void FairyWings(Sheet& sheet, const Look& look);
void GiftSack(Sheet& sheet, const Look& look);
void Halo(Sheet& sheet, const Look& look);
void SunDisc(Sheet& sheet, const Look& look);
void BushyTail(Sheet& sheet, const Look& look);
void DevilTail(Sheet& sheet, const Look& look);
void CatTail(Sheet& sheet, const Look& look);
void DragonTail(Sheet& sheet, const Look& look);
void KiteShield(Sheet& sheet, const Look& look);
void RoundShield(Sheet& sheet, const Look& look);

// --- Weapons ------------------------------------------------------------------------------------------

void Sword(Sheet& sheet, const Weapon& weapon);
void Greatsword(Sheet& sheet, const Weapon& weapon);
void Katana(Sheet& sheet, const Weapon& weapon);
void Dagger(Sheet& sheet, const Weapon& weapon);
void Axe(Sheet& sheet, const Weapon& weapon);
void Staff(Sheet& sheet, const Weapon& weapon);
void Hammer(Sheet& sheet, const Weapon& weapon);
void Trident(Sheet& sheet, const Weapon& weapon);
void Scythe(Sheet& sheet, const Weapon& weapon);
void Broom(Sheet& sheet, const Weapon& weapon);
void CandyCane(Sheet& sheet, const Weapon& weapon);
void Fish(Sheet& sheet, const Weapon& weapon);
void FryingPan(Sheet& sheet, const Weapon& weapon);
void GiantKey(Sheet& sheet, const Weapon& weapon);
void Guitar(Sheet& sheet, const Weapon& weapon);
void Carrot(Sheet& sheet, const Weapon& weapon);

}  // namespace Tessera::Art
