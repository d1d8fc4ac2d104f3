// Portraits for popups and screens: each character with a calm face and with one typical expression.
#include "art/companions/speakers.h"

#include "art/companions/partners.h"
#include "art/hero/bust.h"

namespace Tessera::Art {

namespace {

struct Speaker {
  const char* name;
  Outfit outfit;
  const char* mood;
  Expression expression;
};

// Bardo, the smith, carries his hammer on his shoulder.
void ShoulderedHammer(Sheet& sheet, const Outfit& outfit) {
  sheet.Painter().save();
  sheet.Painter().translate(132, -74);
  Hammer(sheet, {.blade = "#8a94b8", .guard = outfit.trim, .jewel = "#ff8a2a"});
  sheet.Painter().restore();
}

Outfit Smith() {
  Outfit outfit = PartnerOutfit(30);
  outfit.halo = ShoulderedHammer;
  return outfit;
}

}  // namespace

void AddSpeakers(Catalogue& catalogue) {
  static const Speaker speakers[] = {
      {"Guide", GuideOutfit(), "Laughing", Expression::Laughing},
      {"Hero", HeroOutfit(), "Bold", Expression::Bold},
      {"Orben", PartnerOutfit(6), "Furious", Expression::Furious},
      {"Serafin", PartnerOutfit(7), "Weeping", Expression::Weeping},
      {"Marco", PartnerOutfit(3), "Gloating", Expression::Gloating},
      {"Bardo", Smith(), "Laughing", Expression::Laughing},
      {"Nadir", PartnerOutfit(21), "Gloating", Expression::Gloating},
      {"Brunhild", PartnerOutfit(1), "Bold", Expression::Bold},
      {"Rubina", PartnerOutfit(14), "Startled", Expression::Startled},
      {"Bix", PartnerOutfit(8), "Laughing", Expression::Laughing},
      {"Karin", PartnerOutfit(2), "Napping", Expression::Closed},
  };
  for (const Speaker& speaker : speakers) {
    const QString name = QString("Speaker/") + speaker.name;
    const QString inMood = name + '_' + speaker.mood;
    AddBust(catalogue, name, name, speaker.outfit, Expression::Neutral);
    AddBust(catalogue, inMood, inMood, speaker.outfit, speaker.expression);
  }
}

}  // namespace Tessera::Art
