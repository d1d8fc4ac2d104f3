import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    Label {
        objectName: "Set_Lang_Login_UI_Choice"
        sample: "Choose how to sign in.\nPlayed before? Use the same account."
        x: 90
        y: buttons.y - 18 - height
        width: 900
        align: Qt.AlignHCenter
        shrink: true
        size: 42
        color: "#fff8d0"
    }
    SlotParent {
        id: buttons

        anchors.horizontalCenter: parent.horizontalCenter
        y: parent.height - 270 - height  // near the thumb, above the loading bar
        width: 820
        height: implicitHeight
        columns: 1
        spacing: 26

        KitSignInButton { objectName: "Google_Login_Button"; colour: "Green"; sign: "G"; text: "Google Play" }
        KitSignInButton { objectName: "Facebook_Login_Button"; colour: "Blue"; sign: "f"; text: "Facebook" }
        KitSignInButton { objectName: "Apple_Login_Button"; colour: "Green"; sign: "A"; text: "Apple" }
        KitSignInButton { objectName: "Game_Center_Login_Button"; colour: "Blue"; sign: "GC"; text: "Game Center" }
        KitSignInButton { objectName: "Guest_Login_Button"; colour: "Yellow"; sign: "?"; text: "Guest" }
    }
}
