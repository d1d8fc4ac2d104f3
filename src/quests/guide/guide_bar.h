// The bar over the fight that names the one goal of the moment. While the goal is open, a tap leads to where
// it is worked on; once it is reached, a tap takes the reward, and the next goal follows.
#pragma once

#include <string_view>

#include "engine/canvas/ui_base.h"
#include "quests/quest_records.h"

namespace Tessera {

// Of the chain or, after it, of the repeating quests.
struct GuideGoal {
  std::string_view nameKey, rewardPackKey;  // no name: there is no goal
  QuestConditionTargetEnum target = QuestConditionTargetEnum::None;
  double count = 0, goal = 0;
  bool isReached = false;

  static GuideGoal Current();
};

class GuideQuestUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "GuideQuestUI";
  WIDGETS(ButtonEnum, Button_Check)
  WIDGETS(TextEnum, Set_Quest_Intro, Set_Reward_Name)
  WIDGETS(ImageEnum, Set_Active, Set_Reward_Icon)
  WIDGETS(GetObjectEnum, Get_Way)

  void OnInit();
  // Starts the chain, goes on with it and hands over to the repeating quests; plays what is said about a new
  // goal.
  void OnOpenUI();
  void OnCloseUI() { SetActive(false); }
  // After the counts have moved.
  void OnRefreshUI();

  // The glow of a goal that is reached.
  class ActiveSystem {
   public:
    explicit ActiveSystem(GuideQuestUIManager& screen) : screen_(screen) {}
    void OnActive();
    void OnStop();

   private:
    SceneObject& Glow() { return screen_.ImageUIic[ImageEnum::Set_Active].Object(); }
    GuideQuestUIManager& screen_;
  };
  ActiveSystem ActiveSys{*this};

 private:
  void OnQuestCheckButton();
  void Claim(const GuideGoal& goal);
};

}  // namespace Tessera
