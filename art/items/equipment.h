// Weapons and armour. A higher grade adds ornaments; more stars make the metal brighter.
#pragma once

#include "art/items/icon.h"

namespace Tessera::Art {

enum class WeaponKind { TwoHandSword, Staff, Axe, Spear, Dagger, Club, OneHandSword, Hammer };
inline constexpr int kWeaponKinds = 8;

// The material and its ornaments: `richness` 0 is plain, 6 the richest.
struct Finish {
  QColor metal, trim, gem;
  int richness = 0;
  int sparkles = 0;
};

// `star` is 1 to 4, as shown on the slot.
Finish EquipmentFinish(int grade, int star);

void DrawWeapon(const Pen& pen, WeaponKind kind, const Finish& finish);
// `model` 0 to 3 is the basic shape.
void DrawHelmet(const Pen& pen, int model, const Finish& finish);
void DrawArmor(const Pen& pen, int model, const Finish& finish);
void DrawGlove(const Pen& pen, int model, const Finish& finish);

}  // namespace Tessera::Art
