// The whole game without its window: engine, online services and scenes. The program runs the frames in real
// time, in step with its window. Tests and simulations can run them as fast as possible:
//
//   GameSession game({.content = content,
//                     .isSimulatedPlayer = true,
//                     .simulatedFrom = DateTime::Utc({2026, 3, 4, 12})});
//   game.StartToPlay();
//   game.Run(3600);   // an hour of play, which repeats exactly
#pragma once

#include <optional>

#include "core/managers/data_manager.h"
#include "engine/engine.h"
#include "services/online_services.h"

namespace Tessera {

struct GameOptions {
  std::filesystem::path content;   // folder of the built content
  std::filesystem::path storage;   // folder for the player's data on this device; if empty, none is saved
  std::filesystem::path services;  // file with the data of the online services
  std::string identity = "player";
  BuildMarketEnum market = BuildMarketEnum::GooglePlayStore;
  std::string language;  // such as "Korean"; if empty, the stored or the device's language
  uint64_t seed = 1;
  // Whether the start screens are tapped through automatically, for runs without a player.
  bool isSimulatedPlayer = false;
  // Seconds by which the game's date and time are ahead of the machine's.
  double secondsAhead = 0;
  // If set, the game's date and time start here and advance only with the frames. The game is then silent.
  std::optional<DateTime> simulatedFrom;
};

class GameSession {
 public:
  explicit GameSession(GameOptions options);

  // Opens the start scene. The frames that follow carry out the start.
  void Start();
  void RunFrame(double seconds);
  // For a window on a slow machine: splits `seconds` into several short frames, because fighters would attack
  // less often in long ones. A pause of more than a quarter of a second stays a single frame.
  void CatchUp(double seconds);
  void SetSimulatedPlayer(bool isOn) { options_.isSimulatedPlayer = isOn; }

  static constexpr double kFrame = 1. / 30;
  // Runs frames until `seconds` have passed on the game's clock (Clock::RealTime).
  void Run(double seconds);
  // Runs frames until the condition holds. Returns false if it doesn't within `seconds`.
  template <class Condition>
  bool RunUntil(Condition condition, double seconds) {
    for (double passed = 0; passed < seconds && !condition(); passed += kFrame) RunFrame(kFrame);
    return condition();
  }
  // Starts the game and runs frames until play begins. Returns false if that takes more than two minutes on
  // the game's clock.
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
