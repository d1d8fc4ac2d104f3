import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitGlass {
        objectName: "Window_Active"
        x: 14
        y: parent.height - 418
        width: 1052
        height: 194

        ButtonArea { anchors.fill: parent }  // touches between the buttons don't move the hero

        ButtonArea {
            id: auto

            objectName: "Auto_Skill_Button"
            x: 16
            y: 18
            width: 156
            height: 108

            Picture {
                anchors.fill: parent
                objectName: "Set_Auto_Skill_Off"
                picture: auto.pressed ? "Kit/Button_Grey_Pressed" : "Kit/Button_Grey"
            }
            Picture {
                id: lit

                anchors.fill: parent
                objectName: "Set_Auto_Skill_On"
                visible: false
                picture: auto.pressed ? "Kit/Button_Yellow_Pressed" : "Kit/Button_Yellow"

                Picture {
                    anchors.centerIn: parent
                    anchors.verticalCenterOffset: auto.pressed ? 1 : -7
                    width: 104
                    height: 104
                    picture: "Effect/Rays/White"
                    RotationAnimation on rotation { from: 0; to: 360; duration: 4000; loops: Animation.Infinite; running: lit.visible }
                }
            }
            Label {
                objectName: "Set_Lang_Active_Skill_UI_Auto"
                sample: "AUTO"
                x: 10
                y: auto.pressed ? 8 : 0
                width: parent.width - 20
                height: parent.height - 14
                align: Qt.AlignCenter
                shrink: true
                size: 38
            }
            ButtonArea {
                objectName: "Auto_Skill_Lock_Button"
                visible: false
                anchors.fill: parent

                Picture {
                    anchors.fill: parent
                    picture: "Kit/Button_Grey_Disabled"

                    Picture { anchors.horizontalCenter: parent.horizontalCenter; y: 8; width: 54; height: 54; picture: "Kit/Padlock" }
                    Label {
                        objectName: "Set_Auto_Skill_Lock_Condition"
                        sample: "Lv.10"
                        y: 58
                        width: parent.width
                        align: Qt.AlignHCenter
                        size: 30
                    }
                }
            }
        }
        ButtonArea {
            id: preset

            objectName: "Button_Preset"
            x: 16
            y: 126
            width: 156
            height: 62
            scale: pressed ? .94 : 1

            Picture { y: 4; width: parent.width; height: 52; picture: "Kit/Pill"; opacity: preset.interactable ? 1 : .5 }
            Picture { x: 18; y: 11; width: 38; height: 38; picture: "Menu/Refresh" }
            Label {
                objectName: "Set_Preset_Number"
                sample: "1"
                x: 56
                y: 4
                width: 80
                height: 52
                align: Qt.AlignCenter
                size: 34
            }
        }
        SlotParent {
            objectName: "Slot_Content_Active_Skill"
            x: 192
            y: 18
            width: 852
            height: 158
            columns: 5
            spacing: 12
        }
    }
}
