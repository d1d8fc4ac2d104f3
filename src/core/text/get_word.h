// Looks up texts for the player by their keys in the language table, and shortens large numbers.
//
//   title.Set(GetWord::Key("Lang_Default_Notice"));
//   level.Set(GetWord::Key("Lang_Default_UI_Level_N", {std::to_string(level)}));
#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace Tessera::GetWord {

// Returns the text in the player's language. Empty if the key is blank or unknown.
std::string Key(std::string_view key);
// Returns the text with {0}, {1}, ... replaced by `replaceTexts`.
std::string Key(std::string_view key, const std::vector<std::string>& replaceTexts);

// ShortNumber turns 12,345 into "12.345K", ShortNumberNoDot into "12.3K".
std::string ShortNumber(double number);
std::string ShortNumberNoDot(double number);

}  // namespace Tessera::GetWord
