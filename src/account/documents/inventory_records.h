// The part of the saved progress (PlayerData) that holds the player's items and purchases.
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

// A purchase, identified by the store's token. IsDelivered is false while its goods exist only in a saved
// game that the player has rejected or the operator has replaced.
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
  std::vector<PaidPurchaseData> PurchasePaidList;  // for real money; kept so that none is delivered twice
  std::optional<std::vector<GamePassClaimRecordRowData>> GamePassRecordList;
  Inventory PetInventoryDic;
  std::optional<std::list<ItemInventoryData>> PetFairyInventoryList;
  int PetFairyLastId = 0;
  Inventory PartnerInventoryDic;
  std::optional<std::list<ItemEquipData>> PartnerWeaponEquipList;
  std::optional<std::list<ItemSingleData>> PartnerWeaponInventoryList;
  int PartnerWeaponUniqId = 1;
  bool IsUseBigGold = false;  // saved but not used by the game, like the next field
  int64_t ItemGoldAmount = 0;
  RECORD_FIELDS(ItemInventoryDic, EquipmentInventoryDic, ArtifactInventoryDic, SkillInventoryDic,
                SkinInventoryDic, SkinWeaponInventoryDic, PurchaseRecordList, PurchasePaidList,
                GamePassRecordList, PetInventoryDic, PetFairyInventoryList, PetFairyLastId,
                PartnerInventoryDic, PartnerWeaponEquipList, PartnerWeaponInventoryList, PartnerWeaponUniqId,
                IsUseBigGold, ItemGoldAmount)
};

}  // namespace Tessera
