// Tests longer courses of play, often on several devices and with failures in between. Afterwards the
// progress must be as the player left it or, if the disk was full, as it was last saved.

#include "account/app.h"
#include "account/documents/copy_history.h"
#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "account/documents/user_info_records.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_records.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "core/screens/message_popups.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "full_disk.h"
#include "game/game_fixture.h"
#include "game/pause.h"
#include "game/start/simulated_player.h"
#include "growth/abilities/ability_data.h"
#include "growth/abilities/ability_screen.h"
#include "growth/abilities/ability_slot.h"
#include "items/gear/equipment.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "mainscreen/fight/stage_info.h"
#include "mainscreen/stage_list.h"
#include "services/firestore.h"
#include "services/playfab.h"
#include "social/nickname_screen.h"
#include "stats/sources/equipment_stats.h"

namespace Tessera {
namespace {

namespace fs = std::filesystem;

// --- Devices and servers

class SavedProgress : public GameTest {
 protected:
  // Starts the game on a device, a day after the previous start. Returns true if the player can play.
  bool StartOn(const char* device) {
    Restart(kContentFolder, device);
    questions = 0;
    return game->StartToPlay();
  }
  // Sets the level, by which this progress is recognised later, and plays for `seconds`.
  void PlayTo(int level, double seconds = 15) {
    GetData::PlayerTitleData()->Level = level;
    game->Run(seconds);
  }
  void Quit() {
    AppSystem& app = RunData<AppSystem>();
    app.OnGameSaveAndQuit();
    EXPECT_TRUE(game->RunUntil([&] { return app.IsQuitting(); }, 12));
  }
  static int Level() { return GetData::PlayerTitleData()->Level; }
  fs::path StoreFile() const { return folder_ / "services.db"; }
};

TEST_F(SavedProgress, SurvivesDeviceChangesCrashesFailedWritesAndALostServer) {
  // A new game reaches the server within minutes. Then the phone's battery dies.
  ASSERT_TRUE(StartOn("phone"));
  PlayTo(2, 100);
  ASSERT_TRUE(StartOn("tablet"));
  EXPECT_EQ(questions, 1) << "a new device asks whether to continue with the server's progress";
  EXPECT_EQ(Level(), 2);
  PlayTo(3);
  Quit();

  // The phone has saved more often, but the tablet was played last.
  ASSERT_TRUE(StartOn("phone"));
  EXPECT_EQ(questions, 1);
  EXPECT_EQ(Level(), 3);
  // After a purchase, the game crashes before its next regular save.
  PlayTo(4, .1);
  SaveLoadManager::GetInstance().ServerPlayerDataSaveSys.Save("PurchaseForceSave");
  ASSERT_TRUE(
      game->RunUntil([] { return SaveLoadManager::GetInstance().ServerPlayerDataSaveSys.IsComplete; }, 5));
  ASSERT_TRUE(StartOn("phone"));
  EXPECT_EQ(questions, 0);
  EXPECT_EQ(Level(), 4);

  // The phone can't write its save file. The player is notified, and the server has all progress.
  const fs::path obstacle = folder_ / "phone/documents/PlayerData@3.next.new";
  fs::create_directories(obstacle);
  PlayTo(5);
  EXPECT_TRUE(Screen<NoticePopupUIManager>().IsOpenUI());
  Quit();
  EXPECT_EQ(questions, 1) << "the game must report the failed save again before it quits";
  for (int start = 0; start < 3; ++start) {
    if (start == 2) fs::remove(obstacle);
    ASSERT_TRUE(StartOn("phone")) << "the player can't play on his own device";
    EXPECT_EQ(Level(), 5);
  }
  PlayTo(6);

  // The server loses all accounts.
  game.reset();
  for (const char* part : {"", "-wal", "-shm", ".previous"}) fs::remove(StoreFile().string() + part);
  ASSERT_TRUE(StartOn("phone"));
  EXPECT_EQ(questions, 0);
  EXPECT_EQ(Level(), 6);
  PlayTo(7);
  Quit();
  ASSERT_TRUE(StartOn("tablet"));
  EXPECT_EQ(questions, 1);
  EXPECT_EQ(Level(), 7);
}

TEST_F(SavedProgress, ContinuesOnTheTabletAfterThePhoneIsPaused) {
  ASSERT_TRUE(StartOn("phone"));
  PlayTo(2, 100);
  PlayTo(3, 0);
  AppPauseSystem::OnApplicationPause(true);
  game->Run(1);
  ASSERT_TRUE(StartOn("tablet"));
  EXPECT_EQ(Level(), 3);
}

TEST_F(SavedProgress, IsChosenByThePlayerAndTheRefusedCopyCanBeRestored) {
  ASSERT_TRUE(StartOn("phone"));
  PlayTo(2, 100);
  ASSERT_TRUE(StartOn("tablet"));
  SetTrouble("UpdateUserData", SimulatedFault::Fail);
  PlayTo(3);
  Quit();
  ClearTroubles();
  ASSERT_TRUE(StartOn("phone"));
  PlayTo(20);
  Quit();

  // The player refuses the server's copy, and confirms that he wants to keep this device's copy.
  Restart(kContentFolder, "tablet");
  refusals = 1;
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_EQ(Level(), 3);
  PlayTo(4);
  Quit();
  // From here on both devices continue the same progress.
  ASSERT_TRUE(StartOn("tablet"));
  EXPECT_EQ(questions, 0);
  PlayTo(5);
  Quit();
  ASSERT_TRUE(StartOn("phone"));
  EXPECT_EQ(questions, 1) << "asks whether to continue with the tablet's progress";
  EXPECT_EQ(Level(), 5);
  Quit();

  ServiceOperator services(StoreFile());
  const std::string player = GetData::UserInfo()->PlayfabId;
  const std::vector<BackupRow> backups = services.GetBackups(player);
  ASSERT_FALSE(backups.empty());
  EXPECT_TRUE(services.Restore(player, backups[0].ServerNo, backups[0].Name));
  ASSERT_TRUE(StartOn("tablet"));
  EXPECT_EQ(questions, 1);
  EXPECT_EQ(Level(), 20);
}

TEST_F(SavedProgress, OnATabletIsNotOverwrittenByAPhoneThatWakesUp) {
  const std::string key = "PlayerData@3";
  const auto readServerCopy = [&] {
    std::string value;
    PlayFab().GetUserData({.Keys = {key}},
                          [&](const auto& answer) { value = answer.value.Find(key)->Value; });
    EXPECT_TRUE(game->RunUntil([&] { return !value.empty(); }, 5));
    return value;
  };
  const auto writeServerCopy = [&](const std::string& value) {
    UpdateUserDataRequest request;
    request.Data[key] = value;
    PlayFab().UpdateUserData(request);
    game->Run(1);
  };
  ASSERT_TRUE(StartOn("phone"));
  PlayTo(2, 100);
  const std::string ofPhone = readServerCopy();
  ASSERT_TRUE(StartOn("tablet"));
  PlayTo(3);
  Quit();
  const std::string ofTablet = readServerCopy();

  // Simulates a phone that slept meanwhile: it still finds its own copy on the server.
  writeServerCopy(ofPhone);
  ASSERT_TRUE(StartOn("phone"));
  EXPECT_EQ(questions, 0);
  PlayTo(4, 1);
  writeServerCopy(ofTablet);
  SaveLoadManager::GetInstance().ServerPlayerDataSaveSys.Save("PurchaseForceSave");
  game->Run(3);
  EXPECT_TRUE(SaveLoadManager::GetInstance().IsSuperseded);
  EXPECT_TRUE(Screen<NoticePopupUIManager>().IsFatal());
  EXPECT_EQ(readServerCopy(), ofTablet);

  ASSERT_TRUE(StartOn("phone"));
  EXPECT_EQ(questions, 1);
  EXPECT_EQ(Level(), 3);
}

// A phone that only wakes up mustn't create progress of its own. Otherwise its next start would ask the
// player which progress to keep.
TEST_F(SavedProgress, DoesNotDivergeOnAPhoneThatOnlyWakesUp) {
  ASSERT_TRUE(StartOn("phone"));
  PlayTo(2);
  SetTrouble("FirestoreListen", SimulatedFault::Fail);  // a sleeping phone gets no notifications
  game->Run(1);
  AppPauseSystem::OnApplicationPause(true);
  game->Run(2);
  Firestore().Update("UserLogin", GetData::UserInfo()->PlayfabId, {{"AuthKey", std::string("tablet")}});
  game->Run(1);
  const PlayerData sent = *GetData::Player();  // the tablet continues from this copy
  ASSERT_FALSE(SaveLoadManager::GetInstance().IsSuperseded);
  ServiceOperator(StoreFile()).SetTrouble("FirestoreRead", SimulatedFault::None, /*delaySeconds=*/1);
  // The player returns, but leaves and returns again before the server has answered.
  for (const bool isPaused : {false, true, false}) {
    AppPauseSystem::OnApplicationPause(isPaused);
    game->Run(.5);
  }
  game->Run(5);
  EXPECT_TRUE(SaveLoadManager::GetInstance().IsSuperseded);
  EXPECT_TRUE(IsContained(*GetData::Player(), sent));
}

TEST_F(SavedProgress, IsKeptUpToTheLastSaveIfTheDiskIsFull) {
  ASSERT_TRUE(StartOn("phone"));
  PlayTo(2);
  Quit();
  {
    const FullDisk disk(0);
    ASSERT_TRUE(StartOn("phone"));
    EXPECT_EQ(Level(), 2);
    PlayTo(3, 25);
    EXPECT_TRUE(Screen<NoticePopupUIManager>().IsOpenUI());
    Quit();
    EXPECT_EQ(questions, 1);
    game.reset();
  }
  ASSERT_TRUE(StartOn("phone"));
  EXPECT_EQ(questions, 0);
  EXPECT_EQ(Level(), 2);
}

TEST_F(SavedProgress, IsKeptWhenTheGameStopsBecauseTheServerFails) {
  ASSERT_TRUE(StartOn("phone"));
  game->Run(2);  // until the first save has finished
  PlayTo(2, 1);
  SetTrouble("GetTime", SimulatedFault::Fail);
  for (int request = 0; request < 3; ++request) {
    ServerManager::GetInstance().ServerTimeSys.OnSetServerTime();
    game->Run(1);
  }
  NoticePopupUIManager& notice = Screen<NoticePopupUIManager>();
  ASSERT_TRUE(notice.IsFatal());
  notice.ButtonUIDic[NoticePopupUIManager::ButtonEnum::Accept_Button].Tap();
  EXPECT_TRUE(game->RunUntil([] { return RunData<AppSystem>().IsQuitting(); }, 12));
  ClearTroubles();
  ASSERT_TRUE(StartOn("phone"));
  EXPECT_EQ(Level(), 2);
}

// --- Playing

using Gameplay = GameTest;

TEST_F(Gameplay, ProgressIsKeptAfterARestart) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(1);
  Screen<StageInfoUIManager>().ButtonUIDic[StageInfoUIManager::ButtonEnum::Break_Through_Button].Tap();
  game->Run(1830);
  const int halfAnHour = GetData::PlayerMainStageData()->StageLevel;
  EXPECT_GT(halfAnHour, 5);

