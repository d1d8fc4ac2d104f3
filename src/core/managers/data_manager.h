// State of the session, such as its clocks, its switches and the completed steps of the start. Put new state
// that only one feature needs into that feature's own RunData.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "core/managers/singleton.h"
#include "engine/date_time.h"
#include "engine/enum_names.h"
#include "services/playfab.h"

namespace Tessera {

NAMED_ENUM(BuildMarketEnum, None, GooglePlayStore, AppStore, OneStore)

class DataManager : public Singleton<DataManager> {
 public:
  std::vector<TitleNewsItem> NewsList;
  DateTime NewsLoadDateTime;

  // --- The session

  BuildMarketEnum CurrentMarket = BuildMarketEnum::None;
  std::string FirebaseAuthId;
  DateTime LastPlayfabLoginDateTime;  // device clock
  std::string UserAuthKey;            // distinguishes this run from others of the same account
  int UseServerNo = 0;                // the game server that the player is on
  std::string CurrentChatChannel;

  DateTime ServerDateTime;         // server time, advanced by the game's ticker
  DateTime ServerDateTimeCapture;  // server time as last received
  DateTime LocalDateTime;          // device clock as last read
  bool IsSetServerDateTime = false;

  // --- Switches of the game

  bool IsStageBreakThrough = false;
  bool IsTutorialPass = false;
  bool IsPlayTutorial = false;
  bool IsGuideQuestEndAndRepeatStart = false;
  bool IsAutoBuff = false;

  // --- Completed steps of the start; never reset

  bool IsDoneManagerInit = false;
  bool IsDoneLogin = false;
  bool IsDoneTermsAgree = false;
  bool IsDoneLoadUserInfoData = false;
  bool IsDoneServerSelected = false;
  bool IsDoneLoadPlayerData = false;
  bool IsDoneRankerShowWindow = false;
  bool IsPlaySceneLoadDone = false;
};

}  // namespace Tessera
