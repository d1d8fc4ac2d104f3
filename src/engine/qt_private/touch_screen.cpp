#include "engine/qt_private/touch_screen.h"

#include <private/qhighdpiscaling_p.h>
#include <qpa/qwindowsysteminterface.h>

#include <QPointingDevice>
#include <QQuickWindow>
#include <map>

#include "engine/clock.h"

namespace Tessera {

namespace {

const QPointingDevice& Device() {
  static const QPointingDevice* const only = [] {
    auto* device =
        new QPointingDevice("Hand", 1, QInputDevice::DeviceType::TouchScreen,
                            QPointingDevice::PointerType::Finger, QInputDevice::Capability::Position, 10, 0);
    QWindowSystemInterface::registerInputDevice(device);
    return device;
  }();
  return *only;
}

}  // namespace

void SendTouch(QQuickWindow& window, int finger, QEventPoint::State change, QPointF place) {
  static std::map<int, QPointF> down;
  down[finger] = place;
  QList<QWindowSystemInterface::TouchPoint> points;
  for (const auto& [id, at] : down) {
    QWindowSystemInterface::TouchPoint point;
    point.id = id;
    point.state = id == finger ? change : QEventPoint::Stationary;
    point.area.moveCenter(QHighDpi::toNativePixels(window.mapToGlobal(at), &window));
    points.append(point);
  }
  if (change == QEventPoint::Released) down.erase(finger);
  const ulong now = ulong(GameClock().RealTime() * 1000) + 1;  // 0 would mean that the time is unknown
  using Delivery = QWindowSystemInterface::SynchronousDelivery;
  QWindowSystemInterface::handleTouchEvent<Delivery>(&window, now, &Device(), points);
}

}  // namespace Tessera
