// Missions for those who are new. They have no end date: once enough are claimed, all are over.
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
// nullptr for a key that the table lacks, which is reported.
const EventNoviceConditionInfo* GetConditionInfo(std::string_view missionKey);
const EventNoviceInfo* GetNoviceEventInfo(std::string_view groupKey);
// What the player has reached so far.
double GetCurrentValue(EventNoviceConditionEnum type);
// As a mission tells it: time in minutes, and only battle power short.
std::string GetGoalText(EventNoviceConditionEnum type, double value);
}  // namespace EventNoviceInfoSystem

namespace EventNoviceRecordSystem {
// Gives the reward of a reached mission, once; nothing for any other.
std::optional<ItemList> OnClaim(std::string_view missionKey);
}  // namespace EventNoviceRecordSystem

}  // namespace Tessera
