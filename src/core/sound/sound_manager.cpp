#include "core/sound/sound_manager.h"

namespace Tessera {

std::string SoundSTOSystem::GetAudioClip(std::string_view) {
  return {};
}

void SoundPlaySystem::OnEffectSoundPlay(std::string_view) {}
void SoundPlaySystem::OnUIBridgeSoundPlay(std::string_view) {}
void SoundPlaySystem::OnEffectOnlyOnePlay(std::string_view, double) {}
void SoundPlaySystem::OnBGMPlayLoop(std::string_view, double) {}
void SoundPlaySystem::OnBGMBridgePlayLoop(std::string_view) {}
void SoundPlaySystem::OnBGMBridgeStop() {}
void SoundPlaySystem::OnSetVolume(AudioMixerEnum, double) {}
void SoundPlaySystem::OnVolumeUpDown(AudioMixerEnum, double, double) {}
void SoundPlaySystem::OnAllSoundMute() {}
void SoundPlaySystem::OnAllSoundMuteCancel() {}

void SoundVolumeSystem::OnFirstStartSoundVolumeSet() {}
void SoundVolumeSystem::OnStartDialogueBackgroundVolumeDown() {}
void SoundVolumeSystem::OnStopDialogueBackgroundVolumeDown() {}
void SoundVolumeSystem::OnAllStopSound() {}
void SoundVolumeSystem::OnAllStopCancelSound() {}
double SoundVolumeSystem::MusicLevel() const {
  return 0;
}
double SoundVolumeSystem::EffectLevel() const {
  return 0;
}

void SoundBattleEffectPlaySystem::OnMonsterHitPlay() {}
void SoundBattleEffectPlaySystem::OnMonsterDiePlay() {}
void SoundBattleEffectPlaySystem::OnBossDiePlay() {}
void SoundBattleEffectPlaySystem::OnDefaultAttackSoundPlay(int) {}

void SoundDialogueVoiceSystem::OnVoicePlay(std::string_view) {}
void SoundDialogueVoiceSystem::OnVoiceStop() {}

void SoundManager::OnInit() {
  IsDone = true;
}

}  // namespace Tessera
