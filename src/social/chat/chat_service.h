// The connection to the chat of the game server, and the player's block list.
#pragma once

#include <memory>
#include <string>
#include <string_view>

#include "engine/routine.h"
#include "services/chat_client.h"

namespace Tessera {

// Connects when the chat is first opened and stays connected, so that messages arrive even while the screen
// is closed. Passes them to the chat screen.
class ServerChatSystem {
 public:
  // Does nothing while connected. Otherwise starts a new connection, which replaces the previous one.
  void OnConnect();
  // Joins the channel as soon as there is a connection.
  void OnSelectChannel(int channelNo);
  // Returns false if the message can't be sent, for example because there is no connection.
  bool OnPublishChat(const std::string& message);
  // The player's rank in the tier; 0 if he has none or it isn't known.
  static int GetStageTierRanking(int tier);

  bool IsJoined() const;

 private:
  Routine ServeEachFrame();
  void Join();

  std::unique_ptr<ChatClient> client_;
  std::string selectedChannel_;
  bool isConnect_ = false;
  RoutineHandle serving_;
};

// The player's block list on this game server. It stores the players' ids, because their names can change.
namespace ServerChatBanSystem {
bool IsBanNickname(std::string_view playerId);
void OnSetBan(const std::string& playerId);
}  // namespace ServerChatBanSystem

}  // namespace Tessera
