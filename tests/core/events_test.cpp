#include <gtest/gtest.h>

#include "battle/stage/stage_records.h"
#include "core/events/update_manager.h"
#include "core/managers/data_manager.h"
#include "core/screens/alert.h"
#include "core/screens/message_popups.h"
#include "core/screens/ui_manager.h"
#include "engine/engine.h"
#include "engine/run_data.h"
#include "game/back_key.h"
#include "game/screen_table.h"
#include "places.h"

namespace Tessera {
namespace {

class EventsTest : public testing::Test {
 protected:
  void RunFrames(int frames) {
    for (int i = 0; i < frames; ++i) engine.RunFrame(.05);
  }

  Engine engine{{.content = kContentFolder, .isSilent = true}};
  UpdateManager& hub = UpdateManager::GetInstance();
};

TEST_F(EventsTest, EachEventForgetsOrKeepsItsHandlers) {
  struct Case {
    const char* name;
    std::function<void(Action)> add;
    std::function<void()> raise;
    bool isKept;
  };
#define EVENT(system, add, raise, isKept)                                                                  \
  Case {                                                                                                   \
#system, [&](Action handler) { hub.system.add(std::move(handler)); }, [&] { hub.system.raise(); },     \
                                                                                                    isKept \
  }
  const Case cases[] = {
      EVENT(StageVictoryEventSys, OnReplaceEvent, OnStartThenClear, false),
      EVENT(StageFailEventSys, Add, OnStart, false),
      EVENT(StageExitEventSys, OnReplaceEvent, OnStartAndClear, false),
      EVENT(PurchaseEventSys, OnReplaceEvent, OnStart, false),
      EVENT(PurchaseEventSys, AddFail, OnStartFail, false),
      EVENT(StageFirstClearEventSys, Add, OnStartAndClear, false),
      EVENT(LevelUpEventSys, Add, OnStart, true),
      EVENT(AdShowCompleteEventSys, OnReplace, OnStart, false),
      EVENT(MonsterHitEventSys, Add, OnStartContinue, true),
      EVENT(StageChangeEventSys, Add, OnStartEventAndClear, false),
      EVENT(MinutesTimerChangeEventSys, Add, OnStartEvent, true),
      EVENT(GlobalMenuChangeEventSys, Add, OnStartEvent, true),
      EVENT(MonsterDieEventSys, Add, OnStartEvent, true),
      EVENT(BattleKillCountGoalEventSys, OnReplaceEvent, OnStartEventAndRepeat, true),
      EVENT(BattleTimeOutEventSys, OnReplaceEvent, OnStartAndClear, false),
      EVENT(OwnerPlayerDieEventSys, AddOnce, OnStartOnce, false),
      EVENT(OtherPlayerDieEventSys, OnReplaceEvent, OnStartContinue, true),
      EVENT(PlayerHitEventSys, Add, OnStartContinue, true),
      EVENT(AppFocusOnEventSys, OnReplaceEvent, OnStartEventAndClear, false),
      EVENT(SkillBehaviorEndEventSys, Add, OnStart, false),
  };
#undef EVENT
  for (const Case& event : cases) {
    int raised = 0;
    event.raise();
    event.add([&] { ++raised; });
    event.raise();
    event.raise();
    EXPECT_EQ(raised, event.isKept ? 2 : 1) << event.name;
  }
}

TEST_F(EventsTest, AHandlerAddedWhileAForgetfulEventIsRaisedIsForgotten) {
  int raised = 0;
  Action again;
  again = [&] {
    ++raised;
    hub.StageChangeEventSys.Add(again);
  };
  hub.StageChangeEventSys.Add(again);
  hub.StageChangeEventSys.OnStartEventAndClear();
  hub.StageChangeEventSys.OnStartEventAndClear();
  EXPECT_EQ(raised, 1);
}

TEST_F(EventsTest, AnOutcomeOfAPurchaseEndsBoth) {
  std::string outcomes;
  hub.PurchaseEventSys.OnReplaceEvent([&] { outcomes += "dropped "; });
  hub.PurchaseEventSys.OnReplaceEvent([&] { outcomes += "paid "; });
  hub.PurchaseEventSys.AddFail([&] { outcomes += "failed "; });
  hub.PurchaseEventSys.OnStart();
  hub.PurchaseEventSys.OnStartFail();
  EXPECT_EQ(outcomes, "paid ");

  hub.PurchaseEventSys.AddFail([&] { outcomes += "failed "; });
  hub.PurchaseEventSys.OnStart();  // nobody waits for it: the other handler stays
  hub.PurchaseEventSys.OnStartFail();
  EXPECT_EQ(outcomes, "paid failed ");
}

// --- The routine of the stage

Routine Stage(std::string& log, std::string name, int frames) {
  for (int i = 0; i < frames; ++i) {
    log += name;
    co_await NextFrame();
  }
}

TEST_F(EventsTest, AStageMayStartTheNextOneItself) {
  std::string log;
  const auto victory = [](UpdateManager& events, std::string& told) -> Routine {
    co_await NextFrame();
    events.StageChangeHandleSys.OnStart(Stage(told, "next ", 2));
    told += "rest of the step ";
    co_await NextFrame();
    told += "never";
  };
  hub.StageChangeHandleSys.OnStart(victory(hub, log));
  RunFrames(5);
  EXPECT_EQ(log, "next rest of the step next ");
}

// --- Held buttons

TEST_F(EventsTest, AHeldButtonRepeatsFromTheFifteenthFrame) {
  SceneObject& object = SceneObject::Create("Upgrade");
  Button& button = object.Add<Button>();
  int clicks = 0;
  button.OnClick.Add([&] { ++clicks; });

  hub.ButtonRepeatSys.OnStartRepeat(button);
  RunFrames(14);
  EXPECT_EQ(clicks, 0);
  EXPECT_FALSE(hub.IsButtonRepeatPlay);
  RunFrames(3);
  EXPECT_EQ(clicks, 3);
  EXPECT_TRUE(hub.IsButtonRepeatPlay);
  hub.ButtonRepeatSys.OnStopRepeat();
  EXPECT_FALSE(hub.IsButtonRepeatPlay);
  RunFrames(3);
  EXPECT_EQ(clicks, 3);

  hub.ButtonRepeatSys.OnStartRepeat(button);
  RunFrames(15);
  object.SetActive(false);
  RunFrames(3);
  object.SetActive(true);
  RunFrames(3);
  EXPECT_EQ(clicks, 4);
}

// --- The back key

TEST_F(EventsTest, TheBackKeyClosesOneScreenAtATimeThenOffersToLeave) {
  UIManager::GetInstance().Object().Add<UpdateAndroidBackKeyCheckSystem>();
  CreateScreens();
  const auto pressBack = [&] {
    GameInput().PressBack();
    RunFrames(3);
  };
  const auto isAsking = [&] { return Screen<ChoicePopupUIManager>().IsOpenUI(); };
  DataManager& data = DataManager::GetInstance();
  RunData<StageContainer>().PlayStageType = StageEnum::MainWorld;
  pressBack();
  EXPECT_FALSE(isAsking()) << "the game hasn't begun";

  data.IsPlaySceneLoadDone = true;
  Alert::NoticePopup::Open("first", "");
  Alert::ChoicePopup::Open("second", "", {}, "");
  pressBack();
  EXPECT_FALSE(isAsking());
  EXPECT_TRUE(Screen<NoticePopupUIManager>().IsOpenUI());
  pressBack();
  EXPECT_FALSE(Screen<NoticePopupUIManager>().IsOpenUI());

  pressBack();
  EXPECT_TRUE(isAsking());
  pressBack();
  EXPECT_FALSE(isAsking());

  RunData<StageContainer>().PlayStageType = StageEnum::Dungeon;
  pressBack();
  EXPECT_FALSE(isAsking());
  EXPECT_TRUE(Screen<FlowNoticeUIManager>().IsOpenUI());
}

}  // namespace
}  // namespace Tessera
