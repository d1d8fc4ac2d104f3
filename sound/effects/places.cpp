// The arrival of the world boss, and speech.
#include "sound/effects/recipe.h"

namespace Tessera::Sounds {

namespace {

// A voice: a buzz that passes through two resonances, which follow the movement of the mouth.
Mono Voice(double seconds, const Curve& pitch, const Curve& mouth, const Curve& level) {
  const Mono buzz = Tone(seconds, Wave::Saw, pitch, level);
  Mono voice = Filtered(buzz, Filter::BandPass, mouth, 3.5);
  const Curve tongue = [&](double t) { return 2.3 * mouth(t); };
  const Mono bright = Filtered(buzz, Filter::BandPass, tongue, 5);
  for (size_t i = 0; i < voice.size(); ++i) voice[i] += 0.5f * bright[i];
  return voice;
}

// The world boss beats its enormous wings three times, then bites a star and swallows it.
Stereo StarEater(Kit& kit) {
  Canvas canvas;
  for (int i = 0; i < 3; ++i) {
    const Curve path = Line({{0, 240}, {0.2, 1500 + 250 * i}, {0.42, 320}});
    canvas.Put(0.36 * i, Whoosh(0.42, path, 1.0, Pass(0.2, 0.42), kit.dice), -6 + 2 * i,
               i % 2 == 0 ? -0.4 : 0.4);
    canvas.Put(0.36 * i + 0.17, Thump(170, 60, 0.2), -7 + i);
  }
  const double bite = 1.2;
  canvas.Put(bite, Distorted(Struck(0.12, kStoneSlab, 520, 1.3, kit.dice), 3), -1);
  canvas.Put(bite, Thump(300, 70, 0.2), -2);
  canvas.Put(bite, Crackle(0.3, Line({{0, 900}, {0.3, 60}}), Strike(0.001, 0.3), kit.dice), -9);
  for (int i = 0; i < 8; ++i) {
    const double hertz = kit.dice.Between(1800, 4800), pan = kit.dice.Between(-0.8, 0.8);
    canvas.Put(bite + 0.04 * i, Struck(0.4, kGlassCup, hertz, 0.45, kit.dice), -7 - i, pan);
  }
  canvas.Put(bite + 0.42, Tone(0.14, Wave::Sine, Glide(330, 130, 0.12), Pass(0.04, 0.14)), -5);  // gulp
  return canvas.In(kCavern, -14).Sound();
}

// Speech for the lines of dialogues: a friendly mumble of three or four syllables.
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
  return {{"Sound_World_Boss_Arrive", -18, 1, StarEater}, {"Sound_Talk", -29, 4, Talk}};
}

}  // namespace Tessera::Sounds
