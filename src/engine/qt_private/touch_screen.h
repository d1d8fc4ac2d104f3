// A touch screen that only the program itself touches.
#pragma once

#include <QEventPoint>

class QQuickWindow;

namespace Tessera {

// One finger comes down, moves or lifts; the others rest where they are. It arrives at once.
void SendTouch(QQuickWindow& window, int finger, QEventPoint::State change, QPointF place);

}  // namespace Tessera
