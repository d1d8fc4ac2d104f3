#include "core/managers/data_manager.h"

#include "account/documents/player_documents.h"
#include "contents/content_container.h"
#include "services/playfab.h"
#include "services/server_records.h"

namespace Tessera {

DataManager::DataManager()
    : stageContainer(std::make_unique<StageContainer>()),
      contentContainer(std::make_unique<ContentContainer>()),
      serverNoticeContainer(std::make_unique<ServerNoticeContainer>()),
      serverInfoContainer(std::make_unique<ServerInfoContainer>()),
      leaderboardContainer(std::make_unique<LeaderboardContainer>()),
      eventContainer(std::make_unique<EventContainer>()),
      BuffUseContainer(std::make_unique<BuffContainer>()),
      ShopContainerUse(std::make_unique<ShopContainer>()),
      TotalUserInfoUseData(std::make_unique<TotalUserInfo>()),
      PartnerContainerUseData(std::make_unique<PartnerContainerData>()),
      PlayfabContainerUse(std::make_unique<PlayfabContainer>()) {}

DataManager::~DataManager() = default;

}  // namespace Tessera
