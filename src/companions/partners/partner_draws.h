// Summons partners for soul stones, diamonds or advertisements. The summoned partners are paid for, added to
// the inventory and saved in one step, before anything is shown.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "companions/partners/partner_records.h"
#include "companions/partners/partner_table.h"
#include "engine/enum_names.h"

namespace Tessera {

// The kinds of summon. Their names are also the keys in the table PetSummonSTO.
NAMED_ENUM(PetSummonKeyEnum, Pet_Summon_Partner_Soul_Stone, Pet_Summon_Partner_Dia)

namespace PetSummonInfoSystem {
const PetSummonInfo* GetPetSummonInfo(std::string_view summonKey);  // an unknown key is reported
}  // namespace PetSummonInfoSystem

namespace PetSummonCheckSystem {
// True if there is no such kind of summon, or if it can't summon `count` partners at once.
bool IsHaveMaxOver(std::string_view summonKey, int count);
bool IsAdGachaDailyLimitOverTrue(std::string_view summonKey);
bool IsAdGachaDelayRemain(std::string_view summonKey);
}  // namespace PetSummonCheckSystem

namespace PetSummonPickSystem {
// Picks partners by weight, each independently. Changes nothing. Empty if the key is unknown.
std::vector<std::string> GetPickDic(std::string_view summonKey, int count);
}  // namespace PetSummonPickSystem

namespace PetSummonRecordSystem {
const PetSummonCountRowData* GetSummonCountDataOrNull(std::string_view summonKey);
int GetAdDailySummonCount(std::string_view summonKey);
void OnSetAdGachaPlaySummonCount(std::string_view summonKey);
}  // namespace PetSummonRecordSystem

namespace PetSummonDrawSystem {
// Returns the keys of the summoned partners. If the summon is refused, shows a notice and returns an empty
// list.
std::vector<std::string> OnPaidDraw(std::string_view summonKey, int count);
// Summons partners after the player has watched an advertisement.
std::vector<std::string> OnAdDraw(std::string_view summonKey);
}  // namespace PetSummonDrawSystem

// Resets the daily counts of summons for advertisements, and the waits between them.
void ResetDailySummons();

}  // namespace Tessera
