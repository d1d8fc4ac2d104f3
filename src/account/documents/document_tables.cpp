#include "account/documents/document_repair.h"
#include "core/data/custom_log.h"
#include "engine/resources.h"

namespace Tessera {

namespace {

// One table, of which only the keys of its rows are asked.
class TableKeys {
 public:
  explicit TableKeys(const std::string& table)
      : table_(table), document_(GameResources().ReadText("STO/" + table + ".json").value_or("")) {}

  std::vector<std::string> Of(std::string_view dictionary) const {
    std::vector<std::string> keys;
    const JsonValue rows = Rows(dictionary);
    for (size_t i = 0; i < rows.Size(); ++i) keys.emplace_back(rows.NameAt(i));
    return keys;
  }
  // The dictionary's rows; missing ones are reported.
  JsonValue Rows(std::string_view dictionary) const {
    const JsonValue rows = document_.IsValid() ? document_.Root()[dictionary] : document_.Root();
    if (!rows.IsObject() || rows.Size() == 0)
      CustomLog::ErrorStop("no rows in " + table_ + "." + std::string(dictionary));
    return rows;
  }

 private:
  std::string table_;
  JsonDocument document_;
};

}  // namespace

DocumentTables DocumentTables::Load() {
  const TableKeys skills("SkillSTO"), abilities("AbilitySTO"), equipment("EquipmentSTO");
  DocumentTables tables;
  tables.buffs = TableKeys("BuffSTO").Of("BuffInfoDic");
  tables.activeSkills = skills.Of("ActiveDic");
  tables.passiveSkills = skills.Of("PassiveDic");
  tables.goldAbilities = abilities.Of("GoldUpDic");
  tables.statPointAbilities = abilities.Of("StatPointUpDic");
  tables.artifacts = TableKeys("ArtifactSTO").Of("Dic");
  tables.collectionMaterials = TableKeys("CollectionSTO").Of("CollectionMaterialInfoDic");
  tables.dailyQuests = TableKeys("QuestDailySTO").Of("InfoDic");
  tables.achievements = TableKeys("QuestAchieveSTO").Of("InfoDic");
  tables.dungeons = TableKeys("ContentSTO").Of("DungeonInfoDic");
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
  return tables;
}

}  // namespace Tessera
