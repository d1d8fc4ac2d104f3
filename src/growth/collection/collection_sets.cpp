#include "growth/collection/collection_sets.h"

#include <algorithm>
#include <span>

#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/sound/sound_manager.h"
#include "core/text/language_system.h"
#include "engine/scene_object.h"
#include "growth/collection/collection_slots.h"
#include "items/gear/equipment.h"
#include "items/gear/equipment_sets.h"
#include "items/item_info.h"
#include "quests/alarm_manager.h"
#include "quests/growth_alarms.h"
#include "skills/skill_collections.h"
#include "skills/skill_data_info.h"
#include "stats/formulas/growth_formulas.h"
#include "stats/sources/collection_stats.h"
#include "stats/stat_manager.h"
#include "stats/stat_texts.h"

namespace Tessera {

// --- What tells gear from skills

namespace {

struct Tab {
  std::string_view button;
  ItemTypeEnum type;
  NewIconObjectEnum dot = NewIconObjectEnum::None;
};

// What a set is at a level.
struct SetLook {
  std::string_view nameKey, effectKey;
  ItemTypeEnum type;
  StatEnum stat;
  double now, next;
  const std::vector<std::string>* members;
};

using enum NewIconObjectEnum;
constexpr Tab kEquipmentTabs[] = {
    {"Tab_Button_Weapon", ItemTypeEnum::Weapon, Collection_Equipment_Tab_Weapon},
    {"Tab_Button_Armor", ItemTypeEnum::Armor, Collection_Equipment_Tab_Armor},
    {"Tab_Button_Glove", ItemTypeEnum::Glove, Collection_Equipment_Tab_Glove},
    {"Tab_Button_Helmet", ItemTypeEnum::Helmet, Collection_Equipment_Tab_Helmet}};
constexpr Tab kSkillTabs[] = {{"Tab_Button_Active_Skill", ItemTypeEnum::ActiveSkill},
                              {"Tab_Button_Passive_Skill", ItemTypeEnum::PassiveSkill}};

template <class Rows>
std::vector<std::string> KeysOf(const Rows& rows) {
  std::vector<std::string> keys;
  for (const auto& [key, row] : rows) keys.push_back(key);
  return keys;
}

template <class Entity, class Base>
Base& MakeSlot(SceneObject& list) {
  return SlotUISystem::GetSlotToContent<Entity>(list);
}

SetLook EquipmentSetAt(std::string_view key, int level) {
  const EquipmentCollectionInfo& row = *EquipmentCollectionInfoSystem::GetCollectionInfo(key);
  const int next = EquipmentCollectionInfoSystem::GetNextLevelCheckByMaxLevel(key, level);
  using Calculation::CalculationEquipmentCollectionSystem::GetStatValue;
  return {row.Name_Language_Key,    row.Effect_Language_Key, row.Equipment_Item_Type,  row.Stat_Type,
          GetStatValue(level, row), GetStatValue(next, row), &row.Collection_Item_Keys};
}

SetLook SkillSetAt(std::string_view key, int level) {
  const SkillCollectionInfo& row = *SkillCollectionInfoSystem::GetCollectionInfo(key);
  const int next = SkillCollectionInfoSystem::GetNextLevelCheckByMaxLevel(key, level);
  using Calculation::CalculationSkillCollectionSystem::GetStatValue;
  return {row.Name_Language_Key,    row.Effect_Language_Key, row.Skill_Item_Type,      row.Stat_Type,
          GetStatValue(level, row), GetStatValue(next, row), &row.Collection_Item_Keys};
}

}  // namespace

struct CollectionSetsScreen::Book {
  std::span<const Tab> tabs;
  std::vector<std::string> (*keys)();
  CollectionSetSlot& (*makeSet)(SceneObject& list);
  CollectionMemberSlot& (*makeMember)(SceneObject& list);
  std::string_view condition;

  SetLook (*setAt)(std::string_view key, int level);
  int (*levelOf)(std::string_view key);
  int (*neededAt)(std::string_view key, int level);
  bool (*isMax)(std::string_view key);
  bool (*isPossible)(std::string_view key);
  void (*raise)(std::string_view key);
  void (*renewStats)();
  void (*lookForDots)();

