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

// Lets something through once in a while and drops the rest.
class SoundThrottle {
 public:
  bool Pass(double seconds);

 private:
  double open_ = 0;  // game time
};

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
  void OnEffectSoundPlay(std::string_view soundKey);
  void OnFriendSoundPlay(std::string_view soundKey);  // the same from farther away
  void OnUISoundPlay(std::string_view soundKey) { OnEffectSoundPlay(soundKey); }
  void OnUIButtonSoundPlay(std::string_view soundKey = "Sound_Effect_Ui_Touch") {
    OnEffectSoundPlay(soundKey);
  }
  // Also heard while a content screen has silenced the other effects.
  void OnUIBridgeSoundPlay(std::string_view soundKey);
  // Leaves out every further call within `delaySeconds`.
  void OnEffectOnlyOnePlay(std::string_view soundKey, double delaySeconds);

  // Music rises within `volumeUpSpeed` seconds.
  void OnBGMPlayLoop(std::string_view soundKey, double volumeUpSpeed);
  // Music of a content screen takes the place of the stage's music and effects until it is stopped.
  void OnBGMBridgePlayLoop(std::string_view soundKey);
  void OnBGMBridgeStop();

  // Levels are in decibels, from -80 to 0.
  void OnSetVolume(AudioMixerEnum audioMixerEnum, double toVolume);
  void OnVolumeUpDown(AudioMixerEnum audioMixerEnum, double toVolume, double duration);
  // Stops effects and music, and starts the music again.
  void OnAllSoundMute();
  void OnAllSoundMuteCancel();

 private:
  SoundThrottle onlyOne_;
};

class SoundVolumeSystem {
 public:
  // Puts the levels that the player chose in force.
  void OnFirstStartSoundVolumeSet();
  // A slider goes from 0 to 1.
  static double GetSliderVolumeToMixerVolume(double sliderVolume) { return sliderVolume * 80 - 80; }
  static double GetMixerVolumeToSliderVolume(double mixerVolume) { return (mixerVolume + 80) / 80; }

  // Lowers music and effects while somebody speaks.
  void OnStartDialogueBackgroundVolumeDown();
  void OnStopDialogueBackgroundVolumeDown();
  // Silences everything that plays without stopping it.
  void OnAllStopSound();
  void OnAllStopCancelSound();

  // Whether a content screen's music has taken the stage's place.
  bool IsBridge() const { return isBridge_; }
  void SetBridge(bool isBridge, double fadeSeconds);

 private:
  // Brings every level to where it belongs now.
  void Fade(double seconds);
  static void SetAllMuted(bool isMuted);

  bool isBridge_ = false;
  bool isBackgroundOff_ = false;  // somebody speaks
};

// The noise of the battle: each kind begins at most five times a second, however many are hit.
class SoundBattleEffectPlaySystem {
 public:
  void OnMonsterHitPlay();
  void OnMonsterDiePlay();
  void OnBossDiePlay();
  // Something won has arrived: a series of them climbs.
  void OnItemPickUpPlay();
  // The deep thump of a hit above the normal ones: 1 critical, 2 super, 3 hyper.
  void OnCriticalPlay(int tier);
  // The three blows of the basic attack: 0, 1 and 2.
  void OnDefaultAttackSoundPlay(int attackIndex);

 private:
  static void Play(SoundThrottle& throttle, std::string_view soundKey, double pause = .2);
  SoundThrottle monsterHit_, monsterDie_, bossDie_, critical_, pickUp_;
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
