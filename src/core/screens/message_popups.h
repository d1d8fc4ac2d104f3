// The screens behind Alert: the fading line, the notice and the question.
#pragma once

#include <string_view>

#include "core/screens/alert.h"
#include "core/screens/slot_list.h"
#include "engine/action.h"
#include "engine/canvas/ui_base.h"

namespace Tessera {

class FlowNoticeUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "FlowNoticeUI";
  WIDGETS(TextEnum, Set_Notice)

  void OnInit() {}
  void OnShowNoticeUI(std::string_view text);
  void OnCloseUI();
};

class MessageThingSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "MessageThingSlotUI";
  WIDGETS(TextEnum, Set_Amount, Set_Name)
  WIDGETS(ImageEnum, Set_Ground, Set_Icon, Set_Stars)

  void Show(const ShownThing& thing);
};

// What both windows show: who speaks, his words, and the things in question.
class MessageWindow : public UIBase {
 protected:
  void ShowMessage(std::string_view title, const Message& message);

 private:
  SlotList<MessageThingSlotUIEntity> things_, more_;
};

class NoticePopupUIManager : public MessageWindow {
 public:
  static constexpr std::string_view kLayout = "NoticePopupUI";
  WIDGETS(TextEnum, Set_Title, Set_Description, Set_Accept_Button)
  WIDGETS(ButtonEnum, Accept_Button, BlackWall)
  WIDGETS(WindowEnum, Window_Main)
  WIDGETS(GetObjectEnum, Get_Scroll)
  WIDGETS(ImageEnum, Set_Speaker)
  WIDGETS(SlotContentEnum, Slot_Content_Thing, Slot_Content_More)

  void OnInit() {}
  void OnOpenUI(std::string_view title, const Message& message, Action acceptAction,
                std::string_view acceptText);
  void OnOpenBigSizeUI(std::string_view title, const Message& message, Action acceptAction,
                       std::string_view acceptText);
  void OnOpenFatalUI(std::string_view title, const Message& message, Action quitAction,
                     std::string_view acceptText);
  void OnCloseUI();
  // The game can't go on; no other message may take the screen.
  bool IsFatal() const { return bool(quitAction_); }

 private:
  void Fill(std::string_view title, const Message& message, Vec2 size);
  void Show(Action acceptAction, std::string_view acceptText);

  Action quitAction_;
};

class ChoicePopupUIManager : public MessageWindow {
 public:
  static constexpr std::string_view kLayout = "ChoicePopupUI";
  WIDGETS(TextEnum, Set_Title, Set_Description, Set_Cancel_Button, Set_Accept_Button)
  WIDGETS(ButtonEnum, Cancel_Button, Accept_Button)
  WIDGETS(ImageEnum, Set_Speaker)
  WIDGETS(SlotContentEnum, Slot_Content_Thing, Slot_Content_More)

  void OnInit() {}
  void OnOpenUI(std::string_view title, const Message& message, Action acceptAction,
                std::string_view acceptText, Action cancelAction, std::string_view cancelText,
                Action dismissAction = {});
  // Without an answer so far this dismisses the question.
  void OnCloseUI();
  // To a notice that ends the game: the question stays without an answer.
  void OnGiveWay();

 private:
  void Answer(const Action& action);

  Action dismissAction_;
};

// Whether a notice or a wait for the server lies over all screens. What pays by itself rests meanwhile: its
// "Stop" can't be reached.
bool IsMessageInFront();

}  // namespace Tessera
