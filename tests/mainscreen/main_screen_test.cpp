#include "account/documents/get_data.h"
#include "battle/map_manager.h"
#include "battle/stage/main_stage_play.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/units/player_manager.h"
#include "battle/world_manager.h"
#include "companions/partners/partner_records.h"
#include "contents/content_inventory.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/random.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/view/world_view.h"
#include "events/attendance/rotation_attendance_screen.h"
#include "game/game_fixture.h"
#include "growth/abilities/ability_screen.h"
#include "growth/abilities/ability_slot.h"
#include "items/gear/equipment_inventory_screen.h"
#include "items/item_adding.h"
#include "items/popups/item_log.h"
#include "mainscreen/fight/battle_feedback.h"
#include "mainscreen/fight/boss_life.h"
#include "mainscreen/fight/stage_info.h"
#include "mainscreen/fight/world_effect.h"
#include "mainscreen/global_menu.h"
#include "mainscreen/joystick.h"
#include "mainscreen/main_icons.h"
#include "mainscreen/player_info.h"
#include "mainscreen/settings/game_setting.h"
#include "mainscreen/stage_list.h"
#include "mainscreen/top_info.h"
#include "mainscreen/world_map.h"
#include "shop/shop_screen.h"
#include "skills/active_skill_bar.h"
#include "skills/skill_inventory_screen.h"
#include "stats/player_battle_data.h"

namespace Tessera {
namespace {

class MainScreen : public GameTest {
 protected:
  MainScreen() {
    EXPECT_TRUE(game->StartToPlay());
    game->Run(1);
  }

