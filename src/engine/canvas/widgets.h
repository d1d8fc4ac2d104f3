// The widgets of screens: components on objects of the interface. They hold what is shown; a view, when the
// game has a window, puts it on the screen. Code that fills a screen therefore runs the same with and without
// one.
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
  EventList<> OnPress;  // also when it can't go through: a button sounds, and rests, all the same
  EventList<> OnClick;
  EventList<> OnPointerDown;
  EventList<> OnPointerUp;
  // Where a held finger is, away from the button's centre in canvas pixels.
  EventList<Vec2> OnDrag;

  // Clicks as a tap would, whether or not the button can be tapped now.
  void Click() {
    OnPress.Raise();
    if (!Refuses || !Refuses()) OnClick.Raise();
  }
  bool IsInteractable() const { return isInteractable_ && !isResting_; }
  void SetInteractable(bool isInteractable);
  // Switches it off for a while, whatever its screen makes of it meanwhile.
  void SetResting(bool isResting);
  // Asked at each click: true when it can't go through just now, and the player has been told why.
  std::function<bool()> Refuses;
  // Such a button looks grey and can still be pressed, to hear what is missing. When its own note tells that
  // already, as a price does, the note turns red.
  bool IsPoor() const { return isPoor_; }
  bool IsNoteMissed() const { return isNoteMissed_; }
  void SetPoor(bool isPoor, bool isNoteMissed = false);

  // Its next press does something else or more than the last one, or its window has come by itself. A tap
  // that was still meant for what stood there does nothing.
  void BecomeAnother();
  double AnotherSince() const { return anotherSince_; }  // by the game's real time

  // From the view: a tap on the button, dropped when it can't be used.
  void Tap();
  // For who has clicked while a finger held the button: the tap with which it leaves is no further click.
  void SetClickedByHold(bool isClicked) { isClickedByHold_ = isClicked; }

 private:
  bool isInteractable_ = true, isResting_ = false, isPoor_ = false, isNoteMissed_ = false,
       isClickedByHold_ = false;
  double anotherSince_ = -1;
};

// A label. Rich text knows <b>, <color=#rrggbb> and <link=name>.
class Text : public Component {
 public:
  const std::string& Get() const { return text_; }
  void Set(std::string_view text);
  void SetColour(Colour colour);
  Colour GetColour() const { return colour_; }
  // Shows only the first characters, as if somebody were typing; negative shows all.
  void SetVisibleCharacters(int count);
  int VisibleCharacters() const { return visibleCharacters_; }
  // A tap on a link, with its name.
  EventList<const std::string&> OnLink;

 private:
  std::string text_;
  Colour colour_;
  int visibleCharacters_ = -1;
};

class Image : public Component {
 public:
  // A picture by its resource path; an empty or unknown one shows nothing.
  void Set(std::string_view picture);
  const std::string& Get() const { return picture_; }
  void SetColour(Colour colour);
  Colour GetColour() const { return colour_; }
  // How much of the picture is shown, 0 to 1: gauges and cool-downs.
  void SetFill(double fill);
  double Fill() const { return fill_; }

 private:
  std::string picture_;
  Colour colour_;
  double fill_ = 1;
};

class Slider : public Component {
 public:
  // Raised by every change, by hand or from code.
  EventList<double> OnChange;
  EventList<> OnRelease;

  double Value() const { return value_; }
  void Set(double value);  // kept between the ends; a whole number when the layout asks for steps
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
  // 0 is the left end and the bottom, 1 the right end and the top.
  Vec2 Position() const { return position_; }
  void SetPosition(Vec2 position);
  // A held button switches the scrolling off.
  bool IsEnabled() const { return isEnabled_; }
  void SetEnabled(bool isEnabled);
  // Heights and widths of what is scrolled and of the opening through which it is seen.
  Vec2 ContentSize() const;
  Vec2 ViewportSize() const;
  // Where the upper left corner of something scrolled lies within the content, right and down.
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
  // What is typed from now on goes here.
  void Focus();
  int Limit() const { return limit_; }

 private:
  std::string text_;
  int limit_ = 0;
};

// Arranges the slots and texts below an object at once instead of before the next picture is drawn, so that
// their sizes can be asked for.
void LayOutNow(SceneObject& object);
// After a part of an open screen has been shown or filled anew: it is seen once all its pictures are there,
// and until then what was there before.
void ShowAsWhole(SceneObject& part);
// Where an object's upper left corner lies on the canvas of 1080 x 1920.
Vec2 CanvasPlace(const SceneObject& object);

}  // namespace Tessera
