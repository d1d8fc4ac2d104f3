#include "events/novice/novice_rules.h"

#include <algorithm>
#include <cmath>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "core/data/find_or_report.h"
#include "core/text/get_word.h"
#include "events/event_records.h"
#include "events/event_table.h"
#include "items/item_adding.h"
#include "items/item_packs.h"
#include "quests/quest_info.h"

namespace Tessera {

namespace {

std::vector<std::string>& Claimed() {
  return GetData::PlayerEventData()->EventNoviceClaimList;
}

double Count(QuestConditionTargetEnum target) {
  return QuestAccumulateRecordSystem::GetAccumulateData(target);
}

}  // namespace

bool EventNoviceCheckSystem::IsEventAllClear() {
  const EventSTO& table = EventSTO::GetInstance();
  // Ignores claimed missions that are no longer in the table. Otherwise the event would end before all
  // current missions are claimed.
  const auto isThere = [&](const std::string& key) { return table.EventNoviceConditionInfoDic.Has(key); };
  return std::ranges::count_if(Claimed(), isThere) >= table.EventNoviceAllClearCount;
}
bool EventNoviceCheckSystem::IsEventCleared(std::string_view missionKey) {
  return std::ranges::find(Claimed(), missionKey) != Claimed().end();
}
bool EventNoviceCheckSystem::IsConditionPass(std::string_view missionKey, EventNoviceConditionEnum type) {
  const EventNoviceConditionInfo* mission = EventNoviceInfoSystem::GetConditionInfo(missionKey);
  return mission && type != EventNoviceConditionEnum::None &&
         EventNoviceInfoSystem::GetCurrentValue(type) >= mission->Condition_Count;
}

const EventNoviceConditionInfo* EventNoviceInfoSystem::GetConditionInfo(std::string_view missionKey) {
  return FindOrReport(EventSTO::GetInstance().EventNoviceConditionInfoDic, missionKey,
                      "GetConditionInfo Key Fault : ");
}
const EventNoviceInfo* EventNoviceInfoSystem::GetNoviceEventInfo(std::string_view groupKey) {
  return FindOrReport(EventSTO::GetInstance().EventNoviceInfoDic, groupKey, "GetEventInfo Key Fault : ");
}

double EventNoviceInfoSystem::GetCurrentValue(EventNoviceConditionEnum type) {
  using Target = QuestConditionTargetEnum;
  switch (type) {
    case EventNoviceConditionEnum::Level:
      return GetData::PlayerTitleData()->Level;
    case EventNoviceConditionEnum::BattlePower: {
      const PlayerEntity* hero = WorldManager::GetInstance().PlayerEnt;
      return hero ? hero->BattleDataUse.BattlePower : 0;
    }
    case EventNoviceConditionEnum::PlayTime:
      return Count(Target::Play_Time_Count);
    case EventNoviceConditionEnum::Summon:
      return Count(Target::Gacha_Equip_Count) + Count(Target::Gacha_Artifact_Count);
    case EventNoviceConditionEnum::EquipmentLevel:
      return Count(Target::Equip_Upgrade_Count);
    case EventNoviceConditionEnum::SkillLevel:
      return Count(Target::Skill_Up_Count);
    case EventNoviceConditionEnum::ClassLevel:
      return GetData::PlayerTitleData()->ClassGradeLevel;
    case EventNoviceConditionEnum::None:
      break;
  }
  return 0;
}

std::string EventNoviceInfoSystem::GetGoalText(EventNoviceConditionEnum type, double value) {
  if (type == EventNoviceConditionEnum::BattlePower) return GetWord::ShortNumber(value);
  return std::to_string(std::llround(type == EventNoviceConditionEnum::PlayTime ? value / 60 : value));
}

std::optional<ItemList> EventNoviceRecordSystem::OnClaim(std::string_view missionKey) {
  const EventNoviceConditionInfo* mission = EventNoviceInfoSystem::GetConditionInfo(missionKey);
  const EventNoviceInfo* group =
      mission ? EventNoviceInfoSystem::GetNoviceEventInfo(mission->Info_Key) : nullptr;
  if (!group || EventNoviceCheckSystem::IsEventCleared(missionKey) ||
      !EventNoviceCheckSystem::IsConditionPass(missionKey, group->Condition_Type))
    return std::nullopt;
  Claimed().emplace_back(missionKey);
  ItemList reward = ItemPackSystem::GetItemPackList(mission->Reward_Key);
  ItemToInventorySystem::OnAddItemListToInventory(reward);
  ServerManager::GetInstance().EventLogSys.OnEventNoviceClaim(missionKey);
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
  return reward;
}

}  // namespace Tessera
