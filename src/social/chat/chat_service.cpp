#include "social/chat/chat_service.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "account/documents/user_info_records.h"
#include "account/server_manager.h"
#include "account/server_names.h"
#include "companions/skins/skin_data.h"
#include "core/data/setting_sto.h"
#include "core/managers/data_manager.h"
#include "core/screens/ui_manager.h"
#include "engine/clock.h"
#include "engine/json.h"
#include "engine/random.h"
#include "engine/run_data.h"
#include "services/server_records.h"
#include "social/chat/chat_message.h"
#include "social/chat/chat_screen.h"

namespace Tessera {

namespace {

std::string ChannelName(int channelNo) {
  return std::string(SettingSTO::ChatChannelFirstName) + (channelNo == 0 ? "@Public@" : "@Global@") +
         std::to_string(DataManager::GetInstance().UseServerNo);
}

// Returns the device's time, such as "2026-03-04 23:55:01.250", followed by four random digits.
std::string NewTimeKey() {
  const DateTime now = GameClock().DeviceTime();
  const int milliseconds = int(now.Ticks() % DateTime::kTicksPerSecond * 1000 / DateTime::kTicksPerSecond);
  const std::string fraction = std::to_string(1000 + milliseconds).substr(1);
  return now.ToDateTimeText() + "." + fraction + std::to_string(Chance().Whole(1000, 9999));
}

}  // namespace

// --- The connection

void ServerChatSystem::OnConnect() {
  if (client_ && isConnect_) return;
  isConnect_ = false;
  // Replacing the previous client closes its connection and drops its pending events.
  client_ = std::make_unique<ChatClient>(
      ChatClientListener{.OnConnected =
                             [this] {
                               isConnect_ = true;
                               Join();
                             },
                         .OnDisconnected =
                             [this] {
                               isConnect_ = false;
                               Screen<ChatUIManager>().AddChatSystemMessageByDisconnected();
                             },
                         .OnGetMessages =
                             [](const std::string&, const std::vector<ChatMessage>& messages) {
                               for (const ChatMessage& message : messages)
                                 Screen<ChatUIManager>().AddChatList(message);
                             }});
  client_->Connect(SettingSTO::ChatVersion, GetData::UserInfo()->DisplayNickname);
  if (!serving_.IsRunning()) serving_ = StartRoutine(ServeEachFrame());
}

Routine ServerChatSystem::ServeEachFrame() {
  for (;;) {
    client_->Service();
    co_await NextFrame();
  }
}

void ServerChatSystem::OnSelectChannel(int channelNo) {
  selectedChannel_ = ChannelName(channelNo);
  if (isConnect_) Join();
}

void ServerChatSystem::Join() {
  if (selectedChannel_.empty() || !client_->Subscribe(selectedChannel_)) return;
  DataManager::GetInstance().CurrentChatChannel = selectedChannel_;
  Screen<ChatUIManager>().ShowConnection();
}

bool ServerChatSystem::IsJoined() const {
  return isConnect_ && client_->IsSubscribed(DataManager::GetInstance().CurrentChatChannel);
}

// --- Sending

int ServerChatSystem::GetStageTierRanking(int tier) {
  const auto* mine =
      RunData<LeaderboardContainer>().MyRankingDic.Find(ServerCallNameSystem::GetLeaderboardTierName(tier));
  return mine ? mine->Ranking : 0;
}

bool ServerChatSystem::OnPublishChat(const std::string& message) {
  if (!IsJoined()) return false;
  const int tier = std::max(GetData::PlayerTitleData()->RankTier, 1);
  const std::string skin = SkinInfoDataSystem::GetEquipSkinItemKey();
  ChatRowData row;
  row.ChatID = RunData<PlayfabContainer>().LoginResultUse.PlayFabId;
  row.Nickname = GetData::UserInfo()->DisplayNickname;
  row.ChatTimeKey = NewTimeKey();
  row.TierLevel = tier;
  if (!skin.empty()) row.SkinItemKey = skin;
  row.StageRanking = GetStageTierRanking(tier);
  row.Message = message;
  return client_->PublishMessage(DataManager::GetInstance().CurrentChatChannel, ToJson(row));
}

// --- The block list

bool ServerChatBanSystem::IsBanNickname(std::string_view playerId) {
  const auto& banned = GetData::PlayerTitleData()->ChatBanUserIdList;
  return banned && std::ranges::find(*banned, playerId) != banned->end();
}

void ServerChatBanSystem::OnSetBan(const std::string& playerId) {
  auto& banned = GetData::PlayerTitleData()->ChatBanUserIdList;
  if (!banned) banned.emplace();
  banned->push_back(playerId);
  ServerManager::GetInstance().EventLogSys.OnChatBan(playerId);
}

}  // namespace Tessera
