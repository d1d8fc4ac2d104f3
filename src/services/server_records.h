// Data from the online services: the game servers and who may play, the notices, and the result of the login.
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
  std::vector<std::string> LanguageList;  // intended languages: "Korean", "All", ...; the game ignores them
  RECORD_FIELDS(ServerNo, ServerName, IsOpen, IsNew, LanguageList)
};

struct ServerInfoContainer {
  std::vector<ServerRowData> ServerList;
  float AppVersion = 0;  // minimum version that may play
  float AppleReviewVersion = 0;
  bool Connection = true;  // if false, nobody can start the game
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
