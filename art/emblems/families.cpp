// The eleven families to which monsters and fairies belong, and the family of the players' characters.
#include "art/emblems/emblems.h"
#include "art/items/things.h"

namespace Tessera::Art {

void AddFamilies(Catalogue& catalogue) {
  struct Family {
    const char* name;
    QColor bright, deep;
    Drawing sign;
  };
  static const Family kFamilies[] = {{"Myla", "#ff8a4a", "#8a1a30", With(DrawFlame, "#ff5a2a", "#ffd23f")},
                                     {"Immotal", "#b9a8d8", "#3a2a58", With(DrawSkull, "#fff0e0")},
                                     {"Raschel", "#8fe05a", "#1f5a38", With(DrawLeaf, "#7fd84a")},
                                     {"BellaBestia", "#ffc07a", "#8a4420", With(DrawPaw, "#b8643a")},
                                     {"Fincen", "#6ad0ff", "#1a3a8a", With(DrawDrop, "#3f9cf0")},
                                     {"Nai", "#8a7af0", "#1c1450", With(DrawMoon, "#ffe89a")},
                                     {"EpaLeuke", "#fff0a0", "#b8842a", With(DrawSun, "#ffd23f")},
                                     {"MenaTralna", "#7ff0c8", "#0f5a5a", With(DrawWhirl, "#d8fff0")},
                                     {"Rirela", "#ffa8d8", "#8a2a6a", With(DrawFlower, "#ff8ac8", kGold)},
                                     {"Panne", "#fff07a", "#6a5a1a", With(DrawBolt, "#ffe25a")},
                                     {"BainNeabarne", "#d8a878", "#4a2a3a", With(DrawPeak, "#a8704a")}};
  for (const Family& family : kFamilies) {
    catalogue.push_back(Icon(QString("FamilyIcon/") + family.name, "Icons_Family", [&family](const Pen& pen) {
      pen.Shape(Ellipse(0, 0, 48, 48), Light(family.bright), kSmall);
      pen.Shape(Ellipse(0, 0, 40, 40), family.deep, {.06, 0, 2.4});
      pen.Glow(0, 0, 42, family.bright, .8);
      family.sign(pen.At(0, 0, .66));
    }));
    // The family's stone: its sign in a cut crystal.
    catalogue.push_back(Icon(QString("ItemElementalStone/Elemental_Stone_") + family.name, "Icons_Family",
                             [&family](const Pen& pen) {
                               pen.Glow(0, 0, 60, family.bright, .8);
                               pen.Shape("0,-50! 34,-30! 40,14! 0,50! -40,14! -34,-30!", family.bright,
                                         kBroad);
                               pen.Flat("0,-48! 0,-26! -24,-16! -33,-29!", WithAlpha(Qt::white, .55));
                               pen.Flat("0,48! 39,14! 25,10! 0,30!", WithAlpha(family.deep, .4));
                               pen.Shape("0,-28! 24,-16! 27,10! 0,32! -27,10! -24,-16!",
                                         Mix(family.deep, family.bright, .25), {.06, 0, 2});
                               family.sign(pen.At(0, 0, .42));
                             }));
  }
  catalogue.push_back(Icon("FamilyIcon/icon_family_01", "Icons_Family", [](const Pen& pen) {
    DrawShield(pen, "#3f7bea", kGold);
    DrawSword(pen.At(0, -2, .62), "#f4f8ff");
  }));
}

}  // namespace Tessera::Art
