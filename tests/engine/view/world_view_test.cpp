#include "engine/view/world_view.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <map>
#include <span>

#include "engine/engine.h"
#include "engine/object_view.h"
#include "engine/view/atlas_plan.h"
#include "engine/view/renderers.h"

namespace Tessera {
namespace {

// Draws a picture with a name, so that a test can read the drawing order.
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

class Camera : public testing::Test {
 protected:
  // Moves the hero to `place`. Returns his position in a window of this height once the camera has stopped.
  Vec2 SeenAt(Vec2 place, double height = kCanvasHeight) {
    hero.SetPosition(place);
    for (int i = 0; i < 100; ++i) view.MoveCamera(.1, height);
    const Vec2 seen =
        view.CurrentFrame()(WorldToCanvas(place)) - Vec2{kCanvasWidth / 2, kCanvasHeight / 2 + view.Lift()};
    return seen * (height / kCanvasHeight) + Vec2{kCanvasWidth / 2, height / 2};
  }

  Engine engine{{}};
  SceneObject& hero = SceneObject::Create("hero");
  WorldView view;
};

TEST_F(Camera, FollowsTheHeroAsFarAsThereIsGround) {
  const Vec2 middle = SeenAt({});
  view.Follow(hero, 1);
  EXPECT_LT(Distance(SeenAt({1.5, 2}), middle), 90);
  const WorldView::Frame before = view.CurrentFrame();
  SeenAt({.8, 1.5});
  EXPECT_EQ(view.CurrentFrame(), before) << "small steps of the hero don't move the camera";

  for (const bool isWholeField : {false, true})
    for (const double height : {1920., 2400.})
      for (const Vec2 corner : {Vec2{-6.5, 4}, Vec2{6.5, -4}}) {
        if (isWholeField) view.ShowWholeField();
        SeenAt(corner, height);
        const WorldView::Frame frame = view.CurrentFrame();
        const Vec2 from = frame(view.Ground().from), to = frame(view.Ground().to);
        const double cut = kCanvasWidth / 2 * (1 - kCanvasHeight / height);  // pixels hidden on each side
        EXPECT_TRUE(from.x < cut + .1 && from.y < .1 && to.x > kCanvasWidth - cut - .1 &&
                    to.y > kCanvasHeight - .1)
            << from.x << ", " << from.y << " to " << to.x << ", " << to.y;
      }
}

TEST_F(Camera, ShowsTheWholeFieldUntilTheMapChanges) {
  view.Follow(hero, 1);
  view.ShowWholeField();
  const double left = SeenAt({-6.5, 0}).x, right = SeenAt({6.5, 0}).x;
  EXPECT_GT(left, 0);
  EXPECT_LT(right, kCanvasWidth);
  view.SetMap("");
  EXPECT_GT(SeenAt({-6.5, 0}).x, left + 20) << "the camera follows the hero again";
}

TEST_F(Camera, ShowsTheFightAboveAPanel) {
  view.Follow(hero, 1);
  const double before = SeenAt({}).y;
  view.KeepAbove(596);
  for (const double height : {1920., 2400.}) EXPECT_NEAR(SeenAt({}, height).y, 411, 1) << height;
  view.KeepAbove(0);
  EXPECT_NEAR(SeenAt({}).y, before, .01);
}

TEST(WorldView, LowerObjectsAreDrawnInFrontAndGroupsStayTogether) {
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
  add("c", {0, 3}, &unit);  // above the unit's head, not farther up the field
  add("d", {0, -3}, &unit).Get<Mark>()->Order = -1;
  add("e", {0, 2});
  SceneObject& hero = SceneObject::Create("hero");
  hero.SetPosition({0, 3});
  hero.Add<SortingGroup>().Order = 1;  // in front of everything, wherever the hero is
  add("h", {0, 0}, &hero);
  add("hidden", {0, 0}).SetActive(false);
  add("widget", {0, 0}).SetView(std::make_unique<NoView>());

  SpriteList sprites;
  WorldView view;
  view.CollectWorld(0, sprites);
  EXPECT_EQ(Order(sprites), "edbcah");
}

TEST(WorldView, FiguresAreScaledFromTheirPlaceOnTheGround) {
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

TEST(WorldView, SpeechBubblesStayOnScreenAboveTheirSpeakers) {
  Engine engine({});
  SceneObject& speaker = SceneObject::Create("speaker");
  SpeechRenderer& speech = speaker.Add<SpeechRenderer>();
  speech.Text = "Hello";
  const Picture bubble{.width = 530, .height = 80, .originX = 59, .originY = 97}, tip{};
  for (const double edge : {0., 110.})  // canvas pixels hidden on each side, as in taller windows
    for (const double x : {-4.4, 0., 3.7, 4.4})
      for (const double side : {1., -1.}) {
        speaker.SetPosition({x, 1});
        speaker.SetScale(Vec2{side, 1.});
        SpriteList sprites;
        sprites.pictureOfSpeech = [&bubble](const std::string&, int) { return &bubble; };
        sprites.speechTip = &tip;
        sprites.left = edge;
        sprites.right = kCanvasWidth - edge;
        WorldView view;
        view.CollectWorld(0, sprites);
        ASSERT_EQ(sprites.front.size(), 2u);
        const Affine& place = sprites.front[0].place;
        EXPECT_GE(place({-bubble.originX, 0}).x, sprites.left) << x;
        EXPECT_LE(place({bubble.width - bubble.originX, 0}).x, sprites.right) << x;
        EXPECT_NEAR(sprites.front[1].place({0, 0}).x, WorldToCanvas({x, 1}).x, 1e-6);
      }
}

// A substitute for the texture of the atlas. Records which picture's pixels are at which place.
struct Atlas {
  AtlasPlan plan{256, 256};
  std::map<std::pair<int, int>, const Picture*> pixels;  // key: the upper left corner

  void Repack() {
    std::map<std::pair<int, int>, const Picture*> moved;
    for (const auto& [from, to] : plan.Repack()) moved[{to.x, to.y}] = pixels.at({from.x, from.y});
    pixels = std::move(moved);
  }
  // Shows the pictures for one frame and checks that each has its own pixels. Returns how many were drawn.
  size_t Show(std::span<const Picture* const> pictures, double size = 1) {
    plan.StartFrame();
    size_t drawn = 0;
    std::vector<AtlasPlan::Region> taken;
    for (const Picture* picture : pictures) {
      const auto region = plan.RegionOf(*picture, size);
      if (!region) continue;
      ++drawn;
      EXPECT_EQ(pixels.at({region->x, region->y}), picture);
      for (const auto& [x, y, width, height] : taken)
        EXPECT_FALSE(region->x < x + width && x < region->x + region->width && region->y < y + height &&
                     y < region->y + region->height);
      taken.push_back(*region);
    }
    if (plan.IsFull()) Repack();
    for (const AtlasPlan::SizedPicture& request : plan.TakeRequests())
      if (const auto region = plan.Fill(request)) pixels[{region->x, region->y}] = request.picture;
    return drawn;
  }
};

TEST(AtlasPlan, VisiblePicturesStayWhileOthersAreReplaced) {
  std::vector<Picture> pictures(90);
  std::vector<const Picture*> list;
  for (Picture& picture : pictures) {
    picture.width = 8 + int(list.size() * 7 % 23);
    picture.height = 8 + int(list.size() * 11 % 29);
    list.push_back(&picture);
  }
  Atlas atlas;
  const std::span all(list);
  for (int scene = 0; scene < 20; ++scene) {  // ten pictures stay, and ten others are replaced
    std::ranges::rotate(all.subspan(10), all.begin() + 20);
    for (int frame = 0; frame < 40; ++frame)
      EXPECT_GE(atlas.Show(all.first(20)), frame ? 20u : scene ? 10u : 0u);
  }
  EXPECT_EQ(atlas.plan.Height(), 256) << "new pictures reuse the places of those that have gone";
  for (int frame = 0; frame < 3; ++frame) atlas.Show(all);
  EXPECT_EQ(atlas.Show(all), 90u);
  EXPECT_EQ(atlas.plan.Height(), 512) << "the texture grows for so many pictures";
}

TEST(AtlasPlan, PicturesAreStoredAtTheSizeAtWhichTheyAreDrawn) {
  std::vector<Picture> pictures(6);
  std::vector<const Picture*> crowd;
  for (Picture& picture : pictures) {
    picture.width = picture.height = 160;
    crowd.push_back(&picture);
  }
  Atlas atlas;
  const std::span one = std::span<const Picture* const>(crowd).first(1);
  atlas.Show(one, .4);
  EXPECT_EQ(atlas.plan.RegionOf(pictures[0], .4)->width, 80);
  EXPECT_EQ(atlas.plan.RegionOf(pictures[0], 1)->width, 80)
      << "the smaller copy is used until the larger one is ready";
  for (int frame = 0; frame < 3; ++frame) EXPECT_EQ(atlas.Show(one), 1u);
  EXPECT_EQ(atlas.plan.RegionOf(pictures[0], 1)->width, 160);

  for (int frame = 0; frame < 8; ++frame) atlas.Show(crowd);
  EXPECT_EQ(atlas.Show(crowd), 6u) << "from smaller copies, because they are too large together";

  Atlas low;
  low.plan.SetCanGrow(false);
  for (int frame = 0; frame < 12; ++frame) low.Show(crowd);
  EXPECT_EQ(low.Show(crowd), 6u) << "from even smaller copies, because the texture can't grow";
  EXPECT_EQ(low.plan.Height(), 256);
}

}  // namespace
}  // namespace Tessera
