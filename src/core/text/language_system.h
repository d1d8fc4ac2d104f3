// Chooses the player's language at the start of the game, and finds texts in it. Languages are identified by
// name: Korean, English, Japanese, ChineseSimplified, ChineseTraditional or Spanish.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "core/text/language_table.h"

namespace Tessera {

bool IsBlank(std::string_view text);

namespace LanguageSystem {
// Uses the stored language. If none is stored, uses the device's language, or English if the game lacks that
// one, and stores the choice. Does nothing if a language is already in use.
void OnSetUseLanguage();
void OnSetUseLanguage(std::string_view deviceLanguage);
std::string GetLoadLanguage();
// Takes effect at the next start.
void OnSetSaveLanguage(std::string_view langKey);

std::string GetText(std::string_view keyStr);
std::string GetFormatText(std::string_view keyStr, const std::vector<std::string>& replaceTexts);
// Replaces {0}, {1}, ... one after the other. Placeholders without a text stay as they are.
std::string GetTextReplace(std::string origin, const std::vector<std::string>& replace);

// All fields are empty if the key is unknown.
DialogueInfo GetDialogueInfo(std::string_view dialogueKey);
// Returns the title in the player's language or, if there is none, the first title. `languages` contains the
// language of each title.
std::string GetPostBoxTitle(const std::vector<std::string>& titles,
                            const std::vector<std::string>& languages);
std::string GetServerName(int serverKey, std::string_view serverName);
}  // namespace LanguageSystem

}  // namespace Tessera
