#include "core/text/language_system.h"

#include "core/data/custom_log.h"
#include "core/data/player_prefs_system.h"
#include "core/data/setting_sto.h"
#include "core/managers/get_data_real_time.h"
#include "engine/canvas/platform.h"
#include "engine/preferences.h"
#include "engine/resources.h"
#include "engine/run_data.h"
#include "engine/utf8.h"

namespace Tessera {

namespace {

constexpr std::string_view kPreference = EnumName(PlayerPrefsEnum::Language);

struct Language {
  std::string_view name;
  std::string LanguageInfo::*text;
  std::string DialogueInfo::*line;
};
// The first language is used for players whose own isn't listed.
constexpr Language kLanguages[] = {
    {"English", &LanguageInfo::English, &DialogueInfo::English},
    {"Korean", &LanguageInfo::Korean, &DialogueInfo::Korean},
    {"Japanese", &LanguageInfo::Japanese, &DialogueInfo::Japanese},
    {"ChineseSimplified", &LanguageInfo::ChineseCN, &DialogueInfo::Chinese},
    {"ChineseTraditional", &LanguageInfo::ChineseTW, &DialogueInfo::ChineseTW},
    {"Spanish", &LanguageInfo::Spanish, &DialogueInfo::Spanish},
};

const Language& FindLanguage(std::string_view name) {
  if (name == "Chinese") name = "ChineseSimplified";
  for (const Language& language : kLanguages)
    if (language.name == name) return language;
  return kLanguages[0];
}

const Language& LanguageInUse() {
  return FindLanguage(RunData<GetDataRealTime>().LanguageUse);
}

}  // namespace

bool IsBlank(std::string_view text) {
  constexpr std::u32string_view kBlanks = U" \t\r\n\u3000";  // \u3000: East Asian space
  while (!text.empty())
    if (kBlanks.find(TakeLetter(text)) == kBlanks.npos) return false;
  return true;
}

void LanguageSystem::OnSetUseLanguage() {
  OnSetUseLanguage(SystemLanguage());
}

void LanguageSystem::OnSetUseLanguage(std::string_view deviceLanguage) {
  if (!RunData<GetDataRealTime>().LanguageUse.empty()) return;
  const bool isStored = GamePreferences().Has(kPreference);
  RunData<GetDataRealTime>().LanguageUse = FindLanguage(isStored ? GetLoadLanguage() : deviceLanguage).name;
  if (!isStored) OnSetSaveLanguage(RunData<GetDataRealTime>().LanguageUse);
}

std::string LanguageSystem::GetLoadLanguage() {
  return GamePreferences().GetText(kPreference);
}

void LanguageSystem::OnSetSaveLanguage(std::string_view langKey) {
  GamePreferences().SetText(kPreference, langKey);
}

std::string LanguageSystem::GetText(std::string_view keyStr) {
  if (const LanguageInfo* row = LanguageSTO::GetInstance().Dic.Find(keyStr))
    return row->*LanguageInUse().text;
  CustomLog::DevelopWarning("Not Found Language Key " + std::string(keyStr));
  return "";
}

std::string LanguageSystem::GetFormatText(std::string_view keyStr,
                                          const std::vector<std::string>& replaceTexts) {
  return GetTextReplace(GetText(keyStr), replaceTexts);
}

std::string LanguageSystem::GetTextReplace(std::string origin, const std::vector<std::string>& replace) {
  for (size_t i = 0; i < replace.size(); ++i) {
    const std::string place = "{" + std::to_string(i) + "}";
    for (size_t at = 0; (at = origin.find(place, at)) != std::string::npos; at += replace[i].size())
      origin.replace(at, place.size(), replace[i]);
  }
  return origin;
}

DialogueInfo LanguageSystem::GetDialogueInfo(std::string_view dialogueKey) {
  const DialogueInfo* row = DialogueSTO::GetInstance().DialogueInfoDic.Find(dialogueKey);
  if (!row) return {};
  DialogueInfo result = *row;
  result.MyLanguageTalk = result.*LanguageInUse().line;
  return result;
}

std::string LanguageSystem::GetPostBoxTitle(const std::vector<std::string>& titles,
                                            const std::vector<std::string>& languages) {
  // In mails from the operator, the name of simplified Chinese is "Chinese".
  std::string_view inUse = RunData<GetDataRealTime>().LanguageUse;
  if (inUse == "ChineseSimplified") inUse = "Chinese";
  for (size_t i = 0; i < titles.size() && i < languages.size(); ++i)
    if (languages[i] == inUse) return titles[i];
  return titles.empty() ? "" : titles[0];
}

std::string LanguageSystem::GetServerName(int serverKey, std::string_view serverName) {
  const LanguageInfo* row = SettingSTO::GetInstance().ServerNameDic.Find(serverKey);
  return row ? row->*LanguageInUse().text : std::string(serverName);
}

}  // namespace Tessera
