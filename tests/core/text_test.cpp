#include <gtest/gtest.h>

#include "core/managers/get_data_real_time.h"
#include "core/text/get_word.h"
#include "core/text/language_system.h"
#include "engine/engine.h"
#include "engine/run_data.h"
#include "places.h"

namespace Tessera {
namespace {

class TextTest : public testing::Test {
 protected:
  Engine engine{{.content = kContentFolder}};
};

TEST_F(TextTest, TheLanguageIsTheStoredOneOrElseTheDevices) {
  struct Case {
    const char *stored, *device, *used, *storedThen, *notice;
  };
  const Case cases[] = {
      {"", "French", "English", "English", "Notice"},
      {"", "Korean", "Korean", "Korean", "알림"},
      {"", "ChineseTraditional", "ChineseTraditional", "ChineseTraditional", "通知"},
      {"Chinese", "Korean", "ChineseSimplified", "Chinese", "通知"},
      {"French", "Korean", "English", "French", "Notice"},
      {"Spanish", "Korean", "Spanish", "Spanish", "Aviso"},
      {"Japanese", "Korean", "Japanese", "Japanese", "お知らせ"},
  };
  for (const Case& each : cases) {
    SCOPED_TRACE(each.used);
    RunData<GetDataRealTime>().LanguageUse.clear();
    engine.preferences.Remove("Language");
    if (*each.stored) engine.preferences.SetText("Language", each.stored);
    LanguageSystem::OnSetUseLanguage(each.device);
    EXPECT_EQ(RunData<GetDataRealTime>().LanguageUse, each.used);
    EXPECT_EQ(LanguageSystem::GetLoadLanguage(), each.storedThen);
    EXPECT_EQ(GetWord::Key("Lang_Default_Notice"), each.notice);
  }
  // The language is chosen once per start. A change in the settings takes effect at the next start.
  LanguageSystem::OnSetSaveLanguage("Korean");
  LanguageSystem::OnSetUseLanguage("Korean");
  EXPECT_EQ(RunData<GetDataRealTime>().LanguageUse, "Japanese");
}

TEST_F(TextTest, PlaceholdersAreReplacedOneAfterTheOther) {
  EXPECT_EQ(LanguageSystem::GetTextReplace("{0}/{1}", {"3", "5"}), "3/5");
  EXPECT_EQ(LanguageSystem::GetTextReplace("{0}/{1}", {"3"}), "3/{1}");
  EXPECT_EQ(LanguageSystem::GetTextReplace("{0}", {"{1}", "x"}), "x");
  EXPECT_EQ(LanguageSystem::GetTextReplace("{0}{0}", {"{0}"}), "{0}{0}");
  EXPECT_EQ(GetWord::Key("  "), "");
  EXPECT_EQ(GetWord::Key("Lang_Nobody_Wrote_This"), "");
}

TEST_F(TextTest, DialoguesAreInThePlayersLanguage) {
  const DialogueInfo& line = *DialogueSTO::GetInstance().DialogueInfoDic.Find("Guide_01_1");
  for (const auto& [language, words] :
       {std::pair("Korean", line.Korean), {"Spanish", line.Spanish}, {"French", line.English}}) {
    RunData<GetDataRealTime>().LanguageUse = language;
    EXPECT_EQ(LanguageSystem::GetDialogueInfo("Guide_01_1").MyLanguageTalk, words);
  }
}

TEST_F(TextTest, MailsAndServerNamesUseThePlayersLanguageIfTheyHaveIt) {
  const std::vector<std::string> titles{"선물", "Gift", "礼物"}, languages{"Korean", "English", "Chinese"};
  RunData<GetDataRealTime>().LanguageUse = "Japanese";
  EXPECT_EQ(LanguageSystem::GetPostBoxTitle(titles, languages), "선물");
  RunData<GetDataRealTime>().LanguageUse = "ChineseSimplified";
  EXPECT_EQ(LanguageSystem::GetPostBoxTitle(titles, languages), "礼物");
  EXPECT_EQ(LanguageSystem::GetPostBoxTitle({}, {}), "");
  EXPECT_EQ(LanguageSystem::GetServerName(2, "Renamed"), "蕨叶谷");
  EXPECT_EQ(LanguageSystem::GetServerName(99, "Elsewhere"), "Elsewhere");
}

}  // namespace
}  // namespace Tessera
