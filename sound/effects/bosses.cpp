// Sounds of bosses: their entrances, growl and death. The entrances follow the timing of the animations in
// content/motion/monster.json.
#include "sound/effects/recipe.h"

namespace Tessera::Sounds {

namespace {

// The boss lands with a heavy impact and a bounce, then gravel trickles.
Stereo BossLand(Kit& kit) {
  Canvas canvas;
  canvas.Put(0, Thump(280, 48, 0.45));
  canvas.Put(0, Distorted(Struck(0.4, kStoneSlab, 460, 2.2, kit.dice), 4), -8);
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

// A deep, grumpy growl: "grrr-OAW". It ends on D, A or B.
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
  voice = Distorted(std::move(voice), 2.5);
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
  // The boss staggers, falls and bursts into light.
  for (int i = 0; i < 3; ++i) {
    canvas.Put(0.15 * i, Thump(200 - 20 * i, 62, 0.16), -5 + i);
    canvas.Put(0.15 * i, Puff(kit, 0.16, 2600), -8 + i, 0.4 * (i - 1));
  }
  Mono groan = Tone(0.75, Wave::Saw, Waver(Glide(190, 58, 0.7), 11, 0.05), Pass(0.12, 0.75));
  canvas.Put(0, Filtered(std::move(groan), Filter::LowPass, Glide(1500, 260, 0.7), 1.6), -8);
  canvas.Put(0.5, Thump(150, 38, 0.6));
  canvas.Put(0.5, Puff(kit, 0.9, 5200), -2);
  canvas.Put(0.5, Distorted(Struck(0.5, kStoneSlab, 150, 2.2, kit.dice), 2), -7);
  canvas.Put(0.58, Chime(kit, "Harp", Rising({"D5", "F#5", "A5", "D6", "F#6", "A6"}, 0.05), 1.0), -9);
  canvas.Put(0.7, Sparkle(kit, 0.9, 18), -12);
  return canvas.In(kCavern, -13).Sound();
}

// Adds the impact of something heavy on the ground. A higher `weight` sounds deeper and longer.
void PutStomp(Canvas& canvas, Kit& kit, double at, double weight, double decibels) {
  canvas.Put(at, Thump(360, 110 - 25 * weight, 0.09 + 0.12 * weight), decibels - 1);
  canvas.Put(at, Distorted(Struck(0.16, kStoneSlab, 640 - 110 * weight, 1 + weight, kit.dice), 3),
             decibels - 2);
  canvas.Put(at, Puff(kit, 0.16 + 0.2 * weight, 6000), decibels - 1);
}

// The boss rolls head over heels for half a second, then lands upright.
Stereo BossTumble(Kit& kit) {
  Canvas canvas;
  for (int i = 0; i < 5; ++i) {
    canvas.Put(0.11 * i, Struck(0.1, kWoodBlock, 330 + 70 * (i % 2), 1.8, kit.dice), -7 + i, -0.6 + 0.15 * i);
    canvas.Put(0.11 * i, Thump(230, 100, 0.07), -8 + i, -0.6 + 0.15 * i);
  }
  canvas.Put(0, Whoosh(0.55, Glide(420, 1900, 0.5), 1.2, Pass(0.45, 0.55), kit.dice), -9);
  PutStomp(canvas, kit, 0.8, 0.6, 0);
  return canvas.In(kHall, -16).Sound();
}

// The ground bulges for half a second, then the boss shoots out of it.
Stereo BossGrow(Kit& kit) {
  Canvas canvas;
  canvas.Put(0, Crackle(0.5, Line({{0, 60}, {0.45, 700}}), Pass(0.42, 0.5), kit.dice), -8);
  canvas.Put(0, Filtered(Noise(0.5, Pass(0.42, 0.5), kit.dice), Filter::LowPass, Glide(260, 1300, 0.45), 1.6),
             -4);
  canvas.Put(0.5, Tone(0.24, Wave::Triangle, Waver(Glide(150, 880, 0.2), 15, 0.04), Pass(0.18, 0.24)), -4);
  canvas.Put(0.7, Tone(0.05, Wave::Sine, Glide(420, 1300, 0.03), Strike(0.001, 0.06)), -2);
  PutStomp(canvas, kit, 0.72, 0.5, -2);
  return canvas.In(kHall, -16).Sound();
}

// The boss glides from side to side and down like a leaf, whistling.
Stereo BossGlide(Kit& kit) {
  Canvas canvas;
  const double turns[] = {0.0, 0.5, 0.95};
  for (int i = 0; i < 3; ++i)
    canvas.Put(
        turns[i],
        Whoosh(0.52, Line({{0, 800}, {0.26, 2600 - 500 * i}, {0.52, 700}}), 1.5, Pass(0.26, 0.52), kit.dice),
        -4, i == 1 ? 0.7 : -0.7);
  const Curve fall = Waver(Line({{0, 1320}, {0.55, 990}, {1.0, 1110}, {1.35, 587}}), 6, 0.015);
  canvas.Put(0, Tone(1.35, Wave::Sine, fall, Line({{0, 0}, {0.2, 0.8}, {1.1, 0.8}, {1.35, 0}})), -11);
  PutStomp(canvas, kit, 1.36, 0.3, -3);
  return canvas.In(kHall, -16).Sound();
}

// The boss rides in fast and brakes with a squeal.
Stereo BossRide(Kit& kit) {
  Canvas canvas;
  for (int i = 0; i < 9; ++i)
    canvas.Put(0.05 * i, Struck(0.06, kWoodBlock, 380 + 90 * (i % 2), 1.1, kit.dice), -10 + 0.7 * i,
               -0.8 + 0.1 * i);
  canvas.Put(0, Filtered(Noise(0.5, Pass(0.44, 0.5), kit.dice), Filter::BandPass, Glide(260, 820, 0.45), 1.1),
             -4);
  const Curve squeal = Waver(Line({{0, 1560}, {0.2, 1175}}), 37, 0.03);
  canvas.Put(0.45,
             Filtered(Tone(0.22, Wave::Saw, squeal, Pass(0.05, 0.22)), Filter::BandPass, Constant(2400), 1.5),
             -7);
  PutStomp(canvas, kit, 0.66, 0.5, 0);
  canvas.Put(0.72, Struck(0.3, kShieldPlate, 300, 0.8, kit.dice), -6);
  return canvas.In(kHall, -16).Sound();
}

// Two heavy steps with a pause between them. The animation's third landing is silent.
Stereo BossStep(Kit& kit) {
  Canvas canvas;
  PutStomp(canvas, kit, 0.28, 0.7, -3);
  PutStomp(canvas, kit, 0.83, 0.9, 0);
  for (double at : {0.28, 0.83})
    for (int i = 0; i < 4; ++i)
      canvas.Put(at + 0.09 + 0.05 * i, Struck(0.05, kGlassCup, 1900 + 320 * i, 0.2, kit.dice), -16 - i,
                 0.4 * (i % 3 - 1));
  return canvas.In(kCavern, -15).Sound();
}

// The boss waits, then the things that it wears fall onto it one after the other.
Stereo BossPile(Kit& kit) {
  Canvas canvas;
  canvas.Put(0.25, Tone(0.4, Wave::Sine, Glide(1500, 620, 0.4), Pass(0.36, 0.4)), -12);
  PutStomp(canvas, kit, 0.65, 0.5, -2);
  canvas.Put(0.65, Struck(0.3, kShieldPlate, 260, 0.9, kit.dice), -5, -0.3);
  PutStomp(canvas, kit, 0.95, 0.3, -1);
  canvas.Put(0.95, Struck(0.16, kWoodBlock, 420, 1.8, kit.dice), -3, 0.3);
  canvas.Put(1.15, Struck(0.2, kCoinEdge, 1150, 0.5, kit.dice), -8, 0.5);  // a last, small piece
  return canvas.In(kHall, -16).Sound();
}

}  // namespace

std::vector<Effect> BossEffects() {
  return {{"Sound_Boss_Land", -18, 1, BossLand}, {"Sound_Boss_Tumble", -19, 1, BossTumble},
          {"Sound_Boss_Grow", -19, 1, BossGrow}, {"Sound_Boss_Glide", -20, 1, BossGlide},
          {"Sound_Boss_Ride", -19, 1, BossRide}, {"Sound_Boss_Step", -18, 1, BossStep},
          {"Sound_Boss_Pile", -19, 1, BossPile}, {"Sound_Boss_Growl", -20, 3, BossGrowl},
          {"Sound_Boss_Die", -17, 1, BossDie}};
}

}  // namespace Tessera::Sounds
