// List entries of the fairy screens: a fairy, a stat that it adds, and an item that a level costs or
// dismantling yields.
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
  // Shows a kind of fairy from the catalogue, with its initial tier.
  void ShowKind(std::string_view fairyKey);
  void OnSelected(bool isSelected);

  std::string ItemFairyKey;
  int FairyId = 0;  // 0 for a kind of fairy from the catalogue

 private:
  void ShowTier(int tierLevel);
};

struct FairyLine {
  std::string titleKey;  // heading above this line; empty if the previous heading still applies
  StatValueData stat;
};
// Returns all stats that a fairy with these values adds, under their headings.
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

  // Makes a tap show the item's details. Call once.
  void OnInit();
  void Show(const ItemInventoryData& line);

  std::string ItemKey;
};

}  // namespace Tessera
