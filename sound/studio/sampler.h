// Sampled instruments: notes played through a SoundFont, dry, without the synthesiser's own effects.
#pragma once

#include <string>
#include <vector>

#include "sound/studio/audio.h"

namespace Tessera::Sounds {

struct SampledNote {
  double start = 0.0;    // seconds
  double length = 0.25;  // seconds the key is held
  int pitch = 60;        // MIDI pitch, or the drum of a drum kit
  int velocity = 90;     // 1 to 127; changes the tone colour as well as the loudness
};

// A change of a MIDI controller, for swells and vibrato.
struct Control {
  double start = 0.0;
  int number = 2;
  int value = 127;
};

class Sampler {
 public:
  explicit Sampler(std::string soundFontPath);

  // Plays the notes on the instrument of that name in the SoundFont. The sound ends `tail` seconds after the
  // last note. Throws std::runtime_error if the SoundFont cannot be read or has no such instrument.
  Stereo Play(const std::string& instrument, const std::vector<SampledNote>& notes, double tail = 1.5,
              const std::vector<Control>& controls = {}) const;

  // Returns the seconds until a note of this instrument is clearly heard. Slow strings need longer than
  // plucked ones.
  double SpeakingDelay(const std::string& instrument, int pitch, int velocity) const;

 private:
  std::string path_;
};

}  // namespace Tessera::Sounds
