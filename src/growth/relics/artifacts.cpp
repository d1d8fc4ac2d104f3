#include "growth/relics/artifacts.h"

#include <algorithm>
#include <string>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "account/save_load_manager.h"
#include "core/data/find_or_report.h"
#include "core/data/setting_sto.h"
#include "core/numbers/get_chance.h"
#include "engine/numbers.h"
#include "engine/run_data.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "items/price.h"
#include "quests/quest_tracker.h"
#include "stats/sources/growth_stats.h"

namespace Tessera {

const ArtifactInfo* ItemArtifactSystem::GetArtifactInfo(std::string_view artifactKey) {
  return FindOrReport(ArtifactSTO::GetInstance().Dic, artifactKey, "GetArtifactInfo Fault Key : ");
}

int ItemArtifactSystem::GetArtifactLevel(std::string_view artifactKey) {
  const ItemInventoryData* relic = GetData::PlayerInventoryData()->ArtifactInventoryDic->Find(artifactKey);
  return relic ? relic->Level : 0;
}

bool ItemArtifactSystem::IsMaxLevel(std::string_view artifactKey) {
  const ArtifactInfo* info = GetArtifactInfo(artifactKey);
  return !info || GetArtifactLevel(artifactKey) >= info->Max_Level;
}

bool ItemArtifactSystem::IsAllMax() {
  return std::ranges::all_of(*GetData::PlayerInventoryData()->ArtifactInventoryDic,
                             [](const auto& relic) { return IsMaxLevel(relic.first); });
}

// --- Merging

namespace {

struct MergesSinceSave {
  int count = 0;
};

// Saves each merge on the device at once. Otherwise the player could undo a failure by ending the game. Also
// saves on the server after more than `kTries` merges, so that they aren't lost with the device.
void SaveMerge() {
  SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
  constexpr int kTries = 500;
  int& count = RunData<MergesSinceSave>().count;
  if (++count <= kTries) return;
  count = 0;
  SaveLoadManager::GetInstance().ServerPlayerDataSaveSys.Save("ArtifactUpgradeSave");
}

Price PriceOfMerge(std::string_view artifactKey) {
  return {artifactKey, ItemArtifactSystem::GetArtifactInfo(artifactKey)->Level_Up_Need_Amount};
}

}  // namespace

double ItemArtifactMergeSystem::GetMergeChance(int artifactNextLevel) {
  const ArtifactEnchantInfo* info = ArtifactSTO::GetInstance().EnchantInfoDic.Find(artifactNextLevel);
  return info ? info->Enchant_Chance : 0;
}

Missing ItemArtifactMergeSystem::MissingForMerge(std::string_view artifactKey) {
  if (ItemArtifactSystem::IsMaxLevel(artifactKey)) return "Lang_Artifact_Inventory_UI_Max_Level_Warning";
  // Returns only the key. With `IsInNote`, the button's note would turn red, but the note shows the chance,
  // not the missing copies.
  return MissingFor(PriceOfMerge(artifactKey), "Lang_Artifact_Inventory_UI_Not_Enough_Merge_Amount").Key;
}

ItemArtifactMergeSystem::Outcome ItemArtifactMergeSystem::OnMerge(std::string_view artifactKey) {
  if (ButtonExtension::IsRefused(MissingForMerge(artifactKey)) || !Pay(PriceOfMerge(artifactKey)))
    return Outcome::Refused;

  ItemInventoryData& relic = *ItemGetInventorySystem::GetItemInventoryData(artifactKey);
  const bool isGrown = GetChance::IsTrue(GetMergeChance(relic.Level + 1));
  if (isGrown) {
    ++relic.Level;
    StatArtifactInventorySystem::SetArtifactCalculateToDic();
  }
  QuestTracker::Set(QuestConditionTargetEnum::Artifact_Up_Count, 1, QuestAddType::Add);
  SaveMerge();
  return isGrown ? Outcome::Grown : Outcome::Failed;
}

// --- Exchanging leftover copies

int64_t ItemArtifactRefundSystem::GetRefundItemAmount(std::string_view artifactKey) {
  if (!ItemArtifactSystem::IsMaxLevel(artifactKey)) return 0;
  return Times(ItemGetInventorySystem::GetItemAmount(artifactKey), SettingSTO::ArtifactRefundToDiamondAmount);
}

int64_t ItemArtifactRefundSystem::OnRefund(std::string_view artifactKey) {
  const int64_t diamonds = GetRefundItemAmount(artifactKey);
  if (diamonds <= 0) return 0;
  ItemUseInventorySystem::OnUseItemFromInventory(artifactKey,
                                                 ItemGetInventorySystem::GetItemAmount(artifactKey));
  ItemToInventorySystem::OnAddItemToInventory("Item_Diamond", diamonds);
  return diamonds;
}

}  // namespace Tessera
