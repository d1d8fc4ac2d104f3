#include "engine/qt_private/input_items.h"

#include <private/qquickflickable_p.h>
#include <private/qquicktextinput_p.h>

#include <QGuiApplication>
#include <QStyleHints>
#include <algorithm>
#include <cmath>

namespace Tessera {

namespace {

constexpr int kUnlimited = 32767;  // characters; Qt's default

QSizeF ScrollRange(const QQuickFlickable& item) {
  return {std::max(0., item.contentWidth() - item.width()),
          std::max(0., item.contentHeight() - item.height())};
}

// A list that moves as far as the fingers on a touchpad. Flickable mistakes the window's pixels for those of
// the canvas, which are usually smaller. On X11, a touchpad looks like a mouse wheel that turns by small
// parts; Flickable moves faster with each of them, and would soon reach the end of the list.
class ScrollArea : public QQuickFlickable {
  Q_OBJECT

  void wheelEvent(QWheelEvent* event) override {
    // On X11, the pixels of an event depend on the driver. On Wayland, touchpads and trackpoints report
    // pixels, and a mouse wheel has a phase if it turns while fingers rest on the touchpad.
    const bool hasPixels = event->source() != Qt::MouseEventNotSynthesized ||
                           (event->phase() != Qt::NoScrollPhase && !event->pixelDelta().isNull());
    const QPointF turns = QPointF(event->angleDelta()) / QWheelEvent::DefaultDeltasPerStep;
    const bool isMouse = !hasPixels && !turns.isNull() && turns == turns.toPoint();
    if (isMouse || !isInteractive()) return QQuickFlickable::wheelEvent(event);
    constexpr int kLine = 24;  // pixels, as in Flickable
    const QPointF way = hasPixels ? QPointF(event->pixelDelta()) / mapRectToScene({0, 0, 1, 1}).height()
                                  : turns * QGuiApplication::styleHints()->wheelScrollLines() * kLine;
    const QSizeF range = ScrollRange(*this);
    setContentX(std::clamp(contentX() - way.x(), 0., range.width()));
    setContentY(std::clamp(contentY() - way.y(), 0., range.height()));
  }

  // Ends the drag when the list is hidden. Flickable wouldn't, and would ignore the next tap.
  void itemChange(ItemChange change, const ItemChangeData& value) override {
    if (change == ItemVisibleHasChanged && !value.boolValue) mouseUngrabEvent();
    QQuickFlickable::itemChange(change, value);
  }
};

}  // namespace

void RegisterScrollArea(const char* module) {
  qmlRegisterType<ScrollArea>(module, 1, 0, "ScrollArea");
}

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
  // the system cancels the touch, Qt ends the drag only with the next touch.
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

#include "input_items.moc"
