// The everyday fight. These sound several times a second for hours: soft edges, little treble, many takes.
#include "sound/effects/recipe.h"

namespace Tessera::Sounds {

namespace {

Stereo SlashUp(Kit& kit) {
  const double tune = 1.0 + 0.05 * kit.dice.Nudge();
  Canvas canvas;
  canvas.Put(0, Swing(kit, 0.17, 2600 * tune), 0, -0.2);
  canvas.Put(0.05, Clang(kit, 1180 * tune, 0.3), -12, 0.1);
  return canvas.In(kChamber, -15).Sound();
}

Stereo SlashDown(Kit& kit) {
  const double tune = 1.0 + 0.05 * kit.dice.Nudge();
  Canvas canvas;
  canvas.Put(0, Swing(kit, 0.19, 1900 * tune), 0, 0.2);
  canvas.Put(0.06, Clang(kit, 940 * tune, 0.34), -11, -0.1);
  canvas.Put(0.07, Thump(210, 95, 0.07), -9);
  return canvas.In(kChamber, -15).Sound();
}

// The third blow of the combination carries the weight.
Stereo SlashHeavy(Kit& kit) {
  const double tune = 1.0 + 0.05 * kit.dice.Nudge();
  Canvas canvas;
  canvas.Put(0, Swing(kit, 0.24, 1500 * tune));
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

// A storybook monster does not die: it goes "pop" and is a cloud.
Stereo MonsterDie(Kit& kit) {
  const double tune = std::exp2((kit.take - 1.5) * 0.16);
  Canvas canvas;
  canvas.Put(0, Tone(0.2, Wave::Triangle, Glide(720 * tune, 230 * tune, 0.16), Strike(0.003, 0.22)), -6);
  canvas.Put(0.1, Tone(0.05, Wave::Sine, Glide(380 * tune, 1250 * tune, 0.035), Strike(0.001, 0.06)));
  canvas.Put(0.11, Puff(kit, 0.3, 3800), -3);
  return canvas.In(kChamber, -15).Sound();
}

// The deep blow under a critical hit, at the start of the hold. `tier` 1 to 3: critical, super, hyper.
Stereo CriticalHit(Kit& kit, int tier) {
  const double weight = 0.13 + 0.06 * tier;
  Canvas canvas;
  canvas.Put(0, Thump(360, 90 - 8 * tier, weight));
  canvas.Put(0, Driven(Struck(0.16, kStoneSlab, 560 - 50 * tier, 0.9 + 0.3 * tier, kit.dice), 3), -8);
  canvas.Put(0, Filtered(Noise(0.05, Strike(0.0003, 0.045), kit.dice), Filter::HighPass, Constant(2600)), -6);
  canvas.Put(0.004, Puff(kit, 0.1 + 0.07 * tier, 4200 + 900 * tier), -3);
  if (tier > 1)
    canvas.Put(0.02, Struck(0.5, kSmallBell, Note(tier == 2 ? "A5" : "D6"), 0.45, kit.dice), -17 + tier);
  if (tier > 2) canvas.Put(0.07, Thump(210, 50, 0.3), -6);
  return canvas.In(kHall, -19 + tier).Sound();
}

// He comes down: the whole meadow jumps, then gravel trickles.
Stereo BossLand(Kit& kit) {
  Canvas canvas;
  canvas.Put(0, Thump(280, 48, 0.45));
  canvas.Put(0, Driven(Struck(0.4, kStoneSlab, 460, 2.2, kit.dice), 4), -8);
  canvas.Put(0, Puff(kit, 0.6, 7500));
  canvas.Put(0.012, Struck(0.3, kWoodBlock, Note("D4"), 2.2, kit.dice), -8);
  canvas.Put(0.13, Thump(170, 60, 0.16), -8);  // the bounce
  for (int i = 0; i < 9; ++i) {
    const double at = 0.16 + 0.055 * i + 0.02 * kit.dice.Nudge(), hertz = kit.dice.Between(900, 2400),
                 pan = kit.dice.Between(-0.8, 0.8);
    canvas.Put(at, Struck(0.06, kStoneSlab, hertz, 0.5, kit.dice), -13 - 1.3 * i, pan);
  }
  return canvas.In(kCavern, -15).Sound();
}

// A big throat with a small temper: "grrr-OAW". The voice slides home to D, A or B.
Stereo BossGrowl(Kit& kit) {
  const double tune = kit.take == 0 ? 1.0 : kit.take == 1 ? Note("A2") / Note("D3") : Note("B2") / Note("D3");
  const double seconds = 0.75;
  const Curve pitch = Line({{0, 98 * tune}, {0.2, 118 * tune}, {0.34, 196 * tune}, {0.75, 146.8 * tune}});
  const Curve life = Line({{0, 0}, {0.04, 0.5}, {0.24, 0.6}, {0.34, 1}, {0.55, 0.75}, {0.75, 0}});
  const Curve rattle = [](double t) {
    return 1.0 - (t < 0.28 ? 0.65 : 0.25) * (0.5 + 0.5 * std::sin(2.0 * std::numbers::pi * 27.0 * t));
  };
  Mono voice = Tone(seconds, Wave::Saw, Waver(pitch, 31, 0.03), life * rattle);
  const Mono breath = Noise(seconds, life * 0.35, kit.dice);
  for (size_t i = 0; i < voice.size(); ++i) voice[i] += breath[i];
  voice = Driven(std::move(voice), 2.5);
  // The mouth opens and closes: two resonances move as in "oh-ah-oo".
  const Mono mouth = Filtered(voice, Filter::BandPass, Line({{0, 380}, {0.34, 860}, {0.75, 420}}), 3.5);
  const Mono tongue = Filtered(voice, Filter::BandPass, Line({{0, 1000}, {0.34, 1500}, {0.75, 900}}), 5);
  Canvas canvas;
  canvas.Put(0, mouth);
  canvas.Put(0, tongue, -5);
  canvas.Put(0, Filtered(voice, Filter::HighPass, Constant(2600)), -15);
  canvas.Put(0, Filtered(voice, Filter::LowPass, Constant(260)), -6);
  return canvas.In(kCavern, -16).Sound();
}

Stereo BossDie(Kit& kit) {
  Canvas canvas;
  // It staggers, falls and bursts into light.
  for (int i = 0; i < 3; ++i) {
    canvas.Put(0.15 * i, Thump(200 - 20 * i, 62, 0.16), -5 + i);
    canvas.Put(0.15 * i, Puff(kit, 0.16, 2600), -8 + i, 0.4 * (i - 1));
  }
  Mono groan = Tone(0.75, Wave::Saw, Waver(Glide(190, 58, 0.7), 11, 0.05), Pass(0.12, 0.75));
  canvas.Put(0, Filtered(std::move(groan), Filter::LowPass, Glide(1500, 260, 0.7), 1.6), -8);
  canvas.Put(0.5, Thump(150, 38, 0.6));
  canvas.Put(0.5, Puff(kit, 0.9, 5200), -2);
  canvas.Put(0.5, Driven(Struck(0.5, kStoneSlab, 150, 2.2, kit.dice), 2), -7);
  canvas.Put(0.58, Chime(kit, "Harp", Rising({"D5", "F#5", "A5", "D6", "F#6", "A6"}, 0.05), 1.0), -9);
  canvas.Put(0.7, Sparkle(kit, 0.9, 18), -12);
  return canvas.In(kCavern, -13).Sound();
}

}  // namespace

std::vector<Effect> BattleEffects() {
  return {{"Sound_Hit1", -26, 3, SlashUp},
          {"Sound_Hit2", -26, 3, SlashDown},
          {"Sound_Hit3", -24, 3, SlashHeavy},
          {"Sound_Get_Hit", -27, 4, MonsterHit},
          {"Sound_Monster_Die", -25, 4, MonsterDie},
          {"Sound_Boss_Die", -17, 1, BossDie},
          {"Sound_Boss_Land", -18, 1, BossLand},
          {"Sound_Boss_Growl", -20, 3, BossGrowl},
          {"Sound_Critical1", -23, 1, [](Kit& kit) { return CriticalHit(kit, 1); }},
          {"Sound_Critical2", -21, 1, [](Kit& kit) { return CriticalHit(kit, 2); }},
          {"Sound_Critical3", -19, 1, [](Kit& kit) { return CriticalHit(kit, 3); }}};
}

}  // namespace Tessera::Sounds
