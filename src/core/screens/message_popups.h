// The screens that Alert opens: the fading line, the notice and the question.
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

  void Show(const PopupItem& thing);
};

// Common part of the notice and the question: the speaker, the text and the items below the text.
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
  // Whether the notice says that the game can't continue. No other notice or question may then replace it.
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
  // Hides the question. If it hasn't been answered, it counts as dismissed.
  void OnCloseUI();
  // Hides the question for a notice that ends the game. The question gets no answer and isn't dismissed.
  void HideForFatalNotice();

 private:
  void Answer(const Action& action);

  Action dismissAction_;
};

// Whether a notice or the loading screen is open. Automatic series that spend something have to wait until it
// closes, because the player can't reach their "Stop" button behind it.
bool IsMessageInFront();

}  // namespace Tessera
