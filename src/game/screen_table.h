// The table of screens, with the layer of each.
#pragma once

#include <span>

#include "core/screens/ui_manager.h"

namespace Tessera {

std::span<const ScreenRow> ScreenTable();

// Updates the open screens that show daily content. Call last on a new day, after all resets.
void ShowNewDayOnOpenScreens();
// Updates the open screens that show progress, each second.
Routine ShowProgressOnOpenScreens();

// Creates the joystick and the screens of the table, over several frames.
Routine CreateScreens();

}  // namespace Tessera
