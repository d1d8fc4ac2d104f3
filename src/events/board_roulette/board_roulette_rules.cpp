#include "events/board_roulette/board_roulette_rules.h"

#include <algorithm>
#include <vector>

#include "account/documents/get_data.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "core/data/find_or_report.h"
#include "core/numbers/get_chance.h"
#include "events/event_records.h"
#include "events/event_windows.h"
#include "items/price.h"
#include "social/mail/mail_list.h"

namespace Tessera {

namespace {

const auto& Slots() {
  return EventSTO::GetInstance().BoardRouletteRewardInfoDic;
}

const auto* Running() {
  return EventDataInfoSystem::GetRunningLocal(EventSTO::GetInstance().BoardRouletteInfoDic);
}

std::vector<std::string>& Won() {
  auto& won = GetData::PlayerEventData()->BoardRouletteRewardGetList;
  return won ? *won : won.emplace();
}

}  // namespace

bool BoardRouletteCheckSystem::IsPlayEvent() {
  return Running() != nullptr;
}
bool BoardRouletteCheckSystem::IsPlayEnd() {
  return Won().size() >= Slots().size();
}

const BoardRouletteInfo* BoardRouletteDataInfoSystem::GetCurrentBoardRouletteInfo() {
  return Running() ? &Running()->second : nullptr;
}
std::string BoardRouletteDataInfoSystem::GetCurrentBoardRouletteInfoKey() {
  return Running() ? Running()->first : "";
}
const BoardRouletteRewardInfo* BoardRouletteDataInfoSystem::GetRewardItemInfo(std::string_view key) {
  return FindOrReport(Slots(), key, "GetRewardItemInfo Fault Key : ");
}

std::string BoardRoulettePlayGetSystem::GetRandomRewardItemInfoKey() {
  if (BoardRouletteRecordSystem::OnCompareEventKeyChanged()) return "";
  std::vector<std::string> keys;
  std::vector<double> weights;
  for (const auto& [key, slot] : Slots()) {
    if (BoardRouletteRecordSystem::IsAlreadyGetReward(key)) continue;
    keys.push_back(key);
    weights.push_back(slot.Select_Rate);
  }
  return keys.empty() ? "" : keys[size_t(GetChance::WeightRandomIndex(weights))];
}

void BoardRouletteRecordSystem::OnCheckNewRecord() {
  std::string current = BoardRouletteDataInfoSystem::GetCurrentBoardRouletteInfoKey();
  std::string& recorded = GetData::PlayerEventData()->BoardRouletteEventKey;
  if (current == recorded) return;
  Won().clear();
  recorded = std::move(current);
}
bool BoardRouletteRecordSystem::OnCompareEventKeyChanged() {
  const std::string current = BoardRouletteDataInfoSystem::GetCurrentBoardRouletteInfoKey();
  return current.empty() || current != GetData::PlayerEventData()->BoardRouletteEventKey;
}
bool BoardRouletteRecordSystem::IsAlreadyGetReward(std::string_view key) {
  return std::ranges::find(Won(), key) != Won().end();
}
void BoardRouletteRecordSystem::OnGetRewardItemToRecord(const std::string& key) {
  Won().push_back(key);
}
void BoardRouletteRecordSystem::OnResetRecord() {
  Won().clear();
  ServerManager::GetInstance().EventLogSys.OnBoardRouletteResetLog();
}

std::string PlayBoardRoulette() {
  const BoardRouletteInfo* info = BoardRouletteDataInfoSystem::GetCurrentBoardRouletteInfo();
  if (!info) return "";
  const std::string key = BoardRoulettePlayGetSystem::GetRandomRewardItemInfoKey();
  if (key.empty() || !Pay({info->Need_Item_Key, info->Need_Item_Amount})) return "";
  const BoardRouletteRewardInfo& slot = *Slots().Find(key);
  GiveSentItems({{.ItemKey = slot.Reward_Item_Key, .Amount = slot.Reward_Item_Amount}});
  BoardRouletteRecordSystem::OnGetRewardItemToRecord(key);
  SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
  return key;
}

}  // namespace Tessera
