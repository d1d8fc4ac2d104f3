#include <algorithm>
#include <set>

#include "account/app.h"
#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "account/documents/user_info_records.h"
#include "account/title/title_news.h"
#include "battle/map_manager.h"
#include "battle/monsters/monster_manager.h"
#include "battle/monsters/monster_table.h"
#include "battle/stage/main_stage_play.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_levels.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/units/player_manager.h"
#include "battle/world_manager.h"
#include "companions/fairies/fairy_screen.h"
#include "companions/partners/partner_records.h"
#include "companions/pets/pet_screen.h"
#include "contents/arena/arena_lobby.h"
#include "contents/content_inventory.h"
#include "contents/dungeon/dungeon_screen.h"
#include "contents/story/story_screen.h"
#include "contents/tower/tower_screen.h"
#include "contents/wanted/wanted_screen.h"
#include "contents/wheel/wheel_screen.h"
#include "contents/world_boss/world_boss_screen.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/message_popups.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/preferences.h"
#include "engine/random.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/sound/sound_player.h"
#include "engine/view/floating_numbers.h"
#include "engine/view/world_view.h"
#include "events/attendance/rotation_attendance_screen.h"
#include "events/attendance/seven_day_attendance_screen.h"
#include "game/game_fixture.h"
#include "growth/abilities/ability_screen.h"
#include "growth/abilities/ability_slot.h"
#include "growth/collection/collection_screen.h"
#include "items/gear/equipment.h"
#include "items/gear/equipment_inventory_screen.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/popups/item_log.h"
#include "items/summon/summon_screen.h"
#include "mainscreen/fight/battle_feedback.h"
#include "mainscreen/fight/boss_life.h"
#include "mainscreen/fight/stage_info.h"
#include "mainscreen/fight/world_effect.h"
#include "mainscreen/global_menu.h"
#include "mainscreen/joystick.h"
#include "mainscreen/main_icons.h"
#include "mainscreen/player_info.h"
#include "mainscreen/settings/game_setting.h"
#include "mainscreen/settings/power_save_mode.h"
#include "mainscreen/stage_list.h"
#include "mainscreen/top_info.h"
#include "mainscreen/world_map.h"
#include "quests/guide/guide_bar.h"
#include "quests/quest_list_screen.h"
#include "quests/seven_day_screen.h"
#include "shop/event_shop.h"
#include "shop/passes/game_pass_screen.h"
#include "shop/shop_screen.h"
#include "skills/active_skill_bar.h"
#include "skills/skill_inventory_screen.h"
#include "social/chat/chat_screen.h"
#include "social/helpers/helper_popup.h"
#include "social/mail/mailbox_screen.h"
#include "social/ranking/ranking_screen.h"
#include "stats/buff_screens.h"
#include "stats/formulas/stage_rewards.h"
#include "stats/player_battle_data.h"
#include "stats/player_level.h"

namespace Tessera {
namespace {

class MainScreen : public GameTest {
 protected:
  MainScreen() {
    EXPECT_TRUE(game->StartToPlay());
    game->Run(1);
  }

  // Taps the entry for the row `key`. The list has an entry for each row, in the same order.
  template <class Rows>
  static void TapRow(const SceneObject& list, const Rows& rows, std::string_view key) {
    const auto row = std::ranges::find(rows, key, [](const auto& each) { return each.first; });
    const auto place = size_t(std::distance(rows.begin(), row));
    list.Children()[place]->template Get<UIBase>()->ButtonUIDic["Button_Go"].Tap();
  }
  static int64_t Held(std::string_view item) { return ItemGetInventorySystem::GetItemAmount(item); }

