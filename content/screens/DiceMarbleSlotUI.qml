// A field of the dice board, which has a grid of 150 pixels.
import QtQuick
import Larkspire

Item {
    width: 150
    height: 150

    ButtonArea { id: cell; objectName: "Button_Info"; anchors.fill: parent }
    Item {
        anchors.fill: parent
        anchors.margins: 3
        scale: cell.pressed ? .94 : 1

        Picture { objectName: "Get_Land_Panel"; anchors.fill: parent; picture: "Slot/Grade_2" }
        Picture {
            id: start

            objectName: "Get_Start_Panel"
            visible: false
            anchors.fill: parent
            picture: "Slot/Grade_5"

            Label {
                objectName: "Set_Lang_Dice_Marble_UI_Start"
                sample: "Start"
                x: 8
                y: 4
                width: parent.width - 16
                height: 40
                align: Qt.AlignCenter
                shrink: true
                size: 30
                color: "#fffbe0"
                lowerColor: "#ffc23a"
            }
        }
        Picture {
            objectName: "Set_Reward_Icon"
            picture: "Items/Item_Diamond"
            anchors.horizontalCenter: parent.horizontalCenter
            y: start.visible ? 32 : 12
            width: 98
            height: 98
        }
        Label {
            objectName: "Set_Reward_Amount"
            sample: "20"
            x: 10
            y: 96
            width: parent.width - 20
            height: 42
            align: Qt.AlignRight | Qt.AlignVCenter
            shrink: true
            size: 34
        }
    }
    KitSparks { objectName: "Get_Reached"; x: 75; y: 75; reach: 190; atOnce: 12 }
}
