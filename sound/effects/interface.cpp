// Sounds of the interface: buttons, items, levels, goals. Those that play very often are short and soft.
#include "sound/effects/recipe.h"

namespace Tessera::Sounds {

namespace {

Stereo Touch(Kit& kit) {
  Canvas canvas;
  const double pitch = Note("A5");
  canvas.Put(0, Tone(0.09, Wave::Sine, Glide(0.62 * pitch, pitch, 0.03), Strike(0.002, 0.11)));
  canvas.Put(0, Struck(0.04, kWoodBlock, 2400, 0.4, kit.dice), -13);
  return canvas.Sound();
}

Stereo ButtonClick(Kit& kit) {
  Canvas canvas;
  canvas.Put(0, Struck(0.1, kWoodBlock, Note("D5"), 1.1, kit.dice));
  canvas.Put(0.05, Struck(0.05, kWoodBlock, Note("A5"), 0.6, kit.dice), -6);
  return canvas.In(kChamber, -18).Sound();
}

Stereo StatUp(Kit& kit) {
  const char* name = Climbing(kit, {"A4", "B4", "D5", "E5", "F#5", "A5", "B5", "D6"});
  Canvas canvas;
  canvas.Put(0, Pluck(0.3, Note(name), 0.4, 0.7, kit.dice));
  canvas.Put(0.01, Whoosh(0.12, Glide(1600, 4200, 0.1), 2.2, Pass(0.07, 0.12), kit.dice), -14);
  return canvas.In(kChamber, -18).Sound();
}

Stereo LevelUp(Kit& kit) {
  Canvas canvas;
  canvas.Put(0, Whoosh(0.45, Glide(500, 5200, 0.4), 1.4, Pass(0.36, 0.45), kit.dice), -14);
  canvas.Put(0, Chime(kit, "Brass Section", Rising({"D4", "F#4", "A4", "D5"}, 0.09), 0.3), -3);
  canvas.Put(0, Chime(kit, "Glockenspiel", Rising({"D6", "F#6", "A6", "D7"}, 0.09), 0.5), -5);
  canvas.Put(0.27, Chime(kit, "Harp", {{0, "D5"}, {0.02, "A5"}, {0.04, "F#6"}}, 0.5), -8);
  canvas.Put(0.30, Sparkle(kit, 0.7, 14), -11);
  return canvas.In(kHall, -14).Sound();
}

Stereo ItemSuccess(Kit& kit) {
  Canvas canvas;
  canvas.Put(0, Chime(kit, "Celesta", {{0, "A5", 90}, {0.1, "D6", 108}, {0.1, "F#6", 98}}, 0.7));
  canvas.Put(0, Chime(kit, "Strings Pizzicato", {{0, "A4"}, {0.1, "D5", 110}, {0.1, "F#5", 100}}, 0.3), -5);
  canvas.Put(0.1, Struck(0.9, kSmallBell, Note("D7"), 0.7, kit.dice), -14);
  canvas.Put(0.12, Sparkle(kit, 0.5, 8), -12);
  return canvas.In(kHall, -16).Sound();
}

// The second take, for a quick series, as when a button is held: only two notes, which don't ring on.
Stereo ItemSuccessAgain(Kit& kit) {
  Canvas canvas;
  canvas.Put(0, Pluck(0.25, Note("A4"), 0.4, 0.7, kit.dice), -5);
  canvas.Put(0, Struck(0.2, kGlassCup, Note("A5"), 0.5, kit.dice), -3);
  canvas.Put(0.07, Struck(0.25, kGlassCup, Note("D6"), 0.5, kit.dice));
  return canvas.In(kChamber, -17).Sound();
}

Stereo ItemFail(Kit& kit) {
  // A sigh and a wooden plonk: bad luck, not a reprimand.
  Canvas canvas;
  canvas.Put(0, Chime(kit, "Bassoon", {{0, "F#3", 92}, {0.14, "F3", 86}, {0.28, "E3", 80}}, 0.13), -2);
  canvas.Put(0, Chime(kit, "Marimba", {{0, "F#4"}, {0.14, "F4", 88}, {0.28, "E4", 80}}, 0.3));
  canvas.Put(0, Chime(kit, "Marimba", {{0, "F#5"}, {0.14, "F5", 88}, {0.28, "E5", 80}}, 0.3), -4);
  canvas.Put(0.42, Thump(190, 88, 0.16), -4);
  canvas.Put(0.42, Struck(0.15, kWoodBlock, 310, 1.6, kit.dice), -7);
  return canvas.In(kChamber, -14).Sound();
}

// The second take, for a quick series: only the plonk.
Stereo ItemFailAgain(Kit& kit) {
  Canvas canvas;
  canvas.Put(0, Thump(190, 88, 0.16), -10);
  canvas.Put(0, Struck(0.15, kWoodBlock, 310, 1.6, kit.dice));
  return canvas.In(kChamber, -14).Sound();
}

// A thumbnail flicks a coin, then the coin's rim rings. Each take is higher than the previous one.
Stereo PickUp(Kit& kit) {
  const double pitch = Note(Climbing(kit, {"D6", "E6", "F#6", "A6", "B6"}));
  Canvas canvas;
  canvas.Put(0, Tone(0.05, Wave::Triangle, Constant(0.5 * pitch), Strike(0.001, 0.05)), -6);
  canvas.Put(0.045, Tone(0.24, Wave::Triangle, Constant(pitch), Strike(0.001, 0.26)), -1);
  canvas.Put(0.045, Struck(0.25, kCoinEdge, 2 * pitch, 0.4, kit.dice), -9);
  return canvas.In(kChamber, -17).Sound();
}

// In a fight for a high score, the damage has passed the next goal: a click and a short, proud melody.
Stereo GoalReached(Kit& kit) {
  Canvas canvas;
  canvas.Put(0, Struck(0.05, kWoodBlock, Note("D6"), 0.7, kit.dice), -8);
  canvas.Put(0.03, Chime(kit, "Celesta",
                         {{0, "D6", 96}, {0.09, "A6", 104}, {0.2, "F#6", 92}, {0.29, "D7", 112}}, 0.5));
  canvas.Put(0.03,
             Chime(kit, "Strings Pizzicato", {{0, "D4", 96}, {0.09, "A4", 100}, {0.29, "D5", 112}}, 0.3), -4);
  canvas.Put(0.32, Chime(kit, "Glockenspiel", {{0, "D6", 104}}, 0.5), -10);
  canvas.Put(0.34, Sparkle(kit, 0.4, 7), -14);
  return canvas.In(kHall, -16).Sound();
}

Stereo ItemOpen(Kit& kit) {
  // A latch clicks, a lid opens, and light streams out.
  Canvas canvas;
  canvas.Put(0, Struck(0.06, kCoinEdge, 1900, 0.25, kit.dice), -9);
  canvas.Put(0.07, Struck(0.16, kWoodBlock, 240, 2.0, kit.dice), -1);
  canvas.Put(0.07, Thump(160, 70, 0.14), -3);
  canvas.Put(0.09, Whoosh(0.55, Glide(420, 4200, 0.5), 1.3, Pass(0.4, 0.55), kit.dice), -13);
  const auto sweep = Rising({"D5", "E5", "F#5", "A5", "B5", "D6", "E6", "F#6", "A6"}, 0.045);
  canvas.Put(0.14, Chime(kit, "Harp", sweep, 0.5), -2);
  canvas.Put(0.5, Sparkle(kit, 0.7, 14), -10);
  return canvas.In(kHall, -14).Sound();
}

// The second take, for chests that open in a quick series: only the latch, the lid and two plucked notes.
Stereo ItemOpenAgain(Kit& kit) {
  Canvas canvas;
  canvas.Put(0, Struck(0.06, kCoinEdge, 1900, 0.25, kit.dice), -9);
  canvas.Put(0.04, Struck(0.16, kWoodBlock, 240, 2.0, kit.dice), -6);
  canvas.Put(0.04, Thump(160, 70, 0.14), -9);
  canvas.Put(0.07, Pluck(0.3, Note("D5"), 0.4, 0.7, kit.dice));
  canvas.Put(0.115, Pluck(0.3, Note("A5"), 0.4, 0.7, kit.dice));
  return canvas.In(kChamber, -16).Sound();
}

// One tap of a small hammer on steel, with softened treble.
Mono Tap(Kit& kit, const char* name, double size) {
  return Filtered(Struck(0.55 * size, kThinBlade, Note(name), size, kit.dice), Filter::LowPass,
                  Constant(3200));
}

Stereo ItemUpgrade(Kit& kit) {
  // Two taps of a hammer, then glittering bells.
  Canvas canvas;
  canvas.Put(0, Tap(kit, "A5", 0.65), -6);
  canvas.Put(0, Thump(260, 120, 0.06), -7);
  canvas.Put(0.13, Tap(kit, "D6", 1.1), -4);
  canvas.Put(0.13, Thump(260, 110, 0.08), -4);
  canvas.Put(0.17, Chime(kit, "Celesta", {{0, "F#6", 92}, {0.06, "A6", 98}, {0.12, "D7", 108}}, 0.5), -2);
  canvas.Put(0.29, Chime(kit, "Glockenspiel", {{0, "D6", 100}}, 0.5), -12);
  canvas.Put(0.22, Sparkle(kit, 0.45, 9), -12);
  return canvas.In(kHall, -17).Sound();
}

Stereo SkillReady(Kit& kit) {
  Canvas canvas;
  canvas.Put(0, Whoosh(0.16, Glide(1200, 5600, 0.14), 1.8, Pass(0.13, 0.16), kit.dice), -13);
  canvas.Put(
      0.09,
      FrequencyModulated(0.5, Constant(Note("A6")), 1.41, Strike(0.001, 0.25) * 0.8, Strike(0.003, 0.55)),
      -3);
  canvas.Put(0.09, Struck(0.5, kGlassCup, Note("D6"), 0.6, kit.dice), -3);
  return canvas.In(kHall, -17).Sound();
}

}  // namespace

std::vector<Effect> InterfaceEffects() {
  // Takes with a loudness of their own have their own rows.
  return {
      {"Sound_Effect_Ui_Touch", -29, 1, Touch},        {"Sound_Ui_Button_Click", -28, 1, ButtonClick},
      {"Sound_Effect_Stat_Up_Button", -29, 8, StatUp}, {"Sound_Effect_Level_Up", -19, 1, LevelUp},
      {"Sound_Item_Success", -20, 1, ItemSuccess},     {"Sound_Item_Fail", -21, 1, ItemFail},
      {"Sound_Item_Pick_Up", -27, 5, PickUp},          {"Sound_Item_Open", -20, 1, ItemOpen},
      {"Sound_Item_Open.2", -26, 1, ItemOpenAgain},    {"Sound_Item_Success.2", -27, 1, ItemSuccessAgain},
      {"Sound_Item_Fail.2", -30, 1, ItemFailAgain},    {"Sound_Goal_Reached", -21, 1, GoalReached},
      {"Sound_Item_Upgrade", -20, 1, ItemUpgrade},     {"Sound_Skill_Ready", -25, 1, SkillReady},
  };
}

}  // namespace Tessera::Sounds
