#include "engine/canvas/window/item_view.h"

#include <QMatrix4x4>
#include <algorithm>

#include "engine/canvas/ui_base.h"
#include "engine/canvas/window/accidental_taps.h"
#include "engine/canvas/window/fonts.h"
#include "engine/canvas/window/layout_builder.h"
#include "engine/canvas/window/picture_item.h"
#include "engine/canvas/window/slot_parent_item.h"
#include "engine/canvas/window/text_item.h"
#include "engine/canvas/window/touch_items.h"
#include "engine/clock.h"
#include "engine/qt_private/input_items.h"
#include "engine/scene.h"
#include "engine/view/window/stage_view.h"

namespace Tessera {

namespace {

QColor ToQt(Colour colour) {
  return QColor::fromRgbF(colour.red, colour.green, colour.blue, colour.alpha);
}

QString ToQt(const std::string& text) {
  return QString::fromStdString(text);
}

// Returns the parent for the items of an object's children.
QQuickItem* ChildrenOf(QQuickItem* item) {
  const ScrollItem scroll(item);
  return scroll ? scroll.Content() : item;
}

// Lays out the children first, because the size of a parent depends on them.
void LayOutBelow(QQuickItem& item) {
  for (QQuickItem* child : item.childItems()) LayOutBelow(*child);
  if (auto* text = qobject_cast<TextItem*>(&item)) text->LayOut();
  if (auto* parent = qobject_cast<SlotParentItem*>(&item)) parent->LayOut();
}

}  // namespace

Colour FromQt(const QColor& colour) {
  return {colour.redF(), colour.greenF(), colour.blueF(), colour.alphaF()};
}

CanvasItems& GameCanvas() {
  static CanvasItems items;
  return items;
}

// Moves an item away from the place that its layout gives it, and stretches or mirrors it.
class ItemView::Placement final : public QQuickTransform {
 public:
  using QQuickTransform::QQuickTransform;
  void Set(Vec2 offset, double stretch, const QQuickItem& item) {
    matrix_.setToIdentity();
    matrix_.translate(float(offset.x), float(offset.y));
    if (stretch != 1) {
      matrix_.translate(0, float(item.height() / 2));
      matrix_.scale(1, float(stretch));
      matrix_.translate(0, float(-item.height() / 2));
    }
    update();
  }
  void applyTo(QMatrix4x4* matrix) const override { *matrix *= matrix_; }

