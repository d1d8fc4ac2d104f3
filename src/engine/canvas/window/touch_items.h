// The touch areas of buttons and sliders. Other items in the layouts provide their look.
#pragma once

#include <QQuickItem>
#include <limits>

namespace Tessera {

class ButtonItem : public QQuickItem {
  Q_OBJECT
  Q_PROPERTY(bool pressed READ IsPressed NOTIFY PressedChanged)
  Q_PROPERTY(bool interactable READ IsInteractable WRITE SetInteractable NOTIFY InteractableChanged)
  Q_PROPERTY(bool isPoor READ IsPoor NOTIFY PoorChanged)              // is grey, but can be pressed
  Q_PROPERTY(bool isNoteMissed READ IsNoteMissed NOTIFY PoorChanged)  // the button's note turns red
  Q_PROPERTY(bool isCross MEMBER isCross_ NOTIFY CrossChanged)        // the red cross that closes a window

 public:
  explicit ButtonItem(QQuickItem* parent = nullptr);
  bool IsPressed() const { return isPressed_; }
  int Finger() const { return finger_; }  // id of the last finger that pressed the button
  bool IsInteractable() const { return isInteractable_; }
  void SetInteractable(bool isInteractable);
  bool IsPoor() const { return isPoor_; }
  bool IsNoteMissed() const { return isNoteMissed_; }
  void SetPoor(bool isPoor, bool isNoteMissed);
  bool IsCross() const { return isCross_; }
  // When the button last appeared or disappeared, and when the current press began, in the game's real time.
  // PressedAt is infinite if nobody presses the button.
  double ShownOrHiddenAt = 0, PressedAt = std::numeric_limits<double>::infinity();
  // Whether this button has appeared since a finger came down on `pressed`. Compares the order of these
  // events instead of their times, because a press and what it opens may happen in the same step of the game.
  bool HasAppearedSince(const ButtonItem& pressed) const { return shownNumber_ > pressed.lastShownAtPress_; }

 signals:
  void PressedChanged();
  void InteractableChanged();
  void PoorChanged();
  void CrossChanged();
  void down();
  void up();
  void tapped(QPointF place);
  void dragged(double x, double y);  // relative to the centre

 protected:
  void mousePressEvent(QMouseEvent* event) override {
    Press(event->position(), event->points().first().id());
  }
  void mouseMoveEvent(QMouseEvent* event) override { Drag(event->position()); }
  void mouseReleaseEvent(QMouseEvent* event) override { Release(event->position()); }
  void mouseUngrabEvent() override { EndPress(); }
  void touchEvent(QTouchEvent* event) override;
  void touchUngrabEvent() override { EndPress(); }
  void wheelEvent(QWheelEvent* event) override;
  void itemChange(ItemChange change, const ItemChangeData& value) override;

 private:
  void Press(QPointF place, int finger);  // also emits `dragged`
  void Drag(QPointF place);
  void Release(QPointF place);
  void EndPress();
  void SetPressed(bool isPressed);
  // Buttons are numbered in the order in which they appear. A button that appears again gets a new number.
  inline static int lastShown_ = 0;
  int shownNumber_ = ++lastShown_, lastShownAtPress_ = std::numeric_limits<int>::max();
  int finger_ = 0;
  bool isPressed_ = false;
  bool isInteractable_ = true;
  bool isPoor_ = false, isNoteMissed_ = false;
  bool isCross_ = false;
};

class SliderItem : public QQuickItem {
  Q_OBJECT
  Q_PROPERTY(double value READ Value WRITE SetValue NOTIFY ValueChanged)
  Q_PROPERTY(double lowest MEMBER lowest NOTIFY RangeChanged)
  Q_PROPERTY(double highest MEMBER highest NOTIFY RangeChanged)
  Q_PROPERTY(bool wholeSteps MEMBER wholeSteps NOTIFY RangeChanged)
  Q_PROPERTY(double share READ Share NOTIFY ShareChanged)  // 0 to 1
  Q_PROPERTY(double knobWidth MEMBER knobWidth_ NOTIFY RangeChanged)
  Q_PROPERTY(bool byKnobOnly MEMBER isByKnobOnly_ NOTIFY RangeChanged)  // only the knob can be dragged

 public:
  explicit SliderItem(QQuickItem* parent = nullptr);
  double Value() const { return value_; }
  void SetValue(double value);
  double Share() const { return highest > lowest ? (value_ - lowest) / (highest - lowest) : 0; }

  double lowest = 0, highest = 1;
  bool wholeSteps = false;

 signals:
  void ValueChanged();
  void RangeChanged();
  void ShareChanged();
  void released();

 protected:
  void mousePressEvent(QMouseEvent* event) override;
  void mouseMoveEvent(QMouseEvent* event) override;
  void mouseReleaseEvent(QMouseEvent*) override { emit released(); }
  // Accepts the second of two quick taps. Otherwise Qt would never report its release.
  void mouseDoubleClickEvent(QMouseEvent*) override {}

 private:
  double value_ = 0;
  double knobWidth_ = 0;
  double pressedAt_ = 0;  // x of the press
  double grip_ = 0;       // from the knob's middle to the press
  bool isByKnobOnly_ = false;
};

}  // namespace Tessera
