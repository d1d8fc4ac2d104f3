// Tests how devices that share one server load, save and compare the documents of their players.
#include <gtest/gtest.h>

#include <algorithm>

#include "account/documents/daily_backup.h"
#include "account/documents/device_change.h"
#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "account/save_load_manager.h"
#include "account/signin/account_records.h"
#include "account/user_manager.h"
#include "core/managers/data_manager.h"
#include "core/screens/retry_dialogue.h"
#include "engine/engine.h"
#include "engine/run_data.h"
#include "services/operator.h"
#include "services/server_records.h"
#include "services/services_fixture.h"

namespace Tessera {
namespace {

class DeviceSync : public ServicesTest {
 protected:
  // One run of the game on a device.
  class Run {
   public:
    Run(DeviceSync& test, const std::string& device, const std::string& identity = "anna")
        : test_(test),
          services_(test.Start(device, identity)),
          engine_(EngineOptions{.storage = test.StoreFile().parent_path() / device}) {
      engine_.clock.SetDeviceTime([&test] { return test.now; });
      AskPlayer::SetAsker([this](const AskPlayer::Question& question, const auto& answer) {
        asked += question.text.words + ";";
        answer(--refusals < 0);
      });
      DataManager& data = DataManager::GetInstance();
      RunData<PlayfabContainer>().LoginResultUse = SignIn(*services_);
      data.IsPlaySceneLoadDone = true;
    }
    void Frames(double seconds) {
      for (double time = 0; time < seconds; time += .1) {
        test_.now = test_.now.AddSeconds(.1);
        services_->Update(.1);
        engine_.RunFrame(.1);
      }
    }
    // Returns true if the player can play.
    bool Load() {
      Saves().CompareServerClientUserInfoSys.OnCompareData();
      Frames(3);
      if (!DataManager::GetInstance().IsDoneLoadUserInfoData) return false;
      DataManager::GetInstance().UseServerNo = 1;
      Saves().CompareServerClientPlayerDataSys.OnCompareData();
      Frames(8);
      if (DataManager::GetInstance().IsDoneLoadPlayerData) Saves().ClientSaveSys.OnInitScene();
      return DataManager::GetInstance().IsDoneLoadPlayerData;
    }
    void PlayTo(int level) {
      GetData::PlayerTitleData()->Level = level;
      Saves().ClientAutoSaveSys.OnManualSave();
      Saves().ServerPlayerDataSaveSys.Save("SaveButton");
      Frames(3);
    }
    OnlineServices& Services() { return *services_; }
    int Level() const { return GetData::PlayerTitleData()->Level; }
    static SaveLoadManager& Saves() { return SaveLoadManager::GetInstance(); }

    std::string asked;
    int refusals = 0;  // how many of the next questions are refused

   private:
    DeviceSync& test_;
    std::unique_ptr<OnlineServices> services_;
    Engine engine_;
  };