 private:
  QMatrix4x4 matrix_;
};

ItemView* ItemView::Of(const SceneObject* object) {
  return object ? dynamic_cast<ItemView*>(object->View()) : nullptr;
}

ItemView::~ItemView() {
  // If the parent object is destroyed too, the parent's item deletes this item. Until then other items may
  // refer to this item.
  const SceneObject* parent = object_.Parent();
  if (!item_ || (parent && parent->IsBeingDestroyed() && ItemOf(parent))) return;
  item_->setParentItem(nullptr);
  delete item_;
}

void ItemView::Join(QQuickItem& item) {
  item_ = &item;
  scale_ = item.scale();
  rotation_ = item.rotation();
  opacity_ = item.opacity();
  if (As<TextItem>()) ListenToText();
  if (auto* picture = As<PictureItem>()) picture->ToldName = picture->Name();
  if (As<ButtonItem>()) ListenToButton();
  if (As<SliderItem>()) ListenToSlider();
  if (ScrollItem(item_)) ListenToScrollView();
  if (TextFieldItem(item_)) ListenToInputField();
  if (auto* figures = As<FigureItem>()) figures->SetWidget(&object_);
}

void ItemView::ListenToText() {
  As<TextItem>()->ToldTint = As<TextItem>()->Tint();
  QObject::connect(As<TextItem>(), &TextItem::linkTapped, item_,
                   [text = Handle<Text>(object_.Get<Text>())](const QString& name) {
                     if (text) text->OnLink.Raise(name.toStdString());
                   });
}

void ItemView::ListenToButton() {
  auto* item = As<ButtonItem>();
  const Handle<Button> handle(object_.Get<Button>());
  item->ShownOrHiddenAt = GameClock().RealTime();
  QObject::connect(item, &QQuickItem::visibleChanged, item, [handle, item] {
    if (!handle) return;
    item->ShownOrHiddenAt = GameClock().RealTime();
    if (!item->isVisible()) OnButtonHidden(*item);
  });
  QObject::connect(item, &ButtonItem::tapped, item, [handle, item](QPointF place) {
    if (handle && !IsAccidentalTap(*handle, *item, item->mapToItem(GameCanvas().screens, place)))
      handle->Tap();
  });
  QObject::connect(item, &ButtonItem::down, item, [handle, item] {
    item->PressedAt = GameClock().RealTime();
    if (handle && handle->IsInteractable()) handle->OnPointerDown.Raise();
  });
  QObject::connect(item, &ButtonItem::up, item, [handle, item] {
    if (!item->isVisible()) OnButtonHidden(*item, /*isHeld=*/true);
    if (handle) handle->OnPointerUp.Raise();
  });
  QObject::connect(item, &ButtonItem::dragged, item, [handle](double x, double y) {
    if (handle && handle->IsInteractable()) handle->OnDrag.Raise({x, y});
  });
}

void ItemView::ListenToSlider() {
  auto* item = As<SliderItem>();
  const Handle<Slider> handle(object_.Get<Slider>());
  QObject::connect(item, &SliderItem::ValueChanged, item, [handle, item] {
    if (handle) handle->Set(item->Value());
  });
  QObject::connect(item, &SliderItem::released, item, [handle] {
    if (handle) handle->OnRelease.Raise();
  });
}

void ItemView::ListenToScrollView() {
  const ScrollItem item(item_);
  item.OnScroll([this, scroll = Handle<ScrollView>(object_.Get<ScrollView>()), item] {
    if (!scroll || isScrollingFromCode_) return;
    isScrollingFromCode_ = true;  // otherwise Show() would set the position again and disturb the movement
    scroll->SetPosition(item.Position());
    isScrollingFromCode_ = false;
  });
}

void ItemView::ListenToInputField() {
  const TextFieldItem item(item_);
  item.SetFont(GameFonts::Get(item.Font().pixelSize(), /*isBody=*/true));
  const Handle<InputField> handle(object_.Get<InputField>());
  item.OnChange([handle, item] {
    if (handle) handle->Set(item.Text().toStdString());
  });
  item.OnSubmit([handle] {
    if (handle) handle->OnSubmit.Raise();
  });
}

template <class Widget>
void ItemView::ShowAgain(Told told) {
  if (told_ & told) Show(*object_.Get<Widget>());
}

void ItemView::ShowAgain() {
  if (hasEntries_ || told_ & kScroll) ListenToShowing();
  ShowAgain<Text>(kText);
  ShowAgain<Image>(kImage);
  ShowAgain<Button>(kButton);
  ShowAgain<Slider>(kSlider);
  ShowAgain<InputField>(kInput);
  if (told_ & kPlace) OnChanged(object_);
  if (told_ & kTree) OnTreeChanged(object_);
}

void ItemView::EnsureItem() const {
  if (item_) return;
  if (const ItemView* parent = Of(object_.Parent())) parent->EnsureItem();
  if (!item_ && source_) source_->builder.MakeItems(object_);
}

void ItemView::EnsureItemIfVisible() const {
  if (item_ || !source_ || !object_.IsActiveSelf()) return;
  const QQuickItem* parent = ItemOf(object_.Parent());
  if (parent ? parent->isVisible() : !Of(object_.Parent())) EnsureItem();
}

void ItemView::ExpectEntries() {
  if (!std::exchange(hasEntries_, true) && item_) ListenToShowing();
}

void ItemView::ListenToShowing() {
  QObject::connect(item_, &QQuickItem::visibleChanged, item_, [this] { OnItemShown(); });
}

void ItemView::OnItemShown() {
  // Qt also reports children of deleted items as shown. They have no window any more.
  if (!item_->isVisible() || !item_->window()) return;
  for (const SceneObject* child : object_.Children())
    if (const ItemView* entry = Of(child)) entry->EnsureItemIfVisible();
  ShowAgain<ScrollView>(kScroll);
}

void ItemView::BringItemsBelow() const {
  EnsureItem();
  for (const SceneObject* child : object_.Children())
    if (const ItemView* view = Of(child); view && child->IsActiveSelf()) view->BringItemsBelow();
}

void ItemView::OnChanged(SceneObject& object) {
  told_ |= kPlace;
  if (!item_) return EnsureItemIfVisible();
  item_->setOpacity(opacity_ * object.Opacity());
  item_->setRotation(rotation_ + object.Rotation());
  const Vec2 scale = object.Scale();
  item_->setScale(scale_ * scale.x);
  // Show the item only after the lines above. Its opening animation may start at once, and these lines would
  // undo the first step of the animation for one frame.
  item_->setVisible(object.IsActiveSelf() && !object.IsVeiled());
  const double stretch = scale.x != 0 ? scale.y / scale.x : 1;
  if (!placement_) {
    if (object.Position() == Vec2() && stretch == 1) return;
    placement_ = new Placement(item_);
    placement_->appendToItem(item_);
  }
  placement_->Set(object.Position(), stretch, *item_);
}

void ItemView::OnTreeChanged(SceneObject& object) {
  told_ |= kTree;
  if (!item_) return;
  QQuickItem* parent = item_->parentItem();
  if (QQuickItem* above = ItemOf(object.Parent())) {
    parent = ChildrenOf(above);
  } else if (!object.Parent() && parent != GameCanvas().overlay) {
    parent = GameCanvas().screens;
  }
  item_->setParentItem(parent);
  item_->setParent(parent);
  if (!parent) return;

  // Place the item in front of the previous sibling or, if there is none, behind the next one. Siblings
  // without an item are skipped.
  const auto& siblings = object.Parent() ? object.Parent()->Children() : GameScene().Roots();
  const int place = object.SiblingIndex();
  const auto shares = [parent](QQuickItem* item) { return item && item->parentItem() == parent; };
  for (int i = place - 1; i >= 0; --i)
    if (QQuickItem* before = ItemOf(siblings[size_t(i)]); shares(before)) {
      item_->stackAfter(before);
      return parent->polish();
    }
  for (size_t i = size_t(place) + 1; i < siblings.size(); ++i)
    if (QQuickItem* next = ItemOf(siblings[i]); shares(next)) {
      item_->stackBefore(next);
      return parent->polish();
    }
}

Vec2 ItemView::Size() const {
  EnsureItem();
  return item_ ? Vec2{item_->width(), item_->height()} : Vec2();
}

void ItemView::SetSize(Vec2 size) {
  EnsureItem();
  if (item_) item_->setSize({size.x, size.y});
}

void ItemView::Show(const Text& text) {
  told_ |= kText;
  auto* item = As<TextItem>();
  if (!item) return;
  item->SetText(ToQt(text.Get()));
  if (const QColor colour = ToQt(text.GetColour()); colour != item->ToldTint) {
    item->ToldTint = colour;
    item->setProperty("lowerColor", QColor());  // the layout's gradient suits only its own colour
    item->SetTint(colour);
  }
  item->SetVisibleCharacters(text.VisibleCharacters());
}

void ItemView::Show(const Image& image) {
  told_ |= kImage;
  auto* item = As<PictureItem>();
  if (!item) return;
  if (const QString name = ToQt(image.Get()); name != item->ToldName) {
    item->ToldName = name;
    item->SetName(name);
  }
  item->SetTint(ToQt(image.GetColour()));
  item->SetFill(image.Fill());
}

void ItemView::Show(const Button& button) {
  told_ |= kButton;
  auto* item = As<ButtonItem>();
  if (!item) return;
  item->SetInteractable(button.IsInteractable());
  item->SetPoor(button.IsPoor(), button.IsNoteMissed());
}

void ItemView::Show(const Slider& slider) {
  told_ |= kSlider;
  auto* item = As<SliderItem>();
  if (!item) return;
  item->setProperty("lowest", slider.Lowest());
  item->setProperty("highest", slider.Highest());
  item->SetValue(slider.Value());
}

void ItemView::Show(const ScrollView& scroll) {
  told_ |= kScroll;
  const ScrollItem item(item_);
  if (!item) return;
  // Don't set the position while switching scrolling on or off. This happens when the player holds a button
  // in the list, which must stay under the finger.
  if (item.IsEnabled() != scroll.IsEnabled()) return item.SetEnabled(scroll.IsEnabled());
  if (isScrollingFromCode_) return;
  LayOut();
  isScrollingFromCode_ = true;
  item.SetPosition(scroll.Position());
  isScrollingFromCode_ = false;
}

void ItemView::Show(const InputField& field) {
  told_ |= kInput;
  const TextFieldItem item(item_);
  if (!item) return;
  item.SetLimit(field.Limit());
  if (const QString text = ToQt(field.Get()); item.Text() != text) item.SetText(text);
}

Vec2 ItemView::ScrollContentSize() const {
  BringItemsBelow();
  const ScrollItem item(item_);
  if (!item) return {};
  const QSizeF size = item.ContentSize();
  return {size.width(), size.height()};
}

Vec2 ItemView::PlaceInContent(const SceneObject& object) const {
  BringItemsBelow();
  const ScrollItem item(item_);
  const QQuickItem* child = ItemOf(&object);
  if (!item || !child) return {};
  const QPointF place = child->mapToItem(item.Content(), QPointF());
  return {place.x(), place.y()};
}

Vec2 ItemView::CanvasPlace() const {
  EnsureItem();
  if (!item_ || !GameCanvas().screens) return {};
  const QPointF place = item_->mapToItem(GameCanvas().screens, QPointF());
  return {place.x(), place.y()};
}

void ItemView::LayOut() {
  BringItemsBelow();
  if (item_) LayOutBelow(*item_);
}

void ItemView::ShowAsWhole() {
  if (item_ && item_->isVisible()) GameCanvas().newParts.emplace_back(item_);
}

void ItemView::Focus() {
  if (item_) item_->forceActiveFocus();
}

QQuickItem* ItemOf(const SceneObject* object) {
  const ItemView* view = ItemView::Of(object);
  return view ? view->Item() : nullptr;
}

}  // namespace Tessera
