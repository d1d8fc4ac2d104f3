// Red dots: lit only where something can be done.
#include "account/documents/get_data.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_records.h"
#include "contents/content_records.h"
#include "contents/world_boss/world_boss_season.h"
#include "core/managers/data_manager.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "events/event_records.h"
#include "game/game_fixture.h"
#include "growth/growth_records.h"
#include "items/gear/equipment.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "mainscreen/global_menu.h"
#include "mainscreen/main_icons.h"
#include "quests/alarm_manager.h"
#include "quests/growth_alarms.h"
#include "quests/quest_dots.h"
#include "quests/quest_records.h"
#include "quests/unlocks.h"
#include "shop/purchases/purchase_records.h"
#include "shop/shop_screen.h"
#include "shop/shop_table.h"

namespace Tessera {
namespace {

using enum NewIconObjectEnum;

class Alarms : public GameTest {
 protected:
  Alarms() { EXPECT_TRUE(game->StartToPlay()); }
  // On a button of the test's own, unless a screen has the dot already.
  SceneObject& Carry(NewIconObjectEnum dot) {
    if (!dots.DotOf(dot)) dots.OnAddNewObject(SceneObject::Create("carrier"), dot);
    return *dots.DotOf(dot);
  }
  AlarmNewIconAreaSystem& dots = AlarmManager::GetInstance().NewIconAreaSys;
};

TEST_F(Alarms, GearThatCanBeMergedIsShownOnItsTabAndInTheMenuAfterADraw) {
  const SceneObject& tab = Carry(GlobalMenu_Equipment_Tab_Armor);
  const SceneObject& otherTab = Carry(GlobalMenu_Equipment_Tab_Weapon);
  ItemInventoryData& piece = *ItemEquipmentSystem::GetEquipInventoryData("Item_Armor_03");
  const EquipmentInfo& info = *ItemEquipmentSystem::GetEquipInfo("Item_Armor_03");
  const struct {
    int64_t amount;
    int level;
    bool isLit;
  } cases[] = {{info.Merge_Need_Amount - 1, 1, false},
               {info.Merge_Need_Amount, info.Upgrade_Max_Level, false},
               {info.Merge_Need_Amount, info.Upgrade_Max_Level - 1, true}};
  for (const auto& [amount, level, isLit] : cases) {
    piece.Amount = amount;
    piece.Level = level;
    AlarmGachaSystem::OnCheckGachaThenNewIconsOn("Item_Gacha_Armor");
    EXPECT_EQ(tab.IsActiveSelf(), isLit) << amount << " at level " << level;
  }
  EXPECT_FALSE(otherTab.IsActiveSelf());
}

TEST_F(Alarms, APieceThatBeatsTheWornOneIsShownUntilItIsWorn) {
  const SceneObject& tab = Carry(GlobalMenu_Equipment_Tab_Glove);
  const auto isLit = [&] {
    dots.OnHide(GlobalMenu_Equipment_Tab_Glove);
    AlarmGachaSystem::OnCheckGachaThenNewIconsOn("Item_Gacha_Glove");
    return tab.IsActiveSelf();
  };
  EXPECT_FALSE(isLit());
  ItemEquipmentSystem::GetEquipInventoryData("Item_Glove_05")->IsGet = true;
  EXPECT_TRUE(isLit());
  ItemWeaponEquipSystem::OnEquipClear("Item_Glove_05");
  ItemWeaponEquipSystem::OnEquip("Item_Glove_05");
  EXPECT_FALSE(isLit());
}

TEST_F(Alarms, FreeGoodsAreShownAgainWhenTheShopClosesWithoutThem) {
  const SceneObject& dot = Carry(MainIconShop);
  Screen<GlobalMenuUIManager>().ButtonUIDic["Shop_Button"].Click();
  EXPECT_FALSE(dot.IsActiveSelf());
  Screen<ShopInventoryUIManager>().OnCloseUI();
  EXPECT_TRUE(dot.IsActiveSelf());
  for (const auto& [key, row] : ShopSTO::GetInstance().ShopPackageDic)
    if (row.Purchase_Type == PurchaseEnum::Free)
      while (!PurchaseCheckSystem::IsLimitOver(key)) PurchaseDataInfoSystem::SetAddPurchaseRecord(key);
  Screen<ShopInventoryUIManager>().OnOpenUI();
  dots.OnHide(MainIconShop);
  Screen<ShopInventoryUIManager>().OnCloseUI();
  EXPECT_FALSE(dot.IsActiveSelf());
}

TEST_F(Alarms, APressThatAFightRefusesPutsNoDotOut) {
  Button& gear = Screen<GlobalMenuUIManager>().ButtonUIDic["EquipmentUI_Button"];
  for (const StageEnum stage : {StageEnum::Arena, StageEnum::MainWorld}) {
    RunData<StageContainer>().PlayStageType = stage;
    dots.OnShow(GlobalMenu_Equipment);
    gear.Click();
    EXPECT_EQ(dots.DotOf(GlobalMenu_Equipment)->IsActiveSelf(), stage == StageEnum::Arena);
  }
}

TEST_F(Alarms, DungeonsAreShownWhenTheyOpen) {
  const SceneObject& dot = Carry(GlobalMenu_Contents);
  int& stage = GetData::PlayerMainStageData()->StageLevel;
  const int opens = OpenCheckSystem::GetStageOpenConditionLevel("Content_Dungeon");
  for (const int reached : {opens - 1, opens, opens + 1}) {
    stage = reached;
    dots.OnHide(GlobalMenu_Contents);
    AlarmMenuSystem::OnStageReached();
    EXPECT_EQ(dot.IsActiveSelf(), reached == opens) << reached;
  }
}

TEST_F(Alarms, WhatCanBeDoneIsToldWhenItOpensAndWhenItsGoodsCome) {
  const auto hold = [](std::string_view key, int64_t amount) {
    ItemToInventorySystem::OnAddItemToInventory(key, 0);
    ItemGetInventorySystem::GetItemInventoryData(key)->Amount = amount;
  };
  const struct {
    NewIconObjectEnum dot;
    std::string_view feature, goods;
    int64_t amount;
  } cases[] = {{GlobalMenu_Collection, "Content_Collection", "Item_MonsterA_Drop_001", 10},
               {GlobalMenu_Ability_Tab_Partner, "Partner", "Item_Soul_Stone", 10},
               {GlobalMenu_Pet, "Menu_Pet_Fairy", "Item_Ruby", 100}};
  for (const auto& [value, feature, goods, amount] : cases) {
    const SceneObject& dot = Carry(value);
    int& stage = GetData::PlayerMainStageData()->StageLevel;
    const int opens = OpenCheckSystem::GetStageOpenConditionLevel(feature);
    hold(goods, amount);
    for (const int reached : {opens - 1, opens}) {
      stage = reached;
      AlarmMenuSystem::OnStageReached();
      EXPECT_EQ(dot.IsActiveSelf(), reached == opens) << feature;
    }
    dots.OnStartTouchAction(value);
    AlarmMenuSystem::OnMonitoring();
    EXPECT_FALSE(dot.IsActiveSelf()) << feature << ": the player has seen it";
    hold(goods, 0);
    AlarmMenuSystem::OnMonitoring();
    hold(goods, amount);
    game->Run(10.5);
    EXPECT_TRUE(dot.IsActiveSelf()) << feature << ": new goods";
  }
}

// The button, and what there is to do behind it while it is lit.
TEST_F(Alarms, IconsAreLitWhileSomethingWaitsBehindThem) {
  int& stage = GetData::PlayerMainStageData()->StageLevel;
  WorldBossLocalRecordData& boss = WorldBossLocalRecordSystem::GetRecord();
  boss.Today = GetDateTime::GetServerToday();
  const auto isLit = [&](NewIconObjectEnum dot) {
    OpenStartUISystem::OnFollow();
    return dots.DotOf(dot)->IsActiveSelf();
  };
  stage = 31;
  EXPECT_FALSE(isLit(MainIconSpinKing));
  stage = 32;
  EXPECT_TRUE(isLit(MainIconSpinKing)) << "all turns are there from the start";
  dots.OnStartTouchAction(MainIconSpinKing);
  EXPECT_FALSE(isLit(MainIconSpinKing)) << "the player has seen it";

  GetData::PlayerEventData()->RotationAttendanceLastClaimDate = GetDateTime::GetServerTime();
  EXPECT_TRUE(isLit(MainIconMenu));
  EXPECT_TRUE(isLit(MainMenuEventShop)) << "the week's gift";
  PurchaseDataInfoSystem::SetAddPurchaseRecord("Shop_Event_Free");
  EXPECT_FALSE(isLit(MainIconMenu));
  stage = 90;
  EXPECT_TRUE(isLit(MainIconMenu));
  EXPECT_TRUE(isLit(MainMenuWorldBoss));
  dots.OnStartTouchAction(MainIconMenu);
  EXPECT_TRUE(isLit(MainIconMenu)) << "fights are left";
  boss.TodayFreeAttackCount = 3;
  EXPECT_FALSE(isLit(MainIconMenu));
}

TEST_F(Alarms, BoxesAreToldOnceUntilNewOnesCome) {
  const SceneObject& tab = Carry(GlobalMenu_Equipment_Tab_ConsumeItemInventory);
  const auto hold = [&](int64_t amount) {
    ItemToInventorySystem::OnAddItemToInventory("Item_Weapon_Box", 0);
    for (auto& [key, item] : *InventoryOf(ItemTypeEnum::RandomBox))
      if (item.ItemType == ItemTypeEnum::RandomBox) item.Amount = 0;
    ItemGetInventorySystem::GetItemInventoryData("Item_Weapon_Box")->Amount = amount;
    AlarmInventoryConsumeItemNewSystem::OnMonitoringCheckConsumeItem();
    return tab.IsActiveSelf();
  };
  EXPECT_FALSE(hold(0));
  EXPECT_TRUE(hold(2));
  dots.OnStartTouchAction(GlobalMenu_Equipment_Tab_ConsumeItemInventory);
  EXPECT_FALSE(hold(1)) << "the player has seen them";
  EXPECT_FALSE(hold(0));
  EXPECT_TRUE(hold(1));
}

TEST_F(Alarms, AnAchievementThatWasTakenOutLightsNothing) {
  const SceneObject& tab = Carry(Quest_Archive_Tab);
  auto& quests = *GetData::PlayerQuestData();
  (*quests.AchieveQuestDic)["Quest_Achieve_Of_Old"].IsClear = true;
  ShowDotsOfWaitingQuests();
  EXPECT_FALSE(tab.IsActiveSelf());
  quests.AccumulateDic->Find("Enemy_Kill_Count")->Count = 1e6;
  ShowDotsOfWaitingQuests();
  EXPECT_TRUE(tab.IsActiveSelf());
}

TEST_F(Alarms, ASetFollowsItsPieces) {
  const auto& [key, set] = *EquipmentSTO::GetInstance().EquipmentCollectionInfoDic.begin();
  ASSERT_EQ(set.Equipment_Item_Type, ItemTypeEnum::Weapon);
  const SceneObject& button = Carry(Equipment_Inventory_Collection_Weapon);
  const auto isLitAt = [&, &set = set](int level) {
    for (const std::string& piece : set.Collection_Item_Keys) {
      ItemEquipmentSystem::GetEquipInventoryData(piece)->IsGet = true;
      ItemEquipmentSystem::GetEquipInventoryData(piece)->Level = level;
    }
    AlarmEquipmentCollectionSystem::OnCheckEquipmentCollectionNewIcon();
    return button.IsActiveSelf();
  };
  EXPECT_TRUE(isLitAt(set.Start_Level));
  EXPECT_FALSE(isLitAt(set.Start_Level - 1));
  (*GetData::PlayerCollectionData()->CollectionEquipmentDic)[key].Level = set.Section_Level_Max;
  EXPECT_FALSE(isLitAt(1'000'000));
}

}  // namespace
}  // namespace Tessera
