import QtQuick
import Larkspire

// Lies on the widget that it points at, with the finger on its middle.
Item {
    id: pointer

    anchors.fill: parent

    Picture {
        x: pointer.width / 2 - 20
        width: 130
        height: 130
        picture: "Kit/Hand"

        SequentialAnimation on y {
            running: pointer.visible
            loops: Animation.Infinite
            NumberAnimation { from: pointer.height / 2; to: pointer.height / 2 + 24; duration: 300; easing.type: Easing.InOutSine }
            NumberAnimation { to: pointer.height / 2; duration: 300; easing.type: Easing.InOutSine }
        }
    }
}
