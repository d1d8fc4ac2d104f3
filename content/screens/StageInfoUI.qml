import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    Item {
        objectName: "Window_Stage"
        y: 168
        width: 1080
        height: 170

        ButtonArea {
            objectName: "Stage_Info_Button"
            anchors.horizontalCenter: parent.horizontalCenter
            width: ribbon.width
            height: 96
            scale: pressed ? .96 : 1

            KitRibbon {
                id: ribbon
                labelName: "Set_Stage_Name"
                sample: "Stage 3-17 (2/3)"
                widest: 520
                size: 40
            }
        }

        KitGlass {
            objectName: "Window_Goal"
            anchors.horizontalCenter: parent.horizontalCenter
            y: 98
            width: 470
            height: 58

            Repeater {
                model: 3

                Picture {
                    objectName: "Set_Phase_" + (index + 1)
                    x: 22 + index * 38
                    anchors.verticalCenter: parent.verticalCenter
                    width: index < 2 ? 32 : 38
                    height: width
                    picture: index < 2 ? "Kit/Phase" : "Kit/Phase_Boss"
                }
            }
            SliderArea {
                id: kills

                objectName: "Get_Gauge_Slider"
                enabled: false
                x: 144
                anchors.verticalCenter: parent.verticalCenter
                width: 184
                height: 32

                KitGauge { anchors.fill: parent; colour: "Blue"; value: kills.share }
            }
            Label {
                objectName: "Set_Stage_Goal"
                sample: "7/20"
                x: kills.x
                width: kills.width
                height: parent.height
                align: Qt.AlignCenter
                size: 30
            }
            Picture {
                x: 342
                anchors.verticalCenter: parent.verticalCenter
                width: 44
                height: 44
                picture: "Menu/Hot_Time"
            }
            Label {
                objectName: "Set_Remain_Time"
                sample: "24"
                x: 384
                width: 74
                height: parent.height
                align: Qt.AlignCenter
                shrink: true
                size: 34
            }
        }
    }

    // Switches between advancing after a victory and repeating the stage. Pulses while the stage is repeated.
    ButtonArea {
        id: advance

        objectName: "Break_Through_Button"
        x: 812
        y: 172
        width: 254
        height: 100

        Picture {
            id: asking

            objectName: "Get_Stage_Break_Through_Stop"
            anchors.fill: parent
            picture: advance.pressed ? "Kit/Button_Green_Pressed" : "Kit/Button_Green"

            SequentialAnimation on scale {
                running: asking.visible
                loops: Animation.Infinite
                PauseAnimation { duration: 900 }
                NumberAnimation { from: 1; to: 1.08; duration: 160; easing.type: Easing.OutQuad }
                NumberAnimation { from: 1.08; to: 1; duration: 380; easing.type: Easing.OutBounce }
            }
            Picture { x: 16; y: 20; width: 46; height: 46; picture: "Menu/Next" }
        }
        Picture {
            objectName: "Get_Stage_Break_Through_On"
            visible: false
            anchors.fill: parent
            picture: advance.pressed ? "Kit/Button_Blue_Pressed" : "Kit/Button_Blue"

            Picture { x: 16; y: 20; width: 46; height: 46; picture: "Menu/Refresh" }
        }
        Label {
            objectName: "Set_Stage_Break_Through"
            sample: "Advance"
            x: 66
            y: advance.pressed ? 8 : 0
            width: parent.width - 80
            height: parent.height - 14
            align: Qt.AlignCenter
            shrink: true
            size: 34
        }
    }
}
