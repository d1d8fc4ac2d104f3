import QtQuick
import Larkspire

// A card of the ladder: it lies face down until its class is reached.
Item {
    id: slot

    width: 190
    height: 212

    Item {
        id: card

        anchors.fill: parent
        transform: Rotation { id: turn; origin.x: card.width / 2; origin.y: card.height / 2; axis { x: 0; y: 1; z: 0 } }

        Picture { objectName: "Set_Card_Ground"; anchors.fill: parent; picture: "Kit/Tile_2" }
        Picture { objectName: "Set_Card_Slot_Image"; x: 38; y: 30; width: 114; height: 114; picture: "Class/Card_Attack_4" }
        Label {
            objectName: "Set_Card_Stat_Explain"
            sample: "Attack 212%"
            x: 8
            y: 138
            width: parent.width - 16
            height: 66
            align: Qt.AlignCenter
            wrap: true
            shrink: true
            size: 29
        }
        // Covers what the card of another preset has left there.
        Item {
            objectName: "Get_Not_Setting"
            visible: false
            anchors.fill: parent

            Picture { anchors.fill: parent; picture: "Kit/Tile_1" }
            Picture { objectName: "Set_Class_Emblem"; x: 43; y: 36; width: 104; height: 104; opacity: .8; picture: "Class/Grade_1" }
            Label {
                objectName: "Set_Lang_Ability_Inventory_Class_Challenge_Slot_UI_Not_Setting"
                sample: "Blank card"
                x: 8
                y: 146
                width: parent.width - 16
                height: 50
                align: Qt.AlignCenter
                shrink: true
                size: 28
                color: "#d6ccff"
            }
        }
    }
    KitSparks { objectName: "Get_Card_Sparks"; x: 95; y: 86; reach: 100; onVisibleChanged: if (visible) turning.restart() }
    NumberAnimation { id: turning; target: turn; property: "angle"; from: 90; to: 0; duration: 220; easing.type: Easing.OutBack }

    ButtonArea {
        id: lockButton

        objectName: "Button_Upgrade_Lock"
        anchors.fill: parent

        Picture { x: parent.width - 50; y: -6; width: 56; height: 56; visible: !locked.visible && !closed.visible; opacity: .55; picture: "Kit/Padlock_Open" }
        Item {
            id: locked

            objectName: "Get_Card_Upgrade_Lock"
            visible: false
            anchors.fill: parent

            Picture { anchors.fill: parent; anchors.margins: -7; picture: "Kit/Slot_Ring" }
            Picture { x: parent.width - 54; y: -10; width: 64; height: 64; picture: "Kit/Padlock" }
        }
    }
    Label {
        objectName: "Set_Class_Title"
        sample: "Royal Knight"
        x: 10
        y: 5
        width: parent.width - 52
        height: 60
        align: Qt.AlignLeft | Qt.AlignTop
        wrap: true  // "Sovereign of the Sky"
        shrink: true
        size: 25
        color: "#fff8d0"
    }
    Picture {
        id: closed

        objectName: "Get_Lock"
        visible: false
        anchors.fill: parent
        picture: "Kit/Tile_1"

        ButtonArea { anchors.fill: parent }
        Picture { objectName: "Set_Closed_Emblem"; x: 38; y: 4; width: 114; height: 114; opacity: .5; picture: "Class/Grade_7" }
        Picture { anchors.horizontalCenter: parent.horizontalCenter; y: 44; width: 62; height: 62; picture: "Kit/Padlock" }
        Label {
            objectName: "Set_Closed_Title"
            sample: "Sovereign of the Sky"
            x: 8
            y: 112
            width: parent.width - 16
            height: 58
            align: Qt.AlignCenter
            wrap: true
            shrink: true
            size: 26
        }
        Picture { x: 30; y: 169; width: 34; height: 34; picture: "Ability/Ability_Gold_AttackStat" }
        Label {
            objectName: "Set_Class_Stat_Explain"
            sample: "+12%"
            x: 66
            y: 164
            width: parent.width - 76
            height: 42
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 30
            color: "#b8ff9a"
        }
    }
}
