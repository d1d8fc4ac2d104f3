#include "companions/skins/skin_tab.h"

#include "companions/skins/skin_data.h"
#include "companions/skins/skin_popup.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "engine/scene_object.h"
#include "items/item_info.h"
#include "items/popups/item_look.h"

namespace Tessera {

namespace {

using Tab = SkinSubTabUISystem;

const TabGroup<Tab::TabContentEnum>::Row kSubTabs[] = {
    {Tab::ButtonEnum::Button_Sub_Tab_Skin, Tab::TabContentEnum::Tab_Content_Skins,
     Tab::GetObjectEnum::Get_Active_Sub_Tab_Skin},
    {Tab::ButtonEnum::Button_Sub_Tab_Skin_Weapon, Tab::TabContentEnum::Tab_Content_Skin_Weapons,
     Tab::GetObjectEnum::Get_Active_Sub_Tab_Skin_Weapon}};

}  // namespace

void EquipmentInventorySkinSlotUIEntity::OnInit(std::string_view key) {
  SkinItemKey = key;
  TextUIDic[TextEnum::Set_Item_Name].Set(ItemDataInfoSystem::GetItemName(key));
  ImageUIic[ImageEnum::Set_Item_Icon].Set(ItemDataInfoSystem::GetItemIcon(key));
  ImageUIic[ImageEnum::Set_Class_Background].Set(GradeBackground("Kit/Tile_", key));
  ButtonUIDic[ButtonEnum::Button_Item_Info].OnClick.Add(
      [this] { Screen<SkinPopupUIManager>().OnOpenUI(SkinItemKey); });
}

void EquipmentInventorySkinSlotUIEntity::OnRefreshUI() {
  GetObjectUIDic[GetObjectEnum::Get_Lock_Panel].SetActive(!SkinCheckSystem::IsHaveInventory(SkinItemKey));
  GetObjectUIDic[GetObjectEnum::Get_Equip_Panel].SetActive(SkinCheckSystem::IsEquip(SkinItemKey));
}

void SkinSubTabUISystem::OnInit() {
  SetKeyTexts(*this);
  subTabs_.OnInit(*this, kSubTabs, [this](TabContentEnum page) { subTabs_.Choose(page); });
  for (const auto& [key, info] : SkinSTO::GetInstance().SkinDic)
    if (info.Inventory_Show_Type == InventoryShowEnum::Show) AddSlot(key, SlotContentEnum::Slot_Content_Skin);
  for (const auto& [key, info] : SkinSTO::GetInstance().SkinWeaponInfoDic)
    AddSlot(key, SlotContentEnum::Slot_Content_Skin_Weapon);
}

void SkinSubTabUISystem::AddSlot(std::string_view key, SlotContentEnum list) {
  auto& slot = SlotUISystem::GetSlotToContent<EquipmentInventorySkinSlotUIEntity>(SlotContentUIDic[list]);
  slot.OnInit(key);
  SkinSlotEntityDic[key] = &slot;
}

void SkinSubTabUISystem::OnSkinSubTab() {
  subTabs_.Choose(TabContentEnum::Tab_Content_Skins);
  OnRefreshUI();
}

std::vector<std::string> SkinSubTabUISystem::GetListWith(std::string_view key) const {
  std::vector<std::string> keys;
  for (const auto& [each, slot] : SkinSlotEntityDic)
    if (SkinCheckSystem::IsWeapon(each) == SkinCheckSystem::IsWeapon(key)) keys.push_back(each);
  return keys;
}

void SkinSubTabUISystem::OnRefreshUI() {
  for (const auto& [key, slot] : SkinSlotEntityDic) slot->OnRefreshUI();
}

}  // namespace Tessera
