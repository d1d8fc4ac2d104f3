// The game's sound. A sound is named by its key: the content has KEY.ogg, and KEY.2.ogg, KEY.3.ogg and so on
// where it has further takes, which are played in turn.
//
// Files are read, decoded and started on a thread of their own, so no call here ever waits. Without a sound
// device everything works and is silent.
#pragma once

#include <array>
#include <filesystem>
#include <functional>
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <utility>

namespace Tessera {

// Friends of the hero fight farther away than he does.
enum class SoundSource { Fight, Friends, Interface, Music, Bridge, Voice };
constexpr size_t kSoundSources = size_t(SoundSource::Voice) + 1;

// Rising takes climb a scale within a series, like coins that arrive one after another, and stay on its
// highest. A series ends when the sound hasn't started for 0.4 seconds; the next one begins at the lowest
// take again.
enum class TakeOrder { InTurn, Rising };

// The levels of the mixer. The voice follows only the master; what belongs to the fight follows SFXVolume and
// its own level.
enum class AudioMixerEnum { MasterVolume, BGMVolume, SFXVolume, BGMBridgeVolume, FightVolume };

class SoundPlayer {
 public:
  // Levels go from here to 0. They aren't decibels: half of the way is heard as some half as loud.
  static constexpr double kSilence = -80;

  // `folder` holds the sounds; an empty one opens no device.
  explicit SoundPlayer(std::filesystem::path folder);
  ~SoundPlayer();

  // Plays over what the source plays already; only a new voice replaces the old one. The same sound
  // of the same source again within `pause` seconds is left out, and always within 0.04: it would only make
  // the first one louder.
  void PlayOnce(SoundSource source, std::string_view key, TakeOrder order = TakeOrder::InTurn,
                double pause = 0);
  // Repeats a piece without a gap, in place of the one before. For Music and Bridge. What plays already goes
  // on until it has been heard once; then the next start of its key plays the next take.
  void PlayLoop(SoundSource source, std::string_view key);
  // Starts the source's last piece, also after a stop.
  void RestartLoop(SoundSource source);
  void Stop(SoundSource source);
  void SetMuted(SoundSource source, bool isMuted);

  // Every level is at first 0.
  double Level(AudioMixerEnum parameter) const { return levels_[size_t(parameter)].now; }
  void SetLevel(AudioMixerEnum parameter, double level);
  // Moves a level so that two pieces that change places cross without a hole between them. A later SetLevel
  // or fade to somewhere else takes over, and then `onComplete` isn't called.
  void Fade(AudioMixerEnum parameter, double to, double seconds, std::function<void()> onComplete = {});
  void RunFrame(double seconds);

  // Called with every sound that starts, whether there is a device or not.
  std::function<void(SoundSource, std::string_view key)> onPlay;

 private:
  struct MixerLevel {
    double now = 0;
    double from = 0, to = 0, seconds = 0, passed = 0;  // the fade under way; none when `seconds` is 0
    std::function<void()> onComplete;
  };
  // Starts of one sound, each soon after the one before.
  struct Series {
    double lastStart = -10;
    int length = 0;
  };
  class Worker;

  void ApplyLevels();

  std::array<MixerLevel, size_t(AudioMixerEnum::FightVolume) + 1> levels_;
  std::array<bool, kSoundSources> isMuted_{};
  std::array<std::string, kSoundSources> loops_;
  double time_ = 0;
  std::map<std::pair<SoundSource, std::string>, Series> series_;
  std::unique_ptr<Worker> worker_;
};

SoundPlayer& GameSound();

}  // namespace Tessera
