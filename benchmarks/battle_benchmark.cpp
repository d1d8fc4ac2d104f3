#include <benchmark/benchmark.h>

#include <chrono>

#include "battle/stage/stage_manager.h"
#include "core/managers/get_data.h"
#include "core/start/game_session.h"

namespace Tessera {
namespace {

// Goal: an hour of play in 3.6 s on one core.
void HourOfBattle(benchmark::State& state) {
  GameSession game({.content = LARKSPIRE_SOURCE "/content/build",
                    .isSimulatedPlayer = true,
                    .simulatedFrom = DateTime::Utc({2026, 3, 4, 12})});
  game.StartToPlay();
  game.Run(1);
  StageManager::GetInstance().BreakThroughSys.OnUseBreakThrough();
  for (auto _ : state) {
    const auto begin = std::chrono::steady_clock::now();
    game.Run(3600);
    const std::chrono::duration<double> took = std::chrono::steady_clock::now() - begin;
    state.counters["times faster than play"] = 3600 / took.count();
  }
  state.counters["stage reached"] = GetData::PlayerMainStageData()->StageLevel;
}
BENCHMARK(HourOfBattle)->Iterations(1)->Unit(benchmark::kSecond);

}  // namespace
}  // namespace Tessera
