// The display for most fights outside the main stage, such as dungeons. Each fight shows the parts that it needs.
import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    Column {
        anchors.horizontalCenter: parent.horizontalCenter
        y: 168
        spacing: 4

        // The timer is first in the column, so that parts that appear later don't move it.
        KitGlass {
            objectName: "Window_Timer"
            anchors.horizontalCenter: parent.horizontalCenter
            width: 276
            height: 58

            Picture { x: 8; anchors.verticalCenter: parent.verticalCenter; width: 46; height: 46; picture: "Menu/Hot_Time" }
            KitGauge {
                x: 58
                anchors.verticalCenter: parent.verticalCenter
                width: 204
                height: 34
                colour: value < .25 ? "Red" : "Yellow"
                fillName: "Set_Timer_Slider"
                value: .7
            }
        }
        Row {
            anchors.horizontalCenter: parent.horizontalCenter
            anchors.horizontalCenterOffset: round.visible ? -40 : 0  // leaves room for the exit button
            spacing: 8

            Item {
                objectName: "Window_Round"
                anchors.verticalCenter: parent.verticalCenter
                width: round.width
                height: round.height

                KitRibbon { id: round; labelName: "Set_Round"; sample: "Round 2"; widest: 520; size: 40 }
            }
            KitGlass {
                objectName: "Window_Counter"
                anchors.verticalCenter: parent.verticalCenter
                width: 276
                height: 58

                Picture { x: 8; anchors.verticalCenter: parent.verticalCenter; width: 46; height: 46; picture: "Menu/Battle_Field" }
                KitGauge {
                    x: 58
                    anchors.verticalCenter: parent.verticalCenter
                    width: 204
                    height: 34
                    colour: "Blue"
                    fillName: "Set_Counter_Slider"
                    value: .6
                    labelName: "Set_Counter_Count"
                    sample: "7/12"
                    size: 30
                }
            }
        }
        KitGlass {
            objectName: "Window_Damage_Count"
            anchors.horizontalCenter: parent.horizontalCenter
            width: 560
            height: 96

            Picture { x: 18; anchors.verticalCenter: parent.verticalCenter; width: 76; height: 76; picture: "Menu/Battle_Power" }
            Label {
                objectName: "Set_Damage_Count"
                sample: "48.215M"
                x: 96
                width: parent.width - 120
                height: parent.height
                align: Qt.AlignCenter
                shrink: true
                size: 64
                color: "#fff6b0"
                lowerColor: "#ffb01f"
            }
        }
        // The next goal that the player reaches with more damage, such as a higher rank.
        KitGlass {
            objectName: "Window_Damage_Mark"
            anchors.horizontalCenter: parent.horizontalCenter
            width: 560
            height: 66

            Picture { x: 14; anchors.verticalCenter: parent.verticalCenter; width: 50; height: 50; picture: "Menu/Ranking" }
            KitGauge {
                x: 70
                anchors.verticalCenter: parent.verticalCenter
                width: 476
                height: 46
                fillName: "Set_Mark_Slider"
                value: .6

                Label {
                    objectName: "Set_Mark_Name"
                    sample: "Rank 12"
                    x: 18
                    width: 262
                    height: parent.height
                    align: Qt.AlignVCenter
                    shrink: true
                    size: 30
                }
                Label {
                    objectName: "Set_Mark_Damage"
                    sample: "51.300M"
                    x: 290
                    width: 168
                    height: parent.height
                    align: Qt.AlignRight | Qt.AlignVCenter
                    shrink: true
                    size: 30
                    color: "#fff6b0"
                    lowerColor: "#ffb01f"
                }
            }
            Rectangle { objectName: "Get_Mark_Reached"; opacity: 0; anchors.fill: parent; radius: 22; color: "#fff6b0" }
        }
    }
    Item {
        objectName: "Window_Button"
        x: 826
        y: 168
        width: 240
        height: 100

        KitButton {
            objectName: "Button_Exit"
            width: parent.width
            height: parent.height
            colour: "Red"
            icon: "Menu/Back"
            iconSize: 46
            labelName: "Set_Lang_Battle_Bar_UI_Exit"
            sample: "Leave"
            size: 34
        }
    }
}
