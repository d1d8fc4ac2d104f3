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

        KitSignInButton { objectName: "Google_Login_Button"; colour: "Green"; sign: "G"; text: "Google Play" }
        KitSignInButton { objectName: "Facebook_Login_Button"; colour: "Blue"; sign: "f"; text: "Facebook" }
        KitSignInButton { objectName: "Apple_Login_Button"; colour: "Green"; sign: "A"; text: "Apple" }
        KitSignInButton { objectName: "Game_Center_Login_Button"; colour: "Blue"; sign: "GC"; text: "Game Center" }
        KitSignInButton { objectName: "Guest_Login_Button"; colour: "Yellow"; sign: "?"; text: "Guest" }
    }
}
