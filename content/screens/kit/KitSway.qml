// Animates a property back and forth while it runs:
//   KitSway on scale { running: ring.visible; from: 1; to: 1.07; time: 260 }
import QtQuick

SequentialAnimation {
    id: sway

    property real from: 0
    property real to: 0
    property int time: 1000  // milliseconds in one direction

    loops: Animation.Infinite

    // Each step of an endless animation needs its `from`. Qt may skip steps while nothing is painted, and a step
    // without a `from` could then start at 0.
    NumberAnimation { from: sway.from; to: sway.to; duration: sway.time; easing.type: Easing.InOutSine }
    NumberAnimation { from: sway.to; to: sway.from; duration: sway.time; easing.type: Easing.InOutSine }
}
