// Chooses the player's language once, before any screen exists, and finds texts in it. The language is known
// by its name: Korean, English, Japanese, ChineseSimplified, ChineseTraditional or Spanish.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "core/text/language_table.h"

namespace Tessera {

bool IsBlank(std::string_view text);

class LanguageSystem {
 public:
  // Takes the stored language, or else the device's, which is then stored. Later calls change nothing.
  static void OnSetUseLanguage();
  static void OnSetUseLanguage(std::string_view deviceLanguage);
  static std::string GetLoadLanguage();
  // Takes effect at the next start.
  static void OnSetSaveLanguage(std::string_view langKey);

  static std::string GetText(std::string_view keyStr);
  static std::string GetFormatText(std::string_view keyStr, const std::vector<std::string>& replaceTexts);
  // Replaces {0}, {1}, ... one after the other; places without a text stay as they are.
  static std::string GetTextReplace(std::string origin, const std::vector<std::string>& replace);

  // All empty for an unknown key.
  static DialogueInfo GetDialogueInfo(std::string_view dialogueKey);
  // `languages` names the language of each title; without the one in use the first title is taken.
  static std::string GetPostBoxTitle(const std::vector<std::string>& titles,
                                     const std::vector<std::string>& languages);
  static std::string GetServerName(int serverKey, std::string_view serverName);
};

}  // namespace Tessera
