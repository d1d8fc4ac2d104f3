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
#include "items/popups/reward_popup.h"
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

TEST_F(EventsTest, AHandlerAddedDuringOnStartAndClearIsRemoved) {
  int raised = 0;
  Action again;
  again = [&] {
    ++raised;
    hub.StageChangeEvent.Add(again);
  };
  hub.StageChangeEvent.Add(again);
  hub.StageChangeEvent.OnStartAndClear();
  hub.StageChangeEvent.OnStartAndClear();
  EXPECT_EQ(raised, 1);
}

// --- The routine of the stage

Routine Stage(std::string& log, std::string name, int frames) {
  for (int i = 0; i < frames; ++i) {
    log += name;
    co_await NextFrame();
  }
}

TEST_F(EventsTest, AStagesRoutineCanStartTheNextStage) {
  std::string log;
  const auto victory = [](UpdateManager& events, std::string& steps) -> Routine {
    co_await NextFrame();
    RestartRoutine(events.StageChangeHandle, Stage(steps, "next ", 2));
    steps += "rest of the step ";
    co_await NextFrame();
    steps += "never";
  };
  RestartRoutine(hub.StageChangeHandle, victory(hub, log));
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
  button.Tap();
  EXPECT_EQ(clicks, 3) << "releasing the button isn't another click";

  hub.ButtonRepeatSys.OnStartRepeat(button);
  RunFrames(5);
  hub.ButtonRepeatSys.OnStopRepeat();
  button.Tap();
  EXPECT_EQ(clicks, 4) << "a short press is an ordinary tap";

  hub.ButtonRepeatSys.OnStartRepeat(button);
  GameInput().IsTouchCurrent = false;
  RunFrames(30);
  GameInput().IsTouchCurrent = true;
  EXPECT_EQ(clicks, 4) << "the finger may have been lifted during the gap";

  hub.ButtonRepeatSys.OnStartRepeat(button);
  RunFrames(15);
  object.SetActive(false);
  RunFrames(3);
  object.SetActive(true);
  RunFrames(3);
  EXPECT_EQ(clicks, 5);
}

// --- The back key

TEST_F(EventsTest, TheBackKeyClosesOneScreenAtATimeThenOffersToLeave) {
  UIManager::GetInstance().Object().Add<UpdateAndroidBackKeyCheckSystem>();
  StartRoutine(CreateScreens());
  RunFrames(15);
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

  Screen<ToastGetItemPopupUIManager>().OnOpenUI("Item_Gold", 1);
  Alert::NoticePopup::Open("in front", "");
  pressBack();
  EXPECT_FALSE(Screen<NoticePopupUIManager>().IsOpenUI());
  EXPECT_TRUE(Screen<ToastGetItemPopupUIManager>().IsOpenUI());
  pressBack();
  EXPECT_FALSE(Screen<ToastGetItemPopupUIManager>().IsOpenUI());

  RunData<StageContainer>().PlayStageType = StageEnum::Dungeon;
  pressBack();
  EXPECT_FALSE(isAsking());
  EXPECT_TRUE(Screen<FlowNoticeUIManager>().IsOpenUI());
}

}  // namespace
}  // namespace Tessera
