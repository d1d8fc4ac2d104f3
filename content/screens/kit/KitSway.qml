// There and back for as long as it runs: `KitSway on scale { running: ring.visible; from: 1; to: 1.07; time: 260 }`.
import QtQuick

SequentialAnimation {
    id: sway

    property real from: 0
    property real to: 0
    property int time: 1000  // one way

    loops: Animation.Infinite

    // Each way says where it begins, as all that plays for ever has to: while nothing is drawn, Qt may leap over the one
    // before, and would begin at 0.
    NumberAnimation { from: sway.from; to: sway.to; duration: sway.time; easing.type: Easing.InOutSine }
    NumberAnimation { from: sway.to; to: sway.from; duration: sway.time; easing.type: Easing.InOutSine }
}
