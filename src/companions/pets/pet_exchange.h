// The tab with the recipes for pets, treats and lucky leaves.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/canvas/ui_base.h"
#include "engine/ordered_map.h"

namespace Tessera {

class PetUIManager;

class PetExchangeRecipeItemSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PetExchangeRecipeItemSlotUI";
  WIDGETS(ButtonEnum, Button_Item_Info)
  WIDGETS(TextEnum, Set_Need_Amount)
  WIDGETS(ImageEnum, Set_Item_Background, Set_Item_Icon)

  void OnInit(std::string_view key);
  void OnRefresh(std::string_view makerKey);

  std::string ItemKey;
};

class PetExchangeRecipeSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PetExchangeRecipeSlotUI";
  WIDGETS(ButtonEnum, Button_Make)
  WIDGETS(TextEnum, Set_Pet_Name, Set_Lang_Pet_Exchange_Recipe_Slot_UI_Button_Make)
  WIDGETS(ImageEnum, Set_Pet_Ground, Set_Pet_Icon)
  WIDGETS(SlotContentEnum, Slot_Content_Recipe)

  void OnInit(std::string_view slotKey);
  void OnRefresh();

  std::string MakerKey;
  std::vector<PetExchangeRecipeItemSlotUIEntity*> RecipeItemSlotList;
};

class ExchangeContentUISystem {
 public:
  explicit ExchangeContentUISystem(PetUIManager& screen) : screen_(screen) {}

  void OnInit();
  void OnRefreshUI();
  void OnPetExchangeMakeButtonClick(std::string_view makerKey);

  OrderedMap<std::string, PetExchangeRecipeSlotUIEntity*> ExchangeRecipeDic;

 private:
  PetUIManager& screen_;
};

}  // namespace Tessera
