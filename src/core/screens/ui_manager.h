// Owns every screen of the game but those that only the start shows. They are created at the start, inactive,
// and live for the whole run; code opens one by its class:
//
//   Screen<RankingUIManager>().OnOpenUI();
//
// A screen is a class on UIBase that names its layout (kLayout), with OnInit, which runs once, OnOpenUI and
// OnCloseUI. To open, it fills its widgets and calls ShowScreen(*this) last; to close, HideScreen(*this). A
// new screen takes a line in the game's table of screens.
//
// Whoever shows something of the day (a limit, a count, a gift) may be open over midnight. Such a screen has
// a public OnNewDay, which shows the new day's: the table finds it, and it runs when a day begins while the
// screen is open, after all counts have begun anew.
#pragma once

#include <span>
#include <string_view>
#include <vector>

#include "core/managers/singleton.h"
#include "core/screens/ui_tools.h"
#include "engine/action.h"
#include "engine/canvas/widget_lists.h"
#include "engine/enum_names.h"
#include "engine/routine.h"

namespace Tessera {

// What the back key closes: the close actions of the open screens, the last one opened on top.
class UIAndroidBackButtonCloseSystem {
 public:
  // A screen that is opened again while it is open keeps one entry, now on top.
  void OnAddStack(Action close);
  // Takes out every entry equal to `close`, wherever it lies; the others keep their order.
  void OnRemoveStack(const Action& close);
  // All entries of a screen come to the top, in their order.
  void OnRaise(const SceneObject& screen);
  // Runs the top entry, which takes itself off the stack.
  void OnUseStack();
  bool IsHaveStack() const { return !stack_.empty(); }
  const std::vector<Action>& Stack() const { return stack_; }

 private:
  std::vector<Action> stack_;
};

// Keeps at most one of the big menu screens open.
class UIOnlyOnePopupSystem {
 public:
  // A menu calls this when it opens, before it shows itself: closes the one open before it.
  template <class Menu>
  void OnSetOnlyOnePopup(Menu& menu) {
    Set(menu.Object(), {&menu, &Menu::OnCloseUI});
  }

 private:
  void Set(SceneObject& menu, Action close);
  Handle<SceneObject> open_;
  Action close_;
};

// From back to front. A screen that opens comes in front of the others of its layer. The wall between two
// stages and the news of the fight hide the fight but not the menu in which the player is busy.
NAMED_ENUM(ScreenLayer, World, HeroCard, Hud, Wall, FightNews, Menu, Bar, Popup, PowerSave, Notice,
           LiveNotice)

struct ScreenRow {
  std::string_view layout;
  ScreenLayer layer;
  void (*add)(SceneObject&);  // puts the screen's class on its object
  void (*init)();
  WidgetLists (*widgets)();  // what the class expects of the layout
  void (*showNewDay)();      // nothing while it is closed, or shows nothing of the day
};

// The screen of a class, nullptr while there is none.
template <class T>
inline Handle<T> theScreen;
template <class T>
T* FindScreen() {
  return theScreen<T>.Get();
}
template <class T>
T& Screen() {
  return *theScreen<T>;
}
// Opening a screen as an operation, for tables of buttons and the like.
template <class T>
void Opens() {
  Screen<T>().OnOpenUI();
}

class UIManager : public Singleton<UIManager> {
 public:
  // Creates the screens from back to front, some a frame, and equips them in the order of the rows once all
  // are there.
  Routine OnInit(std::span<const ScreenRow> rows);
  // Holds all screens.
  SceneObject& Object();
  // While an inner window is open, its screen stands among the menus, in front of whatever else lies over the
  // fight.
  void RaiseScreenOf(SceneObject& window, bool isRaised);
  // In front of the others of its layer, also for the back key.
  void BringToFront(SceneObject& screen);
  // What `open` shows comes behind the popups in which the player is busy.
  void OpenBehindPopups(const Action& open);
  void SetLayerOf(SceneObject& screen, ScreenLayer layer);
  // Something that lies over the widget's screen and what stands beside it, but not over what opens later.
  SceneObject& CreateInFrontOf(SceneObject& widget, std::string_view layout);
  // Lets all screens of a layer vanish without closing them.
  void SetLayerVisible(ScreenLayer layer, bool isVisible);
  bool IsDone = false;

  UIAndroidBackButtonCloseSystem AndroidBackButtonCloseSys;
  UIOnlyOnePopupSystem OnlyOnePopupSys;

  bool IsAutoConsume = false;              // boxes open themselves, one batch after the other
  bool IsToastGetItemPopupUIOpen = false;  // the reward popup

 private:
  Handle<SceneObject> object_;
};

// Shows a screen in front of its like, also one that is open, and lets the back key close it.
template <class Screen>
void ShowScreen(Screen& screen) {
  screen.SetActive(true);
  UIManager::GetInstance().BringToFront(screen.Object());
  UIManager::GetInstance().AndroidBackButtonCloseSys.OnAddStack(Action(&screen, &Screen::OnCloseUI));
}
// Hides a screen; nothing when it isn't open.
template <class Screen>
void HideScreen(Screen& screen) {
  screen.SetActive(false);
  UIManager::GetInstance().AndroidBackButtonCloseSys.OnRemoveStack(Action(&screen, &Screen::OnCloseUI));
}

}  // namespace Tessera
