#include "social/chat/chat_screen.h"

#include <algorithm>

#include "battle/stage/stage_screens.h"
#include "companions/skins/avatar_looks.h"
#include "core/data/setting_sto.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/text/language_system.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "mainscreen/global_menu.h"
#include "quests/unlocks.h"
#include "services/server_records.h"
#include "social/chat/chat_message.h"
#include "social/chat/chat_service.h"
#include "social/mail/coupons.h"
#include "social/nicknames.h"
#include "social/ranking/stage_tiers.h"

namespace Tessera {

namespace {

constexpr std::string_view kSystemId = "SystemMessage";

// Parts of the play screen that are hidden while the chat is open. The menu is hidden, too.
constexpr StageScreen kCovered[] = {StageScreen::SkillBar, StageScreen::Joystick, StageScreen::Icons,
                                    StageScreen::IdleReward, StageScreen::ItemLog};

const std::string& OwnId() {
  return RunData<PlayfabContainer>().LoginResultUse.PlayFabId;
}

std::string GetRankColor(int stageRanking) {
  const SettingSTO& settings = SettingSTO::GetInstance();
  for (const ChatRankColor& row : settings.ChatRankColorList)
    if (row.RankLimit >= stageRanking) return row.ColorName;
  return settings.ChatRankColorOther;
}

bool IsCommand(std::string_view text) {
  return text.starts_with('/');
}

// Returns the code after a coupon command; empty for any other text.
std::string CodeOf(std::string text) {
  for (const std::string_view command : {"/code ", "/쿠폰 ", "/ㅋㅍ "}) {
    if (!text.starts_with(command)) continue;
    for (size_t at = 0; (at = text.find(command, at)) != std::string::npos;) text.erase(at, command.size());
    return text;
  }
  return "";
}

void Redeem(const std::string& code) {
  if (IsBlank(code)) return;
  SingleCouponSystem::IsSingleCoupon(code) ? SingleCouponSystem::OnUseCoupon(code)
                                           : PlayfabCouponSystem::OnUseCoupon(code);
}

}  // namespace

// --- A message

void ChatSlotUIEntity::Show(const ChatRowData& row) {
  SlotKey = row.ChatTimeKey;
  ChatId = row.ChatID;
  const int rank = row.StageRanking;
  const bool isRanked = rank >= 1 && rank <= SettingSTO::ChatShowRank;
  TextUIDic[TextEnum::Set_Rank].Set(
      isRanked ? "<color=" + GetRankColor(rank) + ">[" +
                     GetWord::Key("Lang_Main_Chat_System_Rank_N", {std::to_string(rank)}) + "]</color>"
               : "");
  TextLegacyUIDic[TextEnum::Set_Nickname].Set(row.Nickname);
  TextLegacyUIDic[TextEnum::Set_Message_Legacy].Set(row.Message);
  ImageUIic[ImageEnum::Set_Tier_Icon].Set(StageTierSystem::GetTierIcon(std::max(row.TierLevel, 1)));
  ImageUIic[ImageEnum::Set_Profile_Icon].Set(
      SkinProfileSystem::GetSkinProfileSprite(row.SkinItemKey.value_or("")));
  GetObjectUIDic[GetObjectEnum::Get_Own].SetActive(row.ChatID == OwnId());
}

// --- The screen

void ChatUIManager::OnInit() {
  SetKeyTexts(*this);
  ButtonUIDic[ButtonEnum::Button_Close].OnClick.Add({this, &ChatUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Button_Publish].OnClick.Add({this, &ChatUIManager::OnPublishChatButtonClick});
  ButtonUIDic[ButtonEnum::Button_Ban].OnClick.Add({this, &ChatUIManager::OnBanButtonClick});
  ButtonUIDic[ButtonEnum::Button_Ban_Win_Close].OnClick.Add({this, &ChatUIManager::OnCloseWinBanUI});
  SceneObject& input = GetObjectUIDic[GetObjectEnum::Get_Message_Input_Legacy];
  ChatMessageInputLegacy = input.Get<InputField>();
  if (!ChatMessageInputLegacy) ChatMessageInputLegacy = &input.Add<InputField>();
  ChatMessageInputLegacy->SetLimit(kLongestChatMessage);
  ChatMessageInputLegacy->OnSubmit.Add({this, &ChatUIManager::OnPublishChatButtonClick});
  // A tapped button takes the focus, even a disabled one. Give the focus back, so that the player can go on
  // typing.
  ButtonUIDic[ButtonEnum::Button_Publish].OnPointerUp.Add({ChatMessageInputLegacy, &InputField::Focus});
}

void ChatUIManager::OnOpenUI() {
  if (IsOpenUI() || OpenCheckSystem::IsNotYetOpenAndNotice("Menu_Chat")) return;
  RemoveSlotsOf(std::string(kSystemId));
  ServerChatSystem& chat = RunData<ServerChatSystem>();
  chat.OnConnect();
  chat.OnSelectChannel(1);
  OnCheckAndClearChatList();
  if (MainChatObjectList.empty()) AddSystemMessage("Lang_Chat_UI_Intro");
  ShowConnection();
  for (const StageScreen screen : kCovered) StageUiOnOffSystem::OnClose(screen);
  Screen<GlobalMenuUIManager>().OnCloseUI();
  ShowScreen(*this);
}

void ChatUIManager::OnCloseUI() {
  if (!IsOpenUI()) return;
  OnCloseWinBanUI();
  for (const StageScreen screen : kCovered) StageUiOnOffSystem::OnOpen(screen);
  Screen<GlobalMenuUIManager>().OnOpenUI();
  HideScreen(*this);
}

void ChatUIManager::ShowConnection() {
  TextUIDic[TextEnum::Set_Lang_Default_Server_Loading].SetActive(!RunData<ServerChatSystem>().IsJoined());
}

// --- The list

void ChatUIManager::AddChatList(const ChatMessage& message) {
  const std::optional<ChatRowData> row = ReadChatMessage(message);
  if (!row || ServerChatBanSystem::IsBanNickname(row->ChatID)) return;
  // A new connection first sends recent messages again, which may be listed already.
  const bool isListed = std::ranges::any_of(MainChatObjectList, [&](const ChatSlotUIEntity* slot) {
    return slot->ChatId == row->ChatID && slot->SlotKey == row->ChatTimeKey;
  });
  if (isListed) return;
  AddSlot(*row).ButtonUIDic[ChatSlotUIEntity::ButtonEnum::Button_Ban_Window].OnClick.Add(
      [this, id = row->ChatID, name = row->Nickname] { OnOpenWinBanUI(id, name); });
  OnCheckAndClearChatList();
}

ChatSlotUIEntity& ChatUIManager::AddSlot(const ChatRowData& row) {
  auto& slot =
      SlotUISystem::GetSlotToContent<ChatSlotUIEntity>(SlotContentUIDic[SlotContentEnum::Slot_Content_All]);
  MainChatObjectList.push_back(&slot);
  slot.Show(row);
  return slot;
}

void ChatUIManager::AddSystemMessage(std::string_view langKey) {
  ChatRowData row;
  row.ChatID = kSystemId;
  row.Nickname = GetWord::Key("Lang_Chat_System_Name");
  row.TierLevel = 3;
  row.SkinItemKey = "Item_Skin_Player_Class_10";
  row.Message = GetWord::Key(langKey);
  AddSlot(row);
}

void ChatUIManager::AddChatSystemMessageByDisconnected() {
  AddSystemMessage("Lang_Main_Chat_System_Disconnect_Message");
  TextUIDic[TextEnum::Set_Lang_Default_Server_Loading].SetActive(false);
}

void ChatUIManager::OnCheckAndClearChatList() {
  constexpr size_t kMost = 100, kKept = 50;
  if (MainChatObjectList.size() <= kMost) return;
  const auto firstKept = MainChatObjectList.end() - kKept;
  std::for_each(MainChatObjectList.begin(), firstKept, [](auto* slot) { slot->Object().Destroy(); });
  MainChatObjectList.erase(MainChatObjectList.begin(), firstKept);
}

void ChatUIManager::RemoveSlotsOf(const std::string& chatId) {
  std::erase_if(MainChatObjectList, [&](ChatSlotUIEntity* slot) {
    if (slot->ChatId != chatId) return false;
    slot->Object().Destroy();
    return true;
  });
}

// --- Sending

void ChatUIManager::OnPublishChatButtonClick() {
  if (OpenCheckSystem::IsNotYetOpenAndNotice("Menu_Chat")) return;
  const std::string typed = ChatMessageInputLegacy->Get();
  // Check the text as others will see it. Otherwise invisible characters could hide a forbidden word, or be
  // the whole message.
  const std::string text = SanitizeLine(typed, kLongestChatMessage);
  if (IsBlank(text)) return;
  if (chatAddDelay_.IsRunning()) return Alert::FlowNotice::Key("Lang_Main_Chat_System_Wait");
  if (IsCommand(typed)) return Redeem(CodeOf(typed));
  if (!RunData<StringFilterSystem>().IsStringFilterPassTrue(text))
    return Alert::FlowNotice::Key("Lang_String_Filter_Pass_Failed");
  if (!RunData<ServerChatSystem>().OnPublishChat(text))
    return Alert::FlowNotice::Key("Lang_Main_Chat_System_Disconnect_Message");
  ChatMessageInputLegacy->Set("");
  RestartRoutine(chatAddDelay_, RestBetweenMessages(), this);
}

Routine ChatUIManager::RestBetweenMessages() {
  Button& publish = ButtonUIDic[ButtonEnum::Button_Publish];
  publish.SetInteractable(false);
  co_await Seconds(SettingSTO::GetInstance().ChatContinueDelay);
  publish.SetInteractable(true);
}

// --- Blocking

void ChatUIManager::OnOpenWinBanUI(const std::string& playerId, const std::string& nickname) {
  if (IsBlank(playerId) || playerId == kSystemId || playerId == OwnId()) return;
  reportTargetUser_ = playerId;
  TextLegacyUIDic[TextEnum::Set_Ban_User_Notice].Set(GetWord::Key("Lang_Chat_UI_Ban", {nickname}));
  banWindow_.Open(WindowUIDic[WindowEnum::Window_Ban], {this, &ChatUIManager::OnCloseWinBanUI});
}

void ChatUIManager::OnBanButtonClick() {
  if (reportTargetUser_.empty()) return;
  const std::string target = std::exchange(reportTargetUser_, "");
  ServerChatBanSystem::OnSetBan(target);
  RemoveSlotsOf(target);
  Alert::FlowNotice::Key("Lang_Chat_UI_Ban_Complete");
  OnCloseWinBanUI();
}

}  // namespace Tessera
