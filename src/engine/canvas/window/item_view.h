// Joins an object of the interface with the item that shows it: what the game sets is seen, what the player
// does is told to the widgets. Items take ten times the memory of their objects, so those of a closed screen
// go after a while; the objects stay, and new items come when something is seen or measured again.
#pragma once

#include <QColor>
#include <QPointer>
#include <QQuickItem>
#include <limits>
#include <memory>
#include <string>
#include <vector>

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
  std::vector<QPointer<const QQuickItem>> newParts;  // of open screens, which are seen as a whole
  bool isPartMissing = false;                        // until they are there, the last picture stays
  // What has changed since then, by the game's real time, is in no picture that has reached the screen.
  double seenUntil = std::numeric_limits<double>::infinity();
  QQuickItem* Of(CanvasLayer layer) const { return layer == CanvasLayer::Overlay ? overlay : screens; }
};
CanvasItems& GameCanvas();

Colour FromQt(const QColor& colour);

class LayoutBuilder;

// Where the items of an object and of those that were made with it come from.
struct LayoutSource {
  LayoutBuilder& builder;
  std::string name;
  std::vector<Handle<SceneObject>> objects;  // in the order of the layout's parts
  CanvasLayer layer = CanvasLayer::Screens;
};

class ItemView final : public WidgetView {
 public:
  explicit ItemView(SceneObject& object) : object_(object) {}
  ~ItemView() override;
  static ItemView* Of(const SceneObject* object);
  QQuickItem* Item() const { return item_; }

  // For an object with which a layout begins; nullptr for all others.
  LayoutSource* Source() const { return source_.get(); }
  void SetSource(LayoutSource source) { source_ = std::make_unique<LayoutSource>(std::move(source)); }

  // Other layouts have their place within the object and come when it is seen.
  void ExpectEntries();
  // Makes the item, and those around it, if they aren't there.
  void BringItem() const;
  // The same if the object would be seen now.
  void BringMissedItem() const;
  void Join(QQuickItem& item);
  // Shows on a new item what the game has changed since the object was made.
  void ShowAgain();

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
  Vec2 ScrollContentSize() const override;
  Vec2 PlaceInContent(const SceneObject& object) const override;
  Vec2 CanvasPlace() const override;
  void LayOut() override;
  void ShowAsWhole() override;
  void Focus() override;

 private:
  class Placement;
  template <class Item>
  Item* As() const {
    return qobject_cast<Item*>(item_.data());
  }
  void ListenToText();
  void ListenToButton();
  void ListenToSlider();
  void ListenToScrollView();
  void ListenToInputField();
  void BringItemsBelow() const;
  void ListenToShowing();
  void OnItemShown();

  // What the game has changed.
  enum Told : unsigned char {
    kPlace = 1,
    kTree = 2,
    kText = 4,
    kImage = 8,
    kButton = 16,
    kSlider = 32,
    kScroll = 64,
    kInput = 128
  };
  template <class Widget>
  void ShowAgain(Told told);

  SceneObject& object_;
  QPointer<QQuickItem> item_;
  std::unique_ptr<LayoutSource> source_;
  QPointer<Placement> placement_;  // belongs to the item; made when the object first leaves its place
  double scale_ = 1, rotation_ = 0, opacity_ = 1;  // as the layout has them
  bool isScrollingFromCode_ = false, hasEntries_ = false;
  unsigned char told_ = 0;
};

}  // namespace Tessera
