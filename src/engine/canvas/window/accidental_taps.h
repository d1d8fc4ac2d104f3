// Ignores taps that the player didn't mean. For example, one tap too many on a window that closes would press
// the button below it. A button ignores taps for a moment if, for example,
// - it has just appeared at the place of the last tap,
// - it was below a window that has just closed by itself, or
// - its action has changed (`Button::MarkActionChanged`).
// It also ignores a tap if a window has opened over it, or if the player can't have seen it yet.
#pragma once

#include <QPointF>

class QPointerEvent;

namespace Tessera {

class Button;
class ButtonItem;

// Call for each touch of the window, before any item receives it.
void OnFinger(const QPointerEvent& event);

// Whether to ignore a tap. Call once for each tap, with its place on the canvas. Quick taps on the same
// button normally count, unless its action changes.
bool IsAccidentalTap(const Button& button, ButtonItem& item, QPointF place);

// Call for each button that is hidden. If a finger still holds the button, call this twice, the first time
// with `isHeld`.
void OnButtonHidden(const ButtonItem& item, bool isHeld = false);

}  // namespace Tessera
