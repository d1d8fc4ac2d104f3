import QtQuick
import Larkspire

Item {
    width: 808
    height: 124

    ButtonArea {
        id: slot
        objectName: "Button_Select_Server"
        anchors.fill: parent
    }
    Item {
        anchors.fill: parent
        scale: slot.pressed ? .98 : 1

        KitCard { anchors.fill: parent }
        KitCard { objectName: "Get_Last_Connect_Layer"; anchors.fill: parent; chosen: true }
        Picture {
            objectName: "Get_Default_Icon"
            x: 24
            y: 18
            width: 88
            height: 88
            picture: "Menu/Battle_Field"
        }
        Picture {
            objectName: "Get_Character"
            x: 20
            y: 14
            width: 96
            height: 96
            picture: "Menu/Skin"
        }
        KitText {
            objectName: "Set_Name"
            sample: "Greenglade"
            x: 138
            width: parent.width - 320
            height: parent.height
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 42
        }
        KitBadge {
            objectName: "Get_New_Icon"
            x: parent.width - width - 28
            y: 38
            width: 110
            height: 48
            text: "NEW"
        }
    }
}
