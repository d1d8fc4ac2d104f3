#include "account/title/server_notice.h"

#include <algorithm>

#include "core/managers/data_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/ui_manager.h"
#include "engine/clock.h"
#include "engine/json.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "services/firestore.h"
#include "services/server_records.h"

namespace Tessera {

void ServerNoticeSystem::OnStartListener() {
  const std::string server = std::to_string(DataManager::GetInstance().UseServerNo);
  Firestore().Listen("ServerNotice", server, [](const DocumentSnapshot* snapshot) {
    const FieldValue* field = snapshot ? snapshot->Fields.Find("Json") : nullptr;
    const std::string* text = field ? std::get_if<std::string>(field) : nullptr;
    ServerNoticeContainer notices;
    if (text && FromJson(*text, notices)) RunData<ServerNoticeContainer>() = std::move(notices);
    Screen<ServerNoticeUIManager>().OnOpenUI();
  });
}

void ServerNoticeUIManager::OnOpenUI() {
  const std::vector<ServerNoticeRowData>& notices = RunData<ServerNoticeContainer>().NoticeList;
  if (notices.empty()) return;
  if (myLanguage_.empty()) myLanguage_ = RunData<GetDataRealTime>().LanguageUse;
  if (myLanguage_ != "Korean" && myLanguage_ != "English") return;  // notices have only these languages
  SetActive(true);
  RestartRoutine(showHandle_, Show(), this);
}

void ServerNoticeUIManager::OnCloseUI() {
  SetActive(false);
}

Routine ServerNoticeUIManager::Show() {
  const ServerNoticeContainer shown = RunData<ServerNoticeContainer>();
  NoticeSlotList.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Notice], shown.NoticeList,
                      [this](ServerNoticeSlotUIEntity& slot, const ServerNoticeRowData& notice) {
                        slot.TextUIDic[ServerNoticeSlotUIEntity::TextEnum::Set_Notice].Set(
                            myLanguage_ == "Korean" ? notice.KR : notice.US);
                      });

  SceneObject& strip = WindowUIDic[WindowEnum::Window_Show];
  ScrollView* scroll = GetObjectUIDic[GetObjectEnum::Get_Scroll_View].Get<ScrollView>();
  const double seconds = shown.ShowTime * double(shown.NoticeList.size());
  do {
    strip.SetActive(true);
    if (scroll) scroll->SetPosition({0, 1});
    co_await NextFrame();
    for (double ran = 0; ran < seconds; co_await NextFrame()) {
      ran += GameClock().FrameSeconds();
      if (scroll) scroll->SetPosition({std::min(ran / seconds, 1.), 1});
    }
    strip.SetActive(false);
    if (shown.IsLoop) co_await Seconds(shown.LoopWaitTime);
    // A notice that the operator has withdrawn runs to its end, but isn't repeated.
  } while (shown.IsLoop && !RunData<ServerNoticeContainer>().NoticeList.empty());
  OnCloseUI();
}

}  // namespace Tessera
