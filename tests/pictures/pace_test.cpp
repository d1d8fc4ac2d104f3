// Tests the game while rendering is slow. Qt usually renders in a thread of its own, but with some drivers in
// the game's thread. These tests run once in each mode.

#include <QQuickItem>
#include <QSGRectangleNode>
#include <QThread>
#include <QTimer>
#include <atomic>

#include "engine/canvas/layouts.h"
#include "engine/canvas/widgets.h"
#include "engine/canvas/window/hand.h"
#include "engine/engine.h"
#include "engine/scene_object.h"
#include "window_system.h"

namespace Tessera {
namespace {

auto* const windowSystem = WindowSystem::Add([] { return std::filesystem::path(kContentFolder); });

// Changes its colour in every rendered picture.
class Blinker final : public QQuickItem {
 public:
  explicit Blinker(QQuickItem* parent) : QQuickItem(parent) {
    setFlag(ItemHasContents);
    setSize({100, 100});
  }

  bool isSettled = true, isSeenUnsettled = false;

 private:
  QSGNode* updatePaintNode(QSGNode* old, UpdatePaintNodeData*) override {
    auto* node = old ? static_cast<QSGRectangleNode*>(old) : window()->createRectangleNode();
    node->setRect(boundingRect());
    node->setColor(node->color() == Qt::white ? Qt::black : Qt::white);
    isSeenUnsettled |= !isSettled;
    return node;
  }
};

class SlowRendering : public testing::Test {
 protected:
  static constexpr double kPicture = .5;  // seconds for each picture

  SlowRendering() {
    QObject::connect(
        &game.Window(), &QQuickWindow::frameSwapped, &blinker,
        [this] {
          // The first picture isn't delayed, because it always blocks the game's thread.
          if (++pictures > 1) QThread::msleep(int(kPicture * 1000));
        },
        Qt::DirectConnection);
  }

  // Gives Qt's render thread time to finish its last picture. Without a graphics card, the thread never ends
  // if the window is destroyed while the thread is still busy.
  ~SlowRendering() override {
    game.Window().hide();
    QThread::msleep(200);
  }

  // Runs the game until `runFrame` returns true, but at most 1000 steps.
  void Run(const std::function<bool(double seconds)>& runFrame) {
    game.Run([&, steps = 0](double seconds) mutable {
      engine.RunFrame(seconds);
      blinker.isSettled = true;
      blinker.update();
      if (runFrame(seconds) || ++steps == 1000) QCoreApplication::exit();
    });
  }

  GameWindow& game = *windowSystem->window;
  Engine engine{{.content = kContentFolder, .isSilent = true}};
  Blinker blinker{game.Window().contentItem()};
  Hand hand{game.Window()};
  std::atomic<int> pictures = 0;
};

TEST_F(SlowRendering, DoesntHoldUpTheFight) {
  constexpr int kPictures = 4;
  constexpr double kLongestStep = .25;  // seconds; the fight doesn't make up for longer steps
  const auto tap = [&] {
    hand.Tap({});
    blinker.isSettled = false;
  };
  int steps = 0;
  double fought = 0;
  Run([&](double seconds) {
    if (seconds < kLongestStep) fought += seconds;
    if (++steps > 1) QTimer::singleShot(0, &blinker, tap);  // the window exists by then
    return pictures >= kPictures;
  });
  EXPECT_GE(pictures, kPictures);
  EXPECT_FALSE(blinker.isSeenUnsettled) << "a tap's changes are drawn only after the next step of the game";
  EXPECT_GT(fought, (kPictures - 1) * kPicture / 2);
  const int stepsPerPicture = qgetenv("QSG_RENDER_LOOP") == "threaded" ? 5 : 1;
  EXPECT_GT(steps, (kPictures - 1) * stepsPerPicture)
      << "the game continues while a picture is being rendered";
}

TEST_F(SlowRendering, DoesntKeepTheGameFromStarting) {
  // Keeps the window animated, as the title screen does.
  QObject::connect(
      &game.Window(), &QQuickWindow::frameSwapped, &blinker, [this] { blinker.update(); },
      Qt::QueuedConnection);
  QTimer::singleShot(10'000, &blinker, [] { QCoreApplication::exit(); });
  int steps = 0;
  Run([&](double) {
    if (++steps == 1) Layouts::Create("LoadingUI");
    return steps > 1;
  });
  EXPECT_GT(steps, 1);
}

TEST_F(SlowRendering, NeverLetsThePlayerTapAnUnseenButton) {
  int shownIn = 0, heardIn = 0;
  Run([&](double) {
    if (pictures == 0) return false;
    if (shownIn == 0) {
      shownIn = pictures;
      SceneObject& panel = *Layouts::Create("HideInventoryUI").FindChild("Button_Panel");
      panel.Get<Button>()->OnClick.Add([&] { heardIn = pictures; });
    }
    hand.Tap({500, 500});
    return heardIn > 0;
  });
  EXPECT_GT(heardIn, shownIn);
}

}  // namespace
}  // namespace Tessera
