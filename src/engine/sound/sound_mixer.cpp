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

// The first that a program opens. SDL_LockAudio would lock another one, which only old programs have.
constexpr SDL_AudioDeviceID kDevice = 2;
constexpr int kSampleRate = 48000;  // that of all sound files: resampling would open the seams of the loops
constexpr int kBufferFrames = 1024;
constexpr size_t kMostSamples = 3'000'000;          // in memory: more than a fight uses, a fifth of all
constexpr int kLentChannels = 1;                    // the tag of the channels for sounds that play once
constexpr float kMusicComes = 1, kMusicGoes = .3f;  // seconds

// A silent channel, or else the one that has played longest.
int NextChannel() {
  const int channel = Mix_GroupAvailable(kLentChannels);
  return channel >= 0 ? channel : Mix_GroupOldest(kLentChannels);
}

// Multiplies by a gain that moves evenly over the buffer: a jump would be heard as a click.
void Ramp(float* samples, int frames, float from, float to) {
  const float step = (to - from) / float(frames);
  for (int i = 0; i < frames; ++i) {
    from += step;
    samples[2 * i] *= from;
    samples[2 * i + 1] *= from;
  }
}

// Rounds off what many sounds at once push towards full level, instead of letting the device cut it.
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
  // SDL would turn Ctrl-C and its like into events that nobody reads.
  SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1");
  // Without a device the system's library would fill the terminal with its search for one.
  snd_lib_error_set_handler(IgnoreDetails);
  // Floating point leaves room above full level until Soften has seen the sum of all channels.
  if (SDL_InitSubSystem(SDL_INIT_AUDIO) != 0 ||
      Mix_OpenAudioDevice(kSampleRate, AUDIO_F32SYS, 2, kBufferFrames, nullptr, 0) != 0) {
    LogInfo("There is no sound device, so the game stays silent.");
    return;
  }
  isOpen_ = true;
  Mix_AllocateChannels(kChannelCount);
  Mix_GroupChannels(kFirstLentChannel, kChannelCount - 1, kLentChannels);
  Mix_SetPostMix(Soften, nullptr);
  silence_ = MakeTake(std::vector<float>(2 * kBufferFrames));
}

SoundMixer::~SoundMixer() {
  if (isOpen_) {
    Mix_HaltChannel(-1);
    sounds_.clear();
    silence_ = {};
    Mix_CloseAudio();
  }
  SDL_Quit();
  SDL_TLSCleanup();  // SDL can't see this thread end
}

void SoundMixer::PlayOnce(SoundSource source, const std::string& key, std::optional<int> take) {
  if (!isOpen_) return;
  if (source == SoundSource::Voice) Stop(source);
  Sound& sound = Load(key);
  sound.lastPlay = ++plays_;
  ForgetSounds();
  if (sound.takes.empty()) return;
  if (take) sound.next = std::min(size_t(*take), sound.takes.size() - 1);
  Start(NextChannel(), source, sound.takes[sound.next].chunk.get(), 0);
  sound.next = (sound.next + 1) % sound.takes.size();
}

void SoundMixer::PlayLoop(SoundSource source, const std::string& key) {
  if (!isOpen_) return;
  SDL_LockAudioDevice(kDevice);
  const Seat& seat = *MusicSeat(source);
  const bool isPlaying = seat.stream && seat.key == key, isHeard = isPlaying && seat.stream->IsHeardOnce();
  SDL_UnlockAudioDevice(kDevice);
  if (isPlaying && !isHeard) return;
  int& take = lastTakes_[key];
  std::optional<std::string> file = ReadFile(TakeFile(key, ++take));
  if (!file && take > 1) {
    if (isPlaying && take == 2) return void(take = 1);  // there is no other
    file = ReadFile(TakeFile(key, take = 1));
  }
  if (!file) LogWarning("there is no music " + key);
  SetStream(source, key, file ? std::make_unique<SoundStream>(std::move(*file)) : nullptr);
}

void SoundMixer::Stop(SoundSource source) {
  if (!isOpen_) return;
  static constexpr std::atomic<float> silence = 0;
  if (MusicSeat(source)) SetStream(source, {}, nullptr);
  SDL_LockAudioDevice(kDevice);
  for (int channel = kFirstLentChannel; channel < kChannelCount; ++channel)
    if (seats_[size_t(channel)].source == source) seats_[size_t(channel)].target = &silence;
  SDL_UnlockAudioDevice(kDevice);
}

