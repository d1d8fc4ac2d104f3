// The named items of a layout with their initial state. Each layout is read only once. Afterwards, its
// objects can be created from these parts any number of times, without creating the items.
#pragma once

#include <functional>
#include <string>
#include <vector>

class QQuickItem;

namespace Tessera {

class SceneObject;

struct LayoutPart {
  std::string name;
  size_t parent;  // index of the parent among the parts; the layout itself is part 0
  bool isActive;
  std::function<void(SceneObject&)> addWidgets;  // with their state in the layout
};

std::vector<LayoutPart> ReadParts(QQuickItem& layout);
// Returns the items of a layout in the order of ReadParts.
std::vector<QQuickItem*> ItemsOfParts(QQuickItem& layout);

}  // namespace Tessera
