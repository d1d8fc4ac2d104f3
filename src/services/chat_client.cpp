#include "services/chat_client.h"

#include <algorithm>
#include <map>
#include <utility>

#include "engine/log.h"
#include "services/online_services.h"
#include "services/population.h"
#include "services/service_link.h"

namespace Tessera {

namespace {

constexpr double kSecondsBetweenLooks = .4;
constexpr int kDefaultHistory = 30;
constexpr int kMaxMessagesAtOnce = 100;
constexpr int kKeptMessages = 5000;
constexpr size_t kLongestMessage = 8000;

struct Channel {
  int history = kDefaultHistory;
  int64_t lastNumber = -1;  // of the newest message received; -1 before the first answer
};

struct NewMessages {
  std::string channel;
  int64_t lastNumber = 0;
  std::vector<ChatMessage> messages;
};

bool Holds(Database& store, int64_t number) {
  auto newest = store.Query("SELECT max(number) FROM messages");
  return newest.Next() && newest.Whole(0) >= number;
}

NewMessages ReadChannel(Database& store, const std::string& name, Channel channel) {
  // If an older copy has replaced the store, new messages get lower numbers than before. Without a restart
  // from -1 they would be skipped.
  if (!Holds(store, channel.lastNumber)) channel.lastNumber = -1;
  NewMessages result{name, std::max<int64_t>(channel.lastNumber, 0), {}};
  const int limit = channel.lastNumber < 0 ? channel.history : kMaxMessagesAtOnce;
  auto rows = store.Query(
      "SELECT number, sender, player, text FROM messages WHERE channel = ? AND number > ? "
      "ORDER BY number DESC LIMIT ?",
      name, channel.lastNumber, std::max(limit, 1));
  while (rows.Next()) {
    result.lastNumber = std::max(result.lastNumber, rows.Whole(0));
    if (limit > 0) result.messages.push_back({rows.Text(1), rows.Text(2), rows.Text(3)});
  }
  std::reverse(result.messages.begin(), result.messages.end());
  return result;
}

}  // namespace

// The client's state. Pending requests keep it alive after the client has been destroyed. Their answers then
// change only this state, and no callback runs.
struct ChatClient::State {
  ServiceLink& link;
  ChatClientListener listener;
  std::string userId;
  std::map<std::string, Channel> channels;
  std::vector<std::function<void()>> callbacks;  // for the next Service()
  bool isConnected = false;
  bool isLooking = false;
  double lastLook = 0;

  void Lose() {
    isConnected = false;
    channels.clear();
    callbacks.push_back(listener.OnDisconnected);
  }
  void Take(const NewMessages& news) {
    const auto channel = channels.find(news.channel);
    if (channel == channels.end()) return;
    channel->second.lastNumber = news.lastNumber;
    if (!news.messages.empty() && listener.OnGetMessages)
      callbacks.push_back([this, news] { listener.OnGetMessages(news.channel, news.messages); });
  }
};

ChatClient::ChatClient(ChatClientListener listener)
    : ChatClient(OnlineServices::Get(), std::move(listener)) {}

ChatClient::ChatClient(OnlineServices& services, ChatClientListener listener)
    : state_(std::make_shared<State>(State{services.Link(), std::move(listener)})) {}

ChatClient::~ChatClient() = default;

bool ChatClient::Connect(std::string_view appVersion, std::string userId) {
  if (appVersion.empty() || userId.empty() || state_->isConnected) return false;
  state_->userId = std::move(userId);
  const auto connected = [state = state_](const Answer<Accepted>& answer) {
    if (!answer.IsDone()) return state->Lose();
    state->isConnected = true;
    state->callbacks.push_back(state->listener.OnConnected);
  };
  state_->link.Send<Accepted>("ChatConnect", connected, [](auto& session) {
    session.Player();
    return Accepted();
  });
  return true;
}

void ChatClient::Service() {
  // A callback may destroy the client, so the state is held until all have run.
  const std::shared_ptr<State> state = state_;
  for (const auto& callback : std::exchange(state->callbacks, {}))
    if (callback) Guarded("chat", callback);

  const double now = state->link.Time();
  if (!state->isConnected || state->isLooking || now - state->lastLook < kSecondsBetweenLooks) return;
  state->isLooking = true;
  state->lastLook = now;
  const auto looked = [state](const Answer<std::vector<NewMessages>>& answer) {
    state->isLooking = false;
    if (!state->isConnected) return;
    if (!answer.IsDone()) return state->Lose();
    for (const NewMessages& news : answer.value) state->Take(news);
  };
  state->link.Send<std::vector<NewMessages>>("ChatReceive", looked,
                                             [channels = state->channels](auto& session) {
                                               std::vector<NewMessages> all;
                                               for (const auto& [name, channel] : channels) {
                                                 if (channel.lastNumber < 0)
                                                   PopulateChannel(session.Store(), name, session.now);
                                                 all.push_back(ReadChannel(session.Store(), name, channel));
                                               }
                                               return all;
                                             });
}

bool ChatClient::Subscribe(const std::string& channel, int historyCount) {
  if (!state_->isConnected || channel.empty()) return false;
  state_->channels.try_emplace(channel, Channel{historyCount < 0 ? kDefaultHistory : historyCount});
  return true;
}

bool ChatClient::IsSubscribed(const std::string& channel) const {
  return state_->channels.count(channel) > 0;
}

bool ChatClient::PublishMessage(const std::string& channel, std::string text) {
  if (!IsSubscribed(channel) || text.empty() || text.size() > kLongestMessage) return false;
  // If a message can't be sent, the connection ends, too, so that the player notices.
  const auto sent = [state = state_](const Answer<Accepted>& answer) {
    if (!answer.IsDone() && state->isConnected) state->Lose();
  };
  state_->link.Send<Accepted>(
      "ChatPublish", sent, [channel, sender = state_->userId, text = std::move(text)](auto& session) {
        session.Store().Run("INSERT INTO messages(channel, sender, player, text) VALUES(?, ?, ?, ?)", channel,
                            sender, session.Player(), text);
        session.Store().Run("DELETE FROM messages WHERE number <= (SELECT max(number) FROM messages) - ?",
                            kKeptMessages);
        return Accepted();
      });
  return true;
}

}  // namespace Tessera
