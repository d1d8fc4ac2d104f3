import QtQuick
import Larkspire

Item {
    width: 976
    height: 229

    KitDoor {
        objectName: "Content_Button"
        pictureName: "Set_Background"
        picture: "Content/Content_Dungeon"
        titleName: "Set_Name"
        titleSample: "Dungeons"
        lineName: "Set_Description"
        lineSample: "Stones and gems to grow with."

        Item {
            objectName: "Get_Lock_Panel"
            visible: false
            anchors.fill: parent

            Picture { anchors.fill: parent; anchors.margins: 5; picture: "Kit/Slot_Veil" }
            Picture { x: parent.width - 214; y: 36; width: 104; height: 104; picture: "Kit/Padlock" }
            Label {
                objectName: "Set_Lock_Level_Condition"
                sample: "Unlocks at stage 2-1."
                x: parent.width - 452
                y: 144
                width: 420
                height: 56
                align: Qt.AlignRight | Qt.AlignVCenter
                shrink: true
                size: 34
                color: "#ffe07a"
            }
        }
    }
}
