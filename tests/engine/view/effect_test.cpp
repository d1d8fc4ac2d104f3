#include <gtest/gtest.h>
#include <stdlib.h>

#include <array>
#include <fstream>

#include "engine/engine.h"
#include "engine/view/effect_renderer.h"

namespace Tessera {
namespace {

TEST(EffectRenderer, LayersAppearOnTimeAndTheEffectEndsByItself) {
  char folder[] = "/tmp/effects-XXXXXX";
  const std::filesystem::path content = mkdtemp(folder);
  create_directories(content / "motion");
  create_directories(content / "art");
  std::ofstream(content / "art/index.txt") << "page 64 64 page.png Effects\n"
                                              "picture 0 0 0 8 8 4 4 1 0 0 0 0 8 8 0 0 A\n"
                                              "picture 0 8 0 8 8 4 4 1 0 0 0 0 8 8 0 0 B\n";
  std::ofstream(content / "motion/effects.json") << R"({"Test": [
      {"picture": "A", "seconds": 0.2, "from": {"x": 10}, "count": 4, "around": 360, "ease": "Linear", "fadeOut": 0},
      {"frames": ["A", "B"], "start": 0.2, "seconds": 0.4, "behind": true, "additive": true}],
    "Cast": [
      {"picture": "A", "seconds": 0.1, "hit": "Each", "over": true, "fadeOut": 0},
      {"picture": "B", "seconds": 0.1, "hit": "Last", "victims": true, "first": true, "fadeOut": 0},
      {"picture": "B", "seconds": 2, "veil": true, "fadeOut": 0}]})";
  {
    Engine engine({content, {}, 1});
    EffectRenderer::AddTemplates();
    SceneObject& object = GamePools().Acquire("Test");
    auto& effect = *object.Get<EffectRenderer>();
    SpriteList sprites;
    const auto drawAt = [&](double seconds) {
      engine.RunFrame(seconds);
      sprites.Clear();
      effect.Draw({}, {}, sprites);
    };

    drawAt(.05);
    ASSERT_EQ(sprites.standing.size(), 4u);
    EXPECT_NEAR(sprites.standing[1].place({0, 0}).y, 10, 1e-9);  // the second of four directions is down
    EXPECT_TRUE(sprites.ground.empty());
    for (int i = 0; i < 4; ++i) drawAt(.1);
    ASSERT_EQ(sprites.ground.size(), 1u);
    EXPECT_EQ(sprites.ground[0].picture->name, "B");
    EXPECT_TRUE(sprites.ground[0].isLight);
    for (int i = 0; i < 3; ++i) drawAt(.1);
    EXPECT_FALSE(effect.IsPlaying());
    EXPECT_TRUE(sprites.ground.empty() && sprites.standing.empty());
    object.SetActive(false);
    object.SetActive(true);
    EXPECT_TRUE(effect.IsPlaying());

    // The effect of a cast: "A" appears above the crowd at each hit, "B" in front of both targets at the last
    // one. Meanwhile, the veil lies on the ground.
    auto& cast = *GamePools().Acquire("Cast").Get<EffectRenderer>();
    cast.SetCast({.hits = 3, .interval = .3, .victims = {{1, 0}, {2, 0}}});
    const auto drawCast = [&](double seconds) {
      for (; seconds > 1e-6; seconds -= .05) engine.RunFrame(.05);
      sprites.Clear();
      cast.Draw({}, {}, sprites);
      return std::array{sprites.above.size(), sprites.front.size(), sprites.ground.size()};
    };
    using Drawn = std::array<size_t, 3>;
    EXPECT_EQ(drawCast(.05), (Drawn{1, 0, 1}));
    EXPECT_EQ(drawCast(.1), (Drawn{0, 0, 1}));
    EXPECT_EQ(drawCast(.2), (Drawn{1, 0, 1}));
    EXPECT_EQ(drawCast(.3), (Drawn{1, 2, 1}));
    GamePools().Acquire("Cast");  // the veil of this cast replaces the first one
    drawCast(.15);
    ASSERT_EQ(sprites.ground.size(), 1u);
    EXPECT_EQ(sprites.ground[0].tint.alpha, 0);
    cast.SetCast({.isQuiet = true});
    EXPECT_EQ(drawCast(0), (Drawn{0, 0, 0})) << "a quiet cast shows nothing on the ground";
  }
  remove_all(content);
}

}  // namespace
}  // namespace Tessera
