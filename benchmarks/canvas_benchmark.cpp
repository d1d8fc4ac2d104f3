#include <benchmark/benchmark.h>

#include <filesystem>
#include <fstream>

#include "engine/canvas/layout_reader.h"
#include "engine/canvas/layouts.h"
#include "engine/engine.h"

namespace Tessera {
namespace {

constexpr int kScreens = 88;

// Writes the layouts of screens with 30 labels, 20 pictures and 10 buttons each, and that of a list entry.
std::filesystem::path MakeLayouts() {
  const auto content = std::filesystem::temp_directory_path() / "larkspire_canvas_benchmark";
  std::filesystem::create_directories(content / "screens");
  std::filesystem::copy(
      LARKSPIRE_SOURCE "/content/screens/kit", content / "screens/kit",
      std::filesystem::copy_options::recursive | std::filesystem::copy_options::overwrite_existing);
  for (int screen = 0; screen < kScreens; ++screen) {
    std::ofstream file(content / "screens" / ("Screen" + std::to_string(screen) + "UI.qml"));
    file << "import QtQuick\nimport Larkspire\nItem { width: 1080; height: 1920\n";
    for (int i = 0; i < 60; ++i) {
      const std::string name = std::to_string(i) + "'; y: " + std::to_string(i * 30);
      file << (i < 30   ? "Label { objectName: 'Set_Text"
               : i < 50 ? "Picture { width: 40; height: 40; objectName: 'Set_Image"
                        : "KitButton { objectName: 'Button")
           << name << " }\n";
    }
    file << "}\n";
  }
  std::ofstream(content / "screens/ThingSlotUI.qml")
      << "import Larkspire\nKitSlot { iconName: 'Set_Icon'; levelName: 'Set_Level'; gaugeName: 'Set_Gauge' }";
  return content;
}

// Excludes the time for compiling the layouts.
void CreateAllScreens(benchmark::State& state) {
  const auto content = MakeLayouts();
  Engine engine({});
  LayoutReader reader(content);
  const auto create = [] {
    SceneObject& all = SceneObject::Create("Screens");
    for (int i = 0; i < kScreens; ++i)
      Layouts::Create("Screen" + std::to_string(i) + "UI", &all).SetActive(false);
    return &all;
  };
  create();  // compiles the layouts
  for (auto _ : state) {
    SceneObject* all = create();
    state.PauseTiming();
    all->Destroy();
    GameScene().RemoveDestroyed();
    state.ResumeTiming();
  }
  state.SetLabel("goal: 200 ms");
}
BENCHMARK(CreateAllScreens)->Unit(benchmark::kMillisecond);

// Creates the entries of one long list, such as equipment, skills or skins.
void CreateLongList(benchmark::State& state) {
  const auto content = MakeLayouts();
  Engine engine({});
  LayoutReader reader(content);
  Layouts::Create("ThingSlotUI");  // compiles the layout
  for (auto _ : state) {
    SceneObject& list = SceneObject::Create("List");
    for (int i = 0; i < 400; ++i) Layouts::Create("ThingSlotUI", &list);
    state.PauseTiming();
    list.Destroy();
    GameScene().RemoveDestroyed();
    state.ResumeTiming();
  }
  state.SetLabel("400 entries; goal: 100 ms");
}
BENCHMARK(CreateLongList)->Unit(benchmark::kMillisecond);

}  // namespace
}  // namespace Tessera
