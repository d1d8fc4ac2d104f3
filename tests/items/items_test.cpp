// Tests items from the game's tables in the inventory of a new player.
#include <gtest/gtest.h>

#include <algorithm>

#include "account/documents/document_repair.h"
#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "core/data/custom_log.h"
#include "engine/engine.h"
#include "engine/run_data.h"
#include "items/gear/equipment.h"
#include "items/item_adding.h"
#include "items/item_boxes.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/item_packs.h"
#include "items/popups/item_look.h"
#include "items/price.h"
#include "items/reward_lists.h"
#include "places.h"
#include "stats/stat_manager.h"

namespace Tessera {
namespace {

constexpr int64_t kMaxAdded = 1'000'000'000'000'000'000;

class ItemTest : public testing::Test {
 protected:
  ItemTest() {
    auto player = std::make_unique<PlayerData>();
    RepairPlayerData(*player, DocumentTables::Load(), 1);
    RunData<LoadedDocuments>().PlayerUseData = std::move(player);
    CustomLog::Receiver = [this](const std::string&) { ++reports; };
  }
  ~ItemTest() override { CustomLog::Receiver = {}; }

  void Add(std::string_view key, int64_t amount) { ItemToInventorySystem::OnAddItemToInventory(key, amount); }
  void Use(std::string_view key, int64_t amount) {
    ItemUseInventorySystem::OnUseItemFromInventory(key, amount);
  }
  int64_t Held(std::string_view key) { return ItemGetInventorySystem::GetItemAmount(key); }

