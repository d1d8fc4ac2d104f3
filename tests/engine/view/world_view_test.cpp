#include "engine/view/world_view.h"

#include <gtest/gtest.h>

#include "engine/engine.h"
#include "engine/view/atlas_plan.h"
#include "engine/view/renderers.h"

namespace Tessera {
namespace {

// Shows one picture of its own, so that the order of drawing can be read.
class Mark : public Renderer {
 public:
  explicit Mark(std::string name) : picture_{std::move(name)} {}
  void Draw(const Affine& place, Colour tint, SpriteList& out) const override {
    out.standing.push_back({&picture_, place, tint});
  }

 private:
  Picture picture_;
};

class NoView : public ObjectView {};

std::string Order(const SpriteList& sprites) {
  std::string order;
  for (const Sprite& sprite : sprites.standing) order += sprite.picture->name;
  return order;
}

TEST(WorldView, WhatStandsLowerIsDrawnLaterAndGroupsStayTogether) {
  Engine engine({});
  const auto add = [](const char* name, Vec2 position, SceneObject* parent = nullptr) -> SceneObject& {
    SceneObject& object = SceneObject::Create(name, parent);
    object.SetPosition(position);
    object.Add<Mark>(name);
    return object;
  };
  add("a", {0, -2});
  SceneObject& unit = SceneObject::Create("unit");
  unit.SetPosition({0, 1});
  unit.Add<SortingGroup>();
  add("b", {0, 0}, &unit);
  add("c", {0, 3}, &unit);  // above its head, not farther up the field
  add("d", {0, -3}, &unit).Get<Mark>()->Order = -1;
  add("e", {0, 2});
  add("hidden", {0, 0}).SetActive(false);
  add("widget", {0, 0}).SetView(std::make_unique<NoView>());

  SpriteList sprites;
  WorldView view;
  view.CollectWorld(0, sprites);
  EXPECT_EQ(Order(sprites), "edbca");
}

TEST(WorldView, FiguresStandWhereTheirGroundIs) {
  Engine engine({});
  SceneObject& unit = SceneObject::Create("unit");
  unit.SetPosition({2, -4});
  unit.SetScale(2);
  unit.Add<SortingGroup>();
  SceneObject& label = SceneObject::Create("label", &unit);
  label.SetPosition({0, 1});
  label.SetOpacity(.5);
  label.Add<Mark>("x");
  SpriteList sprites;
  WorldView view;
  view.CollectWorld(0, sprites);
  const Sprite& sprite = sprites.standing.at(0);
  const Vec2 ground = WorldToCanvas({2, -4}), at = sprite.place({0, 0});
  EXPECT_NEAR(at.x, ground.x, 1e-6);
  EXPECT_NEAR(at.y, ground.y - 2 * SizeAtDepth(-4) * kUnitPixels, 1e-6);
  EXPECT_FLOAT_EQ(sprite.tint.alpha, .5f);
}

TEST(AtlasPlan, PicturesNeverOverlapAndAllComeBackAfterItIsFull) {
  std::vector<Picture> pictures(48);
  for (size_t i = 0; i < pictures.size(); ++i) {
    pictures[i].width = 8 + int(i * 7 % 23);
    pictures[i].height = 8 + int(i * 11 % 29);
  }
  AtlasPlan plan(128);
  const auto show = [&](size_t from, size_t count) {
    size_t shown = 0;
    std::vector<std::vector<bool>> taken(256, std::vector<bool>(128));
    for (size_t i = from; i < from + count; ++i) {
      const auto seat = plan.SeatOf(pictures[i]);
      if (!seat) continue;
      ++shown;
      for (int y = 0; y < pictures[i].height; ++y)
        for (int x = 0; x < pictures[i].width; ++x) {
          EXPECT_FALSE(taken[size_t(seat->y + y)][size_t(seat->x + x)]);
          taken[size_t(seat->y + y)][size_t(seat->x + x)] = true;
        }
    }
    return shown;
  };
  EXPECT_LT(show(0, 48), 48u);
  while (show(0, 48) < 48) ASSERT_TRUE(plan.StartFrame());
  EXPECT_GT(plan.Height(), 128);
  EXPECT_FALSE(plan.SeatOf(pictures[0])->isNew);
  EXPECT_FALSE(plan.StartFrame());

  // A crowd that is too large even then gets smaller copies, and full size again when it has gone.
  std::vector<Picture> crowd(6);
  for (Picture& picture : crowd) picture.width = picture.height = 120;
  const auto widthOfLast = [&] {
    std::optional<AtlasPlan::Seat> seat;
    for (const Picture& picture : crowd) seat = plan.SeatOf(picture);
    return seat ? seat->width : 0;
  };
  while (widthOfLast() == 0) ASSERT_TRUE(plan.StartFrame());
  EXPECT_EQ(plan.Height(), 256);
  EXPECT_EQ(widthOfLast(), 60);
  EXPECT_FALSE(plan.StartFrame());
  plan.SeatOf(crowd[0]);
  EXPECT_TRUE(plan.StartFrame());
  EXPECT_EQ(plan.SeatOf(crowd[0])->width, 120);
  EXPECT_TRUE(plan.SeatOf(pictures[0])->isNew);
}

}  // namespace
}  // namespace Tessera
