// The sound device and the sounds on it. For the sound player's thread only: don't include this elsewhere.
#pragma once

#include <SDL_mixer.h>

#include <array>
#include <atomic>
#include <chrono>
#include <filesystem>
#include <map>
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "engine/sound/sound_loop.h"
#include "engine/sound/sound_player.h"

namespace Tessera {

// The volume of each source, as a factor. The device's thread reads it for every buffer.
using SoundGains = std::array<std::atomic<float>, kSoundSources>;

class SoundMixer {
 public:
  SoundMixer(std::filesystem::path folder, const SoundGains& gains);
  ~SoundMixer();
  SoundMixer(const SoundMixer&) = delete;

  // Reopens the device if it has gone, for example when the system's sound server restarts. Music continues.
  void KeepOpen();

  // Plays take number `take`, counted from 0 and limited to the last one. If `take` is empty, plays the next
  // take in turn.
  void PlayOnce(SoundSource source, const std::string& key, std::optional<int> take);
  void PlayLoop(SoundSource source, const std::string& key);
  void Stop(SoundSource source);

 private:
  struct ChunkDeleter {
    void operator()(Mix_Chunk* chunk) const { Mix_FreeChunk(chunk); }
  };

  // One take of a sound, decoded.
  struct Take {
    std::vector<float> samples;
    std::unique_ptr<Mix_Chunk, ChunkDeleter> chunk;
  };
  struct Sound {
    std::vector<Take> takes;
    size_t next = 0;
    int lastPlay = 0;
  };

  // The gain of one of the mixer's channels, each of which plays one sound at a time.
  struct ChannelGain {
    const std::atomic<float>* target = nullptr;  // gain at the end of the next buffer
    float gain = 0;
  };

  void Open();
  std::filesystem::path TakeFile(const std::string& key, int take) const;  // `take` is counted from 1
  Sound& Load(const std::string& key);
  // Frees the sounds that were played longest ago if too many samples are in memory.
  void EvictSounds();
  SoundLoop& LoopOf(SoundSource source) { return source == SoundSource::Bridge ? bridge_ : music_; }

  // Run by the device's thread.
  void AddMusic(float* samples, int frames);
  void SetGain(int channel, float* samples, int frames);

  std::filesystem::path folder_;
  const SoundGains& gains_;
  bool isOpen_ = false;
  std::chrono::steady_clock::time_point nextTry_;
  std::map<std::string, Sound> sounds_;
  size_t samplesHeld_ = 0;
  int plays_ = 0;
  std::map<std::string, int> lastTakes_;  // for each piece of music: number of the take started last

  // Shared with the device's thread. Lock the device to use them.
  std::array<ChannelGain, 24> channelGains_;
  SoundLoop music_, bridge_;
};

}  // namespace Tessera
