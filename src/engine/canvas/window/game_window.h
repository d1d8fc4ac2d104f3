// The window of the game: a canvas of 1080 x 1920 that is scaled to any size, with the world behind the
// screens and overlays in front of them. It runs the engine's frames and hands over what the player does.
#pragma once

#include <QGuiApplication>
#include <QQuickWindow>
#include <QTimer>
#include <filesystem>
#include <functional>
#include <memory>

#include "engine/canvas/window/beat.h"
#include "engine/canvas/window/layout_builder.h"
#include "engine/canvas/window/screen_stack.h"

namespace Tessera {

class PictureItem;

class GameWindow {
 public:
  // Make it before the engine, so that it outlives everything that is shown in it.
  GameWindow(int& argumentCount, char** arguments, const std::filesystem::path& content);
  ~GameWindow();

  QQuickWindow& Window() { return window_; }
  // Shows an item behind all screens and keeps it as large as the canvas.
  void SetWorld(QQuickItem& world);
  // Asked when the player closes the window; without it the program ends at once.
  std::function<void()> OnClose;
  // The system puts the program to sleep (true) or wakes it.
  std::function<void(bool isSuspended)> OnSuspend;
  // The player turns to the game again, after another program.
  std::function<void()> OnReturn;

  // Saves what is shown after some seconds and ends the program.
  void SaveScreenshot(const std::filesystem::path& file, double afterSeconds);
  // Shows the window and calls `runFrame` with the seconds since the last frame until the program ends;
  // returns its exit code.
  int Run(std::function<void(double seconds)> runFrame);

 private:
  class Events;
  void FitCanvas();
  // Whether the machine or the program has stood still since the last step began, `passed` seconds ago.
  bool HasSlept(double passed);
  void Show();
  void Draw();

  QGuiApplication application_;
  QQuickWindow window_;
  Beat beat_{window_};
  ScreenStack screens_;
  LayoutBuilder layouts_;
  std::unique_ptr<Events> events_;
  QTimer frames_;
  double secondsAsleep_ = 0;  // of the machine, up to the last frame
  bool isLate_ = false;       // a picture that has to wait until the last one is on the screen
  double drawnAt_ = 0;        // the last one, by the game's real time
  QQuickItem* canvas_;
  QQuickItem* worldFrame_;    // as much of the world as the screens leave in sight
  PictureItem* curtains_[2];  // beside the canvas in wide windows
};

}  // namespace Tessera
