// A blessing. Its place in the list decides the colour of its background.
import QtQuick
import Larkspire

Item {
    id: slot

    readonly property int place: parent ? Array.prototype.indexOf.call(parent.children, slot) : 0

    width: 300
    height: 710

    Picture { anchors.fill: parent; picture: "Kit/Stage_" + [6, 5, 3, 4, 2][Math.max(0, slot.place) % 5] }
    Picture { x: -20; y: -40; width: 340; height: 340; opacity: active.visible ? 1 : .5; picture: "Effect/Glow/Gold" }
    Picture { objectName: "Set_Buff_Icon"; x: 45; y: 24; width: 210; height: 210; picture: "Items/Item_Buff" }
    Item {
        id: active

        objectName: "Get_Active_Buff"
        visible: false
        anchors.fill: parent

        Picture { anchors.fill: parent; anchors.margins: -7; picture: "Kit/Slot_Ring" }
        Picture { x: parent.width - 74; y: -8; width: 72; height: 64; picture: "Kit/Worn" }
    }
    Label {
        objectName: "Set_Remain_Time"
        sample: "59:12"
        y: 178
        width: parent.width
        height: 64
        align: Qt.AlignCenter
        size: 52
    }
    Label {
        objectName: "Set_Buff_Effect"
        sample: "200%"
        x: 10
        y: 246
        width: parent.width - 20
        height: 92
        align: Qt.AlignCenter
        shrink: true
        size: 78
        color: "#fff6b0"
        lowerColor: "#ffb01f"
    }
    Label {
        objectName: "Set_Buff_Description"
        sample: "Raises your attack for a while."
        x: 18
        y: 340
        width: parent.width - 36
        height: 122
        align: Qt.AlignCenter
        wrap: true
        shrink: true
        size: 32
    }
    Label {
        objectName: "Set_Duration_Time"
        sample: "1 h"
        x: 18
        y: 466
        width: parent.width - 36
        height: 52
        align: Qt.AlignCenter
        shrink: true
        size: 40
        color: "#ffe9a0"
    }
    KitButton {
        id: ad

        objectName: "Ad_Button"
        colour: active.visible ? "Grey" : "Green"
        x: 18
        y: 524
        width: parent.width - 36
        height: 122

        Picture { anchors.horizontalCenter: parent.horizontalCenter; y: ad.pressed ? 18 : 10; width: 88; height: 88; picture: "Menu/Ad" }
    }
    Label {
        objectName: "Set_Daily_Limit"
        sample: "Today: 0/3"
        x: 18
        y: 648
        width: parent.width - 36
        height: 48
        align: Qt.AlignCenter
        shrink: true
        size: 32
    }
}
