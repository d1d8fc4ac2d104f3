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

namespace Tessera {

// What friends of the hero do sounds farther away than his own effects.
enum class SoundSource { Effects, Music, Bridge, Voice, Friends };

// Rising takes climb a scale within a series, like coins that arrive one after another. A series ends when
// the sound hasn't started for 0.4 seconds; the next one begins at the lowest take again.
enum class TakeOrder { InTurn, Rising };

// The levels of the mixer. The voice follows only the master.
enum class AudioMixerEnum { MasterVolume, BGMVolume, SFXVolume, BGMBridgeVolume };

class SoundPlayer {
 public:
  static constexpr double kSilence = -80;  // decibels

  // `folder` holds the sounds; an empty one opens no device.
  explicit SoundPlayer(std::filesystem::path folder);
  ~SoundPlayer();

  // Plays over what the source plays already; only a new voice replaces the old one. The same sound again
  // within 0.04 seconds is left out, as it would only make the first one louder.
  void PlayOnce(SoundSource source, std::string_view key, TakeOrder order = TakeOrder::InTurn);
  // Repeats a piece from its beginning without a gap, in place of the one before. For Music and Bridge. The
  // next start of the same key plays its next take.
  void PlayLoop(SoundSource source, std::string_view key);
  // Starts the source's last piece from its beginning, also after a stop.
  void RestartLoop(SoundSource source);
  void Stop(SoundSource source);
  // What a muted source plays goes on unheard.
  void SetMuted(SoundSource source, bool isMuted);

  // In decibels from kSilence to 0, which every level is at first.
  double Level(AudioMixerEnum parameter) const { return levels_[size_t(parameter)].decibels; }
  void SetLevel(AudioMixerEnum parameter, double decibels);
  // Moves a level so that two pieces that change places cross without a hole between them. A later fade or
  // SetLevel of the same parameter takes over, and then `onComplete` isn't called.
  void Fade(AudioMixerEnum parameter, double decibels, double seconds, std::function<void()> onComplete = {});
  void RunFrame(double seconds);

  // Called with every sound that starts, whether there is a device or not.
  std::function<void(SoundSource, std::string_view key)> onPlay;

 private:
  struct MixerLevel {
    double decibels = 0;
    double from = 0, to = 0, seconds = 0, passed = 0;  // the fade under way; none when `seconds` is 0
    std::function<void()> onComplete;
  };
  class Worker;

  void ApplyLevels();

  std::array<MixerLevel, 4> levels_;
  std::array<bool, 5> isMuted_{};
  std::array<std::string, 5> loops_;
  double time_ = 0;
  std::map<std::string, double, std::less<>> lastStarts_;  // of what plays once
  std::unique_ptr<Worker> worker_;
};

SoundPlayer& GameSound();

}  // namespace Tessera
