// What the back end tells every game: its servers, versions and notices, and who signed in.
#pragma once

#include <string>
#include <vector>

#include "engine/record.h"
#include "services/playfab.h"

namespace Tessera {

struct ServerRowData {
  int ServerNo = 0;
  std::string ServerName;
  bool IsOpen = false;
  bool IsNew = false;
  std::vector<std::string> LanguageList;  // "Korean" or "All"; empty is all, too
  RECORD_FIELDS(ServerNo, ServerName, IsOpen, IsNew, LanguageList)
};

struct ServerInfoContainer {
  std::vector<ServerRowData> ServerList;
  float AppVersion = 0;  // the lowest that may play
  float AppleReviewVersion = 0;
  bool Connection = true;  // off closes the game to all
  RECORD_FIELDS(ServerList, AppVersion, AppleReviewVersion, Connection)
};

struct ServerNoticeRowData {
  std::string KR;
  std::string US;
  RECORD_FIELDS(KR, US)
};

struct ServerNoticeContainer {
  std::vector<ServerNoticeRowData> NoticeList;
  bool IsLoop = false;
  float LoopWaitTime = 180;
  float ShowTime = 15;
  RECORD_FIELDS(NoticeList, IsLoop, LoopWaitTime, ShowTime)
};

struct PlayfabContainer {
  LoginResult LoginResultUse;
  std::string PlayerEntityId;
};

}  // namespace Tessera
