#include "core/screens/message_popups.h"

#include "core/screens/server_loading.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/object_view.h"
#include "engine/scene_object.h"
#include "engine/tween.h"

namespace Tessera {

namespace {

// Replaces all actions of a button.
void SetClick(Button& button, Action action) {
  button.OnClick.Clear();
  button.OnClick.Add(std::move(action));
  button.MarkActionChanged();
}

}  // namespace

// --- The fading line

void FlowNoticeUIManager::OnShowNoticeUI(std::string_view text) {
  // Notices aren't queued. If an earlier one is still visible, its fade continues and hides this one, too.
  constexpr double kSecondsShown = 1.5, kFade = .25;
  TextUIDic[TextEnum::Set_Notice].Set(text);
  Object().SetOpacity(1);
  SetActive(true);
  GameTweens().Start(*this, 1, 0, kFade, [this](double opacity) { Object().SetOpacity(opacity); },
                     {.delay = kSecondsShown, .onComplete = [this] { OnCloseUI(); }});
}

void FlowNoticeUIManager::OnCloseUI() {
  GameTweens().Stop(*this);
  SetActive(false);
}

// --- An item below the text

void MessageThingSlotUIEntity::Show(const PopupItem& thing) {
  ImageUIic[ImageEnum::Set_Ground].Set(thing.ground);
  ImageUIic[ImageEnum::Set_Icon].Set(thing.icon);
  ImageUIic[ImageEnum::Set_Stars].Set(thing.stars);
  TextUIDic[TextEnum::Set_Amount].Set(thing.amount);
  TextUIDic[TextEnum::Set_Name].Set(thing.name);
}

// --- The message

void MessageWindow::ShowMessage(std::string_view title, const Message& message) {
  TextUIDic["Set_Title"].Set(title);
  TextUIDic["Set_Description"].Set(message.words);
  ImageUIic["Set_Speaker"].Set("Speaker/" + std::string(EnumName(message.subject.speaker)));
  const auto show = [](MessageThingSlotUIEntity& slot, const PopupItem& thing) { slot.Show(thing); };
  things_.Show(SlotContentUIDic["Slot_Content_Thing"], message.subject.things, show);
  more_.Show(SlotContentUIDic["Slot_Content_More"], message.subject.more, show);
}

// --- The notice

void NoticePopupUIManager::OnOpenUI(std::string_view title, const Message& message, Action acceptAction,
                                    std::string_view acceptText) {
  if (IsFatal()) return;
  Fill(title, message, {780, 600});
  Show(std::move(acceptAction), acceptText);
}

void NoticePopupUIManager::OnOpenBigSizeUI(std::string_view title, const Message& message,
                                           Action acceptAction, std::string_view acceptText) {
  if (IsFatal()) return;
  Fill(title, message, {1000, 1400});
  if (auto* scroll = GetObjectUIDic[GetObjectEnum::Get_Scroll].Get<ScrollView>()) scroll->SetPosition({0, 1});
  Show(std::move(acceptAction), acceptText);
}

void NoticePopupUIManager::OnOpenFatalUI(std::string_view title, const Message& message, Action quitAction,
                                         std::string_view acceptText) {
  if (IsFatal()) return;
  UIManager& screens = UIManager::GetInstance();
  Screen<ChoicePopupUIManager>().HideForFatalNotice();
  OnCloseUI();
  Fill(title, message, {780, 600});
  TextUIDic[TextEnum::Set_Accept_Button].Set(acceptText);
  quitAction_ = quitAction;
  SetClick(ButtonUIDic[ButtonEnum::Accept_Button], quitAction);
  SetActive(true);
  screens.AndroidBackButtonCloseSys.OnAddStack(quitAction);
}

void NoticePopupUIManager::OnCloseUI() {
  if (IsFatal()) return;
  ButtonUIDic[ButtonEnum::Accept_Button].OnClick.Clear();
  HideScreen(*this);
}

void NoticePopupUIManager::Fill(std::string_view title, const Message& message, Vec2 size) {
  ShowMessage(title, message);
  if (ObjectView* window = WindowUIDic[WindowEnum::Window_Main].View()) window->SetSize(size);
}

void NoticePopupUIManager::Show(Action acceptAction, std::string_view acceptText) {
  TextUIDic[TextEnum::Set_Accept_Button].Set(acceptAction ? std::string(acceptText)
                                                          : GetWord::Key("Lang_Default_UI_Enter_Button"));
  SetClick(ButtonUIDic[ButtonEnum::Accept_Button], [this, acceptAction] {
    acceptAction();
    OnCloseUI();
  });
  ShowScreen(*this);
}

// --- The question

void ChoicePopupUIManager::OnOpenUI(std::string_view title, const Message& message, Action acceptAction,
                                    std::string_view acceptText, Action cancelAction,
                                    std::string_view cancelText, Action dismissAction) {
  if (Screen<NoticePopupUIManager>().IsFatal()) return;  // the game can't continue
  std::exchange(dismissAction_, {})();
  dismissAction_ = std::move(dismissAction);
  ShowMessage(title, message);
  TextUIDic[TextEnum::Set_Accept_Button].Set(acceptText);
  TextUIDic[TextEnum::Set_Cancel_Button].Set(cancelAction ? std::string(cancelText)
                                                          : GetWord::Key("Lang_Default_UI_Close"));
  SetClick(ButtonUIDic[ButtonEnum::Accept_Button], [this, acceptAction] { Answer(acceptAction); });
  SetClick(ButtonUIDic[ButtonEnum::Cancel_Button], [this, cancelAction] { Answer(cancelAction); });
  ShowScreen(*this);
}

void ChoicePopupUIManager::Answer(const Action& action) {
  dismissAction_ = {};
  action();
  OnCloseUI();
}

void ChoicePopupUIManager::HideForFatalNotice() {
  dismissAction_ = {};
  HideScreen(*this);
}

void ChoicePopupUIManager::OnCloseUI() {
  HideScreen(*this);
  std::exchange(dismissAction_, {})();
}

bool IsMessageInFront() {
  return Screen<NoticePopupUIManager>().IsOpenUI() || Screen<ServerLoadingUIManager>().IsOpenUI();
}

}  // namespace Tessera
