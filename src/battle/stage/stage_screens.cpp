#include "battle/stage/stage_screens.h"

#include <algorithm>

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

}  // namespace

void StageUiOnOffSystem::SetAll(std::span<const StageSwitch> rows) {
  switches = rows;
}

void StageUiOnOffSystem::OnStage(const StageKind& kind) {
  auto& whenLeft = UpdateManager::GetInstance().StageChangeEvent;
  for (const auto& [screen, open, close, isOpenDoor] : switches) {
    if (kind.shows.Has(screen)) {
      open();
      // Between two main stages it stays in sight; drawn anew it would be missing until the next map is read.
      whenLeft.Add([close = close, isKept = screen == StageScreen::StageInfo, type = kind.type] {
        if (!isKept || RunData<StageContainer>().NextStageType != type) close();
      });
    } else if (kind.hides.Has(screen)) {
      close();
      // Between two floors a door would open only to close the menu in which the player is busy.
      whenLeft.Add([open = open, isDoor = isOpenDoor != nullptr, type = kind.type] {
        if (!isDoor || RunData<StageContainer>().NextStageType != type) open();
      });
    } else if (isOpenDoor && kind.type != StageEnum::MainWorld) {
      close();  // of another content, from whose fight this one was started
    }
  }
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
