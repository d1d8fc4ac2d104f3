// Dots: they show only where something can be done, red what is given away.
#include <functional>
#include <ranges>

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "account/save_load_manager.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_records.h"
#include "companions/fairies/fairy_screen.h"
#include "contents/content_inventory.h"
#include "contents/content_records.h"
#include "contents/world_boss/world_boss_season.h"
#include "core/managers/data_manager.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/ui_manager.h"
#include "engine/json.h"
#include "engine/run_data.h"
#include "events/event_records.h"
#include "game/game_fixture.h"
#include "growth/abilities/ability_screen.h"
#include "growth/collection/collection_screen.h"
#include "growth/growth_records.h"
#include "items/gear/equipment.h"
#include "items/gear/equipment_inventory_screen.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "mainscreen/global_menu.h"
#include "mainscreen/main_icons.h"
#include "quests/look_at_dots.h"
#include "quests/quest_records.h"
#include "quests/unlocks.h"
#include "shop/event_shop.h"
#include "shop/purchases/purchase_records.h"
#include "shop/shop_screen.h"
#include "shop/shop_table.h"

namespace Tessera {
namespace {

using enum NewIconObjectEnum;

class Alarms : public GameTest {
 protected:
  using Shown = AlarmNewIconAreaSystem::Shown;
  Alarms() {
    EXPECT_TRUE(game->StartToPlay());
    FightForAWhile();
  }
  template <class Screen>
  void Visit(Screen& screen) {
    screen.OnOpenUI();
    dots.OnLook();
    screen.OnCloseUI();
  }
  static void Hold(std::string_view key, int64_t amount) {
    ItemToInventorySystem::OnAddItemToInventory(key, 0);
    ItemGetInventorySystem::GetItemInventoryData(key)->Amount = amount;
  }
  // Copies that can be merged.
  static void HoldArmor(int64_t amount, bool isLocked = false) {
    ItemInventoryData& piece = *ItemEquipmentSystem::GetEquipInventoryData("Item_Armor_03");
    piece.IsGet = true;
    piece.IsLock = isLocked;
    piece.Amount = amount;
  }
  // The button with a red dot that lies in front of all others.
  static Button* GiftInFront(const SceneObject& object) {
    if (!object.IsActive()) return nullptr;
    if (auto* dot = object.Get<NewIconSlotUIEntity>(); dot && dot->GetObjectUIDic["Get_Gift"].IsActive())
      return object.Parent()->Get<Button>();
    for (const SceneObject* child : std::views::reverse(object.Children()))
      if (Button* button = GiftInFront(*child)) return button;
    return nullptr;
  }
  // As who presses all that says so.
  static void TakeInSight(const SceneObject& object) {
    if (!object.IsActive()) return;
    const std::string& name = object.Name();
    if (auto* button = object.Get<Button>();
        button && (name.find("Claim") != std::string::npos || name == "Accept_Button"))
      button->Tap();
    const std::vector<SceneObject*> children = object.Children();  // lists sort themselves anew
    for (const SceneObject* child : children) TakeInSight(*child);
  }
  AlarmNewIconAreaSystem& dots = AlarmManager::GetInstance().NewIconAreaSys;
  const int64_t enoughArmor = ItemEquipmentSystem::GetEquipInfo("Item_Armor_03")->Merge_Need_Amount;
};

TEST_F(Alarms, GearAsksWhatTheMergeButtonAsks) {
  HoldArmor(0);
  ItemWeaponEquipSystem::OnEquipClear("Item_Armor_03");
  ItemWeaponEquipSystem::OnEquip("Item_Armor_03");  // none beats it
  const struct {
    int64_t amount;
    bool isLocked;
    Shown shown;
  } cases[] = {{enoughArmor - 1, false, Shown::Nothing},
               {enoughArmor, true, Shown::Nothing},
               {enoughArmor, false, Shown::Chance}};
  for (const auto& [amount, isLocked, shown] : cases) {
    HoldArmor(amount, isLocked);
    EXPECT_EQ(LookAt(GlobalMenu_Equipment_Tab_Armor), shown) << amount << (isLocked ? ", locked" : "");
    EXPECT_EQ(LookAt(GlobalMenu_Equipment), shown) << "on the way there, too";
  }
  EXPECT_EQ(LookAt(GlobalMenu_Equipment_Tab_Weapon), Shown::Nothing);
}

TEST_F(Alarms, APieceThatBeatsTheWornOneIsShownUntilItIsWorn) {
  EXPECT_EQ(LookAt(GlobalMenu_Equipment_Tab_Glove), Shown::Nothing);
  ItemEquipmentSystem::GetEquipInventoryData("Item_Glove_05")->IsGet = true;
  EXPECT_EQ(LookAt(GlobalMenu_Equipment_Tab_Glove), Shown::Chance);
  ItemWeaponEquipSystem::OnEquipClear("Item_Glove_05");
  ItemWeaponEquipSystem::OnEquip("Item_Glove_05");
  EXPECT_EQ(LookAt(GlobalMenu_Equipment_Tab_Glove), Shown::Nothing);
}

TEST_F(Alarms, TrainingCallsWhoeverHasntSeenItSinceTheStart) {
  Hold("Item_Gold", 0);
  EXPECT_EQ(LookAt(GlobalMenu_Ability), Shown::Nothing);
  Hold("Item_Gold", 1'000'000);
  EXPECT_EQ(LookAt(GlobalMenu_Ability), Shown::Chance);
}

TEST_F(Alarms, AGiftIsShownUntilItIsTaken) {
  Screen<GlobalMenuUIManager>().ButtonUIDic["Shop_Button"].Click();
  EXPECT_EQ(LookAt(MainIconShop), Shown::Nothing) << "the player is there";
  Screen<ShopInventoryUIManager>().OnCloseUI();
  EXPECT_EQ(LookAt(MainIconShop), Shown::Gift);
  for (const auto& [key, row] : ShopSTO::GetInstance().ShopPackageDic)
    if (row.Purchase_Type == PurchaseEnum::Free)
      while (!PurchaseCheckSystem::IsLimitOver(key)) PurchaseDataInfoSystem::SetAddPurchaseRecord(key);
  EXPECT_EQ(LookAt(MainIconShop), Shown::Nothing);
}

TEST_F(Alarms, RedDotsLeadToAllThatIsGivenAway) {
  GetData::PlayerMainStageData()->StageLevel = 100;
  GetData::PlayerTitleData()->Level = 250;
  const SceneObject& screens = UIManager::GetInstance().Object();
  auto& back = UIManager::GetInstance().AndroidBackButtonCloseSys;
  const auto takeFree = [](const auto& shelf) {
    for (const auto& [key, ware] : shelf)
      if (PurchaseDataInfoSystem::GetShopInfo(key)->Purchase_Type == PurchaseEnum::Free)
        ware->ButtonUIDic["Button_Purchase"].Tap();
  };
  std::string last;
  for (int press = 0; press < 100; ++press) {
    game->Run(1);
    dots.OnLook();
    if (Button* gift = GiftInFront(screens)) {
      last = gift->Object().Name();
      gift->Tap();
      TakeInSight(screens);
      takeFree(Screen<ShopInventoryUIManager>().PackageSlotEntityDic);
      takeFree(Screen<EventShopUIManager>().PackageSlotDic);
    } else if (back.IsHaveStack()) {
      back.OnUseStack();
    } else {
      return;
    }
  }
  FAIL() << "nothing can be taken behind " << last;
}

TEST_F(Alarms, WhatWasSeenIsRememberedForTheDay) {
  HoldArmor(enoughArmor);
  Visit(Screen<EquipmentInventoryUIManager>());
  ASSERT_EQ(LookAt(GlobalMenu_Equipment), Shown::Nothing);
  for (const auto& [daysLater, shown] : {std::pair(0., Shown::Nothing), {1., Shown::Chance}}) {
    SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
    Restart(kContentFolder, "device", daysLater);
    ASSERT_TRUE(game->StartToPlay());
    EXPECT_EQ(LookAt(GlobalMenu_Equipment), shown) << daysLater << " days later";
    EXPECT_EQ(LookAt(GlobalMenu_Equipment_Tab_Armor), Shown::Chance) << "its page wasn't looked at";
  }
}

TEST_F(Alarms, ALookChangesNothing) {
  GetData::PlayerMainStageData()->StageLevel = 100;
  dots.OnLook();
  const std::string before = ToJson(*GetData::Player());
  dots.OnLook();
  EXPECT_EQ(ToJson(*GetData::Player()), before);
}

TEST_F(Alarms, APressThatAFightRefusesPutsNoDotOut) {
  HoldArmor(enoughArmor);
  for (const StageEnum stage : {StageEnum::Arena, StageEnum::MainWorld}) {
    RunData<StageContainer>().PlayStageType = stage;
    Screen<GlobalMenuUIManager>().ButtonUIDic["EquipmentUI_Button"].Click();
    EXPECT_EQ(LookAt(GlobalMenu_Equipment), stage == StageEnum::Arena ? Shown::Chance : Shown::Nothing);
  }
}

TEST_F(Alarms, DungeonsAreShownWhenTheyOpen) {
  int& stage = GetData::PlayerMainStageData()->StageLevel;
  const int opens = OpenCheckSystem::GetStageOpenConditionLevel("Content_Dungeon");
  for (const int reached : {opens - 1, opens, opens + 1}) {
    stage = reached;
    EXPECT_EQ(LookAt(GlobalMenu_Contents), reached == opens ? Shown::Chance : Shown::Nothing) << reached;
    Visit(Screen<ContentInventoryUIManager>());
  }
}

TEST_F(Alarms, WhatCanBeDoneIsToldOnceUntilSomethingNewComes) {
  const struct {
    NewIconObjectEnum dot;
    std::string_view feature, goods;
    int64_t amount;
    std::function<void()> visit;
  } cases[] = {
      {GlobalMenu_Collection, "Content_Collection", "Item_MonsterA_Drop_001", 10,
       [this] { Visit(Screen<CollectionUIManager>()); }},
      {GlobalMenu_Pet, "Menu_Pet_Fairy", "Item_Ruby", 100, [this] { Visit(Screen<PetFairyUIManager>()); }},
      {GlobalMenu_Ability_Tab_Partner, "Partner", "Item_Soul_Stone", 10, [this] {
         AbilityInventoryUIManager& hero = Screen<AbilityInventoryUIManager>();
         hero.OnOpenUI();
         hero.TabSys.OnTabChange(AbilityInventoryUIManager::TabContentEnum::Tab_Content_Partner);
         dots.OnLook();
         hero.OnCloseUI();
       }}};
  for (const auto& [dot, feature, goods, amount, visit] : cases) {
    SCOPED_TRACE(goods);
    int& stage = GetData::PlayerMainStageData()->StageLevel;
    Hold(goods, amount);
    stage = OpenCheckSystem::GetStageOpenConditionLevel(feature) - 1;
    EXPECT_EQ(LookAt(dot), Shown::Nothing);
    ++stage;
    EXPECT_EQ(LookAt(dot), Shown::Chance);
    visit();
    EXPECT_EQ(LookAt(dot), Shown::Nothing) << "the player has seen it";
    GetData::Player()->SeenDots.Day = "2099-12-31";
    EXPECT_EQ(LookAt(dot), Shown::Chance) << "on another day than that, whichever";
    visit();
    Hold(goods, 0);
    EXPECT_EQ(LookAt(dot), Shown::Nothing);
    Hold(goods, amount);
    EXPECT_EQ(LookAt(dot), Shown::Chance) << "new goods";
  }
}

// The button, and what there is to do behind it while it is lit.
TEST_F(Alarms, IconsAreLitWhileSomethingWaitsBehindThem) {
  int& stage = GetData::PlayerMainStageData()->StageLevel;
  stage = 31;
  EXPECT_EQ(LookAt(MainIconSpinKing), Shown::Nothing);
  stage = 32;
  EXPECT_EQ(LookAt(MainIconSpinKing), Shown::Chance) << "all turns are there from the start";

  WorldBossLocalRecordSystem::GetRecord().Today = GetDateTime::GetServerToday();
  GetData::PlayerEventData()->RotationAttendanceLastClaimDate = GetDateTime::GetServerTime();
  stage = 90;
  EXPECT_EQ(LookAt(MainIconMenu), Shown::Gift) << "the week's gift";
  EXPECT_EQ(LookAt(MainMenuWorldBoss), Shown::Chance) << "fights are left";
  PurchaseDataInfoSystem::SetAddPurchaseRecord("Shop_Event_Free");
  EXPECT_EQ(LookAt(MainIconMenu), Shown::Chance);
  Screen<MainIconUIManager>().OnOpenMenuWindowUI();
  dots.OnLook();
  Screen<MainIconUIManager>().OnCloseMenuWindowUI();
  EXPECT_EQ(LookAt(MainIconMenu), Shown::Nothing) << "a look is enough";
}

TEST_F(Alarms, BoxesAreToldOnceUntilNewOnesCome) {
  const auto shownWith = [this](int64_t amount) {
    Hold("Item_Weapon_Box", 0);
    for (auto& [key, item] : *InventoryOf(ItemTypeEnum::RandomBox))
      if (item.ItemType == ItemTypeEnum::RandomBox) item.Amount = 0;
    Hold("Item_Weapon_Box", amount);
    return LookAt(GlobalMenu_Equipment_Tab_ConsumeItemInventory);
  };
  EquipmentInventoryUIManager& gear = Screen<EquipmentInventoryUIManager>();
  EXPECT_EQ(shownWith(0), Shown::Nothing);
  EXPECT_EQ(shownWith(2), Shown::Chance);
  gear.OnOpenUI();
  gear.OnTabChange(EquipmentInventoryUIManager::TabContentEnum::Tab_Content_Inventory);
  dots.OnLook();
  gear.OnCloseUI();
  EXPECT_EQ(shownWith(1), Shown::Nothing) << "the player has seen them";
  EXPECT_EQ(shownWith(0), Shown::Nothing);
  EXPECT_EQ(shownWith(1), Shown::Chance);
}

TEST_F(Alarms, AnAchievementThatWasTakenOutLightsNothing) {
  auto& quests = *GetData::PlayerQuestData();
  (*quests.AchieveQuestDic)["Quest_Achieve_Of_Old"].IsClear = true;
  EXPECT_EQ(LookAt(Quest_Archive_Tab), Shown::Nothing);
  quests.AccumulateDic->Find("Enemy_Kill_Count")->Count = 1e6;
  EXPECT_EQ(LookAt(Quest_Archive_Tab), Shown::Gift);
}

TEST_F(Alarms, ASetFollowsItsPieces) {
  const auto& [key, set] = *EquipmentSTO::GetInstance().EquipmentCollectionInfoDic.begin();
  ASSERT_EQ(set.Equipment_Item_Type, ItemTypeEnum::Weapon);
  const auto isLitAt = [&, &set = set](int level) {
    for (const std::string& piece : set.Collection_Item_Keys) {
      ItemEquipmentSystem::GetEquipInventoryData(piece)->IsGet = true;
      ItemEquipmentSystem::GetEquipInventoryData(piece)->Level = level;
    }
    return LookAt(Equipment_Inventory_Collection_Weapon) == Shown::Chance;
  };
  EXPECT_TRUE(isLitAt(set.Start_Level));
  EXPECT_FALSE(isLitAt(set.Start_Level - 1));
  (*GetData::PlayerCollectionData()->CollectionEquipmentDic)[key].Level = set.Section_Level_Max;
  EXPECT_FALSE(isLitAt(1'000'000));
}

}  // namespace
}  // namespace Tessera
