import QtQuick
import Larkspire

// The tip of its finger is its place. Near the right and lower edge it comes from the other side.
Item {
    id: pointer

    transform: Scale {
        xScale: pointer.x > 970 ? -1 : 1
        yScale: pointer.parent && pointer.y > pointer.parent.height - 160 ? -1 : 1
    }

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
