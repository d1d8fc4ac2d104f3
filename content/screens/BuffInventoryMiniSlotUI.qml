// A blessing in the small list: bright while it is active, otherwise dim.
import QtQuick
import Larkspire

Item {
    width: 106
    height: 118

    ButtonArea {
        id: button

        objectName: "Button_Inventory"
        anchors.fill: parent

        Picture {
            id: active

            objectName: "Get_Active_Buff"
            visible: false
            x: -17
            y: -30
            width: 140
            height: 140
            picture: "Effect/Glow/Gold"
        }
        Picture {
            objectName: "Set_Icon"
            x: 15
            y: 2
            width: 76
            height: 76
            opacity: active.visible ? 1 : .72
            scale: button.pressed ? .88 : 1
            picture: "Items/Item_Buff"
        }
        Label {
            objectName: "Set_Count"
            sample: "59:12"
            y: 46
            width: parent.width
            height: 36
            align: Qt.AlignCenter
            size: 30
            color: "#fff6b0"
            lowerColor: "#ffb01f"
        }
        Label {
            objectName: "Set_Name"
            sample: "Attack"
            y: 80
            width: parent.width
            height: 34
            align: Qt.AlignCenter
            shrink: true
            size: 25
        }
    }
}
