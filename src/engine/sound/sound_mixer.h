// The sound device and what sounds on it. Belongs to the sound player's thread; nobody else includes this.
#pragma once

#include <SDL_mixer.h>

#include <array>
#include <atomic>
#include <filesystem>
#include <map>
#include <memory>
#include <string>
#include <vector>

#include "engine/sound/sound_player.h"
#include "engine/sound/sound_stream.h"

namespace Tessera {

// How loud each source is, as a factor. Read by the device's thread at every buffer.
using SoundGains = std::array<std::atomic<float>, 5>;

class SoundMixer {
 public:
  SoundMixer(std::filesystem::path folder, const SoundGains& gains);
  ~SoundMixer();
  SoundMixer(const SoundMixer&) = delete;

  // The next take of the sound, or its first one again.
  void PlayOnce(SoundSource source, const std::string& key, bool isFromFirstTake);
  void PlayLoop(SoundSource source, const std::string& key);
  void Stop(SoundSource source);

 private:
  struct ChunkDeleter {
    void operator()(Mix_Chunk* chunk) const { Mix_FreeChunk(chunk); }
  };
  using Chunk = std::unique_ptr<Mix_Chunk, ChunkDeleter>;

  // A sound decoded in memory.
  struct Take {
    std::vector<float> samples;
    Chunk chunk;
  };
  struct Sound {
    std::vector<Take> takes;
    size_t next = 0;
    int lastPlay = 0;
  };

  // What the device's thread knows about one channel. Changed only while the device is locked.
  struct Seat {
    SoundSource source = SoundSource::Effects;
    const std::atomic<float>* target = nullptr;  // where the gain goes within the next buffer
    float gain = 0;
    std::unique_ptr<SoundStream> stream;  // played in place of the channel's own, silent chunk
    std::unique_ptr<SoundStream> ending;  // the one before, for its last buffer
    float endingGain = 0;

    void Fill(float* samples, int frames);
  };

  std::filesystem::path TakeFile(const std::string& key, int take) const;  // counted from 1
  static Take MakeTake(std::vector<float> samples);
  Sound& Load(const std::string& key);
  // Lets those go that haven't been heard for longest.
  void ForgetSounds();
  void SetStream(SoundSource source, std::unique_ptr<SoundStream> stream);
  void Start(int channel, SoundSource source, Mix_Chunk* chunk, int loops);

  // Music and bridge music have a channel each; the others are lent to whatever plays once.
  static constexpr int kMusicChannel = 0, kBridgeChannel = 1, kFirstLentChannel = 2, kChannelCount = 26;

  std::filesystem::path folder_;
  const SoundGains& gains_;
  bool isOpen_ = false;
  std::array<Seat, kChannelCount> seats_;
  Take silence_;
  std::map<std::string, Sound> sounds_;
  size_t samplesHeld_ = 0;
  int plays_ = 0;
  std::map<std::string, int> lastTakes_;  // of the music: a piece that starts anew goes on to its next take
};

}  // namespace Tessera
