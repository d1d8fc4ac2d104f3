#include "core/sound/sound_manager.h"

#include "core/data/custom_log.h"
#include "core/data/player_prefs_system.h"
#include "core/managers/get_data_real_time.h"
#include "core/sound/sound_table.h"
#include "engine/clock.h"
#include "engine/run_data.h"

namespace Tessera {

namespace {

constexpr double kCrossFadeSeconds = 1;

std::string_view Clip(std::string_view soundKey) {
  return SoundManager::GetInstance().STOSys.GetAudioClip(soundKey);
}

void PlayOnce(SoundSource source, std::string_view soundKey) {
  const std::string_view clip = Clip(soundKey);
  if (clip.empty()) return;
  const bool isRising = SoundSTO::GetInstance().Dic.Find(soundKey)->Takes_Rise;
  GameSound().PlayOnce(source, clip, isRising ? TakeOrder::Rising : TakeOrder::InTurn);
}

void PlayLoop(SoundSource source, std::string_view soundKey) {
  if (const std::string_view clip = Clip(soundKey); !clip.empty()) {
    GameSound().PlayLoop(source, clip);
  } else {
    GameSound().Stop(source);
  }
}

}  // namespace

bool SoundThrottle::Pass(double seconds) {
  const double now = GameClock().GameTime();
  if (now < open_) return false;
  open_ = now + seconds;
  return true;
}

std::string_view SoundSTOSystem::GetAudioClip(std::string_view soundKey) {
  if (const SoundInfo* sound = SoundSTO::GetInstance().Dic.Find(soundKey)) return sound->Audio_Address;
  if (reported_.emplace(soundKey).second)
    CustomLog::ErrorStop("no sound has the key " + std::string(soundKey));
  return {};
}

// --- Effects and music

void SoundPlaySystem::OnEffectSoundPlay(std::string_view soundKey) {
  if (!RunData<GetDataRealTime>().IsPowerSaveMode) PlayOnce(SoundSource::Effects, soundKey);
}

void SoundPlaySystem::OnFriendSoundPlay(std::string_view soundKey) {
  if (!RunData<GetDataRealTime>().IsPowerSaveMode) PlayOnce(SoundSource::Friends, soundKey);
}

void SoundPlaySystem::OnUIBridgeSoundPlay(std::string_view soundKey) {
  if (!RunData<GetDataRealTime>().IsPowerSaveMode) PlayOnce(SoundSource::Bridge, soundKey);
}

void SoundPlaySystem::OnEffectOnlyOnePlay(std::string_view soundKey, double delaySeconds) {
  if (!RunData<GetDataRealTime>().IsPowerSaveMode && onlyOne_.Pass(delaySeconds)) OnEffectSoundPlay(soundKey);
}

void SoundPlaySystem::OnBGMPlayLoop(std::string_view soundKey, double volumeUpSpeed) {
  if (RunData<GetDataRealTime>().IsPowerSaveMode) return;
  PlayLoop(SoundSource::Music, soundKey);
  SoundManager::GetInstance().VolumeSys.SetBridge(false, volumeUpSpeed);
}

void SoundPlaySystem::OnBGMBridgePlayLoop(std::string_view soundKey) {
  if (RunData<GetDataRealTime>().IsPowerSaveMode) return;
  PlayLoop(SoundSource::Bridge, soundKey);
  SoundManager::GetInstance().VolumeSys.SetBridge(true, kCrossFadeSeconds);
}

void SoundPlaySystem::OnBGMBridgeStop() {
  SoundVolumeSystem& volume = SoundManager::GetInstance().VolumeSys;
  if (!volume.IsBridge()) return;
  GameSound().RestartLoop(SoundSource::Music);
  volume.SetBridge(false, kCrossFadeSeconds);
}

void SoundPlaySystem::OnSetVolume(AudioMixerEnum audioMixerEnum, double toVolume) {
  GameSound().SetLevel(audioMixerEnum, toVolume);
}

void SoundPlaySystem::OnVolumeUpDown(AudioMixerEnum audioMixerEnum, double toVolume, double duration) {
  constexpr double kHardlyAudible = -60;
  std::function<void()> onComplete;
  if (audioMixerEnum == AudioMixerEnum::BGMBridgeVolume && toVolume < kHardlyAudible)
    onComplete = [] { GameSound().Stop(SoundSource::Bridge); };
  GameSound().Fade(audioMixerEnum, toVolume, duration, std::move(onComplete));
}

void SoundPlaySystem::OnAllSoundMute() {
  GameSound().Stop(SoundSource::Effects);
  GameSound().Stop(SoundSource::Friends);
  GameSound().Stop(SoundSource::Music);
}

void SoundPlaySystem::OnAllSoundMuteCancel() {
  GameSound().RestartLoop(SoundSource::Music);
}

// --- Levels

void SoundVolumeSystem::Fade(double seconds) {
  const double dip = isBackgroundOff_ ? -40 : 0;
  const double music = PlayerPrefsSystem::OnGetSoundVolume(AudioMixerEnum::BGMVolume) + dip;
  const double effects = PlayerPrefsSystem::OnGetSoundVolume(AudioMixerEnum::SFXVolume) + dip;
  SoundPlaySystem& levels = SoundManager::GetInstance().PlaySys;
  levels.OnVolumeUpDown(AudioMixerEnum::BGMVolume, isBridge_ ? SoundPlayer::kSilence : music, seconds);
  levels.OnVolumeUpDown(AudioMixerEnum::SFXVolume, isBridge_ ? SoundPlayer::kSilence : effects, seconds);
  levels.OnVolumeUpDown(AudioMixerEnum::BGMBridgeVolume, isBridge_ ? music : SoundPlayer::kSilence, seconds);
}

void SoundVolumeSystem::SetBridge(bool isBridge, double fadeSeconds) {
  isBridge_ = isBridge;
  Fade(fadeSeconds);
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
  for (SoundSource source : {SoundSource::Effects, SoundSource::Music, SoundSource::Bridge,
                             SoundSource::Voice, SoundSource::Friends})
    GameSound().SetMuted(source, isMuted);
}

// --- The battle and voices

void SoundBattleEffectPlaySystem::Play(SoundThrottle& throttle, std::string_view soundKey, double pause) {
  if (!RunData<GetDataRealTime>().IsPowerSaveMode && throttle.Pass(pause))
    PlayOnce(SoundSource::Effects, soundKey);
}

void SoundBattleEffectPlaySystem::OnMonsterHitPlay() {
  Play(monsterHit_, "Sound_Get_Hit");
}

void SoundBattleEffectPlaySystem::OnMonsterDiePlay() {
  Play(monsterDie_, "Sound_Monster_Die");
}

void SoundBattleEffectPlaySystem::OnBossDiePlay() {
  Play(bossDie_, "Sound_Boss_Die");
}

void SoundBattleEffectPlaySystem::OnItemPickUpPlay() {
  Play(pickUp_, "Sound_Item_Pick_Up", .05);
}

void SoundBattleEffectPlaySystem::OnCriticalPlay(int tier) {
  constexpr std::string_view sounds[] = {"Sound_Critical1", "Sound_Critical2", "Sound_Critical3"};
  if (tier > 0) Play(critical_, sounds[tier - 1]);
}

void SoundBattleEffectPlaySystem::OnDefaultAttackSoundPlay(int attackIndex) {
  constexpr std::string_view sounds[] = {"Sound_Hit1", "Sound_Hit2", "Sound_Hit3"};
  const bool isKnown = attackIndex >= 0 && attackIndex < int(std::size(sounds));
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay(isKnown ? sounds[attackIndex] : "");
}

void SoundDialogueVoiceSystem::OnVoicePlay(std::string_view soundKey) {
  PlayOnce(SoundSource::Voice, soundKey);
}

void SoundDialogueVoiceSystem::OnVoiceStop() {
  GameSound().Stop(SoundSource::Voice);
}

void SoundManager::OnInit() {
  // Music rises when it is started for the first time.
  GameSound().SetLevel(AudioMixerEnum::BGMVolume, SoundPlayer::kSilence);
  GameSound().SetLevel(AudioMixerEnum::BGMBridgeVolume, SoundPlayer::kSilence);
}

}  // namespace Tessera
