#include "engine/qt_private/input_items.h"

#include <private/qquickflickable_p.h>
#include <private/qquicktextinput_p.h>

#include <algorithm>
#include <cmath>

namespace Tessera {

namespace {

constexpr int kUnlimited = 32767;  // characters; Qt's default

QSizeF ScrollRange(const QQuickFlickable& item) {
  return {std::max(0., item.contentWidth() - item.width()),
          std::max(0., item.contentHeight() - item.height())};
}

}  // namespace

ScrollItem::ScrollItem(QQuickItem* item) : item_(qobject_cast<QQuickFlickable*>(item)) {}

QQuickItem* ScrollItem::Content() const {
  return item_->contentItem();
}

QSizeF ScrollItem::ContentSize() const {
  return {item_->contentWidth(), item_->contentHeight()};
}

Vec2 ScrollItem::Position() const {
  const QSizeF way = ScrollRange(*item_);
  return {way.width() > 0 ? item_->contentX() / way.width() : 0,
          way.height() > 0 ? 1 - item_->contentY() / way.height() : 1};
}

void ScrollItem::SetPosition(Vec2 position) const {
  const QSizeF way = ScrollRange(*item_);
  item_->setContentX(way.width() * position.x);
  item_->setContentY(way.height() * (1 - position.y));
}

bool ScrollItem::IsEnabled() const {
  return item_->isInteractive();
}

void ScrollItem::SetEnabled(bool isEnabled) const {
  item_->setInteractive(isEnabled);
}

void ScrollItem::OnScroll(const std::function<void()>& tell) const {
  QObject::connect(item_, &QQuickFlickable::contentXChanged, item_, tell);
  QObject::connect(item_, &QQuickFlickable::contentYChanged, item_, tell);
}

bool ScrollItem::IsMovingFast() const {
  constexpr double kSlow = 300;  // pixels per second; at this speed, players can aim at what passes
  // A drag doesn't count. Its velocity is that of the finger's last movement, even while the finger rests. If
  // the list is hidden or the system cancels the touch, Qt ends the drag only with the next touch.
  return item_->isMoving() && !item_->isDragging() &&
         std::max(std::abs(item_->horizontalVelocity()), std::abs(item_->verticalVelocity())) > kSlow;
}

TextFieldItem::TextFieldItem(QQuickItem* item) : item_(qobject_cast<QQuickTextInput*>(item)) {}

QString TextFieldItem::Text() const {
  return item_->text();
}

void TextFieldItem::SetText(const QString& text) const {
  item_->setText(text);
}

int TextFieldItem::Limit() const {
  return item_->maxLength() == kUnlimited ? 0 : item_->maxLength();
}

void TextFieldItem::SetLimit(int limit) const {
  item_->setMaxLength(limit > 0 ? limit : kUnlimited);
}

QFont TextFieldItem::Font() const {
  return item_->font();
}

void TextFieldItem::SetFont(const QFont& font) const {
  item_->setFont(font);
}

void TextFieldItem::OnChange(const std::function<void()>& tell) const {
  QObject::connect(item_, &QQuickTextInput::textChanged, item_, tell);
}

void TextFieldItem::OnSubmit(const std::function<void()>& tell) const {
  QObject::connect(item_, &QQuickTextInput::accepted, item_, tell);
}

}  // namespace Tessera
