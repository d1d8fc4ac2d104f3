// The popup in which the player calls a helper. It shows how many calls are left.
import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    KitBlackWall { objectName: "Black_Wall_Close" }
    KitPopup {
        objectName: "Window_Main"
        isLow: true
        width: 960
        height: 980
        titleName: "Set_Lang_Helper_Popup_UI_Title"
        titleSample: "Call a helper"
        closeName: "Button_Close"

        KitShowcase {
            width: parent.width
            height: 470
            ground: "Kit/Stage_2"
            figure: "Speaker/Brunhild_Bold"
            figureSize: 420
            floor: 440
            floating: false
        }
        KitText {
            objectName: "Set_Lang_Helper_Popup_UI_Explain"
            sample: "The road is long, and somebody is always near. Whoever comes fights beside you until the stage is won."
            x: 10
            y: 484
            width: parent.width - 20
            height: 120
            align: Qt.AlignCenter
            wrap: true
            shrink: true
            size: 36
        }
        KitPill {
            anchors.horizontalCenter: parent.horizontalCenter
            y: 612
            width: 620
            height: 66

            Label {
                objectName: "Set_Counter"
                sample: "Calls left: 2, next in 00:29"
                anchors.fill: parent
                anchors.leftMargin: 24
                anchors.rightMargin: 24
                align: Qt.AlignCenter
                shrink: true
                size: 36
                color: "#ffe9a0"
            }
        }
        KitButton {
            objectName: "Button_Spawn"
            labelName: "Set_Lang_Helper_Popup_UI_Button_Spawn"
            colour: "Yellow"
            sample: "Call"
            x: 150
            y: 694
            width: parent.width - 300
            height: 150
            size: 60
        }
    }
}
