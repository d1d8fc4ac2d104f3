#include "engine/sound/sound_mixer.h"

#include <SDL.h>
#include <alsa/asoundlib.h>

#include <algorithm>
#include <cmath>
#include <utility>

#include "engine/files.h"
#include "engine/log.h"

namespace Tessera {

namespace {

constexpr int kBufferFrames = 1024;
constexpr size_t kMaxSamples = 3'000'000;  // kept in memory: 31 seconds of stereo sound

// The mixer's device: the first number that SDL_OpenAudioDevice returns. SDL_LockAudio would lock device 1 of
// SDL's old interface, which is never opened.
constexpr SDL_AudioDeviceID kDevice = 2;

class DeviceLock {
 public:
  DeviceLock() { SDL_LockAudioDevice(kDevice); }
  ~DeviceLock() { SDL_UnlockAudioDevice(kDevice); }
  DeviceLock(const DeviceLock&) = delete;
};

int Frames(int bytes) {
  return bytes / int(2 * sizeof(float));
}

// Limits the sum of many sounds softly near full level. Otherwise the device would clip it.
void Soften(void*, Uint8* buffer, int bytes) {
  constexpr float knee = .7f;
  auto* samples = reinterpret_cast<float*>(buffer);
  for (size_t i = 0; i < size_t(bytes) / sizeof(float); ++i) {
    const float size = std::abs(samples[i]);
    if (size > knee)
      samples[i] = std::copysign(knee + (1 - knee) * std::tanh((size - knee) / (1 - knee)), samples[i]);
  }
}

void IgnoreDetails(const char*, int, const char*, int, const char*, ...) {}

}  // namespace

SoundMixer::SoundMixer(std::filesystem::path folder, const SoundGains& gains)
    : folder_(std::move(folder)), gains_(gains) {
  // Without this hint, SDL turns signals such as Ctrl-C into events, which the game doesn't read.
  SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1");
  // Without a device, ALSA would fill the terminal with messages about its search for one.
  snd_lib_error_set_handler(IgnoreDetails);
  const auto addMusic = [](void* mixer, Uint8* buffer, int bytes) {
    static_cast<SoundMixer*>(mixer)->AddMusic(reinterpret_cast<float*>(buffer), Frames(bytes));
  };
  Mix_HookMusic(addMusic, this);
  Mix_SetPostMix(Soften, nullptr);
  Open();
  if (isOpen_) {
    // Stay with this driver. Otherwise, while the sound server is down, SDL could open the hardware directly
    // and block the server.
    SDL_SetHint(SDL_HINT_AUDIODRIVER, SDL_GetCurrentAudioDriver());
    return;
  }
  LogInfo("There is no sound device, so the game stays silent.");
  nextTry_ = std::chrono::steady_clock::time_point::max();
}

SoundMixer::~SoundMixer() {
  if (isOpen_) {
    // Everything fades out first. A sound that ends in the middle of a wave would be heard as a click.
    for (size_t source = 0; source < kSoundSources; ++source) Stop(SoundSource(source));
    SDL_Delay(350);  // milliseconds; music, the slowest, fades out in 300
  }
  sounds_.clear();
  Mix_CloseAudio();
  Mix_HookMusic(nullptr, nullptr);
  SDL_Quit();
  SDL_TLSCleanup();  // SDL doesn't notice the end of this thread and would keep its data
}

void SoundMixer::Open() {
  // Floating-point samples may exceed full level until Soften has limited the sum of all channels.
  isOpen_ = Mix_OpenAudioDevice(SoundStream::kSampleRate, AUDIO_F32SYS, 2, kBufferFrames, nullptr, 0) == 0;
  if (isOpen_) Mix_AllocateChannels(int(channelGains_.size()));
}

void SoundMixer::KeepOpen() {
  constexpr auto pause = std::chrono::seconds(1);
  const auto now = std::chrono::steady_clock::now();
  if (SDL_GetAudioDeviceStatus(kDevice) != SDL_AUDIO_STOPPED || now < nextTry_) return;
  nextTry_ = now + pause;
  Mix_CloseAudio();
  SDL_QuitSubSystem(SDL_INIT_AUDIO);  // otherwise SDL keeps asking the sound server that has gone
  Open();
}

void SoundMixer::PlayOnce(SoundSource source, const std::string& key, std::optional<int> take) {
  if (!isOpen_) return;
  if (source == SoundSource::Voice) Stop(source);
  Sound& sound = Load(key);
  sound.lastPlay = ++plays_;
  EvictSounds();
  if (sound.takes.empty()) return;
  if (take) sound.next = std::min(size_t(*take), sound.takes.size() - 1);
  Mix_Chunk* chunk = sound.takes[sound.next].chunk.get();
  sound.next = (sound.next + 1) % sound.takes.size();

  // A free channel, or else the one that has played longest.
  int channel = Mix_GroupAvailable(-1);
  if (channel < 0) channel = Mix_GroupOldest(-1);
  const auto setGain = [](int number, void* buffer, int bytes, void* mixer) {
    static_cast<SoundMixer*>(mixer)->SetGain(number, static_cast<float*>(buffer), Frames(bytes));
  };
  // Playing on a busy channel removes its effects, so the effect is registered afterwards. Without the lock,
  // the first buffer could be played at full level before that.
  const DeviceLock lock;
  const std::atomic<float>& target = gains_[size_t(source)];
  channelGains_[size_t(channel)] = {&target, target};
  if (Mix_PlayChannel(channel, chunk, 0) == channel) Mix_RegisterEffect(channel, setGain, nullptr, this);
}

void SoundMixer::PlayLoop(SoundSource source, const std::string& key) {
  SoundLoop& loop = LoopOf(source);
  int& take = lastTakes_[key];
  const int next = std::filesystem::exists(TakeFile(key, take + 1)) ? take + 1 : 1;
  {
    const DeviceLock lock;
    if (loop.Key() == key && (!loop.HasPlayedThrough() || next == take)) return;
  }
  take = next;
  std::optional<std::string> file = ReadFile(TakeFile(key, take));
  if (!file) {
    LogWarning("there is no music " + key);
    return Stop(source);
  }
  auto stream = std::make_unique<SoundStream>(std::move(*file));
  const DeviceLock lock;
  loop.Change(key, std::move(stream));
}

void SoundMixer::Stop(SoundSource source) {
  static constexpr std::atomic<float> silence = 0;
  const DeviceLock lock;
  if (source == SoundSource::Music || source == SoundSource::Bridge)
    return LoopOf(source).Change({}, nullptr);
  for (ChannelGain& channelGain : channelGains_)
    if (channelGain.target == &gains_[size_t(source)]) channelGain.target = &silence;
}

std::filesystem::path SoundMixer::TakeFile(const std::string& key, int take) const {
  return folder_ / (key + (take > 1 ? "." + std::to_string(take) : "") + ".ogg");
}

SoundMixer::Sound& SoundMixer::Load(const std::string& key) {
  const auto [found, isNew] = sounds_.try_emplace(key);
  Sound& sound = found->second;
  if (!isNew) return sound;
  for (int take = 1;; ++take) {
    std::optional<std::string> file = ReadFile(TakeFile(key, take));
    if (!file) break;
    SoundStream stream(std::move(*file));
    std::vector<float> samples(2 * size_t(stream.Length()));
    stream.Render(samples.data(), stream.Length());
    if (samples.empty()) continue;
    samplesHeld_ += samples.size();
    auto* bytes = reinterpret_cast<Uint8*>(samples.data());
    Mix_Chunk* chunk = Mix_QuickLoad_RAW(bytes, Uint32(samples.size() * sizeof(float)));
    sound.takes.push_back({std::move(samples), {chunk, {}}});
  }
  if (sound.takes.empty()) LogWarning("there is no sound " + key);
  return sound;
}

void SoundMixer::EvictSounds() {
  while (samplesHeld_ > kMaxSamples && sounds_.size() > 1) {
    const auto oldest =
        std::ranges::min_element(sounds_, {}, [](const auto& entry) { return entry.second.lastPlay; });
    for (const Take& take : oldest->second.takes) samplesHeld_ -= take.samples.size();
    sounds_.erase(oldest);
  }
}

void SoundMixer::AddMusic(float* samples, int frames) {
  music_.AddTo(samples, frames, gains_[size_t(SoundSource::Music)]);
  bridge_.AddTo(samples, frames, gains_[size_t(SoundSource::Bridge)]);
}

void SoundMixer::SetGain(int channel, float* samples, int frames) {
  ChannelGain& channelGain = channelGains_[size_t(channel)];
  const float gain = std::exchange(channelGain.gain, channelGain.target->load());
  Ramp(samples, frames, gain, channelGain.gain);
}

}  // namespace Tessera
