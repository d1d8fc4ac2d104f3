// The main moments of the game, such as a new level. game/moments.cpp lists the actions that run at each of
// them, in order. The code that causes a moment calls Happened():
//
//   Happened(Moment::LevelUp);
#pragma once

#include <span>
#include <string_view>

#include "engine/enum_names.h"

namespace Tessera {

NAMED_ENUM(Moment, PlayPrepares,  // the documents are loaded, the hero isn't there yet
           PlayStarts,            // the server's time is known, any reward for the time away is given
           PlayRuns,              // the first stage begins
           LevelUp, FirstClear, NewDay, StageChange)

struct MomentRow {
  Moment moment;
  std::string_view what;  // the action's name in the log if it fails
  void (*action)();
};

void SetMoments(std::span<const MomentRow> rows);
// Runs all rows of this moment. If one fails, the others still run.
void Happened(Moment moment);

}  // namespace Tessera
