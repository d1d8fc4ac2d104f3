// Client of the chat service: connects, joins channels, sends and receives messages. All callbacks run inside
// Service(), which the owner calls once per frame. Use the client only while the OnlineServices exist.
#pragma once

#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace Tessera {

class OnlineServices;

struct ChatMessage {
  std::string Sender;    // the `userId` that the sender passed to Connect
  std::string PlayerId;  // the sender's true back-end id, set by the service
  std::string Text;
};

struct ChatClientListener {
  std::function<void()> OnConnected;
  std::function<void()> OnDisconnected;
  std::function<void(const std::string& channel, const std::vector<ChatMessage>& messages)> OnGetMessages;
};

class ChatClient {
 public:
  explicit ChatClient(ChatClientListener listener);
  ChatClient(OnlineServices& services, ChatClientListener listener);
  // Ends the connection without a callback.
  ~ChatClient();
  ChatClient(const ChatClient&) = delete;

  // Connects, and then calls OnConnected or OnDisconnected. The player must be signed in to the back end.
  // `userId` is the sender's name in the messages (ChatMessage::Sender). Returns false if `appVersion` or
  // `userId` is empty, or if the client is already connected.
  bool Connect(std::string_view appVersion, std::string userId);
  void Service();
  // Joins a channel. Up to `historyCount` earlier messages arrive first, or a default number if it is
  // negative. Returns false if the client isn't connected or the name is empty.
  bool Subscribe(const std::string& channel, int historyCount = -1);
  bool IsSubscribed(const std::string& channel) const;
  // Returns false if the channel isn't joined or the message is empty or too long.
  bool PublishMessage(const std::string& channel, std::string text);

 private:
  struct State;
  std::shared_ptr<State> state_;
};

}  // namespace Tessera
