import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { objectName: "BlackWall" }
    KitMessage {
        KitButton { objectName: "Accept_Button"; labelName: "Set_Accept_Button"; sample: "Confirm"; anchors.horizontalCenter: parent.horizontalCenter; width: 340 }
    }
}