  void SetTrouble(const std::string& request, SimulatedFault trouble) {
    ServiceOperator(StoreFile()).SetTrouble(request, trouble);
  }
};

TEST_F(DeviceSync, ADeviceAsksBeforeItTakesOverNewerProgress) {
  {
    Run first(*this, "phone");
    ASSERT_TRUE(first.Load());
    first.PlayTo(7);
    EXPECT_TRUE(first.Saves().ServerPlayerDataSaveSys.IsComplete);
    EXPECT_EQ(first.asked, "");
  }
  {
    Run refused(*this, "tablet");
    refused.refusals = 1;
    EXPECT_FALSE(refused.Load());
  }
  {
    Run second(*this, "tablet");
    ASSERT_TRUE(second.Load());
    EXPECT_EQ(second.Level(), 7);
    // The run ends here, without another save.
  }
  {
    Run again(*this, "tablet");
    ASSERT_TRUE(again.Load());
    EXPECT_EQ(again.asked, "") << "the progress is already on this device";
    EXPECT_EQ(again.Level(), 7);
    again.PlayTo(9);
  }
  Run back(*this, "phone");
  ASSERT_TRUE(back.Load());
  EXPECT_EQ(back.Level(), 9);
}

TEST_F(DeviceSync, ThePlayerChoosesWhenBothDevicesHaveNewProgress) {
  const auto questions = [](const Run& run) { return std::ranges::count(run.asked, ';'); };
  const std::filesystem::path phone = StoreFile().parent_path() / "phone",
                              earlier = phone.string() + ".earlier";
  {
    Run first(*this, "phone");
    ASSERT_TRUE(first.Load());
    first.PlayTo(7);
  }
  std::filesystem::copy(phone, earlier, std::filesystem::copy_options::recursive);
  {
    Run unsaved(*this, "phone");
    ASSERT_TRUE(unsaved.Load());
    unsaved.PlayTo(8);
  }
  std::filesystem::remove_all(phone);
  std::filesystem::rename(earlier, phone);  // as if the last run couldn't save on the phone
  {
    Run again(*this, "phone");
    ASSERT_TRUE(again.Load());
    EXPECT_EQ(again.Level(), 8);
    EXPECT_EQ(questions(again), 0) << "no other device has played";
  }
  {
    Run tablet(*this, "tablet");
    ASSERT_TRUE(tablet.Load());
    tablet.PlayTo(9);
  }
  {
    Run back(*this, "phone");
    ASSERT_TRUE(back.Load());
    EXPECT_EQ(back.Level(), 9);
    EXPECT_EQ(questions(back), 1) << "asks whether to continue with the tablet's progress";
    SetTrouble("UpdateUserData", SimulatedFault::Fail);
    back.PlayTo(10);
  }
  ServiceOperator(StoreFile()).ClearTroubles();
  {
    Run tablet(*this, "tablet");
    ASSERT_TRUE(tablet.Load());
    GetData::PlayerInventoryData()->PurchasePaidList = {{"product", "token"}};
    tablet.PlayTo(11);
  }
  {
    Run refusing(*this, "phone");
    SetTrouble("FirestoreWrite", SimulatedFault::Fail);
    refusing.refusals = 1;
    EXPECT_FALSE(refusing.Load()) << "the refused progress must be backed up first";
    refusing.refusals = 1;  // the player quits instead of trying again
    refusing.Frames(3);
    EXPECT_FALSE(DataManager::GetInstance().IsDoneLoadPlayerData) << "the tablet's progress would be lost";
  }
  ServiceOperator(StoreFile()).ClearTroubles();
  Run conflicting(*this, "phone");
  conflicting.refusals = 1;
  ASSERT_TRUE(conflicting.Load());
  EXPECT_EQ(conflicting.Level(), 10);
  EXPECT_EQ(questions(conflicting), 2) << "asks again before the tablet's progress is given up";
  ASSERT_EQ(GetData::PlayerInventoryData()->PurchasePaidList.size(), 1u);
  EXPECT_FALSE(GetData::PlayerInventoryData()->PurchasePaidList[0].IsDelivered)
      << "the purchase must be delivered again";
}

TEST_F(DeviceSync, ARefusedDeviceChangeLeavesTheOtherDeviceSignedIn) {
  std::string key;
  {
    Run phone(*this, "phone");
    ASSERT_TRUE(phone.Load());
    UserManager::GetInstance().DuplicateSys.OnStartDuplicateListener();
    phone.PlayTo(7);
    key = DataManager::GetInstance().UserAuthKey;
    RunData<TotalUserInfo>().DeviceChangeDailyCount = 9;
    RecordDeviceChange();
    phone.Frames(1);
    // From here on the phone doesn't answer, as if it slept.
  }
  Run tablet(*this, "tablet");
  EXPECT_FALSE(tablet.Load());
  const auto login = Wait<DocumentSnapshot>(tablet.Services(), [&](auto done) {
    Firestore().Read("UserLogin", GetData::UserInfo()->PlayfabId, done);
  });
  EXPECT_EQ(std::get<std::string>(*login.value.Fields.Find("AuthKey")), key);
}

// A game ends when another key replaces its own in the login document.
TEST_F(DeviceSync, EachRunHasANewLoginKey) {
  std::string previous;
  for (const char* device : {"phone", "tablet", "phone", "phone"}) {
    Run run(*this, device);
    ASSERT_TRUE(run.Load());
    UserManager::GetInstance().DuplicateSys.OnStartDuplicateListener();
    run.PlayTo(7);
    EXPECT_NE(DataManager::GetInstance().UserAuthKey, previous) << device;
    previous = DataManager::GetInstance().UserAuthKey;
  }
}

// Only one game can run in a test, so `sendLate` acts for the phone's game: it answers the tablet's request,
// and sends level 9 ten seconds later.
TEST_F(DeviceSync, ADeviceWaitsForTheLastSaveOfTheOther) {
  const std::string document = "PlayerData@1";
  std::string player, key, atLevel9;
  {
    Run phone(*this, "phone");
    ASSERT_TRUE(phone.Load());
    UserManager::GetInstance().DuplicateSys.OnStartDuplicateListener();
    phone.PlayTo(7);
    const std::string atLevel7 = Get(phone.Services(), document).value[document].Value;
    phone.PlayTo(9);
    atLevel9 = Get(phone.Services(), document).value[document].Value;
    Put(phone.Services(), document, atLevel7);
    player = GetData::Player()->PlayfabId;
    key = DataManager::GetInstance().UserAuthKey;
  }
  Run tablet(*this, "tablet");
  const auto sendLate = [&]() -> Routine {
    Firestore().Update("UserLogin", player, {{"AuthKey", key}});
    co_await Seconds(10);
    PlayFab().UpdateUserData({.Data = {{document, atLevel9}}});
    Firestore().Update("UserLogin", player, {{"AuthKey", std::string()}, {"ForceSave", false}});
  };
  const auto watch = Firestore().Listen("UserLogin", player, [&](const DocumentSnapshot* login) {
    const bool isPlayed = *login->Fields.Find("AuthKey") != FieldValue(std::string());
    if (!isPlayed && *login->Fields.Find("ForceSave") == FieldValue(true)) StartRoutine(sendLate());
  });
  tablet.Load();
  tablet.Frames(10);
  ASSERT_TRUE(DataManager::GetInstance().IsDoneLoadPlayerData);
  EXPECT_EQ(tablet.Level(), 9);
}

TEST_F(DeviceSync, SavesFromTheFirstGameVersionsStillWork) {
  {
    Run first(*this, "phone");
    ASSERT_TRUE(first.Load());
    GetData::Player()->PlayedRunList.clear();  // the first versions didn't record their runs
    first.PlayTo(7);
  }
  for (const int level : {7, 9}) {
    Run phone(*this, "phone");
    ASSERT_TRUE(phone.Load());
    EXPECT_EQ(phone.Level(), level);
    ASSERT_EQ(phone.asked, "") << "no other device has played";
    phone.PlayTo(9);
    EXPECT_TRUE(phone.Saves().ServerPlayerDataSaveSys.IsComplete);
  }
}

TEST_F(DeviceSync, TheLastChangeToTheAccountWins) {
  {
    Run phone(*this, "phone");
    ASSERT_TRUE(phone.Load());
    phone.Saves().ServerUserInfoSaveSys.Save();
    phone.Frames(1);
    for (int pause = 0; pause < 5; ++pause) phone.Saves().ClientAutoSaveSys.OnManualSave();
  }
  {
    Run tablet(*this, "tablet");
    ASSERT_TRUE(tablet.Load());
    GetData::UserInfo()->NicknameChangeCount = 2;
    tablet.Saves().ClientSaveSys.OnSetNeedSaveUserInfo();
    tablet.Saves().ClientAutoSaveSys.OnStopAutoSave();  // the player leaves the game at once
    tablet.Frames(1);
  }
  {
    Run phone(*this, "phone");
    ASSERT_TRUE(phone.Load());
    EXPECT_EQ(GetData::UserInfo()->NicknameChangeCount, 2);
    SetTrouble("UpdateUserData", SimulatedFault::Fail);
    GetData::UserInfo()->NicknameChangeCount = 3;
    phone.Saves().ClientAutoSaveSys.OnManualSave();
  }
  Run phone(*this, "phone");
  ASSERT_TRUE(phone.Load());
  EXPECT_EQ(GetData::UserInfo()->NicknameChangeCount, 3) << "only this device has the last change";
}

TEST_F(DeviceSync, AFailedSaveIsRetriedSoon) {
  Run run(*this, "phone");
  ASSERT_TRUE(run.Load());
  run.PlayTo(7);
  SetTrouble("UpdateUserData", SimulatedFault::Fail);
  run.PlayTo(8);
  run.Saves().ServerUserInfoSaveSys.Save();
  run.Saves().ClientAutoSaveSys.OnAutoSaveStart();
  run.Frames(3);
  const int version = GetData::UserInfo()->Version;
  run.Frames(40);
  EXPECT_EQ(GetData::UserInfo()->Version, version)
      << "a higher version would replace changes from other devices";
  ServiceOperator(StoreFile()).ClearTroubles();
  run.Saves().ServerPlayerDataSaveSys.Save("Auto30MSave");
  run.Frames(12);
  EXPECT_TRUE(run.Saves().ServerPlayerDataSaveSys.IsComplete);
  EXPECT_TRUE(run.Saves().ServerUserInfoSaveSys.IsComplete);
}

TEST_F(DeviceSync, FailedSavesAreNotMistakenForAnotherDevice) {
  for (int start = 0; start < 12; ++start) {
    Run run(*this, "phone");
    ASSERT_TRUE(run.Load());
    ASSERT_EQ(run.asked, "") << "start " << start;
    run.PlayTo(start + 2);
    SetTrouble("UpdateUserData", SimulatedFault::Fail);  // saves fail from the second run on
  }
}

// A copy lists only the latest runs of each device. If the player chooses this device's copy, the last run of
// the server's copy must stay in the list. Otherwise the chosen copy couldn't replace the server's.
TEST_F(DeviceSync, TheServerAcceptsTheChosenCopyAfterManyRunsOnTheOtherDevice) {
  const auto playOnTablet = [&](int level) {
    Run tablet(*this, "tablet");
    ASSERT_TRUE(tablet.Load());
    tablet.PlayTo(level);
  };
  for (int start = 1; start <= 11; ++start) playOnTablet(start + 1);
  {
    Run phone(*this, "phone");
    ASSERT_TRUE(phone.Load());
    SetTrouble("UpdateUserData", SimulatedFault::Fail);
    phone.PlayTo(20);
  }
  ServiceOperator(StoreFile()).ClearTroubles();
  playOnTablet(13);
  Run phone(*this, "phone");
  phone.refusals = 1;  // the player refuses the server's copy
  ASSERT_TRUE(phone.Load());
  EXPECT_EQ(phone.Level(), 20);
  phone.PlayTo(21);
  EXPECT_TRUE(phone.Saves().ServerPlayerDataSaveSys.IsComplete);
}

TEST_F(DeviceSync, ASentSaveIsAlsoOnTheDeviceWithTheSameVersion) {
  int version = 0;
  {
    Run first(*this, "phone");
    ASSERT_TRUE(first.Load());
    GetData::PlayerTitleData()->Level = 7;
    first.Saves().ServerPlayerDataSaveSys.Save("PurchaseForceSave");
    first.Frames(.5);
    ASSERT_TRUE(first.Saves().ServerPlayerDataSaveSys.IsComplete);
    version = GetData::Player()->Version;
    // The run ends here, without another save.
  }
  Run second(*this, "phone");
  ASSERT_TRUE(second.Load());
  EXPECT_EQ(second.asked, "");
  EXPECT_EQ(second.Level(), 7);
  EXPECT_EQ(GetData::Player()->Version, version);
  EXPECT_EQ(second.Saves().ServerPlayerDataLoadSys.Result->Version, version);
}

TEST_F(DeviceSync, AFailedLoadIsNotMistakenForAnEmptyServer) {
  {
    Run first(*this, "phone");
    ASSERT_TRUE(first.Load());
    first.PlayTo(7);
  }
  Run second(*this, "tablet");
  SetTrouble("GetUserData", SimulatedFault::Fail);
  second.refusals = 1;
  EXPECT_FALSE(second.Load());
  EXPECT_FALSE(DataManager::GetInstance().IsDoneLoadUserInfoData);
}

TEST_F(DeviceSync, AnUnreadableServerCopyIsReplacedOnlyByKnownProgress) {
  {
    Run phone(*this, "phone");
    ASSERT_TRUE(phone.Load());
    phone.PlayTo(7);
    Put(phone.Services(), "PlayerData@1", "damaged");
  }
  {
    Run tablet(*this, "tablet");
    EXPECT_FALSE(tablet.Load()) << "the player would start from scratch";
  }
  Run phone(*this, "phone");
  ASSERT_TRUE(phone.Load());
  EXPECT_EQ(phone.Level(), 7);
  phone.PlayTo(8);
  EXPECT_TRUE(phone.Saves().ServerPlayerDataSaveSys.IsComplete);
  EXPECT_TRUE(phone.Saves().Documents().IsThere("PlayerData@1.unreadable.server"));
}

TEST_F(DeviceSync, ADeviceKeepsTheProgressOfEachAccount) {
  for (const auto& [identity, expected] : {std::pair("anna", 1), std::pair("ben", 1), std::pair("anna", 5)}) {
    Run run(*this, "phone", identity);
    SetTrouble("UpdateUserData", SimulatedFault::Fail);
    ASSERT_TRUE(run.Load());
    EXPECT_EQ(run.Level(), expected) << identity;
    run.PlayTo(5);
    EXPECT_FALSE(run.Saves().ServerPlayerDataSaveSys.IsComplete);
    EXPECT_FALSE(run.Saves().ServerPlayerDataSaveSys.IsRunning());
  }
}

TEST_F(DeviceSync, SavesAreSentOneAtATimeAndRegularOnesAreThrottled) {
  Run run(*this, "phone");
  ASSERT_TRUE(run.Load());
  ServerPlayerDataSaveSystem& save = run.Saves().ServerPlayerDataSaveSys;
  for (int level = 2; level <= 5; ++level) {
    GetData::PlayerTitleData()->Level = level;
    save.Save("GachaSave");
    EXPECT_FALSE(save.IsComplete);
  }
  run.Frames(3);
  EXPECT_TRUE(save.IsComplete);
  run.Saves().ServerPlayerDataLoadSys.LoadRequest();
  run.Frames(1);
  EXPECT_EQ(run.Saves().ServerPlayerDataLoadSys.Result->PlayerTitleUseData->Level, 5);

  save.Save("Auto30MSave");
  EXPECT_FALSE(save.IsRunning());
  run.Frames(300);
  save.Save("Auto30MSave");
  EXPECT_TRUE(save.IsRunning());
  run.Frames(3);
  now = now.AddDays(-1);
  save.Save("Auto30MSave");
  EXPECT_TRUE(save.IsRunning()) << "no more saves after the clock was corrected";
  run.Frames(.1);
  save.Save("PurchaseForceSave");
  for (int frame = 0; frame < 30 && !save.IsComplete; ++frame) run.Frames(.1);
  EXPECT_FALSE(save.IsRunning()) << "the purchase would be finished before it is saved";

  run.Saves().IsSuperseded = true;
  save.Save("ForceSave");
  EXPECT_FALSE(save.IsRunning());
  const int version = GetData::Player()->Version;
  run.Saves().ClientAutoSaveSys.OnManualSave();
  EXPECT_EQ(GetData::Player()->Version, version);
}

TEST_F(DeviceSync, TheOperatorCanRestoreAnyBackupRepeatedly) {
  std::string player;
  {
    Run run(*this, "phone");
    ASSERT_TRUE(run.Load());
    run.PlayTo(7);
    player = GetData::Player()->PlayfabId;
    ServerPlayerDataFirebaseBackupSystem::Save();
    run.Frames(3);
    run.PlayTo(9);
  }
  ServiceOperator operators(StoreFile());
  const std::string backup = operators.GetBackups(player).front().Name;
  std::string replaced;  // backup of the progress that the first Restore replaced
  for (const int level : {7, 9, 7}) {
    ASSERT_TRUE(operators.Restore(player, 1, level == 7 ? backup : replaced));
    if (replaced.empty()) replaced = operators.GetBackups(player).front().Name;
    now = now.AddSeconds(86400);
    Run run(*this, "phone");
    ASSERT_TRUE(run.Load());
    EXPECT_EQ(run.Level(), level);
    run.PlayTo(level + 1);
  }
}

TEST_F(DeviceSync, PurchasesSinceARestoredBackupReachANewDevice) {
  std::string numberForSupport;
  {
    Run phone(*this, "phone");
    ASSERT_TRUE(phone.Load());
    phone.PlayTo(7);
    numberForSupport = UserCsIdMakeSystem::GetPlayfabCsId();
    ServerPlayerDataFirebaseBackupSystem::Save();
    phone.Frames(3);
    GetData::PlayerInventoryData()->PurchasePaidList = {{"product", "token"}};
    phone.PlayTo(9);
  }
  ServiceOperator operators(StoreFile());
  const std::optional<std::string> player = operators.FindPlayer(numberForSupport);
  ASSERT_TRUE(player);
  ASSERT_TRUE(operators.Restore(*player, 1, operators.GetBackups(*player).front().Name));
  Run tablet(*this, "tablet");
  ASSERT_TRUE(tablet.Load());
  EXPECT_EQ(tablet.Level(), 7);
  ASSERT_EQ(GetData::PlayerInventoryData()->PurchasePaidList.size(), 1u);
  EXPECT_FALSE(GetData::PlayerInventoryData()->PurchasePaidList[0].IsDelivered);
}

TEST_F(DeviceSync, TheGameSavesEveryTenSecondsAndBacksUpDailyInSevenSlots) {
  Run run(*this, "phone");
  ASSERT_TRUE(run.Load());
  const PlayerData& player = *GetData::Player();
  const int version = player.Version;
  run.Saves().ClientAutoSaveSys.OnAutoSaveStart();
  run.Saves().ClientAutoSaveSys.OnAutoSaveStart();
  run.Frames(58);
  EXPECT_EQ(player.Version, version + 6);
  EXPECT_EQ(GetData::UserInfo()->Version, 0);
  run.Frames(1.5);
  run.Saves().ClientSaveSys.OnSetNeedSaveUserInfo();
  run.Frames(1);
  EXPECT_TRUE(run.Saves().ServerUserInfoSaveSys.IsComplete)
      << "a changed account must be sent at once, because another device may start";
  run.Frames(25);
  EXPECT_EQ(GetData::UserInfo()->Version, 1);

  std::string slots;
  for (int day = 1; day <= 8; ++day) {
    DataManager::GetInstance().ServerDateTime = DateTime::Utc({2026, 3, day});
    for (int hour = 0; hour < 2; ++hour) ServerPlayerDataFirebaseBackupSystem::Save();
    slots += std::to_string(player.LastBackupSlot);
    run.Frames(1);
  }
  EXPECT_EQ(slots, "23456712");
  const auto backup = Wait<DocumentSnapshot>(
      run.Services(), [&](auto done) { Firestore().Read("Backup@1", player.PlayfabId + "@2", done); });
  EXPECT_EQ(std::get<std::string>(*backup.value.Fields.Find("BackupDate")), "2026-03-08");
}

}  // namespace
}  // namespace Tessera
