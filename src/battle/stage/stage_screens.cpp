#include "battle/stage/stage_screens.h"

#include <algorithm>
#include <utility>

#include "battle/stage/stage_kinds.h"
#include "core/events/update_manager.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "mainscreen/global_menu.h"

namespace Tessera {

namespace {
std::span<const StageSwitch> switches;

const StageSwitch& SwitchOf(StageScreen screen) {
  return *std::ranges::find(switches, screen, &StageSwitch::screen);
}

// Those that would have closed the menu in which the player reads while his fight goes on to the next.
struct WaitingDoors {
  StageScreens doors{};
};

void ReturnTo(StageScreens doors) {
  if (!Screen<GlobalMenuUIManager>().activeMenuEnum.empty()) {
    RunData<WaitingDoors>().doors = doors;
    return;
  }
  for (const StageSwitch& each : switches)
    if (doors.Has(each.screen)) each.open();
}

}  // namespace

void StageUiOnOffSystem::SetAll(std::span<const StageSwitch> rows) {
  switches = rows;
}

void StageUiOnOffSystem::OnStage(const StageKind& kind) {
  auto& whenLeft = UpdateManager::GetInstance().StageChangeEvent;
  const StageScreens waiting = std::exchange(RunData<WaitingDoors>().doors, {});
  StageScreens doors{};
  for (const auto& [screen, open, close, isOpenDoor] : switches) {
    if (kind.shows.Has(screen)) {
      open();
      whenLeft.Add(close);
    }
    if (kind.hides.Has(screen)) {
      if (!isOpenDoor)
        whenLeft.Add(open);
      else if (isOpenDoor() || waiting.Has(screen))
        doors = doors.With({screen});
      close();
    } else if (isOpenDoor && kind.type != StageEnum::MainWorld) {
      close();  // of another content, from whose fight this one was started
    }
  }
  whenLeft.Add([doors] { ReturnTo(doors); });
  if (kind.menus == StageKind::Menus::None) Screen<GlobalMenuUIManager>().OnMenuAllClose();
}

bool StageUiOnOffSystem::IsDoorOpen() {
  return std::ranges::any_of(switches,
                             [](const StageSwitch& each) { return each.isOpenDoor && each.isOpenDoor(); });
}

void StageUiOnOffSystem::OnOpen(StageScreen screen) {
  if (!StageKind::Played().hides.Has(screen)) SwitchOf(screen).open();
}
void StageUiOnOffSystem::OnClose(StageScreen screen) {
  SwitchOf(screen).close();
}

}  // namespace Tessera
