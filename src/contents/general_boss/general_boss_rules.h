// The boss of the month. The more damage the player deals in one fight, the more steps he reaches, and each
// step pays a reward once. The record and the steps are reset every month, by the server's clock.
#pragma once

#include <cstdint>
#include <string>

#include "items/item_records.h"

namespace Tessera {

struct GeneralBossInfo;

namespace ContentGeneralBossSystem {
const GeneralBossInfo* GetGeneralBossInfo();  // nullptr if the table is empty

double GetMyBestRecord();
bool IsNewBestRecord();  // whether the current fight has beaten the record
void OnSetNewBestRecord();

int GetNextStepLevel();
double GetGoalDamage(int step);
double GetNextGoalDamage();
int64_t GetNextRewardAmount();
std::string GetRewardIcon();
ItemList GetNextRewardItemList();
bool IsRewardClaimTrue();    // the record is higher than the next goal
ItemList OnClaimNextStep();  // returns the reward; empty if IsRewardClaimTrue() is false
}  // namespace ContentGeneralBossSystem

namespace GeneralBossCheckSystem {
bool IsChangeMonth();  // whether the record is from an earlier month
}  // namespace GeneralBossCheckSystem

}  // namespace Tessera
