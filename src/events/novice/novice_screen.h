// The missions for new players: a tab for each group, and the list of its missions below.
#pragma once

#include <string>
#include <string_view>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "items/popups/item_list_popup.h"

namespace Tessera {

struct EventNoviceInfo;

class EventNoviceTabSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "EventNoviceTabSlotUI";
  WIDGETS(ButtonEnum, Button_Go)
  WIDGETS(TextEnum, Set_Name)
  WIDGETS(ImageEnum, Set_Icon)
  WIDGETS(GetObjectEnum, Get_Active)

  std::string EventKey;
};

class EventNoviceSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "EventNoviceSlotUI";
  WIDGETS(ButtonEnum, Button_Claim)
  WIDGETS(TextEnum, Set_Title, Set_Progress_Count, Set_Lang_Event_Novice_Slot_UI_Button_Claim)
  WIDGETS(ImageEnum, Set_Progress_Gauge)
  WIDGETS(SlotContentEnum, Slot_Content_Reward)
  WIDGETS(GetObjectEnum, Get_Claim_Layer)

  void OnInit();
  void Show(std::string_view missionKey);

  std::string ConditionInfoKey;
  SlotList<MiniItemSlotUIEntity> ItemSlotList;
};

class EventNoviceUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "EventNoviceUI";
  WIDGETS(ButtonEnum, Button_Close)
  WIDGETS(TextEnum, Set_Event_Title, Set_Current_Count)
  WIDGETS(ImageEnum, Set_Banner)
  WIDGETS(SlotContentEnum, Slot_Content_Tab, Slot_Content_List)
  WIDGETS(GetObjectEnum, Get_List_Scroll_View)

  void OnInit();
  // If all missions are claimed, shows a notice instead.
  void OnOpenUI();
  void OnCloseUI();
  void OnProgress();
  void OnChangeTab(const std::string& groupKey);
  void OnEventClaimButtonClick(const std::string& missionKey);

  std::string SelectedNoviceKey;
  SlotList<EventNoviceTabSlotUIEntity> TabSlotList;
  SlotList<EventNoviceSlotUIEntity> ListSlotList;

 private:
  // Updates only the missions, not the header.
  void OnRefreshUI();
  void SetHeader(const EventNoviceInfo& group);
  bool IsTabClaimed() const;
};

}  // namespace Tessera
