// The finished screens in a window, touched as a finger touches them.

#include "core/screens/ui_manager.h"
#include "engine/canvas/window/game_window.h"
#include "engine/canvas/window/hand.h"
#include "game/game_fixture.h"

namespace Tessera {
namespace {

// A process has one window system; it must be gone before main ends.
struct WindowSystem : testing::Environment {
  void SetUp() override {
    qputenv("QT_QPA_PLATFORM", "offscreen");
    window = std::make_unique<GameWindow>(count, arguments, kContentFolder);
    window->Window().resize(1080, 1920);
  }
  void TearDown() override { window.reset(); }

  int count = 1;
  char name[5] = "test";
  char* arguments[2] = {name, nullptr};
  std::unique_ptr<GameWindow> window;
};
auto* const windowSystem = static_cast<WindowSystem*>(testing::AddGlobalTestEnvironment(new WindowSystem));

using Finger = GameTest;

TEST_F(Finger, ReachesEveryButtonOfTheMainScreen) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(4);
  // The first talk and its like.
  while (UIManager::GetInstance().AndroidBackButtonCloseSys.IsHaveStack()) {
    GameInput().PressBack();
    game->Run(1);
  }
  Hand hand(windowSystem->window->Window());
  const std::vector<ButtonItem*> buttons = hand.Buttons();
  const ButtonItem* heard = nullptr;
  for (ButtonItem* button : buttons)
    QObject::connect(button, &ButtonItem::down, &windowSystem->window->Window(),
                     [&heard, button] { heard = button; });

  int reached = 0;
  for (const ButtonItem* button : buttons) {
    const QPointF middle = Hand::MiddleOf(*button);
    const bool isOnScreen = QRectF(0, 0, 1080, 1920).contains(middle);
    if (button->objectName().isEmpty() || !isOnScreen) continue;  // grounds, and what has slid away
    heard = nullptr;
    hand.Press(middle);
    hand.Release({-10, -10});  // a whole tap would open something over the next ones
    const bool isLocked = heard && heard->objectName().contains("Lock");
    EXPECT_TRUE(heard == button || isLocked) << button->objectName().toStdString();
    reached += heard == button;
  }
  EXPECT_GT(reached, 15);
}

}  // namespace
}  // namespace Tessera
