#include "companions/skins/skin_maker.h"

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "companions/skins/avatar_looks.h"
#include "companions/skins/skin_data.h"
#include "core/screens/alert.h"
#include "core/screens/held_amount.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/popups/item_look.h"
#include "items/popups/item_toasts.h"
#include "items/price.h"

namespace Tessera {

namespace {

bool IsCorrectLevelCondition(const SkinMakerInfo& info) {
  return GetData::PlayerTitleData()->Level >= info.Level_Condition;
}

Missing MissingForMake(std::string_view itemKey) {
  const SkinMakerInfo* info = SkinInfoDataSystem::GetSkinMakerInfo(itemKey);
  return info && IsCorrectLevelCondition(*info)
             ? MissingFor(SkinInfoDataSystem::GetSkinMakerRecipeList(itemKey))
             : "Lang_Skin_Maker_UI_Alert_Level_Condition_Fault";
}

}  // namespace

void SkinMakerRecipeSlotUIEntity::Show(const ItemInventoryData& material) {
  const int64_t held = ItemGetInventorySystem::GetItemAmount(material.ItemKey);
  ShowHeldOfNeeded(TextUIDic[TextEnum::Set_Need_Amount], held, material.Amount, HeldForm::Short);
  TextUIDic[TextEnum::Set_Item_Name].Set(ItemDataInfoSystem::GetItemName(material.ItemKey));
  TextUIDic[TextEnum::Set_Item_Description].Set(ItemDataInfoSystem::GetItemDescByLanguage(material.ItemKey));
  ShowItemLook(material.ItemKey, ImageUIic[ImageEnum::Set_Icon], ImageUIic[ImageEnum::Set_Item_Background]);
}

void SkinMakerUIManager::OnInit() {
  SetKeyTexts(*this);
  ButtonUIDic[ButtonEnum::Back_Wall].OnClick.Add({this, &SkinMakerUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Button_Close].OnClick.Add({this, &SkinMakerUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Button_Make].OnClick.Add({this, &SkinMakerUIManager::OnMakeButtonClick});
  ButtonExtension::OnSetNeed(ButtonUIDic[ButtonEnum::Button_Make],
                             [this] { return MissingForMake(SelectedItemKey); });
  ButtonUIDic[ButtonEnum::Button_Guide].OnClick.Add(
      [] { Alert::Help::Key("Lang_Skin_Maker_UI_Guide", Speaker::Bix); });
}

void SkinMakerUIManager::OnOpenUI(std::string_view itemKey) {
  SelectedItemKey = itemKey;
  const SkinMakerInfo* info = SkinInfoDataSystem::GetSkinMakerInfo(SelectedItemKey);
  if (!info) return;
  const ItemList materials = SkinInfoDataSystem::GetSkinMakerRecipeList(SelectedItemKey);
  TextUIDic[TextEnum::Set_Skin_Name].Set(ItemDataInfoSystem::GetItemName(SelectedItemKey));
  TextUIDic[TextEnum::Set_Skin_Desc].Set(ItemDataInfoSystem::GetItemDescByLanguage(SelectedItemKey));
  Text& level = TextUIDic[TextEnum::Set_Level_Condition];
  level.Set(GetWord::Key("Lang_Default_UI_Lv_Dot", {std::to_string(info->Level_Condition)}));
  level.SetColour(IsCorrectLevelCondition(*info) ? kEnough : kTooFew);
  ImageUIic[ImageEnum::Set_Grade_Ground].Set(GradeBackground("Kit/Stage_", SelectedItemKey));
  ShowOnHero(GetObjectUIDic[GetObjectEnum::Get_Avatar], SelectedItemKey);
  recipe_.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Recipe], materials,
               [](SkinMakerRecipeSlotUIEntity& slot, const ItemInventoryData& row) { slot.Show(row); });
  ButtonUIDic[ButtonEnum::Button_Make].SetInteractable(!SkinCheckSystem::IsHaveInventory(SelectedItemKey));
  ShowScreen(*this);
}

void SkinMakerUIManager::OnCloseUI() {
  HideScreen(*this);
}

void SkinMakerUIManager::OnMakeButtonClick() {
  const SkinMakerInfo* info = SkinInfoDataSystem::GetSkinMakerInfo(SelectedItemKey);
  if (!info || SkinCheckSystem::IsHaveInventory(SelectedItemKey)) return;
  const ItemList materials = SkinInfoDataSystem::GetSkinMakerRecipeList(SelectedItemKey);
  if (materials.empty() || ButtonExtension::IsRefused(MissingForMake(SelectedItemKey))) return;

  ItemUseInventorySystem::OnUseItemListFromInventory(materials);
  ItemToInventorySystem::OnAddItemToInventory(SelectedItemKey, 1);
  Alert::FlowNotice::Key("Lang_Skin_Maker_UI_Alert_Make_Success");
  Screen<ToastGetItemUIManager>().OnOpenUI(SelectedItemKey, 1);
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Item_Success");
  OnCloseUI();
}

}  // namespace Tessera