  UIManager& screens = UIManager::GetInstance();
  StageContainer& stage = RunData<StageContainer>();
};

TEST_F(MainScreen, IsCompleteWhenPlayBegins) {
  const std::pair<std::string_view, bool (*)()> parts[] = {
      {"menu", IsOpen<GlobalMenuUIManager>},     {"player's card", IsOpen<TopInfoUIManager>},
      {"money", IsOpen<GoodsUIManager>},         {"stage", IsOpen<StageInfoUIManager>},
      {"icons", IsOpen<MainIconUIManager>},      {"skills", IsOpen<ActiveSkillUIManager>},
      {"guide", IsOpen<GuideQuestUIManager>},    {"buffs", IsOpen<BuffMiniInventoryUIManager>},
      {"item log", IsOpen<GetItemListUIManager>}};
  for (const auto& [part, isOpen] : parts) EXPECT_TRUE(isOpen()) << part;
}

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

TEST_F(MainScreen, TheStageListShowsTheChosenStage) {
  MainStagePlayData& progress = *GetData::PlayerMainStageData();
  progress.StageLevel = 500;
  progress.PlayStageLevel = 60;
  StageListUIManager& list = Screen<StageListUIManager>();
  const Text& name = list.TextUIDic["Set_Select_Stage_Number"];
  list.OnOpenUI();
  EXPECT_TRUE(name.Get().ends_with("2-10")) << name.Get();
  list.ButtonUIDic["Left_Button"].Tap();
  list.ButtonUIDic["Left_Button"].Tap();
  EXPECT_TRUE(name.Get().ends_with("2-8")) << name.Get();
  list.ButtonUIDic["Right_Button"].Tap();
  EXPECT_TRUE(name.Get().ends_with("2-9")) << name.Get();

  Slider& slider = list.GetObjectUIDic["Get_Stage_Number_Slider"].Add<Slider>();
  list.OnInit();  // finds the slider, which otherwise exists only in a window
  list.OnSetSliderRange(60);
  slider.Set(273);
  EXPECT_TRUE(name.Get().ends_with("6-23")) << name.Get();
  std::set<std::string> listed;
  for (const SceneObject* thing : list.SlotContentUIDic["Slot_Content_Stage_Items"].Children())
    if (thing->IsActiveSelf())
      listed.insert(thing->Get<StageListSlotUIEntity>()->TextUIDic["Set_Name"].Get());
  for (const std::string& monster : StageDataInfoSystem::GetStageInfo(273)->Spawn_Monster_Keys)
    EXPECT_TRUE(
        listed.contains(GetWord::Key(MonsterDataInfoSystem::GetMonsterInfo(monster)->Name_Language_Key)))
        << monster;
  EXPECT_TRUE(listed.contains(
      GetWord::ShortNumber(double(Calculation::StageRewardConvertSystem::GetStagePerToExp(273)))));
  list.ButtonUIDic["Button_Stage_Move"].Tap();
  EXPECT_EQ(progress.PlayStageLevel, 273);
  EXPECT_FALSE(list.IsOpenUI());
}

TEST_F(MainScreen, TheAdvanceButtonSwitchesOnAndOff) {
  StageInfoUIManager& hud = Screen<StageInfoUIManager>();
  const SceneObject &on = hud.GetObjectUIDic["Get_Stage_Break_Through_On"],
                    &off = hud.GetObjectUIDic["Get_Stage_Break_Through_Stop"];
  for (const bool isOn : {true, false}) {
    hud.ButtonUIDic["Break_Through_Button"].Tap();
    EXPECT_EQ(StageBreakThroughSystem::IsBreakThroughTrue(), isOn);
    EXPECT_EQ(on.IsActiveSelf(), isOn);
    EXPECT_EQ(off.IsActiveSelf(), !isOn);
    game->Run(2);  // a second tap at once is ignored
  }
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
  EXPECT_FALSE(boss.TextUIDic["Set_Boss_Name"].Get().empty());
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

TEST_F(MainScreen, DamageNumbersAppearUntilTheyAreSwitchedOff) {
  const auto areShown = [] { return !GameNumbers().Showing().empty(); };
  EXPECT_TRUE(game->RunUntil(areShown, 20));
  Screen<GameSettingUIManager>().ButtonUIDic["Button_Screen_Damage"].Click();
  game->Run(3);  // until the last numbers have faded
  EXPECT_FALSE(game->RunUntil(areShown, 10));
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

// --- The top bar

TEST_F(MainScreen, TheTopBarFollowsLevelExperienceAndMoney) {
  TopInfoUIManager& card = Screen<TopInfoUIManager>();
  const Text& level = card.TextUIDic["Set_Level"];
  const Text &gold = Screen<GoodsUIManager>().TextUIDic["Set_Gold"],
             &diamonds = Screen<GoodsUIManager>().TextUIDic["Set_Diamond"];
  StageStartSystem::OnStart(StageEnum::None);  // no fight, so nothing else earns gold or experience
  PlayerTitleData& player = *GetData::PlayerTitleData();
  player.Level = 41;
  player.NowExp = PlayerLevelSystem::GetNeedExpToNextLevel() / 2;
  ItemToInventorySystem::OnAddItemToInventory("Item_Gold", 750 - Held("Item_Gold"));
  ItemToInventorySystem::OnAddItemToInventory("Item_Diamond", 1234 - Held("Item_Diamond"));
  game->Run(1.5);
  EXPECT_NEAR(card.ImageUIic["Set_Exp_Gauge"].Fill(), .5, .02);
  EXPECT_EQ(gold.Get(), "750");
  EXPECT_EQ(diamonds.Get(), "1,234");

  PlayerLevelSystem::OnAddExp(PlayerLevelSystem::GetNeedExpToNextLevel());
  Screen<AbilityInventoryUIManager>().AbilityInventoryOnButtonSys.OnLevelUpButton();
  EXPECT_TRUE(level.Get().ends_with("42")) << level.Get();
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

TEST_F(MainScreen, TheTownButtonLeadsThereAndBack) {
  auto& icons = Screen<MainIconUIManager>().ButtonUIDic;
  Button &toTown = icons["Town_Button"], &toFight = icons["Battle_Field_Button"];
  CloseAll();
  for (const StageEnum place : {StageEnum::HomeTown, StageEnum::MainWorld}) {
    const bool isTown = place == StageEnum::HomeTown;
    (isTown ? toTown : toFight).Tap();
    game->Run(3);
    EXPECT_EQ(stage.PlayStageType, place);
    EXPECT_EQ(toTown.Object().IsActiveSelf(), !isTown);
    EXPECT_EQ(toFight.Object().IsActiveSelf(), isTown);
  }
}

TEST_F(MainScreen, EveryButtonOpensItsScreen) {
  MainStagePlayData& progress = *GetData::PlayerMainStageData();
  progress.StageLevel = progress.PlayStageLevel = 1000;  // everything is unlocked
  Screen<MainIconUIManager>().OnOpenUI();
  using Icon = MainIconUIManager::ButtonEnum;
  using Menu = GlobalMenuUIManager::ButtonEnum;
  auto& icons = Screen<MainIconUIManager>().ButtonUIDic;
  auto& menus = Screen<GlobalMenuUIManager>().ButtonUIDic;
  const struct {
    Button& button;
    bool (*isOpen)();
  } ways[] = {{menus[Menu::AbilityUI_Button], IsOpen<AbilityInventoryUIManager>},
              {menus[Menu::EquipmentUI_Button], IsOpen<EquipmentInventoryUIManager>},
              {menus[Menu::Shop_Button], IsOpen<ShopInventoryUIManager>},
              {menus[Menu::SkillUI_Button], IsOpen<SkillInventoryUIManager>},
              {menus[Menu::Pet_Button], IsOpen<PetFairyUIManager>},
              {menus[Menu::GachaUI_Button], IsOpen<GachaInventoryUIManager>},
              {menus[Menu::CollectionUI_Button], IsOpen<CollectionUIManager>},
              {menus[Menu::ContentsUI_Button], IsOpen<ContentInventoryUIManager>},
              {icons[Icon::Quest_Button], IsOpen<QuestListUIManager>},
              {icons[Icon::Postbox_Button], IsOpen<PostBoxUIManager>},
              {icons[Icon::Setting_Button], IsOpen<GameSettingUIManager>},
              {icons[Icon::Pass_Button], IsOpen<GamePassUIManager>},
              {icons[Icon::Ranking_Button], IsOpen<RankingUIManager>},
              {icons[Icon::Gold_King_Button], IsOpen<SpinKingUIManager>},
              {icons[Icon::Shop_Button], IsOpen<ShopInventoryUIManager>},
              {icons[Icon::Button_Event_Shop], IsOpen<EventShopUIManager>},
              {icons[Icon::Pet_Button], IsOpen<PetUIManager>},
              {icons[Icon::Helper_Button], IsOpen<HelperPopupUIManager>},
              {icons[Icon::Button_Seven_Day_Quest], IsOpen<SevenDayQuestUIManager>},
              {icons[Icon::Seven_Day_Event_Button], IsOpen<AttendanceSevenDayUIManager>},
              {icons[Icon::Chat_Button], IsOpen<ChatUIManager>},
              {Screen<TopInfoUIManager>().ButtonUIDic["Player_Info_Button"], IsOpen<PlayerInfoUIManager>},
              {Screen<StageInfoUIManager>().ButtonUIDic["Stage_Info_Button"], IsOpen<StageListUIManager>}};
  for (const auto& [button, isOpen] : ways) {
    CloseAll();
    EXPECT_FALSE(isOpen()) << button.Object().Name();
    button.Tap();
    EXPECT_TRUE(isOpen()) << button.Object().Name();
  }
}

TEST_F(MainScreen, TheMenuWindowAndTheWorldMapLeadToTheirPlaces) {
  GetData::PlayerMainStageData()->StageLevel = 1000;
  SceneObject& menu = Screen<MainIconUIManager>().SlotContentUIDic["Slot_Content_Menu"];
  const auto& entries = MainMenuSTO::GetInstance().MainMenuInfoDic;
  const std::pair<std::string_view, bool (*)()> inMenu[] = {
      {"Content_Inventory", IsOpen<ContentInventoryUIManager>},
      {"Ranking", IsOpen<RankingUIManager>},
      {"Content_World_Boss", IsOpen<WorldBossUIManager>},
      {"World_Map", IsOpen<WorldMapUIManager>},
      {"Attendance_Month", IsOpen<RotationAttendanceUIManager>},
      {"Game_Setting", IsOpen<GameSettingUIManager>}};
  for (const auto& [key, isOpen] : inMenu) {
    CloseAll();
    Screen<MainIconUIManager>().ButtonUIDic["Menu_Button"].Tap();
    TapRow(menu, entries, key);
    EXPECT_TRUE(isOpen()) << key;
  }

  SceneObject& map = Screen<WorldMapUIManager>().GetObjectUIDic["Get_Map_Panel"];
  const auto& places = WorldSTO::GetInstance().WorldInfoDic;
  const std::pair<std::string_view, bool (*)()> onMap[] = {
      {"Story", IsOpen<ContentStoryUIManager>},
      {"Arena", IsOpen<ContentArenaUIManager>},
      {"Dungeon", IsOpen<ContentDungeonUIManager>},
      {"Wanted", IsOpen<ContentWantedUIManager>},
      {"Content", IsOpen<ContentInventoryUIManager>},
      {"World_Boss", IsOpen<WorldBossUIManager>},
      {"Tower", IsOpen<ContentTowerUIManager>},
      {"Town", [] { return RunData<StageContainer>().PlayStageType == StageEnum::HomeTown; }}};
  for (const auto& [key, isOpen] : onMap) {
    CloseAll();
    Screen<WorldMapUIManager>().OnOpenUI();
    TapRow(map, places, key);
    EXPECT_TRUE(game->RunUntil(isOpen, 10)) << key;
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
  EXPECT_TRUE(isShut(StageEnum::ClassChallenge, ShopInventoryUIManager::kLayout));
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

TEST_F(MainScreen, ThePlayerInfoShowsNameAndGear) {
  constexpr std::pair<const char*, const char*> kGear[] = {{"Weapon", "Item_Weapon_03"},
                                                           {"Armor", "Item_Armor_04"},
                                                           {"Glove", "Item_Glove_05"},
                                                           {"Helmet", "Item_Helmet_06"}};
  PlayerInfoUIManager& card = Screen<PlayerInfoUIManager>();
  card.OnOpenUI();
  card.OnCloseUI();  // the next time, it must show what has changed
  GetData::UserInfo()->DisplayNickname = "Wren";
  for (const auto& [kind, piece] : kGear) {
    ItemEquipmentSystem::SetEquipItemGet(piece, 1);
    ItemWeaponEquipSystem::OnEquipClear("Item_" + std::string(kind) + "_01");
    ItemWeaponEquipSystem::OnEquip(piece);
  }
  card.OnOpenUI();
  EXPECT_EQ(card.TextLegacyUIDic["Set_Nickname"].Get(), "Wren");
  for (const auto& [kind, piece] : kGear)
    EXPECT_EQ(card.ImageUIic["Set_Equip_Icon_" + std::string(kind)].Get(), GetSprite::ItemIcon(piece));
}

TEST_F(MainScreen, EachButtonOfTheSettingsDoesItsJob) {
  GameSettingUIManager& settings = Screen<GameSettingUIManager>();
  const std::pair<std::string_view, bool (*)()> buttons[] = {
      {"Button_Attendance", IsOpen<RotationAttendanceUIManager>},
      {"Button_News", IsOpen<NewsPopupUIManager>},
      {"Button_CS", IsOpen<ChoicePopupUIManager>},
      {"Button_Power_Save", IsOpen<PowerSaveModeUIManager>},
      {"Button_Client_Save", [] { return RunData<AppSystem>().IsQuitting(); }}};
  for (const auto& [button, isDone] : buttons) {
    CloseAll();
    settings.OnOpenUI();
    EXPECT_FALSE(isDone()) << button;
    settings.ButtonUIDic[button].Tap();
    EXPECT_TRUE(game->RunUntil(isDone, 12)) << button;
  }
}

TEST_F(MainScreen, AGuestCanLinkTheAccountInTheSettings) {
  GamePreferences().SetText("AutoLoginType", "Guest");
  Restart();
  ASSERT_TRUE(game->StartToPlay());
  ASSERT_TRUE(RunData<GetDataRealTime>().IsGuestUser);
  GameSettingUIManager& settings = Screen<GameSettingUIManager>();
  settings.OnOpenUI();
  for (const char* button : {"Button_Account_Connect", "Button_Google_Connect"})
    settings.ButtonUIDic[button].Tap();
  EXPECT_TRUE(game->RunUntil([] { return !RunData<GetDataRealTime>().IsGuestUser; }, 5));
}

TEST_F(MainScreen, TheMusicReturnsAfterPowerSaveMode) {
  bool isPlaying = false;
  PowerSaveModeUIManager& powerSave = Screen<PowerSaveModeUIManager>();
  powerSave.OnOpenUI();
  game->Run(1);
  GameSound().onPlay = [&](SoundSource source, std::string_view) {
    isPlaying |= source == SoundSource::Music;
  };
  powerSave.OnCloseUI();
  EXPECT_TRUE(isPlaying);
}

TEST_F(MainScreen, TheSettingsAreKeptAfterARestart) {
  using enum GameSettingUIManager::GetObjectEnum;
  const auto volume = [](auto slider) -> Slider& {
    return Screen<GameSettingUIManager>().GetObjectUIDic[slider].template Add<Slider>();
  };
  for (const char* choice : {"Button_Screen_Damage", "Button_Screen_Get_Item"})
    Screen<GameSettingUIManager>().ButtonUIDic[choice].Click();
  Slider &music = volume(Get_BGM_Slider), &sounds = volume(Get_SFX_Slider);
  Screen<GameSettingUIManager>().OnInit();  // finds the sliders, which otherwise exist only in a window
  for (const auto& [slider, value] : {std::pair(&music, .3), {&sounds, .6}}) {
    slider->Set(value);
    slider->OnRelease.Raise();
  }

  Restart();
  ASSERT_TRUE(game->StartToPlay());
  Slider &musicNow = volume(Get_BGM_Slider), &soundsNow = volume(Get_SFX_Slider);
  GameSettingUIManager& settings = Screen<GameSettingUIManager>();
  settings.OnOpenUI();
  EXPECT_NEAR(musicNow.Value(), .3, .01);
  EXPECT_NEAR(soundsNow.Value(), .6, .01);
  EXPECT_FALSE(settings.GetObjectUIDic[Get_Screen_Damage].IsActiveSelf());
  EXPECT_FALSE(settings.GetObjectUIDic[Get_Screen_Get_Item].IsActiveSelf());
  EXPECT_FALSE(Screen<GetItemListUIManager>().IsOpenUI());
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