  static constexpr std::string_view kByGold = "Ability_Gold_AttackStat",
                                    kByPoints = "Ability_Stat_Point_AttackStat";
  ItemToInventorySystem::OnAddItemToInventory("Item_Gold", 1'000'000);
  ItemToInventorySystem::OnAddItemToInventory("Item_Stat_Point", 50);
  AbilityInventoryUIManager& hero = Screen<AbilityInventoryUIManager>();
  hero.OnOpenUI();
  for (int press = 0; press < 20; ++press) hero.GoldSlotEntityDic[kByGold]->UpgradeButton().Click();
  for (int press = 0; press < 5; ++press) hero.StatPointSlotEntityDic[kByPoints]->UpgradeButton().Click();
  hero.OnCloseUI();
  const std::string equipped = ItemEquipmentSystem::GetEquipWeaponKey(),
                    better = ItemEquipmentSystem::GetNextItemKey(equipped);
  ItemEquipmentSystem::SetEquipItemGet(better, 1);
  ItemEquipmentSystem::GetEquipInventoryData(better)->EnchantLevel = 3;
  ItemWeaponEquipSystem::OnEquipClear(equipped);
  ItemWeaponEquipSystem::OnEquip(better);
  StatGetItemToDicCalculationSystem::OnCalculationByGetItem(better);
  game->Run(3);

