#include "art/banners/props.h"

#include "art/items/equipment.h"

namespace Tessera::Art {

void DrawGreatsword(const Pen& pen) {
  DrawWeapon(pen, WeaponKind::TwoHandSword, EquipmentFinish(4, 3));
}

void DrawBreastplate(const Pen& pen) {
  DrawArmor(pen, 1, EquipmentFinish(4, 3));
}

void DrawAnvil(const Pen& pen) {
  pen.Shape("-26,44! -20,14! 20,14! 26,44!", "#6a5a78", kBroad);
  pen.Shape("-50,-14! 34,-14! 50,-8 40,4 20,16! -20,16! -30,2", "#8a84a8", kBroad);
}

void DrawMineCart(const Pen& pen) {
  pen.Shape("-46,-20! 46,-20! 36,24! -36,24!", "#8a6a7c", kBroad);
  pen.Shape(RoundedBox(-50, -26, 100, 12, 4), "#c8b4b8", kSmall);
  for (double x : {-20., 20.}) {
    pen.Shape(Ellipse(x, 28, 13, 13), "#6a5a78", kSmall);
    pen.Shape(Ellipse(x, 28, 4, 4), kGold, kSmall);
  }
}

}  // namespace Tessera::Art
