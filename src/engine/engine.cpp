#include "engine/engine.h"

namespace Tessera {

namespace {
Engine* running = nullptr;
}  // namespace

Engine::Engine(EngineOptions options)
    : random(options.seed),
      preferences(options.storage.empty() ? std::filesystem::path() : options.storage / "preferences.json"),
      resources(options.content),
      sound(options.isSilent || options.content.empty() ? std::filesystem::path()
                                                        : options.content / "sound"),
      options_(std::move(options)) {
  running = this;
  if (!options_.content.empty()) pictures.Load(options_.content / "art");
}

Engine::~Engine() {
  // Routines end first: they refer to objects, and the destructors of their variables may use any part of the
  // engine.
  routines.Clear();
  scene.Clear(/*withKept=*/true);
  run.Clear();
  running = nullptr;
}

Engine& Engine::Get() {
  return *running;
}

bool Engine::IsRunning() {
  return running != nullptr;
}

void Engine::RunFrame(double seconds) {
  clock.Advance(seconds);
  input.BeginFrame();

  scene.RunStarts();
  physicsTime_ += clock.FrameSeconds();
  for (; physicsTime_ >= Physics::kStepSeconds; physicsTime_ -= Physics::kStepSeconds) {
    scene.RunPhysicsStep(Physics::kStepSeconds);
    physics.RunStep();
  }
  scene.RunUpdates(clock.FrameSeconds());
  routines.RunFrame();
  tweens.RunFrame(clock.FrameSeconds());
  sound.RunFrame(seconds);
  scenes.RunFrame();
  scene.RemoveDestroyed();
}

Clock& GameClock() {
  return Engine::Get().clock;
}
Random& Chance() {
  return Engine::Get().random;
}
Input& GameInput() {
  return Engine::Get().input;
}
Preferences& GamePreferences() {
  return Engine::Get().preferences;
}
Resources& GameResources() {
  return Engine::Get().resources;
}
Pictures& GamePictures() {
  return Engine::Get().pictures;
}
SoundPlayer& GameSound() {
  return Engine::Get().sound;
}
Physics& GamePhysics() {
  return Engine::Get().physics;
}
RunStore& GameRun() {
  return Engine::Get().run;
}
Scene& GameScene() {
  return Engine::Get().scene;
}
ObjectPools& GamePools() {
  return Engine::Get().pools;
}
Tweens& GameTweens() {
  return Engine::Get().tweens;
}
Routines& GameRoutines() {
  return Engine::Get().routines;
}
SceneLoader& GameScenes() {
  return Engine::Get().scenes;
}

}  // namespace Tessera