  Engine engine{{.content = kContentFolder}};
  int reports = 0;
};

std::string ToText(const ItemList& list) {
  std::string text;
  for (const ItemInventoryData& item : list) text += item.ItemKey + " " + std::to_string(item.Amount) + ", ";
  return text;
}

TEST_F(ItemTest, AmountsStopAtTheirLimits) {
  Add("Item_Diamond", kMaxAdded + 1);
  EXPECT_EQ(Held("Item_Diamond"), kMaxAdded);
  for (int i = 0; i < 5; ++i) Add("Item_Diamond", kMaxAdded);
  Add("Item_Diamond", kMaxAdded);  // a balance of exactly 6 * 10^18 still accepts more
  EXPECT_EQ(Held("Item_Diamond"), 7 * kMaxAdded);
  Add("Item_Diamond", 1);
  EXPECT_EQ(Held("Item_Diamond"), 7 * kMaxAdded);

  // Equipment has no such limit: only the range of the number type stops it.
  for (int i = 0; i < 12; ++i) Add("Item_Weapon_02", kMaxAdded);
  EXPECT_EQ(Held("Item_Weapon_02"), std::numeric_limits<int64_t>::max());

  Add("Item_Gold", -5);
  Add("Item_Nobody_Knows", 5);
  EXPECT_EQ(Held("Item_Gold"), 0);
  EXPECT_EQ(reports, 2);
}

TEST_F(ItemTest, EveryKindIsStoredInItsInventory) {
  Add("Item_Mileage", 0);
  EXPECT_TRUE(ItemGetInventorySystem::GetItemInventoryData("Item_Mileage"))
      << "adding 0 creates the entry, so that screens can watch it";
  Add("Item_Weapon_05", 2);
  EXPECT_TRUE(ItemEquipmentSystem::IsGet("Item_Weapon_05"));
  Add("Item_Pet_03", 1);
  EXPECT_EQ(ItemGetInventorySystem::GetItemInventoryData("Item_Pet_03")->ClassLevel, 1);
  Add("Item_Partner_Weapon_004", 2);
  EXPECT_EQ(GetData::PlayerInventoryData()->PartnerWeaponInventoryList->back().ItemId, 3);
  for (const char* key : {"Item_Skin_Player_02", "Item_Skin_Weapon_02", "Item_Partner_001",
                          "Item_Skill_Active_01", "Item_Skill_Passive_01", "Item_Skill_Stone"}) {
    Add(key, 1);
    Add(key, 1);
    EXPECT_EQ(Held(key), 2) << key;
  }
  Add("Item_Stage_Gold", 5);
  EXPECT_EQ(Held("Item_Gold"), 600) << "each is worth 120 gold on the first stage";
  EXPECT_EQ(reports, 0);
}

TEST_F(ItemTest, SpendingIsAllOrNothing) {
  Add("Item_Ruby", 5);
  const ItemList price = {{.ItemKey = "Item_Ruby", .Amount = 3}, {.ItemKey = "Item_Ruby", .Amount = 3}};
  EXPECT_FALSE(ItemGetInventorySystem::IsEnoughItemList(price)) << "both prices have to be paid together";
  Use("Item_Ruby", 6);
  EXPECT_EQ(Held("Item_Ruby"), 5);
  EXPECT_FALSE(Pay({"Item_Ruby", 6}));
  EXPECT_TRUE(Pay({"Item_Ruby", 5}));
  EXPECT_EQ(Held("Item_Ruby"), 0);
  EXPECT_TRUE(Pay({"Item_Ruby", 0})) << "a price of 0 can always be paid";
  EXPECT_EQ(reports, 0);
  Use("Item_Ruby", -1);
  EXPECT_EQ(Held("Item_Ruby"), 0);
  EXPECT_EQ(reports, 1);
}

TEST_F(ItemTest, PacksGiveItemsByChance) {
  Chance().Seed(7);
  int trophies = 0;
  for (int i = 0; i < 2000; ++i) {
    const ItemList list = ItemPackSystem::GetItemPackList("Pack_MonsterA_001_Reward");
    trophies += int(std::ranges::count(list, "Item_MonsterA_Drop_001", &ItemInventoryData::ItemKey));
  }
  EXPECT_NEAR(trophies, 100, 40);
  EXPECT_EQ(ToText(ItemPackSystem::GetItemPackListPer("Pack_Gacha_Weapon_02", 3)), "Item_Diamond 1200, ");
  EXPECT_TRUE(ItemPackSystem::GetItemPackList("Pack_Nobody_Knows").empty());

  ItemList kills = {{.ItemKey = "A", .Amount = 3, .DropChance = .5f},
                    {.ItemKey = "B", .Amount = 3, .DropChance = 1.5f},
                    {.ItemKey = "C", .Amount = 3, .DropChance = 2}};
  ItemDropChanceSystem::OnApplyChanceByValueMultiplePerCount(kills);
  EXPECT_EQ(ToText(kills), "A 1, B 3, C 6, ");
}

TEST_F(ItemTest, EqualItemsOfAListAreMerged) {
  const ItemList list = {{.ItemKey = "A", .Amount = 5},
                         {.ItemKey = "B", .Amount = 1},
                         {.ItemKey = "A", .Amount = std::numeric_limits<int64_t>::max()}};
  EXPECT_EQ(ToText(ItemInventoryDataListMergeSystem::GetMergeToUniqueList(list)),
            "A 9223372036854775807, B 1, ");

  std::string shown;  // in popups
  for (const PopupItem& thing : ThingsOf(ItemList{{.ItemKey = "Item_Diamond", .Amount = 1200},
                                                  {.ItemKey = "Item_Ruby", .Amount = 1},
                                                  {.ItemKey = "Item_Diamond", .Amount = 300}}))
    shown += thing.name + " " + thing.amount + ", ";
  EXPECT_EQ(shown, "Diamonds 1,500, Rubies 1, ");
}

TEST_F(ItemTest, OnlyOnePieceOfEachKindIsEquipped) {
  EXPECT_EQ(ItemEquipmentSystem::GetEquipArmorKey(), "Item_Armor_01");
  Add("Item_Armor_05", 1);
  ItemWeaponEquipSystem::OnEquipClear("Item_Armor_05");
  ItemWeaponEquipSystem::OnEquip("Item_Armor_05");
  EXPECT_EQ(ItemEquipmentSystem::GetEquipArmorKey(), "Item_Armor_05");
  EXPECT_FALSE(ItemEquipmentSystem::IsEquip("Item_Armor_01"));
  EXPECT_EQ(ItemEquipmentSystem::GetEquipWeaponKey(), "Item_Weapon_01");
  EXPECT_EQ(ItemEquipmentSystem::GetNextItemKey("Item_Armor_05"), "Item_Armor_06");
  EXPECT_EQ(ItemEquipmentSystem::GetNextItemKey("Item_Armor_28"), "");

  Add("Item_Skin_Weapon_03", 1);
  GetData::PlayerInventoryData()->SkinWeaponInventoryDic->Find("Item_Skin_Weapon_03")->IsEquip = true;
  EXPECT_EQ(ItemEquipmentSystem::GetEquipSkinWeaponOrWeaponKey(), "Item_Skin_Weapon_03");
}

// Finds gaps in the tables: missing pieces of gear, gear without stats, and boxes without contents.
TEST_F(ItemTest, TheTablesHaveNoGaps) {
  for (const auto type :
       {ItemTypeEnum::Weapon, ItemTypeEnum::Armor, ItemTypeEnum::Glove, ItemTypeEnum::Helmet})
    for (int grade = 1; grade <= 7; ++grade)
      for (int star = 1; star <= 4; ++star)
        EXPECT_EQ(ItemDataInfoSystem::GetEquipItemByClassAndStar(type, grade, star).size(), 1u)
            << EnumName(type) << " " << grade << " " << star;
  const EquipmentSTO& equipment = EquipmentSTO::GetInstance();
  for (const auto* pieces :
       {&equipment.WeaponDic, &equipment.ArmorDic, &equipment.GloveDic, &equipment.HelmetDic}) {
    for (const auto& [key, piece] : *pieces)
      for (const std::string& stats : {piece.Equip_Stat_Key, piece.Endowment_Stat_Key})
        EXPECT_TRUE(StatManager::GetInstance().StatGetSTOSys.GetStatInfoFirst(stats)) << stats;
  }
  for (const auto& [key, info] : ItemSTO::GetInstance().Dic) {
    if (info.Item_Type != ItemTypeEnum::RandomBox) continue;
    EXPECT_EQ(ItemBoxConsumeSystem::GetDropItemList(key, 3).size(), 3u) << key;
  }
}

}  // namespace
}  // namespace Tessera
