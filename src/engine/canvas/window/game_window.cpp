#include "engine/canvas/window/game_window.h"

#include <malloc.h>

#include <QIcon>
#include <QKeyEvent>
#include <QPixmap>
#include <QQuickItem>
#include <QSGRendererInterface>
#include <QScreen>
#include <QStyleHints>
#include <QSurfaceFormat>
#include <algorithm>
#include <clocale>
#include <cstdio>
#include <cstdlib>
#include <ctime>
#include <utility>

#include "engine/canvas/window/accidental_taps.h"
#include "engine/canvas/window/fonts.h"
#include "engine/canvas/window/item_view.h"
#include "engine/canvas/window/picture_item.h"
#include "engine/canvas/window/picture_textures.h"
#include "engine/canvas/window/text_item.h"
#include "engine/clock.h"
#include "engine/engine.h"
#include "engine/view/window/picture_atlas.h"
#include "engine/view/window/picture_reader.h"
#include "engine/view/world_view.h"

namespace Tessera {

namespace {

constexpr int kFramesPerSecond = 30;
constexpr double kLongestCatchUp = 60;   // seconds; a longer gap between two steps counts as time away
constexpr double kTouchLifetime = .25;   // seconds; held buttons don't repeat for time longer ago than this
constexpr double kHighestCanvas = 2400;  // canvas pixels, reached in tall windows

QQuickItem* NewLayer(QQuickItem& canvas) {
  auto* layer = new QQuickItem(&canvas);
  QObject::connect(&canvas, &QQuickItem::heightChanged, layer,
                   [layer, &canvas] { layer->setSize(canvas.size()); });
  return layer;
}

void Redraw(QQuickItem& item) {
  if (item.flags() & QQuickItem::ItemHasContents) item.update();
  for (QQuickItem* child : item.childItems()) Redraw(*child);
}

double SecondsOf(clockid_t clock) {
  timespec now{};
  clock_gettime(clock, &now);
  return double(now.tv_sec) + double(now.tv_nsec) / 1e9;
}

// The seconds for which the machine has slept since it was started.
double SecondsAsleep() {
  return SecondsOf(CLOCK_BOOTTIME) - SecondsOf(CLOCK_MONOTONIC);
}

// Ends the program with a clear message if there is no desktop. Qt's own message wouldn't help the player.
void TellOfNoDesktop(QtMsgType type, const QMessageLogContext&, const QString&) {
  if (type != QtFatalMsg) return;
  std::fputs("Larkspire opens a window: start it on a desktop.\n", stderr);
  std::_Exit(1);
}

// Ends the program with a clear message. Without OpenGL, Qt would crash or show an empty window.
[[noreturn]] void EndWithoutOpenGl() {
  std::fputs("Larkspire needs OpenGL: this desktop doesn't offer it, or QT_QUICK_BACKEND turns it off.\n",
             stderr);
  std::_Exit(1);
}

// If the desktop crashes, Qt exits the program from within its event loop. The usual clean-up must be skipped
// then, because other threads are still running.
bool isInLoop = false;
void EndWithDesktop() {
  if (isInLoop) std::_Exit(1);
}

// Applies settings before the constructor of Qt's application runs.
int& Prepared(int& argumentCount) {
  // Return the memory of temporary images to the system. Otherwise they leave holes in the heap.
  mallopt(M_MMAP_THRESHOLD, 256 << 10);
  mallopt(M_ARENA_MAX, 2);
  // Keep the memory that every frame allocates and frees, instead of requesting it from the system each time.
  mallopt(M_TRIM_THRESHOLD, 8 << 20);
  mallopt(M_TOP_PAD, 1 << 20);
  qInstallMessageHandler(TellOfNoDesktop);
  // Everything is painted from back to front and clipped to rectangles, so depth and stencil buffers aren't
  // needed. They would only slow down software rendering.
  for (const char* name : {"QSG_NO_DEPTH_BUFFER", "QSG_NO_STENCIL_BUFFER"}) qputenv(name, "1");
  // The game needs OpenGL, even if the player has selected Vulkan for the whole desktop.
  qputenv("QSG_RHI_BACKEND", "opengl");
  // Deliver every movement of a finger at once. Qt would deliver only one for each frame. A list ignores the
  // first two, so it would stay far behind a quick finger.
  qputenv("QML_NO_TOUCH_COMPRESSION", "1");
  // Some guides to remote desktops recommend this variable. It leaves rendering to the machine that shows the
  // window, with an OpenGL version that is too old: the window would stay empty.
  qunsetenv("LIBGL_ALWAYS_INDIRECT");
  // Some graphics cards lose their textures while the machine sleeps. With this option, Qt is notified of the
  // loss and creates them again.
  QSurfaceFormat format = QSurfaceFormat::defaultFormat();
  format.setOption(QSurfaceFormat::ResetNotification);
  QSurfaceFormat::setDefaultFormat(format);
  return argumentCount;
}

}  // namespace

class GameWindow::Events final : public QObject {
 public:
  explicit Events(GameWindow& window) : window_(window) {}

