// The screen for choosing a game server. It suggests the server chosen last, and lists all servers on
// request.
#pragma once

#include <vector>

#include "core/screens/screen_window.h"
#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"

namespace Tessera {

struct ServerRowData;

// The functions that return a server return nullptr if ServerInfoContainer has no such server.
namespace ServerSelectAndConnectSystem {
void OnSetLastConnectServer(int serverNo);
int GetLastConnectServerNo();

const ServerRowData* GetLastConnectServerDataOrDefault();
// Returns the server with the highest number among those that the account has chosen before.
const ServerRowData* GetUseServerLastDataOrDefault();
const ServerRowData* GetLastNumberServerData();
const ServerRowData* GetSelectedServerDataOrDefault(int serverNo);
// Like GetSelectedServerDataOrDefault, but reports an error if the server is missing.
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

// Stores the choice in DataManager::UseServerNo, then sets IsDoneServerSelected. StartScene creates and
// destroys this screen.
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

  // Suggests the server with this number. 0 suggests the one chosen last or, for a new player, the one with
  // the highest number.
  void OnOpenWindowSelect(int serverNo);
  void OnOpenWindowList();
  // The back key calls only this function, so the server's name and the start button stay hidden. Button_List
  // opens the list again.
  void OnCloseWindowList() { list_.Close(); }
  void OnServerSelectButtonClick(int serverNo);
  void OnStartButtonClick();

  SlotList<ServerUISlot> ServerSlotList;

 private:
  void OnDynamicUIUpdate();

  ScreenWindow list_;
};

}  // namespace Tessera
