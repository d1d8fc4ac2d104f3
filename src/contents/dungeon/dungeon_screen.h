// The list of dungeons, and the window of a single dungeon. The window shows the opponent, the next chapter,
// a few earlier chapters, and the reward that the player can get again without a fight.
#pragma once

#include <string>
#include <string_view>

#include "core/screens/screen_window.h"
#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

class ContentDungeonSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ContentDungeonSlotUI";
  WIDGETS(ButtonEnum, Button_Enter)
  WIDGETS(TextEnum, Set_Title, Set_Description, Set_Ticket_Amount, Set_Lang_Content_Dungeon_UI_Enter_Button)
  WIDGETS(ImageEnum, Set_Background_Icon, Set_Ticket_Icon)

  void OnInit(std::string_view key);
  void OnRefreshUI();

  std::string DungeonKey;
};

class ContentDungeonChapterRewardSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ContentDungeonChapterRewardSlotUI";
  WIDGETS(TextEnum, Set_Item_Amount)
  WIDGETS(ImageEnum, Set_Item_Background, Set_Item_Icon)
};
using DungeonRewardSlotList = SlotList<ContentDungeonChapterRewardSlotUIEntity>;

class ContentDungeonChapterSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ContentDungeonChapterSlotUI";
  WIDGETS(ButtonEnum, Button_Dungeon_Play)
  WIDGETS(TextEnum, Set_Chapter_Name, Set_Lang_Content_Dungeon_UI_Button_Dungeon_Play,
          Set_Lang_Content_Dungeon_UI_Get_Clear)
  WIDGETS(SlotContentEnum, Slot_Content_Reward)
  WIDGETS(GetObjectEnum, Get_Clear)

  void Show(std::string_view dungeonKey, int chapterIndex);

  int ChapterIndex = 0;
  DungeonRewardSlotList RewardSlotList;
};

class ContentDungeonUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ContentDungeonUI";
  WIDGETS(ButtonEnum, Button_Close, Button_Guide, BlackWall, Button_Window_Dungeon_Close,
          Button_Quick_One_Play, Button_Quick_Ten_Play)
  WIDGETS(TextEnum, Set_Lang_Content_Dungeon_UI_Title, Set_Dungeon_Name, Set_Opponent_Line,
          Set_Enter_Need_Item_Amount, Set_Quick_Chapter_Name,
          Set_Lang_Content_Dungeon_UI_Button_Quick_One_Play,
          Set_Lang_Content_Dungeon_UI_Button_Quick_Ten_Play)
  WIDGETS(ImageEnum, Set_Enter_Need_Icon, Set_Opponent, Set_Dungeon_Map)
  WIDGETS(SlotContentEnum, Slot_Content_List, Slot_Content_Chapter, Slot_Content_Quick_Reward)
  WIDGETS(WindowEnum, Window_Dungeon)

  void OnInit();
  // If the dungeons are still locked, shows a notice instead.
  void OnOpenUI();
  void OnCloseUI();
  void OnNewDay() { ShowDungeons(); }
  // Opens the window of a dungeon. Does nothing while the screen is closed.
  void OnOpenWindowDungeonUI(std::string_view dungeonKey);
  void OnCloseWindowDungeonUI();

  std::string SelectedDungeonKey;  // empty while no dungeon's window is open
  SlotList<ContentDungeonSlotUIEntity> DungeonSlotList;
  SlotList<ContentDungeonChapterSlotUIEntity> ChapterSlotList;  // next chapter first

 private:
  void ShowDungeons();
  void OnPlayDungeon(int chapterIndex);
  void ShowOpponent();
  void ShowChapters();
  void ShowQuickReward();
  Routine FollowTickets();

  ScreenWindow window_;
  DungeonRewardSlotList quickRewards_;
  RoutineHandle follow_;
};

}  // namespace Tessera
