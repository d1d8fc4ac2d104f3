// The items of Qt's own that players act on in our layouts; those that are ours stand in
// engine/canvas/window/touch_items.h. Made from an item of another kind, they hold nothing.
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

// What a finger scrolls.
class ScrollItem {
 public:
  explicit ScrollItem(QQuickItem* item);
  explicit operator bool() const { return item_; }

  QQuickItem* Content() const;
  QSizeF ContentSize() const;
  // As a ScrollView tells it: from 0 at the left to 1, and from 1 at the top to 0.
  Vec2 Position() const;
  void SetPosition(Vec2 position) const;
  bool IsEnabled() const;
  void SetEnabled(bool isEnabled) const;
  void OnScroll(const std::function<void()>& tell) const;

 private:
  QQuickFlickable* item_;
};

// A line to write in.
class WritingItem {
 public:
  explicit WritingItem(QQuickItem* item);
  explicit operator bool() const { return item_; }

  QString Text() const;
  void SetText(const QString& text) const;
  int Limit() const;  // in characters; 0 without one
  void SetLimit(int limit) const;
  QFont Font() const;
  void SetFont(const QFont& font) const;
  void OnChange(const std::function<void()>& tell) const;
  void OnSubmit(const std::function<void()>& tell) const;

 private:
  QQuickTextInput* item_;
};

}  // namespace Tessera
