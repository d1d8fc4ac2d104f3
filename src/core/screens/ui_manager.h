// Owns all screens of the game except those that only appear during the start. They are created inactive and
// exist until the game ends. Code opens a screen by its class:
//
//   Screen<RankingUIManager>().OnOpenUI();
//
// A screen is a class derived from UIBase that names its layout (kLayout). Its function OnInit runs once.
// Normally, OnOpenUI fills the widgets and then calls ShowScreen(*this), and OnCloseUI calls
// HideScreen(*this). A new screen needs a row in game/screen_table.cpp.
//
// A screen that shows daily limits, counts or gifts may be open at midnight, so it needs a public OnNewDay
// that updates the screen. The table finds this function by itself. OnNewDay runs if a day begins while the
// screen is open, after the other actions of Moment::NewDay. In the same way, a screen that shows what grows
// while the fight continues, such as the progress of quests, has a public OnProgress. It runs each second.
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

// The stack of actions for the back key, which runs the top one. Most of them close an open screen or window.
class UIAndroidBackButtonCloseSystem {
 public:
  // Adds `close` on top. If it is already in the stack, it moves to the top.
  void OnAddStack(Action close);
  // Removes `close`, wherever it is in the stack.
  void OnRemoveStack(const Action& close);
  // Moves all entries of a screen to the top and keeps their order.
  void OnRaise(const SceneObject& screen);
  // Runs the top entry. If it closes its screen, it also removes itself from the stack.
  void OnUseStack();
  bool IsHaveStack() const { return !stack_.empty(); }
  const std::vector<Action>& Stack() const { return stack_; }

 private:
  std::vector<Action> stack_;
};

// Keeps at most one of the big menu screens open.
class UIOnlyOnePopupSystem {
 public:
  // Closes the menu that is open, unless it is `menu`. Call this before `menu` becomes visible.
  template <class Menu>
  void OnSetOnlyOnePopup(Menu& menu) {
    Set(menu.Object(), {&menu, &Menu::OnCloseUI});
  }

 private:
  void Set(SceneObject& menu, Action close);
  Handle<SceneObject> open_;
  Action close_;
};

// The layers of the screens, from back to front. A screen that opens appears in front of the others of its
// layer. The black wall between two stages (Wall) and the messages about the fight (FightNews) cover the
// fight, but not the menu that the player is using.
NAMED_ENUM(ScreenLayer, World, HeroCard, Hud, Wall, FightNews, Menu, Bar, Popup, PowerSave, Notice,
           LiveNotice)

struct ScreenRow {
  std::string_view layout;
  ScreenLayer layer;
  void (*add)(SceneObject&);  // adds the screen's class to its object
  void (*init)();
  WidgetLists (*widgets)();  // the widgets that the class expects in the layout
  void (*showNewDay)();      // calls OnNewDay if the class has this function and the screen is open
  void (*showProgress)();    // calls OnProgress if the class has this function and the screen is open
};

// The screen of class T. FindScreen returns nullptr if the screen doesn't exist; Screen requires that it
// exists.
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
// Opens a screen. Can be used as a plain function in tables of buttons and the like.
template <class T>
void Opens() {
  Screen<T>().OnOpenUI();
}

class UIManager : public Singleton<UIManager> {
 public:
  // Creates the screens from back to front, several per frame. Then initialises them in the order of the
  // rows.
  Routine OnInit(std::span<const ScreenRow> rows);
  // Returns the parent object of all screens.
  SceneObject& Object();
  // Call when an inner window of a screen opens (`isRaised`) or closes. While the window is open, its screen
  // is at least in the menu layer, so that other screens of the layer Hud don't cover the window.
  void RaiseScreenOf(SceneObject& window, bool isRaised);
  // Moves a screen in front of the others of its layer. If the back key can close the screen, the key now
  // closes this one first.
  void BringToFront(SceneObject& screen);
  // Runs `open`. The screens that it opens appear behind the popups that were already open.
  void OpenBehindPopups(const Action& open);
  void SetLayerOf(SceneObject& screen, ScreenLayer layer);
  // Creates an object in front of the widget's screen and the others of its layer. Screens that open later
  // may cover it.
  SceneObject& CreateInFrontOf(SceneObject& widget, std::string_view layout);
  // Shows or hides all screens of a layer without opening or closing them.
  void SetLayerVisible(ScreenLayer layer, bool isVisible);
  bool IsDone = false;

  UIAndroidBackButtonCloseSystem AndroidBackButtonCloseSys;
  UIOnlyOnePopupSystem OnlyOnePopupSys;

  bool IsAutoConsume = false;              // the player wants to open boxes until none is left
  bool IsToastGetItemPopupUIOpen = false;  // whether the reward popup is open

 private:
  Handle<SceneObject> object_;
};

// Shows a screen in front of the others of its layer, even if it was already open, and lets the back key
// close it.
template <class Screen>
void ShowScreen(Screen& screen) {
  screen.SetActive(true);
  UIManager::GetInstance().BringToFront(screen.Object());
  UIManager::GetInstance().AndroidBackButtonCloseSys.OnAddStack(Action(&screen, &Screen::OnCloseUI));
}
// Hides a screen. Does nothing if it isn't open.
template <class Screen>
void HideScreen(Screen& screen) {
  screen.SetActive(false);
  UIManager::GetInstance().AndroidBackButtonCloseSys.OnRemoveStack(Action(&screen, &Screen::OnCloseUI));
}

}  // namespace Tessera
