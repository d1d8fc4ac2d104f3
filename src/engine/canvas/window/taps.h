// The tap too many: where a window closes, whoever taps once too often would press what lay below it. A
// button that has come into reach at the place of the last tap, that lay below what has just closed by
// itself, or that has become another one (`Button::BecomeAnother`), hears nothing for a moment. Nor does one
// over which something has opened since the finger came down, or that no picture has shown yet. So no screen
// has to think of it.
#pragma once

#include <QPointF>

class QPointerEvent;

namespace Tessera {

class Button;
class ButtonItem;

// For each touch of the window, before anything hears it.
void OnFinger(const QPointerEvent& event);

// Asked once for each tap, with its place on the canvas. The same button may be tapped as fast as one can.
bool IsTapTooMany(const Button& button, ButtonItem& item, QPointF place);

// For each button that is hidden, and before that for one that a finger holds.
void OnButtonGone(const ButtonItem& item, bool isHeld = false);

}  // namespace Tessera
