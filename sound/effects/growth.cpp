// Sounds for new things: cards, gear, companions, unlocked features.
#include "sound/effects/recipe.h"

namespace Tessera::Sounds {

namespace {

// The class cards are rerolled. While the button is held, this plays several times a second.
Stereo CardReroll(Kit& kit) {
  Canvas canvas;
  for (int i = 0; i < 6; ++i) {
    const Curve band = Constant(2100 + 260 * i + 180 * kit.take);
    canvas.Put(0.02 * i, Filtered(Noise(0.018, Strike(0.0005, 0.018), kit.dice), Filter::BandPass, band, 1.6),
               -7 + i, 0.15 * (i - 3));
  }
  canvas.Put(0.13, Struck(0.05, kWoodBlock, Note(Climbing(kit, {"A5", "B5", "D6"})), 0.6, kit.dice), -3);
  return canvas.In(kChamber, -20).Sound();
}

// A short, proud fanfare: after a reroll, one of the best class cards is among the new ones.
Stereo CardGreat(Kit& kit) {
  Canvas canvas;
  canvas.Put(0, Filtered(Noise(0.05, Strike(0.0005, 0.05), kit.dice), Filter::HighPass, Constant(2600)), -8);
  canvas.Put(0.04,
             Chime(kit, "Harmon Mute Trumpet", {{0, "A4", 104}, {0.1, "D5", 108}, {0.2, "F#5", 116}}, 0.16),
             -2);
  canvas.Put(0.04, Chime(kit, "Celesta", {{0, "A5"}, {0.1, "D6"}, {0.2, "F#6", 108}, {0.3, "A6", 112}}, 0.5),
             -3);
  canvas.Put(0.34, Sparkle(kit, 0.5, 8), -12);
  return canvas.In(kHall, -16).Sound();
}

// Leather rustles, a strap is pulled, and a buckle clicks.
Stereo Equip(Kit& kit) {
  const double tune = 1.0 + 0.12 * (kit.take - 1);
  Canvas canvas;
  canvas.Put(
      0,
      Filtered(Noise(0.12, Pass(0.07, 0.12), kit.dice), Filter::BandPass, Glide(500, 1400 * tune, 0.1), 1.4),
      -3);
  canvas.Put(0.09, Thump(260 * tune, 120, 0.07), -4);
  canvas.Put(0.11, Struck(0.2, kCoinEdge, 1250 * tune, 0.5, kit.dice), -6);
  canvas.Put(0.15, Struck(0.12, kCoinEdge, 1900 * tune, 0.35, kit.dice), -9);
  return canvas.In(kChamber, -17).Sound();
}

// Wings as fast as a hummingbird's, and a tiny giggle.
Stereo FairyCall(Kit& kit) {
  Canvas canvas;
  const Curve beat = Waver(Line({{0, 0}, {0.15, 1}, {0.5, 0.5}, {0.7, 0}}), 34, 0.85);
  canvas.Put(0, Filtered(Noise(0.7, beat, kit.dice), Filter::BandPass, Glide(1500, 3600, 0.6), 1.6), -9);
  const char* const giggle[] = {"A6", "B6", "A6", "F#6", "A6"};
  for (int i = 0; i < 5; ++i) {
    const double pitch = Note(giggle[i]);
    canvas.Put(0.24 + 0.085 * i,
               Tone(0.08, Wave::Triangle, Glide(0.84 * pitch, pitch, 0.03), Pass(0.025, 0.08)), -5,
               0.2 * (i - 2));
  }
  canvas.Put(0.62, Chime(kit, "Music Box", {{0, "D6", 104}, {0.07, "A6", 100}, {0.14, "D7", 108}}, 0.6), -2);
  canvas.Put(0.7, Sparkle(kit, 0.6, 11), -10);
  return canvas.In(kHall, -14).Sound();
}

// Two knocks at the door, then a strummed guitar: a partner joins the hero.
Stereo PartnerCall(Kit& kit) {
  Canvas canvas;
  for (int i = 0; i < 2; ++i) {
    canvas.Put(0.16 * i, Struck(0.14, kWoodBlock, 260, 2, kit.dice), -3 + i);
    canvas.Put(0.16 * i, Thump(210, 100, 0.07), -7 + i);
  }
  canvas.Put(0.42,
             Chime(kit, "Steel String Guitar", Rising({"D3", "A3", "D4", "F#4", "A4", "D5"}, 0.018), 0.9));
  canvas.Put(0.46, Chime(kit, "Trumpet", {{0, "A4", 96}, {0.13, "D5", 108}}, 0.2), -5);
  return canvas.In(kHall, -16).Sound();
}

// A key turns in a lock, a door opens, and a fanfare sounds.
Stereo Unlock(Kit& kit) {
  Canvas canvas;
  for (int i = 0; i < 3; ++i)
    canvas.Put(0.07 * i, Struck(0.08, kCoinEdge, 1300 + 250 * i, 0.3, kit.dice), -8 + i);
  canvas.Put(0.24, Struck(0.2, kShieldPlate, 240, 0.8, kit.dice), -3);
  canvas.Put(0.24, Thump(190, 80, 0.12), -4);
  canvas.Put(0.27, Whoosh(0.5, Glide(380, 3600, 0.45), 1.2, Pass(0.36, 0.5), kit.dice), -11);
  canvas.Put(0.36, Chime(kit, "French Horns", {{0, "A4", 104}, {0.16, "D5", 112}, {0.16, "A4", 100}}, 0.4),
             -2);
  canvas.Put(0.52, Chime(kit, "Glockenspiel", {{0, "D6"}, {0.06, "F#6"}, {0.12, "A6", 108}}, 0.6), -7);
  return canvas.In(kHall, -14).Sound();
}

}  // namespace

std::vector<Effect> GrowthEffects() {
  return {{"Sound_Card_Reroll", -27, 3, CardReroll},
          {"Sound_Card_Great", -20, 1, CardGreat},
          {"Sound_Equip", -25, 3, Equip},
          {"Sound_Fairy_Call", -21, 1, FairyCall},
          {"Sound_Partner_Call", -20, 1, PartnerCall},
          {"Sound_Unlock", -20, 1, Unlock}};
}

}  // namespace Tessera::Sounds
