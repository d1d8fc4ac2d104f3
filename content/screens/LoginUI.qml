import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    SlotParent {
        anchors.horizontalCenter: parent.horizontalCenter
        y: parent.height - 680
        width: 640
        height: implicitHeight
        columns: 1
        spacing: 22

        SignInButton { objectName: "Google_Login_Button"; colour: "Green"; sign: "G"; text: "Google Play" }
        SignInButton { objectName: "Facebook_Login_Button"; colour: "Blue"; sign: "f"; text: "Facebook" }
        SignInButton { objectName: "Apple_Login_Button"; colour: "Green"; sign: "A"; text: "Apple" }
        SignInButton { objectName: "Game_Center_Login_Button"; colour: "Blue"; sign: "GC"; text: "Game Center" }
        SignInButton { objectName: "Guest_Login_Button"; colour: "Yellow"; sign: "?"; text: "Guest" }
    }

    component SignInButton: KitButton {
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
}
