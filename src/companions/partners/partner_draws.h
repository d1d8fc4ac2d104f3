// Summons partners, for soul stones, diamonds or advertisements. A draw is paid, given and on disk in one
// step, and only then shown.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "companions/partners/partner_records.h"
#include "companions/partners/partner_table.h"
#include "engine/enum_names.h"

namespace Tessera {

// The ways to summon; their names are the keys of the table.
NAMED_ENUM(PetSummonKeyEnum, Pet_Summon_Partner_Soul_Stone, Pet_Summon_Partner_Dia)

namespace PetSummonInfoSystem {
const PetSummonInfo* GetPetSummonInfo(std::string_view summonKey);  // an unknown key is reported
}  // namespace PetSummonInfoSystem

namespace PetSummonCheckSystem {
// Whether nobody can summon that many in this way.
bool IsHaveMaxOver(std::string_view summonKey, int count);
bool IsAdGachaDailyLimitOverTrue(std::string_view summonKey);
bool IsAdGachaDelayRemain(std::string_view summonKey);
}  // namespace PetSummonCheckSystem

namespace PetSummonPickSystem {
// By chance, each by itself. Changes nothing; empty when there is nobody to choose from.
std::vector<std::string> GetPickDic(std::string_view summonKey, int count);
}  // namespace PetSummonPickSystem

namespace PetSummonRecordSystem {
const PetSummonCountRowData* GetSummonCountDataOrNull(std::string_view summonKey);
int GetAdDailySummonCount(std::string_view summonKey);
void OnSetAdGachaPlaySummonCount(std::string_view summonKey);
}  // namespace PetSummonRecordSystem

namespace PetSummonDrawSystem {
// Who came; empty after a refusal, which the player hears.
std::vector<std::string> OnPaidDraw(std::string_view summonKey, int count);
// For an advertisement that was watched.
std::vector<std::string> OnAdDraw(std::string_view summonKey);
}  // namespace PetSummonDrawSystem

// Summons for an advertisement are given anew each day.
void ResetDailySummons();

}  // namespace Tessera
