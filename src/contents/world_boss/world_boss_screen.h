// The screen of the world boss: the season's remaining time, the player's best damage, the button that starts
// the fight, the leaderboard and the season rewards.
#pragma once

#include "core/screens/server_loading.h"
#include "core/screens/slot_list.h"
#include "core/screens/tab_group.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

struct PlayerLeaderboardEntry;
struct WorldBossRewardInfo;

class WorldBossRankSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "WorldBossRankSlotUI";
  WIDGETS(TextEnum, Set_Rank, Set_Nickname, Set_Damage)

  void Show(const PlayerLeaderboardEntry& entry);
};

class WorldBossRewardSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "WorldBossRewardSlotUI";
  WIDGETS(ButtonEnum, Button_Item_Info, Button_Item_Info_2)
  WIDGETS(TextEnum, Set_Rank_Explain, Set_Reward_Amount, Set_Reward_Amount_2)
  WIDGETS(ImageEnum, Set_Reward_Icon, Set_Reward_Icon_2, Set_Reward_Background, Set_Reward_Background_2)

  void Show(const WorldBossRewardInfo& reward);
};

class WorldBossUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "WorldBossUI";
  WIDGETS(ButtonEnum, Tab_Button_Challenge, Tab_Button_Ranking, Tab_Button_Reward, Button_Challenge,
          Button_Close, Button_Guide)
  WIDGETS(TextEnum, Set_Best_Damage, Set_Remain_Date, Set_Today_Remain_Count, Set_My_Rank, Set_My_Nickname,
          Set_My_Damage, Set_Lang_World_Boss_UI_Title, Set_Lang_World_Boss_UI_Button_Challenge,
          Set_Lang_World_Boss_UI_Best_Damage, Set_Lang_World_Boss_UI_Tab_Button_Challenge,
          Set_Lang_World_Boss_UI_Tab_Button_Ranking, Set_Lang_World_Boss_UI_Tab_Button_Reward,
          Set_Lang_World_Boss_UI_Rank_Head_Rank, Set_Lang_World_Boss_UI_Rank_Head_Nickname,
          Set_Lang_World_Boss_UI_Rank_Head_Damage, Set_Boss_Name)
  WIDGETS(ImageEnum, Set_Main_Banner, Set_Hp_Fill)
  WIDGETS(SlotContentEnum, Slot_Content_Ranking, Slot_Content_Reward)
  WIDGETS(WindowEnum, Window_Challenge, Window_Ranking, Window_Reward)
  WIDGETS(GetObjectEnum, Get_Monster_Human, Get_Tab_Challenge, Get_Tab_Ranking, Get_Tab_Reward)

  void OnInit();
  // If the boss is still locked or the device's clock is wrong, shows a notice instead.
  void OnOpenUI();
  void OnCloseUI();
  void OnNewDay();

  SlotList<WorldBossRankSlotUIEntity> RankSlotList;
  SlotList<WorldBossRewardSlotUIEntity> RewardSlotList;

 private:
  Routine Enter();
  Routine CountDay();
  Routine LoadBoard();
  Routine CountDown();
  Routine OpenRanking();
  Routine StartFight();
  void OnTab(WindowEnum tab);
  void OnChallenge();
  void GiveUp(std::string_view reasonKey);
  void ShowBoss();
  void OnRefreshUI();
  void ShowRanking();

  TabGroup<WindowEnum> tabs_;
  ServerWait waiting_;
  RoutineHandle countDown_;
};

}  // namespace Tessera