  bool (*isOwned)(std::string_view itemKey);
  int (*itemLevel)(std::string_view itemKey);

  bool CanRaise(std::string_view key) const { return !isMax(key) && isPossible(key); }
};

const CollectionSetsScreen::Book CollectionSetsScreen::kEquipment{
    kEquipmentTabs,
    [] { return KeysOf(EquipmentSTO::GetInstance().EquipmentCollectionInfoDic); },
    MakeSlot<CollectionEquipmentSetItemSlotUIEntity, CollectionSetSlot>,
    MakeSlot<CollectionEquipmentItemSlotUIEntity, CollectionMemberSlot>,
    "Lang_Collection_Equipment_Item_Slot_UI_Condition",
    EquipmentSetAt,
    EquipmentCollectionRecordSystem::GetCollectionSetItemLevel,
    EquipmentCollectionInfoSystem::GetNextTargetLevel,
    EquipmentCollectionCheckSystem::IsMaxLevel,
    EquipmentCollectionCheckSystem::IsPossibleUpgrade,
    EquipmentCollectionRecordSystem::OnUpgradeToRecord,
    StatEquipmentCollectionStatToDicSystem::SetCalculateToDic,
    AlarmEquipmentCollectionSystem::OnCheckEquipmentCollectionNewIcon,
    EquipmentInventoryCheckSystem::IsGetEquipment,
    EquipmentInventoryRecordSystem::GetEquipItemLevel};

const CollectionSetsScreen::Book CollectionSetsScreen::kSkills{
    kSkillTabs,
    [] { return KeysOf(SkillSTO::GetInstance().SkillCollectionInfoDic); },
    MakeSlot<CollectionSkillSetSlotUIEntity, CollectionSetSlot>,
    MakeSlot<CollectionSkillSlotUIEntity, CollectionMemberSlot>,
    "Lang_Collection_Skill_Item_Slot_UI_Condition",
    SkillSetAt,
    SkillCollectionRecordSystem::GetCollectionSetItemLevel,
    SkillCollectionInfoSystem::GetNextTargetLevel,
    SkillCollectionCheckSystem::IsMaxLevel,
    SkillCollectionCheckSystem::IsPossibleUpgrade,
    SkillCollectionRecordSystem::OnUpgradeToRecord,
    StatSkillCollectionStatToDicSystem::SetCalculateToDic,
    [] {},
    SkillCheckSystem::IsGet,
    SkillDataInfoSystem::GetSkillLevel};

// --- A member

void CollectionMemberSlot::OnInit(std::string_view key) {
  ItemKey = key;
  std::string background, icon, frame;
  ItemFrameBackgroundImageSystem::GetOutBackgroundFrameIcon(key, background, icon, frame);
  ImageUIic[ImageEnum::Set_Background].Set(background);
  ImageUIic[ImageEnum::Set_Icon].Set(icon);
  ImageUIic[ImageEnum::Set_Frame].Set(frame);
}

void CollectionMemberSlot::Show(bool isOwned, int level, int needed, std::string_view condition) {
  TextUIDic[TextEnum::Set_Level].Set(
      isOwned ? GetWord::Key("Lang_Default_UI_Level_N", {std::to_string(level)}) : "");
  TextUIDic[TextEnum::Set_Level_Condition].Set(
      GetWord::Key(condition, {std::to_string(level), std::to_string(needed)}));
  ImageUIic[ImageEnum::Set_Level_Fill].SetFill(needed > 0 ? std::min(1., double(level) / needed) : 1);
  GetObjectUIDic[GetObjectEnum::Get_Not_Yet].SetActive(!isOwned);
}

// --- The screens

void CollectionSetsScreen::Build(const Book& book) {
  book_ = &book;
  SetKeyTexts(*this);
  for (const std::string_view button : {"BlackWall", "Button_Close"})
    ButtonUIDic[button].OnClick.Add({this, &CollectionSetsScreen::OnCloseUI});
  for (const Tab& tab : book.tabs) {
    ButtonUIDic[tab.button].OnClick.Add([this, &tab] { OnTabSelect(tab.button); });
    if (tab.dot != None) ButtonExtension::OnAddNewIconAreaThenOnClickEvent(ButtonUIDic[tab.button], tab.dot);
  }
  for (const std::string& key : book.keys()) {
    const SetLook look = book.setAt(key, 0);
    CollectionSetSlot& set = book.makeSet(SlotContentUIDic["Slot_Content_List"]);
    SetKeyTexts(set);
    set.CollectionKey = key;
    set.TextUIDic["Set_Set_Name"].Set(GetWord::Key(look.nameKey));
    set.ButtonUIDic["Button_Upgrade"].OnClick.Add([this, key] { OnUpgradeButtonClick(key); });
    for (const std::string& itemKey : *look.members) {
      CollectionMemberSlot& member = book.makeMember(set.SlotContentUIDic["Slot_Content_Set_List"]);
      member.OnInit(itemKey);
      set.ItemSlotDic[itemKey] = &member;
    }
    SetItemSlotDic[key] = &set;
  }
}

void CollectionSetsScreen::OnOpenUI(std::string_view tabButtonName) {
  OnTabSelect(IsBlank(tabButtonName) ? book_->tabs.front().button : tabButtonName);
  book_->lookForDots();
  ShowScreen(*this);
}

void CollectionSetsScreen::OnCloseUI() {
  book_->lookForDots();
  HideScreen(*this);
}

void CollectionSetsScreen::OnTabSelect(std::string_view tabButtonName) {
  SelectedTabButtonName = tabButtonName;
  for (const Tab& tab : book_->tabs) {
    const bool isChosen = tab.button == tabButtonName;
    GetObjectUIDic["Get_" + std::string(tab.button)].SetActive(isChosen);
    if (!isChosen) continue;
    PutReadyFirst(SetItemSlotDic, [this](std::string_view key) { return book_->CanRaise(key); });
    for (const auto& [key, set] : SetItemSlotDic) {
      const bool isShown = book_->setAt(key, 0).type == tab.type;
      if (isShown) SetDynamicSlotUI(*set);
      set->SetActive(isShown);
    }
    if (tab.dot != None) AlarmManager::GetInstance().NewIconAreaSys.OnHide(tab.dot);
  }
}

void CollectionSetsScreen::SetDynamicSlotUI(CollectionSetSlot& set) {
  const std::string& key = set.CollectionKey;
  const int level = book_->levelOf(key), needed = book_->neededAt(key, level);
  const bool isMax = book_->isMax(key);
  const SetLook look = book_->setAt(key, level);
  set.TextUIDic["Set_Collection_Level"].Set(
      isMax ? "Max" : GetWord::Key("Lang_Default_UI_Level_N", {std::to_string(level)}));
  set.TextUIDic["Set_Stat_Effect"].Set(GetWord::Key(
      look.effectKey,
      {GetWord::UnitValue(look.stat, look.now), isMax ? "Max" : GetWord::UnitValue(look.stat, look.next)}));
  for (const auto& [itemKey, member] : set.ItemSlotDic)
    member->Show(book_->isOwned(itemKey), book_->itemLevel(itemKey), needed, book_->condition);

  // Without a button there is more room for what is still missing.
  Button& upgrade = set.ButtonUIDic["Button_Upgrade"];
  upgrade.SetInteractable(book_->CanRaise(key));
  upgrade.SetActive(book_->CanRaise(key));
}

void CollectionSetsScreen::OnUpgradeButtonClick(std::string_view collectionKey) {
  if (!book_->CanRaise(collectionKey)) return;
  SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Item_Upgrade");
  book_->raise(collectionKey);
  SetDynamicSlotUI(*SetItemSlotDic[collectionKey]);
  book_->renewStats();
  StatManager::GetInstance().WaitBattleDataSys.SetWaitBattleDataAndPower(true);
}

}  // namespace Tessera
