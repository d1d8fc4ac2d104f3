// The rankings: the top places of a board, with the characters of the best three, and the player's own rank
// below. The stage ranking is split into tiers, where the player's rank earns a reward every day.
#pragma once

#include "core/screens/message_popups.h"
#include "core/screens/screen_window.h"
#include "core/screens/server_loading.h"
#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"
#include "social/ranking/boards.h"

namespace Tessera {

struct StageTierRewardInfo;

// One of the top three, on the podium.
class RankingAvatarSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "RankingAvatarSlotUI";
  WIDGETS(TextEnum, Set_Nickname, Set_Point)
  WIDGETS(ImageEnum, Set_Ranking)
  WIDGETS(GetObjectEnum, Get_Avatar)

  void Show(int place, const PlayerLeaderboardEntry& entry);
};

class RankingUISlot : public UIBase {
 public:
  static constexpr std::string_view kLayout = "RankingUISlot";
  WIDGETS(TextEnum, Set_Nickname, Set_Ranking, Set_Point)
};

// The reward for a range of ranks in a tier.
class RankingStageRewardSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "RankingStageRewardSlotUI";
  WIDGETS(TextEnum, Set_Stage_Info, Set_Reward_Amount)
  WIDGETS(ImageEnum, Set_Reward_Background, Set_Reward_Icon)

  void Show(const StageTierRewardInfo& reward);
};

class RankingUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "RankingUI";
  WIDGETS(ButtonEnum, Button_Close, Button_Stage_Reward_Guide, Button_Go_Content, Tab_Deal, Tab_Stage,
          Tab_PvP, Tab_Tower, Tab_Button_Tier_B, Tab_Button_Tier_A, Tab_Button_Tier_S,
          Button_Stage_Reward_Claim, Button_Stage_Reward_Guide_Close_Back, Button_Reward_Tier_B,
          Button_Reward_Tier_A, Button_Reward_Tier_S, Button_Win_Stage_Reward_Guide_Close)
  WIDGETS(TextEnum, Set_Lang_Ranking_UI_Title, Set_Lang_Ranking_UI_Tab_Deal, Set_Lang_Ranking_UI_Tab_Stage,
          Set_Lang_Ranking_UI_Tab_PvP, Set_Lang_Ranking_UI_Tab_Tower, Set_Lang_Ranking_UI_Button_Go_Content,
          Set_Lang_Ranking_UI_Header_Rank, Set_Lang_Ranking_UI_Header_Nickname, Set_Header_Point, Set_Notice,
          Set_My_Ranking, Set_My_Nickname, Set_My_Point, Set_Tier_Name, Set_Stage_Reward_Stage_Level,
          Set_Stage_Reward_Amount, Set_Lang_Ranking_UI_Win_Stage_Reward_Btn,
          Set_Lang_Ranking_UI_Win_Stage_Reward_Title, Set_Lang_Ranking_UI_Stage_Reward_Info_Title,
          Set_Lang_Ranking_UI_Win_Stage_Reward_Guide_Title, Set_Lang_Stage_Reward_Guide_Notice,
          Set_Lang_Ranking_UI_Button_Win_Stage_Reward_Guide_Close)
  WIDGETS(ImageEnum, Set_Tier_Icon, Set_Stage_Reward_Background, Set_Stage_Reward_Icon)
  WIDGETS(TabContentEnum, Tab_Content_Tier)
  WIDGETS(SlotContentEnum, Slot_Content_Ranking_Avatar, Slot_Content_Ranking, Slot_Content_Stage_Reward_List,
          Slot_Content_Stage_Reward_More)
  WIDGETS(WindowEnum, Window_Stage_Reward, Window_Stage_Reward_Guide)
  WIDGETS(GetObjectEnum, Get_Tab_Deal, Get_Tab_Stage, Get_Tab_PvP, Get_Tab_Tower, Get_Tier_B, Get_Tier_A,
          Get_Tier_S, Get_Reward_Tier_B, Get_Reward_Tier_A, Get_Reward_Tier_S, Get_Ranking_Scroll_View)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI();
  void OnTabChange(ButtonEnum tab);
  void OnGoContentButtonClick();

  void OnOpenStageRewardGuideWinUI();
  void OnCloseStageRewardGuideWinUI() { guideWindow_.Close(); }
  void OnCloseStageRewardWinUI() { rewardWindow_.Close(); }
  void OnNewDay() { OnCloseStageRewardWinUI(); }  // yesterday's reward can't be claimed any more
  void OnStageRewardButtonClick();

  ButtonEnum SelectedTab = ButtonEnum::Tab_Deal;
  SlotList<RankingAvatarSlotUIEntity> AvatarSlotList;
  SlotList<RankingUISlot> RankingSlotList;
  SlotList<RankingStageRewardSlotUIEntity> TierRewardSlotList;

 private:
  void ShowTier(int tier);
  Routine ShowBoard(RankingListLoad list, bool isOwn);
  void ShowPlaces(LeaderboardEnum board);
  void ShowOwnPlace(LeaderboardEnum board);
  void ShowNotice(std::string_view languageKey);

  void OpenTodaysReward();
  void ShowRewardsOfTier(int tier);

  ServerWait waiting_;
  SlotList<MessageThingSlotUIEntity> moreGoods_;
  ScreenWindow rewardWindow_, guideWindow_;
};

}  // namespace Tessera
