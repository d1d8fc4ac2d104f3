// Which screens stand over the battle. What a stage hides or shows is put back by the stage change that
// leaves it. Only the screens from which fights are entered stay shut while the same kind goes on.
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
  GoalWindow,  // of StageInfo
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
  bool (*isOpenDoor)() = nullptr;  // of those from which fights are entered
};

namespace StageUiOnOffSystem {
void SetAll(std::span<const StageSwitch> rows);
void OnStage(const StageKind& kind);
// Whether a screen from which fights are entered is open. None is while such a fight goes on.
bool IsDoorOpen();
// For whoever opens one of these by itself or closes it for a while: what the stage hides stays hidden until
// the stage is left.
void OnOpen(StageScreen screen);
void OnClose(StageScreen screen);
}  // namespace StageUiOnOffSystem

}  // namespace Tessera
