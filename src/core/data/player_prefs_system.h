// Choices that belong to the device, not to an account: how to sign in, consents, volume. Each is written to
// disk at once.
#pragma once

#include <string>

#include "engine/enum_names.h"

namespace Tessera {

enum class AudioMixerEnum;  // engine/sound/sound_player.h

// The keys under which choices are stored.
NAMED_ENUM(PlayerPrefsEnum, ScreenDamage, ScreenGetItemLog, AutoSkill, PlayfabIdHash, AutoLoginType,
           TermsAgreeIntBool, PushAgreeIntBool, BGMVolumeFloat, SFXVolumeFloat, Language, LastConnectServerNo)

class PlayerPrefsSystem {
 public:
  // Which way to sign in without asking at the next start.
  static void OnSetLoginCompleteByGooglePlayGame();
  static void OnSetLoginCompleteByFacebook();
  static void OnSetLoginCompleteByGameCenter();
  static void OnSetLoginCompleteByApple();
  static void OnSetLoginCompleteByGuest();
  // "GooglePlayService", "Facebook", "GameCenter", "Apple", "Guest" or empty.
  static std::string GetLoginTypeString();

  static void OnSetTermsAgree();
  static bool GetTermsAgreeIntBool();
  static void OnSetPushAgree(bool agree);
  static bool GetPushAgree();
  // Whether the player has ever said yes or no to messages.
  static bool IsPushAnswered();

  // In decibels; music and effects only.
  static void OnSetSoundVolume(AudioMixerEnum audioMixerEnum, double volume);
  static double OnGetSoundVolume(AudioMixerEnum audioMixerEnum);

  static void OnSetLastConnectServerNo(int serverNo);
  static int GetLastConnectServerNo();
};

}  // namespace Tessera
