#include "contents/dungeon/dungeon_rules.h"

#include <algorithm>
#include <string>

#include "account/documents/get_data.h"
#include "account/save_load_manager.h"
#include "battle/stage/stage_records.h"
#include "contents/content_records.h"
#include "contents/content_table.h"
#include "core/data/custom_log.h"
#include "core/screens/alert.h"
#include "engine/numbers.h"
#include "engine/run_data.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "items/item_packs.h"
#include "items/popups/item_alerts.h"
#include "items/reward_lists.h"
#include "quests/quest_tracker.h"

namespace Tessera {

namespace {

int64_t PriceOf(const DungeonInfo& dungeon, int playCount) {
  return Times(dungeon.Need_Entrance_Item_Amount, playCount);
}

const DungeonChapterInfo* SweptChapter(std::string_view dungeonKey) {
  return DungeonDataInfoSystem::GetChapterInfo(dungeonKey,
                                               DungeonDataInfoSystem::GetQuickChapterIndex(dungeonKey));
}

}  // namespace

// --- The table

const DungeonInfo* DungeonDataInfoSystem::GetDungeonInfo(std::string_view dungeonKey) {
  const DungeonInfo* info = ContentSTO::GetInstance().DungeonInfoDic.Find(dungeonKey);
  if (!info) CustomLog::ErrorStop("GetDungeonInfo Not Found Key");
  return info;
}

const DungeonChapterInfo* DungeonDataInfoSystem::GetChapterInfo(std::string_view dungeonKey,
                                                                int chapterIndex) {
  const auto& chapters = ContentSTO::GetInstance().DungeonChapterList;
  const auto found = std::ranges::find_if(chapters, [&](const DungeonChapterInfo& chapter) {
    return chapter.Dungeon_Key == dungeonKey && chapter.Chapter_Index == chapterIndex;
  });
  return found == chapters.end() ? nullptr : &*found;
}

int DungeonDataInfoSystem::GetMaxChapter(std::string_view dungeonKey) {
  int last = 0;
  for (const DungeonChapterInfo& chapter : ContentSTO::GetInstance().DungeonChapterList)
    if (chapter.Dungeon_Key == dungeonKey) last = std::max(last, chapter.Chapter_Index);
  return last;
}

int DungeonDataInfoSystem::GetPlayChapterIndex(std::string_view dungeonKey) {
  return std::min(DungeonRecordSystem::GetDungeonPlayData(dungeonKey).ClearChapterIndex + 1,
                  GetMaxChapter(dungeonKey));
}

int DungeonDataInfoSystem::GetQuickChapterIndex(std::string_view dungeonKey) {
  return std::min(DungeonRecordSystem::GetDungeonPlayData(dungeonKey).ClearChapterIndex,
                  GetMaxChapter(dungeonKey));
}

const DungeonChapterInfo* DungeonDataInfoSystem::GetCurrentPlayChapterInfo() {
  const StageContainer& stage = RunData<StageContainer>();
  return GetChapterInfo(stage.PlayDungeonKey, stage.PlayChapterIndex);
}

// --- The record

DungeonPlayData& DungeonRecordSystem::GetDungeonPlayData(std::string_view dungeonKey) {
  auto& records = *GetData::PlayerContentData()->DungeonRecordDic;
  if (DungeonPlayData* record = records.Find(dungeonKey)) return *record;
  const std::string key(dungeonKey);
  return records[key] = {.DungeonKey = key};
}

void DungeonRecordSystem::OnClearChapter(std::string_view dungeonKey) {
  ++GetDungeonPlayData(dungeonKey).ClearChapterIndex;
}

bool DungeonCheckSystem::IsChapterClear(std::string_view dungeonKey, int chapterIndex) {
  return DungeonRecordSystem::GetDungeonPlayData(dungeonKey).ClearChapterIndex >= chapterIndex;
}

// --- The price of a play

int64_t DungeonTicketSystem::GetEntranceAmount(std::string_view dungeonKey) {
  const DungeonInfo* dungeon = DungeonDataInfoSystem::GetDungeonInfo(dungeonKey);
  if (!dungeon) return 0;
  return Plus(DungeonRecordSystem::GetDungeonPlayData(dungeonKey).DailyChargePoint,
              ItemGetInventorySystem::GetItemAmount(dungeon->Need_Entrance_Ticket_Item_Key));
}

bool DungeonCheckSystem::IsHaveTicketItemPerCount(std::string_view dungeonKey, int playCount) {
  const DungeonInfo* dungeon = DungeonDataInfoSystem::GetDungeonInfo(dungeonKey);
  return dungeon && DungeonTicketSystem::GetEntranceAmount(dungeonKey) >= PriceOf(*dungeon, playCount);
}

bool DungeonTicketSystem::OnUseTicketPerCount(std::string_view dungeonKey, int playCount) {
  if (!DungeonCheckSystem::IsHaveTicketItemPerCount(dungeonKey, playCount)) return false;
  const DungeonInfo& dungeon = *DungeonDataInfoSystem::GetDungeonInfo(dungeonKey);
  int64_t& points = DungeonRecordSystem::GetDungeonPlayData(dungeonKey).DailyChargePoint;
  const int64_t price = PriceOf(dungeon, playCount), byPoints = std::clamp<int64_t>(points, 0, price);
  points -= byPoints;
  if (price > byPoints)
    ItemUseInventorySystem::OnUseItemFromInventory(dungeon.Need_Entrance_Ticket_Item_Key, price - byPoints);
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
  return true;
}

Missing DungeonCheckSystem::MissingForPlay(std::string_view dungeonKey, int playCount) {
  return IsHaveTicketItemPerCount(dungeonKey, playCount) ? "" : "Lang_Default_UI_Not_Enough_Ticket";
}

Missing DungeonQuickPlaySystem::MissingForQuickPlay(std::string_view dungeonKey, int playCount) {
  if (const Missing ticket = DungeonCheckSystem::MissingForPlay(dungeonKey, playCount)) return ticket;
  return SweptChapter(dungeonKey) ? "" : "Lang_Content_Dungeon_Alert_Not_Yet_Clear";
}

void DungeonQuickPlaySystem::OnQuickPlay(std::string_view dungeonKey, int playCount) {
  if (ButtonExtension::IsRefused(MissingForQuickPlay(dungeonKey, playCount))) return;
  const DungeonChapterInfo* chapter = SweptChapter(dungeonKey);
  DungeonTicketSystem::OnUseTicketPerCount(dungeonKey, playCount);
  const ItemList rewards = ItemMultipleSystem::GetMultipleAddList(
      ItemPackSystem::GetItemPackList(chapter->Clear_Reward_Pack_Key), playCount);
  ItemToInventorySystem::OnAddItemListToInventory(rewards);
  Alert::ItemGet::ToastPop(rewards);
  QuestTracker::Set(QuestConditionTargetEnum::Content_Dungeon_Count, playCount, QuestAddType::Add);
}

}  // namespace Tessera
