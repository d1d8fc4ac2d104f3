// The player's fairies. Each has its own id, because fairies of the same kind can differ in tier, level and
// enchantment. Ids are never reused.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "companions/fairies/fairy_table.h"
#include "engine/enum_names.h"
#include "items/item_records.h"

namespace Tessera {

// Rarest first, so LR is 1 and N is 6.
NAMED_ENUM(FairyTierEnum, None, LR, UR, SSR, SR, R, N)

using FairyList = std::vector<const ItemInventoryData*>;

namespace PetFairyDataInfoSystem {
// Returns nullptr if no fairy has this id.
ItemInventoryData* GetPetFairyInventoryData(int fairyId);
// Returns all fairies, oldest first.
FairyList GetFairyList();
int GetFairyHaveAmount();

// These functions report an unknown key or tier. GetFairyInfo then returns nullptr, GetFairyStartTier returns
// tier N, and the other two return an empty row.
const PetFairyInfo* GetFairyInfo(std::string_view fairyKey);
PetFairyTierInfo GetFairyTierInfo(int tier);
const PetFairyGachaInfo& GetFairyGachaInfo(std::string_view gachaKey);
int GetFairyStartTier(std::string_view fairyKey);

std::string GetPetFairyTierNameByTierLevel(int tierLevel);
std::string GetFullProfileImage(std::string_view fairyKey);
std::string GetPetFairyFamilyIcon(std::string_view fairyKey);
}  // namespace PetFairyDataInfoSystem

namespace PetFairyCheckSystem {
bool IsHavePetFairy(int fairyId);
// True if the fairy is neither equipped nor locked, so that it may be dismantled or used to upgrade another.
bool IsExpendable(const ItemInventoryData& fairy);
bool IsEquipFull();
// Whether this fairy or another one of the same kind is equipped.
bool IsAlreadyEquipItemKey(int fairyId);
bool IsInventoryMaxAfterGacha(int count);

bool IsMaxLevel(int fairyId);
bool IsPromoteMax(int fairyId);
bool IsEnchantLevelMax(int fairyId);
// True if the fairy's tier is SR or rarer.
bool IsEnchantTargetLevelPass(int fairyId);
}  // namespace PetFairyCheckSystem

// Fairies that compare equal keep their order.
namespace PetFairySortSystem {
FairyList GetSortDefaultByTierEnchantLevel(FairyList fairies);
FairyList GetSortAscByTier(FairyList fairies);  // most common tier first
FairyList GetSortByEnchantLevel(FairyList fairies);
FairyList GetSortByLevel(FairyList fairies);
FairyList GetSortFairyId(FairyList fairies);
}  // namespace PetFairySortSystem

namespace PetFairyToInventorySystem {
void OnAddItemListToInventory(const std::vector<std::string>& fairyKeys);
}  // namespace PetFairyToInventorySystem

namespace PetFairyUseInventorySystem {
// Removes the fairy for good. Does nothing if no fairy has this id.
void OnUseFairy(int fairyId);
}  // namespace PetFairyUseInventorySystem

// Equipped fairies fly beside the hero and make him stronger.
namespace PetFairyEquipSystem {
// Returns false if the fairy can't be equipped. If three fairies are equipped already, a notice says so.
// There is no notice if one of the same kind is equipped.
bool OnFairyEquip(int fairyId);
void OnFairyUnEquip(int fairyId);
// Recalculates the stats that equipped fairies add to the hero. Call after a fairy was upgraded.
void OnStrengthChanged();
}  // namespace PetFairyEquipSystem

}  // namespace Tessera
