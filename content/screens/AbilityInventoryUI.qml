import QtQuick
import Larkspire

Item {
    id: screen

    readonly property bool coversAll: true

    width: 1080
    height: parent ? parent.height : 1920

    // How many levels one press buys; the chosen one can't be pressed.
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
    component SoonTab: KitTab {
        width: 202
        size: 32

        Picture { x: parent.width - 46; y: 4; width: 44; height: 44; picture: "Kit/Padlock" }
    }

    ButtonArea {
        anchors.fill: parent

        Rectangle {
            anchors.fill: parent
            gradient: Gradient {
                GradientStop { position: 0; color: "#2c2c74" }
                GradientStop { position: .4; color: "#3a2b70" }
                GradientStop { position: 1; color: "#1d1440" }
            }
        }
    }
    KitRibbon {
        x: 20
        y: 22
        widest: 420
        labelName: "Set_Lang_Ui_Global_Menu_Ability"
        sample: "Hero"
    }
    KitButton {
        objectName: "Button_Guide"
        x: 448
        y: 30
        width: 72
        height: 78
        colour: "Blue"
        text: "?"
    }

    KitPanel {
        x: 20
        y: 138
        width: 1040
        height: 328

        Picture { id: frame; x: 32; y: 30; width: 212; height: 212; picture: "Slot/Grade_4" }
        Picture { objectName: "Set_Portrait"; picture: "Portrait/Item_Skin_Player_Default"; x: 46; y: 44; width: 184; height: 184 }
        KitSparks {
            objectName: "Get_Upgrade_Particle"
            x: 138
            y: 136
            reach: 130
            atOnce: 9
        }
        Label {
            objectName: "Set_Lang_Ability_Inventory_UI_My_Level"
            sample: "Lv.87"
            x: 32
            y: 234
            width: 212
            height: 62
            align: Qt.AlignCenter
            shrink: true
            size: 46
            color: "#fff8d0"
            lowerColor: "#ffb01f"
        }

        Picture { x: 268; y: 28; width: 66; height: 66; picture: "Menu/Battle_Power" }
        Label {
            id: power
            objectName: "Set_Battle_Power"
            sample: "84.231K"
            x: 340
            y: 28
            width: 330
            height: 66
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 50
        }
        Label {
            id: gain
            objectName: "Set_Battle_Power_Gain"
            visible: false
            sample: "+1.2K"
            x: 672
            width: 260
            height: 66
            y: 28
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 44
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
        KitGauge {
            x: 268
            y: 108
            width: 740
            height: 44
            size: 30
            colour: "Yellow"
            fillName: "Set_Level_Gauge"
            labelName: "Set_Lang_Ability_Inventory_UI_Exp_Per"
            sample: "64.20%"
        }
        KitButton {
            objectName: "Set_Level_Up_Button"
            x: 268
            y: 170
            width: 740
            height: 126
            colour: "Yellow"
            size: 44
            labelName: "Set_Lang_Ability_Inventory_UI_Level_Up"
            sample: "Level up"
            note: "+3"
            noteIcon: "Items/Item_Stat_Point"
        }
    }
    KitCloseButton { objectName: "Button_Close"; x: 984; y: 104 }

    Row {
        x: 32
        y: 486
        spacing: 2

        KitTab {
            objectName: "Tab_Gold_Button"
            width: 202
            size: 32
            chosenName: "Set_Gold_Button_Active"
            labelName: "Set_Lang_Ability_Inventory_UI_Tab_Gold"
            sample: "Training"
        }
        KitTab {
            objectName: "Tab_Stat_Point_Button"
            width: 202
            size: 32
            chosenName: "Set_Stat_Point_Button_Active"
            labelName: "Set_Lang_Ability_Inventory_UI_Tab_Stat_Point"
            sample: "Points"
        }
        SoonTab { objectName: "Tab_Class_Challenge_Button"; labelName: "Set_Lang_Ability_Inventory_UI_Tab_Class_Challenge"; sample: "Class" }
        SoonTab { objectName: "Tab_Button_Artifact"; labelName: "Set_Lang_Ability_Inventory_UI_Tab_Artifact"; sample: "Relics" }
        SoonTab { objectName: "Tab_Button_Partner"; labelName: "Set_Lang_Ability_Inventory_UI_Tab_Button_Partner"; sample: "Partners" }
    }
    KitPanel {
        id: page

        x: 20
        y: 570
        width: 1040
        height: screen.height - y - 204

        Item {
            objectName: "Tab_Content_Gold"
            anchors.fill: parent

            KitText {
                objectName: "Set_Lang_Ability_Inventory_UI_Hold_Hint"
                sample: "Hold a button to keep training."
                x: 36
                y: 26
                width: 560
                height: 76
                align: Qt.AlignLeft | Qt.AlignVCenter
                shrink: true
                size: 29
                color: "#8a7396"
            }
            KitScroll {
                objectName: "Get_Gold_Scroll_View"
                x: 28
                y: 112
                width: 996
                height: parent.height - 136

                SlotParent { objectName: "Slot_Content_Gold"; width: 984; height: implicitHeight; columns: 1; spacing: 10 }
            }
        }
        Item {
            objectName: "Tab_Content_Stat_Point"
            visible: false
            anchors.fill: parent

            KitPill {
                x: 54
                y: 36
                width: 250
                icon: "Items/Item_Stat_Point"
                labelName: "Set_Stat_Point_Amount"
                sample: "24"
            }
            KitButton {
                objectName: "Button_Stat_Point_Reset"
                x: 322
                y: 24
                width: 260
                height: 82
                colour: "Purple"
                size: 30
                labelName: "Set_Lang_Ability_Inventory_UI_Stat_Point_Reset"
                sample: "Reset"
            }
            KitScroll {
                objectName: "Get_Stat_Point_Scroll_View"
                x: 28
                y: 112
                width: 996
                height: parent.height - 136

                SlotParent { objectName: "Slot_Content_Stat_Point"; width: 984; height: implicitHeight; columns: 1; spacing: 10 }
            }
        }
        Item { objectName: "Tab_Content_Class_Challenge"; visible: false; anchors.fill: parent }
        Item { objectName: "Tab_Content_Artifact"; visible: false; anchors.fill: parent }
        Item { objectName: "Tab_Content_Partner"; visible: false; anchors.fill: parent }

        Row {
            x: page.width - width - 30
            y: 28
            spacing: 8

            CountButton { objectName: "Button_Gold_Up_Per_1"; text: "×1" }
            CountButton { objectName: "Button_Gold_Up_Per_10"; text: "×10" }
            CountButton { objectName: "Button_Gold_Up_Per_100"; text: "×100" }
        }
    }
}
