#include "art/catalogue.h"
#include "art/items/equipment.h"

namespace Tessera::Art {

namespace {

QString Numbered(const char* series, int number, int digits) {
  return QString("%1%2").arg(series).arg(number, digits, 10, QChar('0'));
}

// Equipment is numbered through the seven grades with four stars each.
void AddEquipment(Catalogue& catalogue) {
  // The kind of weapon changes from star to star and from grade to grade.
  static constexpr WeaponKind kKinds[2][4] = {
      {WeaponKind::OneHandSword, WeaponKind::Axe, WeaponKind::Spear, WeaponKind::TwoHandSword},
      {WeaponKind::Dagger, WeaponKind::Club, WeaponKind::OneHandSword, WeaponKind::Hammer}};
  for (int i = 0; i < kGrades * 4; ++i) {
    const int grade = i / 4, model = i % 4;
    const Finish finish = EquipmentFinish(grade, model + 1);
    const WeaponKind kind = kKinds[grade % 2][model];
    catalogue.push_back(Icon(Numbered("Items/Item_Weapon_", i + 1, 2), "Icons_Weapon",
                             [=](const Pen& pen) { DrawWeapon(pen, kind, finish); }));
    catalogue.push_back(Icon(Numbered("Items/Item_Armor_", i + 1, 2), "Icons_Armor",
                             [=](const Pen& pen) { DrawArmor(pen, model, finish); }));
    catalogue.push_back(Icon(Numbered("Items/Item_Helmet_", i + 1, 2), "Icons_Helmet",
                             [=](const Pen& pen) { DrawHelmet(pen, model, finish); }));
    catalogue.push_back(Icon(Numbered("Items/Item_Glove_", i + 1, 2), "Icons_Glove",
                             [=](const Pen& pen) { DrawGlove(pen, model, finish); }));
  }
}

}  // namespace

void AddItems(Catalogue& catalogue) {
  AddEquipment(catalogue);
}

}  // namespace Tessera::Art
