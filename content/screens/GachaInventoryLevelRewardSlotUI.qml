import QtQuick
import Larkspire

// The reward of a summon level. It glows once it can be claimed.
Item {
    width: 280
    height: 268

    component Thing: Picture {
        property alias iconName: icon.objectName
        property alias amountName: amount.objectName
        property alias sample: amount.sample

        y: 78
        width: 124
        height: 124
        picture: "Slot/Grade_3"

        Picture { id: icon; anchors.fill: parent; anchors.margins: 12; picture: "Items/Item_Diamond" }
        Label {
            id: amount
            x: -8
            y: 112
            width: parent.width + 16
            height: 54
            align: Qt.AlignCenter
            shrink: true
            size: 38
        }
    }

    ButtonArea {
        objectName: "Button_Claim"
        anchors.fill: parent
        scale: pressed ? .95 : 1

        Picture { anchors.fill: parent; picture: "Kit/Card" }
        Item {
            objectName: "Get_Can_Claim_Panel"
            visible: false
            anchors.fill: parent

            Picture { anchors.fill: parent; picture: "Kit/Card_Chosen" }
            Picture { x: -20; y: -20; width: 320; height: 320; opacity: .9; picture: "Effect/Glow/Gold" }
        }
        Picture {
            x: 70
            y: 14
            width: 140
            height: 54
            picture: "Kit/Plaque_4"

            Label { objectName: "Set_Clear_Level"; sample: "2"; x: 6; width: parent.width - 12; height: 54; align: Qt.AlignCenter; shrink: true; size: 34 }
        }
        SlotParent {
            y: 78
            width: parent.width
            height: 180
            centred: true
            spacing: 8

            Thing { objectName: "Set_Item_Frame_1"; iconName: "Set_Item_Icon_1"; amountName: "Set_Item_Amount_1"; sample: "400" }
            Thing { objectName: "Set_Item_Frame_2"; iconName: "Set_Item_Icon_2"; amountName: "Set_Item_Amount_2"; sample: "1" }
        }
        Item {
            objectName: "Get_Lock"
            visible: false
            anchors.fill: parent

            Picture { anchors.fill: parent; opacity: .7; picture: "Kit/Card_Off" }
            Picture { anchors.centerIn: parent; width: 88; height: 88; picture: "Kit/Check" }
        }
    }
}
