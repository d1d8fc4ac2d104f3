#include "account/documents/get_data.h"
#include "core/managers/data_manager.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/scene_object.h"
#include "events/dice/dice_screen.h"
#include "game/game_fixture.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"

namespace Tessera {
namespace {

class DiceBoard : public GameTest {
 protected:
  void SetUp() override {
    GameTest::SetUp();
    Restart(kContentFolder, "device", 7);
    ASSERT_TRUE(game->StartToPlay());
    ASSERT_TRUE(DiceMarbleCheckSystem::IsPlayEvent());
    ItemToInventorySystem::OnAddItemToInventory(kDie, 500);
  }
  static void GoTo(std::string_view time) {
    DataManager::GetInstance().ServerDateTime = *DateTime::Parse(std::string(time));
  }
  static DiceMarblePlayRecordRowData& Record() {
    return DiceMarbleRecordSystem::GetPlayData(DiceMarbleInfoSystem::GetCurrentPlayDiceMarbleEventKey());
  }
  static int64_t Held(std::string_view key) { return ItemGetInventorySystem::GetItemAmount(key); }
  static constexpr std::string_view kDie = "Item_Event_Dice_03";
};

TEST_F(DiceBoard, IsOpenFromItsStartUntilItsEnd) {
  for (const auto& [time, isRunning] : {std::pair("2026-03-10 23:59:59", false),
                                        {"2026-03-11 00:00:00", true},
                                        {"2026-03-20 23:59:59", true},
                                        {"2026-03-21 00:00:00", false}}) {
    GoTo(time);
    EXPECT_EQ(DiceMarbleCheckSystem::IsPlayEvent(), isRunning) << time;
  }
}

TEST_F(DiceBoard, AThrowPaysForItsCellAndEachCompletedLap) {
  int laps = 0;
  for (int i = 0; i < 200; ++i) {
    const int before = Record().CurrentCellIndex;
    const int64_t dice = Held(kDie), diamonds = Held("Item_Diamond");
    const std::optional<DiceThrow> thrown = ThrowDice();
    ASSERT_TRUE(thrown);
    ASSERT_TRUE(thrown->face >= 1 && thrown->face <= 6);
    const bool isNewLap = before + thrown->face > 20;
    laps += isNewLap;
    EXPECT_EQ(thrown->start, before);
    EXPECT_EQ(thrown->target, (before + thrown->face - 1) % 20 + 1);
    EXPECT_EQ(Record().CurrentCellIndex, thrown->target);
    EXPECT_EQ(Record().StartPassCount, laps);
    EXPECT_EQ(thrown->startReward.empty(), !isNewLap) << "a lap ends at the start, not on cell 20";
    EXPECT_EQ(thrown->cellReward.empty(), thrown->target == 1);
    int64_t won = 0;
    for (const ItemList* list : {&thrown->cellReward, &thrown->startReward})
      for (const ItemInventoryData& item : *list)
        if (item.ItemKey == "Item_Diamond") won += item.Amount;
    EXPECT_EQ(Held("Item_Diamond"), diamonds + won);
    EXPECT_EQ(Held(kDie), dice - 1);
  }
  EXPECT_GT(laps, 20);
}

TEST_F(DiceBoard, ShowsTheThrownFaceAndThePrizeOfTheReachedCell) {
  DiceMarbleUIManager& board = Screen<DiceMarbleUIManager>();
  board.OnOpenUI();
  EXPECT_EQ(board.TextUIDic["Set_Lang_Dice_Marble_UI_Remain_Time"].Get(),
            GetWord::Key("Lang_Default_Remain_N_Day", {"8"}));
  for (int i = 0; i < 5; ++i) {
    Record().CurrentCellIndex = 1;
    std::vector<int64_t> before;
    for (size_t cell = 0; cell < 7; ++cell) before.push_back(Held(board.DiceMarbleSlotList[cell].ItemKey));
    board.ButtonUIDic["Button_Play"].Tap();
    const int face = Record().CurrentCellIndex - 1;
    DiceMarbleSlotUIEntity& reached = board.DiceMarbleSlotList[size_t(face)];
    EXPECT_EQ(reached.TextUIDic["Set_Reward_Amount"].Get(),
              GetWord::ShortNumber(double(Held(reached.ItemKey) - before[size_t(face)])));
    game->Run(1.2);
    for (int each = 1; each <= 6; ++each)
      EXPECT_EQ(board.GetObjectUIDic["Get_Dice_Result_" + std::to_string(each)].IsActiveSelf(), each == face);
    EXPECT_EQ(board.TextUIDic["Set_Need_Item_Amount"].Get(), std::to_string(Held(kDie)) + "/1");
    ASSERT_TRUE(game->RunUntil([&] { return board.IsPlayEnd; }, 3));
  }
}

TEST_F(DiceBoard, AnInterruptedThrowCountsAndMovesTheToken) {
  DiceMarbleUIManager& board = Screen<DiceMarbleUIManager>();
  Record().CurrentCellIndex = 18;
  board.OnOpenUI();
  board.ButtonUIDic["Button_Play"].Tap();
  board.ButtonUIDic["Button_Play"].Tap();
  EXPECT_EQ(Record().PlayCount, 1) << "one throw at a time";
  const int reached = Record().CurrentCellIndex;
  game->Run(1.5);
  board.OnCloseUI();
  EXPECT_TRUE(board.IsPlayEnd);

  Restart(kContentFolder, "device", 0);  // the program was killed
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_EQ(Record().CurrentCellIndex, reached);
  EXPECT_EQ(Held(kDie), 499);

  DiceMarbleUIManager& again = Screen<DiceMarbleUIManager>();
  const auto token = [&] { return again.GetObjectUIDic["Get_Player"].Position(); };
  const auto cell = [&](int number) {
    return again.DiceMarbleSlotList[size_t(number - 1)].Object().Position();
  };
  again.OnOpenUI();
  EXPECT_EQ(token(), cell(reached));
  again.OnPlayButtonClick();
  game->Run(3.3);
  EXPECT_TRUE(again.IsPlayEnd);
  EXPECT_EQ(token(), cell(Record().CurrentCellIndex));
}

TEST_F(DiceBoard, ANewEventOnTheOpenBoardBeginsAtTheStart) {
  DiceMarbleUIManager& board = Screen<DiceMarbleUIManager>();
  Record().CurrentCellIndex = 9;
  board.OnOpenUI();
  GoTo("2026-03-25 10:00:00");
  board.OnPlayButtonClick();
  EXPECT_EQ(Held(kDie), 500) << "the event is over";

  GoTo("2026-06-12 10:00:00");  // the next event that uses these dice
  board.OnPlayButtonClick();
  EXPECT_EQ(Held(kDie), 499);
  EXPECT_EQ(Record().PlayCount, 1);
  EXPECT_LE(Record().CurrentCellIndex, 7);
  EXPECT_EQ(GetData::PlayerEventData()->DiceMarblePlayRecordList.size(), 2u);
}

}  // namespace
}  // namespace Tessera
