// What the item table says: names, pictures and grades. Pictures are given by their paths.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "items/item_table.h"

namespace Tessera {

// Unknown keys are reported and give an empty answer.
namespace ItemDataInfoSystem {
// A row of type None when the key is unknown.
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

// What a draw of equipment chooses from, in the order of the table.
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

// Short ways to an item's name and picture; empty for an unknown item.
namespace GetWord {
std::string ItemName(std::string_view itemKey);
}
namespace GetSprite {
std::string ItemIcon(std::string_view itemKey);
}

}  // namespace Tessera
