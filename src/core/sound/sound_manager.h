// Plays sounds and music by key and controls their volumes. In power-save mode, the functions that play
// effects or music do nothing.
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

// Finds the file of a sound. A key that the table lacks is reported once.
class SoundSTOSystem {
 public:
  // Empty for an unknown key.
  std::string_view GetAudioClip(std::string_view soundKey);

 private:
  std::set<std::string, std::less<>> reported_;
};

class SoundPlaySystem {
 public:
  // Play sounds that keep their volume while a window is open, such as those of buttons.
  void OnEffectSoundPlay(std::string_view soundKey) { OnEffectOnlyOnePlay(soundKey, 0); }
  void OnUISoundPlay(std::string_view soundKey) { OnEffectSoundPlay(soundKey); }
  void OnUIButtonSoundPlay(std::string_view soundKey = "Sound_Effect_Ui_Touch") {
    OnEffectSoundPlay(soundKey);
  }
  // Skips the sound if it started less than `delaySeconds` ago.
  void OnEffectOnlyOnePlay(std::string_view soundKey, double delaySeconds);

  // Loops the music of a stage or of the title screen. `volumeUpSpeed` is the length of its fade, in seconds.
  // This music is paused while that of OnBGMBridgePlayLoop plays.
  void OnBGMPlayLoop(std::string_view soundKey, double volumeUpSpeed);
  // Loops the music of a screen, such as that of the dungeons. Until OnBGMBridgeStop, the stage's music and
  // the sounds of the fight are silent.
  void OnBGMBridgePlayLoop(std::string_view soundKey);
  void OnBGMBridgeStop();

  void OnSetVolume(AudioMixerEnum audioMixerEnum, double toVolume);
  void OnVolumeUpDown(AudioMixerEnum audioMixerEnum, double toVolume, double duration);
  // OnAllSoundMute stops the effects and the stage's music. OnAllSoundMuteCancel restarts the music
  // and lets the fight fade in.
  void OnAllSoundMute();
  void OnAllSoundMuteCancel();
};

class SoundVolumeSystem {
 public:
  // Applies the volumes that the player has chosen.
  void OnFirstStartSoundVolumeSet();
  // A slider goes from 0 to 1.
  static double GetSliderVolumeToMixerVolume(double sliderVolume) { return sliderVolume * 80 - 80; }
  static double GetMixerVolumeToSliderVolume(double mixerVolume) { return (mixerVolume + 80) / 80; }

  // Lower the music when a dialogue starts, and restore it when the dialogue ends.
  void OnStartDialogueBackgroundVolumeDown();
  void OnStopDialogueBackgroundVolumeDown();
  // Mute all sounds without stopping them, and unmute them.
  void OnAllStopSound();
  void OnAllStopCancelSound();

  // Whether the music of a screen has replaced that of the stage.
  bool IsBridge() const { return isBridge_; }
  void SetBridge(bool isBridge);
  // Lowers the sounds of the fight while a window is open.
  void SetBelowWindow(bool isBelowWindow);
  // Fades the levels of the music, the effects and the fight to the values for the current state.
  void Fade(double seconds);

 private:
  static void SetAllMuted(bool isMuted);

  bool isBridge_ = false, isBelowWindow_ = false;
  bool isBackgroundOff_ = false;  // the music is lowered for a dialogue
};

// Plays the sounds of the fight, which are quieter while a window is open. Sounds with `isFriend` come from
// somebody who fights beside the hero, and are quieter than the hero's own.
class SoundBattleEffectPlaySystem {
 public:
  void OnPlay(std::string_view soundKey, bool isFriend = false);
  void OnMonsterHitPlay() { OnPlay("Sound_Get_Hit"); }
  void OnMonsterDiePlay() { OnPlay("Sound_Monster_Die"); }
  void OnBossDiePlay() { OnPlay("Sound_Boss_Die"); }
  // Plays the deep thump of a critical hit. Tiers: 0 normal (no thump), 1 critical, 2 super, 3 hyper.
  void OnCriticalPlay(int tier);
  // `attackIndex`: which of the three blows of the basic attack, 0 to 2.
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
