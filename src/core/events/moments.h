// The great moments of the game. Whoever makes one happen says so once; what each feature does then lives
// with the feature, and game/moments.cpp holds the order:
//
//   Happened(Moment::LevelUp);
#pragma once

#include <span>
#include <string_view>

#include "engine/enum_names.h"

namespace Tessera {

NAMED_ENUM(Moment, PlayPrepares,  // the documents are loaded, the hero isn't there yet
           PlayStarts,            // the server's time is known, the time away is paid
           PlayRuns,              // the first stage begins
           LevelUp, FirstClear, NewDay, StageChange)

struct MomentRow {
  Moment moment;
  std::string_view what;  // for the log, should it fail
  void (*action)();
};

void SetMoments(std::span<const MomentRow> rows);
// A row that fails doesn't keep the others from running.
void Happened(Moment moment);

}  // namespace Tessera
