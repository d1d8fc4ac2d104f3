import QtQuick
import Larkspire

Item {
    id: screen

    width: 1080
    height: parent ? parent.height : 1920

    // Celebrates a new level: its number grows for a moment, and a stat point flies from the button to the tab where
    // points are spent.
    function celebrate() {
        swelling.restart();
        const point = flying.itemAt(flying.next++ % flying.count);
        const from = levelUp.mapToItem(screen, levelUp.width / 2, levelUp.height / 3);
        const to = points.mapToItem(screen, points.width / 2, points.height / 2);
        point.fly(from, to);
    }
    SequentialAnimation {
        id: swelling
        ParallelAnimation {
            NumberAnimation { target: level; property: "scale"; to: 1.5; duration: 100 }
            NumberAnimation { target: levelUp; property: "scale"; to: .93; duration: 50 }
        }
        ParallelAnimation {
            NumberAnimation { target: level; property: "scale"; to: 1; duration: 380; easing.type: Easing.OutBack }
            NumberAnimation { target: levelUp; property: "scale"; to: 1; duration: 260; easing.type: Easing.OutBack }
        }
    }
    NumberAnimation { id: jumping; target: points; property: "scale"; from: 1.16; to: 1; duration: 260; easing.type: Easing.OutBack }

    // Sets how many levels one press buys. The selected button is disabled.
    component CountButton: ButtonArea {
        id: count

        property alias text: label.text

        width: 124
        height: 76

        Picture {
            anchors.fill: parent
            anchors.topMargin: count.interactable ? 8 : 0
            anchors.bottomMargin: anchors.topMargin
            picture: count.interactable ? "Kit/Pill" : "Kit/Button_Blue"
        }
        Label {
            id: label
            width: parent.width
            height: parent.height - (count.interactable ? 0 : 12)
            align: Qt.AlignCenter
            size: 32
            color: count.interactable ? "#cfc4ff" : "white"
        }
    }
    KitSheet {
        id: sheet

        footerHeight: levelUpArea.visible ? 140 : 0
        guideName: "Button_Guide"
        closeName: "Button_Close"
        tabs: [
            KitIconTab {
                objectName: "Tab_Gold_Button"
                width: 200
                icon: "Items/Item_Gold"
                chosenName: "Set_Gold_Button_Active"
                labelName: "Set_Lang_Ability_Inventory_UI_Tab_Gold"
                sample: "Training"
            },
            KitIconTab {
                id: points
                objectName: "Tab_Stat_Point_Button"
                width: 200
                icon: "Items/Item_Stat_Point"
                chosenName: "Set_Stat_Point_Button_Active"
                labelName: "Set_Lang_Ability_Inventory_UI_Tab_Stat_Point"
                sample: "Points"
            },
            KitIconTab {
                objectName: "Tab_Class_Challenge_Button"
                width: 200
                icon: "Menu/Class"
                chosenName: "Set_Class_Challenge_Button_Active"
                labelName: "Set_Lang_Ability_Inventory_UI_Tab_Class_Challenge"
                sample: "Class"
            },
            KitIconTab {
                objectName: "Tab_Button_Artifact"
                width: 200
                icon: "Menu/Artifact"
                chosenName: "Set_Artifact_Button_Active"
                labelName: "Set_Lang_Ability_Inventory_UI_Tab_Artifact"
                sample: "Relics"
            },
            KitIconTab {
                objectName: "Tab_Button_Slate"
                visible: false  // its page has no function yet
                icon: "Items/Item_Skill_Stone"
                chosenName: "Set_Slate_Button_Active"
                labelName: "Set_Lang_Ability_Inventory_UI_Tab_Slate"
                sample: "Slates"
            },
            KitIconTab {
                objectName: "Tab_Button_Partner"
                width: 200
                icon: "Menu/Partner"
                chosenName: "Set_Partner_Button_Active"
                labelName: "Set_Lang_Ability_Inventory_UI_Tab_Button_Partner"
                sample: "Partners"
            }
        ]
        footer: Item {
            id: levelUpArea
            objectName: "Slot_Content_LevelUp"
            anchors.fill: parent

            Label {
                id: level
                transformOrigin: Item.Left
                objectName: "Set_Lang_Ability_Inventory_UI_My_Level"
                sample: "Lv.87"
                x: 6
                width: 470
                height: 76
                align: Qt.AlignLeft | Qt.AlignVCenter
                shrink: true
                size: 60
                color: "#fff8d0"
                lowerColor: "#ffb01f"
            }
            KitGauge {
                y: 82
                width: 480
                height: 46
                size: 32
                colour: "Yellow"
                fillName: "Set_Level_Gauge"
                labelName: "Set_Lang_Ability_Inventory_UI_Exp_Per"
                sample: "64.20%"
            }
            KitButton {
                id: levelUp
                objectName: "Set_Level_Up_Button"
                x: 500
                width: 500
                height: 140
                colour: "Yellow"
                size: 48
                labelName: "Set_Lang_Ability_Inventory_UI_Level_Up"
                sample: "Level up"
                note: "+3"
                noteSize: 38
                noteIcon: "Items/Item_Stat_Point"
            }
            KitSparks {
                objectName: "Get_Upgrade_Particle"
                x: 90
                y: 40
                reach: 190
                atOnce: 14
                onVisibleChanged: if (visible) screen.celebrate()
            }
        }

        Item {
            objectName: "Tab_Content_Gold"
            anchors.fill: parent

            KitText {
                objectName: "Set_Lang_Ability_Inventory_UI_Hold_Hint"
                sample: "Hold a button to keep training."
                x: 10
                width: 560
                height: 76
                align: Qt.AlignLeft | Qt.AlignVCenter
                shrink: true
                size: 29
                color: "#756280"
            }
            KitScroll {
                objectName: "Get_Gold_Scroll_View"
                y: 88
                width: 996
                height: parent.height - y

                SlotParent { objectName: "Slot_Content_Gold"; width: 984; height: implicitHeight + 50; columns: 1; spacing: 10 }
            }
        }
        Item {
            objectName: "Tab_Content_Stat_Point"
            visible: false
            anchors.fill: parent

            KitPill {
                x: 24
                y: 10
                width: 250
                icon: "Items/Item_Stat_Point"
                labelName: "Set_Stat_Point_Amount"
                sample: "24"
            }
            KitButton {
                objectName: "Button_Stat_Point_Reset"
                x: 292
                width: 260
                height: 80
                colour: "Purple"
                size: 30
                labelName: "Set_Lang_Ability_Inventory_UI_Stat_Point_Reset"
                sample: "Reset"
            }
            KitScroll {
                objectName: "Get_Stat_Point_Scroll_View"
                y: 88
                width: 996
                height: parent.height - y

                SlotParent { objectName: "Slot_Content_Stat_Point"; width: 984; height: implicitHeight + 50; columns: 1; spacing: 10 }
            }
        }
        Item { objectName: "Tab_Content_Class_Challenge"; visible: false; anchors.fill: parent }
        Item { objectName: "Tab_Content_Artifact"; visible: false; anchors.fill: parent }
        Item { objectName: "Tab_Content_Partner"; visible: false; anchors.fill: parent }
        Item { objectName: "Tab_Content_Slate"; visible: false }

        Row {
            visible: levelUpArea.visible
            x: parent.width - width
            spacing: 8

            CountButton { objectName: "Button_Gold_Up_Per_1"; text: "×1" }
            CountButton { objectName: "Button_Gold_Up_Per_10"; text: "×10" }
            CountButton { objectName: "Button_Gold_Up_Per_100"; text: "×100" }
        }
    }

    Repeater {
        id: flying

        property int next: 0

        model: 6
        Picture {
            id: point

            property point from
            property point to
            property real way: 0
            function fly(a, b) {
                from = a;
                to = b;
                flight.restart();
            }

            x: from.x + (to.x - from.x) * way - width / 2
            y: from.y + (to.y - from.y) * way - 260 * way * (1 - way) - height / 2
            width: 84
            height: 84
            visible: flight.running
            picture: "Items/Item_Stat_Point"
            SequentialAnimation {
                id: flight
                NumberAnimation { target: point; property: "way"; from: 0; to: 1; duration: 420; easing.type: Easing.InOutQuad }
                ScriptAction { script: jumping.restart() }
            }
        }
    }

    // The battle power, just above the sheet. When it rises, the gain appears beside it.
    Picture { x: 20; y: sheet.edge - 96; width: 84; height: 84; picture: "Menu/Battle_Power" }
    Label {
        id: power
        objectName: "Set_Battle_Power"
        sample: "84.231K"
        x: 108
        y: sheet.edge - 98
        width: 340
        height: 88
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 62
        color: "#fff8d0"
        lowerColor: "#ffb01f"
    }
    Label {
        id: gain
        objectName: "Set_Battle_Power_Gain"
        visible: false
        sample: "+1.2K"
        x: power.x + Math.min(power.implicitWidth, power.width) + 24
        y: sheet.edge - 98
        width: 300
        height: 88
        align: Qt.AlignLeft | Qt.AlignVCenter
        shrink: true
        size: 48
        color: "#e2ff9a"
        lowerColor: "#57d63c"

        onVisibleChanged: if (visible) rising.restart()
        ParallelAnimation {
            id: rising
            NumberAnimation { target: power; property: "scale"; from: 1.15; to: 1; duration: 260; easing.type: Easing.OutBack }
            NumberAnimation { target: gain; property: "scale"; from: .4; to: 1; duration: 260; easing.type: Easing.OutBack }
            SequentialAnimation {
                PropertyAction { target: gain; property: "opacity"; value: 1 }
                PauseAnimation { duration: 1300 }
                NumberAnimation { target: gain; property: "opacity"; to: 0; duration: 350 }
            }
        }
    }
}
