// The sound device and what sounds on it. Belongs to the sound player's thread; nobody else includes this.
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

// How loud each source is, as a factor. Read by the device's thread at every buffer.
using SoundGains = std::array<std::atomic<float>, kSoundSources>;

class SoundMixer {
 public:
  SoundMixer(std::filesystem::path folder, const SoundGains& gains);
  ~SoundMixer();
  SoundMixer(const SoundMixer&) = delete;

  // Opens the device anew when it has gone, as when the system's sound server starts anew. Music goes on.
  void KeepOpen();

  // That take of the sound, counted from 0 to the last there is, or else the next one.
  void PlayOnce(SoundSource source, const std::string& key, std::optional<int> take);
  void PlayLoop(SoundSource source, const std::string& key);
  void Stop(SoundSource source);

 private:
  struct ChunkDeleter {
    void operator()(Mix_Chunk* chunk) const { Mix_FreeChunk(chunk); }
  };

  // A sound decoded in memory.
  struct Take {
    std::vector<float> samples;
    std::unique_ptr<Mix_Chunk, ChunkDeleter> chunk;
  };
  struct Sound {
    std::vector<Take> takes;
    size_t next = 0;
    int lastPlay = 0;
  };

  // What plays once, by the mixer's channel.
  struct Seat {
    const std::atomic<float>* target = nullptr;  // where the gain goes within the next buffer
    float gain = 0;
  };

  void Open();
  std::filesystem::path TakeFile(const std::string& key, int take) const;  // counted from 1
  Sound& Load(const std::string& key);
  // Lets those go that haven't been heard for longest.
  void ForgetSounds();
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
  std::map<std::string, int> lastTakes_;  // of the music: a piece that starts anew goes on to its next take

  // Used by the device's thread, too, and so only while the device is locked.
  std::array<Seat, 24> seats_;
  SoundLoop music_, bridge_;
};

}  // namespace Tessera
