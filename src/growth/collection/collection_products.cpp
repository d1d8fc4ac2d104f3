#include "growth/collection/collection_products.h"

#include "account/documents/get_data.h"
#include "core/data/find_or_report.h"
#include "core/screens/alert.h"
#include "core/text/get_word.h"
#include "growth/growth_records.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "items/item_packs.h"
#include "items/popups/item_alerts.h"
#include "items/price.h"
#include "stats/formulas/growth_formulas.h"
#include "stats/sources/collection_stats.h"
#include "stats/stat_manager.h"
#include "stats/stat_texts.h"

namespace Tessera {

namespace {

// Pays the whole recipe or nothing.
bool PayRecipe(const ItemList& recipe) {
  if (ButtonExtension::IsRefused(MissingFor(recipe))) return false;
  ItemUseInventorySystem::OnUseItemListFromInventory(recipe);
  return true;
}

CollectionMaterialRowData& ProductRecord(std::string_view productKey) {
  CollectionMaterialRowData& product =
      (*GetData::PlayerCollectionData()->CollectionProductInventoryDic)[productKey];
  product.ItemKey = productKey;
  return product;
}

}  // namespace

// --- Treasures

const CollectionProductInfo* CollectionProductDataInfoSystem::GetProductInfo(std::string_view productKey) {
  return FindOrReport(CollectionSTO::GetInstance().CollectionProductInfoDic, productKey,
                      "GetProductInfo Fault Key : ");
}

ItemList CollectionProductDataInfoSystem::GetProductRecipeItemList(std::string_view productKey) {
  const CollectionProductInfo* info = GetProductInfo(productKey);
  return info ? ItemPackSystem::GetItemPackList(info->Recipe_Pack_Key) : ItemList{};
}

int CollectionProductDataInfoSystem::GetProductLevel(std::string_view productKey) {
  return ProductRecord(productKey).Level;
}

std::string CollectionProductDataInfoSystem::GetProductDesc(std::string_view productKey, int level) {
  const CollectionProductInfo* info = GetProductInfo(productKey);
  const StatInfoData* stat =
      info ? StatManager::GetInstance().StatGetSTOSys.GetStatInfoFirst(info->Product_Stat_Key) : nullptr;
  if (!stat) return {};
  const auto valueAt = [stat](int atLevel) {
    return StatUnitSystem::GetStatValueAddUnitNumber(
        stat->Stat_Type,
        Calculation::CollectionStatValueSystem::GetStatProductValue(atLevel, stat->Upgrade_Per));
  };
  return GetWord::Key(info->Stat_Desc_Language_Key,
                      {valueAt(level), level < info->Max_Level ? valueAt(level + 1) : "Max"});
}

int CollectionProductCheckSystem::GetMaxLevel(std::string_view productKey) {
  const CollectionProductInfo* info = FindOrReport(CollectionSTO::GetInstance().CollectionProductInfoDic,
                                                   productKey, "GetMaxLevel Fault Key : ");
  return info ? info->Max_Level : 0;
}

bool CollectionProductCheckSystem::IsMaxLevel(std::string_view productKey) {
  return CollectionProductDataInfoSystem::GetProductLevel(productKey) >= GetMaxLevel(productKey);
}

Missing CollectionProductCheckSystem::MissingForMake(std::string_view productKey) {
  return IsMaxLevel(productKey)
             ? "Lang_Collection_Alert_Product_Max_Level"
             : MissingFor(CollectionProductDataInfoSystem::GetProductRecipeItemList(productKey));
}

void CollectionProductUpgradeSystem::OnMakeProduct(std::string_view productKey) {
  if (ButtonExtension::IsRefused(CollectionProductCheckSystem::MissingForMake(productKey)) ||
      !PayRecipe(CollectionProductDataInfoSystem::GetProductRecipeItemList(productKey)))
    return;
  ++ProductRecord(productKey).Level;
  StatCollectionProductToDicSystem::SetCollectionProductCalculateToDic();
  Alert::FlowNotice::Key("Lang_Collection_Notice_Upgrade_Success");
}

// --- Goods

const CollectionInventoryProductInfo* CollectionInventoryProductDataInfoSystem::GetInventoryProductInfo(
    std::string_view itemKey) {
  return FindOrReport(CollectionSTO::GetInstance().CollectionInventoryProductInfoDic, itemKey,
                      "GetInventoryProductInfo Fault > ");
}

ItemList CollectionInventoryProductDataInfoSystem::GetInventoryProductRecipeItemList(
    std::string_view itemKey) {
  const CollectionInventoryProductInfo* info = GetInventoryProductInfo(itemKey);
  return info ? ItemPackSystem::GetItemPackList(info->Recipe_Pack_Key) : ItemList{};
}

Missing CollectionInventoryProductDataInfoSystem::MissingForMake(std::string_view itemKey) {
  return MissingFor(GetInventoryProductRecipeItemList(itemKey));
}

void CollectionInventoryProductDataInfoSystem::OnMakeInventoryProduct(std::string_view itemKey) {
  if (!PayRecipe(GetInventoryProductRecipeItemList(itemKey))) return;
  const int64_t amount = GetInventoryProductInfo(itemKey)->Make_Amount;
  ItemToInventorySystem::OnAddItemToInventory(itemKey, amount);
  Alert::ItemGet::ToastList(itemKey, amount);
  Alert::FlowNotice::Key("Lang_Collection_Notice_Make_Success");
}

}  // namespace Tessera
