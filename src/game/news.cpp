#include "game/news.h"

#include "account/title/server_notice.h"
#include "battle/stage/stage_records.h"
#include "core/screens/black_wall.h"
#include "core/screens/message_popups.h"
#include "core/screens/news.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "items/popups/item_toasts.h"
#include "mainscreen/fight/battle_feedback.h"
#include "mainscreen/fight/boss_life.h"
#include "mainscreen/fight/world_effect.h"
#include "mainscreen/global_menu.h"
#include "quests/guide/dialogue.h"
#include "quests/open_notice.h"

namespace Tessera {

namespace {

using namespace Sight;

Sights Look() {
  const StageEnum stage = RunData<StageContainer>().PlayStageType;
  const bool hasSheet = !Screen<GlobalMenuUIManager>().activeMenuEnum.empty();
  const size_t open = UIManager::GetInstance().AndroidBackButtonCloseSys.Stack().size();
  const bool isAsked = Screen<ChoicePopupUIManager>().IsOpenUI() || Screen<NoticePopupUIManager>().IsOpenUI();
  return (stage != StageEnum::MainWorld && stage != StageEnum::None ? Content : 0) |
         (Screen<BlackWallUIManager>().IsOpenUI() ? Dark : 0) | (hasSheet ? Sheet : 0) |
         (open > size_t(hasSheet) ? Window : 0) | (isAsked ? Question : 0);
}

template <class T, auto window>
SceneObject& WindowOf() {
  return Screen<T>().WindowUIDic[window];
}
template <class T>
bool IsOpen() {
  return Screen<T>().IsOpenUI();
}

// clang-format off
constexpr NewsRow kNews[] = {
    // Windows, one after another.
    {News::Message,   Content | Question},
    {News::TimeAway,  Content | Window},  // also over a sheet: who has just come back reads nothing yet
    {News::DailyGift, Content | Dark | Sheet | Window},
    {News::Offer,     Content | Dark | Sheet | Window},
    {News::HiddenGift, Content | Dark | Sheet | Window},  // walks through the fight, and has to be caught

    // Over the fight. What is being read comes before the fight's own signs, what has been read after them.
    {News::FreshSpeech, Content | Window, Sky, WindowOf<DialogueUIManager, DialogueUIManager::WindowEnum::Window_Guide>, [] { return Screen<DialogueUIManager>().IsBeingRead(); }, -84},
    {News::Defeat,      0, Middle, WindowOf<PlayerDieUIManager, PlayerDieUIManager::WindowEnum::Window_Words>, IsOpen<PlayerDieUIManager>, -460},
    {News::Victory,     0, Middle, WindowOf<WorldEffectUIManager, WorldEffectUIManager::WindowEnum::Window_Victory>, [] { return Screen<WorldEffectUIManager>().IsVictoryShown(); }, -363},
    {News::Opened,      Content | Dark | Sheet | Window, Middle, [] () -> SceneObject& { return Screen<OpenNoticeUIManager>().Object(); }, IsOpen<OpenNoticeUIManager>},
    {News::BossLife,    Sheet, Sky, WindowOf<BossLifeUIManager, BossLifeUIManager::WindowEnum::Window_Life>, IsOpen<BossLifeUIManager>},
    {News::Speech,      Content | Sheet | Window, Sky, WindowOf<DialogueUIManager, DialogueUIManager::WindowEnum::Window_Guide>, [] { return Screen<DialogueUIManager>().IsGuideHeard(); }, -84},
    {News::LiveNotice,  Content | Window, Sky, WindowOf<ServerNoticeUIManager, ServerNoticeUIManager::WindowEnum::Window_Show>, [] { return WindowOf<ServerNoticeUIManager, ServerNoticeUIManager::WindowEnum::Window_Show>().IsActive(); }},
    {News::ItemToasts,  0, 0, [] () -> SceneObject& { return Screen<ToastGetItemUIManager>().SlotContentUIDic[ToastGetItemUIManager::SlotContentEnum::Slot_Content_List]; }, IsOpen<ToastGetItemUIManager>, -450},
    {News::Tip,         Sheet, Middle, WindowOf<BlackWallUIManager, BlackWallUIManager::WindowEnum::Window_Tip>, IsOpen<BlackWallUIManager>},
};
// clang-format on

}  // namespace

void SetGameNews() {
  SetNews(kNews, Look);
}

}  // namespace Tessera