  bool eventFilter(QObject* object, QEvent* event) override {
    // Don't render a late frame after an input. It could show half a screen, because only the next step
    // finishes what the input changes.
    if (event->isInputEvent()) window_.isLate_ = false;
    if (event->isPointerEvent()) OnFinger(*static_cast<const QPointerEvent*>(event));
    if (event->type() == QEvent::Close && window_.OnClose) {
      event->ignore();
      Guarded("close request", window_.OnClose);
      return true;
    }
    if (event->type() == QEvent::KeyPress) {
      const auto* key = static_cast<QKeyEvent*>(event);
      const bool isBack = key->key() == Qt::Key_Escape || key->key() == Qt::Key_Back;
      if (isBack && !key->isAutoRepeat()) GameInput().PressBack();
      if (isBack) return true;
    }
    return QObject::eventFilter(object, event);
  }

 private:
  GameWindow& window_;
};

GameWindow::GameWindow(int& argumentCount, char** arguments, const std::filesystem::path& content)
    : application_(Prepared(argumentCount), arguments),
      layouts_(content),
      events_(std::make_unique<Events>(*this)),
      canvas_(new QQuickItem(window_.contentItem())),
      worldFrame_(new QQuickItem(canvas_)) {
  qInstallMessageHandler(nullptr);
  // Qt has set the desktop's locale, in which 1.5 may be written 1,5 and a capital "i" may not be "I".
  std::setlocale(LC_ALL, "C.UTF-8");
  GameFonts::Load(content / "fonts");
  GameCanvas() = {NewLayer(*canvas_), NewLayer(*canvas_)};
  canvas_->setTransformOrigin(QQuickItem::TopLeft);
  canvas_->setClip(true);
  worldFrame_->setWidth(kCanvasWidth);
  worldFrame_->setClip(true);

  for (PictureItem*& curtain : curtains_) {
    curtain = new PictureItem(window_.contentItem());
    curtain->SetStretched(true);
  }
  curtains_[1]->SetMirrored(true);

  window_.setTitle("Larkspire");
  window_.setColor(QColor(0x18, 0x0f, 0x3c));
  window_.setMinimumSize({270, 480});
  constexpr int kTitleBar = 40, kPanel = 44;  // heights in pixels
  const QScreen& screen = *application_.primaryScreen();
  // On Wayland, the available height includes the panel.
  const int room = std::min(screen.size().height() - kPanel, screen.availableSize().height()) - kTitleBar;
  const double height = std::min(double(room), kCanvasHeight);
  window_.resize(int(height * kCanvasWidth / kCanvasHeight), int(height));
  window_.installEventFilter(events_.get());
  QObject::connect(&window_, &QQuickWindow::sceneGraphError, events_.get(), EndWithoutOpenGl);
  QObject::connect(&window_, &QWindow::widthChanged, events_.get(), [this] { FitCanvas(); });
  QObject::connect(&window_, &QWindow::heightChanged, events_.get(), [this] { FitCanvas(); });
  QObject::connect(&application_, &QGuiApplication::applicationStateChanged, events_.get(),
                   [this, wasSuspended = false](Qt::ApplicationState state) mutable {
                     const bool isSuspended = state == Qt::ApplicationSuspended;
                     if (std::exchange(wasSuspended, isSuspended) != isSuspended && OnSuspend)
                       Guarded("suspend", [&] { OnSuspend(isSuspended); });
                     if (state == Qt::ApplicationActive && OnReturn) Guarded("return", OnReturn);
                   });
  QObject::connect(
      &window_, &QQuickWindow::afterFrameEnd, events_.get(),
      [this] {
        if (isLate_ && !screens_.IsReplacing()) Draw();
      },
      Qt::QueuedConnection);
  FitCanvas();
  // A screen appears as soon as its last picture is loaded, not only after the next step.
  PictureReader::Get().OnAllRead = [this] {
    QMetaObject::invokeMethod(
        events_.get(),
        [this] {
          if (isLate_ && screens_.IsReplacing()) Show();
        },
        Qt::QueuedConnection);
  };
}

GameWindow::~GameWindow() {
  PictureReader::Get().Stop();
  PictureReader::Get().OnAllRead = nullptr;
  GameCanvas() = {};
}

void GameWindow::FitCanvas() {
  const double scale = std::min(window_.width() / kCanvasWidth, window_.height() / kCanvasHeight);
  if (scale <= 0) return;
  const double height = std::min(window_.height() / scale, kHighestCanvas);
  canvas_->setSize({kCanvasWidth, height});
  canvas_->setScale(scale);
  canvas_->setPosition({std::round((window_.width() - kCanvasWidth * scale) / 2),
                        std::round((window_.height() - height * scale) / 2)});
  // The curtains begin at the sides of the canvas. If the window is so wide that they don't reach its edges,
  // its dark background is visible there.
  const double right = canvas_->x() + kCanvasWidth * scale, drape = kCanvasWidth * scale * 1.5;
  for (PictureItem* curtain : curtains_) {
    curtain->setSize({drape, double(window_.height())});
    curtain->setVisible(canvas_->x() > 1);
  }
  curtains_[0]->setPosition({canvas_->x() - drape, 0});
  curtains_[1]->setPosition({right, 0});
  // The distance that a finger may slip during a tap, and how far the mouse wheel scrolls. Lists measure both
  // in canvas pixels.
  QStyleHints& hints = *QGuiApplication::styleHints();
  static const int slip = hints.startDragDistance(), lines = hints.wheelScrollLines();
  hints.setStartDragDistance(int(std::lround(slip / scale)));
  hints.setWheelScrollLines(int(std::lround(lines / scale)));
  pixelRatio_ = window_.effectiveDevicePixelRatio();
  const double pixels = scale * pixelRatio_;
  TextItem::SetPixelScale(pixels);
  PictureTextures::Get().SetPixelScale(pixels);
  Redraw(*canvas_);
}

void GameWindow::SetWorld(QQuickItem& world) {
  for (PictureItem* curtain : curtains_) curtain->SetName("Kit/Curtain");
  // The window's icon is the hero's face. The constructor can't set it, because it runs before the engine has
  // loaded the index of the pictures.
  if (const Picture* face = GamePictures().Find("Portrait/Item_Skin_Player_Default"))
    PictureReader::Get().Read(*face, {face->width, face->height}, [this](const QImage& image) {
      window_.setIcon(QIcon(QPixmap::fromImage(image)));
    });
  world.setParentItem(worldFrame_);
  const auto fit = [&world, this] { world.setSize(canvas_->size()); };
  QObject::connect(canvas_, &QQuickItem::heightChanged, &world, fit);
  fit();
}

void GameWindow::SaveScreenshot(const std::filesystem::path& file, double afterSeconds) {
  QTimer::singleShot(int(afterSeconds * 1000), events_.get(), [this, file] {
    const bool isSaved = window_.grabWindow().save(QString::fromStdString(file.string()));
    if (!isSaved) LogError("can't save " + file.string());
    QCoreApplication::exit(isSaved ? 0 : 1);
  });
}

// The desktop doesn't announce that the machine will sleep, nor that a terminal stops the program. Both are
// detected afterwards, from the clocks.
bool GameWindow::HasSlept(double passed) {
  const double asleep = SecondsAsleep();
  return asleep - std::exchange(secondsAsleep_, asleep) >= 1 || passed > kLongestCatchUp;
}

// Shows what the last step has changed.
void GameWindow::Show() {
  // The desktop can change the window's scale at any time. Qt has an event for this only since version 6.6.
  if (window_.effectiveDevicePixelRatio() != pixelRatio_) FitCanvas();
  PictureReader::Get().Deliver();
  PictureAtlas::Of(window_).RunFrame();
  screens_.Refresh(*worldFrame_);
  PictureReader::Get().Start();
  GameWorldView().SetPicturesRead({PictureReader::Get().Wanted(), PictureReader::Get().Delivered()});
  isLate_ = screens_.IsReplacing();
  if (!isLate_) Draw();
}

// Renders a frame, unless the last one is still being rendered. In that case sets `isLate_`, so that this
// function is called again as soon as the last frame is done.
void GameWindow::Draw() {
  isLate_ = pacer_.IsDrawing();
  if (isLate_) return;
  GameCanvas().seenUntil = std::exchange(drawnAt_, GameClock().RealTime());
  PictureTextures::Get().StartFrame();
  pacer_.Draw();
  PictureTextures::Get().EndFrame();
  // Items that have just scrolled into view request their pictures while they are drawn.
  PictureReader::Get().Start();
}

int GameWindow::Run(std::function<void(double seconds)> runFrame) {
  secondsAsleep_ = SecondsAsleep();
  drawnAt_ = 0;
  const bool isSeen = application_.platformName() != "offscreen";  // most tests run offscreen
  if (isSeen && !QSGRendererInterface::isApiRhiBased(window_.rendererInterface()->graphicsApi()))
    EndWithoutOpenGl();
  runFrame(0);
  window_.show();
  // The game continues only once the first screen is visible. Its next steps take a while, and the window
  // would stay empty until they are done.
  bool hasBegun = false;
  double begun = SecondsOf(CLOCK_MONOTONIC), ended = begun;  // beginning and end of the last step
  frames_.setTimerType(Qt::PreciseTimer);
  const auto steps = frames_.callOnTimeout(events_.get(), [&] {
    const double now = SecondsOf(CLOCK_MONOTONIC), passed = now - std::exchange(begun, now);
    const double heldUp = now - ended;
    const bool hasSlept = HasSlept(passed);
    if (hasSlept && OnSuspend)
      for (const bool isSuspended : {true, false}) Guarded("sleep", [&] { OnSuspend(isSuspended); });
    // Rendering may block this thread: Qt waits for a frame when the window is shown or hidden, and with some
    // drivers at every frame. The game then makes up for the lost time in several steps, because one step
    // advances it by at most kLongestFrame. Slow work of the game itself, such as its start, adds no steps.
    const int parts = hasSlept ? 1 : 1 + int(heldUp / Clock::kLongestFrame);
    for (int i = 0; i < parts && hasBegun; ++i) {
      GameInput().IsTouchCurrent = i + 1 == parts || passed * (parts - i) / parts < kTouchLifetime;
      runFrame(passed / parts);
    }
    ended = SecondsOf(CLOCK_MONOTONIC);
    Show();
    // Don't render late frames before the game has begun. The title is always animated, so at every step a
    // late frame would still be in progress, and the game would never begin.
    if (hasBegun || std::exchange(isLate_, false) || screens_.IsWaiting()) return;
    hasBegun = true;
    std::atexit(EndWithDesktop);  // now, so that it runs before the exit handlers of the graphics driver
  });
  frames_.start(1000 / kFramesPerSecond);
  isInLoop = true;
  const int code = application_.exec();
  isInLoop = false;
  frames_.stop();
  GameCanvas().seenUntil = CanvasItems().seenUntil;  // back to infinity, because no further frame updates it
  QObject::disconnect(steps);
  return code;
}

}  // namespace Tessera
