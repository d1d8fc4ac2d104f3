import QtQuick
import Larkspire

// While it burns, more is earned. Below the life of bosses, where the fight seldom comes.
Item {
    id: screen

    width: 1080
    height: parent ? parent.height : 1920

    ButtonArea {
        id: banner

        objectName: "Button_Guide"
        x: 346
        y: 522
        width: 444
        height: 82
        scale: pressed ? .97 : 1

        Picture { anchors.fill: parent; anchors.margins: -4; picture: "Kit/Button_Yellow" }
        Picture { x: 14; y: 4; width: 62; height: 62; picture: "Items/Item_Buff_Gold" }
        Label {
            objectName: "Set_Time"
            sample: "Hot time"
            x: 84
            width: parent.width - 104
            height: 68
            align: Qt.AlignCenter
            shrink: true
            size: 40
        }
    }
    KitMenuButton {
        id: gift

        objectName: "Button_Gift"
        x: 792
        y: 504
        icon: "Menu/Gift"
        labelName: "Set_Lang_Hot_Time_UI_Button_Gift"
        sample: "Gift"

        SequentialAnimation on rotation {
            running: gift.visible
            loops: Animation.Infinite
            PauseAnimation { duration: 2400 }
            NumberAnimation { to: 9; duration: 90 }
            NumberAnimation { to: -9; duration: 160 }
            NumberAnimation { to: 0; duration: 90 }
        }
    }
}
