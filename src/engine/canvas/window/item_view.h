// Joins an object of the interface with the item that shows it: what the game sets is seen, what the player
// does is told to the widgets.
#pragma once

#include <QPointer>
#include <QQuickItem>

#include "engine/canvas/layouts.h"
#include "engine/canvas/widget_view.h"
#include "engine/canvas/widgets.h"

namespace Tessera {

// The item that shows an object, for anything else that is to be drawn within it; nullptr without one.
QQuickItem* ItemOf(const SceneObject* object);

// The items that hold the screens of each layer; nullptr while there is no window.
struct CanvasItems {
  QQuickItem* screens = nullptr;
  QQuickItem* overlay = nullptr;
  QQuickItem* Of(CanvasLayer layer) const { return layer == CanvasLayer::Overlay ? overlay : screens; }
};
CanvasItems& GameCanvas();

class ItemView final : public WidgetView {
 public:
  // Gives the object the widgets that the item stands for and itself as its view.
  static void Attach(SceneObject& object, QQuickItem& item);
  ~ItemView() override;
  QQuickItem* Item() const { return item_; }

  void OnChanged(SceneObject& object) override;
  void OnTreeChanged(SceneObject& object) override;
  Vec2 Size() const override;
  void SetSize(Vec2 size) override;
  void Show(const Text& text) override;
  void Show(const Image& image) override;
  void Show(const Button& button) override;
  void Show(const Slider& slider) override;
  void Show(const ScrollView& scroll) override;
  void Show(const InputField& field) override;
  void ActivateInput() override;
  Vec2 ScrollContentSize() const override;
  Vec2 PlaceInContent(const SceneObject& object) const override;
  Vec2 PreferredTextSize() const override;
  Vec2 CanvasPlace() const override;
  void LayOut() override;

 private:
  class Placement;
  ItemView(SceneObject& object, QQuickItem& item);
  template <class Item>
  Item* As() const {
    return qobject_cast<Item*>(item_.data());
  }
  void AddText(SceneObject& object);
  void AddImage(SceneObject& object);
  void AddButton(SceneObject& object);
  void AddSlider(SceneObject& object);
  void AddScrollView(SceneObject& object);
  void AddInputField(SceneObject& object);

  SceneObject& object_;
  QPointer<QQuickItem> item_;
  Placement* placement_ = nullptr;     // belongs to the item; made when the object first leaves its place
  double scale_, rotation_, opacity_;  // as the layout has them
  bool isScrollingFromCode_ = false;
};

}  // namespace Tessera
