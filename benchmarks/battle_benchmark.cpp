#include <benchmark/benchmark.h>

#include <chrono>

#include "account/documents/get_data.h"
#include "battle/monsters/monster_spawn.h"
#include "battle/stage/main_stage_play.h"
#include "battle/stage/progress_records.h"
#include "battle/world_manager.h"
#include "core/screens/ui_manager.h"
#include "engine/canvas/window/game_window.h"
#include "engine/view/window/sprite_node.h"
#include "engine/view/world_view.h"
#include "game/start/game_session.h"

namespace Tessera {
namespace {

constexpr const char* kContent = LARKSPIRE_SOURCE "/content/build";

GameOptions SimulatedGame() {
  return {.content = kContent, .isSimulatedPlayer = true, .simulatedFrom = DateTime::Utc({2026, 3, 4, 12})};
}

void HourOfBattle(benchmark::State& state) {
  GameSession game(SimulatedGame());
  game.StartToPlay();
  game.Run(1);
  StageBreakThroughSystem::OnUseBreakThrough();
  for (auto _ : state) {
    const auto begin = std::chrono::steady_clock::now();
    for (int minute = 0; minute < 60; ++minute) {
      game.Run(60);
      UIManager::GetInstance().AndroidBackButtonCloseSys.OnUseStack();  // closes a popup that has opened
    }
    const std::chrono::duration<double> took = std::chrono::steady_clock::now() - begin;
    state.counters["times faster than real time"] = 3600 / took.count();
  }
  state.counters["stage reached"] = GetData::PlayerMainStageData()->StageLevel;
  state.SetLabel("goal: 3.6 s, 1,000 times faster than real time");
}
BENCHMARK(HourOfBattle)->Iterations(1)->Unit(benchmark::kSecond);

// Measures one frame of a fight with real widgets: the game's own work, and the list of sprites for the
// renderer.
void FrameWith60Units(benchmark::State& state) {
  qputenv("QT_QPA_PLATFORM", "offscreen");
  int count = 1;
  char name[] = "benchmark", *words[] = {name, nullptr};
  GameWindow window(count, words, kContent);
  GameSession game(SimulatedGame());
  game.StartToPlay();
  game.Run(1);

  PictureAtlas atlas;
  std::vector<SpriteCorner> corners;
  SpriteList sprites;
  const auto& units = WorldManager::GetInstance().ObjectEntList;
  for (auto _ : state) {
    state.PauseTiming();
    while (units.size() < 60)
      SpawnMonster({.hp = MonsterSpawnRule::Hp::Endless}, {"Monster_Mossling", "Stat_Monster_Mossling"});
    state.ResumeTiming();
    game.RunFrame(1 / 30.);
    sprites.Clear();
    GameWorldView().CollectWorld(1 / 30., sprites);
    WriteSprites(sprites, 1, atlas, corners);
  }
  state.counters["units"] = double(units.size());
  state.SetLabel("goal: 2 ms");
}
BENCHMARK(FrameWith60Units)->Unit(benchmark::kMillisecond);

}  // namespace
}  // namespace Tessera
