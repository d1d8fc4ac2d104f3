// The entries of the album screen: lands, the pages of their monsters, and products with their recipes.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "engine/canvas/ui_base.h"
#include "engine/ordered_map.h"
#include "items/item_records.h"

namespace Tessera {

// The heading of a land, with the number of its pages that have at least level 1.
class CollectionLandSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "CollectionLandSlotUI";
  WIDGETS(TextEnum, Set_Land_Name, Set_Land_Count)
  WIDGETS(ImageEnum, Set_Land_Fill)

  void Show(std::string_view name, int begun, int all);
};

// A monster and its trophy. The monster is a shadow while its page has level 0 and the player has none of the
// trophies.
class CollectionMaterialSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "CollectionMaterialSlotUI";
  WIDGETS(ButtonEnum, Button_Info_Win)
  WIDGETS(TextEnum, Set_Item_Name, Set_Item_Level, Set_Effect, Set_Item_Amount)
  WIDGETS(ImageEnum, Set_Ground, Set_Monster_Icon, Set_Item_Icon, Set_Amount_Fill)
  WIDGETS(GetObjectEnum, Get_New_Icon)

  void OnInit(std::string_view key);
  void OnRefreshUI();

  std::string MaterialKey;
};

class CollectionMakeProductRecipeItemSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "CollectionMakeProductRecipeItemSlotUI";
  WIDGETS(ButtonEnum, Button_Item_Info)
  WIDGETS(TextEnum, Set_Amount, Set_Item_Name)
  WIDGETS(ImageEnum, Set_Item_Background, Set_Icon, Set_Item_Frame)

  void OnInit(std::string_view key, int64_t amount);
  void OnRefreshUI();

  std::string ItemKey;
  int64_t ItemAmount = 0;
};

// A treasure or a product for the inventory, with its recipe.
class CollectionMakeProductSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "CollectionMakeProductSlotUI";
  WIDGETS(ButtonEnum, Button_Product_Make, Button_Product_Info)
  WIDGETS(TextEnum, Set_Lang_Collection_Make_Product_Slot_UI_Button_Product_Make, Set_Product_Name,
          Set_Product_Description, Set_Product_Level_Or_Amount)
  WIDGETS(ImageEnum, Set_Ground, Set_Product_Icon)
  WIDGETS(SlotContentEnum, Slot_Content_Recipe_List)
  WIDGETS(GetObjectEnum, Get_New_Icon)

  void OnInit(std::string_view key, const ItemList& recipe);
  void OnRefreshUI(std::string_view levelOrAmount, std::string_view description, bool isMakePossible);

  std::string ItemKey;
  OrderedMap<std::string, CollectionMakeProductRecipeItemSlotUIEntity*> RecipeSlotDic;
};

}  // namespace Tessera
