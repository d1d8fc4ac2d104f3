// Missions for new players. The event has no end date: it ends once EventNoviceAllClearCount missions are
// claimed.
#pragma once

#include <optional>
#include <string>
#include <string_view>

#include "events/novice/novice_table.h"
#include "items/item_records.h"

namespace Tessera {

namespace EventNoviceCheckSystem {
bool IsEventAllClear();
bool IsEventCleared(std::string_view missionKey);
bool IsConditionPass(std::string_view missionKey, EventNoviceConditionEnum type);
}  // namespace EventNoviceCheckSystem

namespace EventNoviceInfoSystem {
// Both return nullptr and report an error if the key is unknown.
const EventNoviceConditionInfo* GetConditionInfo(std::string_view missionKey);
const EventNoviceInfo* GetNoviceEventInfo(std::string_view groupKey);
// The player's progress in missions of this type, for example his level.
double GetCurrentValue(EventNoviceConditionEnum type);
// Formats a value for a mission's text: play time in minutes, battle power abbreviated.
std::string GetGoalText(EventNoviceConditionEnum type, double value);
}  // namespace EventNoviceInfoSystem

namespace EventNoviceRecordSystem {
// Gives the reward of a mission and returns it. Returns nothing if the key is unknown, the goal isn't reached
// or the reward is already claimed.
std::optional<ItemList> OnClaim(std::string_view missionKey);
}  // namespace EventNoviceRecordSystem

}  // namespace Tessera
