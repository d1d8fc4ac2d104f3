// Every screen of the game, and how far in front it is drawn.
#pragma once

#include <span>

#include "core/screens/ui_manager.h"

namespace Tessera {

std::span<const ScreenRow> ScreenTable();

// Last of all that a day begins with.
void ShowNewDayOnOpenScreens();

// When the game starts.
Routine CreateScreens();

}  // namespace Tessera
