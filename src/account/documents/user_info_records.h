// The account's document, shared by all game servers, and the record of its device changes.
#pragma once

#include <string>
#include <vector>

#include "engine/record.h"

namespace Tessera {

// A game server that the account has chosen. An entry with number 0 stands for no server.
struct PlayerServerInfoData {
  int ServerNo = 0;
  int Level = 0;
  RECORD_FIELDS(ServerNo, Level)
};

struct UserInfoData {
  std::vector<PlayerServerInfoData> PlayerServerInfoList;  // a server is appended when it is first chosen
  int Version = 0;                                         // grows with every save that changes something
  int AppStartCount = 0;
  std::string PlayfabId;  // the account that owns the document
  std::string DisplayNickname;
  int NicknameChangeCount = 0;
  bool PushConsent = false;
  bool IsReviewed = false;
  bool IsAddEmail = false;
  bool IsNicknameBan = false;
  bool IsGuestUser = false;
  bool IsGuestUserToCustomIdChange = false;
  int LastConnectServerNo = 0;
  RECORD_FIELDS(PlayerServerInfoList, Version, AppStartCount, PlayfabId, DisplayNickname, NicknameChangeCount,
                PushConsent, IsReviewed, IsAddEmail, IsNicknameBan, IsGuestUser, IsGuestUserToCustomIdChange,
                LastConnectServerNo)
};

// The device that last took over the account's progress, and the number of such changes on that day.
struct TotalUserInfo {
  std::string PlayfabId;
  std::string DeviceChangeId;
  std::string DeviceChangeLastDateTime;  // device clock, "yyyy-MM-dd HH:mm:ss"
  int DeviceChangeDailyCount = 0;
  RECORD_FIELDS(PlayfabId, DeviceChangeId, DeviceChangeLastDateTime, DeviceChangeDailyCount)
};

}  // namespace Tessera
