// Sounds of ordinary fights. The player hears them for hours, so each has several takes.
#include "sound/effects/recipe.h"

namespace Tessera::Sounds {

namespace {

Stereo SlashUp(Kit& kit) {
  const double tune = 1.0 + 0.05 * kit.dice.Nudge();
  Canvas canvas;
  canvas.Put(0, Swing(kit, 0.17, 1900 * tune), 0, -0.2);
  canvas.Put(0.05, Clang(kit, 1180 * tune, 0.3), -12, 0.1);
  return canvas.In(kChamber, -15).Sound();
}

Stereo SlashDown(Kit& kit) {
  const double tune = 1.0 + 0.05 * kit.dice.Nudge();
  Canvas canvas;
  canvas.Put(0, Swing(kit, 0.19, 1500 * tune), 0, 0.2);
  canvas.Put(0.06, Clang(kit, 940 * tune, 0.34), -11, -0.1);
  canvas.Put(0.07, Thump(210, 95, 0.07), -9);
  return canvas.In(kChamber, -15).Sound();
}

// The heaviest of the three basic attacks.
Stereo SlashHeavy(Kit& kit) {
  const double tune = 1.0 + 0.05 * kit.dice.Nudge();
  Canvas canvas;
  canvas.Put(0, Swing(kit, 0.24, 1200 * tune));
  canvas.Put(0.09, Clang(kit, 760 * tune, 0.55), -8);
  canvas.Put(0.09, Thump(240, 70, 0.13), -3);
  canvas.Put(0.09, Puff(kit, 0.12, 3200), -9);
  return canvas.In(kChamber, -13).Sound();
}

Stereo MonsterHit(Kit& kit) {
  const double tune = std::exp2((kit.take - 1.5) * 0.12);
  Canvas canvas;
  canvas.Put(0, Thump(330 * tune, 120 * tune, 0.09), -3);
  canvas.Put(0, Puff(kit, 0.07, 5200 * tune), -2);
  canvas.Put(0.002, Struck(0.08, kStoneSlab, 620 * tune, 0.7, kit.dice), -2);
  return canvas.In(kChamber, -18).Sound();
}

// A defeated monster bursts into a cloud with a "pop".
Stereo MonsterDie(Kit& kit) {
  const double tune = std::exp2((kit.take - 1.5) * 0.16);
  Canvas canvas;
  canvas.Put(0, Tone(0.2, Wave::Triangle, Glide(720 * tune, 230 * tune, 0.16), Strike(0.003, 0.22)), -6);
  canvas.Put(0.1, Tone(0.05, Wave::Sine, Glide(380 * tune, 1250 * tune, 0.035), Strike(0.001, 0.06)));
  canvas.Put(0.11, Puff(kit, 0.3, 3800), -3);
  return canvas.In(kChamber, -15).Sound();
}

// The deep blow that starts together with a critical hit. `tier` 1 to 3: critical, super, hyper.
Stereo CriticalHit(Kit& kit, int tier) {
  const double weight = 0.13 + 0.06 * tier, tune = std::exp2((kit.take - 1.5) * 0.12);
  Canvas canvas;
  canvas.Put(0, Thump(360 * tune, (90 - 8 * tier) * tune, weight));
  canvas.Put(0, Distorted(Struck(0.16, kStoneSlab, (560 - 50 * tier) * tune, 0.9 + 0.3 * tier, kit.dice), 3),
             -8);
  canvas.Put(0, Filtered(Noise(0.05, Strike(0.0003, 0.045), kit.dice), Filter::HighPass, Constant(2600)),
             -18 + 4 * tier);
  canvas.Put(0.004, Puff(kit, 0.1 + 0.07 * tier, 4200 + 900 * tier), -3);
  if (tier > 1)
    canvas.Put(0.02, Struck(0.5, kSmallBell, Note(tier == 2 ? "A5" : "D6"), 0.45, kit.dice), -17 + tier);
  if (tier > 2) canvas.Put(0.07, Thump(210, 50, 0.3), -6);
  return canvas.In(kHall, -19 + tier).Sound();
}

}  // namespace

std::vector<Effect> BattleEffects() {
  return {{"Sound_Hit1", -26, 3, SlashUp},
          {"Sound_Hit2", -26, 3, SlashDown},
          {"Sound_Hit3", -24, 3, SlashHeavy},
          {"Sound_Get_Hit", -32, 4, MonsterHit},
          {"Sound_Monster_Die", -27, 4, MonsterDie},
          {"Sound_Critical1", -28, 4, [](Kit& kit) { return CriticalHit(kit, 1); }},
          {"Sound_Critical2", -25, 4, [](Kit& kit) { return CriticalHit(kit, 2); }},
          {"Sound_Critical3", -21, 4, [](Kit& kit) { return CriticalHit(kit, 3); }}};
}

}  // namespace Tessera::Sounds
