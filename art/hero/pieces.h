// Painters for the pieces of an Outfit. They take most of their colours from it.
#pragma once

#include "art/hero/figure.h"

namespace Tessera::Art {

inline const Point kRightHand{-36, -54}, kRightShoulder{-36, -98}, kLeftShoulder{40, -98};

// --- Face

// Bold and the expressions after it are for large faces, which show more detail.
enum class Expression {
  Neutral,
  Closed,
  Attack,
  Fun,
  Smile,
  Angry,
  Sad,
  Derision,
  Bold,
  Furious,
  Laughing,
  Weeping,
  Gloating,
  Startled,
};

void PaintHead(Sheet& sheet, const Outfit& outfit);
void PaintEyes(Sheet& sheet, const Outfit& outfit, Expression expression);
// Paints the brows for Bold and the expressions after it. Call it after the hair, which would cover parts of
// the brows.
void PaintStrongBrows(Sheet& sheet, const Outfit& outfit, Expression expression);

void RoundGlasses(Sheet& sheet, const Outfit& outfit);
void EyePatch(Sheet& sheet, const Outfit& outfit);
void FaceMask(Sheet& sheet, const Outfit& outfit);

// --- Hair

void SpikyHair(Sheet& sheet, const Outfit& outfit);
void WildHair(Sheet& sheet, const Outfit& outfit);
void ShortHair(Sheet& sheet, const Outfit& outfit);
void BobHair(Sheet& sheet, const Outfit& outfit);
void LongHair(Sheet& sheet, const Outfit& outfit);
void Ponytail(Sheet& sheet, const Outfit& outfit);
void Bunches(Sheet& sheet, const Outfit& outfit);
// Only the hair that is visible below a large hat.
void HairUnderHat(Sheet& sheet, const Outfit& outfit);

// --- Hats, helmets, ears and horns

void WitchHat(Sheet& sheet, const Outfit& outfit);
void HornedHelmet(Sheet& sheet, const Outfit& outfit);
void KnightHelmet(Sheet& sheet, const Outfit& outfit);
void WingedHelmet(Sheet& sheet, const Outfit& outfit);
void SamuraiHelmet(Sheet& sheet, const Outfit& outfit);
void FoxEars(Sheet& sheet, const Outfit& outfit);
void CatEars(Sheet& sheet, const Outfit& outfit);
void RabbitHood(Sheet& sheet, const Outfit& outfit);
void BearHood(Sheet& sheet, const Outfit& outfit);
void WolfHood(Sheet& sheet, const Outfit& outfit);
void RangerHood(Sheet& sheet, const Outfit& outfit);
void DragonHorns(Sheet& sheet, const Outfit& outfit);
void Antlers(Sheet& sheet, const Outfit& outfit);
void KingsCrown(Sheet& sheet, const Outfit& outfit);
void IceCrown(Sheet& sheet, const Outfit& outfit);
void PirateHat(Sheet& sheet, const Outfit& outfit);
void PumpkinHat(Sheet& sheet, const Outfit& outfit);
void ChefHat(Sheet& sheet, const Outfit& outfit);
void WinterHat(Sheet& sheet, const Outfit& outfit);
void TopHat(Sheet& sheet, const Outfit& outfit);
void FeatherCap(Sheet& sheet, const Outfit& outfit);
void ScholarCap(Sheet& sheet, const Outfit& outfit);
void AcornCap(Sheet& sheet, const Outfit& outfit);
void Mitre(Sheet& sheet, const Outfit& outfit);
void LeatherCap(Sheet& sheet, const Outfit& outfit);
void Headband(Sheet& sheet, const Outfit& outfit);
void Headphones(Sheet& sheet, const Outfit& outfit);
void PharaohCloth(Sheet& sheet, const Outfit& outfit);
void AnglerHelmet(Sheet& sheet, const Outfit& outfit);
void DragonHelmet(Sheet& sheet, const Outfit& outfit);
void NinjaHood(Sheet& sheet, const Outfit& outfit);
void SunCrown(Sheet& sheet, const Outfit& outfit);

// --- Body and clothes

// An arm, painted with the shoulder at (0,0), like a sleeve.
void PaintArm(Sheet& sheet, const Outfit& outfit);
void PaintBody(Sheet& sheet, const Outfit& outfit);

void KnightArmour(Sheet& sheet, const Outfit& outfit);
void KnightSleeve(Sheet& sheet, const Outfit& outfit);
void PlateArmour(Sheet& sheet, const Outfit& outfit);
void PlateSleeve(Sheet& sheet, const Outfit& outfit);
void Robe(Sheet& sheet, const Outfit& outfit);
void RobeSleeve(Sheet& sheet, const Outfit& outfit);
void Leather(Sheet& sheet, const Outfit& outfit);
void LeatherSleeve(Sheet& sheet, const Outfit& outfit);
void Coat(Sheet& sheet, const Outfit& outfit);
void CoatSleeve(Sheet& sheet, const Outfit& outfit);
void Dress(Sheet& sheet, const Outfit& outfit);
void PuffSleeve(Sheet& sheet, const Outfit& outfit);
void Furs(Sheet& sheet, const Outfit& outfit);
void FurSleeve(Sheet& sheet, const Outfit& outfit);

// --- Behind and beside

void Cape(Sheet& sheet, const Outfit& outfit);
void RoyalCape(Sheet& sheet, const Outfit& outfit);
void Scarf(Sheet& sheet, const Outfit& outfit);
void FeatherWings(Sheet& sheet, const Outfit& outfit);
void BatWings(Sheet& sheet, const Outfit& outfit);
void FairyWings(Sheet& sheet, const Outfit& outfit);
void GiftSack(Sheet& sheet, const Outfit& outfit);
void Halo(Sheet& sheet, const Outfit& outfit);
void SunDisc(Sheet& sheet, const Outfit& outfit);
void BushyTail(Sheet& sheet, const Outfit& outfit);
void DevilTail(Sheet& sheet, const Outfit& outfit);
void CatTail(Sheet& sheet, const Outfit& outfit);
void DragonTail(Sheet& sheet, const Outfit& outfit);
void KiteShield(Sheet& sheet, const Outfit& outfit);
void RoundShield(Sheet& sheet, const Outfit& outfit);

// --- Weapons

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
