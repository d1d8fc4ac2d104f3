// The talk of one game server's players: the game's connection to the chat, and whom the player doesn't want
// to hear.
#pragma once

#include <memory>
#include <string>
#include <string_view>

#include "engine/routine.h"
#include "services/chat_client.h"

namespace Tessera {

// Connects when the chat is first opened and stays, so that messages arrive while the screen is closed. What
// comes goes to the chat screen.
class ServerChatSystem {
 public:
  // A connection that is lost or doesn't come about gives way to a new one.
  void OnConnect();
  // Joins the channel of that number as soon as there is a connection.
  void OnSelectChannel(int channelNo);
  // False when the message can't be sent: there is no connection, or no channel yet.
  bool OnPublishChat(const std::string& message);
  // The player's place in the league; 0 when it isn't known.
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

// The player's block list on this game server, by back-end ids: names change.
namespace ServerChatBanSystem {
bool IsBanNickname(std::string_view playerId);
void OnSetBan(const std::string& playerId);
}  // namespace ServerChatBanSystem

}  // namespace Tessera