  const auto state = [] {
    const auto level = [](std::string_view key) { return AbilityInventoryDataSystem::GetAbilityLevel(key); };
    const std::string weapon = ItemEquipmentSystem::GetEquipWeaponKey();
    return std::tuple(level(kByGold), level(kByPoints),
                      ItemGetInventorySystem::GetItemAmount("Item_Stat_Point"), weapon,
                      ItemEquipmentSystem::GetEquipItemEnchantLevel(weapon),
                      WorldManager::GetInstance().PlayerEnt->BattleDataUse.NormalDamage);
  };
  const auto gained = state();
  EXPECT_GE(std::get<0>(gained), 20);
  const int stage = GetData::PlayerMainStageData()->StageLevel;
  AppPauseSystem::OnApplicationPause(true);  // phones often end paused games

  Restart();
  ASSERT_TRUE(game->StartToPlay());
  game->Run(3);
  EXPECT_EQ(questions, 0);
  EXPECT_EQ(GetData::PlayerMainStageData()->StageLevel, stage);
  EXPECT_EQ(state(), gained);

  game.reset();
  fs::remove_all(folder_ / "device/documents");
  Restart();
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_GE(GetData::PlayerMainStageData()->StageLevel, halfAnHour) << "the server's copy is too old";
}

TEST_F(Gameplay, ReplayingAnOldStageKeepsTheHighestStage) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(1);
  MainStagePlayData& progress = *GetData::PlayerMainStageData();
  progress.StageLevel = 5;
  StageListUIManager& list = Screen<StageListUIManager>();
  list.OnOpenUI();
  list.OnSetSliderRange(2);
  list.ButtonUIDic[StageListUIManager::ButtonEnum::Button_Stage_Move].Tap();
  EXPECT_EQ(progress.PlayStageLevel, 2);
  game->Run(3);  // no button works while the screen is dark
  Screen<StageInfoUIManager>().ButtonUIDic[StageInfoUIManager::ButtonEnum::Break_Through_Button].Tap();
  ASSERT_TRUE(game->RunUntil([&] { return progress.PlayStageLevel == 3; }, 120));
  EXPECT_EQ(progress.StageLevel, 5);
  const BattleData& hero = WorldManager::GetInstance().PlayerEnt->BattleDataUse;
  EXPECT_GT(hero.CurrentHp, hero.FullHp / 2) << "the helpers mustn't attack the hero";
}

