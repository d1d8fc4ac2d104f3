// The player's pets, at most one of each kind. Treats raise a pet's level up to the maximum of its class.
// Then it can rise to the next class. Every pet that the player has makes the hero stronger. Up to three of
// them follow the hero, each in a slot, and add a further bonus.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

#include "companions/pets/pet_table.h"
#include "items/item_records.h"

namespace Tessera {

struct StatInfoData;

namespace PetDataInfoSystem {
// Returns nullptr and reports an error if the key is unknown.
const PetInfo* GetPetInfo(std::string_view petKey);
// Returns nullptr if the inventory has no such pet.
ItemInventoryData* GetPetInventoryData(std::string_view petKey);
int GetPetLevel(std::string_view petKey);

// Returns the row of a class, with its effect and prices, or nullptr if the table has no such class.
const PetUpgradeRowData* GetUpgradeInfo(std::string_view petKey, int classLevel);
// Returns the row of the pet's current class. nullptr if the player doesn't have the pet, or if the table has
// no such class.
const PetUpgradeRowData* GetPetUpgradeInfo(std::string_view petKey);
// Like GetPetUpgradeInfo, but returns the first class if the player doesn't have the pet.
const PetUpgradeRowData* GetCurrentUpgradeInfo(std::string_view petKey);

std::string GetPetStarGradeSprite(std::string_view petKey);  // "" if the player doesn't have it
// These change when the pet reaches its third class.
std::string GetPetProfileIcon(std::string_view petKey);
std::string GetPetPicture(std::string_view petKey);
std::string GetPetMovePicture(std::string_view petKey);

const StatInfoData* GetEquipStatInfo(std::string_view petKey);
std::vector<const StatInfoData*> GetEndowmentStatList(std::string_view petKey);  // one for each class

// Slots 0 to 2 with the keys of the pets that follow the hero. "" marks an empty slot.
OrderedMap<int, std::string>& GetEquipPetArray();
std::string GetEquipPetKeyInArray(int slotNo);

const PetMakerInfo* GetMakeInfo(std::string_view exchangeKey);
// Returns an unreachable amount if there is no such recipe, or if it doesn't contain the item.
int64_t GetExchangeNeedAmount(std::string_view exchangeKey, std::string_view recipeItemKey);

const PetRouletteInfo& GetRouletteInfo();
const PetRouletteRewardRowData& GetPickRouletteRewardData();  // picked by weight
}  // namespace PetDataInfoSystem

// A pet that the player doesn't have counts as having reached every maximum.
namespace PetCheckSystem {
bool IsHave(std::string_view petKey);
bool IsEquip(std::string_view petKey);
bool IsEquipSlotFull();

bool IsNextStepLevelUpgradeTrue(std::string_view petKey);
bool IsNextStepClassUpgradeTrue(std::string_view petKey);
bool IsMaxLevel(std::string_view petKey);      // of its class
bool IsFullMaxLevel(std::string_view petKey);  // of all classes
bool IsMaxClassLevel(std::string_view petKey);

// True if the recipe makes something that the player can have only once and already has. Also true if there
// is no such recipe.
bool IsOnceThenHave(std::string_view makerKey);
}  // namespace PetCheckSystem

// A pet that follows the hero is marked both in its inventory entry and in a slot, so change both. These
// functions change only the records. The caller must also recalculate the hero's stats, and add the pet to
// the world or remove it.
namespace PetEquipSystem {
void OnEquipToInventory(std::string_view petKey);
void OnEquipToSlotData(std::string_view petKey);  // uses the first empty slot
void OnUnEquipToInventory(std::string_view petKey);
void OnUnEquipToSlotData(std::string_view petKey);
}  // namespace PetEquipSystem

namespace PetEquipClearSystem {
void OnSlotAllClear();
void OnEquipAllClear();
}  // namespace PetEquipClearSystem

// OnLevelUp and OnClassUpAndLevelReset raise a pet by one step, without a check or a payment.
namespace PetLevelUpgradeSystem {
void OnLevelUp(std::string_view petKey);
}  // namespace PetLevelUpgradeSystem

namespace PetClassUpgradeSystem {
void OnClassUpAndLevelReset(std::string_view petKey);  // keeps the level, despite its name
}  // namespace PetClassUpgradeSystem

namespace PetFoodPlaySystem {
// Inserts blanks, which stand for plays without a prize, at random places until `rewardList` has `count`
// entries. The last reward stays the last entry. The reward popup doesn't show the blanks.
void OnRewardListInsertBlank(ItemList& rewardList, size_t count);
}  // namespace PetFoodPlaySystem

}  // namespace Tessera
