// Uses private functions of Qt to control how a window's items are laid out, painted and animated.
#pragma once

#include <vector>

class QQuickItem;
class QQuickWindow;

namespace Tessera {

// Whether the item itself is set to visible, even if one of its parents is hidden.
bool IsSetVisible(const QQuickItem& item);
// An item that isn't drawn is left out of rendering with all its children, but still counts as visible.
bool IsDrawn(const QQuickItem& item);
void SetDrawn(QQuickItem& item, bool isDrawn);

// Whether anything visible has changed since the last frame.
bool HasVisibleChange(const QQuickWindow& window);
// Returns the items that have changed since the last call, for a window that renders nothing.
std::vector<QQuickItem*> TakeChanges(QQuickWindow& window);
// Lays out all items that are waiting for it, such as texts and lists, as Qt does before each frame.
void PlaceItems(QQuickWindow& window);
// Advances interface animations by `seconds`, however much time has passed: for simulated players, who play
// faster than real time.
void MoveAnimations(double seconds);
// Uninstalls Qt's own animation driver, so that another one can be installed.
void StopDrivingAnimations();

}  // namespace Tessera
