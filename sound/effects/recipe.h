// The catalogue of sound effects, and the small vocabulary they are written in.
//
// Every effect is built the same way: a sharp start that says "now", a body that says what it is, and a tail
// that lets it sit in the same world as the rest. Pitched effects stay on D E F# A B: these notes fit every
// piece of the game's music, whatever chord happens to sound.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "sound/studio/room.h"
#include "sound/studio/sampler.h"
#include "sound/studio/synth.h"

namespace Tessera::Sounds {

// What an effect has at hand while it is made.
struct Kit {
  const Sampler& sampler;
  Dice dice;
  int take = 0;  // counts the variants of one effect from 0
};

struct Effect {
  std::string key;
  double loudness;  // LUFS of its loudest moment
  int takes;        // variants; the game plays them in turn so that a repeated sound does not wear
  std::function<Stereo(Kit&)> make;
};

std::vector<Effect> InterfaceEffects();
std::vector<Effect> GrowthEffects();
std::vector<Effect> LuckEffects();
std::vector<Effect> PlaceEffects();
std::vector<Effect> BattleEffects();
std::vector<Effect> BossEffects();
std::vector<Effect> SkillEffects();

// A stereo stretch of time to put layers on.
class Canvas {
 public:
  // Every layer is first brought to full level, so the decibels of all layers compare.
  Canvas& Put(double at, Mono layer, double decibels = 0.0, double pan = 0.0);
  Canvas& Put(double at, Stereo layer, double decibels = 0.0);

  // Lets everything put so far sound in a room.
  Canvas& In(const Room& room, double decibels);

  Stereo Sound() const { return sound_; }

 private:
  Stereo sound_;
};

// Frequency of a note such as "F#5"; the A above middle C is "A4".
double Note(const std::string& name);

// One of the notes for each take: a run of the same sound climbs instead of hammering.
const char* Climbing(const Kit& kit, const std::vector<const char*>& notes);

struct ChimeNote {
  double at;
  const char* name;
  int velocity = 96;
};

// Notes one after the other, `step` seconds apart and growing: a run, a sweep over a harp.
std::vector<ChimeNote> Rising(const std::vector<const char*>& names, double step);

// A few notes on a sampled instrument.
Stereo Chime(Kit& kit, const std::string& instrument, const std::vector<ChimeNote>& notes,
             double length = 0.4);

// Glitter: `count` tiny bells on the game's five notes, scattered over `seconds` and dying away.
Stereo Sparkle(Kit& kit, double seconds, int count);

// A blade or cape cutting the air, its voice rising to `hertz` and falling again.
Mono Swing(Kit& kit, double seconds, double hertz);

// Steel on something hard. `hertz` is the lowest ring of the blade.
Mono Clang(Kit& kit, double hertz, double size);

// A soft burst of smoke or dust.
Mono Puff(Kit& kit, double seconds, double hertz);

}  // namespace Tessera::Sounds
