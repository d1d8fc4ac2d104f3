// The entries of the fairies' screens: a fairy, a line of what she adds, a thing that she needs or leaves.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "companions/fairies/fairy_stats.h"
#include "engine/canvas/ui_base.h"
#include "items/item_records.h"

namespace Tessera {

class PetFairySlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PetFairySlotUI";
  WIDGETS(ButtonEnum, Button_Select)
  WIDGETS(TextEnum, Set_Enchant_Level, Set_Pet_Level, Set_Pet_Tier)
  WIDGETS(ImageEnum, Set_Pet_Background, Set_Pet_Icon)
  WIDGETS(GetObjectEnum, Get_Encahnt_Layer, Get_Selected, Get_Equip, Get_Lock)

  void Show(const ItemInventoryData& fairy);
  // One of the catalogue, as she begins.
  void ShowKind(std::string_view fairyKey);
  void OnSelected(bool isSelected);

  std::string ItemFairyKey;
  int FairyId = 0;  // 0 for a kind

 private:
  void ShowTier(int tierLevel);
};

struct FairyLine {
  std::string titleKey;  // where it and those after it come from; blank where that has been said
  StatValueData stat;
};
// All that a fairy like this adds.
std::vector<FairyLine> AllLinesOf(std::string_view fairyKey, int tierLevel, int level, int enchantLevel);
std::vector<FairyLine> LinesUnder(std::string_view titleKey, const StatValueList& stats);

class PetFairyEffectSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PetFairyEffectSlotUI";
  WIDGETS(TextEnum, Set_Stat_Name, Set_Stat_Value, Set_Title)

  void Show(const FairyLine& line);
};

class PetFairyItemRecipeSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PetFairyItemRecipeSlotUI";
  WIDGETS(ButtonEnum, Button_Item_Info)
  WIDGETS(TextEnum, Set_Need_Amount)
  WIDGETS(ImageEnum, Set_Item_Background, Set_Item_Icon)

  // Once: a tap tells more about the item.
  void OnInit();
  void Show(const ItemInventoryData& line);

  std::string ItemKey;
};

}  // namespace Tessera
