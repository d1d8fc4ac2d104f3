// The running game's engine: one object that owns the clock, the scene and everything that moves them. Game
// code reaches the parts through GameClock(), GameScene(), StartRoutine() and their like, each declared
// beside its part.
//
// With no window, a clock advanced by hand and a seeded Random, hours of play run in seconds and repeat
// exactly.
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
  std::filesystem::path content;  // what the build made of the content
  std::filesystem::path
      storage;  // where documents and preferences are kept; empty keeps preferences in memory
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

  // In the order in which they are made; they end in the opposite order.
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
  double physicsTime_ = 0;  // game time that the physics steps haven't caught up with
};

}  // namespace Tessera
