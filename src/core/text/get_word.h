// Every text that the player sees: code names a key of the language table and shows what it gets.
//
//   title.Set(GetWord::Key("Lang_Default_Notice"));
//   level.Set(GetWord::Key("Lang_Default_UI_Level_N", {std::to_string(level)}));
#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace Tessera::GetWord {

// The text in the language in use; empty for a blank or unknown key.
std::string Key(std::string_view key);
// The same with {0}, {1}, ... replaced.
std::string Key(std::string_view key, const std::vector<std::string>& replaceTexts);

// 12,345 as "12.345K", and with one decimal as "12.3K".
std::string ShortNumber(double number);
std::string ShortNumberNoDot(double number);

}  // namespace Tessera::GetWord
