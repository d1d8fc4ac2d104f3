#include "skills/skill_inventory_screen.h"

#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "growth/collection/set_screen.h"
#include "mainscreen/global_menu.h"
#include "quests/growth_alarms.h"
#include "quests/new_icons.h"
#include "skills/skill_data_info.h"
#include "skills/skill_enchant_screen.h"
#include "skills/skill_equip_screen.h"
#include "skills/skill_look.h"
#include "skills/skill_presets.h"

namespace Tessera {

namespace {

const TabGroup<SkillInventoryUIManager::TabContentEnum>::Row kTabs[] = {
    {SkillInventoryUIManager::ButtonEnum::Tab_Button_Active_Skill,
     SkillInventoryUIManager::TabContentEnum::Tab_Content_Active_Skill,
     SkillInventoryUIManager::ImageEnum::Set_Tab_Content_Active_Skill},
    {SkillInventoryUIManager::ButtonEnum::Tab_Button_Passive_Skill,
     SkillInventoryUIManager::TabContentEnum::Tab_Content_Passive_Skill,
     SkillInventoryUIManager::ImageEnum::Set_Tab_Content_Passive_Skill}};

}  // namespace

// --- A skill

void SkillInventorySlotUIEntity::OnInit(std::string_view key) {
  SkillItemKey = key;
  ShowSkillLook(key, TextUIDic[TextEnum::Set_Skill_Name], ImageUIic[ImageEnum::Set_Item_Icon],
                ImageUIic[ImageEnum::Set_Ground], "Kit/Tile_");
  // There are few passive skills, so they have larger icons.
  if (IsPassiveSkill(key)) ImageUIic[ImageEnum::Set_Item_Icon].Set("Grand/" + SkillItemKey);
}

void SkillInventorySlotUIEntity::OnRefreshUI() {
  TextUIDic[TextEnum::Set_Skill_Level].Set(SkillLevelText(SkillItemKey));
  ImageUIic[ImageEnum::Set_Lock].SetActive(!SkillCheckSystem::IsGet(SkillItemKey));
  GetObjectUIDic[GetObjectEnum::Get_New_Icon].SetActive(!SkillCheckSystem::IsMax(SkillItemKey) &&
                                                        SkillCheckSystem::IsUpgradePossible(SkillItemKey));
  GetObjectUIDic[GetObjectEnum::Get_Equip_Panel].SetActive(
      SkillActiveSlotSystem::IsAlreadyEquip(SkillItemKey, SkillPresetSystem::GetCurrentPresetNumber()));
}

// --- The screen

void SkillInventoryUIManager::OnInit() {
  SetKeyTexts(*this);
  tabs_.OnInit(*this, kTabs, [this](TabContentEnum tab) { OnTabChange(tab); });
  ButtonExtension::OnAddNewIconAreaThenOnClickEvent(ButtonUIDic[ButtonEnum::Tab_Button_Passive_Skill],
                                                    NewIconObjectEnum::GlobalMenu_Skill_Tab_Passive);
  ButtonUIDic[ButtonEnum::Button_Close].OnClick.Add({this, &SkillInventoryUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Button_Equip].OnClick.Add([] { Screen<SkillEquipUIManager>().OnOpenUI(1); });
  ButtonUIDic[ButtonEnum::Button_Collection].OnClick.Add(
      [] { Screen<CollectionSkillUIManager>().OnOpenUI(); });
  ButtonUIDic[ButtonEnum::Button_Guide].OnClick.Add(
      [] { Alert::Help::Key("Lang_Skill_Guide", Speaker::Brunhild); });

  const auto build = [this](const auto& rows, SlotContentEnum list, auto& slots) {
    for (const auto& [key, info] : rows) {
      auto& slot = SlotUISystem::GetSlotToContent<SkillInventorySlotUIEntity>(SlotContentUIDic[list]);
      slot.OnInit(key);
      slots[key] = &slot;
      slot.ButtonUIDic[SkillInventorySlotUIEntity::ButtonEnum::Skill_Info_Button].OnClick.Add(
          [key = key] { Screen<SkillEnchantUIManager>().OnOpenUI(key); });
    }
  };
  const SkillSTO& table = SkillSTO::GetInstance();
  build(table.PassiveDic, SlotContentEnum::Slot_Content_Passive_Skill, PassiveSlotEntityDic);
  build(table.ActiveDic, SlotContentEnum::Slot_Content_Active_Skill, ActiveSlotEntityDic);
}

void SkillInventoryUIManager::OnOpenUI() {
  OnTabChange(TabContentEnum::Tab_Content_Active_Skill);
  AlarmSkillSystem::OnCheckPassiveSkillTab();
  ShowMenu(*this, GlobalMenuUIManager::ButtonEnum::SkillUI_Button);
}

void SkillInventoryUIManager::OnCloseUI() {
  if (!IsOpenUI()) return;
  HideMenu(*this, GlobalMenuUIManager::ButtonEnum::SkillUI_Button);
}

void SkillInventoryUIManager::OnTabChange(TabContentEnum tab) {
  tabs_.Choose(tab);
  tab == TabContentEnum::Tab_Content_Active_Skill ? OnRefreshUIActiveSkillTab()
                                                  : OnRefreshUIPassiveSkillTab();
}

// Only active skills can be put into presets, so the button for presets is disabled on the passive tab.
void SkillInventoryUIManager::OnRefreshUIActiveSkillTab() {
  for (const auto& [key, slot] : ActiveSlotEntityDic) slot->OnRefreshUI();
  ButtonUIDic[ButtonEnum::Button_Equip].SetInteractable(true);
}
void SkillInventoryUIManager::OnRefreshUIPassiveSkillTab() {
  for (const auto& [key, slot] : PassiveSlotEntityDic) slot->OnRefreshUI();
  ButtonUIDic[ButtonEnum::Button_Equip].SetInteractable(false);
}

}  // namespace Tessera
