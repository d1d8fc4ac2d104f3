// The food roulette: a play turns three reels, and three alike win. What was drawn is paid at once; the reels
// only show it.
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

// Where a reel stands while it turns, in symbols from the upper end of its strip; the symbols fall. It runs
// at one pace and then runs out, and rests exactly on its goal.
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
  // Thirty plays at once, without the reels.
  void OnStartQuick30Play();
  // What a play has won and not yet shown is told at the side.
  void OnStopPlay();

  // The key in the middle of a reel.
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
  ItemList rewardList_;  // of the play that runs
  RoutineHandle play_;
};

}  // namespace Tessera
