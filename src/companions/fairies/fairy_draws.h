// Summons fairies for rubies or diamonds. The summoned fairies are paid for, added to the inventory and saved
// in one step, before anything is shown.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "core/screens/alert.h"
#include "engine/enum_names.h"
#include "items/price.h"

namespace Tessera {

// The two kinds of summon. Their names are also the keys in PetFairyGachaInfoDic.
NAMED_ENUM(PetFairyGachaInfoKeyEnum, Pet_Dia_Gacha, Pet_Ruby_Gacha)

// These functions only pick fairies, each independently and by weight. They take no payment and add nothing
// to the inventory.
namespace PetFairyGachaSystem {
std::vector<std::string> GetPickGachaItemList(int count);
}  // namespace PetFairyGachaSystem
namespace PetFairyDiaGachaSystem {
std::vector<std::string> GetPickDiaGachaItemList(int count);
}  // namespace PetFairyDiaGachaSystem

namespace PetFairyDrawSystem {
Price GetPrice(PetFairyGachaInfoKeyEnum gacha, int count);
// Returns the keys of the summoned fairies. If the player can't pay or has no room for them, shows a notice
// and returns an empty list.
std::vector<std::string> OnPlayGacha(PetFairyGachaInfoKeyEnum gacha, int count);
// Returns the chance of each tier.
std::vector<PopupItem> GetChances(PetFairyGachaInfoKeyEnum gacha);
}  // namespace PetFairyDrawSystem

}  // namespace Tessera
