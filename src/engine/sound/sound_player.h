// The game's sound. The sound with the key KEY is the file KEY.ogg. Further takes of it are KEY.2.ogg,
// KEY.3.ogg and so on.
//
// Files are read and decoded on other threads, so playing a sound doesn't delay the game.
// Without a sound device everything works, but is silent.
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

// The source decides the volume: the hero's friends are quieter than he is, as if they were farther away.
enum class SoundSource { Fight, Friends, Interface, Music, Bridge, Voice };
constexpr size_t kSoundSources = size_t(SoundSource::Voice) + 1;

// Rising: in a quick series of starts, such as items that arrive one after another, each start plays the next
// take, up to the last one. After `seriesPause` seconds without a start, the series begins again.
enum class TakeOrder { InTurn, Rising };

// The levels of the mixer. MasterVolume applies to all sources, and is the only level that applies to voices.
// Sounds of the fight depend on both SFXVolume and FightVolume.
enum class AudioMixerEnum { MasterVolume, BGMVolume, SFXVolume, BGMBridgeVolume, FightVolume };

class SoundPlayer {
 public:
  // The lowest level; the highest is 0. Levels aren't decibels: -40 sounds about half as loud as 0.
  static constexpr double kSilence = -80;

  // `folder` contains the sounds. With an empty path, no audio device is opened.
  explicit SoundPlayer(std::filesystem::path folder);
  ~SoundPlayer();

  // Plays the sound in addition to the source's other sounds, except that a new voice replaces the previous
  // one. Skips the sound if the source started it less than `pause` seconds ago, or less than 0.04 seconds
  // ago: two starts so close together would only sound louder.
  void PlayOnce(SoundSource source, std::string_view key, TakeOrder order = TakeOrder::InTurn,
                double pause = 0, double seriesPause = .4);
  // Loops a piece without a gap and replaces the current one; only for Music and Bridge. A piece that is
  // already playing continues. Once it has played through, another call with its key starts its next take, if
  // it has several.
  void PlayLoop(SoundSource source, std::string_view key);
  // Does the same as PlayLoop() with the source's last piece, even after Stop().
  void RestartLoop(SoundSource source);
  void Stop(SoundSource source);
  void SetMuted(SoundSource source, bool isMuted);

  // All levels are 0 at first.
  double Level(AudioMixerEnum parameter) const { return levels_[size_t(parameter)].now; }
  void SetLevel(AudioMixerEnum parameter, double level);
  // Moves a level gradually, on a curve that leaves no quiet gap when two pieces cross-fade. Does nothing
  // while a fade to the same level runs. A later SetLevel, or a Fade to another level, replaces this one;
  // then `onComplete` isn't called.
  void Fade(AudioMixerEnum parameter, double to, double seconds, std::function<void()> onComplete = {});
  void RunFrame(double seconds);

  // Called for every sound that PlayOnce() doesn't skip, and for every piece that PlayLoop() or RestartLoop()
  // is asked to play, even without a device.
  std::function<void(SoundSource, std::string_view key)> onPlay;

 private:
  struct MixerLevel {
    double now = 0;
    double from = 0, to = 0, seconds = 0, passed = 0;  // the current fade; none if `seconds` is 0
    std::function<void()> onComplete;
  };
  // A series of starts of one sound, each soon after the previous one.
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
