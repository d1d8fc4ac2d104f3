// Texts in the six languages of the game.
#pragma once

#include <string>

#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"

namespace Tessera {

struct LanguageInfo {
  std::string Korean, English, Japanese, ChineseTW, ChineseCN, Spanish;
  RECORD_FIELDS(Korean, English, Japanese, ChineseTW, ChineseCN, Spanish)
};

struct LanguageSTO : Table<LanguageSTO> {
  static constexpr std::string_view kName = "LanguageSTO";
  OrderedMap<std::string, LanguageInfo> Dic;
  RECORD_FIELDS(Dic)
};

// One line that somebody speaks.
struct DialogueInfo {
  std::string Char_Icon_Address;
  std::string Char_Name_Language_Key;
  std::string Korean, English, Japanese, ChineseTW, Chinese, Spanish;
  std::string KR_Voice_Sound_Key;
  std::string MyLanguageTalk;  // the line in the player's language; set by GetDialogueInfo
  RECORD_FIELDS(Char_Icon_Address, Char_Name_Language_Key, Korean, English, Japanese, ChineseTW, Chinese,
                Spanish, KR_Voice_Sound_Key)
};

struct DialogueSTO : Table<DialogueSTO> {
  static constexpr std::string_view kName = "DialogueSTO";
  OrderedMap<std::string, DialogueInfo> DialogueInfoDic;
  RECORD_FIELDS(DialogueInfoDic)
};

}  // namespace Tessera
