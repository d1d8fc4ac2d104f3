#include "growth/collection/collection_materials.h"

#include <algorithm>
#include <iterator>

#include "account/documents/get_data.h"
#include "account/reports/event_log.h"
#include "account/server_manager.h"
#include "core/data/custom_log.h"
#include "core/data/find_or_report.h"
#include "core/screens/alert.h"
#include "core/sound/sound_manager.h"
#include "core/text/get_word.h"
#include "core/text/language_system.h"
#include "engine/numbers.h"
#include "growth/growth_records.h"
#include "items/price.h"
#include "quests/quest_tracker.h"
#include "stats/formulas/growth_formulas.h"
#include "stats/sources/collection_stats.h"
#include "stats/stat_texts.h"

namespace Tessera {

namespace {

const auto& Pages() {
  return CollectionSTO::GetInstance().CollectionMaterialInfoDic;
}

const std::string& KeyOf(const std::pair<const std::string, CollectionMaterialInfo>& page) {
  return page.first;
}

Price PriceOfNextLevel(std::string_view materialKey) {
  return {materialKey, CollectionMaterialUpgradeSystem::GetMaterialUpgradeNeedAmount(
                           materialKey, CollectionDataInfoSystem::GetMaterialLevel(materialKey))};
}

}  // namespace

// --- Pages of the album

const CollectionMaterialInfo* CollectionDataInfoSystem::GetMaterialInfo(std::string_view materialKey) {
  return FindOrReport(Pages(), materialKey, "GetMaterialInfo Fault Key : ");
}

int CollectionDataInfoSystem::GetMaterialMaxLevel(std::string_view materialKey) {
  const CollectionMaterialInfo* info = GetMaterialInfo(materialKey);
  return info ? info->Collection_Max_Level : 0;
}

int CollectionDataInfoSystem::GetMaterialLevel(std::string_view materialKey) {
  auto& pages = *GetData::PlayerCollectionData()->CollectionMaterialInventoryDic;
  if (const CollectionMaterialRowData* page = pages.Find(materialKey)) return page->Level;
  CustomLog::ErrorStop("GetMaterialLevel Fault Key : " + std::string(materialKey));
  // The monster was added to the game after the player's album was created.
  if (Pages().Has(materialKey)) pages[materialKey].ItemKey = materialKey;
  return 0;
}

std::string CollectionDataInfoSystem::GetStatDescription(std::string_view materialKey, int level) {
  const CollectionMaterialInfo* info = GetMaterialInfo(materialKey);
  return info ? GetWord::Key(info->Stat_Desc_Language_Key, {GetStatValueText(materialKey, level)}) : "";
}

std::string CollectionDataInfoSystem::GetStatValueText(std::string_view materialKey, int level) {
  const CollectionMaterialInfo* info = GetMaterialInfo(materialKey);
  if (!info) return {};
  return StatUnitSystem::GetStatValueAddUnitNumber(
      info->Upgrade_Stat_Type, Calculation::CollectionStatValueSystem::GetStatCollectionValue(
                                   level, info->Upgrade_Pow_Stat_Per, info->Upgrade_Stat_Per));
}

std::string CollectionDataInfoSystem::GetNextMaterialCollectionKey(std::string_view currentKey) {
  auto page = std::ranges::find(Pages(), currentKey, KeyOf);
  if (page == Pages().end() || ++page == Pages().end()) return std::string(currentKey);
  return page->first;
}

std::string CollectionDataInfoSystem::GetPrevMaterialCollectionKey(std::string_view currentKey) {
  const auto page = std::ranges::find(Pages(), currentKey, KeyOf);
  if (page == Pages().end()) return std::string(currentKey);
  return page == Pages().begin() ? "" : std::prev(page)->first;
}

bool CollectionCheckSystem::IsMaxLevel(std::string_view materialKey) {
  return CollectionDataInfoSystem::GetMaterialLevel(materialKey) >=
         CollectionDataInfoSystem::GetMaterialMaxLevel(materialKey);
}

bool CollectionCheckSystem::IsFirstKey(std::string_view currentKey) {
  return !Pages().empty() && Pages().begin()->first == currentKey;
}
bool CollectionCheckSystem::IsLastKey(std::string_view currentKey) {
  return !Pages().empty() && std::prev(Pages().end())->first == currentKey;
}

// --- The next level

int64_t CollectionMaterialUpgradeSystem::GetMaterialUpgradeNeedAmount(std::string_view materialKey,
                                                                      int materialLevel) {
  const CollectionMaterialInfo* info = CollectionDataInfoSystem::GetMaterialInfo(materialKey);
  if (!info) return 0;
  const float start = float(info->Upgrade_Need_Amount_Start);
  const float more = info->Upgrade_Pow_Item_Per * start;
  const float grown = more * float(materialLevel);
  return ToInteger(start + grown);
}

Missing CollectionMaterialUpgradeSystem::MissingForUpgrade(std::string_view materialKey) {
  return CollectionCheckSystem::IsMaxLevel(materialKey) ? "Lang_Default_Notice_Max_Level"
                                                        : MissingFor(PriceOfNextLevel(materialKey));
}

bool CollectionMaterialUpgradeSystem::OnUpgradeMaterial(std::string_view materialKey) {
  if (IsBlank(materialKey) || !CollectionDataInfoSystem::GetMaterialInfo(materialKey)) return false;
  const int level = CollectionDataInfoSystem::GetMaterialLevel(materialKey);
  if (!Pay(PriceOfNextLevel(materialKey))) return false;

  (*GetData::PlayerCollectionData()->CollectionMaterialInventoryDic)[materialKey].Level = level + 1;

  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Item_Success");
  StatCollectionSystem::SetCollectionMonsterMaterialCalculateToDic();
  if (level == 49) ServerManager::GetInstance().EventLogSys.OnCollectionLevelUp(materialKey);
  QuestTracker::Set(QuestConditionTargetEnum::Collection_Up_Count, 1, QuestAddType::Add);
  return true;
}

}  // namespace Tessera
