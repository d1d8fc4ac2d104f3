#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "core/data/setting_sto.h"
#include "core/managers/data_manager.h"
#include "core/screens/ui_manager.h"
#include "engine/json.h"
#include "engine/scene_object.h"
#include "game/game_fixture.h"
#include "mainscreen/global_menu.h"
#include "mainscreen/main_icons.h"
#include "skills/active_skill_bar.h"
#include "social/chat/chat_message.h"
#include "social/chat/chat_screen.h"

namespace Tessera {
namespace {

using Slot = ChatSlotUIEntity;
using ButtonEnum = ChatUIManager::ButtonEnum;

// --- Messages from other players

TEST(ChatMessages, AreCleanedOrRejected) {
  const auto read = [](const std::string& name, const std::string& text) {
    ChatRowData row;
    row.ChatID = "somebody else";
    row.Nickname = name;
    row.Message = text;
    return ReadChatMessage({"Ben", "ben's id", ToJson(row)});
  };
  struct Case {
    std::string sent, shown;
  };
  const Case cases[] = {
      {"hello <b>all</b>", "hello <b>all</b>"},
      {"one\ntwo\r\n", "one two "},
      {"\u202Eabc\u200B\u0007", "abc"},
      {"e\u0301\u0301\u0301\u0301\u0301!", "e\u0301\u0301!"},
      {"\xff\xc3", ""},
      {" \u3164\u200D\n", ""},
      {std::string(100'000, 'x'), std::string(kLongestChatMessage, 'x')},
  };
  for (const auto& [sent, shown] : cases) {
    const auto row = read("Ben", sent);
    EXPECT_EQ(row ? row->Message : "", shown);
    EXPECT_EQ(row ? row->ChatID : "ben's id", "ben's id") << "the sender can't pose as another player";
  }
  EXPECT_EQ(read(" ", "hi")->Nickname, "Ben");
  for (const char* text : {"", "hello", "[]", "{", "null", R"({"Message": 5})",
                           R"({"ChatID": "SystemMessage"})", R"({"Message": "hi", "StageRanking": "1"})"})
    EXPECT_FALSE(ReadChatMessage({"Ben", "ben's id", text})) << text;
}

// --- Two players on one machine

class Chat : public GameTest {
 protected:
  void SetUp() override {
    GameTest::SetUp();
    ASSERT_TRUE(game->StartToPlay());
    game->Run(1);
    GetData::PlayerMainStageData()->StageLevel = 100;
    channel = "Larkspire@Global@" + std::to_string(DataManager::GetInstance().UseServerNo);
    ben.emplace(OnlineServicesOptions{
        .store = folder_ / "services.db", .deviceId = "other", .identity = "ben", .usesWorker = false});
    const auto login = [this](const Answer<std::string>& user) {
      ben->playFab.LoginWithCustomID({user.value, true, true}, [this](const Answer<LoginResult>& answer) {
        bensId = answer.value.PlayFabId;
      });
    };
    ben->auth.AuthenticateLocalPlayer(AuthProvider::PlayGames,
                                      [this, login](const Answer<AuthCredential>& credential) {
                                        ben->auth.SignInWithCredential(credential.value, login);
                                      });
    for (int i = 0; i < 100 && bensId.empty(); ++i) ben->Update(.1);
    ASSERT_FALSE(bensId.empty());
    bensChat.emplace(*ben, ChatClientListener{.OnGetMessages = [this](const auto&, const auto& messages) {
      for (const ChatMessage& message : messages) received.push_back(ReadChatMessage(message)->Message);
    }});
    bensChat->Connect("3.0", "Ben");
    RunBoth(1);
    ASSERT_TRUE(bensChat->Subscribe(channel, 0));
    RunBoth(1);
    received.clear();
  }
  void TearDown() override {
    bensChat.reset();
    ben.reset();
  }
  void RunBoth(double seconds) {
    for (double passed = 0; passed < seconds; passed += GameSession::kFrame) {
      game->RunFrame(GameSession::kFrame);
      ben->Update(GameSession::kFrame);
      bensChat->Service();
    }
  }
  void BenSays(const std::string& text) {
    ChatRowData row;
    row.Nickname = "Ben";
    row.ChatTimeKey = std::to_string(++said);
    row.Message = text;
    ASSERT_TRUE(bensChat->PublishMessage(channel, ToJson(row)));
  }
  void Say(const std::string& text) {
    screen().ChatMessageInputLegacy->Set(text);
    screen().ButtonUIDic[ButtonEnum::Button_Publish].Click();
  }
  static ChatUIManager& screen() { return Screen<ChatUIManager>(); }
  static std::vector<std::string> Listed() {
    std::vector<std::string> texts;
    for (Slot* slot : screen().MainChatObjectList)
      if (slot->ChatId != "SystemMessage")
        texts.push_back(slot->TextLegacyUIDic[Slot::TextEnum::Set_Message_Legacy].Get());
    return texts;
  }
  static int Notices() { return int(screen().MainChatObjectList.size() - Listed().size()); }

  std::string channel;
  std::optional<OnlineServices> ben;
  std::optional<ChatClient> bensChat;
  std::string bensId;
  std::vector<std::string> received;  // messages that reached Ben
  int said = 0;
};

TEST_F(Chat, PlayersCanTalkAndBlockEachOther) {
  screen().OnOpenUI();
  EXPECT_FALSE(Screen<MainIconUIManager>().IsOpenUI());
  EXPECT_FALSE(Screen<GlobalMenuUIManager>().IsOpenUI());
  RunBoth(2);
  const size_t before = Listed().size();
  Say("good morning");
  EXPECT_EQ(screen().ChatMessageInputLegacy->Get(), "");
  Say("too soon");
  EXPECT_EQ(screen().ChatMessageInputLegacy->Get(), "too soon");
  RunBoth(SettingSTO::GetInstance().ChatContinueDelay + 1);
  for (const char* kept : {"what a Bitch", "what a b\u200Bitch", "\u3000", "/code ", "/dance"}) {
    Say(kept);
    EXPECT_EQ(screen().ChatMessageInputLegacy->Get(), kept);
  }
  RunBoth(1);
  EXPECT_EQ(received, std::vector<std::string>{"good morning"});

  screen().OnCloseUI();
  EXPECT_TRUE(Screen<MainIconUIManager>().IsOpenUI());
  EXPECT_TRUE(Screen<GlobalMenuUIManager>().IsOpenUI());
  BenSays("hi");
  BenSays("anybody here?");
  RunBoth(1);
  ASSERT_EQ(Listed().size(), before + 3) << "messages arrive while the chat is closed";

  screen().OnOpenUI();
  Slot &own = *screen().MainChatObjectList[before], &bens = *screen().MainChatObjectList[before + 1];
  EXPECT_TRUE(own.GetObjectUIDic[Slot::GetObjectEnum::Get_Own].IsActiveSelf());
  EXPECT_FALSE(bens.GetObjectUIDic[Slot::GetObjectEnum::Get_Own].IsActiveSelf());
  EXPECT_EQ(bens.TextLegacyUIDic[Slot::TextEnum::Set_Nickname].Get(), "Ben");
  const auto tapFace = [](Slot* slot) { slot->ButtonUIDic[Slot::ButtonEnum::Button_Ban_Window].Click(); };
  SceneObject& window = screen().WindowUIDic[ChatUIManager::WindowEnum::Window_Ban];
  window.SetActive(false);
  tapFace(screen().MainChatObjectList[before]);
  EXPECT_FALSE(window.IsActive()) << "players can't block themselves";
  tapFace(screen().MainChatObjectList.back());
  EXPECT_TRUE(window.IsActive());
  screen().ButtonUIDic[ButtonEnum::Button_Ban].Click();
  EXPECT_FALSE(window.IsActive());
  EXPECT_EQ(GetData::PlayerTitleData()->ChatBanUserIdList, std::vector<std::string>{bensId});
  BenSays("hello?");
  RunBoth(1);
  EXPECT_EQ(Listed().size(), before + 1);
}

TEST_F(Chat, ReportsALostConnectionAndReconnectsWhenReopened) {
  screen().OnOpenUI();
  RunBoth(2);
  BenSays("before");
  RunBoth(1);
  const auto listed = Listed();
  SetTrouble("ChatReceive", SimulatedFault::Fail);
  game->Run(2);
  EXPECT_EQ(Notices(), 2) << "the greeting and the notice about the lost connection";
  Say("unheard");
  EXPECT_EQ(screen().ChatMessageInputLegacy->Get(), "unheard")
      << "an unsent message must stay in the input field";

  ClearTroubles();
  screen().OnCloseUI();
  screen().OnOpenUI();
  EXPECT_EQ(Notices(), 0);
  RunBoth(2);
  EXPECT_EQ(Listed(), listed) << "old messages must not be listed twice";
  Say("again");
  RunBoth(1);
  EXPECT_EQ(Listed().size(), listed.size() + 1);
}

TEST_F(Chat, KeepsTheNewestFiftyMessages) {
  const auto add = [](int number) {
    ChatRowData row;
    row.ChatTimeKey = row.Message = std::to_string(number);
    screen().AddChatList({"Ben", "ben's id", ToJson(row)});
  };
  for (int i = 1; i <= 100; ++i) add(i);
  EXPECT_EQ(Listed().size(), 100u);
  add(101);
  EXPECT_EQ(Listed().size(), 50u);
  EXPECT_EQ(Listed().front(), "52");
}

TEST_F(Chat, DoesNotOpenTheSkillBarInTheTown) {
  StageStartSystem::OnStart(StageEnum::HomeTown);
  game->Run(3);
  screen().OnOpenUI();
  EXPECT_FALSE(Screen<MainIconUIManager>().IsOpenUI());
  screen().OnCloseUI();
  EXPECT_TRUE(Screen<MainIconUIManager>().IsOpenUI());
  EXPECT_FALSE(Screen<ActiveSkillUIManager>().IsOpenUI());
  StageStartSystem::OnStart(StageEnum::MainWorld);
  game->Run(3);
  EXPECT_TRUE(Screen<ActiveSkillUIManager>().IsOpenUI());
}

TEST_F(Chat, StaysLockedUntilItsStageIsReached) {
  GetData::PlayerMainStageData()->StageLevel = 2;
  screen().OnOpenUI();
  EXPECT_FALSE(screen().IsOpenUI());
}

}  // namespace
}  // namespace Tessera
