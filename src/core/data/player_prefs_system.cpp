#include "core/data/player_prefs_system.h"

#include "core/data/custom_log.h"
#include "engine/preferences.h"
#include "engine/sound/sound_player.h"

namespace Tessera {

namespace {

std::string_view KeyOf(PlayerPrefsEnum key) {
  return EnumName(key);
}

void StoreLoginType(std::string_view type) {
  GamePreferences().SetText(KeyOf(PlayerPrefsEnum::AutoLoginType), type);
}

// Empty for a level that isn't stored.
std::string_view VolumeKey(AudioMixerEnum level) {
  if (level == AudioMixerEnum::BGMVolume) return KeyOf(PlayerPrefsEnum::BGMVolumeFloat);
  if (level == AudioMixerEnum::SFXVolume) return KeyOf(PlayerPrefsEnum::SFXVolumeFloat);
  return {};
}

}  // namespace

void PlayerPrefsSystem::OnSetLoginCompleteByGooglePlayGame() {
  StoreLoginType("GooglePlayService");
}
void PlayerPrefsSystem::OnSetLoginCompleteByFacebook() {
  StoreLoginType("Facebook");
}
void PlayerPrefsSystem::OnSetLoginCompleteByGameCenter() {
  StoreLoginType("GameCenter");
}
void PlayerPrefsSystem::OnSetLoginCompleteByApple() {
  StoreLoginType("Apple");
}
void PlayerPrefsSystem::OnSetLoginCompleteByGuest() {
  StoreLoginType("Guest");
}
std::string PlayerPrefsSystem::GetLoginTypeString() {
  return GamePreferences().GetText(KeyOf(PlayerPrefsEnum::AutoLoginType));
}

void PlayerPrefsSystem::OnSetTermsAgree() {
  GamePreferences().SetInt(KeyOf(PlayerPrefsEnum::TermsAgreeIntBool), 1);
}
bool PlayerPrefsSystem::GetTermsAgreeIntBool() {
  return GamePreferences().GetInt(KeyOf(PlayerPrefsEnum::TermsAgreeIntBool)) == 1;
}
void PlayerPrefsSystem::OnSetPushAgree(bool agree) {
  GamePreferences().SetInt(KeyOf(PlayerPrefsEnum::PushAgreeIntBool), agree ? 1 : 0);
}
bool PlayerPrefsSystem::GetPushAgree() {
  return GamePreferences().GetInt(KeyOf(PlayerPrefsEnum::PushAgreeIntBool)) != 0;
}
bool PlayerPrefsSystem::IsPushAnswered() {
  return GamePreferences().Has(KeyOf(PlayerPrefsEnum::PushAgreeIntBool));
}

void PlayerPrefsSystem::OnSetSoundVolume(AudioMixerEnum audioMixerEnum, double volume) {
  const std::string_view key = VolumeKey(audioMixerEnum);
  if (!key.empty()) GamePreferences().SetFloat(key, volume);
}
double PlayerPrefsSystem::OnGetSoundVolume(AudioMixerEnum audioMixerEnum) {
  const std::string_view key = VolumeKey(audioMixerEnum);
  if (key.empty()) {
    CustomLog::ErrorStop("Warning-Parameter");
    return -1;
  }
  if (!GamePreferences().Has(key)) GamePreferences().SetFloat(key, 0);
  return GamePreferences().GetFloat(key);
}

}  // namespace Tessera
