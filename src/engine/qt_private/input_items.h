// Wrappers for scroll areas (Flickable) and text fields (TextInput). A wrapper around any other item is empty
// and converts to false. For buttons and sliders, see engine/canvas/window/touch_items.h.
#pragma once

#include <QSizeF>
#include <QString>
#include <functional>

#include "engine/vec2.h"

class QFont;
class QQuickFlickable;
class QQuickItem;
class QQuickTextInput;

namespace Tessera {

// Lets layouts use ScrollArea, a Flickable that also follows a touchpad exactly.
void RegisterScrollArea(const char* module);

class ScrollItem {
 public:
  explicit ScrollItem(QQuickItem* item);
  explicit operator bool() const { return item_; }

  QQuickItem* Content() const;
  QSizeF ContentSize() const;
  // As in ScrollView: x is 0 at the left and 1 at the right, y is 1 at the top and 0 at the bottom.
  Vec2 Position() const;
  void SetPosition(Vec2 position) const;
  bool IsEnabled() const;
  void SetEnabled(bool isEnabled) const;
  void OnScroll(const std::function<void()>& tell) const;
  // Whether the contents move too fast to aim at. Still true while they receive the press that stops them.
  bool IsMovingFast() const;

 private:
  QQuickFlickable* item_;
};

// A text field with a single line.
class TextFieldItem {
 public:
  explicit TextFieldItem(QQuickItem* item);
  explicit operator bool() const { return item_; }

  QString Text() const;
  void SetText(const QString& text) const;
  int Limit() const;  // in characters; 0 if there is none
  void SetLimit(int limit) const;
  QFont Font() const;
  void SetFont(const QFont& font) const;
  void OnChange(const std::function<void()>& tell) const;
  void OnSubmit(const std::function<void()>& tell) const;

 private:
  QQuickTextInput* item_;
};

}  // namespace Tessera
