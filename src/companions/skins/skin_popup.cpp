#include "companions/skins/skin_popup.h"

#include <algorithm>
#include <vector>

#include "battle/world_manager.h"
#include "companions/skins/avatar_looks.h"
#include "companions/skins/skin_data.h"
#include "companions/skins/skin_equip.h"
#include "companions/skins/skin_maker.h"
#include "companions/skins/skin_tab.h"
#include "core/screens/alert.h"
#include "core/screens/button_needs.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "engine/canvas/irreversible.h"
#include "engine/scene_object.h"
#include "engine/view/world_view.h"
#include "items/gear/equipment.h"
#include "items/gear/equipment_inventory_screen.h"
#include "items/item_info.h"
#include "shop/buying.h"
#include "shop/purchases/price_texts.h"
#include "social/snapshots/avatar_profile.h"
#include "stats/stat_manager.h"
#include "stats/stat_texts.h"

namespace Tessera {

namespace {

constexpr std::string_view kDefaultSkin = "Item_Skin_Player_Default";

void EquipCostume(std::string_view skinItemKey) {
  SkinEquipSystem::OnEquip(*WorldManager::GetInstance().PlayerEnt, skinItemKey);
  SkinInfoDataSystem::OnEquipDataUpdate(skinItemKey);
}

}  // namespace

void SkinPopupUIManager::OnInit() {
  using Popup = SkinPopupUIManager;
  SetKeyTexts(*this);
  TextUIDic[TextEnum::Set_Button_Equip].Set(GetWord::Key("Lang_Skin_Popup_UI_Button_Equip"));
  TextUIDic[TextEnum::Set_Button_Un_Equip].Set(GetWord::Key("Lang_Skin_Popup_UI_Button_Un_Equip"));
  ButtonUIDic[ButtonEnum::BlackWall].OnClick.Add({this, &Popup::OnCloseUI});
  ButtonUIDic[ButtonEnum::Close_Button].OnClick.Add({this, &Popup::OnCloseUI});
  ButtonUIDic[ButtonEnum::Button_Left].OnClick.Add([this] { Step(-1); });
  ButtonUIDic[ButtonEnum::Button_Right].OnClick.Add([this] { Step(1); });
  ButtonUIDic[ButtonEnum::Button_Equip].OnClick.Add({this, &Popup::OnEquipButtonClick});
  ButtonExtension::OnSetNeed(ButtonUIDic[ButtonEnum::Button_Equip], [this] {
    if (SkinCheckSystem::IsHaveInventory(SelectedItemKey)) return "";
    return SkinCheckSystem::IsWeapon(SelectedItemKey) ? "Lang_Skin_Popup_UI_Alert_Weapon_Not_Owned"
                                                      : "Lang_Skin_Popup_UI_Alert_Not_Owned";
  });
  ButtonUIDic[ButtonEnum::Button_Un_Equip].OnClick.Add({this, &Popup::OnUnEquipButtonClick});
  ButtonUIDic[ButtonEnum::Button_Purchase].OnClick.Add({this, &Popup::OnPurchaseButtonClick});
  ButtonUIDic[ButtonEnum::Button_Purchase].Object().Add<Irreversible>().TakesMoney = true;
  ButtonUIDic[ButtonEnum::Button_Skin_Maker].OnClick.Add([this] {
    OnCloseUI();
    if (!SkinCheckSystem::IsHaveInventory(SelectedItemKey))
      Screen<SkinMakerUIManager>().OnOpenUI(SelectedItemKey);
  });
  ButtonUIDic[ButtonEnum::Button_Exchange].OnClick.Add(
      [] { Alert::FlowNotice::Key("Lang_Default_Not_Yet"); });
}

void SkinPopupUIManager::OnOpenUI(std::string_view itemKey) {
  SelectedItemKey = itemKey;
  const std::string grade = std::to_string(ItemDataInfoSystem::GetItemClassGrade(SelectedItemKey));
  TextUIDic[TextEnum::Set_Skin_Name].Set(ItemDataInfoSystem::GetItemName(SelectedItemKey));
  TextUIDic[TextEnum::Set_Skin_Grade].Set(ItemDataInfoSystem::GetClassGradeNameByLanguage(SelectedItemKey));
  TextUIDic[TextEnum::Set_Skin_Effect].Set(ItemDataInfoSystem::GetItemDescByLanguage(SelectedItemKey));
  ImageUIic[ImageEnum::Set_Grade_Ground].Set("Kit/Stage_" + grade);
  ImageUIic[ImageEnum::Set_Grade_Plaque].Set("Kit/Plaque_" + grade);
  ShowOnHero(GetObjectUIDic[GetObjectEnum::Get_Avatar], SelectedItemKey);
  ShowEffect();
  ShowButtons();
  ShowScreen(*this);
  neighbours_.clear();
  for (const int way : {-1, 1})
    for (const std::string_view part : kEnumNames<SkinPartsEnum>)
      neighbours_.push_back("Skin/" + Neighbour(way) + "/" + std::string(part));
}

// Requests the pictures of the previous and the next costume in every frame. Otherwise a crowded fight would
// evict them.
void SkinPopupUIManager::OnUpdate(double) {
  GameWorldView().Expect(neighbours_);
}

void SkinPopupUIManager::OnCloseUI() {
  HideScreen(*this);
}

void SkinPopupUIManager::ShowEffect() {
  const std::string& statKey = SkinCheckSystem::IsWeapon(SelectedItemKey)
                                   ? SkinInfoDataSystem::GetSkinWeaponInfo(SelectedItemKey)->Stat_Key
                                   : SkinInfoDataSystem::GetSkinInfoByItemKey(SelectedItemKey)->Stat_Key;
  const StatInfoData* stat =
      statKey.empty() ? nullptr : StatManager::GetInstance().StatGetSTOSys.GetStatInfoFirst(statKey);
  GetObjectUIDic[GetObjectEnum::Get_Stat_Panel].SetActive(stat);
  if (!stat) return;
  TextUIDic[TextEnum::Set_Stat_Name].Set(GetWord::Key(stat->Stat_Name_Lang_Key));
  TextUIDic[TextEnum::Set_Stat_Value].Set("+" + GetWord::UnitValue(stat->Stat_Type, stat->Start_Value));
}

void SkinPopupUIManager::ShowButtons() {
  const bool isOwned = SkinCheckSystem::IsHaveInventory(SelectedItemKey);
  const bool isWorn = SkinCheckSystem::IsEquip(SelectedItemKey);
  GetObjectUIDic[GetObjectEnum::Get_Worn].SetActive(isWorn);
  GetObjectUIDic[GetObjectEnum::Get_Not_Owned].SetActive(!isOwned);

  const std::string shopKey = isOwned ? "" : SkinInfoDataSystem::GetSkinShopKey(SelectedItemKey);
  ShowPurchase(shopKey);
  const SkinWeaponInfo* weapon = SkinSTO::GetInstance().SkinWeaponInfoDic.Find(SelectedItemKey);
  const bool isForDiamonds = !isOwned && weapon && weapon->Pay_Type == SkinWeaponPayEnum::Diamond;
  ButtonUIDic[ButtonEnum::Button_Exchange].SetActive(isForDiamonds);
  if (isForDiamonds)
    TextUIDic[TextEnum::Set_Exchange_Item_Amount].Set(GetWord::ShortNumber(double(weapon->Diamond_Amount)));

  ButtonUIDic[ButtonEnum::Button_Equip].SetActive(!isWorn && shopKey.empty() && !isForDiamonds);
  ButtonUIDic[ButtonEnum::Button_Un_Equip].SetActive(isWorn);
  ButtonUIDic[ButtonEnum::Button_Skin_Maker].SetActive(!isOwned &&
                                                       SkinCheckSystem::IsSkinMakerSkin(SelectedItemKey));
}

void SkinPopupUIManager::ShowPurchase(std::string_view shopKey) {
  Button& purchase = ButtonUIDic[ButtonEnum::Button_Purchase];
  purchase.SetActive(!shopKey.empty());
  if (shopKey.empty()) return;
  const bool isWaiting = SkinCheckSystem::IsWaitGetPurchaseItem(SelectedItemKey);
  purchase.SetInteractable(!isWaiting);
  TextUIDic[TextEnum::Set_Button_Purchase].Set(
      GetWord::Key("Lang_Skin_Popup_UI_Button_Purchase",
                   {isWaiting ? GetWord::Key("lang_Skin_Popup_UI_Wait_Purchase_Get")
                              : PurchasePriceTextSystem::GetShopPriceText(shopKey)}));
}

std::string SkinPopupUIManager::Neighbour(int way) const {
  const std::vector<std::string> keys =
      Screen<EquipmentInventoryUIManager>().SkinSubTabUISys->GetListWith(SelectedItemKey);
  const auto next = std::ranges::find(keys, SelectedItemKey) - keys.begin() + way;
  return next >= 0 && next < std::ssize(keys) ? keys[size_t(next)] : "";
}

void SkinPopupUIManager::Step(int way) {
  const std::string next = Neighbour(way);
  if (next.empty()) return;
  OnOpenUI(next);
  ShowAsWhole(Object());
}

// --- Equipping

void SkinPopupUIManager::OnEquipButtonClick() {
  if (!SkinCheckSystem::IsHaveInventory(SelectedItemKey)) return;
  if (SkinCheckSystem::IsWeapon(SelectedItemKey)) {
    SkinWeaponUnEquipSystem::OnUnEquip();
    SkinWeaponEquipSystem::OnSetEquipToInventory(SelectedItemKey);
    SkinWeaponEquipSystem::OnEquipSkin(SelectedItemKey);
  } else {
    EquipCostume(SelectedItemKey);
  }
  OnChanged();
}

void SkinPopupUIManager::OnUnEquipButtonClick() {
  if (SkinCheckSystem::IsWeapon(SelectedItemKey)) {
    SkinWeaponUnEquipSystem::OnUnEquip();
    SkinWeaponEquipSystem::OnEquipSkin(ItemEquipmentSystem::GetEquipWeaponKey());
  } else {
    EquipCostume(kDefaultSkin);
  }
  OnChanged();
}

void SkinPopupUIManager::OnPurchaseButtonClick() {
  PurchaseSystem::OnPurchaseButton(SkinInfoDataSystem::GetSkinShopKey(SelectedItemKey), [this] {
    Screen<EquipmentInventoryUIManager>().SkinSubTabUISys->OnRefreshUI();
    OnCloseUI();
  });
}

void SkinPopupUIManager::OnChanged() {
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Equip");
  Screen<EquipmentInventoryUIManager>().SkinSubTabUISys->OnRefreshUI();
  ServerAvatarDataSaveSystem::OnSaveWait();
  OnCloseUI();
}

}  // namespace Tessera
