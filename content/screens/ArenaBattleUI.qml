// The display during an arena duel: both fighters, with the remaining time between them.
import QtQuick
import Larkspire

Item {
    width: 1080
    height: parent ? parent.height : 1920

    Item {
        objectName: "Window_Main"
        anchors.fill: parent

        Item {
            objectName: "Window_Player_List"
            x: 24
            y: 190
            width: 1032
            height: 88

            SlotParent { objectName: "Slot_Content_Player"; width: parent.width; height: implicitHeight; columns: 2; spacing: 256 }
        }
        Item {
            objectName: "Window_Goal"
            x: 440
            y: 164
            width: 200
            height: 140

            Picture { anchors.centerIn: parent; width: 300; height: 300; opacity: .7; picture: "Effect/Glow/Gold" }
            Label {
                objectName: "Set_Remain_Time"
                sample: "60"
                anchors.fill: parent
                align: Qt.AlignCenter
                shrink: true
                size: 120
                color: "#fff6b0"
                lowerColor: "#ffb01f"
            }
        }
        Item {
            objectName: "Window_Button"
            x: 826
            y: 300
            width: 230
            height: 96

            KitButton {
                objectName: "Button_Exit"
                width: parent.width
                height: parent.height
                colour: "Red"
                icon: "Menu/Back"
                iconSize: 46
                labelName: "Set_Lang_Battle_UI_Button_Exit"
                sample: "Leave"
                size: 34
            }
        }
    }
}
