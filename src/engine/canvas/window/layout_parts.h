// The named items of a layout, as the game's objects begin. Each layout is read once; the objects of all its
// copies are made from these parts, without items.
#pragma once

#include <functional>
#include <string>
#include <vector>

class QQuickItem;

namespace Tessera {

class SceneObject;

struct LayoutPart {
  std::string name;
  size_t parent;  // its place in the list, where the layout itself comes first
  bool isActive;
  std::function<void(SceneObject&)> addWidgets;  // with the state that the layout gives them
};

std::vector<LayoutPart> ReadParts(QQuickItem& layout);
// The items of the same parts, in the same order.
std::vector<QQuickItem*> ItemsOfParts(QQuickItem& layout);

// What a button shows counts as its own picture.
class PictureItem;
PictureItem* PictureOf(QQuickItem* item);

}  // namespace Tessera
