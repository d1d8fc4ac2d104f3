#include "events/exchange/exchange_rules.h"

#include "account/documents/get_data.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "core/data/custom_log.h"
#include "core/data/find_or_report.h"
#include "core/screens/alert.h"
#include "events/event_records.h"
#include "events/event_windows.h"
#include "items/price.h"
#include "social/mail/mail_list.h"

namespace Tessera {

namespace {

const auto& Lines() {
  return EventSTO::GetInstance().ExchangeInfoDic;
}

OrderedMap<std::string, int>& Counts() {
  auto& counts = GetData::PlayerEventData()->ExchangeRecordDic;
  return counts ? *counts : counts.emplace();
}

bool IsOffered(const ExchangeInfo& line) {
  const auto* event = EventDataInfoSystem::GetRunning(EventEnum::Exchange);
  return event && event->first == line.Event_Key;
}

}  // namespace

bool ExchangeCheckSystem::IsPlayingEvent() {
  return ExchangeDataInfoSystem::GetPlayingEventInfo() != nullptr;
}
bool ExchangeCheckSystem::IsLimitOverTrue(std::string_view exchangeKey) {
  return ExchangeDataInfoSystem::GetExchangeCount(exchangeKey) >=
         ExchangeDataInfoSystem::GetExchangeLimit(exchangeKey);
}

const EventInfo* ExchangeDataInfoSystem::GetPlayingEventInfo() {
  const auto* event = EventDataInfoSystem::GetRunning(EventEnum::Exchange);
  return event ? &event->second : nullptr;
}
std::vector<std::string> ExchangeDataInfoSystem::GetPlayingExchangeKeys() {
  const auto* event = EventDataInfoSystem::GetRunning(EventEnum::Exchange);
  if (!event) return {};
  std::vector<std::string> keys;
  for (const auto& [key, line] : Lines())
    if (line.Event_Key == event->first) keys.push_back(key);
  return keys;
}
int ExchangeDataInfoSystem::GetExchangeCount(std::string_view exchangeKey) {
  const int* count = Counts().Find(exchangeKey);
  return count ? *count : 0;
}
int ExchangeDataInfoSystem::GetExchangeLimit(std::string_view exchangeKey) {
  const ExchangeInfo* line = FindOrReport(Lines(), exchangeKey, "GetExchangeLimit Fault Key : ");
  return line ? line->Exchange_Limit : 0;
}
const ExchangeInfo* ExchangeDataInfoSystem::GetExchangeInfo(std::string_view exchangeKey) {
  const ExchangeInfo* line = Lines().Find(exchangeKey);
  if (!line) CustomLog::ErrorStop("GetExchangeInfo Fault Key");
  return line;
}

void ExchangeRecordClearSystem::OnCheckRemoveKeyToClearExchangeDic() {
  Counts().RemoveIf([](const std::string& key, int) {
    if (Lines().Has(key)) return false;
    CustomLog::DevelopWarning("Exchange record removed : " + key);
    return true;
  });
}

Missing MissingForExchange(std::string_view exchangeKey) {
  const ExchangeInfo* line = ExchangeDataInfoSystem::GetExchangeInfo(exchangeKey);
  if (!line || !IsOffered(*line)) return "Lang_Default_Not_Yet";
  return ExchangeCheckSystem::IsLimitOverTrue(exchangeKey)
             ? "Lang_Exchange_UI_Alert_Limit_Over"
             : MissingFor({line->Need_Item_Key, line->Need_Item_Amount});
}

bool OnExchange(std::string_view exchangeKey) {
  if (ButtonExtension::IsRefused(MissingForExchange(exchangeKey))) return false;
  const ExchangeInfo* line = ExchangeDataInfoSystem::GetExchangeInfo(exchangeKey);
  if (!Pay({line->Need_Item_Key, line->Need_Item_Amount})) return false;
  GiveSentItems({{.ItemKey = line->Reward_Item_Key, .Amount = line->Reward_Item_Amount}});
  ++Counts()[std::string(exchangeKey)];
  ServerManager::GetInstance().EventLogSys.OnExchangeEventLog(exchangeKey);
  SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
  return true;
}

}  // namespace Tessera
