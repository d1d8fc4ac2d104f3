// The running game's engine: one object that owns parts such as the clock, the scene and the sound. Game code
// uses functions such as GameClock(), GameScene() and StartRoutine(), each declared next to its part.
//
// The engine also runs without a window, and can then run much faster than real time. Tests and simulations
// use this.
#pragma once

#include <filesystem>

#include "engine/clock.h"
#include "engine/input.h"
#include "engine/object_pool.h"
#include "engine/physics.h"
#include "engine/preferences.h"
#include "engine/random.h"
#include "engine/resources.h"
#include "engine/routine.h"
#include "engine/run_data.h"
#include "engine/scene.h"
#include "engine/scene_loader.h"
#include "engine/sound/sound_player.h"
#include "engine/tween.h"
#include "engine/view/picture.h"

namespace Tessera {

struct EngineOptions {
  std::filesystem::path content;  // folder of the built content
  std::filesystem::path storage;  // for documents and preferences; if empty, neither is saved
  uint64_t seed = 1;
  bool isSilent = false;  // opens no sound device
};

class Engine {
 public:
  explicit Engine(EngineOptions options);
  ~Engine();
  Engine(const Engine&) = delete;

  // The engine of the running game; there is at most one at a time.
  static Engine& Get();
  static bool IsRunning();

  const EngineOptions& Options() const { return options_; }
  // Runs one frame, `seconds` after the last one.
  void RunFrame(double seconds);

  Clock clock;
  Random random;
  Input input;
  Preferences preferences;
  Resources resources;
  Pictures pictures;
  SoundPlayer sound;
  Physics physics;
  RunStore run;
  Scene scene;
  ObjectPools pools;
  Tweens tweens;
  Routines routines;
  SceneLoader scenes;

 private:
  EngineOptions options_;
  double physicsTime_ = 0;  // game time that the physics steps haven't covered yet
};

}  // namespace Tessera
