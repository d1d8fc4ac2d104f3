#include "quests/growth_alarms.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "growth/collection/collection_materials.h"
#include "growth/collection/collection_products.h"
#include "growth/collection/set_rules.h"
#include "items/gear/equipment.h"
#include "items/item_holdings.h"
#include "items/summon/draw_counts.h"
#include "quests/new_icons.h"
#include "quests/unlocks.h"
#include "skills/skill_data_info.h"

namespace Tessera {

namespace {

using enum NewIconObjectEnum;
using OpenCheckSystem::IsOpen;

// The red dots of one kind of gear.
struct Kind {
  ItemTypeEnum type;
  NewIconObjectEnum tab, sets, setsTab, levelReward;
};
constexpr Kind kKinds[] = {
    {ItemTypeEnum::Weapon, GlobalMenu_Equipment_Tab_Weapon, Equipment_Inventory_Collection_Weapon,
     Collection_Equipment_Tab_Weapon, GachaLevelRewardWeapon},
    {ItemTypeEnum::Armor, GlobalMenu_Equipment_Tab_Armor, Equipment_Inventory_Collection_Armor,
     Collection_Equipment_Tab_Armor, GachaLevelRewardArmor},
    {ItemTypeEnum::Glove, GlobalMenu_Equipment_Tab_Glove, Equipment_Inventory_Collection_Glove,
     Collection_Equipment_Tab_Glove, GachaLevelRewardGlove},
    {ItemTypeEnum::Helmet, GlobalMenu_Equipment_Tab_Helmet, Equipment_Inventory_Collection_Helmet,
     Collection_Equipment_Tab_Helmet, GachaLevelRewardHelmet}};

const Kind* KindOf(ItemTypeEnum type) {
  const Kind* kind = std::ranges::find(kKinds, type, &Kind::type);
  return kind == std::end(kKinds) ? nullptr : kind;
}

void Show(NewIconObjectEnum dot) {
  AlarmManager::GetInstance().NewIconAreaSys.OnShow(dot);
}
void Hide(NewIconObjectEnum dot) {
  AlarmManager::GetInstance().NewIconAreaSys.OnHide(dot);
}

bool CanRaise(std::string_view skillKey) {
  return !SkillCheckSystem::IsMax(skillKey) && SkillCheckSystem::IsUpgradePossible(skillKey);
}

}  // namespace

void AlarmStartSystem::OnStartAlarm() {
  Show(MainIconShop);
}

// --- Summons

void AlarmGachaSystem::OnCheckGachaThenNewIconsOn(std::string_view gachaKey) {
  if (ItemGachaSystem::IsArtifact(gachaKey)) return Show(GlobalMenu_Ability);
  AlarmEquipmentSystem::OnCheckAmountThenNewIcon(EquipmentTypeOf(gachaKey), true);
  AlarmSkillSystem::OnCheckSkillNewIcon();
}

void AlarmGachaLevelRewardNewSystem::OnNew(std::string_view gachaKey) {
  if (const Kind* kind = KindOf(EquipmentTypeOf(gachaKey))) Show(kind->levelReward);
}

// --- Gear

bool AlarmEquipmentSystem::IsNew(std::string_view itemKey, const ItemInventoryData& piece) {
  const EquipmentInfo* info = ItemEquipmentSystem::GetEquipInfo(itemKey);
  return info && piece.Amount >= info->Merge_Need_Amount && !ItemEquipmentSystem::IsMax(itemKey) &&
         !ItemEquipmentSystem::GetNextItemKey(itemKey).empty();  // the last piece can't be merged
}

void AlarmEquipmentSystem::OnCheckAmountThenNewIcon(ItemTypeEnum kind, bool isGlobal) {
  if (std::ranges::none_of(*GetData::PlayerInventoryData()->EquipmentInventoryDic, [kind](const auto& entry) {
        return entry.second.ItemType == kind && IsNew(entry.first, entry.second);
      }))
    return;
  Show(KindOf(kind)->tab);
  if (isGlobal) Show(GlobalMenu_Equipment);
}

void AlarmEquipmentSystem::OnFirstCheckGlobalNewIcon() {
  for (const Kind& kind : kKinds) OnCheckAmountThenNewIcon(kind.type, false);
}

void AlarmEquipmentCollectionSystem::OnCheckTab(ItemTypeEnum type) {
  const Kind* kind = KindOf(type);
  if (!kind) return;
  const bool canRaise =
      std::ranges::any_of(EquipmentSTO::GetInstance().EquipmentCollectionInfoDic, [type](const auto& set) {
        return set.second.MemberType() == type && !CollectionSets::IsMaxLevel(set.first) &&
               CollectionSets::IsPossibleUpgrade(set.first);
      });
  for (const NewIconObjectEnum dot : {kind->sets, kind->setsTab}) canRaise ? Show(dot) : Hide(dot);
}

void AlarmEquipmentCollectionSystem::OnCheckEquipmentCollectionNewIcon() {
  for (const Kind& kind : kKinds) OnCheckTab(kind.type);
}

// --- Skills and album

void AlarmSkillSystem::OnCheckSkillNewIcon() {
  if (std::ranges::any_of(*GetData::PlayerInventoryData()->SkillInventoryDic,
                          [](const auto& skill) { return CanRaise(skill.first); }))
    Show(GlobalMenu_Skill);
}

void AlarmSkillSystem::OnCheckPassiveSkillTab() {
  if (std::ranges::any_of(*GetData::PlayerInventoryData()->SkillInventoryDic, [](const auto& skill) {
        return IsPassiveSkill(skill.first) && CanRaise(skill.first);
      }))
    Show(GlobalMenu_Skill_Tab_Passive);
}

// Shows no dots for locked features.
void AlarmCollectionSystem::OnFirstCheckCollectionGlobalAndProductTab() {
  const CollectionSTO& album = CollectionSTO::GetInstance();
  if (IsOpen("Content_Collection") &&
      std::ranges::any_of(album.CollectionMaterialInfoDic, [](const auto& page) {
        return CollectionMaterialUpgradeSystem::IsUpgradePossible(page.first);
      }))
    Show(GlobalMenu_Collection);
  if (!IsOpen("Collection_Product") ||
      std::ranges::none_of(album.CollectionProductInfoDic, [](const auto& product) {
        return CollectionProductCheckSystem::IsMakePossible(product.first);
      }))
    return;
  Show(GlobalMenu_Collection);
  Show(GlobalMenu_Collection_Tab_Product);
}

// --- Boxes

void AlarmInventoryConsumeItemNewSystem::OnMonitoringCheckConsumeItem() {
  const bool hasBoxes = std::ranges::any_of(*InventoryOf(ItemTypeEnum::RandomBox), [](const auto& entry) {
    return entry.second.ItemType == ItemTypeEnum::RandomBox && entry.second.Amount > 0;
  });
  if (hasBoxes == isNewOn_) return;
  isNewOn_ = hasBoxes;
  if (!hasBoxes) return Hide(GlobalMenu_Equipment_Tab_ConsumeItemInventory);
  Show(GlobalMenu_Equipment);
  Show(GlobalMenu_Equipment_Tab_ConsumeItemInventory);
}

}  // namespace Tessera
