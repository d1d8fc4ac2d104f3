// Looks up names, pictures and grades in the item table. Pictures are returned as paths.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "items/item_table.h"

namespace Tessera {

// Most of these functions report an unknown key and return an empty result.
namespace ItemDataInfoSystem {
// Returns a row of type None if the key is unknown.
const ItemInfo& GetItemInfo(std::string_view itemKey);
std::string GetItemIcon(std::string_view itemKey);
std::string GetItemName(std::string_view itemKey);
std::string GetItemDescByLanguage(std::string_view itemKey);
std::string GetItemDescKey(std::string_view itemKey);
ItemTypeEnum GetItemType(std::string_view itemKey);

int GetItemClassGrade(std::string_view itemKey);
std::string GetClassGradeNameByLanguage(std::string_view itemKey);
std::string GetItemClassGradeTextByGradeLevel(int gradeLevel);
int GetStarGrade(std::string_view itemKey);  // -1 for an unknown item
std::string GetItemStarGradeSprite(int starGrade);
std::string GetItemStarGradeSprite(std::string_view itemKey);

// Returns all items of a type that have this grade and number of stars, in the order of the table.
std::vector<std::string> GetEquipItemByClassAndStar(ItemTypeEnum itemType, int classNum, int starNum);
}  // namespace ItemDataInfoSystem

namespace ItemFrameBackgroundImageSystem {
int GetClassGrade(std::string_view itemKey);  // -1 for an unknown item
std::string GetItemClassBackgroundImage(std::string_view itemKey);
void GetOutBackgroundFrameIcon(std::string_view itemKey, std::string& background, std::string& icon,
                               std::string& frame);
}  // namespace ItemFrameBackgroundImageSystem

namespace ItemCheckSystem {
bool IsRandomBoxTrue(std::string_view itemKey);
}  // namespace ItemCheckSystem

// Shorthands for an item's name and picture. Empty if the item is unknown.
namespace GetWord {
std::string ItemName(std::string_view itemKey);
}
namespace GetSprite {
std::string ItemIcon(std::string_view itemKey);
}

}  // namespace Tessera
