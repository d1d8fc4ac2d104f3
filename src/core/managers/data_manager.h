// The run-time store: the loaded player, what features remember while the game runs, the clocks and the
// steps of the start that are done. Include the header of the container that you use.
#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "core/managers/singleton.h"
#include "engine/date_time.h"
#include "engine/enum_names.h"
#include "engine/ordered_map.h"
#include "stats/stat_data.h"

namespace Tessera {

struct BuffContainer;          // stats/buff_records.h
struct ContentContainer;       // contents/content_container.h
struct EventContainer;         // events/event_records.h
struct LeaderboardContainer;   // social/ranking_records.h
struct PartnerContainerData;   // companions/companion_records.h
struct PlayerData;             // account/documents/player_documents.h
struct PlayfabContainer;       // services/server_records.h
struct ServerInfoContainer;    // services/server_records.h
struct ServerNoticeContainer;  // services/server_records.h
struct ShopContainer;          // shop/shop_records.h
struct StageContainer;         // battle/stage/stage_records.h
struct TitleNewsItem;          // services/playfab.h
struct TotalUserInfo;          // account/documents/player_documents.h
struct UserInfoData;           // account/documents/player_documents.h

NAMED_ENUM(BuildMarketEnum, None, GooglePlayStore, AppStore, OneStore)

class DataManager : public Singleton<DataManager> {
 public:
  DataManager();
  ~DataManager() override;

  // The documents: absent until they are loaded, then edited in place by every feature.
  std::unique_ptr<UserInfoData> UserInfoUseData;
  std::unique_ptr<PlayerData> PlayerUseData;
  OrderedMap<StatDicEnum, StatData> PlayerUseStatDic;

  // --- Containers of the run: always there

  std::unique_ptr<StageContainer> stageContainer;
  std::unique_ptr<ContentContainer> contentContainer;
  std::unique_ptr<ServerNoticeContainer> serverNoticeContainer;
  std::unique_ptr<ServerInfoContainer> serverInfoContainer;
  std::unique_ptr<LeaderboardContainer> leaderboardContainer;
  std::unique_ptr<EventContainer> eventContainer;
  std::unique_ptr<BuffContainer> BuffUseContainer;
  std::unique_ptr<ShopContainer> ShopContainerUse;
  std::unique_ptr<TotalUserInfo> TotalUserInfoUseData;
  std::unique_ptr<PartnerContainerData> PartnerContainerUseData;
  std::unique_ptr<PlayfabContainer> PlayfabContainerUse;
  std::vector<TitleNewsItem> NewsList;
  DateTime NewsLoadDateTime;
  OrderedMap<std::string, int64_t> AbilityUpgradeNeedGoldDic;  // cheapest gold abilities, for red dots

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

  bool IsAutoBoss = false;
  bool IsStageBreakThrough = false;
  bool IsTutorialPass = false;
  bool IsPlayTutorial = false;
  bool IsGuideQuestEndAndRepeatStart = false;
  bool IsRepeatGuideQuestAllClear = false;
  bool IsAutoBuff = false;
  bool IsUseDash = false;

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
