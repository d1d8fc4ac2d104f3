#include "account/documents/document_store.h"

#include <gtest/gtest.h>
#include <signal.h>
#include <sys/wait.h>
#include <unistd.h>

#include <chrono>
#include <cstdlib>
#include <fstream>

#include "engine/files.h"
#include "engine/random.h"
#include "full_disk.h"

namespace Tessera {
namespace {

struct Document {
  int Version = 0;
  std::vector<int> Progress;  // every element equals Version
  RECORD_FIELDS(Version, Progress)
};

Document MakeDocument(int version) {
  return {version, std::vector<int>(20000, version)};
}

class DocumentStoreTest : public testing::Test {
 protected:
  DocumentStoreTest() {
    folder_ = std::filesystem::temp_directory_path() / ("larkspire-store-" + std::to_string(getpid()));
    std::filesystem::remove_all(folder_);
  }
  ~DocumentStoreTest() override { std::filesystem::remove_all(folder_); }

  static void Save(DocumentStore& store, int version) {
    store.Write("PlayerData@1", ToJson(MakeDocument(version)));
    EXPECT_TRUE(store.Finish());
  }
  size_t CountSetAsideFiles() const {
    size_t count = 0;
    for (const auto& entry : std::filesystem::directory_iterator(folder_))
      count += entry.path().string().find(".unreadable.") != std::string::npos;
    return count;
  }
  std::filesystem::path folder_;
};

// Saves in a loop and reports each version that is safely on disk, until the process is killed or a save
// fails.
[[noreturn]] void SaveUntilKilled(const std::filesystem::path& folder, int version, int reports) {
  DocumentStore store(folder);
  while (true) {
    store.Write("PlayerData@1", ToJson(MakeDocument(++version)));
    if (!store.Finish(60) || write(reports, &version, sizeof version) != sizeof version) _exit(1);
  }
}

// Kills the saving process 25 times. The environment variable LARKSPIRE_KILLS sets another number.
TEST_F(DocumentStoreTest, KillingTheGameNeverLosesACompleteSave) {
  const char* asked = std::getenv("LARKSPIRE_KILLS");
  const int kills = asked ? std::atoi(asked) : 25;
  Random random{uint64_t(getpid())};
  int safe = 0, midway = 0;
  for (int kill = 0; kill < kills; ++kill) {
    int reports[2];
    ASSERT_EQ(pipe(reports), 0);
    const pid_t game = fork();
    if (game == 0) SaveUntilKilled(folder_, safe, reports[1]);
    close(reports[1]);
    int first = 0;
    ASSERT_EQ(read(reports[0], &first, sizeof first), ssize_t(sizeof first));
    safe = first;
    usleep(useconds_t(random.Between(0, 20'000)));
    ::kill(game, SIGKILL);
    waitpid(game, nullptr, 0);
    while (read(reports[0], &safe, sizeof safe) == sizeof safe) {
    }
    close(reports[0]);

    const bool isMidway = !std::filesystem::exists(folder_ / "PlayerData@1");
    midway += isMidway;
    Document found;
    const auto reading = DocumentStore(folder_).Read("PlayerData@1", found);
    ASSERT_TRUE(reading.isFound);
    ASSERT_TRUE(reading.faults.empty()) << reading.faults.front();
    // The interrupted save may be complete as well. It always is if the kill came between moving the old file
    // away and putting the new one in its place.
    ASSERT_TRUE((found.Version == safe && !isMidway) || found.Version == safe + 1)
        << "loaded version " << found.Version << ", but version " << safe << " was the last complete save";
    ASSERT_TRUE(found == MakeDocument(found.Version));
    safe = found.Version;
  }
  RecordProperty("saves", safe);
  RecordProperty("killed_while_replacing_the_file", midway);
  if (asked) std::printf("%d kills, %d saves, %d kills while replacing the file\n", kills, safe, midway);
}

TEST_F(DocumentStoreTest, UnreadableFilesAreSetAsideAndThePreviousSaveIsLoaded) {
  const auto damage = [this](auto change) {
    std::string content = *ReadFile(folder_ / "PlayerData@1");
    change(content);
    std::ofstream(folder_ / "PlayerData@1", std::ios::binary) << content;
  };
  const std::pair<const char*, std::function<void(std::string&)>> damages[] = {
      {"truncated", [](std::string& content) { content.resize(content.size() / 2); }},
      {"empty", [](std::string& content) { content.clear(); }},
      {"one digit changed", [](std::string& content) { content[content.size() - 3] ^= 1; }},
      {"not written by the store", [](std::string& content) { content = "{\"Version\":99}"; }},
      {"too large", [](std::string& content) { content.resize(DocumentStore::kLargestFile + 1, ' '); }},
  };
  size_t aside = 0;
  for (const auto& [name, change] : damages) {
    SCOPED_TRACE(name);
    DocumentStore store(folder_);
    Save(store, 1);
    Save(store, 2);
    damage(change);
    Document found;
    const auto reading = store.Read("PlayerData@1", found);
    EXPECT_TRUE(reading.isFound);
    EXPECT_EQ(reading.faults.size(), 1u);
    EXPECT_EQ(found.Version, 1);
    EXPECT_EQ(CountSetAsideFiles(), ++aside);
  }
}

TEST_F(DocumentStoreTest, AFailedWriteIsReportedAndRetried) {
  DocumentStore store(folder_);
  Save(store, 1);
  {
    const FullDisk disk(1000);
    store.Write("PlayerData@1", ToJson(MakeDocument(2)));
    const auto start = std::chrono::steady_clock::now();
    EXPECT_FALSE(store.Finish(20));
    EXPECT_LT(std::chrono::steady_clock::now() - start, std::chrono::seconds(15)) << "the game would freeze";
    EXPECT_TRUE(store.HasFailed());
  }
  Document found;
  EXPECT_TRUE(store.Read("PlayerData@1", found).isFound);
  EXPECT_EQ(found.Version, 1);
  EXPECT_TRUE(store.Finish());
  store.Read("PlayerData@1", found);
  EXPECT_EQ(found.Version, 2);
}

}  // namespace
}  // namespace Tessera
