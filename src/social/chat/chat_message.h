// A message of the players' chat: how it travels, and what of it a screen may show.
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
  int StageRanking = 0;  // 0 when not known
  std::string Message;
  RECORD_FIELDS(ChatID, Nickname, ChatTimeKey, Level, ClassLevel, TierLevel, SkinItemKey, BattlePower,
                CurrentStageLevel, StageRanking, Message)
};

inline constexpr int kLongestChatMessage = 120;  // letters

// What somebody else has sent. Nothing for what can't be read or shows nothing; who it is from tells the
// service, not the text.
std::optional<ChatRowData> ReadChatMessage(const ChatMessage& received);

// One line of at most so many letters, without those that would hide, turn round or pile up over others.
std::string ToHarmlessLine(std::string_view text, int mostLetters);

}  // namespace Tessera
