// A button for one way to sign in. `sign` is a short text in the circle on its left.
import QtQuick
import Larkspire

KitButton {
    id: button

    property string sign

    width: 820
    height: 156
    size: 54

    Rectangle {
        x: 32
        y: button.pressed ? 34 : 26
        width: 92
        height: 92
        radius: 46
        color: button.interactable ? "#fffaf0" : "#d8d6e0"
        border.width: 4
        border.color: "#2a173d"

        Label {
            anchors.fill: parent
            text: button.sign
            align: Qt.AlignCenter
            size: button.sign.length > 1 ? 38 : 56
            color: "#5544a8"
            contour: 0
        }
    }
}
