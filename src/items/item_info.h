// What the item table says: names, pictures and grades. Pictures are given by their paths.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "items/item_table.h"

namespace Tessera {

// Unknown keys are reported and give an empty answer, -1 for numbers.
class ItemDataInfoSystem {
 public:
  // A row of type None when the key is unknown.
  const ItemInfo& GetItemInfo(std::string_view itemKey) const;
  std::string GetItemIcon(std::string_view itemKey) const;
  std::string GetItemName(std::string_view itemKey) const;
  std::string GetItemDescByLanguage(std::string_view itemKey) const;
  std::string GetItemDescKey(std::string_view itemKey) const;
  ItemTypeEnum GetItemType(std::string_view itemKey) const;

  int GetItemClassGrade(std::string_view itemKey) const;
  std::string GetClassGradeNameByLanguage(std::string_view itemKey) const;
  std::string GetItemClassGradeTextByGradeLevel(int gradeLevel) const;
  int GetStarGrade(std::string_view itemKey) const;
  std::string GetItemStarGradeSprite(int starGrade) const;
  std::string GetItemStarGradeSprite(std::string_view itemKey) const;

  // What a draw of equipment chooses from, in the order of the table.
  std::vector<std::string> GetEquipItemByClassAndStar(ItemTypeEnum itemType, int classNum, int starNum) const;

 private:
  const ItemInfo* Find(std::string_view itemKey, std::string_view report) const;
};

class ItemFrameBackgroundImageSystem {
 public:
  int GetClassGrade(std::string_view itemKey) const;
  std::string GetItemClassBackgroundImage(std::string_view itemKey) const;
  std::string GetItemClassFrameImage(std::string_view itemKey) const;
  void GetOutBackgroundFrameIcon(std::string_view itemKey, std::string& background, std::string& icon,
                                 std::string& frame) const;
};

// The stars on the slots of partners.
class ItemStarGradeSystem {
 public:
  std::string GetItemStarSprite(std::string_view itemKey) const;
};

class ItemCheckSystem {
 public:
  bool IsRandomBoxTrue(std::string_view itemKey) const;
};

}  // namespace Tessera
