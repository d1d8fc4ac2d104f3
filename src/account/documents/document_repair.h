// Adapts a player's document to the game's current tables: adds missing parts and entries, and removes some
// that no longer exist, such as skills. Repairing twice has the same result as repairing once.
#pragma once

#include <string>
#include <vector>

#include "items/item_records.h"

namespace Tessera {

struct PlayerData;

// The keys in the game's tables with which a document is repaired.
struct DocumentTables {
  struct Equipment {
    std::string key;
    ItemTypeEnum type = ItemTypeEnum::None;
    bool isFirst = false;  // owned and equipped from the start
  };
  std::vector<std::string> buffs, activeSkills, passiveSkills, goldAbilities, statPointAbilities, artifacts,
      collectionMaterials, dailyQuests, achievements, dungeons;
  std::vector<Equipment> equipment;
  bool isWhole = true;  // no table was damaged, and no required one missing

  // Loads the tables of the running game. Lists whose tables are missing or damaged stay empty.
  static DocumentTables Load();
};

void RepairPlayerData(PlayerData& player, const DocumentTables& tables, int serverNo);

}  // namespace Tessera
