#include "account/title/server_select.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/user_info_records.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "account/signin/account_records.h"
#include "core/data/custom_log.h"
#include "core/managers/data_manager.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "core/text/language_system.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/tween.h"
#include "services/server_records.h"

namespace Tessera {

// --- Finding servers

namespace {

const std::vector<ServerRowData>& Servers() {
  return RunData<ServerInfoContainer>().ServerList;
}

// Makes the next start suggest this server, even if newer ones have opened.
void Remember(int serverNo) {
  UserInfoRecordSystem::OnSetPlayServer(serverNo);
  ServerSelectAndConnectSystem::OnSetLastConnectServer(serverNo);
}

void SetDynamicSlotUI(ServerUISlot& slot, const ServerRowData& row) {
  using Mark = ServerUISlot::GetObjectEnum;
  const bool isPlayed = UserInfoCheckSystem::IsUseServer(row.ServerNo);
  slot.ServerKey = row.ServerNo;
  slot.TextUIDic[ServerUISlot::TextEnum::Set_Name].Set(
      LanguageSystem::GetServerName(row.ServerNo, row.ServerName));
  slot.GetObjectUIDic[Mark::Get_New_Icon].SetActive(row.IsNew);
  slot.GetObjectUIDic[Mark::Get_Last_Connect_Layer].SetActive(
      row.ServerNo == ServerSelectAndConnectSystem::GetLastConnectServerNo());
  slot.GetObjectUIDic[Mark::Get_Character].SetActive(isPlayed);
  slot.GetObjectUIDic[Mark::Get_Default_Icon].SetActive(!isPlayed);
}

}  // namespace

void ServerSelectAndConnectSystem::OnSetLastConnectServer(int serverNo) {
  GetData::UserInfo()->LastConnectServerNo = serverNo;
  SaveLoadManager::GetInstance().ServerUserInfoSaveSys.Save();
}

int ServerSelectAndConnectSystem::GetLastConnectServerNo() {
  return GetData::UserInfo()->LastConnectServerNo;
}

const ServerRowData* ServerSelectAndConnectSystem::GetLastConnectServerDataOrDefault() {
  const int last = GetLastConnectServerNo();
  return last == 0 ? nullptr : GetSelectedServerDataOrDefault(last);
}

const ServerRowData* ServerSelectAndConnectSystem::GetUseServerLastDataOrDefault() {
  int highest = 0;
  for (const PlayerServerInfoData& played : GetData::UserInfo()->PlayerServerInfoList)
    highest = std::max(highest, played.ServerNo);
  return highest == 0 ? nullptr : GetServerDataFromServerList(highest);
}

const ServerRowData* ServerSelectAndConnectSystem::GetLastNumberServerData() {
  const auto highest = std::ranges::max_element(Servers(), {}, &ServerRowData::ServerNo);
  if (highest != Servers().end()) return &*highest;
  CustomLog::ErrorStop("GetLastNumberServerData Fault");
  return nullptr;
}

const ServerRowData* ServerSelectAndConnectSystem::GetSelectedServerDataOrDefault(int serverNo) {
  const auto found = std::ranges::find(Servers(), serverNo, &ServerRowData::ServerNo);
  return found == Servers().end() ? nullptr : &*found;
}

const ServerRowData* ServerSelectAndConnectSystem::GetServerDataFromServerList(int serverNo) {
  const ServerRowData* row = GetSelectedServerDataOrDefault(serverNo);
  if (!row) CustomLog::ErrorStop("GetServerDataFromServerList Fault : " + std::to_string(serverNo));
  return row;
}

bool ServerSelectAndConnectSystem::IsServerOpened(int serverNo) {
  const ServerRowData* row = GetServerDataFromServerList(serverNo);
  return row && row->IsOpen;
}

// --- The screen

void ServerSelectUIManager::OnInit() {
  ButtonUIDic[ButtonEnum::Button_List].OnClick.Add(Action(this, &ServerSelectUIManager::OnOpenWindowList));
  ButtonUIDic[ButtonEnum::Button_Back_Wall_Close].OnClick.Add([this] {
    OnCloseWindowList();
    OnOpenWindowSelect(DataManager::GetInstance().UseServerNo);
  });
  ButtonUIDic[ButtonEnum::Button_Start].OnClick.Add(Action(this, &ServerSelectUIManager::OnStartButtonClick));
  ServerSlotList.OnMade = [this](ServerUISlot& slot) {
    slot.ButtonUIDic[ServerUISlot::ButtonEnum::Button_Select_Server].OnClick.Add(
        [this, &slot] { OnServerSelectButtonClick(slot.ServerKey); });
  };
  SetKeyTexts(*this);
  WindowUIDic[WindowEnum::Window_List].SetActive(false);
  WindowUIDic[WindowEnum::Window_Select].SetActive(false);
  SetActive(false);
}

void ServerSelectUIManager::OnOpenUI() {
  OnOpenWindowSelect(0);
  SceneObject& prompt = TextUIDic[TextEnum::Set_Lang_Server_Select_UI_Start].Object();
  GameTweens().Start(prompt, 1, 0, 1, [&prompt](double opacity) { prompt.SetOpacity(opacity); },
                     {.delay = 1, .loops = 0, .backAndForth = true});
  SetActive(true);
}

void ServerSelectUIManager::OnCloseUI() {
  GameTweens().Stop(TextUIDic[TextEnum::Set_Lang_Server_Select_UI_Start].Object());
  SetActive(false);
}

void ServerSelectUIManager::OnOpenWindowSelect(int serverNo) {
  const ServerRowData* row = nullptr;
  if (serverNo > 0) {
    row = ServerSelectAndConnectSystem::GetSelectedServerDataOrDefault(serverNo);
  } else {
    row = ServerSelectAndConnectSystem::GetLastConnectServerDataOrDefault();
    if (!row) row = ServerSelectAndConnectSystem::GetUseServerLastDataOrDefault();
    if (!row) row = ServerSelectAndConnectSystem::GetLastNumberServerData();
  }
  if (row) {
    TextUIDic[TextEnum::Set_Recommend_Server].Set(
        LanguageSystem::GetServerName(row->ServerNo, row->ServerName));
    DataManager::GetInstance().UseServerNo = row->ServerNo;
  }
  WindowUIDic[WindowEnum::Window_Select].SetActive(true);
  ButtonUIDic[ButtonEnum::Button_Start].SetActive(true);
}

void ServerSelectUIManager::OnOpenWindowList() {
  if (list_.IsOpen()) return;
  OnDynamicUIUpdate();
  WindowUIDic[WindowEnum::Window_Select].SetActive(false);
  ButtonUIDic[ButtonEnum::Button_Start].SetActive(false);
  list_.Open(WindowUIDic[WindowEnum::Window_List], {this, &ServerSelectUIManager::OnCloseWindowList});
}

void ServerSelectUIManager::OnDynamicUIUpdate() {
  const int last = ServerSelectAndConnectSystem::GetLastConnectServerNo();
  std::vector<ServerRowData> rows = Servers();
  std::ranges::stable_partition(rows, [last](const ServerRowData& row) { return row.ServerNo == last; });
  ServerSlotList.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_List], rows, SetDynamicSlotUI);
}

void ServerSelectUIManager::OnServerSelectButtonClick(int serverNo) {
  Remember(serverNo);
  if (!ServerSelectAndConnectSystem::IsServerOpened(serverNo))
    return Alert::FlowNotice::Key("Lang_Server_Select_System_Not_Open");
  OnCloseWindowList();
  OnOpenWindowSelect(serverNo);
}

void ServerSelectUIManager::OnStartButtonClick() {
  const int serverNo = DataManager::GetInstance().UseServerNo;
  if (serverNo == 0 || !ServerSelectAndConnectSystem::IsServerOpened(serverNo))
    return Alert::FlowNotice::Key("Lang_Server_Select_System_Not_Open");
  Remember(serverNo);
  DataManager::GetInstance().IsDoneServerSelected = true;
}

}  // namespace Tessera
