import QtQuick
import Larkspire

Item {
    id: page

    // Height of the area that shows the next guardian. It grows with the screen, up to 800.
    readonly property real stageHeight: Math.min(800, height - 684)

    anchors.fill: parent

    component PresetButton: ButtonArea {
        id: preset

        property alias text: number.text

        width: 88
        height: 80

        Picture {
            anchors.fill: parent
            anchors.topMargin: preset.interactable ? 8 : 0
            anchors.bottomMargin: anchors.topMargin
            picture: preset.interactable ? "Kit/Pill" : "Kit/Button_Blue"
        }
        Label {
            id: number
            width: parent.width
            height: parent.height - (preset.interactable ? 0 : 12)
            align: Qt.AlignCenter
            size: 36
            color: preset.interactable ? "#cfc4ff" : "white"
        }
    }

    // The guardian to beat for the next class. At the highest class, the hero himself.
    KitShowcase {
        width: parent.width
        height: page.stageHeight
        groundName: "Set_Next_Ground"
        ground: "Kit/Stage_4"
        figureName: "Set_Next_Figure"
        figure: "Class/Guardian_6"
        figureSize: Math.min(height * .84, 500)
        floor: height * .93
        centre: 220
        floating: false

        Label {
            objectName: "Set_Next_Guardian"
            sample: "Duke Varo examines"
            x: 440
            y: page.stageHeight / 2 - 136
            width: 530
            height: 42
            align: Qt.AlignCenter
            shrink: true
            size: 32
            color: "#e6dcff"
        }
        Label {
            objectName: "Set_Next_Class"
            sample: "Wolf Warrior"
            x: 440
            y: page.stageHeight / 2 - 100
            width: 530
            height: 74
            align: Qt.AlignCenter
            shrink: true
            size: 58
            color: "#fff8d0"
            lowerColor: "#ffb01f"
        }
        Label {
            objectName: "Set_Next_Gain"
            sample: "Final attack +60% → +72%"
            x: 440
            y: page.stageHeight / 2 - 30
            width: 530
            height: 44
            align: Qt.AlignCenter
            shrink: true
            size: 32
            color: "#c8ffa8"
        }
        KitButton {
            objectName: "Button_Class_Go_Challenge"
            x: 470
            y: page.stageHeight / 2 + 14
            width: 470
            height: 116
            colour: "Yellow"
            size: 44
            labelName: "Set_Lang_Ability_Inventory_UI_Button_Class_Go_Challenge"
            sample: "Challenge"
            noteName: "Set_Next_Condition"
            noteSample: "Stage 7-50"
            noteSize: 32
        }
    }

    Row {
        id: presets

        y: page.stageHeight + 14
        spacing: 8

        PresetButton { objectName: "Button_Class_Preset_1"; text: "1" }
        PresetButton { objectName: "Button_Class_Preset_2"; text: "2" }
        PresetButton { objectName: "Button_Class_Preset_3"; text: "3" }
        PresetButton { objectName: "Button_Class_Preset_4"; text: "4" }
        PresetButton { objectName: "Button_Class_Preset_5"; text: "5" }
        KitButton { objectName: "Button_Class_Preset_Guide"; width: 80; height: 80; colour: "Blue"; text: "?" }
    }
    KitPill {
        x: parent.width - width - 6
        y: presets.y + 10
        width: 270
        height: 60
        iconName: "Set_Class_Card_Set_Need_Item_Icon"
        icon: "Items/Item_Stat_Dice"
        labelName: "Set_Class_Card_Set_Need_Item_Amount"
        sample: "1,240"
    }
    SlotParent {
        objectName: "Slot_Content_Class_Challenge"
        y: presets.y + 92
        width: parent.width
        height: implicitHeight
        columns: 5
        spacing: 9
    }
    KitButton {
        objectName: "Button_Class_Ability_Set"
        y: parent.height - height + 6
        width: parent.width
        height: 116
        colour: "Purple"
        size: 44
        labelName: "Set_Lang_Ability_Inventory_UI_Button_Class_Ability_Set"
        sample: "Reroll"
        noteName: "Set_Class_Card_Reset_Button_Item_Amount"
        noteSample: "30"
        noteSize: 34
        noteIconName: "Set_Class_Card_Reset_Button_Item_Icon"
        noteIcon: "Items/Item_Stat_Dice"
    }
}
