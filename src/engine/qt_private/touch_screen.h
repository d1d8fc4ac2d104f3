// A simulated touch screen, for input that the program itself creates.
#pragma once

#include <QEventPoint>

class QQuickWindow;

namespace Tessera {

// Presses, moves or lifts one finger; the others stay where they are. The window receives the event at once.
void SendTouch(QQuickWindow& window, int finger, QEventPoint::State change, QPointF place);

}  // namespace Tessera
