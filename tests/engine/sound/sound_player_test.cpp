#include "engine/sound/sound_player.h"

#include <gtest/gtest.h>
#include <sys/stat.h>
#include <unistd.h>

#include <algorithm>
#include <chrono>
#include <cmath>
#include <csignal>
#include <cstdlib>
#include <fstream>
#include <numbers>
#include <thread>
#include <vector>

#include "engine/files.h"
#include "sound/studio/ogg_file.h"

namespace Tessera {
namespace {

// Length of a wave in frames. The device starts sounds at multiples of 1024 frames, so all waves are in
// phase.
constexpr int kPeriod = 128;
constexpr int kLoopFrames = 200 * kPeriod;

// Plays to a file through SDL's disk driver, several times faster than a real device.
class SoundPlayerTest : public testing::Test {
 protected:
  SoundPlayerTest() {
    std::filesystem::remove_all(folder_);
    std::filesystem::create_directories(folder_);
    setenv("SDL_AUDIODRIVER", "disk", 1);
    setenv("SDL_DISKAUDIOFILE", Recording().c_str(), 1);
    setenv("SDL_DISKAUDIODELAY", "5", 1);
    WriteTone("Loop", kLoopFrames, .5);
    WriteTone("Blow", 10 * kPeriod, .5);
    WriteTone("Blow.2", 10 * kPeriod, .25);
    player_ = std::make_unique<SoundPlayer>(folder_);
    Listen(1);  // waits until the device is open
  }
  ~SoundPlayerTest() override {
    player_.reset();
    std::filesystem::remove_all(folder_);
    setenv("SDL_AUDIODRIVER", "dummy", 1);
  }

  void WriteTone(const std::string& key, int frames, double size) {
    Sounds::Stereo sound{size_t(frames)};
    for (int i = 0; i < frames; ++i)
      sound.left[size_t(i)] = sound.right[size_t(i)] =
          float(size * std::sin(2 * std::numbers::pi * i / kPeriod));
    Sounds::WriteOgg(folder_ / (key + ".ogg"), sound, .8);
  }

  std::string Recording() const { return folder_ / "recording"; }

  // Returns the left channel of everything recorded so far.
  const std::vector<float>& Recorded() {
    std::ifstream file(Recording(), std::ios::binary);
    file.seekg(std::streamoff(recorded_.size() * sizeof(Frame)));
    for (Frame frame; file.read(reinterpret_cast<char*>(&frame), sizeof frame);)
      recorded_.push_back(frame.left);
    return recorded_;
  }

  // Waits until the recording meets a condition, such as the start of a sound. How many frames this takes
  // varies with the speed of the device and of the SoundPlayer's thread. Returns false after a minute.
  bool WaitUntil(const std::function<bool(const std::vector<float>&)>& isHeard) {
    const auto end = std::chrono::steady_clock::now() + std::chrono::seconds(60);
    while (!isHeard(Recorded())) {
      if (std::chrono::steady_clock::now() > end) return false;
      std::this_thread::sleep_for(std::chrono::milliseconds(5));
    }
    return true;
  }

  // Waits until `frames` more frames are recorded. Returns the position at which they end.
  size_t Listen(size_t frames) {
    const size_t end = Recorded().size() + frames;
    WaitUntil([&](const auto& sound) { return sound.size() >= end; });
    return end;
  }

  // Returns the peak of each burst of sound between silences.
  static std::vector<float> Bursts(const std::vector<float>& sound) {
    std::vector<float> bursts;
    size_t quiet = kPeriod;
    for (float sample : sound) {
      if (std::abs(sample) < .01f) {
        ++quiet;
        continue;
      }
      if (quiet >= kPeriod) bursts.push_back(0);
      bursts.back() = std::max(bursts.back(), std::abs(sample));
      quiet = 0;
    }
    return bursts;
  }

  static float Highest(const std::vector<float>& sound, size_t from, size_t to) {
    float highest = 0;
    for (size_t i = from; i < std::min(to, sound.size()); ++i)
      highest = std::max(highest, std::abs(sound[i]));
    return highest;
  }

  // Splits the sound after frame `from` into short sections and returns the peak of each.
  static std::vector<float> Levels(const std::vector<float>& sound, size_t from) {
    constexpr size_t kSection = 3000;
    std::vector<float> levels;
    for (; from + kSection <= sound.size(); from += kSection)
      levels.push_back(Highest(sound, from, from + kSection));
    return levels;
  }

  // Returns whether the peak level has been about `size` for more than a third of a second. A shorter time
  // could be part of a fade.
  static bool IsSteady(const std::vector<float>& sound, double size) {
    constexpr size_t kSteadyFrames = 18000;
    return sound.size() > kSteadyFrames &&
           std::ranges::all_of(Levels(sound, sound.size() - kSteadyFrames),
                               [&](float level) { return std::abs(level - size) < .03; });
  }

  const std::filesystem::path folder_ =
      std::filesystem::temp_directory_path() / ("larkspire_sound_test_" + std::to_string(getpid()));
  std::unique_ptr<SoundPlayer> player_;

