// The bar over the fight that shows the current goal. While the goal is open, a tap leads the player to the
// screen or button that he needs, if there is one. Once the goal is reached, a tap claims the reward, and the
// next goal appears.
#pragma once

#include <string_view>

#include "engine/canvas/ui_base.h"
#include "quests/quest_records.h"

namespace Tessera {

// The goal of the current guide quest or, once the player has finished all guide quests, of the current
// repeating quest (guide_repeats.h).
struct GuideGoal {
  std::string_view nameKey, rewardPackKey;  // nameKey is empty if there is no goal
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
  // Shows the current quest, and plays its dialogue unless the player has already heard all of it. First
  // selects the next quest if there is no current quest or its reward has been claimed.
  void OnOpenUI();
  void OnCloseUI() { SetActive(false); }
  // Call after the current quest's count has changed.
  void OnRefreshUI();

  // The glow of the bar when the goal is reached.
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
