// A new player with the game's own tables, without screens or services.
#pragma once

#include <gtest/gtest.h>

#include "account/documents/document_repair.h"
#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "engine/engine.h"
#include "engine/run_data.h"
#include "places.h"
#include "stats/stat_manager.h"

namespace Tessera {

class NewPlayer {
 public:
  NewPlayer() { stats.OnInit(); }

 private:
  static PlayerTitleData& NewTitle() {
    auto& player = RunData<LoadedDocuments>().PlayerUseData;
    player = std::make_unique<PlayerData>();
    RepairPlayerData(*player, DocumentTables::Load(), 1);
    return *player->PlayerTitleUseData;
  }

  Engine engine_{{.content = kContentFolder}};

 public:
  StatManager& stats = StatManager::GetInstance();
  PlayerTitleData& title = NewTitle();
};

class StatsTest : public testing::Test, protected NewPlayer {};

}  // namespace Tessera
