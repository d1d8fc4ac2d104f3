// Places and the people in them: arena, tower, town, map, mail and shop.
#include "sound/effects/recipe.h"

namespace Tessera::Sounds {

namespace {

// A throat of any size: a buzz through two resonances that move with the mouth.
Mono Voice(double seconds, const Curve& pitch, const Curve& mouth, const Curve& level) {
  const Mono buzz = Tone(seconds, Wave::Saw, pitch, level);
  Mono voice = Filtered(buzz, Filter::BandPass, mouth, 3.5);
  const Curve tongue = [&](double t) { return 2.3 * mouth(t); };
  const Mono bright = Filtered(buzz, Filter::BandPass, tongue, 5);
  for (size_t i = 0; i < voice.size(); ++i) voice[i] += 0.5f * bright[i];
  return voice;
}

// The hand bell of the duelling ground, and one of the three kittens who judge.
Stereo ArenaStart(Kit& kit) {
  const double size = 1.0 + 0.12 * (kit.take - 1);
  Canvas canvas;
  for (int i = 0; i < 2; ++i) {
    canvas.Put(0.17 * i, Struck(0.9, kSmallBell, Note("D6"), 0.8, kit.dice), -3);
    canvas.Put(0.17 * i, Struck(0.3, kShieldPlate, Note("A5"), 0.5, kit.dice), -11);
  }
  const Curve mew = Line({{0, 560 * size}, {0.1, 880 * size}, {0.24, 830 * size}, {0.42, 590 * size}});
  const Curve mouth = Line({{0, 800}, {0.14, 1750}, {0.42, 900}});
  canvas.Put(0.56, Voice(0.42, Waver(mew, 7, 0.02), mouth, Line({{0, 0}, {0.05, 1}, {0.26, 0.8}, {0.42, 0}})),
             -1, 0.25);
  return canvas.In(kHall, -17).Sound();
}

// Three beats of enormous wings, and a star is eaten like a biscuit.
Stereo StarEater(Kit& kit) {
  Canvas canvas;
  for (int i = 0; i < 3; ++i) {
    const Curve path = Line({{0, 240}, {0.2, 1500 + 250 * i}, {0.42, 320}});
    canvas.Put(0.36 * i, Whoosh(0.42, path, 1.0, Pass(0.2, 0.42), kit.dice), -6 + 2 * i,
               i % 2 == 0 ? -0.4 : 0.4);
    canvas.Put(0.36 * i + 0.17, Thump(170, 60, 0.2), -7 + i);
  }
  const double bite = 1.2;
  canvas.Put(bite, Driven(Struck(0.12, kStoneSlab, 520, 1.3, kit.dice), 3), -1);
  canvas.Put(bite, Thump(300, 70, 0.2), -2);
  canvas.Put(bite, Crackle(0.3, Line({{0, 900}, {0.3, 60}}), Strike(0.001, 0.3), kit.dice), -9);
  for (int i = 0; i < 8; ++i) {
    const double hertz = kit.dice.Between(1800, 4800), pan = kit.dice.Between(-0.8, 0.8);
    canvas.Put(bite + 0.04 * i, Struck(0.4, kGlassCup, hertz, 0.45, kit.dice), -7 - i, pan);
  }
  canvas.Put(bite + 0.42, Tone(0.14, Wave::Sine, Glide(330, 130, 0.12), Pass(0.04, 0.14)), -5);  // gulp
  return canvas.In(kCavern, -14).Sound();
}

// What townspeople say while their words appear: a friendly mumble of three or four syllables.
Stereo Talk(Kit& kit) {
  static const std::vector<std::vector<const char*>> sentences{
      {"A3", "D4", "B3"}, {"D4", "D4", "E4", "A3"}, {"B3", "A3", "D4", "F#4"}, {"F#4", "E4", "D4"}};
  Canvas canvas;
  double at = 0;
  for (const char* name : sentences[size_t(kit.take)]) {
    const double pitch = Note(name), seconds = kit.dice.Between(0.07, 0.1),
                 vowel = kit.dice.Between(420, 900);
    canvas.Put(at, Voice(seconds, Glide(pitch, 0.93 * pitch, seconds), Glide(0.7 * vowel, vowel, 0.04),
                         Pass(0.025, seconds)));
    at += seconds + 0.012;
  }
  return canvas.In(kChamber, -18).Sound();
}

}  // namespace

std::vector<Effect> PlaceEffects() {
  return {{"Sound_Arena_Start", -20, 3, ArenaStart},
          {"Sound_World_Boss_Arrive", -18, 1, StarEater},
          {"Sound_Talk", -29, 4, Talk}};
}

}  // namespace Tessera::Sounds
