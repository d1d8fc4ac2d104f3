// Rewards for coming, in a round that begins again after its last day.
#pragma once

#include <optional>

#include "items/item_records.h"

namespace Tessera {

namespace RotationAttendanceCheckSystem {
bool IsPlayingEvent();
// Once a server day.
bool IsPossibleClaimTodayReward();
}  // namespace RotationAttendanceCheckSystem

namespace RotationAttendanceClaimSystem {
// Nothing for a day that the round doesn't have.
std::optional<ItemList> GetDayRewardList(int day);
// Gives the next day's reward and says what it was.
std::optional<ItemList> OnGetTodayRewardClaimProgress();
}  // namespace RotationAttendanceClaimSystem

namespace RotationAttendanceNewDaySystem {
// Begins the round anew when its last day has been taken.
void OnCheckNewDay();
}  // namespace RotationAttendanceNewDaySystem

}  // namespace Tessera
