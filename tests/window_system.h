// Creates the window before the first test of a program, and destroys it after the last one. The window
// starts with a Turkish locale, in which 1.5 is written 1,5 and a capital "i" isn't "I".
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
    testing::AddGlobalTestEnvironment(added);  // takes ownership
    return added;
  }

  void SetUp() override {
    qputenv("QT_QPA_PLATFORM", "offscreen");
    qputenv("LOCPATH", (kContentFolder + "/desktop").c_str());
    qputenv("LC_ALL", "tr_TR.UTF-8");
    ASSERT_TRUE(std::setlocale(LC_ALL, ""))
        << "the locale tr_TR.UTF-8 is missing; the target test_content creates it";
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
