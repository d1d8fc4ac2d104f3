// Tests the game's screens in a window with simulated touches.

#include <QKeyEvent>
#include <QThread>
#include <functional>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "account/documents/title_records.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "companions/fairies/fairies.h"
#include "companions/fairies/fairy_screen.h"
#include "companions/partners/partner_summon_screen.h"
#include "companions/pets/pet_screen.h"
#include "contents/tower/tower_screen.h"
#include "core/managers/data_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/black_wall.h"
#include "core/screens/message_popups.h"
#include "core/screens/ui_manager.h"
#include "core/text/language_system.h"
#include "engine/canvas/window/accidental_taps.h"
#include "engine/canvas/window/game_window.h"
#include "engine/canvas/window/hand.h"
#include "engine/canvas/window/item_view.h"
#include "engine/canvas/window/screen_stack.h"
#include "engine/clock.h"
#include "engine/object_view.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/view/window/picture_reader.h"
#include "events/roulette/roulette_screen.h"
#include "game/game_fixture.h"
#include "growth/abilities/ability_data.h"
#include "growth/abilities/ability_screen.h"
#include "growth/classes/class_cards.h"
#include "growth/classes/class_tab.h"
#include "items/gear/equip_enchant_screen.h"
#include "items/gear/equipment.h"
#include "items/gear/equipment_inventory_screen.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "items/popups/consume_item_popup.h"
#include "items/popups/item_alerts.h"
#include "items/popups/reward_popup.h"
#include "items/summon/draw_play.h"
#include "items/summon/reveal_screen.h"
#include "items/summon/summon_screen.h"
#include "mainscreen/fight/battle_bar.h"
#include "mainscreen/fight/stage_info.h"
#include "mainscreen/global_menu.h"
#include "mainscreen/main_icons.h"
#include "mainscreen/settings/game_setting.h"
#include "mainscreen/settings/power_save_mode.h"
#include "mainscreen/stage_list.h"
#include "quests/guide/dialogue.h"
#include "quests/guide/guide_bar.h"
#include "quests/guide/tutorial_highlight.h"
#include "quests/quest_tracker.h"
#include "shop/purchases/purchase_records.h"
#include "shop/shop_screen.h"
#include "social/chat/chat_screen.h"
#include "window_system.h"

namespace Tessera {
namespace {

auto* const windowSystem = WindowSystem::Add([] { return std::filesystem::path(kContentFolder); });

class TouchTest : public GameTest {
 protected:
  void PlayWithNothingOpen() {
    ASSERT_TRUE(game->StartToPlay());
    game->Run(4);
    // Closes all windows that the back key can close.
    while (UIManager::GetInstance().AndroidBackButtonCloseSys.IsHaveStack()) {
      GameInput().PressBack();
      game->Run(1);
    }
  }

  // Updates the screens as the window does after each step. Returns true if no screen is waiting for its
  // pictures.
  bool IsAllSeen() {
    PictureReader::Get().Deliver();
    stack_.Refresh(world_);
    return !stack_.IsWaiting() && !stack_.IsReplacing();
  }
  void WaitForPictures() {
    for (int step = 0; step < 1000 && !IsAllSeen(); ++step) QThread::msleep(10);
  }

 private:
  QQuickItem world_{GameCanvas().screens->parentItem()};
  ScreenStack stack_;
};

TEST_F(TouchTest, EveryButtonOnTheMainScreenCanBeTapped) {
  PlayWithNothingOpen();
  Screen<DialogueUIManager>().OnCloseUI();  // the speech covers a button until it is tapped away
  Hand hand(windowSystem->window->Window());
  const std::vector<ButtonItem*> buttons = hand.Buttons();
  const ButtonItem* pressed = nullptr;
  for (ButtonItem* button : buttons)
    QObject::connect(button, &ButtonItem::down, &windowSystem->window->Window(),
                     [&pressed, button] { pressed = button; });

  int reached = 0;
  for (const ButtonItem* button : buttons) {
    const QPointF middle = Hand::MiddleOf(*button);
    const bool isOnScreen = QRectF(0, 0, 1080, 1920).contains(middle);
    if (button->objectName().isEmpty() || !isOnScreen) continue;  // a background, or a button off the screen
    pressed = nullptr;
    hand.Press(middle);
    hand.Release({-10, -10});  // a complete tap would open a screen over the next buttons
    // A padlock may cover the button: it isn't larger than the button, unlike a cover over the whole screen.
    const bool isLocked = pressed && pressed->width() <= button->width();
    EXPECT_TRUE(pressed == button || isLocked)
        << "a tap on " << button->objectName().toStdString() << " reached "
        << (pressed ? pressed->objectName().toStdString() : "no button");
    reached += pressed == button;
  }
  EXPECT_GT(reached, 15);
}

TEST_F(TouchTest, ATutorialAcceptsTapsOnlyOnTheHighlightedButton) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(4);
  GuideTutorialUIManager& tutorial = Screen<GuideTutorialUIManager>();
  Button& button = Screen<StageInfoUIManager>().ButtonUIDic["Break_Through_Button"];
  int presses = 0;
  button.OnClick.Add([&presses] { ++presses; });
  tutorial.OnSetScreenArea(button.Object(), "Goal");
  tutorial.OnOpenTutorialBoxUI("Goal");
  game->Run(.1);

  const SceneObject& area = tutorial.ButtonUIDic["Button_Quest_Click"].Object();
  const Vec2 place = CanvasPlace(button.Object()), size = button.Object().View()->Size();
  EXPECT_EQ(CanvasPlace(area), place - Vec2(5, 5));
  EXPECT_EQ(area.View()->Size(), size + Vec2(10, 10));
  Hand hand(windowSystem->window->Window());
  hand.Tap({place.x - 10, place.y - 10});
  EXPECT_TRUE(tutorial.IsOpenUI());
  hand.Tap({place.x + size.x / 2, place.y + size.y / 2});
  EXPECT_FALSE(tutorial.IsOpenUI());
  EXPECT_EQ(presses, 1);

