// Switches between scenes. The game has two: "Start" and "Play".
#pragma once

#include <functional>
#include <map>
#include <string>
#include <string_view>

namespace Tessera {

class SceneLoader {
 public:
  // `build` creates the scene's objects each time the scene is opened.
  void Add(std::string_view name, std::function<void()> build) {
    scenes_[std::string(name)] = std::move(build);
  }
  // Changes the scene immediately.
  void Open(std::string_view name);
  // Changes the scene at the end of this frame. For code that belongs to the current scene: Open() would
  // destroy it while it runs.
  void OpenAfterFrame(std::string_view name) { next_ = name; }
  void RunFrame();

 private:
  std::map<std::string, std::function<void()>, std::less<>> scenes_;
  std::string next_;
};

SceneLoader& GameScenes();

}  // namespace Tessera
