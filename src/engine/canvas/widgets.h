// The widgets of screens: components on objects of the interface. They hold the state; if the game has a
// window, a view displays it. So the same code fills screens with and without a window.
#pragma once

#include <functional>
#include <string>
#include <string_view>

#include "engine/action.h"
#include "engine/component.h"
#include "engine/vec2.h"
#include "engine/view/picture.h"

namespace Tessera {

class Button : public Component {
 public:
  // Listeners run in the order they were added.
  EventList<> OnPress;  // raised by every click, even a refused one; used for the click sound, for example
  EventList<> OnClick;
  EventList<> OnPointerDown;
  EventList<> OnPointerUp;
  // Raised with the position of the finger that holds the button, in canvas pixels from the button's centre.
  EventList<Vec2> OnDrag;

  // Clicks as a tap would, whether or not the button can be tapped now.
  void Click() {
    OnPress.Raise();
    if (!Refuses || !Refuses()) OnClick.Raise();
  }
  bool IsInteractable() const { return isInteractable_ && !isResting_; }
  void SetInteractable(bool isInteractable);
  // Switches the button off temporarily, independently of SetInteractable.
  void SetResting(bool isResting);
  // Called at each click. Returns true to refuse the click, after telling the player why.
  std::function<bool()> Refuses;
  // A poor button is grey, but the player can still press it, usually to learn what is missing. With
  // `isNoteMissed`, the note below the button's text already names that, such as a price, and turns red.
  bool IsPoor() const { return isPoor_; }
  bool IsNoteMissed() const { return isNoteMissed_; }
  void SetPoor(bool isPoor, bool isNoteMissed = false);

  // Call when the next press will do something else or more than the last one, or when the button's window
  // has opened by itself. For a moment taps are ignored, because they may be meant for what was there before.
  // ActionChangedAt() is the time of the last call, in the game's real time; -1 if there was none.
  void MarkActionChanged();
  double ActionChangedAt() const { return actionChangedAt_; }

  // Clicks, unless the button is inactive or switched off, or has already clicked while it was held.
  void Tap();
  // Call with true when a held button has clicked. The release of the finger then isn't another click.
  void SetClickedByHold(bool isClicked) { isClickedByHold_ = isClicked; }

 private:
  bool isInteractable_ = true, isResting_ = false, isPoor_ = false, isNoteMissed_ = false,
       isClickedByHold_ = false;
  double actionChangedAt_ = -1;
};

// A label. Its text may contain the tags <b>, <color=#rrggbb> and <link=name>.
class Text : public Component {
 public:
  const std::string& Get() const { return text_; }
  void Set(std::string_view text);
  void SetColour(Colour colour);
  Colour GetColour() const { return colour_; }
  // Shows only the first `count` characters, as if the text were being typed. A negative count shows all.
  void SetVisibleCharacters(int count);
  int VisibleCharacters() const { return visibleCharacters_; }
  // Raised with the name of a link when the player taps it.
  EventList<const std::string&> OnLink;

 private:
  std::string text_;
  Colour colour_;
  int visibleCharacters_ = -1;
};

class Image : public Component {
 public:
  // Sets the picture by its resource path. Shows nothing if the path is empty or unknown.
  void Set(std::string_view picture);
  const std::string& Get() const { return picture_; }
  void SetColour(Colour colour);
  Colour GetColour() const { return colour_; }
  // The visible share of the picture, 0 to 1, for gauges and cool-downs.
  void SetFill(double fill);
  double Fill() const { return fill_; }

 private:
  std::string picture_;
  Colour colour_;
  double fill_ = 1;
};

class Slider : public Component {
 public:
  // Raised by every change, whether the player or the code makes it.
  EventList<double> OnChange;
  EventList<> OnRelease;

  double Value() const { return value_; }
  void Set(double value);  // clamped to the range, and rounded if the layout asks for whole steps
  void SetRange(double lowest, double highest);
  void SetWholeSteps(bool wholeSteps) { wholeSteps_ = wholeSteps; }
  double Lowest() const { return lowest_; }
  double Highest() const { return highest_; }

 private:
  double value_ = 0, lowest_ = 0, highest_ = 1;
  bool wholeSteps_ = false;
};

class ScrollView : public Component {
 public:
  // x is 0 at the left end and 1 at the right end, y is 0 at the bottom and 1 at the top.
  Vec2 Position() const { return position_; }
  void SetPosition(Vec2 position);
  // Whether the player can scroll. For example, he can't while he holds a button whose clicks repeat, so that
  // the button stays under his finger.
  bool IsEnabled() const { return isEnabled_; }
  void SetEnabled(bool isEnabled);
  // The sizes of the scrolled content and of its visible area.
  Vec2 ContentSize() const;
  Vec2 ViewportSize() const;
  // The position of an object's upper left corner in the scrolled content, x to the right and y down.
  Vec2 PlaceInContent(const SceneObject& object) const;

 private:
  Vec2 position_{0, 1};
  bool isEnabled_ = true;
};

class InputField : public Component {
 public:
  EventList<> OnChange;
  EventList<> OnSubmit;

  const std::string& Get() const { return text_; }
  void Set(std::string_view text);
  void SetLimit(int characters);
  // Directs the keyboard to this field.
  void Focus();
  int Limit() const { return limit_; }

 private:
  std::string text_;
  int limit_ = 0;
};

// Lays out the slots and texts below an object at once instead of just before the next frame, so that their
// sizes are known.
void LayOutNow(SceneObject& object);
// Call after showing or refilling an open screen or a part of it. The change appears once all its pictures
// are loaded, or after about half a second. Until then, the last frame stays.
void ShowAsWhole(SceneObject& part);
// The position of an object's upper left corner on the canvas, in canvas pixels.
Vec2 CanvasPlace(const SceneObject& object);

}  // namespace Tessera
