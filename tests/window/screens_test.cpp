// Tests that screens, figures and tabs are shown only when their pictures are loaded.

#include <QThread>
#include <cstddef>
#include <new>

#include "engine/canvas/window/item_view.h"
#include "engine/canvas/window/picture_item.h"
#include "engine/canvas/window/screen_stack.h"
#include "engine/engine.h"
#include "engine/scene_object.h"
#include "engine/view/renderers.h"
#include "engine/view/window/picture_atlas.h"
#include "engine/view/window/picture_reader.h"
#include "engine/view/window/stage_view.h"
#include "window_system.h"

namespace Tessera {
namespace {

class Screens : public testing::Test {
 protected:
  // Deletes the window's atlas. The next test uses the same window, but the atlas still points to the
  // pictures of this test's engine.
  ~Screens() override { delete &PictureAtlas::Of(*GameCanvas().screens->window()); }

  bool IsWaiting() {
    PictureReader::Get().Deliver();
    PictureAtlas::Of(*GameCanvas().screens->window()).RunFrame();
    stack_.Refresh(world_);
    return stack_.IsWaiting();
  }

  ScreenStack stack_;

 private:
  Engine engine_{{.content = kContentFolder, .isSilent = true}};
  QQuickItem world_{GameCanvas().screens->parentItem()};
};

TEST_F(Screens, ANewScreenAtTheAddressOfAClosedOneWaitsForItsPictures) {
  alignas(QQuickItem) std::byte memory[sizeof(QQuickItem)];
  const auto* closed = new (memory) QQuickItem(GameCanvas().screens);
  EXPECT_FALSE(IsWaiting());
  closed->~QQuickItem();
  const auto* opened = new (memory) QQuickItem(GameCanvas().screens);
  auto* picture = new PictureItem(const_cast<QQuickItem*>(opened));
  picture->setSize({317, 317});
  picture->SetName("Menu/Class");
  EXPECT_TRUE(IsWaiting());
  opened->~QQuickItem();
}

TEST_F(Screens, AFigureAppearsTogetherWithItsFace) {
  SceneObject& stage = SceneObject::Create("Stage");
  SceneObject::Create("Boss", &stage).Add<SpriteRenderer>().Picture = "Monster/Emberking";
  QQuickItem screen(GameCanvas().screens);
  FigureItem figures(&screen);
  figures.setSize({1080, 900});
  figures.SetWidget(&stage);
  EXPECT_TRUE(IsWaiting());
  for (int step = 0; step < 1000 && IsWaiting(); ++step) QThread::msleep(10);
  EXPECT_FALSE(IsWaiting());
  EXPECT_FALSE(PictureReader::Get().IsReading());
}

TEST_F(Screens, ATabOfAnOpenScreenAppearsWithItsPictures) {
  QQuickItem screen(GameCanvas().screens);
  EXPECT_FALSE(IsWaiting());
  PictureItem tab(&screen);
  tab.setSize({311, 311});
  tab.SetName("Menu/Ranking");
  GameCanvas().newParts.emplace_back(&tab);
  IsWaiting();
  EXPECT_TRUE(stack_.IsReplacing());
  for (int step = 0; step < 1000 && stack_.IsReplacing(); ++step, IsWaiting()) QThread::msleep(10);
  EXPECT_FALSE(stack_.IsReplacing());
}

}  // namespace
}  // namespace Tessera
