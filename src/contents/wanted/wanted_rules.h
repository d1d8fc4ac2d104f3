// The missions against the wanted form one chain over all castles: only the next one can be fought, and each
// is won once.
#pragma once

#include <string>
#include <string_view>

namespace Tessera {

struct WantedAreaRowData;
struct WantedInfo;

// On the screen.
struct WantedChoice {
  std::string SelectedWantedAreaKey;
  int SelectedWantedMissionIndex = 0;
};

namespace WantedDataInfoSystem {
int GetMissionLevelMax();
// nullptr for one that isn't there, which is reported.
const WantedAreaRowData* GetWantedMissionInfo(int missionLevel);
const WantedInfo* GetWantedInfo(std::string_view castleKey);
// The mission to fight next; nullptr when all are won.
const WantedAreaRowData* GetCurrentMission();
// Its castle; the last one when all are won.
std::string_view GetCurrentCastleKey();
const WantedAreaRowData* GetCastleData(std::string_view castleKey, int index);
bool IsOpenConditionPass(std::string_view castleKey);
bool IsMissionPlay(std::string_view castleKey, int index);
// Chooses the next mission on the screen.
void SetCurrentPlayCastleKeyAndIndex();
}  // namespace WantedDataInfoSystem

namespace WantedCheckSystem {
bool IsClear(const WantedAreaRowData& mission);
bool IsAllClear();
}  // namespace WantedCheckSystem

namespace WantedClearSystem {
void OnClear();
}  // namespace WantedClearSystem

}  // namespace Tessera
