#include "core/screens/alert.h"

#include "core/screens/item_toasts.h"
#include "core/screens/message_popups.h"
#include "core/screens/reward_popup.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"

namespace Tessera::Alert {

namespace {
UIManager& Screens() {
  return UIManager::GetInstance();
}
}  // namespace

void FlowNotice::Key(std::string_view langKey) {
  Text(GetWord::Key(langKey));
}

void FlowNotice::Text(std::string_view text) {
  // The first saves may fail before there are screens.
  if (Screens().IsDone) Screens().FlowNoticeUIMgr->OnShowNoticeUI(text);
}

void NoticePopup::Open(std::string_view title, std::string_view description, Action acceptAction,
                       std::string_view acceptText) {
  Screens().NoticePopupUIMgr->OnOpenUI(title, description, std::move(acceptAction), acceptText);
}

void NoticePopup::OpenBig(std::string_view title, std::string_view description, Action acceptAction,
                          std::string_view acceptText) {
  Screens().NoticePopupUIMgr->OnOpenBigSizeUI(title, description, std::move(acceptAction), acceptText);
}

void NoticePopup::OpenFatal(std::string_view title, std::string_view description, Action quitAction,
                            std::string_view acceptText) {
  Screens().NoticePopupUIMgr->OnOpenFatalUI(title, description, std::move(quitAction), acceptText);
}

void NoticePopup::Close() {
  Screens().NoticePopupUIMgr->OnCloseUI();
}

void ChoicePopup::Open(std::string_view title, std::string_view description, Action acceptAction,
                       std::string_view acceptText, Action cancelAction, std::string_view cancelText,
                       Action dismissAction) {
  Screens().ChoicePopupUIMgr->OnOpenUI(title, description, std::move(acceptAction), acceptText,
                                       std::move(cancelAction), cancelText, std::move(dismissAction));
}

void ChoicePopup::Close() {
  Screens().ChoicePopupUIMgr->OnCloseUI();
}

void ItemGet::ToastPop(const std::vector<ItemInventoryData>& itemList, std::string_view message) {
  Screens().ToastGetItemPopupUIMgr->OnOpenUI(itemList, message);
}

void ItemGet::ToastList(const std::vector<ItemInventoryData>& itemList) {
  Screens().ToastGetItemUIMgr->OnOpenUI(itemList);
}

void ItemGet::ToastList(std::string_view itemKey, int64_t itemAmount) {
  Screens().ToastGetItemUIMgr->OnOpenUI(itemKey, itemAmount);
}

}  // namespace Tessera::Alert
