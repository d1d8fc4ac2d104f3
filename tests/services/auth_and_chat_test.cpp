#include "services/chat_client.h"
#include "services/database.h"
#include "services/operator.h"
#include "services/services_fixture.h"

namespace Tessera {
namespace {

TEST_F(ServicesTest, GuestsKeepTheirAccountAfterARestartAndWhenLinked) {
  auto services = Start("phone");
  const auto signInAsGuest = [&] {
    return Wait<std::string>(*services, [&](auto done) { services->auth.SignInAnonymously(done); }).value;
  };
  const auto getCredential = [&] {
    return Wait<AuthCredential>(
               *services,
               [&](auto done) { services->auth.AuthenticateLocalPlayer(AuthProvider::PlayGames, done); })
        .value;
  };
  const std::string guest = signInAsGuest();
  services = Start("phone");
  EXPECT_EQ(signInAsGuest(), guest);

  const AuthCredential credential = getCredential();
  const auto link = [&] {
    return Wait<std::string>(*services,
                             [&](auto done) { services->auth.LinkWithCredential(credential, done); });
  };
  EXPECT_EQ(link().value, guest);
  EXPECT_TRUE(link().IsFailed());  // a credential can be used only once

  services = Start("tablet");
  const AuthCredential again = getCredential();
  EXPECT_EQ(Wait<std::string>(*services, [&](auto done) { services->auth.SignInWithCredential(again, done); })
                .value,
            guest);
}

TEST_F(ServicesTest, PlayersOnOneMachineCanChat) {
  auto anna = Start("phone"), ben = Start("other", "ben");
  const std::string annas = SignIn(*anna).PlayFabId;
  SignIn(*ben);
  const std::string channel = "Larkspire@Global@1";
  std::vector<ChatMessage> received;
  int losses = 0;
  ChatClient annasChat(*anna, {});
  ChatClient bensChat(*ben, {.OnDisconnected = [&] { ++losses; },
                             .OnGetMessages =
                                 [&](const std::string&, const std::vector<ChatMessage>& messages) {
                                   received.insert(received.end(), messages.begin(), messages.end());
                                 }});
  const auto run = [&] {
    for (int frame = 0; frame < 30; ++frame) {
      anna->Update(.05);
      ben->Update(.05);
      annasChat.Service();
      bensChat.Service();
    }
  };
  EXPECT_FALSE(annasChat.PublishMessage(channel, "too early"));
  annasChat.Connect("3.0", "Anna");
  bensChat.Connect("3.0", "Ben");
  run();
  EXPECT_TRUE(annasChat.Subscribe(channel));
  EXPECT_TRUE(bensChat.Subscribe(channel, 0));
  run();
  EXPECT_TRUE(annasChat.PublishMessage(channel, "hello"));
  run();
  ASSERT_EQ(received.size(), 1u);
  EXPECT_EQ(received[0].Sender, "Anna");
  EXPECT_EQ(received[0].PlayerId, annas);
  EXPECT_EQ(received[0].Text, "hello");

  Database(StoreFile()).Run("DELETE FROM messages");
  Database(StoreFile()).Run("UPDATE sqlite_sequence SET seq = 0 WHERE name = 'messages'");
  run();
  EXPECT_TRUE(annasChat.PublishMessage(channel, "after an older copy was put back"));
  run();
  EXPECT_EQ(received.back().Text, "after an older copy was put back");

  ServiceOperator(StoreFile()).SetTrouble("ChatReceive", SimulatedFault::Fail);
  run();
  EXPECT_EQ(losses, 1);
  EXPECT_FALSE(bensChat.IsSubscribed(channel));
}

}  // namespace
}  // namespace Tessera
