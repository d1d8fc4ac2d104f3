#include <gtest/gtest.h>

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/alert.h"
#include "core/screens/black_wall.h"
#include "core/screens/button_needs.h"
#include "core/screens/message_popups.h"
#include "core/screens/retry_dialogue.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "core/text/get_word.h"
#include "engine/engine.h"
#include "engine/run_data.h"
#include "engine/view/world_view.h"
#include "events/board_roulette/board_roulette_screen.h"
#include "events/exchange/exchange_screen.h"
#include "events/roulette/roulette_screen.h"
#include "game/screen_table.h"
#include "items/gear/equipment_inventory_screen.h"
#include "items/item_adding.h"
#include "items/item_box_table.h"
#include "items/item_holdings.h"
#include "items/item_info.h"
#include "items/popups/consume_item_popup.h"
#include "items/popups/item_alerts.h"
#include "items/popups/item_log.h"
#include "items/popups/item_toasts.h"
#include "items/popups/reward_popup.h"
#include "places.h"

namespace Tessera {
namespace {

class Screens : public testing::Test {
 protected:
  Screens() {
    StartRoutine(CreateScreens());
    Run(.5);
  }
  void Run(double seconds) {
    constexpr double kFrame = 1. / 30;
    for (double passed = 0; passed < seconds; passed += kFrame) engine.RunFrame(kFrame);
  }
  static int ShownBelow(const SceneObject& parent) {
    return int(
        std::ranges::count_if(parent.Children(), [](const SceneObject* child) { return child->IsActive(); }));
  }

