// The arena's screen: the leaderboard of the season, the player's own rank, and a window with the four
// opponents to choose from. Before it opens, it loads the day's count of duels and the leaderboard, and sends
// the reward for the previous season if it is due.
#pragma once

#include <string>
#include <string_view>

#include "core/screens/screen_window.h"
#include "core/screens/server_loading.h"
#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

struct ArenaContactPlayerRowData;
struct ArenaRewardInfo;
struct PlayerLeaderboardEntry;

class ContentArenaPlayerSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ContentArenaPlayerSlotUI";
  WIDGETS(TextEnum, Set_Ranking_Text, Set_Player_Nickname, Set_Player_Battle_Point)
  WIDGETS(ImageEnum, Set_Profile_Image)

  void Show(const PlayerLeaderboardEntry& entry);
};

class ContentArenaRewardSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ContentArenaRewardSlotUI";
  WIDGETS(TextEnum, Set_Reward_Desc, Set_Reward_Amount)
  WIDGETS(ImageEnum, Set_Reward_Icon)

  void Show(const ArenaRewardInfo& reward);
};

class ContentArenaChallengeSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ContentArenaChallengeSlotUI";
  WIDGETS(ButtonEnum, Button_Challenge_Play)
  WIDGETS(TextEnum, Set_Player_Nickname, Set_Player_Battle_Power, Set_Player_Battle_Point,
          Set_Need_Item_Amount)
  WIDGETS(ImageEnum, Set_Profile_Image, Set_Need_Item_Icon)
  WIDGETS(GetObjectEnum, Get_Avatar)

  // Disables the challenge button if the opponent's battle data couldn't be loaded.
  void Show(const ArenaContactPlayerRowData& row, std::string_view botName);

  std::string PlayerId;
};

class ContentArenaUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ContentArenaUI";
  WIDGETS(ButtonEnum, Button_Close, Button_Guide, Button_Reward, Button_Challenge_Window,
          Button_Reward_Guide_Close_Back, Button_Window_Reward_Guide_Close, Button_Window_Challenge_Close,
          Button_Reset, Button_Ticket_Buy)
  WIDGETS(TextEnum, Set_Lang_Content_Arena_UI_Title, Set_Lang_Content_Arena_UI_Notice_Ranking_Delay,
          Set_My_Ranking_Text, Set_My_Nickname, Set_My_Battle_Power, Set_My_Battle_Point,
          Set_Lang_Content_Arena_UI_Button_Reward, Set_Lang_Content_Arena_UI_Button_Challenge,
          Set_Need_Item_Amount, Set_Lang_Content_Arena_UI_Window_Reward_Guide_Title,
          Set_Lang_Content_Arena_UI_Window_Reward_Guide_Desc, Set_Content_Arena_UI_Window_Challenge_Title,
          Set_Content_Arena_UI_Button_Reset, Set_Challenge_Need_Item_Amount,
          Set_Lang_Content_Arena_UI_Duels_Left)
  WIDGETS(ImageEnum, Set_My_Profile_Image, Set_Need_Item_Icon, Set_Challenge_Need_Item_Icon)
  WIDGETS(SlotContentEnum, Slot_Content_Player_List, Slot_Content_Reward_List, Slot_Content_Opponent)
  WIDGETS(WindowEnum, Window_Main, Window_Reward_Guide, Window_Challenge)

  void OnInit();
  // Loads data from the back end first, then opens. If the arena can't be entered, shows a notice instead.
  void OnOpenUI();
  void OnCloseUI();
  void OnNewDay();

  void OnOpenWindowChallengeUI();
  void OnCloseWindowChallengeUI();
  void OnOpenWindowRewardGuideChallengeUI();
  void OnCloseWindowRewardGuideChallengeUI();

  // Starts a duel, which uses up one of the day's duels. If none is left, shows a notice instead.
  void OnChallengePlay(std::string playfabId);

  SlotList<ContentArenaPlayerSlotUIEntity> PlayerSlotList;
  SlotList<ContentArenaChallengeSlotUIEntity> OpponentSlotList;

 private:
  Routine Enter();
  Routine CountDuels();
  Routine SettleLastSeason();
  Routine WatchSeason();
  void GiveUp(std::string_view reasonKey);

  void OnRefreshUI();
  void ShowOwnPlace();

  Routine BringOpponents();
  void OnChallengeResetButtonClick();
  void OnChallengeTicketBuyButtonClick();

  ScreenWindow challenge_, rewards_;
  SlotList<ContentArenaRewardSlotUIEntity> rewardSlots_;
  ServerWait waiting_;
  RoutineHandle watch_;
};

}  // namespace Tessera