  // If the key belongs to no button, any tap closes the tutorial.
  tutorial.OnOpenTutorialBoxUI("Nowhere");
  game->Run(.1);
  EXPECT_TRUE(tutorial.IsOpenUI());
  hand.Tap({500, 500});
  EXPECT_FALSE(tutorial.IsOpenUI());
}

TEST_F(TouchTest, ASecondTapOnSkipOrCloseIsIgnored) {
  constexpr std::string_view kPool = "Item_Gacha_Weapon", kSouls = "Pet_Summon_Partner_Soul_Stone";
  ASSERT_TRUE(game->StartToPlay());
  for (const char* money : {"Item_Diamond", "Item_Soul_Stone"})
    ItemToInventorySystem::OnAddItemToInventory(money, 10'000);
  Hand hand(windowSystem->window->Window());
  const auto tapTwice = [&](const Button& button) {
    Alert::FlowNotice::Text("Goal reached!");
    game->Run(.1);
    EXPECT_LT(CanvasPlace(Screen<FlowNoticeUIManager>().TextUIDic["Set_Notice"].Object()).y,
              CanvasPlace(button.Object()).y)
        << "the notice must be above the button";
    const QPointF place = Hand::MiddleOf(*ItemOf(&button.Object()));
    for (int tap = 0; tap < 2; ++tap) {
      hand.Tap(place);
      game->Run(.1);
    }
  };
  GachaPlayUISystem::OnGacha(kPool, GachaCountEnum::Type2);
  GachaUIManager& draw = Screen<GachaUIManager>();
  tapTwice(draw.ButtonUIDic["Skip_Button"]);
  EXPECT_TRUE(draw.IsOpenUI());
  game->Run(1);
  tapTwice(draw.ButtonUIDic["Close_Button"]);
  EXPECT_FALSE(draw.IsOpenUI());
  EXPECT_EQ(ItemGachaSystem::GetGachaCount(kPool), 30);

  PetSummonUIManager& summons = Screen<PetSummonUIManager>();
  summons.OnOpenUI();
  summons.OnPaidGachaPlay(kSouls, 30);
  game->Run(2);
  tapTwice(summons.ButtonUIDic["Button_Gacha_Win_Close"]);
  EXPECT_FALSE(summons.WindowUIDic["Window_Gacha"].IsActive());
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount("Item_Soul_Stone"), 10'000 - 300);
}

TEST_F(TouchTest, QuickTapsOnSummonAgainCountOnce) {
  ASSERT_TRUE(game->StartToPlay());
  Hand hand(windowSystem->window->Window());
  const auto held = [] { return ItemGetInventorySystem::GetItemAmount("Item_Diamond"); };
  const struct {
    GachaCountEnum size;
    const char* button;
    int price;
  } cases[] = {{GachaCountEnum::Type1, "Retry_Type1_Button", 500},
               {GachaCountEnum::Type2, "Retry_Type2_Button", 1500},
               {GachaCountEnum::Type3, "Retry_Type3_Button", 5000}};
  for (const auto& [size, name, price] : cases) {
    ItemToInventorySystem::OnAddItemToInventory("Item_Diamond", 10 * price);
    GachaPlayUISystem::OnGacha("Item_Gacha_Weapon", size);
    game->Run(4);
    const QPointF place = Hand::MiddleOf(*ItemOf(&Screen<GachaUIManager>().ButtonUIDic[name].Object()));
    const int64_t before = held();
    for (int tap = 0; tap < 12; ++tap) {
      hand.Tap(place);
      game->Run(.15);
    }
    EXPECT_EQ(held(), before - price) << name;
    for (int tap = 0; tap < 2; ++tap) {
      game->Run(2);
      hand.Tap(place);
    }
    EXPECT_EQ(held(), before - 3 * price) << name << ": taps after the result must summon again";
    game->Run(4);
  }
}

TEST_F(TouchTest, ATapStopsRepeatedSummons) {
  ASSERT_TRUE(game->StartToPlay());
  ItemToInventorySystem::OnAddItemToInventory("Item_Soul_Stone", 10'000);
  PetSummonUIManager& summons = Screen<PetSummonUIManager>();
  summons.OnOpenUI();
  summons.OnPaidGachaPlay("Pet_Summon_Partner_Soul_Stone", 30);
  game->Run(3);
  const Button& repeat = summons.ButtonUIDic["Button_Continue"];
  const QPointF place = Hand::MiddleOf(*ItemOf(&repeat.Object()));
  Hand hand(windowSystem->window->Window());
  hand.Tap(place);
  EXPECT_FALSE(repeat.IsActive());
  ASSERT_TRUE(game->RunUntil([&] { return repeat.IsActive(); }, 10));
  game->Run(.1);
  hand.Tap(place);
  game->Run(10);
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount("Item_Soul_Stone"), 10'000 - 2 * 300);
}

TEST_F(TouchTest, ASecondTapOnCloseDoesNotPressTheButtonBelow) {
  PlayWithNothingOpen();
  GetData::PlayerMainStageData()->StageLevel = 100;
  ItemToInventorySystem::OnAddItemToInventory("Item_Diamond", 10'000);
  Hand hand(windowSystem->window->Window());
  const auto closeTwiceAbove = [&](const Button& below, const Button& close) {
    game->Run(1);
    const QPointF place = Hand::MiddleOf(*ItemOf(&below.Object()));
    const QQuickItem& closing = *ItemOf(&close.Object());
    ASSERT_TRUE(closing.isVisible() && closing.contains(closing.mapFromScene(place)));
    for (int tap = 0; tap < 2; ++tap) {
      hand.Tap(place);
      game->Run(.2);
    }
    EXPECT_FALSE(close.IsActive());
  };
  PetFairyUIManager& fairies = Screen<PetFairyUIManager>();
  fairies.OnOpenUI();
  fairies.OnTabOpen(PetFairyUIManager::WindowEnum::Window_Gacha);
  const int64_t before = ItemGetInventorySystem::GetItemAmount("Item_Diamond");
  fairies.ButtonUIDic["Button_Dia_Gacha_One"].Click();
  closeTwiceAbove(fairies.ButtonUIDic["Button_Dia_Gacha_Ten"],
                  fairies.ButtonUIDic["Button_Gacha_List_Close"]);
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount("Item_Diamond"), before - 300);

  GachaUIManager& gear = Screen<GachaUIManager>();
  GachaPlayUISystem::OnGacha("Item_Gacha_Weapon", GachaCountEnum::Type1);
  gear.OnSkip();
  closeTwiceAbove(Screen<GlobalMenuUIManager>().ButtonUIDic["AbilityUI_Button"],
                  gear.ButtonUIDic["Close_Button"]);
  EXPECT_TRUE(fairies.IsOpenUI()) << "no other menu may open";
}

TEST_F(TouchTest, ASeriesOfTapsOnCloseSummonsNothing) {
  PlayWithNothingOpen();
  GetData::PlayerMainStageData()->StageLevel = 100;
  ItemToInventorySystem::OnAddItemToInventory("Item_Diamond", 100'000);
  PetFairyUIManager& fairies = Screen<PetFairyUIManager>();
  PetSummonUIManager& partners = Screen<PetSummonUIManager>();
  constexpr std::string_view kPartners = "Pet_Summon_Partner_Dia";
  const struct {
    std::function<void()> open;
    Button &close, &below;
  } cases[] = {{[&] {
                  fairies.OnOpenUI();
                  fairies.OnTabOpen(PetFairyUIManager::WindowEnum::Window_Gacha);
                  fairies.ButtonUIDic["Button_Dia_Gacha_One"].Click();
                },
                fairies.ButtonUIDic["Button_Gacha_List_Close"], fairies.ButtonUIDic["Button_Dia_Gacha_Ten"]},
               {[&] {
                  partners.OnOpenUI();
                  partners.OnPaidGachaPlay(kPartners, 10);
                },
                partners.ButtonUIDic["Button_Gacha_Win_Close"],
                partners.PetSummonSlotDic[kPartners]->ButtonUIDic["Button_Type_2"]}};
  for (const auto& [open, close, below] : cases) {
    SCOPED_TRACE(below.Object().Name());
    open();
    game->Run(3);
    PlaceItems(windowSystem->window->Window());
    const QQuickItem& summon = *ItemOf(&below.Object());
    const QPointF middle = Hand::MiddleOf(summon);
    const auto tap = [&](QPointF place, double pause = .5) {
      Hand(windowSystem->window->Window()).Tap(place);
      game->Run(pause);
      return ItemGetInventorySystem::GetItemAmount("Item_Diamond");
    };
    const int64_t before = tap(middle, .1);
    EXPECT_FALSE(close.IsActive());
    EXPECT_EQ(tap(summon.mapToScene({summon.width() * .9, summon.height() / 2})), before) << "another finger";
    for (const double pause : {.5, .5, .2, .2, .2, .2, .2, .2, .5}) EXPECT_EQ(tap(middle, pause), before);
    game->Run(.5);
    EXPECT_LT(tap(middle), before) << "after a pause the tap is meant for the summon";
  }
}

TEST_F(TouchTest, ASlowDoubleTapPressesNothingCostly) {
  PlayWithNothingOpen();
  constexpr std::string_view kPiece = "Item_Weapon_01", kMithril = "Item_Mithril_S";
  GetData::PlayerMainStageData()->StageLevel = 100;
  for (const std::string_view item : {kPiece, kMithril, std::string_view("Item_Enchant_Stone")})
    ItemToInventorySystem::OnAddItemToInventory(item, 100'000);
  ShopInventoryUIManager& shop = Screen<ShopInventoryUIManager>();
  BattleBarUIManager& fight = Screen<BattleBarUIManager>();
  EquipEnchantUIManager& piece = Screen<EquipEnchantUIManager>();
  bool hasLeft = false;
  const struct {
    std::function<void()> open;
    Button &first, &second;  // the second is below the first, or takes its place
    std::function<bool()> isDone;
  } cases[] = {{[&] {
                  fight.OnOpenUI();
                  fight.OnStartExit([&hasLeft] { hasLeft = true; });
                  shop.OnOpenUI();
                },
                shop.ButtonUIDic["Button_Close"], fight.ButtonUIDic["Button_Exit"], [&] { return hasLeft; }},
               {[&] {
                  ItemEquipmentSystem::GetEquipInventoryData(kPiece)->Level = 49;
                  piece.OnOpenUI(kPiece);
                },
                piece.ButtonUIDic["Upgrade_Button"], piece.ButtonUIDic["Enchant_Button"],
                [&] { return ItemGetInventorySystem::GetItemAmount(kMithril) < 100'000; }}};
  const auto areaOf = [](const Button& button) {
    const QQuickItem& item = *ItemOf(&button.Object());
    return item.mapRectToScene(item.boundingRect());
  };
  for (const auto& [open, first, second, isDone] : cases) {
    SCOPED_TRACE(second.Object().Name());
    open();
    game->Run(2);
    PlaceItems(windowSystem->window->Window());
    const QPointF place = (areaOf(first) & areaOf(second)).center();
    Hand hand(windowSystem->window->Window());
    for (const double pause : {.6, 3.}) {
      hand.Tap(place);
      game->Run(pause);
    }
    EXPECT_FALSE(isDone());
    hand.Tap(place);
    game->Run(3);
    EXPECT_TRUE(isDone()) << "after a pause the tap is meant for this button";
    UIManager::GetInstance().AndroidBackButtonCloseSys.OnUseStack();
  }
}

TEST_F(TouchTest, ATapOnAWindowThatIsStillVisibleBuysNothingBelowIt) {
  PlayWithNothingOpen();
  GetData::PlayerMainStageData()->StageLevel = 100;
  ItemToInventorySystem::OnAddItemToInventory("Item_Diamond", 10'000);
  PetFairyUIManager& fairies = Screen<PetFairyUIManager>();
  fairies.OnOpenUI();
  fairies.OnTabOpen(PetFairyUIManager::WindowEnum::Window_Gacha);
  fairies.ButtonUIDic["Button_Dia_Gacha_One"].Click();
  game->Run(1);
  const QPointF place = Hand::MiddleOf(*ItemOf(&fairies.ButtonUIDic["Button_Dia_Gacha_Ten"].Object()));
  const auto tap = [&] {
    Hand(windowSystem->window->Window()).Tap(place);
    game->Run(3);
    return ItemGetInventorySystem::GetItemAmount("Item_Diamond");
  };
  GameCanvas().seenUntil = GameClock().RealTime();  // later changes aren't on the screen yet
  const int64_t before = tap();
  EXPECT_FALSE(fairies.ButtonUIDic["Button_Gacha_List_Close"].IsActive());
  EXPECT_EQ(tap(), before);
  GameCanvas().seenUntil = CanvasItems().seenUntil;
  EXPECT_LT(tap(), before);
}

TEST_F(TouchTest, AButtonThatIsCoveredDuringATapIsNotPressed) {
  PlayWithNothingOpen();
  GetData::PlayerMainStageData()->StageLevel = 100;
  const QPointF pets =
      Hand::MiddleOf(*ItemOf(&Screen<GlobalMenuUIManager>().ButtonUIDic["Pet_Button"].Object()));
  Hand hand(windowSystem->window->Window());
  hand.Press(pets);
  Opens<ContentTowerUIManager>();  // opens by itself after a fight
  game->Run(1);
  hand.Release(pets);
  EXPECT_FALSE(Screen<PetFairyUIManager>().IsOpenUI())
      << "the next tower floor would begin behind the fairy screen";
  Screen<ContentTowerUIManager>().OnCloseUI();
  game->Run(1);
  hand.Tap(pets);
  EXPECT_TRUE(Screen<PetFairyUIManager>().IsOpenUI());
}

TEST_F(TouchTest, TwoFingersOnTheSummonButtonSummonOnce) {
  PlayWithNothingOpen();
  ItemToInventorySystem::OnAddItemToInventory("Item_Soul_Stone", 10'000);
  PetSummonUIManager& summons = Screen<PetSummonUIManager>();
  summons.OnOpenUI();
  game->Run(1);
  const Button& summon =
      summons.PetSummonSlotDic["Pet_Summon_Partner_Soul_Stone"]->ButtonUIDic["Button_Type_1"];
  const int64_t before = ItemGetInventorySystem::GetItemAmount("Item_Soul_Stone");
  PlaceItems(windowSystem->window->Window());
  const QPointF place = Hand::MiddleOf(*ItemOf(&summon.Object()));
  Hand hand(windowSystem->window->Window());
  hand.Press(place);
  hand.Press(place, 1);
  game->Run(.1);
  hand.Release(place);
  game->Run(.1);
  hand.Release(place, 1);
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount("Item_Soul_Stone"), before - 10);
}

TEST_F(TouchTest, ADoubleTapTogglesASwitchOnce) {
  PlayWithNothingOpen();
  constexpr std::string_view kPiece = "Item_Weapon_01", kBox = "Item_Weapon_Box";
  ItemToInventorySystem::OnAddItemToInventory(kBox, 5);
  EquipEnchantUIManager& piece = Screen<EquipEnchantUIManager>();
  GameSettingUIManager& settings = Screen<GameSettingUIManager>();
  ConsumeItemPopupUIManager& boxes = Screen<ConsumeItemPopupUIManager>();
  RouletteUIManager& roulette = Screen<RouletteUIManager>();
  AbilityInventoryUIManager& hero = Screen<AbilityInventoryUIManager>();
  auto& cards = *hero.Object().GetInChildren<AbilityClassTabUIEntity>();
  GetData::PlayerMainStageData()->StageLevel = 100;
  GetData::PlayerTitleData()->ClassGradeLevel = 1;
  const struct {
    std::function<void()> open;
    Button& button;
    std::function<bool()> isOn;
  } switches[] = {{[&] { piece.OnOpenUI(kPiece), piece.ButtonUIDic["Tab_Merge"].Click(); },
                   piece.ButtonUIDic["Button_Slot_Lock"],
                   [&] { return ItemEquipmentSystem::GetEquipInventoryData(kPiece)->IsLock; }},
                  {[&] { hero.OnCloseUI(); }, Screen<GlobalMenuUIManager>().ButtonUIDic["AbilityUI_Button"],
                   [&] { return hero.IsOpenUI(); }},
                  {[&] { settings.OnOpenUI(); }, settings.ButtonUIDic["Button_Screen_Damage"],
                   [] { return RunData<GetDataRealTime>().IsShowDamage; }},
                  {[&] { boxes.OnOpenUI(kBox, true); }, boxes.ButtonUIDic["Button_Auto_Consume"],
                   [] { return UIManager::GetInstance().IsAutoConsume; }},
                  {[&] { hero.OnOpenUI(), hero.ButtonUIDic["Tab_Class_Challenge_Button"].Click(); },
                   cards.ClassChallengeSlotUIEntityDic[1]->ButtonUIDic["Button_Upgrade_Lock"],
                   [] { return AbilityClassGradeCheckSystem::IsCardLock(1); }},
                  {[&] { roulette.SetActive(true); }, roulette.ButtonUIDic["Button_Auto_Continue"],
                   [&] { return roulette.IsAutoContinue; }}};
  for (const auto& [open, button, isOn] : switches) {
    SCOPED_TRACE(button.Object().Name());
    open();
    game->Run(1);
    PlaceItems(windowSystem->window->Window());
    const bool before = isOn();
    for (int tap = 0; tap < 5; ++tap) {  // a trembling finger can tap more than twice
      Hand(windowSystem->window->Window()).Tap(Hand::MiddleOf(*ItemOf(&button.Object())));
      game->Run(.1);
    }
    EXPECT_NE(isOn(), before);
    UIManager::GetInstance().AndroidBackButtonCloseSys.OnUseStack();
  }
}

TEST_F(TouchTest, ADoubleTapSkipsNoLineOfADialogue) {
  PlayWithNothingOpen();
  DialogueUIManager& talk = Screen<DialogueUIManager>();
  talk.OnOpenStoryUI({"Guide_01_1", "Guide_01_2", "Guide_01_3"}, {});
  game->Run(1);
  PlaceItems(windowSystem->window->Window());
  for (int tap = 0; tap < 2; ++tap) {
    Hand(windowSystem->window->Window())
        .Tap(Hand::MiddleOf(*ItemOf(&talk.ButtonUIDic["Button_Next"].Object())));
    game->Run(.1);
  }
  EXPECT_EQ(talk.TextUIDic["Set_Talk"].Get(), LanguageSystem::GetDialogueInfo("Guide_01_2").MyLanguageTalk);
}

TEST_F(TouchTest, OneTapTooManyOnTheGuidesSpeechOpensNoListOfStages) {
  PlayWithNothingOpen();
  DialogueUIManager& talk = Screen<DialogueUIManager>();
  talk.OnOpenGuideUI({"Guide_01_1"}, {});
  game->Run(5);
  const QPointF place = Hand::MiddleOf(*ItemOf(&talk.ButtonUIDic["Button_Guide_Next"].Object()));
  for (int tap = 0; tap < 2; ++tap) {
    Hand(windowSystem->window->Window()).Tap(place);
    game->Run(.8);
  }
  EXPECT_FALSE(talk.IsOpenUI() || Screen<StageListUIManager>().IsOpenUI());
}

TEST_F(TouchTest, QuickTapsOnATierReleaseNoFairies) {
  PlayWithNothingOpen();
  GetData::PlayerMainStageData()->StageLevel = 100;
  PetFairyToInventorySystem::OnAddItemListToInventory({"Item_Pet_Fairy_011"});
  PetFairyUIManager& fairies = Screen<PetFairyUIManager>();
  fairies.OnOpenUI();
  fairies.OnTabOpen(PetFairyUIManager::WindowEnum::Window_Dismantle);
  fairies.ButtonUIDic["Button_This_Dismantle_Batch"].Click();
  game->Run(1);
  PlaceItems(windowSystem->window->Window());
  const QPointF place = Hand::MiddleOf(*ItemOf(&fairies.ButtonUIDic["Button_Dismantle_Batch_R"].Object()));
  for (int tap = 0; tap < 3; ++tap) {
    Hand(windowSystem->window->Window()).Tap(place);
    game->Run(.5);
    PlaceItems(windowSystem->window->Window());
  }
  EXPECT_TRUE(Screen<ChoicePopupUIManager>().IsOpenUI()) << "the question must still be open";
  EXPECT_EQ(PetFairyDataInfoSystem::GetFairyHaveAmount(), 1);
}

TEST_F(TouchTest, ADoubleTapMakesOnlyOneItem) {
  PlayWithNothingOpen();
  static constexpr std::string_view kPiece = "Item_Weapon_01", kBetter = "Item_Weapon_02",
                                    kCat = "Item_Pet_01";
  GetData::PlayerMainStageData()->StageLevel = 100;
  ItemToInventorySystem::OnAddItemToInventory(kPiece, 100);
  PetUIManager& pets = Screen<PetUIManager>();
  auto& recipes = pets.exchangeContentUISys.ExchangeRecipeDic;
  for (const auto& [pet, recipe] : recipes)
    for (const auto* good : recipe->RecipeItemSlotList)
      ItemToInventorySystem::OnAddItemToInventory(good->ItemKey, 100'000);
  EquipEnchantUIManager& piece = Screen<EquipEnchantUIManager>();
  const struct {
    std::function<void()> open;
    Button& button;
    std::function<int64_t()> received;
    const char* reason;
  } actions[] = {
      {[&] { pets.OnOpenUI(), pets.ButtonUIDic["Tab_Button_Exchange"].Click(); },
       recipes[kCat]->ButtonUIDic["Button_Make"],
       [] { return std::ssize(*GetData::PlayerInventoryData()->PetInventoryDic); },
       "the next recipe moves to the same place"},
      {[&] {
         piece.OnOpenUI(kPiece);
         piece.ButtonUIDic["Tab_Merge"].Click();
         piece.MergeCount = 1;
       },
       piece.ButtonUIDic["Merge_Button"], [] { return ItemEquipmentSystem::GetEquipHaveItemAmount(kBetter); },
       "the merge count is reset to its maximum"}};
  for (const auto& [open, button, received, reason] : actions) {
    open();
    game->Run(1);
    const int64_t before = received();
    const QPointF place = Hand::MiddleOf(*ItemOf(&button.Object()));
    for (int tap = 0; tap < 2; ++tap) {
      Hand(windowSystem->window->Window()).Tap(place);
      game->Run(.2);
      PlaceItems(windowSystem->window->Window());
    }
    EXPECT_EQ(received(), before + 1) << reason;
    UIManager::GetInstance().AndroidBackButtonCloseSys.OnUseStack();
  }
}

TEST_F(TouchTest, ATapOnTheItemsClosesTheReward) {
  PlayWithNothingOpen();
  const ToastGetItemPopupUIManager& reward = Screen<ToastGetItemPopupUIManager>();
  for (const int items : {3, 60}) {  // 3 fit the window, 60 need a list that scrolls
    Alert::ItemGet::ToastPop(ItemList(size_t(items), {.ItemKey = "Item_Diamond", .Amount = 5}));
    game->Run(.1);
    Hand(windowSystem->window->Window()).Tap({540, 960});  // too early: this tap was meant for the fight
    game->Run(1);
    ASSERT_TRUE(reward.IsOpenUI());
    Hand(windowSystem->window->Window()).Tap({540, 960});
    EXPECT_FALSE(reward.IsOpenUI()) << items;
    game->Run(1);
  }
}

TEST_F(TouchTest, RewardsCanBeClaimedOneAfterAnotherWithoutMovingTheFinger) {
  PlayWithNothingOpen();
  Button& claim = Screen<StageInfoUIManager>().ButtonUIDic["Break_Through_Button"];
  int claimed = 0;
  claim.OnClick.Add([&claimed] {
    ++claimed;
    Alert::ItemGet::ToastPop({{.ItemKey = "Item_Diamond", .Amount = 5}});
  });
  const QPointF place = Hand::MiddleOf(*ItemOf(&claim.Object()));
  const auto tap = [&](double pause) {
    constexpr double kUntilSeen = .07;  // a reward appears once its pictures are loaded
    Hand(windowSystem->window->Window()).Tap(place);
    game->Run(kUntilSeen);
    WaitForPictures();
    game->Run(pause - kUntilSeen);
  };
  for (int i = 0; i < 6; ++i) tap(.5);  // every second tap closes a reward
  EXPECT_EQ(claimed, 3);
  tap(.4);
  tap(.4);
  EXPECT_TRUE(Screen<ToastGetItemPopupUIManager>().IsOpenUI()) << "a double tap mustn't close the reward";
}

TEST_F(TouchTest, TheNextRewardClosesAfterTheBackKeyInterruptedATap) {
  PlayWithNothingOpen();
  const ToastGetItemPopupUIManager& reward = Screen<ToastGetItemPopupUIManager>();
  Hand hand(windowSystem->window->Window());
  const auto open = [this] {
    Alert::ItemGet::ToastPop({{.ItemKey = "Item_Diamond", .Amount = 5}});
    game->Run(1);
  };
  open();
  hand.Press({540, 250});  // above the rewards
  GameInput().PressBack();
  game->Run(.1);
  hand.Release({540, 250});
  game->Run(1);
  open();
  hand.Tap({540, 960});
  EXPECT_FALSE(reward.IsOpenUI());
}

TEST_F(TouchTest, ATapDoesNotCloseARewardThatHasJustAppeared) {
  PlayWithNothingOpen();
  Alert::NoticePopup::Open("A box", {"What may be in it."});
  game->Run(1);
  WaitForPictures();
  game->Run(1);
  NoticePopupUIManager& notice = Screen<NoticePopupUIManager>();
  const QPointF place = Hand::MiddleOf(*ItemOf(&notice.ButtonUIDic["Accept_Button"].Object()));
  Hand hand(windowSystem->window->Window());
  hand.Tap(place);
  ASSERT_FALSE(notice.IsOpenUI());

  const ToastGetItemPopupUIManager& reward = Screen<ToastGetItemPopupUIManager>();
  Alert::ItemGet::ToastPop(ItemList(3, {.ItemKey = "Item_Diamond", .Amount = 5}));
  game->Run(2);  // open, but not yet visible without its pictures
  WaitForPictures();
  hand.Tap(place);
  EXPECT_TRUE(reward.IsOpenUI());
  game->Run(1);
  hand.Tap(place);
  EXPECT_FALSE(reward.IsOpenUI());
}

TEST_F(TouchTest, AQuickSecondTapAfterClaimingAGoalIsIgnored) {
  PlayWithNothingOpen();
  const GuideGoal goal = GuideGoal::Current();
  QuestTracker::Set(goal.target, goal.goal - goal.count, QuestAddType::Add);
  Button& bar = Screen<GuideQuestUIManager>().ButtonUIDic["Button_Check"];
  const auto tap = [&bar] {  // at a fixed place, because the bar moves while it changes to the next goal
    const bool isAccepted =
        !IsAccidentalTap(bar, *qobject_cast<ButtonItem*>(ItemOf(&bar.Object())), {400, 1400});
    if (isAccepted) bar.Tap();
    return isAccepted;
  };
  EXPECT_TRUE(tap());
  EXPECT_NE(GuideGoal::Current().nameKey, goal.nameKey);
  game->Run(.4);
  EXPECT_FALSE(tap());
  game->Run(.4);
  EXPECT_TRUE(tap());
}

TEST_F(TouchTest, RepeatedTapsBuyOnlyOnce) {
  PlayWithNothingOpen();
  ShopInventoryUIManager& shop = Screen<ShopInventoryUIManager>();
  using Tab = ShopInventoryUIManager::TabContentEnum;
  auto& records = GetData::PlayerInventoryData()->PurchaseRecordList;
  // kOnce can be bought only once. The test marks the goods in kBefore as bought, so that only the free
  // package comes before kOnce. After the purchase, the next goods take the place of kOnce when the tab is
  // opened again.
  constexpr std::string_view kOnce = "Shop_Package_Ad";
  constexpr std::string_view kBefore[] = {"Shop_Package_Start", "Shop_Package_Start_2",
                                          "Shop_Package_Start_3"};
  const auto open = [&](Tab tab) {
    records.emplace();
    for (const std::string_view key : kBefore) PurchaseDataInfoSystem::SetAddPurchaseRecord(key);
    shop.OnCloseUI();
    shop.OnOpenUI();
    shop.OnTabChange(tab);
    game->Run(3);
  };
  QQuickWindow& window = windowSystem->window->Window();
  const auto tap = [&](UIBase& slot, std::initializer_list<double> pauses) {
    PlaceItems(window);
    const QPointF place = Hand::MiddleOf(*ItemOf(&slot.ButtonUIDic["Button_Purchase"].Object()));
    Hand(window).Tap(place);
    for (const double pause : pauses) {
      game->Run(pause);
      PlaceItems(window);
      Hand(window).Tap(place);
    }
    game->Run(5);
    return records->size() - std::size(kBefore);
  };
  const std::initializer_list<double> kSeries[] = {
      {.4},         {.4, .5},        {.4, .9},       {.1, .1, .1, .1, .1, .1, .1, .1, .1, .1},
      {.7, .7, .7}, {1.1, 1.1, 1.1}, {2.5, 2.5, 2.5}};
  for (const auto& series : kSeries) {
    SCOPED_TRACE(testing::PrintToString(std::vector(series)));
    open(Tab::Tab_Content_Package);
    UIBase& once = **shop.PackageSlotEntityDic.Find(kOnce);
    EXPECT_EQ(tap(once, series), 1u);
    shop.OnTabChange(Tab::Tab_Content_Monthly);
    shop.OnTabChange(Tab::Tab_Content_Package);
    EXPECT_FALSE(once.Object().IsActive()) << "sold goods must disappear";
    open(Tab::Tab_Content_Monthly);
    UIBase& month = shop.MonthlyContentSettingSys.MonthlySlotList[0];
    EXPECT_EQ(tap(month, series), 1u);
    EXPECT_EQ(tap(month, {}), 2u) << "a later tap must renew the package";
  }
}

TEST_F(TouchTest, ATapRightAfterAnsweringAQuestionBuysNothingBelowIt) {
  PlayWithNothingOpen();
  GetData::PlayerMainStageData()->StageLevel = 100;
  ItemToInventorySystem::OnAddItemToInventory("Item_Diamond", 10'000);
  const int64_t before = ItemGetInventorySystem::GetItemAmount("Item_Diamond");
  PetFairyUIManager& fairies = Screen<PetFairyUIManager>();
  fairies.OnOpenUI();
  fairies.OnTabOpen(PetFairyUIManager::WindowEnum::Window_Gacha);
  game->Run(1);
  const auto placeOf = [](const Button& button) { return Hand::MiddleOf(*ItemOf(&button.Object())); };
  const QPointF below = placeOf(fairies.ButtonUIDic["Button_Dia_Gacha_Ten"]);
  Alert::ChoicePopup::Open("A question", {"Yes or no?"}, {}, "Yes");
  game->Run(1);
  Hand hand(windowSystem->window->Window());
  hand.Tap(placeOf(Screen<ChoicePopupUIManager>().ButtonUIDic["Cancel_Button"]));
  hand.Tap(below);
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount("Item_Diamond"), before);
  game->Run(1);
  hand.Tap(below);
  EXPECT_LT(ItemGetInventorySystem::GetItemAmount("Item_Diamond"), before);
}

TEST_F(TouchTest, ABuyButtonBelowAClosedNoticeIgnoresHurriedTaps) {
  PlayWithNothingOpen();
  ShopInventoryUIManager& shop = Screen<ShopInventoryUIManager>();
  shop.OnOpenUI();
  Alert::NoticePopup::Open("A box", {"What may be in it."});
  game->Run(2);
  // Returns true if a tap on the button would count. By default, all taps are at the same place, as if the
  // buttons lay on top of each other.
  const auto wouldCount = [](Button& button, QPointF place = {540, 1000}) {
    return !IsAccidentalTap(button, *qobject_cast<ButtonItem*>(ItemOf(&button.Object())), place);
  };
  Button& ok = Screen<NoticePopupUIManager>().ButtonUIDic["Accept_Button"];
  Button& price = (*shop.PackageSlotEntityDic.Find("Shop_Package_Ad"))->ButtonUIDic["Button_Purchase"];
  EXPECT_TRUE(wouldCount(ok));
  ok.Tap();
  for (int tap = 0; tap < 3; ++tap) {
    game->Run(.2);
    EXPECT_FALSE(wouldCount(price, {800, 1000})) << "nobody reacts to the shop so soon";
  }
  for (int tap = 0; tap < 2; ++tap) {
    game->Run(.5);
    EXPECT_FALSE(wouldCount(price)) << "a hurried tap was meant for the notice";
  }
  game->Run(1);
  EXPECT_TRUE(wouldCount(price));
}

TEST_F(TouchTest, ATabIgnoresTapsUntilItsPicturesAreLoaded) {
  PlayWithNothingOpen();
  using Tab = EquipmentInventoryUIManager::TabContentEnum;
  EquipmentInventoryUIManager& gear = Screen<EquipmentInventoryUIManager>();
  gear.OnOpenUI();
  const auto tapWeapon = [&] {
    PlaceItems(windowSystem->window->Window());
    UIBase& weapon = *gear.WeaponSlotEntityDic.begin()->second;
    const QPointF place = Hand::MiddleOf(*ItemOf(&weapon.ButtonUIDic["Set_Item_Info_Button"].Object()));
    Hand(windowSystem->window->Window()).Tap(place);
  };
  gear.OnTabChange(Tab::Tab_Content_Helmet);
  WaitForPictures();
  game->Run(1);
  gear.OnTabChange(Tab::Tab_Content_Weapon);
  ASSERT_FALSE(IsAllSeen());
  tapWeapon();
  EXPECT_FALSE(Screen<EquipEnchantUIManager>().IsOpenUI());
  WaitForPictures();
  game->Run(1);
  tapWeapon();
  EXPECT_TRUE(Screen<EquipEnchantUIManager>().IsOpenUI());
}

TEST_F(TouchTest, TappingAndHoldingTrainButScrollingDoesNot) {
  PlayWithNothingOpen();
  ItemToInventorySystem::OnAddItemToInventory("Item_Gold", 1'000'000);
  AbilityInventoryUIManager& hero = Screen<AbilityInventoryUIManager>();
  hero.OnOpenUI();
  game->Run(1);
  constexpr std::string_view kAttack = "Ability_Gold_AttackStat";
  const SceneObject& training = hero.GoldSlotEntityDic[kAttack]->UpgradeButton().Object();
  LayOutNow(hero.Object());
  const double before = CanvasPlace(training).y;
  int level = AbilityInventoryDataSystem::GetAbilityLevel(kAttack);
  const QPointF place = Hand::MiddleOf(*ItemOf(&training));
  Hand hand(windowSystem->window->Window());
  for (int tap = 0; tap < 2; ++tap) {
    hand.Press(place);
    game->Run(.05);
    hand.Release(place);
    game->Run(.1);
  }
  game->Run(2);
  level += 2;
  EXPECT_EQ(AbilityInventoryDataSystem::GetAbilityLevel(kAttack), level)
      << "two quick taps mustn't count as holding the button";

  hand.Press(place);
  for (int step = 1; step <= 10; ++step) {
    game->Run(.1);
    hand.Move(place - QPointF(0, 30 * step));
  }
  hand.Release(place - QPointF(0, 300));
  EXPECT_LT(CanvasPlace(training).y, before - 100);
  EXPECT_EQ(AbilityInventoryDataSystem::GetAbilityLevel(kAttack), level) << "scrolling mustn't train";
}

TEST_F(TouchTest, ASwipeOverAButtonBuysNothingEvenIfTheListCannotScroll) {
  PlayWithNothingOpen();
  GetData::PlayerMainStageData()->StageLevel = 100;
  ItemToInventorySystem::OnAddItemToInventory("Item_Diamond", 10'000);
  GachaInventoryUIManager& summons = Screen<GachaInventoryUIManager>();
  summons.OnOpenUI();
  game->Run(1);
  PlaceItems(windowSystem->window->Window());
  UIBase& weapons = *summons.GachaSlotEntityDic["Item_Gacha_Weapon"];
  const QPointF start = Hand::MiddleOf(*ItemOf(&weapons.ButtonUIDic["Gacha_Button_Type_1"].Object()));
  const int64_t before = ItemGetInventorySystem::GetItemAmount("Item_Diamond");
  Hand hand(windowSystem->window->Window());
  hand.Press(start);
  for (const int way : {10, 20, 30}) {
    game->Run(.03);
    hand.Move(start - QPointF(0, way));
  }
  hand.Release(start - QPointF(0, 30));
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount("Item_Diamond"), before);
  game->Run(1);
  hand.Tap(start);
  EXPECT_LT(ItemGetInventorySystem::GetItemAmount("Item_Diamond"), before);
}

TEST_F(TouchTest, ATapOnAMovingListOnlyStopsIt) {
  PlayWithNothingOpen();
  ItemToInventorySystem::OnAddItemToInventory("Item_Gold", 1'000'000);
  AbilityInventoryUIManager& hero = Screen<AbilityInventoryUIManager>();
  hero.OnOpenUI();
  game->Run(1);
  PlaceItems(windowSystem->window->Window());
  constexpr std::string_view kAttack = "Ability_Gold_AttackStat";
  const QQuickItem& training = *ItemOf(&hero.GoldSlotEntityDic[kAttack]->UpgradeButton().Object());
  const int level = AbilityInventoryDataSystem::GetAbilityLevel(kAttack);
  const QPointF start = Hand::MiddleOf(training);
  Hand hand(windowSystem->window->Window());
  hand.Press(start);
  for (int step = 1; step <= 4; ++step) {
    game->Run(.03);
    hand.Move(start - QPointF(0, 20 * step));
  }
  hand.Release(start - QPointF(0, 80));
  hand.Tap(Hand::MiddleOf(training));
  EXPECT_EQ(AbilityInventoryDataSystem::GetAbilityLevel(kAttack), level);
  game->Run(1);
  hand.Tap(Hand::MiddleOf(training));
  EXPECT_EQ(AbilityInventoryDataSystem::GetAbilityLevel(kAttack), level + 1);

  hand.Press(start);
  for (int step = 1; step <= 4; ++step) {
    QThread::msleep(2);  // Qt measures the speed of a drag in real time
    hand.Move(start + QPointF(0, 20 * step));
    MoveAnimations(.03);
  }
  hero.OnCloseUI();
  hand.Release(start + QPointF(0, 80));
  hero.OnOpenUI();
  game->Run(1);
  hand.Tap(Hand::MiddleOf(training));
  EXPECT_EQ(AbilityInventoryDataSystem::GetAbilityLevel(kAttack), level + 2)
      << "the list was closed while a finger dragged it, so it no longer moves";
}

TEST_F(TouchTest, AListMovesAsFarAsTheFingersOnATouchpad) {
  PlayWithNothingOpen();
  AbilityInventoryUIManager& hero = Screen<AbilityInventoryUIManager>();
  hero.OnOpenUI();
  game->Run(1);
  QQuickWindow& window = windowSystem->window->Window();
  PlaceItems(window);
  const QQuickItem& row = *ItemOf(&hero.GoldSlotEntityDic["Ability_Gold_CriticalAttackPerStat"]->Object());
  const auto scrollTenTimes = [&](QPoint pixels, QPoint angle, Qt::ScrollPhase phase,
                                  Qt::MouseEventSource source = Qt::MouseEventNotSynthesized) {
    const QPointF start = Hand::MiddleOf(row);
    for (int step = 0; step < 10; ++step) {
      QWheelEvent event(start, start, pixels, angle, Qt::NoButton, Qt::NoModifier, phase, false, source);
      QCoreApplication::sendEvent(&window, &event);
    }
    return start.y() - Hand::MiddleOf(row).y();
  };
  EXPECT_NEAR(scrollTenTimes({}, {0, -12}, Qt::NoScrollPhase), 72, 4)
      << "X11 reports parts of a wheel's notch";
  const auto endAnimations = [] {
    for (int frame = 0; frame < 30; ++frame) MoveAnimations(.03);
  };
  endAnimations();
  const double before = Hand::MiddleOf(row).y();
  scrollTenTimes({}, {0, -120}, Qt::ScrollUpdate);
  endAnimations();
  EXPECT_LT(Hand::MiddleOf(row).y(), before - 50)
      << "a mouse wheel turned while fingers rested on the touchpad";
  window.resize(720, 1280);
  EXPECT_NEAR(scrollTenTimes({0, 1}, {0, 8}, Qt::ScrollUpdate), -10, 1);
  EXPECT_NEAR(scrollTenTimes({0, -1}, {0, -12}, Qt::NoScrollPhase, Qt::MouseEventSynthesizedBySystem), 10, 1)
      << "a trackpoint on Wayland reports no phases";
  window.resize(1080, 1920);
}

TEST_F(TouchTest, AFingerCanTapWhileAnotherHoldsAButton) {
  PlayWithNothingOpen();
  for (const char* need : {"Item_Gold", "Item_Exp"})
    ItemToInventorySystem::OnAddItemToInventory(need, 100'000'000);
  AbilityInventoryUIManager& hero = Screen<AbilityInventoryUIManager>();
  hero.OnOpenUI();
  game->Run(1);
  PlaceItems(windowSystem->window->Window());
  constexpr std::string_view kFirst = "Ability_Gold_AttackStat",
                             kSecond = "Ability_Gold_CriticalChancePerStat";
  const auto itemOf = [](const Button& button) {
    return qobject_cast<ButtonItem*>(ItemOf(&button.Object()));
  };
  const ButtonItem& held = *itemOf(hero.GoldSlotEntityDic[kFirst]->UpgradeButton());
  const QPointF first = Hand::MiddleOf(held),
                second = Hand::MiddleOf(*itemOf(hero.GoldSlotEntityDic[kSecond]->UpgradeButton())),
                levelUp = itemOf(hero.ButtonUIDic["Set_Level_Up_Button"])->mapToScene({250, 10}),
                close = Hand::MiddleOf(*itemOf(hero.ButtonUIDic["Button_Close"]));
  Hand hand(windowSystem->window->Window());
  const auto tapMeanwhile = [&](QPointF place) {
    hand.Press(place, 1);
    game->Run(.05);
    hand.Release(place, 1);
  };
  hand.Press(first);
  tapMeanwhile(second);
  hand.Release(first);
  for (const std::string_view key : {kFirst, kSecond})
    EXPECT_EQ(AbilityInventoryDataSystem::GetAbilityLevel(key), 1) << key;

  hand.Press(first);
  hand.Press(first, 1);
  hand.Release(first);
  hand.Release(first, 1);
  EXPECT_EQ(AbilityInventoryDataSystem::GetAbilityLevel(kFirst), 3)
      << "taps with two fingers in turn must both count";

  hand.Press(first);
  game->Run(1);
  tapMeanwhile(levelUp);
  hand.Release(first);
  EXPECT_TRUE(hero.GetObjectUIDic["Get_Gold_Scroll_View"].Get<ScrollView>()->IsEnabled());

  hand.Press(first);
  hand.Press(second, 1);
  hand.Release(first);
  game->Run(1);
  hand.Release(second, 1);
  EXPECT_GT(AbilityInventoryDataSystem::GetAbilityLevel(kSecond), 2)
      << "the second finger still holds its button";

  hand.Press(first);
  game->Run(1);
  Alert::NoticePopup::Open("in front", "");
  const int level = AbilityInventoryDataSystem::GetAbilityLevel(kFirst);
  game->Run(1);
  EXPECT_EQ(AbilityInventoryDataSystem::GetAbilityLevel(kFirst), level)
      << "a held button must stop when a popup covers it";
  hand.Release(first);
  Screen<NoticePopupUIManager>().OnCloseUI();
  game->Run(1);

  hand.Press(first);
  tapMeanwhile(close);
  EXPECT_FALSE(hero.IsOpenUI());
  EXPECT_FALSE(held.IsPressed());
  hand.Release(first);
}

TEST_F(TouchTest, AFingerCanMoveTheHeroWhileAnotherTaps) {
  PlayWithNothingOpen();
  const bool& isLed = WorldManager::GetInstance().PlayerEnt->IsCustomMove;
  const Button& advance = Screen<StageInfoUIManager>().ButtonUIDic["Break_Through_Button"];
  constexpr int kThumb = 0, kOther = 1;
  const QPointF thumb(300, 1200), button = Hand::MiddleOf(*ItemOf(&advance.Object()));
  Hand hand(windowSystem->window->Window());
  hand.Press(thumb, kThumb);
  game->Run(.1);
  hand.Move(thumb + QPointF(80, 0), kThumb);
  game->Run(.1);
  EXPECT_TRUE(isLed);
  hand.Press(button, kOther);
  game->Run(.05);
  hand.Release(button, kOther);
  game->Run(.1);
  EXPECT_TRUE(DataManager::GetInstance().IsStageBreakThrough);
  EXPECT_TRUE(isLed);
  hand.Release(thumb + QPointF(80, 0), kThumb);
  game->Run(.1);
  EXPECT_FALSE(isLed);

  Alert::NoticePopup::Open("in front", "");
  game->Run(1);
  hand.Press({540, 1700}, kOther);
  hand.Press(thumb, kThumb);
  game->Run(.1);
  EXPECT_FALSE(isLed) << "the hero mustn't move while a popup covers the field";
  hand.Release(thumb, kThumb);
  hand.Release({540, 1700}, kOther);
}

TEST_F(TouchTest, NoticesDoNotCoverTheMenuButtons) {
  PlayWithNothingOpen();
  const Button& menu = Screen<GlobalMenuUIManager>().ButtonUIDic["AbilityUI_Button"];
  constexpr void (*kOpened[])() = {
      [] {}, Opens<ShopInventoryUIManager>, Opens<GachaInventoryUIManager>,
      [] { Screen<GachaInventoryUIManager>().OnOpenLevelRewardWindowUI("Item_Gacha_Weapon"); }};
  for (const auto open : kOpened) {
    open();
    Alert::FlowNotice::Text("Not yet!");
    game->Run(.5);
    const double lowerEdge = 1920 + Screen<FlowNoticeUIManager>().Object().Position().y;
    EXPECT_LT(lowerEdge, CanvasPlace(menu.Object()).y);
  }
}

TEST_F(TouchTest, TapsReachTheGameWhileTheBlackWallFades) {
  PlayWithNothingOpen();
  const bool& isAdvancing = DataManager::GetInstance().IsStageBreakThrough;
  const Button& advance =
      Screen<StageInfoUIManager>().ButtonUIDic[StageInfoUIManager::ButtonEnum::Break_Through_Button];
  const auto tap = [&] {
    Hand(windowSystem->window->Window()).Tap(Hand::MiddleOf(*ItemOf(&advance.Object())));
  };
  Screen<BlackWallUIManager>().OnOpenFadeInOutBlackWallTween(0, .5, 1);
  game->Run(.2);
  tap();
  EXPECT_FALSE(isAdvancing) << "a tap on an invisible button mustn't count";
  game->Run(.6);
  tap();
  EXPECT_TRUE(isAdvancing);
  game->Run(.4);
  tap();
  EXPECT_FALSE(isAdvancing) << "a quick second tap must undo the first";

  // If the next stage is of the same kind, only the fight turns dark, and the buttons still work.
  game->Run(1);
  StageStartSystem::OnStart(StageEnum::MainWorld);
  game->Run(.2);
  ASSERT_EQ(Screen<BlackWallUIManager>().Object().Opacity(), 1);
  tap();
  EXPECT_TRUE(isAdvancing);

  game->Run(1);
  StageStartSystem::OnStart(StageEnum::MainWorld);
  game->Run(.2);
  const Button& pets = Screen<MainIconUIManager>().ButtonUIDic["Pet_Button"];
  PlaceItems(windowSystem->window->Window());
  Hand(windowSystem->window->Window()).Tap(Hand::MiddleOf(*ItemOf(&pets.Object())));
  EXPECT_TRUE(Screen<PetUIManager>().IsOpenUI()) << "hiding the joystick mustn't block this button";
}

TEST_F(TouchTest, TheInputFieldStaysActiveAfterSendingAMessage) {
  ASSERT_TRUE(game->StartToPlay());
  GetData::PlayerMainStageData()->StageLevel = 100;
  ChatUIManager& chat = Screen<ChatUIManager>();
  chat.OnOpenUI();
  game->Run(2);
  QQuickWindow& window = windowSystem->window->Window();
  Hand hand(window);
  const auto type = [&window](const char* letter) {
    QKeyEvent press(QEvent::KeyPress, 0, Qt::NoModifier, letter);
    QCoreApplication::sendEvent(&window, &press);
  };
  const InputField& line = *chat.ChatMessageInputLegacy;
  const QPointF send =
      Hand::MiddleOf(*ItemOf(&chat.ButtonUIDic[ChatUIManager::ButtonEnum::Button_Publish].Object()));
  hand.Tap(Hand::MiddleOf(*ItemOf(&line.Object())));
  type("a");
  EXPECT_EQ(line.Get(), "a");
  for (const char* kept : {"b", "bb"}) {  // the second message comes too soon and isn't sent
    hand.Press(send);
    EXPECT_TRUE(ItemOf(&line.Object())->hasActiveFocus())
        << "a phone's keyboard would close, and the button would move away from the finger";
    hand.Release(send);
    type("b");
    EXPECT_EQ(line.Get(), kept);
  }
  GameInput().PressBack();
  game->Run(1);
  EXPECT_FALSE(ItemOf(&line.Object())->hasActiveFocus()) << "Enter would still send the message";
}

TEST_F(TouchTest, OnlyASwipeEndsPowerSaveMode) {
  ASSERT_TRUE(game->StartToPlay());
  PowerSaveModeUIManager& powerSave = Screen<PowerSaveModeUIManager>();
  powerSave.OnOpenUI();
  const Slider& slider = *powerSave.GetObjectUIDic["Get_Slider"].Get<Slider>();
  Hand hand(windowSystem->window->Window());
  const QPointF start(216, 1566), end(864, 1566);
  hand.Tap(end);
  GameInput().PressBack();
  game->Run(1);
  EXPECT_TRUE(RunData<GetDataRealTime>().IsPowerSaveMode);
  EXPECT_EQ(slider.Value(), 0);

  hand.Press(start + QPointF(40, 0));
  EXPECT_EQ(slider.Value(), 0) << "the knob jumps to the finger";
  hand.Move(start * .1 + end * .9);
  hand.Release(end);
  EXPECT_GT(slider.Value(), .8);
  game->Run(.6);
  EXPECT_EQ(slider.Value(), 0) << "the slider must move back";
  EXPECT_EQ(powerSave.TextUIDic["Set_Timer"].Get(), "00:00:01");

  hand.Press(start + QPointF(50, 0));  // the right edge of the knob
  hand.Move(end);
  hand.Release(end);
  EXPECT_FALSE(RunData<GetDataRealTime>().IsPowerSaveMode);
  EXPECT_FALSE(powerSave.IsOpenUI());
}

}  // namespace
}  // namespace Tessera
