#include "social/nickname_screen.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/user_info_records.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "account/signin/account_records.h"
#include "battle/units/unit_labels.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/server_loading.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "core/text/language_system.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/utf8.h"
#include "mainscreen/player_info.h"
#include "mainscreen/top_info.h"
#include "social/nicknames.h"

namespace Tessera {

namespace {

constexpr size_t kLongestName = 12;

// Returns the notice for a name that isn't allowed. It mentions spaces separately, because players don't see
// them as characters, and keyboards add them by themselves.
std::string Refusal(const std::string& name) {
  const std::string refusal = GetWord::Key("Lang_String_Filter_Pass_Failed");
  const bool hasSpace = std::ranges::any_of(
      ToLetters(name), [](char32_t letter) { return letter == U' ' || letter == U'\u3000'; });
  return hasSpace ? refusal + "\n" + GetWord::Key("Lang_Nickname_Change_UI_Alert_Space") : refusal;
}

}  // namespace

void NicknameChangeUIManager::OnInit() {
  SetKeyTexts(*this);
  ButtonUIDic[ButtonEnum::Enter_Button].OnClick.Add(
      Action(this, &NicknameChangeUIManager::OnEnterButtonClick));
  ButtonUIDic[ButtonEnum::Close_Button].OnClick.Add(Action(this, &NicknameChangeUIManager::OnCloseUI));
  NicknameInputField = Object().GetInChildren<InputField>();
  if (!NicknameInputField) NicknameInputField = &Object().Add<InputField>();
}

void NicknameChangeUIManager::OnOpenUI(bool isStart) {
  if (!isStart && UserNicknameBanSystem::IsNicknameBan())
    return Alert::FlowNotice::Key("Lang_Nickname_Change_UI_Alert_Ban");
  isStartScene = isStart;
  isSetComplete = false;
  TextUIDic[TextEnum::Set_Current_Nickname].Set(GetData::UserInfo()->DisplayNickname);
  TextUIDic[TextEnum::Set_Notice].Set(GetWord::Key(isStart ? "Lang_Nickname_Change_UI_Notice_Start_Scene"
                                                           : "Lang_Nickname_Change_UI_Notice_Play_Scene"));
  NicknameInputField->Set("");
  const bool canPay = isStart || NicknameSystem::IsEnoughChangeTicket();
  NicknameInputField->SetActive(canPay);
  ButtonUIDic[ButtonEnum::Enter_Button].SetPoor(!canPay);
  ButtonUIDic[ButtonEnum::Close_Button].SetActive(!isStart);
  // A new player must choose a nickname, so the back key must not close the window.
  if (isStart)
    SetActive(true);
  else
    ShowScreen(*this);
}

void NicknameChangeUIManager::OnCloseUI() {
  HideScreen(*this);
  if (!isStartScene) Screen<PlayerInfoUIManager>().OnCloseUI();
}

void NicknameChangeUIManager::OnEnterButtonClick() {
  const std::string name = NicknameInputField->Get();
  if (!isStartScene && !NicknameSystem::IsEnoughChangeTicket())
    return Alert::FlowNotice::Key("Lang_Nickname_Change_UI_Button_System_Not_Enough_Ticket");
  if (IsBlank(name)) return Alert::FlowNotice::Key("Lang_Nickname_Change_UI_Alert_Empty");
  if (NicknameSystem::IsSameNickname(name))
    return Alert::FlowNotice::Key("Lang_Nickname_Change_UI_Alert_Same");
  // Checked here instead of by the input field. The field would silently cut off letters that are still being
  // composed, and the player would pay for a shorter name than he typed.
  if (ToLetters(name).size() > kLongestName)
    return Alert::FlowNotice::Key("Lang_Nickname_Change_UI_Placeholder");
  if (!RunData<StringFilterSystem>().IsStringFilterPassTrue(name) || !IsNicknameWritable(name))
    return Alert::FlowNotice::Text(Refusal(name));

  SetWaiting(true);
  ServerNicknameChangeSystem::OnSet(
      name,
      [this, name] {
        SetWaiting(false);
        OnComplete(name);
      },
      [this](int error) {
        SetWaiting(false);
        OnFail(error);
      });
}

// Blocks the screen during the request, so that the player doesn't pay twice.
void NicknameChangeUIManager::SetWaiting(bool isWaiting) {
  ButtonUIDic[ButtonEnum::Enter_Button].SetInteractable(!isWaiting);
  ServerLoadingUIManager& cover = Screen<ServerLoadingUIManager>();
  isWaiting ? cover.OnOpenUI(GetWord::Key("Lang_Default_Server_Loading")) : cover.OnCloseUI();
}

void NicknameChangeUIManager::OnComplete(const std::string& name) {
  NicknameSystem::SetNewNicknameToData(name);
  NicknameSystem::SetNicknameChangeCountPlus();
  if (isStartScene) {
    isSetComplete = true;
  } else {
    NicknameSystem::OnUseNicknameChangeTicket();
    SaveLoadManager::GetInstance().ClientSaveSys.OnSetNeedSaveUserInfo();
    Screen<TopInfoUIManager>().OnNicknameUpdate();
    PlayerNicknameSystem::OnPlayerNicknameUpdate();
    Alert::NoticePopup::Open(
        GetWord::Key("Lang_Default_Notice"),
        {GetWord::Key("Nickname_Change_UI_Button_System_Complete"), {Speaker::Guide_Laughing}});
  }
  OnCloseUI();
}

void NicknameChangeUIManager::OnFail(int error) {
  Alert::FlowNotice::Key(error == ServiceErrors::kNameNotAvailable
                             ? "Nickname_Change_UI_Button_System_Error_Duplicate"
                             : "Nickname_Change_UI_Button_System_Error_Unknown");
}

}  // namespace Tessera
