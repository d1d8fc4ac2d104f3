import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    ButtonArea {
        objectName: "Player_Info_Button"
        x: 14
        y: 16
        width: 500
        height: 132
        scale: pressed ? .97 : 1

        KitGlass { objectName: "Window_Profile"; anchors.fill: parent }
        Picture { x: 8; y: 6; width: 120; height: 120; picture: "Slot/Grade_2" }
        Picture { objectName: "Set_Portrait"; x: 17; y: 15; width: 102; height: 102 }
        Label {
            objectName: "Set_Level"
            sample: "Lv.87"
            x: 4
            y: 96
            width: 130
            align: Qt.AlignHCenter
            shrink: true
            size: 28
        }
        Label {
            objectName: "Set_Nickname"
            sample: "Dawn Squire"
            plain: true
            x: 146
            y: 8
            width: 268
            height: 40
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 32
        }
        Picture { x: 144; y: 47; width: 46; height: 46; picture: "Menu/Battle_Power" }
        Label {
            objectName: "Set_Battle_Power"
            sample: "12.48M"
            x: 194
            y: 46
            width: 224
            height: 48
            align: Qt.AlignLeft | Qt.AlignVCenter
            shrink: true
            size: 38
            color: "#fff6b0"
            lowerColor: "#ffb01f"
        }
        Picture { objectName: "Set_User_Grade_Icon"; x: 416; y: 14; width: 72; height: 72 }
        KitGauge { x: 146; y: 97; width: 338; height: 24; colour: "Green"; fillName: "Set_Hp_Gauge"; value: 1 }
    }

    KitGauge {
        id: experience
        y: parent.height - 216
        x: 2
        width: 1076
        height: 30
        colour: "Yellow"
        fillName: "Set_Exp_Gauge"
        value: .632
        labelName: "Set_Exp"
        size: 26
        sample: "EXP 63.2%"

        // Flashes while the bar is full, to remind the player to level up.
        Rectangle { id: call; anchors.fill: parent; radius: height / 2; color: "white"; opacity: 0 }
        SequentialAnimation {
            running: experience.visible && experience.value >= 1
            loops: Animation.Infinite
            NumberAnimation { target: call; property: "opacity"; from: 0; to: .75; duration: 220; easing.type: Easing.OutQuad }
            NumberAnimation { target: call; property: "opacity"; from: .75; to: 0; duration: 380; easing.type: Easing.InQuad }
            PauseAnimation { duration: 1400 }
            onStopped: call.opacity = 0
        }
    }
}
