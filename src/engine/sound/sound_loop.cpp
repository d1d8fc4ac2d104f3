#include "engine/sound/sound_loop.h"

#include <algorithm>
#include <utility>

namespace Tessera {

void Ramp(float* samples, int frames, float from, float to) {
  const float step = (to - from) / float(frames);
  for (int i = 0; i < frames; ++i) {
    from += step;
    samples[2 * i] *= from;
    samples[2 * i + 1] *= from;
  }
}

void SoundLoop::Change(std::string key, std::unique_ptr<SoundStream> stream) {
  // Removes silent pieces here, too: without a sound device AddTo() never runs, and they would pile up.
  std::erase_if(pieces_, [](const Piece& piece) { return piece.presence == 0 && piece.gain == 0; });
  pieces_.push_back({std::move(key), std::move(stream)});
}

void SoundLoop::AddTo(float* samples, int frames, float level) {
  constexpr float fadeInSeconds = 1, fadeOutSeconds = .3f;
  const float seconds = float(frames) / SoundStream::kSampleRate;
  buffer_.resize(2 * size_t(frames));
  for (Piece& piece : pieces_) {
    const bool isComing = &piece == &pieces_.back() && level > 0;
    piece.presence = std::clamp(
        piece.presence + (isComing ? seconds / fadeInSeconds : -seconds / fadeOutSeconds), 0.f, 1.f);
    const float gain = std::exchange(piece.gain, level * piece.presence);
    if (!piece.stream || (gain == 0 && piece.gain == 0)) continue;
    piece.stream->Render(buffer_.data(), frames);
    Ramp(buffer_.data(), frames, gain, piece.gain);
    for (size_t i = 0; i < buffer_.size(); ++i) samples[i] += buffer_[i];
  }
  while (pieces_.size() > 1 && pieces_.front().presence == 0) pieces_.pop_front();
}

}  // namespace Tessera
