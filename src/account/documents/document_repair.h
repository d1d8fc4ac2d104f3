// Makes a player's document whole for the game's present tables: puts in what is missing, takes out what the
// tables no longer know. Repairing twice is the same as once, and nothing that was earned changes.
#pragma once

#include <string>
#include <vector>

#include "items/item_records.h"

namespace Tessera {

struct PlayerData;

// What the tables say that a document must hold.
struct DocumentTables {
  struct Equipment {
    std::string key;
    ItemTypeEnum type = ItemTypeEnum::None;
    bool isFirst = false;  // owned and worn from the start
  };
  std::vector<std::string> buffs, activeSkills, passiveSkills, goldAbilities, statPointAbilities, artifacts,
      collectionMaterials, dailyQuests, achievements, dungeons;
  std::vector<Equipment> equipment;
  bool isWhole = true;  // nothing that the game needs was missing or damaged

  // Of the running game. What can't be read stays empty and is reported.
  static DocumentTables Load();
};

void RepairPlayerData(PlayerData& player, const DocumentTables& tables, int serverNo);

}  // namespace Tessera
