// A chat message: the format in which it is sent, and the checks before it is shown.
#pragma once

#include <optional>
#include <string>
#include <string_view>

#include "engine/record.h"
#include "services/chat_client.h"

namespace Tessera {

struct ChatRowData {
  std::string ChatID;  // the sender's back-end id
  std::string Nickname;
  std::string ChatTimeKey;
  int Level = 0;
  int ClassLevel = 0;
  int TierLevel = 0;
  std::optional<std::string> SkinItemKey;
  double BattlePower = 0;
  int CurrentStageLevel = 0;
  int StageRanking = 0;  // in the sender's tier; 0 if he has no rank or it isn't known
  std::string Message;
  RECORD_FIELDS(ChatID, Nickname, ChatTimeKey, Level, ClassLevel, TierLevel, SkinItemKey, BattlePower,
                CurrentStageLevel, StageRanking, Message)
};

inline constexpr int kLongestChatMessage = 120;  // letters

// Reads a received message. Returns nullopt if it is invalid or has no visible text. The sender's id comes
// from the service, because the message itself could contain a false one.
std::optional<ChatRowData> ReadChatMessage(const ChatMessage& received);

// Returns a single line of at most `mostLetters` letters, without invisible characters, marks that change the
// direction of the text, and piles of combining marks.
std::string SanitizeLine(std::string_view text, int mostLetters);

}  // namespace Tessera
