#include "services/firestore.h"

#include <sys/wait.h>
#include <unistd.h>

#include "services/operator.h"
#include "services/services_fixture.h"

namespace Tessera {
namespace {

class FirestoreTest : public ServicesTest {
 protected:
  static DocumentFields Fields(std::initializer_list<std::pair<std::string, FieldValue>> list) {
    DocumentFields fields;
    for (const auto& [name, value] : list) fields[name] = value;
    return fields;
  }
  static Answer<Accepted> Write(OnlineServices& services, const std::string& collection,
                                const std::string& id, const DocumentFields& fields) {
    return Wait<Accepted>(services,
                          [&](auto done) { services.firestore.Write(collection, id, fields, done); });
  }
  static Answer<DocumentSnapshot> Read(OnlineServices& services, const std::string& collection,
                                       const std::string& id) {
    return Wait<DocumentSnapshot>(services,
                                  [&](auto done) { services.firestore.Read(collection, id, done); });
  }
  static void RunSecond(OnlineServices& services) {
    for (int frame = 0; frame < 20; ++frame) services.Update(.05);
  }
};

struct DeviceRecord {
  std::optional<std::string> DeviceChangeId;
  int DeviceChangeDailyCount = 0;
  RECORD_FIELDS(DeviceChangeId, DeviceChangeDailyCount)
};

TEST_F(FirestoreTest, RecordsAreReadAsTheyWereWritten) {
  auto services = Start("phone");
  const std::string id = SignIn(*services).PlayFabId;
  EXPECT_TRUE(Read(*services, "TotalPlayerInfo", id).IsNoRecord());
  const DeviceRecord record{std::nullopt, 3};
  Write(*services, "TotalPlayerInfo", id, ToFields(record));
  DeviceRecord read{"other", 0};
  EXPECT_TRUE(FromFields(Read(*services, "TotalPlayerInfo", id).value.Fields, read));
  EXPECT_EQ(ToJson(read), ToJson(record));
}

TEST_F(FirestoreTest, PlayersCannotAccessTheRecordsOfOthers) {
  auto anna = Start("phone"), ben = Start("other", "ben");
  const std::string annas = SignIn(*anna).PlayFabId, bens = SignIn(*ben).PlayFabId;
  const DocumentFields fields = Fields({{"AuthKey", std::string("k")}});
  const struct {
    const char* collection;
    std::string id;
    bool isAllowed;
  } cases[] = {{"UserLogin", annas, true},       {"UserLogin", bens, false},
               {"Backup@1", annas + "@4", true}, {"Backup@1", bens + "@4", false},
               {"ServerNotice", "1", false},     {"PostBoxMeta", "Info@1", false},
               {"Invented", annas, false}};
  for (const auto& [collection, id, isAllowed] : cases)
    EXPECT_EQ(Write(*anna, collection, id, fields).IsDone(), isAllowed) << collection << "/" << id;
  EXPECT_TRUE(Read(*ben, "UserLogin", annas).IsFailed());
  EXPECT_FALSE(Read(*ben, "ServerNotice", "1").IsFailed());
  EXPECT_TRUE(Write(*anna, "UserLogin", annas, Fields({{"AuthKey", std::string(2 << 20, 'x')}})).IsFailed());
}

TEST_F(FirestoreTest, TransactionsUpdateStoredFields) {
  auto services = Start("phone");
  const std::string id = SignIn(*services).PlayFabId;
  Write(*services, "WorldBossRecord@1", id,
        Fields({{"Today", std::string("2026-03-04")}, {"TodayFreeAttackCount", int64_t(1)}}));
  const auto addOne = [](const DocumentSnapshot* stored) -> std::optional<DocumentFields> {
    if (!stored) return std::nullopt;
    const int64_t count = std::get<int64_t>(*stored->Fields.Find("TodayFreeAttackCount"));
    return Fields({{"TodayFreeAttackCount", count + 1}});
  };
  for (int i = 0; i < 2; ++i)
    Wait<Accepted>(*services, [&](auto done) {
      services->firestore.RunTransaction("WorldBossRecord@1", id, addOne, done);
    });
  EXPECT_EQ(FieldsToJson(Read(*services, "WorldBossRecord@1", id).value.Fields),
            R"({"Today":"2026-03-04","TodayFreeAttackCount":3})");
}

TEST_F(FirestoreTest, PrivateMailReachesOnlyItsRecipient) {
  auto anna = Start("phone"), ben = Start("other", "ben");
  const std::string annas = SignIn(*anna).PlayFabId;
  SignIn(*ben);
  ServiceOperator operators(StoreFile());
  operators.SendGift(1, annas, "For you", {{"Item_Diamond", 50}});
  for (int i = 0; i < 12; ++i) operators.SendMail(1, {{"English", "To all"}}, {{"Item_Gold", 1000}});

  using Test = QueryCondition::Test;
  const auto query = [](OnlineServices& services, const char* collection,
                        const std::vector<QueryCondition>& conditions) {
    return Wait<std::vector<DocumentSnapshot>>(
               services, [&](auto done) { services.firestore.Query(collection, conditions, done); })
        .value;
  };
  const std::vector<QueryCondition> unread = {
      {"Server", Test::Equal, int64_t(1)}, {"User", Test::Equal, annas}, {"Get", Test::Equal, false}};
  EXPECT_TRUE(query(*ben, "PostBoxPrivate", unread).empty());
  const auto gifts = query(*anna, "PostBoxPrivate", unread);
  ASSERT_EQ(gifts.size(), 1u);
  EXPECT_EQ(std::get<std::string>(*gifts[0].Fields.Find("Item1")), "Item_Diamond,50");
  const auto mark = [&](OnlineServices& services, const char* field) {
    return Wait<Accepted>(services, [&](auto done) {
      services.firestore.Update("PostBoxPrivate", gifts[0].Id, Fields({{field, true}}), done);
    });
  };
  EXPECT_TRUE(mark(*ben, "Get").IsFailed());
  EXPECT_TRUE(mark(*anna, "User").IsFailed());
  EXPECT_TRUE(mark(*anna, "Get").IsDone());
  EXPECT_TRUE(query(*anna, "PostBoxPrivate", unread).empty());

  std::string numbers;
  for (const auto& mail : query(*anna, "PostBoxPost@1",
                                {{"No", Test::Greater, int64_t(6)}, {"No", Test::LessOrEqual, int64_t(10)}}))
    numbers += mail.Id + " ";
  EXPECT_EQ(numbers, "7 8 9 10 ");
}

TEST_F(FirestoreTest, ListenersReportChangesFromOtherProcesses) {
  auto first = Start("phone");
  const std::string id = SignIn(*first).PlayFabId;
  Write(*first, "UserLogin", id, Fields({{"AuthKey", std::string("first")}}));
  std::vector<std::string> seen;
  const auto note = [&](const DocumentSnapshot* login) {
    seen.push_back(login ? FieldsToJson(login->Fields) : "gone");
  };
  ListenerRegistration registration = first->firestore.Listen("UserLogin", id, note);
  EXPECT_TRUE(seen.empty());
  RunSecond(*first);
  RunSecond(*first);
  EXPECT_EQ(seen, std::vector<std::string>{R"({"AuthKey":"first"})"});

  // Another process signs in to the same account. SQLite doesn't allow an open store to be used after a fork,
  // so the child opens the store itself.
  const pid_t child = fork();
  if (child == 0) {
    auto second = new OnlineServices(Options("tablet", "anna"));
    const bool isSame = SignIn(*second).PlayFabId == id;
    const bool isWritten =
        Write(*second, "UserLogin", id, Fields({{"AuthKey", std::string("second")}})).IsDone();
    _exit(isSame && isWritten ? 0 : 1);
  }
  int status = -1;
  waitpid(child, &status, 0);
  ASSERT_EQ(status, 0);
  RunSecond(*first);
  ASSERT_EQ(seen.size(), 2u);
  EXPECT_EQ(seen[1], R"({"AuthKey":"second"})");

  ServiceOperator operators(StoreFile());
  EXPECT_TRUE(operators.SetLoginFlag(id, "ForceSave", true));
  RunSecond(*first);
  EXPECT_EQ(seen.back(), R"({"AuthKey":"second","ForceSave":true})");
  EXPECT_TRUE(operators.RemoveLogin(id));
  RunSecond(*first);
  EXPECT_EQ(seen.back(), "gone");

  registration.Stop();
  Write(*first, "UserLogin", id, {});
  RunSecond(*first);
  EXPECT_EQ(seen.back(), "gone");
}

}  // namespace
}  // namespace Tessera
