// The choice of a game server. The server played last is offered; the player may look at the others.
#pragma once

#include <vector>

#include "core/screens/screen_window.h"
#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"

namespace Tessera {

struct ServerRowData;

// Rows are those of ServerInfoContainer; nullptr means that there is none.
namespace ServerSelectAndConnectSystem {
void OnSetLastConnectServer(int serverNo);
int GetLastConnectServerNo();

const ServerRowData* GetLastConnectServerDataOrDefault();
// The highest server that the account has played on.
const ServerRowData* GetUseServerLastDataOrDefault();
const ServerRowData* GetLastNumberServerData();
const ServerRowData* GetSelectedServerDataOrDefault(int serverNo);
// The same, for a server that must be there: a missing one is reported.
const ServerRowData* GetServerDataFromServerList(int serverNo);
bool IsServerOpened(int serverNo);
}  // namespace ServerSelectAndConnectSystem

// One game server in the list.
class ServerUISlot : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ServerUISlot";
  WIDGETS(ButtonEnum, Button_Select_Server)
  WIDGETS(TextEnum, Set_Name)
  WIDGETS(GetObjectEnum, Get_New_Icon, Get_Last_Connect_Layer, Get_Default_Icon, Get_Character)

  int ServerKey = 0;
};

// Ends by setting DataManager::UseServerNo and IsDoneServerSelected. The start creates and destroys it.
class ServerSelectUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ServerSelectUI";
  WIDGETS(ButtonEnum, Button_List, Button_Back_Wall_Close, Button_Start)
  WIDGETS(TextEnum, Set_Recommend_Server, Set_Lang_Server_Select_UI_Title, Set_Lang_Server_Select_UI_Start)
  WIDGETS(SlotContentEnum, Slot_Content_List)
  WIDGETS(WindowEnum, Window_Select, Window_List)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI();

  // 0 offers the server that suits the player best.
  void OnOpenWindowSelect(int serverNo);
  void OnOpenWindowList();
  // The back key closes the list alone: its button brings it again.
  void OnCloseWindowList() { list_.Close(); }
  void OnServerSelectButtonClick(int serverNo);
  void OnStartButtonClick();

  SlotList<ServerUISlot> ServerSlotList;

 private:
  void OnDynamicUIUpdate();

  ScreenWindow list_;
};

}  // namespace Tessera