SoundMixer::Seat* SoundMixer::MusicSeat(SoundSource source) {
  if (source == SoundSource::Music) return &seats_[kMusicChannel];
  return source == SoundSource::Bridge ? &seats_[kBridgeChannel] : nullptr;
}

void SoundMixer::SetStream(SoundSource source, const std::string& key, std::unique_ptr<SoundStream> stream) {
  Seat& seat = *MusicSeat(source);
  SDL_LockAudioDevice(kDevice);
  seat.ending.swap(seat.stream);
  seat.stream.swap(stream);
  seat.endingGain = seat.gain;
  seat.gain = seat.presence = 0;
  seat.key = key;
  SDL_UnlockAudioDevice(kDevice);
  const int channel = int(&seat - seats_.data());
  if (!Mix_Playing(channel)) Start(channel, source, silence_.chunk.get(), -1);
}

std::filesystem::path SoundMixer::TakeFile(const std::string& key, int take) const {
  return folder_ / (key + (take > 1 ? "." + std::to_string(take) : "") + ".ogg");
}

SoundMixer::Take SoundMixer::MakeTake(std::vector<float> samples) {
  auto* bytes = reinterpret_cast<Uint8*>(samples.data());
  Chunk chunk(Mix_QuickLoad_RAW(bytes, Uint32(samples.size() * sizeof(float))));
  return {std::move(samples), std::move(chunk)};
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
    samplesHeld_ += samples.size();
    if (!samples.empty()) sound.takes.push_back(MakeTake(std::move(samples)));
  }
  if (sound.takes.empty()) LogWarning("there is no sound " + key);
  return sound;
}

void SoundMixer::ForgetSounds() {
  while (samplesHeld_ > kMostSamples && sounds_.size() > 1) {
    const auto oldest =
        std::ranges::min_element(sounds_, {}, [](const auto& entry) { return entry.second.lastPlay; });
    for (const Take& take : oldest->second.takes) samplesHeld_ -= take.samples.size();
    sounds_.erase(oldest);
  }
}

void SoundMixer::Start(int channel, SoundSource source, Mix_Chunk* chunk, int loops) {
  Mix_HaltChannel(channel);
  const auto fill = [](int, void* buffer, int bytes, void* seat) {
    static_cast<Seat*>(seat)->Fill(static_cast<float*>(buffer), bytes / int(2 * sizeof(float)));
  };
  Seat& seat = seats_[size_t(channel)];
  // The mixer forgets a channel's callback whenever the channel stops, and takes none before it plays. The
  // lock keeps the first buffer from slipping out at full level.
  SDL_LockAudioDevice(kDevice);
  seat.source = source;
  seat.target = &gains_[size_t(source)];
  seat.gain = seat.stream ? 0 : seat.target->load();
  seat.isTuneHeard = &isTuneHeard_;
  if (Mix_PlayChannel(channel, chunk, loops) == channel) Mix_RegisterEffect(channel, fill, nullptr, &seat);
  SDL_UnlockAudioDevice(kDevice);
}

void SoundMixer::Seat::Fill(float* samples, int frames) {
  if (frames <= 0) return;
  if (stream || ending) return FillWithMusic(samples, frames);
  const float newGain = *target;
  Ramp(samples, frames, gain, newGain);
  gain = newGain;
  if (source == SoundSource::Tune && gain > 0) *isTuneHeard = true;
}

void SoundMixer::Seat::FillWithMusic(float* samples, int frames) {
  const float seconds = float(frames) / kSampleRate, going = seconds / kMusicGoes;
  const bool isWaiting = source == SoundSource::Music && std::exchange(*isTuneHeard, false);
  presence = std::clamp(presence + (isWaiting ? -going : seconds / kMusicComes), 0.f, 1.f);
  const float newGain = *target * presence;
  if (stream && (gain > 0 || newGain > 0)) stream->Render(samples, frames);
  Ramp(samples, frames, gain, newGain);
  gain = newGain;
  if (!ending) return;
  std::vector<float> rest(2 * size_t(frames));
  ending->Render(rest.data(), frames);
  const float newEnding = std::max(endingGain - going, 0.f);
  Ramp(rest.data(), frames, endingGain, newEnding);
  for (size_t i = 0; i < rest.size(); ++i) samples[i] += rest[i];
  endingGain = newEnding;
  if (endingGain == 0) ending.reset();
}

}  // namespace Tessera
