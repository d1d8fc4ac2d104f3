// The catalogue of sound effects, and the functions from which they are built.
//
// Nearly all melodies use the notes D E F# A B, because these fit nearly all of the game's music.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "sound/studio/room.h"
#include "sound/studio/sampler.h"
#include "sound/studio/synth.h"

namespace Tessera::Sounds {

// The tools with which an effect is made.
struct Kit {
  const Sampler& sampler;
  Dice dice;
  int take = 0;  // index of the variant being made
};

struct Effect {
  std::string key;
  double loudness;  // LUFS of its loudest moment
  int takes;        // number of variants, so that repeats don't become tiring
  std::function<Stereo(Kit&)> make;
};

std::vector<Effect> InterfaceEffects();
std::vector<Effect> GrowthEffects();
std::vector<Effect> LuckEffects();
std::vector<Effect> PlaceEffects();
std::vector<Effect> BattleEffects();
std::vector<Effect> BossEffects();
std::vector<Effect> SkillEffects();

// A stereo sound that is built from layers.
class Canvas {
 public:
  // Adds a layer, `at` seconds from the start. Each layer is first brought to full level, so the `decibels`
  // of all layers are comparable.
  Canvas& Put(double at, Mono layer, double decibels = 0.0, double pan = 0.0);
  Canvas& Put(double at, Stereo layer, double decibels = 0.0);

  // Adds the echo of a room to all layers so far.
  Canvas& In(const Room& room, double decibels);

  Stereo Sound() const { return sound_; }

 private:
  Stereo sound_;
};

// Frequency of a note such as "F#5"; the A above middle C is "A4".
double Note(const std::string& name);

// Returns the note for the current take: the first note for the first take, and so on.
const char* Climbing(const Kit& kit, const std::vector<const char*>& notes);

struct ChimeNote {
  double at;
  const char* name;
  int velocity = 96;
};

// Notes that follow each other every `step` seconds, each louder than the last, such as a run on a harp.
std::vector<ChimeNote> Rising(const std::vector<const char*>& names, double step);

// A few notes on a sampled instrument.
Stereo Chime(Kit& kit, const std::string& instrument, const std::vector<ChimeNote>& notes,
             double length = 0.4);

// Glitter: `count` tiny glass bells on the notes D E F# A B, scattered over `seconds` and getting softer.
Stereo Sparkle(Kit& kit, double seconds, int count);

// A blade or cape cutting the air. Its pitch rises to `hertz` and falls again.
Mono Swing(Kit& kit, double seconds, double hertz);

// Steel on something hard. `hertz` is the lowest tone of the blade.
Mono Clang(Kit& kit, double hertz, double size);

// A soft burst of smoke or dust.
Mono Puff(Kit& kit, double seconds, double hertz);

}  // namespace Tessera::Sounds
