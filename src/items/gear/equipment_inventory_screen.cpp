#include "items/gear/equipment_inventory_screen.h"

#include <algorithm>

#include "companions/skins/skin_tab.h"
#include "core/numbers/number_system.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "growth/collection/set_screen.h"
#include "items/consumables_tab.h"
#include "items/gear/batch_merge.h"
#include "items/gear/equip_enchant_screen.h"
#include "items/gear/equipment.h"
#include "items/popups/item_look.h"
#include "mainscreen/global_menu.h"
#include "quests/growth_alarms.h"
#include "quests/new_icons.h"

namespace Tessera {

namespace {

using Inventory = EquipmentInventoryUIManager;
using enum Inventory::ButtonEnum;
using enum Inventory::ImageEnum;
using enum Inventory::TabContentEnum;
using enum Inventory::SlotContentEnum;
using enum NewIconObjectEnum;

const TabGroup<Inventory::TabContentEnum>::Row kTabs[] = {
    {Tab_Button_Weapon, Tab_Content_Weapon, Set_Tab_Content_Weapon},
    {Tab_Button_Armor, Tab_Content_Armor, Set_Tab_Content_Armor},
    {Tab_Button_Glove, Tab_Content_Glove, Set_Tab_Content_Glove},
    {Tab_Button_Helmet, Tab_Content_Helmet, Set_Tab_Content_Helmet},
    {Tab_Button_Skin, Tab_Content_Skin, Set_Tab_Content_Skin},
    {Tab_Button_Inventory, Tab_Content_Inventory, Set_Tab_Content_Inventory}};

// The table, tab, list, buttons and red dots of one kind of equipment.
struct Kind {
  ItemTypeEnum type;
  OrderedMap<std::string, EquipmentInfo> EquipmentSTO::*table;
  Inventory::SlotDic Inventory::*slots;
  Inventory::TabContentEnum page;
  Inventory::SlotContentEnum list;
  Inventory::ButtonEnum tab, merge, sets;
  NewIconObjectEnum tabDot, setsDot;
};
constexpr Kind kKinds[] = {
    {ItemTypeEnum::Weapon, &EquipmentSTO::WeaponDic, &Inventory::WeaponSlotEntityDic, Tab_Content_Weapon,
     Slot_Content_Weapon, Tab_Button_Weapon, Button_Batch_Merge_Weapon, Button_Collection_Weapon,
     GlobalMenu_Equipment_Tab_Weapon, Equipment_Inventory_Collection_Weapon},
    {ItemTypeEnum::Armor, &EquipmentSTO::ArmorDic, &Inventory::ArmorSlotEntityDic, Tab_Content_Armor,
     Slot_Content_Armor, Tab_Button_Armor, Button_Batch_Merge_Armor, Button_Collection_Armor,
     GlobalMenu_Equipment_Tab_Armor, Equipment_Inventory_Collection_Armor},
    {ItemTypeEnum::Glove, &EquipmentSTO::GloveDic, &Inventory::GloveSlotEntityDic, Tab_Content_Glove,
     Slot_Content_Glove, Tab_Button_Glove, Button_Batch_Merge_Glove, Button_Collection_Glove,
     GlobalMenu_Equipment_Tab_Glove, Equipment_Inventory_Collection_Glove},
    {ItemTypeEnum::Helmet, &EquipmentSTO::HelmetDic, &Inventory::HelmetSlotEntityDic, Tab_Content_Helmet,
     Slot_Content_Helmet, Tab_Button_Helmet, Button_Batch_Merge_Helmet, Button_Collection_Helmet,
     GlobalMenu_Equipment_Tab_Helmet, Equipment_Inventory_Collection_Helmet}};

void RefreshSlots(Inventory::SlotDic& slots) {
  for (const auto& [key, slot] : slots) slot->OnRefreshUI();
}

}  // namespace

// --- A piece

void EquipmentInventorySlotUIEntity::OnInit(std::string_view key) {
  entityID = key;
  ShowItemLook(key, ImageUIic[ImageEnum::Set_Item_Icon], ImageUIic[ImageEnum::Set_Class_Grade],
               ImageUIic[ImageEnum::Set_Star_Grade]);
  ButtonUIDic[ButtonEnum::Set_Item_Info_Button].OnClick.Add(
      [this] { Screen<EquipEnchantUIManager>().OnOpenUI(entityID); });
}

void EquipmentInventorySlotUIEntity::OnRefreshUI() {
  const ItemInventoryData* piece = ItemEquipmentSystem::GetEquipInventoryData(entityID);
  const EquipmentInfo* info = ItemEquipmentSystem::GetEquipInfo(entityID);
  if (!piece || !info) return;
  const int64_t need = info->Merge_Need_Amount;
  TextUIDic[TextEnum::Set_Lang_Item_Level].Set(
      GetWord::Key("Lang_Default_UI_Lv_Dot",
                   {std::to_string(EquipmentInventoryRecordSystem::GetEquipItemLevel(entityID))}));
  TextUIDic[TextEnum::Set_Lang_Item_Count].Set(
      NumberSystem::HeldOfNeeded(piece->Amount, need, HeldForm::Digits));
  ImageUIic[ImageEnum::Set_Item_Count_Gauge].SetFill(double(piece->Amount) / double(need));
  ImageUIic[ImageEnum::Set_Lock].SetActive(!piece->IsGet);
  GetObjectUIDic[GetObjectEnum::Get_New_Icon].SetActive(AlarmEquipmentSystem::IsNew(entityID, *piece));
  GetObjectUIDic[GetObjectEnum::Get_Equip_Panel].SetActive(piece->IsEquip);
  GetObjectUIDic[GetObjectEnum::Get_Slot_Lock].SetActive(piece->IsLock);
}

// --- The screen

void EquipmentInventoryUIManager::OnInit() {
  SetKeyTexts(*this);
  tabs_.OnInit(*this, kTabs, [this](TabContentEnum tab) { OnTabChange(tab); });
  ButtonUIDic[Button_Close].OnClick.Add([] { Screen<GlobalMenuUIManager>().OnMenuAllClose(); });
  ButtonUIDic[Button_Guide].OnClick.Add([] { Alert::Help::Key("Lang_Tip_Equip", Speaker::Bardo); });

  for (const Kind& kind : kKinds) {
    for (const auto& [key, info] : EquipmentSTO::GetInstance().*kind.table) {
      auto& slot =
          SlotUISystem::GetSlotToContent<EquipmentInventorySlotUIEntity>(SlotContentUIDic[kind.list]);
      slot.OnInit(key);
      (this->*kind.slots)[key] = &slot;
    }
    ButtonUIDic[kind.merge].OnClick.Add(
        [type = kind.type] { BatchMergeUISystem::OnBatchMergeButtonClick(type); });
    ButtonUIDic[kind.sets].OnClick.Add(
        [tab = kind.tab] { Screen<CollectionEquipmentUIManager>().OnOpenUI(WidgetName(tab).name); });
    ButtonExtension::OnAddNewIconAreaThenOnClickEvent(ButtonUIDic[kind.tab], kind.tabDot);
    ButtonExtension::OnAddNewIconAreaThenOnClickEvent(ButtonUIDic[kind.sets], kind.setsDot);
  }
  ButtonExtension::OnAddNewIconAreaThenOnClickEvent(ButtonUIDic[Tab_Button_Inventory],
                                                    GlobalMenu_Equipment_Tab_ConsumeItemInventory);

  SkinSubTabUISys = &SlotUISystem::GetSlotToContent<SkinSubTabUISystem>(TabContentUIDic[Tab_Content_Skin]);
  SkinSubTabUISys->OnInit();
  InvenUISys = &SlotUISystem::GetSlotToContent<EquipmentInventoryInvenUISystem>(
      TabContentUIDic[Tab_Content_Inventory]);
  InvenUISys->OnInit();
}

void EquipmentInventoryUIManager::OnOpenUI() {
  ShowMenu(*this, GlobalMenuUIManager::ButtonEnum::EquipmentUI_Button);
  OnTabChange(Tab_Content_Weapon);
  AlarmManager::GetInstance().NewIconAreaSys.OnHide(GlobalMenu_Equipment_Tab_Weapon);
  AlarmEquipmentCollectionSystem::OnCheckEquipmentCollectionNewIcon();
}

void EquipmentInventoryUIManager::OnCloseUI() {
  if (!IsOpenUI()) return;
  HideMenu(*this, GlobalMenuUIManager::ButtonEnum::EquipmentUI_Button);
}

void EquipmentInventoryUIManager::OnTabChange(TabContentEnum tab) {
  tabs_.Choose(tab);
  OnTabRefresh(tab);
  if (const auto* kind = std::ranges::find(kKinds, tab, &Kind::page); kind != std::end(kKinds))
    AlarmEquipmentCollectionSystem::OnCheckTab(kind->type);
}

void EquipmentInventoryUIManager::OnTabRefresh(TabContentEnum tab) {
  for (const Kind& kind : kKinds)
    if (kind.page == tab) RefreshSlots(this->*kind.slots);
  if (tab == Tab_Content_Skin) SkinSubTabUISys->OnSkinSubTab();
  if (tab == Tab_Content_Inventory) InvenUISys->OnRefreshUI();
}

void EquipmentInventoryUIManager::OnRefreshUICurrentTab(std::string_view itemKey) {
  const auto kind = std::ranges::find(kKinds, EquipmentTypeOf(itemKey), &Kind::type);
  if (kind != std::end(kKinds)) RefreshSlots(this->*kind->slots);
}

}  // namespace Tessera
