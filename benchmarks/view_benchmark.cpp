#include <benchmark/benchmark.h>

#include <QImage>
#include <filesystem>
#include <fstream>

#include "engine/engine.h"
#include "engine/view/animator.h"
#include "engine/view/rig_renderer.h"
#include "engine/view/window/sprite_node.h"
#include "engine/view/world_view.h"

namespace Tessera {
namespace {

// Creates a skin with all parts, each with its outline.
std::filesystem::path MakePictures() {
  const std::filesystem::path content = std::filesystem::temp_directory_path() / "larkspire-view-benchmark";
  create_directories(content / "art");
  using enum std::filesystem::copy_options;
  copy(LARKSPIRE_SOURCE "/content/motion", content / "motion", recursive | overwrite_existing);
  QImage page(512, 512, QImage::Format_ARGB32_Premultiplied);
  page.fill(0x80808080);
  page.save(QString::fromStdString((content / "art/page.png").string()));
  std::ofstream index(content / "art/index.txt");
  index << "page 512 512 page.png Skin/Plain\n";
  for (const std::string_view part : RigRenderer::kParts)
    for (const char* kind : {"", "_Line"})
      index << "picture 0 0 0 90 90 45 45 1.2 0 0 0 0 90 90 0 0 Skin/Plain/" << part << kind << "\n";
  return content;
}

// Measures the cost of the figures per frame, before the graphics card draws them.
void DrawFigures(benchmark::State& state) {
  Engine engine({MakePictures(), {}, 1});
  for (int i = 0; i < state.range(0); ++i) {
    SceneObject& unit = SceneObject::Create("unit");
    unit.SetPosition({i % 20 * .6 - 6, i / 20 * .8 - 4});
    unit.Add<SortingGroup>();
    SceneObject& body = SceneObject::Create("body", &unit);
    body.Add<Animator>("hero").SetTrigger("OnMove");
    auto& figure = body.Add<RigRenderer>();
    for (const std::string_view part : RigRenderer::kParts) figure.SetPart(part, "Plain");
  }
  PictureAtlas atlas;
  std::vector<SpriteCorner> corners;
  SpriteList sprites;
  WorldView view;
  for (auto _ : state) {
    engine.RunFrame(1 / 60.);
    sprites.Clear();
    view.CollectWorld(1 / 60., sprites);
    WriteSprites(sprites, 1, atlas, corners);
  }
  state.counters["pictures"] = double(sprites.standing.size());
  state.SetLabel("goal: 10 ms for 200 figures");
}
BENCHMARK(DrawFigures)->Arg(200)->Unit(benchmark::kMillisecond);

}  // namespace
}  // namespace Tessera
