import QtQuick
import Larkspire

Item {
    width: 176
    height: 176

    Picture { anchors.fill: parent; picture: "Kit/Slot_Empty" }
    Picture { objectName: "Set_Skill_Icon"; visible: false; picture: "Items/Item_Skill_Active_02"; anchors.fill: parent; anchors.margins: -6 }
    Label {
        objectName: "Set_Skill_Level"
        visible: false
        sample: "Lv.34"
        x: 8
        y: parent.height - 46
        width: parent.width - 16
        height: 46
        align: Qt.AlignCenter
        shrink: true
        size: 36
        color: "#fff8d0"
        lowerColor: "#ffb01f"
    }
    // A tap anywhere on the slot removes its skill, as the red cross in its corner suggests.
    ButtonArea {
        objectName: "Button_UnEquip"
        visible: false
        anchors.fill: parent

        Picture { x: parent.width - 46; y: -14; width: 60; height: 60; picture: parent.pressed ? "Kit/Close_Pressed" : "Kit/Close" }
    }
    Picture {
        objectName: "Get_Lock"
        visible: false
        anchors.fill: parent
        picture: "Kit/Slot_Veil"

        Picture { anchors.horizontalCenter: parent.horizontalCenter; y: 24; width: 76; height: 76; picture: "Kit/Padlock" }
        Label {
            objectName: "Set_Lock_Condition"
            sample: "Stage 2-10"
            x: 8
            y: 104
            width: parent.width - 16
            height: 56
            align: Qt.AlignCenter
            shrink: true
            size: 34
        }
    }
}
