// The game's two scenes, the start and the play, and the change between them. A scene is loaded in the
// background while the old one goes on, and takes its place when it is allowed to.
#pragma once

#include <functional>
#include <future>
#include <map>
#include <memory>
#include <string>
#include <string_view>

#include "engine/log.h"

namespace Tessera {

struct SceneRecipe {
  // Reads what the scene needs from the disk. Runs on another thread and must not touch objects.
  std::function<void()> load;
  // Creates the scene's objects when it is activated.
  std::function<void()> build;
};

// A scene change under way.
class SceneLoad {
 public:
  // 0.9 when everything is read and only the activation is missing, 1 when the scene runs.
  double Progress() const;
  bool IsDone() const { return isDone_; }
  void AllowActivation() { isAllowed_ = true; }

 private:
  friend class SceneLoader;
  std::string name_;
  std::future<void> reading_;
  bool isAllowed_ = false;
  bool isDone_ = false;
};

class SceneLoader {
 public:
  void Add(std::string_view name, SceneRecipe recipe) { recipes_[std::string(name)] = std::move(recipe); }
  // Changes at once.
  void Open(std::string_view name);
  std::shared_ptr<SceneLoad> LoadInBackground(std::string_view name);
  const std::string& Current() const { return current_; }
  void RunFrame();

 private:
  std::map<std::string, SceneRecipe, std::less<>> recipes_;
  std::shared_ptr<SceneLoad> load_;
  std::string current_;
};

SceneLoader& GameScenes();

}  // namespace Tessera
