#include "engine/scene_loader.h"

#include <chrono>
#include <utility>

#include "engine/scene.h"

namespace Tessera {

double SceneLoad::Progress() const {
  if (isDone_) return 1;
  const bool isRead =
      !reading_.valid() || reading_.wait_for(std::chrono::seconds(0)) == std::future_status::ready;
  return isRead ? .9 : .45;
}

void SceneLoader::Open(std::string_view name) {
  GameScene().Clear();
  current_ = name;
  if (auto recipe = recipes_.find(name); recipe == recipes_.end()) {
    LogError("no scene is called " + current_);
  } else if (recipe->second.build) {
    Guarded("scene", recipe->second.build);
  }
}

std::shared_ptr<SceneLoad> SceneLoader::LoadInBackground(std::string_view name) {
  load_ = std::make_shared<SceneLoad>();
  load_->name_ = name;
  if (auto recipe = recipes_.find(name); recipe != recipes_.end() && recipe->second.load)
    load_->reading_ =
        std::async(std::launch::async, [read = recipe->second.load] { Guarded("scene", read); });
  return load_;
}

void SceneLoader::RunFrame() {
  if (!load_ || !load_->isAllowed_ || load_->Progress() < .9) return;
  const std::shared_ptr<SceneLoad> load = std::exchange(load_, nullptr);
  Open(load->name_);
  load->isDone_ = true;
}

}  // namespace Tessera
