#include <algorithm>
#include <map>
#include <set>

#include "account/documents/get_data.h"
#include "battle/stage/stage_start.h"
#include "core/events/moments.h"
#include "core/managers/data_manager.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/alert.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/scene_object.h"
#include "events/board_roulette/board_roulette_screen.h"
#include "events/event_records.h"
#include "events/event_table.h"
#include "events/roulette/roulette_screen.h"
#include "game/game_fixture.h"
#include "game/pause.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "items/item_info.h"

namespace Tessera {
namespace {

class Roulettes : public GameTest {
 protected:
  void SetUp() override {
    GameTest::SetUp();
    Restart(kContentFolder, "device", 18);  // a date on which both roulettes run
    ASSERT_TRUE(game->StartToPlay());
    game->Run(3);
    StageStartSystem::OnStart(StageEnum::None);  // no fight, so no loot arrives meanwhile
    game->Run(2);
  }
  // `moment` is in the player's time zone.
  static void GoTo(DateParts moment) {
    const double toServer = SecondsBetween(GetDateTime::GetServerLocalTime(), GetDateTime::GetServerTime());
    DataManager::GetInstance().ServerDateTime = DateTime::Utc(moment).AddSeconds(toServer);
  }
  static int64_t Held(std::string_view key) { return ItemGetInventorySystem::GetItemAmount(key); }
  static void SetGoods(int64_t amount) {
    ItemUseInventorySystem::OnAllUseItemFromInventory(kGood);
    ItemToInventorySystem::OnAddItemToInventory(kGood, amount);
  }
  template <class Screen_>
  static Screen_& Open() {
    Screen<Screen_>().OnOpenUI();
    return Screen<Screen_>();
  }
  static std::vector<int64_t> HeldOfRoulette() {
    std::vector<int64_t> held;
    for (const RouletteRowData& row : RouletteDataInfoSystem::GetRewardList())
      held.push_back(Held(row.Reward_Item_Key));
    return held;
  }
  static std::vector<RouletteItemSlotUIEntity*> Slots(RouletteUIManager& roulette) {
    std::vector<RouletteItemSlotUIEntity*> slots;
    for (const auto& [name, panel] : roulette.SlotContentUIDic.All())
      for (SceneObject* slot : panel.Get()->Children())
        slots.push_back(slot->Get<RouletteItemSlotUIEntity>());
    return slots;
  }
  // Returns the indices of the highlighted slots.
  static std::vector<int> Lit(RouletteUIManager& roulette) {
    std::vector<int> lit;
    int place = 0;
    for (RouletteItemSlotUIEntity* slot : Slots(roulette)) {
      if (slot->GetObjectUIDic["Get_Select"].IsActive()) lit.push_back(place);
      ++place;
    }
    return lit;
  }
  static size_t CountDifferent(const std::vector<std::string>& keys) {
    return std::set(keys.begin(), keys.end()).size();
  }
  static constexpr std::string_view kGood = "Item_Envent_007", kCostume = "Item_Skin_Player_09";
};

TEST_F(Roulettes, RunOnTheirDaysOfEveryMonth) {
  struct Case {
    DateParts moment;
    std::string roulette, board;
  };
  for (const Case& one :
       {Case{{2027, 3, 18, 23, 59, 59}, "", ""}, Case{{2027, 3, 19}, "Roulette_03_2027", ""},
        Case{{2027, 3, 25, 23, 59, 59}, "Roulette_03_2027", "Board_Roulette_03_2027"},
        Case{{2027, 3, 26}, "", "Board_Roulette_03_2027"},
        Case{{2027, 12, 31, 23, 59, 59}, "", "Board_Roulette_12_2027"}, Case{{2028, 1, 1}, "", ""}}) {
    GoTo(one.moment);
    SCOPED_TRACE(DateTime::Utc(one.moment).ToDateTimeText());
    EXPECT_EQ(RouletteDataInfoSystem::GetPlayingInfoKey(), one.roulette);
    EXPECT_EQ(BoardRouletteDataInfoSystem::GetCurrentBoardRouletteInfoKey(), one.board);
    EXPECT_EQ(Open<RouletteUIManager>().IsOpenUI(), !one.roulette.empty());
    EXPECT_EQ(Open<BoardRouletteUIManager>().IsOpenUI(), !one.board.empty());
    Screen<RouletteUIManager>().OnCloseUI();
    Screen<BoardRouletteUIManager>().OnCloseUI();
  }
}

TEST_F(Roulettes, TheLightStopsOnTheRewardThatWasGiven) {
  SetGoods(25);
  RouletteUIManager& roulette = Open<RouletteUIManager>();
  const auto rows = RouletteDataInfoSystem::GetRewardList();
  for (int play = 0; play < 20; ++play) {
    SetGoods(25);
    const auto before = HeldOfRoulette();
    roulette.ButtonUIDic["Button_Play"].Tap();
    EXPECT_EQ(Held(kGood), 0);
    const auto after = HeldOfRoulette();
    game->Run(5);
    ASSERT_EQ(Lit(roulette).size(), 1u);
    const size_t won = size_t(Lit(roulette).front());
    EXPECT_EQ(after[won] - before[won], rows[won].Reward_Item_Amount) << won;
    RouletteItemSlotUIEntity& slot = *Slots(roulette)[won];
    EXPECT_EQ(slot.ImageUIic["Set_Item_Icon"].Get(),
              ItemDataInfoSystem::GetItemIcon(rows[won].Reward_Item_Key));
    const std::string amount = GetWord::ShortNumber(double(rows[won].Reward_Item_Amount));
    EXPECT_EQ(slot.TextUIDic["Set_Item_Amount"].Get(), amount);
    EXPECT_EQ(roulette.TextUIDic["Set_Won_Amount"].Get(), "+" + amount);
    EXPECT_EQ(roulette.TextUIDic["Set_Need_Item_Amount"].Get(), "0/25");
    EXPECT_EQ(HeldOfRoulette(), after) << "the reward is given only once";
  }
}

// The player owns the costume before the light reaches its slot. The light must stop there all the same.
TEST_F(Roulettes, TheCostumeIsWonOnceAndTheLightStopsOnIt) {
  RouletteUIManager& roulette = Open<RouletteUIManager>();
  SetGoods(25 * 100'000);
  for (int batch = 0; batch < 2000 && Held(kCostume) == 0; ++batch) roulette.OnStartSelect();
  ASSERT_EQ(Held(kCostume), 1);
  roulette.OnContinueAndGetItemList(10);  // marks the costume as owned
  game->Run(5);
  EXPECT_EQ(Lit(roulette), std::vector{0});
  for (const size_t slot : {0, 1})
    EXPECT_EQ(Slots(roulette)[slot]->GetObjectUIDic["Get_Overlap"].IsActiveSelf(), slot == 0)
        << "only the costume is marked as sold out";
  for (int batch = 0; batch < 40; ++batch) roulette.OnContinueAndGetItemList(50);
  EXPECT_EQ(Held(kCostume), 1);
}

TEST_F(Roulettes, AutomaticPlaysEndWithTheGoodsAndBatchesAreAllOrNothing) {
  RouletteUIManager& roulette = Open<RouletteUIManager>();
  SetGoods(25 * 4 + 3);
  roulette.ButtonUIDic["Button_Auto_Continue"].Tap();
  roulette.ButtonUIDic["Button_Play"].Tap();
  roulette.OnContinueAndGetItemList(10);
  game->Run(20);
  EXPECT_EQ(Held(kGood), 3);
  EXPECT_FALSE(roulette.IsAutoContinue);

  SetGoods(25 * 50 - 1);
  roulette.OnContinueAndGetItemList(50);
  EXPECT_EQ(Held(kGood), 25 * 50 - 1) << "a batch is never played in part";
  roulette.OnContinueAndGetItemList(10);
  EXPECT_EQ(Held(kGood), 25 * 40 - 1);
  SetGoods(25 * 60);
  for (const auto& [button, left] : {std::pair{"Button_x50", 25 * 10}, {"Button_x10", 0}}) {
    roulette.ButtonUIDic[button].Tap();
    EXPECT_EQ(Held(kGood), left);
  }

  SetGoods(25 * 40 - 1);
  GoTo({2026, 3, 26});
  roulette.ButtonUIDic["Button_Play"].Tap();
  roulette.OnContinueAndGetItemList(10);
  EXPECT_EQ(Held(kGood), 25 * 40 - 1) << "the festival ended while the screen was open";
}

TEST_F(Roulettes, AutomaticPlaysStopWhenThePlayerCantStopThem) {
  RouletteUIManager& roulette = Open<RouletteUIManager>();
  for (void (*const end)() :
       {+[] { Happened(Moment::NewDay); }, +[] { AppPauseSystem::OnApplicationPause(true); },
        +[] { Alert::NoticePopup::Open("", ""); }}) {
    SetGoods(25 * 1000);
    roulette.ButtonUIDic["Button_Auto_Continue"].Tap();
    roulette.ButtonUIDic["Button_Play"].Tap();
    game->Run(5);
    const int64_t left = Held(kGood);
    ASSERT_LT(left, 25 * 999) << "the automatic plays continue";
    end();
    game->Run(5);
    EXPECT_EQ(Held(kGood), left);
  }
}

TEST_F(Roulettes, EachFestivalHasItsOwnRewards) {
  const auto costume = [] {
    SceneObject& panel = Open<RouletteUIManager>().SlotContentUIDic["Slot_Content_01_T_Panel"];
    return panel.Children().front()->Get<RouletteItemSlotUIEntity>()->ImageUIic["Set_Item_Icon"].Get();
  };
  EXPECT_EQ(costume(), "Items/Item_Skin_Player_09");
  GoTo({2026, 4, 20});
  EXPECT_EQ(costume(), "Items/Item_Skin_Player_18");
}

// --- The board

TEST_F(Roulettes, TheBoardGivesEachRewardOnceAndIsThenRefilled) {
  BoardRouletteUIManager& board = Open<BoardRouletteUIManager>();
  const auto& slots = EventSTO::GetInstance().BoardRouletteRewardInfoDic;
  const auto won = [] { return *GetData::PlayerEventData()->BoardRouletteRewardGetList; };
  SetGoods(100 * int64_t(slots.size()) + 100);
  for (size_t play = 1; play <= slots.size(); ++play) {
    std::map<std::string, int64_t> before;
    for (const auto& [key, slot] : slots) before[slot.Reward_Item_Key] = Held(slot.Reward_Item_Key);
    board.ButtonUIDic["Button_Play"].Tap();
    board.ButtonUIDic["Button_Play"].Tap();  // refused: the button is disabled for a moment
    EXPECT_EQ(CountDifferent(won()), play);
    EXPECT_EQ(board.TextUIDic["Set_Need_Item_Amount"].Get(), std::to_string(Held(kGood)) + "/100");
    const BoardRouletteRewardInfo& prize = *slots.Find(won().back());
    EXPECT_EQ(Held(prize.Reward_Item_Key) - before[prize.Reward_Item_Key], prize.Reward_Item_Amount);
    if (play == 5) board.OnCloseUI(), board.OnOpenUI();
    game->Run(play % 2 ? 1.1 : 2);  // every other play starts before the light has stopped
    if (play % 2 == 0) {
      EXPECT_EQ(board.TextUIDic["Set_Won_Amount"].Get(),
                "+" + GetWord::ShortNumber(double(prize.Reward_Item_Amount)));
    }
  }
  game->Run(2);
  EXPECT_TRUE(won().empty());
  board.ButtonUIDic["Button_Play"].Tap();
  EXPECT_EQ(won().size(), 1u);
  EXPECT_EQ(Held(kGood), 0);
}

TEST_F(Roulettes, TheBoardIsKeptAfterARestartButNotAfterItsFestival) {
  Open<BoardRouletteUIManager>();
  SetGoods(300);
  const std::string won = PlayBoardRoulette();
  ASSERT_FALSE(won.empty());
  Restart(kContentFolder, "device", .0001);  // seconds later, during the same festival
  ASSERT_TRUE(game->StartToPlay());
  BoardRouletteUIManager& board = Open<BoardRouletteUIManager>();
  EXPECT_TRUE(BoardRouletteRecordSystem::IsAlreadyGetReward(won));
  EXPECT_EQ(Held(kGood), 200);
  for (SceneObject* object : board.SlotContentUIDic["Slot_Content_List"].Children()) {
    auto& slot = *object->Get<BoardRouletteItemSlotUIEntity>();
    EXPECT_EQ(slot.GetObjectUIDic["Get_Already"].IsActiveSelf(), slot.SlotKey == won) << slot.SlotKey;
  }

  GoTo({2026, 4, 25});
  board.ButtonUIDic["Button_Play"].Tap();
  EXPECT_FALSE(board.IsOpenUI()) << "the next festival has begun meanwhile";
  EXPECT_EQ(Held(kGood), 200);
  Open<BoardRouletteUIManager>();
  EXPECT_FALSE(BoardRouletteRecordSystem::IsAlreadyGetReward(won));
}

}  // namespace
}  // namespace Tessera
