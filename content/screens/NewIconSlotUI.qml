import QtQuick
import Larkspire

Item {
    id: screen

    anchors.fill: parent

    KitBadge {
        id: dot

        visible: !(screen.parent?.isOpen ?? false)  // hidden while the menu of the marked button is open
        x: parent.width - 34 - (screen.parent?.dotMargin ?? 0)
        y: -10
        width: 40
        height: 40

        // Pulses a few times when it appears.
        SequentialAnimation on scale {
            running: dot.visible
            loops: 3
            NumberAnimation { to: 1.15; duration: 420; easing.type: Easing.InOutSine }
            NumberAnimation { to: 1; duration: 420; easing.type: Easing.InOutSine }
        }
    }
}
