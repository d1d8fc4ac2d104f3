// The screen of the story, Ibby's journal. It shows the next episode as a large page, and the pictures of all
// thirty episodes, three for each land. Pictures of locked episodes are visible, but dimmed.
#pragma once

#include <string>
#include <string_view>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"

namespace Tessera {

class ContentStoryEpisodeSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ContentStoryEpisodeSlotUI";
  WIDGETS(ButtonEnum, Button_Select_Episode)
  WIDGETS(TextEnum, Set_Episode_Name, Set_Status, Set_Reward_Amount)
  WIDGETS(ImageEnum, Set_Picture, Set_Reward_Icon)
  WIDGETS(GetObjectEnum, Get_Reward_Panel, Get_Done, Get_Next, Get_Lock)

  void OnInit(std::string_view key);
  void OnRefreshUI();

  std::string EpisodeKey;
};

class ContentStoryUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ContentStoryUI";
  WIDGETS(ButtonEnum, Button_Close, Button_Guide, Button_Continue)
  WIDGETS(TextEnum, Set_Main_Title, Set_Chapter_Level, Set_Note, Set_Next_Name, Set_Next_Stage,
          Set_Lang_Story_Button_Continue)
  WIDGETS(ImageEnum, Set_Next_Picture)
  WIDGETS(SlotContentEnum, Slot_Content_Episode)
  WIDGETS(WindowEnum, Window_Map, Window_Episode)
  WIDGETS(GetObjectEnum, Get_Episode_Scroll)

  void OnInit();
  // If the story is still locked, shows a notice instead.
  void OnOpenUI();
  void OnCloseUI();
  void OnOpenEpisodeWindowUI();

  SlotList<ContentStoryEpisodeSlotUIEntity> EpisodeSlotList;  // in the order of the table

 private:
  void ShowNextPage();
  void ScrollToNextPage();
};

}  // namespace Tessera
