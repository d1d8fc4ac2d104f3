// The chat of a game server, with the newest message at the bottom. A tap on a portrait offers to block that
// player. A line such as "/code ABC" redeems a coupon code instead of being sent.
#pragma once

#include <string>
#include <vector>

#include "core/screens/screen_window.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

struct ChatMessage;
struct ChatRowData;

class ChatSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ChatSlotUI";
  WIDGETS(ButtonEnum, Button_Ban_Window)
  WIDGETS(TextEnum, Set_Rank, Set_Nickname, Set_Message_Legacy)
  WIDGETS(ImageEnum, Set_Profile_Icon, Set_Tier_Icon)
  WIDGETS(GetObjectEnum, Get_Own)

  void Show(const ChatRowData& row);

  std::string SlotKey;  // the message's ChatTimeKey
  std::string ChatId;   // the sender's back-end id
};

class ChatUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ChatUI";
  WIDGETS(ButtonEnum, Button_Close, Button_Publish, Button_Ban_Win_Close, Button_Ban)
  WIDGETS(TextEnum, Set_Lang_Main_Icon_UI_Chat_Button, Set_Lang_Default_Server_Loading,
          Set_Lang_Chat_UI_Placeholder, Set_Lang_Chat_UI_Button_Publish, Set_Lang_Chat_UI_Ban_Title,
          Set_Ban_User_Notice, Set_Lang_Chat_UI_Button_Ban)
  WIDGETS(SlotContentEnum, Slot_Content_All)
  WIDGETS(WindowEnum, Window_Ban)
  WIDGETS(GetObjectEnum, Get_Message_Input_Legacy)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI();

  // Called for each received message, even while the screen is closed.
  void AddChatList(const ChatMessage& message);
  void AddChatSystemMessageByDisconnected();
  void ShowConnection();

  void OnOpenWinBanUI(const std::string& playerId, const std::string& nickname);
  void OnCloseWinBanUI() { banWindow_.Close(); }

  InputField* ChatMessageInputLegacy = nullptr;
  std::vector<ChatSlotUIEntity*> MainChatObjectList;  // the oldest first

 private:
  ChatSlotUIEntity& AddSlot(const ChatRowData& row);
  void AddSystemMessage(std::string_view langKey);
  void OnCheckAndClearChatList();
  void RemoveSlotsOf(const std::string& chatId);

  void OnPublishChatButtonClick();
  void OnBanButtonClick();
  Routine RestBetweenMessages();

  ScreenWindow banWindow_;
  std::string reportTargetUser_;
  RoutineHandle chatAddDelay_;  // runs after each sent message, until the player can send another
};

}  // namespace Tessera
