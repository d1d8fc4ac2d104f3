// The sounds of active skills, such as Sound_Skill_05 for the skill Item_Skill_Active_05. So far, the game
// doesn't play Sound_Skill_10_2, 14, 15_1 or 15_2.
#include "sound/effects/recipe.h"

namespace Tessera::Sounds {

namespace {

Stereo Dash(Kit& kit) {
  const double highest = 2000 + 300 * kit.take;
  Canvas canvas;
  canvas.Put(0, Thump(260, 110, 0.08), -5);
  canvas.Put(0, Whoosh(0.42, Line({{0, 500}, {0.1, highest}, {0.42, 600}}), 1.5, Pass(0.1, 0.42), kit.dice));
  canvas.Put(0.03, Tone(0.25, Wave::Triangle, Glide(Note("D5"), Note("D6"), 0.12), Strike(0.02, 0.25)), -17);
  return canvas.In(kChamber, -13).Sound();
}

// A jolt of lightning: a tearing start and nervous crackle.
Mono Bolt(Kit& kit, double seconds) {
  Mono spark = Crackle(seconds, Line({{0, 2400}, {0.3 * seconds, 900}, {seconds, 150}}),
                       Strike(0.001, 1.3 * seconds), kit.dice);
  spark = Filtered(std::move(spark), Filter::BandPass, Line({{0, 5200}, {seconds, 2600}}), 0.9);
  Mono buzz = Tone(seconds, Wave::Saw, Waver(Constant(118), 31, 0.25), Strike(0.002, 0.8 * seconds));
  buzz = Filtered(std::move(buzz), Filter::HighPass, Constant(900), 0.8);
  for (size_t i = 0; i < spark.size(); ++i) spark[i] = 3.0f * spark[i] + 0.5f * buzz[i];
  return Distorted(std::move(spark), 2.5);
}

Stereo LightningCircle(Kit& kit) {
  Canvas canvas;
  for (int i = 0; i < 3; ++i) {
    const double at = 0.3 * i, side = i == 1 ? 0.55 : -0.45 + 0.45 * i;
    canvas.Put(at, Swing(kit, 0.3, 1700 + 250 * i), -7, side);
    canvas.Put(at + 0.06, Bolt(kit, 0.34), -3, -side);
    canvas.Put(at + 0.06, Thump(180, 60, 0.16), -4);
  }
  return canvas.In(kHall, -17).Sound();
}

// The hero charges through the enemies: running steps, then a clash of metal.
Stereo Rush(Kit& kit) {
  Canvas canvas;
  canvas.Put(0, Whoosh(0.62, Line({{0, 300}, {0.5, 2100}, {0.62, 900}}), 1.2, Pass(0.48, 0.62), kit.dice),
             -4);
  for (int i = 0; i < 5; ++i) canvas.Put(0.05 + 0.1 * i, Thump(130, 70, 0.07), -11 + i);
  canvas.Put(0.52, Struck(0.6, kShieldPlate, 392, 1.3, kit.dice), -4);
  canvas.Put(0.52, Thump(230, 55, 0.24));
  canvas.Put(0.52, Puff(kit, 0.3, 4200), -7);
  return canvas.In(kHall, -16).Sound();
}

// Two cuts, there and back, a fifth of a second apart.
Stereo DoubleSlash(Kit& kit) {
  Canvas canvas;
  canvas.Put(0, Swing(kit, 0.2, 3000), 0, -0.5);
  canvas.Put(0.06, Clang(kit, 1320, 0.5), -9, -0.3);
  canvas.Put(0.2, Swing(kit, 0.24, 2300), 0, 0.5);
  canvas.Put(0.27, Clang(kit, 990, 0.8), -7, 0.3);
  canvas.Put(0.27, Thump(240, 80, 0.14), -5);
  return canvas.In(kHall, -16).Sound();
}

// Three bursts of fire, each deeper and larger than the last.
Stereo WallOfFire(Kit& kit) {
  Canvas canvas;
  for (int i = 0; i < 3; ++i) {
    const double at = 0.33 * i, seconds = 0.34 + 0.14 * i, pan = 0.35 * (i - 1);
    const Curve flare = Strike(0.012, 1.1 * seconds);
    canvas.Put(at, Thump(300 - 30 * i, 80 - 12 * i, 0.14 + 0.07 * i), -5 + i);
    // The flame catches with a "fwoo": a band of noise that jumps up and then sinks.
    const Curve path = Line({{0, 500}, {0.05, 2600 - 300 * i}, {seconds, 380}});
    canvas.Put(at, Whoosh(seconds, path, 0.9, Waver(flare, 19, 0.3), kit.dice), 0, pan);
    canvas.Put(at, Filtered(Noise(0.08, Strike(0.001, 0.09), kit.dice), Filter::HighPass, Constant(3000)),
               -11, pan);
    canvas.Put(at + 0.04, Crackle(seconds, Line({{0, 420}, {seconds, 50}}), flare, kit.dice), -12, -pan);
  }
  return canvas.In(kHall, -16).Sound();
}

// Eight quick cuts, then a heavy one.
Stereo Flurry(Kit& kit) {
  Canvas canvas;
  for (int i = 0; i < 8; ++i) {
    const double at = 0.1 * i + 0.008 * kit.dice.Nudge(), side = i % 2 == 0 ? -0.6 : 0.6;
    canvas.Put(at, Swing(kit, 0.13, 2300 + 230 * i), -4, side);
    canvas.Put(at + 0.035, Struck(0.18, kThinBlade, 1050 + 85 * i, 0.45, kit.dice), -12, -side);
  }
  canvas.Put(0.82, Clang(kit, 880, 0.8), -6);
  canvas.Put(0.82, Thump(250, 70, 0.18), -2);
  return canvas.In(kHall, -17).Sound();
}

// Swords fly off one after the other and burst where they land.
Stereo SwordThrow(Kit& kit) {
  Canvas canvas;
  for (int i = 0; i < 5; ++i) {
    const double at = 0.1 * (i + 1), side = -0.6 + 0.3 * i;
    canvas.Put(at, Whoosh(0.26, Glide(4800, 1500, 0.24), 3.0, Pass(0.05, 0.26), kit.dice), -5, side);
    canvas.Put(at, Struck(0.2, kThinBlade, 1500 + 110 * i, 0.5, kit.dice), -13, side);
    canvas.Put(
        at + 0.3,
        Struck(0.25, kGlassCup, Note(std::vector<std::string>{"D6", "E6", "F#6", "A6", "B6"}[size_t(i)]), 0.4,
               kit.dice),
        -9, side);
    canvas.Put(at + 0.3, Thump(300, 100, 0.08), -5, side);
  }
  return canvas.In(kHall, -17).Sound();
}

// A pull that grows for half a second, a very short silence, and a heavy impact.
Stereo Gravity(Kit& kit) {
  Canvas canvas;
  const Curve pull = [](double t) { return t < 0.5 ? std::pow(t / 0.5, 2.2) : 0.0; };
  canvas.Put(0, Filtered(Noise(0.5, pull, kit.dice), Filter::LowPass, Glide(260, 3600, 0.5), 2.2), -7);
  canvas.Put(0, FrequencyModulated(0.5, Waver(Glide(620, 140, 0.5), 17, 0.06), 0.5, Constant(2.5), pull), -3);
  canvas.Put(0.53, Thump(150, 42, 0.7), -1);
  canvas.Put(
      0.53, FrequencyModulated(0.6, Glide(520, 110, 0.4), 1.51, Strike(0.002, 0.5) * 3.0, Strike(0.002, 0.6)),
      -4);
  canvas.Put(0.53, Puff(kit, 0.5, 3600), -2);
  return canvas.In(kCavern, -15).Sound();
}

// Three seconds of storm that circles the listener.
Stereo Tornado(Kit& kit) {
  constexpr double seconds = 3.1;
  const Curve life = Line({{0, 0}, {0.25, 1}, {2.3, 0.85}, {seconds, 0}});
  const auto wind = [&](double turn, double hertz, double focus) {
    const Curve path = [=](double t) {
      return hertz * (1.0 + 0.45 * std::sin(2.0 * std::numbers::pi * (1.9 * t + turn)));
    };
    const Curve gust = [=](double t) {
      return life(t) * (0.6 + 0.4 * std::sin(2.0 * std::numbers::pi * (1.9 * t + turn)));
    };
    return Whoosh(seconds, path, focus, gust, kit.dice);
  };
  Canvas canvas;
  canvas.Put(0, wind(0.0, 900, 2.4), -2, -0.75);
  canvas.Put(0, wind(0.5, 950, 2.4), -2, 0.75);
  canvas.Put(0, wind(0.25, 2600, 4.0), -12, 0.0);
  canvas.Put(0, wind(0.0, 210, 1.2), -5, 0.0);
  return canvas.In(kHall, -20).Sound();
}

// Space cracks like thin ice. The skill plays this twice in quick succession.
Stereo SpaceCrack(Kit& kit) {
  Canvas canvas;
  canvas.Put(
      0, FrequencyModulated(0.3, Glide(2400, 260, 0.14), 2.76, Strike(0.001, 0.2) * 5.0, Strike(0.001, 0.28)),
      -4);
  canvas.Put(0, Thump(260, 60, 0.2), -1);
  canvas.Put(0.01, Struck(0.4, kGlassCup, Note("B5"), 0.6, kit.dice), -9);
  return canvas.In(kHall, -14).Sound();
}

Stereo SpaceCollapse(Kit& kit) {
  Canvas canvas;
  canvas.Put(
      0, FrequencyModulated(0.5, Glide(320, 1900, 0.3), 1.41, Line({{0, 6}, {0.3, 1}}), Pass(0.28, 0.4)), -7);
  canvas.Put(0.3, Thump(190, 38, 0.5));
  canvas.Put(0.3, Puff(kit, 0.4, 3000), -6);
  canvas.Put(0.3, Struck(0.7, kGlassCup, Note("D5"), 0.9, kit.dice), -10);
  return canvas.In(kCavern, -14).Sound();
}

// The hero blinks away, then ten quick cuts come from all sides.
Stereo BlinkStrike(Kit& kit) {
  Canvas canvas;
  canvas.Put(0, Tone(0.1, Wave::Sine, Glide(Note("D5"), Note("D7"), 0.08), Pass(0.06, 0.1)), -5);
  canvas.Put(0.1, Tone(0.12, Wave::Sine, Glide(Note("A6"), Note("A5"), 0.1), Strike(0.002, 0.14)), -8);
  for (int i = 0; i < 10; ++i) {
    const double hertz = 3600 + 900 * kit.dice.Nudge(), pan = kit.dice.Between(-0.9, 0.9);
    canvas.Put(0.16 + 0.032 * i, Swing(kit, 0.09, hertz), -6, pan);
  }
  canvas.Put(0.52, Clang(kit, 1170, 0.9), -5);
  canvas.Put(0.52, Thump(280, 70, 0.2), -1);
  return canvas.In(kHall, -16).Sound();
}

Stereo TakeAim(Kit&) {
  Canvas canvas;
  for (int i = 0; i < 2; ++i)
    canvas.Put(0.055 * i, Tone(0.05, Wave::Square, Constant(Note(i == 0 ? "A5" : "D6")), Strike(0.002, 0.06)),
               -6);
  return canvas.In(kChamber, -18).Sound();
}

Stereo AimedBlast(Kit& kit) {
  Canvas canvas;
  canvas.Put(0, Tone(0.12, Wave::Saw, Glide(2600, 180, 0.11), Strike(0.001, 0.14)), -8);
  canvas.Put(0.05, Thump(230, 60, 0.35), -2);
  canvas.Put(0.05, Puff(kit, 0.5, 6500));
  canvas.Put(0.07, Crackle(0.5, Line({{0, 900}, {0.5, 60}}), Strike(0.001, 0.5), kit.dice), -13);
  return canvas.In(kHall, -15).Sound();
}

// Swords fall from the sky: a whistle from above, then steel in the ground.
Stereo SwordDrop(Kit& kit) {
  Canvas canvas;
  canvas.Put(0, Tone(0.34, Wave::Sine, Waver(Glide(2500, 820, 0.34), 30, 0.01), Pass(0.3, 0.34)), -15);
  canvas.Put(0, Whoosh(0.36, Glide(5200, 1100, 0.34), 2.2, Pass(0.31, 0.36), kit.dice), -6);
  canvas.Put(0.34, Clang(kit, 523, 1.6), -4);
  canvas.Put(0.34, Thump(180, 42, 0.45));
  canvas.Put(0.34, Struck(0.25, kStoneSlab, 210, 1.4, kit.dice), -6);
  canvas.Put(0.36, Puff(kit, 0.4, 2400), -8);
  return canvas.In(kHall, -14).Sound();
}

// Frost grows and shatters.
Stereo Frost(Kit& kit) {
  Canvas canvas;
  for (int i = 0; i < 7; ++i)
    canvas.Put(0.045 * i, Struck(0.2, kGlassCup, 1500 + 320 * i, 0.3, kit.dice), -12 + i, 0.25 * (i - 3));
  canvas.Put(0, Whoosh(0.4, Glide(2400, 8200, 0.36), 2.6, Pass(0.33, 0.4), kit.dice), -11);
  canvas.Put(0.36, Thump(220, 70, 0.2), -3);
  for (int i = 0; i < 12; ++i) {
    const double at = 0.36 + 0.03 * i * kit.dice.Between(0.4, 1);
    const double hertz = kit.dice.Between(1300, 4600), pan = kit.dice.Between(-0.8, 0.8);
    canvas.Put(at, Struck(0.3, kGlassCup, hertz, 0.4, kit.dice), -5 - i, pan);
  }
  return canvas.In(kHall, -15).Sound();
}

Stereo FireGather(Kit& kit) {
  Canvas canvas;
  const Curve grow = Pass(0.42, 0.52);
  canvas.Put(0, Filtered(Noise(0.52, grow, kit.dice), Filter::LowPass, Glide(300, 2600, 0.45), 1.4), -1);
  canvas.Put(0, Crackle(0.52, Constant(160), grow, kit.dice), -9);
  canvas.Put(0, Tone(0.52, Wave::Triangle, Glide(Note("D3"), Note("A3"), 0.45), grow), -8);
  return canvas.In(kHall, -18).Sound();
}

Stereo FireBurst(Kit& kit) {
  Canvas canvas;
  canvas.Put(0, Thump(170, 36, 0.6));
  canvas.Put(0, Puff(kit, 0.9, 6200), -1);
  Mono flames = Noise(0.9, Waver(Strike(0.01, 1.1), 23, 0.35), kit.dice);
  canvas.Put(0, Filtered(std::move(flames), Filter::BandPass, Glide(900, 240, 0.8), 0.8), -3);
  canvas.Put(0.05, Crackle(0.9, Line({{0, 500}, {0.9, 40}}), Strike(0.001, 1.0), kit.dice), -11);
  return canvas.In(kCavern, -15).Sound();
}

}  // namespace

std::vector<Effect> SkillEffects() {
  return {{"Sound_Skill_01", -26, 3, Dash},
          {"Sound_Skill_02", -22, 1, LightningCircle},
          {"Sound_Skill_03", -22, 1, Rush},
          {"Sound_Skill_04", -23, 1, DoubleSlash},
          {"Sound_Skill_05", -21, 1, WallOfFire},
          {"Sound_Skill_06", -23, 1, Flurry},
          {"Sound_Skill_07", -23, 1, SwordThrow},
          {"Sound_Skill_08", -21, 1, Gravity},
          {"Sound_Skill_09", -24, 1, Tornado},
          {"Sound_Skill_10_1", -23, 1, SpaceCrack},
          {"Sound_Skill_10_2", -22, 1, SpaceCollapse},
          {"Sound_Skill_11", -22, 1, BlinkStrike},
          {"Sound_Skill_12_1", -28, 1, TakeAim},
          {"Sound_Skill_12_2", -21, 1, AimedBlast},
          {"Sound_Skill_13", -21, 1, SwordDrop},
          {"Sound_Skill_14", -22, 1, Frost},
          {"Sound_Skill_15_1", -24, 1, FireGather},
          {"Sound_Skill_15_2", -21, 1, FireBurst}};
}

}  // namespace Tessera::Sounds
