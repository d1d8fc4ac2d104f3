// Darkens the game behind a popup and receives the taps beside the popup.
import QtQuick
import Larkspire

ButtonArea {
    property alias colour: ground.color

    width: 1080
    height: parent ? parent.height : 1920

    Rectangle {
        id: ground
        anchors.fill: parent
        color: "#cc281a5c"
    }
}
