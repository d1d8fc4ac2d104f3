// The sound device and what sounds on it. Belongs to the sound player's thread; nobody else includes this.
#pragma once

#include <SDL_mixer.h>

#include <array>
#include <atomic>
#include <filesystem>
#include <map>
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "engine/sound/sound_player.h"
#include "engine/sound/sound_stream.h"

namespace Tessera {

// How loud each source is, as a factor. Read by the device's thread at every buffer.
using SoundGains = std::array<std::atomic<float>, kSoundSources>;

class SoundMixer {
 public:
  SoundMixer(std::filesystem::path folder, const SoundGains& gains);
  ~SoundMixer();
  SoundMixer(const SoundMixer&) = delete;

  // That take of the sound, counted from 0 to the last there is, or else the next one.
  void PlayOnce(SoundSource source, const std::string& key, std::optional<int> take);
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
    SoundSource source = SoundSource::Fight;
    const std::atomic<float>* target = nullptr;  // where the gain goes within the next buffer
    float gain = 0;
    bool* isTuneHeard = nullptr;  // the mixer's

    // Music, played in place of the channel's own, silent chunk. It comes and goes slowly, and rests unheard.
    std::string key;
    std::unique_ptr<SoundStream> stream;
    float presence = 0;
    std::unique_ptr<SoundStream> ending;  // the piece before
    float endingGain = 0;

    void Fill(float* samples, int frames);
    void FillWithMusic(float* samples, int frames);
  };

  std::filesystem::path TakeFile(const std::string& key, int take) const;  // counted from 1
  static Take MakeTake(std::vector<float> samples);
  Sound& Load(const std::string& key);
  // Lets those go that haven't been heard for longest.
  void ForgetSounds();
  Seat* MusicSeat(SoundSource source);
  void SetStream(SoundSource source, const std::string& key, std::unique_ptr<SoundStream> stream);
  void Start(int channel, SoundSource source, Mix_Chunk* chunk, int loops);

  // Music and bridge music have a channel each; the others are lent to whatever plays once.
  static constexpr int kMusicChannel = 0, kBridgeChannel = 1, kFirstLentChannel = 2, kChannelCount = 26;

  std::filesystem::path folder_;
  const SoundGains& gains_;
  bool isOpen_ = false;
  std::array<Seat, kChannelCount> seats_;
  bool isTuneHeard_ = false;  // in this buffer
  Take silence_;
  std::map<std::string, Sound> sounds_;
  size_t samplesHeld_ = 0;
  int plays_ = 0;
  std::map<std::string, int> lastTakes_;  // of the music: a piece that starts anew goes on to its next take
};

}  // namespace Tessera
