// The music of one source: a piece that repeats. It comes from silence, and leaves while the next one comes
// already. What can't be heard rests where it is.
#pragma once

#include <deque>
#include <memory>
#include <string>
#include <vector>

#include "engine/sound/sound_stream.h"

namespace Tessera {

// Multiplies by a gain that moves evenly over the buffer: a jump would be heard as a click.
void Ramp(float* samples, int frames, float from, float to);

class SoundLoop {
 public:
  // What plays now; empty for silence.
  const std::string& Key() const { return pieces_.back().key; }
  bool IsHeardOnce() const { return pieces_.back().stream->IsHeardOnce(); }
  void Change(std::string key, std::unique_ptr<SoundStream> stream);
  // Adds the next frames of both sides in turn.
  void AddTo(float* samples, int frames, float level);

 private:
  struct Piece {
    std::string key;
    std::unique_ptr<SoundStream> stream;  // none for silence
    float presence = 0, gain = 0;
  };
  std::deque<Piece> pieces_{1};  // the last one plays, the others are leaving
  std::vector<float> buffer_;
};

}  // namespace Tessera
