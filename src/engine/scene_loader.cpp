#include "engine/scene_loader.h"

#include <utility>

#include "engine/log.h"
#include "engine/scene.h"

namespace Tessera {

void SceneLoader::Open(std::string_view name) {
  GameScene().Clear();
  if (auto scene = scenes_.find(name); scene != scenes_.end())
    Guarded("scene", scene->second);
  else
    LogError("no scene is called " + std::string(name));
}

void SceneLoader::RunFrame() {
  if (!next_.empty()) Open(std::exchange(next_, {}));
}

}  // namespace Tessera
