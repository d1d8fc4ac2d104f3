#include "account/documents/document_repair.h"
#include "core/data/custom_log.h"
#include "engine/resources.h"

namespace Tessera {

namespace {

// Reads the keys and rows of a table.
class TableKeys {
 public:
  TableKeys(const std::string& table, std::string text) : table_(table), document_(std::move(text)) {}

  std::vector<std::string> Of(std::string_view dictionary) {
    std::vector<std::string> keys;
    const JsonValue rows = Rows(dictionary);
    for (size_t i = 0; i < rows.Size(); ++i) keys.emplace_back(rows.NameAt(i));
    return keys;
  }
  JsonValue Rows(std::string_view dictionary) {
    const JsonValue rows = document_.IsValid() ? document_.Root()[dictionary] : document_.Root();
    if (!rows.IsObject()) {
      CustomLog::ErrorStop("can't read " + table_ + "." + std::string(dictionary));
      isWhole = false;
    }
    return rows;
  }
  bool isWhole = true;

 private:
  std::string table_;
  JsonDocument document_;
};

// Fills `keys` from a feature's table. Returns false if the table is damaged. A missing table isn't a fault:
// `keys` then stays empty.
bool ReadFeature(std::vector<std::string>& keys, const std::string& table, std::string_view dictionary) {
  const std::optional<std::string> text = GameResources().ReadText("STO/" + table + ".json");
  if (!text) return true;
  TableKeys rows(table, *text);
  keys = rows.Of(dictionary);
  return rows.isWhole;
}

TableKeys ReadNeeded(const std::string& table) {
  return {table, GameResources().ReadText("STO/" + table + ".json").value_or("")};
}

}  // namespace

DocumentTables DocumentTables::Load() {
  DocumentTables tables;
  TableKeys skills = ReadNeeded("SkillSTO");
  tables.activeSkills = skills.Of("ActiveDic");
  tables.passiveSkills = skills.Of("PassiveDic");
  TableKeys abilities = ReadNeeded("AbilitySTO");
  tables.goldAbilities = abilities.Of("GoldUpDic");
  tables.statPointAbilities = abilities.Of("StatPointUpDic");
  TableKeys equipment = ReadNeeded("EquipmentSTO");
  for (const auto& [dictionary, type] :
       {std::pair("WeaponDic", ItemTypeEnum::Weapon), std::pair("ArmorDic", ItemTypeEnum::Armor),
        std::pair("GloveDic", ItemTypeEnum::Glove), std::pair("HelmetDic", ItemTypeEnum::Helmet)}) {
    const JsonValue rows = equipment.Rows(dictionary);
    for (size_t i = 0; i < rows.Size(); ++i) {
      int64_t index = 0;
      rows.At(i)["Index_No"].Get(index);
      tables.equipment.push_back({std::string(rows.NameAt(i)), type, index == 1});
    }
  }
  tables.isWhole = skills.isWhole && abilities.isWhole && equipment.isWhole;

  tables.isWhole &= ReadFeature(tables.buffs, "BuffSTO", "BuffInfoDic");
  tables.isWhole &= ReadFeature(tables.artifacts, "ArtifactSTO", "Dic");
  tables.isWhole &= ReadFeature(tables.collectionMaterials, "CollectionSTO", "CollectionMaterialInfoDic");
  tables.isWhole &= ReadFeature(tables.dailyQuests, "QuestDailySTO", "InfoDic");
  tables.isWhole &= ReadFeature(tables.achievements, "QuestAchieveSTO", "InfoDic");
  tables.isWhole &= ReadFeature(tables.dungeons, "ContentSTO", "DungeonInfoDic");
  return tables;
}

}  // namespace Tessera
