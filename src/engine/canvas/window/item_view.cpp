#include "engine/canvas/window/item_view.h"

#include <private/qquickflickable_p.h>
#include <private/qquickitem_p.h>
#include <private/qquicktextinput_p.h>

#include <QMatrix4x4>

#include "engine/canvas/ui_base.h"
#include "engine/canvas/window/fonts.h"
#include "engine/canvas/window/picture_item.h"
#include "engine/canvas/window/slot_parent_item.h"
#include "engine/canvas/window/text_item.h"
#include "engine/canvas/window/touch_items.h"
#include "engine/scene.h"
#include "engine/view/window/stage_view.h"

namespace Tessera {

namespace {

constexpr int kUnlimited = 32767;  // characters of a text input that has no limit

QColor ToQt(Colour colour) {
  return QColor::fromRgbF(colour.red, colour.green, colour.blue, colour.alpha);
}

Colour FromQt(const QColor& colour) {
  return {colour.redF(), colour.greenF(), colour.blueF(), colour.alphaF()};
}

QString ToQt(const std::string& text) {
  return QString::fromStdString(text);
}

PictureItem* PictureOf(QQuickItem* item) {
  const auto* button = qobject_cast<ButtonItem*>(item);
  return button ? button->Image() : qobject_cast<PictureItem*>(item);
}

// Where the items of an object's children go.
QQuickItem* ChildrenOf(QQuickItem* item) {
  auto* flickable = qobject_cast<QQuickFlickable*>(item);
  return flickable ? flickable->contentItem() : item;
}

// Children first: parents fit themselves around them.
void LayOutBelow(QQuickItem& item) {
  for (QQuickItem* child : item.childItems()) LayOutBelow(*child);
  if (auto* text = qobject_cast<TextItem*>(&item)) text->LayOut();
  if (auto* parent = qobject_cast<SlotParentItem*>(&item)) parent->LayOut();
}

}  // namespace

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

void ItemView::Attach(SceneObject& object, QQuickItem& item) {
  auto view = std::unique_ptr<ItemView>(new ItemView(object, item));
  ItemView& added = *view;
  // The layout's state becomes the object's before the view would send it back.
  if (!QQuickItemPrivate::get(&item)->explicitVisible) object.SetActive(false);
  if (added.As<TextItem>()) added.AddText(object);
  if (PictureOf(&item)) added.AddImage(object);
  if (added.As<ButtonItem>()) added.AddButton(object);
  if (added.As<SliderItem>()) added.AddSlider(object);
  if (added.As<QQuickFlickable>()) added.AddScrollView(object);
  if (added.As<QQuickTextInput>()) added.AddInputField(object);
  if (auto* figures = added.As<FigureItem>()) figures->SetWidget(&object);
  object.SetView(std::move(view));
}

ItemView::ItemView(SceneObject& object, QQuickItem& item)
    : object_(object),
      item_(&item),
      scale_(item.scale()),
      rotation_(item.rotation()),
      opacity_(item.opacity()) {}

ItemView::~ItemView() {
  // Below an object that goes as well, the item ends with its parent; until then others may refer to it.
  const SceneObject* parent = object_.Parent();
  if (!item_ || (parent && parent->IsBeingDestroyed() && ItemOf(parent))) return;
  item_->setParentItem(nullptr);
  delete item_;
}

void ItemView::AddText(SceneObject& object) {
  auto* item = As<TextItem>();
  Text& text = item->IsPlain() ? object.Add<PlainText>() : object.Add<Text>();
  text.Set(item->Text().toStdString());
  text.SetColour(FromQt(item->Tint()));
  text.SetVisibleCharacters(item->VisibleCharacters());
  QObject::connect(item, &TextItem::linkTapped, item, [text = Handle<Text>(text)](const QString& name) {
    if (text) text->OnLink.Raise(name.toStdString());
  });
}

void ItemView::AddImage(SceneObject& object) {
  const PictureItem* item = PictureOf(item_);
  auto& image = object.Add<Image>();
  image.Set(item->Name().toStdString());
  image.SetColour(FromQt(item->Tint()));
  image.SetFill(item->Fill());
}

void ItemView::AddButton(SceneObject& object) {
  auto* item = As<ButtonItem>();
  auto& button = object.Add<Button>();
  button.SetInteractable(item->IsInteractable());
  const Handle<Button> handle(button);
  QObject::connect(item, &ButtonItem::tapped, item, [handle] {
    if (handle) handle->Tap();
  });
  QObject::connect(item, &ButtonItem::down, item, [handle] {
    if (handle && handle->IsInteractable()) handle->OnPointerDown.Raise();
  });
  QObject::connect(item, &ButtonItem::up, item, [handle] {
    if (handle) handle->OnPointerUp.Raise();
  });
  QObject::connect(item, &ButtonItem::dragged, item, [handle](double x, double y) {
    if (handle && handle->IsInteractable()) handle->OnDrag.Raise({x, y});
  });
}

void ItemView::AddSlider(SceneObject& object) {
  auto* item = As<SliderItem>();
  auto& slider = object.Add<Slider>();
  slider.SetWholeSteps(item->wholeSteps);
  slider.SetRange(item->lowest, item->highest);
  slider.Set(item->Value());
  const Handle<Slider> handle(slider);
  QObject::connect(item, &SliderItem::ValueChanged, item, [handle, item] {
    if (handle) handle->Set(item->Value());
  });
  QObject::connect(item, &SliderItem::released, item, [handle] {
    if (handle) handle->OnRelease.Raise();
  });
}

void ItemView::AddScrollView(SceneObject& object) {
  auto* item = As<QQuickFlickable>();
  const Handle<ScrollView> scroll(object.Add<ScrollView>());
  const auto tell = [this, scroll, item] {
    if (!scroll || isScrollingFromCode_) return;
    const double wayX = item->contentWidth() - item->width(), wayY = item->contentHeight() - item->height();
    isScrollingFromCode_ = true;  // what the player scrolled must not be sent back, or it would stutter
    scroll->SetPosition({wayX > 0 ? item->contentX() / wayX : 0, wayY > 0 ? 1 - item->contentY() / wayY : 1});
    isScrollingFromCode_ = false;
  };
  QObject::connect(item, &QQuickFlickable::contentXChanged, item, tell);
  QObject::connect(item, &QQuickFlickable::contentYChanged, item, tell);
}

void ItemView::AddInputField(SceneObject& object) {
  auto* item = As<QQuickTextInput>();
  item->setFont(GameFonts::Get(item->font().pixelSize(), /*isBody=*/true));
  auto& field = object.Add<InputField>();
  field.Set(item->text().toStdString());
  field.SetLimit(item->maxLength() == kUnlimited ? 0 : item->maxLength());
  const Handle<InputField> handle(field);
  QObject::connect(item, &QQuickTextInput::textChanged, item, [handle, item] {
    if (handle) handle->Set(item->text().toStdString());
  });
  QObject::connect(item, &QQuickTextInput::accepted, item, [handle] {
    if (handle) handle->OnSubmit.Raise();
  });
}

void ItemView::OnChanged(SceneObject& object) {
  if (!item_) return;
  item_->setVisible(object.IsActiveSelf());
  item_->setOpacity(opacity_ * object.Opacity());
  item_->setRotation(rotation_ + object.Rotation());
  const Vec2 scale = object.Scale();
  item_->setScale(scale_ * scale.x);
  const double stretch = scale.x != 0 ? scale.y / scale.x : 1;
  if (!placement_) {
    if (object.Position() == Vec2() && stretch == 1) return;
    placement_ = new Placement(item_);
    placement_->appendToItem(item_);
  }
  placement_->Set(object.Position(), stretch, *item_);
}

void ItemView::OnTreeChanged(SceneObject& object) {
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

  // Drawn after the sibling before it or, as the first one, before the next; items without a name keep
  // their places.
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
  return item_ ? Vec2{item_->width(), item_->height()} : Vec2();
}

void ItemView::SetSize(Vec2 size) {
  if (item_) item_->setSize({size.x, size.y});
}

void ItemView::Show(const Text& text) {
  auto* item = As<TextItem>();
  if (!item) return;
  item->SetText(ToQt(text.Get()));
  if (const QColor colour = ToQt(text.GetColour()); colour != item->Tint()) {
    item->setProperty("lowerColor", QColor());  // the layout's run of colours ends with its own colour
    item->SetTint(colour);
  }
  item->SetVisibleCharacters(text.VisibleCharacters());
}

void ItemView::Show(const Image& image) {
  PictureItem* item = PictureOf(item_);
  if (!item) return;
  item->SetName(ToQt(image.Get()));
  item->SetTint(ToQt(image.GetColour()));
  item->SetFill(image.Fill());
}

void ItemView::Show(const Button& button) {
  if (auto* item = As<ButtonItem>()) item->SetInteractable(button.IsInteractable());
}

void ItemView::Show(const Slider& slider) {
  auto* item = As<SliderItem>();
  if (!item) return;
  item->setProperty("lowest", slider.Lowest());
  item->setProperty("highest", slider.Highest());
  item->SetValue(slider.Value());
}

void ItemView::Show(const ScrollView& scroll) {
  auto* item = As<QQuickFlickable>();
  if (!item) return;
  item->setInteractive(scroll.IsEnabled());
  if (isScrollingFromCode_) return;
  LayOut();
  const Vec2 at = scroll.Position();
  isScrollingFromCode_ = true;
  item->setContentX(std::max(0., item->contentWidth() - item->width()) * at.x);
  item->setContentY(std::max(0., item->contentHeight() - item->height()) * (1 - at.y));
  isScrollingFromCode_ = false;
}

void ItemView::Show(const InputField& field) {
  auto* item = As<QQuickTextInput>();
  if (!item) return;
  item->setMaxLength(field.Limit() > 0 ? field.Limit() : kUnlimited);
  if (item->text() != ToQt(field.Get())) item->setText(ToQt(field.Get()));
}

void ItemView::ActivateInput() {
  if (item_) item_->forceActiveFocus();
}

Vec2 ItemView::ScrollContentSize() const {
  const auto* item = As<QQuickFlickable>();
  return item ? Vec2{item->contentWidth(), item->contentHeight()} : Vec2();
}

Vec2 ItemView::PlaceInContent(const SceneObject& object) const {
  auto* item = As<QQuickFlickable>();
  QQuickItem* child = ItemOf(&object);
  if (!item || !child) return {};
  const QPointF place = child->mapToItem(item->contentItem(), QPointF());
  return {place.x(), place.y()};
}

Vec2 ItemView::PreferredTextSize() const {
  auto* item = As<TextItem>();
  if (!item) return {};
  item->LayOut();
  return {item->implicitWidth(), item->implicitHeight()};
}

Vec2 ItemView::CanvasPlace() const {
  if (!item_ || !GameCanvas().screens) return {};
  const QPointF place = item_->mapToItem(GameCanvas().screens, QPointF());
  return {place.x(), place.y()};
}

void ItemView::LayOut() {
  if (item_) LayOutBelow(*item_);
}

QQuickItem* ItemOf(const SceneObject* object) {
  if (!object || !object->View()) return nullptr;
  const auto* view = dynamic_cast<const ItemView*>(object->View());
  return view ? view->Item() : nullptr;
}

}  // namespace Tessera
