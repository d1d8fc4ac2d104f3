// Class cards: each class that was reached opens one. A reroll gives all open cards of the chosen preset a
// new stat, except those that are locked, and each of these makes it dearer. Only the chosen preset counts.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "engine/vec2.h"
#include "growth/abilities/ability_tables.h"
#include "growth/growth_records.h"
#include "items/price.h"

namespace Tessera {

namespace AbilityClassGradeDataInfoSystem {
// The card that a grade opens in the chosen preset, made when it is first asked for; nullptr and a warning
// when there is no such preset.
ClassCardRowData* GetClassCardPresetData(int classLevel);
ClassCardRowData* GetAddNewClassCardDataToDic(int presetNo, int classLevel);
// nullptr and a report for an unknown key.
const ClassCardStatInfo* GetClassCardStatInfo(std::string_view cardStatKey);

// --- What a rolled card shows

std::string GetClassCardSetIcon(std::string_view statKey);
std::string GetCardStatExplain(int classLevel);
Colour GetCardStatExplainColor(int classLevel);

// --- What a reroll costs

int64_t GetResetCardSlotNeedItemAmount();
Price GetClassCardSetNeedItem();
}  // namespace AbilityClassGradeDataInfoSystem

namespace AbilityClassGradeCheckSystem {
bool IsCardLock(int classLevel);
// Also without an open card: there is nothing to reroll.
bool IsAllCardLock();
// The next reroll would take a card of grade S or better.
bool IsHaveSetWaitCardForSS();
}  // namespace AbilityClassGradeCheckSystem

namespace AbilityClassGradeCardSettingSystem {
void OnChangePresetProcess(int presetNo);
void OnCardLock(int classLevel);
void OnCardUnLock(int classLevel);
}  // namespace AbilityClassGradeCardSettingSystem

namespace AbilityClassGradeCardStatRandomSystem {
// The price is the caller's business.
void OnCardAbilityRandomSettingProcess();
void SetStatToCard(int presetNo, int cardSlotKey, std::string_view cardStatKey, double statValue);
}  // namespace AbilityClassGradeCardStatRandomSystem

// Much luck must not be lost with the device: many rerolls ask for a save on the server.
namespace AbilityClassGradeCardResetForceSaveSystem {
void OnCheckAndSave(int64_t diceCount);
}  // namespace AbilityClassGradeCardResetForceSaveSystem

}  // namespace Tessera
