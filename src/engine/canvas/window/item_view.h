// Connects an object of the interface with the item that displays it: the item shows what the game sets, and
// the object's widgets are notified of the player's input. Items take much more memory than their objects, so
// those of a closed screen are deleted after a while. The objects stay, and get new items when they are shown
// or measured again.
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

// Returns the item that displays an object, or nullptr if there is none.
QQuickItem* ItemOf(const SceneObject* object);

// The items that hold the screens of each layer (nullptr while there is no window), and what the player can't
// see yet.
struct CanvasItems {
  QQuickItem* screens = nullptr;
  QQuickItem* overlay = nullptr;
  std::vector<QPointer<const QQuickItem>> newParts;  // parts that may lack pictures, see ShowAsWhole
  bool isPartMissing = false;                        // new parts are still loading; the last frame stays
  // Changes after this time (in the game's real time) may not be on the screen yet.
  double seenUntil = std::numeric_limits<double>::infinity();
  QQuickItem* Of(CanvasLayer layer) const { return layer == CanvasLayer::Overlay ? overlay : screens; }
};
CanvasItems& GameCanvas();

Colour FromQt(const QColor& colour);

class LayoutBuilder;

// The layout from which an object, and the objects that were created with it, get their items.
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

  // The layout whose root is this object; nullptr for all other objects.
  LayoutSource* Source() const { return source_.get(); }
  void SetSource(LayoutSource source) { source_ = std::make_unique<LayoutSource>(std::move(source)); }

  // Call when other layouts are added below the object. Their items are created once the object is visible.
  void ExpectEntries();
  // Creates the item, and those of its parents, if they don't exist.
  void EnsureItem() const;
  // Calls EnsureItem if the object is the root of a layout and would be visible now.
  void EnsureItemIfVisible() const;
  void Join(QQuickItem& item);
  // Call for a new item. Applies the changes that the game made before the item existed, see `told_`.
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

  // Flags for the kinds of changes that the game has made to the object. ShowAgain() repeats these changes.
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
  QPointer<Placement> placement_;  // owned by the item; created when the object is first moved or stretched
  double scale_ = 1, rotation_ = 0, opacity_ = 1;  // as set in the layout
  bool isScrollingFromCode_ = false, hasEntries_ = false;
  unsigned char told_ = 0;
};

}  // namespace Tessera
