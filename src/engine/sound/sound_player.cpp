#include "engine/sound/sound_player.h"

#include <algorithm>
#include <chrono>
#include <cmath>
#include <condition_variable>
#include <deque>
#include <mutex>
#include <thread>
#include <utility>

#include "engine/log.h"
#include "engine/sound/sound_mixer.h"

namespace Tessera {

namespace {

float ToGain(double level) {
  const double share = 1 - level / SoundPlayer::kSilence;
  return float(share * share);
}

// The level during a fade. If fades were linear, the middle of a cross-fade would be too quiet.
double FadedLevel(double from, double to, double share) {
  return to < from ? from + (to - from) * std::pow(share, 3) : to + (from - to) * std::pow(1 - share, 3);
}

}  // namespace

// The thread that owns the mixer. Opening a device or decoding a long sound may take longer than a frame.
class SoundPlayer::Worker {
 public:
  using Task = std::function<void(SoundMixer&)>;

  explicit Worker(std::filesystem::path folder)
      : thread_([this, folder = std::move(folder)](std::stop_token stop) { Run(folder, stop); }) {}

  void Do(Task task) {
    {
      std::lock_guard lock(mutex_);
      tasks_.push_back(std::move(task));
    }
    wake_.notify_one();
  }

  SoundGains gains;

 private:
  void Run(const std::filesystem::path& folder, const std::stop_token& stop) {
    constexpr auto pause = std::chrono::seconds(1);  // between checks of the device if there are no tasks
    SoundMixer mixer(folder, gains);
    for (;;) {
      std::deque<Task> tasks;
      {
        std::unique_lock lock(mutex_);
        wake_.wait_for(lock, stop, pause, [&] { return !tasks_.empty(); });
        tasks.swap(tasks_);
      }
      if (stop.stop_requested()) return;
      mixer.KeepOpen();
      for (Task& task : tasks) {
        if (stop.stop_requested()) return;
        Guarded("sound", [&] { task(mixer); });
      }
    }
  }

  std::mutex mutex_;
  std::condition_variable_any wake_;
  std::deque<Task> tasks_;
  std::jthread thread_;  // last, so that it ends before the members it uses are destroyed
};

SoundPlayer::SoundPlayer(std::filesystem::path folder) {
  if (folder.empty()) return;
  worker_ = std::make_unique<Worker>(std::move(folder));
  ApplyLevels();
}

SoundPlayer::~SoundPlayer() = default;

void SoundPlayer::PlayOnce(SoundSource source, std::string_view key, TakeOrder order, double pause,
                           double seriesPause) {
  constexpr double repeatPause = .04;
  Series& series = series_[{source, std::string(key)}];
  const double passed = time_ - series.lastStart;
  if (passed < std::max(pause, repeatPause)) return;
  series = {time_, passed < seriesPause ? series.length + 1 : 0};
  if (onPlay) onPlay(source, key);
  if (!worker_) return;
  const std::optional<int> take = order == TakeOrder::Rising ? std::optional(series.length) : std::nullopt;
  worker_->Do([=, key = std::string(key)](SoundMixer& mixer) { mixer.PlayOnce(source, key, take); });
}

void SoundPlayer::PlayLoop(SoundSource source, std::string_view key) {
  loops_[size_t(source)] = key;
  RestartLoop(source);
}

void SoundPlayer::RestartLoop(SoundSource source) {
  const std::string& key = loops_[size_t(source)];
  if (key.empty()) return;
  if (onPlay) onPlay(source, key);
  if (worker_) worker_->Do([=](SoundMixer& mixer) { mixer.PlayLoop(source, key); });
}

void SoundPlayer::Stop(SoundSource source) {
  if (worker_) worker_->Do([=](SoundMixer& mixer) { mixer.Stop(source); });
}

void SoundPlayer::SetMuted(SoundSource source, bool isMuted) {
  isMuted_[size_t(source)] = isMuted;
  ApplyLevels();
}

void SoundPlayer::SetLevel(AudioMixerEnum parameter, double level) {
  levels_[size_t(parameter)] = {std::clamp(level, kSilence, 0.)};
  ApplyLevels();
}

void SoundPlayer::Fade(AudioMixerEnum parameter, double to, double seconds,
                       std::function<void()> onComplete) {
  MixerLevel& level = levels_[size_t(parameter)];
  to = std::clamp(to, kSilence, 0.);
  if (level.seconds > 0 && level.to == to) return;
  level.from = level.now;
  level.to = to;
  level.seconds = std::max(seconds, 1e-3);
  level.passed = 0;
  level.onComplete = std::move(onComplete);
}

void SoundPlayer::RunFrame(double seconds) {
  time_ += seconds;
  bool isChanged = false;
  for (MixerLevel& level : levels_) {
    if (level.seconds == 0) continue;
    isChanged = true;
    level.passed += seconds;
    if (level.passed < level.seconds) {
      level.now = FadedLevel(level.from, level.to, level.passed / level.seconds);
      continue;
    }
    level.now = level.to;
    level.seconds = 0;
    if (const auto onComplete = std::exchange(level.onComplete, {})) Guarded("sound", onComplete);
  }
  if (isChanged) ApplyLevels();
}

void SoundPlayer::ApplyLevels() {
  if (!worker_) return;
  constexpr float fartherAway = .25f;
  const auto apply = [&](SoundSource source, float gain) {
    worker_->gains[size_t(source)] =
        isMuted_[size_t(source)] ? 0 : ToGain(Level(AudioMixerEnum::MasterVolume)) * gain;
  };
  const float effects = ToGain(Level(AudioMixerEnum::SFXVolume));
  const float fight = effects * ToGain(Level(AudioMixerEnum::FightVolume));
  apply(SoundSource::Interface, effects);
  apply(SoundSource::Fight, fight);
  apply(SoundSource::Friends, fight * fartherAway);
  apply(SoundSource::Music, ToGain(Level(AudioMixerEnum::BGMVolume)));
  apply(SoundSource::Bridge, ToGain(Level(AudioMixerEnum::BGMBridgeVolume)));
  apply(SoundSource::Voice, 1);
}

}  // namespace Tessera