  UIManager& screens = UIManager::GetInstance();
  StageContainer& stage = RunData<StageContainer>();
};

// --- The stage

TEST_F(MainScreen, TheTitleNamesClassStepAndPhase) {
  StageInfoUIManager& hud = Screen<StageInfoUIManager>();
  const struct {
    int level, phase;
    std::string_view shown;
  } cases[] = {{1, 1, "1-1 (1/3)"}, {50, 3, "1-50 (3/3)"}, {51, 2, "2-1 (2/3)"}, {100, 3, "2-50 (3/3)"}};
  for (const auto& [level, phase, shown] : cases) {
    GetData::PlayerMainStageData()->PlayStageLevel = level;
    stage.CurrentPhase = phase;
    hud.StageLevelUISys.OnUpdateUIStageLevelAndPhase();
    EXPECT_TRUE(hud.TextUIDic["Set_Stage_Name"].Get().ends_with(shown)) << level;
  }
}

TEST_F(MainScreen, TimeAndKillsFollowTheStage) {
  StageInfoUIManager& hud = Screen<StageInfoUIManager>();
  const Text &time = hud.TextUIDic["Set_Remain_Time"], &goal = hud.TextUIDic["Set_Stage_Goal"];
  stage.PlayStageType = StageEnum::MainWorld;
  const struct {
    float seconds;
    std::string_view shown;
  } cases[] = {{125.6f, "126"}, {9.6f, "10"}, {7.4f, "07"}, {.2f, "00"}, {0, "-"}};
  hud.PhaseTimeUISys.OnStartTimeCountMonitor();
  for (const auto& [seconds, shown] : cases) {
    stage.TimerRemainSeconds = seconds;
    hud.PhaseTimeUISys.OnStartTimeCountMonitor();
    EXPECT_EQ(time.Get(), shown);
  }

  stage.GoalKillCount = 20;
  hud.GoalKillUISys.OnStartMonitoring();
  stage.CurrentKillCount = 7;
  game->Run(.6);
  EXPECT_EQ(goal.Get(), "7/20");
  hud.GoalKillUISys.OnStopMonitoring();
  stage.CurrentKillCount = 8;
  game->Run(.6);
  EXPECT_EQ(goal.Get(), "7/20");
}

TEST_F(MainScreen, OnlyStagesUpToTheHighestReachedCanBeChosen) {
  StageListUIManager& list = Screen<StageListUIManager>();
  const struct {
    int highest, asked, chosen;
  } cases[] = {{1, 2, 1}, {1, 0, 1}, {1000, 1001, 1000}, {1001, 1001, 1001}, {2345, -5, 1}};
  for (const auto& [highest, asked, chosen] : cases) {
    GetData::PlayerMainStageData()->StageLevel = highest;
    list.OnSetSliderRange(asked);
    EXPECT_EQ(list.SelectStageLevel, chosen) << asked << " of " << highest;
  }

  list.ButtonUIDic["Button_Stage_Move"].Click();
  EXPECT_EQ(GetData::PlayerMainStageData()->PlayStageLevel, 1);
  list.OnSetSliderRange(73);
  list.ButtonUIDic["Button_Stage_Move"].Click();
  EXPECT_EQ(GetData::PlayerMainStageData()->PlayStageLevel, 1)
      << "the player can't change the stage again so soon";
  game->Run(10.1);
  list.ButtonUIDic["Button_Stage_Move"].Click();
  EXPECT_EQ(GetData::PlayerMainStageData()->PlayStageLevel, 73);
}

TEST_F(MainScreen, AMapReplacesThePreviousOne) {
  MapSettingSystem& maps = MapManager::GetInstance().MapSettingSys;
  maps.OnSetMap("Map_Town");
  EXPECT_EQ(GameWorldView().Map(), "Map_Town");
  maps.OnSetMap("Map_09");
  EXPECT_EQ(GameWorldView().Map(), "Map_09");
  maps.OnSetMap("Map_Nowhere");
  EXPECT_EQ(GameWorldView().Map(), "");
}

TEST_F(MainScreen, FollowsABossFightUntilTheNextStage) {
  BossLifeUIManager& boss = Screen<BossLifeUIManager>();
  const Slider& life = boss.GetObjectUIDic["Get_Life_Slider"].Add<Slider>();
  const Text& sign = Screen<StageInfoUIManager>().TextUIDic["Set_Stage_Name"];
  StageBreakThroughSystem::OnUseBreakThrough();
  ASSERT_TRUE(game->RunUntil([&] { return boss.IsOpenUI() && life.Value() == 1; }, 120));
  EXPECT_TRUE(game->RunUntil([&] { return life.Value() < .8; }, 10)) << "the gauge follows the boss's HP";
  EXPECT_TRUE(boss.IsOpenUI());
  EXPECT_NE(sign.Get().find("1-1 "), std::string::npos);
  ASSERT_TRUE(game->RunUntil([] { return GetData::PlayerMainStageData()->PlayStageLevel == 2; }, 60));
  EXPECT_TRUE(game->RunUntil([&] { return sign.Get().find("1-2 ") != std::string::npos; }, 5)) << sign.Get();
}

TEST_F(MainScreen, AnUpgradeRaisesTheBattlePowerInTheTopBar) {
  constexpr std::string_view kAttack = "Ability_Gold_AttackStat";
  const Text& shown = Screen<TopInfoUIManager>().TextUIDic["Set_Battle_Power"];
  const double& power = WorldManager::GetInstance().PlayerEnt->BattleDataUse.BattlePower;
  const std::string shownBefore = shown.Get();
  const double before = power;
  ItemToInventorySystem::OnAddItemToInventory("Item_Gold", 1'000'000);
  AbilityInventoryUIManager& hero = Screen<AbilityInventoryUIManager>();
  hero.OnOpenUI();
  hero.GoldSlotEntityDic[kAttack]->UpgradeButton().Click();
  game->Run(2);
  EXPECT_GT(power, before);
  EXPECT_NE(shown.Get(), shownBefore);
  EXPECT_TRUE(shown.Get().ends_with(GetWord::ShortNumber(power))) << shown.Get();
}

// --- Messages of the fight

TEST_F(MainScreen, AReopenedVictoryWindowStaysForItsFullTime) {
  WorldEffectUIManager& overlay = Screen<WorldEffectUIManager>();
  overlay.OnOpenVictoryWindowUI(0);
  game->Run(1.5);
  overlay.OnOpenVictoryWindowUI(1);
  game->Run(.8);
  EXPECT_TRUE(overlay.IsOpenUI());
  game->Run(.4);
  EXPECT_FALSE(overlay.IsOpenUI());
}

TEST_F(MainScreen, MessagesOverTheFightCloseTogether) {
  WorldEffectUIManager& overlay = Screen<WorldEffectUIManager>();
  overlay.OnOpenVictoryWindowUI(1);
  overlay.OnOpenAllAlertWindowUI("Rowan joins the fight!", 3);
  EXPECT_TRUE(overlay.WindowUIDic[WorldEffectUIManager::WindowEnum::Window_Alert].IsActive());
  game->Run(1.2);
  EXPECT_FALSE(overlay.IsOpenUI());
}

TEST_F(MainScreen, ASecondDefeatRestartsItsOverlay) {
  PlayerDieUIManager& overlay = Screen<PlayerDieUIManager>();
  overlay.OnFadeInOutUITween(.5, 1, .5);
  game->Run(1.5);
  overlay.OnFadeInOutUITween(0, 1, .5);
  game->Run(.9);
  EXPECT_EQ(overlay.Object().Opacity(), 1);
  game->Run(.8);
  EXPECT_FALSE(overlay.IsOpenUI());
}

// --- The joystick

TEST_F(MainScreen, TheHeroFollowsTheJoystickAndAttacksWhenItIsReleased) {
  PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  const Vec2& direction = PlayerManager::GetInstance().CustomMoveSys.Direction;
  Button& area = screens.Object().GetInChildren<DynamicJoystick>()->ButtonUIDic["Button_Touch_Area"];
  Screen<GlobalMenuUIManager>().ButtonUIDic[GlobalMenuUIManager::ButtonEnum::AbilityUI_Button].Tap();
  EXPECT_FALSE(area.IsActive());
  Screen<AbilityInventoryUIManager>().ButtonUIDic[AbilityInventoryUIManager::ButtonEnum::Button_Close].Tap();
  EXPECT_TRUE(area.IsActive());
  RunData<GetDataRealTime>().IsBattleStart = true;
  const auto press = [&] {
    area.OnPointerDown.Raise();
    area.OnDrag.Raise({40, 50});
    area.OnDrag.Raise({40, -600});
    game->Run(.1);
  };

  press();
  EXPECT_EQ(hero.AvatarStatusType, AvatarStatusEnum::CustomMove);
  EXPECT_EQ(direction, (Vec2{0, 1})) << "up on the screen is up on the field";
  area.OnPointerUp.Raise();
  EXPECT_EQ(hero.AvatarStatusType, AvatarStatusEnum::Attack);
  EXPECT_EQ(direction, Vec2());

  press();
  Screen<JoystickSystem>().OnJoystickClose();
  EXPECT_FALSE(hero.IsCustomMove);
  EXPECT_EQ(direction, Vec2());
  EXPECT_NE(hero.AvatarStatusType, AvatarStatusEnum::CustomMove)
      << "the hero doesn't keep running while a menu is open";

  Screen<JoystickSystem>().OnJoystickOpen();
  RunData<GetDataRealTime>().IsBattleStart = false;
  press();
  area.OnPointerUp.Raise();
  EXPECT_EQ(hero.RigAnimationType, RigAnimationEnum::Idle) << "he doesn't run on until the fight begins";

  hero.AvatarStatusType = AvatarStatusEnum::Stun;
  press();
  EXPECT_EQ(direction, Vec2());
  area.OnPointerUp.Raise();
  EXPECT_EQ(hero.AvatarStatusType, AvatarStatusEnum::Stun);
}

TEST_F(MainScreen, TheHeroStaysInView) {
  PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  for (const Vec2 outside : {Vec2{9, 0}, Vec2{-9, 0}, Vec2{0, 6}, Vec2{0, -6}}) {
    hero.PlayerRigidbody->MovePosition(outside);
    game->Run(.05);
    for (int i = 0; i < 50; ++i) GameWorldView().MoveCamera(.1, kCanvasHeight);
    const Vec2 place = GameWorldView().CurrentFrame()(WorldToCanvas(hero.Object().WorldPosition()));
    EXPECT_TRUE(place.x > kIcons && place.x < kCanvasWidth - kIcons && place.y > 700 && place.y < 1510)
        << place.x << ", " << place.y;
  }
}

// --- The menu

TEST_F(MainScreen, ALockedMenuDoesntCloseTheOpenOne) {
  using Menu = GlobalMenuUIManager;
  Menu& menu = Screen<GlobalMenuUIManager>();
  menu.activeMenuEnum = EquipmentInventoryUIManager::kLayout;
  menu.MenuSelectToNoneSys.OnToMenuActive(Menu::ButtonEnum::EquipmentUI_Button);
  menu.MenuSelectToNoneSys.OnToNoneMenu(Menu::ButtonEnum::Pet_Button);
  EXPECT_EQ(menu.activeMenuEnum, EquipmentInventoryUIManager::kLayout);
  menu.MenuSelectToNoneSys.OnToNoneMenu(Menu::ButtonEnum::EquipmentUI_Button);
  EXPECT_EQ(menu.activeMenuEnum, "");
}

TEST_F(MainScreen, TheSkillButtonsReturnHoweverAMenuIsClosed) {
  GlobalMenuUIManager& menu = Screen<GlobalMenuUIManager>();
  AbilityInventoryUIManager& hero = Screen<AbilityInventoryUIManager>();
  const SceneObject& skills = Screen<ActiveSkillUIManager>().Object();
  const std::function<void()> ways[] = {
      [&] { menu.OnMenu(hero.kLayout); }, [&] { hero.ButtonUIDic["Button_Close"].Click(); },
      [] { UIManager::GetInstance().AndroidBackButtonCloseSys.OnUseStack(); },
      [&] { menu.OnMenuAllClose(); }};
  for (const auto& close : ways) {
    menu.OnMenu(hero.kLayout);
    EXPECT_TRUE(skills.IsVeiled());
    EXPECT_FALSE(Screen<TopInfoUIManager>().Object().IsVeiled())
        << "the top of the play screen stays visible";
    close();
    EXPECT_FALSE(skills.IsVeiled());
  }
}

TEST_F(MainScreen, MenusStayConsistentInWhateverOrderTheyAreUsed) {
  Screen<RotationAttendanceUIManager>().OnCloseUI();
  GlobalMenuUIManager& menu = Screen<GlobalMenuUIManager>();
  MainIconUIManager& icons = Screen<MainIconUIManager>();
  const DynamicJoystick& joystick = *screens.Object().GetInChildren<DynamicJoystick>();
  const SceneObject& hud = Screen<ActiveSkillUIManager>().Object();
  struct Sheet {
    std::string_view layout, light;
    bool (*isOpen)();
  };
  const Sheet sheets[] = {{"AbilityInventoryUI", "Get_Active_AbilityUI_Button",
                           [] { return Screen<AbilityInventoryUIManager>().IsOpenUI(); }},
                          {"EquipmentInventoryUI", "Get_Active_EquipmentUI_Button",
                           [] { return Screen<EquipmentInventoryUIManager>().IsOpenUI(); }},
                          {"SkillInventoryUI", "Get_Active_SkillUI_Button",
                           [] { return Screen<SkillInventoryUIManager>().IsOpenUI(); }}};
  const std::function<void()> actions[] = {
      [&] { menu.OnMenu(sheets[0].layout); },
      [&] { menu.OnMenu(sheets[1].layout); },
      [&] { menu.OnMenu(sheets[2].layout); },
      [&] { menu.OnMenu("PetFairyUI"); },  // still locked
      [] { Screen<AbilityInventoryUIManager>().OnOpenUI(); },
      [] { Screen<SkillInventoryUIManager>().OnCloseUI(); },
      [&] { menu.OnMenuAllClose(); },
      [&] { screens.AndroidBackButtonCloseSys.OnUseStack(); },
      [&] { icons.OnOpenMenuWindowUI(); },
      [&] { icons.OnOpenUI(); },
      [] { Screen<JoystickSystem>().OnJoystickOpen(); }};  // the next stage does this when it begins
  Random random(5);
  std::string done;
  for (int i = 0; i < 400; ++i) {
    const int action = random.Whole(0, int(std::size(actions)));
    done += " " + std::to_string(action);
    actions[action]();
    int open = 0;
    for (const Sheet& sheet : sheets) {
      open += sheet.isOpen();
      ASSERT_EQ(menu.GetObjectUIDic[sheet.light].IsActiveSelf(), sheet.isOpen()) << sheet.layout << done;
      ASSERT_EQ(menu.activeMenuEnum == sheet.layout, sheet.isOpen()) << sheet.layout << done;
    }
    ASSERT_LE(open, 1) << done;
    ASSERT_EQ(joystick.Object().IsActiveSelf(), open == 0) << done;
    ASSERT_EQ(hud.IsVeiled(), open > 0) << done;
    ASSERT_EQ(screens.AndroidBackButtonCloseSys.Stack().size(), size_t(open + icons.IsMenuWindowOpen()))
        << done;
  }
}

TEST_F(MainScreen, SomeFightsLockMenus) {
  const auto isShut = [&](StageEnum type, std::string_view menu) {
    stage.PlayStageType = type;
    return DoNotUseCheckSystem::IsDoNotOpenByStageType(menu);
  };
  EXPECT_FALSE(isShut(StageEnum::MainWorld, ContentInventoryUIManager::kLayout));
  EXPECT_TRUE(isShut(StageEnum::Wanted, ContentInventoryUIManager::kLayout));
  EXPECT_FALSE(isShut(StageEnum::Wanted, ShopInventoryUIManager::kLayout));
  EXPECT_TRUE(isShut(StageEnum::Arena, ShopInventoryUIManager::kLayout));
}

// --- The world map and the player's info

TEST_F(MainScreen, TheWorldMapShowsHowFarTheHeroHasCome) {
  WorldMapUIManager& map = Screen<WorldMapUIManager>();
  const SceneObject& hero = *map.GetObjectUIDic["Get_Map_Panel"].Children().back();
  const auto placeAt = [&](int stageLevel) {
    GetData::PlayerMainStageData()->StageLevel = stageLevel;
    map.OnOpenUI();
    map.OnCloseUI();
    return hero.Position();
  };
  EXPECT_EQ(placeAt(1), placeAt(50));
  EXPECT_NE(placeAt(50), placeAt(51));
  EXPECT_NE(placeAt(450), placeAt(451));
  EXPECT_EQ(placeAt(451), placeAt(9000)) << "the road on the map ends here";
}

TEST_F(MainScreen, ClosingAScreenClosesItsInnerWindow) {
  UIAndroidBackButtonCloseSystem& back = screens.AndroidBackButtonCloseSys;
  const size_t before = back.Stack().size();
  WorldMapUIManager& map = Screen<WorldMapUIManager>();
  map.OnOpenUI();
  map.OnOpenWindowCastle();
  map.OnCloseUI();
  GameSettingUIManager& settings = Screen<GameSettingUIManager>();
  settings.OnOpenUI();
  settings.OnOpenWindowAccountUI();
  settings.OnCloseUI();
  EXPECT_EQ(back.Stack().size(), before);
}

TEST_F(MainScreen, TheItemLogClosesAtOnceAndReturnsWithTheNextStage) {
  Button& choice = Screen<GameSettingUIManager>().ButtonUIDic["Button_Screen_Get_Item"];
  const GetItemListUIManager& log = Screen<GetItemListUIManager>();
  ASSERT_TRUE(log.IsOpenUI());
  choice.Click();
  EXPECT_FALSE(log.IsOpenUI());
  choice.Click();
  EXPECT_FALSE(log.IsOpenUI());
  StageStartSystem::OnStart(StageEnum::MainWorld);
  EXPECT_TRUE(log.IsOpenUI());
}

TEST_F(MainScreen, ThePlayerInfoLeavesOutTemporaryBonuses) {
  PlayerInfoUIManager& card = Screen<PlayerInfoUIManager>();
  const auto attack = [&] {
    card.OnOpenUI();
    card.OnCloseUI();
    SceneObject& rows = card.SlotContentUIDic["Slot_Content_Stat_List"];
    return rows.Children()[0]->Get<PlayerInfoStatSlotUIEntity>()->TextUIDic["Set_Stat_Value"].Get();
  };
  const std::string before = attack();
  EXPECT_GT(before.size(), 1u);
  WorldManager::GetInstance().PlayerEnt->BattleDataUse.NormalDamage *= 7;
  EXPECT_EQ(attack(), before);
  const auto& rows = card.SlotContentUIDic["Slot_Content_Stat_List"].Children();
  EXPECT_TRUE(rows[2]->Get<PlayerInfoStatSlotUIEntity>()->TextUIDic["Set_Stat_Value"].Get().ends_with("%"));
}

TEST_F(MainScreen, ThePlayerInfoCountsThePartners) {
  PlayerInfoUIManager& card = Screen<PlayerInfoUIManager>();
  card.OnOpenUI();
  const std::string alone = card.TextUIDic["Set_Battle_Power"].Get();
  card.OnCloseUI();
  RunData<PartnerContainerData>().EquipPartnerBattlePowerDic["Item_Partner_01"] = 1e9;
  StatPlayerBattleDataSetSystem::OnSetPlayerBattleData();
  card.OnOpenUI();
  EXPECT_NE(card.TextUIDic["Set_Battle_Power"].Get(), alone);
}

}  // namespace
}  // namespace Tessera
