// What Qt's windows and items know of what is drawn, and tell only each other.
#pragma once

#include <vector>

class QQuickItem;
class QQuickWindow;

namespace Tessera {

// By itself, even while what lies around it is hidden.
bool IsSetVisible(const QQuickItem& item);
// An item that isn't drawn, nor any in it, still counts as visible.
bool IsDrawn(const QQuickItem& item);
void SetDrawn(QQuickItem& item, bool isDrawn);

// Whether anything has changed since the last picture that the next one would show.
bool HasVisibleChange(const QQuickWindow& window);
// The items that have changed since the last call, for a window that draws nothing.
std::vector<QQuickItem*> TakeChanges(QQuickWindow& window);
// Rows and columns, as before a picture.
void PlaceItems(QQuickWindow& window);
// What the player has done since the last picture arrives at once.
void DeliverTouches(QQuickWindow& window);
// Interface animations go on by so much, whatever time has passed: for players who are faster than it.
void MoveAnimations(double seconds);
// Whoever drives the animations now is free to let another do it.
void StopDrivingAnimations();

}  // namespace Tessera
