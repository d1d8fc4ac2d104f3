import QtQuick
import Larkspire

Item {
    width: 282
    height: 222

    ButtonArea {
        objectName: "Button_Go"
        anchors.fill: parent
        scale: pressed ? .95 : 1

        KitCard { anchors.fill: parent }
        Picture {
            objectName: "Set_Menu_Icon"
            anchors.horizontalCenter: parent.horizontalCenter
            y: 14
            width: 136
            height: 136
        }
        KitText {
            objectName: "Set_Menu_Text"
            sample: "World map"
            x: 8
            y: 154
            width: parent.width - 16
            height: 54
            align: Qt.AlignCenter
            shrink: true
            size: 34
        }
    }
}
