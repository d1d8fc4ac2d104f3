// Marco's stall: while a festival lasts, its goods are exchanged, each line a number of times.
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
// nullptr when none runs.
const EventInfo* GetPlayingEventInfo();
// The lines of the running event.
std::vector<std::string> GetPlayingExchangeKeys();
int GetExchangeCount(std::string_view exchangeKey);
int GetExchangeLimit(std::string_view exchangeKey);
// nullptr for a key that the table lacks, which is reported.
const ExchangeInfo* GetExchangeInfo(std::string_view exchangeKey);
}  // namespace ExchangeDataInfoSystem

namespace ExchangeRecordClearSystem {
// Forgets the lines that the table no longer has.
void OnCheckRemoveKeyToClearExchangeDic();
}  // namespace ExchangeRecordClearSystem

// Takes the goods, gives the reward and saves both. The player is told why it can't be.
bool OnExchange(std::string_view exchangeKey);
Missing MissingForExchange(std::string_view exchangeKey);

}  // namespace Tessera
