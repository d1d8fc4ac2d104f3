#include "core/sound/sound_manager.h"

#include <algorithm>
#include <utility>

#include "core/data/custom_log.h"
#include "core/data/player_prefs_system.h"
#include "core/managers/get_data_real_time.h"
#include "core/sound/sound_table.h"
#include "engine/run_data.h"

namespace Tessera {

namespace {

std::string_view Clip(std::string_view soundKey) {
  return SoundManager::GetInstance().STOSys.GetAudioClip(soundKey);
}

void PlayOnce(SoundSource source, std::string_view soundKey, double pause = 0) {
  if (source != SoundSource::Voice && RunData<GetDataRealTime>().IsPowerSaveMode) return;
  const std::string_view clip = Clip(soundKey);
  if (clip.empty()) return;
  const SoundInfo& sound = *SoundSTO::GetInstance().Dic.Find(soundKey);
  GameSound().PlayOnce(source, clip, sound.Takes_Rise ? TakeOrder::Rising : TakeOrder::InTurn,
                       std::max(sound.Pause, pause), sound.Series_Pause);
}

void PlayLoop(SoundSource source, std::string_view soundKey) {
  if (const std::string_view clip = Clip(soundKey); !clip.empty()) {
    GameSound().PlayLoop(source, clip);
  } else {
    GameSound().Stop(source);
  }
}

}  // namespace

std::string_view SoundSTOSystem::GetAudioClip(std::string_view soundKey) {
  if (const SoundInfo* sound = SoundSTO::GetInstance().Dic.Find(soundKey)) return sound->Audio_Address;
  if (reported_.emplace(soundKey).second)
    CustomLog::ErrorStop("GetAudioClip No such sound key :" + std::string(soundKey));
  return {};
}

// --- Effects and music

void SoundPlaySystem::OnEffectOnlyOnePlay(std::string_view soundKey, double delaySeconds) {
  PlayOnce(SoundSource::Interface, soundKey, delaySeconds);
}

void SoundPlaySystem::OnBGMPlayLoop(std::string_view soundKey, double volumeUpSpeed) {
  if (RunData<GetDataRealTime>().IsPowerSaveMode) return;
  PlayLoop(SoundSource::Music, soundKey);
  SoundManager::GetInstance().VolumeSys.Fade(volumeUpSpeed);
}

void SoundPlaySystem::OnBGMBridgePlayLoop(std::string_view soundKey) {
  if (RunData<GetDataRealTime>().IsPowerSaveMode) return;
  PlayLoop(SoundSource::Bridge, soundKey);
  SoundManager::GetInstance().VolumeSys.SetBridge(true);
}

void SoundPlaySystem::OnBGMBridgeStop() {
  SoundVolumeSystem& volume = SoundManager::GetInstance().VolumeSys;
  if (!volume.IsBridge()) return;
  GameSound().RestartLoop(SoundSource::Music);
  volume.SetBridge(false);
}

void SoundPlaySystem::OnSetVolume(AudioMixerEnum audioMixerEnum, double toVolume) {
  GameSound().SetLevel(audioMixerEnum, toVolume);
}

void SoundPlaySystem::OnVolumeUpDown(AudioMixerEnum audioMixerEnum, double toVolume, double duration) {
  std::function<void()> onComplete;
  if (audioMixerEnum == AudioMixerEnum::BGMBridgeVolume && toVolume <= SoundPlayer::kSilence)
    onComplete = [] { GameSound().Stop(SoundSource::Bridge); };
  GameSound().Fade(audioMixerEnum, toVolume, duration, std::move(onComplete));
}

void SoundPlaySystem::OnAllSoundMute() {
  for (SoundSource source :
       {SoundSource::Fight, SoundSource::Friends, SoundSource::Interface, SoundSource::Music})
    GameSound().Stop(source);
}

void SoundPlaySystem::OnAllSoundMuteCancel() {
  GameSound().RestartLoop(SoundSource::Music);
  // After the silence, the fight fades in like the music.
  OnSetVolume(AudioMixerEnum::FightVolume, SoundPlayer::kSilence);
  SoundManager::GetInstance().VolumeSys.Fade(1);
}

// --- Levels

void SoundVolumeSystem::Fade(double seconds) {
  constexpr double silence = SoundPlayer::kSilence;
  const double chosen = PlayerPrefsSystem::OnGetSoundVolume(AudioMixerEnum::BGMVolume);
  const double music = isBackgroundOff_ ? (chosen + silence) / 2 : chosen;
  const double fight = isBelowWindow_ ? silence / 2 : 0;
  SoundPlaySystem& levels = SoundManager::GetInstance().PlaySys;
  levels.OnVolumeUpDown(AudioMixerEnum::BGMVolume, isBridge_ ? silence : music, seconds);
  levels.OnVolumeUpDown(AudioMixerEnum::BGMBridgeVolume, isBridge_ ? music : silence, seconds);
  levels.OnVolumeUpDown(AudioMixerEnum::FightVolume, isBridge_ ? silence : fight, seconds);
  levels.OnVolumeUpDown(AudioMixerEnum::SFXVolume,
                        PlayerPrefsSystem::OnGetSoundVolume(AudioMixerEnum::SFXVolume), seconds);
}

void SoundVolumeSystem::SetBridge(bool isBridge) {
  isBridge_ = isBridge;
  Fade(1);
}

void SoundVolumeSystem::SetBelowWindow(bool isBelowWindow) {
  if (std::exchange(isBelowWindow_, isBelowWindow) != isBelowWindow) Fade(.3);
}

void SoundVolumeSystem::OnFirstStartSoundVolumeSet() {
  Fade(0);
}

void SoundVolumeSystem::OnStartDialogueBackgroundVolumeDown() {
  if (isBackgroundOff_) return;
  isBackgroundOff_ = true;
  Fade(.2);
}

void SoundVolumeSystem::OnStopDialogueBackgroundVolumeDown() {
  if (!isBackgroundOff_) return;
  isBackgroundOff_ = false;
  Fade(.2);
}

void SoundVolumeSystem::OnAllStopSound() {
  SetAllMuted(true);
}

void SoundVolumeSystem::OnAllStopCancelSound() {
  SetAllMuted(false);
}

void SoundVolumeSystem::SetAllMuted(bool isMuted) {
  for (size_t source = 0; source < kSoundSources; ++source)
    GameSound().SetMuted(SoundSource(source), isMuted);
}

// --- The battle and voices

void SoundBattleEffectPlaySystem::OnPlay(std::string_view soundKey, bool isFriend) {
  PlayOnce(isFriend ? SoundSource::Friends : SoundSource::Fight, soundKey);
}

void SoundBattleEffectPlaySystem::OnCriticalPlay(int tier) {
  constexpr std::string_view sounds[] = {"Sound_Critical1", "Sound_Critical2", "Sound_Critical3"};
  if (tier > 0) OnPlay(sounds[tier - 1]);
}

void SoundBattleEffectPlaySystem::OnDefaultAttackSoundPlay(int attackIndex, bool isFriend) {
  constexpr std::string_view sounds[] = {"Sound_Hit1", "Sound_Hit2", "Sound_Hit3"};
  const bool isKnown = attackIndex >= 0 && attackIndex < int(std::size(sounds));
  OnPlay(isKnown ? sounds[attackIndex] : "", isFriend);
}

void SoundDialogueVoiceSystem::OnVoicePlay(std::string_view soundKey) {
  PlayOnce(SoundSource::Voice, soundKey);
}

void SoundDialogueVoiceSystem::OnVoiceStop() {
  GameSound().Stop(SoundSource::Voice);
}

void SoundManager::OnInit() {
  // Silent until music fades in.
  GameSound().SetLevel(AudioMixerEnum::BGMVolume, SoundPlayer::kSilence);
  GameSound().SetLevel(AudioMixerEnum::BGMBridgeVolume, SoundPlayer::kSilence);
}

}  // namespace Tessera
