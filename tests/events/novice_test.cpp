#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "core/screens/ui_manager.h"
#include "events/event_records.h"
#include "events/event_table.h"
#include "events/novice/novice_rules.h"
#include "events/novice/novice_screen.h"
#include "game/game_fixture.h"
#include "items/item_holdings.h"
#include "items/item_table.h"
#include "items/popups/consume_item_popup.h"
#include "mainscreen/main_icons.h"
#include "quests/quest_tracker.h"

namespace Tessera {
namespace {

class NoviceEvent : public GameTest {
 protected:
  void SetUp() override {
    GameTest::SetUp();
    ASSERT_TRUE(game->StartToPlay());
  }
  static std::vector<std::string>& Claimed() { return GetData::PlayerEventData()->EventNoviceClaimList; }
};

TEST_F(NoviceEvent, EachMissionTypeCountsItsOwnProgress) {
  using Type = EventNoviceConditionEnum;
  using Target = QuestConditionTargetEnum;
  const auto add = [](Target target, double amount) {
    return [=] { QuestTracker::Set(target, amount, QuestAddType::Add); };
  };
  struct Case {
    Type type;
    double amount;
    std::function<void()> play;
  };
  for (const Case& one : {Case{Type::Level, 7, [] { GetData::PlayerTitleData()->Level += 7; }},
                          Case{Type::PlayTime, 90, add(Target::Play_Time_Count, 90)},
                          Case{Type::Summon, 10, add(Target::Gacha_Equip_Count, 10)},
                          Case{Type::Summon, 3, add(Target::Gacha_Artifact_Count, 3)},
                          Case{Type::EquipmentLevel, 4, add(Target::Equip_Upgrade_Count, 4)},
                          Case{Type::SkillLevel, 5, add(Target::Skill_Up_Count, 5)},
                          Case{Type::ClassLevel, 1, [] { ++GetData::PlayerTitleData()->ClassGradeLevel; }}}) {
    const double before = EventNoviceInfoSystem::GetCurrentValue(one.type);
    one.play();
    EXPECT_EQ(EventNoviceInfoSystem::GetCurrentValue(one.type), before + one.amount) << int(one.type);
  }
  EXPECT_GT(EventNoviceInfoSystem::GetCurrentValue(Type::BattlePower), 0);
  for (const auto& [type, text] :
       {std::pair{Type::PlayTime, "60"}, {Type::Level, "3600"}, {Type::BattlePower, "3,600"}})
    EXPECT_EQ(EventNoviceInfoSystem::GetGoalText(type, 3600), text) << int(type);
}

TEST_F(NoviceEvent, ACompletedMissionPaysOnce) {
  constexpr std::string_view kMission = "Novice_Level_02";
  GetData::PlayerTitleData()->Level = 39;
  EXPECT_FALSE(EventNoviceRecordSystem::OnClaim(kMission));
  GetData::PlayerTitleData()->Level = 40;
  const int64_t diamonds = ItemGetInventorySystem::GetItemAmount("Item_Diamond");
  const std::optional<ItemList> reward = EventNoviceRecordSystem::OnClaim(kMission);
  ASSERT_TRUE(reward);
  EXPECT_FALSE(EventNoviceRecordSystem::OnClaim(kMission));
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount("Item_Diamond"), diamonds + reward->front().Amount);
}

TEST_F(NoviceEvent, ATabListsItsOwnMissions) {
  EventNoviceUIManager& screen = Screen<EventNoviceUIManager>();
  screen.OnOpenUI();
  const auto& groups = EventSTO::GetInstance().EventNoviceInfoDic;
  ASSERT_EQ(screen.TabSlotList.Count(), groups.size());
  size_t chosen = 0;
  for (const auto& [key, group] : groups) {
    SCOPED_TRACE(key);
    screen.TabSlotList[chosen].ButtonUIDic["Button_Go"].Tap();
    for (size_t tab = 0; tab < groups.size(); ++tab)
      EXPECT_EQ(screen.TabSlotList[tab].GetObjectUIDic["Get_Active"].IsActiveSelf(), tab == chosen) << tab;
    EXPECT_EQ(screen.TextUIDic["Set_Event_Title"].Get(),
              screen.TabSlotList[chosen].TextUIDic["Set_Name"].Get());
    ASSERT_GT(screen.ListSlotList.Count(), 0u);
    for (size_t i = 0; i < screen.ListSlotList.Count(); ++i)
      EXPECT_EQ(EventNoviceInfoSystem::GetConditionInfo(screen.ListSlotList[i].ConditionInfoKey)->Info_Key,
                key);
    ++chosen;
  }
}

TEST_F(NoviceEvent, OnlyCompletedMissionsCanBeClaimed) {
  GetData::PlayerTitleData()->Level = 50;
  EventNoviceUIManager& screen = Screen<EventNoviceUIManager>();
  screen.OnOpenUI();
  EventNoviceSlotUIEntity &first = screen.ListSlotList[0], &second = screen.ListSlotList[1];
  EXPECT_EQ(first.TextUIDic["Set_Progress_Count"].Get(), "40/40");
  EXPECT_TRUE(second.TextUIDic["Set_Progress_Count"].Get().starts_with("50/"));
  EXPECT_TRUE(first.ButtonUIDic["Button_Claim"].IsInteractable());
  EXPECT_FALSE(second.ButtonUIDic["Button_Claim"].IsInteractable());
  EXPECT_FALSE(first.GetObjectUIDic["Get_Claim_Layer"].IsActiveSelf());
  const int64_t diamonds = ItemGetInventorySystem::GetItemAmount("Item_Diamond");
  first.ButtonUIDic["Button_Claim"].Tap();
  EXPECT_GT(ItemGetInventorySystem::GetItemAmount("Item_Diamond"), diamonds);
  EXPECT_TRUE(first.GetObjectUIDic["Get_Claim_Layer"].IsActiveSelf());
}

TEST_F(NoviceEvent, AMissionShowsAndExplainsUpToFourRewards) {
  auto& pack = const_cast<ItemSTO&>(ItemSTO::GetInstance()).ItemPackDic["Pack_Novice_02"];
  const auto before = pack;
  pack.resize(5, pack.front());
  pack[3].Item_Key = "Item_Ruby";
  EventNoviceUIManager& screen = Screen<EventNoviceUIManager>();
  screen.OnOpenUI();
  const auto& rewards = screen.ListSlotList[0].ItemSlotList;
  ASSERT_EQ(rewards.Count(), 4u);
  rewards[3].ButtonUIDic["Button_Info"].Tap();
  EXPECT_EQ(Screen<ConsumeItemPopupUIManager>().ItemKey, "Item_Ruby");
  pack = before;
}

TEST_F(NoviceEvent, TheOpenScreenFollowsThePlayerUntilATabIsClaimed) {
  EventNoviceUIManager& screen = Screen<EventNoviceUIManager>();
  screen.OnOpenUI();
  const auto header = [&] {
    game->Run(2);
    return screen.TextUIDic[EventNoviceUIManager::TextEnum::Set_Current_Count].Get();
  };
  GetData::PlayerTitleData()->Level = 400;
  EXPECT_EQ(header(), "So far: 400");
  for (size_t i = 0; i < screen.ListSlotList.Count(); ++i)
    screen.ListSlotList[i].ButtonUIDic[EventNoviceSlotUIEntity::ButtonEnum::Button_Claim].Tap();
  EXPECT_EQ(header(), "So far: 400") << "changes with the tab";
  screen.OnChangeTab("Novice_Level");
  EXPECT_EQ(header(), "All claimed!");
}

TEST_F(NoviceEvent, EndsWhenAllMissionsAreClaimed) {
  EventNoviceUIManager& screen = Screen<EventNoviceUIManager>();
  const auto isButtonShown = [] {
    OpenStartUISystem::OnStartCheck();
    return Screen<MainIconUIManager>().ButtonUIDic["Button_Novice_Event"].Object().IsActiveSelf();
  };
  const EventSTO& table = EventSTO::GetInstance();
  Claimed().assign(size_t(table.EventNoviceAllClearCount), "a mission that was taken out");
  auto mission = table.EventNoviceConditionInfoDic.begin();
  for (int i = 0; i < table.EventNoviceAllClearCount; ++i, ++mission) {
    EXPECT_TRUE(isButtonShown());
    Claimed().push_back(mission->first);
  }
  screen.OnOpenUI();
  EXPECT_FALSE(screen.IsOpenUI());
  EXPECT_FALSE(isButtonShown());
}

}  // namespace
}  // namespace Tessera
