// Ignores taps that the player didn't mean. For example, one tap too many on a window that closes would press
// the button below it. Two principles decide:
// - Nothing counts that the player can't have seen yet. For example, the button is still covered by a window,
//   or its action has just changed (`Button::MarkActionChanged`).
// - A quick series of taps at one place belongs to the button on which it began. A button that appears there
//   later ignores taps for a moment, and longer if the player keeps tapping or its action is irreversible.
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
