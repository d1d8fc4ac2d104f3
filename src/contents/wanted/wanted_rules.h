// The missions against the wanted bosses. They form one sequence across all castles: only the next mission
// can be played, and each can be won once.
#pragma once

#include <string>
#include <string_view>

namespace Tessera {

struct WantedAreaRowData;
struct WantedInfo;

// The castle and mission selected on the screen.
struct WantedChoice {
  std::string SelectedWantedAreaKey;
  int SelectedWantedMissionIndex = 0;
};

namespace WantedDataInfoSystem {
int GetMissionLevelMax();
// Both return nullptr and report an error if there is no such row.
const WantedAreaRowData* GetWantedMissionInfo(int missionLevel);
const WantedInfo* GetWantedInfo(std::string_view castleKey);
// The next mission to play, or nullptr if all are won.
const WantedAreaRowData* GetCurrentMission();
// The castle of the next mission, or the last castle if all missions are won.
std::string_view GetCurrentCastleKey();
const WantedAreaRowData* GetCastleData(std::string_view castleKey, int index);
bool IsOpenConditionPass(std::string_view castleKey);
bool IsMissionPlay(std::string_view castleKey, int index);
// Selects the next mission on the screen.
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
