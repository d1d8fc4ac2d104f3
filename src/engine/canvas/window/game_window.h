// The window of the game: a canvas that is scaled to any size, with the world behind the screens and the
// overlays in front of them. The canvas is 1080 pixels wide and 1920 to 2400 high. The window also calls the
// game for each frame.
#pragma once

#include <QGuiApplication>
#include <QQuickWindow>
#include <QTimer>
#include <filesystem>
#include <functional>
#include <memory>

#include "engine/canvas/window/frame_pacer.h"
#include "engine/canvas/window/layout_builder.h"
#include "engine/canvas/window/screen_stack.h"

namespace Tessera {

class PictureItem;

class GameWindow {
 public:
  // Create the window before the engine, so that it outlives everything that is shown in it.
  GameWindow(int& argumentCount, char** arguments, const std::filesystem::path& content);
  ~GameWindow();

  QQuickWindow& Window() { return window_; }
  // Shows an item behind all screens and keeps it as large as the canvas.
  void SetWorld(QQuickItem& world);
  // Called when the player closes the window. If empty, the program ends at once.
  std::function<void()> OnClose;
  // Called when the system suspends the program (true) or resumes it. If the machine has slept without
  // notice, both calls follow afterwards.
  std::function<void(bool isSuspended)> OnSuspend;
  // Called when the window becomes active, for example when the player returns from another program.
  std::function<void()> OnReturn;

  // Saves a screenshot after `afterSeconds` and ends the program.
  void SaveScreenshot(const std::filesystem::path& file, double afterSeconds);
  // Shows the window and calls `runFrame` with the seconds since the last frame until the program ends;
  // returns its exit code.
  int Run(std::function<void(double seconds)> runFrame);

 private:
  class Events;
  void FitCanvas();
  // Whether the machine has slept, or the program was stopped for more than a minute. `passed`: seconds since
  // the last step began.
  bool HasSlept(double passed);
  void Show();
  void Draw();

  QGuiApplication application_;
  QQuickWindow window_;
  FramePacer pacer_{window_};
  ScreenStack screens_;
  LayoutBuilder layouts_;
  std::unique_ptr<Events> events_;
  QTimer frames_;
  double secondsAsleep_ = 0;  // total sleep of the machine, as of the last step
  bool isLate_ = false;       // the next frame is waiting for its pictures or for the end of the last one
  double drawnAt_ = 0;        // time of the last frame, in the game's real time
  double pixelRatio_ = 1;     // device pixels per pixel of the window, as of the last FitCanvas()
  QQuickItem* canvas_;
  QQuickItem* worldFrame_;    // clips the world to the part that the screens leave visible
  PictureItem* curtains_[2];  // beside the canvas in wide windows
};

}  // namespace Tessera
