// The basics of the sound tools: sample buffers, repeatable random numbers, and conversions of time, level
// and pitch.
#pragma once

#include <algorithm>
#include <cmath>
#include <cstddef>
#include <numbers>
#include <random>
#include <string>
#include <vector>

namespace Tessera::Sounds {

// The game's mixer runs at this rate, so it doesn't have to resample the sounds.
inline constexpr int kSampleRate = 48000;

inline size_t ToFrames(double seconds) {
  return seconds <= 0 ? 0 : size_t(std::llround(seconds * kSampleRate));
}

inline double ToSeconds(size_t frames) {
  return double(frames) / kSampleRate;
}

inline double DecibelsToGain(double decibels) {
  return std::pow(10.0, decibels / 20.0);
}

inline double GainToDecibels(double gain) {
  return 20.0 * std::log10(std::max(gain, 1e-9));
}

// Frequency of a MIDI pitch; 69 is the A above middle C.
inline double PitchToHertz(double pitch) {
  return 440.0 * std::exp2((pitch - 69.0) / 12.0);
}

using Mono = std::vector<float>;

struct Stereo {
  Mono left, right;

  Stereo() = default;
  explicit Stereo(size_t frames) : left(frames), right(frames) {}

  size_t Size() const { return left.size(); }

  void Resize(size_t frames) {
    left.resize(frames);
    right.resize(frames);
  }

  void Scale(double gain) {
    for (Mono* side : {&left, &right})
      for (float& sample : *side) sample *= float(gain);
  }

  // Adds `other` from the frame `offset` on. Grows if `other` reaches past the end.
  void Mix(const Stereo& other, size_t offset = 0, double gain = 1.0) {
    if (Size() < offset + other.Size()) Resize(offset + other.Size());
    for (size_t i = 0; i < other.Size(); ++i) {
      left[offset + i] += float(gain) * other.left[i];
      right[offset + i] += float(gain) * other.right[i];
    }
  }
};

// Repeatable random numbers: the same name always gives the same sequence. The standard distributions aren't
// used, because their results may differ between standard libraries.
class Dice {
 public:
  explicit Dice(const std::string& name) {
    unsigned number = 17;
    for (char letter : name) number = 31 * number + static_cast<unsigned char>(letter);
    engine_.seed(number);
  }

  double Between(double low, double high) { return low + (high - low) * (engine_() / 4294967296.0); }

  // Returns a random number around 0, with a roughly bell-shaped distribution. Nearly all are from -1 to 1.
  double Nudge() { return (Between(-1, 1) + Between(-1, 1) + Between(-1, 1)) / 2.0; }

 private:
  std::mt19937 engine_;
};

}  // namespace Tessera::Sounds
