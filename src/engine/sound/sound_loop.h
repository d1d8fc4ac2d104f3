// Plays the music of one SoundSource, Music or Bridge: a piece that repeats. It fades in, and fades out while
// the next piece already fades in. A piece that can't be heard is paused.
#pragma once

#include <deque>
#include <memory>
#include <string>
#include <vector>

#include "engine/sound/sound_stream.h"

namespace Tessera {

// Applies a gain that changes linearly over the buffer. A sudden change would be heard as a click.
void Ramp(float* samples, int frames, float from, float to);

class SoundLoop {
 public:
  // The key of the current piece; empty for silence.
  const std::string& Key() const { return pieces_.back().key; }
  bool HasPlayedThrough() const { return pieces_.back().stream->HasPlayedThrough(); }
  void Change(std::string key, std::unique_ptr<SoundStream> stream);
  // Adds the next frames to the buffer, left and right interleaved.
  void AddTo(float* samples, int frames, float level);

 private:
  struct Piece {
    std::string key;
    std::unique_ptr<SoundStream> stream;  // nullptr for silence
    float presence = 0, gain = 0;
  };
  std::deque<Piece> pieces_{1};  // the last one is playing, the others are fading out
  std::vector<float> buffer_;
};

}  // namespace Tessera
