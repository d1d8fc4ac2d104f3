// Decides which screens are open on a stage. When a stage is left, the screens that it opened are closed, and
// the ones that it had hidden reopen. There are two exceptions if the next stage is of the same kind:
// StageInfo stays open, and screens from which fights are started stay closed.
#pragma once

#include <cstdint>
#include <initializer_list>
#include <span>

namespace Tessera {

struct StageKind;

enum class StageScreen {
  ItemLog,
  Joystick,
  SkillBar,
  StageInfo,
  GoalWindow,  // part of StageInfo
  IdleReward,
  Buffs,
  GuideQuest,
  Icons,
  BattleBar,
  WorldBoss,
  HotTime,
  Offers,
  Contents,
  Dungeon,
  Arena,
  Tower,
  Wanted,
  GeneralBoss,
  Story,
  WorldMap,
  SpinKing
};

class StageScreens {
 public:
  constexpr StageScreens(std::initializer_list<StageScreen> screens) {
    for (const StageScreen screen : screens) bits_ |= BitOf(screen);
  }
  constexpr StageScreens With(StageScreens others) const {
    others.bits_ |= bits_;
    return others;
  }
  constexpr bool Has(StageScreen screen) const { return bits_ & BitOf(screen); }

 private:
  static constexpr uint32_t BitOf(StageScreen screen) { return 1u << int(screen); }
  uint32_t bits_ = 0;
};

// A row of game/stage_screens.cpp.
struct StageSwitch {
  StageScreen screen;
  void (*open)();
  void (*close)();
  // Returns whether the screen is open. nullptr except for screens from which fights are started.
  bool (*isEntryOpen)() = nullptr;
};

namespace StageUiOnOffSystem {
void SetAll(std::span<const StageSwitch> rows);
void OnStage(const StageKind& kind);
// Returns whether a screen from which fights are started is open. Every stage except the main stage closes
// them when it begins.
bool IsEntryScreenOpen();
// For code that opens a screen itself or closes it for a while. OnOpen does nothing if the current stage
// hides the screen.
void OnOpen(StageScreen screen);
void OnClose(StageScreen screen);
}  // namespace StageUiOnOffSystem

}  // namespace Tessera
