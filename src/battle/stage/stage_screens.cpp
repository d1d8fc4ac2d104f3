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
  for (const auto& [screen, open, close, isEntryOpen] : switches) {
    if (kind.shows.Has(screen)) {
      open();
      // StageInfo stays open between two main stages. Otherwise it would be missing until the next stage
      // opens it.
      whenLeft.Add([close = close, isKept = screen == StageScreen::StageInfo, type = kind.type] {
        if (!isKept || RunData<StageContainer>().NextStageType != type) close();
      });
    } else if (kind.hides.Has(screen)) {
      close();
      // Between two fights of the same kind, such as two tower floors, the screens that start them stay
      // closed. If they reopened, they would close or cover the menu that the player is using.
      whenLeft.Add([open = open, isDoor = isEntryOpen != nullptr, type = kind.type] {
        if (!isDoor || RunData<StageContainer>().NextStageType != type) open();
      });
    } else if (isEntryOpen && kind.type != StageEnum::MainWorld) {
      close();  // the screen reopened when the player left another kind of fight for this one
    }
  }
  if (kind.menus == StageKind::Menus::None) Screen<GlobalMenuUIManager>().OnMenuAllClose();
}

bool StageUiOnOffSystem::IsEntryScreenOpen() {
  return std::ranges::any_of(switches,
                             [](const StageSwitch& each) { return each.isEntryOpen && each.isEntryOpen(); });
}

void StageUiOnOffSystem::OnOpen(StageScreen screen) {
  if (!StageKind::Played().hides.Has(screen)) SwitchOf(screen).open();
}
void StageUiOnOffSystem::OnClose(StageScreen screen) {
  SwitchOf(screen).close();
}

}  // namespace Tessera
