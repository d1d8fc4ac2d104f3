// The session: its clocks, its switches and the steps of the start that are done. What a single feature
// remembers is its own RunData.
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
  std::string UserAuthKey;            // tells this run from another one of the same account
  int UseServerNo = 0;                // the game server in play
  std::string CurrentChatChannel;

  DateTime ServerDateTime;         // the game's server clock
  DateTime ServerDateTimeCapture;  // the answer of the last fetch
  DateTime LocalDateTime;          // the device clock at the ticker's last pass
  bool IsSetServerDateTime = false;

  // --- Switches of the play

  bool IsStageBreakThrough = false;
  bool IsTutorialPass = false;
  bool IsPlayTutorial = false;
  bool IsGuideQuestEndAndRepeatStart = false;
  bool IsAutoBuff = false;

  // --- Steps of the start that are done; never taken back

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
