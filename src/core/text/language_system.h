// Chooses the player's language once, before any screen exists, and finds texts in it. The language is known
// by its name: Korean, English, Japanese, ChineseSimplified, ChineseTraditional or Spanish.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "core/text/language_table.h"

namespace Tessera {

bool IsBlank(std::string_view text);

namespace LanguageSystem {
// Takes the stored language, or else the device's, which is then stored. Later calls change nothing.
void OnSetUseLanguage();
void OnSetUseLanguage(std::string_view deviceLanguage);
std::string GetLoadLanguage();
// Takes effect at the next start.
void OnSetSaveLanguage(std::string_view langKey);

std::string GetText(std::string_view keyStr);
std::string GetFormatText(std::string_view keyStr, const std::vector<std::string>& replaceTexts);
// Replaces {0}, {1}, ... one after the other; places without a text stay as they are.
std::string GetTextReplace(std::string origin, const std::vector<std::string>& replace);

// All empty for an unknown key.
DialogueInfo GetDialogueInfo(std::string_view dialogueKey);
// `languages` names the language of each title; without the one in use the first title is taken.
std::string GetPostBoxTitle(const std::vector<std::string>& titles,
                            const std::vector<std::string>& languages);
std::string GetServerName(int serverKey, std::string_view serverName);
}  // namespace LanguageSystem

}  // namespace Tessera
