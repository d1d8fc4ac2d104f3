#include "contents/wanted/wanted_rules.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "battle/stage/progress_records.h"
#include "contents/content_records.h"
#include "contents/content_table.h"
#include "core/data/custom_log.h"
#include "engine/run_data.h"

namespace Tessera {

namespace {

int& ClearMissionLevel() {
  return GetData::PlayerContentData()->wantedRecordUseData->ClearMissionLevel;
}

template <class Test>
const WantedAreaRowData* FindMission(Test test) {
  for (const auto& [key, mission] : ContentSTO::GetInstance().WantedAreaDic)
    if (test(mission)) return &mission;
  return nullptr;
}

}  // namespace

int WantedDataInfoSystem::GetMissionLevelMax() {
  int last = 0;
  for (const auto& [key, mission] : ContentSTO::GetInstance().WantedAreaDic)
    last = std::max(last, mission.Mission_Level);
  return last;
}

const WantedAreaRowData* WantedDataInfoSystem::GetWantedMissionInfo(int missionLevel) {
  const auto* found =
      FindMission([=](const WantedAreaRowData& mission) { return mission.Mission_Level == missionLevel; });
  if (!found) CustomLog::ErrorStop("GetWantedMissionInfo Fault Key");
  return found;
}

const WantedInfo* WantedDataInfoSystem::GetWantedInfo(std::string_view castleKey) {
  const WantedInfo* castle = ContentSTO::GetInstance().WantedInfoDic.Find(castleKey);
  if (!castle) CustomLog::ErrorStop("GetWantedInfo Fault Key");
  return castle;
}

const WantedAreaRowData* WantedDataInfoSystem::GetCurrentMission() {
  return WantedCheckSystem::IsAllClear() ? nullptr : GetWantedMissionInfo(ClearMissionLevel() + 1);
}

std::string_view WantedDataInfoSystem::GetCurrentCastleKey() {
  const auto* mission = GetWantedMissionInfo(std::min(ClearMissionLevel() + 1, GetMissionLevelMax()));
  return mission ? std::string_view(mission->Info_Key) : "";
}

const WantedAreaRowData* WantedDataInfoSystem::GetCastleData(std::string_view castleKey, int index) {
  return FindMission([=](const WantedAreaRowData& mission) {
    return mission.Info_Key == castleKey && mission.Index_No == index;
  });
}

bool WantedDataInfoSystem::IsOpenConditionPass(std::string_view castleKey) {
  const WantedInfo* castle = GetWantedInfo(castleKey);
  return castle && GetData::PlayerTitleData()->Level >= castle->Open_Level_Condition;
}

bool WantedDataInfoSystem::IsMissionPlay(std::string_view castleKey, int index) {
  const WantedAreaRowData* mission = GetCastleData(castleKey, index);
  return mission && mission->Mission_Level == ClearMissionLevel() + 1;
}

void WantedDataInfoSystem::SetCurrentPlayCastleKeyAndIndex() {
  constexpr int kLastIndex = 10;
  WantedChoice& chosen = RunData<WantedChoice>();
  const WantedAreaRowData* mission = GetCurrentMission();
  chosen.SelectedWantedMissionIndex = mission ? mission->Index_No : kLastIndex;
  if (mission) chosen.SelectedWantedAreaKey = mission->Info_Key;
}

bool WantedCheckSystem::IsClear(const WantedAreaRowData& mission) {
  return mission.Mission_Level <= ClearMissionLevel();
}

bool WantedCheckSystem::IsAllClear() {
  return ClearMissionLevel() >= WantedDataInfoSystem::GetMissionLevelMax();
}

void WantedClearSystem::OnClear() {
  ++ClearMissionLevel();
}

}  // namespace Tessera
