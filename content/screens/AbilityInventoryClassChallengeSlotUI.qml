import QtQuick
import Larkspire

// A class card with its picture and value. A padlock covers it until the player has reached the class.
Item {
    width: 190
    height: 222

    component Name: Label {
        x: 8
        y: 96
        width: parent.width - 16
        height: 54
        align: Qt.AlignCenter
        wrap: true  // for long names such as "Sovereign of the Sky"
        shrink: true
        size: 26
        color: "#fff8d0"
    }

    Item {
        id: card

        anchors.fill: parent
        transform: Rotation { id: turn; origin.x: card.width / 2; origin.y: card.height / 2; axis { x: 0; y: 1; z: 0 } }

        Picture { objectName: "Set_Card_Ground"; anchors.fill: parent; picture: "Kit/Tile_2" }
        Picture { objectName: "Set_Card_Slot_Image"; x: 49; y: 6; width: 92; height: 92; picture: "Class/Card_Attack_4" }
        Label {
            objectName: "Set_Card_Stat_Explain"
            sample: "Attack 212%"
            x: 8
            y: 146
            width: parent.width - 16
            height: 70
            align: Qt.AlignCenter
            wrap: true
            shrink: true
            size: 29
        }
        // A blank card, for a class that has no value in this preset yet. It covers the value that was shown before,
        // for example that of another preset.
        Item {
            objectName: "Get_Not_Setting"
            visible: false
            anchors.fill: parent

            Picture { anchors.fill: parent; picture: "Kit/Tile_1" }
            Picture { objectName: "Set_Class_Emblem"; x: 49; y: 6; width: 92; height: 92; opacity: .8; picture: "Class/Grade_1" }
            Label {
                objectName: "Set_Lang_Ability_Inventory_Class_Challenge_Slot_UI_Not_Setting"
                sample: "Blank card"
                x: 8
                y: 156
                width: parent.width - 16
                height: 50
                align: Qt.AlignCenter
                shrink: true
                size: 28
                color: "#d6ccff"
            }
        }
    }
    KitSparks { objectName: "Get_Card_Sparks"; x: 95; y: 86; reach: 100; onVisibleChanged: if (visible && !turning.running) turning.start() }
    NumberAnimation { id: turning; target: turn; property: "angle"; from: 90; to: 0; duration: 220; easing.type: Easing.OutBack }

    ButtonArea {
        objectName: "Button_Upgrade_Lock"
        anchors.fill: parent

        Picture { x: parent.width - 46; y: -8; width: 48; height: 48; visible: !locked.visible && !closed.visible; opacity: .55; picture: "Kit/Padlock_Open" }
        Item {
            id: locked

            objectName: "Get_Card_Upgrade_Lock"
            visible: false
            anchors.fill: parent

            Picture { anchors.fill: parent; anchors.margins: -7; picture: "Kit/Slot_Ring" }
            Picture { x: parent.width - 46; y: -10; width: 52; height: 52; picture: "Kit/Padlock" }
        }
    }
    Name { objectName: "Set_Class_Title"; sample: "Royal Knight" }
    Picture {
        id: closed

        objectName: "Get_Lock"
        visible: false
        anchors.fill: parent
        picture: "Kit/Tile_1"

        ButtonArea { anchors.fill: parent }
        Picture { objectName: "Set_Closed_Emblem"; x: 44; y: -2; width: 102; height: 102; opacity: .5; picture: "Class/Grade_7" }
        Picture { anchors.horizontalCenter: parent.horizontalCenter; y: 28; width: 58; height: 58; picture: "Kit/Padlock" }
        Name { objectName: "Set_Closed_Title"; sample: "Sovereign of the Sky"; color: "white" }
        Picture { x: 30; y: 167; width: 34; height: 34; picture: "Ability/Ability_Gold_AttackStat" }
    }
    // The bonus of the class itself. In front of the padlock, so that players see it before they reach the class.
    Label {
        objectName: "Set_Class_Stat_Explain"
        sample: "+12%"
        x: closed.visible ? 66 : 10
        y: closed.visible ? 162 : 2
        width: 114
        height: 42
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: closed.visible ? 30 : 27
        color: "#b8ff9a"
    }
}
