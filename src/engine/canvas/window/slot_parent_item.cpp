#include "engine/canvas/window/slot_parent_item.h"

#include <algorithm>
#include <vector>

#include "engine/qt_private/drawing.h"

namespace Tessera {

SlotParentItem::SlotParentItem(QQuickItem* parent) : QQuickItem(parent) {
  connect(this, &SlotParentItem::Changed, this, &QQuickItem::polish);
}

void SlotParentItem::itemChange(ItemChange change, const ItemChangeData& data) {
  QQuickItem::itemChange(change, data);
  if (change == ItemChildAddedChange) {
    connect(data.item, &QQuickItem::widthChanged, this, &QQuickItem::polish);
    connect(data.item, &QQuickItem::heightChanged, this, &QQuickItem::polish);
    connect(data.item, &QQuickItem::visibleChanged, this, &QQuickItem::polish);
  }
  if (change == ItemChildRemovedChange) data.item->disconnect(this);
  if (change == ItemChildAddedChange || change == ItemChildRemovedChange || change == ItemVisibleHasChanged)
    polish();
}

void SlotParentItem::geometryChange(const QRectF& now, const QRectF& before) {
  QQuickItem::geometryChange(now, before);
  if (now.width() != before.width()) polish();
}

void SlotParentItem::updatePolish() {
  if (isVisible()) LayOut();
}

void SlotParentItem::LayOut() {
  std::vector<QQuickItem*> line;
  double y = padding_, widest = 0;
  const double room = width() - 2 * padding_;
  const double lineSpacing = lineSpacing_ < 0 ? spacing_ : lineSpacing_;
  double lineWidth = 0;
  const auto endLine = [&] {
    if (line.empty()) return;
    double x = padding_ + (isCentred_ ? std::max(0., (room - lineWidth) / 2) : 0), height = 0;
    for (QQuickItem* child : line) {
      child->setPosition({x, y});
      x += child->width() + spacing_;
      height = std::max(height, child->height());
    }
    y += height + lineSpacing;
    widest = std::max(widest, lineWidth);
    line.clear();
    lineWidth = 0;
  };
  for (QQuickItem* child : childItems()) {
    // Don't use isVisible() here: it is false for every child while the whole screen is hidden.
    if (!IsSetVisible(*child)) continue;
    const double wider = lineWidth + (line.empty() ? 0 : spacing_) + child->width();
    if (columns_ > 0 ? int(line.size()) == columns_ : wider > room + .5) endLine();
    lineWidth += (line.empty() ? 0 : spacing_) + child->width();
    line.push_back(child);
  }
  endLine();
  const bool isEmpty = y == padding_;
  setImplicitSize(widest + 2 * padding_, isEmpty ? 2 * padding_ : y - lineSpacing + padding_);
}

}  // namespace Tessera
