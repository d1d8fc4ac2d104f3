import QtQuick
import Larkspire

Item {
    width: 240
    height: 190

    ButtonArea {
        id: go

        objectName: "Button_Go"
        anchors.fill: parent
        scale: pressed ? .95 : 1

        KitCard { anchors.fill: parent }
        Picture {
            objectName: "Set_Menu_Icon"
            anchors.horizontalCenter: parent.horizontalCenter
            y: 14
            width: 108
            height: 108
        }
        KitText {
            objectName: "Set_Menu_Text"
            sample: "World map"
            x: 8
            y: 126
            width: parent.width - 16
            height: 50
            align: Qt.AlignCenter
            shrink: true
            size: 30
        }
    }
}
