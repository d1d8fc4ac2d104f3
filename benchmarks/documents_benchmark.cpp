#include <benchmark/benchmark.h>

#include "account/documents/document_repair.h"
#include "account/documents/player_documents.h"
#include "account/save_load_manager.h"
#include "engine/engine.h"
#include "engine/run_data.h"

namespace Tessera {
namespace {

// Creates the data of somebody who has played for years: thousands of items, and many purchases and quests.
std::unique_ptr<PlayerData> LargeAccount() {
  auto player = std::make_unique<PlayerData>();
  RepairPlayerData(*player, {}, 1);
  PlayerInventoryData& inventory = *player->PlayerInventoryUseData;
  for (int i = 0; i < 4'500; ++i) {
    const std::string key = "Item_Partner_Weapon_" + std::to_string(i);
    (*inventory.ItemInventoryDic)[key] = {key, i, ItemTypeEnum::Inventory, true, 1'234'567'890'123, 44, 7, 3};
  }
  for (int i = 0; i < 1'500; ++i)
    inventory.PurchaseRecordList->push_back({"2026-12-25", 52, "Shop_Package_" + std::to_string(i)});
  for (int i = 0; i < 1'000; ++i)
    player->QuestUseData->SevenDayFromNowOnCountDic["Quest_" + std::to_string(i)] = i * 1.5;
  return player;
}

// Measures how long a regular save holds up the running game.
void SaveLargeAccount(benchmark::State& state) {
  const std::filesystem::path storage = std::filesystem::temp_directory_path() / "larkspire-benchmark";
  {
    Engine engine(EngineOptions{.storage = storage});
    RunData<LoadedDocuments>().UserInfoUseData = std::make_unique<UserInfoData>();
    RunData<LoadedDocuments>().PlayerUseData = LargeAccount();
    SaveLoadManager& manager = SaveLoadManager::GetInstance();
    manager.ClientSaveSys.OnInitScene();
    for (auto _ : state) {
      manager.ClientSaveSys.OnPlayDataSave();
      manager.ClientSaveSys.OnPlayDataSync();
      state.PauseTiming();
      manager.Documents().Finish();
      state.ResumeTiming();
    }
    state.counters["MB"] = double(ToJson(*RunData<LoadedDocuments>().PlayerUseData).size()) / 1e6;
    state.SetLabel("goal: 5 ms for 1 MB");
  }
  std::filesystem::remove_all(storage);
}
BENCHMARK(SaveLargeAccount)->Unit(benchmark::kMillisecond)->UseRealTime();

}  // namespace
}  // namespace Tessera
