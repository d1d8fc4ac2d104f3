#include "engine/canvas/window/frame_pacer.h"

#include <QEvent>
#include <QQuickWindow>

#include "engine/qt_private/drawing.h"

namespace Tessera {

FramePacer::FramePacer(QQuickWindow& window) : window_(window) {
  // Draw() advances the animations instead of Qt's own driver.
  StopDrivingAnimations();
  animations_.install();
  window_.installEventFilter(this);
  const auto tell = [this](bool isDrawing) { return [this, isDrawing] { isDrawing_ = isDrawing; }; };
  connect(&window_, &QQuickWindow::beforeFrameBegin, this, tell(true), Qt::DirectConnection);
  connect(&window_, &QQuickWindow::afterFrameEnd, this, tell(false), Qt::DirectConnection);
}

bool FramePacer::eventFilter(QObject*, QEvent* event) {
  return event->type() == QEvent::UpdateRequest;
}

void FramePacer::Draw() {
  if (animations_.isRunning()) animations_.advance();
  if (!HasVisibleChange(window_)) return;
  QEvent request(QEvent::UpdateRequest);
  static_cast<QObject&>(window_).event(&request);  // bypasses eventFilter, which blocks all other requests
}

}  // namespace Tessera
