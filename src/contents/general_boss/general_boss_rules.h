// The boss of the month: whoever deals him more damage reaches higher steps, each of which pays once. The
// record and the steps begin anew with every month of the server.
#pragma once

#include <cstdint>
#include <string>

#include "items/item_records.h"

namespace Tessera {

struct GeneralBossInfo;

namespace ContentGeneralBossSystem {
const GeneralBossInfo* GetGeneralBossInfo();  // nullptr while the table has none

double GetMyBestRecord();
bool IsNewBestRecord();  // of the fight that is being played
void OnSetNewBestRecord();

int GetNextStepLevel();
double GetGoalDamage(int step);
double GetNextGoalDamage();
int64_t GetNextRewardAmount();
std::string GetRewardIcon();
ItemList GetNextRewardItemList();
bool IsRewardClaimTrue();    // the record is higher than the next goal
ItemList OnClaimNextStep();  // nothing when none is reached
}  // namespace ContentGeneralBossSystem

namespace GeneralBossCheckSystem {
bool IsChangeMonth();  // the record is of another one: an earlier, or a wrong clock's
}  // namespace GeneralBossCheckSystem

}  // namespace Tessera
