// What a game server's document keeps of the player's goods, and the purchases that brought some of them.
#pragma once

#include <cstdint>
#include <list>
#include <optional>
#include <string>
#include <vector>

#include "companions/partners/partner_records.h"
#include "engine/ordered_map.h"
#include "engine/record.h"
#include "items/item_records.h"
#include "shop/shop_records.h"

namespace Tessera {

// A purchase by the store's token. It isn't delivered while its goods are only in progress that the player
// has decided against.
struct PaidPurchaseData {
  std::string ProductId;
  std::string Token;
  bool IsDelivered = true;
  RECORD_FIELDS(ProductId, Token, IsDelivered)
};

struct PlayerInventoryData {
  // Entries by their item key.
  using Inventory = std::optional<OrderedMap<std::string, ItemInventoryData>>;
  Inventory ItemInventoryDic;
  Inventory EquipmentInventoryDic;
  Inventory ArtifactInventoryDic;
  Inventory SkillInventoryDic;
  Inventory SkinInventoryDic;
  Inventory SkinWeaponInventoryDic;
  std::optional<std::vector<PurchaseRecordRowData>> PurchaseRecordList;
  std::vector<PaidPurchaseData> PurchasePaidList;  // of all time, so that nothing is delivered twice
  std::optional<std::vector<GamePassClaimRecordRowData>> GamePassRecordList;
  Inventory PetInventoryDic;
  std::optional<std::list<ItemInventoryData>> PetFairyInventoryList;
  int PetFairyLastId = 0;
  Inventory PartnerInventoryDic;
  std::optional<std::list<ItemEquipData>> PartnerWeaponEquipList;
  std::optional<std::list<ItemSingleData>> PartnerWeaponInventoryList;
  int PartnerWeaponUniqId = 1;
  bool IsUseBigGold = false;  // this and the next belong to the saved form only
  int64_t ItemGoldAmount = 0;
  RECORD_FIELDS(ItemInventoryDic, EquipmentInventoryDic, ArtifactInventoryDic, SkillInventoryDic,
                SkinInventoryDic, SkinWeaponInventoryDic, PurchaseRecordList, PurchasePaidList,
                GamePassRecordList, PetInventoryDic, PetFairyInventoryList, PetFairyLastId,
                PartnerInventoryDic, PartnerWeaponEquipList, PartnerWeaponInventoryList, PartnerWeaponUniqId,
                IsUseBigGold, ItemGoldAmount)
};

}  // namespace Tessera
