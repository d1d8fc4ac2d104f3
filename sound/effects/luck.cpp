// Sounds of wheels and dice, and of a fairy's promotion or enchantment.
#include "sound/effects/recipe.h"

namespace Tessera::Sounds {

namespace {

// One tooth of a wheel passing the pointer.
Mono Tooth(Kit& kit, double hertz) {
  return Struck(0.035, kWoodBlock, hertz, 0.45, kit.dice);
}

Stereo Roulette(Kit& kit) {
  // Quick notes slow down, then a hopeful chime sounds.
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
  // The wheel gathers speed for a second and a half, then slows down.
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

// The pointer of a wheel slips over a tooth.
Stereo WheelTick(Kit& kit) {
  Canvas canvas;
  canvas.Put(0, Tooth(kit, 1500 + 130 * kit.take));
  canvas.Put(0, Pluck(0.05, 520 + 40 * kit.take, 0.06, 0.8, kit.dice), -7);
  return canvas.In(kChamber, -20).Sound();
}

// The last tooth passes, the pointer trembles, and a chime announces the prize.
Stereo WheelStop(Kit& kit) {
  Canvas canvas;
  canvas.Put(0, Tooth(kit, 1700), -2);
  for (int i = 0; i < 4; ++i)
    canvas.Put(0.05 + 0.035 * i, Pluck(0.06, 480, 0.07, 0.8, kit.dice), -7 - 3 * i, i % 2 == 0 ? 0.2 : -0.2);
  canvas.Put(0.08, Chime(kit, "Vibraphone", {{0, "A5", 100}, {0.09, "D6", 112}}, 0.5), -1);
  canvas.Put(0.17, Struck(0.7, kSmallBell, Note("D6"), 0.6, kit.dice), -9);
  return canvas.In(kHall, -18).Sound();
}

// Despite the name, this plays when a fairy is promoted or enchanted: a choir and bells.
Stereo DrawGreat(Kit& kit) {
  Canvas canvas;
  canvas.Put(0, Whoosh(0.4, Glide(600, 7000, 0.36), 1.6, Pass(0.34, 0.4), kit.dice), -12);
  canvas.Put(0.12,
             Chime(kit, "Choir Aahs", {{0, "D4", 100}, {0, "A4", 104}, {0, "D5", 108}, {0, "F#5", 108}}, 0.9),
             -4);
  canvas.Put(0.3, Chime(kit, "Tubular Bells", {{0, "D5", 112}, {0.16, "A5", 104}}, 0.9), -3);
  canvas.Put(0.3, Thump(220, 60, 0.3), -8);
  canvas.Put(0.34, Chime(kit, "Celesta", Rising({"F#6", "A6", "B6", "D7"}, 0.08), 0.6), -5);
  canvas.Put(0.5, Sparkle(kit, 0.9, 16), -11);
  return canvas.In(kHall, -13).Sound();
}

// The die rolls for one second and stops just when the screen shows its face.
Stereo DiceRoll(Kit& kit) {
  Canvas canvas;
  double at = 0.0, pause = 0.05;
  for (int i = 0; at < 0.94; ++i) {
    const double hertz = kit.dice.Between(820, 1500), softer = kit.dice.Between(0, 5);
    canvas.Put(at, Struck(0.05, kWoodBlock, hertz, 0.8, kit.dice), -2 - softer, 0.6 - 1.2 * at);
    canvas.Put(at, Thump(260, 130, 0.035), -10 - softer, 0.6 - 1.2 * at);
    at += pause * kit.dice.Between(0.75, 1.25);
    pause *= 1.09;
  }
  canvas.Put(1.0, Struck(0.09, kWoodBlock, Note("D5"), 1.1, kit.dice));
  canvas.Put(1.0, Thump(240, 110, 0.07), -4);
  return canvas.In(kChamber, -15).Sound();
}

// The token hops to the next field. There is a take for each step of the longest move, each higher than the
// last.
Stereo DiceStep(Kit& kit) {
  const char* name = Climbing(kit, {"D5", "E5", "F#5", "A5", "B5", "D6"});
  Canvas canvas;
  canvas.Put(0, Tone(0.09, Wave::Sine, Glide(300, 620, 0.08), Pass(0.05, 0.09)), -10);
  canvas.Put(0.08, Chime(kit, "Marimba", {{0, name, 104}}, 0.2));
  canvas.Put(0.08, Struck(0.04, kWoodBlock, 900, 0.6, kit.dice), -9);
  return canvas.In(kChamber, -17).Sound();
}

}  // namespace

std::vector<Effect> LuckEffects() {
  return {{"Sound_Roulette", -23, 1, Roulette},    {"Sound_Spin_Button_Push", -22, 1, SpinButton},
          {"Sound_Spin_Play", -22, 1, SpinPlay},   {"Sound_Spin_Get_Gold", -19, 1, SpinGold},
          {"Sound_Wheel_Tick", -28, 3, WheelTick}, {"Sound_Wheel_Stop", -22, 1, WheelStop},
          {"Sound_Draw_Great", -18, 1, DrawGreat}, {"Sound_Dice_Roll", -23, 3, DiceRoll},
          {"Sound_Dice_Step", -25, 6, DiceStep}};
}

}  // namespace Tessera::Sounds