TEST_F(Gameplay, ANewPlayerCanTryAnotherNameIfTheFirstIsTaken) {
  ASSERT_TRUE(game->StartToPlay());
  const std::string taken = GetData::UserInfo()->DisplayNickname;
  identity = "somebody else";
  Restart(kContentFolder, "another device");
  game->SetSimulatedPlayer(false);
  game->Start();
  const auto* window = FindScreen<NicknameChangeUIManager>();
  for (int frame = 0; frame < 1000 && !(window && window->IsOpenUI()); ++frame) {
    TapThroughStart();
    game->RunFrame(GameSession::kFrame);
    window = FindScreen<NicknameChangeUIManager>();
  }
  for (const std::string& name : {taken, std::string("Wren")}) {
    Screen<NicknameChangeUIManager>().NicknameInputField->Set(name);
    Screen<NicknameChangeUIManager>().ButtonUIDic[NicknameChangeUIManager::ButtonEnum::Enter_Button].Tap();
    game->Run(1);
  }
  game->SetSimulatedPlayer(true);
  EXPECT_TRUE(game->RunUntil([] { return DataManager::GetInstance().IsPlaySceneLoadDone; }, 20));
  EXPECT_EQ(GetData::UserInfo()->DisplayNickname, "Wren");
}

TEST_F(Gameplay, AnHourOfSleepDoesNotAdvanceTheFight) {
  ASSERT_TRUE(game->StartToPlay());
  ASSERT_TRUE(game->RunUntil([] { return RunData<StageContainer>().TimerRemainSeconds > 5; }, 60));
  const float before = RunData<StageContainer>().TimerRemainSeconds;
  game->RunFrame(3600);
  EXPECT_GT(RunData<StageContainer>().TimerRemainSeconds, before - 1);
}

}  // namespace
}  // namespace Tessera
