// Signs in with an account that the player has elsewhere.
import QtQuick
import Larkspire

KitButton {
    id: button

    property string sign

    width: 640
    height: 128
    size: 46

    Rectangle {
        x: 28
        y: button.pressed ? 28 : 20
        width: 76
        height: 76
        radius: 38
        color: button.interactable ? "#fffaf0" : "#d8d6e0"
        border.width: 4
        border.color: "#2a173d"

        Label {
            anchors.fill: parent
            text: button.sign
            align: Qt.AlignCenter
            size: button.sign.length > 1 ? 32 : 46
            color: "#5544a8"
            contour: 0
        }
    }
}