  Engine engine{{.content = kContentFolder, .isSilent = true}};
  UIManager& screens = UIManager::GetInstance();
  UIAndroidBackButtonCloseSystem& backKey = screens.AndroidBackButtonCloseSys;
};

TEST_F(Screens, EveryButtonHasAHandler) {
  for (const SceneObject* screen : UIManager::GetInstance().Object().Children()) {
    const auto* widgets = screen->Get<UIBase>();
    if (!widgets || screen->Name() == "JoystickUI") continue;  // the joystick has no clicks, only drags
    for (const auto& [name, button] : widgets->ButtonUIDic.All())
      EXPECT_FALSE(button->OnClick.IsEmpty()) << screen->Name() << ": " << name;
  }
}

TEST_F(Screens, TheBackKeyClosesTheLastOpenedScreenFirst) {
  ShowScreen(Screen<BoardRouletteUIManager>());
  ShowScreen(Screen<RouletteUIManager>());
  ShowScreen(Screen<BoardRouletteUIManager>());
  backKey.OnUseStack();
  EXPECT_FALSE(Screen<BoardRouletteUIManager>().IsOpenUI());
  EXPECT_TRUE(Screen<RouletteUIManager>().IsOpenUI());
  EXPECT_EQ(backKey.Stack().size(), 1u) << "both entries of the board roulette are gone";

  ShowScreen(Screen<ExchangeUIManager>());
  Screen<RouletteUIManager>().OnCloseUI();
  Screen<RouletteUIManager>().OnCloseUI();
  EXPECT_EQ(backKey.Stack().size(), 1u) << "closing a screen leaves those above it";
  EXPECT_TRUE(Screen<ExchangeUIManager>().IsOpenUI());
}

// A menu that works without a player's data, unlike those of the game.
class BareMenu : public UIBase {
 public:
  void OnOpenUI() { ShowScreen(*this); }
  void OnCloseUI() { HideScreen(*this); }
};

TEST_F(Screens, AMenuReplacesTheOpenOne) {
  const auto open = [this](auto& menu) {
    screens.OnlyOnePopupSys.OnSetOnlyOnePopup(menu);
    menu.OnOpenUI();
  };
  const auto make = [this]() -> BareMenu& {
    return SceneObject::Create("menu", &screens.Object()).Add<BareMenu>();
  };
  BareMenu &first = make(), &second = make();
  open(first);
  open(second);
  EXPECT_FALSE(first.IsOpenUI());
  EXPECT_EQ(backKey.Stack().size(), 1u);

  second.OnCloseUI();
  ShowScreen(Screen<RouletteUIManager>());
  open(make());
  EXPECT_EQ(backKey.Stack().size(), 2u) << "a menu that was closed before isn't closed again";
}

TEST_F(Screens, AScreenOpensInFrontOfItsOwnLayerOnly) {
  const auto place = [](const UIBase& screen) { return screen.Object().SiblingIndex(); };
  ShowScreen(Screen<RouletteUIManager>());
  EXPECT_GT(place(Screen<RouletteUIManager>()), place(Screen<BoardRouletteUIManager>()));
  ShowScreen(Screen<BoardRouletteUIManager>());
  EXPECT_GT(place(Screen<BoardRouletteUIManager>()), place(Screen<RouletteUIManager>()));
  ShowScreen(Screen<RouletteUIManager>());
  EXPECT_GT(place(Screen<RouletteUIManager>()), place(Screen<BoardRouletteUIManager>()))
      << "although it was already open";
  EXPECT_GT(place(Screen<NoticePopupUIManager>()), place(Screen<RouletteUIManager>()));
  EXPECT_GT(place(Screen<RouletteUIManager>()), place(Screen<EquipmentInventoryUIManager>()));
}

TEST_F(Screens, AScreenCanOpenBehindThePopups) {
  const UIBase &menu = Screen<BoardRouletteUIManager>(), &popup = Screen<RouletteUIManager>(),
               &hall = Screen<ExchangeUIManager>();
  ShowScreen(Screen<BoardRouletteUIManager>());
  screens.SetLayerOf(menu.Object(), ScreenLayer::Menu);
  ShowScreen(Screen<RouletteUIManager>());
  screens.OpenBehindPopups([] { ShowScreen(Screen<ExchangeUIManager>()); });
  EXPECT_LT(hall.Object().SiblingIndex(), popup.Object().SiblingIndex());
  for (const UIBase* front : {&popup, &hall, &menu}) {
    ASSERT_TRUE(front->IsOpenUI());
    backKey.OnUseStack();
    EXPECT_FALSE(front->IsOpenUI()) << "the back key closes the screen in front";
  }
}

// --- Messages

TEST_F(Screens, ANoticeLineFadesAwayByItself) {
  Alert::FlowNotice::Text("one");
  Run(1.6);
  EXPECT_TRUE(Screen<FlowNoticeUIManager>().IsOpenUI());
  EXPECT_LT(Screen<FlowNoticeUIManager>().Object().Opacity(), 1);
  Run(.2);
  EXPECT_FALSE(Screen<FlowNoticeUIManager>().IsOpenUI());
}

TEST_F(Screens, AnEffectIsHiddenAfterItHasPlayed) {
  SceneObject& effect = SceneObject::Create("Sparks");
  Replay(effect);
  EXPECT_TRUE(effect.IsActive());
  Run(.6);
  EXPECT_FALSE(effect.IsActive()) << "otherwise it would play again when its screen opens";
}

TEST_F(Screens, AMessageShowsItsWordsItemsAndAnswers) {
  const Message message("Spend it?", {Speaker::Bardo, {{.amount = "×5", .name = "Gold"}, {.name = "Ruby"}}});
  Alert::NoticePopup::Open(
      "Shop", message, [] {}, "Fine");
  Alert::ChoicePopup::Open(
      "Shop", message, [] {}, "Yes", [] {}, "No");
  const auto expectMessage = [](UIBase& popup) {
    EXPECT_EQ(popup.TextUIDic["Set_Title"].Get(), "Shop");
    EXPECT_EQ(popup.TextUIDic["Set_Description"].Get(), "Spend it?");
    const SceneObject& things = popup.SlotContentUIDic["Slot_Content_Thing"];
    ASSERT_EQ(ShownBelow(things), 2);
    auto& first = *things.Children()[0]->Get<MessageThingSlotUIEntity>();
    EXPECT_EQ(first.TextUIDic["Set_Name"].Get() + first.TextUIDic["Set_Amount"].Get(), "Gold×5");
  };
  NoticePopupUIManager& notice = Screen<NoticePopupUIManager>();
  ChoicePopupUIManager& question = Screen<ChoicePopupUIManager>();
  expectMessage(notice);
  expectMessage(question);
  EXPECT_EQ(notice.TextUIDic["Set_Accept_Button"].Get(), "Fine");
  EXPECT_EQ(question.TextUIDic["Set_Accept_Button"].Get(), "Yes");
  EXPECT_EQ(question.TextUIDic["Set_Cancel_Button"].Get(), "No");
}

TEST_F(Screens, AButtonIsGreyAndSaysWhyWhileSomethingIsMissing) {
  Button& button = SceneObject::Create("Spin").Add<Button>();
  int spins = 0;
  button.OnClick.Add([&spins] { ++spins; });
  bool isPaid = false;
  ButtonExtension::OnSetNeed(button, [&isPaid] { return isPaid ? "" : "Lang_Default_UI_Not_Enough_Goods"; });
  Run(.1);
  EXPECT_TRUE(button.IsPoor());
  button.Tap();
  EXPECT_EQ(spins, 0);
  EXPECT_EQ(Screen<FlowNoticeUIManager>().TextUIDic["Set_Notice"].Get(),
            GetWord::Key("Lang_Default_UI_Not_Enough_Goods"));
  isPaid = true;
  Run(.1);
  EXPECT_FALSE(button.IsPoor());
  button.Tap();
  EXPECT_EQ(spins, 1);
}

TEST_F(Screens, AQuestionIsAcceptedRefusedOrDismissed) {
  std::string heard;
  const auto say = [&heard](char what) { return [&heard, what] { heard += what; }; };
  const auto ask = [&] { Alert::ChoicePopup::Open("", "", say('a'), "", say('r'), "", say('d')); };
  ChoicePopupUIManager& popup = Screen<ChoicePopupUIManager>();
  ask();
  popup.ButtonUIDic["Accept_Button"].Click();
  ask();
  popup.ButtonUIDic["Cancel_Button"].Click();
  ask();
  backKey.OnUseStack();
  ask();
  ask();
  EXPECT_EQ(heard, "ardd") << "the back key and a new question dismiss the old one";
  EXPECT_TRUE(popup.IsOpenUI());
  popup.OnCloseUI();
  EXPECT_EQ(heard, "arddd");
  EXPECT_FALSE(backKey.IsHaveStack());
}

TEST_F(Screens, ANoticeClosesUnlessItEndsTheGame) {
  int done = 0;
  Alert::NoticePopup::Open(
      "", "", [&done] { ++done; }, "");
  backKey.OnUseStack();
  EXPECT_EQ(done, 0) << "the back key closes the notice without its action";
  EXPECT_FALSE(Screen<NoticePopupUIManager>().IsOpenUI());

  bool isDismissed = false;
  Alert::ChoicePopup::Open("", "", {}, "", {}, "", [&isDismissed] { isDismissed = true; });
  Alert::NoticePopup::OpenFatal(
      "Over", "", [&done] { ++done; }, "");
  EXPECT_FALSE(isDismissed) << "the player hasn't answered the question";
  EXPECT_FALSE(Screen<ChoicePopupUIManager>().IsOpenUI());
  Alert::NoticePopup::Open("Later", "", {}, "");
  Alert::NoticePopup::Close();
  Alert::ChoicePopup::Open("", "", {}, "");
  EXPECT_FALSE(Screen<ChoicePopupUIManager>().IsOpenUI());
  EXPECT_TRUE(Screen<NoticePopupUIManager>().IsOpenUI());
  EXPECT_EQ(Screen<NoticePopupUIManager>().TextUIDic["Set_Title"].Get(), "Over");
  backKey.OnUseStack();
  EXPECT_EQ(done, 1) << "the back key runs the action of a fatal notice";
}

TEST_F(Screens, ClosingTheQuestionOfARoutineCountsAsRefusal) {
  int answer = -1;
  StartRoutine([](int& answer) -> Routine { answer = co_await AskPlayer("", "", "Yes", "No"); }(answer));
  Run(1);
  EXPECT_EQ(answer, -1);
  backKey.OnUseStack();
  Run(.1);
  EXPECT_EQ(answer, 0);
}

// --- The black wall

TEST_F(Screens, TheBlackWallFadesInStaysAndFadesOut) {
  struct {
    double start, delay, end, seenAt, opacity;
  } const cases[] = {
      {0, 2, .5, 0, 1}, {0, 2, .5, 1.9, 1}, {.05, 1, 1, 0, 1}, {1, .5, 0, 0, 0}, {1, .5, 0, 1.2, 1},
  };
  for (const auto& [start, delay, end, seenAt, opacity] : cases) {
    SCOPED_TRACE(testing::Message() << start << ' ' << delay << ' ' << end << " at " << seenAt);
    BlackWallUIManager& wall = Screen<BlackWallUIManager>();
    wall.OnOpenFadeInOutBlackWallTween(start, delay, end);
    Run(seenAt);
    EXPECT_NEAR(wall.Object().Opacity(), opacity, .1);
    EXPECT_TRUE(wall.IsOpenUI());
    Run(start + delay + end - seenAt + .1);
    EXPECT_FALSE(wall.IsOpenUI());
  }
}

TEST_F(Screens, TheBlackWallWaitsOnlyForThePicturesRequestedSoFar) {
  BlackWallUIManager& wall = Screen<BlackWallUIManager>();
  WorldView& world = GameWorldView();
  world.SetPicturesRead({.wanted = 9, .there = 4});
  wall.OnOpenFadeInOutBlackWallTween(0, 1, 0);
  Run(2);
  EXPECT_TRUE(wall.IsOpenUI());
  world.SetPicturesRead({.wanted = 20, .there = 9});
  Run(.1);
  EXPECT_FALSE(wall.IsOpenUI());
  world.SetPicturesRead({});
}

// --- Rewards

ItemInventoryData Item(const char* key, int64_t amount) {
  return {.ItemKey = key, .Amount = amount};
}

TEST_F(Screens, RewardsAppearOneAfterTheOther) {
  ToastGetItemPopupUIManager& popup = Screen<ToastGetItemPopupUIManager>();
  std::vector<ItemInventoryData> rewards(150, Item("Item_Gold", 5));
  rewards[0].Amount = 0;
  popup.OnOpenUI(rewards);
  const auto revealed = [&popup] {
    int count = 0;
    for (size_t i = 0; i < popup.Slots().Count(); ++i)
      count += popup.Slots()[i].GetObjectUIDic["Get_Item_Panel"].IsActive();
    return count;
  };
  Run(.5);
  EXPECT_GT(revealed(), 5);
  EXPECT_LT(revealed(), 40);
  Run(6);
  EXPECT_EQ(revealed(), 149);
  popup.OnOpenUI({Item("Item_Gold", 1)});
  Run(1);
  EXPECT_EQ(revealed(), 1);
  popup.OnCloseUI();
  EXPECT_FALSE(screens.IsToastGetItemPopupUIOpen);
}

TEST_F(Screens, RewardsKeepTheirOrderAndDontCancelAPendingClose) {
  ToastGetItemPopupUIManager& popup = Screen<ToastGetItemPopupUIManager>();
  popup.OnOpenUI("Item_Gold", 1);
  popup.OnCloseUI(2);
  Run(1);
  Alert::ItemGet::ToastPop({Item("Item_Diamond", 200), Item("Item_Gold", 5), Item("Item_Diamond", 300)});
  Run(.9);
  ASSERT_EQ(popup.Slots().Count(), 3u);
  EXPECT_EQ(popup.Slots()[2].TextUIDic["Set_Item_Amount"].Get(), "300");
  EXPECT_TRUE(popup.IsOpenUI());
  Run(.2);
  EXPECT_FALSE(popup.IsOpenUI());
}

TEST_F(Screens, ASecondNoticeLineDisappearsWithTheFirst) {
  const FlowNoticeUIManager& line = Screen<FlowNoticeUIManager>();
  Alert::FlowNotice::Text("first");
  Run(1);
  Alert::FlowNotice::Text("second");
  EXPECT_EQ(line.Object().Opacity(), 1);
  Run(.7);
  EXPECT_TRUE(line.IsOpenUI());
  Run(.1);
  EXPECT_FALSE(line.IsOpenUI());
  Alert::FlowNotice::Text("third");
  Run(1.6);
  EXPECT_TRUE(line.IsOpenUI()) << "the third line stays for its full time";
}

TEST_F(Screens, ToastsAppearOneByOneAndTheLastOneClosesTheirScreen) {
  ToastGetItemUIManager& toasts = Screen<ToastGetItemUIManager>();
  const SceneObject& list = toasts.SlotContentUIDic["Slot_Content_List"];
  Alert::NoticePopup::Open("", "");
  Alert::ItemGet::ToastList(std::vector(12, Item("Item_Gold", 3)));
  EXPECT_EQ(ShownBelow(list), 1) << "the first toast appears at once";
  Run(.5);
  EXPECT_EQ(ShownBelow(list), 3);
  Run(1.65);
  EXPECT_EQ(ShownBelow(list), 10) << "the first one has faded";
  Run(1.7);
  EXPECT_TRUE(toasts.IsOpenUI());
  Run(.6);
  EXPECT_FALSE(toasts.IsOpenUI());

  RunData<GetDataRealTime>().IsPowerSaveMode = true;
  Alert::ItemGet::ToastList("Item_Gold", 1);
  RunData<GetDataRealTime>().IsPowerSaveMode = false;
  Run(.1);
  EXPECT_FALSE(toasts.IsOpenUI());
}

TEST_F(Screens, TheItemLogSumsUpPickUpsOnceASecond) {
  GetItemListUIManager& log = Screen<GetItemListUIManager>();
  const SceneObject& list = log.SlotContentUIDic["Slot_Content_Item_List"];
  log.OnShowAdd("Item_Gold", 5);  // added while the log is closed, shown later
  log.OnOpenUI();
  log.OnShowAdd("Item_Diamond", 1);
  log.OnShowAdd("Item_Gold", 7);
  log.OnShowAdd("Item_Gold", 8);
  Run(1.3);
  ASSERT_EQ(ShownBelow(list), 2);
  EXPECT_EQ(list.Children()[0]->Get<FlowItemSlotUIEntity>()->TextUIDic["Set_Item_Amount"].Get(), "+20");
  log.OnShowAdd("Item_Gold", 1);
  Run(1);
  EXPECT_EQ(ShownBelow(list), 3) << "each second has its own entry";
  Run(6);
  EXPECT_EQ(ShownBelow(list), 0);
}

TEST_F(Screens, BoxesOpenInBatchesUntilNoneIsLeft) {
  const auto& boxes = ItemBoxSTO::GetInstance().ItemBoxDropDic;
  const auto box = std::ranges::find_if(
      boxes, [](const auto& row) { return ItemCheckSystem::IsRandomBoxTrue(row.first); });
  ASSERT_NE(box, boxes.end());
  auto player = std::make_unique<PlayerData>();
  player->MainStagePlayUseData.emplace();
  PlayerInventoryData& inventory = player->PlayerInventoryUseData.emplace();
  inventory.ItemInventoryDic.emplace();
  inventory.EquipmentInventoryDic.emplace();
  inventory.SkillInventoryDic.emplace();
  CollectionPlayData& collection = player->CollectionPlayUseData.emplace();
  collection.CollectionEquipmentDic.emplace();
  collection.CollectionSkillDic.emplace();
  RunData<LoadedDocuments>().PlayerUseData = std::move(player);
  const std::string& key = box->first;
  ItemToInventorySystem::OnAddItemToInventory(key, 2000);
  const auto held = [&] { return ItemGetInventorySystem::GetItemAmount(key); };

  ConsumeItemPopupUIManager& popup = Screen<ConsumeItemPopupUIManager>();
  popup.OnOpenUI(key, true);
  EXPECT_EQ(popup.ItemUseAmount, 999);
  popup.ButtonUIDic["Button_Amount_Up"].Click();
  EXPECT_EQ(popup.ItemUseAmount, 999);
  popup.ButtonUIDic["Button_Auto_Consume"].Click();
  EXPECT_EQ(held(), 2000) << "the switch alone opens no boxes";
  popup.ButtonUIDic["Button_Consume"].Click();
  EXPECT_EQ(held(), 1001);
  Alert::NoticePopup::Open("", "");
  Run(5);
  EXPECT_EQ(held(), 1001) << "boxes wait while a notice covers the button that stops them";
  Alert::NoticePopup::Close();
  Run(.1);
  EXPECT_EQ(held(), 2);
  Run(1.6);
  EXPECT_EQ(held(), 0);
  int64_t given = 0;
  for (const auto& [item, entry] : *GetData::PlayerInventoryData()->ItemInventoryDic) given += entry.Amount;
  EXPECT_GE(given, 2000) << "the player hasn't received the contents of the boxes";
  EXPECT_FALSE(popup.IsOpenUI());
  EXPECT_FALSE(screens.IsAutoConsume);
  EXPECT_TRUE(screens.IsToastGetItemPopupUIOpen);
  Run(2.1);
  EXPECT_FALSE(screens.IsToastGetItemPopupUIOpen);
}

}  // namespace
}  // namespace Tessera
