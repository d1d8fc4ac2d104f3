// The chat service: a connection, the channels joined on it and the messages that arrive there. All callbacks
// come inside Service(), which the owner calls once a frame. The services must outlive the client.
#pragma once

#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace Tessera {

class OnlineServices;

struct ChatMessage {
  std::string Sender;    // the user id that the sender connected with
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

  // OnConnected or OnDisconnected follows. The player must be signed in to the back end; `appVersion` is the
  // application's for this service, `userId` the name that others see as the sender. False when one is
  // missing, or with a connection.
  bool Connect(std::string_view appVersion, std::string userId);
  void Service();
  // `historyCount` messages from before arrive first; -1 leaves their number to the service.
  bool Subscribe(const std::string& channel, int historyCount = -1);
  bool IsSubscribed(const std::string& channel) const;
  // False for a channel that isn't joined, and for empty or oversized messages.
  bool PublishMessage(const std::string& channel, std::string text);

 private:
  struct State;
  std::shared_ptr<State> state_;
};

}  // namespace Tessera
