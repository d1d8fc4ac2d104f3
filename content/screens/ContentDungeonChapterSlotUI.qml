import QtQuick
import Larkspire

// A chapter of a dungeon. The first in the list is the highest that the player can play, and larger than the others.
Picture {
    id: chapter

    readonly property bool isFirst: parent !== null && parent.children[0] === chapter

    width: 976
    height: isFirst ? 196 : 120
    picture: isFirst ? "Kit/Card_Chosen" : "Kit/Card"

    Label {
        objectName: "Set_Chapter_Name"
        sample: "Chapter 12"
        x: 30
        width: 300
        height: parent.height
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: chapter.isFirst ? 52 : 38
        body: true
        color: "#4a3566"
    }
    SlotParent {
        objectName: "Slot_Content_Reward"
        x: 344
        y: chapter.isFirst ? 22 : 10
        width: 320
        height: parent.height - 2 * y
        spacing: 10
    }
    Item {
        id: cleared

        objectName: "Get_Clear"
        visible: false
        x: 500
        width: 190
        height: parent.height

        Picture { anchors.verticalCenter: parent.verticalCenter; width: 50; height: 45; picture: "Kit/Worn" }
        Label {
            objectName: "Set_Lang_Content_Dungeon_UI_Get_Clear"
            sample: "Cleared"
            x: 56
            width: 134
            height: parent.height
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 30
            body: true
            color: "#227a27"
        }
    }
    KitButton {
        objectName: "Button_Dungeon_Play"
        x: chapter.width - width - 16
        y: chapter.isFirst ? 18 : 12
        width: chapter.isFirst ? 266 : 210
        height: parent.height - 2 * y
        colour: cleared.visible ? "Blue" : "Yellow"
        labelName: "Set_Lang_Content_Dungeon_UI_Button_Dungeon_Play"
        sample: "Fight"
        size: chapter.isFirst ? 60 : 36
    }
}
