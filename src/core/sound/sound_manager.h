// What the game plays: effects by key, music that crosses over, and the levels of both. Nothing begins to
// play in power-save mode but dialogue voices.
//
//   SoundManager::GetInstance().PlaySys.OnUIButtonSoundPlay("Sound_Ui_Button_Click");
//   SoundManager::GetInstance().PlaySys.OnBGMPlayLoop("Sound_Main_BGM", 1);
#pragma once

#include <set>
#include <string>
#include <string_view>

#include "core/managers/singleton.h"
#include "engine/sound/sound_player.h"

namespace Tessera {

// Finds a sound's file. A key that the table lacks is reported once and plays nothing.
class SoundSTOSystem {
 public:
  // Empty for an unknown key.
  std::string_view GetAudioClip(std::string_view soundKey);

 private:
  std::set<std::string, std::less<>> reported_;
};

class SoundPlaySystem {
 public:
  // What the player does and is told: heard on every screen.
  void OnEffectSoundPlay(std::string_view soundKey) { OnEffectOnlyOnePlay(soundKey, 0); }
  void OnUISoundPlay(std::string_view soundKey) { OnEffectSoundPlay(soundKey); }
  void OnUIButtonSoundPlay(std::string_view soundKey = "Sound_Effect_Ui_Touch") {
    OnEffectSoundPlay(soundKey);
  }
  // Leaves out every further call within `delaySeconds`.
  void OnEffectOnlyOnePlay(std::string_view soundKey, double delaySeconds);

  // Music of a stage, which rises within `volumeUpSpeed` seconds. Below a content screen it waits unheard.
  void OnBGMPlayLoop(std::string_view soundKey, double volumeUpSpeed);
  // Music of a content screen takes the place of the stage's music and fight until it is stopped.
  void OnBGMBridgePlayLoop(std::string_view soundKey);
  void OnBGMBridgeStop();

  void OnSetVolume(AudioMixerEnum audioMixerEnum, double toVolume);
  void OnVolumeUpDown(AudioMixerEnum audioMixerEnum, double toVolume, double duration);
  // Stops effects and music, and starts the music again.
  void OnAllSoundMute();
  void OnAllSoundMuteCancel();
};

class SoundVolumeSystem {
 public:
  // Puts the levels that the player chose in force.
  void OnFirstStartSoundVolumeSet();
  // A slider goes from 0 to 1.
  static double GetSliderVolumeToMixerVolume(double sliderVolume) { return sliderVolume * 80 - 80; }
  static double GetMixerVolumeToSliderVolume(double mixerVolume) { return (mixerVolume + 80) / 80; }

  // Lowers the music while somebody speaks.
  void OnStartDialogueBackgroundVolumeDown();
  void OnStopDialogueBackgroundVolumeDown();
  // Silences everything that plays without stopping it.
  void OnAllStopSound();
  void OnAllStopCancelSound();

  // Whether a content screen's music has taken the stage's place.
  bool IsBridge() const { return isBridge_; }
  void SetBridge(bool isBridge);
  // The fight below an open window is heard from afar.
  void SetBelowWindow(bool isBelowWindow);
  // Brings every level to where it belongs now.
  void Fade(double seconds);

 private:
  static void SetAllMuted(bool isMuted);

  bool isBridge_ = false, isBelowWindow_ = false;
  bool isBackgroundOff_ = false;  // somebody speaks
};

// The noise of the battle: every open window lowers it, and the hero's friends are heard from afar.
class SoundBattleEffectPlaySystem {
 public:
  void OnPlay(std::string_view soundKey, bool isFriend = false);
  void OnMonsterHitPlay() { OnPlay("Sound_Get_Hit"); }
  void OnMonsterDiePlay() { OnPlay("Sound_Monster_Die"); }
  void OnBossDiePlay() { OnPlay("Sound_Boss_Die"); }
  // The deep thump of a hit above the normal ones: 1 critical, 2 super, 3 hyper.
  void OnCriticalPlay(int tier);
  // The three blows of the basic attack: 0, 1 and 2.
  void OnDefaultAttackSoundPlay(int attackIndex, bool isFriend = false);
};

namespace SoundDialogueVoiceSystem {
void OnVoicePlay(std::string_view soundKey);
void OnVoiceStop();
}  // namespace SoundDialogueVoiceSystem

class SoundManager : public Singleton<SoundManager> {
 public:
  void OnInit();

  SoundSTOSystem STOSys;
  SoundPlaySystem PlaySys;
  SoundVolumeSystem VolumeSys;
  SoundBattleEffectPlaySystem BattleEffectPlaySys;
};

}  // namespace Tessera
