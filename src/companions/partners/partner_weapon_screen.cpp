#include "companions/partners/partner_weapon_screen.h"

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "companions/partners/partner_records.h"
#include "companions/partners/partner_weapons.h"
#include "companions/partners/partners.h"
#include "companions/skins/avatar_looks.h"
#include "core/data/setting_sto.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "items/item_auto_tracking.h"
#include "items/item_info.h"
#include "items/popups/item_look.h"

namespace Tessera {

namespace {

using Weapons = PartnerWeaponUIManager;

constexpr std::string_view kGoods = "Item_Diamond";

const TabGroup<Weapons::WindowEnum>::Row kTabs[] = {
    {Weapons::ButtonEnum::Tab_Button_List, Weapons::WindowEnum::Window_List,
     Weapons::GetObjectEnum::Get_Active_Tab_Button_List},
    {Weapons::ButtonEnum::Tab_Button_Dismantle, Weapons::WindowEnum::Window_Dismantle,
     Weapons::GetObjectEnum::Get_Active_Tab_Button_Dismantle}};

const std::list<ItemSingleData>& AllWeapons() {
  return *GetData::PlayerInventoryData()->PartnerWeaponInventoryList;
}

std::string LevelText(int weaponId) {
  return GetWord::Key("Lang_Default_UI_Level_N",
                      {std::to_string(PartnerWeaponRecordSystem::GetWeaponLevel(weaponId))});
}

}  // namespace

// --- An entry of the list

void PartnerWeaponItemSlotUIEntity::OnInit(int id) {
  PartnerWeaponId = id;
  ShowItemLook(PartnerWeaponRecordSystem::GetWeaponItemKey(id), ImageUIic[ImageEnum::Set_Item_Icon],
               ImageUIic[ImageEnum::Set_Item_Background], ImageUIic[ImageEnum::Set_Star_Grade]);
  TextUIDic[TextEnum::Set_Level].Set(LevelText(id));
}

void PartnerWeaponItemSlotUIEntity::OnRefresh(int selectedWeaponId) {
  GetObjectUIDic[GetObjectEnum::Get_Select_Layer].SetActive(PartnerWeaponId == selectedWeaponId);
  const ItemEquipData* link = PartnerWeaponRecordSystem::GetWeaponEquipDataOrNull(PartnerWeaponId);
  Image& carrier = ImageUIic[ImageEnum::Set_Equip_Partner_Profile];
  carrier.SetActive(link);
  if (link) carrier.Set(ItemDataInfoSystem::GetItemIcon(link->OwnerItemKey));
}

// --- The screen

void PartnerWeaponUIManager::OnInit() {
  using enum ButtonEnum;
  SetKeyTexts(*this);
  TextUIDic[TextEnum::Set_Slot_Enchant_Title].Set(GetWord::Key("Lang_Partner_Weapon_UI_Button_Slot_Enchant"));
  ShowPurse(TextUIDic[TextEnum::Set_Goods_Amount], ImageUIic[ImageEnum::Set_Goods_Icon], kGoods, .5);
  tabs_.OnInit(*this, kTabs, [this](WindowEnum tab) { tabs_.Choose(tab); });
  for (const ButtonEnum close : {Back_Wall_Close, Button_Close})
    ButtonUIDic[close].OnClick.Add({this, &Weapons::OnCloseUI});
  ButtonUIDic[Button_Equip].OnClick.Add({this, &Weapons::OnEquip});
  ButtonUIDic[Button_Un_Equip].OnClick.Add({this, &Weapons::OnUnEquip});
  ButtonUIDic[Button_Slot_Enchant].OnClick.Add({this, &Weapons::OnOpenSlotEnchantWindowUI});
  ButtonUIDic[Win_Close_Button].OnClick.Add({this, &Weapons::OnCloseSlotEnchantWindowUI});
  WeaponSlotList.OnMade = [this](PartnerWeaponItemSlotUIEntity& slot) {
    slot.ButtonUIDic[PartnerWeaponItemSlotUIEntity::ButtonEnum::Button_Select].OnClick.Add(
        [this, &slot] { OnSelectAndRefreshUI(slot.PartnerWeaponId); });
  };
}

void PartnerWeaponUIManager::OnOpenUI(std::string_view partnerKey) {
  SelectedPartnerKey = partnerKey;
  if (!PartnerCheckSystem::IsHavePartner(partnerKey)) return;
  SelectFirst();
  tabs_.Choose(WindowEnum::Window_List);
  ShowWeapons();
  OnRefreshUI();
  ShowScreen(*this);
}

void PartnerWeaponUIManager::OnCloseUI() {
  OnCloseSlotEnchantWindowUI();
  HideScreen(*this);
}

void PartnerWeaponUIManager::OnOpenSlotEnchantWindowUI() {
  slotEnchant_.Open(WindowUIDic[WindowEnum::Window_Slot_Enchant],
                    {this, &Weapons::OnCloseSlotEnchantWindowUI});
}

void PartnerWeaponUIManager::SelectFirst() {
  SelectedWeaponItemId = PartnerWeaponRecordSystem::GetEquipWeaponIdByPartner(SelectedPartnerKey);
  if (SelectedWeaponItemId == 0 && !AllWeapons().empty()) SelectedWeaponItemId = AllWeapons().front().ItemId;
}

void PartnerWeaponUIManager::OnSelectAndRefreshUI(int weaponId) {
  SelectedWeaponItemId = weaponId;
  OnRefreshUI();
}

void PartnerWeaponUIManager::ShowWeapons() {
  WeaponSlotList.Show(
      SlotContentUIDic[SlotContentEnum::Slot_Content_list], AllWeapons(),
      [](PartnerWeaponItemSlotUIEntity& slot, const ItemSingleData& weapon) { slot.OnInit(weapon.ItemId); });
  if (auto* scroll = GetObjectUIDic[GetObjectEnum::Get_Weapon_Scroll].Get<ScrollView>())
    scroll->SetPosition({0, 1});
}

void PartnerWeaponUIManager::OnRefreshHeaderUI() {
  const ItemSingleData* weapon = PartnerWeaponRecordSystem::GetWeaponItemDataOrNull(SelectedWeaponItemId);
  GetObjectUIDic[GetObjectEnum::Get_Empty].SetActive(!weapon);
  if (!weapon) return;
  TextUIDic[TextEnum::Set_Inventory_Count].Set(
      std::to_string(AllWeapons().size()) + "/" +
      std::to_string(SettingSTO::GetInstance().PartnerWeaponInventoryMaxAmount));
  ShowItemLook(weapon->ItemKey, ImageUIic[ImageEnum::Set_Equip_Icon],
               ImageUIic[ImageEnum::Set_Equip_Background], ImageUIic[ImageEnum::Set_Equip_Star]);
  ImageUIic[ImageEnum::Set_Grade_Ground].Set(GradeBackground("Kit/Stage_", weapon->ItemKey));
  TextUIDic[TextEnum::Set_Equip_Name].Set(GetWord::ItemName(weapon->ItemKey));
  TextUIDic[TextEnum::Set_Equip_Level].Set(LevelText(weapon->ItemId));
  ShowPartnerAvatar(GetObjectUIDic[GetObjectEnum::Get_Avatar],
                    PartnerInfoSystem::GetPartnerInfo(SelectedPartnerKey)->Skin_Key, weapon->ItemKey);
  const bool isCarried = PartnerWeaponCheckSystem::IsEquipWeapon(weapon->ItemId);
  ButtonUIDic[ButtonEnum::Button_Un_Equip].SetActive(isCarried);
  ButtonUIDic[ButtonEnum::Button_Equip].SetActive(!isCarried);
}

void PartnerWeaponUIManager::OnRefreshUI() {
  OnRefreshHeaderUI();
  for (size_t row = 0; row < WeaponSlotList.Count(); ++row)
    WeaponSlotList[row].OnRefresh(SelectedWeaponItemId);
}

// --- Equipping. Partners who are already on the field keep their old weapons there

void PartnerWeaponUIManager::OnEquip() {
  if (PartnerWeaponCheckSystem::IsEquipWeapon(SelectedWeaponItemId)) return;
  PartnerWeaponRecordSystem::OnRemoveWeaponEquip(
      PartnerWeaponRecordSystem::GetEquipWeaponIdByPartner(SelectedPartnerKey));
  PartnerWeaponRecordSystem::OnAddWeaponEquipToPartner(SelectedWeaponItemId, SelectedPartnerKey);
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Item_Upgrade");
  OnRefreshUI();
}

void PartnerWeaponUIManager::OnUnEquip() {
  PartnerWeaponRecordSystem::OnRemoveWeaponEquip(SelectedWeaponItemId);
  OnRefreshUI();
}

}  // namespace Tessera
