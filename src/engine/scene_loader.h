// The game's two scenes, the start and the play, and the change between them.
#pragma once

#include <functional>
#include <map>
#include <string>
#include <string_view>

namespace Tessera {

class SceneLoader {
 public:
  // `build` creates the scene's objects whenever it opens.
  void Add(std::string_view name, std::function<void()> build) {
    scenes_[std::string(name)] = std::move(build);
  }
  // Changes at once.
  void Open(std::string_view name);
  // Changes at the end of this frame: for what runs in the scene that goes.
  void OpenAfterFrame(std::string_view name) { next_ = name; }
  void RunFrame();

 private:
  std::map<std::string, std::function<void()>, std::less<>> scenes_;
  std::string next_;
};

SceneLoader& GameScenes();

}  // namespace Tessera
