// The tap too many: where a window closes, whoever taps once too often would press what lay below it. A
// button that has come into reach at the place of the last tap hears nothing for a moment, so no screen has
// to think of it.
#pragma once

#include <QPointF>

namespace Tessera {

class ButtonItem;

// Asked once for each tap, with its place on the canvas. The same button may be tapped as fast as one can.
bool IsTapTooMany(ButtonItem& button, QPointF place);

}  // namespace Tessera
