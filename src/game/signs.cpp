#include "game/signs.h"

#include "battle/stage/main_stage_play.h"
#include "battle/stage/stage_course.h"
#include "battle/stage/stage_records.h"
#include "core/screens/black_wall.h"
#include "core/screens/message_popups.h"
#include "core/screens/screen_place.h"
#include "core/screens/server_loading.h"
#include "core/screens/signs.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "events/hot_time.h"
#include "items/popups/item_toasts.h"
#include "items/summon/draw_controls.h"
#include "mainscreen/fight/battle_feedback.h"
#include "mainscreen/fight/boss_life.h"
#include "mainscreen/fight/player_battle.h"
#include "mainscreen/fight/world_effect.h"
#include "mainscreen/global_menu.h"
#include "quests/guide/dialogue.h"
#include "quests/open_notice.h"

namespace Tessera {

namespace {

using namespace Sight;

// The notice of a new class covers the whole fight, but isn't on the back key's stack.
bool IsNewClassShown() {
  return Screen<WorldEffectUIManager>()
      .WindowUIDic[WorldEffectUIManager::WindowEnum::Window_Class_Challenge_Complete]
      .IsActive();
}

// The story dialogue isn't on the back key's stack, so it needs a check of its own.
bool IsStoryDialogueOpen() {
  DialogueUIManager& talk = Screen<DialogueUIManager>();
  return talk.IsOpenUI() && talk.WindowUIDic[DialogueUIManager::WindowEnum::Window_Talk].IsActive();
}

// True from the beginning of the last phase, in which the boss appears, until the first kill.
bool IsBossAhead(const StageContainer& played) {
  return played.PlayStageType == StageEnum::MainWorld && played.CurrentPhase == kMainStageCourse.phases &&
         played.CurrentKillCount == 0;
}

Sights Look() {
  const StageContainer& played = RunData<StageContainer>();
  const StageEnum stage = played.PlayStageType;
  const bool isTown = stage == StageEnum::HomeTown;
  const bool isContent = stage != StageEnum::MainWorld && stage != StageEnum::None && !isTown;
  const GlobalMenuUIManager& menu = Screen<GlobalMenuUIManager>();
  const size_t open = UIManager::GetInstance().AndroidBackButtonCloseSys.Stack().size();
  const bool isAsked = Screen<ChoicePopupUIManager>().IsOpenUI() || Screen<NoticePopupUIManager>().IsOpenUI();
  // Only popups cover the buttons at the lower edge. The inner windows of a menu also count in `open`, but
  // they are behind the buttons.
  const bool isBarSeen = open == size_t(!menu.activeMenuEnum.empty()) ||
                         !(isAsked || ScreenPlace::IsAnyOpen(ScreenLayer::Popup));
  const struct {
    Sights sight;
    bool isSeen;
  } all[] = {
      {Content, isContent},
      {Town, isTown},
      {Boss, Screen<BossLifeUIManager>().IsOpenUI() || Screen<PlayerBattleUIManager>().IsOpenUI() ||
                 IsBossAhead(played)},
      {Dark, Screen<BlackWallUIManager>().IsOpenUI() || played.IsEnding},
      {Sheet, menu.IsFightAbove()},
      {Window, open > size_t(menu.IsFightAbove()) || IsNewClassShown()},
      {Words, open > size_t(menu.IsFightAbove()) + Screen<ServerLoadingUIManager>().IsOpenUI() ||
                  IsStoryDialogueOpen()},
      {MenuBar, menu.IsOpenUI() && isBarSeen},
      {Skills, isContent && open == 0},
      {Summon, DrawControls::IsAnyShown()},
      {Title, stage == StageEnum::None},
      {Defeat, Screen<PlayerDieUIManager>().IsOpenUI()},
      {Speech, Screen<DialogueUIManager>().IsOpenUI()},
  };
  Sights seen = 0;
  for (const auto& [sight, isSeen] : all) seen |= isSeen ? sight : 0;
  return seen;
}

template <class T>
SceneObject& Whole() {
  return Screen<T>().Object();
}
template <class T, typename T::WindowEnum window>
SceneObject& Part() {
  return Screen<T>().WindowUIDic[window];
}
template <HotTimeUIManager::ButtonEnum button>
SceneObject& HotTimeButton() {
  return Screen<HotTimeUIManager>().ButtonUIDic[button].Object();
}
SceneObject& ToastList() {
  return Screen<ToastGetItemUIManager>()
      .SlotContentUIDic[ToastGetItemUIManager::SlotContentEnum::Slot_Content_List];
}

using enum DialogueUIManager::WindowEnum;
using enum PlayerDieUIManager::WindowEnum;
using enum WorldEffectUIManager::WindowEnum;
using enum BossLifeUIManager::WindowEnum;
using enum BlackWallUIManager::WindowEnum;
using enum HotTimeUIManager::ButtonEnum;
using enum SignRule::Place;

// clang-format off
constexpr SignRule kSigns[] = {
    {.sign = Part<PlayerDieUIManager, Window_Face>, .waitsFor = Sheet},
    {.sign = Part<PlayerDieUIManager, Window_Words>, .place = Middle, .rises = {{Sheet, 460}}},
    {.sign = Part<WorldEffectUIManager, Window_Victory>, .place = Middle, .rises = {{Sheet, 363}}},
    {.sign = Whole<OpenNoticeUIManager>,
     .waitsFor = Content | Town | Boss | Dark | Sheet | Window,
     .place = Middle},
    {.sign = Part<BossLifeUIManager, Window_Life>, .waitsFor = Sheet | Defeat},
    // After the signs that share its place above a menu: the guide stays until tapped, and would hide them.
    {.sign = Part<DialogueUIManager, Window_Guide>, .waitsFor = Content | Window, .place = Sky},
    // The speech would cover most of these buttons. They are hidden one by one, because menus hide and show
    // the whole screen.
    {.sign = HotTimeButton<Button_Guide>, .waitsFor = Speech},
    {.sign = HotTimeButton<Button_Gift>, .waitsFor = Speech},
    {.sign = Part<BlackWallUIManager, Window_Tip>, .waitsFor = Sheet | Words, .place = Middle},
    {.sign = ToastList, .width = 608,     // as in the layout
     .rises = {{Window | MenuBar, 340},   // below the player's currencies
               {Window, 410, 49, 300},    // narrow, to fit beside a window's title
               {Sheet | MenuBar, 78},     // in the strip where the fight is still visible
               {Content, 145}}},
    {.sign = Whole<FlowNoticeUIManager>,  // moves up where there are buttons at the lower edge
     .rises = {{Title, 560},  // below the window in which the player enters a name
               {Skills, 424},
               {Summon | MenuBar, 585},
               {Summon, 392},
               {MenuBar | Window, 184},
               {MenuBar | Sheet, 375},
               {MenuBar, 184}}},
};
// clang-format on

}  // namespace

void SetGameSigns() {
  SetSigns(kSigns, Look);
}

}  // namespace Tessera