 private:
  struct Frame {
    float left, right;
  };
  std::vector<float> recorded_;
};

TEST_F(SoundPlayerTest, MusicLoopsWithoutAGap) {
  player_->PlayLoop(SoundSource::Music, "Loop");
  WaitUntil([](const auto& sound) { return Highest(sound, 0, sound.size()) > .4f; });
  Listen(4 * kLoopFrames);
  const std::vector<float> sound = Recorded();
  size_t start = 0;
  while (start < sound.size() && sound[start] == 0) ++start;
  start += 49152;  // skips the fade-in, which takes a second
  ASSERT_GT(sound.size(), start + 3 * kLoopFrames);
  const float steepest = float(.5 * 2 * std::numbers::pi / kPeriod);
  for (size_t i = start; i < start + 2 * kLoopFrames; ++i) {
    ASSERT_NEAR(sound[i], sound[i + kLoopFrames], 1e-5) << "frame " << i - start;
    ASSERT_LT(std::abs(sound[i + 1] - sound[i]), 1.5f * steepest) << "a jump at frame " << i - start;
  }
}

TEST_F(SoundPlayerTest, LevelsAndMutingChangeTheVolume) {
  player_->PlayLoop(SoundSource::Music, "Loop");
  WaitUntil([](const auto& sound) { return Highest(sound, 0, sound.size()) > .4f; });
  const struct {
    std::function<void()> change;
    double expected;
  } cases[] = {
      {[] {}, .5},
      {[&] { player_->SetLevel(AudioMixerEnum::BGMVolume, -40); }, .125},
      {[&] { player_->SetLevel(AudioMixerEnum::MasterVolume, -40); }, .03125},
      {[&] { player_->SetMuted(SoundSource::Music, true); }, 0},
      {[&] { player_->SetMuted(SoundSource::Music, false); }, .03125},
      {[&] { player_->SetLevel(AudioMixerEnum::BGMVolume, -80); }, 0},
  };
  for (const auto& step : cases) {
    step.change();
    const size_t end = Listen(60000);  // skips a fade, which takes up to a second
    EXPECT_NEAR(Highest(Recorded(), end - 3000, end), step.expected, .05 * step.expected)
        << "case " << &step - cases;
  }
}

TEST_F(SoundPlayerTest, TheTakesOfASoundPlayInTurn) {
  for (size_t count = 1; count <= 3; ++count) {
    player_->PlayOnce(SoundSource::Fight, "Blow");
    player_->RunFrame(.05);
    WaitUntil([&](const auto& sound) { return Bursts(sound).size() == count; });
    Listen(4000);
  }
  const std::vector<float> bursts = Bursts(Recorded());
  ASSERT_EQ(bursts.size(), 3u);
  EXPECT_NEAR(bursts[0], .5, .03);
  EXPECT_NEAR(bursts[1], .25, .03);
  EXPECT_NEAR(bursts[2], .5, .03);
}

TEST_F(SoundPlayerTest, RisingTakesStayOnTheHighestAndRestartAfterAPause) {
  size_t count = 0;
  for (double pause : {.05, .3, .5, .05}) {
    player_->PlayOnce(SoundSource::Fight, "Blow", TakeOrder::Rising);
    player_->RunFrame(pause);
    ++count;
    WaitUntil([&](const auto& sound) { return Bursts(sound).size() == count; });
    Listen(4000);
  }
  const std::vector<float> bursts = Bursts(Recorded());
  ASSERT_EQ(bursts.size(), 4u);
  const double expected[] = {.5, .25, .25, .5};
  for (size_t i = 0; i < bursts.size(); ++i) EXPECT_NEAR(bursts[i], expected[i], .03) << "sound " << i;
}

TEST_F(SoundPlayerTest, MusicPlaysThroughOnceBeforeTheNextTake) {
  WriteTone("Loop.2", kLoopFrames, .25);
  player_->PlayLoop(SoundSource::Music, "Loop");
  player_->PlayLoop(SoundSource::Music, "Loop");  // too early for the next take
  for (double expected : {.5, .25, .5}) {
    EXPECT_TRUE(WaitUntil([&](const auto& sound) { return IsSteady(sound, expected); })) << expected;
    Listen(kLoopFrames);
    player_->RestartLoop(SoundSource::Music);
  }
}

TEST_F(SoundPlayerTest, MusicIsNeverCutOff) {
  WriteTone("Other", kLoopFrames, .5);
  player_->PlayLoop(SoundSource::Music, "Loop");
  WaitUntil([](const auto& sound) { return Highest(sound, 0, sound.size()) > .49f; });
  for (const char* key : {"Other", "Loop", "Other"}) player_->PlayLoop(SoundSource::Music, key);
  Listen(3 * kLoopFrames);
  const std::vector<float> sound = Recorded();
  float before = 0;
  for (size_t i = 0; i + kPeriod < sound.size(); i += kPeriod) {
    const float now = Highest(sound, i, i + kPeriod);
    ASSERT_GT(now, before - .1f) << "frame " << i;
    before = now;
  }
}

TEST_F(SoundPlayerTest, MusicContinuesAfterTheSoundServerRestarts) {
  player_.reset();
  std::filesystem::remove(Recording());
  signal(SIGPIPE, SIG_IGN);
  ASSERT_EQ(mkfifo(Recording().c_str(), 0600), 0);  // writing to the pipe fails once nobody reads it
  player_ = std::make_unique<SoundPlayer>(folder_);
  player_->PlayLoop(SoundSource::Music, "Loop");
  {
    std::ifstream listener(Recording(), std::ios::binary);
    while (listener.good() && listener.get() == 0) {
    }
    EXPECT_TRUE(listener.good()) << "the music has begun";
    std::filesystem::remove(Recording());
  }
  EXPECT_TRUE(WaitUntil([](const auto& sound) { return IsSteady(sound, .5); }));
}

TEST_F(SoundPlayerTest, AVoiceReplacesThePreviousOne) {
  constexpr int kLong = 20 * kLoopFrames;
  WriteTone("Long", kLong, .5);
  player_->PlayOnce(SoundSource::Voice, "Long");
  player_->PlayOnce(SoundSource::Voice, "Blow");
  // The first voice may begin before the second replaces it, but it never plays to its end.
  WaitUntil([](const auto& sound) {
    return Highest(sound, 0, sound.size()) > .4f &&
           Highest(sound, sound.size() - 2 * kPeriod, sound.size()) < .01f;
  });
  const auto heard = std::ranges::count_if(Recorded(), [](float sample) { return std::abs(sample) > .01f; });
  EXPECT_GT(heard, 5 * kPeriod);
  EXPECT_LT(heard, kLong * 9 / 10);
}

TEST_F(SoundPlayerTest, ManySoundsStayWithinFullLevel) {
  player_->PlayLoop(SoundSource::Music, "Loop");
  player_->PlayLoop(SoundSource::Bridge, "Loop");
  player_->PlayOnce(SoundSource::Fight, "Loop");
  WaitUntil([](const auto& sound) { return Highest(sound, 0, sound.size()) > .9f; });
  Listen(4000);
  const std::vector<float> sound = Recorded();
  EXPECT_GT(Highest(sound, 0, sound.size()), .9f);
  EXPECT_LE(Highest(sound, 0, sound.size()), 1);
}

TEST_F(SoundPlayerTest, MissingAndBrokenSoundsAreSilent) {
  WriteFileSafely(folder_ / "Broken.ogg", "no sound");
  for (const char* key : {"Nothing", "", "Broken"}) {
    player_->PlayOnce(SoundSource::Fight, key);
    player_->PlayLoop(SoundSource::Music, key);
  }
  player_->PlayOnce(SoundSource::Fight, "Blow");
  WaitUntil([](const auto& sound) { return !Bursts(sound).empty(); });
  Listen(4000);
  EXPECT_EQ(Bursts(Recorded()).size(), 1u);
}

TEST(SoundPlayerWithoutDevice, TheSameSoundIsntRepeatedAtOnce) {
  SoundPlayer player({});
  std::vector<std::string> started;
  player.onPlay = [&](SoundSource, std::string_view key) { started.emplace_back(key); };
  for (int frame = 0; frame < 6; ++frame) {
    player.PlayOnce(SoundSource::Fight, "Blow");
    player.RunFrame(1. / 60);
  }
  player.PlayOnce(SoundSource::Fight, "Cut");
  EXPECT_EQ(started, (std::vector<std::string>{"Blow", "Blow", "Cut"}));
}

TEST(SoundPlayerWithoutDevice, ANewFadeReplacesTheCurrentOne) {
  SoundPlayer player({});
  int completed = 0;
  player.PlayLoop(SoundSource::Music, "Loop");
  player.Fade(AudioMixerEnum::BGMVolume, -80, 1, [&] { ++completed; });
  player.SetLevel(AudioMixerEnum::BGMBridgeVolume, -80);
  player.Fade(AudioMixerEnum::BGMBridgeVolume, 0, 1, [&] { ++completed; });
  player.RunFrame(.5);
  // Halfway through the fades, both are still clearly audible.
  EXPECT_DOUBLE_EQ(player.Level(AudioMixerEnum::BGMVolume), -10);
  EXPECT_DOUBLE_EQ(player.Level(AudioMixerEnum::BGMBridgeVolume), -10);

  player.Fade(AudioMixerEnum::BGMVolume, -40, .2);
  player.RunFrame(.6);
  EXPECT_DOUBLE_EQ(player.Level(AudioMixerEnum::BGMVolume), -40);
  EXPECT_DOUBLE_EQ(player.Level(AudioMixerEnum::BGMBridgeVolume), 0);
  EXPECT_EQ(completed, 1) << "a replaced fade never completes";
}

}  // namespace
}  // namespace Tessera
