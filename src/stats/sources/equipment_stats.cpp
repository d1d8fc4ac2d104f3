#include "stats/sources/equipment_stats.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "items/gear/equipment.h"
#include "items/item_info.h"
#include "stats/formulas/growth_formulas.h"
#include "stats/sources/companion_stats.h"
#include "stats/stat_manager.h"
#include "stats/stat_store.h"

namespace Tessera {

namespace {

struct Slot {
  ItemTypeEnum type;
  OrderedMap<std::string, EquipmentInfo> EquipmentSTO::*table;
  std::string_view owned, equipped;
  std::string (*equippedKey)();
};

constexpr Slot kWeapon{ItemTypeEnum::Weapon, &EquipmentSTO::WeaponDic, StatDicEnum::WeaponHave,
                       StatDicEnum::WeaponEquip, &ItemEquipmentSystem::GetEquipWeaponKey};
constexpr Slot kArmor{ItemTypeEnum::Armor, &EquipmentSTO::ArmorDic, StatDicEnum::ArmorHave,
                      StatDicEnum::ArmorEquip, &ItemEquipmentSystem::GetEquipArmorKey};
constexpr Slot kGlove{ItemTypeEnum::Glove, &EquipmentSTO::GloveDic, StatDicEnum::GloveHave,
                      StatDicEnum::GloveEquip, &ItemEquipmentSystem::GetEquipGloveKey};
constexpr Slot kHelmet{ItemTypeEnum::Helmet, &EquipmentSTO::HelmetDic, StatDicEnum::HelmetHave,
                       StatDicEnum::HelmetEquip, &ItemEquipmentSystem::GetEquipHelmetKey};
constexpr const Slot* kSlots[] = {&kWeapon, &kArmor, &kGlove, &kHelmet};

double ValueOf(const StatInfoData& row, const ItemInventoryData& piece) {
  return Calculation::EquipEnchantSystem::GetEquipStatValue(piece.Level, piece.EnchantLevel, row.Start_Value,
                                                            row.Upgrade_Per);
}

void RebuildOwned(const Slot& slot) {
  StatManager& stats = StatManager::GetInstance();
  StatData total;
  for (const auto& [key, piece] : *GetData::PlayerInventoryData()->EquipmentInventoryDic) {
    if (piece.ItemType != slot.type || !piece.IsGet) continue;
    if (const EquipmentInfo* info = (EquipmentSTO::GetInstance().*slot.table).Find(key))
      for (const StatInfoData* row : stats.StatGetSTOSys.GetStatInfoList(info->Endowment_Stat_Key))
        StatDataAddMergeToDicSystem::OnStatDataPlusToDic(total, row->Stat_Type, ValueOf(*row, piece));
  }
  StatDataAddMergeToDicSystem::OnStatDataToPlayStatDic(slot.owned, total);
}

// Only replaces the stats that the equipped piece raises. All pieces of a slot must raise the same stats;
// otherwise those of the previous piece would remain.
void RebuildEquipped(const Slot& slot) {
  StatManager& stats = StatManager::GetInstance();
  const std::string key = slot.equippedKey();
  const EquipmentInfo* info = (EquipmentSTO::GetInstance().*slot.table).Find(key);
  if (!info) return;
  const ItemInventoryData piece{.Level = EquipmentInventoryRecordSystem::GetEquipItemLevel(key),
                                .EnchantLevel = ItemEquipmentSystem::GetEquipItemEnchantLevel(key)};
  for (const StatInfoData* row : stats.StatGetSTOSys.GetStatInfoList(info->Equip_Stat_Key))
    StatDataAddMergeToDicSystem::SetStatDicReplaceStatValue(slot.equipped, row->Stat_Type,
                                                            ValueOf(*row, piece));
}

void RebuildKind(std::string_view itemKey, void (*rebuild)(const Slot&)) {
  const auto slot = std::ranges::find(kSlots, EquipmentTypeOf(itemKey), &Slot::type);
  if (slot != std::end(kSlots)) rebuild(**slot);
}

}  // namespace

void StatEquipmentEndowToDicSystem::SetWeaponHaveCalculateToDic() {
  RebuildOwned(kWeapon);
}
void StatEquipmentEndowToDicSystem::SetArmorHaveCalculateToDic() {
  RebuildOwned(kArmor);
}
void StatEquipmentEndowToDicSystem::SetGloveHaveCalculateToDic() {
  RebuildOwned(kGlove);
}
void StatEquipmentEndowToDicSystem::SetHelmetHaveCalculateToDic() {
  RebuildOwned(kHelmet);
}
void StatEquipmentEndowToDicSystem::SetHaveCalculateToDic(std::string_view itemKey) {
  RebuildKind(itemKey, RebuildOwned);
}

void StatEquipmentEquipToDicSystem::SetWeaponEquipCalculateToDic() {
  RebuildEquipped(kWeapon);
}
void StatEquipmentEquipToDicSystem::SetArmorEquipCalculateToDic() {
  RebuildEquipped(kArmor);
}
void StatEquipmentEquipToDicSystem::SetGloveEquipCalculateToDic() {
  RebuildEquipped(kGlove);
}
void StatEquipmentEquipToDicSystem::SetHelmetEquipCalculateToDic() {
  RebuildEquipped(kHelmet);
}
void StatEquipmentEquipToDicSystem::SetEquipCalculateToDic(std::string_view itemKey) {
  RebuildKind(itemKey, RebuildEquipped);
}

void StatGachaToStatDicSystem::OnAddToDicByGachaKey(std::string_view gachaKey) {
  StatEquipmentEndowToDicSystem::SetHaveCalculateToDic(gachaKey);
}

void StatGetItemToDicCalculationSystem::OnCalculationByGetItem(std::string_view itemKey) {
  const ItemTypeEnum type = ItemDataInfoSystem::GetItemType(itemKey);
  const auto slot = std::ranges::find(kSlots, type, &Slot::type);
  if (slot != std::end(kSlots)) {
    RebuildOwned(**slot);
    RebuildEquipped(**slot);
  } else if (type == ItemTypeEnum::Skin) {
    StatSkinSystem::SetHaveSkinStatCalculateToDic();
  } else if (type == ItemTypeEnum::Pet) {
    StatPetEquipToStatDicSystem::SetPetHaveStatCalculateToDic();
  }
}

void StatGetItemToDicCalculationSystem::OnCalculationByGetItemList(const ItemList& itemList) {
  for (const ItemInventoryData& item : itemList) OnCalculationByGetItem(item.ItemKey);
}

}  // namespace Tessera
