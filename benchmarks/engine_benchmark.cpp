#include <benchmark/benchmark.h>

#include "engine/engine.h"
#include "engine/json.h"

namespace Tessera {
namespace {

Routine WaitLong() {
  for (;;) co_await Seconds(3600);
}

void FrameWith10000WaitingRoutines(benchmark::State& state) {
  Engine engine({});
  for (int i = 0; i < 10'000; ++i) StartRoutine(WaitLong());
  for (auto _ : state) engine.RunFrame(1 / 30.);
  state.SetLabel("goal: 0.03 ms");
}
BENCHMARK(FrameWith10000WaitingRoutines)->Unit(benchmark::kMillisecond);

struct Item {
  std::string ItemKey = "Item_Equipment_Weapon_Tier3_12";
  int ItemId = 12;
  int ItemType = 3;
  bool IsGet = true;
  int64_t Amount = 1'234'567'890'123;
  int Level = 44, EnchantLevel = 7;
  bool IsEquip = false, IsLock = false;
  float DropChance = .25f;
  RECORD_FIELDS(ItemKey, ItemId, ItemType, IsGet, Amount, Level, EnchantLevel, IsEquip, IsLock, DropChance)
};

OrderedMap<std::string, Item> BigDocument() {
  OrderedMap<std::string, Item> document;
  for (int i = 0; i < 5'600; ++i) document["Item_Equipment_" + std::to_string(i)];
  return document;
}

void WriteOneMegabyte(benchmark::State& state) {
  const auto document = BigDocument();
  size_t bytes = 0;
  for (auto _ : state) bytes = ToJson(document).size();
  state.counters["MB"] = double(bytes) / 1e6;
  state.SetLabel("goal: 3 ms for 1 MB");
}
BENCHMARK(WriteOneMegabyte)->Unit(benchmark::kMillisecond);

void ReadOneMegabyte(benchmark::State& state) {
  const std::string text = ToJson(BigDocument());
  OrderedMap<std::string, Item> document;
  for (auto _ : state) benchmark::DoNotOptimize(FromJson(text, document));
  state.counters["MB"] = double(text.size()) / 1e6;
  state.SetLabel("goal: 5 ms for 1 MB");
}
BENCHMARK(ReadOneMegabyte)->Unit(benchmark::kMillisecond);

}  // namespace
}  // namespace Tessera
