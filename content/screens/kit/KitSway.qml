// There and back for as long as it runs: `KitSway on scale { running: ring.visible; from: 1; to: 1.07; time: 260 }`.
import QtQuick

SequentialAnimation {
    id: sway

    property real from: 0
    property real to: 0
    property int time: 1000  // one way

    loops: Animation.Infinite

    // Each step of an endless motion needs its `from`: while nothing is drawn, Qt may skip a step, and the next one would
    // begin at 0.
    NumberAnimation { from: sway.from; to: sway.to; duration: sway.time; easing.type: Easing.InOutSine }
    NumberAnimation { from: sway.to; to: sway.from; duration: sway.time; easing.type: Easing.InOutSine }
}
