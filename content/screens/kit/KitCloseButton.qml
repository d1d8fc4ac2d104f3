// The red cross that closes a popup or a screen.
import QtQuick
import Larkspire

ButtonArea {
    id: button

    width: 96
    height: 96
    isCross: true

    Picture {
        anchors.centerIn: parent
        width: 76
        height: 76
        picture: button.pressed ? "Kit/Close_Pressed" : "Kit/Close"
    }
}
