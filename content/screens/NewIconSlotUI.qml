import QtQuick
import Larkspire

Item {
    id: screen

    anchors.fill: parent

    KitBadge {
        id: dot

        visible: !(screen.parent?.isOpen ?? false)  // what asks for attention there is seen in the menu itself
        x: parent.width - 34
        y: -10
        width: 40
        height: 40

        // Catches the eye when it comes, and rests then.
        SequentialAnimation on scale {
            running: dot.visible
            loops: 3
            NumberAnimation { to: 1.15; duration: 420; easing.type: Easing.InOutSine }
            NumberAnimation { to: 1; duration: 420; easing.type: Easing.InOutSine }
        }
    }
}
