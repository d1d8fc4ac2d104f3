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
  int velocity = 90;     // 1 to 127: colour as well as loudness
};

// A controller movement, for swells and vibrato.
struct Control {
  double start = 0.0;
  int number = 2;
  int value = 127;
};

class Sampler {
 public:
  explicit Sampler(std::string soundFontPath);

  // Plays the notes on the instrument of that name in the SoundFont, with `tail` seconds after the last one.
  // Throws std::runtime_error when the SoundFont cannot be read or has no such instrument.
  Stereo Play(const std::string& instrument, const std::vector<SampledNote>& notes, double tail = 1.5,
              const std::vector<Control>& controls = {}) const;

  // Seconds until a note of this instrument speaks clearly; slow strings need up to a fifth of a second.
  double SpeakingDelay(const std::string& instrument, int pitch, int velocity) const;

 private:
  std::string path_;
};

}  // namespace Tessera::Sounds
