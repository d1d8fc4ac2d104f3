// The food roulette: three reels spin, and three equal symbols win. The prize is chosen and given before the
// reels spin.
#pragma once

#include <array>
#include <string>
#include <string_view>
#include <vector>

#include "engine/canvas/ui_base.h"
#include "engine/routine.h"
#include "items/item_records.h"

namespace Tessera {

class PetUIManager;

class PetRewardItemSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PetRewardItemSlotUI";
  WIDGETS(ImageEnum, Set_Icon)

  void OnInit(std::string_view key);

  std::string ItemKey;
};

// The position of a spinning reel, in symbols from the upper end of its strip. The symbols move down at
// constant speed, then slow down and stop exactly at the goal.
class ReelMotion {
 public:
  static constexpr double kSpin = 1, kLanding = .5;  // seconds

  ReelMotion(double start, int goal, int symbols);
  double PlaceAt(double seconds) const;

 private:
  double start_, way_;
  int goal_, symbols_;
};

class FoodPlayButtonUISystem {
 public:
  explicit FoodPlayButtonUISystem(PetUIManager& screen) : screen_(screen) {}

  void OnInit();
  void OnRefreshUI();
  void OnStartPlay();
  // Pays for thirty plays and gives their prizes at once, without spinning the reels.
  void OnStartQuick30Play();
  // Ends a running play early. A notice shows the prize, if there is one.
  void OnStopPlay();

  // Returns the key of the symbol in the middle of a reel.
  std::string_view Shown(size_t reel) const;

 private:
  static constexpr size_t kReels = 3;
  using Stops = std::array<int, kReels>;

  int Symbols() const;
  Stops StopsOf(const std::vector<std::string>& spinKeys) const;
  Stops MissedStops() const;
  void SetReel(size_t reel, double place);
  void SetPlayButtonAmount();
  void SetPlayButtonInteractable(bool isInteractable);
  Routine Play(Stops stops);

  PetUIManager& screen_;
  std::array<double, kReels> places_{};
  ItemList rewardList_;  // what the current play has won
  RoutineHandle play_;
};

}  // namespace Tessera
