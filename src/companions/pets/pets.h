// The player's pets, one of each kind. Treats raise a pet's level up to the cap of its class, then it grows
// into the next. All that are held make the hero stronger; up to three follow him, each in a slot, and add
// more.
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
const PetInfo* GetPetInfo(std::string_view petKey);  // an unknown key is reported
// nullptr when it isn't there.
ItemInventoryData* GetPetInventoryData(std::string_view petKey);
int GetPetLevel(std::string_view petKey);

// What a class brings and costs; nullptr when the table has no such class.
const PetUpgradeRowData* GetUpgradeInfo(std::string_view petKey, int classLevel);
// Of the class that the pet has reached, or nullptr.
const PetUpgradeRowData* GetPetUpgradeInfo(std::string_view petKey);
// The same, with the first class for a pet that isn't held.
const PetUpgradeRowData* GetCurrentUpgradeInfo(std::string_view petKey);

std::string GetPetStarGradeSprite(std::string_view petKey);  // "" when it isn't held
// They change with its third class.
std::string GetPetProfileIcon(std::string_view petKey);
std::string GetPetPicture(std::string_view petKey);
std::string GetPetMovePicture(std::string_view petKey);

const StatInfoData* GetEquipStatInfo(std::string_view petKey);
std::vector<const StatInfoData*> GetEndowmentStatList(std::string_view petKey);  // one for each class

// Slots 0 to 2 with the keys of who follows the hero, "" for a free one.
OrderedMap<int, std::string>& GetEquipPetArray();
std::string GetEquipPetKeyInArray(int slotNo);

const PetMakerInfo* GetMakeInfo(std::string_view exchangeKey);
// More than anybody holds when the recipe doesn't name the item.
int64_t GetExchangeNeedAmount(std::string_view exchangeKey, std::string_view recipeItemKey);

const PetRouletteInfo& GetRouletteInfo();
const PetRouletteRewardRowData& GetPickRouletteRewardData();  // drawn by weight
}  // namespace PetDataInfoSystem

// A pet that isn't held has nothing more to reach: it counts as grown up.
namespace PetCheckSystem {
bool IsHave(std::string_view petKey);
bool IsEquip(std::string_view petKey);
bool IsEquipSlotFull();

bool IsNextStepLevelUpgradeTrue(std::string_view petKey);
bool IsNextStepClassUpgradeTrue(std::string_view petKey);
bool IsMaxLevel(std::string_view petKey);      // of its class
bool IsFullMaxLevel(std::string_view petKey);  // of all classes
bool IsMaxClassLevel(std::string_view petKey);

// Whether the recipe makes something that one has only once, and it is there. So is what nobody can make.
bool IsOnceThenHave(std::string_view makerKey);
}  // namespace PetCheckSystem

// Only the records: whoever changes them also renews the strength and calls or sends away the pet. Mark and
// slot belong together.
namespace PetEquipSystem {
void OnEquipToInventory(std::string_view petKey);
void OnEquipToSlotData(std::string_view petKey);  // the first free slot
void OnUnEquipToInventory(std::string_view petKey);
void OnUnEquipToSlotData(std::string_view petKey);
}  // namespace PetEquipSystem

namespace PetEquipClearSystem {
void OnSlotAllClear();
void OnEquipAllClear();
}  // namespace PetEquipClearSystem

// One step each, unasked and unpaid.
namespace PetLevelUpgradeSystem {
void OnLevelUp(std::string_view petKey);
}  // namespace PetLevelUpgradeSystem

namespace PetClassUpgradeSystem {
void OnClassUpAndLevelReset(std::string_view petKey);  // the level stays
}  // namespace PetClassUpgradeSystem

namespace PetFoodPlaySystem {
// Mixes blanks into the rewards of many plays, up to so many lines. The last line stays the last.
// The reward popup leaves the blanks out.
void OnRewardListInsertBlank(ItemList& rewardList, size_t count);
}  // namespace PetFoodPlaySystem

}  // namespace Tessera
