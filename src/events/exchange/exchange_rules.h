// Marco's stall, an event in which the player exchanges the goods of a festival. Each offer has a limit.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "core/screens/button_needs.h"
#include "events/exchange/exchange_table.h"

namespace Tessera {

struct EventInfo;

namespace ExchangeCheckSystem {
bool IsPlayingEvent();
bool IsLimitOverTrue(std::string_view exchangeKey);
}  // namespace ExchangeCheckSystem

namespace ExchangeDataInfoSystem {
// Returns nullptr if no exchange event is running.
const EventInfo* GetPlayingEventInfo();
// Keys of the offers of the current exchange event.
std::vector<std::string> GetPlayingExchangeKeys();
int GetExchangeCount(std::string_view exchangeKey);
int GetExchangeLimit(std::string_view exchangeKey);
// Returns nullptr and reports an error if the key is unknown.
const ExchangeInfo* GetExchangeInfo(std::string_view exchangeKey);
}  // namespace ExchangeDataInfoSystem

namespace ExchangeRecordClearSystem {
// Deletes the saved counts of exchanges for offers that are no longer in the table.
void OnCheckRemoveKeyToClearExchangeDic();
}  // namespace ExchangeRecordClearSystem

// Takes the price, gives the reward and saves. If that isn't possible, shows a notice with the reason and
// returns false.
bool OnExchange(std::string_view exchangeKey);
Missing MissingForExchange(std::string_view exchangeKey);

}  // namespace Tessera
