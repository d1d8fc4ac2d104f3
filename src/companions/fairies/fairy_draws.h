// Calls fairies, for rubies or diamonds. A draw is paid, given and on disk in one step, and only then shown.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "core/screens/alert.h"
#include "engine/enum_names.h"
#include "items/price.h"

namespace Tessera {

// The two ways to call; their names are the keys of the table.
NAMED_ENUM(PetFairyGachaInfoKeyEnum, Pet_Dia_Gacha, Pet_Ruby_Gacha)

// Each draw by itself, by weight. Changes nothing.
namespace PetFairyGachaSystem {
std::vector<std::string> GetPickGachaItemList(int count);
}  // namespace PetFairyGachaSystem
namespace PetFairyDiaGachaSystem {
std::vector<std::string> GetPickDiaGachaItemList(int count);
}  // namespace PetFairyDiaGachaSystem

namespace PetFairyDrawSystem {
Price GetPrice(PetFairyGachaInfoKeyEnum gacha, int count);
// Who came; empty after a refusal, which the player hears.
std::vector<std::string> OnPlayGacha(PetFairyGachaInfoKeyEnum gacha, int count);
// Of each tier.
std::vector<ShownThing> GetChances(PetFairyGachaInfoKeyEnum gacha);
}  // namespace PetFairyDrawSystem

}  // namespace Tessera
