import QtQuick
import Larkspire

Item {
    width: 222
    height: 222

    KitSlot {
        objectName: "Button_Info"
        width: 222
        groundName: "Set_Background"
        iconName: "Set_Item_Icon"
        frameName: "Set_Frame"
        amountName: "Set_Item_Amount"
        amountSample: "2000"
        doneName: "Get_Already"
    }
    Item {
        id: light

        objectName: "Get_Selected"
        visible: false
        anchors.fill: parent
        onVisibleChanged: if (visible) jumping.restart()

        Picture { anchors.centerIn: parent; width: 380; height: 380; picture: "Effect/Glow/Gold" }
        Picture { anchors.centerIn: parent; width: 242; height: 242; picture: "Kit/Slot_Ring" }
        NumberAnimation { id: jumping; target: light; property: "scale"; from: 1.25; to: 1; duration: 120; easing.type: Easing.OutBack }
    }
}
