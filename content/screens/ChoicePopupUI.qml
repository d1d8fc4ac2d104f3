import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall {}
    KitMessage {
        KitButton { objectName: "Cancel_Button"; labelName: "Set_Cancel_Button"; sample: "Close"; colour: "Blue"; width: parent.width / 2 - 12 }
        KitButton { objectName: "Accept_Button"; labelName: "Set_Accept_Button"; sample: "Confirm"; x: parent.width / 2 + 12; width: parent.width / 2 - 12 }
    }
}
