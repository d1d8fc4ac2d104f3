// The window for tests that look at one, on a Turkish desktop: numbers have a comma there, and i has another
// capital. A process has one window system; it must be gone before main ends.
#pragma once

#include <gtest/gtest.h>

#include <clocale>

#include "engine/canvas/window/game_window.h"
#include "places.h"

namespace Tessera {

struct WindowSystem : testing::Environment {
  using Content = std::filesystem::path (*)();
  explicit WindowSystem(Content content) : content(content) {}
  static WindowSystem* Add(Content content) {
    auto* added = new WindowSystem(content);
    testing::AddGlobalTestEnvironment(added);  // which owns it
    return added;
  }

  void SetUp() override {
    qputenv("QT_QPA_PLATFORM", "offscreen");
    qputenv("LOCPATH", (kContentFolder + "/desktop").c_str());
    qputenv("LC_ALL", "tr_TR.UTF-8");
    ASSERT_TRUE(std::setlocale(LC_ALL, "")) << "the build makes it";
    window = std::make_unique<GameWindow>(count, arguments, content());
    window->Window().resize(1080, 1920);
  }
  void TearDown() override { window.reset(); }

  const Content content;
  int count = 1;
  char name[5] = "test";
  char* arguments[2] = {name, nullptr};
  std::unique_ptr<GameWindow> window;
};

}  // namespace Tessera
