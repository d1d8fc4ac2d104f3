#include "account/signin/account_records.h"

#include <algorithm>
#include <random>

#include "account/documents/get_data.h"
#include "account/documents/user_info_records.h"
#include "account/save_load_manager.h"
#include "core/data/player_prefs_system.h"
#include "core/managers/get_data_real_time.h"
#include "engine/preferences.h"
#include "engine/run_data.h"

namespace Tessera {

std::string RandomLetters(size_t count) {
  constexpr std::string_view kLetters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";
  std::random_device source;
  std::uniform_int_distribution<size_t> letter(0, kLetters.size() - 1);
  std::string text(count, ' ');
  for (char& character : text) character = kLetters[letter(source)];
  return text;
}

// --- Game servers and guests

bool UserInfoCheckSystem::IsUseServer(int serverKey) {
  return std::ranges::any_of(GetData::UserInfo()->PlayerServerInfoList,
                             [&](const auto& server) { return server.ServerNo == serverKey; });
}

void UserInfoRecordSystem::OnSetPlayServer(int setServerNo) {
  if (UserInfoCheckSystem::IsUseServer(setServerNo)) return;
  GetData::UserInfo()->PlayerServerInfoList.push_back({.ServerNo = setServerNo});
  SaveLoadManager::GetInstance().ClientSaveSys.OnSetNeedSaveUserInfo();
}

void UserInfoRecordSystem::OnSetStartGuestUser() {
  RunData<GetDataRealTime>().IsGuestUser = true;
}

void UserInfoRecordSystem::OnCheckSetGuestUser() {
  bool& isGuest = GetData::UserInfo()->IsGuestUser;
  if (!RunData<GetDataRealTime>().IsGuestUser || isGuest) return;
  isGuest = true;
  SaveLoadManager::GetInstance().ClientSaveSys.OnSetNeedSaveUserInfo();
}

void UserInfoRecordSystem::OnSetClearGuest() {
  RunData<GetDataRealTime>().IsGuestUser = GetData::UserInfo()->IsGuestUser = false;
  SaveLoadManager::GetInstance().ClientSaveSys.OnSetNeedSaveUserInfo();
}

// --- Nickname ban

namespace {

// Returns false if IsNicknameBan already has this value.
bool SetNicknameBan(bool isBanned) {
  bool& isNow = GetData::UserInfo()->IsNicknameBan;
  if (isNow == isBanned) return false;
  isNow = isBanned;
  ClientSaveSystem& saver = SaveLoadManager::GetInstance().ClientSaveSys;
  saver.OnUserInfoSave();
  saver.OnUserInfoSync();
  return true;
}

}  // namespace

bool UserNicknameBanSystem::IsNicknameBan() {
  return GetData::UserInfo()->IsNicknameBan;
}
void UserNicknameBanSystem::OnCheckSetNicknameBan() {
  if (SetNicknameBan(true)) SaveLoadManager::GetInstance().ServerUserInfoSaveSys.Save();
}
void UserNicknameBanSystem::OnCheckSetNicknameBanCancel() {
  SetNicknameBan(false);
}

// --- Customer support

std::string UserCsIdMakeSystem::GetPlayfabCsId() {
  constexpr std::string_view kKey = EnumName(PlayerPrefsEnum::PlayfabIdHash);
  if (!GamePreferences().Has(kKey)) {
    std::string prefix = RandomLetters(4);
    std::ranges::transform(prefix, prefix.begin(), [](unsigned char letter) { return std::toupper(letter); });
    GamePreferences().SetText(kKey, prefix);
  }
  return GamePreferences().GetText(kKey) + GetData::UserInfo()->PlayfabId;
}

}  // namespace Tessera
