// Tests red dots: when they appear and when they disappear.
#include "account/documents/get_data.h"
#include "account/save_load_manager.h"
#include "battle/stage/progress_records.h"
#include "core/screens/ui_manager.h"
#include "game/game_fixture.h"
#include "growth/collection/collection_products.h"
#include "growth/growth_records.h"
#include "items/gear/equipment.h"
#include "items/gear/equipment_inventory_screen.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "items/summon/draw_play.h"
#include "mainscreen/global_menu.h"
#include "mainscreen/main_icons.h"
#include "quests/growth_alarms.h"
#include "quests/look_at_dots.h"
#include "quests/quest_list_screen.h"
#include "quests/unlocks.h"

namespace Tessera {
namespace {

using enum NewIconObjectEnum;

class RedDots : public GameTest {
 protected:
  RedDots() { EXPECT_TRUE(game->StartToPlay()); }
  static void Hold(std::string_view key, int64_t amount) {
    ItemToInventorySystem::OnAddItemToInventory(key, 0);
    ItemGetInventorySystem::GetItemInventoryData(key)->Amount = amount;
  }
  static void HoldGear(std::string_view key, int64_t amount, int level = 1) {
    ItemInventoryData& piece = *ItemEquipmentSystem::GetEquipInventoryData(key);
    piece.IsGet = true;
    piece.Amount = amount;
    piece.Level = level;
  }
  void HideDots(std::initializer_list<NewIconObjectEnum> all) {
    for (const NewIconObjectEnum dot : all) dots.OnHide(dot);
  }
  AlarmNewIconAreaSystem& dots = AlarmManager::GetInstance().NewIconAreaSys;
};

TEST_F(RedDots, DisappearWhenTheirButtonIsPressed) {
  auto& icons = Screen<MainIconUIManager>().ButtonUIDic;
  for (const NewIconObjectEnum tab : {Quest_Daily_Tab, Quest_Archive_Tab}) ShowQuestDots(tab);
  icons["Quest_Button"].Click();
  EXPECT_FALSE(IsDotOn(MainIconQuest));
  EXPECT_FALSE(IsDotOn(Quest_Daily_Tab)) << "the list opens on this tab";
  EXPECT_TRUE(IsDotOn(Quest_Archive_Tab));
  ShowQuestDots(Quest_Archive_Tab);
  EXPECT_FALSE(IsDotOn(MainIconQuest)) << "the player is looking at the list";

  // These dots stay on after a press, until their cause has ended.
  for (const NewIconObjectEnum dot : {StagePassTab, Levelup_Button, Ability_Gold_AttackStat}) {
    dots.OnShow(dot);
    dots.OnStartTouchAction(dot);
    EXPECT_TRUE(IsDotOn(dot)) << EnumName(dot);
  }
}

TEST_F(RedDots, StayOnTheirFirstObject) {
  SceneObject& second = SceneObject::Create("second");
  dots.OnAddNewObject(second, MainIconPostBox);
  dots.OnShow(MainIconPostBox);
  EXPECT_TRUE(IsDotOn(MainIconPostBox));
  EXPECT_TRUE(second.Children().empty());
}

TEST_F(RedDots, AppearOnlyOnTheShopAfterARestart) {
  EXPECT_TRUE(IsDotOn(MainIconShop));
  Screen<MainIconUIManager>().ButtonUIDic["Shop_Button"].Click();
  EXPECT_FALSE(IsDotOn(MainIconShop));
  HoldGear("Item_Armor_03", 1'000);
  AlarmGachaSystem::OnCheckGachaThenNewIconsOn("Item_Gacha_Armor");
  ASSERT_TRUE(IsDotOn(GlobalMenu_Equipment_Tab_Armor));
  SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
  Restart();
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_TRUE(IsDotOn(MainIconShop));
  EXPECT_FALSE(IsDotOn(GlobalMenu_Equipment_Tab_Armor));
}

TEST_F(RedDots, MarkGearThatCanBeMerged) {
  const EquipmentInfo& info = *ItemEquipmentSystem::GetEquipInfo("Item_Armor_03");
  std::string last = "Item_Armor_03";
  for (std::string next = last; !next.empty(); next = ItemEquipmentSystem::GetNextItemKey(last)) last = next;
  const struct {
    std::string key;
    int64_t amount;
    int level;
    bool isMarked;
  } cases[] = {{"Item_Armor_03", info.Merge_Need_Amount - 1, 1, false},
               {"Item_Armor_03", info.Merge_Need_Amount, info.Upgrade_Max_Level, false},
               {last, 1'000, 1, false},
               {"Item_Armor_03", info.Merge_Need_Amount, info.Upgrade_Max_Level - 1, true}};
  for (const auto& [key, amount, level, isMarked] : cases) {
    SCOPED_TRACE(key + ", " + std::to_string(amount) + " at level " + std::to_string(level));
    HideDots({GlobalMenu_Equipment, GlobalMenu_Equipment_Tab_Armor});
    HoldGear(key, amount, level);
    AlarmEquipmentSystem::OnFirstCheckGlobalNewIcon();
    EXPECT_EQ(IsDotOn(GlobalMenu_Equipment_Tab_Armor), isMarked);
    EXPECT_FALSE(IsDotOn(GlobalMenu_Equipment)) << "only a summon lights the menu's dot";
    AlarmGachaSystem::OnCheckGachaThenNewIconsOn("Item_Gacha_Armor");
    EXPECT_EQ(IsDotOn(GlobalMenu_Equipment), isMarked);
    auto& slots = Screen<EquipmentInventoryUIManager>().ArmorSlotEntityDic;
    slots[key]->OnRefreshUI();
    EXPECT_EQ(slots[key]->GetObjectUIDic["Get_New_Icon"].IsActiveSelf(), isMarked);
    HoldGear(key, 0);
  }
  EXPECT_FALSE(IsDotOn(GlobalMenu_Equipment_Tab_Weapon));
}

TEST_F(RedDots, LeadToRelicsAndSkillsAfterASummon) {
  for (const char* item : {"Item_Diamond", "Item_Skill_Stone"})
    ItemToInventorySystem::OnAddItemToInventory(item, 100'000'000);
  HideDots({GlobalMenu_Ability, GlobalMenu_Skill});
  GachaPlayUISystem::OnGacha("Item_Gacha_Artifact", GachaCountEnum::Type1);
  EXPECT_TRUE(IsDotOn(GlobalMenu_Ability));
  EXPECT_FALSE(IsDotOn(GlobalMenu_Skill));
  GachaPlayUISystem::OnGacha("Item_Gacha_Weapon", GachaCountEnum::Type1);
  EXPECT_TRUE(IsDotOn(GlobalMenu_Skill));
}

TEST_F(RedDots, MarkNewBoxesUntilThePlayerHasSeenThem) {
  const auto shownWith = [this](int64_t amount) {
    Hold("Item_Weapon_Box", 0);
    for (auto& [key, item] : *InventoryOf(ItemTypeEnum::RandomBox))
      if (item.ItemType == ItemTypeEnum::RandomBox) item.Amount = 0;
    Hold("Item_Weapon_Box", amount);
    game->Run(11);
    return IsDotOn(GlobalMenu_Equipment_Tab_ConsumeItemInventory);
  };
  EXPECT_FALSE(shownWith(0));
  EXPECT_TRUE(shownWith(2));
  Screen<EquipmentInventoryUIManager>().ButtonUIDic["Tab_Button_Inventory"].Click();
  EXPECT_FALSE(shownWith(1)) << "the player has seen them";
  EXPECT_FALSE(shownWith(0));
  EXPECT_TRUE(shownWith(1));
  EXPECT_FALSE(shownWith(0)) << "no boxes are left";
}

TEST_F(RedDots, MarkSetsThatCanBeUpgraded) {
  const auto& [key, set] = *EquipmentSTO::GetInstance().EquipmentCollectionInfoDic.begin();
  ASSERT_EQ(set.Equipment_Item_Type, ItemTypeEnum::Weapon);
  const auto isLitAt = [&set = set](int level) {
    for (const std::string& piece : set.Collection_Item_Keys) HoldGear(piece, 0, level);
    AlarmEquipmentCollectionSystem::OnCheckEquipmentCollectionNewIcon();
    return IsDotOn(Equipment_Inventory_Collection_Weapon) && IsDotOn(Collection_Equipment_Tab_Weapon);
  };
  EXPECT_TRUE(isLitAt(set.Start_Level));
  EXPECT_FALSE(isLitAt(set.Start_Level - 1));
  (*GetData::PlayerCollectionData()->CollectionEquipmentDic)[key].Level = set.Section_Level_Max;
  EXPECT_FALSE(isLitAt(1'000'000));
}

TEST_F(RedDots, StayHiddenForLockedFeatures) {
  Hold("Item_MonsterA_Drop_001", 10);
  int& stage = GetData::PlayerMainStageData()->StageLevel;
  const int opens = OpenCheckSystem::GetStageOpenConditionLevel("Content_Collection");
  const int productsOpen = OpenCheckSystem::GetStageOpenConditionLevel("Collection_Product");
  ItemToInventorySystem::OnAddItemListToInventory(CollectionProductDataInfoSystem::GetProductRecipeItemList(
      CollectionSTO::GetInstance().CollectionProductInfoDic.begin()->first));
  for (const int reached : {opens - 1, opens, productsOpen - 1, productsOpen}) {
    stage = reached;
    HideDots({GlobalMenu_Collection, GlobalMenu_Collection_Tab_Product});
    AlarmCollectionSystem::OnFirstCheckCollectionGlobalAndProductTab();
    EXPECT_EQ(IsDotOn(GlobalMenu_Collection), reached >= opens) << reached;
    EXPECT_EQ(IsDotOn(GlobalMenu_Collection_Tab_Product), reached >= productsOpen) << reached;
  }
}

}  // namespace
}  // namespace Tessera
