// Everything that is worn or wielded. Each kind has several families, so that a page of them shows many
// silhouettes; the grade makes a shape richer, the star polishes it.
#pragma once

#include "art/items/icon.h"

namespace Tessera::Art {

enum class WeaponKind { TwoHandSword, Staff, Axe, Spear, Dagger, Club, OneHandSword, Hammer };
inline constexpr int kWeaponKinds = 8;

// The material and how far it is worked: 0 is plain, 6 the richest.
struct Finish {
  QColor metal, trim, gem;
  int richness = 0;
  int sparkles = 0;
};

// `star` 1 to 4 as on the slot.
Finish EquipmentFinish(int grade, int star);

void DrawWeapon(const Pen& pen, WeaponKind kind, const Finish& finish);
// `model` 0 to 3: four families of each.
void DrawHelmet(const Pen& pen, int model, const Finish& finish);
void DrawArmor(const Pen& pen, int model, const Finish& finish);
void DrawGlove(const Pen& pen, int model, const Finish& finish);

}  // namespace Tessera::Art
