#include "growth/collection/collection_slots.h"

#include "battle/monsters/monster_table.h"
#include "core/screens/held_amount.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "engine/scene_object.h"
#include "growth/collection/collection_materials.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/popups/consume_item_popup.h"
#include "items/popups/item_look.h"

namespace Tessera {

// --- The album

void CollectionLandSlotUIEntity::Show(std::string_view name, int begun, int all) {
  TextUIDic[TextEnum::Set_Land_Name].Set(name);
  TextUIDic[TextEnum::Set_Land_Count].Set(std::to_string(begun) + "/" + std::to_string(all));
  ImageUIic[ImageEnum::Set_Land_Fill].SetFill(double(begun) / all);
}

void CollectionMaterialSlotUIEntity::OnInit(std::string_view key) {
  MaterialKey = key;
  const MonsterInfo* monster =
      MonsterDataInfoSystem::GetMonsterInfo(CollectionDataInfoSystem::GetMaterialInfo(key)->Drop_Monster_Key);
  if (monster) ImageUIic[ImageEnum::Set_Monster_Icon].Set(monster->Monster_Image_Address + "/Small");
  ImageUIic[ImageEnum::Set_Ground].Set(GradeBackground("Kit/Tile_", key));
  ImageUIic[ImageEnum::Set_Item_Icon].Set(GetSprite::ItemIcon(key));
  TextUIDic[TextEnum::Set_Item_Name].Set(GetWord::ItemName(key));
}

void CollectionMaterialSlotUIEntity::OnRefreshUI() {
  const int level = CollectionDataInfoSystem::GetMaterialLevel(MaterialKey);
  const bool isMax = CollectionCheckSystem::IsMaxLevel(MaterialKey);
  const int64_t held = ItemGetInventorySystem::GetItemAmount(MaterialKey);
  const int64_t need = CollectionMaterialUpgradeSystem::GetMaterialUpgradeNeedAmount(MaterialKey, level);

  constexpr Colour kWhite{1, 1, 1, 1}, kShadow{.34f, .24f, .52f, 1};
  ImageUIic[ImageEnum::Set_Monster_Icon].SetColour(level == 0 && held == 0 ? kShadow : kWhite);
  TextUIDic[TextEnum::Set_Item_Level].Set(GetWord::Key("Lang_Default_UI_Level_N", {std::to_string(level)}));
  TextUIDic[TextEnum::Set_Effect].Set(CollectionDataInfoSystem::GetStatDescription(MaterialKey, level));

  Text& amount = TextUIDic[TextEnum::Set_Item_Amount];
  amount.Set(isMax ? GetWord::Key("Lang_Default_UI_Max")
                   : NumberSystem::HeldOfNeeded(held, need, HeldForm::Short));
  amount.SetColour(!isMax && held >= need ? kEnough : kTooFew);
  ImageUIic[ImageEnum::Set_Amount_Fill].SetFill(isMax ? 1 : std::min(1., double(held) / double(need)));
  GetObjectUIDic[GetObjectEnum::Get_New_Icon].SetActive(!isMax && held >= need);
}

// --- Treasures and products for the inventory

void CollectionMakeProductRecipeItemSlotUIEntity::OnInit(std::string_view key, int64_t amount) {
  ItemKey = key;
  ItemAmount = amount;
  ShowFramedItem(key, ImageUIic[ImageEnum::Set_Item_Background], ImageUIic[ImageEnum::Set_Icon],
                 ImageUIic[ImageEnum::Set_Item_Frame]);
  TextUIDic[TextEnum::Set_Item_Name].Set(GetWord::ItemName(key));
  ButtonUIDic[ButtonEnum::Button_Item_Info].OnClick.Add(
      [this] { Screen<ConsumeItemPopupUIManager>().OnOpenUI(ItemKey, true); });
}

void CollectionMakeProductRecipeItemSlotUIEntity::OnRefreshUI() {
  const int64_t held = ItemGetInventorySystem::GetItemAmount(ItemKey);
  ShowHeldOfNeeded(TextUIDic[TextEnum::Set_Amount], held, ItemAmount, HeldForm::Short);
}

void CollectionMakeProductSlotUIEntity::OnInit(std::string_view key, const ItemList& recipe) {
  ItemKey = key;
  SetKeyTexts(*this);
  TextUIDic[TextEnum::Set_Product_Name].Set(GetWord::ItemName(key));
  ImageUIic[ImageEnum::Set_Product_Icon].Set(GetSprite::ItemIcon(key));
  ImageUIic[ImageEnum::Set_Ground].Set(GradeBackground("Kit/Stage_", key));
  ButtonUIDic[ButtonEnum::Button_Product_Info].OnClick.Add(
      [this] { Screen<ConsumeItemPopupUIManager>().OnOpenUI(ItemKey, true); });
  for (const ItemInventoryData& item : recipe) {
    auto& line = SlotUISystem::GetSlotToContent<CollectionMakeProductRecipeItemSlotUIEntity>(
        SlotContentUIDic[SlotContentEnum::Slot_Content_Recipe_List]);
    line.OnInit(item.ItemKey, item.Amount);
    RecipeSlotDic[item.ItemKey] = &line;
  }
}

void CollectionMakeProductSlotUIEntity::OnRefreshUI(std::string_view levelOrAmount,
                                                    std::string_view description, bool isMakePossible) {
  TextUIDic[TextEnum::Set_Product_Level_Or_Amount].Set(levelOrAmount);
  TextUIDic[TextEnum::Set_Product_Description].Set(description);
  GetObjectUIDic[GetObjectEnum::Get_New_Icon].SetActive(isMakePossible);
  for (const auto& [key, line] : RecipeSlotDic) line->OnRefreshUI();
}

}  // namespace Tessera
