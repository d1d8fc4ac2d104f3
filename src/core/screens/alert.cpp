#include "core/screens/alert.h"

#include "core/screens/message_popups.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"

namespace Tessera::Alert {

void FlowNotice::Key(std::string_view langKey) {
  Text(GetWord::Key(langKey));
}

void FlowNotice::Text(std::string_view text) {
  // Before IsDone, the screen may not exist yet.
  if (UIManager::GetInstance().IsDone) Screen<FlowNoticeUIManager>().OnShowNoticeUI(text);
}

void NoticePopup::Open(std::string_view title, const Message& message, Action acceptAction,
                       std::string_view acceptText) {
  Screen<NoticePopupUIManager>().OnOpenUI(title, message, std::move(acceptAction), acceptText);
}

void NoticePopup::OpenBig(std::string_view title, const Message& message, Action acceptAction,
                          std::string_view acceptText) {
  Screen<NoticePopupUIManager>().OnOpenBigSizeUI(title, message, std::move(acceptAction), acceptText);
}

void NoticePopup::OpenFatal(std::string_view title, const Message& message, Action quitAction,
                            std::string_view acceptText) {
  Screen<NoticePopupUIManager>().OnOpenFatalUI(title, message, std::move(quitAction), acceptText);
}

void NoticePopup::Close() {
  Screen<NoticePopupUIManager>().OnCloseUI();
}

void Help::Key(std::string_view langKey, Speaker speaker) {
  Text({GetWord::Key(langKey), {speaker}});
}
void Help::Text(const Message& message) {
  NoticePopup::OpenBig(GetWord::Key("Lang_Default_Notice"), message);
}

void ChoicePopup::Open(std::string_view title, const Message& message, Action acceptAction,
                       std::string_view acceptText, Action cancelAction, std::string_view cancelText,
                       Action dismissAction) {
  Screen<ChoicePopupUIManager>().OnOpenUI(title, message, std::move(acceptAction), acceptText,
                                          std::move(cancelAction), cancelText, std::move(dismissAction));
}

void ChoicePopup::Close() {
  Screen<ChoicePopupUIManager>().OnCloseUI();
}

}  // namespace Tessera::Alert
