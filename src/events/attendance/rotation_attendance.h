// The daily gifts: a cycle of rewards for attendance, which restarts after its last day.
#pragma once

#include <optional>

#include "items/item_records.h"

namespace Tessera {

namespace RotationAttendanceCheckSystem {
bool IsPlayingEvent();
// True until today's reward is taken, by the server's date.
bool IsPossibleClaimTodayReward();
}  // namespace RotationAttendanceCheckSystem

namespace RotationAttendanceClaimSystem {
// Returns nothing if the cycle has no such day.
std::optional<ItemList> GetDayRewardList(int day);
// Gives the next reward in the cycle and returns it. Call this only if IsPossibleClaimTodayReward() is true.
std::optional<ItemList> OnGetTodayRewardClaimProgress();
}  // namespace RotationAttendanceClaimSystem

namespace RotationAttendanceNewDaySystem {
// Restarts the cycle if the reward of its last day has been taken.
void OnCheckNewDay();
}  // namespace RotationAttendanceNewDaySystem

}  // namespace Tessera
