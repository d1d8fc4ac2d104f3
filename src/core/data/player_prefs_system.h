// Choices that belong to the device, not to an account: how to sign in, consents, volume. Each change is
// written to disk at once.
#pragma once

#include <string>

#include "engine/enum_names.h"

namespace Tessera {

enum class AudioMixerEnum;  // engine/sound/sound_player.h

// Names used in the keys of stored settings.
NAMED_ENUM(PlayerPrefsEnum, ScreenDamage, ScreenGetItemLog, AutoSkill, PlayfabIdHash, AutoLoginType,
           TermsAgreeIntBool, PushAgreeIntBool, BGMVolumeFloat, SFXVolumeFloat, Language)

namespace PlayerPrefsSystem {
// Store the provider with which the next start signs in automatically.
void OnSetLoginCompleteByGooglePlayGame();
void OnSetLoginCompleteByFacebook();
void OnSetLoginCompleteByGameCenter();
void OnSetLoginCompleteByApple();
void OnSetLoginCompleteByGuest();
// "GooglePlayService", "Facebook", "GameCenter", "Apple", "Guest" or empty.
std::string GetLoginTypeString();

void OnSetTermsAgree();
bool GetTermsAgreeIntBool();
void OnSetPushAgree(bool agree);
bool GetPushAgree();
// Whether a choice about push messages is stored. The start may store one without asking the player.
bool IsPushAnswered();

// Volumes are levels of SoundPlayer, from kSilence to 0. Only BGMVolume and SFXVolume can be stored.
void OnSetSoundVolume(AudioMixerEnum audioMixerEnum, double volume);
double OnGetSoundVolume(AudioMixerEnum audioMixerEnum);
}  // namespace PlayerPrefsSystem

}  // namespace Tessera
