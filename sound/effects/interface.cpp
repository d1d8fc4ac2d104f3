// Buttons, items, growth and games of luck. Light and short: some of these sound hundreds of times an hour.
#include "sound/effects/recipe.h"

namespace Tessera::Sounds {

namespace {

// The five notes of the game, one for each take: a run of the same sound climbs instead of hammering.
const char* Climbing(const Kit& kit, const std::vector<const char*>& notes) {
  return notes[size_t(kit.take) % notes.size()];
}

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
  const char* name = Climbing(kit, {"D5", "F#5", "A5", "B5"});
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

// A coin: the thumbnail flicks it, then the rim rings. The takes climb.
Stereo PickUp(Kit& kit) {
  const double pitch = Note(Climbing(kit, {"D6", "E6", "F#6", "A6", "B6"}));
  Canvas canvas;
  canvas.Put(0, Tone(0.05, Wave::Triangle, Constant(0.5 * pitch), Strike(0.001, 0.05)), -6);
  canvas.Put(0.045, Tone(0.24, Wave::Triangle, Constant(pitch), Strike(0.001, 0.26)), -1);
  canvas.Put(0.045, Struck(0.25, kCoinEdge, 2 * pitch, 0.4, kit.dice), -9);
  return canvas.In(kChamber, -17).Sound();
}

// A quest's goal is reached: a tick on the list, and a small reason to be proud.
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
  // Latch, lid, light.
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

// One tap of a small hammer: steel without its sting.
Mono Tap(Kit& kit, const char* name, double size) {
  return Filtered(Struck(0.55 * size, kThinBlade, Note(name), size, kit.dice), Filter::LowPass,
                  Constant(3200));
}

Stereo ItemUpgrade(Kit& kit) {
  // Two taps and the glow that answers.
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
  canvas.Put(0.09, Bent(0.5, Constant(Note("A6")), 1.41, Strike(0.001, 0.25) * 0.8, Strike(0.003, 0.55)), -3);
  canvas.Put(0.09, Struck(0.5, kGlassCup, Note("D6"), 0.6, kit.dice), -3);
  return canvas.In(kHall, -17).Sound();
}

// One tooth of a wheel passing the pointer.
Mono Tooth(Kit& kit, double hertz) {
  return Struck(0.035, kWoodBlock, hertz, 0.45, kit.dice);
}

Stereo Roulette(Kit& kit) {
  // Light runs round the board and slows down until it stops on a note of hope.
  Canvas canvas;
  double at = 0.0, pause = 0.032;
  for (int i = 0; at < 1.15; ++i) {
    const double pitch = Note(std::vector<std::string>{"D6", "E6", "F#6", "A6", "B6"}[size_t(i) % 5]);
    canvas.Put(at, Tone(0.05, Wave::Triangle, Constant(pitch), Strike(0.001, 0.055)), -6,
               0.6 * std::sin(0.8 * i));
    canvas.Put(at, Tooth(kit, 1500), -8);
    at += pause;
    pause *= 1.065;
  }
  canvas.Put(at, Chime(kit, "Celesta", {{0, "A5"}, {0.0, "D6", 104}}, 0.25), -1);
  return canvas.In(kChamber, -17).Sound();
}

Stereo SpinButton(Kit& kit) {
  // A big friendly arcade button: down, and back up.
  Canvas canvas;
  canvas.Put(0, Thump(210, 84, 0.09), -3);
  canvas.Put(0, Struck(0.07, kWoodBlock, 720, 1.0, kit.dice), -1);
  canvas.Put(0.1, Struck(0.05, kWoodBlock, 1250, 0.7, kit.dice), -6);
  canvas.Put(0.1, Tone(0.12, Wave::Sine, Glide(Note("A4"), Note("A5"), 0.05), Strike(0.003, 0.13)), -10);
  return canvas.In(kChamber, -18).Sound();
}

Stereo SpinPlay(Kit& kit) {
  // The wheel gathers speed for a second and a half, then the pointer catches it.
  Canvas canvas;
  double at = 0.0;
  while (at < 1.5) {
    canvas.Put(at, Tooth(kit, 1300 + 500 * at), -5 + 2 * at);
    at += 1.0 / (13.0 + 16.0 * at);
  }
  for (double pause = 0.045; pause < 0.11; pause *= 1.3) {
    canvas.Put(at, Tooth(kit, 1700), -2);
    at += pause;
  }
  const Curve rise = Pass(1.3, 1.8);
  canvas.Put(0, Whoosh(1.8, Line({{0, 260}, {1.5, 1300}, {1.8, 700}}), 1.1, rise, kit.dice), -11);
  canvas.Put(0, Tone(1.7, Wave::Triangle, Glide(Note("D4"), Note("D5"), 1.5), rise * 0.9), -19);
  return canvas.In(kChamber, -18).Sound();
}

Stereo SpinGold(Kit& kit) {
  // Coins pour out over a happy chord.
  Canvas canvas;
  for (int i = 0; i < 18; ++i) {
    const double at = 0.05 * i + 0.02 * kit.dice.Nudge() + 0.03;
    const double hertz = kit.dice.Between(1900, 3100), softer = kit.dice.Between(0, 4),
                 pan = kit.dice.Between(-0.7, 0.7);
    canvas.Put(at, Struck(0.3, kCoinEdge, hertz, 0.55, kit.dice), -8 - 0.35 * i - softer, pan);
  }
  canvas.Put(0, Chime(kit, "Celesta", Rising({"A5", "D6", "F#6", "A6", "D7"}, 0.08), 0.6), -3);
  canvas.Put(0, Chime(kit, "Glockenspiel", Rising({"A5", "D6", "F#6", "A6", "D7"}, 0.08), 0.6), -12);
  canvas.Put(0, Chime(kit, "Strings Pizzicato", {{0, "D4"}, {0.16, "A4"}, {0.32, "D5", 112}}, 0.4), -4);
  return canvas.In(kHall, -17).Sound();
}

}  // namespace

std::vector<Effect> InterfaceEffects() {
  return {{"Sound_Effect_Ui_Touch", -29, 1, Touch},        {"Sound_Ui_Button_Click", -28, 1, ButtonClick},
          {"Sound_Effect_Stat_Up_Button", -27, 4, StatUp}, {"Sound_Effect_Level_Up", -19, 1, LevelUp},
          {"Sound_Item_Success", -20, 1, ItemSuccess},     {"Sound_Item_Fail", -21, 1, ItemFail},
          {"Sound_Item_Pick_Up", -27, 5, PickUp},          {"Sound_Item_Open", -20, 1, ItemOpen},
          {"Sound_Goal_Reached", -21, 1, GoalReached},     {"Sound_Item_Upgrade", -20, 1, ItemUpgrade},
          {"Sound_Skill_Ready", -25, 1, SkillReady},       {"Sound_Roulette", -23, 1, Roulette},
          {"Sound_Spin_Button_Push", -22, 1, SpinButton},  {"Sound_Spin_Play", -22, 1, SpinPlay},
          {"Sound_Spin_Get_Gold", -19, 1, SpinGold}};
}

}  // namespace Tessera::Sounds
