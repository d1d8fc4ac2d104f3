// Class cards: each class that the player reaches opens one. A reroll gives new stats to the open cards of
// the chosen preset. It skips locked cards, but each of them raises the price. Only the cards of the chosen
// preset add to the hero's stats.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

#include "core/screens/alert.h"
#include "engine/vec2.h"
#include "growth/abilities/ability_tables.h"
#include "growth/growth_records.h"
#include "items/price.h"

namespace Tessera {

namespace AbilityClassGradeDataInfoSystem {
// Returns the card of a class in the chosen preset, and creates it if necessary. Returns nullptr and logs a
// warning if the preset doesn't exist.
ClassCardRowData* GetClassCardPresetData(int classLevel);
ClassCardRowData* GetAddNewClassCardDataToDic(int presetNo, int classLevel);
// Reports an unknown key and returns nullptr.
const ClassCardStatInfo* GetClassCardStatInfo(std::string_view cardStatKey);

// --- What a rolled card shows

std::string GetClassCardSetIcon(std::string_view statKey);
std::string GetCardStatExplain(int classLevel);
Colour GetCardStatExplainColor(int classLevel);
// Returns each card's chance and range of values, for the window that lists them.
std::vector<PopupItem> GetChances();

// --- What a reroll costs

int64_t GetResetCardSlotNeedItemAmount();
Price GetClassCardSetNeedItem();
}  // namespace AbilityClassGradeDataInfoSystem

namespace AbilityClassGradeCheckSystem {
bool IsCardLock(int classLevel);
// Also true if no card is open, because there is nothing to reroll.
bool IsAllCardLock();
// Whether the next reroll would replace a stat of grade S or better.
bool IsHaveSetWaitCardForSS();
}  // namespace AbilityClassGradeCheckSystem

namespace AbilityClassGradeCardSettingSystem {
void OnChangePresetProcess(int presetNo);
void OnCardLock(int classLevel);
void OnCardUnLock(int classLevel);
}  // namespace AbilityClassGradeCardSettingSystem

namespace AbilityClassGradeCardStatRandomSystem {
// Rerolls the cards. The caller has to charge the price.
void OnCardAbilityRandomSettingProcess();
void SetStatToCard(int presetNo, int cardSlotKey, std::string_view cardStatKey, double statValue);
}  // namespace AbilityClassGradeCardStatRandomSystem

// Saves on the server after many rerolls, so that good cards aren't lost with the device.
namespace AbilityClassGradeCardResetForceSaveSystem {
void OnCheckAndSave(int64_t diceCount);
}  // namespace AbilityClassGradeCardResetForceSaveSystem

}  // namespace Tessera
