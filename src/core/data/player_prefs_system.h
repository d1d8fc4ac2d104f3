// Choices that belong to the device, not to an account: how to sign in, consents, volume. Each is written to
// disk at once.
#pragma once

#include <string>

#include "engine/enum_names.h"

namespace Tessera {

enum class AudioMixerEnum;  // engine/sound/sound_player.h

// The keys under which choices are stored.
NAMED_ENUM(PlayerPrefsEnum, ScreenDamage, ScreenGetItemLog, AutoSkill, PlayfabIdHash, AutoLoginType,
           TermsAgreeIntBool, PushAgreeIntBool, BGMVolumeFloat, SFXVolumeFloat, Language)

namespace PlayerPrefsSystem {
// Which way to sign in without asking at the next start.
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
// Whether the player has ever said yes or no to messages.
bool IsPushAnswered();

// Levels as SoundPlayer has them; music and effects only.
void OnSetSoundVolume(AudioMixerEnum audioMixerEnum, double volume);
double OnGetSoundVolume(AudioMixerEnum audioMixerEnum);
}  // namespace PlayerPrefsSystem

}  // namespace Tessera
