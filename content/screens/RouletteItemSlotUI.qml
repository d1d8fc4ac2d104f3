// A slot of the roulette. It glows for a moment after the light has moved on.
import QtQuick
import Larkspire

Item {
    width: 192
    height: 192
    onParentChanged: if (parent) turned.rotation = -parent.rotation

    Item {
        id: turned

        anchors.fill: parent

        KitSlot {
            objectName: "Button_Item_Info"
            x: 4
            y: 4
            groundName: "Set_Background"
            iconName: "Set_Item_Icon"
            amountName: "Set_Item_Amount"
            amountSample: "300"
            doneName: "Get_Overlap"
        }
        Picture {
            id: trail

            anchors.centerIn: parent
            width: 300
            height: 300
            opacity: 0
            picture: "Effect/Glow/Gold"

            NumberAnimation { id: fading; target: trail; property: "opacity"; from: .8; to: 0; duration: 260 }
        }
        Item {
            objectName: "Get_Select"
            visible: false
            anchors.fill: parent
            onVisibleChanged: if (!visible) fading.restart()

            Picture { anchors.centerIn: parent; width: 330; height: 330; picture: "Effect/Glow/Gold" }
            Picture { anchors.centerIn: parent; width: 206; height: 206; picture: "Kit/Slot_Ring" }
        }
    }
}
