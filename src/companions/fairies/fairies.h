// The player's fairies. Each is one of her own, with a number that never comes back: two of a kind can differ
// in all but their name. Operations that take a number take that of a fairy who is there, unless they say
// otherwise.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "companions/fairies/fairy_table.h"
#include "engine/enum_names.h"
#include "items/item_records.h"

namespace Tessera {

// From the rarest on, numbered from 1.
NAMED_ENUM(FairyTierEnum, None, LR, UR, SSR, SR, R, N)

using FairyList = std::vector<const ItemInventoryData*>;

namespace PetFairyDataInfoSystem {
// nullptr when nobody has that number.
ItemInventoryData* GetPetFairyInventoryData(int fairyId);
// All, in the order in which they came.
FairyList GetFairyList();
int GetFairyHaveAmount();

// Unknown keys are reported: there is no row then, and a tier without one has caps of 0.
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
// Neither worn nor locked: she may go, or help another to grow.
bool IsFree(const ItemInventoryData& fairy);
bool IsEquipFull();
// Whether one of her kind, maybe herself, is beside the hero.
bool IsAlreadyEquipItemKey(int fairyId);
bool IsInventoryMaxAfterGacha(int count);

bool IsMaxLevel(int fairyId);
bool IsPromoteMax(int fairyId);
bool IsEnchantLevelMax(int fairyId);
// From SR on.
bool IsEnchantTargetLevelPass(int fairyId);
}  // namespace PetFairyCheckSystem

// Fairies who are alike stay as they stood.
namespace PetFairySortSystem {
FairyList GetSortDefaultByTierEnchantLevel(FairyList fairies);
FairyList GetSortAscByTier(FairyList fairies);  // the commonest first
FairyList GetSortByEnchantLevel(FairyList fairies);
FairyList GetSortByLevel(FairyList fairies);
FairyList GetSortFairyId(FairyList fairies);
}  // namespace PetFairySortSystem

namespace PetFairyToInventorySystem {
void OnAddItemListToInventory(const std::vector<std::string>& fairyKeys);
}  // namespace PetFairyToInventorySystem

namespace PetFairyUseInventorySystem {
// She goes for good; nothing happens when nobody has that number.
void OnUseFairy(int fairyId);
}  // namespace PetFairyUseInventorySystem

// Beside the hero a fairy adds to his strength, and can be seen.
namespace PetFairyEquipSystem {
// Refuses a fourth, whom the player hears of, and a second of the same kind.
bool OnFairyEquip(int fairyId);
void OnFairyUnEquip(int fairyId);
// After anything that changes what the fairies beside him add.
void OnStrengthChanged();
}  // namespace PetFairyEquipSystem

}  // namespace Tessera
