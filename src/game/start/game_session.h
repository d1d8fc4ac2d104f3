// The whole game without its window: engine, online services and scenes. The program runs its frames in a
// window; tests and benchmarks run them by hand, as fast as they like:
//
//   GameSession game({.content = content, .simulatedFrom = DateTime::Utc({2026, 3, 4, 12})});
//   game.StartToPlay();
//   game.Run(3600);   // an hour of play, the same one every time
#pragma once

#include <optional>

#include "core/managers/data_manager.h"
#include "engine/engine.h"
#include "services/online_services.h"

namespace Tessera {

struct GameOptions {
  std::filesystem::path content;   // what the build made of the content
  std::filesystem::path storage;   // the player's data on this device; empty keeps nothing
  std::filesystem::path services;  // the store of the online services
  std::string identity = "player";
  BuildMarketEnum market = BuildMarketEnum::GooglePlayStore;
  std::string language;  // by its name; empty leaves the choice to the device
  uint64_t seed = 1;
  // Nobody sits at the device: the screens of the start are gone through by themselves.
  bool isSimulatedPlayer = false;
  // How far the game's clocks are ahead of the machine's.
  double secondsAhead = 0;
  // When set, all clocks begin there and move only with the frames.
  std::optional<DateTime> simulatedFrom;
};

class GameSession {
 public:
  explicit GameSession(GameOptions options);

  // Opens the start scene; the frames do the rest.
  void Start();
  void RunFrame(double seconds);
  // For a window. However seldom a slow machine comes to it, the fight keeps its short steps: in long ones
  // fighters strike less often.
  void CatchUp(double seconds);
  void SetSimulatedPlayer(bool isOn) { options_.isSimulatedPlayer = isOn; }

  static constexpr double kFrame = 1. / 30;
  // Runs frames for so many seconds of real time.
  void Run(double seconds);
  // Runs frames until the condition holds; false when it doesn't within `seconds`.
  template <class Condition>
  bool RunUntil(Condition condition, double seconds) {
    for (double passed = 0; passed < seconds && !condition(); passed += kFrame) RunFrame(kFrame);
    return condition();
  }
  // From nothing to the play scene.
  bool StartToPlay();

 private:
  DateTime Now() const;
  bool IsClockMoved() const;
  OnlineServicesOptions ServicesOptions();

  GameOptions options_;

 public:
  Engine engine;
  OnlineServices services;
};

}  // namespace Tessera
