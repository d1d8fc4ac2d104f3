#include "growth/collection/set_screen.h"

#include <algorithm>
#include <span>

#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "core/text/language_system.h"
#include "engine/scene_object.h"
#include "growth/collection/set_rules.h"
#include "items/gear/equipment_table.h"
#include "items/item_holdings.h"
#include "items/popups/item_look.h"
#include "quests/growth_alarms.h"
#include "quests/new_icons.h"
#include "skills/skill_tables.h"
#include "stats/formulas/growth_formulas.h"
#include "stats/sources/collection_stats.h"
#include "stats/stat_texts.h"

namespace Tessera {

// --- What differs between gear and skills

namespace {

struct Tab {
  std::string_view button;
  ItemTypeEnum type;
  NewIconObjectEnum dot = NewIconObjectEnum::None;
};

using enum NewIconObjectEnum;
constexpr Tab kEquipmentTabs[] = {
    {"Tab_Button_Weapon", ItemTypeEnum::Weapon, Collection_Equipment_Tab_Weapon},
    {"Tab_Button_Armor", ItemTypeEnum::Armor, Collection_Equipment_Tab_Armor},
    {"Tab_Button_Glove", ItemTypeEnum::Glove, Collection_Equipment_Tab_Glove},
    {"Tab_Button_Helmet", ItemTypeEnum::Helmet, Collection_Equipment_Tab_Helmet}};
constexpr Tab kSkillTabs[] = {{"Tab_Button_Active_Skill", ItemTypeEnum::ActiveSkill},
                              {"Tab_Button_Passive_Skill", ItemTypeEnum::PassiveSkill}};

template <class Entity, class Base>
Base& MakeSlot(SceneObject& list) {
  return SlotUISystem::GetSlotToContent<Entity>(list);
}

bool CanRaise(std::string_view key) {
  return !CollectionSets::IsMaxLevel(key) && CollectionSets::IsPossibleUpgrade(key);
}

}  // namespace

struct CollectionSetsScreen::SetsVariant {
  std::span<const Tab> tabs;
  const OrderedMap<std::string, CollectionSetInfo>* (*sets)();
  CollectionSetSlot& (*makeSet)(SceneObject& list);
  CollectionMemberSlot& (*makeMember)(SceneObject& list);
  std::string_view condition;
};

const CollectionSetsScreen::SetsVariant CollectionSetsScreen::kEquipment{
    kEquipmentTabs, [] { return &EquipmentSTO::GetInstance().EquipmentCollectionInfoDic; },
    MakeSlot<CollectionEquipmentSetItemSlotUIEntity, CollectionSetSlot>,
    MakeSlot<CollectionEquipmentItemSlotUIEntity, CollectionMemberSlot>,
    "Lang_Collection_Equipment_Item_Slot_UI_Condition"};

const CollectionSetsScreen::SetsVariant CollectionSetsScreen::kSkills{
    kSkillTabs, [] { return &SkillSTO::GetInstance().SkillCollectionInfoDic; },
    MakeSlot<CollectionSkillSetSlotUIEntity, CollectionSetSlot>,
    MakeSlot<CollectionSkillSlotUIEntity, CollectionMemberSlot>,
    "Lang_Collection_Skill_Item_Slot_UI_Condition"};

// --- A member

void CollectionMemberSlot::OnInit(std::string_view key) {
  ItemKey = key;
  ShowFramedItem(key, ImageUIic[ImageEnum::Set_Background], ImageUIic[ImageEnum::Set_Icon],
                 ImageUIic[ImageEnum::Set_Frame]);
}

void CollectionMemberSlot::Show(const ItemInventoryData* held, int needed, std::string_view condition) {
  const bool isOwned = held && held->IsGet;
  const int level = isOwned ? held->Level : 0;
  TextUIDic[TextEnum::Set_Level].Set(
      isOwned ? GetWord::Key("Lang_Default_UI_Level_N", {std::to_string(level)}) : "");
  if (isOwned)
    TextUIDic[TextEnum::Set_Level_Condition].Set(
        GetWord::Key(condition, {std::to_string(level), std::to_string(needed)}));
  ImageUIic[ImageEnum::Set_Level_Fill].SetFill(needed > 0 ? std::min(1., double(level) / needed) : 1);
  GetObjectUIDic[GetObjectEnum::Get_Not_Yet].SetActive(!isOwned);
}

// --- The screens

void CollectionSetsScreen::Build(const SetsVariant& variant) {
  variant_ = &variant;
  SetKeyTexts(*this);
  for (const std::string_view button : {"BlackWall", "Button_Close"})
    ButtonUIDic[button].OnClick.Add({this, &CollectionSetsScreen::OnCloseUI});
  for (const Tab& tab : variant.tabs) {
    ButtonUIDic[tab.button].OnClick.Add([this, &tab] { OnTabSelect(tab.button); });
    if (tab.dot != None) ButtonExtension::OnAddNewIconAreaThenOnClickEvent(ButtonUIDic[tab.button], tab.dot);
  }
  for (const auto& [key, info] : *variant.sets()) {
    CollectionSetSlot& set = variant.makeSet(SlotContentUIDic["Slot_Content_List"]);
    SetKeyTexts(set);
    set.CollectionKey = key;
    set.TextUIDic["Set_Set_Name"].Set(GetWord::Key(info.Name_Language_Key));
    set.ButtonUIDic["Button_Upgrade"].OnClick.Add([this, key = key] { OnUpgradeButtonClick(key); });
    for (const std::string& itemKey : info.Collection_Item_Keys) {
      CollectionMemberSlot& member = variant.makeMember(set.SlotContentUIDic["Slot_Content_Set_List"]);
      member.OnInit(itemKey);
      set.ItemSlotDic[itemKey] = &member;
    }
    SetItemSlotDic[key] = &set;
  }
}

void CollectionSetsScreen::OnOpenUI(std::string_view tabButtonName) {
  OnTabSelect(IsBlank(tabButtonName) ? variant_->tabs.front().button : tabButtonName);
  AlarmEquipmentCollectionSystem::OnCheckEquipmentCollectionNewIcon();
  ShowScreen(*this);
}

void CollectionSetsScreen::OnCloseUI() {
  AlarmEquipmentCollectionSystem::OnCheckEquipmentCollectionNewIcon();
  HideScreen(*this);
}

void CollectionSetsScreen::OnTabSelect(std::string_view tabButtonName) {
  for (const Tab& tab : variant_->tabs) {
    const bool isChosen = tab.button == tabButtonName;
    GetObjectUIDic["Get_" + std::string(tab.button)].SetActive(isChosen);
    if (!isChosen) continue;
    if (tab.dot != None) AlarmManager::GetInstance().NewIconAreaSys.OnHide(tab.dot);
    for (const auto& [key, set] : SetItemSlotDic) {
      const bool isShown = CollectionSets::GetCollectionInfo(key)->MemberType() == tab.type;
      if (isShown) SetDynamicSlotUI(*set);
      set->SetActive(isShown);
    }
  }
}

void CollectionSetsScreen::SetDynamicSlotUI(CollectionSetSlot& set) {
  const std::string& key = set.CollectionKey;
  const CollectionSetInfo& info = *CollectionSets::GetCollectionInfo(key);
  const int level = CollectionSets::GetCollectionSetItemLevel(key);
  const bool isMax = CollectionSets::IsMaxLevel(key);
  const auto statAt = [&info](int setLevel) {
    using Calculation::CalculationEquipmentCollectionSystem::GetStatValue;
    return GetWord::UnitValue(info.Stat_Type, GetStatValue(setLevel, info));
  };
  set.TextUIDic["Set_Collection_Level"].Set(
      isMax ? "Max" : GetWord::Key("Lang_Default_UI_Level_N", {std::to_string(level)}));
  set.TextUIDic["Set_Stat_Effect"].Set(GetWord::Key(
      info.Effect_Language_Key,
      {statAt(level), isMax ? "Max" : statAt(CollectionSets::GetNextLevelCheckByMaxLevel(key, level))}));
  const int needed = CollectionSets::GetNextTargetLevel(key, level);
  for (const auto& [itemKey, member] : set.ItemSlotDic)
    member->Show(InventoryOf(info.MemberType())->Find(itemKey), needed, variant_->condition);
  set.ButtonUIDic["Button_Upgrade"].SetInteractable(CanRaise(key));
}

void CollectionSetsScreen::OnUpgradeButtonClick(std::string_view collectionKey) {
  if (!CanRaise(collectionKey)) return;
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Item_Upgrade");
  CollectionSets::OnUpgradeToRecord(collectionKey);
  SetDynamicSlotUI(*SetItemSlotDic[collectionKey]);
  CollectionSets::GetCollectionInfo(collectionKey)->IsOfSkills()
      ? StatSkillCollectionStatToDicSystem::SetCalculateToDic()
      : StatEquipmentCollectionStatToDicSystem::SetCalculateToDic();
}

}  // namespace Tessera
