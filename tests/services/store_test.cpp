// Tests the store, the file with the data of the online services. If the store is damaged or deleted, players
// keep their accounts.

#include <fstream>

#include "engine/files.h"
#include "full_disk.h"
#include "services/operator.h"
#include "services/service_link.h"
#include "services/services_fixture.h"
#include "services/store_content.h"

namespace Tessera {
namespace {

using StoreTest = ServicesTest;

TEST_F(StoreTest, ADamagedStoreIsReplacedWithoutLosingAccounts) {
  const std::pair<const char*, std::function<void(std::string&)>> damages[] = {
      {"truncated", [](std::string& file) { file.resize(file.size() / 2); }},
      {"empty", [](std::string& file) { file.clear(); }},
      {"not a database", [](std::string& file) { file = "Once upon a time"; }},
      {"noise in the middle",
       [](std::string& file) {
         for (size_t i = 5000; i < file.size() - 5000; ++i) file[i] = char(file[i] * 7 + i);
       }},
      {"another version", [](std::string& file) { file[60] = 99; }},
  };
  auto services = Start("phone");
  const std::string player = SignIn(*services).PlayFabId;
  Put(*services, "PlayerData@1", "first");
  Start("phone").reset();
  for (const auto& [name, change] : damages) {
    SCOPED_TRACE(name);
    services = Start("phone");
    EXPECT_EQ(SignIn(*services).PlayFabId, player);
    EXPECT_EQ(Get(*services, "PlayerData@1").value["PlayerData@1"].Value, "first")
        << "yesterday's copy must be loaded";
    Put(*services, "PlayerData@1", "second");
    services.reset();
    std::string file = *ReadFile(StoreFile());
    change(file);
    std::ofstream(StoreFile(), std::ios::binary) << file;
  }
  std::filesystem::remove(StoreFile().string() + ".previous");
  services = Start("phone");
  EXPECT_EQ(SignIn(*services).PlayFabId, player);
  EXPECT_TRUE(Get(*services, "PlayerData@1").IsNoRecord());
  size_t aside = 0;
  for (const auto& entry : std::filesystem::directory_iterator(StoreFile().parent_path()))
    aside += entry.path().string().find("services.db.unreadable.") != std::string::npos;
  EXPECT_GE(aside, 4u) << "unreadable files must be kept";
}

TEST_F(StoreTest, RejectsFilesThatItMustNotOverwrite) {
  SignIn(*Start("phone"));
  const std::filesystem::path folder = StoreFile().parent_path();
  std::filesystem::create_directory(folder / "folder");
  std::filesystem::create_symlink("nowhere", folder / "link");
  std::ofstream(folder / "letter") << "Once upon a time";
  Database(folder / "cards.db").RunScript("CREATE TABLE cards(name TEXT)");
  std::filesystem::copy_file(StoreFile(), folder / "newer.db");
  Database(folder / "newer.db").RunScript("PRAGMA user_version = 99");
  for (const char* copy : {"letter.previous", "cut.db"})
    std::filesystem::copy_file(folder / "cards.db", folder / copy);
  std::filesystem::resize_file(folder / "cut.db", 5000);
  Database open(folder / "open.db");
  open.RunScript("CREATE TABLE cards(name TEXT)");  // the -wal file exists until the database is closed
  std::filesystem::create_symlink("open.db", folder / "link.db");
  const auto files = [&] { return std::distance(std::filesystem::directory_iterator(folder), {}); };
  const auto before = files();
  for (const char* other : {"", "folder", "folder/", "link", "letter", "letter/new.db", "cards.db", "cut.db",
                            "newer.db", "link.db"})
    EXPECT_NE(FaultOfStore(*other ? folder / other : ""), "") << other;
  EXPECT_EQ(files(), before) << "checking a path must not create files";

  std::ofstream(folder / "empty");
  std::filesystem::copy_file(StoreFile(), folder / "damaged.db");
  std::filesystem::resize_file(folder / "damaged.db", 9000);
  std::filesystem::copy_file(folder / "letter", folder / "lost.db");
  std::filesystem::copy_file(StoreFile(), folder / "lost.db.previous");
  for (const char* own : {"services.db", "new.db", "empty", "damaged.db", "lost.db"})
    EXPECT_EQ(FaultOfStore(folder / own), "");
}

TEST_F(StoreTest, TheGameContinuesIfTheStoreIsDeletedWhileItRuns) {
  auto services = Start("phone");
  const std::string player = SignIn(*services).PlayFabId;
  const auto writeLogin = [&](const std::string& key) {
    DocumentFields login;
    login["AuthKey"] = key;
    Wait<Accepted>(*services,
                   [&](auto done) { services->firestore.Write("UserLogin", player, login, done); });
  };
  writeLogin("of an earlier run");
  ServiceOperator(StoreFile()).GetNews();  // opens the store again, which makes its daily copy
  writeLogin("own");
  int changes = 0;
  services->firestore.Listen("UserLogin", player, [&](const DocumentSnapshot*) { ++changes; });
  const auto runSecond = [&] {
    for (int frame = 0; frame < 20; ++frame) services->Update(.05);
  };
  runSecond();
  for (const bool hasCopy : {true, false}) {
    for (const char* end : {"-wal", "-shm", ""}) std::filesystem::remove(StoreFile().string() + end);
    if (!hasCopy) std::filesystem::remove(StoreFile().string() + ".previous");
    runSecond();
    EXPECT_EQ(changes, 1) << "the document hasn't changed";
    EXPECT_TRUE(Put(*services, "PlayerData@1", "saved").IsDone());
  }
  services = Start("phone");
  SignIn(*services);
  EXPECT_EQ(Get(*services, "PlayerData@1").value["PlayerData@1"].Value, "saved");
}

TEST_F(StoreTest, ARequestFinishesWithTheFileThatItStartedWith) {
  ServiceLink link(Options("phone", "anna"));
  std::vector<Outcome> outcomes;
  for (const bool isTakenAway : {true, false})
    link.Send<bool>(
        "Rename", [&](const Answer<bool>& answer) { outcomes.push_back(answer.outcome); },
        [&, isTakenAway](ServiceSession& session) {
          if (isTakenAway) std::filesystem::remove(StoreFile());
          return session.Store().Run("UPDATE accounts SET display_name = 'Anna'") >= 0;
        });
  link.Update(.05);
  EXPECT_EQ(outcomes, (std::vector{Outcome::Done, Outcome::Done}));
  EXPECT_TRUE(std::filesystem::exists(StoreFile())) << "the next request must create a new file";
}

TEST_F(StoreTest, PlayersCanSignInWithAFullDisk) {
  std::string player;
  {
    auto services = Start("phone");
    player = SignIn(*services).PlayFabId;
    Put(*services, "PlayerData@1", "saved");
  }
  for (const size_t largestFile : {size_t(0), size_t(40'000)}) {
    const FullDisk disk(largestFile);
    auto services = Start("phone");
    EXPECT_EQ(SignIn(*services).PlayFabId, player);
    EXPECT_EQ(Get(*services, "PlayerData@1").value["PlayerData@1"].Value, "saved");
    EXPECT_TRUE(Put(*services, "PlayerData@1", std::string(100'000, 'x')).IsDone());
  }
  auto services = Start("phone");
  SignIn(*services);
  EXPECT_EQ(Get(*services, "PlayerData@1").value["PlayerData@1"].Value, "saved");

  // The player makes room while the game runs.
  {
    const FullDisk disk(0);
    Put(*services, "PlayerData@1", "lost");
  }
  now = now.AddSeconds(3600);
  Put(*services, "PlayerData@1", "later");
  services = Start("phone");
  SignIn(*services);
  EXPECT_EQ(Get(*services, "PlayerData@1").value["PlayerData@1"].Value, "later");
}

}  // namespace
}  // namespace Tessera
