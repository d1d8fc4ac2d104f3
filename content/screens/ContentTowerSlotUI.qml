import QtQuick
import Larkspire

// A floor of the tower. The next one to play is lit; all others are closed, including the completed ones.
Item {
    width: 1040
    height: 325

    Picture { objectName: "Get_Open_Background"; anchors.fill: parent; stretched: true; picture: "Content/Tower_Open" }
    Picture { id: closed; objectName: "Get_Close_Background"; visible: false; anchors.fill: parent; stretched: true; picture: "Content/Tower_Closed" }

    Repeater {
        model: 3

        Picture { x: 136 + 170 * index; y: 252; width: 150; height: 34; stretched: true; visible: !closed.visible; picture: "Effect/Shadow" }
    }
    Picture { objectName: "Set_Monster_1"; x: 66; y: 4; width: 290; height: 290; picture: "Monster/Sheetsie" }
    Picture { objectName: "Set_Monster_2"; x: 236; y: 4; width: 290; height: 290; picture: "Monster/Wickling" }
    Picture { objectName: "Set_Monster_3"; x: 406; y: 4; width: 290; height: 290; picture: "Monster/Jackgrin" }

    KitGlass {
        id: floor

        objectName: "Get_Floor_Panel"
        x: 122
        y: 22
        width: 540
        height: 66

        Label {
            id: level

            objectName: "Set_Floor_Level"
            sample: "Floor 41"
            x: 20
            width: Math.min(implicitWidth, 200)
            height: parent.height
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 42
            color: "#fff2b0"
        }
        Label {
            objectName: "Set_Floor_Name"
            sample: "Cloakroom"
            x: level.x + level.width + 20
            width: parent.width - x - 16
            height: parent.height
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 32
            color: "#e4dcff"
        }
    }
    KitGlass {
        id: reward

        objectName: "Get_Reward_Panel"
        x: 688
        y: 22
        width: 232
        height: 84

        Picture { objectName: "Set_Reward_Icon"; x: 14; y: 8; width: 68; height: 68; picture: "Items/Item_Diamond" }
        Label {
            objectName: "Set_Reward_Amount"
            sample: "100"
            x: 90
            width: 130
            height: parent.height
            align: Qt.AlignCenter
            shrink: true
            size: 44
        }
    }
    // Tick for a completed floor. Only completed floors show a name but no reward.
    Picture { visible: floor.visible && !reward.visible; x: 760; y: 22; width: 110; height: 99; picture: "Kit/Worn" }
    KitButton {
        objectName: "Button_Challenge"
        x: 672
        y: 124
        width: 264
        height: 148
        colour: "Yellow"
        labelName: "Set_Lang_Tower_Slot_UI_Button_Challenge"
        sample: "Climb"
        size: 56
    }
}
