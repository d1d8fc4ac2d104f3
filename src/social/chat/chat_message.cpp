#include "social/chat/chat_message.h"

#include <algorithm>

#include "core/text/language_system.h"
#include "engine/json.h"
#include "engine/utf8.h"

namespace Tessera {

namespace {

constexpr int kLongestSender = 20;

struct LetterRange {
  char32_t first, last;
  bool Has(char32_t letter) const { return letter >= first && letter <= last; }
};

// Invisible characters, such as control characters, joiners and marks that change the direction of the text.
// Also U+FFFD, which stands for an invalid byte.
constexpr LetterRange kUnseen[] = {{0, 0x1F},        {0x7F, 0x9F},     {0xAD, 0xAD},      {0x61C, 0x61C},
                                   {0x115F, 0x1160}, {0x180B, 0x180E}, {0x200B, 0x200F},  {0x2028, 0x202E},
                                   {0x2060, 0x206F}, {0x3164, 0x3164}, {0xFE00, 0xFE0F},  {0xFEFF, 0xFEFF},
                                   {0xFFA0, 0xFFA0}, {0xFFF0, 0xFFFD}, {0xE0000, 0xE0FFF}};
// Combining marks, which are painted over the preceding letter.
constexpr LetterRange kMarks[] = {{0x300, 0x36F},   {0x483, 0x489},   {0x1AB0, 0x1AFF},
                                  {0x1DC0, 0x1DFF}, {0x20D0, 0x20FF}, {0xFE20, 0xFE2F}};

bool IsIn(const auto& ranges, char32_t letter) {
  return std::ranges::any_of(ranges, [letter](const LetterRange& range) { return range.Has(letter); });
}

}  // namespace

std::string SanitizeLine(std::string_view text, int mostLetters) {
  constexpr int kMaxMarks = 2;
  std::string line;
  int letters = 0, marks = 0;
  while (!text.empty()) {
    std::string_view bytes = text;
    const char32_t letter = TakeLetter(text);
    bytes.remove_suffix(text.size());
    const bool isBreak = letter == U'\n' || letter == U'\t';
    if (!isBreak && IsIn(kUnseen, letter)) continue;
    marks = IsIn(kMarks, letter) ? marks + 1 : 0;
    if (marks > kMaxMarks) continue;
    if (marks == 0 && ++letters > mostLetters) break;
    line += isBreak ? " " : bytes;
  }
  return line;
}

std::optional<ChatRowData> ReadChatMessage(const ChatMessage& received) {
  ChatRowData row;
  if (!FromJson(received.Text, row)) return {};
  row.ChatID = received.PlayerId;
  row.Nickname = SanitizeLine(row.Nickname, kLongestSender);
  if (IsBlank(row.Nickname)) row.Nickname = SanitizeLine(received.Sender, kLongestSender);
  row.Message = SanitizeLine(row.Message, kLongestChatMessage);
  if (IsBlank(row.ChatID) || IsBlank(row.Message)) return {};
  return row;
}

}  // namespace Tessera
