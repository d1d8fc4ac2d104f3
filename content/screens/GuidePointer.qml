import QtQuick
import Larkspire

// The tip of its finger is its place.
Item {
    id: pointer

    Picture {
        x: -20
        width: 130
        height: 130
        picture: "Kit/Hand"

        SequentialAnimation on y {
            running: pointer.visible
            loops: Animation.Infinite
            NumberAnimation { from: 0; to: 24; duration: 300; easing.type: Easing.InOutSine }
            NumberAnimation { to: 0; duration: 300; easing.type: Easing.InOutSine }
        }
    }
}
