import QtQuick
import Larkspire

// Shows that a hot time is on: players earn more gold and experience, and can claim a gift.
Item {
    width: 1080
    height: parent ? parent.height : 1920

    ButtonArea {
        objectName: "Button_Guide"
        x: 14
        y: 158
        width: 256
        height: 84
        scale: pressed ? .97 : 1

        Picture { anchors.fill: parent; anchors.margins: -4; picture: "Kit/Button_Yellow" }
        Picture { x: 14; y: 7; width: 58; height: 58; picture: "Items/Item_Buff_Gold" }
        Label {
            objectName: "Set_Time"
            sample: "Hot time"
            x: 74
            width: parent.width - 90
            height: 70
            align: Qt.AlignCenter
            shrink: true
            size: 36
        }
    }
    KitMenuButton {
        id: gift

        objectName: "Button_Gift"
        x: 12
        y: 246
        height: 98
        iconSize: 64
        icon: "Menu/Gift"
        labelName: "Set_Lang_Hot_Time_UI_Button_Gift"
        sample: "Gift"

        SequentialAnimation on rotation {
            running: gift.visible
            loops: Animation.Infinite
            PauseAnimation { duration: 2400 }
            NumberAnimation { from: 0; to: 9; duration: 90 }
            NumberAnimation { from: 9; to: -9; duration: 160 }
            NumberAnimation { from: -9; to: 0; duration: 90 }
        }
    }
}
